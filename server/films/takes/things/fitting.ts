import type { ThingName } from '../../../drawing/things';
import type { Cast, Take } from '../take';

/** The same word means another thing among kings than in a kitchen, and on a nose another than on a table. */

const REGAL =
  /\b(?:throne|castle|palace|court|banquet|medieval|feast|king|queen|prince|princess|knight|cupbearer|coronation|longship|mead|viking|altar|temple|pharaoh)\b/;
const CUPS = /^(?:cup|mug|glass|coffee)$/;
const isCup = ({ name, noun }: Cast) => CUPS.test(name) && CUPS.test(noun) && noun !== 'coffee';

const called = (one: Cast, name: string): Cast => ({
  ...one,
  name,
  thing: { ...one.thing!, name: name as ThingName },
});

export function fitting({ cast, beat, setting }: Take): readonly Cast[] {
  if (!cast.some(isCup)) return cast;
  const told = beat?.told ?? '';
  const isWorn =
    /\b(?:puts? on|wear\w*|takes? off|adjusts?|polish\w*|cleans?|through|nose)\b.*\bglasses\b|\bglasses on\b/.test(
      told,
    );
  const isRegal = REGAL.test(`${setting} ${told} ${cast.map(one => one.noun).join(' ')}`);
  if (!isWorn && !isRegal) return cast;
  return cast.map(one =>
    !isCup(one) || !one.thing
      ? one
      : isWorn && one.noun === 'glass'
        ? called(one, 'spectacles')
        : isRegal
          ? called(one, 'goblet')
          : one,
  );
}
