import { shade } from '../../../../../assets/src/lib/colour';
import { snores } from '../../abed';
import { bundle } from '../../deeds/people/babies';
import { fill, line, type Point, place, rect } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, seenAs } from '../kit';
import { near } from './furnishings';

const SEAT = -176;

/** On their back, and on their chest whoever is smaller, up and down with each breath. */
export function napping(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const [small] = to;
  const breath = 7 * Math.sin(clock * 1.7);
  const k = one.high;
  const wide = 330;
  const outside = /hammock|beach|grass|meadow|deck ?chair/i.test(told);
  const stirs = from(0.55, 0.7) * (1 - from(0.84, 0.94));
  const lies = one.act({
    x: 190 * k,
    y: SEAT - 34,
    turn: -86,
    isAloft: true,
    pose: {
      isAloft: true,
      face: 'asleep',
      nod: 4 + 2 * Math.sin(clock * 1.7),
      legs: [
        [12, 4],
        [-4, -2],
      ],
      arms: [
        [6, 14],
        [34, small ? 106 : 150],
      ],
    },
  });
  const isBaby = small?.isPerson && /\b(?:baby|newborn|infant)\b/i.test(small.told);
  const chest: Point = [66 * k, SEAT - 96 * k - breath];
  const on = !small
    ? ''
    : isBaby
      ? place(bundle(small, clock, false), {
          x: chest[0],
          y: chest[1] - 22,
          scale: 1.05,
          flip: true,
          turn: 6 + 3 * stirs * Math.sin(clock * 6),
        })
      : small.isPerson
        ? small.draw({
            x: chest[0] + 150 * small.high,
            y: chest[1] - 26,
            scale: 0.9,
            flip: true,
            turn: -84,
            isAloft: true,
            pose: { isAloft: true, face: 'asleep' },
          })
        : small.draw({
            x: chest[0],
            y: chest[1] + 24,
            scale: seenAs(small, 130, 240),
            isAloft: true,
            as: { gait: 'sleep' },
          });
  const [behind, body, before] = lies.layers!();
  const tone = '#4E7A78';
  const bed = outside
    ? line(`M-420 -420Q0 ${SEAT + 120} 420 -420`, '#E8D2A0', 22)
    : rect(-wide - 80, -400, 2 * wide + 160, 300, tone, 46) +
      rect(-wide - 60, SEAT + 4, 2 * wide + 120, 120, shade(tone, -0.07), 26) +
      rect(-wide - 104, -300, 96, 330, shade(tone, 0.13), 38) +
      rect(wide + 8, -300, 96, 330, shade(tone, 0.13), 38) +
      rect(-wide - 30, SEAT - 46, 150, 70, '#F0C060', 28);
  const cover = fill(
    `M${70 * k} ${SEAT - 92 * k - breath * 0.4}Q${190 * k} ${SEAT - 110 * k} ${wide} ${SEAT - 50}L${wide + 4} ${SEAT + 56}Q${150 * k} ${SEAT + 84} ${50 * k} ${SEAT + 50}Z`,
    '#E0A050',
  );
  return near(
    scene,
    bed +
      behind! +
      body! +
      on +
      before! +
      (outside
        ? ''
        : cover +
          line(
            `M${110 * k} ${SEAT - 90 * k}Q${140 * k} ${SEAT} ${104 * k} ${SEAT + 60}M${210 * k} ${SEAT - 84 * k}Q${236 * k} ${SEAT} ${200 * k} ${SEAT + 64}`,
            shade('#E0A050', 0.14),
            7,
          )) +
      place(snores(clock, 0, 0), { x: lies.head[0] + 10, y: lies.head[1] - 70, scale: 0.55 }) +
      (small ? place(snores(clock + 0.8, 0, 0), { x: chest[0] + 30, y: chest[1] - 90, scale: 0.34 }) : ''),
    { left: isUpright(scene) ? -170 : -330, right: isUpright(scene) ? 330 : 400, top: -500, low: 30 },
  );
}
