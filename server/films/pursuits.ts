import { isNoun } from '../drawing/reading';
import { forms } from './verbs';

/** Who runs after whom, and who comes out of what has just arrived, told so that each has a verb of their own. */

const ONE = '(?:(?:an?|the|two|three|his|her|some|many) )?(?:[\\p{L}-]+ ){0,3}?[\\p{L}-]+';
/** "A girl in a red coat" */
const DRESSED = `${ONE}(?: (?:in|with|on) (?:an? |the |his |her )?(?:[\\p{L}-]+ )?[\\p{L}-]+)?`;
/** The camera hunts nobody. */
const HUNTER = ONE.replaceAll(
  '[\\p{L}-]+',
  '(?!(?:and|while|with|as|camera|drone|shot|view|we|he|she|they|runs?|running|goes|rush(?:es)?|sprints?|dash(?:es)?|chases?)\\b)[\\p{L}-]+',
);
const ON_THE_RUN =
  'rac(?:es?|ing)|speeds?|speeding|runs?|running|driv(?:es?|ing)|rid(?:es?|ing)|flees?|fleeing|gallops?|galloping|fl(?:y|ies|ying)|sprints?|sprinting|swims?|swimming|escap(?:es?|ing)';
const WHOM = '(?:him|her|it|them|he|she)';
/** "A girl runs through a forest, wolves close behind her" and "…, followed by wolves" */
const BEHIND = new RegExp(
  `^(${DRESSED}) (?:is |are )?(?:${ON_THE_RUN})\\b([^.;]*?),? (?:and |with |while |as )?(?:(?:chased|followed|pursued|hunted) (?:closely )?by (${ONE})|(?!behind|close|right)(${HUNTER}) (?:is |are )?(?:right |close |just |hot )*(?:(?:behind|after|chas(?:es?|ing)|pursu(?:es?|ing)|hunt(?:s|ing)?|following) ${WHOM}|on (?:his|her|its|their) (?:tail|heels)|in (?:hot )?pursuit|close behind))(?=[,.;]|$| (?:in|at|through|on) )`,
  'iu',
);

const CARS =
  'train|bus|tram|subway|spaceship|space ship|ufo|rocket|helicopter|plane|airplane|car|taxi|limousine|van|carriage';
/** "A train arrives, the doors open and a ghost steps out" */
const DOORS = new RegExp(
  `(\\b(${CARS})\\b[^.;]*?),? (?:and )?(?:then )?(?:the|its|a) (?:[\\w-]+ )?(?:doors?|ramp|hatch) (?:slowly )?opens?(?: slowly)?,? (?:and |then )*(${ONE} (?:steps?|comes?|gets?|climbs?|walks?|jumps?|floats?|crawls?)) out\\b(?! of)`,
  'iu',
);

/** "A taxi stops and a woman gets in" */
const GETS_IN = new RegExp(`(\\b(${CARS})\\b[^.;]*? (?:gets?|climbs?|jumps?|steps?|hops?)) in(?=$|[.,;]| and )`, 'iu');

/** It ends with what is done, and not with whoever does it. */
const isDoing = (who: string) => {
  const [last = '', ...before] = who.toLowerCase().split(' ').reverse();
  return before.length > 0 && forms.has(last) && !isNoun(last);
};

/** "Dust clouds behind them": these are only there. */
const STAYING =
  /\b(?:dust|smoke|clouds?|lights?|mist|fog|haze|sky|sun|moon|stars|sunset|sunrise|skyline|trails?|tracks|footprints|mountains?|hills?|trees|houses?|buildings?|city|town|castle|blurr?[yed]{1,2}|shadows?|rainbow)\b/i;
const isSeveral = (who: string) => /(?:^|\s)(?:police|people|men|women|[\p{L}-]+[^s]s)$/iu.test(who);

export const pursued = (text: string) =>
  text
    .replace(BEHIND, (all, who: string, where: string, by?: string, behind?: string) => {
      const hunter = (by ?? behind)!;
      // "And the bridge breaks behind her": that hunts nobody.
      if (!by && (isDoing(hunter) || STAYING.test(hunter))) return all;
      return `${hunter} ${isSeveral(hunter) ? 'chase' : 'chases'} ${/^(?:an?|the|two|three|his|her|some|many) /i.test(who) ? who : `a ${who}`}${where}`;
    })
    .replace(DOORS, (_, arrival: string, what: string, who: string) => `${arrival} and ${who} out of the ${what}`)
    .replace(GETS_IN, '$1 into the $2');
