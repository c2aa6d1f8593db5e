/*
 * Ranks users or stories by what they earned, or by messages written, in a day or month. Day rows
 * of the period are first summed per user or story and sorted, then walked from the top, dropping
 * places that the reader may not see, until the board is full. Visibility is checked at reading
 * time, so a story that is hidden later disappears from past boards too.
 */
import type { LeaderboardEntry } from '@/types/leaderboard';
import { listReceivedGifts } from '../../world/gifts';
import type { Store } from '../collections';
import { isPublicWork } from '../feeds/visibility';
import { createBlockedUserFilter } from '../users/blocks';
import type { User } from '../users/types';
import { getEarningDayKey, sumGiftsByKind } from './days';
import type { EarningsOfDay } from './types';

interface Reader {
  store: Store;
  user: User | null;
}

export type LeaderboardKind = 'total' | 'storyline' | 'referral' | 'donation' | 'messages';

interface Wish {
  segment: LeaderboardKind;
  period: 'daily' | 'monthly';
  /** A day or month in the time zone UTC+8, which is used for all earnings. Default: the current one. */
  date?: string;
  includeNsfw?: boolean;
}

const LONGEST_BOARD = 100;

interface Sum {
  id: string;
  _userId: string;
  amount: number;
  bonus: number;
  gifts: EarningsOfDay['gifts'];
}

export async function loadLeaderboard(
  reader: Reader,
  { segment, period, date, includeNsfw = false }: Wish,
): Promise<LeaderboardEntry[]> {
  const { store } = reader;
  // Uses || so that an empty date also means today.
  const when = date || getEarningDayKey();
  const isStory = segment === 'storyline';
  // The month is part of the search for daily boards too, which keeps out guests' messages, stored
  // with an empty month. For a monthly board, a full date is cut: 2024-05-17 becomes 2024-05.
  const which = { ...(period === 'daily' && { day: when }), month: when.slice(0, 7) };
  const places = await sumsOf(store, segment, which);
  const isShown = createBlockedUserFilter(reader);
  const entries: LeaderboardEntry[] = [];
  for (const { id, _userId, amount, bonus, gifts } of places) {
    // Counts the entries shown, not the places looked at, so hidden ones are replaced by those
    // that follow.
    if (entries.length === LONGEST_BOARD) break;
    // Gifts paid with free credit count as 0, so that users can't climb the board with extra accounts.
    if (!amount && !bonus) continue;
    // Checks the summary first, because reading a full story is slow.
    if (isStory && !store.overview.storyline(id)?.isOpen) continue;
    const storyline = isStory ? store.storylines.get(id) : undefined;
    if (isStory && (!storyline || !isPublicWork(storyline) || (storyline.nsfw && !includeNsfw))) continue;
    // Takes the story's current owner, who may differ from the user in the day row. Blocks and
    // guest status are checked for that person.
    const person = store.users.get(storyline?._userId ?? _userId);
    if (!person || person.isAnonymous || !isShown({ _userId: person._id })) continue;
    const { _id, username, cover } = person;
    // The rank comes from the entries already shown, so skipped places leave no gaps.
    entries.push({
      rank: entries.length + 1,
      user: { _id, username, cover },
      ...(storyline && {
        storyline: { _id: storyline._id, title: storyline.title, cover: storyline.cover },
        nsfw: storyline.nsfw === true,
      }),
      ...(segment === 'messages' ? { messageCount: amount } : { amount }),
      ...(segment === 'referral' && { firstPurchaseBonus: bonus }),
      ...(segment === 'donation' && { gifts: giftsOf(gifts) }),
    });
  }
  return entries;
}

async function sumsOf(store: Store, segment: LeaderboardKind, which: { day?: string; month: string }) {
  const sums = new Map<string, Sum>();
  for await (const row of store.earningDays.gently(which)) {
    // The total adds up all kinds except messages, whose amounts are counts and not money.
    if (segment === 'total' ? row.kind === 'messages' : row.kind !== segment) continue;
    const id = (segment === 'storyline' ? row._storylineId : row._userId) ?? '';
    const sum = sums.get(id) ?? { id, _userId: row._userId, amount: 0, bonus: 0, gifts: undefined };
    sum.amount += row.amount;
    sum.bonus += row.bonus ?? 0;
    if (row.kind === 'donation') sum.gifts = sumGiftsByKind([sum.gifts, row.gifts]);
    sums.set(id, sum);
  }
  // Equal amounts are ordered by ID, so the ranks don't depend on the order in which rows were
  // read. A bonus doesn't affect the order.
  return [...sums.values()].sort((a, b) => b.amount - a.amount || a.id.localeCompare(b.id));
}

function giftsOf(counts: EarningsOfDay['gifts'] = {}) {
  return listReceivedGifts(id => counts[id] ?? 0).map((gift, displayOrder) => ({ ...gift, displayOrder }));
}
