/*
 * Reports clothes told in a listed colour when no drawn look of their wearer has a tone near it;
 * hues are compared as angles, so light and dark shades count alike.
 */
import { rgb } from '../../../../art/lib/colour';
import { table } from '../../../../kit/table';
import type { Named, Told } from '../../../../models/language/grammar/told';
import type { Company } from '../cast';

/** "In a green cardigan": whether whoever is told to wear that has anything of that colour on. */

const CLOTHES =
  /^(?:\w*coat|cardigan|jumper|sweater|hoodie|jacket|\w*shirt|blouse|dress|gown|robe|cloak|suit|uniform|tunic|kimono|pullover|vest|overalls?|dungarees)$/;
/** Where they are on a wheel of colours, in degrees. */
const HUES = table<Readonly<Record<string, number>>>({
  red: 0,
  orange: 28,
  yellow: 46,
  green: 130,
  blue: 215,
  purple: 280,
  pink: 335,
});
const FAR = 50;

export const wrongColours = ({ named }: Told, { members, cast }: Company): readonly Named[] =>
  named.flatMap(({ id, kind, bonds }) =>
    kind !== 'person'
      ? []
      : bonds.flatMap(bond => {
          const worn = named[bond.id]!;
          // The first quality with a hue decides. Red is 0, hence the test for undefined; a colour
          // without an entry is not judged.
          const hue = worn.qualities.map(one => HUES[one]).find(one => one !== undefined);
          const faces = members[id]!.ids.flatMap(one => cast[one]!.look?.described ?? []);
          if (hue === undefined || !CLOTHES.test(worn.noun) || !faces.length) return [];
          const isWorn = faces.some(({ colour, trim, cape }) =>
            [colour, trim, cape].some(tone => tone && isLike(tone, hue)),
          );
          return isWorn ? [] : worn;
        }),
  );

function isLike(tone: string, hue: number) {
  const [red, green, blue] = rgb(tone) as [number, number, number];
  const [most, least] = [Math.max(red, green, blue), Math.min(red, green, blue)];
  // Near greys have no hue worth comparing, and equal channels would divide by zero below.
  if (most - least < 16) return false;
  const part =
    most === red
      ? (green - blue) / (most - least)
      : most === green
        ? 2 + (blue - red) / (most - least)
        : 4 + (red - green) / (most - least);
  // The wheel closes at 360: a tone at 350 is 350 away from red at 0, but 10 the other way round,
  // and so passes.
  const off = Math.abs(((part * 60 + 360) % 360) - hue);
  return Math.min(off, 360 - off) <= FAR;
}
