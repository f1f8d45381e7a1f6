import { modificarNombre } from '@/core/requests';
import { decode_utf8 } from '@/core/store';

export function formatMoney(amount: number, decimals = 0, decimalSeparator = '.', thousandsSeparator = '.'): string {
  const [whole = '', rest] = Math.abs(amount)
    .toFixed(Number.isNaN(Number(decimals)) ? 2 : decimals)
    .split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, thousandsSeparator);
  return `$${amount < 0 ? '-' : ''}${grouped}${rest ? decimalSeparator + rest : ''}`;
}

/** Converts a person's name from the format of the contracts to the one that members see. */
export const conversionNombre = modificarNombre;

/** Repairs a string whose UTF-8 bytes were read as Latin-1. */
export const limpiarCaracteresCampo = decode_utf8;

export const limpiarCaracteres = (json: string): unknown => JSON.parse(decode_utf8(json));

export const primeraLetraEnMayusculaDeString = (text: string): string =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
