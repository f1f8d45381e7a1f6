/*
 * Chooses the contract under which an authorization request is filed for a person. The premium
 * contracts are loaded first and reduced to those in force. One of plan 5 provides the contract;
 * without it, the EPS records are fetched and searched as well. A failure in either search
 * rejects, so the caller has no contract to file with.
 */
import type { ChosenMember } from '@/app/routes';
import { EXPEDIDO, LIQUIDADO, PREMIUM } from '@/core/constants';
import { dataOrThrow } from '@/services/answer';
import { consultarContratosMP } from '@/services/contracts';
import { isEnabled } from '@/services/familyGroup';
import { fetchEpsRecords } from '@/services/fetchEpsRecords';

interface ContractKey {
  codigoPlan: string;
  numeroFamilia: string;
  numContrato: string;
  producto: string;
}

export interface FilingContract extends ContractKey {
  /** The person's number within the contract. */
  numUsuario: string;
}

interface PremiumRecord {
  informacionBasicaContrato?: ContractKey & { estadoContrato?: string };
  informacionBeneficiarios?: { numUsuario: string };
  estadoUsuarioPrestacionServicio?: { estadoHabilitado?: string };
}

/**
 * `Number` accepts the product as text or number. A missing contract gives `NaN`, which equals
 * nothing, so incomplete records drop out without an error.
 */
const isInForce = ({ informacionBasicaContrato: contract, estadoUsuarioPrestacionServicio: state }: PremiumRecord) =>
  Number(contract?.producto) === PREMIUM &&
  contract?.estadoContrato === LIQUIDADO &&
  state?.estadoHabilitado === 'HABILITADO';

async function epsContract({ tipoDocumento, numDoc }: ChosenMember): Promise<FilingContract> {
  const records = await fetchEpsRecords(tipoDocumento, numDoc);
  // Only the first state of a record counts, and the contract must be issued, too. An enabled
  // record with a cancelled contract is passed over.
  const contract = records.find(
    ({ estadoPrestacionServicio, datosCotizanteBeneficiario }) =>
      isEnabled(estadoPrestacionServicio?.[0]) && datosCotizanteBeneficiario?.estadoContrato === EXPEDIDO,
  )?.datosCotizanteBeneficiario;
  if (!contract) throw new Error('The person has no EPS contract in force.');
  return contract;
}

/** `isPremium` doesn't describe `contract`: it is true if the person has a premium contract of plan 8. */
export async function filingContract(member: ChosenMember): Promise<{ contract: FilingContract; isPremium: boolean }> {
  const person = {
    tipoidentificacionbeneficiario: member.tipoDocumento,
    numidentificacionbeneficiario: member.numDoc,
  };
  const { contrato } = await dataOrThrow((callback) => consultarContratosMP('B', person, callback));
  const records: PremiumRecord[] = contrato ?? [];
  // Filtering comes before the search by plan, so a suspended contract of plan 8 doesn't make the
  // request premium.
  const inForce = records.filter(isInForce);
  const ofPlan = (plan: number) =>
    inForce.find(({ informacionBasicaContrato }) => Number(informacionBasicaContrato?.codigoPlan) === plan);

  const isPremium = Boolean(ofPlan(8));
  const { informacionBasicaContrato: key, informacionBeneficiarios: user } = ofPlan(5) ?? {};
  // A premium record without the beneficiary's data has no `numUsuario` to file with, so the EPS
  // contract replaces it.
  return { contract: key && user ? { ...key, ...user } : await epsContract(member), isPremium };
}
