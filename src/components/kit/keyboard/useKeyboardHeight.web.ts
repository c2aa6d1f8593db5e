import { useEffect, useState } from 'react';
import { watchKeyboard } from '../sheet/watchKeyboard';

/** Height in pixels that the keyboard covers; 0 while it is closed. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => watchKeyboard(setHeight), []);
  return height;
}
