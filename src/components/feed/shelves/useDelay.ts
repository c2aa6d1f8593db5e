import { useEffect, useState } from 'react';

/** True from so many milliseconds after the first drawing on. */
export function useDelay(delay: number) {
  const [isDue, setIsDue] = useState(delay <= 0);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), delay);
    return () => clearTimeout(timer);
  }, []);
  return isDue;
}
