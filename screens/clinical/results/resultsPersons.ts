import { EPS, EXPEDIDO, LIQUIDADO, PREMIUM } from '@/core/constants';
import { isValidFecha } from '@/services/dates';
import type { FamilyMemberRecord, NamedMember } from '@/services/familyGroup';
import { documentTypeLetters, isKnownDocumentType } from '@/services/labels';
import { isCancelled, isPayerOnly } from '@/services/membership';
import type { ContractRecord, Persona } from '@/services/types';

/** Whether the member sees results by this contract. A cancelled role counts until the contract ends. */
export function showsResults(contract: ContractRecord): boolean {
  const isOf = (product: number, state: string) =>
    Number(contract.idProduct) === product && contract.nameStateContract === state;
  return (
    isOf(EPS, EXPEDIDO) ||
    (isOf(PREMIUM, LIQUIDADO) && !isPayerOnly(contract)) ||
    (isCancelled(contract) && isValidFecha(contract.fechaFinVigencia))
  );
}

// An age that is not told makes nobody a child.
const isMinor = ({ parentesco, edad }: FamilyMemberRecord) => parentesco === 'HI' && parseInt(String(edad), 10) < 18;

/**
 * Whose results the signed-in member may see: a holder also those of the children under 18, everybody else only their
 * own. Nobody's, where the family does not include them.
 */
export function resultsPersons(family: FamilyMemberRecord[], { datosBasicosGenericos: self }: Persona): NamedMember[] {
  const known = family
    .filter(({ tipDoc }) => isKnownDocumentType(tipDoc))
    .map((member) => ({ ...member, tipoDocumento: documentTypeLetters(member.tipDoc) }));
  // The same number with another document type is somebody else.
  const own = known.find(
    ({ tipoDocumento, numDoc }) =>
      tipoDocumento === self.tipoIdentificacion && String(numDoc) === String(self.numIdentificacion),
  );
  const eligible = known.filter((member) => member.parentesco === 'T' || isMinor(member));
  const holder = eligible.find(({ parentesco, descParent }) => parentesco === 'T' && descParent === 'TITULAR');
  if (!own) return [];
  return own === holder ? eligible : [own];
}
