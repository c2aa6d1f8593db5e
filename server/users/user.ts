import type { UserProfile } from '@/types/user';
import type { Row } from '../../kit/collection';

/** So many that somebody has still to make, and when they made the last. */
interface Moves {
  moves: number;
  movedAt?: number;
  /** They have played for it, and were told that it takes a little longer. */
  isLate?: boolean;
  /** What everybody begins with comes with it: their place had none left. */
  withFirst?: boolean;
}

/** A person as the application shows them. How they sign in stands in their account. */
export interface User extends UserProfile, Row {
  /** The user name as it is looked up. */
  nameKey: string;
  /** The same as one sees it at a glance. */
  looks?: string;
  /** The one before, which stays theirs for a while. */
  formerNameKey?: string;
  /** When the credit for a full account was given; guests have only the smaller one they began with. */
  welcomedAt?: string;
  /** They had an account before, and what newcomers are given. */
  isBack?: boolean;
  ageVerifiedAt?: string;
  /**
   * A mark that all have who came, or got a full account, at the same place on the same day: a class, or somebody who is
   * many people.
   */
  circle?: string;
  /** They joined in a rush, when more accounts were made at one place than people make: until then they count as guests do. */
  settlesAt?: string;
  /** And what newcomers are given comes with so many more moves in stories. */
  welcomeIn?: Moves;
  /** Who brought this user here. */
  _refereeId?: string;
}

/** Whether they still wait for what newcomers are given. Before it came by playing, it came on the next day. */
export const awaitsWelcome = ({ settlesAt, welcomeIn }: User) =>
  welcomeIn ? welcomeIn.moves > 0 : settlesAt !== undefined;

/**
 * Somebody as others meet them in their notices and lists. Guests can call themselves anything, again and again: to others
 * they are guests.
 */
export const metAs = ({ _id, username, cover, isAnonymous }: User): Pick<User, '_id' | 'username' | 'cover'> =>
  isAnonymous ? { _id, username: 'Guest' } : { _id, username, cover };
