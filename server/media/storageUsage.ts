import { ApiError } from '../../kit/errors';
import type { Store } from '../collections';
import type { StoredFileUsage } from './types';

const MB = 1024 * 1024;
/** Storage for all files of a user, in bytes: a thousand songs, or the images of twenty thousand replies. */
const MAX_COUNT = 5120 * MB;
/** Storage for a user's uploaded images, in bytes: hundreds of photos from a phone. */
const MAX_PICTURES = 1024 * MB;
const SHARE_OF_LIMITS_FOR_GUESTS = 1 / 20;

export const isPicturePath = (path: string) => /\.(?:jpe?g|png|webp|gif|hei[cf]|avif)$/.test(path);

export function updateStorageUsage({ holdings }: Store, path: string, held: StoredFileUsage, sign: 1 | -1 = 1) {
  const { _userId, size = 0, isMade, isLoose } = held;
  if (!size || isLoose) return;
  const { bytes = 0, pictures = 0 } = holdings.get(_userId) ?? {};
  const now = {
    bytes: Math.max(0, bytes + sign * size),
    pictures: Math.max(0, pictures + (isMade || !isPicturePath(path) ? 0 : sign * size)),
  };
  if (!now.bytes) holdings.remove(_userId);
  else if (holdings.get(_userId)) holdings.change(_userId, now);
  else holdings.add({ _id: _userId, _userId, ...now });
}

/** Call it before the payment or the upload. */
export function requireAvailableStorage(store: Store, _userId: string, { bytes = 0, pictures = 0 } = {}) {
  const held = store.holdings.get(_userId);
  const part = store.users.get(_userId)?.isAnonymous ? SHARE_OF_LIMITS_FOR_GUESTS : 1;
  const isOver = (max: number, now = 0, more = 0) => now + more > max * part;
  if (isOver(MAX_PICTURES, held?.pictures, pictures)) throw full('images');
  if (isOver(MAX_COUNT, held?.bytes, bytes)) throw full('files');
}

const full = (what: string) =>
  new ApiError(413, `Your ${what} have used up your storage. Delete some of them, and try again in a minute.`);
