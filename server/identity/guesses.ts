import { createAllowance } from '../../kit/allowance';
import { asker } from '../../kit/asker';
import { createNarrows } from '../../kit/narrows';
import { type Attempts, tooMany } from './attempts';
import { digest } from './secrets';
import type { Account } from './types';

const HOUR = 3600_000;
const DAY = 24 * HOUR;
const LONGEST_NAME = 300;

/** Whoever says that an account is theirs, and from where. */
export interface Claim {
  /** Whom the name belongs to, if anybody. */
  account: Account | undefined;
  named: string;
  deviceId?: string | null;
}

const LONGEST_WAIT_MS = 30_000;
/** So long the answer to a guess takes where many are made: meanwhile others have their turn. */
const REST_MS = 8000;
const rest = () => new Promise<void>(goOn => setTimeout(goOn, REST_MS).unref());

const no = () => false as const;

interface Limit {
  take: () => boolean;
  giveBack: () => void;
  /** Until there is something left of it again. */
  wait: number;
  /** Whoever goes on by it waits for their turn. */
  isSlow?: boolean;
}

/** So many wrong guesses at once, which grow back in this time. */
const within = (growsBackInMs: number) => (most: number) => {
  const allow = createAllowance(most, growsBackInMs);
  return (who: string): Limit => ({
    take: () => allow(who),
    giveBack: () => allow(who, -1),
    wait: growsBackInMs / most,
  });
};
const [inAnHour, inADay] = [within(HOUR), within(DAY)];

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
 *
 * Where one place has guessed at many accounts, guesses go on one after the other: whoever comes with the password of an
 * account that nobody there has guessed at waits for a moment. Names that nobody has take no turn, and no work.
 */
export function createGuesses(
  attempts: Attempts,
  placeMark: (place: string) => string,
  narrows = createNarrows({ every: 250, longest: LONGEST_WAIT_MS }),
) {
  const atOneAccount = inAnHour(30);
  /**
   * Whoever gets so far knows the password, and has six digits left to guess: so many strangers' guesses in a day, wherever
   * they come from. An owner whom that keeps out sets a new password, which has no guesses yet.
   */
  const atSecondFactor = inADay(20);
  const ofOneDevice = inAnHour(20);
  const ofOnePlace = inAnHour(300);
  const ofEverybody = inAnHour(300);
  const whenManyGuess = inAnHour(5);
  const whenManyAreGuessed = inAnHour(5);

  /** Each with what is left to those for whom it is used up. */
  const limitsOf = ({ account }: Claim, what: string, who: string, device: string): Limit[][] => {
    const place = asker();
    const here = `${who} ${place}`;
    const isKnownPlace = account?.places?.includes(placeMark(place));
    if (what === 'second factor') return [[atSecondFactor(`${isKnownPlace ? here : who} ${account?.era ?? 0}`)]];
    const atAccount = atOneAccount(here);
    if (isKnownPlace) return [[atAccount]];
    return [
      [atAccount],
      // Whoever names no device shares none with others who don't.
      ...(device ? [[ofOneDevice(`${place} ${device}`)]] : []),
      // Once the others have used up what all may try, whoever is new here still has a few.
      [ofEverybody(who), whenManyGuess(here)],
      [ofOnePlace(place), { ...whenManyAreGuessed(here), isSlow: true }],
    ];
  };

  /** Runs one guess; one that answers with something was right, and counts for nothing. */
  return async <T>(what: string, claim: Claim, guess: () => T | Promise<T>): Promise<T | false> => {
    const { who, device, isKnown } = guesserOf(claim);
    // A new password has no wrong guesses yet.
    if (isKnown) return attempts.guard(`${what} ${who} ${device} ${claim.account?.era ?? 0}`, guess);
    const taken: Limit[] = [];
    const giveBack = () => {
      for (const limit of taken) limit.giveBack();
    };
    try {
      for (const either of limitsOf(claim, what, `${what} ${who}`, device)) {
        const left = either.find(limit => limit.take());
        if (!left) throw tooMany(either.at(-1)!.wait);
        taken.push(left);
      }
      const isSlow = taken.some(limit => limit.isSlow);
      const isNobodys = !claim.account;
      if (isSlow && !(await narrows(asker(), isNobodys))) throw tooMany(LONGEST_WAIT_MS);
      // From here on, whatever the guess takes: nobody can tell by it whether there is such an account.
      const rested = isSlow && rest();
      const result = await attempts.guard<T | false>(
        `${what} ${who} ${asker()} ${device}`,
        isSlow && isNobodys ? no : guess,
      );
      if (result) giveBack();
      // A right one takes as long: whoever hangs up before that has learnt nothing.
      await rested;
      return result;
    } catch (error) {
      giveBack();
      throw error;
    }
  };
}

export type Guesses = ReturnType<typeof createGuesses>;
