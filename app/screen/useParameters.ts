import { useState } from 'react';

import { parameter, type ParameterName, type StringConstants } from '@/core/store';

import { ScreenDefaultProps } from './screenDefaults';

/**
 * Returns a function that reads the insurer's parameters (texts and settings) as they were when the screen was created.
 * Parameters that the server hasn't sent have their built-in values. To read from another dictionary, such as
 * `GlobalData.StringConstants`, pass it.
 */
export function useParameters(dictionary: StringConstants = ScreenDefaultProps.stringConstants) {
  const [atCreation] = useState(dictionary);
  return (name: ParameterName) => parameter(name, atCreation);
}
