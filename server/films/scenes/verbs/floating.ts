import { canFly } from '../world';
import { at, landAt, SKY, type Told, WATER } from './told';

/** What floats all the time, and is only there. */

/** "Lanterns float on the river" */
export function isAdrift(told: Told) {
  const isOnWater = WATER.test(landAt(told, 'on', 'down', 'along', 'across') ?? '');
  const areThings =
    told.by.length > 0 && told.by.every(id => told.roles[id]!.name !== 'person' && told.roles[id]!.high < 0.8);
  if (!isOnWater || !areThings || !told.roles.some(({ name }) => name === 'person')) return false;
  for (const id of told.by) Object.assign(told.roles[id]!, { isAdrift: true, on: undefined, heldBy: undefined });
  return true;
}

/** "Candles float in the air": they do so all the time. */
export function isHung(told: Told) {
  const areSmall =
    told.by.length > 0 && told.by.every(id => told.roles[id]!.name !== 'person' && told.roles[id]!.high < 0.8);
  const isAbove = SKY.test(landAt(told, 'in') ?? '') || at(told, 'above', 'around', 'over') !== undefined;
  // By magic, and only then.
  const isMagic = told.roles.some(({ noun }) =>
    /^(?:wizard|witch|mage|sorcerer|sorceress|magician|warlock)$/.test(noun),
  );
  if (!areSmall || !isAbove || isMagic || told.by.some(id => canFly(told.roles[id]!))) return false;
  for (const id of told.by) Object.assign(told.roles[id]!, { isFloating: true, on: undefined, heldBy: undefined });
  return true;
}
