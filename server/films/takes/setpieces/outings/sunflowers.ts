/*
 * Draws sunflowers with faces, and a field of them that follows a passing cyclist. The rider's
 * position comes from `time`, and each flower compares it with its own to find how far to look, so
 * nothing has to be remembered between frames. The field is painted in three rows, one behind the
 * path and two in front of the rider.
 */
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { mounted } from '../../mounts';
import type { Scene, Shown } from '../../stage';
import { thingFor } from '../../things';
import { whole } from '../canvas';
import { scenery } from '../lands';
import { landIn } from '../lands/setting';

/** They have faces, and turn them. */

/** A head of it, `r` wide, open so far, that looks to one side. */
export const sunflower = (r: number, open: number, look = 0, face?: 'glad') =>
  times(2, row =>
    times(15, i => {
      // 6.283 is a full circle. The second ring is turned by 0.21, half the step between two
      // petals, so it fills the gaps of the first.
      const a = (i / 15) * 6.283 + row * 0.21;
      // A petal is drawn pointing up, hence the extra 90 degrees to make it point outwards: at
      // angle 0 it sits on the right and is turned 90. Looking aside narrows the ring by up to
      // 0.3.
      return place(fill('M0 0Q-20 -46 0 -92Q20 -46 0 0Z', row ? '#FFC62E' : '#F2A01E'), {
        x: Math.cos(a) * r * 0.5 * (1 - Math.abs(look) * 0.3),
        y: Math.sin(a) * r * 0.5,
        turn: (a * 180) / Math.PI + 90,
        scale: (r / 110) * open,
      });
    }),
  ) +
  place(
    disc(0, 0, r * 0.56, '#6A3E1E') +
      disc(0, 0, r * 0.44, '#8A5226') +
      many(16, 3, ({ between }) => disc(between(-0.4, 0.4) * r, between(-0.4, 0.4) * r, r * 0.035, '#4A2A14')),
    { x: look * r * 0.2 },
  ) +
  (face
    ? place(
        disc(-r * 0.16, -r * 0.08, r * 0.06, '#241610', r * 0.085) +
          disc(r * 0.16, -r * 0.08, r * 0.06, '#241610', r * 0.085) +
          line(`M${-r * 0.16} ${r * 0.12}q${r * 0.16} ${r * 0.15} ${r * 0.32} 0`, '#241610', r * 0.05),
        { x: look * r * 0.34 },
      )
    : '');
export const leaf = (part: number, flip: boolean) =>
  place(fill('M0 0Q60 -70 150 -50Q110 20 0 0Z', '#4E9A48') + line('M0 0Q70 -30 130 -42', '#3A7A3A', 5), {
    scale: part,
    flip,
  });

/** All of them look after her. */
export function turning(scene: Scene): Shown {
  const { by, time } = scene;
  const where = scene.where && { ...scene.where, hour: 'day' as const, weather: undefined };
  const own = landIn({ ...scene, where }, 'field');
  const { wide, high, low, now, isTall } = own;
  const one = by[0]!;
  const x = mix(-wide * 0.96, wide * 0.8, time);
  // Whoever already has a mount keeps it; others get a bicycle.
  const bike = one.mount ?? thingFor('bicycle')!.thing;
  const path = high * 0.42;
  // Depth between `low` and `high`, size and number of flowers, from far to near.
  const rows = [
    [0.12, 0.34, 13],
    [0.62, 0.86, 7],
    [0.98, 1.3, 5],
  ] as const;
  const flowers = rows.map(([y, size, count], r) =>
    times(count, i => {
      // Odd rows are shifted by half a step, so flowers don't line up behind one another.
      const fx = mix(-1.05, 1.05, (i + 0.5 * (r % 2)) / (count - 0.6)) * wide;
      // 0 when the rider is level with the flower, and held to 1 or -1 from 0.55 of `wide`
      // onwards. At 0.275 it is 0.5, which also leans the stem by 4.5 degrees.
      const look = Math.max(-1, Math.min(1, (x - fx) / (wide * 0.55)));
      const fy = mix(low, high, y);
      return place(
        line('M0 0V320', '#4E9A48', 17) +
          place(leaf(0.9, false), { y: 120 }) +
          place(leaf(0.8, true), { y: 170 }) +
          sunflower(112, 1, look, 'glad'),
        { x: fx, y: fy - 40 * size, scale: size, turn: 9 * look + 2 * Math.sin(now * 1.6 + i) },
      );
    }),
  );
  return {
    ...whole(
      scenery(own) +
        rect(-1700, low + (high - low) * 0.1, 3400, 1500, '#6AA84E') +
        flowers[0]! +
        fill(
          `M-1700 ${path - 20}Q0 ${path - 60} 1700 ${path - 20}V${path + 50}Q0 ${path + 20} -1700 ${path + 50}Z`,
          '#E8CC94',
        ) +
        place(mounted({ ...one, mount: bike }, {}, now * 0.9, false, { face: 'laugh', wind: 0.4, wave: now }), {
          x,
          y: path + 16,
          scale: (high * (isTall ? 0.74 : 0.86)) / 560,
        }) +
        flowers[1]! +
        flowers[2]!,
      time,
      0.04,
    ),
    isLit: true,
  };
}
