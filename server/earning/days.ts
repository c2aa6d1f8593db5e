import type { Store } from '../collections';
import { countReaderAction, MAX_COUNTED_MESSAGES_PER_DAY } from '../statistics/counting';
import { addToDailyStatistics, createStatisticsSubjectOfAuthor } from '../statistics/dailyStatistics';
import type { EarningsOfDay } from './types';

const HOUR_MS = 3600_000;
/** Days begin at midnight in the time zone UTC+8, for all users. */
export const getEarningDayKey = (at = Date.now()) => new Date(at + 8 * HOUR_MS).toISOString().slice(0, 10);

type About = Pick<EarningsOfDay, '_userId' | 'kind' | '_storylineId' | '_characterId' | '_friendId'>;
type Sums = Partial<Pick<EarningsOfDay, 'amount' | 'bonus' | 'gifts'>>;

export function addToEarningsOfDay(
  store: Store,
  about: About,
  { amount = 0, bonus = 0, gifts = {} }: Sums,
  day = getEarningDayKey(),
) {
  const _id = [day, about.kind, about._userId, about._storylineId ?? about._characterId ?? about._friendId].join('/');
  if (about.kind === 'referral')
    addToDailyStatistics(store, createStatisticsSubjectOfAuthor(about._userId), { referrals: amount });
  else if (about.kind !== 'messages') countReaderAction(store, about, { earnings: amount });
  const known = store.earningDays.get(_id);
  const isOfWords = about.kind === 'messages';
  const user = store.users.get(about._userId);
  // Monthly leaderboards search by month. Guests must not appear there, so their messages have no month.
  const isOnBoards = !isOfWords || !user?.isAnonymous;
  const month = isOnBoards ? day.slice(0, 7) : '';
  if (!known) return store.earningDays.add({ _id, ...about, day, month, amount, bonus, gifts });
  return store.earningDays.change(_id, {
    month,
    // Limits the daily number of messages, so that scripts can't rank higher than active players.
    amount: isOfWords ? Math.min(MAX_COUNTED_MESSAGES_PER_DAY, known.amount + amount) : known.amount + amount,
    bonus: (known.bonus ?? 0) + bonus,
    gifts: sumGiftsByKind([known.gifts, gifts]),
  });
}

export function sumGiftsByKind(days: readonly EarningsOfDay['gifts'][]) {
  const all = new Map<string, number>();
  for (const [id, count] of days.flatMap(day => Object.entries(day ?? {}))) all.set(id, (all.get(id) ?? 0) + count);
  return Object.fromEntries(all);
}
