import { ApiError } from '../kit/errors';
import { Expiring } from '../kit/expiring';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** What reaches other people, and how often somebody may do it within a minute and an hour: more than one can by hand. */
const MOST = {
  comment: { minute: 20, hour: 200 },
  gift: { minute: 10, hour: 100 },
  report: { minute: 10, hour: 60 },
};
/** A guest is soon somebody else. */
const GUEST_SHARE = 0.25;

const deeds = new Expiring<number[]>(HOUR);

/** Notes that somebody does something that reaches others, or refuses it for now. */
export function withoutHaste({ _id, isAnonymous }: { _id: string; isAnonymous?: boolean }, what: keyof typeof MOST) {
  const key = `${what} ${_id}`;
  const now = Date.now();
  const lately = (deeds.get(key) ?? []).filter(at => now - at < HOUR);
  const share = isAnonymous ? GUEST_SHARE : 1;
  const { minute, hour } = MOST[what];
  if (lately.filter(at => now - at < MINUTE).length >= minute * share)
    throw tooFast('That was a lot at once. Take a breath, and go on in a minute.');
  if (lately.length >= hour * share) throw tooFast('That was a lot for one hour. Please go on a little later.');
  deeds.put(key, [...lately, now]);
}

const tooFast = (message: string) => new ApiError(429, message, { data: 'TOO_FAST' });
