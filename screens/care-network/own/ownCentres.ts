import { type AssignedCentres, centresOfMember } from '@/services/assignedCentres';
import { epsRecords } from '@/services/epsRecords';
import { familyOf, isRecordOf } from '@/services/familyGroup';
import { coveringEpsContract } from '@/services/membership';
import type { ContractRecord, Persona } from '@/services/types';

/** What the member is within a contract, if the insurer says so. */
export async function relationshipIn(
  contract: ContractRecord,
  { datosBasicosGenericos: self }: Persona,
): Promise<string | undefined> {
  const family = await familyOf(contract).catch(() => undefined);
  return family?.find(isRecordOf(self.tipoIdentificacion, self.numIdentificacion))?.parentesco;
}

/** The centres to which the member is assigned. They belong to an EPS contract, also while a premium one is selected. */
export async function ownCentres(
  selected: ContractRecord,
  contracts: ContractRecord[],
  person: Persona,
): Promise<AssignedCentres> {
  const contract = coveringEpsContract(selected, contracts, person);
  if (!contract) return {};
  const { tipoIdentificacion, numIdentificacion } = person.datosBasicosGenericos;
  const [record] = await epsRecords(tipoIdentificacion, numIdentificacion, contract.numContrato);
  return centresOfMember(record?.ipsAsignadas, {
    producto: contract.idProduct,
    codigoPlan: contract.idPlan,
  });
}
