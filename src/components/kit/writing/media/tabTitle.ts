import type { MediaTab } from '@/helpers/media/entries';
import type { EditedKind } from '@/helpers/story/editorPlaces';

/** For a storyline, the foreground pictures are called cover art. */
export const tabTitle = (kind: EditedKind, tab: MediaTab) =>
  kind === 'storyline' && tab === 'foreground' ? 'media.coverArt' : (`media.${tab}` as const);
