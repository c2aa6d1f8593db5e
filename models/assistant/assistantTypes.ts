import type { AgentEvent } from '@/types/agent';
import type { StatSchema } from '@/types/functions';
import type { FieldName, Form } from './form';
import type { Facts } from './reading';
import type { Tools } from './tools';
import type { Question } from './words/phrases';

export interface AssistantMemory {
  /** Messages, oldest first. */
  said: { role: 'user' | 'assistant'; text: string }[];
  facts: Facts;
  /** A new number makes the assistant invent a different persona. */
  take: number;
  /** Texts by the assistant itself, which it may overwrite. */
  written: Partial<Record<FieldName, string>>;
  /** The state before the assistant's last change, for undo. */
  before?: { texts: Record<FieldName, string>; facts: Facts; take: number };
  /** The assistant has already written a persona. */
  hasBegun?: boolean;
  /** The texts were edited since, so generating them again from the facts would lose changes. */
  isAltered?: boolean;
  asked?: Question;
  /** Everything that the assistant has asked or offered so far. */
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
  /** Selects the assistant's picture. */
  emotion: string;
  memory: Partial<AssistantMemory>;
  /** Token usage as the model reports it. */
  tokens?: { input: number; output: number };
  /** The request had no result, so it is free of charge. */
  isFree?: boolean;
}

/** Answers one message as a stream of events: reasoning, tool calls and text. */
export type PersonaAssistant = (
  input: AssistantTurnInput,
  signal: AbortSignal,
) => AsyncGenerator<AgentEvent, AssistantResult>;
