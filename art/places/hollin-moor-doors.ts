/*
 * Draws a crowd of small doors behind one large doorway with a table set inside it. `open` lights
 * the small doors a few at a time, `shut` swings the large green leaf across its opening and fades
 * the light falling out of it, and `come` brings in a silhouette. The silhouette is painted before
 * the leaf, so a closing door passes in front of it.
 */
import { shade } from '../lib/colour';
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { GOLD, INK, MOON } from './hollin-moor-outside';
import type { StoryPlaces } from './kit';
import { ARRIVAL_VERBS, drawSilhouette, PERSON_WORDS } from './kit/figure';
import { drawStars } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
  verticalGradient,
  writing,
} from './kit/placeDrawing';
import { drawDoor } from './kit/rooms';

/**
 * The leaf hangs from x 336, and its free edge moves from 180 to 180 + 484 = 664, exactly filling
 * the opening from 676 to 1510 at `shut` 1. Near 0.32 the edge crosses the hinge line and the leaf
 * is a sliver. The two inner panels have fixed corners, so they are drawn just while `shut` is at
 * most 0.02.
 */
export const drawRowsOfDoors: StoryPlaces['views'][string] = ({ open = 0, shut = 0, come = 0, seconds = 0 } = {}) => {
  const colours = ['#A8485A', '#3E8A8A', '#D8A23A', '#5A6AB8', '#D87A4A', '#8A4A9A', '#C8C0D8'];
  return createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, verticalGradient([INK, '#2A1A54', '#4A347A'], 0, 1500)),
      drawStars(70, 900, MOON, 3),
      markMovablePart(
        'other behind thirty',
        drawRepeatedly(4, r =>
          drawRepeatedly(7 - r, i => {
            // Rows hold 7, 6, 5 and 4 doors and scale up from 0.42 to 0.84, so later, lower rows
            // overlap the earlier ones as if nearer.
            const u = 0.42 + r * 0.14;
            // `x` is the left edge: the slot's centre less half of the 200 * u width.
            const [x, foot] = [(i + 0.5) * (1000 / (7 - r)) - 100 * u, 330 + r * 170 + (i % 2) * 26];
            // Stepping by 3 through seven colours means no colour repeats within a row.
            const colour = colours[(i * 3 + r) % 7]!;
            return (
              fill(circle(x + 100 * u, foot, 130 * u, 15 * u), INK) +
              drawDoor(x, foot, 200 * u, 420 * u, colour, {
                arch: (i + r) % 2 === 0,
                kind: (['panels', 'planks', 'glass'] as const)[(i + r) % 3]!,
                frame: shade(colour, 0.4),
                open: open > 0.1 + (((i * 3 + r * 5) % 11) / 11) * 0.8 ? '#FFE2A0' : undefined,
              })
            );
          }),
        ),
      ),
      rect(300, 640, 400, 870, '#2E5A40') + rect(336, 676, 328, 834, '#FFE2A0'),
      rect(336, 1300, 328, 210, '#E8B878') +
        rect(430, 1180, 140, 14, '#8A5A4A') +
        [444, 546].map(x => rect(x, 1194, 10, 110, '#8A5A4A')).join(''),
      drawRepeatedly(4, i => fill(circle(446 + i * 36, 1174, 15, 5), '#FFFFFF')),
      markMovablePart(
        PERSON_WORDS,
        come > 0 ? drawSilhouette(500, 1500 + 160 * come, 520 + 420 * come, { seconds, colour: '#2A1A54' }) : '',
        { does: { come: ARRIVAL_VERBS } },
      ),
      markMovablePart(
        'door',
        shut > 0.02
          ? fillArea(
              `336 676,336 1510,${180 + 484 * shut} ${1620 - 110 * shut},${180 + 484 * shut} ${600 + 76 * shut}`,
              '#4E9A5E',
            ) + fill(circle(206 + 430 * shut, 1070, 13), GOLD)
          : fillArea('336 676,336 1510,180 1620,180 600', '#4E9A5E') +
              fillArea('318 720,318 1000,200 1020,200 690', '#3E8450') +
              fillArea('318 1060,318 1420,200 1500,200 1080', '#3E8450') +
              fill(circle(206, 1070, 13), GOLD),
        { does: { shut: 'clos shut slam', open: 'open creak swing wak' } },
      ),
      drawRepeatedly(6, i => drawLine(`M676 ${1420 - i * 104}H${694}`, MOON, 6)) +
        drawRepeatedly(6, i => writing(`${i + 2}`, 726, 1420 - i * 104, 26, MOON, 6)),
      drawPlacedThing('fish', 770, 1424, 26, { colour: GOLD }),
      fill(circle(500, 1540, 330, 26), INK, { opacity: 0.5 }),
    ],
    {
      dark: [drawEdgeShadow('foot', 280, 0.35)],
      light: [
        drawLightShaft('336 1510,664 1510,820 1778,240 1778', '#FFE2A0', 0.6 * (1 - shut), 0.1),
        drawShine(500, 1000, 330, GOLD, 0.3 * (1 - shut)),
      ],
    },
  );
};
