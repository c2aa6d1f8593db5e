import type { Option } from '../../world/story';
import { baseOf, isNoun, meaningIn } from '../reading';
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

const isSameDeed = (one: string, other: string) =>
  one === other || kinds.some(kind => kind.has(one) && kind.has(other));

/** What a way is about besides its verb. */
const thingsIn = (text: string) =>
  [...meaningIn(text.replace(/^\p{L}+/u, ' ')).words].filter(word => !/^(?:you|it|him|her|them)$/.test(word));

/** What else says a way: whoever crawls through the hole has escaped through it. */
export function alsoSaid(does: string): string[] {
  const verb = baseOf(does.split(' ')[0]!.toLowerCase());
  const kind = kinds.find(one => one.has(verb));
  const things = / (?:and|or) |, /.test(does) ? [] : thingsIn(does).filter(isNoun);
  return kind && things.length ? [...kind].map(other => `${other} ${things.join(' ')}`) : [];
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
      const things = thingsIn(clause);
      const share = things.length ? things.filter(word => said.has(word)).length / things.length : 1;
      const does = baseOf(clause.split(' ')[0]!.toLowerCase());
      const isSame = verbs.some(verb => isSameDeed(verb, does));
      // "Say nothing" has nothing that could be named.
      if (isSame) return share > PARTLY || !things.some(isNoun);
      // "The money, as a signal fire"
      return reading.deed === undefined && things.length > 1 && share >= MOSTLY;
    });
  });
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
