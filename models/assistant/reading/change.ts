import { type Gender, upperFirst } from '../../language/pronouns';
import type { FieldName } from '../form';
import { type Topic, topicOf } from './about';
import type { Degree } from './quality';

/** Facts that the assistant invents on request. */
export type Invention = 'name' | 'surname' | 'nickname' | 'secret' | 'wants';

/** One small change to an existing persona. */
export type Change =
  | { kind: 'name'; name: string; of?: string; isLast?: boolean }
  | { kind: 'invent'; what: Invention }
  | { kind: 'age'; age: number }
  | { kind: 'years'; by: number; isExact?: boolean }
  | { kind: 'gender'; gender: Gender; phrase: string }
  | ({ kind: 'degree'; of?: string } & Degree)
  | { kind: 'look'; noun: string; how: string }
  | { kind: 'become'; phrase: string }
  | { kind: 'swap'; what: string; by: string; otherwise?: Change }
  /** About another person whom the texts mention. */
  | { kind: 'other'; who: string; how: string }
  | { kind: 'go'; what: string; otherwise?: string }
  | { kind: 'add'; told: string; topic: Topic; under?: string }
  | { kind: 'length'; way: 1 | -1 }
  | { kind: 'tone'; word: string };

export interface Wishes {
  changes: Change[];
  /** The text to change, if the user named one. */
  field?: FieldName;
}

export const THEM = '(?:her|him|them|me|my character|the character|my persona|the persona)';
export const THEIR = '(?:her|his|their|my|the|your)';
export const THEY = '(?:she|he|they|i|it|my character|the character)';
export const AMOUNT =
  '(?:(?:just )?(?:a (?:little )?(?:bit|lot|little|touch)|much|slightly|way|far|even|still|somewhat) )?';
export const BODY =
  'hair|eyes|skin|beard|face|voice|nose|hands|teeth|lips|moustache|eyebrows|complexion|smile|legs|arms|fingers|ears|neck';

export const add = (told: string, topic: Topic = topicOf(told)): Change => ({ kind: 'add', told, topic });
export const named = (name: string, of?: string): Change => ({
  kind: 'name',
  name: name
    .replace(/^(?:to|as) |,? because .*$/gis, '')
    .split(' ')
    .slice(0, 4)
    .map(upperFirst)
    .join(' '),
  ...(of && { of }),
});
