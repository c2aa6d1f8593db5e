import { extname } from 'node:path';
import { area, type Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { mediaRef } from '../../kit/mediaRef';
import { fields, line, list, number, oneOf, optional, text } from '../../kit/shape';
import { inSteps } from '../../kit/yieldToOthers';
import { isTooLarge, tooLarge } from '../music/uploads';
import { UPLOAD_SECONDS } from './files';
import { requireShelf } from './holdings';

const MB = 1024 * 1024;

const kinds = {
  image: { maxBytes: 20 * MB, extensions: ['jpg', 'jpeg', 'png', 'webp', 'gif', 'heic', 'heif', 'avif'] },
  video: { maxBytes: 100 * MB, extensions: ['mp4', 'mov', 'webm', 'm4v'] },
  audio: { maxBytes: 50 * MB, extensions: ['mp3', 'wav', 'm4a', 'flac', 'ogg', 'aac', 'webm', 'mp4'] },
};

const uploadType = oneOf(
  'gallery',
  'videos',
  'music',
  'audios',
  'TTSVoices',
  'characters',
  'storylines',
  'userBackgroundCover',
  'userAvatarCover',
);
const file = { fileName: optional(text), fileType: optional(text), fileSize: optional(number) };
type File = { fileName?: string; fileType?: string; fileSize?: number };

/** More than anybody picks at once. */
const MAX_FILES = 100;

export const upload = area(({ post }) => {
  post('upload/signed-url', { body: { ...file, uploadType } }, ({ body, ...call }) => {
    const place = expected(call, body, body.uploadType);
    requireShelfFor(call, [body]);
    return grant(call, place);
  });

  post(
    'upload/batch-signed-urls',
    { body: { files: list(fields<File>(file), MAX_FILES), uploadType } },
    async ({ body, ...call }) => {
      // All of them are noted together: the disk is waited for once.
      const places = body.files.map(asked => expected(call, asked, body.uploadType));
      requireShelfFor(call, body.files);
      const granted: Awaited<ReturnType<typeof grant>>[] = [];
      for await (const place of inSteps(places)) granted.push(await grant(call, place));
      return granted;
    },
  );

  post('upload/verify-files', { body: { tempPaths: list(line, 10 * MAX_FILES) } }, async ({ body, files }) => {
    const found = await Promise.all(body.tempPaths.map(path => files.exists(path)));
    const missing = body.tempPaths.filter((_path, index) => !found[index]);
    return { allExist: missing.length === 0, missing };
  });
});

/** Several are refused together, since nobody reads what an upload itself is refused with. */
function requireShelfFor({ store, user }: Pick<Call, 'store' | 'user'>, files: readonly File[]) {
  const sizeOf = (some: readonly File[]) => some.reduce((sum, { fileSize = 0 }) => sum + Math.max(0, fileSize), 0);
  const pictures = sizeOf(files.filter(({ fileType }) => fileType?.startsWith('image/')));
  requireShelf(store, user._id, { bytes: sizeOf(files), pictures });
}

/** Where a file of this kind will lie, and how large it may be. */
function expected(
  { files, user, room }: Pick<Call, 'files' | 'user' | 'room'>,
  { fileName = '', fileType = '', fileSize = 0 }: File,
  uploadedFor: string,
) {
  const [family = '', format = ''] = fileType.split('/');
  const kind = Object.hasOwn(kinds, family) && kinds[family as keyof typeof kinds];
  if (!kind) throw badRequest('Only pictures, sounds and videos can be uploaded.');
  if (uploadedFor === 'music' && family === 'audio' && isTooLarge(fileSize)) throw tooLarge();
  if (fileSize > kind.maxBytes) throw badRequest(`This file is larger than ${kind.maxBytes / MB} MB.`);
  // Nobody reads what an upload itself is refused with.
  room.forUpload(user._id, Math.max(0, fileSize), true);
  const named = extname(fileName).slice(1).toLowerCase();
  const subtype = format.replace('quicktime', 'mov').replace('mpeg', 'mp3');
  const extension = [named, subtype].find(name => kind.extensions.includes(name)) ?? kind.extensions[0]!;
  // Not everything that people pick says how large it is.
  return { path: files.expect(user, uploadedFor, extension), maxBytes: fileSize > 0 ? fileSize : kind.maxBytes };
}

/** An address to which it can be sent for a while; afterwards the same address shows it. */
async function grant(
  { store, identity, user }: Pick<Call, 'store' | 'identity' | 'user'>,
  claims: ReturnType<typeof expected>,
) {
  const { path } = claims;
  const signature = await identity.grant('upload', store.accounts.need(user.uid), claims, UPLOAD_SECONDS);
  return {
    signedUrl: `${mediaRef(path)}?signature=${signature}`,
    tempPath: path,
    uniqueId: path.split('/').pop()!.split('.')[0],
  };
}
