/*
 * Ranks the people who sent gifts to a storyline by the total value of their gifts. Gifts are
 * filtered by blocks, grouped by sender and anonymity, summed up and sorted with the highest total
 * first.
 */
import type { GiftLeaderboardEntry } from '@/types/tip';
import { groupBy } from '../../kit/groupBy';
import { gifts, listReceivedGifts } from '../../world/gifts';
import type { Store } from '../collections';
import { createBlockedUserFilter, createFilterOfUsersBlockedByOwners } from '../users/blocks';
import type { User } from '../users/types';
import type { SentGift } from './types';

interface Reader {
  store: Store;
  user: User | null;
}

/**
 * A gift whose id is no longer in the list is worth 0 but keeps its place in the group.
 */
export const getGiftValueUsd = ({ _tipId, quantity }: SentGift) =>
  quantity * (gifts.find(({ _id }) => _id === _tipId)?.price ?? 0);

/** A user's anonymous gifts are listed separately from the others, so that neither entry reveals the other. */
export function listTopGifters(reader: Reader, storylineId: string): GiftLeaderboardEntry[] {
  const { store } = reader;
  const isShown = createBlockedUserFilter(reader);
  const mayStand = createFilterOfUsersBlockedByOwners(store, [
    store.overview.glance('storylines', storylineId)?._userId,
  ]);
  // Anonymous gifts skip both block filters, since their entry names nobody.
  const shown = store.gifts
    .where({ _storylineId: storylineId })
    .filter(gift => gift.anonymous || (isShown(gift) && mayStand(gift)));
  // Keys look like `u1 true` and `u1 false`, so one user can have two entries.
  return [...groupBy(shown, gift => `${gift._userId} ${gift.anonymous}`).values()]
    .map(sent => {
      // A group has at least one gift, and all its gifts agree in these two fields.
      const { anonymous, _userId } = sent[0]!;
      // An account that isn't found leaves an entry without `sender`, and its value still counts.
      const user = anonymous ? undefined : store.users.get(_userId);
      return {
        ...(user && { sender: { _id: user._id, username: user.username, cover: user.cover } }),
        anonymous,
        totalValue: sent.reduce((sum, gift) => sum + getGiftValueUsd(gift), 0),
        gifts: listReceivedGifts(id => sent.reduce((sum, gift) => sum + (gift._tipId === id ? gift.quantity : 0), 0)),
      };
    })
    .sort((a, b) => b.totalValue - a.totalValue);
}
