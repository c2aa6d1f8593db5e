import type {
  ContentRating,
  Engagement,
  Localised,
  MediaRef,
  PublicUser,
  ReceivedGift,
  ReviewStatus,
  Tag,
  Visibility,
} from './common';
import type { CharacterSheet } from './functions';
import type { MediaEntry } from './media';
import type { TtsVoice } from './voice';

/** A character or persona. A new record has no `_id` until its first save. */
export interface Character extends Localised {
  _id: string;
  _userId?: string;
  user?: PublicUser;
  creatorUsername?: string;
  version?: number;
  /** Changes of a published character that wait for approval; its fields lie over the record's own. */
  draft?: { body?: Partial<Character>; flagged?: boolean; status?: ReviewStatus; reason?: string };
  createdAt?: string;
  /** When its summary was written as it stands, if that was later. */
  summarizedAt?: string;
  /** What its summary said then, if it was changed since its first save. */
  summarizedFrom?: string;
  editedAt?: string;
  /** By which the device that made it knows it again, should the answer have been lost. */
  draftKey?: string;
  publishedAt?: string;
  status?: ReviewStatus;
  reason?: string;
  mirroredFrom?: unknown;
  deleted?: boolean;
  estimatedPromptTokens?: number;

  name?: string;
  gender?: string;
  /** A key of `characterEdit.ageGroup`. */
  ageGroup?: string;
  descriptionSummary?: string;
  description?: string;
  /** What the storyteller reads; equal to `description` outside advanced mode. */
  promptDescription?: string;
  exampleDialogue?: string;
  advancedMode?: boolean;
  secretMode?: boolean;

  visibility?: Visibility;
  localVisibility?: Visibility;
  contentRating?: ContentRating;
  nsfw?: boolean;
  tags?: Tag[];

  media?: MediaEntry[];
  _mediaIds?: string[];
  cover?: MediaRef;
  /** An address; stands behind the character. */
  backgroundCover?: string;
  _customCoverMediaId?: string;
  videoCover?: { url?: string; thumbnailUrl?: string; _mediaId?: string } | null;
  videoCoverThumbnail?: { url?: string } | null;
  _defaultAppearanceMediaId?: string;

  voices?: TtsVoice[];
  sheets?: CharacterSheet;

  engagement?: Engagement;
  giftsReceived?: ReceivedGift[];
  commentsDisabled?: boolean;
  liked?: boolean;
  saved?: boolean;
  /** Set on a storyline's copy that was refreshed on this device. */
  update?: boolean;
}
