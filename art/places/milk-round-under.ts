/*
 * Paints a huge face lying on its side beneath a strip of brickwork, with a ladder and a crate of
 * glasses in front. The face is first built upright around its own origin and then becomes one
 * movable part, so its features travel together. Snoring swells the head, opens the mouth and
 * lifts two of the glasses from the same amount, while waking acts on the eyes and talking on the
 * mouth.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawPintGlass } from './kit/furnishing';
import { shiftAroundPoint } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
} from './kit/placeDrawing';
import { drawMasonry } from './kit/town';

const [INK, HIDE, MILK, LAMP] = ['#180C22', '#A87AA4', '#FFF8EC', '#FFD68A'];

export const drawGiantUnderHouses: StoryPlaces['views'][string] = ({
  wake = 0,
  snore = 0,
  talk = 0,
  seconds = 0,
} = {}) => {
  // Above wake 0.1 the closed lid and its four lashes give way to an open eye. The pupil's half
  // height grows as 52 * wake but stops at 30, its half width, so it ends up round: 0.2 gives
  // 10.4, and from about 0.58 on it stays at 30. The mouth takes the larger of snore and the
  // talking pulse instead of their sum, so amounts up to 1 keep its half height within 34 + 44 =
  // 78.
  const face =
    fill(circle(0, -20, 330, 420), HIDE) +
    fill('M-316 -140C-420 -200 -440 0 -324 40ZM316 -140C420 -200 440 0 324 40Z', HIDE) +
    fill('M-330 -40C-300 -330 -120 -440 0 -440C150 -440 300 -330 330 -40C240 -250 -240 -250 -330 -40Z', '#7A4A78') +
    [-130, 130]
      .map(
        x =>
          fill(circle(x, -40, 92, 66), '#C8A0BE') +
          (wake > 0.1
            ? fill(circle(x, -20, 84, 60 * wake), '#FFF8EC') +
              fill(circle(x + 24 * Math.sin(seconds * 1.6), -16, 30, Math.min(30, 52 * wake)), INK)
            : drawLine(`M${x - 92} -30Q${x} 60 ${x + 92} -30`, INK, 17)) +
          drawRepeatedly(wake > 0.1 ? 0 : 4, i =>
            drawLine(`M${x - 60 + i * 40} ${8 + (i % 3 ? 14 : 0)}l${(i - 1.5) * 9} 36`, INK, 10),
          ) +
          drawLine(`M${x - 70} -150Q${x} -196 ${x + 70} -150`, '#5E2E5E', 20),
      )
      .join('') +
    fill('M-46 40C-90 150 90 150 46 40Z', '#C88AA8') +
    fill(
      'M-170 210C-120 130 -40 150 0 180C40 150 120 130 170 210C110 190 60 226 0 214C-60 226 -110 190 -170 210Z',
      MILK,
    ) +
    fill(circle(0, 264, 54 + 10 * snore, 34 + 44 * Math.max(snore, talk * Math.abs(Math.sin(seconds * 8)))), '#4A1436');
  // The head is turned by -76 to lie down and swells about 500, 1240, on the floor line, so it
  // grows from there. The floor is painted later and covers what hangs below 1240, and the crate's
  // front comes after the glasses so they stand inside it.
  return createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, '#2E1238'),
      drawMasonry(0, 0, 1000, 190, '#5E2650', { high: 54 }),
      drawRepeatedly(
        4,
        i =>
          rect(70 + i * 170, 150, 30, 110 + (i % 2) * 70, '#B85A62') +
          rect(60 + i * 170, 250 + (i % 2) * 70, 50, 22, '#E88A7A'),
      ),
      rect(830, 0, 150, 190, LAMP),
      fill('M-60 1100C-20 640 200 420 470 480C700 380 960 560 1060 900V1500H-60Z', '#6A3A6A'),
      markMovablePart(
        'giant face man monster sleeper head creature eye hero',
        shiftAroundPoint(
          500,
          1240,
          { size: 1 + 0.05 * snore, turn: 1.5 * snore },
          place(face, { x: 450, y: 740, turn: -76 }),
        ),
        {
          does: { wake: 'wak open look star', talk: 'talk speak say sing laugh shout' },
          keeps: { snore: 'snor breath sleep yawn mov sneez cough' },
        },
      ),
      fill(
        'M180 1150C260 1040 620 1060 880 1100C980 1120 980 1240 880 1250H300C190 1250 130 1210 180 1150Z',
        '#B08AB0',
      ),
      drawRepeatedly(3, i => drawLine(`M${700 + i * 16} ${1130 + i * 34}H880`, '#7A4A78', 9)),
      fill('M-20 1240H1020V1800H-20Z', '#1E0C28'),
      drawLine('M872 0V1240M940 0V1240', '#E8A24A', 13) +
        drawRepeatedly(15, i => drawLine(`M872 ${40 + i * 82}H940`, '#E8A24A', 10)),
      rect(640, 1430, 270, 150, '#8A4A3A', 8),
      drawRepeatedly(4, i => drawPintGlass(676 + i * 66, 1440 - 24 * snore * (i % 2), 150)),
      rect(640, 1430, 270, 150, '#A85E42', 8) + rect(640, 1490, 270, 12, '#5E2E2A'),
      drawPlacedThing('flashlight', 260, 1580, 110, { turn: 150 }),
    ],
    {
      dark: [drawEdgeShadow('foot', 380, 0.4), drawEdgeShadow('left', 200, 0.3)],
      light: [
        drawLightShaft('830 190,980 190,1040 1240,640 1240', LAMP, 0.5, 0.05),
        drawShine(480, 800, 420, '#FFD8C0', 0.3),
      ],
    },
  );
};
