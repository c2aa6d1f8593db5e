/*
 * Starts at 0, then rerenders with the heights that `watchKeyboardHeight` reports.
 */
import { useEffect, useState } from 'react';
import { watchKeyboardHeight } from '../sheet/watchKeyboardHeight';

export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => watchKeyboardHeight(setHeight), []);
  return height;
}
