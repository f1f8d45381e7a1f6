import { configuracionAmbiente } from '@/core/environment';
import { callService, getFullParams, standardHeaders, type ServiceCallback } from '@/core/requests';
import { guardarVariableSesion, listParameter, obtenerVariableSesion, parameter, removeValue } from '@/core/store';

import { answer, answerTo } from './answer';

/** The EPS contract of a person, or with `family` the family group and the arrears of a contract. */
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
    // Four requests, each of which may need a new token first.
    maxAttempts: 8,
  });
  // Else somebody in arrears would hear that nothing is owed.
  const hasFailed = family && result.status === 200 && result.dataBody.errorDetalle?.errorCode !== 'OK';
  if (hasFailed) callback(null, true);
  else answer(callback, result);
}

/** The premium contracts of which a person is the holder ("A") or a beneficiary ("B"). */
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
    // Of a beneficiary "informacionBeneficiarios" is one record.
    lists: kind === 'A' ? ['contratos', 'informacionBeneficiarios'] : ['contrato'],
  });
  // An answer without a body must not pass for a person without contracts.
  const isEmpty = Object.keys(result.dataBody).length === 0;
  if (result.status === 200 && isEmpty) callback(result, true);
  else answer(callback, result, result);
}

/** Of the sign-in that came last. */
let regimeQuery: Promise<void> | undefined;

/** Finds out after a sign-in whether the member belongs to the subsidised regime, and stores it. */
export function getTipoRegimen(documentType: string, documentNumber: string): Promise<void> {
  const person = {
    tipoidentificacioncotizanteobeneficiario: documentType,
    numidentificacioncotizanteobeneficiario: documentNumber,
  };
  const query = answerTo((callback) => consultarContratosEPS(person, callback)).then(([body, isError]) => {
    if (query !== regimeQuery) return;
    const regimen = !isError && body.beneficiario?.[0]?.datosCotizanteBeneficiario?.tipoRegimen;
    if (regimen) guardarVariableSesion('tipoRegimen', regimen === 'S' ? 'Subsidiado' : 'Contributivo');
    else void removeValue('tipoRegimen');
  });
  regimeQuery = query;
  return query;
}

/** "Contributivo", "Subsidiado", or null when it is not known. Waits while a sign-in is still finding it out. */
export async function tipoRegimen(): Promise<string | null> {
  await regimeQuery;
  return obtenerVariableSesion('tipoRegimen');
}
