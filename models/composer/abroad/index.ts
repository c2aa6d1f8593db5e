import { detectMessageLanguage } from '../../language/detectMessageLanguage';
import { pastOf } from '../../language/inflect';
import { isMusicWord } from '../lyricist/musicWords';
import { conjugateForSpeaker, findVerbForm } from '../lyricist/verbs';
import { extractKnownPhrases } from './phrases';
import { SONG_DICTIONARIES } from './words';

interface Word {
  text: string;
  /** Part of speech; the letters are explained in `words.ts`. */
  kind?: string;
  /** The word is missing in the dictionary, and it isn't a name. */
  isStrange?: boolean;
}

const dictionaryOf = (rows: string) =>
  new Map(
    rows
      .trim()
      .split(/\s+/)
      .map((cell): [string, Word] => {
        const [word = '', english = ''] = cell.split('=');
        const [text = '', kind] = english.split('/');
        return [word, { text: text.replaceAll('_', ' '), kind }];
      })
      // If a word is listed twice, the first entry is used.
      .reverse(),
  );
const dictionaries = new Map(
  Object.entries(SONG_DICTIONARIES).map(([language, rows]) => [language, dictionaryOf(rows)]),
);

export const isForeignVerb = (language: string, word: string) =>
  /^[vam]$/.test(dictionaries.get(language)?.get(word.toLowerCase())?.kind ?? '');

/** Returns undefined if the dictionary lacks the word. */
export const translateWordToEnglish = (language: string, word: string) =>
  dictionaries.get(language)?.get(word.toLowerCase())?.text;

export const isPersonOrAnimal = (word: string) => SOMEBODY.test(word);

const isPronoun = ({ text }: Word) => /^(?:I|he|she|it|we|they)$/.test(text);
const isDone = ({ kind = '' }: Word) => /^[vam]$/.test(kind);
const isSmall = ({ text }: Word) =>
  /^(?:always|never|often|sometimes|still|only|not|gladly|already|the|a|my|our|her|his|your)$/.test(text);

/** Moves a German verb from the end of a clause to its subject: "who my socks steals" becomes "who steals my socks". */
function inOrder(words: Word[], isOpen: boolean): Word[] {
  const isBefore = words.at(-1)?.kind === 'a' && words.at(-2)?.kind === 'v';
  const at = isBefore ? words.length - 1 : words.findIndex(isDone);
  const last = words.at(-1);
  if (at < 0 || !last) return words;
  const before = words.at(-2);
  // Corrects the order of German verbs: "has me left" becomes "left me", and "can no shirts iron" becomes "can iron no
  // shirts".
  if (last.kind === 'p' && words[at]!.kind === 'a') return [...words.slice(0, at), last, ...words.slice(at + 1, -1)];
  if (last.kind === 'i' && words[at]!.kind === 'm')
    return [...words.slice(0, at + 1), last, ...words.slice(at + 1, -1)];
  if (at === words.length - 1 && words.length > 1 && (isOpen || words[0]!.kind === 's')) {
    // In "erzählt hat", the main verb comes before "hat", and the clause is in the past tense.
    const isPast = last.kind === 'a' && /^[pv]$/.test(before?.kind ?? '');
    const verb = !isPast ? last : before!.kind === 'p' ? before! : { text: pastOf(conjugateForSpeaker(before!.text)) };
    const rest = words.slice(0, isPast ? -2 : -1);
    let to = rest[0]?.kind === 's' ? 1 : 0;
    if (rest[to]?.text === 'who') to++;
    else if (rest[0]?.kind === 's') to += isPronoun(rest[to] ?? { text: '' }) ? 1 : 2;
    while (/^(?:always|never|often|sometimes|still|only|not)$/.test(rest[to]?.text ?? '')) to++;
    return [...rest.slice(0, to), verb, ...rest.slice(to)];
  }
  // Corrects the order of German sentences: "every morning cooks he" becomes "every morning he cooks".
  const next = words[at + 1];
  return at > 0 && next && isPronoun(next) ? [...words.slice(0, at), next, words[at]!, ...words.slice(at + 2)] : words;
}

const moveAdjectivesBeforeNoun = (words: Word[]) =>
  words.reduce<Word[]>((all, word) => {
    const noun = all.at(-1);
    const isLate = /^(?:always|never|still)$/.test(word.text) && noun && findVerbForm(noun.text) === 'one';
    if ((word.kind === 'j' || isLate) && noun && !isSmall(noun) && !noun.kind) all.splice(-1, 0, word);
    else all.push(word);
    return all;
  }, []);

const isDeed = (word: string) => findVerbForm(word) === 'one' && !/^(?:is|has|was|does)$/.test(word);
const denied = (all: string, verb: string) =>
  isDeed(verb) ? `doesn't ${conjugateForSpeaker(verb)}` : /^(?:is|was|has|does)$/.test(verb) ? `${verb} not` : all;

type Smooth = string | ((...found: (string | undefined)[]) => string);

const SMOOTHED: readonly (readonly [rough: RegExp, smooth: Smooth])[] = [
  [/\b(?:has|have) scared (?:in front of|of|in) (?:the )?/g, 'is scared of the '],
  [/\bmet us\b/g, 'met'],
  [/\bin the (?=train|bus|plane)/g, 'on the '],
  [/\b(?<=loves|plays|likes|adores) the (?=football|music|coffee|chocolate|tea|cheese)/g, ' '],
  [/\bscared (?:in front of|of) (?:the )?/g, 'scared of the '],
  [/\b(?:becomes|become) (?=\d)/g, 'turns '],
  [/\bwho (?:a|the) (?=(?:always|never)\b)/g, 'who '],
  [/\b(\p{L}+s) gladly\b/gu, (_, verb) => `loves to ${conjugateForSpeaker(verb!)}`],
  [/\b(?:not can|can not)\b/g, "can't"],
  [/\b(sleeps|sits|stands|lies|jumps|dances|climbs|walks) about\b/g, (_, verb) => `${verb} on`],
  [/\b(always|never) (always|never)\b/g, (_, how) => how!],
  [/\b(had|has) (always|never) (?!been|\p{L}+ed\b)/gu, (_, has, how) => `${how} ${has} `],
  [
    /\b(is|was|became) (?=(?:miner|teacher|baker|nurse|doctor|captain|sailor|driver|farmer|cook|tailor|fisherman|policeman|postman)\b)/g,
    (_, be) => `${be} a `,
  ],
  [/\b(argue|sing|dance|laugh|love|eat|drink|play|come|talk) (always|never)\b/g, (_, verb, how) => `${how} ${verb}`],
  [/(?<!\p{L})a (?=[aeio])/gu, () => 'an '],
  [/\b(waits?) (?:on )?(?=(?:an?|the|my|his|her) (?!bus stop|gate|door|station|window))/g, (_, verb) => `${verb} for `],
  // Corrects the position of "not" in translations such as "comes not".
  [/\b(?:not (\p{L}+s)|(\p{L}+s) not)\b(?! (?:only|just))/gu, (all, one, other) => denied(all!, (one ?? other)!)],
  // Moves the time to the end: "comes every day late" becomes "comes late every day".
  [
    /\b(every (?:day|morning|evening|night|week|year|summer|winter|\p{Lu}\p{Ll}+day)) ((?:\p{L}+ ?){1,6})(?=$|[,.;!?]| and )/gu,
    (_, when, rest) => `${rest} ${when}`,
  ],
  [
    /\b(\p{L}+s) (always|never|often|still) (?=\p{L})/gu,
    (all, verb, how) => (isDeed(verb!) || findVerbForm(verb!) === 'many' ? `${how} ${verb} ` : all!),
  ],
  [/\bthe (?=(?:my|our|her|his)\b)/g, ''],
  [/ {2,}/g, ' '],
  [/ (?=[,.;!?])/g, ''],
];

/**
 * Words after which a capitalized German word is a name. Elsewhere it isn't, because all German nouns are capitalized.
 */
const BEFORE_NAMES = /^(?:von|für|nach|in|aus|über|heißt|namens|herr|frau|dr|und)$/i;
const SOMEBODY =
  /^(?:grand(?:ma|pa|mother|father|son|daughter)|mum|dad|daughter|son|sister|brother|aunt|uncle|(?:girl|boy)?friend|wife|husband|baby|boy|girl|colleague|boss|teacher|neighbour|ex|coach|apprentice|doctor|nurse|midwife|baker|niece|nephew|cousin|dog|cat|horse|rabbit|teddy|hamster|bird|dragon|knight|king|queen|witch|pirate|robot|ghost|hero|team|village|town|captain)$/i;
const THING = /(?:ung|heit|keit|schaft|tion|tät|ismus|chen)$/;

function isCalled(words: readonly string[], at: number, known: readonly Word[], language: string) {
  const word = words[at]!;
  if (/^\d/.test(word) || isMusicWord(word)) return true;
  if (!/^\p{Lu}/u.test(word)) return false;
  if (language !== 'de') return at > 0 || words.length < 3;
  const before = known[at - 1];
  const isAfterName = Boolean(before && before.text === words[at - 1] && !before.isStrange);
  const isNamed = /(?:^| )(?:for|of|about|from|Mrs?)$/.test(before?.text ?? '');
  return (
    !THING.test(word) &&
    (!before || isNamed || isAfterName || SOMEBODY.test(before.text) || BEFORE_NAMES.test(words[at - 1]!))
  );
}

interface Clause {
  parts: Word[][];
  isFirst: boolean;
}

const isVerb = (word: Word) => isDone(word) || /^(?:one|past)$/.test(findVerbForm(word.text.split(' ')[0]!) ?? '');

function createUnknownWordFilter() {
  let doer: Word | undefined;
  let isLost = false;
  return ({ parts, isFirst }: Clause) =>
    parts.flatMap((part, i) => {
      const [first] = part;
      const isHead = isFirst && !i;
      const isTold = !isHead && part.some(isVerb);
      if (first && (isPronoun(first) || first.text === 'who')) doer = undefined;
      // An unknown word after a subject is probably a verb, so the statement is removed.
      if (!isHead && part.some(({ isStrange }) => isStrange)) {
        if (first && (isPronoun(first) || first.text === 'who')) doer = first;
        isLost = true;
        return [];
      }
      // If the verb was removed, its remaining objects are removed, too.
      if (!isTold && isLost) return [];
      if (isTold) {
        isLost = false;
        const goesOn = first && (isVerb(first) || /^(?:always|never|often|still|also)$/.test(first.text));
        const whole = doer && goesOn ? [doer, ...part] : part;
        doer = undefined;
        return [whole];
      }
      const left: Word[] = [];
      for (const word of part) {
        if (!word.isStrange) left.push(word);
        else
          while (left.length && (isSmall(left.at(-1)!) || /^(?:of|about|with|in|on|at|and)$/.test(left.at(-1)!.text)))
            left.pop();
      }
      return left.length && !left.every(isSmall) ? [left] : [];
    });
}

const OTHER_LANGUAGE_WORDS =
  /(?<!\p{L})(?:canzone|nonna|della|mia|uma|minha|meu|canção|voor|mijn|een|piosenka|dla|och|för|için)(?!\p{L})/iu;

const ENGLISH = /\b(?:song|the|about|for|with|my|and|who)\b/i;
const isElsewhere = (language: string, text: string) =>
  !ENGLISH.test(text) && ((language && language !== 'en') || OTHER_LANGUAGE_WORDS.test(text));

/** If a language has no dictionary, only the names are used. */
function findNames(description: string) {
  const names = description.match(/(?<=\p{Ll},? )\p{Lu}\p{Ll}{2,20}(?![\p{L}])/gu) ?? [];
  return names.length ? `a song for ${[...new Set(names)].slice(0, 2).join(' and ')}` : '';
}

export const translateSongDescription = (description: string) => translated(description, false);

/**
 * Translates a description for lyrics. Parts that can't be translated reliably are left out, so that the lyrics contain
 * no foreign words.
 */
export const translateOnlyReliableWords = (description: string) => translated(description, true);

function translated(description: string, isStrict: boolean): string {
  const language = detectMessageLanguage(description) ?? '';
  const dictionary = dictionaries.get(language);
  if (!dictionary) return isStrict && isElsewhere(language, description) ? findNames(description) : description;
  const { text, done } = extractKnownPhrases(description, language);
  const sieve = createUnknownWordFilter();
  const clauses = text.split(/([,.;:!?\n]+(?=\s|$)\s*)/);
  const english = clauses.map((clause, i) => {
    if (i % 2) return clause;
    const words = clause.split(/\s+/).filter(Boolean);
    // After a comma, "der" is a relative pronoun and not an article, as in "mein Bruder, der immer wartet".
    const isWho = language === 'de' && i > 0 && /^(?:der|die|das|dem|den)$/i.test(words[0] ?? '');
    const known: Word[] = [];
    for (const [k, word] of words.entries()) known.push(read(word, k));
    function read(word: string, k: number): Word {
      const phrase = /^⟦(\d+)⟧$/.exec(word);
      const said = phrase && done[Number(phrase[1])]!;
      if (said) return { text: said, ...(findVerbForm(said.split(' ')[0]!) === 'one' && { kind: 'v' }) };
      if (isWho && !k) return { text: 'who' };
      const own = dictionary!.get(word.toLowerCase());
      const next = words[k + 1] ?? '';
      const isTitle =
        !/^(?:mein|unser|sein|ihr)/i.test(words[k - 1] ?? '') &&
        /^\p{Lu}/u.test(next) &&
        !dictionary!.has(next.toLowerCase());
      if (isTitle && /^(?:Frau|Señora|Madame)$/.test(word)) return { text: 'Mrs' };
      if (isTitle && /^(?:Herrn?|Señor|Monsieur)$/.test(word)) return { text: 'Mr' };
      if (/^nach$/i.test(word) && /^\p{Lu}/u.test(next) && !dictionary!.has(next.toLowerCase())) return { text: 'to' };
      if (/^(?:der|die|das)$/.test(word) && k && /^(?:immer|nie|ständig|dauernd|gern|gerne|nachts)$/.test(next))
        return { text: 'who' };
      if (/^(?:La|El|Los|Las|Le)$/.test(word) && k && /^\p{Lu}/u.test(next)) return { text: word };
      // Capitalized words within a sentence are names: "Rosa" is a person there and not a colour.
      return own ?? { text: word, isStrange: !isCalled(words, k, known, language) };
    }
    const parts: Word[][] = [[]];
    let isWhole = false;
    for (const word of known) {
      const isNext = word.text === 'and' && isWhole;
      if (isNext || (isStrict && word.text === 'who' && parts.at(-1)!.length)) {
        parts.push([]);
        isWhole = false;
      }
      if (isNext) continue;
      parts.at(-1)!.push(word);
      isWhole ||= Boolean(isStrict && word.isStrange) || (language === 'de' ? isDone : isVerb)(word);
    }
    const order = (part: Word[]) => (language === 'de' ? inOrder(part, isWho) : moveAdjectivesBeforeNoun(part));
    return (isStrict ? sieve({ parts, isFirst: !i }) : parts)
      .map(part =>
        order(part)
          .map(({ text: one }) => one)
          .filter(Boolean)
          .join(' '),
      )
      .reduce((all, part) => `${all}${all && (/^who /.test(part) ? ' ' : ' and ')}${part}`, '');
  });
  const whole = isStrict ? english.filter((part, i) => (i % 2 ? english[i - 1] : part)) : english;
  const smooth = SMOOTHED.reduce(
    (all, [rough, better]) =>
      all.replace(rough, (...found) => (typeof better === 'string' ? better : better(...found))),
    whole.join(''),
  ).trim();
  // "Su" and "son" can mean "his" or "her", so the gender of the person who is mentioned first decides.
  const isHis = language !== 'de' && MENTIONS_MAN_FIRST.exec(smooth)?.[1];
  return isHis ? smooth.replace(/\bher\b/g, 'his') : smooth;
}

const MENTIONS_MAN_FIRST =
  /\b(?:(grandpa|dad|son|brother|uncle|boyfriend|husband|boy|nephew|grandson|knight|king|captain|dog|cat|he)|she|grandma|mum|daughter|sister|aunt|girlfriend|wife|girl|niece|queen|witch)\b/i;
