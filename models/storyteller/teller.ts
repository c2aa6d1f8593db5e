import type { SummaryDetail } from '@/helpers/story/summaryCost';
import type { Message } from '@/types/message';
import type { Endpoint } from './remote/endpoint';
import type { Storyteller, Turn } from './turn';

/** Whoever tells the stories of this server: the teller of this house, or a model. */
export interface Teller {
  /** Tells one reply, as it grows. */
  reply: Storyteller;
  /** Retells a part of the story in a few sentences, under a title. */
  summarise(turn: Turn, ask: SummaryAsk): Promise<Written<Summary>>;
  /** What the player might say or do next. */
  suggest(turn: Turn): Promise<Written<Suggestion[]>>;
  /** Writes the player's next message. */
  assist(turn: Turn, ask: AssistAsk): Promise<Written<string>>;
  /** Puts what somebody has said into another language, named by its code. Not everybody can. */
  translate?(text: string, language: string): Promise<string>;
  /** The model itself, where there is one: for those who have something else to ask it. */
  model?: Endpoint;
  /** Makes ready for the first question. */
  wake?(): void;
  close?(): Promise<unknown>;
}

export interface SummaryAsk {
  /** A chapter covers messages, an arc covers chapters; a recap reminds the player of what came last. */
  of: 'chapter' | 'arc' | 'recap';
  /** What is retold, oldest first; for an arc each is the summary of a chapter. */
  messages: Message[];
  /** What the player wants otherwise. */
  instruction?: string;
  /** How much of it the player wants kept; of a recap there is one length. */
  detail?: SummaryDetail;
}

export interface Summary {
  title: string;
  summary: string;
}

export interface Suggestion {
  /** A few words for a button. */
  label: string;
  /** The message as the player would send it. */
  content: string;
}

export interface AssistAsk {
  /** "refine" improves what stands there, "write" adds what the instruction wishes. */
  mode: 'write' | 'refine';
  text: string;
  instruction: string;
}

export interface Written<Result> {
  result: Result;
  /** What a model has counted; without it the caller estimates. */
  tokens?: { input: number; output: number };
}
