import { useEffect, useRef } from 'react';

/** Lets a late answer know whether the component that asked is still there. */
export function useIsGone() {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return () => isGone.current;
}
