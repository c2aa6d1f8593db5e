import type { TFunction } from 'i18next';
import { api } from '@/helpers/net/api';
import { inOwnDigits } from '@/helpers/text/format';
import { createSummaries } from './summaryRun';

export const {
  startChapterSummarization,
  startArcSummarization,
  stopChapterSummarization,
  isChapterSummarizationRunning,
  loadSummaries,
  regenerateSummary,
} = createSummaries(api);
/** Chapters and arcs share one run, so one function stops both. */
export const stopArcSummarization = stopChapterSummarization;

export const liveSummaryStatsLine = ({ summaryTokens }: { summaryTokens: number }, t: TFunction) =>
  summaryTokens
    ? t('chatSettings.memory.tokensWritten', {
        count: summaryTokens,
        formatted: inOwnDigits(summaryTokens),
      })
    : t('chatSettings.memory.waitingForModel');
