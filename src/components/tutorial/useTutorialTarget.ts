/*
 * Connects a control to the tutorial's state: one hook keeps its measured position in the store,
 * and the others read from there whether it is highlighted or locked.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { store, useAppSelector } from '@/redux/store';
import { registerTutorialTarget, unregisterTutorialTarget } from '@/redux/tutorialSlice';
import { getTutorialHighlightMode, isControlLockedByTutorial } from './tutorialRules';
import { watchTutorialControlPosition } from './watchTutorialControlPosition';

/** Registers a view as the position of a tutorial target, without highlighting or locking it. */
export function useTutorialTarget(id: string, enabled = true): RefObject<View | null> {
  const ref = useRef<View>(null);
  // Positions are followed only while the tutorial runs, which spares the controls the measuring
  // at other times.
  const isFollowed = useAppSelector(({ tutorial }) => tutorial.active) && enabled && id !== '';
  useEffect(() => {
    if (!isFollowed) return;
    // The known position is read directly from the store instead of through a selector, so the
    // control does not render again whenever it moves.
    const end = watchTutorialControlPosition({
      measure: told => ref.current?.measureInWindow(told),
      known: () => store.getState().tutorial.targets[id],
      onMove: rect => store.dispatch(registerTutorialTarget({ id, rect })),
    });
    // The watcher is ended before the entry is removed. Without the removal, a control that is
    // gone would still count as on screen.
    return () => {
      end();
      store.dispatch(unregisterTutorialTarget(id));
    };
  }, [id, isFollowed]);
  return ref;
}

export const useTutorialHighlightMode = (id: string) =>
  useAppSelector(({ tutorial }) => getTutorialHighlightMode(tutorial, id));

/**
 * True for both modes, whether the control has to be used or is only explained.
 */
export const useTutorialHighlighted = (id: string) => useTutorialHighlightMode(id) !== null;

export const useTutorialLocked = (id: string, enabled = true) =>
  useAppSelector(({ tutorial }) => enabled && isControlLockedByTutorial(tutorial, id));
