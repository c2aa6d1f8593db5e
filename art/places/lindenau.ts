/*
 * Draws three clock and toy scenes as SVG: a workshop wall full of clocks, a square with a tower
 * and a floor dial, and a landscape in an open drawer with a train. Each view computes its picture
 * from progress values and a clock in seconds, and nothing is remembered between calls. One helper
 * draws the clock faces in the first two views, where spin is turned into hours. Lists are painted
 * back to front, and several effects rely on a later shape hiding the edge of an earlier one.
 */
import { markMovablePart } from '../lib/movableParts';
import { box, circle } from '../lib/path';
import { group } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawGround, drawHill, drawSky, drawSunOrMoonDisc } from './kit/land';
import { darkenPicture, drawVapour, EXTINGUISH_VERBS } from './kit/lights';
import { arc, CLOCK_MOVEMENT_VERBS, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLightShaft,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillArea,
  rect,
} from './kit/placeDrawing';
import { drawWindow } from './kit/rooms';
import { drawTerracedHouses } from './kit/town';

const [INK, BRASS, CREAM, RUST, SUN] = ['#14202A', '#D8A24A', '#F6EAC8', '#A8582E', '#FFD25A'];

/**
 * hour is a decimal clock time that sets both hands: 3.2 turns the short hand 96 degrees and the
 * long one 0.2 * 360 = 72, which reads as 3:12. Values past 12 simply go round again. All sizes
 * are shares of r, so a face looks the same at any radius. Every third mark is longer, and the hub
 * comes last to cover the joint of the hands.
 */
const dial = (x: number, y: number, r: number, hour: number, rim = BRASS) =>
  fill(circle(x, y, r), rim) +
  fill(circle(x, y, r * 0.84), CREAM) +
  drawRepeatedly(
    12,
    i =>
      `<g transform="rotate(${i * 30} ${x} ${y})">${rect(x - r * 0.03, y - r * 0.78, r * 0.06, r * (i % 3 ? 0.1 : 0.18), INK)}</g>`,
  ) +
  `<g transform="rotate(${hour * 30} ${x} ${y})">${rect(x - r * 0.05, y - r * 0.46, r * 0.1, r * 0.5, INK, r * 0.04)}</g><g transform="rotate(${(hour % 1) * 360} ${x} ${y})">${rect(x - r * 0.035, y - r * 0.68, r * 0.07, r * 0.72, INK, r * 0.03)}</g>` +
  fill(circle(x, y, r * 0.08), RUST);

export const lindenauPlaces: StoryPlaces = {
  manner: {
    screen: 'hatch',
    size: 7,
    angle: 62,
    rough: 0.36,
    shadow: '#0E1A22',
    inks: [INK, '#34505A', '#C08A3E', '#F2D48A', '#FFF8E2'],
    pull: 0.3,
    pen: '#1C1A1E',
  },
  views: {
    '': ({ spin = 0, ring = 0, swing = 0, out = 0, seconds = 0 } = {}) => {
      // Built ahead of the list because the whole wall of small clocks becomes one movable part.
      // Adding i to the sine keeps neighbours from shaking in step, and i % 5 lets them run
      // between three and seven hours over a full spin.
      const around = drawManyRandomly(90, 17, ({ between, pick }, i) => {
        // A grid of nine columns and ten rows, loosened by a small random shift. Number 20 is in
        // column 2 of row 2, around 272 258.
        const [x, y] = [40 + (i % 9) * 116 + between(-14, 14), 30 + Math.floor(i / 9) * 114 + between(-12, 12)];
        // Keeps clocks out of a circle around the large dial and out of the strip below it where
        // the pendulum hangs. Number 20 is about 280 from the centre, under 330, so it is dropped.
        // A small rim may still reach under the large case, which is painted later and hides it.
        const isFree = Math.hypot(x - 500, y - 420) > 330 && !(Math.abs(x - 500) < 190 && y > 420);
        // Rows start 114 apart from 30, so the limit of 900 leaves out the last two, at 942 and
        // 1056, above the table edge. A dropped clock yields an empty string.
        return isFree && y < 900
          ? fill(circle(x + 7, y + 10, 54), INK, { opacity: 0.5 }) +
              shiftAroundPoint(
                x,
                y,
                { turn: 8 * ring * Math.sin(seconds * 30 + i) },
                dial(
                  x,
                  y,
                  between(40, 57),
                  between(0, 12) + spin * (3 + (i % 5)),
                  pick([BRASS, RUST, '#7A4A2E', '#D8CCA8']),
                ),
              )
          : '';
      });
      // The pendulum hangs from 500 560, a point the large case covers, so it must be painted
      // before the case. swing only switches the motion on; its size has no effect. At rest the
      // rod leans 13 degrees, which equals the cosine's value at second 0.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1120, '#1E4442') + drawRepeatedly(9, i => rect(i * 124, 0, 62, 1120, '#234C4A')),
          markMovablePart('clock time hand watch', around, {
            does: { ring: 'ring chim strik shak rattl', spin: CLOCK_MOVEMENT_VERBS },
          }),
          rect(330, 480, 340, 620, '#5E2E1C') + rect(366, 660, 268, 400, '#160C10'),
          markMovablePart(
            'pendulum',
            `<g transform="rotate(${swing > 0 ? 13 * Math.cos(seconds * 3.6) : 13} 500 560)">${rect(490, 560, 20, 380, BRASS)}${fill(circle(500, 960, 84), BRASS)}${fill(circle(484, 944, 52), '#F2CC7A')}</g>`,
            { does: { swing: 'swing mov tick go' } },
          ),
          fill(circle(512, 440, 296), INK, { opacity: 0.5 }),
          fill(circle(500, 420, 290), '#7A3C22') + drawLine(circle(500, 420, 268), '#B8683A', 10),
          markMovablePart(
            'clock time hand',
            shiftAroundPoint(
              500,
              420,
              { turn: 2 * ring * Math.sin(seconds * 34) },
              dial(500, 420, 246, 3.2 + spin * 9),
            ),
            { does: { ring: 'ring chim strik shak rattl', spin: CLOCK_MOVEMENT_VERBS } },
          ),
          rect(330, 1060, 340, 60, '#7A3C22', 8),
          rect(-20, 1110, 1040, 60, '#C8844A') +
            rect(-20, 1110, 1040, 12, '#F2B87A') +
            rect(-20, 1170, 1040, 620, '#5E3422'),
          fill(circle(220, 1090, 120, 34), BRASS) + fill(circle(220, 1082, 96, 24), INK),
          drawManyRandomly(9, 5, ({ between }) =>
            drawLine(circle(between(380, 860), between(1072, 1098), between(10, 24), between(5, 9)), BRASS, 6),
          ),
          markMovablePart('lamp light desklamp', drawStandingThing('desklamp', 850, 1114, 330, { colour: '#2E6E5E' }), {
            does: { out: EXTINGUISH_VERBS },
          }),
          [60, 530].map(x => rect(x, 1230, 410, 150, '#7A4630', 8) + fill(circle(x + 205, 1306, 17), BRASS)).join(''),
          darkenPicture(out),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 420, 0.5),
            drawEdgeShadow('top', 130, 0.35),
            drawEdgeShadow('left', 170, 0.4),
            drawEdgeShadow('right', 170, 0.4),
          ],
          light: [drawShine(500, 420, 560, SUN, 0.5 * (1 - out))],
        },
      );
    },
    // Values other than spin and out are gathered in now and handed to the doves; dove_leave is
    // read from there too, and any non-zero value removes both ground shadows. Over a full spin
    // the tower clock runs from 3 to 12. The dark wedge after it covers the face between the 3 and
    // the 5.
    markt: ({ spin = 0, out = 0, ...now } = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#3A2470', '#B0507A', '#FFB06A'], 900),
          drawTerracedHouses(960, 330, ['#8A4A8A', '#6A3A80', '#A85A80', '#5A3A8A'], {
            wide: 170,
            seed: 12,
            roof: '#3A2450',
            part: 0.7,
          }),
          rect(200, 150, 600, 820, '#6A3A80') + rect(690, 150, 110, 820, '#4A2A68'),
          fill('M160 156L500 -90L840 156Z', '#E8885A') + fill('M500 -90L840 156H640Z', '#B0507A'),
          markMovablePart('clock time hand tower hero', dial(500, 430, 250, 3 + spin * 9, '#FFC24A'), {
            does: { spin: CLOCK_MOVEMENT_VERBS },
          }),
          fill('M500 430L752 430A252 252 0 0 1 626 648Z', '#2A1840') + drawLine('M752 430L500 430L626 648', INK, 7),
          [290, 460, 630]
            .map(x => drawWindow(x, 740, 80, 130, '#FFC24A', { shape: 'arch', frame: '#3A2450' }))
            .join(''),
          drawGround(955, ['#5A3A8A', '#241440']),
          drawManyRandomly(60, 5, ({ between }, i) => {
            // The power crowds the paving stones towards the horizon: stone 30 gets t 0.41 instead
            // of 0.5 and lies at about y 1299. The same t enlarges the stones, so distance and
            // size stay in step.
            const t = (i / 60) ** 1.3;
            return fill(circle(between(0, 1000), 990 + t * 760, 26 + t * 44, 8 + t * 16), '#7A56A8', { opacity: 0.4 });
          }),
          fill('M500 1300L930 1300A430 200 0 1 0 715 1473Z', '#FFD98A') +
            fill('M500 1300L930 1300A430 200 0 0 1 715 1473Z', '#3A2460'),
          drawRepeatedly(12, i => {
            // 0.5236 radians is 30 degrees. Sine for x and negative cosine for y put mark 0 at the
            // top and count clockwise.
            const [x, y] = [Math.sin(i * 0.5236), -Math.cos(i * 0.5236)];
            // Marks 3 and 4 are left out because the dark wedge of the floor dial starts there.
            // The others use 153 to 330 and 178 to 384, the same flattening as the dial's own 200
            // to 430.
            return i === 3 || i === 4
              ? ''
              : drawLine(`M${500 + x * 330} ${1300 + y * 153}L${500 + x * 384} ${1300 + y * 178}`, '#7A4A6A', 17);
          }) + drawLine('M500 1300V1190M500 1300H690', '#7A4A6A', 20),
          (now.dove_leave ? '' : drawGroundShadow(770, 1404, 70, 0.4) + drawGroundShadow(680, 1356, 50, 0.4)) +
            drawCreature('dove', 770, 1408, 110, now, { names: 'bird pigeon' }) +
            drawCreature('dove', 680, 1360, 84, now, { names: 'bird pigeon', flip: true }),
          markMovablePart(
            'streetlamp lamp light lantern',
            drawStandingThing('streetlamp', 80, 1240, 560, { colour: INK }),
            {
              does: { out: EXTINGUISH_VERBS },
            },
          ),
          darkenPicture(out),
        ],
        {
          inks: ['#1E1034', '#5A3A8A', '#C85A7A', '#FFC06A', '#FFF8E2'],
          dark: [drawEdgeShadow('top', 200, 0.25), drawEdgeShadow('foot', 260, 0.4)],
          light: [drawShine(500, 430, 360, '#FFE8A8', 0.4)],
        },
      ),
    // shut moves several pieces together. The front rises by 735 and is scaled to 0.6 by 1.56,
    // which makes it about 672 by 515 around y 430, just enough to cover the opening from 180 to
    // 820 and 180 to 680. Meanwhile the drawer floor flattens to 0.03 and the train fades between
    // 0.5 and 0.8. The kite string ends at the kite's turning point and repeats its shift; change
    // both or they come apart.
    schublade: ({ go = 0, fly = 0, set = 0, shut = 0, seconds = 0 } = {}) => {
      // Serves the closed drawers around the opening. The inner panel is inset by 14 on each side,
      // so width and height must exceed 28.
      const drawer = (x: number, y: number, w: number, h: number) =>
        rect(x, y, w, h, '#4A2E20', 6) +
        rect(x + 14, y + 14, w - 28, h - 28, '#5E3C28', 4) +
        fill(circle(x + w / 2, y + h / 2, 20), BRASS);
      // The train follows the drawer floor so that it stands on it, and the front follows the
      // train so that it hides its wheels' path when closing. The power of 1.4 gives a slow start:
      // at go 0.5 the train has covered about 288 of 760.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#2E1C16'),
          [30, 350, 670].map(x => drawer(x, -60, 300, 210)).join(''),
          drawer(30, 180, 130, 480),
          drawer(840, 180, 130, 480),
          rect(180, 180, 640, 500, '#7A4E30'),
          rect(204, 204, 592, 470, SUN),
          group(
            { clip: box(204, 204, 592, 470) },
            drawSky(['#F8B85A', '#FFE08A', '#FFF6D0'], 680),
            markMovablePart('sun moon', drawSunOrMoonDisc(610, 360 + 330 * set, 84, '#FFFDE8'), {
              does: { set: 'set go sink down' },
            }),
            drawHill(600, 80, '#A8B85A', { seed: 4 }),
            drawHill(660, 50, '#7A9A4A', { seed: 8 }),
            drawPlacedThing('house', 330, 590, 150, { colour: RUST }),
            markMovablePart(
              'kite',
              drawLine(
                `M470 660C480 540 ${400 + 60 * fly * Math.sin(seconds * 2)} 440 ${452 + 110 * fly * Math.sin(seconds * 1.6)} ${330 - 60 * fly}`,
                INK,
                4,
              ) +
                shiftAroundPoint(
                  452,
                  330,
                  { x: 110 * fly * Math.sin(seconds * 1.6), y: -60 * fly, turn: 20 * fly * Math.sin(seconds * 2.3) },
                  fill('M452 250L500 320L452 400L404 320Z', RUST),
                ),
              { does: { fly: 'fly flies danc mov flutter soar sway ris' } },
            ),
          ),
          shiftAroundPoint(
            500,
            680,
            { tall: 1 - 0.97 * shut },
            fillArea('180 680,820 680,1060 1000,-60 1000', '#C88A4E'),
            fillArea('230 690,770 690,930 960,70 960', '#F2C272'),
          ),
          markMovablePart(
            'train locomotive engine hero',
            shiftAroundPoint(
              400,
              900,
              {
                x: 760 * go ** 1.4,
                size: 1 - 0.5 * shut,
                opacity: 1 - span(shut, 0.5, 0.8),
                y: -230 * shut - 3 * Math.abs(Math.sin(seconds * 16)) * arc(go),
              },
              drawVapour(318, 740, Math.min(1, go * 5), seconds, '#FFF6E0'),
              drawStandingThing('train', 400, 900, 170),
            ),
            { does: { go: 'driv go leav mov start roll com pass depart chug steam travel rid' } },
          ),
          markMovablePart(
            'drawer',
            shiftAroundPoint(
              500,
              1165,
              { y: -735 * shut, narrow: 1 - 0.4 * shut, tall: 1 + 0.56 * shut },
              rect(-60, 1000, 1120, 330, '#6A4430'),
              rect(-20, 1040, 1040, 250, '#7E5238', 10),
              fill(circle(500, 1160, 46), BRASS),
            ),
            { does: { shut: 'clos shut slam push' } },
          ),
          [30, 350, 670].map(x => drawer(x, 1370, 300, 330)).join(''),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 640, 0.55),
            drawEdgeShadow('left', 190, 0.5),
            drawEdgeShadow('right', 190, 0.5),
            drawEdgeShadow('top', 200, 0.5),
          ],
          light: [
            drawShine(500, 450, 480, '#FFF2B0', 0.6),
            drawLightShaft('204 674,796 674,1000 1000,0 1000', '#FFF6C8', 0.5, 0.1),
          ],
        },
      );
    },
  },
};
