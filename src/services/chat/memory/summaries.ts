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
/** There is one run, so there is one way to stop it. */
export const stopArcSummarization = stopChapterSummarization;

/** How far the text of an entry has come. */
export const liveSummaryStatsLine = ({ summaryTokens }: { summaryTokens: number }, t: TFunction) =>
  summaryTokens
    ? t('chatSettings.memory.tokensWritten', {
        count: summaryTokens,
        formatted: inOwnDigits(summaryTokens),
      })
    : t('chatSettings.memory.waitingForModel');
