import type { Store } from '../collections';
import { badRequest } from '../kit/errors';
import { visibleLine } from '../kit/plainText';
import { nameKey, type User } from './user';

const LONGEST = 30;

/** Alphabets that share letters to the eye. */
const LOOK_ALIKE = ['Latin', 'Cyrillic', 'Greek', 'Armenian', 'Cherokee', 'Coptic'].map(
  script => new RegExp(`\\p{Script=${script}}`, 'u'),
);

/** Whether a word is written in two alphabets, so that it passes for another. Only a space ends a word. */
const isMixed = (name: string) =>
  name
    .normalize('NFKC')
    .split(/\s+/)
    .some(word => LOOK_ALIKE.filter(script => script.test(word)).length > 1);

/** A user name as it is kept, or the reason why it cannot be one. */
export function readName(wanted: string): string {
  const name = visibleLine(wanted);
  if (!name) throw badRequest('Please choose a user name.');
  if (name.includes('@')) throw badRequest('A user name cannot contain "@".');
  if ([...name].length > LONGEST) throw badRequest(`A user name has at most ${LONGEST} characters.`);
  if (isMixed(name)) throw badRequest('Please write each word of a user name in one alphabet.');
  return name;
}

/** The same out of what a provider or an address calls somebody: they have not chosen it, so nothing is refused. */
export function nameFrom(known: string): string | undefined {
  const name = [...visibleLine(known.replaceAll('@', ' '))]
    .slice(0, LONGEST - 4)
    .join('')
    .trim();
  return isMixed(name) ? undefined : name || undefined;
}

export const userByName = (store: Store, name: string) => store.users.one({ nameKey: nameKey(name) });

/** Ask it in one step with taking the name. */
export function checkFree(store: Store, username: string, user?: Pick<User, '_id'>) {
  const namesake = userByName(store, username);
  if (namesake && namesake._id !== user?._id) throw badRequest('This user name is taken.');
}

/** The members of a user that hold their name. */
export const named = (username: string) => ({ username, nameKey: nameKey(username) });
