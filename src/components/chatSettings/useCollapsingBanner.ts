import { createContext, use, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type OnScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

const FoldContext = createContext<OnScroll | undefined>(undefined);

export const BannerScrollProvider = FoldContext.Provider;

/** Scroll handler that every page below the banner must use, so that the banner folds. */
export const useBannerScrollHandler = () => use(FoldContext);

const BEGUN = 24;

/** `room` is the height in pixels that the page gains when the banner folds. */
export function useCollapsingBanner(room: number) {
  const [isAway, setAway] = useState(false);
  const onScroll: OnScroll = ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
    // If the page no longer scrolled after folding, the banner would unfold again at once, in a loop.
    const isLong = contentSize.height - layoutMeasurement.height > room + 2 * BEGUN;
    if (contentOffset.y <= 0) setAway(false);
    else if (contentOffset.y > BEGUN && isLong) setAway(true);
  };
  return { isAway, onScroll, bringBack: () => setAway(false) };
}
