import type { Character } from './character';
import type { Localised, MediaRef } from './common';
import type { CharacterSheet } from './functions';
import type { LlmModel } from './llm';
import type { Message } from './message';
import type { Storyline, StorylineSnapshot } from './storyline';
import type { TtsVoice } from './voice';

export type { CharacterSheet } from './functions';

/** One chat of the signed-in user with a storyline. */
export interface ChatInfo {
  _id: string;
  _storylineId: string;
  storylineName?: string;
  /** The current branch; `history` is a short copy of it. */
  _chatHistoryId: string;
  /** What this server wants to read in the query of calls about the chat: the branch they are meant for, and the message they follow. */
  expects?: ('branch' | 'after')[];
  history?: Partial<ChatHistory>;
  messageCount?: number;
  chapterCount?: number;
  latestMessage?: Message;
  latestMessageCreatedAt?: string;
  /** Present once the current branch has reached an ending. */
  ending?: HistoryEnding;
  _llmId?: string | null;
  llm?: LlmModel;
  dmLlm?: LlmModel;
  settings: ChatSettings;
  /** The first is the default persona; none means the chat has not been set up yet. */
  players?: ChatPlayer[];
  playerRoles?: { _userId: string; _characterId: string }[];
  multiPersona?: boolean;
  storyCharacters?: StoryCharacter[];
  /** Switched off: the storyteller does not know them. */
  _disabledCharacterIds?: string[];
  storylineSnapshot?: StorylineSnapshot;
  /** The same story as it is today. */
  storyline?: Pick<Storyline, '_id' | '_userId' | 'creatorUsername' | 'version' | 'dmConfigSnapshot'> & {
    characterSnapshots?: Pick<Character, '_id' | 'version' | 'deleted'>[];
    personaSnapshots?: Pick<Character, '_id' | 'version' | 'deleted'>[];
  };
  savedMessageTimestamps?: string[];
  _narratorTTSVoiceId?: string | null;
  narratorVoice?: TtsVoice;
  languageCode?: string;
  updateStatus?: string;
  updateLater?: boolean;
  isRevisionPreview?: boolean;
  revisionPreviewVersion?: number;
  createdAt?: string;
  updatedAt?: string;
  /** Of a deleted chat: when it goes for good. */
  expiresAt?: string;
}

export interface ChatPlayer {
  _userId: string;
  _characterId?: string;
  character?: Character;
  characterSnapshot?: Partial<Character>;
}

/** A character as chats carry it: the cast, the personas and whoever the story made up on the way. */
export interface StoryCharacter extends Localised {
  _id: string;
  name?: string;
  cover?: MediaRef;
  description?: string;
  promptDescription?: string;
  /** false hides it. */
  active?: boolean;
  /** Only passes through the story. */
  extra?: boolean;
  _mediaIds?: string[];
  sheets?: CharacterSheet;
  characterNote?: string;
  previousNames?: string[];
}

/** What only a chat's own copy of a character has: later changes of the original do not reach it. */
export interface ChatCharacter extends Omit<Character, 'sheets'> {
  sheets?: CharacterSheet;
  /** How they have developed in this chat. */
  characterNote?: string;
  /** What they were called before, the first name first. */
  previousNames?: string[];
  /** Pictures that the story still hides, by composition type. */
  lockedMediaCounts?: Record<string, number>;
  /** Those that were hidden until the story showed them. */
  unlockedMediaIds?: string[];
  hiddenMediaCount?: number;
  /** The player's own character that was made of this one. */
  _exportedCharacterId?: string;
}

/** What a change of somebody in a chat is answered with. */
export interface ChangedCharacter {
  chatInfo?: ChatInfo;
  character?: ChatCharacter;
}

export type ArchiveStatus = 'hot' | 'archiving' | 'archived' | 'restoring';
export type EndingType = 'happy' | 'bittersweet' | 'tragic' | 'neutral' | 'true' | 'secret';

/** A type that this build does not know is shown as it is. */
export interface HistoryEnding {
  endingType: EndingType | string;
  title?: string;
  epilogue?: string;
}

/** A branch or playthrough of a chat. */
export interface ChatHistory {
  _id: string;
  name?: string;
  /** Absent or empty means "hot". */
  archiveStatus?: ArchiveStatus;
  createdAt?: string;
  latestMessageCreatedAt?: string;
  latestMessage?: Message;
  ending?: HistoryEnding;
  visualNovelVisibility?: 'public' | 'private';
  chatSnapshot?: Partial<
    Pick<ChatInfo, 'messageCount' | 'storylineSnapshot' | 'settings' | 'players' | '_llmId' | '_narratorTTSVoiceId'>
  >;
  expiresAt?: string;
}

export type AutoGenMode = 'narration' | 'lightnovel' | 'manga' | 'visual-novel' | 'music' | 'video';

/** Settings travel whole: keys this build does not know are sent back as they came. */
export interface ChatSettings {
  promptVersion?: number;
  aiControlBehavior?: 'control' | 'no-control';
  continueBehavior?: 'control' | 'no-control';
  /** null: as the storyteller likes. */
  perspective?: '1st' | '2nd' | '3rd' | null;
  temperature?: 'low' | 'medium' | 'high' | 'max';
  responseLength?: 'short' | 'medium' | 'long';
  responseTokenLimit?: 'capped' | 'high' | 'max';
  reasoning?: boolean;
  reasoningEffort?: string | null;
  cacheExpiryTime?: '5min' | '1hr';
  disableMediaPicker?: boolean;
  enabledTools?: string[];
  autoGenModes?: AutoGenMode[];
  ttsMode?: 'narration' | 'cinematic' | 'audiobook';
  speakingRate?: number;
  charactersSpeakingRate?: number;
  visualNovelVoice?: boolean;
  autoCreateBackground?: boolean;
  autoEditBackground?: boolean;
  autoCreateCharacter?: boolean;
  autoEditCharacter?: boolean;
  autoEditCharacterCount?: number;
  mangaMaxPages?: number;
  mangaAutoCreateCharacter?: boolean;
  mangaAutoEditCharacter?: boolean;
  lightNovelAutoCreateCharacter?: boolean;
  lightNovelAutoEditCharacter?: boolean;
  videoAutoCreateCharacter?: boolean;
  videoAutoEditCharacter?: boolean;
  videoSceneAutoGenerateBeats?: boolean;
  honorMode?: boolean;
  useCreatorFunctions?: boolean;
  dmEnabled?: boolean;
  _dmLlmId?: string | null;
  /** null: the default. */
  _autoCreateCharacterModelId?: string | null;
  characterManagerImageOff?: boolean;
  _sceneIllustratorImageModelId?: string | null;
  _lightNovelImageGenModelId?: string | null;
  _imageGenModelId?: string | null;
  contextLimitOverride?: number | null;
  disableStoryMusic?: boolean;
  _ttsModelId?: string;
  ttsPromptInstructions?: string;
  _mangaImageGenModelId?: string;
  mangaPromptInstructions?: string;
  lightNovelPromptInstructions?: string;
  imageGenPerspective?: '3rd-person' | 'pov';
  _autoEditCharacterModelId?: string;
  _autoCreateBackgroundModelId?: string;
  _autoEditBackgroundModelId?: string;
  _videoSceneModelId?: string;
  videoSceneResolution?: string;
  videoSceneDuration?: number;
  videoSceneAspectRatio?: '16:9' | '1:1' | '9:16';
  videoScenePerspective?: '3rd-person' | 'pov';
  videoScenePromptInstructions?: string;
  _musicGenModelId?: string;
  musicVocalMode?: 'auto' | 'instrumental' | 'vocal';
  /** null: the chat's language. */
  musicLyricsLanguage?: string | null;
  musicPromptInstructions?: string;
  _mediaEditModelId?: string;
  [key: string]: unknown;
}

/** A summary of a range of messages, part of the chat's memory. */
export interface Chapter extends MemorySummary {
  chapterNumber: number;
  /** Positions in the branch, the first message being 0; both ends belong to the chapter. */
  messagesFrom: number;
  messagesTo: number;
  messagesTokens?: number;
}

/** A summary of a range of chapters. */
export interface Arc extends MemorySummary {
  arcNumber: number;
  chaptersFrom: number;
  chaptersTo: number;
  chaptersTokens?: number;
}

interface MemorySummary {
  _id: string;
  title?: string;
  description?: string;
  summary?: string;
  summaryTokens?: number;
  /** Switched off by the player: not part of the memory in use. */
  disabled?: boolean;
  /** Written by the player. */
  manual?: boolean;
  llmUsage?: {
    llmSnapshot?: { name?: string; model?: string };
    promptTokens?: number;
    completionTokens?: number;
    totalCost?: number;
    balanceTypes?: ('free' | 'paid')[];
  };
}

/** The sheets of a chat's characters as of one reply, by character id. */
export type CharacterStates = Record<string, LiveSheet>;

export interface LiveSheet extends CharacterSheet {
  /** The picture that shows what they look like now. */
  activeAppearance?: { _mediaId?: string };
}

/** What the story soundtrack does at a reply. */
export interface MusicSnapshot {
  action: 'play' | 'stop';
  title?: string;
  _musicId?: string;
  url?: string;
  imageUrl?: string;
  duration?: number;
  loop?: boolean;
}
