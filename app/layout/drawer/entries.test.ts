/*
 * Checks which optional entries appear for given parameters and contracts. Each case compares
 * labels with those of a call without parameters or contracts, so that a new permanent entry
 * breaks no case.
 */
import type { ContractRecord } from '@/services/types';

import { drawerEntries } from './entries';

/**
 * The far end date keeps this contract in force whenever the tests run.
 */
const inForce = {
  namePlan: 'Plan PREMIUM familiar',
  idProduct: '31',
  nameStateContract: 'LIQUIDADO',
  fechaFinVigencia: '2999-12-31',
} as ContractRecord;
const ended = { ...inForce, fechaFinVigencia: '2020-12-31' };
/**
 * In force but without a plan name, which is not enough for the member card.
 */
const unnamed = { ...inForce, namePlan: undefined };

const CARD = { MOSTRAR_OPCION_MI_CARNE: 'true' };

test.each([
  ['none without their parameters', {}, [inForce], []],
  ['the member card if a premium plan is in force', CARD, [unnamed, inForce, ended], ['Mi carné']],
  ['the member card if only the first plan has ended', CARD, [ended, inForce], ['Mi carné']],
  ['no member card if all plans have ended', CARD, [ended], []],
  ['no member card without a premium plan', CARD, [unnamed], []],
  ['no member card if the parameter is "TRUE"', { MOSTRAR_OPCION_MI_CARNE: 'TRUE' }, [inForce], []],
  [
    'medical orders, and secure devices with their built-in label',
    { MOSTRAR_OPCION_ORDENES_MEDICAS: 'true', SHOW_MODULE_SECURE_DEVICES: 'true' },
    [],
    ['Órdenes médicas', 'Mis dispositivos seguros'],
  ],
])('optional entries: %s', (_case, stringConstants, contracts, expected) => {
  const always = drawerEntries({}, []).map(({ label }) => label);
  // Makes sure that the list to compare with holds the permanent entries, since the filter below
  // relies on it.
  expect(always).toContain('Autorizaciones');
  const labels = drawerEntries(stringConstants, contracts).map(({ label }) => label);
  expect(labels.filter((label) => !always.includes(label))).toEqual(expected);
});
