import { configuracionAmbiente } from '@/core/environment';
import { parameter, type ParameterName, type StringConstants } from '@/core/store';

/** The address of a service of the portal, whose path is a parameter: of the dictionary, or of the saved file. */
export const portalAddress = (path: ParameterName, given?: StringConstants): string =>
  configuracionAmbiente.URL_LIFERAY_EPS + parameter(path, given);

/** The address of a service that lies on the gateway itself. */
export const gatewayAddress = (path: ParameterName, given?: StringConstants): string =>
  configuracionAmbiente.URL_TRABENZA_API + parameter(path, given);
