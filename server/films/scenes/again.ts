import { people } from '../../drawing/words';
import { retold } from '../../language/filled';

/** Who is young, old, large or small from then on, and what is found in something that is cut, as deeds that the stage knows. */

const SUDDENLY = '(?:suddenly |slowly |magically |now |finally )?';
const HOW = '(?:very |really |so |completely )?';
const LARGE = '(?:huge|giant|gigantic|enormous|massive|big|bigger|large|tall)(?:er)?';
const SMALL = '(?:tiny|small|little|miniature)(?:er)?';
const END = '(?=$|[.,;!]| (?:and|then|but|while|in|on|at)\\b)';
const TURNS = `(?:becom(?:es?|ing)|gets?|turns?|grows?|is suddenly|is(?= [^.,;]{3,24} again\\b))`;
const sized = (size: string, verb: string): readonly (readonly [RegExp, string])[] => [
  [
    new RegExp(` ${SUDDENLY}(?:becom(?:es?|ing)|gets?|turns?|is suddenly) ${HOW}${size}(?: again)?${END}`, 'giu'),
    ` ${verb}`,
  ],
  [new RegExp(` is ${HOW}${size} again${END}`, 'giu'), ` ${verb}`],
  // "Becomes huge, then small again"
  [new RegExp(`(?<= (?:grows|shrinks)),?(?: and)?(?: then)? ${HOW}${size}(?: again)?${END}`, 'giu'), `, then ${verb}`],
];

const OPENED = '((?:an?|the|his|her) (?:[\\p{L}-]{2,12} )?[\\p{L}-]{3,12})';
const CUTS = '(?:cut|slice|chop|split|slit)(?:s|ting|ing)?';
const ROWS: readonly (readonly [RegExp, string])[] = [
  ...sized(SMALL, 'shrinks'),
  ...sized(LARGE, 'grows'),
  ...sized(SMALL, 'shrinks').slice(2),
  // What is in a shell or a nut is seen once that is in two.
  [
    /\bopens (?=(?:an?|the|his|her) (?:[\p{L}-]{2,12} )?(?:oyster|shell|clam|mussel|walnut|nut|coconut|fish|fruit|loaf|bread)\b)/giu,
    'cuts open ',
  ],
  // "Cuts open a fish and finds a ring": in there.
  [
    new RegExp(
      `\\b(?:${CUTS} open ${OPENED}|${CUTS} ${OPENED} open)(?:,| and|, and) (?:(?:he |she |they )?(?:finds?|discovers?|sees?)|there is|inside is) ((?:an?|the|his|her|some) (?:[\\p{L}-]{2,14} ){0,2}?[\\p{L}-]{3,14})(?: (?:inside|in it|in there))?${END}`,
      'giu',
    ),
    'cuts $1$2 and finds $3 in it',
  ],
  [new RegExp(`\\b${CUTS} open ${OPENED}${END}`, 'giu'), 'cuts $1'],
];

const YOUNG = new RegExp(
  `( (?:he|she))? ${SUDDENLY}${TURNS} ${SUDDENLY}${HOW}(?:(young)(?:er)?(?: and (?:beautiful|strong|handsome|pretty))?|(old)(?:er)?) ?(?:again|once more)?${END}`,
  'iu',
);
/** "The old king … becomes young again": a young king. */
const AGED = /\b(?:old|elderly|young) ([\p{L}-]{3,12})\b/giu;

function asYouthful(told: string) {
  const found = YOUNG.exec(told);
  if (!found) return told;
  const [all, who = '', young] = found;
  const named = [...told.slice(0, found.index).matchAll(AGED)].map(([, noun = '']) => noun.toLowerCase());
  const noun =
    named.findLast(one => people.has(one)) ??
    (/she/i.test(who) || (!who && /\b(?:she|her|woman|grandmother|grandma|witch|queen)\b/i.test(told))
      ? 'woman'
      : 'man');
  return `${told.slice(0, found.index)}${who} becomes ${young ? 'a young' : 'an old'} ${noun}${told.slice(found.index + all.length)}`;
}

export const asBefore = (told: string) => asYouthful(retold(told, ROWS));
