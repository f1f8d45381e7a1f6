import { useState } from 'react';

import { parameter, type ParameterName, type StringConstants } from '@/core/store';

import { ScreenDefaultProps } from './screenDefaults';

/**
 * Returns a function that reads parameters as they were when the screen was created: the server's value, or else the
 * built-in one. Pass a `dictionary` to read from another one, such as `GlobalData.StringConstants`.
 */
export function useParameters(dictionary: StringConstants = ScreenDefaultProps.stringConstants) {
  const [atCreation] = useState(dictionary);
  return (name: ParameterName) => parameter(name, atCreation);
}
