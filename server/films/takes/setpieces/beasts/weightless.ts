/*
 * Composes a whole picture around 0, 0: sky, stars, a turning globe, drifting friends and a
 * helmeted figure on a hose. Nearly all motion comes from sines of one clock with different rates,
 * so the parts don't move in step, while time picks the face and the slow zoom. The figure's size
 * sets the helmet's measures too, and hose, body and helmet are placed as one group so that they
 * tilt and bob together.
 */
import { sky } from '../../../kit';
import { disc, fill, line, many, place, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { clockOf } from '../kit';
import { sat } from './sitter';

/** In a round helmet among the stars, turning slowly, with the Earth below and something to catch. */
export function weightless(scene: Scene): Shown {
  const { by, to, time } = scene;
  const clock = clockOf(scene);
  const { wide, high, isTall } = canvasOf(scene);
  const one = by[0]!;
  const size = Math.min(isTall ? 620 : 560, high * 1.2);
  const turn = -14 + 16 * Math.sin(clock * 0.7);
  const y = 30 * Math.sin(clock * 1.1);
  // Shifted down by half its size, so that the middle of the figure lies near 0, 0 and the later
  // turn spins it about its waist and not its feet. If sat gives nothing, the plain drawing is
  // scaled by its longer side to the same size.
  const body =
    sat(one, {
      y: size * 0.5,
      high: size,
      clock,
      face: time > 0.66 ? 'laugh' : time > 0.36 ? 'surprise' : 'calm',
      eyes: [0.6, -0.5],
      nod: 5 * Math.sin(clock),
      paws: [
        [-size * 0.36, -size * 0.06 + 20 * Math.sin(clock * 1.7)],
        [size * 0.38, -size * 0.12 + 20 * Math.sin(clock * 1.3)],
      ],
    }) ?? one.draw({ y: one.tall * 0.5, scale: size / Math.max(one.tall, one.wide), isAloft: true });
  // Helmet and collar are worked out from size, not from the drawn head: at size 560 the glass has
  // radius 168 and its middle 131.6 above the origin. Changing where the body sits means moving
  // these too.
  const r = size * 0.3;
  const helmet =
    disc(6, -size * 0.235, r, '#CFEAFF', r, { opacity: 0.2 }) +
    `<circle cx="6" cy="${(-size * 0.235).toFixed(1)}" r="${r.toFixed(1)}" fill="none" stroke="#F0F8FF" stroke-width="11" opacity="0.9"/>` +
    line(
      `M${-r * 0.62} ${-size * 0.235 - r * 0.36}Q${-r * 0.4} ${-size * 0.235 - r * 0.72} ${-r * 0.02} ${-size * 0.235 - r * 0.8}`,
      '#FFFFFF',
      15,
    ) +
    fill(
      `M${-r * 0.7} ${size * 0.03}Q6 ${size * 0.09} ${r * 0.74} ${size * 0.03}L${r * 0.66} ${size * 0.075}Q6 ${size * 0.135} ${-r * 0.62} ${size * 0.075}Z`,
      '#E8503A',
    );
  // It ends at 1.2 times the half width, past the left edge, so its loose end stays out of the
  // picture.
  const hose = line(
    `M${-size * 0.1} ${size * 0.2}C${-size * 0.6} ${size * 0.5} ${-wide * 0.5} ${-high * 0.1} ${-wide * 1.2} ${high * 0.1 + 30 * Math.sin(clock)}`,
    '#E8EEF6',
    13,
  );
  // The middle lies 480 below the bottom edge and the radius is 700, so only the top 220 of the
  // globe shows. The clouds drift by clock * 14 on top of the globe's own turning.
  const earth = place(
    shine(0, 0, 980, '#6AB8FF', 0.5) +
      disc(0, 0, 700, '#2E7EC8') +
      fill('M-420 -330Q-260 -520 -60 -480Q60 -420 -40 -330Q-160 -300 -130 -190Q-250 -130 -330 -210Z', '#5AB070') +
      fill('M160 -560Q340 -520 470 -360Q400 -280 280 -340Q220 -260 150 -330Q80 -420 160 -560Z', '#5AB070') +
      times(5, i =>
        line(`M${-380 + i * 150 + clock * 14} ${-420 + (i % 3) * 80}q70 -26 150 0`, '#FFFFFF', 26, { opacity: 0.7 }),
      ),
    { x: wide * 0.2, y: high + 480, turn: clock * 2 },
  );
  const friends = to.slice(0, 2).map((each, i) =>
    place(each.draw({ y: each.tall * 0.4, scale: Math.min(1, 230 / Math.max(each.tall, each.wide)), isAloft: true }), {
      x: (i ? -1 : 1) * wide * 0.6,
      y: -high * 0.42 + 26 * Math.sin(clock * 1.2 + i),
      turn: 30 * Math.sin(clock * 0.6 + i),
    }),
  );
  const floating = many(5, 4, ({ between }, i) =>
    place(fill('M-22 0Q0 -17 20 0L38 -16V16L20 0Q0 17 -22 0Z', '#F2A03E') + disc(-10, -3, 3, '#2A2434'), {
      x: between(-wide * 0.9, wide * 0.9) + 26 * Math.sin(clock * 0.8 + i),
      y: between(-high * 0.9, high * 0.2) + 30 * Math.cos(clock * 0.9 + i),
      turn: clock * 40 + i * 70,
      scale: 1.3,
    }),
  );
  // Painted from back to front; the fish come only when the noun names a creature that would chase
  // them.
  return whole(
    sky(['#080A24', '#1A1A4E', '#2E2A6E'], -high, high) +
      starlight(130, high, { time: clock / 5, top: -high, wide }) +
      earth +
      (/cat|kitten|penguin|seal|otter/.test(one.noun) ? floating : '') +
      friends.join('') +
      place(hose + body + helmet, { y: y - high * 0.12, turn }),
    time,
    0.08,
  );
}
