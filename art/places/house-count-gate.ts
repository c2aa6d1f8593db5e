/*
 * Draws the outdoor scene of a house above a ring of numbered stones, with a gate in front, as one
 * picture built from SVG strings. The inputs peek, shut, count, open and come each move one part,
 * while seconds drives the swaying and bobbing. Parts are listed from far to near, so the sky
 * comes first and the gate last. Parts wrapped by markMovablePart carry words for the thing and,
 * under does or keeps, word stems keyed by the input that moves it.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawLeaves, drawSky, drawStars, drawTreeRow } from './kit/land';
import { arc, swingDoor } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
  writing,
} from './kit/placeDrawing';

const [BLACK, CREAM] = ['#120A0C', '#F6E2B8'];

/**
 * Inputs default to 0 and the whole argument to an empty object, so a call without arguments gives
 * the resting picture. The input names return as keys under does and keeps, so rename both
 * together.
 */
export const drawWayToTheGate: StoryPlaces['views'][string] = ({
  peek = 0,
  shut = 0,
  count = 0,
  open = 0,
  come = 0,
  seconds = 0,
} = {}) => {
  // Order matters: the index gives each stone its number, 97 to 108, and its turn to light up. The
  // ring runs down the right side, along the bottom and up the left.
  const stones = [
    [640, 850],
    [760, 910],
    [840, 1010],
    [830, 1130],
    [740, 1230],
    [600, 1290],
    [450, 1300],
    [300, 1250],
    [200, 1150],
    [190, 1030],
    [260, 920],
    [380, 852],
  ] as const;
  // The house group scales and rocks about (500, 816), the foot of its wall, so at come 1 it is
  // twice as large with its foot at 1316. At peek 0 the hands sit at x 390 and 610, right over the
  // windows; at peek 1 they have moved to 240 and 760 and dropped by 230. Pupils exist only while
  // peek is above 0, and shut leaves a tenth of their height as a slit.
  return createPlaceDrawing(
    [
      drawSky(['#140A14', '#4A1E2A', '#A84A32'], 860),
      drawStars(40, 400, CREAM),
      drawTreeRow('bare', 800, 560, '#1C0C10', { count: 4, seed: 7 }),
      rect(0, 780, 1000, 1000, '#3E1A1C'),
      `<g transform="translate(500 ${816 + 500 * come - 30 * Math.abs(Math.sin(seconds * 8)) * arc(come)}) rotate(${5 * Math.sin(seconds * 8) * arc(come)}) scale(${1 + come}) translate(-500 -816)">`,
      rect(640, 120, 60, 170, BLACK),
      fill('M230 400L500 150L770 400Z', '#5E2620') +
        rect(280, 396, 440, 420, '#A8583A') +
        rect(280, 396, 440, 16, '#7A3A2A'),
      markMovablePart(
        'eye window',
        [390, 610].map(x => rect(x - 56, 460, 112, 120, '#FFD88A', 12)).join('') +
          (peek > 0
            ? [390, 610]
                .map(x => fill(circle(x + 20 * Math.sin(seconds * 2), 520, 26, 34 * (1 - 0.9 * shut)), BLACK))
                .join('')
            : ''),
        { keeps: { shut: 'blink wink' } },
      ),
      markMovablePart(
        'house home building hand hero',
        [-1, 1]
          .map(side =>
            place(
              rect(-66, 40, 132, 70, BLACK, 20) +
                drawRepeatedly(4, i => rect(-62 + i * 32, -70 + [14, 0, 4, 20][i]!, 27, 130, CREAM, 13)) +
                rect(-62, 10, 123, 70, CREAM, 18) +
                place(rect(-14, -50, 28, 80, CREAM, 14), { x: 66, y: 36, turn: 40 }),
              {
                x: 500 + side * (110 + 130 * peek),
                y: 530 + 230 * peek,
                flip: side > 0,
                turn: side * (-8 + 60 * peek),
              },
            ),
          )
          .join(''),
        {
          does: {
            come: 'run com walk chas jump approach follow attack',
            peek: 'open look peek uncover tak lower remov wak mov see turn',
          },
        },
      ),
      fill('M450 816V700C450 640 550 640 550 700V816Z', '#FFE2A0'),
      '</g>',
      fillArea('430 816,570 816,610 860,390 860', '#C8703A'),
      markMovablePart(
        'stone step number path',
        stones
          .map(([x, y], i) => {
            // Size follows y to give depth: 0.62 at y 850 and 1.12 at y 1300, with the height
            // multiplied by 0.62 again so the circles lie flat. For the lighting, count 0.5 gives
            // floor(5.99) = 5, which lights indexes 0 to 5; subtracting 0.01 keeps a seventh stone
            // dark there.
            const u = 0.62 + (y - 850) / 900;
            return (
              `<g transform="translate(${x} ${y}) scale(${u} ${u * 0.62})">${fill(circle(0, 10, 82), BLACK)}${fill(circle(0, 0, 80), count > 0 && Math.floor(count * 12 - 0.01) >= i ? '#FFF0A8' : i % 2 ? '#C88A5E' : '#E8B07A')}</g>` +
              writing(`${97 + i}`, x, y, 40 * u, BLACK, 7)
            );
          })
          .join(''),
        { does: { count: 'light glow lit count shin appear turn mov flash' } },
      ),
      drawLeaves(40, ['#A8382E', '#D87A3A', '#5E2420'], { from: 880 }),
      rect(40, 1330, 64, 450, BLACK) +
        rect(896, 1330, 64, 450, BLACK) +
        fill(circle(72, 1310, 40) + circle(928, 1310, 40), BLACK),
      markMovablePart(
        'gate fence',
        swingDoor(
          100,
          1560,
          open,
          drawRepeatedly(9, i => rect(140 + i * 88, 1440 - Math.sin((i / 8) * Math.PI) * 70, 14, 400, BLACK)) +
            drawLine('M100 1450Q500 1330 900 1450', BLACK, 18) +
            rect(100, 1640, 800, 16, BLACK),
        ),
        { does: { open: 'open creak swing mov' } },
      ),
    ],
    { dark: [drawEdgeShadow('foot', 300, 0.3)], light: [drawShine(500, 760, 260, '#FFC06A', 0.5)] },
  );
};
