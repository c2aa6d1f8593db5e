/*
 * Cuts a text into sentences of word tokens, each with its place in the text and its possible word
 * classes. Quotations and runs of capitals are found first and become single speech tokens. The
 * text between them is matched piece by piece: sentence marks close the current sentence, and
 * contractions are split before their parts are looked up.
 */
import { findQuotations } from '../quotes';
import type { PossibleWordClass } from './grammarWordClasses';
import { possibleWordClassesOf } from './lexicon';

export interface WordToken {
  text: string;
  /** The word in lower case. */
  word: string;
  from: number;
  to: number;
  /** Possible word classes at this position. Each has a cost, which is higher if the class is less likely. */
  readings: readonly PossibleWordClass[];
  isCapital: boolean;
  says?: string;
}

const MAX_SENTENCE_WORDS = 40;

/**
 * `names` must be in lower case with straight apostrophes, as words are compared in that form. A
 * name gets no other reading.
 */
export function tokenizeSentences(text: string, names: ReadonlySet<string> = NOBODY): WordToken[][] {
  const quoted = findQuotations(text);
  // Capitals inside a quotation are already part of it. Overlapping ranges would make the loop
  // below read text twice.
  const written = findWritingOnThings(text).filter(
    ({ start, end }) => !quoted.some(one => one.start < end && start < one.end),
  );
  const said = [...quoted, ...written].sort((a, b) => a.start - b.start);
  const sentences: WordToken[][] = [];
  let sentence: WordToken[] = [];
  const end = () => {
    if (sentence.length) sentences.push(sentence);
    sentence = [];
  };
  const add = (found: string, from: number, to: number, says?: string) => {
    const word = found.toLowerCase().replaceAll('’', "'");
    const isCapital = /^\p{Lu}/u.test(found);
    const isName = names.has(word);
    const readings = isName
      ? [{ is: 'name' as const, base: word, cost: 0 }]
      : says === undefined
        ? possibleWordClassesOf(word, { isCapital, isFirst: !sentence.length })
        : SAID;
    sentence.push({ text: found, word, from, to, readings, isCapital, says });
  };
  let at = 0;
  // The empty entry at the end makes the loop read what follows the last quotation; it adds no
  // token itself.
  for (const quotation of [...said, { start: text.length, end: text.length, words: '' }]) {
    const part = text.slice(at, quotation.start);
    for (const { 0: found, index } of part.matchAll(WORD)) {
      const from = at + index;
      // The mark that ends a sentence does not become a token.
      if (isEnd(found, text, from)) end();
      else {
        let start = from;
        for (const piece of splitContraction(found)) {
          add(piece.word, start, start + piece.length);
          start += piece.length;
        }
      }
      if (sentence.length >= MAX_SENTENCE_WORDS) end();
    }
    if (quotation.end > quotation.start) {
      add(text.slice(quotation.start, quotation.end), quotation.start, quotation.end, quotation.words);
      // "“Go!” She leaves" is split after the quotation, but "“Go!” she says" stays one sentence.
      if (/[.!?…]$/.test(quotation.words) && /^\s+\p{Lu}/u.test(text.slice(quotation.end, quotation.end + 4))) end();
    }
    at = quotation.end;
  }
  end();
  return sentences;
}

const NOBODY: ReadonlySet<string> = new Set();
const SAID: readonly PossibleWordClass[] = [{ is: 'speech', base: '', cost: 0 }];

const FIXED_EXPRESSIONS =
  `each ?other|one another|no one|each one|in front of|next to|on top of|out of|away from|close to|because of|instead of|except for
apart from|along with|together with|as if|as though|as well as|so that|even though|even if|all over|all around|all round|all alone|all at once|at once
once more|no longer|right away|at least|at last|at first|of course|far away|far off|upside down|face to face|hand in hand|side by side|one by one
one after (?:another|the other|one)|in half|in pieces|in slow motion|slow motion|stop[ -]motion|close[ -]up(?= (?:of|on|shot|view))|(?:a )?lots? of
a couple of|a little bit|a bit|private eye`.replace(/\n/g, '|');
const TITLES = 'Mr|Mrs|Ms|Dr|St|Prof|Sgt|Capt|Lt';
/**
 * Earlier alternatives win, so "Mr." keeps its dot and doesn't end a sentence, and "next to" is
 * one word.
 */
const WORD = new RegExp(
  [
    String.raw`\b\d{1,2}(?::\d\d)? ?(?:am|pm|o['’]clock)\b`,
    String.raw`\b(?:${TITLES})\.`,
    String.raw`\b(?:${FIXED_EXPRESSIONS})\b`,
    String.raw`\p{L}[\p{L}\p{N}]*(?:[-’'](?=\p{L})[\p{L}\p{N}]+)*`,
    String.raw`\d+(?:[.,:]\d+)*(?:\p{L}+)?`,
    String.raw`\s[-–—]+(?=\s)|—|[^\s\p{L}\d]|\n`,
  ].join('|'),
  'giu',
);

function findWritingOnThings(text: string): { start: number; end: number; words: string }[] {
  // If no two neighbouring words meet in lower case, capitals say nothing special, and a text in
  // capitals is not taken for writing.
  if (!/\p{Ll} \p{Ll}/u.test(text)) return [];
  return [...text.matchAll(/(?<![\p{L}\p{N}])\p{Lu}{2,20}(?: \p{Lu}{2,20})+(?![\p{L}\p{N}])/gu)].map(
    ({ 0: words, index }) => ({ start: index, end: index + words.length, words }),
  );
}

/**
 * A colon before an opening quotation mark doesn't end the sentence, so the speech stays with its
 * verb.
 */
const isEnd = (found: string, text: string, at: number) =>
  /^(?:[.!?…;:\n—]|\s[-–—]+)$/.test(found) && !(found === ':' && /^\s*["“„«]/.test(text.slice(at + 1, at + 6)));

interface Piece {
  word: string;
  length: number;
}

/**
 * The lengths must add up to that of `found`, because the caller derives positions from them.
 */
function splitContraction(found: string): Piece[] {
  const plain = found.toLowerCase().replaceAll('’', "'").replace(/\s+/g, ' ');
  const whole = RUN_TOGETHER.get(plain);
  if (whole) {
    const words = whole === 'each other' ? [whole] : whole.split(' ');
    // "Dont" gives "do" with length 4 and "not" with length 0, since the spelling shows no border.
    return words.map((word, i) => ({ word, length: i ? 0 : found.length }));
  }
  const not = /^(.+)n't$/.exec(plain);
  if (not) {
    // "Can't" leaves "ca", which becomes "can" but keeps its written length of 2.
    const verb = { ca: 'can', wo: 'will', sha: 'shall' }[not[1]!] ?? found.slice(0, -3);
    return [
      { word: verb, length: found.length - 3 },
      { word: 'not', length: 3 },
    ];
  }
  const ending = /^(.+)'(s|re|m|ve|ll|d)$/.exec(plain);
  if (ending)
    return [
      { word: found.slice(0, -ending[2]!.length - 1), length: found.length - ending[2]!.length - 1 },
      { word: `'${ending[2]}`, length: ending[2]!.length + 1 },
    ];
  return [{ word: found.replace(/\s+/g, ' '), length: found.length }];
}

/**
 * The first space in a row separates the spelling from its replacement, which may contain spaces
 * itself.
 */
const RUN_TOGETHER = new Map(
  `dont do not|dosent does not|doesent does not|doesnt does not|didnt did not|isnt is not|arent are not|wasnt was not|cant can not|cannot can not|wont will not|couldnt could not|wouldnt would not|hasnt has not|havent have not|eachother each other|im i am|theyre they are|hes he is|shes she is|thats that is|theres there is|youre you are|thru through|u you|r are|ur your|pls please|plz please|w with|bc because|cuz because|tho though|someones someone 's|everyones everyone 's|nobodys nobody 's`
    .split('|')
    .map(row => [row.slice(0, row.indexOf(' ')), row.slice(row.indexOf(' ') + 1)] as const),
);
