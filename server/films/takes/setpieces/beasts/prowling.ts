/*
 * Lets two players circle each other on a flattened ring that slowly tightens. One angle, taken
 * from the clock, places both bodies and the dust behind them, and its sine serves as depth for
 * size, height, direction and drawing order.
 */
import { isBeast, stepOf } from '../../deeds/animals/bodies';
import { disc, mix, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';

/** Round each other, slowly, and neither looks away. */
export function prowling(scene: Scene): Shown {
  const { by, to, from, where } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const all = [...by, ...to];
  // Somebody alone circles a second copy of themselves.
  const pair = [all[0]!, all[1] ?? all[0]!];
  // On a wide picture the radius shrinks from 330 to 240.
  const far = (isTall ? 190 : 300) * mix(1.1, 0.8, from(0.1, 0.9));
  const tone = /snow/.test(`${where?.weather ?? ''} ${where?.place ?? ''}`) ? '#FFFFFF' : '#C8B89A';
  const turn = clock * 0.85;
  const bodies = pair
    .map((one, i) => {
      const a = turn + i * Math.PI;
      // From -1 at the far side to 1 nearest to us, where the body stands lowest and is drawn at
      // 1.16 instead of 0.78. Along the near side they move left, hence `flip`.
      const depth = Math.sin(a);
      const size = Math.min(430 / one.tall, 430 / one.wide) * mix(0.78, 1.16, (depth + 1) / 2);
      const put = { x: far * Math.cos(a), y: 10 + 110 * depth, scale: size, flip: depth > 0 };
      // The depth goes along because the pair is sorted by it afterwards: the nearer one has to be
      // painted last to cover the other.
      return { depth, drawing: one.draw(isBeast(one) ? stepOf(one, clock * 190 + i * 90, false, put) : put) };
    })
    .toSorted((a, b) => a.depth - b.depth);
  const track = times(34, i => {
    const a = (i / 34) * Math.PI * 2;
    return disc(far * 1.02 * Math.cos(a), 16 + 112 * Math.sin(a), 9, '#00000038', 5);
  });
  const puff = times(10, i => {
    const own = (clock * 0.8 + i / 10) % 1;
    // The older a puff is, the further it lags behind its walker, up to 0.4 radians.
    const a = turn + (i % 2) * Math.PI - 0.4 * own;
    return disc(far * Math.cos(a), 10 + 110 * Math.sin(a) - 40 * own, 14 * (1 - own) + 4, tone, undefined, {
      opacity: 0.7 * (1 - own),
    });
  });
  return shown(scene, track + bodies.map(({ drawing }) => drawing).join('') + puff, {
    left: isTall ? -330 : -520,
    right: isTall ? 330 : 520,
    top: -520,
    low: 170,
  });
}
