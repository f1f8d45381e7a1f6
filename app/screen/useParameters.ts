import { useState } from 'react';

import { parameter, type ParameterName, type StringConstants } from '@/core/store';

import { ScreenDefaultProps } from './screenDefaults';

/**
 * Reads parameters as they were when the screen was created: the server's value, or else the built-in one.
 * A screen that goes by another dictionary, such as `GlobalData.StringConstants`, names it.
 */
export function useParameters(dictionary: StringConstants = ScreenDefaultProps.stringConstants) {
  const [atCreation] = useState(dictionary);
  return (name: ParameterName) => parameter(name, atCreation);
}
