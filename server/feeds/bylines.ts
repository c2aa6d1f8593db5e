import type { Store } from '../collections';

interface Work {
  _userId?: string;
  creatorUsername?: string;
}

/** Who made a work, by the name they have now. Whoever has left is named nowhere: their name may be somebody else's. */
export const authorOf = (store: Store, { _userId, creatorUsername }: Work) =>
  _userId ? store.users.get(_userId)?.username : creatorUsername;

/** The work with that name: somebody else may have the old one by now. */
export const signed = <T extends Work>(store: Store, work: T): T => signerOf(store)(work);

/** The same for many at one moment: most of a cast are by the same author, who is looked up once. */
export function signerOf(store: Store) {
  const names = new Map<string | undefined, string | undefined>();
  return <T extends Work>(work: T): T => {
    const { _userId } = work;
    if (_userId && !names.has(_userId)) names.set(_userId, authorOf(store, { _userId }));
    const creatorUsername = _userId ? names.get(_userId) : work.creatorUsername;
    return creatorUsername === work.creatorUsername ? work : { ...work, creatorUsername };
  };
}

interface Story extends Work {
  characterSnapshots?: Work[];
  personaSnapshots?: Work[];
}

/** The same for a story and everybody in it: their authors may be others. */
export function signedWhole<T extends Story>(store: Store, story: T): T {
  const sign = signerOf(store);
  const { characterSnapshots, personaSnapshots } = story;
  return {
    ...sign(story),
    ...(characterSnapshots && { characterSnapshots: characterSnapshots.map(sign) }),
    ...(personaSnapshots && { personaSnapshots: personaSnapshots.map(sign) }),
  };
}
