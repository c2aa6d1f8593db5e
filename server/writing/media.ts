/*
 * Turns the images, video and cover named in a request into the fields that a work stores. Uploads
 * take two steps: an asynchronous one marks the temporary files as used and measures them, then a
 * synchronous one adds or reuses their media records and builds the media list. The resulting list
 * is an input of the cover choice, which takes one entry from an ordered list of candidates. A
 * record that the user does not own is refused, but entries and covers that the work already had
 * are kept without a new ownership check.
 */
import type { MediaRef } from '@/types/common';
import type { CompositionType, MediaEntry, MediaRecord } from '@/types/media';
import type { Call } from '../../kit/area';
import type { Store } from '../collections';
import { readPixelSizeOfFile } from '../media/dimensions';
import { toMediaEntry } from '../media/mediaEntry';
import { markUploadedPictureAsUsed } from '../media/pictures';
import type { User } from '../users/types';
import { type MediaInRequestBody, unavailableContentError } from './shapes';

/**
 * Keyed by temporary path. The records have no _id yet, because they get one only when the media
 * list is built and they are added to the store.
 */
export type UploadedMediaByPath = ReadonlyMap<string, Omit<MediaRecord, '_id'>>;

/**
 * An item whose _id has 24 hexadecimal digits counts as saved, so its tempPath is not processed as
 * an upload again.
 */
const isStored = ({ _id }: MediaInRequestBody) => /^[0-9a-f]{24}$/i.test(_id);

/** The uploads are saved only together with the record. */
export async function checkMediaUploadsOfWork(
  call: Pick<Call, 'files' | 'user'>,
  sent: readonly MediaInRequestBody[] = [],
): Promise<UploadedMediaByPath> {
  const { files, user } = call;
  // The map removes duplicate paths, so a file that is sent twice is marked and measured once. The
  // last item with that path supplies the description.
  const paths = new Map(sent.flatMap(one => (one.tempPath && !isStored(one) ? [[one.tempPath, one]] : [])));
  return new Map(
    await Promise.all(
      [...paths].map(async ([path, { description = '' }]) => {
        // If marking fails, the file is not measured and the whole check rejects, so no partial
        // map reaches the caller.
        const url = await markUploadedPictureAsUsed(call, path);
        const size = await readPixelSizeOfFile(files.locate(path)!.file);
        const record = { _userId: user._id, _galleryId: null, type: 'image' as const, url, description, ...size };
        return [path, record] as const;
      }),
    ),
  );
}

interface Author {
  store: Store;
  user: User;
}

export function selectMediaOfWork(
  { store, user }: Author,
  sent: readonly MediaInRequestBody[],
  known: readonly MediaEntry[] = [],
  uploads: UploadedMediaByPath,
  types: readonly CompositionType[],
) {
  const savedIdsByTemporaryId = new Map<string, string>();
  // These entries let a work keep its earlier media even if a record has since gone or belongs to
  // somebody else.
  const before = new Map(known.map(entry => [entry._id, entry]));
  const fileOf = ({ _id, mediaId, tempPath = '' }: MediaInRequestBody): MediaEntry => {
    const upload = uploads.get(tempPath);
    if (upload) {
      // The call may be repeated because the first response was lost: the image was already saved.
      return toMediaEntry(store.media.one({ _userId: user._id, url: upload.url }) ?? store.media.add(upload));
    }
    const record = store.media.get(mediaId ?? _id);
    const entry = before.get(_id);
    if (entry) return entry;
    // A missing record yields undefined here, which differs from the user's id, so missing and
    // foreign images end in the same error.
    if (record?._userId !== user._id || !record.url) throw unavailableContentError('One of these images');
    return toMediaEntry(record);
  };
  const media = new Map<string, MediaEntry>();
  for (const one of sent) {
    const file = fileOf(one);
    // Must come before the duplicate check. If items a and b both resolve to file X, the list
    // holds X once, but nameOf has to return X for a as well as for b.
    savedIdsByTemporaryId.set(one._id, file._id);
    if (media.has(file._id)) continue;
    // The defaults replace what the earlier entry had: an item sent without a description or
    // hidden flag is stored with an empty description and as not hidden.
    const { description = '', selectByAI = true, hidden = false, showOnce } = one;
    media.set(file._id, {
      ...file,
      compositionType: types.find(type => type === one.compositionType) ?? 'foreground',
      description,
      selectByAI,
      hidden,
      ...(showOnce !== undefined && { showOnce }),
    });
  }
  // Ids that were not part of the request come back unchanged from nameOf, so it can be applied to
  // saved and temporary ids alike.
  return { media: [...media.values()], nameOf: (id: string) => savedIdsByTemporaryId.get(id) ?? id };
}

interface Covers {
  media?: MediaEntry[];
  cover?: MediaRef;
  _customCoverMediaId?: string;
  videoCover?: { url?: string; thumbnailUrl?: string; _mediaId?: string } | null;
  videoCoverThumbnail?: { url?: string } | null;
}

interface SentCovers {
  cover?: { url?: string } | null;
  videoCover?: { _mediaId?: string; url?: string } | null;
}

/**
 * Undefined keeps the earlier video cover, while null or an object without _id and url removes it
 * by returning no fields.
 */
export function selectVideoCover({ store, user }: Author, sent: SentCovers['videoCover'], before: Covers = {}): Covers {
  const { videoCover, videoCoverThumbnail } = before;
  if (sent === undefined) return { videoCover, videoCoverThumbnail };
  if (!sent?._mediaId && !sent?.url) return {};
  // The url is compared only when no id was sent. An unchanged cover returns before the store is
  // read, so it survives the loss of its video record.
  if (sent._mediaId ? sent._mediaId === videoCover?._mediaId : sent.url === videoCover?.url)
    return { videoCover, videoCoverThumbnail };
  const video = store.media.get(sent._mediaId);
  if (video?._userId !== user._id || video.type !== 'video' || !video.url) throw unavailableContentError('This video');
  // The defaults are taken from the video's own url, so a record without separate cover files uses
  // that url for both the cover and its thumbnail.
  const { _id: _mediaId, url, thumbnailUrl, videoCoverUrl = url, videoCoverThumbnailUrl = url } = video;
  return {
    videoCover: { _mediaId, url: videoCoverUrl, thumbnailUrl },
    videoCoverThumbnail: { url: videoCoverThumbnailUrl },
  };
}

/** Images that are revealed during play can't be the cover, unless the author selects one explicitly. */
const isShown = ({ type = 'image', hidden }: MediaEntry) => type === 'image' && !hidden;

const pickCoverFields = ({ _id, url, width, height }: MediaRef): MediaRef => ({ _id, url, width, height });

/** Returns undefined if nothing has to change. */
export function replaceHiddenCover<T extends Covers>(work: T): T | undefined {
  const { cover, media = [], _customCoverMediaId } = work;
  // A hidden image remains the cover if its id is also the custom cover id, as the author then
  // chose it deliberately.
  const isSecret = media.some(({ _id, hidden }) => hidden && _id === cover?._id && _id !== _customCoverMediaId);
  if (!isSecret) return undefined;
  const shown = media.find(isShown);
  // With no image left to show, the copy has an undefined cover. That differs from returning
  // undefined, which means that the work stays as it is.
  return { ...work, cover: shown && pickCoverFields(shown) };
}

/**
 * The order of preference is custom cover, video thumbnail, first foreground image, other shown
 * images, then an earlier cover without a record. A sent url can only pick among these; an unknown
 * one falls back to the first, and without candidates the result is undefined.
 */
export function selectCover({ store, user }: Author, written: Covers, sent: SentCovers['cover'], before: Covers = {}) {
  const { media = [], _customCoverMediaId: id, videoCover } = written;
  // The media list is searched unfiltered, so a hidden image can be the custom cover. A picture
  // outside the list has to pass ownPicture.
  const custom = id ? (media.find(({ _id }) => _id === id) ?? ownPicture(id)) : undefined;
  const images = media.filter(isShown);
  const foreground = images.find(({ compositionType }) => compositionType === 'foreground');
  const candidates = [
    ...(custom ? [pickCoverFields(custom)] : []),
    ...(videoCover?.thumbnailUrl ? [{ url: videoCover.thumbnailUrl, type: 'image', compositionType: 'cover' }] : []),
    ...[...(foreground ? [foreground] : []), ...images].map(pickCoverFields),
    // Covers of imported stories have no media record.
    ...(before.cover && !before.cover._id ? [before.cover] : []),
  ];
  return candidates.find(({ url }) => url === sent?.url) ?? candidates[0];

  function ownPicture(id: string): MediaRef {
    const record = store.media.get(id);
    if (record?._userId === user._id && record.url) return record;
    // If the author has deleted the cover's image from the gallery, the existing cover is kept.
    if (before._customCoverMediaId === id && before.cover) return before.cover;
    throw unavailableContentError('This cover');
  }
}
