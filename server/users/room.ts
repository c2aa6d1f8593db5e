import { statfsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import type { Store } from '../collections';
import { createAllowance } from '../kit/allowance';
import { asker, lineOfAsker, placeOfAsker } from '../kit/asker';
import { createCommons } from '../kit/commons';
import type { Growth } from '../kit/database';
import { ApiError } from '../kit/errors';

const MB = 1024 * 1024;
const DAY_MS = 24 * 3600_000;

/** More than the busiest player adds in a day: fifty branches of a story with 10,000 messages, which each get their own. */
const MOST_LETTERS = 1024 * MB;
/** Thirty films of the largest size; on a small disk, or a full one, no more than a part of what is free. */
const MOST_BYTES = 3 * 1024 * MB;
const PART_OF_FREE = 1 / 20;

/** Whoever has a domain has many accounts, too: all of one place may add together what so many people may. */
const MOST_OF_PLACE = 4;

/** So much of the disk is kept free of files and of long texts, or a fifth of a small one: people still play there. */
const KEPT_FREE = 1024 * MB;
const LONG = 10_000;
/** When half of that is gone, too, there is still room to sign in, to pay, and to delete: what is deleted is noted. */
const SHORT = 1000;
const VITAL = new Set([
  ...['accounts', 'links', 'sessions', 'signIns', 'users', 'given', 'documents', 'notifications'],
  ...['orders', 'reservations', 'transactions', 'decisions'],
]);

const LOOK_MS = 200;

const enough = () => new ApiError(429, 'That is as much as one person can add in a day. Please go on tomorrow.');
export const diskFull = () => new ApiError(507, 'This server has no room left. What people delete makes some.');

/** So much for each. Anybody can be a thousand guests: those of one place have together what one person has. */
function createShares(most: number) {
  const own = createAllowance(most, DAY_MS);
  const ofGuests = createCommons(most, DAY_MS);
  return (who: string, line: string, amount: number) =>
    own(who, amount) && (line === who || ofGuests(line, who, amount));
}

/** What a person may add to the records and the files in a day, and whether the disk has room for it. */
export function createRoom({ store, files, look = lookAt }: { store: Store; files: { root: string }; look?: Look }) {
  const takesLetters = createShares(MOST_LETTERS);
  const takesBytes = createShares(MOST_BYTES);
  const lettersOfPlace = createCommons(MOST_OF_PLACE * MOST_LETTERS, DAY_MS);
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
    if (!takesLetters(who, lineOfAsker(), growth.letters)) throw enough();
    if (!lettersOfPlace(placeOfAsker(), who, growth.letters)) throw enough();
  };

  return {
    /**
     * Whether there is room for more bytes of a file: on the disk, and in what this person may add today. It is asked as
     * they arrive, since people may announce more than they ever send.
     */
    async forBytes(who: string, count: number, line = who) {
      if (left() < 1) throw diskFull();
      const weight = Math.max(1, MOST_BYTES / (disk.free * PART_OF_FREE));
      if (!takesBytes(who, line, count * weight)) throw enough();
    },
  };
}

type Look = (folder: string) => { free: number; size: number };

function lookAt(folder: string) {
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
