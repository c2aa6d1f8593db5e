/*
 * Turns text in German, Spanish, French, Italian, Portuguese or Japanese into rough English that
 * keeps to the words of the vocabularies. The dictionary tables are read once, when the module
 * loads, into a map from foreign word to English for each language. A call first rewrites idioms,
 * then sends text with Japanese or Chinese characters down one path, and otherwise scores the
 * European languages against English to pick one or leave the text alone. Both paths translate
 * piece by piece and then repair the word order. An equals sign before a word marks it as finished
 * English, which later steps neither count nor look up.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { normalizeForSearch } from '../../kit/searchWords';
import { applyReplacements } from '../language/fillReplacements';
import { isFunctionWord } from '../language/tagWordClasses';
import { ACTION_TRANSLATIONS } from './acts/lexicon';
import { EVERYDAY_THING_TRANSLATIONS } from './belongings';
import { LANDSCAPE_TRANSLATIONS } from './countryside';
import { PEOPLE_AND_PLACE_TRANSLATIONS } from './dictionary';
import { FAIRY_TALE_CHARACTER_TRANSLATIONS } from './folklore';
import { ITALIAN_PORTUGUESE_DICTIONARY } from './italianPortuguese';
import { PROMPT_DICTIONARY } from './lexicon';
import { MORE_ITALIAN_PORTUGUESE_WORDS } from './moreItalianPortuguese';
import { thingByWord } from './nouns';
import { STORY_GENRE_TRANSLATIONS } from './storyVocabulary';
import { isIgnorableWord } from './unknownWords';
import * as words from './words';

/**
 * The order is that of the cells after the English word in most dictionary tables, so moving an
 * entry would file words under the wrong language.
 */
const LANGUAGES = ['de', 'es', 'fr', 'ja'] as const;
type Language = (typeof LANGUAGES)[number];
/**
 * Japanese is absent because its text can't be split into words at spaces. The order also decides
 * ties between languages in translateToEnglish.
 */
const LANGUAGES_WITH_SPACES = ['de', 'es', 'fr', 'it', 'pt'] as const;
type Tongue = (typeof LANGUAGES_WITH_SPACES)[number];

/**
 * One map for each language, from a foreign word to its English. Phrases keep the underscores that
 * join their words in the tables, and multiWordPhrases picks them out by that sign.
 */
const tables = (() => {
  const names = [...LANGUAGES, ...LANGUAGES_WITH_SPACES];
  const maps = Object.fromEntries(names.map(name => [name, new Map<string, string>()])) as Record<
    Language | Tongue,
    Map<string, string>
  >;
  // Pairs each line of a table with the languages of its cells, because the tables differ in their
  // columns.
  const rowsOf = (table: string, languages: readonly (Language | Tongue)[]) =>
    table
      .trim()
      .split('\n')
      .map(row => ({ row, languages }));
  // The order of the tables is a ranking: if two of them translate the same word, the earlier one
  // wins. A new table placed at the front can therefore change existing translations.
  const rows = [
    ...[
      LANDSCAPE_TRANSLATIONS,
      PROMPT_DICTIONARY,
      ACTION_TRANSLATIONS,
      PEOPLE_AND_PLACE_TRANSLATIONS,
      STORY_GENRE_TRANSLATIONS,
      FAIRY_TALE_CHARACTER_TRANSLATIONS,
    ].flatMap(table => rowsOf(table, LANGUAGES)),
    ...[ITALIAN_PORTUGUESE_DICTIONARY, MORE_ITALIAN_PORTUGUESE_WORDS].flatMap(table => rowsOf(table, ['it', 'pt'])),
    ...rowsOf(EVERYDAY_THING_TRANSLATIONS, [...LANGUAGES, 'it', 'pt']),
  ];
  for (const { row, languages } of rows) {
    // A row is the English word followed by one cell for each language, divided by "|". An empty
    // cell adds no word, but it must stay in the row to keep the later cells in their columns.
    const [english, ...rest] = row.split('|') as [string, ...string[]];
    // A cell may hold several synonyms with spaces between them, and all of them lead to the same
    // English word.
    for (const [i, cell] of rest.entries())
      for (const word of cell.split(' ').filter(Boolean)) {
        const map = maps[languages[i]!];
        if (!map.has(word)) map.set(word, english);
        // Accents are ignored, because users often leave them out.
        const bare = normalizeForSearch(word);
        // Japanese is left out here. A bare form of three letters or fewer is not stored, as such
        // short forms easily collide with other words. The bare form is entered along with its
        // row, so it also takes precedence over a later row that has exactly this spelling.
        if (languages[i] !== 'ja' && bare !== word && bare.length > 3 && !map.has(bare)) map.set(bare, english);
      }
  }
  return maps;
})();

/** The longest phrase comes first. */
const multiWordPhrases = Object.fromEntries(
  LANGUAGES_WITH_SPACES.map(language => [
    language,
    [...tables[language]]
      .filter(([words]) => words.includes('_'))
      .sort(([a], [b]) => b.length - a.length)
      .map(
        ([words, english]) =>
          [new RegExp(`(?<!\\p{L})${escapeRegExp(words.replaceAll('_', ' '))}(?!\\p{L})`, 'gu'), english] as const,
      ),
  ]),
) as Record<Tongue, [RegExp, string][]>;

/**
 * Some of these also exist in other languages, such as "an" in German or "on" in French. Listing
 * them here keeps them from proving that a text is foreign, even if a dictionary knows them.
 */
const ENGLISH = new Set(
  'the and with of his her is on at by under to from for an standing wearing holding under near'.split(' '),
);
/** English words that have another meaning in other languages, such as the German "Bank" for a bench. */
const SHARED = new Set(
  (
    'arc arms bank banks baton bonnet brass brief cache cape case chaise collar console corridor costume costumes dent dispute fallen fort forts four fruit fruits fume gang gangs grab halt handy helm hero heroes lace laces laid lower main manner met muscle muscles pain pane piggy pin pins plume press queue ' +
    'raisins retire robe robes roller route routes salon sang sauce sob stab stern strand scale scales sense senses seen held force forces enter lustre concierge skate skates attend rite handler code spare surge gonna salute vale porto suit suits surprise surprised tag tags tenant tenants toaster torches tore tour traces vague verse verses vine vines wander wanders'
  ).split(' '),
);
/**
 * A final "s" is removed for a second try, so that plurals of vocabulary words count as English
 * too. The answer only weighs in when the language is chosen; once it is, a shared word is
 * translated like others.
 */
const isEnglish = (word: string) =>
  ENGLISH.has(word) ||
  SHARED.has(word) ||
  isIgnorableWord(word) ||
  [thingByWord, words.personKindByWord, words.placeByWord, words.colourByWord, words.hours, words.weatherByWord].some(
    table => table.has(word) || table.has(word.replace(/s$/, '')),
  );

/**
 * Each rule replaces an ending to reach a form that the dictionary may hold. Rules are tried one
 * at a time on the original word and never chained, and the first hit wins, so their order
 * matters. German "katzen" is tried as "katz" and then as "katze"; "tanzen" reaches "tanzt"
 * through the last rule; Portuguese "gatinhas" reaches "gato" only through the last one.
 */
const endings: Record<Tongue, [RegExp, string][]> = {
  de: [
    [/(?:chen|lein)$/, ''],
    [/(?:e[nrsm]?|n|s)$/, ''],
    [/(?:en|er|es|em)$/, 'e'],
    [/en$/, 't'],
  ],
  es: [
    [/s$/, ''],
    [/es$/, ''],
    [/as?$/, 'o'],
    [/(?:it[oa]s?)$/, 'o'],
    [/(?:it[oa]s?)$/, 'a'],
    [/n$/, ''],
  ],
  fr: [
    [/s$/, ''],
    [/es?$/, ''],
    [/x$/, ''],
    [/ent$/, 'e'],
  ],
  it: [
    [/i$/, 'o'],
    [/i$/, 'e'],
    [/e$/, 'a'],
    [/a$/, 'o'],
    [/(?:in[oa]|ett[oa])$/, 'o'],
  ],
  pt: [
    [/s$/, ''],
    [/es$/, ''],
    [/as?$/, 'o'],
    [/(?:zinh|inh)[oa]s?$/, 'o'],
  ],
};

/**
 * In characters, and inclusive: a word of 26 characters is still split, one of 27 is not.
 */
const MAX_LENGTH = 26;

/**
 * Tries the exact word first, then the endings, and for German also the feminine form and
 * compounds. The word must be in lower case, as the callers make it. Returns undefined if nothing
 * fits.
 */
function lookUp(language: Tongue, word: string): string | undefined {
  const table = tables[language];
  const known = table.get(word);
  // Words of up to three letters must match exactly, since cutting an ending off them would leave
  // almost nothing to recognise.
  if (known || word.length < 4) return known;
  for (const [ending, instead] of endings[language]) {
    // If the ending doesn't match, replace returns the word unchanged, and the lookup fails again
    // without harm.
    const found = table.get(word.replace(ending, () => instead));
    if (found) return found;
  }
  if (language !== 'de') return undefined;
  // If a feminine form is missing in the dictionary, the masculine one is used: "Spion" for "Spionin".
  const he = /in$/.test(word) ? table.get(word.replace(/in$/, '')) : undefined;
  // Only kinds of people get this treatment. Other nouns in "in" would otherwise turn into women.
  if (he && words.personKindByWord.has(he)) return `woman ${he}`;
  // Very long words are not split, because the number of possible splits doubles with each character.
  return word.length > 7 && word.length <= MAX_LENGTH ? translateCompoundWord(word) : undefined;
}

/**
 * These run on the whole text before its language is known, so a pattern must not fit ordinary
 * text in another language. A replacement is either finished English, with "=" before each word,
 * or simpler words of the same language that the dictionary can translate: "vieux couple" becomes
 * "grand-mère et grand-père". Note that \b doesn't count accented letters as part of a word, so a
 * pattern that ends in one needs a lookahead with \p{L} instead.
 */
const IDIOM_TRANSLATIONS: [RegExp, string][] = [
  [
    /\bjungen? (?=(?:frau|mann|dame|hexe|magd|königin|prinzessin|kriegerin|elfe|mutter|tänzerin|zauberin|ritter|könig|prinz|zauberer)\b)/gi,
    'jung ',
  ],
  [/\b(?:sich )?gegenseitig (?:die |das |ihre )?(?=haare?\b)/gi, '=each =other '],
  [/\bdespidiéndose de |\bse despide de /giu, '=hugging '],
  [/\bfait ses adieux à |\bverabschiedet sich von /giu, '=hugging '],
  [/\b(?:sich|gerade|gerne?|dabei|hierbei)\b/gi, ''],
  [
    /\b(?:am (?:anderen |hinteren |fernen )?ende (?:der|des|einer|eines)|al (?:final|fondo) del?(?: (?:la|un|una))?|au (?:bout|fond) d(?:[eu]|')(?: ?(?:la|une?|l'))?)(?= |(?<='))/gi,
    '=at =the =end =of =a',
  ],
  [/\b(?:mitten (?=[ai]|über))/gi, ''],
  [
    /(?<!\p{L})(?:peinándose|se peina|kämmt sich|se (?:coiffe|peigne|coiffant|peignant))(?: (?:el pelo|los cabellos|les cheveux|die haare|das haar))?(?!\p{L})/giu,
    '=combing =her =hair',
  ],
  // Removes the reflexive pronoun from Spanish verbs: "peinándose" becomes "peinando".
  [/(?<=\p{L}{2})ándose(?![\p{L}])/giu, 'ando'],
  [/(?<=\p{L}{2})iéndose(?![\p{L}])/giu, 'iendo'],
  [/\b(?:in der mitte (?:der|des|einer|eines|von)|en medio del?|au milieu (?:des?|du|d'))(?= )/gi, '=in'],
  [
    /\b(?:in der ferne|am horizont|in weiter ferne|a lo lejos|en la distancia|en el horizonte|au loin|à l'horizon)(?![\p{L}])/giu,
    '=in =the =distance',
  ],
  [/\b(?:bailar(?:ina|aora)|bailaora) de flamenco\b|\bbailaora\b/giu, 'flamenca bailando'],
  [
    /(?<=\b(?:mago|hombre|mujer|rey|reina|monje|bruja|señora?|profesora?|guerrer[oa]|marinero|pescador|caballero|elf[oa]|enano|pirata|rey) )ancian([oa])\b/gi,
    'viej$1',
  ],
  [
    /\b(?:im hintergrund|al fondo|en el fondo|en arrière-plan|à l['’]arrière-plan)(?![\p{L}])/giu,
    '=in =the =background',
  ],
  [/\b(bailar\p{L}{1,4}|bailaora?) de (?:flamenco|tango|salsa)/giu, '$1 bailando'],
  [/\b(bail\p{L}+) (?:el |de )?(?:flamenco|tango|salsa)/giu, '$1'],
  [/\b(con|un|el|su|de) vestido\b/gi, '$1 falda'],
  [/\b(?:pareja de ancianos|pareja anciana|dos ancianos)\b/gi, 'abuela y abuelo'],
  [/\b(?:couple de personnes âgées|vieux couple)\b/gi, 'grand-mère et grand-père'],
  [/\b(?:altes|älteres) (?:ehe)?paar\b/gi, 'großmutter und großvater'],
  [/\b(?:dans (?:un|le)|au) (?:petit )?caf[ée](?![\p{L}])/giu, '=in =a =cafe'],
  [/\btomb(?:e|ant) d(?:e |u |')/giu, '=falling =off '],
  [/\bse cae de |\bcayéndose de /giu, '=falling =off '],
  [
    /\bträgt (?=(?:eine?n?|seine?n?|ihre?n?|den|die|das) (?:\p{L}{3,14} ){0,2}(?:jungen?|mädchen|kind|frau|mann|sohn|tochter|bruder|schwester|prinzessin|prinz|freund(?:in)?|soldaten|verletzten|baby|mutter|vater|ritter|könig(?:in)?)(?![\p{L}]))/giu,
    '=carrying ',
  ],
  [/\bauf (?:dem|seinem|ihrem) rücken(?![\p{L}])/giu, '=on =his =back'],
  [/\bsur (?:son|le) dos\b|\b(?:a|en) (?:la|su) espalda\b|\ba cuestas\b/giu, '=on =his =back'],
  [
    /\bcour(?:t|ant) après\b|\bcorr(?:e|iendo) (?:detrás de|tras)\b|\b(?:rennt|läuft) hinter(?= (?:dem|der|einem|einer)\b)/giu,
    '=running =after',
  ],
  // In "un poulpe géant", "géant" is a size and not a giant.
  [
    /(?<=\p{L}{3,} )(?<!\b(?:une?|les?|des?|deux|el|los|dos|del|unos|gran|petit) )(?:géante?s?|gigantes?)(?![\p{L}])/giu,
    'énorme',
  ],
  // In "une dame à lunettes", "à" means "with".
  [
    /\b(?:à (?:la |une? )?|aux? )(?=(?:[\p{L}]+ )?(?:lunettes|cheveux|barbe|moustache|chapeau|yeux|nez|peau|capuche|oreilles|ailes|cornes|queue|crinière|manteau|robe|cape)(?![\p{L}]))/giu,
    'avec ',
  ],
  [
    /\bporte(?:nt)? (?=(?:son|sa|leur|une?) (?:petite? )?(?:fils|fille|enfant|bébé|femme|frère|s(?:œ|oe)ur|mari|copine)\b)/gi,
    'transporte ',
  ],
  [/\bde (?=noche\b|día\b|madrugada\b)/gi, 'en '],
  [/(?<!\p{L})kräuter(frau|hexe|weib|weiblein|mutter)(?!\p{L})/giu, '=woman =healer'],
  [/\bbraut (?=(?:eine?n?|den|die|das) )/g, 'rührt '],
  [/\blässt (?:einen |seinen |ihren )?(?:[\p{L}]+ )?drachen steigen/giu, 'fliegt einen lenkdrachen'],
  [/\bpersonne (?:dans|sur|à|en|au)\b[^,.;]*/gi, 'sans gens'],
  [/\bniemand\b[^,.;]*|\bmenschenleer\w*/gi, 'ohne menschen'],
  [/\b(?:nadie|sin nadie|sin gente)\b[^,.;]*/gi, 'sin personas'],
  [/(?:誰もいない|人のいない|無人の)/g, ''],
  [/\b(?:dos )?abuelos\b/gi, 'una abuela y un abuelo'],
  [/\bdraußen (schneit|regnet|stürmt)\b/gi, '$1, wohnzimmer'],
];

const isThing = (english: string | undefined): english is string =>
  Boolean(
    english && (thingByWord.has(english) || words.personKindByWord.has(english) || words.placeByWord.has(english)),
  );
/**
 * Wider than isThing: weather, hours and qualities can also describe something. This is enough for
 * the first half of a compound, but not for the second.
 */
const isTelling = (english: string | undefined): english is string =>
  isThing(english) ||
  Boolean(english && (words.weatherByWord.has(english) || words.hours.has(english) || isQuality(english)));
/**
 * Works together with lookUp, which calls it for long words and is called for both halves. The
 * halves therefore lose their endings too, so the linking "s" in "königssohn" is no obstacle:
 * "königs" is found as "könig".
 */
function translateCompoundWord(word: string): string | undefined {
  // Both halves have at least three letters, and the split with the shortest acceptable first half
  // wins. For "schneemann" the halves "schnee" and "mann" are reached at 6, after "sch", "schn"
  // and "schne" have been tried.
  for (let at = 3; at <= word.length - 3; at++) {
    const [first, second] = [word.slice(0, at), word.slice(at)].map(part => lookUp('de', part));
    // Both halves must mean something that the vocabularies know, not merely be in the dictionary.
    // Otherwise a chance split into two short words would pass as a translation.
    if (
      isTelling(first) &&
      (isThing(second) || words.isOccupationName(second ?? '') || words.weatherByWord.has(second ?? ''))
    )
      return `${first} ${second}`;
  }
}

/** Words that are missing in the dictionary stay as they are. */
export function translateToEnglish(said: string): string {
  // Must come first, because the scoring below skips the words that the idioms have marked with
  // "=".
  const text = applyReplacements(said, IDIOM_TRANSLATIONS);
  // A single such character is enough to treat the whole text as Japanese.
  if (/[\p{sc=Hiragana}\p{sc=Katakana}\p{sc=Han}]/u.test(text)) return translateFromJapanese(text);
  const tokens = text.toLowerCase().match(/(?<![\p{L}=])\p{L}+/gu) ?? [];
  // A function word counts as English only if none of the five languages knows it.
  const isOwn = (word: string) =>
    isEnglish(word) || (isFunctionWord(word) && LANGUAGES_WITH_SPACES.every(language => !lookUp(language, word)));
  const own = tokens.filter(isOwn).length;
  const scores = LANGUAGES_WITH_SPACES.map(language => {
    const known = tokens.filter(word => lookUp(language, word));
    // Words that are also English don't count as evidence of another language.
    return { language, score: known.length, isSure: known.some(word => !isEnglish(word)) };
  });
  // A language needs at least one word that isn't also English. For "the bank", German may know
  // "bank", but the word is shared, so the text stays as it is. The sort is stable, so on equal
  // scores the language listed first wins.
  const [best] = scores.filter(({ isSure }) => isSure).sort((a, b) => b.score - a.score);
  // A tie with English goes to the foreign language, as at least one word speaks clearly for it.
  return best && best.score > 0 && best.score >= own ? fromEurope(text, best.language) : text;
}

function fromEurope(text: string, language: Tongue) {
  // Writes out elided articles and prepositions, so that the noun behind them can be looked up:
  // "l'homme" becomes "le homme", "d'eau" becomes "de eau" and "dell'acqua" becomes "del acqua".
  let spoken = text
    .toLowerCase()
    .replace(/\b([dl]|dell|all|sull|nell|un)['’]/g, (_, letter: string) =>
      letter === 'l' ? 'le ' : letter === 'd' ? 'de ' : `${letter.replace(/ll$/, 'l')} `,
    );
  // Phrases have to be replaced before single words, or their parts would be translated one by
  // one. The sign "=" keeps the result from being looked up again.
  for (const [words, english] of multiWordPhrases[language]) spoken = spoken.replace(words, () => `=${english}`);
  let before = '';
  // Hyphens belong to the word here, so "grand-mère" is looked up as a whole.
  const told = spoken.replace(/=?[\p{L}-]+/gu, word => {
    const english = word.startsWith('=') ? word.slice(1) : lookUp(language, word);
    const many = english && isPluralWithoutNumber(language, word, english, before) ? 's' : '';
    // Remembers the last word that isn't an adjective: in "einen kleinen Drachen", "einen" shows that the noun is
    // singular.
    if (!(english && isQuality(english))) before = word;
    // An unknown word is kept, so names survive, though in lower case.
    return english ? english + many : word;
  });
  // Adjectives are moved last, after the patterns have settled the prepositions. Those patterns
  // work on the English result and correct words translated too literally: "giving a flower at the
  // child" becomes "giving a flower to the child".
  if (language !== 'de')
    return putAdjectivesFirst(
      addMissingPlural(told)
        .replace(/\blook\b/g, 'looking')
        .replace(
          /\b(giving|offering|handing|showing|bringing|presenting) ((?:[\p{L}-]{1,14} ){1,4})(?:at|in) (?=(?:an?|the|his|her) )/gu,
          '$1 $2to ',
        )
        .replace(/\b(fighting|arguing|crying) by (?=(?:an?|the|his|her) )/g, '$1 over ')
        .replace(/\b(playing) of (?:the )?/g, '$1 ')
        .replace(/ who (?=\w+ing\b)/g, ' ')
        // In the Portuguese "um velho sentado", "velho" means an old man.
        .replace(/\b(an?|the) old (?=(?:\w{2,10}ing|with|who|in|on|at|wearing)\b)/g, '$1 old man ')
        .replace(/\bin (?:(?:the|his|her|a) )?shoulder\b/g, 'on his shoulder')
        // Corrects the translation of "dressed as", such as "habillé en détective" or "vestido de pirata".
        .replace(/\bwearing (?:in|of) (?:an? )?(?=([a-z]{3,14})\b)/g, (match, who: string) =>
          words.personKindByWord.has(who) ? 'dressed as a ' : match,
        )
        .replace(/\b(?:in|of|on) (?:fire|flames?)\b/g, 'on fire')
        .replace(
          /\bin (an?|the|his|her) (?=(?:bridge|roof|rooftop|beach|hill|hilltop|balcony|bench|mountain|island|horse|cliff|branch|table|throne|rock|broom|bicycle|motorcycle)\b)/g,
          'on $1 ',
        )
        .replace(/\b(an?) huge(?= *(?:$|[,.]))/g, '$1 giant'),
    );
  // Moves the verb in German subordinate clauses, where it comes last: "Eine Frau, die ein Buch liest".
  return addMissingPlural(told).replace(
    /, (?:the|who) ((?:[\p{L}-]{1,20} ){1,6})(\p{L}{2,12}ing)(?=$|[ ,.])/gu,
    ' $2 $1',
  );
}

/**
 * Adds the "s" that a translated person lacks after a number, as in "two knight". A noun stays as
 * it is if it ends like a plural or in "man", or if its form with "s" is a kind of person in its
 * own right.
 */
const addMissingPlural = (text: string) =>
  text.replace(
    /\b((?:two|three|four|five|six|seven|many) (?:[a-z-]{2,12} ){0,2}?)([a-z]{3,14})\b/g,
    (match, before: string, noun: string) =>
      words.personKindByWord.has(noun) &&
      !/(?:s|men|people|children|man)$/.test(noun) &&
      !words.personKindByWord.has(`${noun}s`)
        ? `${before}${noun}s`
        : match,
  );

/**
 * Words of all five languages that announce a single thing. German "die" is not among them, since
 * it also stands before plurals.
 */
const ONE =
  /^(?:eine?[nmrs]?|der|den|dem|des|das|mein|dein|sein|ihr|kein|une?|el|la|le|del|al|au|du|mi|tu|su|mon|ma|son|sa|ce|cette|este|esta)$/;
/**
 * The dictionary gives the same English for singular and plural, so the number must be read from
 * the foreign word. In "zwei katzen", removing "n" gives "katze"; if that has the same translation
 * as "katzen", the English gets an "s".
 */
function isPluralWithoutNumber(language: Tongue, word: string, english: string, before: string) {
  if (ONE.test(before) || /s$/.test(english) || !thingByWord.has(english)) return false;
  const endings = language === 'de' ? [/en$/, /n$/, /e$/, /er$/] : [/s$/, /es$/, /x$/];
  // Comparing the translations protects words that merely end like a plural, such as French "bus",
  // where "bu" doesn't mean the same.
  return endings.some(ending => ending.test(word) && tables[language].get(word.replace(ending, '')) === english);
}

const QUALITIES = [
  words.colourByWord,
  words.bodyBuildByWord,
  words.sizeFactorByWord,
  words.feelingByWord,
  words.moodByWord,
  words.hairstyleByAdjective,
];
/**
 * Decides which words may move before a noun, which ones are passed over when looking for an
 * article, and which may begin a German compound. A word added to this list affects all three.
 */
const isQuality = (word: string) =>
  QUALITIES.some(table => table.has(word)) ||
  words.oldAgeWords.has(word) ||
  /^(?:young|dark|abandoned|egyptian|roman|wounded|rusty|broken|ruined|burning|glowing|frozen|magical|enchanted|mysterious|haunted|full|empty|elegant|evil|brave|lost|high|deep|beautiful|pointed|striped|bearded|moustached|freckled|wrinkled|tattooed|tanned|pale|(?:white|gray|black|dark)-haired|bald|ugly|terrible|wooden|torn|braided|winged|hooded|crooked|velvet|leather|silk)$/.test(
    word,
  );
const isNamed = (word: string) =>
  [thingByWord, words.personKindByWord, words.placeByWord, words.garmentByWord, words.accessoryNameByWord].some(
    table => table.has(word) || table.has(word.replace(/s$/, '')),
  ) || /^(?:hair|eyes|beard|skin|ears)$/.test(word);
/**
 * Moves each adjective to the left past the nouns before it: "cat big black" becomes "big cat
 * black" and then "big black cat". It stops at a word that is no noun, so several adjectives keep
 * their order.
 */
function putAdjectivesFirst(text: string) {
  // Splits only at a space between two words, so punctuation stays attached to a part and an
  // adjective can't cross a comma.
  const parts = text.split(/(?<=[\p{L}-]) (?=[\p{L}-])/u);
  for (let i = 1; i < parts.length; i++)
    for (let at = i; at > 0 && isQuality(/^[\p{L}-]+/u.exec(parts[at]!)?.[0] ?? '') && isNamed(parts[at - 1]!); at--) {
      // The rest of the part goes back to the noun, which keeps punctuation in place: "dress red,
      // long" becomes "red dress, long".
      const [, quality = '', rest = ''] = /^([\p{L}-]+)(.*)$/su.exec(parts[at]!)!;
      parts.splice(at - 1, 2, quality, parts[at - 1]! + rest);
    }
  return parts.join(' ');
}

/** In Japanese, descriptions and places come before the noun; in English, places follow it. */
function translateFromJapanese(text: string) {
  const table = tables.ja;
  // No entry is longer than this, so the search below needn't try longer pieces.
  const longest = Math.max(...[...table.keys()].map(word => word.length));
  const parts: string[] = [];
  // Collects neighbouring characters that no entry covers, so that an unknown name stays in one
  // piece.
  let strange = '';
  const end = () => {
    if (strange) parts.push(strange);
    strange = '';
  };
  for (let i = 0; i < text.length; ) {
    let size = Math.min(longest, text.length - i);
    // Rejects an entry that ends in "の" right before a character of position such as "上". There
    // "の" belongs to what follows, and swallowing it would hide an entry such as "の上".
    const isCut = () => text[i + size - 1] === 'の' && size > 1 && /[中上下横隣前後周]/.test(text[i + size] ?? '');
    // Takes the longest entry that starts here, shrinking one character at a time. A size of 0
    // means that none fits.
    while (size > 0 && (!table.has(text.slice(i, i + size)) || isCut())) size--;
    if (size) {
      end();
      parts.push(table.get(text.slice(i, i + size))!);
      i += size;
    } else {
      const letter = text[i++]!;
      if (/[のがはをもにでへやなた、。,.\s!！?？]/.test(letter)) {
        end();
        // These particles mark a place, which is roughly "on". The comma pushed after it closes
        // the phrase. For "の" an empty part is pushed, which is filtered out later, so the words
        // on both sides stay together.
        if (/[にで]/.test(letter)) parts.push('on');
        parts.push(letter === 'の' ? '' : ',');
      } else strange += letter;
    }
  }
  // Without this, an unknown word at the end of the text would be lost.
  end();
  // A chunk is a run of words with the joint that follows it. In Japanese the joint comes after
  // its words, as in "forest in", so it is stored with the chunk before it.
  const chunks: { words: string[]; joint?: string }[] = [{ words: [] }];
  for (const part of parts.filter(Boolean)) {
    const last = chunks.at(-1)!;
    // A joint with no words before it has nothing to govern and is kept as an ordinary word.
    if (JOINTS.has(part) && last.words.length) {
      last.joint = part;
      chunks.push({ words: [] });
    } else if (part === ',' || part === 'and') chunks.push({ words: [part] }, { words: [] });
    else last.words.push(part);
  }
  const ordered: string[] = [];
  // Phrases held back until the noun they describe has been written.
  let waiting: string[] = [];
  for (const { words, joint } of chunks) {
    // Puts the joint before its words. The parts "forest", "in", "cat" wait as "in forest" and
    // come out as "cat in forest".
    if (joint) waiting.push(joint, ...words);
    else if (words.length) {
      ordered.push(...words, ...(/^(?:,|and)$/.test(words[0]!) ? [] : waiting));
      // Commas and "and" don't release the waiting phrases, because they are not a noun that could
      // take them.
      if (!/^(?:,|and)$/.test(words[0]!)) waiting = [];
    }
  }
  // Phrases that found no noun are added at the end instead of being dropped. The last pattern
  // turns a companion joined by "and" into English order: "dog and walking" becomes "walking with
  // a dog".
  return [...ordered, ...waiting]
    .join(' ')
    .replace(/\b(\w+) and (running|walking|playing|sitting|sleeping|dancing)$/, '$2 with a $1');
}

/**
 * Prepositions and verbs that follow their object in Japanese: "book", "reading", "girl" becomes
 * "girl reading book". A word missing here stays in its Japanese position.
 */
const JOINTS = new Set(
  'in on under beside before behind wearing holding riding feeding petting painting writing baking pushing pulling throwing watching pouring flying driving telling selling buying giving carrying crossing searching listening blowing kissing chasing picking watering repairing eating drinking reading playing making hugging'.split(
    ' ',
  ),
);
