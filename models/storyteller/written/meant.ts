import type { Option } from '../../../world/story';
import { isCountry } from '../../language/countries';
import { baseOf, isBeing, isNoun, meaningIn } from '../reading';
import type { Choice, Heard } from '../ways';

/** Deeds that come to the same where a story ends: whoever hands it over has given it. */
const kinds = [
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

/** "Leave the old captain in the cave" goes nowhere. */
const verbOf = (does: string) => {
  const verb = baseOf(does.split(' ')[0]!.toLowerCase());
  const isGoing = !/^leave (?:(?:the|your|his|her|my|an?) )?(?:\p{L}+ ){1,3}(?:in|behind|alone|here|there|to)\b/iu.test(
    does,
  );
  return verb === 'leave' && !isGoing ? 'abandon' : verb;
};

const objectOf = /^(\p{L}+) (?:the |your |his |her |my |an? )?(?:\p{L}+ ){1,3}?(?=(?:over|to|into|with|back|in|at) )/u;

const isSameDeed = (one: string, other: string) =>
  one === other || kinds.some(kind => kind.has(one) && kind.has(other));

/** What a way is about besides its verb. */
const thingsIn = (text: string) =>
  [...meaningIn(text.replace(/^\p{L}+/u, ' ')).words].filter(word => !/^(?:you|it|him|her|them)$/.test(word));

/** What else says a way: whoever crawls through the hole has escaped through it. */
export function alsoSaid(does: string): string[] {
  const verb = verbOf(does);
  const kind = kinds.find(one => one.has(verb));
  const things = / (?:and|or) |, /.test(does) ? [] : thingsIn(does).filter(isNoun);
  return kind && things.length ? [...kind].map(other => `${other} ${things.join(' ')}`) : [];
}

/** "I give a gnome to Gertrud" gives the police none. */
function isForOther(clause: string, typed: string): boolean {
  const who = / to (?:the |my |your )?(?!him$|her$|them$|it$|me$|us$)(\p{L}+)$/u.exec(typed)?.[1];
  if (!who || isCountry(who) || !/ to \p{L}/u.test(clause)) return false;
  const things = meaningIn(clause).words;
  return !clause.toLowerCase().includes(who) && ![...meaningIn(who).words].some(word => things.has(word));
}

/** As much of it has to have been said by whoever uses another verb, and by whoever uses the same. */
const MOSTLY = 0.75;
const PARTLY = 0.34;

/**
 * Whether the player has done what ends the story, and has not only named something of it: "I grab the doll" brings it to
 * nobody, and "What does Lottie say?" helps her with nothing.
 */
export function isDoneIn({ option, by, isNamed }: Choice): boolean {
  if (isNamed) return true;
  return by.some(({ part, reading }) => {
    if (part.isQuestion || part.isRefused || part.isSupposed || /^(?:he|she|they|it|the|there)\b/.test(part.text))
      return false;
    // "I kiss you" stays with somebody, where nothing else has been written of the end.
    if (option.on?.split('|').some(phrase => phrase.includes(' ') && ` ${part.text} `.includes(` ${phrase} `)))
      return true;
    const said = meaningIn(part.text).words;
    const verbs = [reading.verb ?? '', ...part.text.split(' ').slice(0, 3)].map(word => baseOf(word));
    return option.do.split(/,? and (?=\p{Ll}+ )|, (?:or )?/u).some(clause => {
      const isPointed = /\b(?:him|her|it|them)\b/.test(part.text);
      // "I give him to the admiral": who "him" is stands in the way itself.
      const things = thingsIn(isPointed ? clause.replace(objectOf, '$1 ') : clause);
      const share = things.length ? things.filter(word => said.has(word)).length / things.length : 1;
      const does = verbOf(clause);
      const isSame = verbs.some(verb => isSameDeed(verb, does)) && !isForOther(clause, part.text);
      // "Say nothing" has nothing that could be named.
      if (isSame) return share > PARTLY || !things.some(isNoun);
      // "The money, as a signal fire"
      return reading.deed === undefined && things.length > 1 && share >= MOSTLY;
    });
  });
}

/** It has to be done, and to something that the way names. */
const DONE = 1.2;
/** Between two ways that fit as well nobody has decided. */
const CLEARLY = 0.15;

/** Of all that can end a story the way that was gone in words of the player’s own: "I let Mum take him." */
export function goneIn(ways: readonly Option[], heard: readonly Heard[]): Choice | undefined {
  const by = heard.filter(({ part }) => !part.isQuestion && !part.isRefused && !part.isSupposed);
  // "I take a photo of him" takes him nowhere.
  const objects = by.flatMap(({ reading: { clause } }) => {
    const { head = '', isSomebody = true } = clause?.object ?? {};
    return isSomebody || isBeing(head) || /^(?:him|her|it|them|me|us)$/.test(head) ? [] : meaningIn(head).words;
  });
  const said = new Set(by.flatMap(({ part }) => [...meaningIn(part.text).words]));
  const isPointed = by.some(({ part }) => /\b(?:him|her|it|them)\b/.test(part.text));
  const verbs = by.flatMap(({ part }) => {
    const text = part.text.replace(/^(?:i|we|let's)(?: all| both| just| will|'ll)? /, '');
    return [verbOf(text)];
  });
  const [best, other] = ways
    .map(option => {
      const does = verbOf(option.do);
      const [clause = ''] = option.do.split(/,? and (?=\p{Ll})/u);
      const things = thingsIn(clause);
      const isOther =
        objects.some(words => ![...words].some(word => things.includes(word))) ||
        by.some(({ part }) => isForOther(clause, part.text));
      if (isOther) return { option, worth: 0 };
      const rest = isPointed ? thingsIn(clause.replace(objectOf, '$1 ')) : things;
      // Whoever "him" is stands in the way itself.
      const hits = things.filter(word => said.has(word)).length + (rest.length < things.length ? 1 : 0);
      return {
        option,
        worth: verbs.some(verb => isSameDeed(verb, does)) ? 1 + hits / Math.max(1, things.length) : 0,
      };
    })
    .sort((a, b) => b.worth - a.worth);
  return best && best.worth >= DONE && best.worth - (other?.worth ?? 0) >= CLEARLY
    ? { option: best.option, by, share: 1, isNamed: true }
    : undefined;
}

const isElse = /\b(?:something|somebody|someone|somewhere) else\b/;

/** "I give him the eel pie" serves him something else, where the other way is to serve him the onion pie. */
export function otherwiseIn(ways: readonly Option[], heard: readonly Heard[]): Choice | undefined {
  const way = ways.find(one => isElse.test(one.do));
  if (!way) return undefined;
  const does = baseOf(way.do.split(' ')[0]!.toLowerCase());
  // "I bring him the menu" serves nothing yet: it is done with just that verb, or with a thing of the same kind.
  const things = new Set(ways.filter(one => one !== way).flatMap(one => thingsIn(one.do)));
  const by = heard.filter(({ part, reading: { verb = '', clause } }) => {
    if (part.isQuestion || part.isRefused || part.isSupposed || !clause?.object || clause.object.isSomebody)
      return false;
    const isAlike = [...meaningIn(part.text).words].some(word => things.has(word) && isNoun(word));
    return baseOf(verb) === does || (isSameDeed(baseOf(verb), does) && isAlike);
  });
  return by.length ? { option: way, by, share: 1, isNamed: true } : undefined;
}
