/*
 * Adapts the general record page controller to storylines. The functions passed to it read the
 * route and decide whether the open chat's copy can be shown, what is requested otherwise, and
 * which picture comes first. They keep no state of their own; loading and page state are left to
 * the controller.
 */
import type { CommentFocus } from '@/types/comment';
import type { HeroGalleryEntry } from '@/types/detailPage';
import type { Storyline, StorylineSnapshot } from '@/types/storyline';
import {
  createCharacterGalleryEntry,
  createCoverGalleryEntry,
  createVideoCoverGalleryEntry,
} from '../detail/heroGallery';
import { createRecordPageController, type RecordPageDependencies } from '../detail/recordPage';

export interface StorylinePageParams extends CommentFocus {
  _storylineId?: string;
  /** "chat-storyline" shows the open chat's copy of the storyline. */
  snapshotType?: string;
  preview?: string;
  draft?: string;
  src?: string;
  utm_source?: string;
  utm_campaign?: string;
}

interface Tools extends RecordPageDependencies {
  /** The open chat's copy of the storyline. */
  openChatStoryline: () => StorylineSnapshot | null | undefined;
  canGoBack: () => boolean;
}

export const createStorylinePageController = ({ openChatStoryline, canGoBack, ...tools }: Tools) =>
  createRecordPageController<StorylinePageParams, Storyline>(tools, {
    idOf: ({ _storylineId }) => _storylineId,
    viewOf: ({ snapshotType }) => snapshotType,
    copyOf({ _storylineId, snapshotType }) {
      const snapshot = snapshotType === 'chat-storyline' ? openChatStoryline() : null;
      // A copy names its storyline in `_storylineId`, or in `_id` if that is missing. One with the
      // id "copy" that belongs to "a" is shown on page "a" under the id "a"; a copy of another
      // storyline is ignored.
      const isOfPage = snapshot && (snapshot._storylineId ?? snapshot._id) === _storylineId;
      return isOfPage ? { ...snapshot, _id: _storylineId } : null;
    },
    // Gives a request, or an error key if the route has no id. The source of the visit goes only
    // with the first request, so reloads carry none.
    placeOf: (route, isFirst) =>
      route._storylineId
        ? {
            path: `storylines/${route._storylineId}`,
            params: { ...modeOf(route), ...(isFirst && getVisitSource(route, canGoBack())) },
          }
        : 'storylines.errorMissingId',
    openingEntry,
  });

/**
 * Only the exact text "true" turns on the draft; an empty `preview` is left undefined.
 */
const modeOf = ({ preview, draft }: StorylinePageParams) => ({
  excludeOwner: true,
  preview: preview || undefined,
  draft: draft === 'true' || undefined,
});

/**
 * "direct" is used only if there is no source, no campaign field and no page to go back to.
 */
const getVisitSource = ({ src, utm_source, utm_campaign }: StorylinePageParams, canGoBack: boolean) => ({
  src: src || (utm_source || utm_campaign || canGoBack ? undefined : 'direct'),
  utm_source: utm_source || undefined,
  utm_campaign: utm_campaign || undefined,
});

/**
 * The first picture available wins: video cover, cover, first character, then first media entry.
 */
function openingEntry(storyline: Storyline): HeroGalleryEntry | null {
  const [member] = storyline.characterSnapshots ?? [];
  return (
    createVideoCoverGalleryEntry(storyline) ??
    createCoverGalleryEntry(storyline) ??
    (member && createCharacterGalleryEntry(member, 0)) ??
    storyline.media?.[0] ??
    null
  );
}
