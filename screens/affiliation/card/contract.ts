import { capitalizeLetters } from '@/core/requests';
import { listOf } from '@/services/answer';
import { lookUpHolder } from '@/services/contractHolder';
import type { HolderDocument } from '@/services/memberCards';
import { activeOrFirst, isActive, isPremiumInForce, personsOf } from '@/services/membership';
import { conversionNombre } from '@/services/texts';
import type { ContractBeneficiaryEntry, ContractRecord } from '@/services/types';

/** Whether a contract gives its members a card. */
export const getStateEnableContrato = (contract: ContractRecord): boolean =>
  isPremiumInForce(contract) && contract.nameProduct === 'PAC' && contract.namePlanOnly === 'PLAN PREMIUM';

/** Those of a contract who have a card, by their keys: who is active in it, or everybody where nobody is. */
export function cardMembers(contract: ContractRecord): Map<string, ContractBeneficiaryEntry> {
  const persons = personsOf(contract);
  const active = [...persons].filter(([, entry]) => isActive(entry));
  return active.length > 0 ? new Map(active) : persons;
}

export const memberName = ({ nombreBeneficiario }: ContractBeneficiaryEntry): string =>
  capitalizeLetters(conversionNombre(nombreBeneficiario));

const documentOf = (entry: ContractBeneficiaryEntry): HolderDocument => ({
  doc: entry.numidentificacionbeneficiario,
  type: entry.tipoidentificacionbeneficiario,
});

/** The holder of a contract, who may pay it without being listed. Nothing when the insurer doesn't say. */
export async function getTitular(contract: ContractRecord): Promise<HolderDocument | undefined> {
  const entries = listOf(contract.informacionBeneficiarios);
  const [first] = entries;
  const holder = activeOrFirst(entries.filter(({ tipoUsuario }) => tipoUsuario === 'TITULAR'));
  if (holder || !first) return holder && documentOf(holder);
  return lookUpHolder(contract, documentOf(first));
}

/** In whose name a contract's cards are asked for. A lone member stands for whoever pays. */
export async function cardHolder(contract: ContractRecord): Promise<HolderDocument> {
  const [first, ...others] = listOf(contract.informacionBeneficiarios);
  return (first && others.length === 0 ? documentOf(first) : await getTitular(contract)) ?? { doc: '', type: '' };
}
