import { createAllowance } from '../kit/allowance';
import { lineOfAsker } from '../kit/asker';
import { ApiError } from '../kit/errors';

/** So many accounts begin at one place in a day: a school, a café, a family. */
export const MOST_IN_DAY = 100;
const DAY_MS = 24 * 3600_000;

/** Notes that somebody begins an account, or refuses it for now: each is given credit, and addresses cost nothing. */
export function createJoining(most = MOST_IN_DAY) {
  const mayJoin = createAllowance(most, DAY_MS);
  return () => {
    if (mayJoin(lineOfAsker())) return;
    const minutes = Math.ceil(DAY_MS / most / 60_000);
    const message = `Many accounts were made at this place today. The next one can be made in ${minutes} minutes.`;
    throw new ApiError(429, message, { data: 'TOO_MANY_ACCOUNTS' });
  };
}
