import { useState } from 'react';

/**
 * What is wrong with a field: the last word of the field itself or of its screen. A text that the screen passes from the
 * start is not shown until it changes.
 */
export function useFieldError(messageError = '') {
  const [screens, setScreens] = useState(messageError);
  const [error, setError] = useState('');
  if (screens !== messageError) {
    setScreens(messageError);
    setError(messageError);
  }
  return [error, setError] as const;
}
