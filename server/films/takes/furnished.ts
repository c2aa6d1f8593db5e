import { furnitureOf, type Use } from '../sets/furniture';
import type { Where } from '../sets/set';
import { place } from './kit';
import { type Player, playerOf, type Scene } from './stage';

/** What belongs to the room, and stands where somebody needs it. */

const NOWHERE: Where = { told: '', company: [], seed: 1 };
export const furniture = (scene: Pick<Scene, 'where'>, use: Use) => furnitureOf(scene.where ?? NOWHERE, use);

/** To sit on, as if it had been told of. */
export function seatIn(scene: Pick<Scene, 'where'>, use: Use): Player {
  const { drawing, high, wide } = furniture(scene, use);
  const part = { told: use, noun: use, name: use, wide: 1, high: 1, top: 1 };
  const seat = playerOf({ told: use, noun: use, name: use, thing: { name: 'stool' }, high: 1, part });
  const draw: Player['draw'] = ({ x = 0, y = 0, flip } = {}) => place(drawing, { x, y, flip });
  return { ...seat, draw, tall: high, wide };
}
