import { baseOf, isBeing, isVerb } from '../reading';
import { toldAs } from './persons';

/** What authors call whoever plays, the longest first. */
const names = [
  'the player’s character',
  'the player character',
  'the main character',
  'the protagonist',
  'the player',
  'the reader',
  'the user',
  '{{user}}',
  '<user>',
];
const player = { names, pronoun: 'they' as const };
const isNamed = new RegExp(`${names.map(name => name.replace(/[{}]/g, '\\$&')).join('|')}|\\byou\\b`, 'i');

const things =
  /^(?:order|paper|letter|number|flower|power|layer|tower|water|river|shoulder|finger|drawer|corner|computer|matter|other|dinner|hour|answer|chapter|member|danger|summer|winter|offer)s$/;
/** "smugglers", but not "offers". */
const isDoer = (word: string) =>
  /^\p{L}{3,}ers$/u.test(word) && !things.test(word) && !(isVerb(word) && baseOf(word) === word.slice(0, -1));

/** Several people whom "they" may mean from there on. */
const crowd = (written: string) => {
  const text = written.replace(/\b(?:friends|lovers|partners|strangers|enemies|rivals)\b/g, '');
  const words = text.toLowerCase().match(/\p{L}+s\b|\bpolice\b|\bpeople\b/gu) ?? [];
  return words.some(
    word => /^(?:police|people|guards|twins|villagers)$/.test(word) || isBeing(word.slice(0, -1)) || isDoer(word),
  );
};

/**
 * Speaks to the player instead of about them, one sentence after another: "they" go on being "you" until somebody else is
 * told of whom the word may mean.
 */
export function addressing(cast: readonly string[] = [], goesOn = true) {
  let isThem = false;
  let before = '';
  return (written: string): string => {
    const text = isThem ? written.replace(/^(If|When|Once) they\b/, '$1 you') : written;
    const isOf = isNamed.test(text);
    const told = isOf ? (toldAs('you', text, player) ?? text) : text;
    if (isOf) isThem = goesOn;
    else if (crowd(text)) isThem = false;
    const isPeople = !/^They(?:’re| are| were) (?:in|on|at|under|made|full|all|from)\b/.test(text);
    const found =
      !isOf && isThem && isPeople
        ? asThem(told, isNamed.test(before) ? cast.find(name => before.includes(name)) : undefined)
        : told;
    before = text;
    return found;
  };
}

/** "They have to work together" after "you" and Leo: both are meant. */
const asThem = (text: string, other: string | undefined) =>
  text
    .replace(/^They\b/, () => (other ? `You and ${other}` : 'You'))
    .replace(/\bthey\b/g, 'you')
    .replace(/\btheir\b/gi, word => (word[0] === 'T' ? 'Your' : 'your'))
    .replace(/\bthem\b/g, 'you')
    .replace(/\b(?:themselves|themself)\b/g, 'yourselves');
