import type { Character } from '@/types/character';
import type { Arc, Chapter } from '@/types/chat';
import type { LlmModel } from '@/types/llm';
import type { Message, MessageChoice, MessageType, RoundBoundary, ToolCall, UsageRecord } from '@/types/message';
import type { MusicTrack } from '@/types/music';
import type { StorylineSnapshot } from '@/types/storyline';
import type { ChatSettings } from '../../src/types/chatSettings';
import type { CharacterStates, StoryCharacter } from '../../src/types/snapshots';
import type { CodexChanges, CodexPage } from './codex';

/** Everything a storyteller knows when it writes one reply. */
export interface Turn {
  chatId: string;
  storylineId: string;
  storyline: StorylineSnapshot;
  settings: ChatSettings;
  model?: LlmModel;
  player: { _id: string; name: string; description?: string; characterNote?: string; previousNames?: string[] };
  /** The branch up to the reply, oldest first; the player's newest message is the last one, if there is one. */
  messages: Message[];
  mode: MessageType;
  /** What a retry should do otherwise. */
  instruction?: string;
  /** How many replies this message has already: each is told differently. */
  attempt: number;
  /** The replies that this message has already: whoever asks for one more wants to read something else. */
  others?: string[];
  /** Names of the functions that the chat has switched on, such as "roll_dice". */
  functions: string[];
  characterState?: CharacterStates;
  /** Summaries of what was told so far; positions count from the first of `messages`. */
  chapters?: Chapter[];
  arcs?: Arc[];
  /** The codex as the story has left it. */
  codex?: CodexPage[];
  /** Whoever an entry of the codex may bring into the story. */
  guests?: Character[];
  /** Whoever has joined on the way. */
  newcomers?: StoryCharacter[];
  /** What the player has written about people since the story began, and still holds. */
  changes?: { _id: string; name: string; lines: string[] }[];
  /** The story's soundtrack, in order. */
  tracks?: MusicTrack[];
  /** The player may not read what the storyteller reads: then its thoughts, which quote that, are for nobody. */
  isSecret?: boolean;
}

/** What a reply has changed that only the storyteller reads. It goes when the reply goes. */
export interface Kept {
  codex?: CodexChanges;
  /** Descriptions of people whom the story has changed, by id. */
  people?: Record<string, string>;
}

/** What happens while a reply is written. */
export type StoryEvent =
  | { type: 'reasoning'; text: string }
  | { type: 'content'; text: string }
  /** Comes twice with the same id: while the function runs and when it has answered. */
  | { type: 'tool'; call: ToolCall }
  /** The storyteller has thought, written and called, and begins to think anew. */
  | { type: 'round' }
  /** Anything else that the reply carries: sheets, pictures, music, people who joined. */
  | { type: 'fields'; fields: Partial<MessageChoice> }
  /** Kept beside the reply, and never sent. */
  | { type: 'kept'; kept: Kept }
  | { type: 'usage'; usage: Omit<UsageRecord, '_id'> }
  | { type: 'finish'; reason: string };

export type Storyteller = (turn: Turn, options: TellingOptions) => AsyncGenerator<StoryEvent>;

interface TellingOptions {
  /** Waits as a person would expect writing to take; tests switch the waiting off. */
  wait: (ms: number) => Promise<void>;
  signal?: AbortSignal;
}

/** The reply after one more event: a chat keeps and sends this record. */
export function withEvent(choice: MessageChoice, event: StoryEvent, elapsed = 0): MessageChoice {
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
    case 'kept':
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

export const textOf = (message?: Message): string => {
  const choice = message?.choices[message.choiceIndex ?? 0] ?? message?.choices[0];
  return choice?.content ?? '';
};
