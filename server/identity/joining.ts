import { createAllowance } from '../kit/allowance';
import { lineOfAsker } from '../kit/asker';
import { ApiError } from '../kit/errors';
import { Expiring } from '../kit/expiring';
import { createNarrows } from '../kit/narrows';
import { digest } from './secrets';

/** So many accounts begin at one place in a day: a school, a café, a family. */
const MOST_IN_DAY = 100;
/** "Ada+games@" and "ada+work@" are read by one person, or by two. */
const MOST_OF_MAILBOX = 5;
/** People ask twice, and mistype their address. */
const LETTERS_EACH = 2;
/** Mailboxes that one place may have codes sent to in a day before each of them waits, for each account that begins there. */
const MAILBOXES_EACH = 5;
/** The part of the accounts of a place that begins on one device, as in a class with one computer: it grows back in two hours. */
const OF_DEVICE = 0.3;
const LEAST_OF_DEVICE = 5;
const OF_DEVICE_GROWS_BACK_MS = 2 * 3600_000;
const DAY_MS = 24 * 3600_000;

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

/** Notes that an account begins at a place, and answers whether it begins with credit. */
export const createFirstCredits = (most = MOST_IN_DAY) =>
  createAllowance(Math.max(LEAST_WITH_FIRST_CREDIT, most * WITH_FIRST_CREDIT), DAY_MS);

/** Guests cost nothing to make, so no more of them begin with credit than of those who make an account. */
export const createGuestRush = (most = MOST_IN_DAY) =>
  createJoining(Math.max(Math.min(most, MOST_IN_DAY * WITH_FIRST_CREDIT), most * WITH_FIRST_CREDIT));

/** For each guest who gets credit at once, so many more get it by playing: a school, all of which tries the place. */
const BY_PLAYING = 2;

/** Notes that a guest is given credit who has come in a rush, and answers whether any is left there for this day. */
export const createGuestCredit = (most = MOST_IN_DAY) => createAllowance(BY_PLAYING * most, DAY_MS);

/**
 * Notes that a guest chooses a name, and answers whether it is kept for them: anybody can be a thousand guests, and would
 * leave none to others.
 */
export function createNaming(most = MOST_IN_DAY) {
  const isLeft = createAllowance(most, DAY_MS);
  return () => isLeft(lineOfAsker());
}

/** Where so many were written to that they can only be strangers, another is in so many milliseconds. */
const STRANGERS_EVERY = 5000;

/** So many letters of one place wait at once, and fewer that nobody has asked for before. */
const MOST_WAITING = 200;
const MOST_NEW = 100;

const manyAreSent = () =>
  new ApiError(429, 'Many codes are being sent from where you are. Please try again in a moment.');
export const tooManyCodes = () =>
  new ApiError(429, 'Too many codes were asked for. Please try again in a few minutes.');

/**
 * Sends letters to people who may never have asked for one. Where a place has sent more than people do, each leaves after a
 * few seconds: whoever asks for their first code can't be told from those who flood others. Of those that wait each host
 * has an equal part, so that whoever floods one leaves room for people who read their letters elsewhere. Whoever is refused
 * and asks again comes before an endless row of others. One device soon has written to as many as it may; where devices are
 * invented, letters to yet other people leave a few in a minute, and whoever lives there still gets theirs.
 */
export function createPostage(mostAccounts = MOST_IN_DAY) {
  const isLeft = createAllowance(mostAccounts * LETTERS_EACH, DAY_MS);
  const narrows = createNarrows({ every: 500, longest: 5000 });
  const places = new Map<string, Map<string, number>>();
  const refused = new Expiring<true>(10 * 60_000);
  const mayReach = createAllowance(mostAccounts * MAILBOXES_EACH, DAY_MS);
  const mayReachFrom = createAllowance(Math.max(LEAST_OF_DEVICE, mostAccounts * OF_DEVICE), OF_DEVICE_GROWS_BACK_MS);
  const isCalm = createAllowance(1, STRANGERS_EVERY);
  const strangers = createNarrows({ every: STRANGERS_EVERY, longest: 3 * STRANGERS_EVERY });
  const reached = new Expiring<true>(DAY_MS);
  const hostOf = (to: string) => to.split('@')[1] ?? '';

  /** Notes that a letter waits, or has waited. */
  function note(place: string, host: string, by: 1 | -1) {
    const hosts = places.get(place) ?? new Map<string, number>();
    const count = (hosts.get(host) ?? 0) + by;
    if (count) places.set(place, hosts.set(host, count));
    else if (hosts.delete(host) && !hosts.size) places.delete(place);
  }

  return {
    /** Refuses a letter while too many wait that go the same way. */
    checkRoom: (to: string) => {
      const place = lineOfAsker();
      const hosts = places.get(place);
      const waiting = hosts?.get(hostOf(to));
      const again = `${place} ${to}`;
      if (!hosts || !waiting || waiting < (refused.get(again) ? MOST_WAITING : MOST_NEW) / hosts.size) return;
      refused.put(again, true);
      throw manyAreSent();
    },
    /** Notes that a device writes to a mailbox, and answers whether that can only be a stranger's. */
    reach: (mailbox: string, deviceId: string | null): boolean => {
      const place = lineOfAsker();
      const name = `${place} ${mailbox}`;
      if (reached.get(name)) return false;
      if (!mayReachFrom(`${place} ${digest(deviceId ?? '')}`)) throw tooManyCodes();
      const isStranger = !mayReach(place) && !isCalm(place);
      if (!isStranger) reached.put(name, true);
      return isStranger;
    },
    send: (to: string, send: () => void, isGone: () => boolean, isStranger = false): Promise<void> | void => {
      const place = lineOfAsker();
      if (!isStranger && isLeft(place)) return send();
      note(place, hostOf(to), 1);
      return (isStranger ? strangers : narrows)(place).then(isTurn => {
        note(place, hostOf(to), -1);
        if (isStranger && !isTurn) {
          refused.put(`${place} ${to}`, true);
          throw manyAreSent();
        }
        // Or a flood would have to wait for nothing.
        if (!isGone()) send();
      });
    },
  };
}

export type Postage = ReturnType<typeof createPostage>;
