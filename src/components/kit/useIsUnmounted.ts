import { useEffect, useRef } from 'react';

/** Returns a function that tells whether the component was unmounted, for use after a request. */
export function useIsUnmounted() {
  const isUnmounted = useRef(false);
  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
    };
  }, []);
  return () => isUnmounted.current;
}
