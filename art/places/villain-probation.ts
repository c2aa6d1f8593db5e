/*
 * Gathers the complete set of places for one story: a shared print manner and a table of named
 * views. Five views are built here, mostly indoors, and the outdoor ones are spread in at the end.
 * A view turns an ordered list of shapes into one drawing, where later entries lie in front. Views
 * that move take the amounts in now and hand them on to the dough, customer or creature helpers;
 * the others are still pictures.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { drawFlungPieces, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { box, circle } from '../lib/path';
import { group } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawShelves } from './kit/furnishing';
import { drawGround, drawSnowflakes } from './kit/land';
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
  fill,
  rect,
} from './kit/placeDrawing';
import { drawFloorboards } from './kit/rooms';
import { drawMasonry, drawTerracedHouses } from './kit/town';
import { drawDough } from './villain-probation-dough';
import { drawCustomer } from './villain-probation-noon';
import { bakeryExteriorPlaces, CREAM, CRUST, drawAwning, INK, PINK, ROSE, TEAL } from './villain-probation-outside';

/**
 * Picks one kind of goods per shelf by walking the list of five from seed. Seed 2 with four rows
 * gives croissant, cupcake, pretzel, bread; with six rows the sixth repeats the first. The modulo
 * keeps the index within 0 to 4 for whole seeds from 0 up, which is what the non-null mark relies
 * on. The same seed also goes to drawShelves.
 */
const loaves = (x: number, y: number, w: number, h: number, rows = 4, seed = 2) =>
  drawShelves(
    x,
    y,
    w,
    h,
    '#C88A5E',
    Array.from(
      { length: rows },
      (_, i) => (['bread', 'baguette', 'croissant', 'cupcake', 'pretzel'] as const)[(i + seed) % 5]!,
    ),
    [CRUST, '#C87E3E', '#E8B06A'],
    seed,
  );
/**
 * x is the left edge, foot the base line and u the scale: at u 1 the oven is 480 wide and 560
 * high. Every offset is multiplied by u, so a new shape must be too or it will drift at other
 * sizes. The ledge comes last because it covers the flat lower edge of the fire, which ends at 132
 * * u above the foot, inside the ledge's span of 106 to 136.
 */
const stove = (x: number, foot: number, u: number, fire = '#FF8A3A') =>
  drawMasonry(x, foot - 560 * u, 480 * u, 560 * u, '#C8685A', { high: 44 * u, wide: 96 * u }) +
  fill(
    `M${x + 90 * u} ${foot - 130 * u}V${foot - 300 * u}C${x + 100 * u} ${foot - 440 * u} ${x + 380 * u} ${foot - 440 * u} ${x + 390 * u} ${foot - 300 * u}V${foot - 130 * u}Z`,
    INK,
  ) +
  fill(
    `M${x + 130 * u} ${foot - 132 * u}C${x + 120 * u} ${foot - 250 * u} ${x + 190 * u} ${foot - 230 * u} ${x + 200 * u} ${foot - 330 * u}C${x + 260 * u} ${foot - 280 * u} ${x + 270 * u} ${foot - 330 * u} ${x + 290 * u} ${foot - 350 * u}C${x + 300 * u} ${foot - 260 * u} ${x + 370 * u} ${foot - 240 * u} ${x + 350 * u} ${foot - 132 * u}Z`,
    fire,
  ) +
  rect(x + 60 * u, foot - 136 * u, 360 * u, 30 * u, '#8A4A4A');
/**
 * x is the centre and foot the bottom, unlike the oven, which is placed by its left edge. The sack
 * stands 300 * u high, so 276 at 0.92. The tie goes on after the body to cover the narrow neck at
 * 250 * u.
 */
const sack = (x: number, foot: number, u: number) =>
  fill(
    `M${x - 100 * u} ${foot}C${x - 130 * u} ${foot - 150 * u} ${x - 90 * u} ${foot - 230 * u} ${x - 60 * u} ${foot - 250 * u}L${x - 76 * u} ${foot - 300 * u}H${x + 76 * u}L${x + 60 * u} ${foot - 250 * u}C${x + 90 * u} ${foot - 230 * u} ${x + 130 * u} ${foot - 150 * u} ${x + 100 * u} ${foot}Z`,
    CREAM,
  ) +
  rect(x - 64 * u, foot - 262 * u, 128 * u, 16 * u, CRUST, 6) +
  drawPlacedThing('wheatear', x, foot - 60 * u, 130 * u, { colour: CRUST });

/**
 * The manner applies to the whole story, while views are looked up by name. Because
 * bakeryExteriorPlaces is spread last, a name used in both tables would take the outdoor version,
 * so keep the names distinct. In the first view the arch is fifteen bricks, each turned about 500,
 * 460: the angles run from -90 in steps of 12.86 to about 90, a half circle. Changing the count
 * means changing the step to 180 / (count - 1). The rolls sit in two rows of three, from the
 * remainder and quotient of i by 3.
 */
export const villainProbationPlaces: StoryPlaces = {
  manner: {
    screen: 'dots',
    size: 8,
    angle: 45,
    rough: 0.3,
    shadow: '#5A2A5E',
    inks: [INK, '#A85A7A', '#F2A07A', '#FFD8B8', '#FFFBF2'],
    pull: 0.16,
  },
  views: {
    '': () =>
      createPlaceDrawing(
        [
          drawMasonry(0, 0, 1000, 1000, '#8A4260', { high: 62, wide: 140 }),
          fill('M110 1000V420C130 40 870 40 890 420V1000Z', '#B85A5E'),
          drawRepeatedly(
            15,
            i =>
              `<g transform="rotate(${-90 + i * 12.86} 500 460)">${rect(470, 96, 60, 92, i % 2 ? '#E08A6A' : '#C86A5E', 6)}</g>`,
          ),
          fill('M214 700V460C220 130 780 130 786 460V700Z', INK),
          fill('M240 700V470C250 190 750 190 760 470V700Z', '#A8382E'),
          fill(
            'M262 700C250 560 330 540 330 400C400 440 420 380 440 290C520 360 520 430 580 330C600 420 690 440 690 560C720 600 740 640 738 700Z',
            '#FF8A3A',
          ),
          fill('M340 700C340 600 400 590 420 480C470 520 480 560 520 470C560 530 640 570 650 700Z', '#FFD87A'),
          drawRepeatedly(6, i => fill(`M${256 + i * 82} 700q0 -74 40 -74t40 74Z`, '#5A2A2E')),
          rect(170, 690, 660, 46, '#E8A27A'),
          drawGround(1000, ['#7A3E5A', INK]),
          fill('M450 1778L474 990H526L560 1778Z', '#C8905A'),
          fill('M350 1010V800Q350 750 400 750H600Q650 750 650 800V1010Q500 1060 350 1010Z', '#E8B47A'),
          drawRepeatedly(
            6,
            i =>
              fill(circle(420 + (i % 3) * 80, 830 + Math.floor(i / 3) * 96, 38, 30), '#FFEBCC') +
              fill(circle(412 + (i % 3) * 80, 822 + Math.floor(i / 3) * 96, 20, 12), '#FFFAF0'),
          ),
          loaves(-150, 240, 250, 900, 6),
          loaves(900, 240, 250, 900, 6, 4),
          ...(['left', 'right', 'foot'] as const).map(side => drawEdgeShadow(side, side === 'foot' ? 700 : 300, 0.6)),
        ],
        {
          dark: [drawEdgeShadow('top', 200, 0.4)],
          light: [drawShine(500, 540, 520, '#FFB46A', 0.8)],
        },
      ),
    // The dough is drawn at one of two depths. Normally it comes before the table, so the table
    // front hides its base; once spill is above 0 it is drawn after the table and the ground, so
    // it can run down in front. A burst first swells it, since the larger of grow and burst is
    // passed as grow: grow 0.1 with burst 0.4 gives 0.4. Past 0.52 the whole dough is dropped,
    // just after the flung pieces start at 0.5, so they overlap briefly and no empty moment shows.
    close: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#A85A8A'),
          drawRepeatedly(40, i =>
            rect((i % 8) * 128, Math.floor(i / 8) * 128 + 10, 120, 120, i % 3 ? '#B8689A' : '#C87AA8', 4),
          ),
          rect(60, 330, 360, 22, CREAM),
          ['fryingpan', 'spoon', 'wateringcan']
            .map((n, i) => drawPlacedThing(n as 'spoon', 130 + i * 110, 330, 150))
            .join(''),
          now.spill || (now.burst ?? 0) > 0.52
            ? ''
            : drawDough({ ...now, grow: Math.max(now.grow ?? 0, now.burst ?? 0) }),
          markMovablePart('dough bread sourdough hero face', '', {
            keeps: { blink: 'blink wink', talk: 'talk speak say sing laugh sigh yawn breath', wave: 'wav greet high' },
            does: {
              burst: 'explod burst pop splat',
              spill: 'fall spill overflow pour out escap crawl jump drop',
              grow: 'grow bigger ris swell expand big inflat get',
              shrink: 'shrink collaps smaller deflat',
              smile: 'smil grin happ',
            },
          }),
          markMovablePart('arm hand', '', { keeps: { wave: 'wav mov' } }),
          fill('M70 930H930L860 1250H140Z', '#B8743E'),
          rect(50, 900, 900, 54, '#D8985A', 10),
          drawRepeatedly(4, i => drawLine(`M${190 + i * 200} 960L${210 + i * 190} 1240`, '#8A4E2A', 7)),
          [200, 760].map(x => rect(x, 1250, 44, 300, '#8A4E2A')).join(''),
          drawGround(1540, ['#E8C8B8', '#8A4A6A']),
          now.spill ? drawDough(now) : '',
          drawFlungPieces([500, 760], progressOfMovementStage(now.burst ?? 0, 0.5, 1), {
            colours: ['#FFEBC8', '#F2D2A0'],
            far: 900,
            up: 620,
            count: 44,
            size: 34,
          }),
          sack(870, 1640, 0.9),
        ],
        {
          lift: 150,
          dark: [drawEdgeShadow('top', 300, 0.4), drawEdgeShadow('foot', 300, 0.4), drawEdgeShadow('left', 160, 0.3)],
          light: [drawShine(500, 700, 520, '#FFF2D0', 0.5)],
        },
      ),
    // A still picture with fire in two layers. Nine tall flames go behind the oven, with tips
    // between y 260 and 560, and seven short ones in front, with tips between 760 and 900. The
    // oven and the front flames reach down to 1120, a little past the ground line at 1110, and the
    // ground is drawn after them so that their flat feet do not show.
    lamplight: () =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#7A2E4A'),
          drawMasonry(0, 0, 1000, 1150, '#8A3A4A', { high: 54, wide: 130 }),
          drawManyRandomly(9, 3, ({ between }, i) =>
            fill(
              `M${i * 124 - 50} 1100C${i * 124 - 90} 860 ${i * 124 + between(-20, 40)} 760 ${i * 124 + between(-30, 70)} ${between(260, 560)}C${i * 124 + 90} 760 ${i * 124 + 150} 860 ${i * 124 + 110} 1100Z`,
              i % 2 ? '#FF7A3A' : '#FF9A4A',
            ),
          ),
          stove(250, 1120, 1.05, '#FFE27A'),
          drawManyRandomly(7, 8, ({ between }, i) =>
            fill(
              `M${i * 160 - 40} 1120C${i * 160 - 50} 980 ${i * 160 + 20} 960 ${i * 160 + between(0, 50)} ${between(760, 900)}C${i * 160 + 70} 960 ${i * 160 + 120} 1000 ${i * 160 + 90} 1120Z`,
              '#FFD25A',
            ),
          ),
          drawGround(1110, ['#B8685A', '#4A1E3A']),
          drawFloorboards(1110, '#8A4A4A'),
          drawPlacedThing('bucket', 190, 1390, 250, { colour: TEAL }),
          drawPlacedThing('fryingpan', 800, 1380, 120),
          drawPlacedThing('breadtray', 560, 1500, 90),
          drawSnowflakes(60, '#FFE27A', { size: 9, to: 1200 }),
        ],
        {
          lift: 200,
          dark: [drawEdgeShadow('foot', 440, 0.5), drawEdgeShadow('top', 240, 0.45)],
          light: [drawShine(500, 860, 620, '#FFB04A', 0.5)],
        },
      ),
    // The two helpers live inside the view because they read now: one draws a horned head, the
    // other moves it.
    night: (now: MovementProgress = {}) => {
      // x and y mark the middle of the head; the horns reach 200 above it. blink flattens the eyes
      // from a half height of 9 down to 0.9 and no further, which leaves a glowing slit.
      const general = (x: number, y: number) =>
        fill(`M${x - 90} ${y + 120}V${y}C${x - 90} ${y - 120} ${x + 90} ${y - 120} ${x + 90} ${y}V${y + 120}Z`, INK) +
        fill(
          `M${x - 80} ${y - 20}C${x - 190} ${y - 40} ${x - 190} ${y - 160} ${x - 130} ${y - 200}C${x - 150} ${y - 120} ${x - 110} ${y - 90} ${x - 50} ${y - 80}ZM${x + 80} ${y - 20}C${x + 190} ${y - 40} ${x + 190} ${y - 160} ${x + 130} ${y - 200}C${x + 150} ${y - 120} ${x + 110} ${y - 90} ${x + 50} ${y - 80}Z`,
          '#8A78A8',
        ) +
        [-34, 34]
          .map(dx => fill(circle(x + dx, y + 10, 13, 9 * Math.max(0.1, 1 - (now.blink ?? 0))), '#FFE27A'))
          .join('');
      // The index staggers the three heads. hide and rise run over 0 to 0.5 for the first, 0.2 to
      // 0.7 for the second and 0.4 to 0.9 for the third, so the last is finished before the amount
      // reaches 1. A fourth would need 0.6 to 1.1 and would not get there. hide pushes down by
      // 190, rise lifts by 46, and both can act together. Adding i inside the sine keeps the nods
      // out of step.
      const peeping = (x: number, y: number, i: number) =>
        transformAroundPoint(general(x, y), [x, y], {
          y:
            190 * progressOfMovementStage(now.hide ?? 0, i * 0.2, 0.5 + i * 0.2) -
            46 * progressOfMovementStage(now.rise ?? 0, i * 0.2, 0.5 + i * 0.2),
          turn: 6 * (now.nod ?? 0) * Math.sin((now.seconds ?? 0) * 5 + i),
        });
      // Heads first, then three rows of sacks that grow in scale from 0.92 to 1.3 towards the
      // viewer, so the heads look out from behind the pile. The floor starts at 1320 and is drawn
      // after the front row, whose feet are at 1330, which seats the sacks in it.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#4A3470'),
          drawRepeatedly(6, i => rect(i * 190 - 20, 0, 60, 1778, '#412C64')),
          rect(0, 90, 1000, 56, '#2E1C4A'),
          markMovablePart(
            'general villain monster demon devil man knight soldier guard eye',
            [peeping(300, 400, 0), peeping(560, 350, 1), peeping(800, 430, 2)].join(''),
            {
              keeps: { blink: 'blink wink', nod: 'nod talk speak sing laugh danc whisper look' },
              does: { hide: 'hid duck disappear down', rise: 'stand get up ris jump com appear peek' },
            },
          ),
          [130, 330, 540, 740, 930].map((x, i) => sack(x, 760 + (i % 2) * 20, 0.92)).join(''),
          [40, 260, 480, 710, 930].map((x, i) => sack(x, 1010 - (i % 2) * 16, 1.08)).join(''),
          [150, 410, 660, 900].map(x => sack(x, 1330, 1.3)).join(''),
          rect(0, 1320, 1000, 460, '#3E2A5E') + drawFloorboards(1320, '#2E1C4A', { spread: 280 }),
          drawGroundShadow(640, 1630, 200, 0.45) +
            drawCreature('mouse', 640, 1630, 190, now, { names: 'rat hero', colour: '#C8B4DC', flip: true }),
          drawPlacedThing('cupcake', 230, 1640, 230, { colour: ROSE }),
        ],
        {
          dark: [drawEdgeShadow('foot', 200, 0.3), drawEdgeShadow('top', 200, 0.4), drawEdgeShadow('right', 200, 0.3)],
          light: [drawLightShaft('0 0,330 0,760 1300,120 1300', '#D8D2FF', 0.55, 0.03)],
        },
      );
    },
    // Shop interior looking out through the window, with the customer in front of the counter.
    noon: (now: MovementProgress = {}) => {
      // Only the top varies; the body always runs down to y 700, the lower edge of the window. A
      // larger top therefore makes a shorter figure, not a lowered one.
      const general = (x: number, top: number) =>
        fill(
          `M${x - 100} 700C${x - 100} ${top + 190} ${x - 70} ${top + 130} ${x - 50} ${top + 100}C${x - 60} ${top} ${x + 60} ${top} ${x + 50} ${top + 100}C${x + 70} ${top + 130} ${x + 100} ${top + 190} ${x + 100} 700Z`,
          '#7A5A94',
        ) +
        fill(
          `M${x - 44} ${top + 50}C${x - 100} ${top + 40} ${x - 100} ${top - 30} ${x - 70} ${top - 54}C${x - 78} ${top - 6} ${x - 50} ${top + 8} ${x - 26} ${top + 20}ZM${x + 44} ${top + 50}C${x + 100} ${top + 40} ${x + 100} ${top - 30} ${x + 70} ${top - 54}C${x + 78} ${top - 6} ${x + 50} ${top + 8} ${x + 26} ${top + 20}Z`,
          '#7A5A94',
        );
      // The houses and passers-by are clipped to the pane, as their shoulders and walls could
      // otherwise spill over the frame. Their tops come from i * 37 modulo 70, giving 330, 367,
      // 334 and 371, uneven yet the same on every draw. The counter then covers the window's lower
      // edge. The cakes come after the customer, so where the rising coin meets them it passes
      // behind. The chequered floor is two rows of 130 wide tiles, the second shifted by one tile.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, PINK),
          rect(40, 130, 920, 570, TEAL),
          rect(64, 154, 872, 546, '#FFF6D8'),
          group(
            { clip: box(64, 154, 872, 546) },
            drawTerracedHouses(640, 260, ['#F8D8C8', '#F2C8D0', '#E8D8E8'], {
              roof: '#E8B8B8',
              glass: '#F8E8E8',
              part: 0,
              door: null,
            }),
            [190, 400, 600, 810].map((x, i) => general(x, 330 + ((i * 37) % 70))).join(''),
          ),
          rect(490, 154, 20, 546, TEAL),
          drawAwning(40, 100, 920),
          rect(-20, 690, 1040, 50, CREAM),
          rect(-20, 740, 1040, 1050, ROSE),
          drawRepeatedly(8, i => rect(i * 132 + 10, 780, 112, 660, '#D8507A', 8)),
          rect(-20, 1480, 1040, 300, '#8A4A6A') +
            drawRepeatedly(8, i => rect(i * 260 - 130, 1480, 130, 150, CREAM) + rect(i * 260, 1630, 130, 150, CREAM)),
          drawGroundShadow(640, 1640, 190, 0.35),
          markMovablePart('girl child kid hero customer boy', drawCustomer(now), {
            keeps: { blink: 'blink wink', talk: 'talk speak say sing laugh', wave: 'wav greet' },
            does: {
              leave: 'leav away run walk',
              pay: 'pay giv throw buy put',
              jump: 'jump hop danc',
              turned: 'turn look smil fac',
            },
          }),
          (['cupcake', 'pie', 'cake', 'cupcake', 'donut'] as const)
            .map((name, i) => drawPlacedThing(name, 110 + i * 195, 704, [170, 110, 250, 170, 110][i]!))
            .join(''),
        ],
        {
          dark: [drawEdgeShadow('foot', 260, 0.25), drawEdgeShadow('top', 90, 0.2)],
          light: [drawShine(500, 400, 520, '#FFFDE8', 0.4)],
        },
      );
    },
    ...bakeryExteriorPlaces,
  },
};
