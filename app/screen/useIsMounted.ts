import { useEffect, useRef } from 'react';

/** Whether the screen still lives. What comes later is of no use to anybody, and the session may be another member's. */
export function useIsMounted(): () => boolean {
  const isThere = useRef(true);

  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  return () => isThere.current;
}
