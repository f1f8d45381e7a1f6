/*
 * Decides which members of a contract's family the signed-in member may act for, and keeps that
 * list in storage between screens. `enabledMembers` loads the family, narrows it by role and age,
 * and asks the EPS about the others where needed. `storeMembers` saves the raw records, and
 * `storedMembers` reads them back and adds what the next screens show. Both ends recognise the
 * member's own record through `ownRecord`.
 */
import { ObserverPhoto } from '@/app/observers';
import type { AuthorizationAction, ChosenMember } from '@/app/routes';
import { constantesLocales, PREMIUM } from '@/core/constants';
import { getObjectFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';
import { listOf, ServiceFailure, toPromise } from '@/services/answer';
import {
  type EpsState,
  fetchFamily,
  type FamilyMemberRecord,
  isMinorChild,
  isRecordOf,
  isSuspended,
  validarBeneficiarioHabilitadoParaEPS,
} from '@/services/familyGroup';
import { documentTypeLetters, isKnownDocumentType, tipoDocNumero } from '@/services/labels';
import type { roleInContract } from '@/services/membership';
import { signedInMember } from '@/services/signedInMember';
import { conversionNombre } from '@/services/texts';
import type { ContractRecord } from '@/services/types';

const { KEY_BENEFICIARIOS_CONTRATO, URL_PHOTO_DEFAULT } = constantesLocales;

/**
 * A caller has to settle the case of no role before it can ask for members.
 */
export type ContractRole = NonNullable<ReturnType<typeof roleInContract>>;

/**
 * The current document type comes along because the family record may still carry an older one.
 */
async function ownRecord() {
  const { documentType, documentNumber } = await signedInMember();
  return { documentType, isSelf: isRecordOf(documentType, documentNumber) };
}

/** Returns undefined if the EPS serves the person, and otherwise the state of their EPS contract. */
export async function epsObstacle(member: FamilyMemberRecord, contractNumber?: string): Promise<EpsState | undefined> {
  const [state, isError] = await toPromise((callback) =>
    validarBeneficiarioHabilitadoParaEPS(member, callback, contractNumber),
  );
  if (!isError) return undefined;
  // An error without a state means that the question failed, which must not pass for an EPS
  // refusal.
  if (!state) throw new ServiceFailure(state);
  return state;
}

export async function enabledMembers(
  contract: ContractRecord,
  as: ContractRole,
  action: AuthorizationAction,
): Promise<FamilyMemberRecord[]> {
  const [{ isSelf }, family] = await Promise.all([ownRecord(), fetchFamily(contract)]);
  if (!family) throw new Error('The contract has no family group.');

  // A beneficiary keeps at most their own record. A holder also keeps minor children, and records
  // with an unknown document type drop out for both.
  const candidates = family.filter(
    (member) =>
      isKnownDocumentType(member.tipDoc) && (isSelf(member) || (as === 'holder' && isMinorChild(member, contract))),
  );
  // Premium contracts skip the EPS check, so a child the EPS doesn't serve stays in the list.
  if (Number(contract.idProduct) === PREMIUM) return candidates;

  const isServed = async (member: FamilyMemberRecord) => {
    const obstacle = isSelf(member) ? undefined : await epsObstacle(member, contract.numContrato);
    // Suspended people still pass for actions other than a new request, so their existing
    // authorizations can be consulted.
    return !obstacle || (action !== 'SolicitudAutorizacion' && isSuspended(obstacle));
  };
  // `filter` can't wait for promises, so the answers are collected first and matched by index,
  // which keeps the family's order.
  const served = await Promise.all(candidates.map(isServed));
  return candidates.filter((_member, index) => served[index]);
}

export const storeMembers = (members: FamilyMemberRecord[]): Promise<void> =>
  setObjectFromAsyncStorage(KEY_BENEFICIARIOS_CONTRATO, members);

export async function storedMembers(as: ContractRole): Promise<ChosenMember[]> {
  const [members, { documentType, isSelf }, photo] = await Promise.all([
    getObjectFromAsyncStorage(KEY_BENEFICIARIOS_CONTRATO),
    ownRecord(),
    ObserverPhoto.getPhoto(),
  ]);
  // `isSelf` has to see the record as stored, before `tipDoc` is replaced below.
  return listOf<FamilyMemberRecord>(members).map((member) => {
    const isOwn = isSelf(member);
    const letters = documentTypeLetters(member.tipDoc);
    return {
      ...member,
      tipDoc: String(tipoDocNumero(letters)),
      nombre: conversionNombre(member.nombre),
      tipoDocumento: isOwn ? documentType : letters,
      urlPhoto: isOwn ? (photo ?? URL_PHOTO_DEFAULT) : undefined,
      isBeneficiario: !isOwn || as === 'beneficiary',
    };
  });
}
