import type { AgentEvent } from '@/types/agent';
import type { StatSchema } from '@/types/functions';
import type { PersonaFieldName, PersonaFormContents } from './form';
import type { PersonaFacts } from './reading';
import type { AssistantTools } from './tools';
import type { AssistantQuestionName } from './words/phrases';

export interface AssistantMemory {
  /** The oldest message comes first. */
  said: { role: 'user' | 'assistant'; text: string }[];
  facts: PersonaFacts;
  /** A new number makes the assistant invent a different persona. */
  take: number;
  /** Texts that the assistant wrote itself, so it may overwrite them. */
  written: Partial<Record<PersonaFieldName, string>>;
  /** The state before the assistant's last change, for undo. */
  before?: { texts: Record<PersonaFieldName, string>; facts: PersonaFacts; take: number };
  /** The assistant has already written a persona in this conversation. */
  hasBegun?: boolean;
  /** The user has changed texts of the assistant. Generating them again from the facts would lose these changes. */
  isAltered?: boolean;
  asked?: AssistantQuestionName;
  /** Questions that the assistant has already asked, so that it repeats none. */
  told: AssistantQuestionName[];
}

export interface AssistantTurnInput {
  /** Id of the conversation. */
  id: string;
  message: string;
  form: PersonaFormContents;
  schema: StatSchema;
  tools: AssistantTools;
  memory: AssistantMemory;
}

export interface AssistantResult {
  emotion: string;
  memory: Partial<AssistantMemory>;
  tokens?: { input: number; output: number };
  /** The request had no result, so it is free of charge. */
  isFree?: boolean;
}

export type PersonaAssistant = (
  input: AssistantTurnInput,
  signal: AbortSignal,
) => AsyncGenerator<AgentEvent, AssistantResult>;
