/*
 * Recognises a mounted person jumping over something and draws the leap. `isJump` has to pass
 * first, because `jumping` relies on the first of `by` being there. One fraction, `fly`, shapes
 * the arc and the tilt, and the landing dust starts as it reaches 1.
 */
import { disc, fill, many, mix, place } from '../../kit';
import { mounted } from '../../mounts';
import type { Scene, Shown } from '../../stage';
import { areRidden } from './kinds';

/** Over a river, a wall or a row of cars, with whatever carries them. */

const OVER = /\b(?:jump\w*|leap\w*|fly|flies|flying|hops?) (?:right |high )?(?:over|across|through)\b/;
const WATER = /\b(?:river|lake|sea|water|canal|creek|stream|pond|gap|canyon)\b/;

export const isJump = (scene: Scene) => areRidden(scene) && scene.by[0]!.isPerson && OVER.test(scene.beat.told ?? '');

export function jumping(scene: Scene): Shown {
  const { by, to, others, time, seconds, setting, beat } = scene;
  const one = by[0]!;
  const now = time * seconds;
  // In the air from 0.24 to 0.74 of the time; halfway, at 0.49, the rider is 360 up.
  const fly = Math.min(1, Math.max(0, (time - 0.24) / 0.5));
  const x = mix(-760, 700, time);
  const up = Math.sin(fly * Math.PI);
  const rider = mounted(one, { x, y: -360 * up, turn: fly > 0 && fly < 1 ? mix(-24, 20, fly) : 0 }, now * 1.6, true, {
    face: scene.mood ?? 'cheer',
  });
  // A thing named in the scene is what gets jumped, and it takes precedence over the water.
  const below = [...to, ...others].find(each => !each.isPerson && each.thing);
  const gap =
    WATER.test(`${beat.told ?? ''} ${setting}`) && !below
      ? fill('M-340 -34Q0 -58 330 -34L430 900H-450Z', '#3E92BE') +
        fill('M-300 -20Q0 -40 290 -20L300 -6Q0 -26 -310 -6Z', '#8AD0E8')
      : (below?.draw({ scale: Math.min(1, 330 / below.tall, 620 / below.wide) }) ?? '');
  // `own` stays 0 until 0.74, which keeps the dust invisible until the landing; then it spreads,
  // grows and fades.
  const dust = many(12, 5, ({ between }) => {
    const own = Math.max(0, (time - 0.74) * 4);
    return disc(480 + between(-170, 170) * own, -between(0, 70) * own, 12 + 34 * own, '#E8E0D0', undefined, {
      opacity: own > 0 ? Math.max(0, 0.7 - own * 0.7) : 0,
    });
  });
  return {
    drawing: gap + place(rider, {}) + dust,
    view: { x: mix(-160, 160, time), y: -330, zoom: 0.92, isExact: true },
    isAlone: true,
  };
}
