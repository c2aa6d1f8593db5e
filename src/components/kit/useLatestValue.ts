import { useLayoutEffect, useRef } from 'react';

/** A ref with the value of the latest render, for callbacks that run later. */
export function useLatestValue<T>(value: T) {
  const newest = useRef(value);
  useLayoutEffect(() => {
    newest.current = value;
  });
  return () => newest.current;
}
