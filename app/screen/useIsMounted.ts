import { useEffect, useRef } from 'react';

/** Lets code drop results that arrive after the screen was closed. The session may be another member's by then. */
export function useIsMounted(): () => boolean {
  const isMounted = useRef(true);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return () => isMounted.current;
}
