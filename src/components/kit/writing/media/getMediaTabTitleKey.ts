/*
 * Picks the translation key for a tab's title; a storyline's foreground tab is called cover art.
 */
import type { MediaTab } from '@/helpers/media/mediaEntries';
import type { EditableRecordKind } from '@/helpers/story/editorRoutes';

export const getMediaTabTitleKey = (kind: EditableRecordKind, tab: MediaTab) =>
  kind === 'storyline' && tab === 'foreground' ? 'media.coverArt' : (`media.${tab}` as const);
