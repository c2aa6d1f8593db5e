import type { AgentEvent } from '@/types/agent';
import type { StatSchema } from '@/types/functions';
import type { FieldName, Form } from './form';
import type { Facts } from './reading';
import type { Tools } from './tools';
import type { Question } from './words/sayings';

/** What the assistant remembers of a conversation. */
export interface Memory {
  /** What was said, oldest first. */
  said: { role: 'user' | 'assistant'; text: string }[];
  facts: Facts;
  /** Another one is another persona. */
  take: number;
  /** What she has written herself, and may write anew. */
  written: Partial<Record<FieldName, string>>;
  /** What stood there before she last wrote, and what she knew. */
  before?: { texts: Record<FieldName, string>; facts: Facts; take: number };
  /** She has written somebody. */
  hasBegun?: boolean;
  /** Single words have been changed since: the texts are no longer what she would make of the facts. */
  isAltered?: boolean;
  asked?: Question;
  /** All that she has asked or offered so far. */
  told: Question[];
}

export interface Ask {
  /** Of the conversation. */
  id: string;
  message: string;
  form: Form;
  schema: StatSchema;
  tools: Tools;
  memory: Memory;
}

export interface Outcome {
  /** One of the moods that she is drawn in. */
  emotion: string;
  memory: Partial<Memory>;
  /** As counted by a model. */
  tokens?: { input: number; output: number };
  /** Something was wished for, and nothing came of it. */
  isFree?: boolean;
}

/** Answers one message: with what is thought, done and said, as it happens. */
export type Helper = (ask: Ask, signal: AbortSignal) => AsyncGenerator<AgentEvent, Outcome>;
