/*
 * Joins the actions for one summary with their live state and with flags about the summary's
 * position. The actions object subscribes the component to its own state, while the flags are
 * computed from the store and the memory on each render.
 */
import { useState, useSyncExternalStore } from 'react';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { useLatestValue } from '@/components/kit/useLatestValue';
import { getHighestNumberOrZero, isChapterInArc } from '@/helpers/story/storyMemory';
import { useAppSelector } from '@/redux/store';
import { createSummaryActions, type SummaryScreenCallbacks } from '@/services/chat/memory/summaryActions';
import { askConfirmation, showMessage } from '@/services/dialogs';

export function useSummaryActions(screen: SummaryScreenCallbacks) {
  const now = useLatestValue(screen);
  const isUnmounted = useIsUnmounted();
  // Created once, so its state survives renders; it reaches the current screen through now instead
  // of keeping the first one.
  const [actions] = useState(() =>
    createSummaryActions({ ask: askConfirmation, say: showMessage, now: () => now(), isGone: () => isUnmounted() }),
  );
  const { kind, summary, memory } = screen;
  return {
    ...actions,
    ...useSyncExternalStore(actions.subscribe, actions.get, actions.get),
    isRunning: useAppSelector(({ app }) => app.summarizationProgress.isRunning || app.arcProgress.isRunning),
    isCovered: !('arcNumber' in summary) && isChapterInArc(summary, memory.arcs),
    isLatest: kind.numberOf(summary) === getHighestNumberOrZero(memory[kind.list].map(kind.numberOf)),
  };
}
