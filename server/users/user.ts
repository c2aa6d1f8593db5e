import type { User } from './types';

/**
 * Somebody as others meet them in their notices and lists. Guests can call themselves anything, again and again: to others
 * they are guests.
 */
export const publicProfile = ({ _id, username, cover, isAnonymous }: User): Pick<User, '_id' | 'username' | 'cover'> =>
  isAnonymous ? { _id, username: 'Guest' } : { _id, username, cover };
