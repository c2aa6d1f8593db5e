import { literally } from '@/helpers/text/literally';
import { colours } from '../../../models/artist/words';
import type { Named, Told } from '../../../models/language/grammar/told';
import type { Cast } from '../takes/take';

/** The eyes of a wolf, the mane of a unicorn: parts of an animal that have a colour of their own. */

const TINTED = /^(?:eye|mane|horn|antler|wing|tail)s?$/;
const SEVERAL = /^(?:eye|antler|wing)$/;
/** The parts of an animal that have a colour of their own: theirs, or those that are told of beside the only one. */
const tintsOf = ({ id, kind }: Named, { named }: Told) =>
  kind !== 'animal'
    ? []
    : named.flatMap(part => {
        const isTheirs =
          part.of === id || (part.of === undefined && named.filter(one => one.kind === 'animal').length === 1);
        const colour =
          part.kind === 'part' && isTheirs && TINTED.test(part.noun)
            ? part.qualities.find(one => colours.has(one))
            : undefined;
        return colour ? [{ noun: part.noun, colour }] : [];
      });
/** "A wolf whose eyes are blue" isn't blue. */
export function plainly(named: Named, told: Told): Named {
  const tints = tintsOf(named, told).map(({ colour }) => colour);
  return tints.length
    ? {
        ...named,
        qualities: named.qualities.filter(
          one => !tints.includes(one) || new RegExp(`\\b${literally(one)}\\b`).test(named.told),
        ),
      }
    : named;
}
export function tinted(cast: Cast[] | undefined, named: Named, told: Told): Cast[] | undefined {
  const tints = Object.fromEntries(
    tintsOf(named, told).map(({ noun, colour }) => [SEVERAL.test(noun) ? `${noun}s` : noun, colours.get(colour)!]),
  );
  return Object.keys(tints).length
    ? cast?.map(one => (one.thing ? { ...one, thing: { ...one.thing, tints: { ...one.thing.tints, ...tints } } } : one))
    : cast;
}
