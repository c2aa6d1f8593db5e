/*
 * Draws an autumn temple courtyard, a round doorway with a fist coming through it, and a bridge
 * over an army, each as one tall vector picture built from strings. A view is a function of named
 * amounts, all defaulting to 0, plus a clock in seconds, so calling it with nothing gives the
 * resting picture. The amounts shift, turn and resize groups wrapped by markMovablePart, whose
 * "does" keys repeat the parameter names beside lists of verb stems. Layers are painted in array
 * order, so the place of an entry decides what it hides. The palette and the small building
 * helpers are shared by the views.
 */
import { mix, shade } from '../lib/colour';
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import {
  drawBough,
  drawGround,
  drawHill,
  drawHorizontalBands,
  drawLeaves,
  drawSky,
  drawStars,
  drawSunOrMoonDisc,
} from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
  verticalGradient,
} from './kit/placeDrawing';

/**
 * INK doubles as the default roof colour and as the first entry of the ink list below, so changing
 * it shifts all of these together.
 */
const [INK, RED, EMBER, SAND, LEAF] = ['#2A1414', '#B8302A', '#E8703A', '#F6D8A8', '#F2A03A'];

/**
 * x is the centre, y the eaves line and w half the width, so roof(488, 400, 500) spans -12 to 988
 * with its flat top at y 250. The path mirrors left and right around x, and the shaded ridge bar
 * is laid on last. The lift of 14 near the eaves is fixed, so small roofs look relatively more
 * curled.
 */
const roof = (x: number, y: number, w: number, colour = INK) =>
  fill(
    `M${x - w} ${y}C${x - w * 0.8} ${y - 14} ${x - w * 0.62} ${y - w * 0.16} ${x - w * 0.5} ${y - w * 0.3}H${x + w * 0.5}C${x + w * 0.62} ${y - w * 0.16} ${x + w * 0.8} ${y - 14} ${x + w} ${y}L${x + w * 0.94} ${y + w * 0.07}H${x - w * 0.94}Z`,
    colour,
  ) + rect(x - w * 0.54, y - w * 0.34, w * 1.08, w * 0.06, shade(colour, 0.3), 6);
/**
 * Stacks storeys from the ground up, narrowing by k while each keeps the same height of 110u on a
 * step of 120u. Bottom to top matters: the next storey is painted over the middle of the roof
 * below it. With foot 860 and u 0.9 the lowest wall runs from 752 to 851 and its eaves sit at
 * about 759.
 */
const temple = (x: number, foot: number, u: number) =>
  [1, 0.76, 0.52]
    .map(
      (k, i) =>
        rect(x - 130 * u * k, foot - (120 + i * 120) * u, 260 * u * k, 110 * u, RED) +
        drawRepeatedly(4, p =>
          rect(x - 120 * u * k + p * 74 * u * k, foot - (120 + i * 120) * u, 14 * u, 110 * u, INK),
        ) +
        roof(x, foot - (112 + i * 120) * u, 210 * u * k),
    )
    .join('');
/**
 * Needs at least two colours, because the second tints both hills; the last one colours the bands.
 * The bands go between the hills so that the nearer hill covers them.
 */
const ranges = (colours: string[]) =>
  drawSky(colours, 950) +
  drawHill(700, 220, mix(colours[1]!, '#8A3A34', 0.35), { seed: 11 }) +
  drawHorizontalBands(620, 820, 6, colours.at(-1)!, { opacity: 0.6 }) +
  drawHill(880, 160, mix(colours[1]!, '#6A2A2A', 0.6), { seed: 7 });

export const quietFistPlaces: StoryPlaces = {
  manner: {
    screen: 'brush',
    rough: 0.5,
    shadow: '#2A1216',
    inks: [INK, '#8A2A26', '#E8783E', '#F8D8A0', '#FFF6E0'],
    pull: 0.32,
    stray: 2,
    paper: 0.06,
  },
  views: {
    '': ({ sweep = 0, fall = 0, set = 0, seconds = 0 } = {}) => {
      // Swings between -1 and 1 with time, and the swing grows to full width by sweep 0.2; at 0.1
      // it is half as wide. The broom and the tossed leaves both use it, which keeps the leaves
      // under the broom. At sweep 0 it is exactly 0, so the clock cannot move the resting broom.
      const brush = sweep > 0 ? Math.sin(seconds * 3.4) * Math.min(1, sweep * 5) : 0;
      // The disc is painted after the hills but before the temple and gate, so the gate post at x
      // 210 crosses it as it sinks. The glow repeats the disc's 420 + 420 * set and fades to
      // nothing at set 1; change both formulas together. Floor boards sit at 1130 + 9i², so their
      // gaps widen towards the viewer.
      return createPlaceDrawing(
        [
          ranges(['#D85A34', '#F2A05A', SAND]),
          markMovablePart('sun moon', drawSunOrMoonDisc(250, 420 + 420 * set, 110, '#FFF2D0'), {
            does: { set: 'set go sink down' },
          }),
          temple(820, 860, 0.9),
          drawGround(1000, ['#C89A6A', '#7A4E3A']),
          [210, 700].map(x => rect(x, 400, 66, 640, RED) + rect(x - 12, 1000, 90, 60, INK)).join(''),
          rect(150, 470, 680, 44, RED),
          roof(488, 400, 500),
          rect(410, 430, 156, 84, INK, 6),
          rect(424, 442, 128, 60, '#E8B04A', 4),
          drawRepeatedly(9, i => rect(-40, 1130 + i * i * 9, 1080, 7 + i * 2, '#8A5A42')),
          markMovablePart(
            'broom brush hero',
            shiftAroundPoint(
              860,
              1390,
              { x: -330 * Math.min(1, sweep * 3) + 170 * brush, y: 110 * Math.min(1, sweep * 3), turn: -16 * brush },
              drawStandingThing('broom', 860, 1390, 480, { turn: 14 }),
            ) +
              drawManyRandomly(sweep > 0 ? 16 : 0, 21, ({ between, pick }, i) => {
                // Each leaf's progress through its flight, wrapping from 1 back to 0 about every
                // 0.9 seconds. Dividing by 16, the number of leaves, spreads them evenly: at
                // second 1, leaf 4 is at 1.1 + 0.25, which wraps to 0.35.
                const far = (seconds * 1.1 + i / 16) % 1;
                // Odd leaves fly right and even ones left, up to 170 units. The sine is 0 at both
                // ends of the flight, so a leaf starts and lands at y 1480 and peaks halfway,
                // where leaf 1 has turned 200 + 40 degrees.
                return `<g transform="translate(${430 + 170 * brush + between(-60, 60) + (i % 2 ? 1 : -1) * far * 170} ${1480 - Math.sin(far * Math.PI) * between(50, 190)}) rotate(${far * 400 + i * 40}) scale(2)">${fill('M-10 0C-4 -7 4 -7 10 0C4 7 -4 7 -10 0Z', pick([RED, EMBER, LEAF]))}</g>`;
              }),
            { does: { sweep: 'sweep brush clean danc mov work' } },
          ),
          drawLeaves(90, [RED, EMBER, LEAF], { from: 1050, size: 2 }),
          markMovablePart(
            'leaf foliage',
            drawLeaves(fall > 0 ? 60 : 22, [RED, EMBER], {
              to: fall > 0 ? 1700 : 1000,
              size: 1.8,
              seed: 9,
              fall: fall > 0 ? seconds : 0,
            }),
            {
              does: { fall: 'fall fly flies blow drift danc whirl swirl mov float' },
            },
          ),
          drawBough(1000, 60, 430, EMBER, { flip: true, seed: 4, leaf: 1.1, wood: INK }),
        ],
        {
          dark: [drawEdgeShadow('foot', 480, 0.45)],
          light: [drawShine(250, 420 + 420 * set, 420, '#FFF2C8', 0.5 * (1 - set))],
        },
      );
    },
    doors: ({ punch = 0, open = 0, roll = 0, seconds = 0 } = {}) => {
      // Strike stage of the punch, after the draw-back that ends at 0.25. It decides which layer
      // holds the fist and, above 0.9, adds the burst lines.
      const hit = span(punch, 0.28, 0.45);
      // Drawn around its own origin so that it can be scaled from the middle. The height list
      // needs one entry per finger, and a larger entry raises the knuckle. The last finger has no
      // gap to its right, hence the 'none' stroke. The thumb is a dark bar with a lighter one
      // inset by 6, which leaves an outline.
      const fist =
        fill('M-170 250C-190 90 -180 20 -170 -40H170C180 40 190 110 170 250Z', '#F2B888') +
        drawRepeatedly(
          4,
          i =>
            rect(-176 + i * 88, -120 - [0, 18, 12, -10][i]!, 84, 190, '#FFE2B8', 38) +
            rect(-176 + i * 88, 24, 84, 70, '#E8A878', 30) +
            drawLine(`M${-90 + i * 88} -90V70`, i < 3 ? INK : 'none', 8),
        ) +
        rect(-202, 34, 310, 94, INK, 46) +
        rect(-196, 40, 298, 82, '#FFE2B8', 40) +
        fill('M-176 230H176L190 330H-190Z', SAND) +
        drawRepeatedly(3, i => drawLine(`M-180 ${256 + i * 26}H180`, '#C8945E', 7));
      // Built once because the layer list below puts it in one of two places. It shrinks to 0.78
      // before growing to 1 - 0.22 + 1.05 = 1.83 at full strike, around the same point it is
      // placed at.
      const drawnFist = markMovablePart(
        'fist hand punch hero',
        shiftAroundPoint(
          500,
          480,
          { size: 1 - 0.22 * span(punch, 0, 0.25) + 1.05 * hit, turn: -4 * hit + 3 * open * Math.sin(seconds * 9) },
          place(fist, { x: 500, y: 480, scale: 1.06 }),
        ),
        {
          does: { punch: 'punch hit smash knock com strik break fight box fly attack', open: 'open wav mov shak turn' },
        },
      );
      // Until the strike starts, the fist sits inside the 344 clip circle, which trims its cuff:
      // the corner lies about 395 from the centre. Drawn back to 0.78, that corner is only about
      // 306 away, so moving the fist out of the clip causes no visible jump. The floor is painted
      // later and still covers its lower part. The 28 rays at 12.86 degrees and 11 burst lines at
      // 0.571 radians each close a full circle.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, INK),
          drawRepeatedly(5, i => rect(i * 204 - 6, 60, 192, 860, '#FFE8C0')),
          drawRepeatedly(
            5,
            i =>
              [1, 2].map(k => rect(i * 204 - 6 + k * 62, 60, 6, 860, '#8A4A36')).join('') +
              drawRepeatedly(7, k => rect(i * 204 - 6, 60 + k * 128, 192, 6, '#8A4A36')),
          ),
          rect(-10, 900, 1020, 40, '#4A2420'),
          fill(circle(500, 490, 396), RED) + fill(circle(500, 490, 362), INK),
          group(
            { clip: circle(500, 490, 344) },
            rect(100, 100, 800, 800, '#5A1A20'),
            drawRepeatedly(
              28,
              i =>
                `<g transform="rotate(${i * 12.86} 500 490)">${fill('M470 100L530 100L506 400H494Z', i % 2 ? EMBER : RED)}</g>`,
            ),
            hit > 0 ? '' : drawnFist,
          ),
          hit > 0 ? drawnFist : '',
          hit > 0.9
            ? drawRepeatedly(11, i =>
                drawLine(
                  `M${500 + Math.cos(i * 0.571) * 330} ${490 + Math.sin(i * 0.571) * 330}l${Math.cos(i * 0.571 + 0.2) * 150} ${Math.sin(i * 0.571 + 0.2) * 150}`,
                  '#FFF6E0',
                  9,
                ),
              )
            : '',
          drawLine('M300 260A300 300 0 0 1 440 190', '#FFF6E0', 20),
          rect(0, 940, 1000, 840, '#A86A42'),
          drawRepeatedly(9, i => drawLine(`M${i * 125} 940L${(i - 4) * 260 + 500} 1778`, '#7A4630', 6)),
          fill('M330 850L250 1060H330L420 880ZM670 850L750 1060H670L580 880Z', RED),
          fill(circle(230, 1430, 150, 40), INK) + fill(circle(230, 1420, 150, 40), '#5A2E26'),
          markMovablePart(
            'peach fruit orange apple',
            shiftAroundPoint(
              230,
              1365,
              { x: 560 * roll, y: 60 * Math.min(1, roll * 5), turn: 420 * roll },
              fill('M230 1420C140 1420 140 1290 230 1310C320 1290 320 1420 230 1420Z', EMBER) +
                fill('M230 1420C200 1400 200 1330 230 1310C280 1300 310 1400 230 1420Z', LEAF) +
                fill('M232 1310Q270 1260 310 1290Q270 1326 232 1310Z', '#5E7A3A'),
            ),
            { does: { roll: 'roll fall mov go drop' } },
          ),
        ],
        { dark: [drawEdgeShadow('foot', 360, 0.45)], light: [drawShine(300, 260, 260, '#FFF2C8', 0.3)] },
      );
    },
    // Putting the torches out works in three places that share one amount: flames vanish above
    // 0.4, the two glows fade steadily, and the darkening layer comes last so that it covers the
    // crowd too. The falling pin uses fall squared, so it gathers speed from y 118 to 1368.
    bridge: ({ fall = 0, cheer = 0, out = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#241422', '#6A2A34', '#D86A44'], 760),
          drawStars(40, 400, SAND),
          rect(0, 640, 1000, 1140, '#2E2230'),
          fill(circle(500, 640, 330), '#F2A05A'),
          group(
            { clip: circle(500, 640, 330) },
            rect(0, 300, 1000, 340, verticalGradient([EMBER, '#F8C87A'], 330, 640)),
            rect(0, 640, 1000, 400, verticalGradient(['#C85A3A', '#5A2430'], 640, 980)),
            drawRepeatedly(5, i => {
              // Houses alternate between scale 0.8 and 1.1, which gives walls 56 or 77 high.
              const [x, u] = [230 + i * 120, 0.8 + (i % 2) * 0.3];
              // Kept as a string because it is used twice, upright and as a reflection. Its walls
              // stand on the waterline at y 640.
              const home =
                rect(x, 640 - 70 * u, 90, 70 * u, INK) +
                roof(x + 45, 640 - 66 * u, 74) +
                rect(x + 30, 640 - 46 * u, 28, 30, '#FFE2A0');
              // Maps y to 1280 - y, which leaves the waterline at 640 in place and sends a wall
              // top at 584 to 696. The 1280 is twice the waterline, so the two must change
              // together.
              return `${home}<g transform="translate(0 1280) scale(1 -1)" opacity=".5">${home}</g>`;
            }),
            drawRepeatedly(3, i =>
              drawLine(
                `M${300 + i * 180} 560C${270 + i * 180} 480 ${350 + i * 180} 440 ${310 + i * 180} 330`,
                INK,
                34,
                {
                  opacity: 0.35,
                },
              ),
            ),
            drawManyRandomly(22, 4, ({ between }) => {
              // Ripples start below the waterline; those that reach past the round opening are cut
              // by the group's clip.
              const [x, y] = [between(190, 760), between(660, 960)];
              // Two shallow curves closing into a sliver 80 wide and 8 thick at the middle.
              return fill(`M${x} ${y}q40 -8 80 0q-40 8 -80 0Z`, SAND, { opacity: 0.7 });
            }),
          ),
          fill(
            'M-20 700V560C120 500 190 330 500 250C810 330 880 500 1020 560V700H870C850 480 700 310 500 310C300 310 150 480 130 700Z',
            RED,
          ),
          drawLine('M-20 560C120 500 190 330 500 250C810 330 880 500 1020 560', INK, 17),
          drawRepeatedly(11, i => {
            // Runs from -1 at the left post through 0 at the crown to 1 at the right, which ties
            // it to the count of 11.
            const t = (i - 5) / 5;
            // Approximates the deck curve: 250 at the crown and 540 at the ends. The last term
            // lifts the posts between by at most 17.5 and is 0 at the crown and ends; for t 0.6
            // the result is 337.6.
            const y = 250 + t * t * 290 - (1 - Math.abs(t)) * Math.abs(t) * 70;
            // Reaches 10 below the deck line and 100 above it, where the red rail painted next
            // covers the tops.
            return rect(493 + t * 500, y - 100, 15, 110, INK);
          }),
          drawLine('M-20 450C120 390 190 230 500 150C810 230 880 390 1020 450', RED, 20),
          markMovablePart(
            'pin roll rollingpin',
            shiftAroundPoint(
              510,
              118,
              { y: 1250 * fall ** 2, turn: 300 * fall, x: 60 * fall },
              place(
                rect(-110, -19, 220, 38, '#E8B87A', 19) +
                  rect(-164, -9, 56, 18, '#A8643A', 9) +
                  rect(108, -9, 56, 18, '#A8643A', 9),
                { x: 510, y: 118, turn: -7 },
              ),
            ),
            { does: { fall: 'fall roll drop tumbl com' } },
          ),
          fill('M-20 1330C240 1240 420 1330 600 1290C780 1250 900 1310 1020 1280V1800H-20Z', '#1C0E12'),
          markMovablePart(
            'torch fire flame light',
            [130, 880]
              .map((x, i) =>
                drawStandingThing('torch', x, 1560 - i * 30, 400 - i * 30, {
                  as: out > 0.4 ? { less: ['flame'] } : undefined,
                }),
              )
              .join(''),
            { does: { out: EXTINGUISH_VERBS } },
          ),
          markMovablePart(
            'soldier army man people warrior crowd guard they hero',
            drawRepeatedly(9, i => {
              // Soldiers stand at three heights, so number 4 rests at 510, 1514. The absolute
              // value makes cheering lift them up to 60 and never push them below that, and the
              // 1.4 per soldier keeps them out of step.
              const [x, y] = [
                70 + i * 110 + (i % 2) * 16,
                1470 + (i % 3) * 44 - 60 * cheer * Math.abs(Math.sin(seconds * 4 + i * 1.4)),
              ];
              // The pole comes first so that the body hides its lower part. The body always closes
              // at y 1800, below the picture's edge, so a jump opens no gap under it. Odd soldiers
              // have poles 60 taller, and every third one, from the first, carries a flag.
              return (
                rect(x + 44, y - 420 - (i % 2) * 60, 12, 800, '#8A4A2E') +
                fill(`M${x + 50} ${y - 540 - (i % 2) * 60}l24 90l-24 40l-24 -40Z`, SAND) +
                (i % 3 ? '' : fill(`M${x + 56} ${y - 400}h110l-30 44l30 44h-110Z`, RED)) +
                fill(
                  `M${x - 76} 1800C${x - 80} ${y + 120} ${x - 50} ${y + 60} ${x} ${y + 60}C${x + 50} ${y + 60} ${x + 80} ${y + 120} ${x + 76} 1800Z`,
                  i % 2 ? '#4A1E24' : '#3A161C',
                ) +
                fill(
                  `M${x - 62} ${y + 50}C${x - 66} ${y - 40} ${x + 66} ${y - 40} ${x + 62} ${y + 50}L${x + 78} ${y + 70}H${x - 78}Z`,
                  '#7A4A3A',
                ) +
                fill(circle(x, y - 26, 13), RED)
              );
            }),
            { does: { cheer: 'cheer march walk jump danc attack fight wav shout mov rais charg run go sing' } },
          ),
          darkenPicture(out),
        ],
        {
          dark: [drawEdgeShadow('foot', 160, 0.3)],
          light: [
            drawShine(130, 1230, 260, '#FFB05A', 0.7 * (1 - out)),
            drawShine(880, 1230, 240, '#FFB05A', 0.7 * (1 - out)),
          ],
        },
      ),
  },
};
