import type { RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** Tells where a pager has come to rest after a swipe. The result belongs to its scroll view. */
export function usePageTurn(_pager: RefObject<ScrollView | null>, onRest: (page: number) => void) {
  return {
    onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      onRest(Math.round(nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width)),
  };
}
