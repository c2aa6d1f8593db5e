import { pathOfRef } from '../../kit/mediaRef';
import { yieldToOthers } from '../../kit/yieldToOthers';
import type { Store } from '../collections';
import type { Files } from './files';

const OFTEN_MS = 60_000;
const SELDOM = 60;
/** A file that nobody has named by then never will be. */
const FORGOTTEN_MS = 24 * 3600_000;
/** An upload becomes something as soon as it is there: after this long whoever sent it has given that up. */
const GIVEN_UP_MS = 30 * 60_000;
const NOW_AND_THEN = 10;
/** What shows how a picture comes along is looked at no longer than it takes. */
const DRAFT_MS = 15 * 60_000;

/** The members in which records name what they show: a path that somebody has typed elsewhere keeps no file. */
const SHOWS = /(url|cover|image|thumbnail)s?$/i;
/** What people wish for and how they have set things: there may be anything in them, under any name. */
const WISHES = ['genInput', 'settings', 'defaultChatSettings'];
/**
 * What something was made from. That keeps a file for whoever has sent it, or had it in their gallery (then it stands there
 * with its id): nobody keeps somebody else's from being deleted.
 */
const SOURCES = ['inputSnapshot', 'referenceImages'];
/** What tells of people and their pictures, and shows them only for as long as they are there. */
const TALES = ['documents', 'notifications'];

/** The uploaded files that a record shows, and of those that it was made from whatever is its owner's. */
function filesIn(record: string, isSentBy: (path: string, userId?: string) => boolean): string[] {
  if (!record.includes('uploads/')) return [];
  const found: string[] = [];
  const whole = JSON.parse(record);
  const read = (value: unknown, name: string, isForeign = false) => {
    if (typeof value === 'string') {
      const path = SHOWS.test(name) && pathOfRef(value);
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
 * Removes the files that no record names any more. Portraits, covers, replies and other people's chats share them, so
 * whoever deletes or replaces a picture only makes it a suspect; this looks whether anything still shows it.
 */
export function createSweep({ store, files }: { store: Store; files: Files }) {
  const { database } = store;
  const suspects = new Set<string>();
  /** Those that are looked for, and that no record names so far: also none that is written while the others are read. */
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

  /** Files that nothing was made of. Of those that never came there is only a record. */
  async function uploadsGivenUp() {
    const before = new Date(Date.now() - GIVEN_UP_MS).toISOString();
    const [came, missing]: [string[], string[]] = [[], []];
    for await (const { _id, createdAt = '' } of store.uploads.gently({ isUsed: false }))
      if (createdAt < before) ((await files.exists(_id)) ? came : missing).push(_id);
    await store.oneByOne(missing, id => store.uploads.remove(id));
    return came;
  }

  async function work(what: { givenUp?: boolean; forgotten?: boolean }) {
    const givenUp = new Set(what.givenUp ? await uploadsGivenUp() : []);
    if (what.forgotten) await store.branches.tidy();
    const drafts = what.givenUp ? await files.olderThan(DRAFT_MS, 'drafts') : [];
    const forgotten = what.forgotten ? await files.olderThan(FORGOTTEN_MS) : [];
    const found = new Set([...suspects, ...givenUp, ...drafts, ...forgotten]);
    suspects.clear();
    if (!found.size) return 0;
    unnamed = found;
    try {
      for (const records of database.inParts(TALES, 'uploads/')) {
        for (const record of records) clear(record);
        await yieldToOthers();
        if (isClosed || !found.size) return 0;
      }
      // Somebody may have come back for it meanwhile.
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
