import type { LeaderboardEntry } from '@/types/leaderboard';
import type { Store } from '../collections';
import { isOpen } from '../feeds/reading';
import { isWelcome } from '../users/blocks';
import type { User } from '../users/user';
import { countGifts } from '../world/gifts';
import { type EarningDay, earningDay, summed } from './days';

interface Reader {
  store: Store;
  user: User | null;
}

export type Segment = 'total' | 'storyline' | 'referral' | 'donation' | 'messages';

interface Wish {
  segment: Segment;
  period: 'daily' | 'monthly';
  /** A day or a month of the creators' calendar; without it the one that runs. */
  date?: string;
  includeNsfw?: boolean;
}

const LONGEST_BOARD = 100;

/** Who did best on a day or in a month, and by what. */
export function boardOf(reader: Reader, { segment, period, date, includeNsfw = false }: Wish): LeaderboardEntry[] {
  const { store } = reader;
  const today = earningDay();
  const when = date || today;
  const rows = store.earningDays.where({
    ...(period === 'daily' && { day: when }),
    month: when.slice(0, 7),
  });
  const isStory = segment === 'storyline';
  const isCounted = ({ kind }: EarningDay) => (segment === 'total' ? kind !== 'messages' : kind === segment);
  const groups = new Map<string, EarningDay[]>();
  for (const row of rows.filter(isCounted)) {
    const id = (isStory ? row._storylineId : row._userId) ?? '';
    const known = groups.get(id);
    if (known) known.push(row);
    else groups.set(id, [row]);
  }
  const isShown = isWelcome(reader);
  const places = [...groups]
    .map(([id, days]) => ({ id, days, amount: days.reduce((sum, { amount }) => sum + amount, 0) }))
    .sort((a, b) => b.amount - a.amount || a.id.localeCompare(b.id));
  const entries: LeaderboardEntry[] = [];
  for (const { days, id, amount } of places) {
    if (entries.length === LONGEST_BOARD) break;
    // Any may be long: only what can stand there is read.
    if (isStory && !store.overview.storyline(id)?.isOpen) continue;
    const storyline = isStory ? store.storylines.get(id) : undefined;
    if (isStory && (!storyline || !isOpen(storyline) || (storyline.nsfw && !includeNsfw))) continue;
    const person = store.users.get(storyline?._userId ?? days[0]!._userId);
    if (!person || person.isAnonymous || !isShown({ _userId: person._id })) continue;
    const { _id, username, cover } = person;
    entries.push({
      rank: entries.length + 1,
      user: { _id, username, cover },
      ...(storyline && {
        storyline: { _id: storyline._id, title: storyline.title, cover: storyline.cover },
        nsfw: storyline.nsfw === true,
      }),
      ...(segment === 'messages' ? { messageCount: amount } : { amount }),
      ...(segment === 'referral' && { firstPurchaseBonus: days.reduce((sum, { bonus = 0 }) => sum + bonus, 0) }),
      ...(segment === 'donation' && { gifts: giftsOf(days) }),
    });
  }
  return entries;
}

function giftsOf(days: readonly EarningDay[]) {
  const counts = summed(days.map(day => day.gifts));
  return countGifts(id => counts[id] ?? 0).map((gift, displayOrder) => ({ ...gift, displayOrder }));
}
