/*
 * Compares the translation keys used in the code with the English texts, in both directions where
 * the keys are built at runtime. Both English tables are flattened into one map from dotted key to
 * text. Quoted keys are found by searching the source text; keys with inserted values come from
 * `findTranslationCalls`, completed by the values in `TABLES`. Two more checks look at the texts
 * themselves and at keys that occur in both tables.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { CHAT_TUTORIAL_STEPS } from '@/constants/chatTutorial';
// biome-ignore lint/style/noRestrictedImports: a test may ask the floors above what they put into a key
import { CHAT_COMMANDS } from '@/services/chat/commands/commandTable';
import first from './en.first.json';
import en from './en.json';
import { findTranslationCalls } from './usedTexts';

const root = join(__dirname, '../..');

function sources(folder: string): string[] {
  return readdirSync(join(root, folder), { withFileTypes: true }).flatMap(entry => {
    const path = `${folder}/${entry.name}`;
    if (entry.isDirectory()) return sources(path);
    return /(?<!\.test)\.tsx?$/.test(path) ? [path] : [];
  });
}

/**
 * Lists stay a single value, so their entries get no keys of their own here.
 */
const flat = (table: object, path = ''): [string, unknown][] =>
  Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'object' && !Array.isArray(value) ? flat(value, `${path}${key}.`) : [[path + key, value]],
  );

/**
 * With a key in both tables, the text of `first` would silently win; the last test rules that out.
 */
const texts = new Map([...flat(en), ...flat(first)]);
/**
 * A text that exists only in plural forms is asked for without its ending, so `_other` counts as
 * well.
 */
const has = (key: string) => texts.has(key) || texts.has(`${key}_other`);
/**
 * Holds each beginning of a key before a dot: "a.b.c" adds "a" and "a.b".
 */
const groups = new Set(
  [...texts.keys()].flatMap(key => [...key.matchAll(/\./g)].map(({ index }) => key.slice(0, index))),
);

it('has an English text for every translation key quoted in the code', () => {
  const missing = ['app', 'src'].flatMap(sources).flatMap(path => {
    const quoted = readFileSync(join(root, path), 'utf8').matchAll(/'((\w+)(?:\.[\w-]+)+)'/g);
    // Quoted strings with dots can also be file names, so the first part must be a known group. A
    // string that names a whole group is no missing text either.
    return [...quoted]
      .filter(([, key, group]) => groups.has(group!) && !groups.has(key!) && !has(key!) && !key!.endsWith('.example'))
      .map(([, key]) => `${path}: ${key}`);
  });
  expect(missing).toEqual([]);
});

describe('translation keys built at runtime', () => {
  /**
   * Translation keys in which the code inserts a value at "*", with all values that need a text. The compiler can't
   * find them.
   */
  const TABLES: Record<string, readonly string[]> = {
    'chatCommands.list.*.description': CHAT_COMMANDS.map(({ name }) => name),
    'chatCommands.list.*.hint': CHAT_COMMANDS.filter(({ args }) => args !== 'none').map(({ name }) => name),
    'chatCommands.list.*.confirm': CHAT_COMMANDS.filter(({ confirm }) => confirm).map(({ name }) => name),
    'chatTutorial.*.text': CHAT_TUTORIAL_STEPS.map(({ id }) => id),
    // Reasons that the server may send, as listed in `services/generation/draftFinalize.ts`.
    'videoGeneration.draft.blocked.*': [
      'draftNotReady',
      'draftNotFound',
      'draftExpired',
      'draftAlreadyFinalized',
      'draftFinalInProgress',
      'draftModelUnavailable',
    ],
  };
  const asked = findTranslationCalls(root);

  it('has an English text for every inserted value', () => {
    // A key that belongs to no pattern of `TABLES` still has its `known` values checked.
    const missing = asked.flatMap(({ place, pattern, known }) =>
      [...known, ...(TABLES[pattern] ?? []).map(value => pattern.replace('*', value))]
        .filter(key => !has(key))
        .map(key => `${place} -> ${key}`),
    );
    expect(missing).toEqual([]);
  });

  // To fix a failure of this test, declare the inserted values `as const`, use a union type, or pass a default text to
  // `t`.
  it('has a list of known values or a default text for every key', () => {
    // `pattern` is empty for keys that aren't templates with inserted values, so those are passed
    // over.
    const open = asked.filter(({ pattern, isOpen, hasDefault }) => pattern && isOpen && !hasDefault);
    expect(open.filter(({ pattern }) => !TABLES[pattern]).map(({ place }) => place)).toEqual([]);
    // Comparing both sets also catches a pattern in `TABLES` that the code no longer uses.
    expect(new Set(open.map(({ pattern }) => pattern))).toEqual(new Set(Object.keys(TABLES)));
  });
});

it('has no empty text and no broken placeholder', () => {
  // Complete placeholders such as "{{count, number}}" are removed first; a brace that is left, as
  // in "{count}", belongs to a broken one.
  const broken = [...texts].filter(
    ([, text]) =>
      typeof text === 'string' && (!text.trim() || /[{}]/.test(text.replace(/\{\{\w+(, number)?\}\}/g, ''))),
  );
  expect(broken).toEqual([]);
});

it('has no key in both English text tables', () => {
  expect(flat(first).filter(([key]) => flat(en).some(([other]) => other === key))).toEqual([]);
});
