import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { createObservable } from '@/helpers/flow/observable';

/**
 * Height in pixels that the current screen needs at the bottom of the window for its buttons. Floating elements stay
 * above it.
 */
export const bottomButtonsHeight = createObservable(0);

/** Pass the returned `onLayout` to the view whose height must stay free. */
export function useReserveBottomHeight() {
  const [height, setHeight] = useState(0);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !height) return;
    bottomButtonsHeight.set(height);
    return () => {
      if (bottomButtonsHeight.get() === height) bottomButtonsHeight.set(0);
    };
  }, [isFocused, height]);
  return { height, onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height) };
}
