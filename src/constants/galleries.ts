/*
 * Defines the filter choices of galleries: source, date, loop, link and star. Every list starts
 * with `all`, the choice that doesn't narrow the results. `satisfies` checks the entries against
 * `OptionItem` while `as const` keeps the exact keys, from which union types can be derived.
 */
import type { OptionItem } from './options';

export const GALLERY_SOURCE_OPTIONS = [
  { key: 'all', translationKey: 'gallery.source.all' },
  { key: 'generated', translationKey: 'gallery.source.generated' },
  { key: 'uploaded', translationKey: 'gallery.source.uploaded' },
] as const satisfies OptionItem[];

/**
 * Unlike `EXPLORE_CONTENT_FROM_OPTIONS`, this has no `hour`, so the two sets of keys are not
 * interchangeable.
 */
export const GALLERY_DATE_RANGE_OPTIONS = [
  { key: 'all', translationKey: 'gallery.dateRange.all' },
  { key: 'today', translationKey: 'gallery.dateRange.today' },
  { key: 'week', translationKey: 'gallery.dateRange.week' },
  { key: 'month', translationKey: 'gallery.dateRange.month' },
] as const satisfies OptionItem[];

/**
 * These entries also have an English label beside the translation key. The key `nonloop` is all
 * lower case, while its translation key ends in `nonLoop`.
 */
export const GALLERY_LOOP_OPTIONS = [
  { key: 'all', translationKey: 'gallery.loop.all', label: 'All' },
  { key: 'loop', translationKey: 'gallery.loop.loopOnly', label: 'Loop only' },
  { key: 'nonloop', translationKey: 'gallery.loop.nonLoop', label: 'Non-loop' },
] as const satisfies OptionItem[];

export const GALLERY_LINKED_OPTIONS = [
  { key: 'all', translationKey: 'gallery.linked.all' },
  { key: 'character', translationKey: 'gallery.linked.character' },
  { key: 'storyline', translationKey: 'gallery.linked.storyline' },
  { key: 'chat', translationKey: 'gallery.linked.chat' },
  { key: 'standalone', translationKey: 'gallery.linked.standalone' },
] as const satisfies OptionItem[];

export const GALLERY_STARRED_OPTIONS = [
  { key: 'all', translationKey: 'gallery.starred.all', label: 'All' },
  { key: 'starred', translationKey: 'gallery.starred.starred', label: 'Starred only' },
] as const satisfies OptionItem[];
