/*
 * Draws a supper table seen from the side, with plates and candles above the cloth and four pairs
 * of legs below it. The input out runs through the whole picture: it goes to both candles, dims
 * their two glows and sets the final darkening, so these change together. Separately, hop lifts
 * the plates and swing moves the one pair of legs that hangs clear of the floor.
 */
import { markMovablePart } from '../lib/movableParts';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { darkenPicture, drawCandle } from './kit/lights';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
} from './kit/placeDrawing';
import { drawFloorboards } from './kit/rooms';

const BLACK = '#120A0C';

/**
 * With out at 1 both glows reach strength 0, as each is 0.5 * (1 - out). The clock value seconds
 * shows only through hop and swing, so with both at 0 the plates and legs hold still.
 */
export const drawSupper: StoryPlaces['views'][string] = ({ swing = 0, out = 0, hop = 0, seconds = 0 } = {}) => {
  // The outline has its sole at y 0, so foot is the floor line the shoe stands on. It reaches 40
  // to one side of x and 90 to the other; flip turns the long toe the other way for the pair on
  // the right.
  const shoe = (x: number, foot: number, colour: string, flip = false) =>
    place(fill('M-40 0V-64H10C14 -30 84 -40 90 0Z', colour), { x, y: foot, flip });
  // Plates rise by at most 34 units, each a radian out of step with its neighbour. At full swing
  // the left leg turns between -40 and 20 and the right between -32 and 28, and the 2.4 offset
  // keeps them from kicking together. The floor comes after the standing shoes and starts at 1300,
  // exactly where their soles end.
  return createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, '#6A2A30'),
      drawRepeatedly(9, i => rect(i * 124, 0, 50, 900, '#5E242A')),
      [100, 790].map(x => rect(x, 330, 110, 900, '#4A2018', 20) + rect(x + 20, 360, 70, 190, '#6A3426', 10)).join(''),
      [390, 610].map(x => drawCandle(x, 470, 250, out)).join(''),
      rect(30, 470, 940, 34, '#FFFFFF', 8),
      markMovablePart(
        'plate dish',
        [130, 360, 640, 870]
          .map((x, i) =>
            fill(
              `M${x - 84} 446H${x + 84}Q${x + 60} 474 ${x} 474Q${x - 60} 474 ${x - 84} 446Z`,
              i === 2 ? '#F6D2B0' : '#E2D2C8',
              { transform: `translate(0 ${-34 * hop * Math.abs(Math.sin(seconds * 6 + i))})` },
            ),
          )
          .join(''),
        { does: { hop: 'danc jump hop shak rattl mov fly float ris' } },
      ),
      drawPlacedThing('daisy', 640, 440, 90),
      fill('M30 500H970V690Q880 760 800 690T640 690T480 690T320 690T160 690T30 690Z', '#C8403E') +
        fill('M30 500H970V530H30Z', '#A8303A'),
      [80, 880].map(x => rect(x, 690, 40, 620, '#3A1814')).join(''),
      rect(60, 690, 880, 620, BLACK, 0, { opacity: 0.5 }),
      rect(190, 700, 44, 560, '#8A8078') +
        rect(250, 700, 44, 560, '#7A7068') +
        shoe(212, 1300, '#1E1014') +
        shoe(272, 1300, '#1E1014'),
      rect(730, 700, 48, 560, '#3E6A4A') +
        rect(792, 700, 48, 560, '#345A3E') +
        shoe(754, 1300, '#6A3A26', true) +
        shoe(816, 1300, '#6A3A26', true),
      rect(386, 700, 46, 560, '#3E4E74') +
        rect(446, 700, 46, 560, '#34426A') +
        shoe(408, 1300, '#2A1A1A') +
        shoe(468, 1300, '#2A1A1A'),
      markMovablePart(
        'foot leg shoe girl child kid hero',
        place(
          rect(-15, 0, 30, 200, '#F6D2B0') +
            rect(-17, 130, 34, 80, '#FFFFFF', 8) +
            place(fill('M-30 0V-44H8C12 -22 58 -28 62 0Z', '#C8303A'), { x: -2, y: 246 }),
          { x: 590, y: 690, turn: -26 + swing * (16 + 30 * Math.sin(seconds * 5)) },
        ) +
          place(
            rect(-15, 0, 30, 200, '#F6D2B0') +
              rect(-17, 130, 34, 80, '#FFFFFF', 8) +
              place(fill('M-30 0V-44H8C12 -22 58 -28 62 0Z', '#C8303A'), { x: -2, y: 246 }),
            { x: 640, y: 690, turn: 6 + swing * (-8 + 30 * Math.sin(seconds * 5 + 2.4)) },
          ),
        { does: { swing: 'swing kick wiggl mov danc dangl shak wav tap' } },
      ),
      rect(0, 1300, 1000, 480, '#4A1E1E') + drawFloorboards(1300, '#361414', { spread: 300 }),
      darkenPicture(out),
    ],
    {
      lift: 240,
      dark: [drawEdgeShadow('foot', 360, 0.45), drawEdgeShadow('top', 140, 0.25)],
      light: [
        drawShine(390, 240, 360, '#FFC06A', 0.5 * (1 - out)),
        drawShine(610, 240, 360, '#FFC06A', 0.5 * (1 - out)),
      ],
    },
  );
};
