/*
 * Turns one leaderboard entry into the name, portrait and value text that a card displays; the tab
 * decides how the value is worded.
 */
import { useTranslation } from 'react-i18next';
import { formatAmount } from '@/helpers/text/format';
import { messagesName, placeOf } from './boardRules';
import type { RankCardProps } from './RankCard.types';

export function useRank({ entry, tab }: RankCardProps) {
  const { t } = useTranslation();
  const unknown = { story: t('leaderboard.unknownStoryline'), creator: t('leaderboard.unknownCreator') };
  const { name, portrait } = placeOf(entry, tab, unknown);
  // An entry without an amount is formatted as 0.
  const value = tab === 'messages' ? messagesName(entry, t) : formatAmount(entry.amount ?? 0);
  return { name, portrait, value };
}
