/*
 * Decides whether a contract gives access to clinical results, and whose results a member may
 * open. One check looks at the product, state and end date of the contract; the other narrows the
 * family to the member's own record and, for a holder, the minor children.
 */
import { EPS, EXPEDIDO, LIQUIDADO, PREMIUM } from '@/core/constants';
import type { MemberDocument } from '@/services/credentials';
import { isValidFecha } from '@/services/dates';
import { type FamilyMemberRecord, isMinorChild, isRecordOf, type NamedMember } from '@/services/familyGroup';
import { documentTypeLetters, isKnownDocumentType } from '@/services/labels';
import { isCancelled, isPayerOnly } from '@/services/membership';
import type { ContractRecord } from '@/services/types';

/** Members whose role was cancelled keep their access until the contract ends. */
export function showsResults(contract: ContractRecord): boolean {
  // A product id stored as text, such as '30', still equals the number 30.
  const isOf = (product: number, state: string) =>
    Number(contract.idProduct) === product && contract.nameStateContract === state;
  return (
    isOf(EPS, EXPEDIDO) ||
    (isOf(PREMIUM, LIQUIDADO) && !isPayerOnly(contract)) ||
    (isCancelled(contract) && isValidFecha(contract.fechaFinVigencia))
  );
}

export function resultsPersons(
  family: FamilyMemberRecord[],
  contract: ContractRecord,
  { documentType, documentNumber }: MemberDocument,
): NamedMember[] {
  const own = family.find(isRecordOf(documentType, documentNumber));
  // Without the member's own record nobody is listed, since the holder check below reads it.
  if (!own) return [];
  const isHolder = own.parentesco === 'T' && own.descParent === 'TITULAR';
  return family
    .filter((member) => isKnownDocumentType(member.tipDoc))
    .filter((member) => member === own || (isHolder && isMinorChild(member, contract)))
    .map((member) => ({
      ...member,
      tipoDocumento: member === own ? documentType : documentTypeLetters(member.tipDoc),
    }));
}
