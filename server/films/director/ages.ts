import { table } from '../../../kit/table';

/** "My 6-year-old daughter", "our Lily (6)": one sees that somebody is small, and nobody is there six times. */

const WORDS = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten', 'eleven', 'twelve'];
const COUNTS = table(Object.fromEntries(WORDS.map((word, i) => [word, i + 1])));
const COUNT = `(\\d{1,3}|${WORDS.join('|')})`;
const YEARS = '[- ]?(?:years?|yrs?|y)[-./ ]?(?:olds?|o)';

const howOld = (said: string) => {
  const years = COUNTS[said.toLowerCase()] ?? Number(said);
  if (years < 3) return 'baby ';
  if (years < 13) return 'little ';
  if (years < 20) return 'teenage ';
  return years < 58 ? '' : 'old ';
};

const WHO =
  'daughter|son|girl|boy|niece|nephew|kid|child|sister|brother|granddaughter|grandson|grandchild|cousin|student|toddler|lady|woman|man|mother|father|grandmother|grandfather|grandma|grandpa|dog|cat|person|princess|prince|witch|wizard|king|queen';
const BEFORE = new RegExp(`\\b${COUNT}${YEARS} (?=(?:\\p{L}+ )?(?:${WHO})\\b)`, 'giu');
/** "She is 6 years old" stays as it is. */
const NOT_SAID = "(?<!\\b(?:is|are|am|was|were|be|turns?|turned|turning|only|just|now|almost|nearly) |['’](?:s|m|re) )";
const KEPT = 'whisky|wine|house|tree|car';
const OTHER_WORDS =
  'who|that|which|with|and|but|from|for|the|can|will|into|under|over|near|behind|before|after|while|when|alone|then|fell|ran|sat|ate|got|saw|won|went|took|made|found';
/** "A 500 year old oak", "a 300-year-old vampire": what follows is no verb, and says who or what it is. */
const OTHERS = new RegExp(
  `${NOT_SAID}\\b${COUNT}[- ]?(?:years?|yrs?|y)[-./ ]?(?:old|o) (?=(?!(?:${KEPT}|${OTHER_WORDS})\\b)\\p{L}{3,}(?<!s|ing|ed|ly)(?!\\p{L}))`,
  'giu',
);
/** "A 6 year old rides": nobody says what else they are. */
const ALONE = new RegExp(`${NOT_SAID}\\b${COUNT}${YEARS}\\b(?! (?:${KEPT}))`, 'giu');
const BRACKETS = new RegExp(
  `\\b((?:my|our|his|her|the|an?) )?((?:${WHO})(?: \\p{Lu}\\p{L}+)?|(?!(?:Chapter|Part|Scene|Act|Episode|Take)\\b)\\p{Lu}\\p{L}+),? ?\\((?:(?:she|he)(?:['’]s| is) )?(?:aged? ?:? ?)?${COUNT}(?:${YEARS})?\\)`,
  'gu',
);

export const withAges = (wish: string): string =>
  wish
    .replace(BRACKETS, (_, whose = '', who: string, years: string) => `${whose}${howOld(years)}${who}`)
    .replace(BEFORE, (_, years: string) => howOld(years))
    .replace(OTHERS, (_, years: string) => (howOld(years) === 'old ' ? 'old ' : ''))
    .replace(
      ALONE,
      (_, years: string) => `${howOld(years)}${/^(?:baby|little|teenage) $/.test(howOld(years)) ? 'child' : 'woman'}`,
    );

const TURNS = new RegExp(`\\bturn(?:s|ing|ed)? ${COUNT}(?!\\p{L})|(?<!\\d)(\\d{1,2})(?:st|nd|rd|th) birthday\\b`, 'iu');
const COUNTED = new RegExp(`\\b${COUNT} candles`, 'iu');
/** "My daughter turns 6. A unicorn blows out the candles": there are six, or her mother will count them. */
export function withCandles(told: string, wish: string): string {
  const [, turns, birthday] = TURNS.exec(wish) ?? [];
  const years = turns ?? birthday;
  return years && !TURNS.test(told) && !COUNTED.test(told)
    ? told.replace(/\b(?:the |her |his |its |their )?candles\b/i, () => `${years} candles`)
    : told;
}
