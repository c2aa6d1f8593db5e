/*
 * Turns true once the delay has passed since mounting, or at once for a delay of zero or less;
 * later changes of the delay have no effect.
 */
import { useEffect, useState } from 'react';

export function useHasDelayPassed(delay: number) {
  const [isDue, setIsDue] = useState(delay <= 0);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), delay);
    return () => clearTimeout(timer);
  }, []);
  return isDue;
}
