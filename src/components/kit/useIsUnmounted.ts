import { useEffect, useRef } from 'react';

export function useIsUnmounted() {
  const isUnmounted = useRef(false);
  useEffect(() => {
    // Effects can be cleaned up and run again on the same component, as in Strict Mode, so the
    // flag is reset here.
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
    };
  }, []);
  return () => isUnmounted.current;
}
