import { isCreature } from '../doers';
import { sceneOf } from '../takes/stage';
import { actFor } from '../takes/whole/acts';
import { isStageable } from '../takes/whole/staged';
import type { Company } from './cast';
import type { Moment } from './moments';
import { takeOf } from './takes';

/** These are about hands: from where everybody is seen, one would see somebody who stands there. */
const HANDS = /^work$/;

/** Whether a deed can only be seen from near by: then it has a picture of its own, and those before and after it another. */
export function isNearOnly(moment: Moment, company: Company, moments: readonly Moment[]): boolean {
  const { deed, by } = moment.doing;
  const isSomebody = (id: number) => company.cast[id]!.look !== undefined || isCreature(company.cast[id]!.name);
  if (!by.some(isSomebody) || (actFor(deed) && !HANDS.test(deed))) return false;
  const { take } = takeOf(moment, company, moments);
  if (take.beat?.deed !== deed) return false;
  return !isStageable(
    { take, ids: take.cast.map((_, id) => id), ties: [], from: 0, till: 1 },
    sceneOf(take, 0, 2, 800, 820),
  );
}
