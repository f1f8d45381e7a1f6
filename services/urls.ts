import { configuracionAmbiente } from '@/core/environment';
import { parameter, type ParameterName, type StringConstants } from '@/core/store';

// A new service names the parameter alone, and has the path that is in use now. Some older ones hand over the saved
// file (`getStringConstants`), which is the same list as the last load brought it. The built-in values stand behind both.

/** The address of a service of the portal, whose path is a parameter. */
export const portalUrl = (path: ParameterName, given?: StringConstants): string =>
  configuracionAmbiente.URL_LIFERAY_EPS + parameter(path, given);

/** The address of a service that lies on the gateway itself. */
export const gatewayUrl = (path: ParameterName, given?: StringConstants): string =>
  configuracionAmbiente.URL_TRABENZA_API + parameter(path, given);
