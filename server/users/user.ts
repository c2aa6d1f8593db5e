import type { User } from './types';

/**
 * The public part of a profile. Guests are always shown as "Guest", because they can change their names at any time.
 */
export const getPublicProfile = ({
  _id,
  username,
  cover,
  isAnonymous,
}: User): Pick<User, '_id' | 'username' | 'cover'> =>
  isAnonymous ? { _id, username: 'Guest' } : { _id, username, cover };
