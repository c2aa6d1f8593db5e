import { useState } from 'react';
import type { ScrollValue } from './ScrollProvider';

/** A browser has one thread, and a plain number will do there. */
export function useScrollValue(start: number) {
  const [value] = useState((): ScrollValue => {
    let now = start;
    return {
      get: () => now,
      set: next => {
        now = next;
      },
    };
  });
  return value;
}
