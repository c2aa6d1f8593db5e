import { statfs } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import type { Store } from '../collections';
import { type Allowance, createAllowance } from '../kit/allowance';
import { asker, lineOfAsker } from '../kit/asker';
import { ApiError } from '../kit/errors';

const MB = 1024 * 1024;
const DAY_MS = 24 * 3600_000;

/** More than the busiest player adds in a day: fifty branches of a story with 10,000 messages, which each get their own. */
const MOST_LETTERS = 1024 * MB;
const MOST_BYTES = 10 * 1024 * MB;
/** Anybody can be a thousand guests: those of one place may add together what so many people may. */
const MOST_GUESTS = 4;
/** No upload takes this much of the disk: people's stories are still written there. */
const KEPT_FREE = 1024 * MB;

const LOOK_MS = 200;

const enough = () => new ApiError(429, 'That is as much as one person can add in a day. Please go on tomorrow.');

const takes = (allow: Allowance, who: string, line: string, amount: number) =>
  allow(who, amount) && (line === who || allow(`guests ${line}`, amount / MOST_GUESTS));

/** What a person may add to the records and the files in a day, and whether the disk has room for it. */
export function createRoom({ store, files }: { store: Store; files: { root: string } }) {
  const letters = createAllowance(MOST_LETTERS, DAY_MS);
  const bytes = createAllowance(MOST_BYTES, DAY_MS);
  /** Until when the disk is known to have room, in milliseconds. */
  let looked = 0;
  async function requireDisk() {
    if (Date.now() - looked < LOOK_MS) return;
    const { bavail, bsize } = await statfs(files.root).catch(() => statfs(tmpdir()));
    if (bavail * bsize < KEPT_FREE) throw new ApiError(507, 'This server has no room left for files.');
    looked = Date.now();
  }

  store.database.onGrow = growth => {
    // Nobody asks for what the server does by itself.
    const who = asker();
    if (who && !takes(letters, who, lineOfAsker(), growth)) throw enough();
  };

  return {
    /**
     * Whether there is room for more bytes of a file: on the disk, and in what this person may add today. It is asked as
     * they arrive, since people may announce more than they ever send.
     */
    async forBytes(who: string, count: number, line = who) {
      await requireDisk();
      if (!takes(bytes, who, line, count)) throw enough();
    },
  };
}

export type Room = ReturnType<typeof createRoom>;
