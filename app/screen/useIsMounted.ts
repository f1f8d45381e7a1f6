import { useEffect, useRef } from 'react';

/** Use this to drop late results, because another member may have signed in by then. */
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
