/*
 * Defines the changes a request can ask for, together with the word patterns and small
 * constructors that help to read them. A change only describes what is wanted; nothing here
 * applies it to a text.
 */
import { type Gender, upperFirst } from '../../language/pronouns';
import type { PersonaFieldName } from '../form';
import type { QualityChange } from './quality';
import { findTopicOfStatement, type PersonaTopic } from './statements';

export type InventableFact = 'name' | 'surname' | 'nickname' | 'secret' | 'wants';

/**
 * The kind decides which other properties exist, so narrow on it first. In 'years', by is signed:
 * -3 makes the persona three years younger.
 */
export type PersonaChange =
  | { kind: 'name'; name: string; of?: string; isLast?: boolean }
  | { kind: 'invent'; what: InventableFact }
  | { kind: 'age'; age: number }
  | { kind: 'years'; by: number; isExact?: boolean }
  | { kind: 'gender'; gender: Gender; phrase: string }
  | ({ kind: 'degree'; of?: string } & QualityChange)
  | { kind: 'look'; noun: string; how: string }
  | { kind: 'become'; phrase: string }
  | { kind: 'swap'; what: string; by: string; otherwise?: PersonaChange }
  /** Changes another person who is mentioned in the texts. */
  | { kind: 'other'; who: string; how: string }
  | { kind: 'go'; what: string; otherwise?: string }
  | { kind: 'add'; told: string; topic: PersonaTopic; under?: string }
  | { kind: 'length'; way: 1 | -1 }
  | { kind: 'tone'; word: string };

export interface RequestedChanges {
  changes: PersonaChange[];
  field?: PersonaFieldName;
}

/**
 * These strings are parts for larger expressions. Their groups don't capture, so inserting one
 * leaves the numbering of the surrounding captures as it was.
 */
export const PERSONA_OBJECT_PATTERN = '(?:her|him|them|me|my character|the character|my persona|the persona)';
export const PERSONA_POSSESSIVE_PATTERN = '(?:her|his|their|my|the|your)';
export const PERSONA_SUBJECT_PATTERN = '(?:she|he|they|i|it|my character|the character)';
/**
 * The whole group is optional and includes its trailing space, so the next word must follow
 * directly, without another space.
 */
export const DEGREE_WORDS_PATTERN =
  '(?:(?:just )?(?:a (?:little )?(?:bit|lot|little|touch)|much|slightly|way|far|even|still|somewhat) )?';
/**
 * Unlike the patterns above, this is a bare list of alternatives. Wrap it in a group before adding
 * anything around it.
 */
export const BODY_PARTS_PATTERN =
  'hair|eyes|skin|beard|face|voice|nose|hands|teeth|lips|moustache|eyebrows|complexion|smile|legs|arms|fingers|ears|neck';

export const createTextAdditionChange = (
  text: string,
  topic: PersonaTopic = findTopicOfStatement(text),
): PersonaChange => ({
  kind: 'add',
  told: text,
  topic,
});
/**
 * Turns "to mary ann because it fits" into "Mary Ann": the lead-in and the reason are cut, then at
 * most four words are kept and capitalised. The of property is left out when no other bearer of
 * the name is given.
 */
export const createNameChange = (name: string, of?: string): PersonaChange => ({
  kind: 'name',
  name: name
    .replace(/^(?:to|as) |,? because .*$/gis, '')
    .split(' ')
    .slice(0, 4)
    .map(upperFirst)
    .join(' '),
  ...(of && { of }),
});
