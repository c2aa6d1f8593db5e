import { badRequest } from './errors';
import { cleanLine, cleanText } from './plainText';

/** Reads one value sent from outside as the type it should have, or refuses the call and names the field. */
export type Reader<T> = (value: unknown, name: string) => T;
export type Shape<T> = { [K in keyof T]: Reader<T[K]> };

const refuse = (name: string, expected: string) => badRequest(`"${name}" must be ${expected}.`);

/** More than the longest reply of a model, and than the longest prompt that an author can type. Somebody has to read it all. */
const [LONGEST_TEXT, LONGEST_PROSE] = [40_000, 100_000];
/** More than any field takes in which people say how they want something. */
const LONGEST_WISH = 5000;
const LONGEST_LIST = 1000;

/** A text of at most so many characters. */
export const upTo =
  (max: number): Reader<string> =>
  (value, name) => {
    if (typeof value !== 'string') throw refuse(name, 'a text');
    if (value.length > max) throw badRequest(`"${name}" is too long: ${max} characters are the most.`);
    // Half a letter can be part of no address, and the records would change it.
    return value.toWellFormed();
  };

/** Signs that nobody can see or type take six times their room when they are written down. */
const UNSEEN = /[^\P{Cc}\t\n\r]/gu;
const visible =
  (reader: Reader<string>): Reader<string> =>
  (value, name) =>
    reader(value, name).replace(UNSEEN, '');

export const text = visible(upTo(LONGEST_TEXT));
/** What an author writes for a story. */
export const prose = visible(upTo(LONGEST_PROSE));
export const wish = upTo(LONGEST_WISH);
/** A name, an id, an address, a code: what fits on a line. */
export const line = upTo(1000);

/** A name or a title that others read: it stands on one line, and hides nothing. */
export const title =
  (max: number): Reader<string> =>
  (value, name) => {
    const typed = upTo(max)(value, name);
    const legible = cleanLine(typed);
    // Whoever is still typing has a space at its end.
    return legible === typed.trim() ? typed : legible;
  };

/** What others read as it stands: without the room that nothing fills. Whoever is still typing has begun another word or line. */
export const told =
  (max: number): Reader<string> =>
  (value, name) => {
    const typed = upTo(max)(value, name);
    const legible = cleanText(typed);
    return legible && legible + typed.slice(typed.trimEnd().length).slice(0, 2);
  };

/** Numbers may arrive as text: query strings know nothing else. */
export const number: Reader<number> = (value, name) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof read !== 'number' || !Number.isFinite(read)) throw refuse(name, 'a number');
  return read;
};

/** How many of something: whole and above zero. */
export const count: Reader<number> = (value, name) => {
  const read = number(value, name);
  if (!Number.isSafeInteger(read) || read < 1) throw refuse(name, 'a whole number above zero');
  return read;
};

export const flag: Reader<boolean> = (value, name) => {
  if (typeof value === 'boolean') return value;
  if (value === 'true' || value === '1' || value === 1) return true;
  if (value === 'false' || value === '0' || value === 0) return false;
  throw refuse(name, 'true or false');
};

export const oneOf =
  <const T extends string>(...values: T[]): Reader<T> =>
  (value, name) => {
    if (!values.includes(value as T)) throw refuse(name, `one of ${values.join(', ')}`);
    return value as T;
  };

/** The longest code of any language, with its script and its country. */
const LONGEST_LANGUAGE = 35;

/** Texts are looked up by it, and dates written in it. */
export function isLanguage(code: string) {
  if (code.length > LONGEST_LANGUAGE) return false;
  try {
    return /^[a-z]{2,3}\b/i.test(code) && Boolean(new Intl.Locale(code));
  } catch {
    return false;
  }
}

export const language: Reader<string> = (value, name) => {
  if (typeof value !== 'string' || !isLanguage(value)) throw refuse(name, 'a language');
  return value;
};

/** A list; a query string that names its key once gives a single value. */
export const list =
  <T>(item: Reader<T>, max = LONGEST_LIST): Reader<T[]> =>
  (value, name) => {
    const entries = Array.isArray(value) ? value : [value];
    if (entries.length > max) throw badRequest(`"${name}" is too long: ${max} entries are the most.`);
    return entries.map((entry, index) => item(entry, `${name}[${index}]`));
  };

/** A list in which nothing counts twice. */
export const distinct =
  <T>(all: Reader<T[]>): Reader<T[]> =>
  (value, name) => [...new Set(all(value, name))];

/** A record whose members the handler checks as it uses them. */
export const record =
  <T extends object>(): Reader<T> =>
  (value, name) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) throw refuse(name, 'an object');
    return value as T;
  };

export const fields =
  <T extends object>(shape: Shape<T>): Reader<T> =>
  (value, name) =>
    readShape(shape, record<Record<string, unknown>>()(value, name), `${name}.`);

export const optional =
  <T>(reader: Reader<T>): Reader<T | undefined> =>
  (value, name) =>
    value === undefined || value === null ? undefined : reader(value, name);

/** A member of a change: absent leaves what is there, `null` takes it away. */
export const clearable =
  <T>(reader: Reader<T>): Reader<T | null | undefined> =>
  (value, name) =>
    value === undefined || value === null ? value : reader(value, name);

export function readShape<T extends object>(shape: Shape<T>, values: Record<string, unknown>, prefix = ''): T {
  const result = {} as T;
  for (const key of Object.keys(shape) as (keyof T & string)[]) {
    const value = shape[key](Object.hasOwn(values, key) ? values[key] : undefined, prefix + key);
    if (value !== undefined) result[key] = value;
  }
  return result;
}
