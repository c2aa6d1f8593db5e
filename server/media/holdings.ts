import { ApiError } from '../../kit/errors';
import { isWithin } from '../../kit/within';
import type { Store } from '../collections';
import type { Held } from './types';

const MB = 1024 * 1024;
/** A thousand songs, or the pictures of twenty thousand replies. */
const MOST = 5120 * MB;
/** Hundreds of photographs as phones take them. */
const MOST_PICTURES = 1024 * MB;
/** Guests bring a few, and have some made. */
const PART_OF_GUEST = 1 / 20;

export const isPicture = (path: string) => /\.(?:jpe?g|png|webp|gif|hei[cf]|avif)$/.test(path);

/** What all newcomers have here together: anybody can be a thousand of them, and come back every day. */
export const OF_NEWCOMERS = 'newcomers';
const NEW_MS = 30 * 24 * 3600_000;

export const isNewcomer = ({ users }: Store, _userId: string) => {
  const { isAnonymous, createdAt } = users.get(_userId) ?? {};
  return isAnonymous || isWithin(NEW_MS, createdAt);
};

/** Notes that a file lies here, or in another size than before, or with `sign` -1 that it is gone. */
export function noteHeld({ holdings }: Store, path: string, held: Held, sign: 1 | -1 = 1) {
  const { _userId, size = 0, isMade, isEarly, isLoose } = held;
  if (!size) return;
  for (const of of [...(isLoose ? [] : [_userId]), ...(isEarly ? [OF_NEWCOMERS] : [])]) {
    const { bytes = 0, pictures = 0, most } = holdings.get(of) ?? {};
    const now = {
      bytes: Math.max(0, bytes + sign * size),
      pictures: Math.max(0, pictures + (isMade || !isPicture(path) ? 0 : sign * size)),
    };
    if (!now.bytes && most === undefined) holdings.remove(of);
    else if (holdings.get(of)) holdings.change(of, now);
    else holdings.add({ _id: of, _userId: of, ...now });
  }
}

/** Refuses what somebody has no room for among their files: before it is paid or sent, since they may delete some first. */
export function requireShelf(store: Store, _userId: string, { bytes = 0, pictures = 0 } = {}) {
  const held = store.holdings.get(_userId);
  const part = store.users.get(_userId)?.isAnonymous ? PART_OF_GUEST : 1;
  const isOver = (most: number, now = 0, more = 0) => now + more > most * part;
  if (isOver(MOST_PICTURES, held?.pictures, pictures)) throw full('pictures');
  if (isOver(MOST, held?.bytes, bytes)) throw full('files');
  const together = store.holdings.get(OF_NEWCOMERS);
  if (together?.most !== undefined && together.bytes + bytes > together.most && isNewcomer(store, _userId))
    throw fullOfNewcomers();
}

const fullOfNewcomers = () =>
  new ApiError(507, 'Newcomers have filled the room that is kept for their files. Please try again tomorrow.');

const full = (what: string) =>
  new ApiError(413, `Your ${what} take up all the room that one person has here. Delete some, and go on in a minute.`);
