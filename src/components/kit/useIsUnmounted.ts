import { useEffect, useRef } from 'react';

/** Lets a late answer know whether the component that asked is still there. */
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
