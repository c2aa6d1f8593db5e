import { badRequest } from '../../kit/errors';
import { isWithin } from '../../kit/within';
import type { Store } from '../collections';
import type { PublishedWork } from '../feeds/visibility';
import { namesTheHouse, speaksForTheHouse } from './looks';

/**
 * What people make public without a review: how much of it one person may, and how much of that stands in the lists that
 * everybody sees. Both are more than people make by hand, and the rest is found on their own page, and by its link.
 */
const KINDS = {
  tracks: { most: 1000, listed: 200, called: 'songs' },
  playlists: { most: 500, listed: 50, called: 'playlists' },
  voices: { most: 100, listed: 50, called: 'voices' },
};
type Kind = keyof typeof KINDS;
/** Refuses what would be too much of a kind. Ask it in one step with publishing. */
export function requireRoom(store: Store, { _id: _userId }: { _id: string }, kind: Kind, more = 1) {
  const { called, most: max } = KINDS[kind];
  const published = store[kind].count({ _userId, visibility: 'public' });
  if (published + more > max) throw badRequest(`One person can publish up to ${max} ${called}.`);
}

/** Nobody has looked at what they are called: none may speak for the house. */
export function requireOwnName(titles: (string | undefined)[], description?: string) {
  if ([...titles, description].some(text => text && namesTheHouse(text)))
    throw badRequest('Please publish it without the name of this place: it would look like ours.');
  const borrowed = titles.find(title => title && speaksForTheHouse(title));
  if (borrowed)
    throw badRequest(`Please publish “${borrowed}” under another title: it sounds like the people who run this place.`);
}

/** Nobody looks at it before: somebody could join to be the first that all others see. */
const NEW_MS = 7 * 24 * 3600_000;

/** Whether the first page of all may show it: whose maker has been here for a week, or reads it themselves. */
export const isOnFront = (
  { overview }: Pick<Store, 'overview'>,
  { _userId }: PublishedWork,
  reader?: { _id: string } | null,
) => _userId === reader?._id || !isWithin(NEW_MS, overview.user(_userId ?? '')?.welcomedAt);

/** Leaves the newest of each person, in the order in which they came. */
export function newestOfEach<T extends PublishedWork>(kind: Kind, works: readonly T[]): T[] {
  const counts = new Map<string | null | undefined, number>();
  const isNew = ({ _userId }: T) => {
    const count = (counts.get(_userId) ?? 0) + 1;
    counts.set(_userId, count);
    return count <= KINDS[kind].listed;
  };
  return works.toReversed().filter(isNew).reverse();
}

/** So many of one person come before somebody else's. */
const AT_ONCE = 4;

/**
 * Keeps the order, but for what is more than a few of one person: that comes after a few of each. Whoever publishes fifty
 * things in a minute is not all that is new. The reader's own stay where they are.
 */
export function interleaveAuthors<T extends PublishedWork>(works: readonly T[], reader?: { _id: string } | null): T[] {
  const counts = new Map<string, number>();
  const turns = works.map(work => {
    const { _userId } = work;
    if (!_userId || _userId === reader?._id) return { work, turn: 0 };
    const count = counts.get(_userId) ?? 0;
    counts.set(_userId, count + 1);
    return { work, turn: Math.floor(count / AT_ONCE) };
  });
  return turns.sort((a, b) => a.turn - b.turn).map(({ work }) => work);
}

/** A guest who has signed up is no guest any more: what they had published comes into the lists. */
export function listAnew(store: Store, _userId: string) {
  const which = { _userId, visibility: 'public' } as const;
  for (const { _id } of store.tracks.where(which)) store.tracks.change(_id, {});
  for (const { _id } of store.playlists.where(which)) store.playlists.change(_id, {});
  for (const { _id } of store.voices.where(which)) store.voices.change(_id, {});
}
