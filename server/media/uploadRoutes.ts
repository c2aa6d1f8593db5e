/*
 * Hands out signed upload addresses for images, videos and audio, and tells a client which
 * temporary paths exist. Both signing routes go through the same three steps: createUploadClaims
 * checks a file and picks its path, requireShelfFor checks the storage for the whole request, and
 * createUploadUrls signs the claims. The order matters, since a refusal in the first two steps
 * throws before any address has been signed.
 */
import { extname } from 'node:path';
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { createMediaRef } from '../../kit/mediaRef';
import { fields, list, number, oneOf, optional, shortText, text } from '../../kit/shape';
import { iterateInSteps } from '../../kit/yieldToOtherTasks';
import { isSongTooLarge, songTooLargeError } from '../music/uploads';
import { UPLOAD_URL_LIFETIME_SECONDS } from './files';
import { requireAvailableStorage } from './storageUsage';

const MB = 1024 * 1024;

/**
 * The keys are compared with the part of the file type before the slash. The first extension of a
 * kind is also its fallback, so reordering a list changes what files without a usable extension
 * are called.
 */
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

const MAX_FILES = 100;

export const upload = defineApiArea(({ post }) => {
  post('upload/signed-url', { body: { ...file, uploadType } }, ({ body, ...call }) => {
    const place = createUploadClaims(call, body, body.uploadType);
    // Passed as a list of one, so that a single file and a batch meet the same storage check.
    requireShelfFor(call, [body]);
    return createUploadUrls(call, place);
  });

  post(
    'upload/batch-signed-urls',
    { body: { files: list(fields<File>(file), MAX_FILES), uploadType } },
    async ({ body, ...call }) => {
      // Saved together, because each transaction waits for the disk.
      const places = body.files.map(asked => createUploadClaims(call, asked, body.uploadType));
      // Runs on the sum: ten files of 20 MB need room for 200 MB, even if each would fit alone.
      // One refused file refuses the whole batch.
      requireShelfFor(call, body.files);
      const granted: Awaited<ReturnType<typeof createUploadUrls>>[] = [];
      for await (const place of iterateInSteps(places)) granted.push(await createUploadUrls(call, place));
      return granted;
    },
  );

  post('upload/verify-files', { body: { tempPaths: list(shortText, 10 * MAX_FILES) } }, async ({ body, files }) => {
    const found = await Promise.all(body.tempPaths.map(path => files.exists(path)));
    // Promise.all keeps the order of the paths, so the index links a path with its answer. A
    // missing path that was sent twice is listed twice, and an empty list counts as complete.
    const missing = body.tempPaths.filter((_path, index) => !found[index]);
    return { allExist: missing.length === 0, missing };
  });
});

/**
 * Checks all files together before the upload, because the application doesn't show errors of the uploads themselves.
 */
function requireShelfFor({ store, user }: Pick<Call, 'store' | 'user'>, files: readonly File[]) {
  // A missing size counts as 0, and a negative one is raised to 0 so that it can't make room for
  // others: 5, -3 and no size add up to 5.
  const sizeOf = (some: readonly File[]) => some.reduce((sum, { fileSize = 0 }) => sum + Math.max(0, fileSize), 0);
  // Pictures are a share of the total, not an addition: an image of 3 MB and a video of 10 MB give
  // 13 MB in bytes and 3 MB in pictures.
  const pictures = sizeOf(files.filter(({ fileType }) => fileType?.startsWith('image/')));
  requireAvailableStorage(store, user._id, { bytes: sizeOf(files), pictures });
}

function createUploadClaims(
  { files, user, room }: Pick<Call, 'files' | 'user' | 'room'>,
  { fileName = '', fileType = '', fileSize = 0 }: File,
  uploadedFor: string,
) {
  const [family = '', format = ''] = fileType.split('/');
  // Looks at own keys, because a type such as "constructor/x" would otherwise find an inherited
  // property and pass as a kind.
  const kind = Object.hasOwn(kinds, family) && kinds[family as keyof typeof kinds];
  if (!kind) throw badRequest('Only images, audio files and videos can be uploaded.');
  if (uploadedFor === 'music' && family === 'audio' && isSongTooLarge(fileSize)) throw songTooLargeError();
  // A file of exactly the limit passes, and so does one without a size; its claims then carry the
  // limit of its kind.
  if (fileSize > kind.maxBytes) throw badRequest(`This file is larger than ${kind.maxBytes / MB} MB.`);
  // Checked here, because the application doesn't show errors of the upload itself.
  room.forUpload(user._id, Math.max(0, fileSize), true);
  const named = extname(fileName).slice(1).toLowerCase();
  const subtype = format.replace('quicktime', 'mov').replace('mpeg', 'mp3');
  // The name's extension wins if its kind allows it, then the subtype, then the fallback.
  // "clip.exe" sent as video/quicktime becomes mov, and image/svg+xml without a file name becomes
  // jpg.
  const extension = [named, subtype].find(name => kind.extensions.includes(name)) ?? kind.extensions[0]!;
  // Some clients don't send the file size.
  return { path: files.expect(user, uploadedFor, extension), maxBytes: fileSize > 0 ? fileSize : kind.maxBytes };
}

async function createUploadUrls(
  { store, identity, user }: Pick<Call, 'store' | 'identity' | 'user'>,
  claims: ReturnType<typeof createUploadClaims>,
) {
  const { path } = claims;
  const signature = await identity.grant('upload', store.accounts.need(user.uid), claims, UPLOAD_URL_LIFETIME_SECONDS);
  return {
    signedUrl: `${createMediaRef(path)}?signature=${signature}`,
    tempPath: path,
    uniqueId: path.split('/').pop()!.split('.')[0],
  };
}
