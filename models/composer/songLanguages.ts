/*
 * Decides in which language a song is sung, from its prompt or its lyrics. A language that the
 * prompt names comes first; otherwise the distinct words of the text are counted against short
 * word lists, and the language with the most matches wins. Doubtful cases end as English. For
 * prompts, an unsupported language is returned as it is, so that the caller can refuse it, whereas
 * lyrics fall back to English.
 */
import { detectMessageLanguage } from '../language/detectMessageLanguage';

/**
 * The refusal message for unsupported songs names these languages in its text, so both must change
 * together.
 */
export const SINGABLE_LANGUAGES: readonly string[] = ['en', 'de', 'es', 'fr'];

/**
 * Some words are in several lists, such as "in" or "la", and count for each of them, so they
 * cannot decide alone. Entries must be in lower case, like the words they are compared with.
 */
const COMMON_SHORT_WORDS: readonly (readonly [language: string, words: ReadonlySet<string>])[] = Object.entries({
  en: 'the about for with without and my our her his who that is was are of to it this he she they we you i a in on at from no not never always song songs music like please love make some style beat beats drums vocals words singing voice theme slow fast sad happy soft loud night day old little birthday party friend',
  de: 'der die das und für über mein meine meinen meiner meinem unser unsere unseren ein eine einen einem ist nicht mit von vom zum zur er sie es wir ich auf im den dem nie immer lied song hat wird weil in an am sich',
  es: 'el la los las que y para sobre mi mis una un de del en con su sus se no lo le canción es nunca siempre muy nuestra nuestro por al a me nana música',
  fr: "le la les des du qui et pour sur mon ma mes une un de dans avec son sa ses ne pas il elle est chanson au aux toujours jamais notre se à a en que berceuse musique j'ai on",
}).map(([language, words]) => [language, new Set(words.split(' '))]);

/**
 * The lookarounds replace \b, which knows only ASCII letters and would find no word start before
 * the "ş" of "şarkı". The first match wins.
 */
const UNSINGABLE_LANGUAGE_WORDS: readonly (readonly [language: string, words: RegExp])[] = [
  ['it', /(?<!\p{L})(?:canzone|canzoni|ninna|nonn[ao]|della|mia|mio)(?!\p{L})/iu],
  ['pt', /(?<!\p{L})(?:canção|uma|minha|meu|não)(?!\p{L})/iu],
  ['nl', /(?<!\p{L})(?:liedje|voor|mijn|een)(?!\p{L})/iu],
  ['pl', /(?<!\p{L})(?:piosenka|dla|kołysanka|moje[jg]o?)(?!\p{L})/iu],
  ['sv', /(?<!\p{L})(?:sång|låt|och|för)(?!\p{L})/iu],
  ['tr', /(?<!\p{L})(?:şarkı\p{L}*|için|bir)(?!\p{L})/iu],
];

/**
 * The language name must be followed by the end, punctuation or a linking word, so "in French,
 * please" counts but "in French cafés" does not. The order of the groups must match the
 * destructuring in lyricsLanguageForPrompt.
 */
const ASKED =
  /\b(?:in|auf|en|sung in|lyrics in) (?:(german|deutsch|alemán|allemand)|(spanish|spanisch|español|castellano|espagnol)|(french|französisch|francés|français)|(english|englisch|inglés|anglais)|(italian|italienisch|portuguese|portugiesisch|japanese|japanisch|korean|koreanisch|chinese|chinesisch|russian|russisch|turkish|türkisch|polish|polnisch|dutch|swedish|arabic|hindi))(?=$|[,.;!?]| (?:about|for|with|and|please|über|für|mit|und|sobre|para|con|sur|pour|avec)\b)/i;

/** The language that the prompt asks for has priority over the language of the prompt. */
export function lyricsLanguageForPrompt(prompt: string): string {
  const [, de, es, fr, en, other] = ASKED.exec(prompt) ?? [];
  if (de || es || fr || en) return de ? 'de' : es ? 'es' : fr ? 'fr' : 'en';
  // Here the result is a name such as "italian" and not a code. That is enough for a check against
  // the singable languages, which it fails.
  return other ? other.toLowerCase() : detectTextLanguage(prompt);
}

/**
 * One of these words is enough for a decision; other words need a second match.
 */
const UNAMBIGUOUS_WORDS =
  /^(?:für|über|.*lied|und|eine?|una|une|meine?[nmr]?|canción|para|sobre|nana|mi|chanson|pour|sur|berceuse|mon|musique|música)$/;

/** A text that is too short for a decision counts as English. */
export function detectTextLanguage(text: string): string {
  // Text with letters but without three Latin ones in a row cannot match the word lists, so the
  // general detection decides.
  if (/\p{L}/u.test(text) && !/\p{Script=Latin}{3}/u.test(text)) return detectMessageLanguage(text) ?? 'other';
  // Each word counts once, so a repeated chorus does not outweigh the rest.
  const words = [...new Set(text.toLowerCase().match(/[\p{L}'’-]+/gu))];
  // The sort keeps the table order for equal counts, so English comes first when nothing matches.
  // A compound needs four characters before "lied", which keeps out "applied".
  const [best, second] = COMMON_SHORT_WORDS.map(([language, small]) => ({
    language,
    // Compounds such as "Geburtstagslied" identify German.
    known: words.filter(word => small.has(word) || (language === 'de' && /.{4}lied$/.test(word))),
  })).sort((a, b) => b.known.length - a.known.length);
  // Foreign words inside an English text do not change its language: "a song for my nonna" stays
  // English, but "canzone per mia nonna" gives "it".
  const other =
    best!.language === 'en' && best!.known.length
      ? undefined
      : UNSINGABLE_LANGUAGE_WORDS.find(([, signs]) => signs.test(text));
  if (other) return other[0];
  const isSure = best!.known.length > 1 || best!.known.some(word => UNAMBIGUOUS_WORDS.test(word));
  // A tie counts as undecided: "la luna" matches one Spanish and one French word and becomes
  // English.
  return isSure && best!.known.length > second!.known.length ? best!.language : 'en';
}

/**
 * Lines with only a label in brackets, such as [Chorus], are removed first, because they are not
 * sung and their words could tip the count.
 */
export function detectLyricsLanguage(lyrics: string): string {
  const language = detectTextLanguage(lyrics.replace(/^\s*\[[^\]\n]*\]\s*$/gm, ''));
  return SINGABLE_LANGUAGES.includes(language) ? language : 'en';
}
