import { getPathOfMediaRef } from '../../kit/mediaRef';
import { yieldToOtherTasks } from '../../kit/yieldToOtherTasks';
import type { Store } from '../collections';
import type { MediaFileStorage } from './files';

const OFTEN_MS = 60_000;
const SELDOM = 60;
const UNREFERENCED_FILES_KEPT_MS = 24 * 3600_000;
const UNUSED_UPLOADS_KEPT_MS = 30 * 60_000;
const NOW_AND_THEN = 10;
const PREVIEWS_KEPT_MS = 15 * 60_000;

/** Names of fields that refer to visible files. Paths that users typed into other fields don't keep a file. */
const SHOWS = /(url|cover|image|thumbnail)s?$/i;
/** User input that can contain anything, so references in it don't count. */
const WISHES = ['genInput', 'settings', 'defaultChatSettings'];
/**
 * Input files of generated media. They are kept only if they belong to the record's owner, so that users can't prevent
 * others' files from being deleted.
 */
const SOURCES = ['inputSnapshot', 'referenceImages'];
/** Records that show users' images only as long as these exist; they don't keep a file. */
const TALES = ['documents', 'notifications'];

/** The uploaded files that a record shows, and those of its input files that belong to its owner. */
function filesIn(record: string, isSentBy: (path: string, userId?: string) => boolean): string[] {
  if (!record.includes('uploads/')) return [];
  const found: string[] = [];
  const whole = JSON.parse(record);
  const read = (value: unknown, name: string, isForeign = false) => {
    if (typeof value === 'string') {
      const path = SHOWS.test(name) && getPathOfMediaRef(value);
      if (path && (!isForeign || isSentBy(path, whole._userId))) found.push(path);
    } else if (Array.isArray(value)) for (const one of value) read(one, name, isForeign);
    else if (typeof value === 'object' && value) {
      const isOwn = 'mediaId' in value;
      for (const [key, one] of Object.entries(value))
        if (!WISHES.includes(key)) read(one, key, (isForeign && !isOwn) || SOURCES.includes(key));
    }
  };
  read(whole, '');
  return found;
}

const NAMED = /media:\/\/(uploads\/[^"?\\]+)/g;
const namedIn = (record: string) => new Set([...record.matchAll(NAMED)].map(([, path]) => path!));

/**
 * Deletes files that no record refers to. Portraits, covers, replies and chats can share a file, so deleting a record
 * only marks its files as candidates, and this checks whether another record still uses them.
 */
export function createUnusedFileCleaner({ store, files }: { store: Store; files: MediaFileStorage }) {
  const { database } = store;
  const suspects = new Set<string>();
  /**
   * Candidates without a reference so far. Records that are written during the search also remove files from this set.
   */
  let unnamed: Set<string> | undefined;
  let isClosed = false;
  let running: Promise<number> = Promise.resolve(0);
  let rounds = 0;

  const clear = (record: string) => {
    const isSentBy = (path: string, userId?: string) => {
      const file = userId === undefined ? undefined : store.uploads.get(path);
      return file !== undefined && !file.isMade && file._userId === userId;
    };
    if (unnamed?.size) for (const path of filesIn(record, isSentBy)) unnamed.delete(path);
  };
  database.onWrite = clear;
  database.onRemove = record => {
    for (const path of filesIn(record, () => true)) suspects.add(path);
  };
  database.onChange = (before, after) => {
    if (!before.includes('uploads/')) return;
    const still = namedIn(after);
    for (const path of namedIn(before)) if (!still.has(path)) suspects.add(path);
  };

  async function findUnusedUploads() {
    const before = new Date(Date.now() - UNUSED_UPLOADS_KEPT_MS).toISOString();
    const [came, missing]: [string[], string[]] = [[], []];
    for await (const { _id, createdAt = '' } of store.uploads.gently({ isUsed: false }))
      if (createdAt < before) ((await files.exists(_id)) ? came : missing).push(_id);
    await store.oneByOne(missing, id => store.uploads.remove(id));
    return came;
  }

  async function work(what: { givenUp?: boolean; forgotten?: boolean }) {
    const givenUp = new Set(what.givenUp ? await findUnusedUploads() : []);
    if (what.forgotten) await store.branches.tidy();
    const drafts = what.givenUp ? await files.olderThan(PREVIEWS_KEPT_MS, 'drafts') : [];
    const forgotten = what.forgotten ? await files.olderThan(UNREFERENCED_FILES_KEPT_MS) : [];
    const found = new Set([...suspects, ...givenUp, ...drafts, ...forgotten]);
    suspects.clear();
    if (!found.size) return 0;
    unnamed = found;
    try {
      for (const records of database.inParts(TALES, 'uploads/')) {
        for (const record of records) clear(record);
        await yieldToOtherTasks();
        if (isClosed || !found.size) return 0;
      }
      // The user may have used the upload in the meantime.
      for (const path of givenUp) if (store.uploads.get(path)?.isUsed) found.delete(path);
      await Promise.all([...found].map(files.remove));
      return found.size;
    } finally {
      unnamed = undefined;
    }
  }

  const sweep = (what: Parameters<typeof work>[0] = { givenUp: true, forgotten: true }) => {
    running = running.catch(() => 0).then(() => work(what));
    return running;
  };
  const timer = setInterval(() => {
    rounds += 1;
    sweep({ givenUp: rounds % NOW_AND_THEN === 1, forgotten: rounds % SELDOM === 1 }).catch(console.error);
  }, OFTEN_MS).unref();

  return {
    sweep,
    close: async () => {
      isClosed = true;
      clearInterval(timer);
      await running.catch(() => {});
    },
  };
}
