/*
 * Looks up two facts about a person: their relationship in a contract and the centres assigned to
 * them. A failed family request costs only the relationship, whereas a failed request for the EPS
 * records reaches the caller.
 */
import { type AssignedCentres, centresOfMember } from '@/services/assignedCentres';
import { fetchFamily, isRecordOf } from '@/services/familyGroup';
import { fetchEpsRecords } from '@/services/fetchEpsRecords';
import { coveringEpsContract } from '@/services/membership';
import type { ContractRecord, Persona } from '@/services/types';

export async function relationshipIn(
  contract: ContractRecord,
  { datosBasicosGenericos: self }: Persona,
): Promise<string | undefined> {
  const family = await fetchFamily(contract).catch(() => undefined);
  return family?.find(isRecordOf(self.tipoIdentificacion, self.numIdentificacion))?.parentesco;
}

/** The centres depend on the EPS contract, even if a premium contract is selected. */
export async function ownCentres(
  selected: ContractRecord,
  contracts: ContractRecord[],
  person: Persona,
): Promise<AssignedCentres> {
  const contract = coveringEpsContract(selected, contracts, person);
  // Without a covering contract nothing is requested, and the empty object reads as neither centre
  // assigned.
  if (!contract) return {};
  const { tipoIdentificacion, numIdentificacion } = person.datosBasicosGenericos;
  // Only the first record counts. If there is none, undefined is passed on as the assigned
  // centres.
  const [record] = await fetchEpsRecords(tipoIdentificacion, numIdentificacion, contract.numContrato);
  return centresOfMember(record?.ipsAsignadas, {
    producto: contract.idProduct,
    codigoPlan: contract.idPlan,
  });
}
