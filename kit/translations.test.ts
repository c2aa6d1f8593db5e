/*
 * Checks the translating functions against the real tables, and the English table against the
 * code. The first two tests compare translated sentences and notices with fixed texts. The last
 * one reads the sources in three folders, turns their quoted sentences into patterns and expects
 * each sentence of the table to match at least one.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import tables from '@/locales/fromServer/en.json';
import { translateNotice, translateSentence } from './translations';

it('translates whole sentences, including those that contain numbers', () => {
  expect(translateSentence('de', 'Too many attempts. Please try again in 5 minutes.')).toBe(
    'Zu viele Versuche. Bitte versuche es in 5 Minuten erneut.',
  );
  expect(
    translateSentence(
      'de',
      'Too many attempts. Please try again in 78 seconds. Or press “Forgot password?”: a new password that you set on this device lets you in at once.',
    ),
  ).toMatch(/^Zu viele Versuche. Bitte versuche es in 78 Sekunden erneut. Oder tippe auf „Passwort vergessen\?“/);
  // Neither an unknown sentence nor an unknown language code may fail: both give the English back.
  expect(translateSentence('de', 'This sentence stands in no table.')).toBe('This sentence stands in no table.');
  expect(translateSentence('tlh', 'This code is incorrect.')).toBe('This code is incorrect.');
});

it('uses the plural form for a number, and does not interpret text from users', () => {
  const gifts = (language: string, count: number) => translateNotice(language, 'gift', { by: '@mia', count });
  expect([gifts('en', 1), gifts('ru', 3), gifts('ru', 5), gifts('ja', 1)]).toEqual([
    '@mia sent you a gift',
    '@mia дарит вам 3 подарка',
    '@mia дарит вам 5 подарков',
    '@miaからギフトが1個届きました',
  ]);
  // i18next resolves $t(…) and {{…}} in the text of a table; inside a value they must come out as
  // typed.
  expect(translateNotice('en', 'like', { by: '@mia', name: '$t(notices.guest) {{by}} <b>' })).toBe(
    '@mia likes $t(notices.guest) {{by}} <b>',
  );
});

// Translations are found by their English sentence. If the sentence is changed only in the code, it is no longer
// translated.
it('has no translations of sentences that do not occur in the code', () => {
  const root = join(__dirname, '..');
  // Tests are left out, or a sentence quoted only in one of them would count as used.
  const sources = ['server', 'kit', 'models'].flatMap(folder =>
    readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
      .filter(path => /(?<!\.test)\.ts$/.test(path))
      .map(path => readFileSync(join(root, folder, path), 'utf8')),
  );
  const quoted = new Set(sources.flatMap(source => source.match(/'(?:[^'\\\n]|\\.)+[.?!]'|`[^`\n]+[.?!]`/g) ?? []));
  const said = [...quoted].flatMap(text => {
    const parts = text
      .slice(1, -1)
      .replaceAll("\\'", "'")
      .split(/\$\{[^}]*\}/);
    // `Wait ${n} minutes.` becomes ^Wait .+ minutes\.$, which fits "Wait {{count}} minutes." in
    // the table. Texts with ten or fewer fixed characters are dropped, since a pattern such as
    // ^.+\.$ would fit nearly every sentence.
    return parts.join('').length > 10 ? new RegExp(`^${parts.map(escapeRegExp).join('.+')}$`) : [];
  });
  const unsaid = Object.values(tables.sentences).filter(sentence => !said.some(pattern => pattern.test(sentence)));
  expect(unsaid).toEqual([]);
});
