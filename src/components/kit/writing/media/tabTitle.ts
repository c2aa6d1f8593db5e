import type { MediaTab } from '@/helpers/media/entries';
import type { EditedKind } from '@/helpers/story/editorPlaces';

/** A storyline's foreground is its cover art. */
export const tabTitle = (kind: EditedKind, tab: MediaTab) =>
  kind === 'storyline' && tab === 'foreground' ? 'media.coverArt' : (`media.${tab}` as const);
