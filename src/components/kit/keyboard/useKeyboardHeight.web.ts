import { useEffect, useState } from 'react';
import { watchKeyboard } from '../sheet/watchKeyboard';

/** How much of the page's foot the keyboard covers; 0 without one. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => watchKeyboard(setHeight), []);
  return height;
}
