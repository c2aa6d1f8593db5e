/*
 * Draws a theft from a temple: a thief creeps in, hesitates, lifts a treasure off a pedestal and
 * runs while the walls wake up. Five progress values split the scene, and the thief's place, the
 * treasure's place, the stone faces, the falling rubble and the camera shake are computed from
 * them. The order of the constants matters: the pedestal fixes where the thief stops, the thief's
 * place fixes where the carried treasure is, and that in turn fixes the hands. The idol and the
 * stone faces are drawn around their own origin and scaled into the frame by its height over 600.
 */
import { beam, stop } from '../../../../../art/lib/svg';
import { isBeast, stepOf } from '../../deeds/animals/bodies';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { extra } from '../kit';
import { flare, framedAs, frameOf, haze, standing, tallAs } from './frame';

/** It has stood there for a thousand years; and now somebody has it under their arm. */

/** Of gold, with very large eyes: 0, 0 is its foot, and it is 200 high. */
const idol =
  fill('M-50 0L-42 -40H42L50 0Z', '#C88A1E') +
  fill('M-44 -40Q-60 -110 -30 -140H30Q60 -110 44 -40Z', '#F2B82E') +
  fill('M4 -40H44Q60 -110 30 -140H4Z', '#D0921E') +
  fill('M-44 -120Q-56 -200 0 -204Q56 -200 44 -120Q0 -100 -44 -120Z', '#FFD24A') +
  fill('M-40 -176L-64 -214L-18 -198ZM40 -176L64 -214L18 -198Z', '#F2B82E') +
  disc(-18, -156, 14, '#8A5A12') +
  disc(18, -156, 14, '#8A5A12') +
  disc(-18, -156, 6, '#8AF0C8') +
  disc(18, -156, 6, '#8AF0C8') +
  line('M-16 -128H16M-10 -128v8M0 -128v8M10 -128v8', '#8A5A12', 5) +
  line('M-30 -84Q0 -66 30 -84M-24 -62H24', '#C88A1E', 7);

/** A face in the wall that opens its eyes when one takes what is theirs. */
const guard = (light: number) =>
  rect(-90, -230, 180, 230, '#5E6A5A', 20) +
  rect(-66, -176, 50, 34, '#2E3A34', 8) +
  rect(16, -176, 50, 34, '#2E3A34', 8) +
  (light > 0
    ? rect(-60, -170, 38, 22, '#FF6A3A', 6, { opacity: light }) +
      rect(22, -170, 38, 22, '#FF6A3A', 6, { opacity: light })
    : '') +
  fill('M-12 -140L12 -140L20 -90H-20Z', '#4A5648') +
  rect(-56, -70, 112, 30, '#2E3A34', 8) +
  times(4, i => rect(-50 + i * 27, -70, 17, 15, '#8A967E', 3));

/**
 * Missing players are replaced by an explorer, and a missing object by the idol, so the scene can
 * be drawn from an empty cast.
 */
export function idolized(scene: Scene): Shown {
  const { by, what, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const one = by[0] ?? extra('an explorer with a hat');
  const ground = high * 0.3;
  // The grab ends at 0.56, before the walls wake at 0.58 and the run starts at 0.68. Code below
  // relies on this order, for instance when it takes `grabs` as finished during the run.
  const [creeps, looks, grabs, wakes, runs] = [
    from(0, 0.28),
    from(0.28, 0.46),
    from(0.46, 0.56),
    from(0.58, 0.66),
    from(0.68, 1),
  ];
  // Trembling is the default; one of these whole words in the telling, in upper or lower case,
  // switches it off. The worried face does not depend on it.
  const isNervous = !/\b(?:brave|cool|calm)\b/i.test(told);
  // This is the top of the pedestal. The slab is drawn downwards from it and the treasure stands
  // on it, so moving the point moves both.
  const [px, py] = [wide * (isTall ? 0.14 : 0.1), high * (isTall ? 0.36 : 0.42)];
  const tall = high * (one.isPerson ? (isTall ? 0.9 : 1.06) : 0.62);
  const foot = high * 0.8;
  const reach = px - tall * (one.isPerson ? 0.26 : 0.5);
  // Both halves meet at `reach`, so there is no jump when the run begins. With wide 1000 and high
  // 600 in a frame that isn't tall, a person is 636 high and `reach` is about -65: they creep
  // there from -1100 and then run back to -300.
  const x = runs > 0 ? mix(reach, -wide * 0.3, runs) : mix(-wide * 1.1, reach, creeps);
  // The tremor grows with the hesitation and dies away as the hand closes, so it is zero once
  // `grabs` is 1.
  const shake = (isNervous ? 5 : 0) * Math.sin(now * 34) * looks * (1 - grabs);
  const goes = (creeps > 0 && creeps < 1) || runs > 0;
  const arms = one.isPerson ? 0.06 : runs > 0 ? -0.3 : 0.34;
  // At grabs 0 the treasure is on the pedestal, at 1 it hangs entirely on the thief's `x`, which
  // is how it comes along on the run. For one who is no person the offset changes sign when they
  // turn to run.
  const idolAt = [mix(px, x + tall * arms, grabs), mix(py, foot - tall * 0.42, grabs)] as const;
  // People get posed hands and legs; others draw themselves, and only beasts among them get a
  // walking step. Face tests go from the latest event to the earliest, since `looks` is still
  // above 0.1 when the walls wake.
  const thief = one.isPerson
    ? standing(one, tall, {
        x: x + shake,
        y: foot - (runs > 0 ? 14 * Math.abs(Math.sin(now * 12)) : 0),
        flip: runs > 0,
        hands:
          grabs > 0.1
            ? [
                [idolAt[0] + 40, idolAt[1] - 60],
                [idolAt[0] - 40, idolAt[1] - 50],
              ]
            : looks > 0.4
              ? [[px - 50, py - 90], undefined]
              : undefined,
        pose: {
          face: wakes > 0.4 ? 'scream' : looks > 0.1 ? 'worry' : 'sly',
          gaze: looks > 0 && looks < 1 ? Math.sin(now * 7) : 0.9,
          lean: runs > 0 ? 16 : 10 * (1 - creeps),
          legs: goes
            ? [
                [34 * Math.sin(now * (runs > 0 ? 14 : 6)), 14],
                [-34 * Math.sin(now * (runs > 0 ? 14 : 6)), -40],
              ]
            : undefined,
        },
      }).drawing
    : one.draw({
        ...(goes && isBeast(one)
          ? stepOf(one, now * (runs > 0 ? 700 : 240), runs > 0, {})
          : { as: { gait: 'stand' as const } }),
        x: x + shake,
        y: foot,
        // Nobody behind them? Nobody there?
        flip: runs > 0 || (looks > 0 && looks < 1 && Math.sin(now * 6) < 0),
        scale: tallAs(one, tall),
      });
  // An object called an idol, statue or figurine gets the golden drawing above. Another object is
  // asked for at 190, close to the idol's 200, so the same scale suits both.
  const thing =
    what?.thing && !/idol|statue|figurine/.test(`${what.noun} ${what.name}`) ? propOf(what.thing, 190) : idol;
  // The lift is half a sine wave: 0 at either end of the grab and 40 at its middle. During the run
  // it takes the same bounce as a running person, so that it doesn't slide in their arms.
  const treasure = place(thing, {
    x: idolAt[0],
    y:
      idolAt[1] -
      (grabs > 0 && grabs < 1 ? 40 * Math.sin(grabs * Math.PI) : 0) -
      (runs > 0 ? 14 * Math.abs(Math.sin(now * 12)) : 0),
    scale: (high / 600) * mix(1.15, 0.9, grabs),
    turn: runs > 0 ? 8 * Math.sin(now * 12) : 0,
  });
  // The top end stays fixed while the middle sways by 30 and the tip by 12. `i` shifts the phase,
  // so that the three vines don't swing together.
  const vine = (vx: number, long: number, i: number) =>
    line(
      `M${vx} ${-high * 1.2}Q${vx + 30 * Math.sin(now + i)} ${-high + long * 0.5} ${vx + 12 * Math.sin(now + i)} ${-high + long}`,
      '#3E7A46',
      12,
    ) +
    times(5, n => disc(vx + (n % 2 ? 16 : -16), -high + (long * (n + 1)) / 6, 17, n % 2 ? '#4E9A56' : '#3E8A4A', 10));
  // Later strings cover earlier ones. That is why the treasure appears twice, under opposite
  // conditions: behind the thief before the middle of the grab, in front of them from then on. Odd
  // rows of stones move by 0.14 of the width, half of the 0.28 step, which gives the wall its
  // bond.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#1E2E2A', '#3A4A3E', '#5A6A52'], 0, -high, 0, ground),
    ) +
    times(7, row =>
      times(9, i =>
        rect(
          -wide * 1.2 + i * wide * 0.28 + (row % 2) * wide * 0.14,
          -high + row * high * 0.19,
          wide * 0.26,
          high * 0.17,
          (i * 3 + row) % 4 ? '#4A5A4A' : '#54664F',
          8,
        ),
      ),
    ) +
    [-0.66, 0.74]
      .map(gx => place(guard(wakes), { x: gx * wide, y: ground + 10, scale: (high / 600) * 1.25 }))
      .join('') +
    fill(
      `M${px - 90} ${-high * 1.2}H${px + 90}L${px + 230} ${py + 90}H${px - 230}Z`,
      beam([stop(0, '#FFF4B8', 0.5), stop(1, '#FFF4B8', 0.06)], 0, -high, 0, py),
    ) +
    rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam(['#6E7A5E', '#2E3A30'], 0, ground, 0, high)) +
    times(11, i =>
      line(`M${(i - 5) * wide * 0.2} ${ground}L${(i - 5) * wide * 0.42} ${high * 1.2}`, '#3A4638', 6, { opacity: 0.5 }),
    ) +
    place(
      fill('M-130 210L-96 20H96L130 210Z', '#8A967E') +
        fill('M20 20H96L130 210H40Z', '#66725E') +
        rect(-116, 0, 232, 34, '#A8B498', 6) +
        rect(-70, 80, 140, 14, '#5E6A56', 4),
      { x: px, y: py, scale: high / 600 },
    ) +
    (grabs < 0.5 ? treasure : '') +
    thief +
    (grabs >= 0.5 ? treasure : '') +
    vine(-wide * 0.9, high * 0.8, 0) +
    vine(-wide * 0.36, high * 0.46, 2) +
    vine(wide * 0.9, high * 0.7, 4) +
    many(wakes > 0 ? 16 : 0, 5, ({ between }) => {
      // Each stone loops from -high to high at its own speed and offset. The fall looks smooth
      // only if `between` gives the same values in the same order for each frame, so keep the
      // order of these calls.
      const own = (now * between(0.5, 1) + between(0, 1)) % 1;
      return rect(between(-1, 1) * wide, -high + own * high * 2, between(10, 26), between(10, 22), '#5E6A56', 4, {
        opacity: wakes,
      });
    });
  return framedAs(frame, drawing, {
    push: 0.1,
    at: [px * 0.5, py],
    shake: 9 * wakes,
    glow:
      shine(idolAt[0], idolAt[1] - 110, 330, '#FFD86A', 0.6) +
      (wakes > 0
        ? [-0.66, 0.74].map(gx => flare(gx * wide, ground - high * 0.3, 300, '#FF6A3A', 0.6 * wakes)).join('')
        : '') +
      haze(px, py + 150, 300, 60, '#FFF4C8', 0.2),
  });
}
