/*
 * Draws a figure that sways, falls on its side, lies dazed and gets up again while up to two
 * others watch and laugh. Progress through the take drives a few ramps (sway, falls, lies, up),
 * and body, shadow, snow, stars and friends all read from them, so they stay in step. The factor
 * falls * (1 - up) recurs throughout, so one rise undoes tilt, shift, lift and shadow together.
 */
import { disc, mix, place, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { answering, clockOf, isUpright, puffs, shown, stars } from '../kit';
import { facedOf, sat } from './sitter';

/** It sways, it tips, it lies there; and then it looks whether anybody has seen that. */
export function toppling(scene: Scene): Shown {
  const { by, to, from, time, where } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const isSnowy = /snow|ice|winter/.test(`${where?.place ?? ''} ${where?.weather ?? ''}`);
  const sway = from(0.08, 0.34) * (1 - from(0.34, 0.38));
  // Squared, so the fall gathers speed: halfway through its window, at time 0.405, it is only
  // 0.25, a tilt of 24 of the 96 degrees.
  const falls = Math.min(1, Math.max(0, (time - 0.36) / 0.09)) ** 2;
  const lies = from(0.45, 0.48);
  const up = from(0.74, 0.84);
  const high = isTall ? 560 : 500;
  const turn = 14 * sway * Math.sin(clock * 6) + 96 * falls * (1 - up);
  // One hop on landing: the sine's argument runs from 0 to 3.15, about pi, between 0.45 and 0.54,
  // so the hop ends near zero and the cut-off doesn't jump.
  const bounce = lies > 0 && time < 0.54 ? -34 * Math.abs(Math.sin((time - 0.45) * 35)) : 0;
  const foot = isTall ? -230 : -250;
  // Later stages are tested first, because lies stays above zero after it has got up.
  const face = up > 0.6 ? 'guilty' : lies > 0 ? (time > 0.6 ? 'puzzled' : 'shocked') : sway > 0.4 ? 'worry' : 'glad';
  const body =
    sat(one, {
      high,
      clock,
      face,
      eyes: up > 0.6 ? [Math.sin(clock * 4), 0] : undefined,
      paws:
        sway > 0.3 || (falls > 0 && up < 0.3)
          ? [
              [-130, -high * 0.5 + 60 * Math.sin(clock * 13)],
              [130, -high * 0.5 - 60 * Math.sin(clock * 13)],
            ]
          : undefined,
    }) ??
    one.draw({
      scale: Math.min(high / one.tall, 560 / one.wide),
      isAloft: true,
      pose: {
        face,
        arms:
          falls > 0
            ? [
                [120, 140],
                [-120, -140],
              ]
            : undefined,
      },
    });
  const x = mix(-20, foot, falls * (1 - up));
  const friends = to
    .slice(0, 2)
    .map((each, i) =>
      facedOf(each) && !each.isPerson
        ? (sat(each, {
            x: (isTall ? 230 : 360) + i * 150,
            y: -50,
            high: 330,
            flip: true,
            clock: clock + i,
            face: lies > 0 ? 'laugh' : 'calm',
          }) ?? '')
        : each.draw({
            x: (isTall ? 250 : 390) + i * 140,
            y: -50,
            flip: true,
            pose: answering('laugh', clock, lies, i),
          }),
    )
    .join('');
  // Each piece goes up and comes down within 0.16 of the take, spreading as it goes, and has faded
  // to 0.4 when it is dropped.
  const flakes =
    lies > 0 && time < 0.62
      ? times(12, i => {
          const own = Math.min(1, (time - 0.45) / 0.16);
          return disc(
            foot + 210 + (i - 6) * 46 * own,
            20 - 210 * Math.sin(own * Math.PI) * (0.4 + ((i * 5) % 7) / 8),
            15 - (i % 3) * 4,
            isSnowy ? '#FFFFFF' : '#E4D4B8',
            undefined,
            { opacity: 1 - own * 0.6 },
          );
        })
      : '';
  return shown(
    scene,
    friends +
      disc(mix(-20, foot + 260, falls * (1 - up)), 34, mix(130, 270, falls * (1 - up)), '#00000030', 20) +
      place(body, { x, y: 30 + bounce - 110 * falls * (1 - up), turn }) +
      flakes +
      (lies > 0.3 && up < 0.4
        ? stars(clock, foot + 330, -190, 1.1) + puffs(clock, foot + 260, 20, 1 - from(0.5, 0.62), { far: 120 })
        : ''),
    { left: isTall ? -310 : -440, right: isTall ? 320 : 460, top: -690, low: 90 },
  );
}
