import { createContext, use, useState } from 'react';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { isOffered } from '@/components/tutorial/tutorialRules';
import { useAppSelector } from '@/redux/store';
import { useIsOpening } from './ChatContext';

/** How much of the window is left below the first words of the story; less than nothing where they go on. */
export const RoomBelowContext = createContext(0);

/**
 * Whoever has just come in reads first. At the head of the story, nobody has seen the part of it that a composer of this
 * height covers.
 */
export function useReadsOpening(height: number) {
  const isCovered = use(RoomBelowContext) < height;
  const isOpening = useIsOpening();
  const isGuided = useAppSelector(({ tutorial }) => tutorial.active && !isOffered(tutorial));
  const [isAtHead, setAtHead] = useState(true);
  useScrollSubscription(({ nativeEvent }) => setAtHead((nativeEvent.contentOffset?.y ?? 0) <= 0));
  return isCovered && isOpening && !isGuided && isAtHead;
}
