import { configuracionAmbiente } from '@/core/environment';
import { callService, getFullParams, standardHeaders, type ServiceCallback } from '@/core/requests';
import { guardarVariableSesion, listParameter, obtenerVariableSesion, parameter, removeValue } from '@/core/store';

import { answer, dataOrThrow } from './answer';
import { signedInMember } from './signedInMember';

/** Fetches a person's EPS contract or, with `family`, the family group and the arrears of a contract. */
export async function consultarContratosEPS(
  values: Record<string, unknown>,
  callback: ServiceCallback,
  family = false,
): Promise<void> {
  const names = listParameter(family ? 'PARAMETROS_SERVICIO_CONTRATO_POS_FAMILIA' : 'PARAMETROS_SERVICIO_EPS');
  const result = await callService({
    token: 'general',
    method: 'GET',
    url: parameter('URL_ARVELIA_CONTRATOS_POS') + getFullParams(names, values),
    headers: async (authorization) => ({ ...(await standardHeaders(authorization)), Accept: 'application/json' }),
    lists: family
      ? ['contratoPos', 'informacionGrupoFamiliar', 'empleador', 'conceptocotizacion']
      : ['beneficiario', 'estadoPrestacionServicio', 'ipsAsignadas', 'empleadorCotizanteOsegundoCotizante'],
    // Enough for four requests, because fetching a new token before a request also counts as an attempt.
    maxAttempts: 8,
  });
  // The status can be 200 even if the query failed. Members in arrears would then be told that they owe nothing.
  const hasFailed = family && result.status === 200 && result.dataBody.errorDetalle?.errorCode !== 'OK';
  if (hasFailed) callback(null, true);
  else answer(callback, result);
}

/** Fetches the premium contracts that a person has as the holder ("A") or as a beneficiary ("B"). */
export async function consultarContratosMP(
  kind: 'A' | 'B',
  values: Record<string, unknown>,
  callback: ServiceCallback,
): Promise<void> {
  const [path, names] =
    kind === 'A'
      ? (['URL_SERVICE_CONTRATOS_MP', 'PARAMETROS_CONTRATOS_MP'] as const)
      : (['URL_SERVICE_CONTRATOS_MP_BENEFICIARIO', 'PARAMETROS_CONTRATOS_MP_BENEFICIARIO'] as const);
  const result = await callService({
    token: 'general',
    method: 'GET',
    url: configuracionAmbiente.URL_TRABENZA + parameter(path) + getFullParams(listParameter(names), values),
    // For a beneficiary, `informacionBeneficiarios` is a single record, not a list.
    lists: kind === 'A' ? ['contratos', 'informacionBeneficiarios'] : ['contrato'],
  });
  // An empty response is an error. It does not mean that the person has no contracts.
  const isEmpty = Object.keys(result.dataBody).length === 0;
  if (result.status === 200 && isEmpty) callback(result, true);
  else answer(callback, result, result);
}

interface RegimeRecord {
  datosCotizanteBeneficiario?: { tipoRegimen?: string };
}

/** "S" means that the state pays for the contract. Contracts that have ended count too. */
async function findRegime(documentType: string, documentNumber: number | string): Promise<string | null> {
  const person = {
    tipoidentificacioncotizanteobeneficiario: documentType,
    numidentificacioncotizanteobeneficiario: documentNumber,
  };
  const { beneficiario } = await dataOrThrow((callback) => consultarContratosEPS(person, callback));
  const records: RegimeRecord[] = beneficiario ?? [];
  const regimes = records.flatMap(({ datosCotizanteBeneficiario: data }) => data?.tipoRegimen || []);
  if (regimes.length === 0) return null;
  return regimes.every((regime) => regime === 'S') ? 'Subsidiado' : 'Contributivo';
}

/** The call of `findRegime` that the last sign-in started. Resolves to undefined if it failed. */
let regimeQuery: Promise<string | null | undefined> | undefined;

/** Call this after a sign-in. */
export async function getTipoRegimen(documentType: string, documentNumber: string): Promise<void> {
  const query = findRegime(documentType, documentNumber).catch(() => undefined);
  regimeQuery = query;
  const regime = await query;
  if (query !== regimeQuery) return;
  if (regime) guardarVariableSesion('tipoRegimen', regime);
  else void removeValue('tipoRegimen');
}

/** Null if there is no EPS record. A member who `contributes` must have one, so the insurer is asked again. */
export async function tipoRegimen(contributes = false): Promise<string | null> {
  const found = await regimeQuery;
  if (found || (found === null && !contributes)) return found;
  const known = await obtenerVariableSesion('tipoRegimen');
  if (known) return known;
  const { documentType, documentNumber } = await signedInMember();
  return findRegime(documentType, documentNumber);
}
