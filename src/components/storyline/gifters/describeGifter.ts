/*
 * Turns a leaderboard entry into what a portrait and its link need, dropping the sender's details
 * when the gift is anonymous.
 */
import { palette } from '@/constants/palette';
import { formatAmount } from '@/helpers/text/format';
import { getAvatarColor } from '@/helpers/text/markdownToPlainText';
import type { GiftLeaderboardEntry } from '@/types/tip';

/**
 * A missing total counts as 0. An absent or empty username gives the letter "?".
 */
export function describeGifter({ sender, anonymous, totalValue = 0 }: GiftLeaderboardEntry, rank: number) {
  const username = anonymous ? undefined : sender?.username;
  return {
    id: (!anonymous && sender?._id) || undefined,
    username,
    cover: anonymous ? undefined : (sender?.cover ?? undefined),
    letter: username?.[0]?.toUpperCase() ?? '?',
    color: anonymous ? palette.slateAlpha[100] : getAvatarColor(username, rank),
    value: formatAmount(totalValue, 2),
  };
}
