import type { MediaTab } from '@/helpers/media/mediaEntries';
import type { EditableRecordKind } from '@/helpers/story/editorRoutes';

/** For a storyline, the foreground pictures are called cover art. */
export const getMediaTabTitleKey = (kind: EditableRecordKind, tab: MediaTab) =>
  kind === 'storyline' && tab === 'foreground' ? 'media.coverArt' : (`media.${tab}` as const);
