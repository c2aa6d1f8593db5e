import { createAllowance } from '../../kit/allowance';
import { lineOfAsker } from '../../kit/asker';
import { createCommons } from '../../kit/commons';
import { ApiError } from '../../kit/errors';
import { isWithin } from '../../kit/within';

const MINUTE = 60_000;
/** Whoever makes accounts to say more has them all on one day: together they may do as much as so many people. */
const MOST_NEWCOMERS = 5;

/** What reaches other people or costs them something, if only their time, and how often somebody may do it at once and in the long run: more than one can by hand. */
const once = (minute: number, hour: number, guests = 1) => ({
  own: [createAllowance(minute, MINUTE), createAllowance(hour, 60 * MINUTE)],
  ofGuests: [createCommons(guests * minute, MINUTE), createCommons(guests * hour, 60 * MINUTE)],
  ofNewcomers: [createCommons(MOST_NEWCOMERS * minute, MINUTE), createCommons(MOST_NEWCOMERS * hour, 60 * MINUTE)],
});
const allowed = {
  comment: once(20, 200),
  /** Comments of those who are one of many new accounts at a place, and have played nothing yet: there is little that they can have read. */
  firstWords: once(2, 20),
  gift: once(10, 100),
  // Nobody reads them but whoever looks after this place, and somebody has to be able to call for them.
  report: once(10, 60, 20),
  translation: once(60, 600),
  /** Free, and as much work as to read a wish: pictures for others wait for it. */
  enhancement: once(10, 60, MOST_NEWCOMERS),
  // A whole school begins in the same minute.
  beginning: once(60, 600, 10),
};
/** A guest is soon somebody else. */
const OF_GUESTS = 4;
const DAY = 24 * 60 * MINUTE;

interface Doer {
  _id: string;
  isAnonymous?: boolean;
  createdAt?: string;
}

/** Notes that somebody does something that reaches others, or refuses it for now. */
export function withoutHaste({ _id, isAnonymous, createdAt }: Doer, what: keyof typeof allowed, place?: string) {
  const { own, ofGuests, ofNewcomers } = allowed[what];
  const requireBoth = ([inMinute, inHour]: boolean[]) => {
    if (!inMinute) throw tooFast('That was a lot at once. Take a breath, and go on in a minute.');
    if (!inHour) throw tooFast('That was a lot for one hour. Please go on a little later.');
  };
  requireBoth(own.map(takes => takes(_id, isAnonymous ? OF_GUESTS : 1)));
  const isNew = isWithin(DAY, createdAt);
  if (place && isNew && !isAnonymous) requireBoth(ofNewcomers.map(takes => takes(place, _id)));
  // All guests of one place may be the same person.
  if (isAnonymous) requireBoth(ofGuests.map(takes => takes(lineOfAsker(), _id)));
}

const tooFast = (message: string) => new ApiError(429, message, { data: 'TOO_FAST' });
