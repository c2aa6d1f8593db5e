/*
 * Turns actions into new prompt texts with a similar action. The prompt is cut into the actor, the
 * action and its object, `findSimilarActions` gets these pieces, and each answer is set between
 * the unchanged text before the actor and after the object. All cuts use the offsets of the parts,
 * so `text` and `parts` must come from the same split. Whether a new text can be drawn isn't
 * checked here.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { baseFormsOfIrregularVerbs } from '../../language/inflect';
import { dictionaryFormsOf, wordClassFrequenciesOf } from '../../language/wordClasses';
import { type ActionReplacement, findSimilarActions, type UnknownAction } from '../acts/similarActions';
import { ANIMALS_WITH_HUMAN_BODY } from '../humanizeAnimals';
import { findDrawingForNoun } from '../reading/wordMeanings';
import type { PromptPart, SplitPrompt } from './promptParts';

interface Restaged {
  text: string;
  /**
   * Passed on to the caller, who has to test it on the sketch of the new text.
   */
  onlyIf?: ActionReplacement[2];
}

/**
 * In "slapped by a woman" the doer follows "by", so the next part must name a person or an animal;
 * "covered by snow" doesn't count.
 */
export const findPassiveActions = ({ parts }: SplitPrompt) =>
  parts.filter((part, i) => isPassiveVerb(part) && parts[i + 1]?.lead === 'by' && isSomebody(parts[i + 1]!.head));

/** The alternative with the most similar action comes first. */
export function findAlternativePrompts({ text, parts }: SplitPrompt, undone: readonly PromptPart[]): Restaged[] {
  // An action directly after "to" is skipped, as in "a girl who wants to dance".
  const seen = undone.filter(({ from }) => !/\bto\s*$/.test(text.slice(0, from)));
  return seen.slice(0, 2).flatMap(missing => {
    const first = parts.indexOf(missing);
    // As in "getting slapped by a woman".
    const isPassive = /^(?:gett?|be)/.test(missing.head) && isPassiveVerb(parts[first + 1]);
    const at = isPassive ? first + 1 : first;
    const part = parts[at]!;
    // Without a noun that has no preposition, the part just before the action is taken. If the
    // action opens the prompt, that is undefined and there is no alternative.
    const who = parts.slice(0, first).findLast(({ kind, lead }) => kind === 'noun' && lead === '') ?? parts[first - 1];
    if (who?.kind !== 'noun') return [];
    // A part of another clause becomes undefined but keeps its position, so `after` can be set
    // without `next`. That's why `isLonger` asks for `target` first.
    const [next, after] = parts.slice(at + 1, at + 3).map(one => (one.clause === part.clause ? one : undefined));
    const target = next?.kind === 'noun' ? next : undefined;
    // In "knocking a vase off the shelf", the shelf belongs to the action, too.
    const isLonger = target && after?.kind === 'noun' && /^(?:off|from|on|to|with|of)$/.test(after.lead);
    const end = (isLonger ? after : target)?.to ?? part.to;
    const [lead, what] = findLeadingPreposition(text.slice(part.to, end));
    // In "pulling a girl's hair", the owner "a girl" becomes the object of the action, and
    // `toWhom` is true.
    const owner = /^((?:an?|the|his|her|their|my) .{2,40}?)['’]s? /i.exec(what)?.[1];
    const isTheirs = Boolean(owner?.split(' ').some(isSomebody));
    const action: UnknownAction = {
      who: text.slice(who.from, who.to),
      verb: findBaseForm(part.head),
      isDone: isPassiveVerb(part),
      lead,
      what: addMissingArticle(isTheirs ? owner! : what),
      said: text.slice(part.to, parts.findLast(one => one.clause === part.clause)!.to).trim(),
      toWhom: isTheirs || (target !== undefined && isSomebody(target.head)),
    };
    const before = text.slice(0, who.from);
    const between = text.slice(who.to, missing.from);
    return findSimilarActions(action).flatMap(([doer, does, onlyIf]) => {
      const isSame = doer === action.who;
      const isOther = parts.some(one => one.clause !== part.clause && findDrawingForNoun(one.head) === 'person');
      if (isOther && isAnimal(doer)) return [];
      // With a new doer, the text between actor and action is dropped. That is allowed only if it
      // is empty or has up to three linking words, as in "who is"; "a man in a hat kicking" would
      // lose its hat.
      if (!isSame && !/^,?(?: ?(?:who|that|is|are|was|were|gets?|being)){0,3}$/.test(between.trim())) return [];
      // If "cat" is one of the listed animals, "a cat licking its paw" becomes "a catfolk licking
      // his paw".
      const told = (done: string) => ({
        text: `${before}${asPerson(doer)}${isSame ? between : ' '}${isAnimal(doer) ? done.replace(/\bits\b/g, 'his') : done}${text.slice(end)}`,
        onlyIf: onlyIf ?? (isBeast(doer) && !isAnimal(doer) ? ('acted' as const) : undefined),
      });
      // A girl who feeds her cat doesn't need a cat with a human body.
      return [told(does), ...(isSame && !isBeast(doer) ? [] : [told(asPerson(does))])].filter(
        (one, i, all) => one.text !== text && all.findIndex(other => other.text === one.text) === i,
      );
    });
  });
}

/**
 * Comparing the frequencies keeps out nouns that merely end in "ed", such as "bed". The default
 * value allows a part past the end of the list.
 */
const isPassiveVerb = ({ head = '' }: Partial<PromptPart> = {}) => {
  const { verb = 0, noun = 0 } = wordClassFrequenciesOf(head);
  return (/ed$/.test(head) || baseFormsOfIrregularVerbs.has(head)) && verb > noun;
};
const isAnimal = (words: string) => ANIMAL.test(words);
/**
 * "dog" becomes "a dog", while "dogs", "the dog" and capitalized names stay as they are.
 */
const addMissingArticle = (noun: string) =>
  /^\p{Ll}/u.test(noun) && isSomebody(noun.split(' ')[0]!) && !/^\w+s\b/.test(noun) ? `a ${noun}` : noun;

const isBeast = (words: string) =>
  words.split(' ').some(word => findAnimalHeadArea(findDrawingForNoun(word) ?? '') !== undefined);
const isSomebody = (word: string) => findDrawingForNoun(word) === 'person' || isBeast(word);

const findLeadingPreposition = (object: string) => {
  const [, lead = '', rest = ''] =
    /^((?:to|in|on|at|over|under|off|out|up|down|open|into|with|by|from|behind|inside|between|through|for|after)\b)? ?(.*)$/is.exec(
      object.trim(),
    ) ?? [];
  return [lead.toLowerCase(), rest] as const;
};

function findBaseForm(word: string) {
  if (/^[^aeiou]{1,2}ying$/.test(word)) return word.replace(/ying$/, 'ie');
  // The word itself is left out, so that a real base form wins. Of several, the one most frequent
  // as a verb is taken, and without any the word stays unchanged.
  const all = dictionaryFormsOf(word).flatMap(([base, classes]) =>
    classes.includes('verb') && base !== word ? base : [],
  );
  return (
    all.toSorted((a, b) => (wordClassFrequenciesOf(b).verb ?? 0) - (wordClassFrequenciesOf(a).verb ?? 0))[0] ?? word
  );
}

const asPerson = (words: string) => words.replace(ANIMAL, (_, beast: string, many = '') => `${beast}folk${many}`);
/**
 * Without the flag "g", `test` keeps no position between calls, and `replace` changes just the
 * first animal in the words.
 */
const ANIMAL = new RegExp(`\\b(${ANIMALS_WITH_HUMAN_BODY})(s)?\\b(?!folk)`, 'i');
