import { createAllowance } from '../../kit/allowance';
import { lineOfAsker, placeOfAsker } from '../../kit/asker';
import { createCommons } from '../../kit/commons';
import { ApiError } from '../../kit/errors';
import { Expiring } from '../../kit/expiring';
import { createNarrows } from '../../kit/narrows';
import { digest } from './secrets';

/** So many accounts begin at one place in a day: a school, a café, a family. */
const MOST_IN_DAY = 100;
/** "Ada+games@" and "ada+work@" are read by one person, or by two. */
const MOST_OF_MAILBOX = 5;
/**
 * So many letters of a place may lie unanswered at once, for each account that begins there in a day: people ask twice, and
 * mistype their address. After half of them each waits for its turn, and after all of them for a slow one: whoever begins an
 * account where somebody has used them up still gets in, and few strangers are written to.
 */
const UNANSWERED_EACH = 1;
const IN_HASTE = 0.5;
/** The part of them that may come from one device, as in a class with one computer: it grows back in two hours. */
const OF_DEVICE = 0.3;
const LEAST_UNANSWERED = 5;
const OF_DEVICE_GROWS_BACK_MS = 2 * 3600_000;
const DAY_MS = 24 * 3600_000;
const IN_TURN = { every: 2000, longest: 15_000 };
/** The application gives up after half a minute. */
const IN_SLOW_TURN = { every: 25_000, longest: 28_000 };

/**
 * Notes that somebody begins an account at a place, and answers whether that is one of more than people make there. Everybody
 * gets in; what an account is given, and counts for, comes later where they are made in a rush.
 */
export function createJoining(most = MOST_IN_DAY) {
  const isLeft = createAllowance(most, DAY_MS);
  const mayJoin = createAllowance(MOST_OF_MAILBOX, DAY_MS);
  // Whoever begins a hundred with one mailbox takes nothing from others there.
  return (place: string, mailbox?: string) => (mailbox !== undefined && !mayJoin(mailbox)) || !isLeft(place);
}

/** Of those who begin at a place in a day, so many are given at once what newcomers get: a family. The others play for it. */
const AT_ONCE = 0.05;

/** Notes that somebody is to be given it, and answers whether that is at once. */
export const createWelcomes = (most = MOST_IN_DAY) => createAllowance(Math.max(1, most * AT_ONCE), DAY_MS);

/** So many begin with a little credit, or a class where each makes an account; whoever comes later gets that by playing, too. */
const WITH_FIRST_CREDIT = 0.2;
const LEAST_WITH_FIRST_CREDIT = 5;

/**
 * Notes that an account begins at a place, or a guest, and answers whether they begin with credit. Each kind has its own:
 * guests cost nothing to make.
 */
export const createFirstCredits = (most = MOST_IN_DAY) =>
  createAllowance(Math.max(LEAST_WITH_FIRST_CREDIT, most * WITH_FIRST_CREDIT), DAY_MS);

/**
 * Notes that a guest chooses a name, and answers whether it is kept for them: anybody can be a thousand guests, and would
 * leave none to others.
 */
export function createNaming(most = MOST_IN_DAY) {
  const isLeft = createAllowance(most, DAY_MS);
  return () => isLeft(lineOfAsker());
}

const manyAreSent = () =>
  new ApiError(429, 'Many codes are being sent from where you are. Please try again in a moment.');
export const tooManyCodes = () =>
  new ApiError(429, 'Too many codes were asked for. Please try again in a few minutes.');
const nobodyAnswers = () =>
  new ApiError(
    429,
    'Many codes were sent from where you are that nobody has used. Please try again in a minute, or from another network.',
  );

export interface Letter {
  /** The mailbox that it goes to. */
  mailbox: string;
  deviceId: string | null;
  /** What is counted by itself: those who ask for one kind take nothing from others. */
  kind?: string;
}

/**
 * Sends letters to people who may never have asked for one. Whoever reads theirs types its code, and it counts for nothing;
 * those that nobody answers were sent to strangers. Of these a device has only so many, and a place, too: then each leaves in
 * its turn, and then two in a minute. Whoever has an account changes its address past all others there.
 */
export function createPostage(mostAccounts = MOST_IN_DAY) {
  const most = (part: number) => Math.max(LEAST_UNANSWERED, mostAccounts * UNANSWERED_EACH * part);
  const ofDevice = createAllowance(most(OF_DEVICE), OF_DEVICE_GROWS_BACK_MS);
  const ofPlace = createCommons(most(1), DAY_MS);
  const inHaste = createCommons(most(IN_HASTE), DAY_MS);
  const narrows = createNarrows(IN_TURN);
  const slowly = createNarrows(IN_SLOW_TURN);
  const unanswered = new Expiring<(() => void)[]>(DAY_MS);

  const senderOf = ({ deviceId, kind = '' }: Letter) => {
    const [line, place] = [lineOfAsker(), placeOfAsker()];
    const isMember = line !== place;
    const who = isMember ? line : digest(deviceId ?? '');
    return { who, from: `${isMember ? 'members' : ''} ${kind} ${place}` };
  };
  const nameOf = ({ mailbox, deviceId, kind = '' }: Letter) => `${kind} ${digest(deviceId ?? '')} ${mailbox}`;

  return {
    /** Why no letter may leave now for this device, where too many have had no answer. */
    refusalOf: (letter: Letter) => {
      const { who, from } = senderOf(letter);
      return ofDevice(`${from} ${who}`, 1, true) ? undefined : tooManyCodes();
    },
    /** For whom there is no refusal. Whoever is gone by then gets none. */
    send: (letter: Letter, write: () => void, isGone = () => false): Promise<void> | void => {
      const { who, from } = senderOf(letter);
      ofDevice(`${from} ${who}`);
      const isLeft = ofPlace(from, who);
      const isHasty = isLeft && inHaste(from, who);
      const giveBack = () => {
        ofDevice(`${from} ${who}`, -1);
        if (isLeft) ofPlace(from, who, -1);
        if (isHasty) inHaste(from, who, -1);
      };
      const leave = () => {
        const name = nameOf(letter);
        unanswered.put(name, [...(unanswered.get(name) ?? []), giveBack]);
        write();
      };
      if (isHasty) return leave();
      return (isLeft ? narrows : slowly)(from).then(isTurn => {
        if (isTurn && !isGone()) return leave();
        giveBack();
        if (!isTurn) throw isLeft ? manyAreSent() : nobodyAnswers();
      });
    },
    /** Notes that somebody has read what was sent to them. */
    answered: (letter: Letter) => {
      for (const giveBack of unanswered.take(nameOf(letter)) ?? []) giveBack();
    },
  };
}

export type Postage = ReturnType<typeof createPostage>;
