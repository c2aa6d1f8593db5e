/*
 * Reports the page on which a native pager comes to rest after a swipe.
 */
import type { RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

export function usePageSwipeProps(_pager: RefObject<ScrollView | null>, _page: number, onTurn: (page: number) => void) {
  return {
    // Rounds to the nearest page: offset 750 at width 375 gives 2.
    onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      onTurn(Math.round(nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width)),
  };
}
