import type { Role } from '../script';
import { canFly } from '../world';
import { at, landAt, SKY, type Told, WATER } from './told';

/** What floats all the time, and is only there. */

const areSmallThings = ({ by, roles }: Told) =>
  by.length > 0 && by.every(id => roles[id]!.name !== 'person' && roles[id]!.high < 0.8);

function float({ by, roles }: Told, how: Pick<Role, 'isAdrift' | 'isFloating'>) {
  for (const id of by) Object.assign(roles[id]!, { ...how, on: undefined, heldBy: undefined });
  return true;
}

/** "Lanterns float on the river" */
export function isAdrift(told: Told) {
  const isOnWater = WATER.test(landAt(told, 'on', 'down', 'along', 'across') ?? '');
  return (
    isOnWater &&
    areSmallThings(told) &&
    told.roles.some(({ name }) => name === 'person') &&
    float(told, { isAdrift: true })
  );
}

/** "Candles float in the air": they do so all the time. */
export function isHung(told: Told) {
  const isAbove = SKY.test(landAt(told, 'in') ?? '') || at(told, 'above', 'around', 'over') !== undefined;
  // By magic, and only then.
  const isMagic = told.roles.some(({ noun }) =>
    /^(?:wizard|witch|mage|sorcerer|sorceress|magician|warlock)$/.test(noun),
  );
  const isLeft = areSmallThings(told) && isAbove && !isMagic && !told.by.some(id => canFly(told.roles[id]!));
  return isLeft && float(told, { isFloating: true });
}
