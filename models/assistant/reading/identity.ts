/*
 * Reads a persona's age, gender and name out of a message that is already split into words. The
 * readers of age and name expect punctuation marks as words of their own, because a mark, or the
 * end of the list, next to a word often decides whether it counts. Both stop at the first fit and
 * return undefined when nothing fits. Matching is done in lower case, but the name reader also
 * keeps the original words, since a capital letter is its main evidence. It asks isNameOfAnother
 * before it accepts a name after "called", so that a brother's or a cat's name is passed over.
 */
import { spellOutNumber } from '../../language/numbers';
import { type Gender, genderImpliedByWords, upperFirst } from '../../language/pronouns';
import { isAnimal } from '../../storyteller/reading/nouns';
import { isRelativeOrFriend } from '../words/related';
import { findTopicOfStatement } from './statements';

const oneOf = (words: string) => new Set(words.split(' '));

/**
 * Holds the words for 0 to 99; anything larger is understood in digits alone, and up to four of
 * them: "1200" gives 1200, "12000" gives undefined.
 */
const values = new Map(Array.from({ length: 100 }, (_, value) => [spellOutNumber(value), value]));
export const parseNumberWord = (word: string): number | undefined =>
  /^\d{1,4}$/.test(word) ? Number(word) : values.get(word.toLowerCase());

export const formatNumberInWords = (value: number) => (value > 99 ? String(value) : spellOutNumber(value));

/**
 * A missing neighbour counts as a mark, so the start and the end of the message separate words
 * just as a comma does.
 */
const isMark = (word: string | undefined) => word === undefined || /^[,.!?;:\n]$/.test(word);

/** "For 34 days" contains no age. */
export function parsePersonaAge(words: readonly string[]): string | undefined {
  for (const [i, word] of words.entries()) {
    const plain = word.toLowerCase();
    const [before = '', , next = '', afterNext = ''] = words.slice(Math.max(i - 1, 0), i + 3).map(w => w.toLowerCase());
    // At index 0 the slice above starts with the word itself instead of the one before it, which
    // would shift every neighbour by one place, so they are picked separately.
    const own = i ? { before, next, afterNext } : { before: '', next: words[1]?.toLowerCase() ?? '', afterNext: '' };
    const [, digits, ending] = /^(\d{1,4})(-years?-old|yo)?$/.exec(plain) ?? [];
    const age = digits ?? (values.has(plain) ? plain : undefined);
    const isOfYears = /^(?:years?|yrs?|yo|years?-old)$/.test(own.next) && own.afterNext !== 'ago';
    const isAlone = isMark(words[i - 1]) && isMark(words[i + 1]);
    const isCalled = /^(?:aged?|is|am|i'm|she's|he's|turned|turning|about|almost|nearly|around)$/.test(own.before);
    if (age && (ending || isOfYears || isAlone || (isCalled && isMark(words[i + 1])))) return age;
    // The tens digit selects the decade and the list begins at 20, so "30s" gives index 3 - 2 = 1,
    // "thirties".
    const [, decade] = /^([2-9])0s$/.exec(plain) ?? [];
    if (decade) return AGE_DECADES[Number(decade) - 2];
    if (AGE_DECADES.includes(plain)) return plain;
  }
  return undefined;
}
/**
 * The order carries meaning: index plus 2 is the tens digit, in both directions. A word outside
 * the list has index -1 and would turn into 15, so ageInDecade must be given one of these.
 */
export const AGE_DECADES = 'twenties thirties forties fifties sixties seventies eighties nineties'.split(' ');
/** "Late twenties", for example, is 28. */
export const ageInDecade = (decade: string, when: string) =>
  (AGE_DECADES.indexOf(decade) + 2) * 10 + (/early/.test(when) ? 2 : /late/.test(when) ? 8 : 5);

export const isOnlyGender = (phrase: string) =>
  /^(?:an? )?(?:fe)?(?:male|man|woman|girl|boy|guy|lady|non-?binary)$/i.test(phrase);

export function detectPersonaGender(phrase: string | undefined, words: readonly string[]): Gender | undefined {
  const own = phrase?.toLowerCase().split(' ') ?? [];
  const small = words.map(word => word.toLowerCase());
  // Words with a slash, such as "she/her", are weighed together with the phrase, and both outrank
  // a pronoun met in running text.
  const named = genderImpliedByWords([...own, ...small.filter(word => word.includes('/'))]);
  if (named) return named;
  const spoken = small.find(word => /^(?:she|he|they)(?:'s|'re|'ve)?$/.test(word));
  return spoken?.split("'")[0] as Gender | undefined;
}

const noNames = oneOf(
  "i i'm a an the yes no ok okay maybe perhaps hi hello hey please make give build create write she he they her his my it well so and but also call name just someone somebody can could you what who how thanks great perfect surprise draw paint",
);
const isName = (word: string | undefined): word is string =>
  Boolean(word && /^\p{Lu}[\p{L}'-]*$/u.test(word) && !noNames.has(word.toLowerCase()));

/** A name must have a capital letter, unless the user introduced it as a name, as in "called mo". */
function findNameAt(words: readonly string[], from: number, isSaid: boolean): string | undefined {
  // Counts the capitalised words from this place, four at most; -1 means that no word in the slice
  // broke the run. For "Fern Moss is" the count is 2 and the name "Fern Moss".
  const length = words.slice(from, from + 4).findIndex(word => !isName(word));
  const name = words.slice(from, from + (length < 0 ? 4 : length)).join(' ');
  const first = words[from] ?? '';
  const isPlain = isSaid && /^\p{Ll}[\p{L}'-]+$/u.test(first) && !noNames.has(first);
  return name || (isPlain ? upperFirst(first) : undefined);
}

const ownCharacter = /^(?:character|persona)(?:'s)?$/;
function isNameOfAnother(words: readonly string[], end: number): boolean {
  let at = end;
  while (/^(?:,|is|are|am|was|were|also)$/.test(words[at] ?? '')) at--;
  if (/^(?:who|that|which)$/.test(words[at] ?? '')) return isNameOfAnother(words, at - 1);
  const noun = words[at] ?? '';
  while (at >= 0 && !/^(?:an?|the|my|her|his|their|our|whose|with|who|and|but|from|in|of|[,.!?;:\n])$/.test(words[at]!))
    at--;
  const owner = words[at] ?? '';
  const isNear = isRelativeOrFriend(noun) || isAnimal(noun);
  // Whether the name belongs to the persona although it follows another noun, as in "a woman in a red coat called Mo".
  const isOfThem = ownCharacter.test(noun) || AGE_DECADES.includes(noun) || findTopicOfStatement(noun) === 'looks';
  if (noun === owner || isOfThem || (words[end] === ',' && !isNear)) return false;
  if (/^(?:my|her|his|their|our|whose)$/.test(owner)) return true;
  if (!/^(?:an?|the)$/.test(owner)) return owner === 'with' && isRelativeOrFriend(noun);
  const before = words[at - 1];
  if (
    isMark(before) ||
    /^(?:be|i'm|am|is|she's|he's|they're|are|as|play|me|her|him|them|maybe|perhaps|it's|myself)$/.test(before!)
  )
    return false;
  const isFirst = !words.slice(0, at).some(word => /^an?$/.test(word));
  const isAsked = /^(?:want|need|like|build|create|write|make|invent|about|for|or)$/.test(before!);
  return !(isFirst && isAsked) || isNear;
}

export function parsePersonaName(words: readonly string[]): string | undefined {
  const small = words.map(word => word.toLowerCase());
  for (const [i, word] of small.entries()) {
    const before = small[i - 1] ?? '';
    const isOfAnother = /^(?:named|called)$/.test(word)
      ? isNameOfAnother(small, i - 1)
      : /^names?(?:'s)?$/.test(word) &&
        (before === 'whose' ? isNameOfAnother(small, i - 2) : /'s$/.test(before) && !ownCharacter.test(before));
    if (isOfAnother) continue;
    const next = small[i + 1] ?? '';
    // A linking word shows that a name is meant, so "name is mo" is accepted without a capital
    // while "name mo" is not. "Be" after the link moves the name one place further, as in "name
    // should be Mo".
    const isLink = /^(?:is|to|should|will|:)$/.test(next);
    const name =
      (/^(?:named|called)$/.test(word) && findNameAt(words, i + 1, true)) ||
      (word === 'call' && /^(?:me|her|him|them|myself)$/.test(next) && findNameAt(words, i + 2, true)) ||
      (/^names?(?:'s)?$/.test(word) && findNameAt(words, i + (isLink ? (small[i + 2] === 'be' ? 3 : 2) : 1), isLink)) ||
      (/^(?:i'm|am|she's|he's)$/.test(word) && findNameAt(words, i + 1, false));
    if (name) return name;
  }
  // The message may begin with the name, as in "Fern, a shy botanist", or contain nothing else.
  const first = findNameAt(words, 0, false);
  const after = words[first?.split(' ').length ?? 0];
  return after === undefined || after === ',' ? first : undefined;
}
