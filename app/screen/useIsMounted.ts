import { useEffect, useRef } from 'react';

/**
 * Returns a function that tells whether the screen is still mounted. Use it to drop late results, because another
 * member may have signed in by then.
 */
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
