/*
 * Draws three places: a hanging rope framing a distant ship, a scene split between night and day,
 * and a quay with a crowd under a clock tower. Small builders for the gallows, the ship and the
 * town return drawing strings at a given position, so the views reuse them at different sizes.
 * Each view turns its motion amounts into shifts and turns around chosen pivots and passes a list
 * of pieces, back to front, to createPlaceDrawing. Nothing is remembered between calls.
 */
import { markMovablePart } from '../lib/movableParts';
import { box, circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawSea, drawSky, drawStars, drawSunOrMoonDisc } from './kit/land';
import { arc, CLOCK_MOVEMENT_VERBS, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
  verticalGradient,
  writing,
} from './kit/placeDrawing';
import { drawTerracedHouses } from './kit/town';

/**
 * Matched by position, so a colour inserted in the middle shifts the names after it. The pen
 * colour in the manner settings repeats the INK value as a literal.
 */
const [INK, UMBER, PAPER, STRAW, RED, SLATE] = ['#1E1812', '#6A4E34', '#F0E4C4', '#D2B478', '#B8342A', '#5E7076'];

/**
 * Here x is the left side of the post, foot the top of the platform and u the scale applied to
 * each measure. With x 90, foot 800 and u 0.5, the post runs from y 520 to 800 and the rope hangs
 * at x 215. The loop is a relative path that goes down 96u and back up 96u, so it closes where the
 * rope ends.
 */
const gallows = (x: number, foot: number, u: number) =>
  rect(x, foot - 560 * u, 30 * u, 560 * u, UMBER) +
  rect(x - 20 * u, foot - 570 * u, 330 * u, 30 * u, UMBER) +
  drawLine(`M${x + 26 * u} ${foot - 430 * u}L${x + 150 * u} ${foot - 556 * u}`, UMBER, 22 * u) +
  drawLine(`M${x + 250 * u} ${foot - 548 * u}V${foot - 400 * u}`, STRAW, 9 * u) +
  drawLine(
    `M${x + 250 * u} ${foot - 400 * u}c${-44 * u} ${40 * u} ${-30 * u} ${96 * u} 0 ${96 * u}c${30 * u} 0 ${44 * u} ${-56 * u} 0 ${-96 * u}`,
    STRAW,
    9 * u,
  ) +
  rect(x - 80 * u, foot, 470 * u, 40 * u, '#8A6844') +
  drawRepeatedly(5, i => rect(x - 60 * u + i * 104 * u, foot + 40 * u, 22 * u, 150 * u, UMBER)) +
  rect(x - 80 * u, foot - 110 * u, 12 * u, 110 * u, RED) +
  rect(x + 376 * u, foot - 110 * u, 12 * u, 110 * u, RED) +
  rect(x - 80 * u, foot - 118 * u, 470 * u, 14 * u, RED);
/**
 * The point x, y lies on the bottom line of the hull, and heights are subtracted from it. Each
 * sail row holds an offset from x and the height of the sail's top edge; -103 and 97 are the
 * middles of the two masts, so moving a mast means moving its pair of sails. The ! marks skip the
 * check for a missing number, so each row needs both.
 */
const brig = (x: number, y: number, u: number) =>
  fill(
    `M${x - 260 * u} ${y - 90 * u}L${x - 200 * u} ${y}H${x + 190 * u}L${x + 270 * u} ${y - 110 * u}Q${x} ${y - 60 * u} ${x - 260 * u} ${y - 90 * u}Z`,
    UMBER,
  ) +
  rect(x - 110 * u, y - 500 * u, 15 * u, 430 * u, INK) +
  rect(x + 90 * u, y - 460 * u, 15 * u, 390 * u, INK) +
  [
    [-103, 430],
    [-103, 290],
    [97, 400],
    [97, 270],
  ]
    .map(([dx, h]) =>
      fill(
        `M${x + (dx! - 90) * u} ${y - h! * u}H${x + (dx! + 90) * u}Q${x + (dx! + 110) * u} ${y - (h! - 70) * u} ${x + (dx! + 100) * u} ${y - (h! - 116) * u}H${x + (dx! - 100) * u}Q${x + (dx! - 74) * u} ${y - (h! - 60) * u} ${x + (dx! - 90) * u} ${y - h! * u}Z`,
        PAPER,
      ),
    )
    .join('') +
  drawLine(
    `M${x + 268 * u} ${y - 108 * u}L${x + 400 * u} ${y - 190 * u}M${x - 103 * u} ${y - 500 * u}L${x - 256 * u} ${y - 92 * u}`,
    INK,
    6 * u,
  );
/**
 * Colours, roof style and seed are fixed here, so the views using it differ only in the ground
 * line and the height they pass.
 */
const town = (foot: number, high = 190) =>
  drawTerracedHouses(foot, high, ['#D8C296', '#C8A878', '#E2D2AA', '#B89A74'], {
    roof: '#8A4A34',
    top: 'hip',
    wide: 130,
    seed: 21,
    part: 0.4,
    trim: PAPER,
  });

/**
 * In the first view the rope turns around y 30, inside the height of the overhead beam, so it
 * swings from the beam by at most 8 degrees at swing 1. The loop is stroked twice along one path,
 * 56 wide in dark and 40 in straw, which leaves an 8-unit rim on each side; keep the two paths
 * identical. The apple shifts left from the start of fall, but its drop is tied to the span from
 * 0.35 to 1, so it rolls along the rail before going over.
 */
export const noSuchMondayPlaces: StoryPlaces = {
  manner: {
    screen: 'hatch',
    size: 6,
    angle: 48,
    rough: 0.75,
    shadow: '#2A1E14',
    inks: [INK, '#7A6244', '#D8C08C', PAPER],
    pull: 0.36,
    pen: '#1E1812',
    stray: 1.4,
    paper: 0.08,
  },
  views: {
    '': ({ go = 0, swing = 0, fall = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#B89A6A', '#E8CC94', PAPER], 800),
          drawSunOrMoonDisc(500, 470, 150, '#FFF8E2'),
          markMovablePart(
            'ship boat brig sail',
            shiftAroundPoint(
              500,
              720,
              { x: -620 * go, y: 5 * Math.sin(seconds * 3) * arc(go), turn: 2 * Math.sin(seconds * 2.2) * arc(go) },
              brig(500, 720, 0.62),
            ),
            { does: { go: 'sail go leav mov pass com drift float cross depart' } },
          ),
          drawSea(690, [SLATE, '#8A988A'], PAPER, { to: 960, count: 12 }),
          rect(0, 900, 1000, 880, '#C2A678'),
          drawRepeatedly(9, i => rect(0, 960 + i * 96, 1000, 8, '#8A6844')),
          rect(-20, -10, 1040, 84, UMBER) + rect(-20, 54, 1040, 20, '#4E3824'),
          markMovablePart(
            'rope noose loop hero',
            shiftAroundPoint(
              500,
              30,
              { turn: 8 * swing * Math.sin(seconds * 2.6) },
              [
                drawLine('M500 60V236', UMBER, 54) +
                  drawLine('M500 60V236', STRAW, 40) +
                  drawLine('M474 120L526 96M474 160L526 136M474 200L526 176', UMBER, 7),
                drawRepeatedly(5, i => rect(462, 210 + i * 26, 76, 22, i % 2 ? STRAW : '#E2C88E', 10)),
                drawLine(
                  'M500 340C270 390 210 560 250 690C290 820 400 850 500 850C600 850 710 820 750 690C790 560 730 390 500 340Z',
                  UMBER,
                  56,
                ),
                drawLine(
                  'M500 340C270 390 210 560 250 690C290 820 400 850 500 850C600 850 710 820 750 690C790 560 730 390 500 340Z',
                  STRAW,
                  40,
                ),
                drawRepeatedly(26, i => {
                  // Spaces 26 strand marks evenly clockwise round an ellipse that follows the
                  // loop: mark 0 is at the top, y 358, and mark 13 at the bottom, y 854. The
                  // strokes share one slant instead of turning with the curve.
                  const turn = (i / 26) * Math.PI * 2;
                  const [x, y] = [500 + Math.sin(turn) * 256, 606 - Math.cos(turn) * 248];
                  return drawLine(`M${x - 13} ${y - 9}L${x + 13} ${y + 9}`, UMBER, 6);
                }),
              ].join(''),
            ),
            { does: { swing: 'swing sway mov danc wav turn' } },
          ),
          [110, 890].map(x => rect(x - 22, 1120, 44, 400, RED)).join('') +
            rect(-20, 1090, 1040, 54, RED, 20) +
            rect(-20, 1096, 1040, 12, '#D8604E'),
          markMovablePart(
            'apple fruit',
            shiftAroundPoint(
              690,
              1030,
              { x: -190 * fall, y: 700 * span(fall, 0.35, 1) ** 2, turn: -330 * fall },
              fill(
                'M690 990C650 960 610 1000 616 1050C622 1094 660 1100 690 1090C720 1100 760 1094 764 1050C770 1000 730 960 690 990Z',
                '#C8302A',
              ) +
                fill(circle(756, 1030, 34, 40), '#F6E8C0') +
                drawLine('M690 990Q690 960 712 946', UMBER, 8) +
                fill('M700 968Q740 930 770 956Q736 984 700 968Z', '#6A8A4A'),
            ),
            { does: { fall: 'fall roll drop tumbl mov slip' } },
          ),
        ],
        { dark: [drawEdgeShadow('foot', 420, 0.4), drawEdgeShadow('top', 120, 0.2)] },
      ),
    // The split at x 500 depends on painting order. A full pale disc is drawn first, the day sky
    // then covers its right half, and a red disc clipped to that side completes the circle. The
    // ship bobs by go and not by time, so it is still whenever go is. At go 1 its centre reaches
    // 1180 and its stern about 1008, just beyond the picture edge at 1000.
    brig: ({ go = 0 } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 500, 1778, verticalGradient(['#161E2A', '#2E4250', '#5E7076'], 0, 900)),
          drawStars(40, 420, PAPER),
          fill(circle(500, 420, 250), PAPER),
          group(
            { clip: box(0, 0, 500, 1778) },
            town(800, 190),
            rect(0, 796, 500, 1000, '#26343E'),
            gallows(90, 800, 0.5),
          ),
          rect(500, 0, 500, 1778, verticalGradient(['#E8843A', '#F8C06A', PAPER], 0, 900)),
          group(
            { clip: box(500, 0, 500, 1778) },
            fill(circle(500, 420, 250), '#D8402E'),
            markMovablePart(
              'ship boat brig hero',
              shiftAroundPoint(
                760,
                800,
                { x: 420 * go, y: 6 * Math.sin(go * 30), turn: 2 * Math.sin(go * 22) },
                brig(760, 800, 0.66),
              ),
              { does: { go: 'sail go leav mov pass com drift float cross depart' } },
            ),
            rect(500, 790, 500, 1000, '#C8783A'),
          ),
          fill(circle(400, 350, 34) + circle(350, 480, 48) + circle(440, 560, 24), '#D8CCA8'),
          writing('14', 380, 420, 150, SLATE, 7) + writing('3', 620, 420, 150, PAPER, 7),
          drawManyRandomly(40, 8, ({ between }) => {
            // The left end of a streak decides its colour, with 440 as the limit. The shortest
            // streak is 60 long, so one starting at 440 reaches the middle; the red bar painted
            // afterwards hides x 472 to 528.
            const [x, y] = [between(-40, 900), between(830, 1740)];
            return rect(x, y, between(60, 220), 8, x < 440 ? '#4A6270' : '#FFD88A', 4);
          }),
          rect(472, -10, 56, 1800, RED) + rect(472, -10, 16, 1800, '#E8604A'),
          drawRepeatedly(9, i => rect(460, 60 + i * 210, 80, 30, '#8A2018', 6)),
        ],
        { dark: [drawEdgeShadow('foot', 360, 0.4)], light: [drawShine(640, 420, 330, '#FFE2A0', 0.3)] },
      ),
    quay: ({ hats = 0, cheer = 0, spin = 0, ...now } = {}) => {
      // Read from the rest object, not destructured beside hats, so that seconds stays in "now"
      // when it is handed on to the seagull.
      const seconds = now.seconds ?? 0;
      // Drawn around its own origin at the neck, then placed and scaled. The number i picks coat,
      // face, hat and mouth by separate remainders: 7 gives coat 2, face 1, hat 1 and a round
      // mouth, while multiples of 4 smile. It must be a whole number from 0 up, or the hat lookup
      // finds no function to call. Eyes and mouth follow the hat, so a brim cannot cover them.
      const onlooker = (x: number, y: number, u: number, i: number) =>
        place(
          fill(
            'M-74 190V60C-74 10 -40 -4 0 -4C40 -4 74 10 74 60V190Z',
            [SLATE, '#8A3A2E', UMBER, '#A8844E', '#4A5A5E'][i % 5]!,
          ) +
            fill(circle(0, -50, 42, 50), ['#F0CDA8', '#E2B48E', '#F6DCC0'][i % 3]!) +
            shiftAroundPoint(
              0,
              -60,
              { y: -74 * hats, x: 30 * hats, turn: 16 * hats },
              [
                () => fill('M-84 -76Q0 -104 84 -76L40 -84L34 -134H-34L-40 -84Z', INK),
                () => fill('M-54 -40C-64 -120 64 -120 54 -40C40 -84 -40 -84 -54 -40Z', PAPER),
                () => fill('M-80 -84L0 -136L80 -84Q0 -64 -80 -84Z', INK),
                () => fill('M-48 -56C-52 -116 52 -116 48 -56L60 -46H-60Z', '#8A3A2E'),
              ][(i * 3) % 4]!(),
            ) +
            [-15, 15].map(dx => fill(circle(dx, -50, 5.5), INK)).join('') +
            (i % 4 ? fill(circle(0, -24, 8, 5), '#8A3A2E') : drawLine('M-12 -26Q0 -18 12 -26', '#8A3A2E', 5)),
          { x, y, scale: u },
        );
      // The hands start at about a minute to eight and keep a clock's 12 to 1 ratio: at spin 1 one
      // has made half a turn and the other six full ones. The crowd is painted from the back row
      // forward, 9, 8 and 7 people at growing scale. Jumps use an absolute sine, so nobody sinks
      // below standing height, and the phase differs by person and row. The quay front at y 990
      // comes later and hides the lower edge of the front row, which stays below it even at the
      // top of a full jump.
      return createPlaceDrawing(
        [
          drawSky(['#D8C69A', PAPER], 700),
          town(560, 210),
          rect(360, 150, 280, 460, '#D8C296') + fill('M336 156L500 -60L664 156Z', SLATE),
          fill(circle(500, 310, 112), INK) + fill(circle(500, 310, 98), '#FFF8E2'),
          drawRepeatedly(12, i => `<g transform="rotate(${i * 30} 500 310)">${rect(497, 220, 6, 18, INK)}</g>`),
          markMovablePart(
            'clock time hand tower',
            shiftAroundPoint(500, 310, { turn: 180 * spin }, drawLine('M500 310L446 342', RED, 10)) +
              shiftAroundPoint(500, 310, { turn: 2160 * spin }, drawLine('M500 310L492 232', RED, 10)),
            { does: { spin: `${CLOCK_MOVEMENT_VERBS} strik` } },
          ),
          rect(0, 560, 1000, 440, '#8A7048'),
          markMovablePart(
            'crowd people man woman everybody everyone audience person onlooker they hero',
            [0, 1, 2]
              .map(row =>
                drawRepeatedly(9 - row, i =>
                  onlooker(
                    40 + row * 50 + i * (118 + row * 16),
                    640 + row * 130 - 44 * cheer * Math.abs(Math.sin(seconds * 5 + i * 1.7 + row)),
                    0.62 + row * 0.16,
                    i * 2 + row * 3,
                  ),
                ),
              )
              .join(''),
            {
              does: {
                hats: 'tak rais lift greet',
                cheer: 'cheer jump danc wav clap shout sing mov go laugh celebrat scream bow',
              },
            },
          ),
          rect(0, 990, 1000, 800, '#A88A60') + rect(0, 990, 1000, 26, '#C8AC7E'),
          drawRepeatedly(14, i => rect((i % 7) * 150 + (i > 6 ? 75 : 0), i > 6 ? 1110 : 1016, 6, 94, UMBER)) +
            rect(0, 1106, 1000, 6, UMBER),
          drawSea(1204, [SLATE, '#2E3A3E'], PAPER, { count: 12 }),
          [120, 880].map(x => rect(x - 22, 1420, 44, 380, RED)).join('') +
            rect(-20, 1390, 1040, 54, RED, 20) +
            rect(-20, 1396, 1040, 12, '#D8604E'),
          drawCreature('seagull', 260, 1394, 130, now, { names: 'bird gull' }),
        ],
        { dark: [drawEdgeShadow('foot', 300, 0.4)] },
      );
    },
  },
};
