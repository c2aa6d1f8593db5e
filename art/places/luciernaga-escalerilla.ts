/*
 * Draws a steep view up into a rayed dome, with a rope running up the middle and two feet at the
 * bottom, and offers a scatter of glowing dots that other drawings can reuse. The view is one list
 * of SVG pieces painted back to front, so a later entry covers what lies under it. Two amounts,
 * step and sway, pose the feet and the rope, while seconds supplies the swing; at their defaults
 * of 0 the picture stands still. Rays, rings and figures share the centre 500, 620, so that point
 * has to change throughout together.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
} from './kit/placeDrawing';

const [INK, RED, CREAM, GLOW] = ['#0C0A24', '#D83A3E', '#FFF2D2', '#C8FF6A'];

/**
 * Scatters dots over the full width, with from and to as the vertical band. A seconds of 0 cancels
 * both sine terms and leaves the dots at rest; otherwise the index shifts the phase, so they do
 * not drift as one block. Cubing the random value favours small dots: 0.5 gives a radius of 3 +
 * 0.125 * 10 = 4.25.
 */
export const drawFirefliesOnStairs = (count: number, from: number, to: number, seed = 3, seconds = 0) =>
  drawManyRandomly(count, seed, ({ between, next }, i) =>
    fill(
      circle(
        between(0, 1000) + (seconds && 130 * Math.sin(seconds * 1.3 + i)),
        between(from, to) + (seconds && 90 * Math.sin(seconds * 1.9 + i * 2)),
        3 + next() ** 3 * 10,
      ),
      GLOW,
      { opacity: 0.5 + next() * 0.5 },
    ),
  );

/**
 * With sway at 0 the rope is a straight line; otherwise its control point swings by up to 60 units
 * while both ends stay put, and the middle of the curve moves half as far. The feet take turns:
 * the right one rises 330 units in the first half of step, the left one 210 in the second, and
 * both reach x 500 when step is 1.
 */
export const drawEscalerilla: StoryPlaces['views'][string] = ({ step = 0, sway = 0, seconds = 0 } = {}) =>
  createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, INK),
      drawRepeatedly(
        24,
        i =>
          `<g transform="rotate(${i * 15} 500 620)">${fill('M500 620L330 -900H670Z', i % 2 ? '#2E2266' : '#3E2A7A')}</g>`,
      ),
      drawRepeatedly(3, r =>
        drawRepeatedly(18 + r * 6, i => {
          const turn = (i / (18 + r * 6)) * Math.PI * 2;
          // Starting half of the 40 by 28 box before the centre puts the middle of the box on its
          // ring.
          return rect(
            480 + Math.cos(turn) * (330 + r * 46),
            606 + Math.sin(turn) * (330 + r * 46),
            40,
            28,
            r % 2 ? '#5E2E7A' : '#4A2670',
            8,
          );
        }),
      ),
      drawRepeatedly(11, i => {
        const turn = i * 2.4 + 0.4;
        // Same radii as the rings of boxes, 330, 376 and 422, so the two formulas must change
        // together.
        const r = 330 + (i % 3) * 46;
        const [x, y] = [500 + Math.cos(turn) * r, 620 + Math.sin(turn) * r];
        return (
          fill(circle(x, y, 26, 20), [RED, '#4A9AA8', GLOW, '#E8B04A'][i % 4]!) +
          fill(circle(x, y - 3, 14), ['#2A1A1A', '#E8D8C8', '#8A4A2A'][i % 3]!)
        );
      }),
      fill(circle(500, 620, 270), RED) +
        fill(circle(500, 620, 246), '#FFE2A0') +
        drawRepeatedly(
          16,
          i => `<g transform="rotate(${i * 22.5} 500 620)">${rect(484, 352, 32, 26, i % 2 ? CREAM : RED, 6)}</g>`,
        ),
      markMovablePart(
        'goat animal',
        place(
          fill(circle(0, 0, 40, 24), '#FFFFFF') +
            fill(circle(46, 0, 20, 15), '#FFFFFF') +
            drawLine('M56 -12L86 -26M56 12L86 26', '#C8A27A', 8) +
            [-26, 20].map(x => rect(x, 20, 9, 16, '#D8D0C8') + rect(x, -36, 9, 16, '#D8D0C8')).join(''),
          { x: 570, y: 700, turn: 30 },
        ),
      ),
      markMovablePart(
        'rope tightrope wire',
        [CREAM, '#C8A27A']
          .map((colour, i) =>
            drawLine(
              sway ? `M500 1340Q${496 + 60 * sway * Math.sin(seconds * 5)} 660 492 -20` : 'M500 1340L492 -20',
              colour,
              i ? 5 : 15,
            ),
          )
          .join(''),
        { does: { sway: 'sway swing mov wobbl shak vibrat trembl' } },
      ),
      markMovablePart(
        'orange peel',
        drawLine(
          'M250 470C330 420 400 470 370 540C340 600 260 580 270 520C280 480 330 490 330 520M250 470C200 540 240 640 330 640',
          '#FF9A3A',
          20,
        ) +
          fill(circle(430, 400, 46), '#FF9A3A') +
          fill(circle(416, 386, 13), '#FFD09A'),
      ),
      drawFirefliesOnStairs(90, 0, 1300, 5),
      rect(-20, 1330, 1040, 460, '#5E2E5A') +
        rect(-20, 1330, 1040, 22, '#E8B46A') +
        drawRepeatedly(5, i => rect(0, 1430 + i * 80, 1000, 7, '#4A2248')),
      markMovablePart(
        'foot leg toe acrobat hero',
        [-1, 1]
          .map(side =>
            place(
              fill('M-44 210C-60 110 -56 20 -46 -30C-30 -96 40 -96 48 -30C58 20 58 110 44 210Z', '#E8B48E') +
                drawRepeatedly(5, i => fill(circle(-36 + i * 19, -70 + [0, -12, -14, -8, 6][i]!, 15 - i), '#E8B48E')),
              {
                x: 500 + side * 86 * (1 - step * (side > 0 ? span(step, 0, 0.5) : span(step, 0.5, 1))),
                y: 1420 - (side > 0 ? 330 * span(step, 0, 0.5) : 210 * span(step, 0.5, 1)),
                flip: side > 0,
                turn: side * 6,
              },
            ),
          )
          .join(''),
        { does: { step: 'step walk go balanc mov start danc cross' } },
      ),
      [120, 300].map(x => rect(x, 1560, 20, 240, '#E8C88A')).join('') +
        rect(110, 1590, 220, 34, '#FFF2D2', 6) +
        drawPlacedThing('pencil', 380, 1640, 120, { turn: 40 }),
    ],
    {
      dark: [drawEdgeShadow('foot', 200, 0.25), drawEdgeShadow('left', 100, 0.25), drawEdgeShadow('right', 100, 0.25)],
      light: [drawShine(500, 620, 300, '#FFF2C8', 0.35)],
    },
  );
