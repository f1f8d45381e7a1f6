/*
 * Builds service addresses by putting the environment's base address, of the portal or the
 * gateway, before a configured path.
 */
import { configuracionAmbiente } from '@/core/environment';
import { parameter, type ParameterName, type StringConstants } from '@/core/store';

export const portalUrl = (path: ParameterName, given?: StringConstants): string =>
  configuracionAmbiente.URL_LIFERAY_EPS + parameter(path, given);

export const gatewayUrl = (path: ParameterName, given?: StringConstants): string =>
  configuracionAmbiente.URL_TRABENZA_API + parameter(path, given);
