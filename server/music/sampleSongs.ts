import { mkdir, readdir, rename, rm, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { createWorkerPool } from '../../kit/workerPool';
import { songScores } from '../../world/songs/scores';

const FOLDER = 'songs/';
const END = '.mp3';

export const getSampleSongPath = (name: string) => FOLDER + name + END;

const RECORDING = join(__dirname, '..', '..', 'models', 'composer', 'studio', 'recording.ts');

/**
 * Name of the folder with the recorded songs. Change it when the songs should sound different: they are then recorded
 * again.
 */
const EDITION = '8f3855c45ad8';

/** Only the scores are part of the repository: a song is recorded when it is first played, and then stored. */
export function createSampleSongRecorder(root: string) {
  const studio = createWorkerPool<{ name: string }>(RECORDING);
  const folder = join(root, 'songs', EDITION);
  const begun = new Map<string, Promise<void>>();
  let isClosed = false;

  async function record(name: string) {
    const file = join(folder, name + END);
    if (await stat(file).catch(() => null)) return;
    const sound = await studio.ask<Uint8Array>({ name });
    await mkdir(folder, { recursive: true, mode: 0o700 });
    await writeFile(`${file}.part`, sound);
    await rename(`${file}.part`, file);
  }

  const ready = (name: string) => {
    const known = begun.get(name) ?? record(name);
    begun.set(name, known);
    // After an error, the next request tries again.
    known.catch(() => begun.delete(name));
    return known;
  };

  return {
    /** Path of the recorded song; null if the media path isn't a song. Old records still use the extension `webm`. */
    find: async (path: string) => {
      const name = path.startsWith(FOLDER) ? path.slice(FOLDER.length).replace(/\.(mp3|webm)$/, '') : '';
      if (!Object.hasOwn(songScores, name)) return null;
      await ready(name);
      return { folder, name: name + END };
    },

    /** Records all missing songs in the background, so that a request waits for at most one other song. */
    practise: async () => {
      await pause(3000, undefined, { ref: false });
      const older = await readdir(join(root, 'songs')).catch(() => []);
      for (const one of older.filter(one => !folder.endsWith(one)))
        await rm(join(root, 'songs', one), { recursive: true, force: true });
      try {
        for (const name of Object.keys(songScores)) if (!isClosed) await ready(name);
      } catch (error) {
        if (!isClosed) throw error;
      }
    },

    close: () => {
      isClosed = true;
      return studio.close();
    },
  };
}

export type SampleSongRecorder = ReturnType<typeof createSampleSongRecorder>;
