import { statfsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { placeOf } from '../../kit/address';
import { createAllowance } from '../../kit/allowance';
import { asker, lineOfAsker, placeOfAsker } from '../../kit/asker';
import { createCommons } from '../../kit/commons';
import type { Growth } from '../../kit/database';
import { ApiError } from '../../kit/errors';
import { isWithin } from '../../kit/within';
import type { Store } from '../collections';
import { isGuest } from '../identity/account';
import type { Account } from '../identity/types';

const MB = 1024 * 1024;
const DAY_MS = 24 * 3600_000;

/** More than the busiest player adds in a day: fifty branches of a story with 10,000 messages, which each get their own. */
const MOST_LETTERS = 1024 * MB;
/** A guest who plays from morning to night. */
const MOST_LETTERS_OF_GUEST = 8 * MB;
/** A school that tries the place for a day. */
const MOST_LETTERS_OF_GUESTS = 32 * MB;
/** And one where everybody signs up. */
const MOST_LETTERS_OF_NEWCOMERS = 64 * MB;
/**
 * For all of a place who have been here for less than a month: ten branches of a story that takes years to write. Whoever
 * waits for a day with some accounts would else fill the disk with copies of one.
 */
const MOST_LETTERS_OF_YOUNG = 256 * MB;
const YOUNG_MS = 30 * DAY_MS;
/** What all of one place add in ten minutes: six branches of such a story. */
const MOST_AT_ONCE = 128 * MB;
const AT_ONCE_MS = 10 * 60_000;
const A_WHILE_MS = 10 * 60_000;
/** Thirty films of the largest size. */
const MOST_BYTES = 3 * 1024 * MB;
/** Three of those. Whoever makes accounts to fill the disk has them all on one day: those of a place have it together. */
const MOST_BYTES_OF_NEWCOMER = 300 * MB;
/** Somebody is read to for eight hours. */
const MOST_MADE = 2 * 1024 * MB;
const MOST_MADE_OF_GUESTS = 4 * 1024 * MB;
/** For all of a place who have joined today: one of them listens for four hours. */
const MOST_MADE_OF_NEWCOMERS = 512 * MB;
/** Guests bring some pictures for whoever they play, or a short film. */
const MOST_BYTES_OF_GUEST = 32 * MB;
/** A family that tries the place for a day. */
const MOST_BYTES_OF_GUESTS = 64 * MB;
/** On a small disk, or a full one, nobody adds more than a part of what is free; but a day's play always fits. */
const PART_OF_FREE = 1 / 20;
const DAY_OF_PLAY = 5 * MB;

/** Whoever has a domain has many accounts, too: all of one place may add together what so many people may. */
const MOST_OF_PLACE = 4;

/** So much of the disk is kept free of files and of long texts, or a fifth of a small one: people still play there. */
const KEPT_FREE = 1024 * MB;
const LONG = 10_000;
const SHORT = 1000;
/**
 * What comes of signing in and of looking round, in short records of which each person has few. Nobody is refused that for
 * what thousands of guests beside them have added; those are forgotten soon.
 */
const BEGINNINGS = new Set([
  ...['accounts', 'links', 'sessions', 'signIns', 'users'],
  ...['documents', 'notifications', 'transactions'],
]);
/** When half of that is gone, too, there is still room to sign in, to pay, and to delete: what is deleted is noted. */
const VITAL = new Set([...BEGINNINGS, 'given', 'orders', 'reservations', 'decisions']);

const LOOK_MS = 200;

const enough = () => new ApiError(429, 'That is as much as one person can add in a day. Please go on tomorrow.');
const enoughOfGuest = () =>
  new ApiError(429, 'That is as much as a guest can add in a day. With an account of your own you can go on at once.', {
    data: { signUpRequired: true },
  });
const tooFast = () => new ApiError(429, 'That was a lot at once. Please go on in a few minutes.');
export const diskFull = () => new ApiError(507, 'This server has no room left. What people delete makes some.');

/**
 * So much for each. Anybody can be a thousand guests: those of one place have only so much together. Those who have been there
 * for a while have as much once more, so that nobody is stopped in the middle of a story by many who come at once.
 */
function createShares(most: number, mostOfGuests = most, mostOfGuest = most) {
  const own = createAllowance(most, DAY_MS);
  const ofGuest = createAllowance(mostOfGuest, DAY_MS);
  const ofGuests = createCommons(mostOfGuests, DAY_MS);
  const ofThoseHere = createCommons(mostOfGuests, DAY_MS);
  return (who: string, line: string, amount: number, asks?: boolean, isHere = false) => {
    if (line === who) return own(who, amount, asks);
    if (!ofGuest(who, amount, asks)) return false;
    return ofGuests(line, who, amount, asks) || (isHere && ofThoseHere(line, who, amount, asks));
  };
}

interface Options {
  store: Store;
  files: { root: string };
  look?: Look;
  mostAtOnce?: number;
}

/** What a person may add to the records and the files in a day, and whether the disk has room for it. */
export function createRoom({ store, files, look = diskOf, mostAtOnce = MOST_AT_ONCE }: Options) {
  const takesLetters = createShares(MOST_LETTERS, MOST_LETTERS_OF_GUESTS, MOST_LETTERS_OF_GUEST);
  const takesBytes = createShares(MOST_BYTES);
  const takesBytesOfNewcomers = createShares(MOST_BYTES_OF_NEWCOMER);
  const bytesOfPlace = createCommons(MOST_BYTES, DAY_MS);
  const takesBytesOfGuests = createShares(MOST_BYTES_OF_GUEST, MOST_BYTES_OF_GUESTS);
  const takesMade = createShares(MOST_MADE, MOST_MADE_OF_GUESTS);
  const madeOfNewcomers = createCommons(MOST_MADE_OF_NEWCOMERS, DAY_MS);
  const madeOfPlace = createCommons(MOST_OF_PLACE * MOST_MADE, DAY_MS);
  const lettersOfPlace = createCommons(MOST_OF_PLACE * MOST_LETTERS, DAY_MS);
  const lettersOfNewcomers = createCommons(MOST_LETTERS_OF_NEWCOMERS, DAY_MS);
  const lettersOfYoung = createCommons(MOST_LETTERS_OF_YOUNG, DAY_MS);
  const takesAtOnce = createCommons(mostAtOnce, AT_ONCE_MS);
  let looked = 0;
  let disk = { free: 0, size: 0 };
  /** Of what is kept free, how much is left: more than 1 as long as nobody needs it. */
  function left(spare = 0) {
    if (Date.now() - looked > LOOK_MS) {
      disk = look(files.root);
      looked = Date.now();
    }
    return (disk.free + spare) / Math.min(KEPT_FREE, disk.size / 5);
  }

  /** What one byte counts, of so many that a person may add in a day. */
  const weightOf = (most: number) => Math.max(1, most / Math.max(disk.free * PART_OF_FREE, DAY_OF_PLAY));

  function mayGrow({ letters, of, isNew }: Growth) {
    if (left() >= 1) return true;
    const share = left(store.database.spare);
    if (share >= 1) return true;
    if (share >= 0.5) return letters <= LONG;
    return VITAL.has(of) ? letters <= LONG : !isNew && letters <= SHORT;
  }

  store.database.onGrow = growth => {
    // Nobody asks for what the server does by itself.
    const who = asker();
    if (!who) return;
    if (!mayGrow(growth)) throw diskFull();
    if (BEGINNINGS.has(growth.of) && growth.letters <= SHORT) return;
    const [line, place] = [lineOfAsker(), placeOfAsker()];
    const letters = growth.letters * weightOf(MOST_LETTERS);
    const user = store.users.get(who);
    const [isNewcomer, isYoung] = [isNew(user), isNew(user, YOUNG_MS)];
    const isHere = user !== undefined && !isNew(user, A_WHILE_MS);
    // What is refused takes nothing from others there, however often it is tried.
    for (const asks of [true, false]) {
      if (!takesAtOnce(place, who, growth.letters, asks)) throw tooFast();
      if (!takesLetters(who, line, letters, asks, isHere)) throw who === line ? enough() : enoughOfGuest();
      if (!lettersOfPlace(place, who, letters, asks)) throw enough();
      if (isNewcomer && !lettersOfNewcomers(place, who, letters, asks)) throw enough();
      if (isYoung && !lettersOfYoung(place, who, letters, asks)) throw enough();
    }
  };

  return {
    /** The same for what this server makes for whoever it works for: a narration costs little, and is large. */
    forMade(count: number) {
      const who = asker();
      if (!who) return;
      if (left() < 1) throw diskFull();
      const bytes = count * weightOf(MOST_MADE);
      if (!takesMade(who, lineOfAsker(), bytes) || !madeOfPlace(placeOfAsker(), who, bytes)) throw enough();
      if (isNew(store.users.get(who)) && !madeOfNewcomers(placeOfAsker(), who, bytes)) throw enough();
    },

    /**
     * Whether there is room for more bytes of a file: on the disk, and in what this person may add today. It is taken as
     * they arrive, since people may announce more than they ever send; before that, somebody only `asks`. A `count` below
     * zero is given back.
     */
    forBytes({ who, place, isNew, isGuest }: Adding, count: number, asks?: boolean) {
      if (count > 0 && left() < 1) throw diskFull();
      if (isGuest) {
        if (!takesBytesOfGuests(who, place, count * weightOf(MOST_BYTES_OF_GUESTS), asks)) throw enoughOfGuest();
        return;
      }
      if (isNew && !takesBytesOfNewcomers(who, place, count * weightOf(MOST_BYTES_OF_NEWCOMER), asks)) throw enough();
      const bytes = count * weightOf(MOST_BYTES);
      if (!takesBytes(who, who, bytes, asks) || !bytesOfPlace(place, who, bytes, asks)) throw enough();
    },
  };
}

interface Adding {
  who: string;
  place: string;
  isNew?: boolean;
  isGuest?: boolean;
}

const isNew = ({ createdAt }: { createdAt?: string } = {}, since = DAY_MS) => isWithin(since, createdAt);

/** Whose files these are. Whoever has a domain has many accounts: those of a place have only so much together. */
export const addedBy = (account: Account, request: Parameters<typeof placeOf>[0]): Adding => ({
  who: account._id,
  place: placeOf(request),
  isNew: isNew(account),
  isGuest: isGuest(account),
});

type Look = (folder: string) => { free: number; size: number };

export function diskOf(folder: string) {
  const { bavail, blocks, bsize } = statfs(folder) ?? statfs(tmpdir())!;
  return { free: bavail * bsize, size: blocks * bsize };
}

function statfs(folder: string) {
  try {
    return statfsSync(folder);
  } catch {
    return undefined;
  }
}

export type Room = ReturnType<typeof createRoom>;
