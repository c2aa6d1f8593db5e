import type { Store } from '../collections';

interface Work {
  _userId?: string;
  creatorUsername?: string;
}

/** The current name of a work's author. Undefined for deleted accounts, because another user may have that name now. */
export const findAuthorName = (store: Store, { _userId, creatorUsername }: Work) =>
  _userId ? store.users.get(_userId)?.username : creatorUsername;

/** The work with its author's current name, because another user may have the old one now. */
export const addAuthorName = <T extends Work>(store: Store, work: T): T => createAuthorNameAdder(store)(work);

export function createAuthorNameAdder(store: Store) {
  const names = new Map<string | undefined, string | undefined>();
  return <T extends Work>(work: T): T => {
    const { _userId } = work;
    if (_userId && !names.has(_userId)) names.set(_userId, findAuthorName(store, { _userId }));
    const creatorUsername = _userId ? names.get(_userId) : work.creatorUsername;
    return creatorUsername === work.creatorUsername ? work : { ...work, creatorUsername };
  };
}

interface Story extends Work {
  characterSnapshots?: Work[];
  personaSnapshots?: Work[];
}

export function addAuthorNamesToStoryAndCast<T extends Story>(store: Store, story: T): T {
  const sign = createAuthorNameAdder(store);
  const { characterSnapshots, personaSnapshots } = story;
  return {
    ...sign(story),
    ...(characterSnapshots && { characterSnapshots: characterSnapshots.map(sign) }),
    ...(personaSnapshots && { personaSnapshots: personaSnapshots.map(sign) }),
  };
}
