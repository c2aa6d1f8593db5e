import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { createObservable } from '@/helpers/flow/observable';

/** How much of the window's lower edge the open screen keeps for its commands: what floats stays above it. */
export const foot = createObservable(0);

/** Keeps as much free as the view is high that has this `onLayout`, while its screen is in front. */
export function useFoot() {
  const [height, setHeight] = useState(0);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !height) return;
    foot.set(height);
    return () => {
      if (foot.get() === height) foot.set(0);
    };
  }, [isFocused, height]);
  return { height, onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height) };
}
