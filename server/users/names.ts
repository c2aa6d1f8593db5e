import { badRequest } from '../../kit/errors';
import { isDistorted, isWide, visibleLine } from '../../kit/plainText';
import { isWithin } from '../../kit/within';
import type { Store } from '../collections';
import { bareKey, isDead, isMixed, isOfTheHouse, keysByLines, nameKey, TICKS, withPlainLetters } from './looks';
import type { User } from './types';

const LONGEST = 30;
/** A name can be changed once in so long, and a former one is kept for its owner. */
export const NAME_RESTS_MS = 30 * 24 * 3600_000;

const isIllegible = (name: string) => isDead(name) || isDistorted(name) || isWide(name);

/** A user name as it is kept, or the reason why it cannot be one. */
export function readName(wanted: string): string {
  const name = withPlainLetters(visibleLine(wanted));
  if (!name) throw badRequest('Please choose a user name.');
  if (name.normalize('NFKC').includes('@')) throw badRequest('A user name cannot contain "@".');
  if ([...name].length > LONGEST) throw badRequest(`A user name has at most ${LONGEST} characters.`);
  if (name.search(TICKS) >= 0) throw badRequest('A user name cannot have a tick: it would look like a badge.');
  if (isMixed(name)) throw badRequest('Please write each word of a user name in one alphabet.');
  if (isIllegible(name)) throw badRequest('Please use letters that others can read.');
  if (isOfTheHouse(name)) throw badRequest('This name is kept for the people who run this place.');
  return name;
}

/** The same out of what a provider or an address calls somebody: they have not chosen it, so nothing is refused. */
export function nameFrom(known: string): string | undefined {
  const name = [...visibleLine(known.normalize('NFKC').replaceAll('@', ' ').replace(TICKS, ''))]
    .slice(0, LONGEST - 4)
    .join('')
    .trim();
  const isRefused = isMixed(name) || isIllegible(name) || isOfTheHouse(name);
  return isRefused ? undefined : name || undefined;
}

export const userByName = (store: Store, name: string) => store.users.one({ nameKey: nameKey(name) });

/** Somebody else who has this name, or one that looks the same, or had it until lately. */
export function namesakeOf(store: Store, name: string, user?: Pick<User, '_id'>): User | undefined {
  const isOther = (one?: User) => one !== undefined && one._id !== user?._id;
  const keys = keysByLines(name);
  const former = store.users
    .whereAny('formerNameKey', keys)
    .find(one => isOther(one) && isWithin(NAME_RESTS_MS, one.usernameChangedAt));
  return former ?? store.users.whereAny('looks', [...new Set(keys.map(bareKey))]).find(isOther);
}

/** Ask it in one step with taking the name. */
export function checkFree(store: Store, username: string, user?: Pick<User, '_id'>) {
  if (namesakeOf(store, username, user)) throw badRequest('This user name is taken.');
}

/** The members of a user that hold their name. */
export const named = (username: string) => {
  const key = nameKey(username);
  return { username, nameKey: key, looks: bareKey(key) };
};
