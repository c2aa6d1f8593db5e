import { isBeing } from '../reading';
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

/** Several people whom "they" may mean from there on. */
const crowd = (written: string) => {
  const text = written.replace(/\b(?:friends|lovers|partners|strangers|enemies|rivals)\b/g, '');
  return (
    /\b(?:people|guards|twins|villagers|police|(?!orders|papers|letters|numbers|flowers|powers|layers|towers|waters|rivers|shoulders|fingers|drawers|corners|computers|matters|others)\p{L}{3,}ers)\b/iu.test(
      text,
    ) || (text.toLowerCase().match(/\p{L}+s\b/gu) ?? []).some(word => isBeing(word.slice(0, -1)))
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
