/*
 * Turns the keyboard's show and hide events into a height that includes the bottom safe area.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What the keyboard covers of the screen; 0 without one. `onShown` runs once the screen has made room. */
export function useKeyboardInset(onShown?: () => void) {
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const shown = useEffectEvent(() => onShown?.());
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', event => setHeight(event.endCoordinates?.height ?? 0)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  useEffect(() => {
    if (!height) return;
    // Waiting a frame lets the new height reach the layout first; hiding the keyboard sooner
    // cancels the call.
    const frame = requestAnimationFrame(shown);
    return () => cancelAnimationFrame(frame);
  }, [height]);
  // 0 stays 0, while 300 with an inset of 34 gives 334.
  return height && height + bottom;
}
