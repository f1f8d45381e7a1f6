/*
 * Builds the tiles of the home screen in the order in which they are shown. Each drawing is
 * rendered in blue and in white up front, so a press just swaps finished elements. The actions use
 * `replace`, so Home does not stay underneath the screen that opens.
 */
import { appointmentRoute } from '@/app/layout';
import type { Navigation } from '@/app/routes';
import { isTallWindow, SvgImage } from '@/app/ui';

import { calendar, certificate, type Drawing, hospital, inBlue, inWhite, love, record, report } from './drawings';
import type { HomeTile } from './HomeTile';

const ICON_SIZE = isTallWindow ? 40 : 30;

const obtenerSvg = (fileSvg: string) => <SvgImage fileSvg={fileSvg} width={ICON_SIZE} height={ICON_SIZE} />;

const tile = (titulo: string, drawing: Drawing, action: () => void): HomeTile => ({
  titulo,
  iconoAzul: obtenerSvg(inBlue(drawing)),
  iconoBlanco: obtenerSvg(inWhite(drawing)),
  action,
});

/**
 * `appointmentRoute` is called on the press, not when the list is built.
 */
export const homeTiles = ({ replace }: Navigation): HomeTile[] => [
  tile('Citas', calendar, () => replace(appointmentRoute())),
  tile('Certificados', certificate, () => replace('InicioCertificados')),
  tile('Resultados Médicos', record, () => replace('InicioResultadosMedicos')),
  tile('Autorizaciones', report, () => replace('InicioAutorizaciones')),
  tile('Red de atención', love, () => replace('RedAtencion')),
  tile('Mi centro médico y odontológico', hospital, () =>
    replace('MiCentroMedicoYOdontologico', { backScreen: 'Home' }),
  ),
];
