import { createAllowance } from '../kit/allowance';
import { lineOfAsker } from '../kit/asker';
import { ApiError } from '../kit/errors';

const MINUTE = 60_000;

/** What reaches other people or costs them something, and how often somebody may do it at once and in the long run: more than one can by hand. */
const once = (minute: number, hour: number) => ({
  inMinute: createAllowance(minute, MINUTE),
  inHour: createAllowance(hour, 60 * MINUTE),
});
const allowed = { comment: once(20, 200), gift: once(10, 100), report: once(10, 60), translation: once(60, 600) };
/** A guest is soon somebody else. */
const OF_GUESTS = 4;
/** Whoever makes accounts to say more has them all on one day: together they may do as much as so many people. */
const MOST_NEWCOMERS = 5;
const DAY = 24 * 60 * MINUTE;

interface Doer {
  _id: string;
  isAnonymous?: boolean;
  createdAt?: string;
}

/** Notes that somebody does something that reaches others, or refuses it for now. */
export function withoutHaste({ _id, isAnonymous, createdAt = '' }: Doer, what: keyof typeof allowed, place?: string) {
  const { inMinute, inHour } = allowed[what];
  const takes = (who: string, counts = 1) => {
    if (!inMinute(who, counts)) throw tooFast('That was a lot at once. Take a breath, and go on in a minute.');
    if (!inHour(who, counts)) throw tooFast('That was a lot for one hour. Please go on a little later.');
  };
  takes(_id, isAnonymous ? OF_GUESTS : 1);
  const isNew = Date.now() - Date.parse(createdAt) < DAY;
  if (place && isNew && !isAnonymous) takes(`newcomers ${place}`, 1 / MOST_NEWCOMERS);
  // All guests of one place may be the same person.
  if (isAnonymous) takes(`guests ${lineOfAsker()}`);
}

const tooFast = (message: string) => new ApiError(429, message, { data: 'TOO_FAST' });
