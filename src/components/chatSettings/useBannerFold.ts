import { createContext, use, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type OnScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

const FoldContext = createContext<OnScroll | undefined>(undefined);

export const BannerFoldProvider = FoldContext.Provider;

/** For every page below the banner: whoever reads on in it needs the banner's room. */
export const usePageScroll = () => use(FoldContext);

const BEGUN = 24;

/** Whether the reader has gone on from the top of a page. `room` is what a page gains then. */
export function useBannerFold(room: number) {
  const [isAway, setAway] = useState(false);
  const onScroll: OnScroll = ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
    // A page that would no longer scroll in the larger room keeps the banner, or they would chase each other.
    const isLong = contentSize.height - layoutMeasurement.height > room + 2 * BEGUN;
    if (contentOffset.y <= 0) setAway(false);
    else if (contentOffset.y > BEGUN && isLong) setAway(true);
  };
  return { isAway, onScroll, bringBack: () => setAway(false) };
}
