/*
 * Fills one podium card with a gifter, using the same describeGifter data and anonymity rules as
 * the list rows. The translate function comes in as a prop, so the component calls no hook of its
 * own.
 */
import type { TFunction } from 'i18next';
import { GiftCounts } from '@/components/boards/GiftCounts';
import { PodiumCard } from '@/components/boards/PodiumCard';
import { getOrdinalSuffix } from '@/helpers/text/format';
import { giftAccessibilityLabel } from '@/helpers/wallet/giftSelection';
import type { GiftLeaderboardEntry } from '@/types/tip';
import { describeGifter } from './describeGifter';

interface Props {
  entry: GiftLeaderboardEntry;
  rank: number;
  t: TFunction;
  onPress: (entry: GiftLeaderboardEntry) => void;
  cardWidth: number;
}

export function PodiumGifter({ entry, rank, t, onPress, cardWidth }: Props) {
  const gifter = describeGifter(entry, rank);
  const name = entry.anonymous ? t('tips.anonymous') : (gifter.username ?? '?');
  // At most three gifts fit the card, and the label below reads out the same three, so sight and
  // speech agree.
  const gifts = entry.gifts?.slice(0, 3) ?? [];
  // The suffix is appended to the number before translation, so the text receives a finished
  // ordinal such as "2nd".
  const place = t('common.place', { rank: `${rank}${getOrdinalSuffix(rank)}` });
  return (
    <PodiumCard
      rank={rank}
      width={cardWidth}
      portrait={gifter}
      name={name}
      value={gifter.value}
      label={[place, name, gifter.value, ...gifts.map(gift => giftAccessibilityLabel(gift, t))].join(', ')}
      disabled={!gifter.id}
      onPress={() => onPress(entry)}
    >
      <GiftCounts gifts={gifts} size={14} />
    </PodiumCard>
  );
}
