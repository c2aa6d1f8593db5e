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

/** A story with its cast, prompts, settings and publishing state. A new record has no `_id` until its first save. */
export interface Storyline extends Localised {
  _id: string;
  _userId?: string;
  user?: PublicUser;
  creatorUsername?: string;
  version?: number;
  createdAt?: string;
  /** When its summary was written as it stands, if that was later. */
  summarizedAt?: string;
  /** What its summary said then, if it was changed since its first save. */
  summarizedFrom?: string;
  editedAt?: string;
  /** By which the device that made it knows it again, should the answer have been lost. */
  draftKey?: string;
  publishedAt?: string;
  /** Who became public with the story, by id, and who could see them before. */
  publishedCast?: Record<string, Visibility>;
  mirroredFrom?: unknown;
  /** Of a copy that was made to be edited: the story that comes from the sister edition. */
  _originalId?: string;
  draft?: boolean | { flagged?: boolean };
  liked?: boolean;
  saved?: boolean;

  title?: string;
  /** May hold {{user}} and {{char}}, as `plot` may. */
  plotSummary?: string;
  plot?: string;
  /** What the storyteller reads; equal to `plot` outside advanced mode. */
  promptPlot?: string;
  promptGuideline?: string;
  reminder?: string;
  aiOutputReminder?: string;
  /** The opening scenes to choose from. */
  firstMessages?: string[];
  changeLog?: string;
  translationProgress?: {
    status?: string;
    languageCodes?: string[];
    /** A share such as "40%". */
    progress?: string;
    model?: string;
    pollCount?: number;
    lastPolledAt?: string;
  };

  /** One of `STORYLINE_CATEGORIES`. */
  category?: string;
  tags?: Tag[];
  tagSnapshots?: { name: string }[];
  targetAudience?: { gender: 'male' | 'female' | null };
  contentRating?: ContentRating;
  nsfw?: boolean;
  smut?: boolean;
  sfwOnly?: boolean;

  /** Copies of the cast as of their last update; `characters` are the same characters as they are now. */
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
  /** The clip with which the home screen introduces the story. */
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
  /** Whether chats may be, or must be, played forward only. The chat setting of this name is a flag. */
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

/** An update of a published storyline, as its creator sees it. */
export interface StorylineRevision {
  status: 'draft' | 'reviewing' | 'appealing' | 'rejected';
  body?: Partial<Storyline>;
  bodyUnset?: (keyof Storyline)[];
  /** Absent: the storyline's version plus 1. */
  targetVersion?: number;
  revisionVersion?: number;
  reason?: string;
  appealReason?: string;
  /** Reviews are done in the order in which they were asked for. */
  submittedAt?: string;
}

/** The storyline as it was when a chat started. */
export interface StorylineSnapshot extends Storyline {
  /** Whose copy it is, where `_id` is its own. */
  _storylineId?: string;
  _characterIds?: string[];
}
