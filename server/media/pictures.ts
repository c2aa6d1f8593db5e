/*
 * Checks that files really hold images and that a URL belongs to one of the user's own media
 * records. The check depends on the file extension: HEIC photos are judged by their first bytes,
 * other files by decoding them. An upload is claimed before it is checked, so a refused file has
 * already been claimed.
 */
import { open } from 'node:fs/promises';
import type { Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import type { MediaFileStorage } from './files';
import { runImageOperation } from './imageProcess';

/**
 * Each path must be one that `files.locate` can resolve, because its result is used without a test
 * for null. A path given twice is checked and reported once.
 */
export async function findInvalidPictures(files: MediaFileStorage, tempPaths: readonly string[]) {
  const paths = [...new Set(tempPaths)];
  const found = await Promise.all(paths.map(path => isPicture(files.locate(path)!.file)));
  return paths.filter((_path, i) => !found[i]);
}

export async function markUploadedPictureAsUsed({ files, user }: Pick<Call, 'files' | 'user'>, tempPath: string) {
  const url = await files.claimOne(user, tempPath);
  if ((await findInvalidPictures(files, [tempPath])).length)
    throw badRequest('This file is not an image, or it is incomplete.');
  return url;
}

export function requireOwnPicture({ store, user }: Pick<Call, 'store' | 'user'>, url: string) {
  if (!store.media.count({ _userId: user._id, url })) throw badRequest('This image can’t be used.');
}

async function isPicture(file: string) {
  if (/\.hei[cf]$/i.test(file)) return isHeicPhoto(file);
  // Only decoding the whole image shows whether it is complete.
  return runImageOperation('isWhole', file, { failOn: 'truncated' }).catch(() => false);
}

async function isHeicPhoto(file: string) {
  const handle = await open(file);
  try {
    const head = Buffer.alloc(12);
    await handle.read(head, 0, 12, 0);
    // HEIC files carry "ftyp" in bytes 4 to 7, after a four-byte length. A shorter file leaves
    // zeros in the buffer and does not match.
    return head.toString('latin1', 4, 8) === 'ftyp';
  } finally {
    await handle.close();
  }
}
