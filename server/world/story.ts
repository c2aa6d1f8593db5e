import type { ChatSettings, EndingType } from '@/types/chat';
import type { ContentRating } from '@/types/common';
import type { CharacterSheet, CodexEntry, FunctionMode, StatDefinition } from '@/types/functions';

/** One story of the sample world: what its page shows, who is in it and how it is told. */
export interface Story {
  slug: string;
  /** The creator's name. */
  by: string;
  category: string;
  title: string;
  summary: string;
  plot: string;
  /** The opening scenes to choose from. */
  opening: string[];
  tags: string[];
  audience?: 'male' | 'female';
  rating?: ContentRating;
  language?: string;
  /** Title and summary in other languages. */
  also?: Record<string, { title: string; plotSummary: string }>;
  /** Days since it was published. */
  age: number;
  /** How widely it is played, 1 to 100. */
  fame: number;
  cast: Role[];
  persona?: { name: string; about: string };
  functions?: StoryFunctions;
  honorMode?: 'default-off' | 'default-on' | 'required';
  settings?: ChatSettings;
  tale: Tale;
}

export interface Role {
  /** Also the file name of the face. */
  key: string;
  name: string;
  /** What the storyteller calls them, where it is not their first name. */
  called?: string;
  /** One line for readers. */
  summary: string;
  about: string;
  /** Small things this person does, as whole sentences. */
  does: string[];
  /** What this person answers: words that call for it, joined by "|", and the answer with its gesture. */
  knows: Record<string, string>;
  /** What this person answers to what every player asks sooner or later. */
  asked?: Partial<Record<Topic, string>>;
  says?: Partial<Record<Stance, string[]>>;
  sheet?: CharacterSheet;
}

/** What a player's message does to the people in the scene. */
export type Stance = 'question' | 'agree' | 'refuse' | 'kind' | 'threat' | 'odd' | 'wait' | 'speech';

/**
 * Who are you? What is going on here? What is the plan? Are you lying to me? Why do you care? What if I refuse?
 * And: I am scared; I am tired; you are beautiful.
 */
export type Topic = 'who' | 'here' | 'plan' | 'truth' | 'why' | 'unless' | 'fear' | 'rest' | 'love';

export interface StoryFunctions {
  mode: FunctionMode;
  dice?: FunctionMode;
  endings?: FunctionMode;
  stats?: StatDefinition[];
  codex?: CodexEntry[];
  prompt?: string;
}

/** What the built-in storyteller tells from. Texts speak to the player as "you"; {{user}} is the player's name. */
export interface Tale {
  /** Weather, light, noises: sentences that fit anywhere in this story. */
  air: string[];
  /** What a close look may find, each once. */
  finds?: string[];
  /** The way through: each act is told until its scenes are used up. */
  acts: Scene[][];
  endings: Ending[];
}

export interface Scene {
  /** Words in the player's message that call for this scene before the others of its act. */
  on?: string;
  text: string;
  /** What the player might do next, and what comes of it. */
  ask?: Option[];
  /** Something whose outcome the dice decide. */
  roll?: Roll;
  /** The slug of the codex entry that comes to light here. */
  reads?: string;
  /** What the scene does to the player's sheet. */
  change?: SheetChange;
}

export interface Option {
  do: string;
  so: string;
  roll?: Roll;
  change?: SheetChange;
  /** Which ending this choice leads to, in the last act. */
  ending?: number;
}

export interface Roll {
  for: string;
  dc: number;
  /** The stat whose value helps: one for every two points above ten. */
  stat?: string;
  win: string;
  lose: string;
  winChange?: SheetChange;
  loseChange?: SheetChange;
}

export interface SheetChange {
  why: string;
  stats?: Record<string, number>;
  gain?: string;
  lose?: string;
}

export interface Ending {
  type: EndingType;
  title: string;
  text: string;
  epilogue: string;
}
