import { EPS, PREMIUM } from '@/core/constants';
import { isTrue } from '@/services/answer';
import { isEnabled } from '@/services/familyGroup';
import { fetchEpsRecords } from '@/services/fetchEpsRecords';
import { signedInMember } from '@/services/signedInMember';
import type { ContractRecord } from '@/services/types';

const isEnabledEps = ({ idProduct, informacionestadoprestacionservicios: states }: ContractRecord) =>
  Number(idProduct) === EPS && states?.[0]?.estadoHabilitado === 'HABILITADO';

/** Whether the member is treated in a city other than their own. Throws if the insurer doesn't say. */
export async function hasPortability(contracts: ContractRecord[], selected?: ContractRecord): Promise<boolean> {
  const contract = Number(selected?.idProduct) === PREMIUM ? contracts.find(isEnabledEps) : selected;
  if (!contract) return false;

  const { documentType, documentNumber } = await signedInMember();
  const records = await fetchEpsRecords(documentType, documentNumber, contract.numContrato);
  const enabled = records.find(({ estadoPrestacionServicio: states }) => isEnabled(states?.[0]));
  // Members without an assigned centre are not treated in another city.
  if (enabled?.ipsAsignadas?.length === 0) return false;
  const mark = enabled?.ipsAsignadas?.[0]?.portabilidad;
  if (!mark) throw new Error('The contract has no mark of portability.');
  return isTrue(mark.marcaportabilidad);
}
