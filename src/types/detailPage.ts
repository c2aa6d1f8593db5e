import type { Character } from './character';
import type { MediaRef } from './common';
import type { Storyline } from './storyline';

export type DetailKind = 'storyline' | 'character';

/** Fields that only stories or only characters have may be missing. */
export type DetailRecord = Storyline & Character;

export interface HeroGalleryEntry extends MediaRef {
  isLoop?: boolean;
  _id: string;
  description?: string;
  cover?: MediaRef;
  characterName?: string;
}

export type DetailTag =
  | { id: string; name: string; originalName: string; isCategory?: undefined }
  | { id: string; name: string; categoryKey: string; isCategory: true };

/** The page stores more fields in the same object. */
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
