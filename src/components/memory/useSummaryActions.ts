import { useState, useSyncExternalStore } from 'react';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { useLatest } from '@/components/kit/useLatest';
import { isCovered, latestNumber } from '@/helpers/story/storyMemory';
import { useAppSelector } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/ask';
import { createSummaryActions, type SummaryScreen } from '@/services/chat/memory/summaryActions';

/** Actions for a chapter or arc that its position allows. */
export function useSummaryActions(screen: SummaryScreen) {
  const now = useLatest(screen);
  const isUnmounted = useIsUnmounted();
  const [actions] = useState(() =>
    createSummaryActions({ ask: askConfirmation, say: showMessage, now: () => now(), isGone: () => isUnmounted() }),
  );
  const { kind, summary, memory } = screen;
  return {
    ...actions,
    ...useSyncExternalStore(actions.subscribe, actions.get, actions.get),
    isRunning: useAppSelector(({ app }) => app.summarizationProgress.isRunning || app.arcProgress.isRunning),
    isCovered: !('arcNumber' in summary) && isCovered(summary, memory.arcs),
    isLatest: kind.numberOf(summary) === latestNumber(memory[kind.list].map(kind.numberOf)),
  };
}
