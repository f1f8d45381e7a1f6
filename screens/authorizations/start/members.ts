import type { ChosenMember } from '@/app/routes';
import { constantesLocales, PREMIUM } from '@/core/constants';
import { getObjectFromAsyncStorage, getValueFromAsyncStorage, setObjectFromAsyncStorage } from '@/core/store';
import { answerTo, listOf, ServiceFailure } from '@/services/answer';
import {
  type EpsState,
  familyOf,
  type FamilyMemberRecord,
  validarBeneficiarioHabilitadoParaEPS,
} from '@/services/familyGroup';
import { documentTypeLetters, isKnownDocumentType } from '@/services/labels';
import type { actsAs } from '@/services/membership';
import { photoAddress } from '@/services/portraits';
import { signedInMember } from '@/services/signedInMember';
import { conversionNombre } from '@/services/texts';
import type { ContractRecord } from '@/services/types';

const { KEY_BENEFICIARIOS_CONTRATO, KEY_FOTO_USER, URL_PHOTO_DEFAULT } = constantesLocales;

export type Acting = NonNullable<ReturnType<typeof actsAs>>;

const isSamePerson = (member: FamilyMemberRecord, documentNumber: number | string) =>
  String(member.numDoc) === String(documentNumber);

const isMinorChild = ({ parentesco, edad }: FamilyMemberRecord) => parentesco === 'HI' && Number(edad) < 18;

/** What keeps somebody from being served by the EPS, or by one contract of it. Undefined when nothing does. */
export async function epsObstacle(member: FamilyMemberRecord, contractNumber?: string): Promise<EpsState | undefined> {
  const [state, isError] = await answerTo((callback) =>
    validarBeneficiarioHabilitadoParaEPS(member, callback, contractNumber),
  );
  if (!isError) return undefined;
  if (!state) throw new ServiceFailure(state);
  return state;
}

/** For whom the member can do something under the contract: for themselves, and as its holder for minors. */
export async function enabledMembers(contract: ContractRecord, as: Acting): Promise<FamilyMemberRecord[]> {
  const [{ documentNumber }, family] = await Promise.all([signedInMember(), familyOf(contract)]);
  if (!family) throw new Error('The contract has no family group.');

  const isSelf = (member: FamilyMemberRecord) => isSamePerson(member, documentNumber);
  // Under another type, the same number is somebody else's.
  const candidates = family.filter(
    (member) => isKnownDocumentType(member.tipDoc) && (isSelf(member) || (as === 'holder' && isMinorChild(member))),
  );
  if (Number(contract.idProduct) === PREMIUM) return candidates;

  const enabled: FamilyMemberRecord[] = [];
  for (const member of candidates) {
    if (isSelf(member) || !(await epsObstacle(member, contract.numContrato))) enabled.push(member);
  }
  return enabled;
}

/** Keeps the members among whom to choose. */
export const storeMembers = (members: FamilyMemberRecord[]): Promise<void> =>
  setObjectFromAsyncStorage(KEY_BENEFICIARIOS_CONTRATO, members);

/** Those members as the screens show them. */
export async function storedMembers(as: Acting): Promise<ChosenMember[]> {
  const [members, { documentNumber }, photo] = await Promise.all([
    getObjectFromAsyncStorage(KEY_BENEFICIARIOS_CONTRATO),
    signedInMember(),
    getValueFromAsyncStorage(KEY_FOTO_USER),
  ]);
  return listOf<FamilyMemberRecord>(members).map((member) => {
    const isSelf = isSamePerson(member, documentNumber);
    return {
      ...member,
      nombre: conversionNombre(member.nombre),
      tipoDocumento: documentTypeLetters(member.tipDoc),
      urlPhoto: isSelf ? (photoAddress(photo) ?? URL_PHOTO_DEFAULT) : undefined,
      isBeneficiario: !isSelf || as === 'beneficiary',
    };
  });
}
