/*
 * Keeps media files on disk together with their records in `store.uploads`, where the path is the
 * key. A user's upload takes three steps: `expect` registers a path, `receive` streams the body to
 * it, and `claim` marks it as used and returns the reference to store; after that, the path takes
 * no more data. `save` does everything in one call for files made by the server. Both ways write
 * to a temporary `.part` file and rename it after the checks. Paths without the prefix `uploads/`
 * lead to `WORLD_FOLDER`.
 */
import { createWriteStream, renameSync } from 'node:fs';
import { mkdir, readdir, rename, rm, stat, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, extname, join, relative, resolve, sep } from 'node:path';
import { type Readable, Transform } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { newId } from '../../kit/collection';
import { ApiError, badRequest } from '../../kit/errors';
import type { MediaSourceFile } from '../../kit/mediaFiles';
import { createMediaRef, getPathOfMediaRef } from '../../kit/mediaRef';
import { clientId } from '../../kit/requestContext';
import type { Store } from '../collections';
import { isPicturePath, requireAvailableStorage, updateStorageUsage } from './storageUsage';
import { limitMediaPixelSize } from './uploadLimits';

const WORLD_FOLDER = resolve(__dirname, '..', '..', 'world', 'media');
const UPLOADS = 'uploads/';
/**
 * Folders that don't count towards users' storage, because their files are deleted automatically or with their story.
 */
const UNCOUNTED = ['drafts', 'narrations', 'stage'];
export const UPLOAD_URL_LIFETIME_SECONDS = 15 * 60;

export const fileTooLargeError = () => new ApiError(413, 'This file is too large.');

export function createMediaFileStorage(
  dataDir: string | null,
  store: Store,
  requireRoom: (bytes: number) => void = () => {},
) {
  // Without a data folder, files go to a new temporary folder, which `close` deletes again.
  const root = resolve(dataDir ?? join(tmpdir(), `veskara-${newId()}`));

  /** The path on disk; null if the path would lead outside the media folder. */
  const locate = (path: string) => {
    const uploaded = path.startsWith(UPLOADS);
    const folder = uploaded ? join(root, UPLOADS) : WORLD_FOLDER;
    const name = uploaded ? path.slice(UPLOADS.length) : path;
    const file = resolve(folder, name);
    // `resolve` has already worked out any `..`, so the start can be compared: `uploads/../keys`
    // becomes `keys` directly in the root and gives null. The separator at the end keeps out
    // neighbours such as `uploads2`.
    return file.startsWith(resolve(folder) + sep) && !path.includes('\0') ? { folder, name, file } : null;
  };

  // The temporary file lies in the folder of the final one, so that renaming replaces the file in
  // one step. Its own id keeps two transfers to the same path apart. The path must be one that
  // `locate` accepts, because null throws here.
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
    // An unknown path gives undefined, which is not false either, so it is rejected like a used
    // one.
    if (store.uploads.get(path)?.isUsed !== false) throw new ApiError(403, 'This upload link is no longer valid.');
  };
  const newPath = (kind: string, extension: string) => `${UPLOADS}${kind}/${newId()}.${extension}`;

  /** Marks uploads as used. Rejects the call if one is missing or belongs to another user. */
  async function claim({ _id: _userId }: { _id: string }, tempPaths: readonly string[]) {
    const areThere = await Promise.all(tempPaths.map(exists));
    return store.together(() =>
      tempPaths.map((path, i) => {
        const upload = areThere[i] && store.uploads.get(path);
        if (!upload || upload.isMade || upload._userId !== _userId) throw badRequest('The uploaded file is missing.');
        // The same user can claim a path again and gets a reference without another change.
        if (!upload.isUsed) store.uploads.change(path, { isUsed: true });
        return createMediaRef(path);
      }),
    );
  }

  return {
    root,
    locate,
    exists,

    /** The file that a record refers to; null if it is missing or not on this server. */
    sourceOf: async (ref = ''): Promise<MediaSourceFile | null> => {
      const path = getPathOfMediaRef(ref);
      return path && (await exists(path)) ? { path, file: locate(path)!.file } : null;
    },

    /** Creates the path for a file that this user is about to upload. */
    expect: ({ _id: _userId }: { _id: string }, kind: string, extension: string) =>
      store.uploads.add({ _id: newPath(kind, extension), _userId, isUsed: false })._id,

    claim,

    claimOne: async (user: { _id: string }, tempPath: string) => (await claim(user, [tempPath]))[0]!,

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
        // The size is only known after writing, because `data` can be a stream.
        requireRoom(size);
      } catch (error) {
        await rm(part, { force: true });
        throw error;
      }
      await rename(part, file);
      const _userId = clientId();
      // Uncounted kinds and files made without a known user get no upload record, so `claim` would
      // reject their paths.
      if (!UNCOUNTED.includes(kind) && store.users.get(_userId)) {
        const made = { _userId, size, isMade: true };
        store.together(() => {
          store.uploads.add({ _id: path, isUsed: true, ...made });
          updateStorageUsage(store, path, made);
        });
      }
      return createMediaRef(path);
    },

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
          // Counted while the data arrives, so that a transfer stops early: with `maxBytes` 1000
          // and chunks of 600 bytes, the second chunk makes 1200 and ends the pipeline with status
          // 413.
          size += chunk.length;
          if (size > maxBytes) return done(fileTooLargeError());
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
        // The check runs before the file gets its final name, because any user could open it from then on.
        await limitMediaPixelSize(part, extname(path));
        const { size: kept } = await stat(part);
        // In one transaction, because the upload could otherwise be marked as used in between.
        store.together(() => {
          checkOpen(path);
          const before = store.uploads.need(path);
          // The earlier size is taken off first, so that a repeated upload to the same path is not
          // counted twice: if 3 MB replace 5 MB, room is needed for 3 MB, not for 8.
          updateStorageUsage(store, path, before, -1);
          requireAvailableStorage(store, before._userId, { bytes: kept, pictures: isPicturePath(path) ? kept : 0 });
          updateStorageUsage(store, path, store.uploads.change(path, { size: kept }));
          renameSync(part, file);
        });
      } catch (error) {
        await rm(part, { force: true });
        throw error;
      }
    },

    /** `age` is in milliseconds. */
    olderThan: async (age: number, folder = '') => {
      const entries = await readdir(join(root, UPLOADS, folder), { recursive: true, withFileTypes: true }).catch(
        () => [],
      );
      const old: string[] = [];
      for (const entry of entries) {
        const file = join(entry.parentPath, entry.name);
        // Folders, and files that have vanished since the listing, count as changed just now, so
        // they are not reported as old.
        const { mtimeMs = Date.now() } = (entry.isFile() && (await stat(file).catch(() => null))) || {};
        // The paths have the form that `remove` expects: relative to the root and with `/` on all
        // systems.
        if (Date.now() - mtimeMs > age) old.push(relative(root, file).split(sep).join('/'));
      }
      return old;
    },

    remove: async (path: string) => {
      // Files in the world folder cannot be deleted through this method.
      if (!path.startsWith(UPLOADS)) return;
      store.together(() => {
        const held = store.uploads.get(path);
        if (held) updateStorageUsage(store, path, held, -1);
        store.uploads.remove(path);
      });
      await rm(locate(path)?.file ?? '', { force: true });
    },

    close: async () => {
      if (!dataDir) await rm(root, { recursive: true, force: true });
    },
  };
}

export type MediaFileStorage = ReturnType<typeof createMediaFileStorage>;
