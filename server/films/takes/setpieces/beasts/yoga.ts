/*
 * Draws a figure taking a one-legged pose on a mat, with up to two people doing the same behind
 * it. The ramp rise lifts leg and arms, wobble fades as calm comes, and then the ending splits:
 * for the living a butterfly settles on the head, for the dead an arm drops off. The figure has to
 * be drawn first, since the butterfly steers by the head position it returns.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, seenAs, shown, stars } from '../kit';

/**
 * Only the wings are squeezed sideways, to between 0.35 and 1 of their width; the body and feelers
 * lie outside that group and keep their shape.
 */
const butterfly = (clock: number, x: number, y: number) => {
  const flap = 0.35 + 0.65 * Math.abs(Math.sin(clock * 8));
  return place(
    `<g transform="scale(${flap.toFixed(2)} 1)">${fill('M0 0C-20 -60 -84 -54 -66 -8C-84 30 -30 46 0 6C30 46 84 30 66 -8C84 -54 20 -60 0 0Z', '#F08A3E')}${disc(-40, -16, 12, '#FFE0A0')}${disc(40, -16, 12, '#FFE0A0')}</g>` +
      line('M0 -16V20M0 -16L-14 -40M0 -16L14 -40', '#3A2A34', 6),
    { x, y, scale: 0.9 },
  );
};

/** On one leg on a mat, hands above the head: it wobbles, and then it holds; of the dead, something comes off. */
export function yoga(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const isDead = /zombie|skeleton|mummy/.test(`${one.noun} ${one.told}`);
  const rise = from(0.06, 0.3);
  // The big swing grows with the pose and is gone by 0.6, leaving a sway of 1.2 so that the held
  // pose doesn't freeze.
  const wobble = 8 * rise * (1 - from(0.44, 0.6)) * Math.sin(clock * 5) + 1.2 * Math.sin(clock * 1.5);
  const calm = from(0.52, 0.62);
  // Two steps for the dead: off switches the arm at 0.56, and drop lets it fall from 0.58 to 0.68.
  // In between, the loose arm still hangs at the shoulder.
  const off = isDead ? from(0.56, 0.6) : 0;
  const drop = isDead ? Math.min(1, Math.max(0, (time - 0.58) / 0.1)) : 0;
  const size = one.isPerson ? 1.24 : seenAs(one, 420, 620);
  // As soon as off is above zero the first arm takes a different pose, at the same moment as the
  // loose one appears; change one condition without the other and there are two arms or none. The
  // face then goes from surprise while it falls to guilty, and shuts its eyes after 0.82.
  const seen = one.act({
    y: 20,
    scale: size,
    turn: wobble * 0.5,
    isAloft: true,
    pose: {
      legs: [
        [mix(7, 66, rise), mix(3, -58, rise)],
        [-2, 1],
      ],
      arms: [
        off ? [150, 186, 0.5, 0.02] : [mix(14, 158, rise), mix(6, 196, rise)],
        [mix(-14, -158, rise), mix(-6, -196, rise)],
      ],
      lean: wobble * 0.6,
      face:
        isDead && drop > 0
          ? drop < 1
            ? 'surprise'
            : time > 0.82
              ? 'shut'
              : 'guilty'
          : calm > 0.4
            ? 'shut'
            : rise > 0.4
              ? 'worry'
              : 'calm',
      eyes: drop > 0 ? [0.8, 0.9] : undefined,
      gaze: drop > 0 ? 0.8 : 0.3,
    },
  });
  const mat = (x: number, y: number, wide: number, tone: string) =>
    fill(`M${x - wide} ${y + 26}L${x - wide * 0.84} ${y - 26}H${x + wide * 0.84}L${x + wide} ${y + 26}Z`, tone) +
    fill(`M${x - wide} ${y + 26}H${x + wide}V${y + 38}H${x - wide}Z`, shade(tone, 0.25));
  const skin = one.look?.skin ?? '#8FA87A';
  const coat = one.look?.coat ?? '#4A4A3A';
  // Sideways it moves evenly, downwards by the square, as a falling thing does: at drop 0.5 it is
  // at x 151 but has come down only a quarter of the way, to -515.5.
  const fall: Point = [mix(76, 226, drop), mix(-690, 8, drop ** 2)];
  // It is drawn hanging from its own origin, so the turn of 170 points the hand upwards at first
  // and 84 lays it on its side. After 0.74 it twitches.
  const arm =
    isDead && off
      ? place(
          line('M0 -76V6', coat, 34) +
            line('M0 0V56', skin, 24) +
            disc(0, 68, 19, skin, 23) +
            line('M-10 84V96M0 86V100M10 84V96', skin, 8),
          {
            x: fall[0],
            y: fall[1] - 22,
            turn: mix(170, 84, drop) + (time > 0.74 ? 5 * Math.sin(clock * 14) : 0),
            scale: 1.25,
          },
        )
      : '';
  // They follow the same rise but have no wobble, and stand on either side, the first on the
  // right.
  const others = to
    .filter(each => each.isPerson)
    .slice(0, 2)
    .map((each, i) =>
      each.draw({
        x: (i ? -1 : 1) * (isTall ? 300 : 420),
        y: -70,
        scale: 0.84,
        flip: !i,
        pose: {
          legs: [
            [66 * rise, -58 * rise],
            [-2, 1],
          ],
          arms: [
            [158 * rise, 196 * rise],
            [-158 * rise, -196 * rise],
          ],
          lean: 4 * Math.sin(clock * 2 + i),
          face: 'shut',
        },
      }),
    );
  const fly = from(0.5, 0.78);
  const crown = seen.head[1] - 250;
  const pot = (x: number) =>
    disc(x, -20, 46, '#00000030', 10) +
    times(7, i =>
      line(
        `M${x} -90Q${x + (i - 3) * 22} -190 ${x + (i - 3) * 46} ${-200 + Math.abs(i - 3) * 26 + 5 * Math.sin(clock + i)}`,
        i % 2 ? '#4E9A5E' : '#3A7E4E',
        19,
      ),
    ) +
    fill(`M${x - 46} -96H${x + 46}L${x + 32} -18H${x - 32}Z`, '#C86A4A');
  // The butterfly's sideways weaving is multiplied by 1 - fly, so it dies out on arrival; from
  // then on it follows the head through the last small sway. The stars wait until the arm has
  // landed, at the same x of 226.
  return shown(
    scene,
    pot(isTall ? -270 : -420) +
      others.join('') +
      mat(0, 20, isTall ? 270 : 330, '#7A5AB8') +
      disc(0, 20, 110, '#00000040', 15) +
      seen.drawing +
      arm +
      (isDead
        ? ''
        : butterfly(
            clock,
            mix(440, seen.head[0] + 4, fly) + 60 * Math.sin(fly * 7) * (1 - fly),
            mix(-900, crown + 160, fly),
          )) +
      (isDead && drop >= 1 ? stars(clock, 226, -60, 0.7) : ''),
    { left: isTall ? -320 : -460, right: isTall ? 330 : 470, top: -900, low: 80 },
  );
}
