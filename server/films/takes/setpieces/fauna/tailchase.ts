/*
 * Draws an animal that chases its own tail, then sits dizzy under circling stars. A single angle,
 * grown from the clock, drives the place, width, hop and depth of the runner, which keeps them in
 * step. The ramp `sits` picks which of the two pictures goes into the shown scene; they are never
 * mixed.
 */
import { stepOf } from '../../deeds/animals/bodies';
import { disc, many, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, isUpright, shown, stars } from '../kit';

/** Round and round, nearly, nearly; and then all the world goes round instead. */
export function tailchase(scene: Scene): Shown {
  const { by, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const size = Math.min(640 / one.wide, 430 / one.tall);
  const sits = from(0.66, 0.72);
  // Seen from its side it is long, and from before it is short.
  const a = clock * 7.5 + 1.3 * clock * clock * 0.5;
  // The angle gathers speed: a clock of 2 gives 15 + 2.6 = 17.6 radians, where a steady 7.5 would
  // give 15.
  const [across, deep] = [Math.cos(a), Math.sin(a)];
  const y = 10 + 46 * deep;
  // At one and a half times the angle, and folded by the abs, this makes three hops to a full
  // round.
  const hop = 36 * Math.abs(Math.sin(a * 1.5));
  // The width stays at 0.34 or more, or the animal would vanish when seen end-on, and its sign
  // mirrors the drawing for the way back. The `|| 1` is there because Math.sign(0) would flatten
  // it to nothing.
  const long = Math.sign(across || 1) * Math.max(0.34, Math.abs(across));
  const turning = `<g transform="translate(${(46 * across).toFixed(1)} ${(y - hop).toFixed(1)}) scale(${long.toFixed(3)} 1)">${one.draw({ ...stepOf(one, clock * 700, true), scale: size * (1 + 0.08 * deep), isAloft: true, y: 0, turn: -7 })}</g>`;
  const ring = times(3, i => {
    const own = (clock * 1.6 + i / 3) % 1;
    return `<path d="M${-300 - 20 * i} 20A${300 + 20 * i} 84 0 0 0 ${300 + 20 * i} 20" fill="none" stroke="#FFFFFF" stroke-width="11" stroke-linecap="round" stroke-dasharray="150 ${260 + 60 * i}" stroke-dashoffset="${(-own * 800).toFixed(0)}" opacity="0.7"/>`;
  });
  // The puffs are spread over the loop, and each has faded out by the time it starts again, so its
  // jump back isn't seen.
  const dust = many(22, 5, ({ between }, i) => {
    const own = (clock * 1.1 + i / 22) % 1;
    const at = between(0, 6.28);
    return disc(
      Math.cos(at) * (200 + 190 * own),
      30 + Math.sin(at) * 70 - 90 * own,
      12 + 26 * own,
      i % 3 ? '#E8DCC4' : '#8CC45A',
      undefined,
      { opacity: 0.6 * (1 - own) },
    );
  });
  const high = 600;
  const sway = 9 * Math.sin(clock * 3.4);
  const dizzy =
    sits > 0
      ? (sat(one, {
          x: 12 * Math.sin(clock * 3.4),
          y: 40,
          high: high * (0.8 + 0.2 * sits),
          clock,
          face: time < 0.86 ? 'puzzled' : 'tongue',
          eyes: [Math.cos(clock * 9), Math.sin(clock * 9)],
          nod: sway,
          lean: sway * 0.6,
        }) ?? one.draw({ y: 30, scale: size, turn: sway })) +
        stars(clock * 1.4, 10, 40 - high * 0.94, 1.5) +
        times(
          2,
          i =>
            `<ellipse cx="10" cy="${40 - high * 0.94}" rx="${110 + i * 26}" ry="${32 + i * 8}" fill="none" stroke="#FFE27A" stroke-width="6" stroke-dasharray="40 60" stroke-dashoffset="${(-clock * 260).toFixed(0)}"/>`,
        )
      : '';
  return shown(
    scene,
    disc(0, 40, 330, '#00000030', 60) + (sits > 0.1 ? dizzy : ring + dust + turning),
    isTall ? { left: -370, right: 370, top: -640, low: 130 } : { left: -600, right: 600, top: -640, low: 130 },
  );
}
