/*
 * Gives access to stored documents by path and tells listeners when one changes. Writes and
 * removals go to the store first; then an event named after the path is handed to the database's
 * `afterwards`, and `watch` listens for that event. The store methods check no rights, so callers
 * ask `mayRead` or `mayWrite` first.
 */
import { EventEmitter } from 'node:events';
import { table } from '../../kit/table';
import type { Store } from '../collections';

/** Write permission by the first part of the path; the second part is the owner's uid. */
const rights: Record<string, { ownerWrites: boolean }> = table({
  notifications: { ownerWrites: false },
  settings: { ownerWrites: true },
});

/**
 * With uid `u1`, `settings/u1` has rights, but `settings/u2`, `settings/u1/more` and an unknown
 * family have none. `Object.hasOwn` keeps inherited names such as `constructor` from counting as a
 * family.
 */
function rightsTo(path: string, uid: string | null) {
  const [family, owner, ...more] = path.split('/');
  return uid !== null && owner === uid && !more.length && Object.hasOwn(rights, family!) ? rights[family!] : undefined;
}

export function createLiveDocumentStore(store: Store) {
  // Each watcher adds a listener, so Node's warning about many listeners for one event is turned
  // off.
  const changes = new EventEmitter().setMaxListeners(0);
  const tell = (path: string) => store.database.afterwards(() => changes.emit(path));

  return {
    get: (path: string) => store.documents.get(path),

    set: (path: string, data: Record<string, unknown>) => {
      const changed = store.documents.get(path)
        ? store.documents.change(path, { data })
        : store.documents.add({ _id: path, uid: path.split('/')[1]!, data });
      tell(path);
      return changed;
    },

    remove: (path: string) => {
      if (store.documents.remove(path)) tell(path);
    },

    watch: (path: string, listener: () => void) => {
      changes.on(path, listener);
      return () => changes.off(path, listener);
    },

    mayRead: (path: string, uid: string | null) => rightsTo(path, uid) !== undefined,
    mayWrite: (path: string, uid: string | null) => Boolean(rightsTo(path, uid)?.ownerWrites),
  };
}

export type Documents = ReturnType<typeof createLiveDocumentStore>;
