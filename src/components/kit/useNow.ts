import { useEffect, useState } from 'react';

/** The time, looked at again and again: what says how long ago something was grows old on an open page. */
export function useNow(everyMs = 20_000) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), everyMs);
    return () => clearInterval(timer);
  }, [everyMs]);
  return now;
}
