import { isCountry } from '../../language/countries';
import type { ChosenOption } from '../chosenOption';
import { baseFormOf, findPhraseMeaning, isNoun } from '../reading';

const equivalentVerbs = [
  'give bring hand return serve offer deliver pass show present feed carry',
  'burn light set ignite',
  'tell say confess reveal admit report warn inform explain announce',
  'go leave walk run escape flee head travel sail ride drive fly crawl climb slip squeeze swim jump sneak',
  'keep hide protect guard cover',
  'throw drop toss hurl dump chuck',
  'open read unseal',
  'bring take lead drive carry accompany',
  'abandon leave desert',
  'share split divide',
  'help save free rescue release support',
  'kill shoot stab execute destroy smash break',
  'stay remain wait',
  'eat drink swallow taste',
  'marry kiss love choose',
  'sign accept agree take',
  'refuse reject decline',
  'forgive pardon spare',
  'call ring phone summon',
  'sell buy trade',
].map(words => new Set(words.split(' ')));

/** "Leave" with a person means to abandon them, not to go away: "Leave the old captain in the cave". */
const verbOf = (does: string) => {
  const verb = baseFormOf(does.split(' ')[0]!.toLowerCase());
  const isGoing = !/^leave (?:(?:the|your|his|her|my|an?) )?(?:\p{L}+ ){1,3}(?:in|behind|alone|here|there|to)\b/iu.test(
    does,
  );
  return verb === 'leave' && !isGoing ? 'abandon' : verb;
};

const objectOf = /^(\p{L}+) (?:the |your |his |her |my |an? )?(?:\p{L}+ ){1,3}?(?=(?:over|to|into|with|back|in|at) )/u;

const isSameDeed = (one: string, other: string) =>
  one === other || equivalentVerbs.some(kind => kind.has(one) && kind.has(other));

const getWordsWithoutVerb = (text: string) =>
  [...findPhraseMeaning(text.replace(/^\p{L}+/u, ' ')).words].filter(word => !/^(?:you|it|him|her|them)$/.test(word));

export function equivalentOptionPhrases(does: string): string[] {
  const verb = verbOf(does);
  const kind = equivalentVerbs.find(one => one.has(verb));
  const things = / (?:and|or) |, /.test(does) ? [] : getWordsWithoutVerb(does).filter(isNoun);
  return kind && things.length ? [...kind].map(other => `${other} ${things.join(' ')}`) : [];
}

/**
 * Whether the player gives something to a person whom the option doesn't mention: "I give a gnome to Gertrud" doesn't
 * fit an option for the police.
 */
function isForOther(clause: string, typedText: string): boolean {
  const recipient = / to (?:the |my |your )?(?!him$|her$|them$|it$|me$|us$)(\p{L}+)$/u.exec(typedText)?.[1];
  if (!recipient || isCountry(recipient) || !/ to \p{L}/u.test(clause)) return false;
  const things = findPhraseMeaning(clause).words;
  return (
    !clause.toLowerCase().includes(recipient) && ![...findPhraseMeaning(recipient).words].some(word => things.has(word))
  );
}

const MIN_SHARE_WITHOUT_VERB = 0.75;
const PARTLY = 0.34;

/**
 * Whether the player has really done what ends the story, not only mentioned it: "I grab the doll" doesn't deliver it,
 * and "What does Lottie say?" is no help for her.
 */
export function isStoryEndingActionDone({ option, by, isNamed }: ChosenOption): boolean {
  if (isNamed) return true;
  return by.some(({ part, parsedPart }) => {
    if (part.isQuestion || part.isRefused || part.isSupposed || /^(?:he|she|they|it|the|there)\b/.test(part.text))
      return false;
    // Phrases listed by the author are enough: "I kiss you" can mean to stay.
    if (option.on?.split('|').some(phrase => phrase.includes(' ') && ` ${part.text} `.includes(` ${phrase} `)))
      return true;
    const said = findPhraseMeaning(part.text).words;
    const verbs = [parsedPart.verb ?? '', ...part.text.split(' ').slice(0, 3)].map(word => baseFormOf(word));
    return option.do.split(/,? and (?=\p{Ll}+ )|, (?:or )?/u).some(clause => {
      const isPointed = /\b(?:him|her|it|them)\b/.test(part.text);
      // In "I give him to the admiral" the option tells who "him" is.
      const things = getWordsWithoutVerb(isPointed ? clause.replace(objectOf, '$1 ') : clause);
      const share = things.length ? things.filter(word => said.has(word)).length / things.length : 1;
      const does = verbOf(clause);
      const isSame = verbs.some(verb => isSameDeed(verb, does)) && !isForOther(clause, part.text);
      // "Say nothing" has no object that could be mentioned.
      if (isSame) return share > PARTLY || !things.some(isNoun);
      // Players may name the things of an option without its verb: "The money, as a signal fire" for "Burn the money".
      return parsedPart.actionKind === undefined && things.length > 1 && share >= MIN_SHARE_WITHOUT_VERB;
    });
  });
}
