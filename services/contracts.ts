import { configuracionAmbiente } from '@/core/environment';
import { callService, getFullParams, standardHeaders, type ServiceCallback } from '@/core/requests';
import { guardarVariableSesion, parameter, removeValue } from '@/core/store';

import { answer } from './answer';

const MAX_REFUSALS = 3;
/** Refusals of the EPS query since its last success, whichever call they met. */
let refusals = 0;

/** The EPS contract of a person, or with `family` the family group and the arrears of a contract. */
export async function consultarContratosEPS(
  values: Record<string, unknown>,
  callback: ServiceCallback,
  family = false,
): Promise<void> {
  const names = parameter(family ? 'PARAMETROS_SERVICIO_CONTRATO_POS_FAMILIA' : 'PARAMETROS_SERVICIO_EPS');
  const result = await callService({
    token: 'general',
    method: 'GET',
    url: parameter('URL_ARVELIA_CONTRATOS_POS') + getFullParams(names, values),
    headers: async (authorization) => ({ ...(await standardHeaders(authorization)), Accept: 'application/json' }),
    repeats: () => ++refusals <= MAX_REFUSALS,
    // Each request may need a new token first.
    maxAttempts: 2 * (MAX_REFUSALS + 1),
  });
  if (result.status === 200) refusals = 0;
  answer(callback, result);
}

/** The premium contracts of which a person is the holder ("A") or a beneficiary ("B"). Never repeated. */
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
    url: configuracionAmbiente.URL_TRABENZA + parameter(path) + getFullParams(parameter(names), values),
    repeats: () => false,
  });
  // A body that was cut off must not pass for a person without contracts.
  const isEmpty = Object.keys(result.dataBody).length === 0;
  if (result.status === 200 && isEmpty) callback(result, true);
  else answer(callback, result, result);
}

/** Finds out after a sign-in whether the member belongs to the subsidised regime, and stores it. */
export const getTipoRegimen = (documentType: string, documentNumber: string): Promise<void> =>
  consultarContratosEPS(
    {
      tipoidentificacioncotizanteobeneficiario: documentType,
      numidentificacioncotizanteobeneficiario: documentNumber,
    },
    (body, isError) => {
      const regimen = !isError && body.beneficiario?.[0]?.datosCotizanteBeneficiario?.tipoRegimen;
      if (regimen) guardarVariableSesion('tipoRegimen', regimen === 'S' ? 'Subsidiado' : 'Contributivo');
      else void removeValue('tipoRegimen');
    },
  );
