import type { Cast, Take } from '../../takes/take';
import type { Voyage } from '../../takes/voyages/voyage';
import type { Member } from '../cast';
import { placed } from '../takes';
import type { Place } from '../where';

/** The take of a voyage, and who of a company is where in its cast. */

export function linksInto(there: readonly number[], members: readonly Member[]) {
  const link = (ids: readonly number[]) => ids.map(id => there.indexOf(id)).filter(id => id >= 0);
  return { link, linked: (named: readonly number[]) => link(named.flatMap(id => members[id]?.ids ?? [])) };
}

/** They are in a boat or a car, and on nothing else. */
export const unmounted = (there: readonly number[], cast: readonly Cast[]): Cast[] =>
  there.map(id => ({ ...cast[id]!, mount: undefined }));

/** Where they sit and what they hold is said by the voyage alone. */
export const voyageTake = (where: Place, cast: readonly Cast[], voyage: Voyage): Take => ({
  ...placed(where),
  cast: cast.map(one => ({ ...one, part: { ...one.part, heldBy: undefined, on: undefined } })),
  before: [],
  after: [],
  voyage,
});
