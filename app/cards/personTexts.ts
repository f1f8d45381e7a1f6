import { constantesLocales } from '@/core/constants';
import { getTipoUsuario } from '@/core/requests';
import { formatCurrencyNumberDocument, tipoDocNumeroRevez } from '@/services/labels';
import type { ContractRecord } from '@/services/types';

const { SEGUNDO_COTIZANTE } = constantesLocales;

/** "CC 1.234.567". The type comes as letters or as its numeric code. */
export function documentText(type: string | number, number: string | number): string {
  const letters = /^\d+$/.test(String(type)) ? tipoDocNumeroRevez(type) : type;
  return `${letters} ${formatCurrencyNumberDocument(number)}`;
}

/** The relationship, if any, after "Segundo Cotizante" where that is the role which the contract gives. */
export function relationshipText(relationship?: string | null, contract?: ContractRecord): string {
  const isSecond = contract && getTipoUsuario(contract) === SEGUNDO_COTIZANTE;
  return [isSecond && SEGUNDO_COTIZANTE, relationship].filter(Boolean).join(' ');
}
