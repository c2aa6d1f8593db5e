/*
 * Sorts the media of a user into folders and builds the filters for lists of media. Grouping and
 * labelling both start from listGalleriesOfUser, which creates a first folder on demand, so they
 * can rely on at least one being there. createMediaFilter joins the text, date and usage filters
 * with plain comparisons into one test per record. Whatever needs reading is read while the filter
 * is built, so the test itself is synchronous and doesn't notice later changes.
 */
import type { Gallery, MediaRecord, MediaType } from '@/types/media';
import { flag, oneOf, optional, shortText, textUpTo } from '../../kit/shape';
import { translateLabel } from '../../kit/translations';
import { readBranches } from '../chats/records';
import type { Store } from '../collections';

export type StoredGallery = Gallery & { _userId: string };

/**
 * These names are stored with the folder and compared again when it is translated. After a change
 * here, folders stored under the old name would no longer be recognised.
 */
const FIRST = { image: 'My images', video: 'My videos', music: 'My music' };

/** Creates the default folder if it doesn't exist. */
export function listGalleriesOfUser(store: Store, _userId: string, mediaType: MediaType): StoredGallery[] {
  const mine = store.galleries.where({ _userId, mediaType });
  if (!mine.length)
    mine.push(store.galleries.add({ _userId, mediaType, name: FIRST[mediaType], isDefault: true, order: 0 }));
  // Highest order first, a missing order counting as 0. The first folder is created with 0, so
  // folders with a positive order come before it.
  return mine.sort((a, b) => (b.order ?? 0) - (a.order ?? 0));
}

/**
 * Goes by the name and not by isDefault, so a default folder that was renamed keeps the user's
 * wording. The translation goes into a copy, which leaves the stored name as it was.
 */
export const translateNameOfDefaultGallery = (gallery: StoredGallery, language: string): StoredGallery =>
  gallery.name === FIRST[gallery.mediaType ?? 'image']
    ? { ...gallery, displayName: translateLabel(language, gallery.name) }
    : gallery;

/**
 * Needs a list that isn't empty. Without a marked default, the last folder takes its place, which
 * is the one with the lowest order.
 */
const defaultOf = (galleries: readonly StoredGallery[]) =>
  galleries.find(({ isDefault }) => isDefault) ?? galleries.at(-1)!;

/** Media without a folder are in the default one. */
export async function groupMediaByGallery(store: Store, _userId: string, mediaType: MediaType) {
  const galleries = listGalleriesOfUser(store, _userId, mediaType);
  const byId = new Map(galleries.map(gallery => [gallery._id, [] as MediaRecord[]]));
  // This is the same array that the map holds, so whatever is pushed here shows up in the default
  // folder.
  const others = byId.get(defaultOf(galleries)._id)!;
  for await (const one of store.media.gently({ _userId })) {
    // A record without a type is an image. A folder id that isn't among the folders of this media
    // type also leads to the default one.
    if ((one.type ?? 'image') === mediaType) (byId.get(one._galleryId ?? '') ?? others).push(one);
  }
  return { galleries, itemsOf: ({ _id }: Pick<Gallery, '_id'>) => byId.get(_id) ?? [] };
}

export const addGalleryToMedia = (store: Store, media: MediaRecord, language: string) =>
  addGalleriesToMedia(store, [media], language)[0]!;

export function addGalleriesToMedia(store: Store, all: readonly MediaRecord[], language: string): MediaRecord[] {
  // Remembers folders per user and type for the length of one call: 200 images of one user need
  // one lookup. The next call reads them again and so sees new or renamed folders.
  const known = new Map<string, { byId: Map<string, StoredGallery>; standard: StoredGallery }>();
  const foldersOf = (_userId: string, type: MediaType) => {
    const key = `${_userId} ${type}`;
    const galleries = known.has(key) ? [] : listGalleriesOfUser(store, _userId, type);
    if (galleries.length)
      known.set(key, { byId: new Map(galleries.map(one => [one._id, one])), standard: defaultOf(galleries) });
    return known.get(key)!;
  };
  return all.map(media => {
    const { _userId, _galleryId, type = 'image' } = media;
    // Speech has no folders, and without an owner there is nobody whose folders could be read.
    if (!_userId || type === 'speech') return media;
    const { byId, standard } = foldersOf(_userId, type);
    const { _id, name, displayName } = translateNameOfDefaultGallery(byId.get(_galleryId ?? '') ?? standard, language);
    return { ...media, gallery: { _id, name, ...(displayName && { displayName }) } };
  });
}

/** Notes on a file. The limit is low because all media of a user are read together. */
export const fileNotesShape = textUpTo(5000);

/**
 * Days before today, which itself counts: a week is today and the six days before it.
 */
const AGES = { today: 0, week: 6, month: 29 };
export const dateRange = optional(oneOf('today', 'week', 'month'));
export const linked = optional(oneOf('character', 'storyline', 'chat', 'standalone'));

export const mediaFilterShape = {
  search: optional(shortText),
  source: optional(oneOf('generated', 'uploaded')),
  _imageGenModelId: optional(shortText),
  _videoGenModelId: optional(shortText),
  isLoop: optional(oneOf('loop', 'nonloop')),
  aspectRatio: optional(shortText),
  dateRange,
  linked,
  starred: optional(flag),
};
type ShelfQuery = { [Name in keyof typeof mediaFilterShape]?: ReturnType<(typeof mediaFilterShape)[Name]> };

export async function createMediaFilter(store: Store, _userId: string, query: ShelfQuery) {
  const { source, isLoop, aspectRatio, starred } = query;
  const isFound = createMediaSearchTextFilter(query.search);
  const isRecent = createDateRangeFilter(query.dateRange);
  const isLinked = await createMediaUsageFilter(store, _userId, query.linked);
  // A criterion that isn't set lets a record through. The comparisons with Boolean treat a missing
  // flag as false, so "uploaded" finds records without a generated flag.
  return (one: MediaRecord) =>
    isFound([one.description, one.imagePrompt]) &&
    (!source || (source === 'generated') === Boolean(one.generated)) &&
    (!query._imageGenModelId || one.imageGenUsageSnapshot?._imageGenModelId === query._imageGenModelId) &&
    (!query._videoGenModelId || one.videoGenUsageSnapshot?._videoGenModelId === query._videoGenModelId) &&
    (!isLoop || (isLoop === 'loop') === Boolean(one.isLoop)) &&
    (!aspectRatio || isRatio(one, aspectRatio)) &&
    (!starred || one.starred === true) &&
    isRecent(one.createdAt) &&
    isLinked(one._id);
}

export function createMediaSearchTextFilter(search = '') {
  const words = search.toLowerCase().split(/\s+/).filter(Boolean);
  return (texts: (string | undefined)[]) => {
    if (!words.length) return true;
    const text = texts.join(' ').toLowerCase();
    // The words may be spread over the texts and may be parts of longer words: "red boat" is found
    // with "red" in the description and "boat" in the prompt.
    return words.every(word => text.includes(word));
  };
}

/** "Today" starts at midnight; a week and a month count back from there. */
export function createDateRangeFilter(range: keyof typeof AGES | undefined) {
  if (!range) return () => true;
  const start = new Date();
  start.setHours(0, 0, 0, 0);
  // On 10 March a week starts on 4 March. Results below 1 roll into the month before, so 3 March
  // leads back to late February.
  start.setDate(start.getDate() - AGES[range]);
  // Dates are compared as text, which works as long as they are ISO strings in UTC like this one.
  // A record without a date is older than any range.
  const from = start.toISOString();
  return (date = '') => date >= from;
}

function isRatio({ aspectRatio, width, height }: MediaRecord, wanted: string) {
  if (aspectRatio === wanted) return true;
  // For 16:9, 1344 by 768 gives 1.75 × 9 / 16 = 0.984, which is 0.016 off and within the
  // tolerance. Without a colon, down stays 0 and nothing matches by size.
  const [across = 0, down = 0] = wanted.split(':').map(Number);
  // Sizes are rounded: 1344 by 768 pixels count as 16:9.
  return Boolean(width && height && down) && Math.abs((width! / height!) * (down / across) - 1) < 0.02;
}

const ID = /^[0-9a-f]{24}$/;

export async function createMediaUsageFilter(
  store: Store,
  _userId: string,
  kind: 'character' | 'storyline' | 'chat' | 'standalone' | undefined,
) {
  if (!kind) return () => true;
  const used = new Set<string>();
  // References are always complete ids, so long texts are skipped.
  const gather = (value: unknown) => {
    // Walks through nested objects and lists, so a reference is found at any depth without naming
    // its field. Ids of other records are collected too, but the set is asked about media ids.
    if (typeof value === 'string') {
      if (ID.test(value)) used.add(value);
    } else if (typeof value === 'object' && value) for (const one of Object.values(value)) gather(one);
  };
  const read = async (rows: AsyncIterable<object>) => {
    for await (const row of rows) gather(row);
  };
  // Standalone means used nowhere, so all three sources have to be read before that can be said.
  const isAny = kind === 'standalone';
  if (isAny || kind === 'character') await read(store.characters.gently({ _userId }));
  if (isAny || kind === 'storyline') await read(store.storylines.gently({ _userId }));
  if (isAny || kind === 'chat') {
    for await (const { _id: _branchId } of readBranches(store, { _userId }))
      await read(store.messages.gently({ _branchId }));
  }
  // For standalone this is true when the id was not found, for the other kinds when it was.
  return (id: string) => used.has(id) !== isAny;
}
