import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { stopTutorial } from '@/redux/tutorialSlice';

export interface ChatTutorialOverlayProps {
  screen: 'chat' | 'settings';
  popoverOpen?: boolean;
  onClosePopover?: () => void;
  /** Nothing above this line is highlighted: the header stands there. */
  holeTopInset?: number;
  dialogLeft?: number;
}

/** Shows the current step of the first-chat tutorial. It has no steps to show yet, so it ends at once. */
export function ChatTutorialOverlay(_props: ChatTutorialOverlayProps) {
  const dispatch = useAppDispatch();
  const active = useAppSelector(state => state.tutorial.active);
  useEffect(() => {
    if (active) dispatch(stopTutorial());
  }, [active, dispatch]);
  return null;
}
