/*
 * Draws a talking mirror and the person who asked it something. The face wakes, then speaks, then
 * the listener reacts, each on its own ramp and with pauses between them. Words in the told text
 * decide whether the mirror laughs and how badly the answer is taken. The mirror is built around
 * its own foot at 0,0 and moved into place at the end.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';

/** A mirror that has something to say. */

export function mirrormirror(scene: Scene): Shown {
  const { by, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const laughs = /\b(?:laugh\w*|giggl\w*|grin\w*|jokes?)\b/i.test(told);
  const [wakes, says, minds] = [from(0.16, 0.34), from(0.36, 0.46), from(0.56, 0.66)];
  const x = isUp ? 150 : 210;
  const size = 600 / one.tall;
  const glow = '#9AF0C8';
  // The absolute sine opens the mouth twice per wave and keeps the value between 0 and 1. It stays
  // at 0 until speech has begun, and laughing nearly doubles the pace.
  const speak = says > 0.2 ? Math.abs(Math.sin(clock * (laughs ? 15 : 8))) : 0;
  const nod = laughs ? 7 * Math.sin(clock * 15) * says : 0;
  // While speaking, only the lower lip moves: its middle control point goes from 22 when shut to
  // 82 when wide open. Laughing pulls the upper lip up as well, and the brows lift by 10. Before
  // that a single curved line is the mouth.
  const face = place(
    fill('M-116 -150C-120 -240 120 -240 116 -150C120 -20 70 90 0 96C-70 90 -120 -20 -116 -150Z', glow, {
      opacity: 0.75,
    }) +
      fill('M-74 -118Q-48 -146 -20 -114Q-48 -96 -74 -118ZM74 -118Q48 -146 20 -114Q48 -96 74 -118Z', '#12343A') +
      disc(-44 - 8, -118, 7, '#F4FFF0') +
      disc(44 - 8, -118, 7, '#F4FFF0') +
      line(`M-84 ${-150 - 10 * says}Q-50 -176 -18 ${-146}M84 ${-150 - 10 * says}Q50 -176 18 -146`, '#12343A', 10) +
      line('M0 -100l-12 56h18', '#3E9A86', 7) +
      (says > 0.2
        ? fill(
            `M-56 -4Q0 ${laughs ? -14 : 2} 56 -4Q${40} ${20 + 56 * speak} 0 ${22 + 60 * speak}Q-40 ${20 + 56 * speak} -56 -4Z`,
            '#12343A',
          )
        : line('M-40 6q40 14 80 0', '#12343A', 8)),
    { y: -420 + nod, scale: 0.5 + 0.5 * wakes },
  );
  // The face sits between the dark glass and the pale streak of reflection, so it seems to be
  // inside the mirror. It fades in with the same ramp that doubles its size.
  const mirror =
    fill('M-210 30C-260 -200 -250 -640 0 -760C250 -640 260 -200 210 30Z', '#D89A2E') +
    fill('M-176 10C-220 -200 -206 -600 0 -706C206 -600 220 -200 176 10Z', beam(['#2E5A7A', '#12283E'], 0, -700, 0, 0)) +
    `<g opacity="${wakes.toFixed(2)}">${times(5, i => disc(60 * Math.sin(clock + i * 1.3), -380 + 50 * Math.cos(clock * 0.8 + i * 2), 190 - i * 18, '#3EB89A', undefined, { opacity: 0.12 }))}${face}</g>` +
    fill('M-120 -560L-40 -640L-150 -240Z', '#FFFFFF', { opacity: 0.16 }) +
    times(13, i => {
      // Angles run from about 184 degrees down to -4, which sets the thirteen gems from the left
      // foot over the top to the right. The sideways squeeze grows towards the top, where the
      // frame narrows.
      const a = Math.PI * (1.02 - i * 0.087);
      return disc(
        222 * Math.cos(a) * (1 - 0.1 * Math.sin(a)),
        -180 - 520 * Math.sin(a) * 0.98,
        19,
        i % 3 ? '#FFD86A' : '#E8404E',
      );
    }) +
    rect(-240, 10, 480, 50, '#B87A22', 14);
  // The reaction is tested first, as it comes last and must replace the surprise. Being laughed at
  // or passed over makes the listener furious, anything else shocked; either way the figure backs
  // off by 24 and leans away.
  const person = one.draw({
    x: x - (isUp ? 370 : 480) - 24 * minds,
    y: 60,
    scale: size,
    pose: {
      gaze: 0.95,
      face:
        minds > 0.3
          ? laughs
            ? 'furious'
            : /\bsnow white\b|not (?:you|her)/i.test(told)
              ? 'furious'
              : 'shocked'
          : says > 0.3
            ? 'surprise'
            : 'proud',
      lean: -9 * minds,
      nod: -4,
      arms:
        minds > 0.3
          ? [
              [mix(20, 70, minds), mix(10, 150, minds)],
              [-50, 40],
            ]
          : [
              [46, -38],
              [-46, 38],
            ],
      wind: 0.1,
    },
  });
  // The light uses the mirror's own x and flickers a little with the mouth.
  return shown(
    scene,
    place(mirror, { x, y: 0 }) + person,
    isUp ? { left: -370, right: 400, top: -790, low: 100 } : { left: -520, right: 560, top: -800, low: 90 },
    {
      glow: shine(x, -400, 420, glow, 0.5 * wakes + 0.1 * speak),
    },
  );
}
