/*
 * Checks the functions that adapt texts, routes and links to this edition, mostly with tables of
 * inputs and expected results.
 */
import { isClosedOnSite, linkOnSite, SITE_URL, siteLink, withoutBoostNote, withSiteName } from './platform';

// Names change only as whole words in their usual casings, so "Zuzus" and "zUzU" stay, as do tags
// like [mana]. In Indonesian and Malay, "mana" is also an ordinary question word; in the Malay row
// it changes only after a number. The Thai and Arabic rows keep longer words that merely contain
// the name.
it.each([
  ['Zuzu, ZUZU, zuzu, MANA and mana', '', 'Dova, DOVA, dova, DOVA and dova'],
  ['Ruzizo, RUZIZO, ruzizo, ARCANE and arcane', '', 'Diriv, DIRIV, diriv, DIRIV and diriv'],
  ['[mana]Zuzu [arcane] 5', '', '[mana]Dova [arcane] 5'],
  ['Zuzus, Esta Semana, il émana, zUzU', '', 'Zuzus, Esta Semana, il émana, zUzU'],
  ['Velmora Nuvo, velmora-nuvo, VELMORANUVO', '', 'VESKARA, VESKARA, VESKARA'],
  ['Begin your VELMORA journey', '', 'Begin your VELMORA journey'],
  ['Renvi, RENVI', '', 'Lumari, RENVI'],
  ['https://www.velmoranuvo.example/a', '', `${SITE_URL}/a`],
  ['Di mana? Mana saja, Zuzu', 'id', 'Di mana? Mana saja, Dova'],
  ['mana? 5 mana', 'ms', 'mana? 5 dova'],
  ['mana?', 'en', 'dova?'],
  ['Zuzuを貯める。マナとマナー、レンヴィ', 'ja-JP', 'Dovaを貯める。Dovaとマナー、ルマリ'],
  ['รอมานาน ใช้มานาของคุณ', 'th', 'รอมานาน ใช้Dovaของคุณ'],
  ['ضمانات، مانا، والمانا، بأركان', 'ar', 'ضمانات، Dova، والDova، بDiriv'],
  ['法力', 'zh-Hans', 'Dova'],
  ['法力', 'zh', '法力'],
])('replaces site, currency and assistant names in %j (language: %s)', (text, language, expected) => {
  expect(withSiteName(text, language)).toBe(expected);
});

it('returns values other than strings unchanged', () => {
  for (const value of [12, null, undefined, ['Zuzu']]) {
    expect([withSiteName(value), linkOnSite(value), withoutBoostNote(value)]).toEqual([value, value, value]);
  }
});

// A closed route includes its subpaths but not names that merely begin alike: /ads/anything is
// closed, /adsense is not.
it.each([
  ['/download/', true],
  ['/ads/anything', true],
  ['/adsense', false],
  ['/', false],
])('reports whether the route %s is closed on this site', (path, closed) => {
  expect(isClosedOnSite(path)).toBe(closed);
});

// A terms page moves to this site without its query and fragment, null means that no link should
// be opened, and other addresses stay unchanged, even if their host begins with the same name.
it.each([
  [
    'https://DOCS.velmoranuvo.example/books/terms-policies/page/terms?x=1#top',
    `${SITE_URL}/books/terms-policies/page/terms`,
  ],
  ['https://docs.velmoranuvo.example/books/guides', 'https://docs.velmoranuvo.example/books/guides'],
  ['https://www.velmoranuvo.example/books/terms-policies/1', null],
  ['https://velmoranuvo.example.evil.example/', 'https://velmoranuvo.example.evil.example/'],
  ['mailto:hello@velmoranuvo.example', 'mailto:hello@velmoranuvo.example'],
])('converts the link %s into a link for this site', (url, expected) => {
  expect(linkOnSite(url)).toBe(expected);
});

it('removes a boost note only from the end of a text', () => {
  expect(withoutBoostNote('For everyone.\n\n+10% engagement score boost.')).toBe('For everyone.');
  // The same kind of note stays when more text follows it.
  expect(withoutBoostNote('Up\n\n+10% boost.\n\nMore')).toBe('Up\n\n+10% boost.\n\nMore');
});

it('builds the same address with and without the leading slash', () => {
  expect([siteLink('a'), siteLink('/a'), siteLink()]).toEqual([`${SITE_URL}/a`, `${SITE_URL}/a`, SITE_URL]);
});
