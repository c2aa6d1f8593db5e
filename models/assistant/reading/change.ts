import { type Gender, upperFirst } from '../../language/pronouns';
import type { FieldName } from '../form';
import { type Topic, topicOf } from './about';
import type { Degree } from './quality';

/** What she makes up when somebody leaves it to her. */
export type Invention = 'name' | 'surname' | 'nickname' | 'secret' | 'wants';

/** What a small wish changes of somebody who is there already, and nothing else. */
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
  /** Of somebody else whom the texts name. */
  | { kind: 'other'; who: string; how: string }
  | { kind: 'go'; what: string; otherwise?: string }
  | { kind: 'add'; told: string; topic: Topic; under?: string }
  | { kind: 'length'; way: 1 | -1 }
  | { kind: 'tone'; word: string };

export interface Wishes {
  changes: Change[];
  /** Where, if it was said. */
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
