import { badRequest } from './errors';
import { cleanPublicLine, cleanPublicText } from './plainText';

/** Rejects the call and names the field if the value doesn't have the expected type. */
export type InputReader<T> = (value: unknown, name: string) => T;
export type InputShape<T> = { [K in keyof T]: InputReader<T[K]> };

const refuse = (name: string, expected: string) => badRequest(`"${name}" must be ${expected}.`);

/**
 * Maximum lengths in characters: longer than any reply of a model, and than the longest prompt that an author can
 * enter.
 */
const [LONGEST_TEXT, LONGEST_PROSE] = [40_000, 100_000];
const MAX_INSTRUCTIONS_LENGTH = 5000;
const LONGEST_LIST = 1000;

export const textUpTo =
  (max: number): InputReader<string> =>
  (value, name) => {
    if (typeof value !== 'string') throw refuse(name, 'a text');
    if (value.length > max) throw badRequest(`"${name}" is too long: the limit is ${max} characters.`);
    // Half a surrogate pair is invalid in URLs, and the database would change it.
    return value.toWellFormed();
  };

const CONTROL_CHARACTERS = /[^\P{Cc}\t\n\r]/gu;
const visible =
  (reader: InputReader<string>): InputReader<string> =>
  (value, name) =>
    reader(value, name).replace(CONTROL_CHARACTERS, '');

export const text = visible(textUpTo(LONGEST_TEXT));
export const storyText = visible(textUpTo(LONGEST_PROSE));
export const instructionText = textUpTo(MAX_INSTRUCTIONS_LENGTH);
export const shortText = textUpTo(1000);

export const title =
  (max: number): InputReader<string> =>
  (value, name) => {
    const typed = textUpTo(max)(value, name);
    const legible = cleanPublicLine(typed);
    // Drafts are saved while the user types, so a space at the end is kept.
    return legible === typed.trim() ? typed : legible;
  };

/** Drafts are saved while the user types, so a space or line break at the end is kept. */
export const publicTextUpTo =
  (max: number): InputReader<string> =>
  (value, name) => {
    const typed = textUpTo(max)(value, name);
    const legible = cleanPublicText(typed);
    return legible && legible + typed.slice(typed.trimEnd().length).slice(0, 2);
  };

/** Numbers may arrive as text, as in query strings. */
export const number: InputReader<number> = (value, name) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof read !== 'number' || !Number.isFinite(read)) throw refuse(name, 'a number');
  return read;
};

/** A whole number above zero. */
export const count: InputReader<number> = (value, name) => {
  const read = number(value, name);
  if (!Number.isSafeInteger(read) || read < 1) throw refuse(name, 'a whole number above zero');
  return read;
};

export const flag: InputReader<boolean> = (value, name) => {
  if (typeof value === 'boolean') return value;
  if (value === 'true' || value === '1' || value === 1) return true;
  if (value === 'false' || value === '0' || value === 0) return false;
  throw refuse(name, 'true or false');
};

export const oneOf =
  <const T extends string>(...values: T[]): InputReader<T> =>
  (value, name) => {
    if (!values.includes(value as T)) throw refuse(name, `one of ${values.join(', ')}`);
    return value as T;
  };

const LONGEST_LANGUAGE = 35;

export function isLanguage(code: string) {
  if (code.length > LONGEST_LANGUAGE) return false;
  try {
    return /^[a-z]{2,3}\b/i.test(code) && Boolean(new Intl.Locale(code));
  } catch {
    return false;
  }
}

export const language: InputReader<string> = (value, name) => {
  if (typeof value !== 'string' || !isLanguage(value)) throw refuse(name, 'a language');
  return value;
};

/** A list; a query string with a single entry sends it as a plain value. */
export const list =
  <T>(item: InputReader<T>, max = LONGEST_LIST): InputReader<T[]> =>
  (value, name) => {
    const entries = Array.isArray(value) ? value : [value];
    if (entries.length > max) throw badRequest(`"${name}" is too long: the limit is ${max} entries.`);
    return entries.map((entry, index) => item(entry, `${name}[${index}]`));
  };

export const listWithoutDuplicates =
  <T>(all: InputReader<T[]>): InputReader<T[]> =>
  (value, name) => [...new Set(all(value, name))];

/** The handler must check the fields itself. */
export const uncheckedObject =
  <T extends object>(): InputReader<T> =>
  (value, name) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) throw refuse(name, 'an object');
    return value as T;
  };

export const fields =
  <T extends object>(shape: InputShape<T>): InputReader<T> =>
  (value, name) =>
    readInputFields(shape, uncheckedObject<Record<string, unknown>>()(value, name), `${name}.`);

export const optional =
  <T>(reader: InputReader<T>): InputReader<T | undefined> =>
  (value, name) =>
    value === undefined || value === null ? undefined : reader(value, name);

/** For updates: a missing field stays unchanged, `null` deletes it. */
export const optionalOrNull =
  <T>(reader: InputReader<T>): InputReader<T | null | undefined> =>
  (value, name) =>
    value === undefined || value === null ? value : reader(value, name);

export function readInputFields<T extends object>(
  shape: InputShape<T>,
  values: Record<string, unknown>,
  prefix = '',
): T {
  const result = {} as T;
  for (const key of Object.keys(shape) as (keyof T & string)[]) {
    const value = shape[key](Object.hasOwn(values, key) ? values[key] : undefined, prefix + key);
    if (value !== undefined) result[key] = value;
  }
  return result;
}
