/*
 * Describes one possible reading of a word: its class, its dictionary form and a cost that is
 * lower for likelier readings.
 */
import type { VerbForm } from './tree';

export type GrammarWordClass =
  | 'noun'
  | 'name'
  | 'verb'
  | 'adjective'
  | 'adverb'
  | 'article'
  | 'possessive'
  | 'number'
  | 'pronoun'
  | 'lead'
  | 'particle'
  | 'and'
  | 'link'
  | 'who'
  | 'to'
  | 'not'
  | 'there'
  | 'mark'
  | 'speech';

export interface PossibleWordClass {
  is: GrammarWordClass;
  /** Form of the word in the dictionary. */
  base: string;
  cost: number;
  form?: VerbForm;
  isMany?: boolean;
}
