/*
 * Turns the numeric rating of a password into the label and colours of its badge.
 */
import { validarSeguridadPassword } from '@/services/passwordPolicy';

import { colores } from '../ui';

export interface Strength {
  textoVerificacion: string;
  colorTextoVerificacion: string;
  colorFuenteVerificacion: string;
}

const { amarillo50, rojo100, verde100 } = colores.coloresDeServicio;

const level = (
  textoVerificacion: string,
  colorTextoVerificacion: string,
  colorFuenteVerificacion = '#FFF',
): Strength => ({
  textoVerificacion,
  colorTextoVerificacion,
  colorFuenteVerificacion,
});
const low = level('Baja', rojo100);
/**
 * The ratings -1 and 33 both count as low. There is no entry for 0, so `rateStrength` has to
 * handle it before the lookup.
 */
const levels = { [-1]: low, 33: low, 66: level('Media', amarillo50), 100: level('Alta', verde100) };

/**
 * Has the same label as `low`, but other colours.
 */
export const notRated = level('Baja', colores.gris.grisClaro1, '#777777');

/** Returns undefined for an empty password. In that case, callers keep showing the previous strength. */
export function rateStrength(password: string, policy: string): Strength | undefined {
  const rating = validarSeguridadPassword(password, policy);
  return rating === 0 ? undefined : levels[rating];
}
