/*
 * Describes one way to read a word: its class, its dictionary form and what choosing that reading
 * costs a parse.
 */
import type { Form } from './tree';

export type Sort =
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

export interface Reading {
  is: Sort;
  /** The dictionary form. */
  base: string;
  cost: number;
  form?: Form;
  isMany?: boolean;
}
