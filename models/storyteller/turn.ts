import type { Character } from '@/types/character';
import type { Arc, Chapter } from '@/types/chat';
import type { LlmModel } from '@/types/llm';
import type { Message, MessageChoice, MessageType, RoundBoundary, ToolCall, UsageRecord } from '@/types/message';
import type { MusicTrack } from '@/types/music';
import type { StorylineSnapshot } from '@/types/storyline';
import type { ChatSettings } from '../../src/types/chatSettings';
import type { CharacterStates, StoryCharacter } from '../../src/types/snapshots';
import type { CodexChanges, CodexEntryState } from './codex';

export interface Turn {
  chatId: string;
  storylineId: string;
  storyline: StorylineSnapshot;
  settings: ChatSettings;
  model?: LlmModel;
  player: { _id: string; name: string; description?: string; characterNote?: string; previousNames?: string[] };
  /** The current branch, oldest first. If the player has written a message, it is the last one. */
  messages: Message[];
  mode: MessageType;
  /** The player's instruction for a new version of the reply. */
  instruction?: string;
  /** Number of replies that this message already has. Each attempt gives another text. */
  attempt: number;
  /** The existing replies to this message, which the new one must not repeat. */
  others?: string[];
  /** Names of the enabled functions, such as "roll_dice". */
  functions: string[];
  characterState?: CharacterStates;
  /** Summaries of the story so far. Their positions are indexes into `messages`. */
  chapters?: Chapter[];
  arcs?: Arc[];
  codex?: CodexEntryState[];
  /** Characters that a codex entry can bring into the story. */
  guests?: Character[];
  newcomers?: StoryCharacter[];
  /** Descriptions that the player has changed since the story began. */
  changes?: { _id: string; name: string; lines: string[] }[];
  tracks?: MusicTrack[];
  /** The player may not see the prompt, so thoughts, which could quote it, are hidden too. */
  isSecret?: boolean;
}

/** Changes that only the storyteller uses, and clients never see. They are deleted together with the reply. */
export interface StoredStoryChanges {
  codex?: CodexChanges;
  /** Changed descriptions of characters, by id. */
  people?: Record<string, string>;
}

export type ReplyEvent =
  | { type: 'reasoning'; text: string }
  | { type: 'content'; text: string }
  /** Sent twice with the same id: when the function starts and when it has finished. */
  | { type: 'tool'; call: ToolCall }
  /** A new round of thinking, writing and function calls begins. */
  | { type: 'round' }
  | { type: 'fields'; fields: Partial<MessageChoice> }
  /** Stored with the reply, but never sent to clients. */
  | { type: 'storyChanges'; storyChanges: StoredStoryChanges }
  | { type: 'usage'; usage: Omit<UsageRecord, '_id'> }
  | { type: 'finish'; reason: string };

export type ReplyStreamer = (turn: Turn, options: TellingOptions) => AsyncGenerator<ReplyEvent>;

interface TellingOptions {
  /** Delays the output to a natural typing speed; tests pass a function without delay. */
  wait: (ms: number) => Promise<void>;
  signal?: AbortSignal;
}

export function applyReplyEvent(choice: MessageChoice, event: ReplyEvent, elapsed = 0): MessageChoice {
  switch (event.type) {
    case 'reasoning':
      return { ...choice, reasoning: (choice.reasoning ?? '') + event.text, timing: { reasoningElapsed: elapsed } };
    case 'content':
      return { ...choice, content: (choice.content ?? '') + event.text };
    case 'tool': {
      const calls = choice.toolCalls ?? [];
      const known = calls.some(({ id }) => id === event.call.id);
      return {
        ...choice,
        toolCalls: known ? calls.map(call => (call.id === event.call.id ? event.call : call)) : [...calls, event.call],
      };
    }
    case 'round':
      return { ...choice, roundBoundaries: [...(choice.roundBoundaries ?? []), boundary(choice, elapsed)] };
    case 'fields':
      return { ...choice, ...event.fields };
    case 'storyChanges':
      return choice;
    case 'usage':
      return {
        ...choice,
        llmUsages: [...(choice.llmUsages ?? []), { ...event.usage, _id: `${choice._id}-usage` }],
      };
    case 'finish': {
      const rounds = choice.roundBoundaries;
      return {
        ...choice,
        finishReason: event.reason,
        streaming: false,
        ...(rounds && { roundBoundaries: [...rounds, boundary(choice, elapsed)] }),
      };
    }
  }
}

const boundary = (choice: MessageChoice, e: number): RoundBoundary => ({
  r: choice.reasoning?.length ?? 0,
  c: choice.content?.length ?? 0,
  t: choice.toolCalls?.length ?? 0,
  e,
});

export const textOfMessage = (message?: Message): string => {
  const choice = message?.choices[message.choiceIndex ?? 0] ?? message?.choices[0];
  return choice?.content ?? '';
};
