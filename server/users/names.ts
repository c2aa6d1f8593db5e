/*
 * Decides which usernames may be used and finds who holds them. A typed name passes
 * normalizeUserName, which cleans it or throws the reason for refusing it;
 * requireAvailableUserName then looks for another user with a similar name, current or recent.
 * Names taken from an account go through suggestUserName, which returns undefined instead of
 * throwing. The searches rely on the keys from createUserNameFields, so a username has to be saved
 * together with them.
 */
import { badRequest } from '../../kit/errors';
import { hasDistortingCharacters, hasExtraWideCharacters, toLineWithoutInvisibleCharacters } from '../../kit/plainText';
import { isWithinLastMs } from '../../kit/within';
import type { Store } from '../collections';
import {
  BADGE_LIKE_SYMBOLS_REGEX,
  hasMixedAlphabets,
  hasObsoleteLetters,
  isOfficialLookingName,
  listConfusableNameKeys,
  nameKey,
  removePunctuationFromNameKey,
  replaceDecorativeLetters,
} from './confusableNames';
import type { User } from './types';

const MAX_LENGTH = 30;
/** A user's former name stays reserved for the same time. */
export const NAME_CHANGE_INTERVAL_MS = 30 * 24 * 3600_000;

const isIllegible = (name: string) =>
  hasObsoleteLetters(name) || hasDistortingCharacters(name) || hasExtraWideCharacters(name);

export function normalizeUserName(wanted: string): string {
  const name = replaceDecorativeLetters(toLineWithoutInvisibleCharacters(wanted));
  if (!name) throw badRequest('Please choose a username.');
  // NFKC also turns the wide ＠ and the small ﹫ into a plain one.
  if (name.normalize('NFKC').includes('@')) throw badRequest('A username can’t contain "@".');
  // Spreading counts code points, so a simple emoji is one character, not two.
  if ([...name].length > MAX_LENGTH) throw badRequest(`A username can have at most ${MAX_LENGTH} characters.`);
  // Unlike test, search ignores the lastIndex that a global regex keeps between calls.
  if (name.search(BADGE_LIKE_SYMBOLS_REGEX) >= 0)
    throw badRequest('A username can’t contain a check mark, because it would look like a badge.');
  if (hasMixedAlphabets(name)) throw badRequest('Please use only one alphabet in each word of your username.');
  if (isIllegible(name)) throw badRequest('This username contains characters that can’t be used.');
  if (isOfficialLookingName(name)) throw badRequest('This username is reserved.');
  return name;
}

/**
 * Makes a user name from a provider's name or an e-mail address. Invalid characters are removed instead of rejected,
 * because the user didn't choose it.
 */
export function suggestUserName(known: string): string | undefined {
  // Cut to 26 characters, so that the two to four digits that findFreeName tries first still fit
  // into 30.
  const name = [
    ...toLineWithoutInvisibleCharacters(
      known.normalize('NFKC').replaceAll('@', ' ').replace(BADGE_LIKE_SYMBOLS_REGEX, ''),
    ),
  ]
    .slice(0, MAX_LENGTH - 4)
    .join('')
    .trim();
  const isRefused = hasMixedAlphabets(name) || isIllegible(name) || isOfficialLookingName(name);
  return isRefused ? undefined : name || undefined;
}

export const findUserByName = (store: Store, name: string) => store.users.one({ nameKey: nameKey(name) });

/** Includes users who had such a name until recently. */
export function findUserWithSimilarName(store: Store, name: string, user?: Pick<User, '_id'>): User | undefined {
  // Without a user, everybody counts as another.
  const isOther = (one?: User) => one !== undefined && one._id !== user?._id;
  const keys = listConfusableNameKeys(name);
  const former = store.users
    .whereAny('formerNameKey', keys)
    .find(one => isOther(one) && isWithinLastMs(NAME_CHANGE_INTERVAL_MS, one.usernameChangedAt));
  // Former names are compared by their whole key, current ones without punctuation, as looks is
  // stored.
  return former ?? store.users.whereAny('looks', [...new Set(keys.map(removePunctuationFromNameKey))]).find(isOther);
}

/** Call it in the same transaction in which the name is saved. */
export function requireAvailableUserName(store: Store, username: string, user?: Pick<User, '_id'>) {
  if (findUserWithSimilarName(store, username, user)) throw badRequest('This username is taken.');
}

export const createUserNameFields = (username: string) => {
  const key = nameKey(username);
  return { username, nameKey: key, looks: removePunctuationFromNameKey(key) };
};
