import type { Character } from './character';
import type { MediaRef } from './common';
import type { Storyline } from './storyline';

export type DetailKind = 'storyline' | 'character';

/** What a detail page may show. The fields that only one kind has are absent on the other. */
export type DetailRecord = Storyline & Character;

/** One picture or video that the hero can show. */
export interface HeroGalleryEntry extends MediaRef {
  isLoop?: boolean;
  _id: string;
  description?: string;
  /** The still of a video. */
  cover?: MediaRef;
  /** Whom the cover of a cast member shows. */
  characterName?: string;
}

/** A chip of the tag row: a tag, or the category that stands before them. */
export type DetailTag =
  | { id: string; name: string; originalName: string; isCategory?: undefined }
  | { id: string; name: string; categoryKey: string; isCategory: true };

/** What a page and its layout both know and change. The page keeps more in the same record. */
export interface DetailPageState {
  /** What the hero shows. */
  selectedImageUrl?: HeroGalleryEntry | null;
  /** The panel under the hero is open: the gallery, or a character's outfits. */
  isGalleryVisible: boolean;
  galleryMode?: 'media' | 'loadout';
  isTagsExpanded: boolean;
  dropdownMenu: boolean;
  /** The page shows a copy as somebody's chat has it: nothing there to discuss, and nothing related. */
  snapshot: boolean;
}

/** How the record stands with its reader. */
export interface RecordMarks {
  isLiked: boolean;
  isCollected: boolean;
  likeCount: number;
  collectCount: number;
}

export type ActivityType = 'likes' | 'collects';

export interface BottomBarArgs {
  isLiked: boolean;
  isCollected: boolean;
  snapshot: boolean;
  onActivity: (type: ActivityType) => void;
  version?: number;
}
