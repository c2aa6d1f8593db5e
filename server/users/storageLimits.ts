import { statfsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import type { DatabaseGrowthEvent } from '../../kit/database';
import { ApiError } from '../../kit/errors';
import { RateLimiter } from '../../kit/rateLimiter';
import { clientId } from '../../kit/requestContext';
import type { Store } from '../collections';

const MB = 1024 * 1024;
const DAY_MS = 24 * 3600_000;

const MAX_BYTES_PER_DAY = {
  records: 1024 * MB,
  uploads: 3 * 1024 * MB,
  made: 2 * 1024 * MB,
};
type Kind = keyof typeof MAX_BYTES_PER_DAY;
const GUEST_MAX_BYTES_PER_DAY: typeof MAX_BYTES_PER_DAY = { records: 8 * MB, uploads: 100 * MB, made: 2 * 1024 * MB };

/**
 * Free disk space that is reserved for short records, so that playing and signing in still work. On a small disk, a
 * fifth of it is reserved.
 */
const KEPT_FREE = 1024 * MB;
const SHORT = 10_000;
const LOOK_MS = 200;

const enough = () => new ApiError(429, 'You have reached your storage limit for today. Please try again tomorrow.');
const enoughOfGuest = () =>
  new ApiError(429, 'You have reached the daily storage limit for guests. Create an account to continue now.', {
    data: { signUpRequired: true },
  });
export const diskFullError = () =>
  new ApiError(
    507,
    'This server has no storage space left. Delete something that you no longer need, or try again later.',
  );

interface Options {
  store: Store;
  files: { root: string };
  look?: Look;
}

export function createStorageLimits({ store, files, look = readDiskSpace }: Options) {
  const limitsOf = (max: typeof MAX_BYTES_PER_DAY) => ({
    records: new RateLimiter(max.records, DAY_MS),
    uploads: new RateLimiter(max.uploads, DAY_MS),
    made: new RateLimiter(max.made, DAY_MS),
  });
  const [limits, limitsOfGuest] = [limitsOf(MAX_BYTES_PER_DAY), limitsOf(GUEST_MAX_BYTES_PER_DAY)];
  let looked = 0;
  let disk = { free: 0, size: 0 };

  function isDiskFull(spare = 0) {
    if (Date.now() - looked > LOOK_MS) {
      disk = look(files.root);
      looked = Date.now();
    }
    return disk.free + spare < Math.min(KEPT_FREE, disk.size / 5);
  }

  function takeFromDailyLimit(kind: Kind, _userId: string, bytes: number, asksOnly = false) {
    const isGuest = store.users.get(_userId)?.isAnonymous;
    const limit = (isGuest ? limitsOfGuest : limits)[kind];
    if (!(asksOnly ? limit.has(_userId, bytes) : limit.take(_userId, bytes)))
      throw isGuest ? enoughOfGuest() : enough();
  }

  store.database.onGrow = ({ letters }: DatabaseGrowthEvent) => {
    const _userId = clientId();
    // Work of the server itself isn't limited.
    if (!_userId) return;
    if (letters > SHORT && isDiskFull() && isDiskFull(store.database.spare)) throw diskFullError();
    takeFromDailyLimit('records', _userId, letters);
  };

  return {
    /** Counts the bytes of generated media for the user who started the work. */
    forMade(bytes: number) {
      const _userId = clientId();
      if (!_userId) return;
      if (isDiskFull()) throw diskFullError();
      takeFromDailyLimit('made', _userId, bytes);
    },

    /**
     * Called for the bytes of an upload as they arrive, because the announced size may be wrong. With `asksOnly`, it
     * only checks the limit.
     */
    forUpload(_userId: string, bytes: number, asksOnly?: boolean) {
      if (isDiskFull()) throw diskFullError();
      takeFromDailyLimit('uploads', _userId, bytes, asksOnly);
    },
  };
}

type Look = (folder: string) => { free: number; size: number };

function readDiskSpace(folder: string) {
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

export type StorageLimits = ReturnType<typeof createStorageLimits>;
