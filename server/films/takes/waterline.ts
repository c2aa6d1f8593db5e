/*
 * Puts swimmers into the water by lowering the drawing and laying waves over it.
 */
import { isSwimming } from './deeds/animals/bodies';
import { place } from './kit';
import type { Player, Scene, Shown } from './stage';
import { waves } from './ways';

/** Whoever swims is in the water, and not on it. */

const DEEP = 0.34;
export const sunkIn = (one: Player) => (isSwimming(one) ? one.tall * DEEP : 0);

/** These draw the sea by themselves. */
const OWN = /^(?:leap|haul|hop|sink|fight|battle|shoot|soar|emerge)$/;

const surface = ({ time, seconds }: Scene) =>
  waves(time * seconds * 24, time, { high: 12, tone: ['#5AA2BE', '#1E5478'], y: -8 });

export function inWater(scene: Scene, shown: Shown): Shown {
  const swims = scene.by.filter(isSwimming);
  if (scene.ground !== 'water' || shown.isWhole || shown.hasGround) return shown;
  // With acts the waves are added, but nothing is lowered.
  if (scene.acts) return scene.players.some(isSwimming) ? { ...shown, drawing: shown.drawing + surface(scene) } : shown;
  if (!swims.length || OWN.test(scene.beat.deed)) return shown;
  // The tallest swimmer decides for the whole drawing: heights of 300 and 200 give 102, and the
  // shorter one goes down by 102 too. The waves are added afterwards and keep their level.
  const down = Math.max(...swims.map(sunkIn));
  return { ...shown, drawing: place(shown.drawing, { y: down }) + surface(scene) };
}
