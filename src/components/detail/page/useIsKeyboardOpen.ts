/*
 * Tells a component whether the on-screen keyboard is showing, and renders it again on each
 * change.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { IS_IOS } from '@/constants/platform';

export function useIsKeyboardOpen() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    // iOS announces the keyboard before it moves, so the layout can change along with it; Android
    // reports it just afterwards.
    const [show, hide] = IS_IOS
      ? (['keyboardWillShow', 'keyboardWillHide'] as const)
      : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const listeners = [
      Keyboard.addListener(show, () => setIsShown(true)),
      Keyboard.addListener(hide, () => setIsShown(false)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return isShown;
}
