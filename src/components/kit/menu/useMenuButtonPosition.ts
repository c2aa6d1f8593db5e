/*
 * Measures a button in the window when it is pressed, and calls `open` only once the rectangle is
 * stored for the menu.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import type { MenuButtonRect } from './menuPosition';

export function useMenuButtonPosition(open: () => void) {
  const button = useRef<View>(null);
  const [position, setPosition] = useState<MenuButtonRect | null>(null);
  const openMoreMenu = () =>
    button.current?.measureInWindow((pageX, pageY, width, height) => {
      setPosition({ pageX, pageY, width, height });
      open();
    });
  return { button, position, openMoreMenu };
}
