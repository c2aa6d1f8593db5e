/*
 * Translates notices, labels and sentences with an i18next instance that is filled from the JSON
 * tables while the module loads. Notices are looked up by key, but sentences and labels arrive as
 * finished English text, so their key is first searched in the English table. Error messages go
 * the same way, in the language that the request's header names. Sentences and labels that aren't
 * found are returned as they came.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyRequest } from 'fastify';
import { createInstance } from 'i18next';
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type tables from '@/locales/fromServer/en.json';
import type { ErrorBody } from './errors';
import { isLanguage } from './shape';

type Table = typeof tables;
type Form = 'one' | 'other';
/** A notice with plural forms has one key for all of them. */
export type NoticeKey = keyof Table['notices'] extends infer Key
  ? Key extends `${infer Stem}_${Form}`
    ? Stem
    : Key
  : never;
export type TranslationValues = Record<string, string | number>;

const folder = join(__dirname, '../src/locales/fromServer');
const read = (file: string): Table => JSON.parse(readFileSync(join(folder, file), 'utf8'));

const i18n = createInstance();
// With initAsync off, the tables are in place once init returns, so translating works right after
// the import.
i18n.init({
  resources: Object.fromEntries(
    readdirSync(folder).map(file => [file.replace('.json', ''), { translation: read(file) }]),
  ),
  fallbackLng: 'en',
  initAsync: false,
  showSupportNotice: false,
  // The texts are not used as HTML, so names must not be escaped.
  interpolation: { escapeValue: false },
});

export function getLanguageOfRequest({ headers }: Pick<FastifyRequest, 'headers'>) {
  const named = String(headers['x-language-code'] ?? '');
  return isLanguage(named) ? named : 'en';
}

export const translateNotice = (language: string, key: NoticeKey, values?: TranslationValues) =>
  i18n.t(`notices.${key}`, { ...values, lng: language });

/**
 * Splitting with a group puts the names at odd positions: "in {{count}} minutes" gives "in ",
 * "count", " minutes" and so ^in (?<count>.+) minutes$. A name that occurs twice in one sentence
 * makes the pattern invalid, which throws while the module loads.
 */
const SENTENCES = Object.entries(read('en.json').sentences).map(([key, text]) => ({
  key,
  pattern: new RegExp(
    `^${text
      .split(/\{\{(\w+)\}\}/)
      .map((part, at) => (at % 2 ? `(?<${part}>.+)` : escapeRegExp(part)))
      .join('')}$`,
  ),
}));

export function translateSentence(language: string, english: string): string {
  if (language === 'en') return english;
  // The first pattern that fits wins, so the order of the English table matters where two fit the
  // same text.
  for (const { key, pattern } of SENTENCES) {
    const found = pattern.exec(english);
    if (!found) continue;
    // A value may itself be a sentence.
    const values = Object.entries(found.groups ?? {}).map(
      ([name, text]) => [name, translateSentence(language, text)] as const,
    );
    return i18n.t(`sentences.${key}`, { ...Object.fromEntries(values), lng: language });
  }
  return english;
}

/**
 * If two labels have the same English text, the later key wins.
 */
const LABEL_KEYS = new Map(Object.entries(read('en.json').labels).map(([key, text]) => [text, key]));

export function translateLabel(language: string, english: string) {
  const key = LABEL_KEYS.get(english);
  return key ? i18n.t(`labels.${key}`, { lng: language }) : english;
}

export const translateErrorBody = (request: Pick<FastifyRequest, 'headers'>, body: ErrorBody): ErrorBody => ({
  ...body,
  message: translateSentence(getLanguageOfRequest(request), body.message),
});
