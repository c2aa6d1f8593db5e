/*
 * Runs the checks of `translationTables` on the translation files in this folder, and tests those
 * checks on small tables with deliberate mistakes. `findFaultsByKey` joins the results for missing
 * keys, unknown keys and faulty texts into readable lines, and both the real files and the German
 * sample go through it. The plural tests feed Russian forms through `createTranslationEntries` and
 * pass the result to `findWrongTranslationKeys`, so the two functions must agree on which keys a
 * language needs.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { TranslationTable } from '@/config/i18n';
import first from './en.first.json';
import en from './en.json';
import fromServer from './fromServer/en.json';
import {
  createTranslationEntries,
  findTranslationFaults,
  findWrongTranslationKeys,
  flattenTranslations,
  groupPluralForms,
  isUntranslated,
  pluralFormsOfLanguage,
} from './translationTables';

/**
 * The server's texts get keys that start with "fromServer."; the translations must be joined in
 * the same way, or all these keys would be reported.
 */
const english = new Map([...flattenTranslations({ ...en, fromServer }), ...flattenTranslations(first)]);
const read = <T>(path: string): T => JSON.parse(readFileSync(join(__dirname, path), 'utf8'));

function findFaultsByKey(language: string, table: TranslationTable, staying: readonly string[] = []) {
  const texts = new Map(flattenTranslations(table));
  // A table without texts has no faults, so a language that hasn't been started doesn't fail.
  if (!texts.size) return [];
  const { missing, foreign } = findWrongTranslationKeys(language, english, texts);
  const faults = [...texts].flatMap(([key, text]) => {
    // Splits off a plural ending: "common.replies_few" gives "common.replies" and "few". Without
    // an ending, `form` stays empty.
    const [name = '', form = ''] = key.split(/_(?=(?:zero|one|two|few|many|other)$)/);
    // English has no "_few" or "_many", so such a text is compared with "_other", or else with the
    // key without an ending.
    const original = english.get(key) ?? english.get(`${name}_other`) ?? english.get(name);
    // Keys without any English text are already reported as unknown.
    if (original === undefined) return [];
    const isEnglish = isUntranslated(original, text) && !staying.includes(text);
    const found = [
      ...findTranslationFaults(original, text, language, form),
      ...(isEnglish ? ['is still English'] : []),
    ];
    return found.map(fault => `${key} ${fault}: ${text}`);
  });
  return [...missing.map(key => `${key} is missing`), ...foreign.map(key => `${key} is unknown`), ...faults];
}

/**
 * Skips `en.json` and also `en.first.json`, because the word "en" ends at the dot.
 */
const languages = readdirSync(__dirname)
  .filter(name => /^(?!en\b).*\.json$/.test(name))
  .map(name => name.replace('.json', ''));

it.each(languages)('finds no missing or faulty texts in the translation %s', language => {
  // File with the texts that may be the same as in English, collected by `scripts/texts.ts`.
  const staying = `asInEnglish/${language}.json`;
  const faults = findFaultsByKey(
    language,
    { ...read<TranslationTable>(`${language}.json`), fromServer: read(`fromServer/${language}.json`) },
    existsSync(join(__dirname, staying)) ? read(staying) : undefined,
  );
  // The first 50 faults are enough to fail and keep the output readable.
  expect(faults.slice(0, 50)).toEqual([]);
});

it('reports unknown, untranslated, faulty and missing texts of a translation table', () => {
  const table = {
    common: { cancel: 'Cancel', apply: 'OK', slogan: 'Zeile\nZeile', mine: 'Meins', timeAgo: { days: 'vor {{n}}T' } },
    balanceInfo: { manaNeeded: 'Zuzu nötig: {{amount}}', topUpArcane: 'Arkan aufladen' },
  };
  // The sample leaves out nearly all keys, so the missing ones are filtered away here and tested
  // separately below.
  const faults = findFaultsByKey('de', table, ['Apply']).filter(fault => !fault.endsWith('is missing'));
  // Unknown keys come first, then the faults in the order of the table.
  expect(faults.map(fault => fault.split(': ')[0])).toEqual([
    'common.mine is unknown',
    'common.cancel is still English',
    'common.slogan has other line breaks',
    'common.timeAgo.days has other placeholders than "{{count}}"',
    'balanceInfo.topUpArcane shows the paid currency 0 times, the English text 1',
  ]);
  expect(findFaultsByKey('de', table)).toContain('common.save is missing');
});

describe('plural forms', () => {
  const family = (key: string) => groupPluralForms(english).get(key)!;
  const russian = { one: '{{count}} ответ', few: '{{count}} ответа', many: '{{count}} ответов' };

  it('creates the plural forms of a language, and the keys that the English text uses', () => {
    // The forms appear in the order in which counting from 0 first meets them: in Russian, 0 is
    // "many", 1 is "one" and 2 is "few".
    expect([pluralFormsOfLanguage('ru'), pluralFormsOfLanguage('ja'), pluralFormsOfLanguage('es')]).toEqual([
      ['many', 'one', 'few'],
      ['other'],
      ['other', 'one'],
    ]);
    // The English key without an ending is the singular here, so it gets `one`. Russian gives no
    // `other`, and "_other" falls back to `many`. No "_one" is added, since the bare key already
    // holds that text.
    expect(Object.fromEntries(createTranslationEntries(family('common.loadMoreReplies'), 'ru', russian))).toEqual({
      'common.loadMoreReplies': russian.one,
      'common.loadMoreReplies_other': russian.many,
      'common.loadMoreReplies_few': russian.few,
      'common.loadMoreReplies_many': russian.many,
    });
    expect(createTranslationEntries(family('common.timeAgo.days'), 'ru', { '': '{{count}} д назад' })).toEqual([
      ['common.timeAgo.days', '{{count}} д назад'],
    ]);
  });

  it('reports plural forms that are missing or not used by the language', () => {
    const replies = new Map([...english].filter(([key]) => key.startsWith('commentItem.replies')));
    const table = new Map(createTranslationEntries(family('commentItem.replies'), 'ru', russian));
    expect(findWrongTranslationKeys('ru', replies, table)).toEqual({ missing: [], foreign: [] });
    table.delete('commentItem.replies_few');
    expect(findWrongTranslationKeys('ru', replies, table).missing).toEqual(['commentItem.replies_few']);
    // German doesn't use "many", so the key that Russian needs is unknown there. "_few" was
    // deleted above and can't be reported.
    expect(findWrongTranslationKeys('de', replies, new Map([...table]))).toEqual({
      missing: [],
      foreign: ['commentItem.replies_many'],
    });
  });
});
