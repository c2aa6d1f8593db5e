/*
 * Draws a stage-like window with three houses under water, curtains at its sides and a plate of
 * mussels on a table in front. The entries are listed from back to front, so the order of the list
 * decides what covers what. Three parts are marked as movable with their nouns and verbs, and each
 * key under does is the name of the drawStreet parameter that moves that part.
 */
import { markMovablePart } from '../lib/movableParts';
import { box, circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCurtain } from './kit/furnishing';
import { shiftAroundPoint } from './kit/moving';
import { createPlaceDrawing, drawEdgeShadow, drawLine, drawRepeatedly, fill, rect, writing } from './kit/placeDrawing';
import { drawSand, drawSeaweed, drawWindLines } from './last-horse-sea';

const [INK, SEA, PAPER, RED] = ['#0F2430', '#4A7078', '#F1E6CF', '#E0401F'];

/**
 * With no arguments all values are 0, which gives a picture at rest. seconds has no effect alone:
 * the houses' bobbing is multiplied by set, and the shells' lids are added only while open is
 * above 0. The curtains are stretched from their outer edges, 40 and 960. At draw 1 the factor is
 * 2.5, so 190 becomes 475 and the two meet in the middle.
 */
export const drawStreet: StoryPlaces['views'][string] = ({ open = 0, set = 0, draw = 0, seconds = 0 } = {}) =>
  createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, SEA),
      drawRepeatedly(9, i => rect(i * 124 + 30, 0, 14, 1000, '#3E6068')),
      rect(130, 110, 740, 660, INK),
      group(
        { clip: box(156, 136, 688, 608) },
        rect(0, 0, 1000, 900, PAPER),
        drawWindLines(560),
        markMovablePart(
          'house home',
          drawRepeatedly(3, i =>
            place(
              fill('M-20 -250L100 -350L220 -250Z', INK) +
                rect(0, -252, 200, 270, ['#2E4E58', '#7A9A98', '#3E6068'][i]!) +
                rect(22, -210, 56, 66, PAPER) +
                rect(122, -210, 56, 66, PAPER) +
                rect(72, -118, 60, 130, RED) +
                writing(`${37 + i}`, 102, -86, 26, PAPER, 7),
              {
                x: 186 + i * 230,
                y: 650 + (i % 2) * 16 - 40 * set * Math.abs(Math.sin(seconds * 4 + i)),
                turn: [-4, 3, -2][i]! + 5 * set * Math.sin(seconds * 4 + i),
                scale: 0.84,
              },
            ),
          ),
          { does: { set: 'danc walk jump mov sway wak swim float shak sing' } },
        ),
        rect(0, 650, 1000, 200, '#DCCDA8'),
        drawSand(660, INK, 30),
        drawSeaweed(346, 380, 300),
        drawSeaweed(580, 360, 320),
      ),
      [374, 604].map(x => rect(x, 110, 20, 660, INK)).join(''),
      rect(90, 762, 820, 44, PAPER),
      markMovablePart(
        'curtain drape',
        shiftAroundPoint(40, 0, { narrow: 1 + 1.5 * draw }, drawCurtain(40, 60, 190, 760, RED, -1)) +
          shiftAroundPoint(960, 0, { narrow: 1 + 1.5 * draw }, drawCurtain(770, 60, 190, 760, RED, 1)),
        { does: { draw: 'clos shut draw' } },
      ),
      rect(20, 50, 960, 22, INK),
      fill('M-20 1130L90 960H910L1020 1130V1800H-20Z', PAPER),
      drawRepeatedly(5, i => drawLine(`M${90 + i * 205} 960L${-20 + i * 260} 1130V1800`, RED, 10, { opacity: 0.7 })),
      drawLine('M-20 1130H1020', '#C8B890', 10),
      fill(circle(500, 1250, 370, 150), INK) + fill(circle(500, 1240, 360, 142), '#FFFFFF'),
      drawLine(circle(500, 1240, 300, 112), '#3E6A9A', 10),
      markMovablePart(
        'mussel shell clam food hero',
        drawRepeatedly(11, i => {
          // Spreads eleven shells evenly round a full turn, starting near the top of the plate:
          // the first lands at about x 538, y 1163. Their scale grows from 0.5 to 1.05 along the
          // way, so no two are the same size.
          const [turn, u] = [(i / 11) * Math.PI * 2 - 1.4, 0.5 + i * 0.055];
          // The upper lid is a separate shape drawn over the orange flesh, and it lifts and tilts
          // with open. Adding i to the sine keeps the shells out of step. The ring is 226 wide but
          // only 78 high, to match the flattened plate.
          return place(
            fill('M-54 0C-40 -50 40 -52 58 -4C30 34 -34 34 -54 0Z', INK) +
              fill('M-34 2C-20 -18 26 -20 40 0C20 14 -18 14 -34 2Z', '#F08A3A') +
              (open > 0
                ? shiftAroundPoint(
                    0,
                    0,
                    { y: -22 * open * Math.abs(Math.sin(seconds * 6 + i)), turn: -10 * open },
                    fill('M-54 0C-40 -50 40 -52 58 -4C30 4 -34 4 -54 0Z', '#3E5A68'),
                  )
                : ''),
            { x: 500 + Math.cos(turn) * 226, y: 1240 + Math.sin(turn) * 78, scale: u, turn: i * 33 },
          );
        }),
        { does: { open: 'open clos snap clack sing talk danc mov clap' } },
      ),
    ],
    { dark: [drawEdgeShadow('foot', 360, 0.4), drawEdgeShadow('top', 120, 0.3)] },
  );
