import type { RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** Tells where a hand has turned a pager that shows `_page`. The result belongs to its scroll view. */
export function usePageTurn(_pager: RefObject<ScrollView | null>, _page: number, onTurn: (page: number) => void) {
  return {
    onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      onTurn(Math.round(nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width)),
  };
}
