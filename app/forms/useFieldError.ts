import { useState } from 'react';

/** The latest error from the field itself or its screen. The screen's initial error is ignored until it changes. */
export function useFieldError(messageError = '') {
  const [lastMessageError, setLastMessageError] = useState(messageError);
  const [error, setError] = useState('');
  if (lastMessageError !== messageError) {
    setLastMessageError(messageError);
    setError(messageError);
  }
  return [error, setError] as const;
}
