/*
 * Decides which entries the drawer shows, in which order and with which animation delay. The whole
 * list is built on each call, with a visible flag on the optional entries, and then filtered.
 * Parameters and contracts come in as arguments, so the caller decides when the list is brought up
 * to date.
 */
import { parameter, type StringConstants } from '@/core/store';
import { isPremiumInForce } from '@/services/membership';
import type { ContractRecord } from '@/services/types';

import type { PlainRouteName } from '../../routes';
import { appointmentRoute } from '../appointmentRoute';
import { icons } from './icons';

export interface DrawerEntry {
  label: string;
  /** SVG markup. */
  icon: string;
  /** "Login" signs the member out. */
  route: PlainRouteName;
  /** In milliseconds. */
  delayAnimation: number;
  gray?: boolean;
  /**
   * Draws a line above this entry, which begins a new group.
   */
  separator?: boolean;
  /**
   * Leaving it out means visible; only false hides the entry.
   */
  visible?: boolean;
}

/**
 * One contract has to meet both conditions. With an ended premium plan first and a current one
 * second, the second one is enough. A contract without a name doesn't count, and no contracts give
 * false.
 */
const hasPremiumPlan = (contracts: ContractRecord[]) =>
  contracts.some((contract) => contract.namePlan?.toLowerCase().includes('premium') && isPremiumInForce(contract));

/**
 * A parameter turns its entry on only if it is exactly "true". "TRUE" or a missing value leaves
 * the entry out.
 */
export function drawerEntries(stringConstants: StringConstants, contracts: ContractRecord[]): DrawerEntry[] {
  // No fallback is needed here, because `stringConstants` already includes the built-in values.
  const isOn = (name: string) => stringConstants[name] === 'true';
  // The order here is the order on the screen, so delays should not decrease from one entry to the
  // next. Hidden entries leave a gap: without the member card, 700 is followed by 900. Routes have
  // to be unique, because Sidebar uses them as keys.
  const entries: DrawerEntry[] = [
    { label: 'Plan premium', icon: icons.star, route: 'PlanPremium', delayAnimation: 100 },
    { label: 'Citas', icon: icons.calendar, route: appointmentRoute(stringConstants), delayAnimation: 200 },
    { label: 'Autorizaciones', icon: icons.pencilOverSquare, route: 'InicioAutorizaciones', delayAnimation: 300 },
    { label: 'Mi Afiliación', icon: icons.personCard, route: 'InicioMiAfiliacion', delayAnimation: 400 },
    { label: 'Resultados médicos', icon: icons.sheetWithPulse, route: 'InicioResultadosMedicos', delayAnimation: 500 },
    { label: 'Red de atención', icon: icons.hospital, route: 'RedAtencion', delayAnimation: 600, separator: true },
    { label: 'Mis Datos', icon: icons.person, route: 'MisDatos', delayAnimation: 700 },
    {
      label: 'Mi carné',
      icon: icons.memberCard,
      route: 'InicioMiCarne',
      delayAnimation: 800,
      visible: isOn('MOSTRAR_OPCION_MI_CARNE') && hasPremiumPlan(contracts),
    },
    { label: 'Certificados', icon: icons.documents, route: 'InicioCertificados', delayAnimation: 900 },
    {
      label: 'Órdenes médicas',
      icon: icons.documents,
      route: 'InicioConsultaOrdenesMedicas',
      delayAnimation: 1000,
      visible: isOn('MOSTRAR_OPCION_ORDENES_MEDICAS'),
    },
    {
      label: parameter('LABEL_SIDEBAR_SECURE_DEVICES', stringConstants),
      icon: icons.smartphone,
      route: 'DispositivosSeguros',
      delayAnimation: 1000,
      visible: isOn('SHOW_MODULE_SECURE_DEVICES'),
    },
    {
      label: 'Normatividad',
      icon: icons.sheetWithText,
      route: 'InicioNormatividad',
      delayAnimation: 1100,
      gray: true,
      separator: true,
    },
    { label: 'Configuracion App', icon: icons.gear, route: 'Configuracion', delayAnimation: 1200, gray: true },
    { label: 'Ayuda', icon: icons.questionMark, route: 'Ayuda', delayAnimation: 1300, gray: true },
    {
      label: 'Cerrar sesión',
      icon: icons.powerSwitch,
      route: 'Login',
      delayAnimation: 1400,
      gray: true,
      separator: true,
    },
  ];
  return entries.filter(({ visible = true }) => visible);
}
