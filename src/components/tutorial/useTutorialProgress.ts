/*
 * Tells an overlay which step to show and moves the tutorial on when the step's condition is met
 * on the page. Steps that end with a tap or a button are not advanced here. If a step's targets
 * are not on screen, the step is hidden at once, and after a short wait the tutorial goes to its
 * fallback step or the next one.
 */
import { useEffect, useRef } from 'react';
import { CHAT_TUTORIAL_STEPS, type TutorialStep } from '@/constants/chatTutorial';
import { setChatTutorialSeen } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { nextTutorialStep, setTutorialStep } from '@/redux/tutorialSlice';
import { findTutorialHighlightArea, getCurrentTutorialStep } from './tutorialRules';

/** In milliseconds. Controls that appear together with their step are found within this time. */
const TIMEOUT_MS = 300;

interface Options {
  screen: TutorialStep['screen'];
  popoverOpen: boolean;
}

export function useTutorialProgress({ screen, popoverOpen }: Options) {
  const dispatch = useAppDispatch();
  const step = useAppSelector(({ tutorial }) => getCurrentTutorialStep(tutorial));
  const streaming = useAppSelector(({ chat }) => chat.streaming);
  const isRevealing = useAppSelector(({ chat }) => chat.localStreaming);
  const isHere = step?.screen === screen;
  // Steps without targets can't be lost.
  const isLost = useAppSelector(
    ({ tutorial }) => isHere && Boolean(step.targets) && !findTutorialHighlightArea(step, tutorial.targets),
  );

  useEffect(() => {
    if (step?.markSeen) dispatch(setChatTutorialSeen(true));
  }, [dispatch, step]);

  // Starts with the present value, so a reply that is already streaming when the overlay mounts
  // does not count as begun.
  const wasStreaming = useRef(streaming);
  useEffect(() => {
    const hasBegun = streaming && !wasStreaming.current;
    // Updated on every run, so one start of a reply advances one step at most, even if the next
    // step waits for the same event.
    wasStreaming.current = streaming;
    const isDone: Partial<Record<TutorialStep['advance'], boolean>> = {
      streamStart: isHere && hasBegun,
      popoverOpen: isHere && popoverOpen,
      settingsOpen: screen === 'settings',
    };
    if (step && isDone[step.advance]) dispatch(nextTutorialStep());
  }, [dispatch, step, isHere, screen, streaming, popoverOpen]);

  useEffect(() => {
    // Some controls appear only when the reply is complete.
    if (!isLost || !step || isRevealing) return;
    // The cleanup cancels this wait if a target appears or the step changes in the meantime.
    const timer = setTimeout(() => {
      // Gives -1 if the step names no fallback, and the tutorial then simply goes on.
      const fallback = CHAT_TUTORIAL_STEPS.findIndex(({ id }) => id === step.fallbackStepId);
      dispatch(fallback < 0 ? nextTutorialStep() : setTutorialStep(fallback));
    }, TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isLost, isRevealing, step]);

  return isHere && !isLost ? step : undefined;
}
