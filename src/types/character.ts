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

/** New records have no `_id` until they are saved. */
export interface Character extends Localised {
  _id: string;
  _userId?: string;
  user?: PublicUser;
  creatorUsername?: string;
  version?: number;
  /**
   * Changes to a published character that wait for approval. They replace the fields of the same name in the editor.
   */
  draft?: { body?: Partial<Character>; flagged?: boolean; status?: ReviewStatus; reason?: string };
  createdAt?: string;
  /** Time at which the current summary was written, if it was changed after the first save. */
  summarizedAt?: string;
  /** Text of the summary at the time of `summarizedAt`, if it was changed later. */
  summarizedFrom?: string;
  editedAt?: string;
  /** ID created by the device, with which it finds the saved record if the server's response was lost. */
  draftKey?: string;
  publishedAt?: string;
  status?: ReviewStatus;
  reason?: string;
  mirroredFrom?: unknown;
  deleted?: boolean;
  estimatedPromptTokens?: number;

  name?: string;
  gender?: string;
  /** Translation key below `characterEdit.ageGroup`. */
  ageGroup?: string;
  descriptionSummary?: string;
  description?: string;
  /** Description that only the storyteller reads. Without advanced mode, it equals `description`. */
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
  /** True for a story's copy of a character that was changed on this device. */
  update?: boolean;
}
