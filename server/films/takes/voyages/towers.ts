/*
 * Draws a lighthouse and lets its light fail or come back. The plays write `deck.isDark`, 0 for
 * lit and 1 for dark, and `lighthouse` reads it for the lamp, the glow and the strength of both
 * beams. The tower is drawn around its own origin, then placed and scaled, so the gallery point
 * has to repeat that scaling by hand.
 */
import { beam } from '../../../../art/lib/svg';
import { soft } from '../../easing';
import { fill, type Point, place, rect, shine } from '../kit';
import type { Deck } from './bodies';
import { type Play, react } from './overboard';

/** Light as it is seen in the air: it gets less the farther it goes. */
const ray = (far: number, strength: number) =>
  fill(
    `M0 -604L${far} -${604 + Math.abs(far) * 0.13}V-${590 - Math.abs(far) * 0.1}L0 -590Z`,
    beam(['#FFEFB0', '#000000'], 0, 0, far, 0),
    {
      opacity: 0.6 * strength,
    },
  );

/** On its rock, where the sea ends; its light goes round. */
export function lighthouse({ now, tone, isDark }: Deck, x: number, y: number, size: number) {
  const lit = 1 - isDark;
  // Swings between -1 and 1 and stretches both beams: they shrink to nothing, change sides and
  // stay opposite each other.
  const sweep = Math.sin(now * 1.5);
  return {
    drawing: place(
      fill('M-230 40Q-190 -40 -90 -50Q0 -76 100 -50Q200 -40 250 40Z', tone('#4E4A58', 0.2)) +
        fill('M-62 -50L-42 -540H42L62 -50Z', tone('#F4F0EA', 0.12)) +
        [-150, -310, -470]
          .map(at =>
            fill(
              `M${-57 - (at + 100) * 0.04} ${at}L${-51 - (at + 100) * 0.04} ${at - 76}H${51 + (at + 100) * 0.04}L${57 + (at + 100) * 0.04} ${at}Z`,
              tone('#D2402E', 0.12),
            ),
          )
          .join('') +
        rect(-66, -556, 132, 18, tone('#2E2A38', 0.1), 4) +
        rect(-36, -636, 72, 82, lit > 0.5 ? '#FFF0B0' : tone('#2A2836'), 6) +
        fill('M-52 -634H52L0 -700Z', tone('#D2402E', 0.1)) +
        rect(-14, -112, 28, 62, tone('#3A2E38'), 12),
      { x, y, scale: size },
    ),
    glow:
      lit > 0.02
        ? place(shine(0, -596, 260, '#FFE9A0', 0.9 * lit) + ray(1500 * sweep, lit) + ray(-1200 * sweep, lit * 0.7), {
            x,
            y,
            scale: size,
          })
        : '',
    /** Where somebody stands on it. */
    gallery: [x + 8 * size, y - 556 * size] as Point,
  };
}

export const darken: Play = (deck, turn, part) => {
  // Shows from 0.34 on. At 0.36 the sine of 32.4 is about 0.83, so the darkness is 0.8; at 0.4 the
  // sine is negative and the light is back. From 0.5 it stays dark.
  const flicker = part < 0.5 ? (Math.sin(part * 90) > 0.3 ? 0.8 : 0) : 1;
  deck.isDark = part <= 0.34 ? 0 : flicker;
  react(deck, turn.by, [0, -500], 'shocked', part);
};
export const kindle: Play = (deck, turn, part) => {
  deck.isDark = 1 - soft(part, 0.2, 0.34);
  react(deck, turn.by, [0, -500], 'surprise', part);
};
