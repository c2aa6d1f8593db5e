import type { CommentFocus } from '@/types/comment';
import type { HeroGalleryEntry } from '@/types/detailPage';
import type { Storyline, StorylineSnapshot } from '@/types/storyline';
import { castEntry, coverEntry, videoCoverEntry } from '../detail/gallery';
import { createRecordPage, type RecordPageTools } from '../detail/recordPage';

/** What the address of the page says. */
export interface StorylineRoute extends CommentFocus {
  _storylineId?: string;
  /** "chat-storyline": as the open chat has it. */
  snapshotType?: string;
  preview?: string;
  draft?: string;
  src?: string;
  utm_source?: string;
  utm_campaign?: string;
}

interface Tools extends RecordPageTools {
  /** The storyline as the chat that is open has it. */
  openChatStoryline: () => StorylineSnapshot | null | undefined;
  /** Whether somebody came here from another page of the application. */
  canGoBack: () => boolean;
}

/** One storyline being looked at. */
export const createStorylinePage = ({ openChatStoryline, canGoBack, ...tools }: Tools) =>
  createRecordPage<StorylineRoute, Storyline>(tools, {
    idOf: ({ _storylineId }) => _storylineId,
    viewOf: ({ snapshotType }) => snapshotType,
    copyOf({ _storylineId, snapshotType }) {
      const snapshot = snapshotType === 'chat-storyline' ? openChatStoryline() : null;
      // The chat that is open may be another story's.
      const isOfPage = snapshot && (snapshot._storylineId ?? snapshot._id) === _storylineId;
      return isOfPage ? { ...snapshot, _id: _storylineId } : null;
    },
    placeOf: (route, isFirst) =>
      route._storylineId
        ? {
            path: `storylines/${route._storylineId}`,
            params: { ...modeOf(route), ...(isFirst && entryOf(route, canGoBack())) },
          }
        : 'storylines.errorMissingId',
    openingEntry,
  });

const modeOf = ({ preview, draft }: StorylineRoute) => ({
  excludeOwner: true,
  preview: preview || undefined,
  draft: draft === 'true' || undefined,
});

/** Where the visit came from. An address typed or shared without a trace is a direct one. */
const entryOf = ({ src, utm_source, utm_campaign }: StorylineRoute, canGoBack: boolean) => ({
  src: src || (utm_source || utm_campaign || canGoBack ? undefined : 'direct'),
  utm_source: utm_source || undefined,
  utm_campaign: utm_campaign || undefined,
});

/** What the hero shows first. */
function openingEntry(storyline: Storyline): HeroGalleryEntry | null {
  const [member] = storyline.characterSnapshots ?? [];
  return (
    videoCoverEntry(storyline) ??
    coverEntry(storyline) ??
    (member && castEntry(member, 0)) ??
    storyline.media?.[0] ??
    null
  );
}
