/*
 * Holds the list of gallery filters and turns a collection section into groups with progress
 * counts. filterGallerySection narrows the visible media and the locked counts by the same filter,
 * sorts both into the same groups and drops the empty ones. The filter type is derived from the
 * list, so a new filter starts there.
 */
import type { CollectionSection } from '@/types/gallery';
import type { Glyph } from '@/types/glyph';
import type { MediaRecord } from '@/types/media';

interface Filter {
  value: string;
  label: string;
  glyph?: Glyph;
}

export const CHAT_GALLERY_FILTERS = [
  { value: 'all', label: 'category.all' },
  { value: 'foreground', label: 'common.character', glyph: ['ion', 'person'] },
  { value: 'background', label: 'chatSettings.gallery.backgrounds', glyph: ['material', 'landscape'] },
  { value: 'appearance', label: 'editCharacter.loadout', glyph: ['ion', 'shirt'] },
  { value: 'illustration', label: 'chatSettings.gallery.segIllustrations', glyph: ['community', 'image-frame'] },
  { value: 'lightnovel', label: 'chatInput.lightNovel', glyph: ['ion', 'image'] },
  { value: 'manga', label: 'chatInput.manga', glyph: ['community', 'book-open-variant'] },
  { value: 'video', label: 'chatInput.video', glyph: ['community', 'movie-open'] },
] as const satisfies readonly Filter[];

export type GalleryFilter = (typeof CHAT_GALLERY_FILTERS)[number]['value'];

/** Filters without an entry hide media that was generated from replies. */
export const STORY_MEDIA_FILTER_PARAMS: Partial<Record<GalleryFilter, Record<string, string>>> = {
  all: { category: 'adaptations' },
  lightnovel: { mediaType: 'light-novel' },
  manga: { mediaType: 'manga' },
  video: { type: 'video' },
};

/** Regular pictures come first and need no heading. */
const GROUPS = ['regular', 'appearance', 'background', 'illustration'] as const;
type Group = (typeof GROUPS)[number];

interface SectionView {
  groups: { group: Group; media: MediaRecord[]; locked: number }[];
  count: number;
  collected: number;
  /** Includes pictures that are still locked. */
  total: number;
}

/**
 * 'foreground', unknown and missing types all land in 'regular'.
 */
const groupOf = (type?: string): Group => GROUPS.find(group => group === type) ?? 'regular';
/**
 * Filters outside these four, such as 'manga', let every type through. The four need an exact
 * match, so a picture without a type fails them, even 'foreground'.
 */
const isShownBy = (filter: GalleryFilter, type?: string) =>
  !['foreground', 'background', 'appearance', 'illustration'].includes(filter) || type === filter;

/** Returns null when no picture remains. */
export function filterGallerySection(
  section: CollectionSection,
  filter: GalleryFilter,
  isGeneratedOnly: boolean,
): SectionView | null {
  const media = (section.media ?? []).filter(
    one => isShownBy(filter, one.compositionType) && (!isGeneratedOnly || one.generated),
  );
  // Locked pictures are known only as counts per type, which don't say whether they were
  // generated, so the generated-only view leaves them out.
  const locked = isGeneratedOnly
    ? []
    : Object.entries(section.lockedMediaCounts ?? {}).filter(([type]) => isShownBy(filter, type));
  const groups = GROUPS.map(group => ({
    group,
    media: media.filter(one => groupOf(one.compositionType) === group),
    locked: sumCounts(locked.filter(([type]) => groupOf(type) === group).map(([, count]) => count)),
  })).filter(one => one.media.length || one.locked);
  const hidden = sumCounts(groups.map(one => one.locked));
  // A picture that was never hidden is no progress, unless it is an illustration. One plain and
  // one hidden foreground picture with 3 locked ones give 1 of 4.
  const collected = media.filter(one => one.hidden || one.compositionType === 'illustration').length;
  return groups.length ? { groups, count: media.length + hidden, collected, total: collected + hidden } : null;
}

/**
 * The start value makes an empty list add up to 0; without it reduce would throw.
 */
export const sumCounts = (counts: readonly number[]) => counts.reduce((all, count) => all + count, 0);
