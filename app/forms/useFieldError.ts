import { useState } from 'react';

/** Returns the latest error, from the field or its screen. The initial `messageError` is ignored until it changes. */
export function useFieldError(messageError = '') {
  const [lastMessageError, setLastMessageError] = useState(messageError);
  const [error, setError] = useState('');
  if (lastMessageError !== messageError) {
    setLastMessageError(messageError);
    setError(messageError);
  }
  return [error, setError] as const;
}
