import { PREMIUM } from '@/core/constants';
import { dataOrThrow, listOf } from '@/services/answer';
import { consultarContratosMP, tipoRegimen } from '@/services/contracts';
import type { MemberDocument } from '@/services/credentials';
import { isValidFecha } from '@/services/dates';
import { documentTypeLetters } from '@/services/labels';
import { selectedContract } from '@/services/selectedContract';
import { signedInMember } from '@/services/signedInMember';
import type { PrepaidContract } from '@/services/types';

export interface PremiumAccess {
  member: MemberDocument;
  /** Whether a family contract in force covers the member, as whomever. */
  isPremium: boolean;
  /** Those of which the member is the holder, who alone sees the invoices. */
  contratosPremium: PrepaidContract[];
  /** Members of the subsidised regime are only told about the plan. */
  isSubsidised: boolean;
}

/** What either kind of record says of the plan. */
export const planOf = ({ informacionBasicaContrato, caratula }: PrepaidContract) =>
  informacionBasicaContrato ?? caratula;

const isFamilyPlanInForce = (contract: PrepaidContract) =>
  Number(planOf(contract)?.producto) === PREMIUM &&
  planOf(contract)?.tipoContrato === 'FAMILIAR' &&
  isValidFecha((contract.informacionBeneficiarios ?? contract.caratula)?.fechaFinVigencia);

const isHeldBy = (member: MemberDocument) => (contract: PrepaidContract) => {
  const holder = contract.informacionBasicaContrato ?? contract.titularFamilia;
  return (
    String(holder?.numIdentificacionTitularFamilia) === String(member.documentNumber) &&
    documentTypeLetters(holder?.tipoIdentificacionTitularFamilia ?? '') === member.documentType
  );
};

/** Finds out what of the premium plan concerns the member. Fails when the insurer doesn't tell the contracts. */
export async function findPremiumAccess(): Promise<PremiumAccess> {
  const member = await signedInMember();
  const { documentType, documentNumber } = member;
  const withPlans = (plans: PrepaidContract[]) => ({
    member,
    isPremium: true,
    contratosPremium: plans.filter(isHeldBy(member)),
    isSubsidised: false,
  });

  const asHolder = {
    tipoidentificacioncontratantetitfamilia: documentType,
    numidentificacioncontratantetitfamilia: documentNumber,
  };
  const { contratos: held } = await dataOrThrow((callback) => consultarContratosMP('A', asHolder, callback));
  if (!held) throw new Error('There is no list of contracts.');
  const ownPlans: PrepaidContract[] = held.filter(isFamilyPlanInForce);
  if (ownPlans.length > 0) return withPlans(ownPlans);

  const asBeneficiary = { tipoidentificacionbeneficiario: documentType, numidentificacionbeneficiario: documentNumber };
  const { contrato: shared = [] } = await dataOrThrow((callback) => consultarContratosMP('B', asBeneficiary, callback));
  const sharedPlans: PrepaidContract[] = shared.filter(isFamilyPlanInForce);
  if (sharedPlans.length > 0) return withPlans(sharedPlans);

  // The regime counts the contracts of earlier jobs, too, so that the selected one can know better.
  const regime = await tipoRegimen().catch(() => undefined);
  const [status] = listOf((await selectedContract())?.informacionestadoprestacionservicios);
  const isSubsidised = regime === 'Subsidiado' || status?.desCausal === 'SUBSIDIADO';
  return { member, isPremium: false, contratosPremium: [], isSubsidised };
}
