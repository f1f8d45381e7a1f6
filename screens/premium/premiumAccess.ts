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
  /** Whether an active family contract covers the member, as its holder or as a beneficiary. */
  isPremium: boolean;
  /** The contracts that the member holds. Only holders can see invoices. */
  contratosPremium: PrepaidContract[];
  /** Set if the state pays for the member's EPS contract, and the member has no premium plan. */
  isSubsidised: boolean;
}

/** The queries for holders and for beneficiaries return the plan in different fields. */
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

  // `tipoRegimen` returns "Contributivo" if any EPS contract was financed by contributions, even one from an earlier
  // job. The state may pay for the current contract, so check the selected one, too.
  const regime = await tipoRegimen().catch(() => undefined);
  const [status] = listOf((await selectedContract())?.informacionestadoprestacionservicios);
  const isSubsidised = regime === 'Subsidiado' || status?.desCausal === 'SUBSIDIADO';
  return { member, isPremium: false, contratosPremium: [], isSubsidised };
}
