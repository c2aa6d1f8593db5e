import { createAllowance } from '../kit/allowance';
import { lineOfAsker } from '../kit/asker';
import { ApiError } from '../kit/errors';

/** So many accounts begin at one place in a day: a school, a café, a family. */
const MOST_IN_DAY = 100;
/** People ask twice, and mistype their address. */
const LETTERS_EACH = 5;
const DAY_MS = 24 * 3600_000;

/** Refuses what one place has had enough of today, and says when it works again. */
function createDaily(most: number, what: string, next: string) {
  const isLeft = createAllowance(most, DAY_MS);
  const minutes = Math.ceil(DAY_MS / most / 60_000);
  return () => {
    if (isLeft(lineOfAsker())) return;
    const time = minutes === 1 ? 'a minute' : `${minutes} minutes`;
    throw new ApiError(429, `${what} at this place today. ${next} in ${time}.`, { data: 'TOO_MANY_HERE' });
  };
}

/** Notes that somebody begins an account: each is given credit, and addresses cost nothing. */
export const createJoining = (most = MOST_IN_DAY) =>
  createDaily(most, 'Many accounts were made', 'The next one can be made');

/** Notes that a guest chooses a name: anybody can be a thousand of them, and leave none to others. */
export const createNaming = (most = MOST_IN_DAY) =>
  createDaily(most, 'Many guests have chosen names', 'The next one can be chosen');

/** Notes that a letter goes to somebody who may never have asked for one. */
export const createPostage = (mostAccounts = MOST_IN_DAY) =>
  createDaily(mostAccounts * LETTERS_EACH, 'Many codes were asked for', 'The next one can be sent');
