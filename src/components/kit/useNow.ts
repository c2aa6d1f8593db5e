/*
 * Supplies a clock for rendering, which redraws the component every everyMs milliseconds, 20
 * seconds by default.
 */
import { useEffect, useState } from 'react';

export function useNow(everyMs = 20_000) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), everyMs);
    return () => clearInterval(timer);
  }, [everyMs]);
  return now;
}
