import { localised } from '@/helpers/text/localised';
import type { Character } from '@/types/character';
import type { DetailKind, DetailRecord, HeroGalleryEntry } from '@/types/detailPage';
import type { MediaEntry } from '@/types/media';

type Shown = Partial<DetailRecord> | null | undefined;

/** The looping film of a record, which comes before every picture. */
export function videoCoverEntry(record: Shown): HeroGalleryEntry | null {
  const { videoCover, cover } = record ?? {};
  return videoCover?.url ? { ...videoCover, _id: 'video-cover', type: 'video', cover } : null;
}

export const coverEntry = ({ cover }: Partial<DetailRecord>): HeroGalleryEntry | null =>
  cover?.url ? { ...cover, _id: cover._id ?? 'main-cover' } : null;

export const castEntry = (member: Character, position: number): HeroGalleryEntry | null =>
  member.cover?.url
    ? { ...member.cover, _id: member.cover._id ?? `char-${position}`, characterName: localised(member, 'name') }
    : null;

/** All that the hero of a page can show, in order, each picture once. */
export function heroGallery(record: Shown, kind: DetailKind): HeroGalleryEntry[] {
  if (!record) return [];
  const visible = (record.media ?? []).filter(({ hidden }) => hidden === false);
  const video = videoCoverEntry(record);
  const entries =
    kind === 'storyline'
      ? [video ?? coverEntry(record), ...(record.characterSnapshots ?? []).map(castEntry), ...visible]
      : [video, ...(visible.length ? visible : standIns(record))];
  const urls = new Set<string | undefined>();
  return entries.filter(entry => {
    if (!entry || urls.has(entry.url)) return false;
    urls.add(entry.url);
    return true;
  }) as HeroGalleryEntry[];
}

/** A character without pictures to show still has a face. */
function standIns(record: Partial<DetailRecord>): (HeroGalleryEntry | null)[] {
  const cover = coverEntry(record);
  if (cover) return [cover];
  return ((record.media ?? []) as HeroGalleryEntry[]).map((entry, position) =>
    entry.cover?.url ? { ...entry, _id: `media-${position}`, url: entry.cover.url } : null,
  );
}

/** The outfits and forms of a character. */
export const loadoutOf = (record: Shown, kind: DetailKind): MediaEntry[] =>
  kind === 'character'
    ? (record?.media ?? []).filter(({ hidden, compositionType }) => !hidden && compositionType === 'appearance')
    : [];

/** What stands in for a video that does not play. */
export const stillOf = (entry: HeroGalleryEntry) =>
  entry.cover?.url || entry.thumbnailUrl || entry.sourceImageUrl || entry.lastFrameUrl || null;
