import type { User } from './types';

/** Whether they still wait for what newcomers are given. Before it came by playing, it came on the next day. */
export const awaitsWelcome = ({ settlesAt, welcomeIn }: User) =>
  welcomeIn ? welcomeIn.moves > 0 : settlesAt !== undefined;

/**
 * Somebody as others meet them in their notices and lists. Guests can call themselves anything, again and again: to others
 * they are guests.
 */
export const metAs = ({ _id, username, cover, isAnonymous }: User): Pick<User, '_id' | 'username' | 'cover'> =>
  isAnonymous ? { _id, username: 'Guest' } : { _id, username, cover };
