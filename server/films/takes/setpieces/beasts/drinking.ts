/*
 * Draws an animal that bends down to the water, laps, and then lifts its dripping head to look at
 * the viewer. One ramp lowers and raises the whole body, and a second one, which starts as the
 * head comes up, changes the gaze and brings the drops. The water is painted over the body, and
 * that is what makes it look bent down to the surface.
 */
import { disc, fill, line, mix, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';
import { sat } from './sitter';

const WATER = '#5AB0D8';

/** Down to the water, and rings go out from there; then it looks up, straight at whoever watches. */
export function drinking(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const down = from(0.06, 0.2) * (1 - from(0.58, 0.66));
  const up = from(0.6, 0.68);
  // Lapping needs the head almost fully down; otherwise it is 0, and the bobbing and the tongue
  // stop with it.
  const laps = down > 0.9 ? Math.abs(Math.sin(clock * 7)) : 0;
  const high = isTall ? 640 : 580;
  // A larger y is lower, so the body sinks from -70 to 176 and the lower part goes under the
  // painted water.
  const y = mix(-70, 176, down) + 14 * laps;
  const body =
    sat(one, {
      y,
      high,
      clock,
      face: up > 0.3 ? (time > 0.86 ? 'smirk' : 'calm') : down > 0.9 ? (laps > 0.5 ? 'tongue' : 'glad') : 'calm',
      eyes: up > 0.3 ? [0, 0] : [0.2, 0.9],
      nod: 12 * down,
    }) ?? one.draw({ y, scale: Math.min(high / one.tall, 520 / one.wide) });
  const rings = times(4, i => {
    // Four rings a quarter of a round apart. Each fades to nothing as it reaches full width, so
    // its restart in the middle doesn't show.
    const own = (clock * 0.55 + i / 4) % 1;
    const part = down > 0.5 ? 1 : 0.4;
    return `<ellipse cx="20" cy="10" rx="${(90 + 330 * own).toFixed(1)}" ry="${(16 + 58 * own).toFixed(1)}" fill="none" stroke="#FFFFFF" stroke-width="7" opacity="${(0.7 * part * (1 - own)).toFixed(2)}"/>`;
  });
  const drops =
    up > 0.05
      ? times(5, i => {
          const own = (clock * 1.3 + i / 5) % 1;
          return disc(20 + i * 16, y - high * 0.47 + 260 * own, 9, '#BFE8FA', 13, { opacity: 1 - own });
        })
      : '';
  const shore =
    fill('M-1800 -16Q-900 -70 0 -26Q900 -70 1800 -16V1200H-1800Z', WATER) +
    times(12, i =>
      line(`M${-760 + i * 130 + 20 * Math.sin(clock + i)} ${60 + (i % 4) * 54}h${70 + (i % 3) * 30}`, '#A8DCF0', 8, {
        opacity: 0.7,
      }),
    ) +
    [-1, 1]
      .map(side =>
        times(5, i =>
          line(
            `M${side * (isTall ? 250 : 400) + i * 22} 30Q${side * (isTall ? 250 : 400) + i * 26 + 8 * Math.sin(clock + i)} -110 ${side * (isTall ? 250 : 400) + i * 30 + 14 * Math.sin(clock + i)} ${-190 - (i % 3) * 50}`,
            '#4E8A4A',
            13,
          ),
        ),
      )
      .join('');
  // Two companions at most, one on each side. Those whom sat() can't draw are left out without a
  // replacement.
  const friends = to
    .slice(0, 2)
    .map(
      (each, i) =>
        sat(each, { x: (i ? -1 : 1) * (isTall ? 230 : 340), y: 0, high: 300, clock: clock + i, face: 'glad' }) ?? '',
    )
    .join('');
  return shown(
    scene,
    friends + body + shore + rings + drops,
    { left: isTall ? -310 : -460, right: isTall ? 310 : 460, top: -760, low: 130 },
    { hasGround: true },
  );
}
