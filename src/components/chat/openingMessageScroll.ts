import { createContext, use, useState } from 'react';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { isTutorialOffered } from '@/components/tutorial/tutorialRules';
import { useAppSelector } from '@/redux/store';
import { useHasOnlyOpeningMessage } from './ChatContext';

/** Free height in pixels below the story's opening; negative if the opening is taller than the window. */
export const SpaceBelowOpeningMessageContext = createContext(0);

/** `height` is the composer's height. */
export function useIsReadingOpeningMessage(height: number) {
  const isCovered = use(SpaceBelowOpeningMessageContext) < height;
  const isOpening = useHasOnlyOpeningMessage();
  const isGuided = useAppSelector(({ tutorial }) => tutorial.active && !isTutorialOffered(tutorial));
  const [isAtHead, setAtHead] = useState(true);
  useScrollSubscription(({ nativeEvent }) => setAtHead((nativeEvent.contentOffset?.y ?? 0) <= 0));
  return isCovered && isOpening && !isGuided && isAtHead;
}
