/*
 * Renames things in a cast when the words around them show that another drawing is meant. The
 * table of senses is asked first, and cups are looked at only if no noun of the table is there.
 * Without a reason to change, the same array comes back; otherwise a new one, with the old members
 * untouched.
 */
import type { ThingName } from '../../../../art/things/drawn';
import type { Cast, Take } from '../take';

/** The same word means another thing among kings than in a kitchen, and on a nose another than on a table. */

const REGAL =
  /\b(?:throne|castle|palace|court|banquet|medieval|feast|king|queen|prince|princess|knight|cupbearer|coronation|longship|mead|viking|altar|temple|pharaoh)\b/;
const CUPS = /^(?:cup|mug|glass|coffee)$/;
const isCup = ({ name, noun }: Cast) => CUPS.test(name) && CUPS.test(noun) && noun !== 'coffee';

/**
 * The thing must be there, since the exclamation mark only quiets the compiler; both callers check
 * it first.
 */
const called = (one: Cast, name: string): Cast => ({
  ...one,
  name,
  thing: { ...one.thing!, name: name as ThingName },
});

interface Sense {
  noun: RegExp;
  /** What is said for it to be that. */
  when?: RegExp;
  unless?: RegExp;
  name: string;
  high?: number;
}
/**
 * Order counts: the first entry whose noun is in the cast decides alone, even when its conditions
 * then refuse.
 */
const SENSES: readonly Sense[] = [
  {
    noun: /^button$/,
    unless: /\b(?:press\w*|push\w*|hits?|slams?|launch\w*|alarm|panic|emergency|red)\b/,
    name: 'shirtbutton',
    high: 0.05,
  },
  { noun: /^machine$/, when: /\b(?:laundromat|laundry|wash\w*)\b/, name: 'washer' },
  { noun: /^(?:windowsill|sill)$/, when: /\b(?:night|moon\w*|midnight|dark)\b/, name: 'nightsill' },
  { noun: /^hull$/, when: /\bsubmarine\b/, name: 'submarine' },
];

export function fitting({ cast, beat, setting }: Take): readonly Cast[] {
  const told = beat?.told ?? '';
  const isAny = (sense: RegExp) => cast.some(({ noun, thing }) => thing && sense.test(noun));
  const sense = SENSES.find(({ noun }) => isAny(noun));
  if (sense) {
    const all = `${told} ${setting}`;
    if ((sense.when && !sense.when.test(all)) || sense.unless?.test(all)) return cast;
    return cast.map(one =>
      one.thing && sense.noun.test(one.noun) ? { ...called(one, sense.name), high: sense.high ?? one.high } : one,
    );
  }
  if (!cast.some(isCup)) return cast;
  const isWorn =
    /\b(?:puts? on|wear\w*|takes? off|adjusts?|polish\w*|cleans?|through|nose)\b.*\bglasses\b|\bglasses on\b/.test(
      told,
    );
  const isRegal = REGAL.test(`${setting} ${told} ${cast.map(one => one.noun).join(' ')}`);
  if (!isWorn && !isRegal) return cast;
  return cast.map(one => {
    if (!isCup(one) || !one.thing) return one;
    // Being worn goes before being regal, but only for the noun "glass": a mug in the same scene
    // can still become a goblet.
    return isWorn && one.noun === 'glass' ? called(one, 'spectacles') : isRegal ? called(one, 'goblet') : one;
  });
}
