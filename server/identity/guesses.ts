import { createAllowance } from '../kit/allowance';
import { asker } from '../kit/asker';
import type { Account } from './account';
import { type Attempts, tooMany } from './attempts';
import { digest } from './secrets';

const HOUR = 3600_000;
const LONGEST_NAME = 300;

/** Whoever says that an account is theirs, and from where. */
export interface Claim {
  /** Whom the name belongs to, if anybody. */
  account: Account | undefined;
  named: string;
  deviceId?: string | null;
}

/** So many wrong guesses at once, which grow back within an hour. */
function inAnHour(most: number) {
  const allow = createAllowance(most, HOUR);
  return (who: string) => ({ take: () => allow(who), giveBack: () => allow(who, -1), wait: HOUR / most });
}

/** The names that an account's guesses are counted by; a device that has signed in to it before has its own count. */
export function guesserOf({ account, named, deviceId }: Claim) {
  const who = `password ${account?._id ?? named.slice(0, LONGEST_NAME).trim().toLowerCase()}`;
  const device = deviceId ? digest(deviceId) : '';
  return { who, device, isKnown: account?.devices?.includes(device) === true };
}

/**
 * Slows down strangers who guess passwords and second factors, and nobody who knows them. Wrong guesses count against
 * whoever made them: the device, and the place it calls from, since devices can be invented. Where many places guess at one
 * account, each new one has a few guesses left: the owner needs one. Devices that have signed in before share no count with
 * anybody, and places from which the owner has signed in none with those who try one password on everybody.
 */
export function createGuesses(attempts: Attempts, placeMark: (place: string) => string) {
  const atOneAccount = inAnHour(100);
  /** Whoever gets so far knows the password, and has six digits left to guess. */
  const atSecondFactor = inAnHour(10);
  const ofOneDevice = inAnHour(20);
  const ofOnePlace = inAnHour(300);
  const ofEverybody = inAnHour(300);
  const whenManyGuess = inAnHour(5);

  const limitsOf = ({ account }: Claim, what: string, who: string, device: string) => {
    const place = asker();
    const here = `${who} ${place}`;
    const atAccount = (what === 'second factor' ? atSecondFactor : atOneAccount)(here);
    if (account?.places?.includes(placeMark(place))) return [atAccount];
    const [all, few] = [ofEverybody(who), whenManyGuess(here)];
    return [
      atAccount,
      ofOneDevice(`${place} ${device}`),
      ofOnePlace(place),
      // Once the others have used up what all may try, whoever is new here still has a few.
      { ...few, take: () => all.take() || few.take(), giveBack: all.giveBack },
    ];
  };

  /** Runs one guess; one that answers with something was right, and counts for nothing. */
  return async <T>(what: string, claim: Claim, guess: () => T | Promise<T>): Promise<T> => {
    const { who, device, isKnown } = guesserOf(claim);
    // A new password has no wrong guesses yet.
    if (isKnown) return attempts.guard(`${what} ${who} ${device} ${claim.account?.era ?? 0}`, guess);
    const taken: (() => void)[] = [];
    const giveBack = () => {
      for (const undo of taken) undo();
    };
    try {
      for (const limit of limitsOf(claim, what, `${what} ${who}`, device)) {
        if (!limit.take()) throw tooMany(limit.wait);
        taken.push(limit.giveBack);
      }
      const result = await attempts.guard(`${what} ${who} ${asker()} ${device}`, guess);
      if (result) giveBack();
      return result;
    } catch (error) {
      giveBack();
      throw error;
    }
  };
}

export type Guesses = ReturnType<typeof createGuesses>;
