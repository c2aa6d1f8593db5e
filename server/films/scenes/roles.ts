/*
 * Turns one named thing into separate roles, one for each of its number, sized by its drawing and
 * by words such as "giant" in how it is told.
 */
import { meantBy } from '../../drawing/models';
import { people } from '../../drawing/words';
import { scaleOf } from './looks';
import { propFor } from './props';
import type { Role } from './script';

/** Somebody or something, as it is named. */
export type Named = Pick<Role, 'told' | 'noun'> & Partial<Role>;

/** So many of them, as large as they are drawn; nothing for what nobody here can draw. */
export function rolesFor(role: Named, count: number, seed: number): Role[] | undefined {
  const size = propFor(role.told) ?? meantBy(role.told, seed);
  if (!size) return undefined;
  const { name, high } = size;
  const isCouple = /^(?:lovers?|couple|parents?|newlyweds?)$/.test(role.noun);
  const age = /\b(?:old|elderly)\b/.test(role.told) ? 'an old' : 'a';
  // A couple is two, whatever the count says: "an old couple" becomes "an old woman" at 0 and "an
  // old man" at 1.
  const many = isCouple ? 2 : count;
  // A noun that settles this wins, even with false; the drawing is asked only where the noun
  // leaves it open.
  const gender = people.get(role.noun)?.she ?? ('she' in size ? size.she : undefined);
  const isGiant = /\b(?:giant|huge|gigantic|colossal|towering)\b/.test(role.told);
  const scale = name === 'person' ? (isGiant ? 2 : 1) : scaleOf(role.told, name);
  // The given role is spread first, so the name and size worked out here replace its own.
  return Array.from({ length: many }, (_, i) => ({
    ...role,
    ...(isCouple && { told: `${age} ${i % 2 ? 'man' : 'woman'}` }),
    name,
    wide: ('wide' in size ? size.wide : high) * scale,
    high: high * scale,
    ...(scale !== 1 && { scale }),
    ...('top' in size && { top: size.top }),
    ...(name === 'person' && { she: isCouple ? i % 2 === 0 : gender }),
    ...(many > 1 && { nth: i }),
  }));
}
