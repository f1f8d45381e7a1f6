/*
 * Fetches a person's EPS affiliation and finds out whether the person has the PAC plan. The two
 * queries are independent, so callers may run them in parallel and merge the results. Finding no
 * record gives undefined, while a record without personal data throws, which lets callers tell "no
 * results" from an error.
 */
import type { AffiliatedPerson, Affiliation } from '@/app/routes';
import { LIQUIDADO, PREMIUM } from '@/core/constants';
import { dataOrThrow } from '@/services/answer';
import { consultarContratosMP } from '@/services/contracts';
import { isValidFecha } from '@/services/dates';
import { isEnabled } from '@/services/familyGroup';
import { fetchEpsRecords } from '@/services/fetchEpsRecords';
import type { PrepaidContract } from '@/services/types';

type Identity = Pick<AffiliatedPerson, 'tipoDocumento' | 'numDoc'>;

/** Searches all EPS contracts of the person if `numcontrato` is omitted. */
export async function consultarAfiliacion({ tipoDocumento, numDoc }: Identity, numcontrato?: string) {
  const records = await fetchEpsRecords(tipoDocumento, numDoc, numcontrato);
  // Only the first state of a record counts. With records in the states [disabled, enabled] the
  // second is chosen; if none is enabled, the first record is used, so an affiliation that isn't
  // enabled can still be shown.
  const enabled = records.find(({ estadoPrestacionServicio: states }) => isEnabled(states?.[0]));
  const record = enabled ?? records[0];
  if (!record) return undefined;

  const { datosCotizanteBeneficiario: data, ipsAsignadas = [], empleadorCotizanteOsegundoCotizante = [] } = record;
  if (!data) throw new Error('The record says nothing of the person.');
  const { cuotaModeradora, categoria, fechaInicioVigencia, producto, codigoPlan } = data;
  const affiliation: Affiliation = {
    cuotaModeradora,
    categoria,
    fechaInicioVigencia,
    producto,
    codigoPlan,
    ipsAsignadas,
  };
  return { data, affiliation, empleador: empleadorCotizanteOsegundoCotizante };
}

const PAC_PLAN = 8;

/**
 * One contract has to meet all the conditions by itself. A PAC contract with an inactive person
 * and an active person in another plan still give 'No'. Product and plan are converted first, so
 * "8" and 8 both match.
 */
export const hasPAC = (contracts: PrepaidContract[]): 'Si' | 'No' =>
  contracts.some(
    ({ informacionBasicaContrato: contract, informacionBeneficiarios: person }) =>
      Number(contract?.producto) === PREMIUM &&
      Number(contract?.codigoPlan) === PAC_PLAN &&
      contract?.estadoContrato === LIQUIDADO &&
      isValidFecha(person?.fechaFinVigencia) &&
      person?.estadoBeneficiario === 'ACTIVO',
  )
    ? 'Si'
    : 'No';

/** Whether a person has the complementary plan, "PAC". */
export async function consultarPac({ tipoDocumento, numDoc }: Identity) {
  const query = { tipoidentificacionbeneficiario: tipoDocumento, numidentificacionbeneficiario: numDoc };
  const { contrato } = await dataOrThrow((callback) => consultarContratosMP('B', query, callback));
  // A person without prepaid contracts is a normal case and gives 'No'.
  return hasPAC(contrato ?? []);
}
