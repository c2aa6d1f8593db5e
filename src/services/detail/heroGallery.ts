/*
 * Turns a record's covers, characters and media into the entries that the top of its page can
 * show. The small builders each return null when there is no URL, so `listHeroGalleryEntries` can
 * put everything in order first and drop the gaps and repeats at the end. The other helpers pick a
 * character's appearance pictures and a still for a video.
 */
import { getLocalisedField } from '@/helpers/text/localised';
import type { Character } from '@/types/character';
import type { DetailKind, DetailRecord, HeroGalleryEntry } from '@/types/detailPage';
import type { MediaEntry } from '@/types/media';

type Shown = Partial<DetailRecord> | null | undefined;

export function createVideoCoverGalleryEntry(record: Shown): HeroGalleryEntry | null {
  const { videoCover, cover } = record ?? {};
  return videoCover?.url ? { ...videoCover, _id: 'video-cover', type: 'video', cover } : null;
}

export const createCoverGalleryEntry = ({ cover }: Partial<DetailRecord>): HeroGalleryEntry | null =>
  cover?.url ? { ...cover, _id: cover._id ?? 'main-cover' } : null;

/**
 * Without an id of its own, the cover is named by its place in the list: the third character gets
 * "char-2".
 */
export const createCharacterGalleryEntry = (member: Character, position: number): HeroGalleryEntry | null =>
  member.cover?.url
    ? { ...member.cover, _id: member.cover._id ?? `char-${position}`, characterName: getLocalisedField(member, 'name') }
    : null;

export function listHeroGalleryEntries(record: Shown, kind: DetailKind): HeroGalleryEntry[] {
  if (!record) return [];
  // Only an explicit false counts as visible here; an entry without the flag is left out.
  const visible = (record.media ?? []).filter(({ hidden }) => hidden === false);
  const video = createVideoCoverGalleryEntry(record);
  const entries =
    kind === 'storyline'
      ? [
          video ?? createCoverGalleryEntry(record),
          ...(record.characterSnapshots ?? []).map(createCharacterGalleryEntry),
          ...visible,
        ]
      : [video, ...(visible.length ? visible : listPicturesForEmptyGallery(record))];
  // The first entry with a URL wins: with URLs a, b, a the result is a, b, and the kept entry
  // retains its own id and character name.
  const urls = new Set<string | undefined>();
  return entries.filter(entry => {
    if (!entry || urls.has(entry.url)) return false;
    urls.add(entry.url);
    return true;
  }) as HeroGalleryEntry[];
}

/**
 * A cover is enough by itself; without one, each media entry is represented by its still, and
 * entries without a still become null for the caller to filter out.
 */
function listPicturesForEmptyGallery(record: Partial<DetailRecord>): (HeroGalleryEntry | null)[] {
  const cover = createCoverGalleryEntry(record);
  if (cover) return [cover];
  return ((record.media ?? []) as HeroGalleryEntry[]).map((entry, position) =>
    entry.cover?.url ? { ...entry, _id: `media-${position}`, url: entry.cover.url } : null,
  );
}

export const listLoadoutPictures = (record: Shown, kind: DetailKind): MediaEntry[] =>
  kind === 'character'
    ? (record?.media ?? []).filter(({ hidden, compositionType }) => !hidden && compositionType === 'appearance')
    : [];

export const getStillPictureUrl = (entry: HeroGalleryEntry) =>
  entry.cover?.url || entry.thumbnailUrl || entry.sourceImageUrl || entry.lastFrameUrl || null;
