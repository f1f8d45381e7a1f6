/*
 * Builds the short texts that describe a person on a card: the document and the relationship.
 */
import { constantesLocales } from '@/core/constants';
import { getTipoUsuario } from '@/core/requests';
import { formatCurrencyNumberDocument, tipoDocNumeroRevez } from '@/services/labels';
import type { ContractRecord } from '@/services/types';

const { SEGUNDO_COTIZANTE } = constantesLocales;

/** Returns, for example, "CC 1.234.567". */
export function documentText(type: string | number, number: string | number): string {
  // A type made only of digits is turned into letters first. A type such as "CC" is used as it is.
  const letters = /^\d+$/.test(String(type)) ? tipoDocNumeroRevez(type) : type;
  return `${letters} ${formatCurrencyNumberDocument(number)}`;
}

export function relationshipText(relationship?: string | null, contract?: ContractRecord): string {
  const isSecond = contract && getTipoUsuario(contract) === SEGUNDO_COTIZANTE;
  // Missing parts are dropped before joining, so there is no stray space, and the text is empty if
  // both are missing.
  return [isSecond && SEGUNDO_COTIZANTE, relationship].filter(Boolean).join(' ');
}
