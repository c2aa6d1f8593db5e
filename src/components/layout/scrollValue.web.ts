import { useState } from 'react';
import type { ScrollPositionValue } from './ScrollProvider';

/** Browsers have no separate UI thread, so a plain number is sufficient. */
export function useScrollValue(start: number) {
  const [value] = useState((): ScrollPositionValue => {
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
