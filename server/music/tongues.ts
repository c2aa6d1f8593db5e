import { languageOf } from '../language/languageOf';

/** The languages that songs are written and sung in here. */
export const SUNG: readonly string[] = ['en', 'de', 'es', 'fr'];

const ENGLISH =
  /\b(?:song|songs|the|about|for|with|my|and|who|that|music|like|some|make|our|in the style|beat|theme|please)\b/i;
/** What people write in a wish for a song, and hardly in any other language. */
const SIGNS: readonly (readonly [language: string, words: RegExp])[] = [
  ['it', /(?<!\p{L})(?:canzone|canzoni|ninna|nonn[ao]|della|mia|mio)(?!\p{L})/iu],
  ['pt', /(?<!\p{L})(?:canção|uma|minha|meu|sobre o|não)(?!\p{L})/iu],
  ['nl', /(?<!\p{L})(?:liedje|voor|mijn|een|over mijn)(?!\p{L})/iu],
  ['pl', /(?<!\p{L})(?:piosenka|dla|kołysanka|moje[jg]o?)(?!\p{L})/iu],
  ['sv', /(?<!\p{L})(?:sång|låt|och|för|till min)(?!\p{L})/iu],
  ['tr', /(?<!\p{L})(?:şarkı\p{L}*|için|bir)(?!\p{L})/iu],
  [
    'de',
    /(?<!\p{L})(?:\p{L}*lied|für|über|mein(?:e[nmrs]?)?|unser\p{L}*|mit|zum|weil|der|und|nicht|ist|ich)(?!\p{L})/iu,
  ],
  ['es', /(?<!\p{L})(?:canción|nana|para|sobre|mi|mis|música|el|los|las|del|que)(?!\p{L})/iu],
  ['fr', /(?<!\p{L})(?:chanson|berceuse|pour|sur|mon|ma|mes|musique|le|les|du|qui|une)(?!\p{L})/iu],
];

const ASKED =
  /\b(?:in|auf|en|sung in|lyrics in) (?:(german|deutsch|alemán|allemand)|(spanish|spanisch|español|castellano|espagnol)|(french|französisch|francés|français)|(english|englisch|inglés|anglais)|(italian|italienisch|portuguese|portugiesisch|japanese|japanisch|korean|koreanisch|chinese|chinesisch|russian|russisch|turkish|türkisch|polish|polnisch|dutch|swedish|arabic|hindi))(?=$|[,.;!?]| (?:about|for|with|and|please|über|für|mit|und|sobre|para|con|sur|pour|avec)\b)/i;

/** The language that the words of a song are to have: as somebody says it, or the one that they write in. */
export function tongueOf(wish: string): string {
  const [, de, es, fr, en, other] = ASKED.exec(wish) ?? [];
  if (de || es || fr || en) return de ? 'de' : es ? 'es' : fr ? 'fr' : 'en';
  return other ? other.toLowerCase() : writtenIn(wish);
}

/** A name or two words tell nothing of it: that is English, then. */
export function writtenIn(wish: string): string {
  if (/\p{L}/u.test(wish) && !/\p{Script=Latin}{3}/u.test(wish)) return languageOf(wish) ?? 'other';
  const found = languageOf(wish);
  const other = ENGLISH.test(wish)
    ? undefined
    : SIGNS.find(([language, words]) => !SUNG.includes(language) && words.test(wish));
  if (other) return other[0];
  if (found && found !== 'en' && SUNG.includes(found)) return found;
  if (found === 'en' || ENGLISH.test(wish)) return 'en';
  return SIGNS.find(([, words]) => words.test(wish))?.[0] ?? 'en';
}

/** In which of them words are sung. */
export function sungIn(lyrics: string): string {
  const language = writtenIn(lyrics.replace(/^\s*\[[^\]\n]*\]\s*$/gm, ''));
  return SUNG.includes(language) ? language : 'en';
}
