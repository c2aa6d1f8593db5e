import { createWriteStream, renameSync } from 'node:fs';
import { mkdir, readdir, rename, rm, stat, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, extname, join, relative, resolve, sep } from 'node:path';
import { type Readable, Transform } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { newId } from '../../kit/collection';
import { ApiError, badRequest } from '../../kit/errors';
import type { Source } from '../../kit/mediaFiles';
import { mediaRef, pathOfRef } from '../../kit/mediaRef';
import { clientId } from '../../kit/requestContext';
import type { Store } from '../collections';
import { isPicture, noteHeld, requireShelf } from './holdings';
import { keepModest } from './modest';

/** Pictures, sounds and videos of the sample world, committed with the server. */
const WORLD_FOLDER = resolve(__dirname, '..', '..', 'world', 'media');
const UPLOADS = 'uploads/';
/** What goes by itself, or with the story that it was made for: nobody is asked to delete any of it. */
const UNCOUNTED = ['drafts', 'narrations', 'stage'];
/** How long an address takes an upload. */
export const UPLOAD_SECONDS = 15 * 60;

export const tooLarge = () => new ApiError(413, 'This file is too large.');

/** The files behind media addresses: the world's own, and below `uploads/` what people and the server added. */
export function createFiles(
  dataDir: string | null,
  store: Store,
  /** Told how large something is that was made here: it may refuse to keep it. */
  requireRoom: (bytes: number) => void = () => {},
) {
  const root = resolve(dataDir ?? join(tmpdir(), `veskara-${newId()}`));

  /** Where a media path lies on disk; null for a path that leads out of its folder. */
  const locate = (path: string) => {
    const uploaded = path.startsWith(UPLOADS);
    const folder = uploaded ? join(root, UPLOADS) : WORLD_FOLDER;
    const name = uploaded ? path.slice(UPLOADS.length) : path;
    const file = resolve(folder, name);
    return file.startsWith(resolve(folder) + sep) && !path.includes('\0') ? { folder, name, file } : null;
  };

  const prepare = async (path: string) => {
    const file = locate(path)!.file;
    await mkdir(dirname(file), { recursive: true, mode: 0o700 });
    return { file, part: `${file}.${newId()}.part` };
  };

  const exists = async (path: string) => {
    const found = locate(path);
    return found !== null && (await stat(found.file).catch(() => null))?.isFile() === true;
  };
  const checkOpen = (path: string) => {
    if (store.uploads.get(path)?.isUsed !== false)
      throw new ApiError(403, 'This upload address is not valid any more.');
  };
  const newPath = (kind: string, extension: string) => `${UPLOADS}${kind}/${newId()}.${extension}`;

  /** The references of several uploads, which are all there and this person's, or none is taken. */
  async function claim({ _id: _userId }: { _id: string }, tempPaths: readonly string[]) {
    const areThere = await Promise.all(tempPaths.map(exists));
    return store.together(() =>
      tempPaths.map((path, i) => {
        const upload = areThere[i] && store.uploads.get(path);
        if (!upload || upload.isMade || upload._userId !== _userId) throw badRequest('The uploaded file is missing.');
        if (!upload.isUsed) store.uploads.change(path, { isUsed: true });
        return mediaRef(path);
      }),
    );
  }

  return {
    /** Below it lies everything that this server adds. */
    root,
    locate,
    exists,

    /** The file that a record names, if it is one of ours and still there. */
    sourceOf: async (ref = ''): Promise<Source | null> => {
      const path = pathOfRef(ref);
      return path && (await exists(path)) ? { path, file: locate(path)!.file } : null;
    },

    /** The path of a file that somebody is about to send; for everybody else there is none. */
    expect: ({ _id: _userId }: { _id: string }, kind: string, extension: string) =>
      store.uploads.add({ _id: newPath(kind, extension), _userId, isUsed: false })._id,

    claim,

    /** The reference for a record's `url` of a file that this person has uploaded under this temporary path. */
    claimOne: async (user: { _id: string }, tempPath: string) => (await claim(user, [tempPath]))[0]!,

    /** Keeps something the server made, whole or in pieces; answers the reference for a record's `url`. */
    save: async (
      kind: string,
      extension: string,
      data: Uint8Array | Iterable<Uint8Array> | AsyncIterable<Uint8Array>,
    ) => {
      const path = newPath(kind, extension);
      const { file, part } = await prepare(path);
      await writeFile(part, data);
      const { size } = await stat(part);
      try {
        requireRoom(size);
      } catch (error) {
        await rm(part, { force: true });
        throw error;
      }
      await rename(part, file);
      const _userId = clientId();
      if (!UNCOUNTED.includes(kind) && store.users.get(_userId)) {
        const made = { _userId, size, isMade: true };
        store.together(() => {
          store.uploads.add({ _id: path, isUsed: true, ...made });
          noteHeld(store, path, made);
        });
      }
      return mediaRef(path);
    },

    /** Takes in an upload; one that is too large or breaks off leaves nothing behind. */
    receive: async (
      path: string,
      body: Readable,
      maxBytes: number,
      requireRoom: (bytes: number) => void = () => {},
    ) => {
      checkOpen(path);
      const { file, part } = await prepare(path);
      let size = 0;
      const measure = new Transform({
        transform(chunk: Buffer, _encoding, done) {
          size += chunk.length;
          if (size > maxBytes) return done(tooLarge());
          try {
            requireRoom(chunk.length);
            done(null, chunk);
          } catch (error) {
            done(error as Error);
          }
        },
      });
      try {
        await pipeline(body, measure, createWriteStream(part, { mode: 0o600 }));
        // Before anybody can open it: an address of this server's can stand in any text.
        await keepModest(part, extname(path));
        const { size: kept } = await stat(part);
        // In one step, or the file could be used in between.
        store.together(() => {
          checkOpen(path);
          const before = store.uploads.need(path);
          noteHeld(store, path, before, -1);
          requireShelf(store, before._userId, { bytes: kept, pictures: isPicture(path) ? kept : 0 });
          noteHeld(store, path, store.uploads.change(path, { size: kept }));
          renameSync(part, file);
        });
      } catch (error) {
        await rm(part, { force: true });
        throw error;
      }
    },

    /** Files that were added here, and not lately. */
    olderThan: async (age: number, folder = '') => {
      const entries = await readdir(join(root, UPLOADS, folder), { recursive: true, withFileTypes: true }).catch(
        () => [],
      );
      const old: string[] = [];
      for (const entry of entries) {
        const file = join(entry.parentPath, entry.name);
        const { mtimeMs = Date.now() } = (entry.isFile() && (await stat(file).catch(() => null))) || {};
        if (Date.now() - mtimeMs > age) old.push(relative(root, file).split(sep).join('/'));
      }
      return old;
    },

    remove: async (path: string) => {
      if (!path.startsWith(UPLOADS)) return;
      store.together(() => {
        const held = store.uploads.get(path);
        if (held) noteHeld(store, path, held, -1);
        store.uploads.remove(path);
      });
      await rm(locate(path)?.file ?? '', { force: true });
    },

    /** In-memory servers leave no files behind either. */
    close: async () => {
      if (!dataDir) await rm(root, { recursive: true, force: true });
    },
  };
}

export type Files = ReturnType<typeof createFiles>;
