/*
 * Invents about two months of past earnings, so that the earnings pages of the sample users aren't
 * empty. Story income, message activity and referrals are made up for each day from pseudo-random
 * numbers that depend on names, while gift income is computed from the sample gifts. All of them
 * pass through `row`, which gives them the shape of real earnings.
 */
import { referrerByPlayer, samplePlayers } from '../../world/creators';
import { createSampleId } from '../../world/ids';
import { stories } from '../../world/stories';
import { getEarningDayKey } from '../earning/days';
import type { EarningKind, EarningsOfDay } from '../earning/types';
import { getGiftValueUsd } from '../feeds/giftLeaderboard';
import { sampleGiftRecords } from './gifts';
import { getDaysSinceRegistration, userId } from './people';
import { getPseudoRandomOfName } from './sampleValues';
import { storylines } from './storylines';

const DAYS = 62;
const DAY_MS = 86_400_000;
export const CREATOR_SHARE_OF_GIFT = 0.7;
/** `FIRST_PURCHASE_BONUS` is in units of 100 credits. */
const REFERRAL_EARNING_DAYS = 183;
const FIRST_PURCHASE_BONUS = 0.5;

const now = Date.now();

type About = Pick<EarningsOfDay, '_userId'> & Partial<EarningsOfDay>;

/**
 * Sample earnings have separate rows, so that new earnings don't change them. Their ids are the same at every start, so
 * that rows saved in the database still match.
 */
function row(id: string, at: number, kind: EarningKind, about: About): EarningsOfDay {
  const day = getEarningDayKey(at);
  const createdAt = new Date(at).toISOString();
  // `about` can replace the amount of 0, but not the id, kind or dates, which are set after it.
  return { amount: 0, ...about, _id: `past/${id}`, kind, day, month: day.slice(0, 7), createdAt };
}

/**
 * The last part of the id is the story or the friend, without which two friends of one creator
 * would share an id on the same day.
 */
const daily = (ago: number, kind: EarningKind, about: About) =>
  row([ago, kind, about._userId, about._storylineId ?? about._friendId].join('/'), now - ago * DAY_MS, kind, about);

/**
 * Counts from 62 down to 1, so the oldest day comes first and today is left out. The search for
 * first purchases relies on this order.
 */
const daysBeforeToday = Array.from({ length: DAYS }, (_, i) => DAYS - i);

/**
 * Varies around 1, from 0.4 for a random number of 0 up to 1.6 for 1.
 */
const getActivityOfDay = (ago: number, who: string) => 0.4 + 1.2 * getPseudoRandomOfName(`${ago}/${who}`);

/**
 * A player is active on days whose number is below 0.45. Those with a `stays` number of 0.25 or
 * less have left: they are active only on days more than 40 days ago.
 */
const isReaderActive = (ago: number, name: string) =>
  getPseudoRandomOfName(`${ago}/${name}/here`) < 0.45 && (ago > 40 || getPseudoRandomOfName(`${name}/stays`) > 0.25);

const monetized = new Set(storylines.flatMap(one => (one.monetized ? one._id : [])));

const played = daysBeforeToday.flatMap(ago =>
  stories.flatMap(({ slug, by, fame, age }) => {
    const _storylineId = createSampleId('storyline', slug);
    // Nothing is earned by stories that aren't monetized, or on days before the story was
    // published.
    if (!monetized.has(_storylineId) || age < ago) return [];
    // Rounds to four decimals: a fame of 10 at an activity of 1 gives 4500 / 10,000 = 0.45.
    const amount = Math.round(fame * 450 * getActivityOfDay(ago, slug)) / 1e4;
    return daily(ago, 'storyline', { _userId: userId(by), _storylineId, amount });
  }),
);

const written = daysBeforeToday.flatMap(ago =>
  samplePlayers.flatMap(name =>
    isReaderActive(ago, name)
      ? daily(ago, 'messages', { _userId: userId(name), amount: Math.ceil(60 * getActivityOfDay(ago, name)) })
      : [],
  ),
);

const brought = daysBeforeToday.flatMap(ago =>
  samplePlayers.flatMap(name => {
    const creator = referrerByPlayer[name];
    // The friend's age in days on that day. It is negative before the registration, and after 183
    // days the creator no longer earns. For a friend registered 200 days ago, the last possible
    // day is 17 days ago.
    const age = getDaysSinceRegistration(name) - ago;
    if (!creator || age < 0 || age > REFERRAL_EARNING_DAYS || !isReaderActive(ago, name)) return [];
    const amount = Math.round(1800 * getActivityOfDay(ago, `${name}/spent`)) / 1e4;
    return daily(ago, 'referral', { _userId: userId(creator), _friendId: userId(name), amount });
  }),
);

/**
 * A map keeps the last entry of a key, so the list is reversed to let each friend's oldest earning
 * win. Only that row gets the bonus.
 */
const firstPurchaseIdByFriend = new Map(brought.toReversed().map(one => [one._friendId, one._id]));
const withBonus = brought.map(one =>
  firstPurchaseIdByFriend.get(one._friendId) === one._id ? { ...one, bonus: FIRST_PURCHASE_BONUS } : one,
);

const writers = new Map(storylines.map(({ _id, _userId }) => [_id, _userId]));

/** Sample gifts are stored individually, so their earnings are computed from them. */
const given = sampleGiftRecords.flatMap(gift => {
  const { _id, _storylineId, _tipId, quantity, createdAt = '' } = gift;
  // Gifts that belong to no known story have no writer to pay and are left out.
  const _userId = writers.get(_storylineId ?? '');
  if (!_userId) return [];
  // The writer gets 70 percent: 7 dollars for a gift record valued at 10.
  const amount = CREATOR_SHARE_OF_GIFT * getGiftValueUsd(gift);
  return row(_id, Date.parse(createdAt), 'donation', { _userId, _storylineId, amount, gifts: { [_tipId]: quantity } });
});

/**
 * Contains `withBonus` instead of `brought`, since both hold the same referral rows under the same
 * ids.
 */
export const sampleEarningRecords: EarningsOfDay[] = [...played, ...written, ...withBonus, ...given];
