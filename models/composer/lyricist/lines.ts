/*
 * Prepares text for singing: it estimates syllables, breaks long sentences into lines, writes
 * numbers as words and adjusts capitals and final punctuation. Two special characters carry hints
 * between these steps. writeNumbersInWords joins years and times with non-breaking spaces, which
 * splitIntoSungLines doesn't split at, and a zero-width space at the start of a word makes a break
 * before it cheap. splitIntoSungLines takes both out of the lines it returns; other callers need
 * removeBreakMarks for that.
 */
import { spellOutNumber } from '../../language/numbers';

export const MAX_SYLLABLES_PER_LINE = 11;

/**
 * Counts runs of vowels after dropping silent endings: "loved" becomes "lov" and counts 1, while
 * "wanted" keeps its "ed" and counts 2. Digits are replaced before other non-letters are removed,
 * otherwise nothing would be left of "1985", which counts 3 like "ninety". The minimum of 1 is for
 * words such as "the", which lose their only vowel.
 */
const wordLength = (word: string) => {
  const plain = word
    .toLowerCase()
    .replace(/\d+/, 'ninety')
    .replace(/[^\p{L}]/gu, '')
    .normalize('NFD')
    .replace(/\p{M}/gu, '');
  const silent = plain
    .replace(/^every|(?<=d)ifferent/, 'evry')
    .replace(/(?<=[^aeiouyl])e$|(?<=[aeiouy]l)e$|(?<=[^aeiouytd])ed$|(?<=[^aeiouyscxzhg])es$/, '');
  return Math.max(1, (silent.match(/[aeiouy]+/g) ?? []).length);
};

export const countSyllables = (line: string) =>
  line
    .split(/[\s-]+/)
    .filter(word => /[\p{L}\d]/u.test(word))
    .reduce((sum, word) => sum + wordLength(word), 0);

/** Words before which a line can be broken. Places with a lower price are preferred. */
const JOINTS: readonly (readonly [words: RegExp, price: number])[] = [
  [/^(?:and|but|except|because|while|when|until|till|so|if|where|although|though|or|then|since)$/i, 0],
  [/^(?:who|whose|that|which)$/i, 1],
  [/^(?:every|each|again|once|all|after|before|without|just|like|instead|one|last|next|than)$/i, 1],
  [/^(?:to|in|on|at|from|with|for|through|across|under|behind|between|during|by|near|around|inside|into|as)$/i, 1],
  [/^(?:over|about|against|of|out|up|down|off|away)$/i, 4],
  [/^(?:he|she|we|they|I|you|it)$/, 2],
];
const NO_BREAK_AFTER =
  /^(?:an?|the|my|your|our|his|her|their|its|this|that|these|those|no|every|each|some|two|three|four|very|so|too|not|never|always|is|are|was|were|am|I|you|we|they|he|she|I'm|you're|he's|she's|it's|we're|they're|who|and|but|or|of|to|in|on|at|from|with|for|by|as|than|when|where|because|while|until|if|since|after|before|both|all|once|one|last|next|only|just|still|Mrs?|Dr|St|be|been|has|have|had|wants?|needs?|tries|try|used|going)$/i;

/**
 * Rates a break before `words[at]`, where `at` must be at least 1. The first check that applies
 * decides, so a comma before the break beats both word lists, and a word that no list contains
 * costs 6.
 */
const priceOf = (words: readonly string[], at: number) => {
  const before = words[at - 1]!;
  if (words[at]!.startsWith(PREFERRED_LINE_BREAK)) return 1;
  if (/[,;:.!?]$/.test(before)) return -1;
  if (NO_BREAK_AFTER.test(before)) return 9;
  // In "you took me in when it rained", "in" belongs to the verb, so the line is not broken before it.
  if (
    /^(?:in|up|on|out|off|down|away|over|back)$/.test(words[at]!) &&
    /^(?:when|after|before|at|as|and|but|while|from)$/.test(words[at + 1] ?? '')
  )
    return 9;
  return JOINTS.find(([joint]) => joint.test(words[at]!))?.[1] ?? 6;
};

/** A non-breaking space keeps years such as "nineteen ninety-eight" in one line. */
const NON_BREAKING_SPACE = '\u00a0';
/** Zero-width space. It marks a good place to break a line, between subject and verb. */
export const PREFERRED_LINE_BREAK = '\u200b';
export const removeBreakMarks = (text: string) =>
  text.replaceAll(NON_BREAKING_SPACE, ' ').replaceAll(PREFERRED_LINE_BREAK, '');

export function splitIntoSungLines(text: string, longest = MAX_SYLLABLES_PER_LINE): string[] {
  const words = text.trim().split(/ +/);
  const lengths = words.map(countSyllables);
  const whole = lengths.reduce((sum, length) => sum + length, 0);
  if (whole <= longest || words.length < 3) return [removeBreakMarks(text.trim())];
  // The ideal length of a line if all were equally long: 15 syllables with a limit of 11 need two
  // lines, so 7.5 each.
  const share = whole / Math.ceil(whole / longest);
  /** For each number of words, the price of the best way to split them, and the start of the last line. */
  const best: { price: number; from: number }[] = [{ price: 0, from: 0 }];
  for (let to = 1; to <= words.length; to++) {
    let sung = 0;
    let found = { price: Infinity, from: to - 1 };
    // The sum is tested before the next word is added, so a line has at least one word and can
    // exceed `longest`. Such lines are expensive, not forbidden.
    for (let from = to - 1; from >= 0 && sung <= longest + 1; from--) {
      sung += lengths[from]!;
      // Short lines cost a little more than long ones, and lines below four syllables are almost
      // ruled out.
      const lengthPrice =
        Math.abs(sung - share) * (sung < share ? 1.2 : 1) + (sung > longest ? 4 : 0) + (sung < 4 ? 9 : 0);
      const price = best[from]!.price + lengthPrice + (from ? 1.5 * priceOf(words, from) : 0);
      if (price < found.price) found = { price, from };
    }
    best.push(found);
  }
  const lines: string[] = [];
  // Walks back from the end through the stored line starts, which is why lines are added at the
  // front.
  for (let to = words.length; to > 0; to = best[to]!.from)
    lines.unshift(removeBreakMarks(words.slice(best[to]!.from, to).join(' ')));
  return lines;
}

/**
 * Gives "nineteen hundred" for 19 and 0, "two thousand" for 20 and 0, and "two thousand five" for
 * 20 and 5.
 */
const writeYearInWords = (century: number, rest: number) =>
  `${century === 20 && rest < 10 ? 'two thousand' : spellOutNumber(century)} ${rest ? spellOutNumber(rest) : century === 20 ? '' : 'hundred'}`.trim();

/**
 * Times come first and keep their digit, which the last step spells out. That step skips digits
 * belonging to a longer number, such as those in 3.5 or 10:30.
 */
export const writeNumbersInWords = (text: string) =>
  text
    .replace(/\b(\d{1,2})(?::00)? ?([ap])\.?m\b\.?/gi, (_, hour: string, half: string) =>
      (/a/i.test(half) ? `${hour} in the morning` : `${hour} o'clock`).replaceAll(' ', NON_BREAKING_SPACE),
    )
    .replace(/\b(1[5-9]|20)(\d\d)\b/g, (_, century: string, rest: string) =>
      writeYearInWords(Number(century), Number(rest)).replaceAll(' ', NON_BREAKING_SPACE),
    )
    .replace(/\b(?:100|1[,.]?000)\b/g, number => (number === '100' ? 'a hundred' : 'a thousand'))
    .replace(/(?<![.,:\d])\b([1-9]\d?)\b(?![.,:]?\d)/g, digits => spellOutNumber(Number(digits)));

export const capitalizeLine = (text: string) => text.replace(/^["“]?\p{Ll}/u, first => first.toUpperCase());

/**
 * Keeps "!" and "?", and also a full stop that directly follows one of them.
 */
export const removeFinalPunctuation = (line: string) => line.replace(/(?<![.!?,;:])[.,;:]+$/, '');

/**
 * "I" and capitalized words that may be names keep their capital, but common openings such as
 * "You" don't: "You left" becomes "you left".
 */
const KEEPS_CAPITAL = /^(?:I\b|(?!(?:You|We|He|She|They|It|There|The|My|Our|And|But)\b)\p{Lu}\p{Ll}+)/u;
export const lowerCaseForMidLine = (text: string) =>
  KEEPS_CAPITAL.test(text) ? text : text.charAt(0).toLowerCase() + text.slice(1);
