/*
 * Edits a persona's text on request by swapping a possession, an occupation, a species or a stated
 * number. The replace functions and correctStatedCount share one pattern: rewriteSentences hands
 * them the text sentence by sentence, the callback returns the new sentence, and undefined is
 * returned when there was nothing to swap, so a caller can tell that from an edit. Apart from
 * replaceThing, they leave sentences alone that isAboutOtherPerson picks out. Articles and
 * capitals are adjusted around the inserted phrase so that the sentence still reads well.
 */
import { upperFirst } from '../../language/pronouns';
import { findOccupation } from '../reading';
import { occupations } from '../words/occupations';
import { joinWithCorrectArticle } from './clauses';
import { isAboutOtherPerson } from './grammaticalPerson';
import { isSameBaseWord, SINGLE_WORD_PATTERN, splitIntoWords } from './removing';
import { rewriteSentences, splitPositionedSentences } from './sentences';

const OWNER = /^(?:an?|the|her|his|their|my|your|its|some|one|this|that)$/i;
const STOP =
  /^(?:is|are|was|has|had|have|with|and|or|but|in|on|at|of|from|by|to|for|wears|owns|carries|keeps|who|that)$/i;
/**
 * Strips a single leading article or possessive, and only if a word follows it: "her old ring"
 * gives "old ring".
 */
const withoutOwner = (text: string) => text.replace(/^(?:an?|the|her|his|their|my|your|its|some) /i, '');

/**
 * Returns undefined if either phrase is empty once its article is gone, or if no sentence mentions
 * the thing. Words are compared with isSameBaseWord, not letter by letter.
 */
export function replaceThing(text: string, what: string, by: string): string | undefined {
  const old = splitIntoWords(withoutOwner(what));
  const now = withoutOwner(by);
  if (!old.length || !now) return undefined;
  let isFound = false;
  const changed = rewriteSentences(text, ({ text: sentence, label }) => {
    // The thing can be a label, as in "Weapon: a yew bow"; then the text after the label is replaced.
    if (splitIntoWords(label).some(word => isSameBaseWord(word, old.at(-1)!))) {
      isFound = true;
      return /^\p{Lu}/u.test(sentence) ? upperFirst(now) : by;
    }
    let told = sentence;
    // The search resumes at `from`, just after the inserted phrase. Otherwise swapping "knife" for
    // "silver knife" would find its own result again. The turn limit allows at most nine swaps in
    // a sentence.
    for (let from = 0, turn = 0; turn < 9; turn++) {
      const words = [...told.matchAll(SINGLE_WORD_PATTERN)];
      const at = words.findIndex(
        ({ index }, i) => index >= from && old.every((word, k) => isSameBaseWord(word, words[i + k]?.[0] ?? '')),
      );
      if (at < 0) break;
      isFound = true;
      const last = words[at + old.length - 1]!;
      // When one occupation takes the place of another, the adjectives and the article before the
      // old word stay, so the new phrase goes in without its own article.
      const isTradeSwap = isOccupationWord(last[0]) && isSomebody(by);
      const isName = isTradeSwap || (/^\p{Lu}/u.test(last[0]) && /^\p{Lu}/u.test(what));
      let first = at;
      // Looks back at most three words for an article or possessive, so that adjectives go along
      // with the thing: in "wears an old silver ring", a swap of "ring" replaces "old silver
      // ring". A STOP word ends the search, and then just the matched words are replaced.
      for (let i = at - 1; !isName && i >= Math.max(at - 3, 0) && !STOP.test(words[i]![0]); i--) {
        if (!OWNER.test(words[i]![0])) continue;
        first = i + 1;
        break;
      }
      const start = words[first]!.index;
      const isOwned = OWNER.test(words[first - 1]?.[0] ?? '');
      const isNamed = /^\p{Lu}/u.test(last[0]) && at > 0;
      // If an article or possessive is kept in front, the new phrase must not bring another one:
      // "her ring" becomes "her knife", not "her a knife".
      const fresh = isOwned || isNamed || isTradeSwap ? now : by;
      const next = start === 0 ? upperFirst(fresh) : fresh;
      const end = last.index + last[0].length;
      // The article is removed if the new thing is plural: "a bracelet" becomes "two rings".
      const article = /(?<!\p{L})an? $/iu.exec(told.slice(0, start));
      // A number word at the start counts as plural, and so does a final "s" unless it follows
      // another "s": "a ring" loses its article before "gloves" but keeps it before "dress".
      const isMany =
        article && (/^(?:two|three|some|many|several) /i.test(by) || (/[^s]s$/.test(now) && !/^an? /i.test(by)));
      const head = isMany ? told.slice(0, article.index) : told.slice(0, start);
      const before = joinWithCorrectArticle(head, next);
      from = before.length;
      told = before + told.slice(end);
    }
    return told;
  });
  return isFound ? changed : undefined;
}

/**
 * The entry of creature words. It is left out of `trades`, and isSpeciesPhrase compares against
 * this very object.
 */
const CREATURES = occupations.find(({ words }) => words.includes('vampire'));
const PERSON =
  /(?:maker|monger|keeper|smith|wright|driver|worker|seller|writer|dealer|hunter|builder|painter|teacher|trainer|farmer|baker|ologist|graph|ician|ress|man|woman)$/;
const NO_TRADES =
  /^(?:fairy|fae|elf|saint|ghost|student of life|mother|father|grandmother|grandfather|parent|widow|widower|heir|heiress|model)$/;
const trades = new Set(occupations.filter(one => one !== CREATURES).flatMap(({ words }) => words.split('|')));
export const isOccupationWord = (word: string) =>
  (trades.has(word.toLowerCase()) && !NO_TRADES.test(word.toLowerCase())) ||
  (PERSON.test(word.toLowerCase()) && !/^(?:wo)?man$|^human$/i.test(word));

const LABELS = /\b(?:job|occupation|profession|trade|work|class|role)\b/i;
/**
 * Tested on the text before a word, and a comma ends its reach. In "She was a nurse, now a baker",
 * "nurse" is skipped as past, but "baker" counts.
 */
const WISHED = /\b(?:wants? to|dreams? of|to be(?:come)?|hates?|loves?|married|used to|was)\b[^,]*$/i;

/**
 * `old` is shared by the callback's calls: the first occupation found fixes which word is replaced
 * in the later sentences. At most one word changes per sentence, while a labelled sentence such as
 * "Job: ..." has its whole text replaced.
 */
export function replaceOccupation(text: string, phrase: string): string | undefined {
  const fresh = withoutOwner(phrase);
  let old = '';
  const changed = rewriteSentences(text, sentence => {
    if (LABELS.test(sentence.label)) {
      old ||= sentence.text;
      return /^\p{Lu}/u.test(sentence.text) ? upperFirst(fresh) : fresh;
    }
    if (isAboutOtherPerson(sentence)) return sentence.text;
    for (const { 0: word, index } of sentence.text.matchAll(/[\p{L}-]+/gu)) {
      const before = sentence.text.slice(0, index);
      // Until a word has been chosen, wishes and other people's occupations are passed over, such
      // as "driver" in "her father's driver". After that, only the same base word counts.
      if (
        old
          ? !isSameBaseWord(old, word)
          : !isOccupationWord(word) || WISHED.test(before) || /\b(?:a|the|her|his|my) \p{L}+['’]s $/iu.test(before)
      )
        continue;
      old = word;
      const next = index === 0 && /^\p{Lu}/u.test(word) ? upperFirst(fresh) : fresh;
      return joinWithCorrectArticle(before, next) + sentence.text.slice(index + word.length);
    }
    return sentence.text;
  });
  return old ? changed : undefined;
}

/**
 * True if a single sentence holds each word of the phrase, in whatever order, and the first of
 * them isn't part of a wish or the past. "Wants to be a baker" doesn't make somebody a baker.
 */
export const isAlreadyDescribedAs = (text: string, phrase: string) => {
  const words = splitIntoWords(withoutOwner(phrase).toLowerCase());
  return splitPositionedSentences(text).some(sentence => {
    const small = sentence.text.toLowerCase();
    const known = splitIntoWords(small);
    return (
      !isAboutOtherPerson(sentence) &&
      words.every(word => known.includes(word)) &&
      !WISHED.test(small.slice(0, small.indexOf(words[0]!)))
    );
  });
};

const RACES =
  /^(?:half-?)?(?:elf|dwarf|human|orc|halfling|gnome|goblin|giant|fairy|mermaid|vampire|werewolf|android|robot|demon|angel|dragon|troll|ghost|alien|cyborg)$/i;
export function replaceSpecies(text: string, phrase: string): string | undefined {
  const fresh = withoutOwner(phrase);
  // The phrase must end in the species: "a tall elf" is accepted, "an elf queen" is not.
  if (!RACES.test(splitIntoWords(fresh).at(-1) ?? '')) return undefined;
  const now = rewriteSentences(text, sentence =>
    isAboutOtherPerson(sentence)
      ? sentence.text
      : sentence.text.replace(/[\p{L}-]+/gu, (word, at: number) => {
          if (!RACES.test(word) || WISHED.test(sentence.text.slice(0, at))) return word;
          return /^\p{Lu}/u.test(word) ? upperFirst(fresh) : fresh;
        }),
  );
  return now === text ? undefined : now;
}

export const isSpeciesPhrase = (phrase: string) => findOccupation(phrase) === CREATURES;
const isSomebody = (phrase: string) =>
  Boolean(findOccupation(phrase)) || isOccupationWord(splitIntoWords(phrase).at(-1) ?? '');

const COUNT = 'an?|one|two|three|four|five|six|seven|eight|nine|ten|many|several|some|no|\\d{1,3}';
const COUNTED = new RegExp(`^Has (${COUNT}) ((?:[a-z-]+ )?)([a-z]+)$`, 'i');
/**
 * The lookbehind keeps a count from matching inside a longer word, such as "one" in "none".
 */
const KNOWN = new RegExp(`(?<!\\p{L})(${COUNT}) ([\\p{L}-]+)`, 'giu');
/** Corrects a number in the text: after "Has three sisters", "two sisters" becomes "three sisters". */
export function correctStatedCount(text: string, told: string): string | undefined {
  const [, count, how, noun] = COUNTED.exec(told) ?? [];
  // An adjective, as in "Has three older sisters", rules out a correction, because the text may
  // count other sisters as well. "A" and "no" state no number to correct to.
  if (!count || how || !noun || /^(?:an?|no)$/i.test(count)) return undefined;
  let isFound = false;
  const now = rewriteSentences(text, one => {
    if (isAboutOtherPerson(one)) return one.text;
    return one.text.replace(KNOWN, (all, _: string, thing: string, at: number) => {
      // If a name follows, the text means a single person or animal, so the number doesn't apply.
      const isNamed = /^(?: (?:called|named))? \p{Lu}/u.test(one.text.slice(at + all.length));
      if (!isSameBaseWord(thing, noun) || isNamed) return all;
      isFound = true;
      return `${count} ${noun}`;
    });
  });
  return isFound ? now : undefined;
}
