import type { MediaTab } from '@/helpers/media/entries';
import type { WrittenKind } from '@/helpers/story/editorPlaces';

/** A storyline's foreground is its cover art. */
export const tabTitle = (kind: WrittenKind, tab: MediaTab) =>
  kind === 'storyline' && tab === 'foreground' ? 'media.coverArt' : (`media.${tab}` as const);
