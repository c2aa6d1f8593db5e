/*
 * Turns nested translation tables into flat lists of keys and checks a translation against the
 * English texts. `groupPluralForms` gathers the keys that differ only in their plural ending, and
 * both the creation and the check of keys build on these families. `createTranslationEntries`
 * writes the keys that a language needs, and `findWrongTranslationKeys` demands them by matching
 * rules, so a change to one usually needs a change to the other. `findTranslationFaults` and
 * `isUntranslated` compare single texts.
 */
import type { TranslationTable } from '@/config/i18n';
import { withSiteName } from '@/config/platform';

type Entry = string | TranslationTable | Entry[];

/** List entries are numbered: "help.faq.0.q". */
export const flattenTranslations = (entry: Entry, path = ''): [key: string, text: string][] =>
  typeof entry === 'string'
    ? [[path, entry]]
    : Object.entries(entry).flatMap(([key, inner]) => flattenTranslations(inner, path ? `${path}.${key}` : key));

const FORM = /_(zero|one|two|few|many|other)$/;

/** Plural forms of a text, by the ending of their key; "" is the key without an ending. */
export interface PluralForms {
  key: string;
  forms: Record<string, string>;
}

/**
 * Texts may come in any order, and a family is created by the first one. "replies" and
 * "replies_other" end up in one family "replies", under "" and "other".
 */
export function groupPluralForms(texts: Iterable<[key: string, text: string]>) {
  const families = new Map<string, PluralForms>();
  for (const [full, text] of texts) {
    const key = full.replace(FORM, '');
    const family = families.get(key) ?? { key, forms: {} };
    family.forms[FORM.exec(full)?.[1] ?? ''] = text;
    families.set(key, family);
  }
  return families;
}

const differ = (forms: Record<string, string>) => new Set(Object.values(forms)).size > 1;

/**
 * A text that shows the count may need more forms in another language even if English has just
 * one.
 */
export const hasCountDependentForms = ({ forms }: PluralForms) =>
  differ(forms) || Object.values(forms).join().includes('{{count');

/**
 * The numbers 0 to 199 stand in for all counts; a form that a language uses only for larger
 * numbers or fractions isn't found.
 */
const HUNDREDS = Array.from({ length: 200 }, (_, number) => number);

export function pluralFormsOfLanguage(language: string) {
  const rules = new Intl.PluralRules(language);
  return [...new Set(HUNDREDS.map(number => rules.select(number)))];
}

const MORE_THAN_ENGLISH = ['zero', 'two', 'few', 'many'];

/** `given` contains one text for each plural form, or a single text under "". */
export function createTranslationEntries({ key, forms }: PluralForms, language: string, given: Record<string, string>) {
  // Prefers the exact form, then the single text, then the more general forms. `given` must hold
  // at least one text, because the last fallback is taken without a check.
  const textOf = (form: string) => given[form] ?? given[''] ?? given.other ?? given.many ?? Object.values(given)[0]!;
  // If only the other forms have an ending, the key without an ending is the singular: "Load {{count}} more reply".
  const bare = forms.other !== undefined && forms.other !== forms[''] ? 'one' : 'other';
  // All English endings are kept, even those that the language doesn't use, because each English
  // key must exist in the translation.
  const texts = Object.fromEntries(Object.keys(forms).map(form => [form, textOf(form || bare)]));
  for (const form of hasCountDependentForms({ key, forms }) ? pluralFormsOfLanguage(language) : []) {
    // Forms beyond English are needed if the given texts differ, or if no key without an ending
    // can stand in. "one" and "other" are added only where the text found so far is a different
    // one. With the bare English key "{{count}} x" and the texts one: A, other: B, the bare key
    // gets B and only "_one" is added, with A.
    const isNeeded = MORE_THAN_ENGLISH.includes(form)
      ? differ(given) || !('' in forms)
      : (texts[form] ?? texts['']) !== textOf(form);
    if (isNeeded) texts[form] ??= textOf(form);
  }
  return Object.entries(texts).map(([form, text]) => [form ? `${key}_${form}` : key, text] as const);
}

export function findWrongTranslationKeys(language: string, english: Map<string, string>, table: Map<string, string>) {
  const known = groupPluralForms(english);
  const own = pluralFormsOfLanguage(language);
  // An extra key is accepted only with a plural ending that the language uses, and only if the
  // English text depends on the count.
  const foreign = [...table.keys()].filter(key => {
    const family = known.get(key.replace(FORM, ''));
    const mayCount =
      family && hasCountDependentForms(family) && own.includes(FORM.exec(key)?.[1] as Intl.LDMLPluralRule);
    return !english.has(key) && !mayCount;
  });
  const missing = [...english.keys()].filter(key => !table.has(key));
  const translated = groupPluralForms(table);
  const unformed = [...known.values()].flatMap(({ key, forms }) => {
    const has = translated.get(key)?.forms;
    // A family without any translation is already in `missing`. If neither side distinguishes
    // forms, the single text serves all counts.
    if (!has || !(differ(forms) || differ(has))) return [];
    return own.filter(form => MORE_THAN_ENGLISH.includes(form) && !(form in has)).map(form => `${key}_${form}`);
  });
  return { missing: [...missing, ...unformed], foreign };
}

/**
 * Sorting lets a translation put its placeholders in another order, while a repeated one still
 * counts twice.
 */
const counted = (text: string, pattern: RegExp) => (text.match(pattern) ?? []).sort().join(' ');

// A translation must contain these product names as often as the English text.
const EDITION_WORDS: [string, RegExp][] = [
  ['the free currency', /Dova/gi],
  ['the paid currency', /Diriv/gi],
  ['the assistant', /Lumari|Лумари|ルマリ|루마리|ลูมาริ|لوماري/gi],
  ['the name of the application', /VESKARA/g],
];

/**
 * Has no `g` flag, since `test` would then remember its position between calls.
 */
const WORDS = /\p{L}{2,}/u;
const withoutPlaceholders = (text: string) => text.replace(/\{\{[^{}]*\}\}/g, '');

export function findTranslationFaults(english: string, text: string, language: string, form = '') {
  const faults: string[] = [];
  const placeholders = /\{\{[^{}]*\}\}/g;
  // In Arabic, "two replies" is a single word without a number.
  const isNumberSaid = ['zero', 'one', 'two'].includes(form);
  // The count is ignored on both sides for these forms, so that the text may either show or leave
  // out the number.
  const named = (one: string) => counted(isNumberSaid ? one.replace(/\{\{count[^{}]*\}\}/g, '') : one, placeholders);
  if (!text.trim()) faults.push('is empty');
  if (named(english) !== named(text)) faults.push(`has other placeholders than "${named(english)}"`);
  if (/[{}]/.test(withoutPlaceholders(text))) faults.push('has a broken placeholder');
  if (counted(english, /\n/g) !== counted(text, /\n/g)) faults.push('has other line breaks');
  if (/\n\n\+\d+%[^\n]*$/.test(english) && !/\n\n\+\d+%[^\n]*$/.test(text)) faults.push('doesn’t end with "+10%…"');
  // Names are counted after `withSiteName` has handled both texts, each with its own language.
  const shown = [withSiteName(english, 'en'), withSiteName(text, language)];
  for (const [what, word] of EDITION_WORDS) {
    const [wanted, has] = shown.map(one => one.match(word)?.length ?? 0);
    if (wanted !== has) faults.push(`shows ${what} ${has} times, the English text ${wanted}`);
  }
  return faults;
}

const UNTRANSLATED_NAMES =
  /^(Vovoruv Azuv( v2)?|Ridezer Uroro \(Legacy\)|USD|Ruzizo|Zuzu|Renvi|DM( v2)?|VELMORA NUVO)$/;

/**
 * Text without two letters in a row, such as "{{count}}d", may be the same in both languages and
 * isn't reported.
 */
export const isUntranslated = (english: string, text: string) =>
  english === text && WORDS.test(withoutPlaceholders(text)) && !UNTRANSLATED_NAMES.test(text);
