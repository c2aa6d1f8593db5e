/*
 * Builds the texts and portrait of one leaderboard card: the entry is described with translated
 * fallback names, then its value is worded for the chosen tab.
 */
import { useTranslation } from 'react-i18next';
import { formatAmount } from '@/helpers/text/format';
import { describeLeaderboardEntry, formatLeaderboardMessageCount } from './leaderboardRules';
import type { RankCardProps } from './RankCard.types';

export function useRankCardTexts({ entry, tab }: RankCardProps) {
  const { t } = useTranslation();
  const unknown = { story: t('leaderboard.unknownStoryline'), creator: t('leaderboard.unknownCreator') };
  const { name, portrait } = describeLeaderboardEntry(entry, tab, unknown);
  // Only the messages tab needs the translator here; a missing amount counts as 0.
  const value = tab === 'messages' ? formatLeaderboardMessageCount(entry, t) : formatAmount(entry.amount ?? 0);
  return { name, portrait, value };
}
