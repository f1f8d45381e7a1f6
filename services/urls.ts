import { configuracionAmbiente } from '@/core/environment';
import { parameter, type ParameterName, type StringConstants } from '@/core/store';

// New services pass only the name of the parameter, and so get its current value. Some older ones also pass the saved
// parameters (`getStringConstants`), which come from the same list. Both fall back to the built-in values.

export const portalUrl = (path: ParameterName, given?: StringConstants): string =>
  configuracionAmbiente.URL_LIFERAY_EPS + parameter(path, given);

export const gatewayUrl = (path: ParameterName, given?: StringConstants): string =>
  configuracionAmbiente.URL_TRABENZA_API + parameter(path, given);
