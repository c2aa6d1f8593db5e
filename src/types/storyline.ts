import type { Character } from './character';
import type { ChatSettings } from './chatSettings';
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
import type { CodexEntry, DmConfig, FunctionMode, StatSchema, ToolSetting } from './functions';
import type { MediaEntry } from './media';
import type { MusicPlaylist } from './music';

/** New records have no `_id` until they are saved. */
export interface Storyline extends Localised {
  _id: string;
  _userId?: string;
  user?: PublicUser;
  creatorUsername?: string;
  version?: number;
  createdAt?: string;
  /** Time at which the current summary was written, if it was changed after the first save. */
  summarizedAt?: string;
  /** Text of the summary at the time of `summarizedAt`, if it was changed later. */
  summarizedFrom?: string;
  editedAt?: string;
  /** ID created by the device, with which it finds the saved record if the server's response was lost. */
  draftKey?: string;
  publishedAt?: string;
  /**
   * Characters that became public together with the story. The values are their previous visibilities, by character ID.
   */
  publishedCast?: Record<string, Visibility>;
  mirroredFrom?: unknown;
  /** ID of the original story on the sister edition. Only editable copies have it. */
  _originalId?: string;
  draft?: boolean | { flagged?: boolean };
  liked?: boolean;
  saved?: boolean;

  title?: string;
  /** Short version of the plot. It may contain the placeholders {{user}} and {{char}}. */
  plotSummary?: string;
  plot?: string;
  /** Plot that only the storyteller reads. Without advanced mode, it equals `plot`. */
  promptPlot?: string;
  promptGuideline?: string;
  reminder?: string;
  aiOutputReminder?: string;
  /** Alternative opening messages of the story. */
  firstMessages?: string[];
  changeLog?: string;
  translationProgress?: {
    status?: string;
    languageCodes?: string[];
    /** How much of the translation is finished, in percent as text, such as "40%". */
    progress?: string;
    model?: string;
    pollCount?: number;
    lastPolledAt?: string;
  };

  category?: string;
  tags?: Tag[];
  tagSnapshots?: { name: string }[];
  targetAudience?: { gender: 'male' | 'female' | null };
  contentRating?: ContentRating;
  nsfw?: boolean;
  smut?: boolean;
  sfwOnly?: boolean;

  /** Copies of the cast from the last update; `characters` contains their current versions. */
  characterSnapshots?: Character[];
  personaSnapshots?: Character[];
  characters?: Character[];
  personas?: Character[];
  defaultCharacterVisibility?: 'public' | 'unlisted';
  codexLockedCharacterCount?: number;

  media?: MediaEntry[];
  hiddenMediaCount?: number;
  cover?: MediaRef;
  _customCoverMediaId?: string;
  videoCover?: { url?: string; thumbnailUrl?: string; _mediaId?: string } | null;
  videoCoverThumbnail?: { url?: string } | null;
  visualNovelReady?: boolean;
  introVideoUrl?: string;
  introVideoThumbnail?: string;

  advancedMode?: boolean;
  secretMode?: boolean;
  storytellerPrompt?: string | null;
  mediaPickerPrompt?: string | null;
  musicPickerPrompt?: string | null;
  illustrationPickerPrompt?: string | null;
  mediaPickerModelGroup?: string | null;
  _defaultLlmId?: string | null;
  defaultLlmGroup?: string;
  defaultLlmNote?: string | null;
  defaultChatSettings?: ChatSettings;

  toolSettings?: ToolSetting[];
  functionsMode?: FunctionMode;
  functionsPrompt?: string | null;
  functionsReminder?: string | null;
  _characterManagerImageModelId?: string;
  characterManagerImageOff?: boolean;
  _sceneIllustratorImageModelId?: string;
  statSchema?: StatSchema | null;
  codex?: CodexEntry[] | null;
  dmV2Ready?: boolean;
  /**
   * Whether players can or must use honor mode, in which earlier turns can't be changed. In chat settings, this field
   * is a boolean.
   */
  honorMode?: 'default-off' | 'default-on' | 'required' | null;
  _dmConfigId?: string | null;
  _dmConfigName?: string | null;
  dmConfigSnapshot?: DmConfig | null;
  dmConfig?: DmConfig | null;
  dmMode?: 'required' | 'optional' | null;

  _musicPlaylistIds?: string[];
  musicPlaylists?: MusicPlaylist[];
  musicTrackNotes?: { _musicId: string; note: string }[];
  _defaultMusicId?: string;
  soundtrackChatEnabled?: boolean;

  visibility?: Visibility;
  localVisibility?: Visibility;
  status?: ReviewStatus;
  reason?: string;
  appealReason?: string;
  revision?: StorylineRevision;
  pendingRevision?: StorylineRevision;
  notifyCollectors?: boolean;
  monetized?: boolean;
  featured?: boolean;
  commentsDisabled?: boolean;
  giftsReceived?: ReceivedGift[];

  engagement?: Engagement;
  chapters?: unknown[];
  estimatedTotalTokens?: number;
  estimatedPromptTokens?: number;
  estimatedCharactersPromptTokens?: number;
  estimatedStorytellerTokens?: number;
  estimatedFunctionsTokens?: number;
  estimatedCodexTokens?: number;
  estimatedCodexOnDemandTokens?: number;
  estimatedCodexCharactersTokens?: number;
  estimatedFirstMessagesTokens?: number[];
}

export interface StorylineRevision {
  status: 'draft' | 'reviewing' | 'appealing' | 'rejected';
  body?: Partial<Storyline>;
  bodyUnset?: (keyof Storyline)[];
  /** Version number that the update will get; missing means the story's version plus 1. */
  targetVersion?: number;
  revisionVersion?: number;
  reason?: string;
  appealReason?: string;
  /** Updates are reviewed in the order of this time. */
  submittedAt?: string;
}

export interface StorylineSnapshot extends Storyline {
  /** ID of the original story, if `_id` is the copy's own. */
  _storylineId?: string;
  _characterIds?: string[];
}
