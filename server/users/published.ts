import { badRequest } from '../../kit/errors';
import { isWithinLastMs } from '../../kit/within';
import type { Store } from '../collections';
import type { PublishedWork } from '../feeds/visibility';
import { containsApplicationName, isOfficialLookingTitle } from './confusableNames';

/** Works above the limit for public lists can still be found on the user's page and by their links. */
const PUBLISHING_LIMITS = {
  tracks: { most: 1000, listed: 200, called: 'songs' },
  playlists: { most: 500, listed: 50, called: 'playlists' },
  voices: { most: 100, listed: 50, called: 'voices' },
};
type Kind = keyof typeof PUBLISHING_LIMITS;
/** Call it in the same transaction as the change. */
export function requirePublishingLimit(store: Store, { _id: _userId }: { _id: string }, kind: Kind, more = 1) {
  const { called, most: max } = PUBLISHING_LIMITS[kind];
  const published = store[kind].count({ _userId, visibility: 'public' });
  if (published + more > max) throw badRequest(`You can publish at most ${max} ${called}.`);
}

/** Rejects titles that look official, because these works are published without a review. */
export function requireUnofficialTitles(titles: (string | undefined)[], description?: string) {
  if ([...titles, description].some(text => text && containsApplicationName(text)))
    throw badRequest('Titles and descriptions can’t contain the name of this application.');
  const borrowed = titles.find(title => title && isOfficialLookingTitle(title));
  if (borrowed) throw badRequest(`Please choose another title than “${borrowed}”, because it looks official.`);
}

/** Works aren't reviewed, so new accounts must wait before their works can appear on home pages. */
const MIN_ACCOUNT_AGE_MS = 7 * 24 * 3600_000;

export const canAppearOnHomePage = (
  { overview }: Pick<Store, 'overview'>,
  { _userId }: PublishedWork,
  reader?: { _id: string } | null,
) => _userId === reader?._id || !isWithinLastMs(MIN_ACCOUNT_AGE_MS, overview.user(_userId ?? '')?.welcomedAt);

export function newestWorkOfEachUser<T extends PublishedWork>(kind: Kind, works: readonly T[]): T[] {
  const counts = new Map<string | null | undefined, number>();
  const isNew = ({ _userId }: T) => {
    const count = (counts.get(_userId) ?? 0) + 1;
    counts.set(_userId, count);
    return count <= PUBLISHING_LIMITS[kind].listed;
  };
  return works.toReversed().filter(isNew).reverse();
}

const MAX_WORKS_IN_A_ROW = 4;

/**
 * Keeps the order, but moves further works of an author behind the first few of all others, so that one author can't
 * fill a list. The reader's own works stay at their position.
 */
export function interleaveAuthors<T extends PublishedWork>(works: readonly T[], reader?: { _id: string } | null): T[] {
  const counts = new Map<string, number>();
  const turns = works.map(work => {
    const { _userId } = work;
    if (!_userId || _userId === reader?._id) return { work, turn: 0 };
    const count = counts.get(_userId) ?? 0;
    counts.set(_userId, count + 1);
    return { work, turn: Math.floor(count / MAX_WORKS_IN_A_ROW) };
  });
  return turns.sort((a, b) => a.turn - b.turn).map(({ work }) => work);
}

/** Adds the published works of a guest who has registered to the public lists. */
export function relistPublishedWorks(store: Store, _userId: string) {
  const which = { _userId, visibility: 'public' } as const;
  for (const { _id } of store.tracks.where(which)) store.tracks.change(_id, {});
  for (const { _id } of store.playlists.where(which)) store.playlists.change(_id, {});
  for (const { _id } of store.voices.where(which)) store.voices.change(_id, {});
}
