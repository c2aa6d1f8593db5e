/*
 * Draws three storm scenes as SVG: a classroom with rain and lightning inside it, a view down
 * through the clouds past a watering can and a pair of boots, and a gate high above a small town.
 * Each view reads amounts from a MovementProgress, with missing ones taken as 0, and passes its
 * shapes from back to front to createPlaceDrawing. The lightning and the cloud banks have helpers
 * of their own; the other shapes are built inside the views. Where a glow belongs to a shape, its
 * centre is written out again in the light list, so the two must be moved together.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { busy, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { createRoomCorner } from './kit/corner';
import { drawClouds, drawHill, drawRain, drawSea, drawSky, drawStars } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
} from './kit/placeDrawing';
import { drawWindow } from './kit/rooms';
import { drawMasonry, drawRoofTiles, drawTerracedHouses } from './kit/town';

/**
 * The order of the names must follow the order of the colours. INK and CREAM also go into the inks
 * of the manner below, so changing them affects more than the shapes that use them.
 */
const [INK, BLUE, SKY, SUN, RED, CREAM] = ['#26314F', '#5C78A8', '#A8C8EA', '#FFD45C', '#E0402E', '#FFFDF4'];

/**
 * A bank of cloud: 13 circles spaced 84 apart from x = -20 to 988 make the bumpy top, and a
 * rectangle starting 0.4 of size below y fills everything beneath. Because that fill is solid, a
 * bank hides what was painted before it, so the farther bank has to come first.
 */
const puffs = (y: number, colour: string, seed = 3, size = 190) =>
  drawManyRandomly(13, seed, ({ between }, i) =>
    fill(circle(i * 84 - 20, y + between(-30, 40), size * between(0.5, 0.9)), colour),
  ) + rect(0, y + size * 0.4, 1000, 1800, colour);

/**
 * Scales the bolt around its top at 430, 300, so it grows downwards from the cloud. At strike =
 * 0.5 it is 1.55 times as tall and its tip drops from y = 730 to about 967; at 1 the tip reaches
 * 1203. Above 0.75 a pale sheet covers the canvas, placed before the bolt so that the bolt stays
 * in front. leave fades the bolt but not the sheet.
 */
const bolt = ({ strike = 0, leave = 0 }: MovementProgress) =>
  (strike > 0.75 ? rect(0, 0, 1000, 1778, '#FFFDF4', 0, { opacity: 0.6 }) : '') +
  transformAroundPoint(fill('M430 300L330 520H420L360 730L540 460H446L520 300Z', '#FFF6B0'), [430, 300], {
    wide: 1 + 0.5 * strike,
    tall: 1 + 1.1 * strike,
    opacity: 1 - leave,
  });

/**
 * The empty key holds the classroom, and roof and step are the other two scenes. All three share
 * this manner, so a change to its screen or inks shows in each of them.
 */
export const stormCalledMildredPlaces: StoryPlaces = {
  manner: {
    screen: 'dots',
    size: 9,
    angle: 52,
    rough: 0.36,
    shadow: '#26305E',
    inks: [INK, '#6A7AA8', '#F2A03E', '#FFDC7A', CREAM],
    pull: 0.1,
  },
  views: {
    '': (now: MovementProgress = {}) => {
      // The wall drawing and the desk blocks both go through this one corner, so a change to its
      // turn or eye height carries over to both.
      const form = createRoomCorner({
        x: 600,
        foot: 800,
        high: 800,
        eye: 470,
        turn: 30,
        far: 1150,
        left: SUN,
        right: '#E8A83E',
        floor: '#B8602E',
      });
      // Desks are made in the order of rows 3 to 0, their second coordinate rising from 190 to
      // 760, so each row paints over the one before. Within a desk the two legs come before the
      // top that rests on them. Rain and clouds follow the furniture, which puts the weather
      // inside the room, and the bolt comes last so that its flash lights everything.
      return createPlaceDrawing(
        [
          form.drawing(
            rect(-560, -470, 440, 270, '#8A4A26') +
              rect(-544, -454, 408, 238, '#3A6A5E') +
              drawLine('M-500 -300C-440 -420 -380 -240 -320 -340S-220 -380 -180 -300', CREAM, 10) +
              drawRepeatedly(3, i => drawWindow(70 + i * 250, -620, 180, 400, SKY, { frame: CREAM })),
          ),
          [3, 2, 1, 0]
            .flatMap(row =>
              [0, 1].map(
                k =>
                  form.block(90 + k * 330, 760 - row * 190, 14, 90, 100, INK) +
                  form.block(290 + k * 330, 760 - row * 190, 14, 90, 100, INK) +
                  form.block(80 + k * 330, 750 - row * 190, 240, 110, 16, '#E8A25A', 100),
              ),
            )
            .join(''),
          drawRain(120, CREAM, { opacity: 0.75, to: 1100 }),
          rect(0, 0, 1000, 130, '#5C6EA0'),
          drawManyRandomly(16, 5, ({ between }, i) =>
            fill(circle(i * 66 - 10, 190 + between(-30, 70), between(90, 170)), '#5C6EA0'),
          ),
          drawManyRandomly(16, 8, ({ between }, i) =>
            fill(circle(i * 66, 110 + between(-30, 60), between(80, 150)), '#7A8CBC'),
          ),
          markMovablePart('lightning bolt flash thunder storm hero', bolt(now), {
            keeps: { strike: 'strik flash flicker thunder crash hit rumbl glow zap light' },
            does: { leave: 'stop end disappear away' },
          }),
        ],
        {
          dark: [drawEdgeShadow('foot', 640, 0.45), drawEdgeShadow('left', 240, 0.3), drawEdgeShadow('top', 200, 0.35)],
          light: [drawShine(430, 480, 330, CREAM, 0.5)],
        },
      );
    },
    // Both the can and the boots list pour, but only the can's tilt and the falling drops read it.
    // The boots have three movements: a swing, a hop whose absolute sine lifts them without
    // pushing them below their resting place, and a departure that rises by 600 times leave
    // squared, so 150 at half way.
    roof: (now: MovementProgress = {}) => {
      // The boot's top is at -330 and it is placed at y = 330, so it hangs from the upper edge of
      // the canvas. The swing below turns around y = 0 for that reason; moving one without the
      // other would shift the hinge.
      const boot = (x: number, turn: number) =>
        place(
          fill('M-50 -330H56V-60C60 -30 150 -40 160 30H-50Z', SUN) +
            rect(-56, 22, 222, 34, '#C8963A', 12) +
            rect(-54, -200, 114, 22, '#E8B43A'),
          { x, y: 330, turn },
        );
      // The dark ellipse and the clip around the town have the same centre and radii, which makes
      // a hole in the clouds with the streets inside it. The cloud banks and loose puffs come
      // after the town and overlap the rim of the hole. The pale beam comes last, across the
      // boots.
      return createPlaceDrawing(
        [
          drawSky(['#16204A', '#2E4684', '#4E6CAE'], 1100),
          drawStars(60, 560, CREAM),
          fill(circle(430, 1010, 400, 300), '#1E2C4E'),
          group(
            { clip: circle(430, 1010, 400, 300) },
            rect(0, 960, 1000, 70, '#5A6A8A') + drawRepeatedly(9, i => rect(30 + i * 110, 992, 54, 6, CREAM)),
            drawRepeatedly(12, i => {
              // Two rows of six plots, 130 apart, lie on either side of the road at y = 960 to
              // 1030. Index 7, for example, is the second plot of the lower row, at 200, 1050.
              const [x, y] = [70 + (i % 6) * 130, i < 6 ? 800 : 1050];
              // Index 3 is the plot at 460, 800, which puts its yellow lamp at 512, 936. The shine
              // in the light list is set at 512, 946 to match, so picking another index means
              // moving that as well.
              const isNine = i === 3;
              // The house starts 50 down its plot in the upper row but 10 down in the lower one,
              // which keeps both rows close to the road. The dark stripe is 32 below the top of
              // the house in either case.
              return (
                rect(x, y, 104, 130, isNine ? '#5E8A5A' : '#3A5E4E', 6) +
                rect(x + 14, y + (i < 6 ? 50 : 10), 76, 70, ['#A8485A', '#8A4A4E', '#B8604A'][i % 3]!) +
                rect(x + 14, y + (i < 6 ? 82 : 42), 76, 6, INK) +
                (isNine
                  ? fill(circle(x + 52, y + 136, 15), SUN) +
                    drawRepeatedly(5, k => fill(circle(x + 12 + k * 20, y + 26, 8), '#FF6A5A'))
                  : '')
              );
            }),
          ),
          puffs(1340, '#8AA4D0', 4) + puffs(1480, '#A8BEE2', 7, 150),
          [
            [60, 800, 130],
            [820, 880, 170],
            [900, 1120, 150],
            [40, 1180, 140],
          ]
            .map(([x, y, r]) =>
              fill(circle(x!, y!, r!, r! * 0.6) + circle(x! + r! * 0.7, y! + 20, r! * 0.7, r! * 0.45), '#8AA4D0'),
            )
            .join(''),
          drawManyRandomly(34, 4, ({ between }) => {
            // Each drop gets its own starting point along the fall, so the drops are spread out
            // and do not move as a group.
            const t = between(0, 1);
            // While pour is above 0, time pushes the drop along and % 1 sends it back to the
            // start: t = 0.6 after one second gives 1.9, which becomes 0.9. At 0 or with no value
            // the drops hang still.
            const far = now.pour ? (t + (now.seconds ?? 0) * 1.3) % 1 : t;
            // The fall runs from about 300, 500 near the spout to 500, 830, with up to 60 of
            // sideways scatter. At far = 0.9 the drop is at y = 797.
            const [x, y] = [300 + far * 200 + between(-60, 60), 500 + far * 330];
            return drawLine(`M${x} ${y}l9 ${between(30, 60)}`, '#BFE2FF', 6);
          }),
          markMovablePart(
            'can wateringcan',
            [
              place(
                fill('M-120 -110H80L100 110H-140Z', RED) +
                  rect(-130, -130, 220, 30, '#FF6A5A', 8) +
                  drawLine('M-20 -120C-20 -230 150 -210 100 -20', RED, 24) +
                  fill('M-128 30L-290 -70L-270 -106L-120 -30Z', RED) +
                  fill('M-322 -50L-262 -128L-246 -110L-300 -36Z', '#FF6A5A'),
                { x: 420, y: 330, turn: -38 - 14 * progressOfMovementStage(now.pour ?? 0, 0, 0.3) },
              ),
            ].join(''),
            { does: { pour: 'pour water rain tip tilt empt' } },
          ),
          drawRoofTiles(-40, 3, 56, 50, ['#5A70A8', '#42568A']),
          markMovablePart(
            'boot foot leg hero girl child',
            [0, 1]
              .map(i =>
                transformAroundPoint(boot(640 + i * 160, i ? -4 : 6), [640 + i * 160, 0], {
                  turn: 16 * (now.dangle ?? 0) * Math.sin((now.seconds ?? 0) * 5 + i * 2),
                  y:
                    -60 * busy(now.jump ?? 0) * Math.abs(Math.sin((now.seconds ?? 0) * 6 + i)) -
                    600 * (now.leave ?? 0) ** 2,
                }),
              )
              .join(''),
            {
              keeps: { dangle: 'dangl swing mov kick wiggl' },
              does: { leave: 'leav away disappear', pour: 'water pour rain', jump: 'jump danc hop stomp walk run' },
            },
          ),
          rect(-10, 110, 1020, 30, CREAM) + rect(-10, 136, 1020, 14, '#8AA4D0'),
        ],
        { dark: [drawEdgeShadow('foot', 300, 0.3)], light: [drawShine(512, 946, 120, SUN, 0.7)] },
      );
    },
    // The gate bars read close directly, so the marked part has an empty drawing and only ties the
    // words to the movement. Outer bars travel farther than inner ones: on the left the first goes
    // from 282 to 322 and the fourth from 174 to 406, which leaves the closed bars 28 apart. The
    // right side mirrors this with 34 between bars. The yellow dot in the town and its shine share
    // the centre 590, 1450.
    step: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#5C86C0', SKY, '#E8F0F0'], 1500),
          drawHill(1330, 40, '#7AA8C8', { seed: 4 }),
          drawSea(1340, ['#6A9AC0', '#3A6A9A'], CREAM, { count: 16 }),
          drawTerracedHouses(1470, 50, [RED, CREAM, SUN, '#3E8A6A'], {
            wide: 56,
            rows: [1, 1],
            door: null,
            part: 0.2,
            from: 380,
            to: 800,
          }),
          rect(360, 1466, 480, 16, '#5A8A5E'),
          fill(circle(590, 1450, 9), SUN),
          drawClouds(9, 620, 1260, CREAM, { size: 170, opacity: 0.85, seed: 5 }),
          [130, 730]
            .map(
              x =>
                drawMasonry(x, 430, 140, 620, '#E8A25A', { high: 54 }) +
                rect(x - 16, 396, 172, 44, CREAM) +
                fill(circle(x + 70, 350, 44), SUN),
            )
            .join(''),
          fill('M200 420C330 200 670 200 800 420L770 430C650 260 350 260 230 430Z', INK),
          drawRepeatedly(
            4,
            i =>
              rect(282 - i * 36 + (40 + i * 64) * (now.close ?? 0), 500 + i * 10, 13, 520, INK) +
              rect(714 + i * 30 - (40 + i * 64) * (now.close ?? 0), 500 + i * 10, 13, 520, INK),
          ),
          markMovablePart('gate door hero', '', { does: { close: 'clos shut open swing mov' } }),
          fill('M60 1040H940L900 1100H100Z', '#C8D0C0') +
            fill('M100 1100H900L860 1160C700 1230 300 1240 140 1160Z', '#8A9A8A') +
            rect(330, 1100, 340, 44, CREAM),
          drawPlacedThing('cloud', 160, 1340, 130, { colour: CREAM }),
          drawPlacedThing('mailbox', 880, 1046, 210, { colour: RED }),
          drawRain(24, BLUE, { opacity: 0.3 }),
        ],
        { dark: [drawEdgeShadow('top', 240, 0.25)], light: [drawShine(590, 1450, 130, SUN, 0.8)] },
      ),
  },
};
