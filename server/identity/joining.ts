import { createAllowance } from '../kit/allowance';
import { lineOfAsker } from '../kit/asker';
import { ApiError } from '../kit/errors';
import { createNarrows } from '../kit/narrows';

/** So many accounts begin at one place in a day: a school, a café, a family. */
const MOST_IN_DAY = 100;
/** People ask twice, and mistype their address. */
const LETTERS_EACH = 5;
const DAY_MS = 24 * 3600_000;

/**
 * Notes that somebody begins an account at a place, and answers whether that is one of more than people make there. Everybody
 * gets in; what an account is given, and counts for, comes later where they are made in a rush.
 */
export function createJoining(most = MOST_IN_DAY) {
  const isLeft = createAllowance(most, DAY_MS);
  return (place: string) => !isLeft(place);
}

/** Notes that a guest chooses a name: anybody can be a thousand of them, and leave none to others. */
export function createNaming(most = MOST_IN_DAY) {
  const isLeft = createAllowance(most, DAY_MS);
  const minutes = Math.ceil(DAY_MS / most / 60_000);
  return () => {
    if (isLeft(lineOfAsker())) return;
    const time = minutes === 1 ? 'a minute' : `${minutes} minutes`;
    const message = `Many guests have chosen names at this place today. Sign up to have one now, or wait for ${time}.`;
    throw new ApiError(429, message, { data: 'TOO_MANY_HERE' });
  };
}

/**
 * Sends a letter to somebody who may never have asked for one. Where a place has sent more than people do, they leave one
 * after the other, and each after a few seconds: whoever asks for their first code can't be told from those who flood others.
 */
export function createPostage(mostAccounts = MOST_IN_DAY) {
  const isLeft = createAllowance(mostAccounts * LETTERS_EACH, DAY_MS);
  const narrows = createNarrows({ every: 500, longest: 5000 });
  return (send: () => void, isGone: () => boolean): Promise<void> | void => {
    const place = lineOfAsker();
    if (isLeft(place)) return send();
    return narrows(place).then(() => {
      // Or a flood would have to wait for nothing.
      if (!isGone()) send();
    });
  };
}

export type Postage = ReturnType<typeof createPostage>;
