import { createContext, use, useState } from 'react';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { isOffered } from '@/components/tutorial/tutorialRules';
import { useAppSelector } from '@/redux/store';
import { useIsOpening } from './ChatContext';

/** Free height in pixels below the story's opening; negative if the opening is taller than the window. */
export const RoomBelowContext = createContext(0);

/**
 * Whether the reader is still at the top of the story, with a part of the opening not yet visible because the composer
 * of this height covers it.
 */
export function useReadsOpening(height: number) {
  const isCovered = use(RoomBelowContext) < height;
  const isOpening = useIsOpening();
  const isGuided = useAppSelector(({ tutorial }) => tutorial.active && !isOffered(tutorial));
  const [isAtHead, setAtHead] = useState(true);
  useScrollSubscription(({ nativeEvent }) => setAtHead((nativeEvent.contentOffset?.y ?? 0) <= 0));
  return isCovered && isOpening && !isGuided && isAtHead;
}
