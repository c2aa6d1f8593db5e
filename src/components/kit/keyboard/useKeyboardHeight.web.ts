import { useEffect, useState } from 'react';
import { watchKeyboardHeight } from '../sheet/watchKeyboardHeight';

/** Height in pixels that the keyboard covers; 0 while it is closed. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => watchKeyboardHeight(setHeight), []);
  return height;
}
