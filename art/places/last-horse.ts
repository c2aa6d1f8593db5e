/*
 * Draws a shore with stranded boats and the inside of a church with an arched window as SVG, and
 * passes on a third view built elsewhere. The two views here turn plain numbers, progress values
 * and a running clock in seconds, straight into coordinates and keep nothing between calls. The
 * list given to createPlaceDrawing runs from back to front, so moving an entry changes what hides
 * what. markMovablePart ties a piece of a picture to words and to the value that moves it.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawSunOrMoonDisc } from './kit/land';
import { shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawStandingThing,
  fill,
  rect,
  writing,
} from './kit/placeDrawing';
import { drawMasonry } from './kit/town';
import { drawSand, drawWaves, drawWindLines } from './last-horse-sea';
import { drawStreet } from './last-horse-street';

const [INK, SEA, PAPER, RED] = ['#0F2430', '#4A7078', '#F1E6CF', '#E0401F'];

/**
 * Drawn around its own origin, with the lowest point at 60 and the masthead at -430, so x and y
 * place the waterline rather than a corner. colour changes planks, mast and rigging; the stripe
 * stays RED and the sail PAPER.
 */
const hull = (x: number, y: number, u: number, turn: number, colour = INK) =>
  place(
    fill('M-190 -90C-150 30 -90 60 0 60C100 60 160 20 200 -110C100 -70 -100 -64 -190 -90Z', colour) +
      fill('M-176 -62C-100 -40 100 -44 184 -80L176 -56C90 -22 -90 -20 -168 -38Z', RED) +
      rect(-12, -430, 16, 360, colour) +
      fill('M10 -420C110 -330 120 -200 14 -120Z', PAPER) +
      drawLine('M-6 -420L-170 -86M0 -420L180 -104', colour, 5),
    { x, y, scale: u, turn },
  );
const cracks = (burst: number) =>
  drawRepeatedly(9, i => {
    // Steps of 0.7 radians from 0.3 end at 5.9 for the ninth crack, just short of a full turn of
    // 6.28, so the last gap is about as wide as the others.
    const turn = i * 0.7 + 0.3;
    // All growth happens while burst goes from 0 to 0.4. The flood starts at the same 0.4, so
    // change both numbers together.
    const far = 330 * span(burst, 0, 0.4);
    // Two relative strokes of half the length each, the second bent by 0.2 radians. With i at 0
    // and far at 330 the elbow lands near 818 403, from 660 + 0.955 * 165 and 340 + 0.296 * 165 +
    // 14.
    return drawLine(
      `M660 340l${Math.cos(turn) * far * 0.5} ${Math.sin(turn) * far * 0.5 + 14}l${Math.cos(turn + 0.2) * far * 0.5} ${Math.sin(turn + 0.2) * far * 0.5}`,
      PAPER,
      7,
    );
  });
/**
 * The shore view has a value of the same name that hides this function there. The church view must
 * not gain one, or its call below would break.
 */
const flood = (burst: number, seconds: number) => {
  const far = span(burst, 0.4, 1);
  // The empty string matters at zero, because the formulas would still give waves at 1760 and a
  // jet 260 wide. As far reaches 1 the waves stand at 860, the lower edge of the glass, and the
  // foot of the jet spans 200 to 960.
  return far > 0
    ? drawWaves(860 + (1 - far) * 900, 8, 130, '#7AA8A0', SEA, PAPER, seconds * 2) +
        fill(
          `M560 340Q${700 - 260 * far} ${700 * far + 300} ${500 - 300 * far} 1100H${760 + 200 * far}Q780 600 700 340Z`,
          '#8AB8B0',
          { opacity: 0.9 },
        )
    : '';
};

/**
 * Every value defaults to 0, and the argument of the views written here to an empty object, so
 * calling one with nothing gives the picture at rest. The names under does repeat a view's value
 * names; rename both together.
 */
export const lastHorsePlaces: StoryPlaces = {
  manner: {
    screen: 'lines',
    size: 8,
    angle: 8,
    rough: 0.75,
    shadow: '#0F2430',
    inks: [INK, '#3A5E68', '#C8C4B0', PAPER],
    pull: 0.5,
    stray: 3,
    paper: 0.07,
  },
  views: {
    '': ({ rock: calm = 0, flood = 0, come = 0, set = 0, lit = 0, seconds = 0 } = {}) => {
      // Flooding also floats the boats: with rock at 0.2 and flood at 0.7, everything below that
      // reads rock uses 0.7.
      const rock = Math.max(calm, flood);
      // A rising rock levels the boats from their resting tilts of 17 and -15 degrees and replaces
      // the dry channel with shallow water, fully opaque from about 0.42. The wave part draws
      // nothing and only ties words to flood. The high water comes last so that it covers boats
      // and anchor; its shift shrinks from 1500 to 250, lifting the waves from 1800, below the
      // picture's edge at 1778, to 550.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, PAPER),
          drawWindLines(620),
          markMovablePart('sun moon', drawSunOrMoonDisc(760, 560 + 300 * set, 84, RED), {
            does: { set: 'set go sink down disappear' },
          }),
          fill('M0 800H1000V830H0Z', INK),
          fill('M0 790Q250 750 420 792Q700 830 1000 780V826H0Z', SEA),
          markMovablePart(
            'church house tower',
            rect(560, 690, 34, 110, INK) +
              fill('M550 692L577 600L604 692Z', INK) +
              rect(594, 740, 90, 60, INK) +
              (lit > 0
                ? rect(570, 716, 14, 24, '#FFD25A', 5, { opacity: lit }) +
                  rect(620, 760, 18, 20, '#FFD25A', 3, { opacity: lit })
                : ''),
            { does: { lit: 'light lit glow shin' } },
          ),
          rect(0, 826, 1000, 960, '#DCCDA8'),
          drawSand(850),
          rock > 0
            ? group({ opacity: Math.min(1, rock * 2.4) }, drawWaves(860, 9, 105, '#7A9A98', SEA, PAPER, seconds))
            : '',
          markMovablePart('wave sea water tide tsunami ocean', '', {
            does: { flood: 'com ris crash return flood go hit roll' },
          }),
          markMovablePart(
            'white horse',
            come > 0
              ? drawStandingThing(
                  'horse',
                  560 - 40 * come,
                  1010 + 420 * come + (1 - span(come, 0, 0.5)) * 90,
                  150 + 330 * come,
                  { colour: '#FFFFFF', edge: INK, as: { gait: 'walk', phase: come < 1 ? (seconds * 1.1) % 1 : 0 } },
                )
              : '',
            { does: { come: 'walk com run step appear ris emerg gallop trot leav jump' } },
          ),
          markMovablePart(
            'boat ship hero',
            hull(
              760,
              1010 + 26 * rock * Math.sin(seconds * 2.6),
              0.82,
              17 - 17 * rock + 9 * rock * Math.sin(seconds * 2.1),
            ) +
              hull(
                300,
                1130 + 34 * rock * Math.sin(seconds * 2.3 + 1),
                1.15,
                -15 + 15 * rock + 8 * rock * Math.sin(seconds * 1.9 + 1),
              ),
            { does: { rock: 'rock bob sway float swim mov danc sail' } },
          ),
          rock > 0
            ? ''
            : fill(
                'M420 826C470 1000 380 1200 520 1400C600 1520 560 1660 640 1778H980C840 1640 860 1480 740 1360C560 1200 600 1000 470 826Z',
                '#C2B08A',
              ),
          drawLine('M300 1190C420 1280 620 1300 760 1420', INK, 9),
          drawPlacedThing('anchor', 790, 1560, 200, { colour: INK }),
          drawMasonry(-10, 1560, 330, 230, SEA, { high: 60 }),
          drawPlacedThing('horseshoe', 440, 1640, 80, { colour: RED }),
          flood > 0.15
            ? group(
                { transform: `translate(0 ${1500 - 1250 * span(flood, 0.15, 0.9)})` },
                drawWaves(300, 15, 120, '#7A9A98', SEA, PAPER, seconds * 2),
              )
            : '',
        ],
        { lift: 300, dark: [drawEdgeShadow('foot', 420, 0.5)] },
      );
    },
    street: drawStreet,
    church: ({ listen = 0, burst = 0, seconds = 0 } = {}) => {
      // This outline clips the panes, water lines, ear and fish. The dark frame behind follows the
      // same arch, 40 wider at each side, 50 higher and 30 lower, so reshape the two together.
      const window = 'M150 860V420C150 200 330 60 500 0C670 60 850 200 850 420V860Z';
      // The bars at 383 and 617 split the glass into three nearly equal lights and come after the
      // clipped group so that they cross the ear. At full listen the ear swells between 0.94 and
      // 1.18 of its size; at 0 it stands still.
      return createPlaceDrawing(
        [
          drawMasonry(0, 0, 1000, 1000, '#2E4E58', { high: 70, wide: 150 }),
          fill('M110 890V410C110 170 310 20 500 -50C690 20 890 170 890 410V890Z', INK),
          group(
            { clip: window },
            rect(0, 0, 1000, 900, '#6AA09A'),
            drawRepeatedly(13, i =>
              drawLine(`M-20 ${40 + i * 70}q90 -46 180 0t180 0t180 0t180 0t180 0t180 0`, '#4E8884', 12),
            ),
            markMovablePart(
              'ear sea water wave',
              shiftAroundPoint(
                540,
                500,
                {
                  size: 1 + 0.12 * listen * Math.sin(seconds * 3) + 0.06 * listen,
                  turn: 5 * listen * Math.sin(seconds * 1.7),
                },
                fill(
                  'M560 800C480 850 400 800 410 700C416 640 340 600 320 480C296 300 420 170 560 180C720 190 780 330 730 470C700 560 640 580 640 660C640 730 620 770 560 800Z',
                  '#CFE4D4',
                ),
                drawLine(
                  'M400 500C350 330 460 230 570 240C680 250 710 350 670 440C640 510 580 520 580 600M470 480C450 380 500 320 570 330C630 340 630 410 590 440C540 470 500 540 540 590C560 640 500 700 470 660',
                  '#3E7A78',
                  24,
                ),
              ),
              { does: { listen: 'listen hear wiggl mov twitch grow wav lean press' } },
            ),
            drawPlacedThing('fish', 250, 330, 60, { colour: RED }),
            drawPlacedThing('fish', 790, 760, 46, { colour: RED, flip: true }),
          ),
          [383, 617].map(x => rect(x - 9, 40, 18, 830, INK)).join(''),
          rect(130, 540, 740, 16, INK),
          drawLine('M640 300L668 330L650 356L690 392', PAPER, 5),
          markMovablePart('window glass crack', burst > 0 ? cracks(burst) + flood(burst, seconds) : '', {
            does: { burst: 'break burst crack shatter splinter explod flood' },
          }),
          rect(90, 860, 820, 50, '#C8C4A8'),
          rect(0, 1000, 1000, 780, '#DCCDA8'),
          drawSand(1010, INK, 40),
          drawRepeatedly(3, i => {
            // Rows land at y 1090, 1290 and 1550, the squared term widening the gaps towards the
            // viewer. Benches grow taller, 120 to 220, but narrower, 330 to 210, so the aisle
            // between each pair opens from 380 to 620.
            const [y, high, w] = [1090 + i * 170 + i * i * 30, 120 + i * 50, 330 - i * 60];
            return [-20, 1020 - w]
              .map(
                x => rect(x, y, w, high, i % 2 ? '#5A3A2E' : '#46302A') + rect(x - 6, y - 20, w + 12, 26, '#8A6A4E', 8),
              )
              .join('');
          }),
          rect(30, 560, 110, 150, '#3E2A24') + writing('41', 85, 622, 56, PAPER, 7),
          drawPlacedThing('crab', 100, 700, 46, { colour: RED }),
          markMovablePart(
            'rope bell',
            drawLine('M880 -20C872 300 892 620 878 1010', RED, 34) +
              drawRepeatedly(18, i => drawLine(`M866 ${20 + i * 56}l28 20`, INK, 6)) +
              fill(circle(878, 1040, 40, 54), RED) +
              drawLine('M862 1080L838 1190M878 1084V1206M894 1080L920 1196', RED, 13),
          ),
        ],
        { dark: [drawEdgeShadow('foot', 460, 0.45)] },
      );
    },
  },
};
