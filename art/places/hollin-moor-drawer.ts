/*
 * Draws an open drawer holding a receipt, with a feather, a pie and a candle around it. `write`
 * moves the feather and uncovers a signature stroke, `eat` removes the pie in steps, and `out`
 * puts the candle out. The receipt is built around its own origin and then placed and tilted as
 * one piece, so its lines and lettering stay aligned. The darkening layer comes last in the main
 * list so that it falls over everything painted before it.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { path, place } from '../lib/svg';
import { GOLD, INK, MOON } from './hollin-moor-outside';
import type { StoryPlaces } from './kit';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { arc, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
  writing,
} from './kit/placeDrawing';

/**
 * The signature is a dashed line whose visible dash is 500 * `write` long, so 0.5 shows its first
 * 250 units; the 900 gap outlasts the stroke and stops a second dash from appearing. The feather
 * travels to the start of that line during the first 0.12 of `write`, then across it. Pie wedges
 * in the plate's colour appear as `eat` passes (i + 0.5) / 6, first at 0.083 and last at 0.917;
 * being about 64 degrees wide and set 55 apart, neighbours overlap. The flame vanishes once `out`
 * passes 0.4, while the glow fades steadily.
 */
export const drawOpenDrawer: StoryPlaces['views'][string] = ({ write = 0, out = 0, eat = 0 } = {}) =>
  createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, '#6A4250'),
      drawRepeatedly(6, i => rect(0, 1190 + i * 110, 1000, 8, '#5A3646')),
      rect(50, 60, 900, 1030, '#2A1628', 20) +
        rect(80, 90, 840, 960, '#8A5E52', 10) +
        rect(104, 114, 792, 912, '#3A2038', 6),
      rect(400, 1060, 200, 60, GOLD, 26) + rect(430, 1076, 140, 30, '#2A1628', 14),
      place(
        rect(-330, -330, 680, 680, '#54384A', 14) +
          rect(-320, -330, 640, 660, '#F6EAD2', 8) +
          rect(-320, -330, 70, 660, '#8A2E4A', 8) +
          drawRepeatedly(9, i => drawLine(`M-220 ${-170 + i * 58}H290`, '#C8B0A8', 4)) +
          drawLine('M170 -300V300', '#E8A0A0', 6) +
          writing('RECEIVED', -30, -250, 54, INK, 6) +
          writing('1 PERSON', -10, -110, 64, '#8A2E4A', 6) +
          writing('IN PAYMENT FOR', -10, 10, 34, INK, 6) +
          writing('1 LIFE', -70, 120, 64, '#8A2E4A', 6) +
          drawLine('M-200 250C-150 200 -130 290 -90 240S-20 210 10 250S90 230 120 240', INK, 7) +
          (write > 0
            ? path('M-200 300C-120 270 -100 330 -40 296S60 310 250 290', {
                fill: 'none',
                stroke: '#8A2E4A',
                strokeWidth: 9,
                strokeDasharray: `${500 * write} 900`,
              })
            : ''),
        { x: 500, y: 540, turn: -4 },
      ),
      markMovablePart(
        'feather quill pen',
        drawStandingThing(
          'feather',
          830 - 460 * span(write, 0, 0.12) + 420 * span(write, 0.12, 1) * (write < 0.999 ? 1 : 1),
          760 + 90 * span(write, 0, 0.12) + 12 * Math.sin(write * 40) * arc(write),
          460,
          { colour: MOON, turn: 16 },
        ),
        { does: { write: 'writ sign draw mov scribbl' } },
      ),
      markMovablePart(
        'pie cake tart',
        fill(circle(280, 1460, 190, 176), '#D8D0E2') +
          fill(circle(280, 1460, 156, 144), '#D8923A') +
          drawRepeatedly(
            14,
            i => `<g transform="rotate(${i * 25.7} 280 1460)">${fill(circle(280, 1322, 26), '#C87A2E')}</g>`,
          ) +
          fill('M280 1460L420 1396A156 144 0 0 1 420 1524Z', '#D8D0E2') +
          drawLine('M250 1420L230 1390M290 1410V1374M250 1490L226 1516', '#8A4E1E', 11) +
          (eat > 0
            ? drawRepeatedly(6, i =>
                eat > (i + 0.5) / 6
                  ? `<g transform="rotate(${i * 55 + 25} 280 1460)">${fill('M280 1460L446 1356A190 180 0 0 1 446 1564Z', '#D8D0E2')}</g>`
                  : '',
              )
            : ''),
        { does: { eat: 'eat disappear vanish bit get shrink' } },
      ),
      markMovablePart(
        'candle flame light',
        fill(circle(790, 1400, 62), GOLD) +
          fill(circle(790, 1400, 44), MOON) +
          (out > 0.4 ? '' : fill('M790 1350C814 1390 806 1420 790 1420C774 1420 766 1390 790 1350Z', '#FF9A4A')),
        { does: { out: EXTINGUISH_VERBS } },
      ),
      darkenPicture(out),
    ],
    {
      dark: [drawEdgeShadow('foot', 280, 0.35), drawEdgeShadow('right', 120, 0.2)],
      light: [drawShine(790, 1390, 420, GOLD, 0.55 * (1 - out))],
    },
  );
