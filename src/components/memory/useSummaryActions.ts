import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { palette } from '@/constants/palette';
import { asApiError } from '@/helpers/net/apiTypes';
import { isCovered, latestNumber } from '@/helpers/story/storyMemory';
import { estimateArcRunCost, estimateChapterRunCost, shortCost } from '@/helpers/story/summaryCost';
import { useAppSelector } from '@/redux/store';
import { askConfirmation, say } from '@/services/ask';
import { regenerateSummary } from '@/services/chat/memory/summaries';
import { deleteSummary, editSummary, firstMessageOf, toggleSummary } from '@/services/chat/memory/summaryEdits';
import type { Summary, SummaryKind } from '@/services/chat/memory/summaryKinds';
import { tellRefusal } from '@/services/refusals';
import { flushChatSettings } from '@/services/settings/chatSettings';
import type { MessageJumpTarget } from '@/types/requests';
import { costText } from './costText';
import type { Memory } from './useMemory';

interface Options {
  kind: SummaryKind;
  summary: Summary;
  memory: Memory;
  onClose: () => void;
  onGoToMessage?: (target: MessageJumpTarget) => void;
}

/** What can be done with one chapter or arc: one thing at a time, and what failed stands on its page. */
export function useSummaryActions({ kind, summary, memory, onClose, onGoToMessage }: Options) {
  const { t } = useTranslation();
  const { chatId, chapters, arcs, settings, writer } = memory;
  const [busy, setBusy] = useState<string | null>(null);
  const [error, setError] = useState<string | null>(null);
  const isArc = 'arcNumber' in summary;
  const name = isArc ? 'Arc' : 'Chapter';
  const text = (key: string) => t(`chatSettings.memory.${key}`);
  const isRunning = useAppSelector(({ app }) => app.summarizationProgress.isRunning || app.arcProgress.isRunning);

  /** Answers whether it worked. */
  async function attempt(what: string, otherwise: string, work: () => Promise<unknown>) {
    setBusy(what);
    setError(null);
    try {
      await work();
      return true;
    } catch (reason) {
      const { data, message } = asApiError(reason);
      const { insufficientBalance, signUpRequired } = (data ?? {}) as Record<string, unknown>;
      // Whoever lacks credit, or an account, is led to where there is some.
      if (insufficientBalance || signUpRequired) tellRefusal(reason, { chatId });
      else setError(message || text(otherwise));
      return false;
    } finally {
      setBusy(null);
    }
  }

  /** Writing costs something, so it is said beforehand how much. */
  const price = () => {
    const run = { count: 1, settings, model: writer[kind.name].model };
    if (!isArc) return estimateChapterRunCost({ ...run, chapters });
    const { chaptersFrom, chaptersTo } = summary;
    const uncovered = chapters.filter(
      ({ chapterNumber }) => chapterNumber >= chaptersFrom && chapterNumber <= chaptersTo,
    );
    return estimateArcRunCost({ ...run, uncovered, arcs, arcSize: uncovered.length });
  };

  return {
    busy,
    error,
    dismiss: () => setError(null),
    isRunning,
    isCovered: !isArc && isCovered(summary, arcs),
    isLatest: kind.numberOf(summary) === latestNumber((isArc ? arcs : chapters).map(kind.numberOf)),

    save: (words: { title: string; summary: string }) =>
      attempt('save', `update${name}Failed`, () => editSummary(kind, chatId, summary, words)),

    toggle: () =>
      attempt('toggle', 'toggleFailed', async () => {
        const message = await toggleSummary(kind, chatId, summary);
        if (message) say(message);
      }),

    async rewrite() {
      const question = text(isArc ? 'confirmRegenerateArc' : 'confirmRegenerate');
      const cost = `${t('chat.estimatedCost')}: ${costText(shortCost(price()))}`;
      if (!(await askConfirmation({ message: `${question}\n\n${cost}` }))) return;
      await attempt('rewrite', `regenerate${name}Failed`, async () => {
        await flushChatSettings(chatId);
        await regenerateSummary(kind, chatId, summary, '');
        say(text(isArc ? 'arcRegenerated' : 'chapterRegenerated'));
      });
    },

    async remove() {
      const isSure = await askConfirmation({
        message: text(`confirmDelete${name}`),
        confirmText: t('common.delete'),
        confirmStyle: { color: palette.red[275] },
      });
      if (!isSure) return;
      await attempt('remove', `delete${name}Failed`, async () => {
        const message = await deleteSummary(kind, chatId, summary);
        onClose();
        say(message || text(isArc ? 'arcDeleted' : 'chapterDeleted'));
      });
    },

    async goToFirst() {
      if (isArc) return;
      await attempt('go', 'goToMessageFailed', async () => {
        const target = await firstMessageOf(chatId, summary);
        onClose();
        onGoToMessage?.(target);
      });
    },
  };
}
