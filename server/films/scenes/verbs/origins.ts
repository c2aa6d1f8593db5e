import { isAlive } from '../../doers';
import { HOLLOW } from '../furnishing';
import { propFor } from '../props';
import { type Doing, EARTH, FLYING, nameOf, type Told, WATER } from './told';

/** Where something is before anybody has it: in something, under it, behind it, in the water or in the ground. */

const OUT = /^(?:up |back )?(?:out(?: of)?|out from|from)(?: (?:inside|under|behind|beneath|below|between|among))?$/;
const WITHIN = /^(?:in|inside|under|beneath|behind|below|among|between)$/;
/** Whoever does this didn't know where it was. */
const FINDING = /^(?:find|discover|notice|spot|see)$/;
/** "From under", "behind": it isn't in there. */
const ASIDE = /\b(?:under|behind|beneath|below)$/;

/** Has it taken out of there: nobody sees it before. */
export function fetchedFrom(told: Told, what: readonly number[]): Doing | readonly Doing[] | undefined {
  const [thing] = what;
  if (thing === undefined) return undefined;
  const role = told.roles[thing]!;
  const isFound = FINDING.test(told.verb);
  const from = told.named.find(
    ({ lead, words, article, meant }) =>
      (OUT.test(lead) || (isFound && WITHIN.test(lead))) &&
      (words.length > 0 || article !== '') &&
      !meant.roles.includes(thing),
  );
  if (!from) return undefined;
  const { land = '', roles: within, part } = from.meant;
  const isWater = WATER.test(land);
  // What is picked up from the floor lies on it.
  if (EARTH.test(land) && !/^(?:pull|draw|drag|tow|haul|raise|lift)$/.test(told.verb)) return undefined;
  if (isWater || EARTH.test(land)) {
    // An eagle has no rope.
    if ((!isWater && isAlive(role.name)) || FLYING.test(nameOf(told, told.by))) return undefined;
    Object.assign(role, { isBuried: true, heldBy: undefined, on: undefined });
    return { deed: 'hoist', what: thing, way: isWater ? 'water' : 'ground' };
  }
  const [box] = within;
  if (box === undefined || told.by.includes(box)) return undefined;
  const isAside = ASIDE.test(from.lead);
  const isSmall = role.high < 0.76 && role.name !== 'person';
  if (!isSmall || (isAlive(nameOf(told, within)) && !part)) return undefined;
  if (!isAside && !HOLLOW.test(nameOf(told, within)) && !isFound && !part) return undefined;
  // Nobody would see a ring in somebody's hand that is as small as it is.
  if (isFound && role.name === 'ring') Object.assign(role, { told: 'a foundring', ...propFor('foundring') });
  Object.assign(role, { inside: box, heldBy: undefined, on: undefined, beside: undefined, wornBy: undefined });
  return { deed: 'take', what: thing, to: within, ...(isAside && { way: 'ground' as const }) };
}
