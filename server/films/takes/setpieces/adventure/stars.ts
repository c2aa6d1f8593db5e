/*
 * Flies a ship, seen from behind, from a still starfield into a tunnel of light. Two ramps carry
 * it all: fast stretches the stars and feeds the engines, and gone, which starts just before fast
 * is done, shrinks the ship and lets the tunnel appear. A short flash covers the change between
 * the two. Stars, rings and glow share the centre cy, so they seem to come out of one point.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { type Frame, flare, framedAs, frameOf } from './frame';

/** Ships between the stars, from behind: one flies with them. */

/** Its engines are towards us; it is 400 wide. */
export const cruiser = (now: number, burn: number, tone = '#8A96B8') =>
  fill('M-200 30L-70 -40L-40 -120H40L70 -40L200 30L190 62L70 44L50 78H-50L-70 44L-190 62Z', tone) +
  fill('M-40 -120H40L54 -74H-54ZM0 -120H40L70 -40L200 30L190 62L70 44L50 78H0Z', '#5A668E') +
  fill('M-200 30L-196 -64L-182 -64L-176 44ZM200 30L196 -64L182 -64L176 44Z', '#D8484E') +
  rect(-30, -108, 60, 26, '#9AE0FF', 8) +
  [-104, 0, 104]
    .map(
      x =>
        disc(x, 36, 36, '#2A3050', 30) +
        disc(x, 36, 27 + 3 * Math.sin(now * 40 + x), '#6AD8FF', 22) +
        disc(x, 36, 14 + 8 * burn, '#FFFFFF', 11 + 6 * burn),
    )
    .join('');

/** From points to lines, and through them. */
function streaks({ wide, high, now }: Frame, fast: number, cy: number) {
  const reach = Math.hypot(wide, high) * 1.2;
  // Each star keeps its angle and starting phase through the fixed seed 9; only now moves it
  // outward. The remainder by 1 sends it back to the middle when it has run its way.
  return many(150, 9, ({ between }, i) => {
    const a = between(0, 6.283);
    const own = (between(0, 1) + now * mix(0.04, 1.1, fast)) % 1;
    const r = reach * own ** 1.7 + 26;
    // A point of 3 at rest. At full speed a star halfway out, own 0.5, is 0.7 * 0.75 = 0.525 of
    // reach long.
    const long = mix(3, reach * 0.7 * (0.25 + own), fast);
    const [c, s] = [Math.cos(a), Math.sin(a)];
    return line(
      `M${(c * r).toFixed(0)} ${(cy + s * r).toFixed(0)}L${(c * (r + long)).toFixed(0)} ${(cy + s * (r + long)).toFixed(0)}`,
      ['#FFFFFF', '#A8D8FF', '#D8C8FF'][i % 3]!,
      mix(3, 9, own),
      { opacity: 0.35 + 0.6 * own },
    );
  });
}

/** It waits, the stars grow long, and it is gone. */
export function hyperspace(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, time } = frame;
  const cy = -high * 0.08;
  const [fast, gone] = [from(0.26, 0.62), from(0.6, 0.72)];
  // Divides by 400 because that is the cruiser's own width. With wide 1000 in a broad frame it
  // starts at 1.75, grows to 1.925, and ends at about 1.25 when gone is 1.
  const size = ((wide * (isTall ? 1.25 : 0.7)) / 400) * (1 + 0.1 * from(0, 0.5)) * (1 - 0.35 * gone);
  const y = mix(high * 0.34, cy + high * 0.2, gone);
  const flash = Math.max(0, 1 - Math.abs(time - 0.63) / 0.05);
  // Nine rings, a ninth of a cycle apart, so one follows another without a gap. They are in the
  // drawing from the start, but gone keeps their opacity at 0 until 0.6.
  const tunnel = times(9, i => {
    const own = (i / 9 + now * 1.3) % 1;
    const r = Math.hypot(wide, high) * own ** 1.8;
    return `<ellipse cx="0" cy="${cy.toFixed(0)}" rx="${r.toFixed(0)}" ry="${(r * 0.94).toFixed(0)}" fill="none" stroke="${i % 2 ? '#4A8AFF' : '#9A6AFF'}" stroke-width="${(10 + 70 * own).toFixed(0)}" opacity="${(gone * 0.34 * (1 - own * 0.5)).toFixed(2)}"/>`;
  });
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#070618', '#161640', '#0A0A24'], 0, -high, 0, high)) +
    shine(-wide * 0.5, -high * 0.5, 600, '#5A2E9A', 0.4 * (1 - fast)) +
    shine(0, cy, wide * 1.1, '#3A6AF0', 0.2 + 0.6 * fast) +
    tunnel +
    streaks(frame, fast, cy) +
    shine(0, cy, 260 + 260 * fast, '#FFFFFF', 0.9 * fast) +
    place(cruiser(now, fast), {
      x: 16 * Math.sin(now * 1.3),
      y: y + 10 * Math.sin(now * 1.9),
      scale: size,
      turn: 3 * Math.sin(now * 1.1),
    });
  // The flares sit at -104, 0 and 104 across and 36 down, where cruiser paints its engines; move
  // them there and here together.
  return framedAs(frame, drawing, {
    push: 0.12,
    shake: 2 + 7 * fast * (1 - gone * 0.5),
    glow:
      [-104, 0, 104].map(x => flare(x * size, y + 36 * size, 120 * size, '#6AD8FF', 0.5 + 0.4 * fast)).join('') +
      (flash > 0 ? rect(-2000, -2000, 4000, 4000, '#FFFFFF', 0, { opacity: flash }) : ''),
  });
}
