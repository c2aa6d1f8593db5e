import type { Character } from './character';
import type { ChatSettings } from './chatSettings';
import type { CharacterSheet } from './functions';
import type { LlmModel } from './llm';
import type { Message } from './message';
import type { StoryCharacter } from './snapshots';
import type { Storyline, StorylineSnapshot } from './storyline';
import type { TtsVoice } from './voice';

export type { CharacterSheet } from './functions';

export interface ChatInfo {
  _id: string;
  _storylineId: string;
  storylineName?: string;
  /** ID of the current branch. The field `history` contains some data of this branch. */
  _chatHistoryId: string;
  /**
   * Query parameters that the server expects in calls about this chat: the current branch, and the last message that
   * the client knows.
   */
  expects?: ('branch' | 'after')[];
  history?: Partial<ChatHistory>;
  messageCount?: number;
  chapterCount?: number;
  latestMessage?: Message;
  latestMessageCreatedAt?: string;
  ending?: HistoryEnding;
  _llmId?: string | null;
  llm?: LlmModel;
  dmLlm?: LlmModel;
  settings: ChatSettings;
  /**
   * Players of the chat with their personas; the first persona is the default one. The list is empty until the chat has
   * been set up.
   */
  players?: ChatPlayer[];
  playerRoles?: { _userId: string; _characterId: string }[];
  multiPersona?: boolean;
  storyCharacters?: StoryCharacter[];
  _disabledCharacterIds?: string[];
  storylineSnapshot?: StorylineSnapshot;
  /** The current version of the story, which may be newer than the chat's copy. */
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
  /** Time at which a deleted chat is removed permanently. */
  expiresAt?: string;
}

export interface ChatPlayer {
  _userId: string;
  _characterId?: string;
  character?: Character;
  characterSnapshot?: Partial<Character>;
}

/** Fields of a chat's own copy of a character. Later changes to the original don't affect it. */
export interface ChatCharacter extends Omit<Character, 'sheets'> {
  sheets?: CharacterSheet;
  /** How the character has developed in this chat. */
  characterNote?: string;
  /** Earlier names of the character, oldest first. */
  previousNames?: string[];
  /** Number of images that the story still hides, by composition type. */
  lockedMediaCounts?: Record<string, number>;
  unlockedMediaIds?: string[];
  hiddenMediaCount?: number;
  /** ID of the player's own character that was created from this one. */
  _exportedCharacterId?: string;
}

export interface ChangedCharacter {
  chatInfo?: ChatInfo;
  character?: ChatCharacter;
}

export type ArchiveStatus = 'hot' | 'archiving' | 'archived' | 'restoring';
export type EndingType = 'happy' | 'bittersweet' | 'tragic' | 'neutral' | 'true' | 'secret';

/** If the application doesn't know the type of an ending, it shows the type's name. */
export interface HistoryEnding {
  endingType: EndingType | string;
  title?: string;
  epilogue?: string;
}

/** Branch of a chat: one of several ways in which its story continues. */
export interface ChatHistory {
  _id: string;
  name?: string;
  /** Whether the branch is archived; missing or empty means "hot" (not archived). */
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

/** Summary of a range of messages, part of the chat's memory. */
export interface Chapter extends MemorySummary {
  chapterNumber: number;
  /** Position of the chapter's first message in the branch, starting at 0. */
  messagesFrom: number;
  messagesTo: number;
  messagesTokens?: number;
}

/** Summary of several chapters, part of the chat's memory. */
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
  disabled?: boolean;
  manual?: boolean;
  llmUsage?: {
    llmSnapshot?: { name?: string; model?: string };
    promptTokens?: number;
    completionTokens?: number;
    totalCost?: number;
    balanceTypes?: ('free' | 'paid')[];
  };
}
