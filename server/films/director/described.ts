import type { Named, Told } from '../../../models/language/grammar/told';
import { basesOf } from '../../../models/language/wordClasses';

/** How somebody or something is told of, with an article and as one of them: so those read it who know how that looks. */

/** Somebody's son is a child, unless more is told. */
const KIN: readonly (readonly [RegExp, string])[] = [
  [/^(?:little|small|baby|younger|kid) brother$/, 'little boy'],
  [/^(?:little|small|baby|younger|kid) sister$/, 'little girl'],
  [/^(?:son|grandson|nephew)$/, 'boy'],
  [/^(?:daughter|granddaughter|niece)$/, 'girl'],
];
const GROWN = /\b(?:war|army|married|wedding|beard|old|grown|years later|office|wife|husband)\b/i;

/** "The bride's", "two", "one of the". */
const LEAD =
  /^(?:(?:\S+ ){0,3}\S+['’]s? (?=\S)|(?:one|two|three|four|five|six|some|many|all|both|each|\d+|hundreds|thousands|dozens)(?: of)?(?: the| my| his| her| their)? |(?:the|an?|my|his|her|their|our|its|your|this|that) )+/i;

export function describedAs({ told, name, noun, qualities, sex, kind }: Named, text: string) {
  const words = told.replace(LEAD, '').trim().split(' ');
  const isNamed = words.some(word => isOne(word, noun));
  // "One of them": by what they are, and with all that is told of how "Elira" looks.
  const plain = words.join(' ');
  const at = plain.search(/ (?:with|in an?) \S/);
  const looks = at < 0 ? '' : plain.slice(at);
  const own = isNamed ? words.map(word => (isOne(word, noun) ? noun : word)).join(' ') : name + looks;
  const kin = KIN.find(([who]) => who.test(own))?.[1];
  if (kin && !GROWN.test(text)) return `a ${kin}`;
  const missing = qualities.filter(one => !own.toLowerCase().includes(one.toLowerCase()));
  const isShe = sex === 'she' && kind === 'person' && !/\b(?:woman|girl|lady|female)\b/i.test(own);
  return `a ${[...missing, ...(isShe ? ['female'] : []), own].join(' ')}`;
}

/** "Children" are each a child. */
const isOne = (word: string, noun: string) =>
  word.toLowerCase() === noun || basesOf(word.toLowerCase().replace(/[^\p{L}-]/gu, '')).some(([base]) => base === noun);

/** "She is wearing a green cloak", a sentence later: that is how she looks from the beginning. */
export function clad(named: Named, { named: all, events }: Told): Named {
  if (named.kind !== 'person') return named;
  const worn = events
    .filter(({ verb, phase, isNot, by }) => verb === 'wear' && !phase && !isNot && by.includes(named.id))
    .flatMap(({ what }) => what.map(id => all[id]!.told))
    .filter(one => CLOTHES.test(one) && !named.told.includes(one));
  return worn.length ? { ...named, told: `${named.told} in ${worn.join(' and ')}` } : named;
}
const CLOTHES =
  /\b(?:\w*coat|dress|gown|suit|jacket|\w*shirt|hoodie|jumper|sweater|cloak|cape|robe|uniform|armou?r|kimono|skirt|tunic|\w*hat|scarf|crown|helmet)$/i;
