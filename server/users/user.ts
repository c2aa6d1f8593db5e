import type { UserProfile } from '@/types/user';
import type { Row } from '../kit/collection';

/** Letters of other alphabets, and the Latin ones that they pass for in large or in small. */
const LOOKS = new Map(
  ['аaвbеeкkмmнhоoрpсcтtуyхxіiјjѕsһhԁdԛqԝwѵv', 'αaβbεeηhιiκkμmνvοoρpτtυyχxζz', 'օoսuոnհhցgքf'].flatMap(pairs =>
    Array.from({ length: pairs.length / 2 }, (_, i) => [pairs[2 * i]!, pairs[2 * i + 1]!] as const),
  ),
);

/**
 * Names that look the same are the same name: letters of another size or width, or of another alphabet, unseen signs, a
 * second dot on an i.
 */
export const nameKey = (name: string) =>
  name
    .normalize('NFKC')
    .replace(/\p{Default_Ignorable_Code_Point}+/gu, '')
    .trim()
    .toLowerCase()
    .replace(/(?<=\p{Soft_Dotted})\u0307+/gu, '')
    .replace(/[^\0-\x7f]/g, letter => LOOKS.get(letter) ?? letter);

/** A person as the application shows them. How they sign in stands in their account. */
export interface User extends UserProfile, Row {
  /** The user name as it is looked up. */
  nameKey: string;
  /** When the credit for a full account was given; guests have only the smaller one they began with. */
  welcomedAt?: string;
  ageVerifiedAt?: string;
  /** Who brought this user here. */
  _refereeId?: string;
}
