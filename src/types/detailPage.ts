import type { Character } from './character';
import type { MediaRef } from './common';
import type { Storyline } from './storyline';

export type DetailKind = 'storyline' | 'character';

/** Story or character on its own page. Fields that only one of them has may be missing. */
export type DetailRecord = Storyline & Character;

/** Image or video in the page's header. */
export interface HeroGalleryEntry extends MediaRef {
  isLoop?: boolean;
  _id: string;
  description?: string;
  /** Thumbnail of a video. */
  cover?: MediaRef;
  /** Name of the character, if the image is a character's cover. */
  characterName?: string;
}

/** Tag or category in the row of tags; the category comes first. */
export type DetailTag =
  | { id: string; name: string; originalName: string; isCategory?: undefined }
  | { id: string; name: string; categoryKey: string; isCategory: true };

/** State shared between a detail page and its layout. The page stores more fields in the same object. */
export interface DetailPageState {
  /** Image or video that the header shows. */
  selectedImageUrl?: HeroGalleryEntry | null;
  /** The panel below the header is open: the gallery, or a character's outfits. */
  isGalleryVisible: boolean;
  galleryMode?: 'media' | 'loadout';
  isTagsExpanded: boolean;
  dropdownMenu: boolean;
  /** True if the page shows a chat's copy of the record, without comments and related content. */
  snapshot: boolean;
}

/** Whether the current user has liked or collected the record, and the total counts. */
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
