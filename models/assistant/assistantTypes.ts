import type { AgentEvent } from '@/types/agent';
import type { StatSchema } from '@/types/functions';
import type { FieldName, Form } from './form';
import type { Facts } from './reading';
import type { Tools } from './tools';
import type { Question } from './words/phrases';

export interface AssistantMemory {
  /** Messages of the conversation, oldest first. */
  said: { role: 'user' | 'assistant'; text: string }[];
  facts: Facts;
  /** A new number makes the assistant invent a different persona. */
  take: number;
  /** Texts that the assistant wrote itself, so it may overwrite them. */
  written: Partial<Record<FieldName, string>>;
  /** The state before the assistant's last change, for undo. */
  before?: { texts: Record<FieldName, string>; facts: Facts; take: number };
  /** The assistant has already written a persona in this conversation. */
  hasBegun?: boolean;
  /** The user has changed texts of the assistant. Generating them again from the facts would lose these changes. */
  isAltered?: boolean;
  asked?: Question;
  /** Questions that the assistant has already asked, so that it repeats none. */
  told: Question[];
}

export interface AssistantTurnInput {
  /** Id of the conversation. */
  id: string;
  message: string;
  form: Form;
  schema: StatSchema;
  tools: Tools;
  memory: AssistantMemory;
}

export interface AssistantResult {
  /** Emotion of the assistant, which determines the picture beside its reply. */
  emotion: string;
  memory: Partial<AssistantMemory>;
  /** Number of tokens that the language model used. */
  tokens?: { input: number; output: number };
  /** The request had no result, so it is free of charge. */
  isFree?: boolean;
}

/** Answers one message as a stream of events: reasoning, tool calls and text. */
export type PersonaAssistant = (
  input: AssistantTurnInput,
  signal: AbortSignal,
) => AsyncGenerator<AgentEvent, AssistantResult>;
