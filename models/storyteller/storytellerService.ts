import type { SummaryDetailLevel } from '@/helpers/story/summaryCost';
import type { Message } from '@/types/message';
import type { ModelEndpointClient } from './remote/endpoint';
import type { ReplyStreamer, Turn } from './turn';

export interface StorytellerService {
  reply: ReplyStreamer;
  summarise(turn: Turn, ask: StorySummaryRequest): Promise<ResultWithTokenCounts<StorySummary>>;
  suggest(turn: Turn): Promise<ResultWithTokenCounts<PlayerMessageSuggestion[]>>;
  assist(turn: Turn, ask: WritingAssistRequest): Promise<ResultWithTokenCounts<string>>;
  /** Translates a text into the language with this code. Missing if the storyteller can't translate. */
  translate?(text: string, language: string): Promise<string>;
  /** Missing for the built-in storyteller. */
  model?: ModelEndpointClient;
  /** Prepares for the first request. */
  wake?(): void;
  close?(): Promise<unknown>;
}

export interface StorySummaryRequest {
  /** A chapter summarizes messages, an arc summarizes chapters, and a recap reminds the player of the last events. */
  of: 'chapter' | 'arc' | 'recap';
  /** The text to summarize, oldest first; for an arc, each item is a chapter summary. */
  messages: Message[];
  instruction?: string;
  /** Recaps have only one length. */
  detail?: SummaryDetailLevel;
}

export interface StorySummary {
  title: string;
  summary: string;
}

export interface PlayerMessageSuggestion {
  label: string;
  content: string;
}

export interface WritingAssistRequest {
  /** "refine" improves the existing text, "write" adds text according to the instruction. */
  mode: 'write' | 'refine';
  text: string;
  instruction: string;
}

export interface ResultWithTokenCounts<Result> {
  result: Result;
  /** Token counts by the model; if missing, the caller estimates them. */
  tokens?: { input: number; output: number };
}
