import type { RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** Calls `onTurn` when the user has swiped to another page. Pass the result to the scroll view. */
export function usePageSwipeProps(_pager: RefObject<ScrollView | null>, _page: number, onTurn: (page: number) => void) {
  return {
    onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      onTurn(Math.round(nativeEvent.contentOffset.x / nativeEvent.layoutMeasurement.width)),
  };
}
