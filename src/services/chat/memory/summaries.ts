/*
 * Creates one summary generator on the app's API client and exports its functions, so commands and
 * pages work with the same instance. The stats line asks for a token count, and as long as that is
 * zero it says that the model hasn't begun.
 */
import type { TFunction } from 'i18next';
import { api } from '@/helpers/net/api';
import { formatLocalNumber } from '@/helpers/text/format';
import { createSummaryGenerator } from './summaryGenerator';

export const {
  startChapterSummarization,
  startArcSummarization,
  stopChapterSummarization,
  isChapterSummarizationRunning,
  loadSummaries,
  regenerateSummary,
} = createSummaryGenerator(api);
/** Chapters and arcs share one run, so one function stops both. */
export const stopArcSummarization = stopChapterSummarization;

export const liveSummaryStatsLine = ({ summaryTokens }: { summaryTokens: number }, t: TFunction) =>
  summaryTokens
    ? t('chatSettings.memory.tokensWritten', {
        count: summaryTokens,
        formatted: formatLocalNumber(summaryTokens),
      })
    : t('chatSettings.memory.waitingForModel');
