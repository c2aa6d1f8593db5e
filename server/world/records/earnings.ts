/*
 * Makes up a past for the sample world's earnings, once, when the module loads. Play, messages and
 * referrals are drawn day by day over the same list of past days, with shareOf deciding who earned
 * and how much. Donations are not drawn but added up from the gift records, so they agree with the
 * gifts that can be seen elsewhere. The four groups all go through row, which gives them ids under
 * 'past' and derives the month from the day, and they end up in one exported list.
 */
import { type EarningDay, type EarningKind, earningDay, summed } from '../../earning/days';
import { creators, readers } from '../creators';
import { gifts } from '../gifts';
import { idOf } from '../ids';
import { stories } from '../stories';
import { shareOf } from './chance';
import { giftRecords } from './gifts';
import { userId } from './people';
import { storylines } from './storylines';

const DAYS = 62;
const DAY_MS = 86_400_000;
/** What the creator of a gift gets of it. */
const GIFT_SHARE = 0.7;

/** Rows of their own: what happens from now on stands beside them. */
const row = (day: string, kind: EarningKind, about: Pick<EarningDay, '_userId'> & Partial<EarningDay>): EarningDay => ({
  amount: 0,
  ...about,
  _id: ['past', day, kind, about._userId, about._storylineId ?? about._friendId].join('/'),
  kind,
  day,
  month: day.slice(0, 7),
});

/**
 * Runs backwards from yesterday to 62 days ago; today is left out, because ago starts at 0 and one
 * day is added. The position in this list therefore tells how old a day is, and played relies on
 * that.
 */
const lately = Array.from({ length: DAYS }, (_, ago) => earningDay(Date.now() - (ago + 1) * DAY_MS));

/** People play more on some days. */
const mood = (day: string, who: string) => 0.4 + 1.2 * shareOf(`${day}/${who}`);

/**
 * Ids of the storylines that may earn. Returning an empty list from flatMap drops the others, so
 * no second pass is needed.
 */
const monetized = new Set(storylines.flatMap(one => (one.monetized ? one._id : [])));

/**
 * One row for each monetized story and day. The amount is rounded to four decimals by rounding
 * first and dividing afterwards: a fame of 93 on a day with mood 1 gives 41850 / 10000 = 4.185.
 */
const played = lately.flatMap((day, ago) =>
  stories.flatMap(({ slug, by, fame, age }) => {
    // This has to be the same id that the storyline records carry, or the lookup in monetized
    // fails and the story earns nothing.
    const _storylineId = idOf('storyline', slug);
    // Keeps a story from earning before it was published. With an age of 14 the values 0 to 13 of
    // ago pass, which are the 14 days up to yesterday.
    if (!monetized.has(_storylineId) || age <= ago) return [];
    const amount = Math.round(fame * 450 * mood(day, slug)) / 1e4;
    return row(day, 'storyline', { _userId: userId(by), _storylineId, amount });
  }),
);

/**
 * A reader has a row on a little under half of the days. The '/here' keeps this draw apart from
 * the one inside mood: with the same string for both, only shares below 0.45 would pass, and mood
 * could never rise above 0.94 for anybody. The row carries neither storyline nor friend, so its id
 * stays unique only as long as there is one per reader and day.
 */
const written = lately.flatMap(day =>
  readers.flatMap(name =>
    shareOf(`${day}/${name}/here`) < 0.45
      ? row(day, 'messages', { _userId: userId(name), amount: Math.ceil(60 * mood(day, name)) })
      : [],
  ),
);

/**
 * Works like the readers' rows, with a rarer draw and the amount tied to the number of followers:
 * 12000 followers on a day with mood 1 bring 1.2. The rows name no friend, so there can be only
 * one per creator and day.
 */
const brought = lately.flatMap(day =>
  creators.flatMap(({ name, followers }) =>
    shareOf(`${day}/${name}/friend`) < 0.3
      ? row(day, 'referral', { _userId: userId(name), amount: Math.round(followers * mood(day, name)) / 1e4 })
      : [],
  ),
);

/** What was given is known gift by gift. */
function given(): EarningDay[] {
  // Keyed by the row's id, which holds the day, the writer and the storyline. Gifts to one story
  // on one day thus fall together in a single row.
  const rows = new Map<string, EarningDay>();
  // The donation is credited to whoever wrote the storyline, and a gift record does not have to
  // say who that is.
  const writers = new Map(storylines.map(({ _id, _userId }) => [_id, _userId]));
  for (const { _storylineId, _tipId, quantity, createdAt = '' } of giftRecords) {
    const _userId = writers.get(_storylineId ?? '');
    // A gift that is not in the list counts with a price of 0: it adds no money, but its quantity
    // is still recorded in the row.
    const price = gifts.find(({ _id }) => _id === _tipId)?.price ?? 0;
    // A gift without a storyline, or for one that is not known, has nobody to be credited to and
    // is skipped.
    if (!_userId) continue;
    const next = row(earningDay(Date.parse(createdAt)), 'donation', { _userId, _storylineId });
    // The fresh row starts with an amount of 0, so the first gift of a day and the later ones can
    // go through the same addition.
    const known = rows.get(next._id) ?? next;
    // Stores a new object and leaves the earlier row untouched. Two gifts at a price of 5 add 0.7
    // * 5 * 2 = 7 to the amount, while the count under their _tipId takes the full quantity of 2.
    rows.set(next._id, {
      ...known,
      amount: known.amount + GIFT_SHARE * price * quantity,
      gifts: summed([known.gifts, { [_tipId]: quantity }]),
    });
  }
  return [...rows.values()];
}

/** How the people of the sample world have done before anybody came. */
export const earningRecords: EarningDay[] = [...played, ...written, ...brought, ...given()];
