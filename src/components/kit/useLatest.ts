import { useLayoutEffect, useRef } from 'react';

/** Lets work that outlives a draw read what was drawn last. */
export function useLatest<T>(value: T) {
  const newest = useRef(value);
  useLayoutEffect(() => {
    newest.current = value;
  });
  return () => newest.current;
}
