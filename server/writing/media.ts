import type { MediaRef } from '@/types/common';
import type { CompositionType, MediaEntry, MediaRecord } from '@/types/media';
import type { Call } from '../../kit/area';
import type { Store } from '../collections';
import { sizeOfFile } from '../media/dimensions';
import { claimPicture } from '../media/pictures';
import { shownOf } from '../media/shown';
import type { User } from '../users/types';
import { type SentMedia, unknownPart } from './shapes';

/** Uploaded pictures by the path under which they were sent, as they will stand in the gallery. */
export type Uploads = ReadonlyMap<string, Omit<MediaRecord, '_id'>>;

const isStored = ({ _id }: SentMedia) => /^[0-9a-f]{24}$/i.test(_id);

/** Takes in what was uploaded for a record. Nothing is kept of it until the record is saved. */
export async function takeUploads(
  call: Pick<Call, 'files' | 'user'>,
  sent: readonly SentMedia[] = [],
): Promise<Uploads> {
  const { files, user } = call;
  const paths = new Map(sent.flatMap(one => (one.tempPath && !isStored(one) ? [[one.tempPath, one]] : [])));
  return new Map(
    await Promise.all(
      [...paths].map(async ([path, { description = '' }]) => {
        const url = await claimPicture(call, path);
        const size = await sizeOfFile(files.locate(path)!.file);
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

/** The pictures of a record as they were sent: those it had, the author's own, and what was uploaded for it. */
export function mediaOf(
  { store, user }: Author,
  sent: readonly SentMedia[],
  known: readonly MediaEntry[] = [],
  uploads: Uploads,
  types: readonly CompositionType[],
) {
  /** What the device called an uploaded picture, and what it is called by now. */
  const names = new Map<string, string>();
  const before = new Map(known.map(entry => [entry._id, entry]));
  const fileOf = ({ _id, mediaId, tempPath = '' }: SentMedia): MediaEntry => {
    const upload = uploads.get(tempPath);
    if (upload) {
      // Saved again because the answer was lost: the picture lies in the gallery already.
      return shownOf(store.media.one({ _userId: user._id, url: upload.url }) ?? store.media.add(upload));
    }
    const record = store.media.get(mediaId ?? _id);
    const entry = before.get(_id);
    if (entry) return entry;
    if (record?._userId !== user._id || !record.url) throw unknownPart('One of these pictures');
    return shownOf(record);
  };
  const media = new Map<string, MediaEntry>();
  for (const one of sent) {
    const file = fileOf(one);
    names.set(one._id, file._id);
    if (media.has(file._id)) continue;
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
  return { media: [...media.values()], nameOf: (id: string) => names.get(id) ?? id };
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

/** A film that plays in a cover's place: the author's own, or the one that was there. */
export function videoCoverOf({ store, user }: Author, sent: SentCovers['videoCover'], before: Covers = {}): Covers {
  const { videoCover, videoCoverThumbnail } = before;
  if (sent === undefined) return { videoCover, videoCoverThumbnail };
  if (!sent?._mediaId && !sent?.url) return {};
  if (sent._mediaId ? sent._mediaId === videoCover?._mediaId : sent.url === videoCover?.url)
    return { videoCover, videoCoverThumbnail };
  const video = store.media.get(sent._mediaId);
  if (video?._userId !== user._id || video.type !== 'video' || !video.url) throw unknownPart('This film');
  const { _id: _mediaId, url, thumbnailUrl, videoCoverUrl = url, videoCoverThumbnailUrl = url } = video;
  return {
    videoCover: { _mediaId, url: videoCoverUrl, thumbnailUrl },
    videoCoverThumbnail: { url: videoCoverThumbnailUrl },
  };
}

/** What is found in play stands on no card, unless its author chooses just that. */
const isShown = ({ type = 'image', hidden }: MediaEntry) => type === 'image' && !hidden;

/** What a cover says of its picture. */
const pick = ({ _id, url, width, height }: MediaRef): MediaRef => ({ _id, url, width, height });

/** A record that older servers have kept, without a cover that is to be found in play; undefined where it has none such. */
export function withShownCover<T extends Covers>(work: T): T | undefined {
  const { cover, media = [], _customCoverMediaId } = work;
  const isSecret = media.some(({ _id, hidden }) => hidden && _id === cover?._id && _id !== _customCoverMediaId);
  if (!isSecret) return undefined;
  const shown = media.find(isShown);
  return { ...work, cover: shown && pick(shown) };
}

/** The picture that a card shows: the one that was sent if it is one of these, or else the first of them. */
export function coverOf({ store, user }: Author, written: Covers, sent: SentCovers['cover'], before: Covers = {}) {
  const { media = [], _customCoverMediaId: id, videoCover } = written;
  const custom = id ? (media.find(({ _id }) => _id === id) ?? ownPicture(id)) : undefined;
  const images = media.filter(isShown);
  const foreground = images.find(({ compositionType }) => compositionType === 'foreground');
  const candidates = [
    ...(custom ? [pick(custom)] : []),
    ...(videoCover?.thumbnailUrl ? [{ url: videoCover.thumbnailUrl, type: 'image', compositionType: 'cover' }] : []),
    ...[...(foreground ? [foreground] : []), ...images].map(pick),
    // What came with a story from elsewhere lies in no gallery.
    ...(before.cover && !before.cover._id ? [before.cover] : []),
  ];
  return candidates.find(({ url }) => url === sent?.url) ?? candidates[0];

  function ownPicture(id: string): MediaRef {
    if (before._customCoverMediaId === id && before.cover) return before.cover;
    const record = store.media.get(id);
    if (record?._userId !== user._id || !record.url) throw unknownPart('This cover');
    return record;
  }
}
