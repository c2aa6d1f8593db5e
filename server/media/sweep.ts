import { setImmediate as breathe } from 'node:timers/promises';
import type { Store } from '../collections';
import type { Files } from './files';

const OFTEN_MS = 60_000;
const SELDOM = 60;
/** A file that nobody has named by then never will be: it was uploaded for something that was given up. */
const FORGOTTEN_MS = 24 * 3600_000;

const PATH = /uploads\/[\w-]+\/[\w-]+\.\w+/g;
const pathsIn = (record: string) => (record.includes('uploads/') ? (record.match(PATH) ?? []) : []);

/**
 * Removes the files that no record names any more. Portraits, covers, replies and other people's chats share them, so
 * whoever deletes a picture only makes it a suspect; this looks whether anything still shows it.
 */
export function createSweep({ store, files }: { store: Store; files: Files }) {
  const { database } = store;
  const suspects = new Set<string>();
  /** What is named by records that are written while the others are read. */
  let named: Set<string> | undefined;
  let isClosed = false;
  let running: Promise<number> = Promise.resolve(0);
  let rounds = 0;

  const note = (paths: Set<string> | undefined, record: string) => {
    if (paths) for (const path of pathsIn(record)) paths.add(path);
  };
  database.onWrite = record => note(named, record);
  database.onRemove = record => note(suspects, record);

  async function work(evenForgotten: boolean) {
    const found = new Set([
      ...suspects,
      ...(evenForgotten ? (await files.olderThan(FORGOTTEN_MS)).flatMap(pathsIn) : []),
    ]);
    suspects.clear();
    if (!found.size) return 0;
    const seen = new Set<string>();
    named = seen;
    try {
      for (const records of database.inParts()) {
        for (const record of records) note(seen, record);
        await breathe();
        if (isClosed) return 0;
      }
      const left = [...found].filter(path => !seen.has(path));
      await Promise.all(left.map(files.remove));
      return left.length;
    } finally {
      named = undefined;
    }
  }

  const sweep = (evenForgotten = false) => {
    running = running.then(() => work(evenForgotten));
    return running;
  };
  const timer = setInterval(() => {
    rounds += 1;
    sweep(rounds % SELDOM === 1).catch(console.error);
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
