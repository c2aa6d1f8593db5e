import type { TFunction } from 'i18next';
import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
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
        formatted: summaryTokens.toLocaleString(i18n.language),
      })
    : t('chatSettings.memory.waitingForModel');
