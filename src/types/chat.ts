import type { Character } from './character';
import type { ChatSettings } from './chatSettings';
import type { CharacterSheet } from './functions';
import type { LlmModel } from './llm';
import type { Message } from './message';
import type { StoryCharacter } from './snapshots';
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
