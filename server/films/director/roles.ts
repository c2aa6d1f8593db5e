/*
 * Turns one named thing into the roles that stand for it, sized for drawing. The size comes from
 * the props or, failing that, from the artist's models; without one there are no roles at all.
 * Each role keeps the fields it was given, then gets its name, measures and, where they apply,
 * scale and gender.
 */
import { meantBy } from '../../../models/artist/models';
import { people } from '../../../models/artist/words';
import { propFor } from '../props';
import type { Role } from '../script';
import { isGiant, isTiny, scaleOf, TINY } from './looks';

/** Somebody or something, as it is named. */
export type Named = Pick<Role, 'told' | 'noun'> & Partial<Role>;

/** So many of them, as large as they are drawn; nothing for what nobody here can draw. */
export function rolesFor(role: Named, count: number, seed: number): Role[] | undefined {
  const size = propFor(role.told) ?? meantBy(role.told, seed);
  if (!size) return undefined;
  const { name, high } = size;
  const isCouple = /^(?:lovers?|couple|parents?|newlyweds?)$/.test(role.noun);
  const age = /\b(?:old|elderly)\b/.test(role.told) ? 'an old' : 'a';
  // A couple is two whatever the count says. Index 0 is the woman and index 1 the man, in the
  // words as in "she" below, so "old couple" gives "an old woman" and "an old man".
  const many = isCouple ? 2 : count;
  const gender = people.get(role.noun)?.she ?? ('she' in size ? size.she : undefined);
  const grown = isGiant(role.told) ? 2 : isTiny(role.told) ? TINY : 1;
  const scale = name === 'person' ? grown : scaleOf(role.told, name);
  return Array.from({ length: many }, (_, i) => ({
    ...role,
    ...(isCouple && { told: `${age} ${i % 2 ? 'man' : 'woman'}` }),
    name,
    wide: ('wide' in size ? size.wide : high) * scale,
    high: high * scale,
    ...(scale !== 1 && { scale }),
    ...('top' in size && { top: size.top }),
    ...('isBackdrop' in size && { isBackdrop: true, isScenery: true }),
    ...(name === 'person' && { she: isCouple ? i % 2 === 0 : gender }),
    ...(many > 1 && { nth: i }),
  }));
}
