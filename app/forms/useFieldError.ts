import { useState } from 'react';

/**
 * Returns the latest error from the field itself or its screen, and a function to set the field's own error.
 * `messageError` is the screen's error. Its initial value is ignored until it changes.
 */
export function useFieldError(messageError = '') {
  const [lastMessageError, setLastMessageError] = useState(messageError);
  const [error, setError] = useState('');
  if (lastMessageError !== messageError) {
    setLastMessageError(messageError);
    setError(messageError);
  }
  return [error, setError] as const;
}
