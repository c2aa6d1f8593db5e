import type { UserProfile } from '@/types/user';
import type { Row } from '../kit/collection';

/** Names that look the same are the same name: letters of another size or width, unseen signs, a second dot on an i. */
export const nameKey = (name: string) =>
  name
    .normalize('NFKC')
    .replace(/\p{Default_Ignorable_Code_Point}+/gu, '')
    .trim()
    .toLowerCase()
    .replace(/(?<=\p{Soft_Dotted})\u0307+/gu, '');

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
