import { pastOf } from '../../language/inflect';
import { languageOf } from '../../language/languageOf';
import { asDoneBy, formOf } from '../lyricist/verbs';
import { phrasesOf } from './phrases';
import { WORDS } from './words';

interface Word {
  text: string;
  /** What it does in its sentence, as `words.ts` marks it. */
  kind?: string;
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
      // Of two meanings the first one counts.
      .reverse(),
  );
const dictionaries = new Map(Object.entries(WORDS).map(([language, rows]) => [language, dictionaryOf(rows)]));

const isPronoun = ({ text }: Word) => /^(?:I|he|she|it|we|they)$/.test(text);
const isDone = ({ kind = '' }: Word) => /^[vam]$/.test(kind);
const isSmall = ({ text }: Word) =>
  /^(?:always|never|often|sometimes|still|only|not|gladly|already|the|a|my|our|her|his|your)$/.test(text);

/** In German the verb may stand at the end: "who my socks steals". Here it goes to whoever does it. */
function inOrder(words: Word[], isOpen: boolean): Word[] {
  const isBefore = words.at(-1)?.kind === 'a' && words.at(-2)?.kind === 'v';
  const at = isBefore ? words.length - 1 : words.findIndex(isDone);
  const last = words.at(-1);
  if (at < 0 || !last) return words;
  const before = words.at(-2);
  // "Has me left" is "left me", and "can no shirts iron" is "can iron no shirts".
  if (last.kind === 'p' && words[at]!.kind === 'a') return [...words.slice(0, at), last, ...words.slice(at + 1, -1)];
  if (last.kind === 'i' && words[at]!.kind === 'm')
    return [...words.slice(0, at + 1), last, ...words.slice(at + 1, -1)];
  if (at === words.length - 1 && words.length > 1 && (isOpen || words[0]!.kind === 's')) {
    // "Erzählt hat" has told it, however it looks.
    const isPast = last.kind === 'a' && /^[pv]$/.test(before?.kind ?? '');
    const verb = !isPast ? last : before!.kind === 'p' ? before! : { text: pastOf(asDoneBy(before!.text)) };
    const rest = words.slice(0, isPast ? -2 : -1);
    let to = rest[0]?.kind === 's' ? 1 : 0;
    if (rest[to]?.text === 'who') to++;
    else if (rest[0]?.kind === 's') to += isPronoun(rest[to] ?? { text: '' }) ? 1 : 2;
    while (/^(?:always|never|often|sometimes|still|only|not)$/.test(rest[to]?.text ?? '')) to++;
    return [...rest.slice(0, to), verb, ...rest.slice(to)];
  }
  // "Every morning cooks he" is "every morning he cooks".
  const next = words[at + 1];
  return at > 0 && next && isPronoun(next) ? [...words.slice(0, at), next, words[at]!, ...words.slice(at + 2)] : words;
}

/** Adjectives that follow their noun go before it. */
const beforeNoun = (words: Word[]) =>
  words.reduce<Word[]>((all, word) => {
    const noun = all.at(-1);
    const isLate = /^(?:always|never|still)$/.test(word.text) && noun && formOf(noun.text) === 'one';
    if ((word.kind === 'j' || isLate) && noun && !isSmall(noun) && !noun.kind) all.splice(-1, 0, word);
    else all.push(word);
    return all;
  }, []);

const SMOOTHED: readonly (readonly [rough: RegExp, smooth: string])[] = [
  [/\b(?:has|have) scared (?:in front of|of|in) (?:the )?/g, 'is scared of the '],
  [/\bmet us\b/g, 'met'],
  [/\bin the (?=train|bus|plane)/g, 'on the '],
  [/\b(?<=loves|plays|likes) the (?=football|music|coffee|chocolate|tea|cheese)/g, ' '],
  [/\bscared (?:in front of|of) (?:the )?/g, 'scared of the '],
  [/\b(?:becomes|become) (?=\d)/g, 'turns '],
  [/\bwho (?:a|the) (?=(?:always|never)\b)/g, 'who '],
  [/\b(loves?|likes?|hates?|dances?|sings?|plays?|cooks?|eats?) gladly\b/g, 'loves to'],
  [/\bthe (?=(?:my|our|her|his)\b)/g, ''],
  [/ {2,}/g, ' '],
  [/ (?=[,.;!?])/g, ''],
];

/** A description of a song in English, as far as its words are known here; names stay as they are. */
export function inSongEnglish(description: string): string {
  const language = languageOf(description) ?? '';
  const dictionary = dictionaries.get(language);
  if (!dictionary) return description;
  const { text, done } = phrasesOf(description, language);
  const clauses = text.split(/([,.;:!?\n]+\s*)/);
  let isRelative = false;
  const english = clauses.map((clause, i) => {
    if (i % 2) return clause;
    const words = clause.split(/\s+/).filter(Boolean);
    // ", der immer wartet": after a comma it is somebody, and no article.
    const isWho = language === 'de' && i > 0 && /^(?:der|die|das|dem|den)$/i.test(words[0] ?? '');
    isRelative = isWho;
    const known = words.map((word, k): Word => {
      const phrase = /^⟦(\d+)⟧$/.exec(word);
      const said = phrase && done[Number(phrase[1])]!;
      if (said) return { text: said, ...(formOf(said) === 'one' && { kind: 'v' }) };
      if (isWho && !k) return { text: 'who' };
      const own = dictionary.get(word.toLowerCase());
      const next = words[k + 1] ?? '';
      if (/^nach$/i.test(word) && /^\p{Lu}/u.test(next) && !dictionary.has(next.toLowerCase())) return { text: 'to' };
      // "La Habana" is called so.
      if (/^(?:La|El|Los|Las|Le)$/.test(word) && k && /^\p{Lu}/u.test(next)) return { text: word };
      // A name stays a name: "Rosa" is no colour, where it stands within a sentence.
      return own ?? { text: word };
    });
    if (language !== 'de')
      return beforeNoun(known)
        .map(({ text: one }) => one)
        .filter(Boolean)
        .join(' ');
    const parts: Word[][] = [[]];
    for (const word of known) {
      if (word.text === 'and' && parts.at(-1)!.some(isDone)) parts.push([]);
      else parts.at(-1)!.push(word);
    }
    return parts
      .map(part =>
        inOrder(part, isRelative)
          .map(({ text: one }) => one)
          .filter(Boolean)
          .join(' '),
      )
      .join(' and ');
  });
  return SMOOTHED.reduce((all, [rough, smooth]) => all.replace(rough, () => smooth), english.join('')).trim();
}
