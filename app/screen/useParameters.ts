import { useState } from 'react';

import { parameter, type ParameterName, type StringConstants } from '@/core/store';

import { ScreenDefaultProps } from './screenDefaults';

/** Screens keep the parameters from when they were created. Those that the server hasn't sent have built-in values. */
export function useParameters(dictionary: StringConstants = ScreenDefaultProps.stringConstants) {
  const [atCreation] = useState(dictionary);
  return (name: ParameterName) => parameter(name, atCreation);
}
