import { statfsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import type { Growth } from '../../kit/database';
import { ApiError } from '../../kit/errors';
import { RateLimiter } from '../../kit/rateLimiter';
import { clientId } from '../../kit/requestContext';
import type { Store } from '../collections';

const MB = 1024 * 1024;
const DAY_MS = 24 * 3600_000;

/** What one person can add in a day, in bytes: to their records, by uploads, and by what the server makes for them. */
const MOST = {
  records: 1024 * MB,
  uploads: 3 * 1024 * MB,
  made: 2 * 1024 * MB,
};
type Kind = keyof typeof MOST;
/** A guest plays from morning to night, and brings some pictures. */
const MAX_OF_GUEST: typeof MOST = { records: 8 * MB, uploads: 100 * MB, made: 2 * 1024 * MB };

/** So much of the disk is kept free, or a fifth of a small one: short records still fit there, as of playing and signing in. */
const KEPT_FREE = 1024 * MB;
const SHORT = 10_000;
const LOOK_MS = 200;

const enough = () => new ApiError(429, 'That is as much as one person can add in a day. Please go on tomorrow.');
const enoughOfGuest = () =>
  new ApiError(429, 'That is as much as a guest can add in a day. With an account of your own you can go on at once.', {
    data: { signUpRequired: true },
  });
export const diskFull = () => new ApiError(507, 'This server has no room left. What people delete makes some.');

interface Options {
  store: Store;
  files: { root: string };
  look?: Look;
}

/** What a person may add to the records and the files in a day, and whether the disk has room for it. */
export function createRoom({ store, files, look = diskOf }: Options) {
  const limitsOf = (max: typeof MOST) => ({
    records: new RateLimiter(max.records, DAY_MS),
    uploads: new RateLimiter(max.uploads, DAY_MS),
    made: new RateLimiter(max.made, DAY_MS),
  });
  const [limits, limitsOfGuest] = [limitsOf(MOST), limitsOf(MAX_OF_GUEST)];
  let looked = 0;
  let disk = { free: 0, size: 0 };

  function isDiskFull(spare = 0) {
    if (Date.now() - looked > LOOK_MS) {
      disk = look(files.root);
      looked = Date.now();
    }
    return disk.free + spare < Math.min(KEPT_FREE, disk.size / 5);
  }

  /** Takes it from what somebody may add today, or refuses. */
  function take(kind: Kind, _userId: string, bytes: number, asksOnly = false) {
    const isGuest = store.users.get(_userId)?.isAnonymous;
    const limit = (isGuest ? limitsOfGuest : limits)[kind];
    if (!(asksOnly ? limit.has(_userId, bytes) : limit.take(_userId, bytes)))
      throw isGuest ? enoughOfGuest() : enough();
  }

  store.database.onGrow = ({ letters }: Growth) => {
    const _userId = clientId();
    // Nobody asks for what the server does by itself.
    if (!_userId) return;
    if (letters > SHORT && isDiskFull() && isDiskFull(store.database.spare)) throw diskFull();
    take('records', _userId, letters);
  };

  return {
    /** For what this server makes for whoever it works for. */
    forMade(bytes: number) {
      const _userId = clientId();
      if (!_userId) return;
      if (isDiskFull()) throw diskFull();
      take('made', _userId, bytes);
    },

    /** For the bytes of an upload as they arrive, since people may announce more than they ever send: then it `asksOnly`. */
    forUpload(_userId: string, bytes: number, asksOnly?: boolean) {
      if (isDiskFull()) throw diskFull();
      take('uploads', _userId, bytes, asksOnly);
    },
  };
}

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
