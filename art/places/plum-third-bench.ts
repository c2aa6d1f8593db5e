/*
 * Draws a wrapped present on a window bench, with a dog that can spring out of it, a candle,
 * pencils and toys beneath. The amounts for lid, pop, out and draw steer the picture, and the
 * remaining values go on to the teddy. Layers run from back to front, with darkenPicture last so
 * that putting the candle out dims the whole scene.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawSnowflakes, drawTreeRow } from './kit/land';
import { darkenPicture, drawCandle } from './kit/lights';
import { span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillArea,
  rect,
} from './kit/placeDrawing';
import { drawWindow } from './kit/rooms';
import { drawOpeningLid, drawTeddy, shakeMovement } from './kit/toys';

const [INK, CREAM, PLUM] = ['#1E3A3A', '#FFF4DA', '#8A4A7A'];

/**
 * The incoming lid is renamed open because the drawing needs a combined value under the name lid.
 * The key in the present's does list must stay lid, matching the parameter from outside.
 */
export const drawBench: StoryPlaces['views'][string] = ({ lid: open = 0, pop = 0, out = 0, draw = 0, ...now } = {}) => {
  // Popping also lifts the lid, so the dog never rises through a closed box. It first appears
  // above pop 0.3, when the lid is already at 0.72, and from about 0.42 the lid is fully open.
  const lid = Math.max(open, Math.min(1, pop * 2.4));
  // The box front starts at 400 under a closed lid and drops to 444 within the first 0.025 of
  // opening, baring the dark inside while its bottom stays at 750. The dog is clipped at y 440, so
  // whatever is still below the rim stays hidden as it climbs. The pencil pot follows the pencils
  // to cover their lower ends.
  return createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, '#7B2450'),
      drawWindow(110, 30, 780, 560, '#1E5A74', {
        frame: CREAM,
        bars: [3, 2],
        view:
          drawTreeRow('bare', 600, 470, '#123A52', { count: 3, from: 110, to: 890 }) +
          drawSnowflakes(90, '#FFFFFF', { to: 600 }),
      }),
      rect(70, 586, 860, 40, CREAM),
      rect(0, 760, 1000, 1020, '#5A1A3E') + rect(0, 730, 1000, 70, '#F2A84A') + rect(0, 800, 1000, 20, '#C8742E'),
      drawGroundShadow(470, 750, 330, 0.4),
      markMovablePart(
        'present gift parcel package box bow lid hero',
        drawOpeningLid(
          lid,
          180,
          440,
          560,
          fill(circle(460, 440, 280, 40), '#5A2A1E') + drawShine(460, 330, 420 * lid, '#FFF2A8', 0.95),
          rect(180, 400 + 44 * Math.min(1, lid * 40), 560, 350 - 44 * Math.min(1, lid * 40), '#FFC24A') +
            rect(620, 400 + 44 * Math.min(1, lid * 40), 120, 350 - 44 * Math.min(1, lid * 40), '#E0962E') +
            rect(400, 444, 60, 306, '#D8342E') +
            rect(180, 560, 560, 50, '#D8342E'),
          rect(180, 400, 560, 44, '#FFDC8A') +
            rect(400, 400, 60, 44, '#D8342E') +
            fill('M430 404C300 270 190 350 410 410ZM430 404C560 270 670 350 450 410Z', '#F2584A') +
            fill(circle(430, 400, 34, 28), '#D8342E'),
        ),
        { does: { lid: 'open unwrap unpack explod burst' } },
      ),
      markMovablePart(
        'puppy dog cat kitten animal surprise',
        pop > 0.3
          ? group(
              { clip: 'M-100 -200H1100V440H-100Z' },
              drawStandingThing(
                'hound',
                450,
                760 -
                  330 * span(pop, 0.3, 0.62) -
                  50 * Math.abs(Math.sin((now.seconds ?? 0) * 5)) * span(pop, 0.6, 0.8),
                330,
                {
                  as: { gait: Math.sin((now.seconds ?? 0) * 5) > 0.3 ? 'howl' : 'sit' },
                },
              ),
            )
          : '',
        { does: { pop: 'jump pop com hop look appear climb peek' } },
      ),
      place(
        fillArea('-90 -50,70 -50,70 50,-90 50,-124 0', CREAM) +
          rect(-66, -24, 110, 13, PLUM) +
          rect(-66, 8, 70, 13, PLUM) +
          fill(circle(-96, 0, 8), PLUM),
        { x: 590, y: 664, turn: 6 },
      ),
      drawCandle(860, 750, 300, out),
      markMovablePart(
        'pencil pen',
        drawRepeatedly(4, i =>
          place(
            rect(-13, -230, 26, 230, ['#F2584A', '#FFC24A', '#3AA08A', '#B87AC8'][i]!) +
              fill('M-13 -230H13L0 -276Z', CREAM) +
              fill('M-5 -258H5L0 -276Z', INK),
            {
              x: 70 + i * 20,
              y: 700 + shakeMovement(draw, now.seconds ?? 0, i).y * 3,
              turn: -12 + i * 8 + shakeMovement(draw, now.seconds ?? 0, i).turn,
            },
          ),
        ),
        { does: { draw: 'danc jump mov draw wak fly hop writ' } },
      ) + rect(40, 610, 120, 140, '#3AA08A', 10),
      rect(60, 900, 880, 560, '#34102A', 20),
      drawTeddy(270, 1450, 380, now) +
        drawPlacedThing('umbrella', 560, 1450, 430, { colour: '#3AA08A' }) +
        drawPlacedThing('alarmclock', 800, 1450, 250),
      darkenPicture(out),
    ],
    {
      dark: [drawEdgeShadow('foot', 560, 0.4), drawEdgeShadow('top', 120, 0.25)],
      light: [drawShine(860, 560, 520, '#FFD28A', 0.6 * (1 - out))],
    },
  );
};
