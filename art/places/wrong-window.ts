/*
 * Defines the picture set of one story setting, a window with letters in it, as functions that
 * turn movement progress into a finished drawing. Each view written here hands createPlaceDrawing
 * a list of SVG pieces, where later pieces cover earlier ones, plus dark and light overlays. The
 * progress object goes on to the visitor, climber, sign and creature helpers, while
 * markMovablePart ties words to the progress keys those helpers read. The wall and the yard are
 * shared by the dawn and snow views, so a change to either shows in both.
 */
import { mix } from '../lib/colour';
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawCurtain, drawShelves } from './kit/furnishing';
import { drawGround, drawHorizontalBands, drawRain, drawSky, drawSnowflakes, drawSunOrMoonDisc } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
} from './kit/placeDrawing';
import { drawWindow } from './kit/rooms';
import { drawSnowman } from './kit/snowman';
import { drawMasonry, drawRoofTiles, drawSkyline, near } from './kit/town';
import { CORAL, CREAM, houseInteriorPlaces, INK, LAMP, letter, NAVY, SLATE } from './wrong-window-inside';
import { drawHelloSign } from './wrong-window-line';
import { drawClimber, drawVisitor } from './wrong-window-visitor';

/**
 * Draws a whole house front: fifteen window slots in three columns and five rows, then one larger
 * window with two letters, and a vertical strip in the trim colour last.
 */
const across = (wall: string, { lit = LAMP, dark = INK, trim = SLATE } = {}) =>
  rect(0, 0, 1000, 1778, wall) +
  drawRepeatedly(15, i => {
    const [x, y] = [60 + (i % 3) * 320, 60 + Math.floor(i / 3) * 330];
    // Slot 5 falls at 700, 390, where the larger window is drawn separately, so it stays empty
    // here.
    const isHis = i === 5;
    // The remainder picks the pane colour: slots 2, 6, 10 and 14 get the half-lit mix and the
    // others are dark. Curtains land on slots 1, 9 and 13.
    return isHis
      ? ''
      : drawWindow(x, y, 190, 220, [dark, dark, mix(lit, dark, 0.45), dark][(i * 7) % 4]!, { frame: trim }) +
          ((i * 5) % 4 === 1 ? drawCurtain(x, y, 60, 220, CORAL, -1) : '');
  }) +
  drawWindow(680, 330, 230, 280, lit, {
    frame: CREAM,
    bars: [2, 1],
    view:
      rect(690, 480, 90, 9, '#C87A3E') +
      drawPlacedThing('bookstack', 730, 480, 60) +
      drawPlacedThing('desklamp', 870, 610, 130, { colour: CORAL }),
  }) +
  letter(748, 420, 66, -3) +
  letter(846, 426, 66, 4) +
  rect(360, 0, 17, 1778, trim);
/**
 * Lays a ground from y downwards and scatters fifty faint white ovals over it.
 */
const yard = (y: number, colours: string[]) =>
  drawGround(y, colours) +
  drawManyRandomly(50, 6, ({ between }, i) => {
    // The power of 1.3 crowds the ovals towards the top, and their size grows with t, from 26 by 9
    // to nearly 70 by 24, so the ground seems to recede.
    const t = (i / 50) ** 1.3;
    return fill(circle(between(0, 1000), y + 24 + t * (1750 - y), 26 + t * 44, 9 + t * 15), '#FFFFFF', {
      opacity: 0.08,
    });
  });

/**
 * The same names go to every tomcat in these views, so a story sentence can refer to it alike in
 * each.
 */
const CAT = 'cat kitten hero';

/**
 * The interior views are spread in last, so one of them would replace a view here that had the
 * same key.
 */
export const wrongWindowPlaces: StoryPlaces = {
  manner: {
    screen: 'grain',
    shadow: '#0E1430',
    inks: [INK, '#34508A', '#C87A5A', '#FFD08A', '#FFFAEC'],
    pull: 0.18,
    stray: 0.8,
  },
  views: {
    '': (now: MovementProgress = {}) => {
      // Both side walls of the near window frame use this colour.
      const pale = '#8A6A78';
      // Order matters here. The visitor comes after the lit window so that its dark sheet can dim
      // the room, and the cat comes after the visitor so that the sheet does not cover it. The
      // side walls and sill follow the rain, which therefore stays outside. The keys off, again
      // and flicker in the empty movable part must match those drawVisitor reads.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#1E2C5E'),
          drawMasonry(0, 0, 1000, 1240, '#22336A', { high: 44, wide: 110, seam: '#1A2754', seed: 6 }),
          drawRepeatedly(9, i => {
            // The nine windows start partly off the canvas. Number 4 would stand at 350, 260,
            // where the bright window is drawn instead, so it is skipped.
            const [x, y] = [-90 + (i % 3) * 440, -210 + Math.floor(i / 3) * 470];
            return i === 4
              ? ''
              : drawWindow(x, y, 300, 350, ['#131C46', '#18244F', '#131C46', '#2A3A70'][(i * 5) % 4]!, {
                  frame: '#3E5288',
                });
          }),
          drawCurtain(790, 260, 110, 350, '#4A3A6E', -1),
          rect(306, 0, 18, 1240, '#151F4A'),
          drawWindow(350, 210, 300, 400, '#FFC864', {
            frame: CREAM,
            bars: [2, 1],
            view:
              rect(350, 210, 300, 400, '#FFC864') +
              drawShelves(372, 240, 110, 120, '#C87A3E', ['books'], [CORAL, NAVY, '#5A9A6A'], 3) +
              drawPlacedThing('desklamp', 590, 606, 200, { colour: CORAL }),
          }),
          drawVisitor(now),
          markMovablePart('light lamp window', '', {
            does: { again: 'on back again', off: 'out off dark go' },
            keeps: { flicker: 'flicker blink' },
          }),
          drawCreature('tomcat', 470, 614, 90, now, { names: CAT, colour: INK, way: 200 }),
          drawRain(190, '#C8DCF6', { to: 1240 }),
          rect(0, 0, 40, 1778, pale) +
            rect(960, 0, 40, 1778, pale) +
            rect(36, 0, 10, 1240, CREAM) +
            rect(954, 0, 10, 1240, CREAM),
          near.sill(1230, '#B8806A'),
          drawPlacedThing('cactus', 190, 1244, 260, { colour: '#3E7A5A' }),
          drawPlacedThing('cup', 800, 1248, 130, { colour: CORAL }),
          place(rect(-130, -40, 260, 80, '#FFFFFF', 4) + drawLine('M150 -60L80 20', CORAL, 13), {
            x: 520,
            y: 1230,
            turn: -2,
          }),
          drawPlacedThing('radiator', 500, 1740, 330, { colour: '#A87E78' }),
        ],
        {
          dark: [drawEdgeShadow('foot', 420, 0.5), drawEdgeShadow('top', 160, 0.35)],
          light: [drawShine(500, 420, 520, LAMP, 0.7)],
        },
      );
    },
    // The view option paints its own background over the LAMP pane, then the shelves and lamp.
    // Three letters are drawn after the window and so lie over its bars, while the fourth lies far
    // below it, at the end of a dotted line that suggests its fall.
    close: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, NAVY),
          drawMasonry(0, 0, 1000, 1778, '#2E4478', { high: 60, wide: 140 }),
          drawWindow(130, 130, 740, 1000, LAMP, {
            frame: CREAM,
            bars: [2, 2],
            view:
              rect(130, 130, 740, 1000, '#F2A85A') +
              drawShelves(180, 190, 250, 330, '#B8683A', ['books', 'books'], [CORAL, NAVY, '#5A9A6A', CREAM], 3) +
              drawPlacedThing('desklamp', 740, 1110, 400, { colour: CORAL }),
          }),
          letter(300, 380, 210, -3),
          letter(690, 360, 210, 4),
          letter(500, 790, 230, -1),
          drawRain(60, '#DCE8F8'),
          drawCreature('tomcat', 800, 1160, 130, now, { names: CAT, colour: INK }),
          drawPlacedThing('daisy', 230, 1166, 170),
          drawPlacedThing('rosebush', 420, 1180, 90),
          drawLine('M690 1150C800 1230 560 1290 600 1370', CREAM, 7, { strokeDasharray: '4 26' }),
          letter(560, 1540, 250, 19),
        ],
        {
          dark: [drawEdgeShadow('foot', 260, 0.35), drawEdgeShadow('top', 130, 0.35)],
          light: [drawShine(500, 600, 560, '#FFE2A8', 0.5)],
        },
      ),
    // The climber is painted after the ladder and before the yard, so the ground hides its legs at
    // the start of the climb. Without climb progress drawClimber returns an empty string, but the
    // part is still marked with its names and verbs.
    dawn: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          across('#D8989A', { lit: '#FFE2A0', dark: '#8A7AA8', trim: CREAM }),
          drawPlacedThing('ladder', 610, 1240, 860, { colour: '#C88A4E', turn: 7 }),
          markMovablePart(
            'man theo boy someone somebody person he woman girl neighbour neighbor',
            drawClimber(now.climb ?? 0),
            {
              does: { climb: 'climb go step com ris walk run' },
            },
          ),
          yard(1160, ['#C8A0A0', '#7A6A96']),
          drawPlacedThing('bicycle', 200, 1330, 210, { colour: '#3E8A9A' }),
          drawPlacedThing('oak', 130, 1240, 560, { colour: '#8AA86A' }),
          drawPlacedThing('bench', 250, 1500, 170),
          drawCreature('dove', 700, 1450, 74, now, { names: 'bird pigeon hero' }),
          rect(430, 1440, 200, 9, '#F2D25A'),
          drawLine('M430 1444q-40 60 30 90', '#F2D25A', 9),
        ],
        {
          dark: [drawEdgeShadow('foot', 360, 0.35)],
          light: [drawLightShaft('0 0,420 0,960 1200,300 1300', '#FFF2D0', 0.4, 0.03)],
        },
      ),
    // Each house is a row of left edge, eaves height, width and colour. TypeScript infers the
    // mixed rows as arrays of string or number, which is why the values are cast where they are
    // used. The roof peak stands 160 above the eaves, and the bank and roof tiles are painted
    // later, over the foot of the houses.
    dusk: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#3A3A7A', '#C8688A', '#FFB880'], 850),
          drawSunOrMoonDisc(260, 560, 74, '#FFE9B8'),
          drawSkyline(860, 230, '#7A4A7A', { lit: LAMP, count: 14 }),
          [
            [-40, 880, 330, '#8A4A5E'],
            [300, 940, 300, '#6A4272'],
            [620, 860, 420, '#A85A5A'],
          ]
            .map(
              ([x, y, w, c]) =>
                fill(
                  `M${x} ${y}L${(x as number) + (w as number) / 2} ${(y as number) - 160}L${(x as number) + (w as number)} ${y}V1300H${x}Z`,
                  c as string,
                ) +
                rect((x as number) + (w as number) * 0.66, (y as number) - 210, 50, 130, INK) +
                drawWindow((x as number) + (w as number) * 0.3, (y as number) + 30, 70, 84, LAMP, { frame: CREAM }),
            )
            .join(''),
          near.bank(1230, '#4A3A66', 20),
          drawRoofTiles(1260, 6, 84, 66, ['#5A4878', '#42345E']),
          drawPlacedThing('chair', 190, 1330, 260, { colour: CORAL }),
          drawPlacedThing('wine', 340, 1300, 110),
          drawLine('M820 1250V640M740 700H900M760 760H880', INK, 9),
          drawCreature('tomcat', 640, 1240, 120, now, { names: CAT, colour: INK }),
        ],
        { lift: 300, dark: [drawEdgeShadow('foot', 380, 0.4)], light: [drawShine(260, 560, 420, '#FFD8A0', 0.5)] },
      ),
    // The line is painted before the cards and the cat, so both appear in front of it. At the
    // cat's x of 640 the curve is at about y 516 and rises at roughly 15 degrees, which the cat's
    // y of 512 and turn of -14 follow. Moving the line means moving the cat and the cards in
    // drawHelloSign too.
    mist: (now: MovementProgress = {}) => {
      // Here x is the left edge of the pane and wall the left edge of the 190 wide strip behind
      // it. They are separate because the strips run up to or past the canvas edges. Odd and even
      // rows of stones are offset by 70, and the last one runs past the bottom edge.
      const window = (x: number, wall: number) =>
        rect(wall, 0, 190, 1778, '#7A8AA8') +
        drawRepeatedly(24, i => rect(wall + (i % 2 ? 20 : 90), i * 76 + 12, 80, 34, '#8898B4', 4)) +
        rect(x - 14, 316, 168, 318, CREAM) +
        rect(x, 330, 140, 290, LAMP) +
        rect(x + 64, 330, 12, 290, CREAM) +
        rect(x, 460, 140, 12, CREAM) +
        rect(x - 30, 630, 200, 26, CREAM);
      return createPlaceDrawing(
        [
          drawSky(['#C2CCDC', '#DCE2EA', '#EEF0F0'], 1200),
          drawRepeatedly(9, i =>
            rect(250 + (i % 3) * 190, 120 + Math.floor(i / 3) * 250, 96, 150, '#C8D2E0', 0, { opacity: 0.6 }),
          ),
          drawHorizontalBands(100, 1200, 14, '#FFFFFF', { opacity: 0.7 }),
          window(26, -10) + window(834, 820),
          drawLine('M170 430Q500 640 830 430', INK, 6),
          markMovablePart('letter hello word card sign', '', {
            keeps: { flutter: 'flutter wav swing sway mov blow danc' },
            does: { drop: 'fall drop fl blown com' },
          }),
          drawHelloSign(now),
          drawCreature('tomcat', 640, 512, 96, now, { names: CAT, colour: INK, turn: -14 }),
          drawHorizontalBands(760, 1600, 12, '#FFFFFF', { opacity: 0.8, seed: 8 }),
          drawPlacedThing('baretree', 500, 1700, 620, { colour: '#8A96B0' }),
          drawHorizontalBands(1200, 1700, 7, '#FFFFFF', { opacity: 0.7, seed: 4 }),
        ],
        {
          dark: [drawEdgeShadow('foot', 260, 0.15)],
          light: [drawShine(96, 470, 300, LAMP, 0.5), drawShine(904, 470, 300, LAMP, 0.5)],
        },
      );
    },
    // The white ledges repeat the window grid of across, 16 to the left of each window and 12
    // below its bottom edge. Slot 5 needs no exception, because the larger window also ends at y
    // 610 and its ledge falls at 622. If the grid in across moves, these must move with it.
    snow: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          across('#5E78A8', { trim: '#C8D8EC' }),
          drawRepeatedly(15, i => rect(44 + (i % 3) * 320, 292 + Math.floor(i / 3) * 330, 224, 17, '#FFFFFF', 8)),
          yard(1130, ['#F2F6FC', '#A8BCDC']),
          rect(-10, 1120, 1020, 34, '#FFFFFF', 17),
          fill(
            'M470 1420C350 1330 330 1250 410 1236C450 1232 466 1260 470 1276C474 1260 490 1232 530 1236C610 1250 590 1330 470 1420Z',
            '#9AB2D8',
          ),
          drawSnowman(820, 1360, 270, now),
          drawPlacedThing('bench', 180, 1320, 160),
          rect(80, 1156, 200, 20, '#FFFFFF', 10),
          drawPlacedThing('baretree', 120, 1250, 560, { colour: INK }),
          drawSnowflakes(190, '#FFFFFF', { size: 15 }),
        ],
        {
          dark: [drawEdgeShadow('top', 240, 0.3), drawEdgeShadow('foot', 300, 0.25)],
          light: [drawShine(795, 470, 420, LAMP, 0.7)],
        },
      ),
    storm: (now: MovementProgress = {}) => {
      // These are the tops of five storeys. Each storey gets one window, on the right for even
      // numbers and on the left for odd ones, because the side where i % 2 equals k is left out.
      // The third and fourth storeys get the lighter pane. Strike and off act as switches, at 0.7
      // for the white flash and 0.4 for dimming the bolt.
      const floors = [60, 330, 600, 870, 1140];
      return createPlaceDrawing(
        [
          drawSky([INK, NAVY, SLATE], 1400),
          fill(circle(130, 130, 130) + circle(270, 90, 120) + circle(900, 110, 150) + circle(760, 70, 110), '#3A4A74'),
          rect(130, 60, 740, 1350, '#1A2448') + rect(110, 40, 780, 34, SLATE),
          floors
            .map((y, i) =>
              [170, 640]
                .map((x, k) =>
                  i % 2 === k
                    ? ''
                    : rect(x, y + 60, 190, 160, (i + k) % 3 ? '#101836' : '#2E3E6A') +
                      rect(x + 90, y + 60, 9, 160, '#1A2448') +
                      rect(x, y + 136, 190, 8, '#1A2448'),
                )
                .join(''),
            )
            .join(''),
          markMovablePart(
            'lightning bolt flash light staircase stairs thunder hero',
            ((now.strike ?? 0) > 0.7 ? rect(0, 0, 1000, 1778, '#FFFFFF', 0, { opacity: 0.5 }) : '') +
              fill(
                'M640 74L250 600L470 600L300 940L520 940L330 1410L790 800L560 800L780 470L560 470L800 74Z',
                '#FFE28A',
                (now.off ?? 0) > 0.4 ? { opacity: 0.08 } : {},
              ),
            {
              keeps: { strike: 'strik flash flicker thunder blink light' },
              does: { off: 'out off dark stop' },
            },
          ),
          drawRepeatedly(4, r => {
            // Each row holds the start of a flight of stairs and the distance it covers. The count
            // passed to drawRepeatedly must equal the number of rows, since the lookup is asserted
            // to succeed.
            const [x, y, dx, dy] = (
              [
                [640, 110, -310, 430],
                [560, 500, -190, 90],
                [440, 640, -100, 270],
                [640, 840, -250, 470],
              ] as const
            )[r]!;
            // Nine steps divide the flight into ninths and stop one short of its end. The first
            // flight runs from y 110 to about 492, just above the start of the second at 500. The
            // steps are painted after the bolt and stay visible when it dims.
            return drawRepeatedly(9, i => rect(x + (dx * i) / 9 - 20, y + (dy * i) / 9, 110, 10, '#C8843A'));
          }),
          rect(0, 1400, 1000, 380, '#2A3660'),
          fill(circle(560, 1560, 330, 60), '#4A5E94') + fill(circle(520, 1552, 170, 22), '#FFE28A', { opacity: 0.7 }),
          drawRain(150, '#C8D8F2', { opacity: 0.5 }),
        ],
        { dark: [drawEdgeShadow('foot', 260, 0.35)], light: [drawShine(530, 640, 460, '#FFE9A8', 0.3)] },
      );
    },
    ...houseInteriorPlaces,
  },
};
