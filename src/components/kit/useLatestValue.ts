/*
 * Returns a stable-ref getter, so that old callbacks read the last committed value.
 */
import { useLayoutEffect, useRef } from 'react';

export function useLatestValue<T>(value: T) {
  const newest = useRef(value);
  useLayoutEffect(() => {
    newest.current = value;
  });
  return () => newest.current;
}
