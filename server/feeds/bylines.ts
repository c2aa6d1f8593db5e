import type { Store } from '../collections';

/** Who made a work, by the name they have now. Whoever has left is named nowhere: their name may be somebody else's. */
export const authorOf = (store: Store, { _userId, creatorUsername }: { _userId?: string; creatorUsername?: string }) =>
  _userId ? store.users.get(_userId)?.username : creatorUsername;

/** The work with that name: somebody else may have the old one by now. */
export const signed = <T extends { _userId?: string; creatorUsername?: string }>(store: Store, work: T): T => {
  const creatorUsername = authorOf(store, work);
  return creatorUsername === work.creatorUsername ? work : { ...work, creatorUsername };
};
