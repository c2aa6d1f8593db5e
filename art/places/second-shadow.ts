/*
 * Builds three pictures for one story, each a list of parts from back to front with dark and light
 * effects on top. Two are still. The third takes the current movement progress and works out the
 * crowd, crown, ring and sparks from it, reading absent values as 0, so an empty object gives the
 * scene at rest. Markers in the same list tie word stems to progress names, and those names must
 * match the ones the drawing reads, or the words would move nothing. The crown is separate from
 * the dog, so its position has to be worked out to follow the dog's poses.
 */
import { shade } from '../lib/colour';
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle, sparkPath } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawCurtain } from './kit/furnishing';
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
  fillArea,
  rect,
  writing,
} from './kit/placeDrawing';
import { drawFloorboards } from './kit/rooms';

const [INK, GREEN, GOLD, CREAM, RED] = ['#0A1E18', '#1E5040', '#E2B04A', '#FFF2CC', '#C8323A'];

const lily = (x: number, y: number, u: number, colour = GOLD) =>
  fill(
    `M${x} ${y - 40 * u}C${x + 22 * u} ${y - 16 * u} ${x + 10 * u} ${y + 6 * u} ${x + 6 * u} ${y + 18 * u}H${x - 6 * u}C${x - 10 * u} ${y + 6 * u} ${x - 22 * u} ${y - 16 * u} ${x} ${y - 40 * u}Z`,
    colour,
  ) +
  drawLine(
    `M${x - 6 * u} ${y + 8 * u}C${x - 30 * u} ${y + 6 * u} ${x - 34 * u} ${y - 24 * u} ${x - 16 * u} ${y - 20 * u}M${x + 6 * u} ${y + 8 * u}C${x + 30 * u} ${y + 6 * u} ${x + 34 * u} ${y - 24 * u} ${x + 16 * u} ${y - 20 * u}`,
    colour,
    7 * u,
  );

/**
 * `x` and `y` mark the middle of the base, and `w` is half the width at the outer points, not the
 * whole. With w = 62 at (500, 450) it spans 438 to 562 and peaks at y = 363.2.
 */
const crown = (x: number, y: number, w: number, colour = GOLD) =>
  fill(
    `M${x - w * 0.8} ${y}L${x - w} ${y - w * 1.1}L${x - w * 0.5} ${y - w * 0.6}L${x} ${y - w * 1.4}L${x + w * 0.5} ${y - w * 0.6}L${x + w} ${y - w * 1.1}L${x + w * 0.8} ${y}Z`,
    colour,
  );

/**
 * Built once and moved as a whole in the sill view. The band has radius 74 and a stroke of 26, so
 * it ends at 950 + 74 + 13 = 1037, right by the pivot (500, 1036) used to turn it. Moving or
 * resizing the ring means moving that pivot too.
 */
const ring =
  drawLine(circle(500, 950, 74), GOLD, 26) +
  drawLine('M446 908A74 74 0 0 1 500 876', '#FFF2C0', 9) +
  fill('M440 870L460 800H540L560 870L500 900Z', '#3AA870') +
  fill('M460 800H540L500 840Z', '#A8F0C8') +
  fill('M440 870L500 840L500 900Z', '#2A8A5A');

/**
 * Returns where the crown belongs for the dog's current pose, in the form `place` accepts. The
 * pose is picked first, then travel and the fall are added to it, so a crown can drop while the
 * dog is walking away.
 */
function wornBy(now: MovementProgress) {
  const { hound_call: call = 0, hound_eat: eat = 0, hound_sit: sit = 0, hound_lie: lie = 0 } = now;
  // Both movements carry the crown left, and their distances add up. They have to agree with how
  // far the drawn dog travels, or the crown would slide off its head.
  const gone = (now.hound_walk ?? 0) * 330 + (now.hound_leave ?? 0) * 1288;
  // The first matching pose wins, so calling outranks eating, and eating outranks lying or
  // sitting. Positions switch at thresholds instead of blending. Lying down passes through the
  // sitting position first: at lie = 0.2 the crown is at (590, 1266), and at 0.6 it is at (491,
  // 1430). Testing sit before lie > 0.45 would keep a dog that does both in the sitting position.
  const [x, y, turn] =
    call > 0.2
      ? [606, 1222, 34]
      : eat > 0.2
        ? [490, 1500, -60]
        : lie > 0.45
          ? [491, 1430, -14]
          : sit > 0.3 || lie > 0
            ? [590, 1266, -14]
            : [560, 1262, -14];
  // The first tenth of `doff` is set aside as a delay before the crown moves. With `off` at 1, a
  // crown from the standing pose has gone 250 further left and turned from -14 to -214; the arc
  // term adds lift on the way.
  const off = progressOfMovementStage(now.doff ?? 0, 0.1, 1);
  return { x: x! - gone - 250 * off, y: y! - 200 * arc(off) + 350 * off, turn: turn! - 200 * off };
}

export const secondShadowPlaces: StoryPlaces = {
  manner: {
    screen: 'lines',
    size: 6,
    angle: 135,
    rough: 0.34,
    shadow: '#06140F',
    inks: [INK, '#22584A', '#8A9A54', '#E8C46A', '#FFFBE4'],
    pull: 0.22,
  },
  views: {
    '': () => {
      // Eight scallops of 102.5 make 820, running from x = 90 to 910, centred under the 880-wide
      // rail.
      const canopy = drawRepeatedly(8, i =>
        fill(`M${90 + i * 102.5} 150h102.5v50q-51 50 -102.5 0Z`, i % 2 ? GOLD : RED),
      );
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#123A30'),
          drawRepeatedly(24, i =>
            lily(60 + (i % 6) * 180 + (Math.floor(i / 6) % 2) * 90, 90 + Math.floor(i / 6) * 180, 0.9, '#1A4A3C'),
          ),
          rect(120, 170, 760, 560, '#0C2A24'),
          fill('M250 700V420C250 300 380 330 500 250C620 330 750 300 750 420V700Z', '#8A5A2E') +
            fill('M280 700V430C280 340 390 360 500 290C610 360 720 340 720 430V700Z', '#A8703A') +
            crown(500, 450, 62),
          [340, 660]
            .map(
              x =>
                fill(
                  `M${x - 140} 640C${x - 170} 520 ${x - 120} 500 ${x} 510C${x + 120} 500 ${x + 170} 520 ${x + 140} 640Z`,
                  '#FFFBEA',
                ) + fill(circle(x, 580, 84, 30), '#D8D0BC'),
            )
            .join(''),
          fill('M130 800V680C260 600 400 650 500 620S760 610 870 680V800Z', RED) +
            fill(
              'M130 690C260 610 400 660 500 630S760 620 870 690V724C760 660 620 660 500 670S260 650 130 724Z',
              '#FFF6E0',
            ),
          drawRepeatedly(5, i => lily(210 + i * 146, 760, 1.1)),
          drawCurtain(60, 130, 250, 760, '#C8323A', -1) + drawCurtain(690, 130, 250, 760, '#C8323A', 1),
          [70, 890]
            .map(x => rect(x, 90, 40, 1010, '#A8703A') + rect(x, 90, 12, 1010, GOLD) + crown(x + 20, 92, 40))
            .join(''),
          rect(60, 110, 880, 52, GOLD, 10) + canopy,
          rect(60, 790, 880, 46, GOLD, 10),
          rect(110, 836, 780, 270, '#0A1A16'),
          drawRepeatedly(2, r =>
            drawManyRandomly(20, r + 3, ({ between, pick }, i) => {
              const [x, high] = [118 + i * 38, between(84, 116)];
              // Shelves are 128 apart and books stay under 116 high, so the rows can't touch: the
              // upper row stands at 976 and the tallest lower book reaches 988. Raising the height
              // limit past 128 would make them overlap.
              const foot = 1104 - r * 128;
              return (
                rect(x, foot - high, 33, high, pick([RED, '#3E8A9A', GOLD, '#9A5A9A', '#6EA04A']), 3) +
                rect(x, foot - high * 0.74, 33, 7, CREAM)
              );
            }),
          ),
          rect(0, 1100, 1000, 690, '#4A3A28') + drawFloorboards(1100, '#382A1C', { spread: 360 }),
          fillArea('1020 1130,1020 1330,360 1790,-20 1790,-20 1640', '#FFE08A', { opacity: 0.5 }),
          place(crown(0, 0, 120, '#140E0C'), { x: 330, y: 1640, turn: -58 }),
          place(
            fill('M-130 -90H110C110 40 60 90 -10 90C-80 90 -130 40 -130 -90Z', '#FFFFFF') +
              drawLine('M106 -50C190 -60 190 40 70 40', '#FFFFFF', 24) +
              fill(circle(-10, -90, 120, 34), '#E2D8C0') +
              fill(circle(-10, -86, 92, 22), '#8A7A3A') +
              lily(-10, 20, 1.3, GREEN),
            { x: 560, y: 1440, turn: -74, scale: 0.9 },
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 260, 0.4), drawEdgeShadow('top', 100, 0.25)],
          light: [
            drawLightShaft('1020 960,1020 1180,300 1790,-20 1640', '#FFF0B0', 0.4, 0.1),
            drawShine(500, 480, 420, '#FFE2A0', 0.4),
          ],
        },
      );
    },
    council: () =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, GREEN),
          drawRepeatedly(5, r =>
            drawRepeatedly(6, i => lily(90 + i * 166 + (r % 2) * 83, 130 + r * 190, 0.5, '#2A6450')),
          ),
          drawRepeatedly(7, i =>
            fill(
              `M${20 + i * 140} 700V330C${20 + i * 140} 250 ${130 + i * 140} 250 ${130 + i * 140} 330V700Z`,
              '#123A2E',
            ),
          ),
          drawRepeatedly(7, i => {
            // Seat 3 falls at x = 500 and differs from its neighbours: a taller gold back and a
            // crown where the others have a face. The other seats choose a mouth by i % 3, wrapped
            // in functions so that just the chosen one is built. Seats 2 and 5 both get the
            // upturned mouth, but 5 has green eyes.
            const [x, high] = [74 + i * 142, i === 3 ? 520 : 390];
            return (
              fill(
                `M${x - 62} 800V${800 - high}Q${x} ${800 - high - (i === 3 ? 110 : 60)} ${x + 62} ${800 - high}V800Z`,
                i === 3 ? GOLD : '#8A5A34',
              ) +
              rect(
                x - 46,
                812 - high,
                92,
                high,
                i === 3 ? RED : ['#A8323A', '#3E6A8A', '#7A4A8A', '', '#C8843A', '#4A7A5A', '#8A3A5A'][i]!,
                20,
              ) +
              (i === 3
                ? crown(x, 268, 66)
                : [
                    () =>
                      fill(circle(x, 540, 32, 40), CREAM) + drawLine(`M${x - 12} 560Q${x} 545 ${x + 12} 560`, INK, 5),
                    () => fill(circle(x, 540, 32, 40), CREAM) + fill(circle(x, 562, 8, 10), INK),
                    () =>
                      fill(circle(x, 540, 32, 40), CREAM) + drawLine(`M${x - 14} 552Q${x} 572 ${x + 14} 552`, INK, 5),
                  ][i % 3]!() +
                  [-12, 12].map(dx => fill(circle(x + dx, 530, 5), i === 5 ? '#3AA85A' : INK)).join('') +
                  drawLine(`M${x} 580V640`, GOLD, 7))
            );
          }),
          fill('M-20 960L60 770H940L1020 960V1010H-20Z', '#F2E6C8') + fill('M-20 960H1020V1040H-20Z', '#C8B48A'),
          drawRepeatedly(
            8,
            i =>
              fill(circle(70 + i * 123, 872, 46, 15), '#C8A24E') +
              fill(
                `M${44 + i * 123} 810H${96 + i * 123}Q${94 + i * 123} 868 ${70 + i * 123} 868Q${46 + i * 123} 868 ${44 + i * 123} 810Z`,
                i === 7 ? RED : '#FFFFFF',
              ) +
              fill(circle(70 + i * 123, 811, 26, 7), '#6A3A2A'),
          ),
          drawRepeatedly(8, i => writing(`${i + 1}`, 70 + i * 123, 925, 26, i === 7 ? RED : '#A8946A', 6)),
          rect(0, 1040, 1000, 740, '#163C30'),
          rect(0, 1560, 1000, 220, '#1E4A3C') +
            drawRepeatedly(6, i => drawLine(`M${i * 200} 1560L${i * 300 - 250} 1778`, '#12342A', 6)),
          drawRepeatedly(7, i => {
            // Repeats the spacing of the seats above the table so that legs line up with their
            // owners. The colours are listed in seat order as well, so a change to one list needs
            // the same change in the other.
            const x = 74 + i * 142;
            const colour = ['#A8323A', '#3E6A8A', '#7A4A8A', GOLD, '#C8843A', '#4A7A5A', '#8A3A5A'][i]!;
            return [-1, 1]
              .map(
                side =>
                  rect(x + side * 30 - 20, 1120, 40, 400, shade(colour, 0.35)) +
                  fill(
                    `M${x + side * 30 - 26} 1390H${x + side * 30 + 26}V1520Q${x + side * 62 + 20} 1530 ${x + side * 62} 1576H${x + side * 30 - side * 26}Z`,
                    i === 3 ? RED : INK,
                  ),
              )
              .join('');
          }),
          place(
            fill('M-13 0H13L0 170Z', '#F2F6E8') + rect(-40, -12, 80, 15, GOLD, 6) + rect(-10, -76, 20, 66, RED, 8),
            { x: 716, y: 1290, turn: 20 },
          ),
          drawRepeatedly(6, i =>
            fill(`M${i * 180 - 20} 1040H${i * 180 + 160}Q${i * 180 + 70} 1180 ${i * 180 - 20} 1040Z`, '#F2E6C8'),
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 240, 0.3), drawEdgeShadow('top', 160, 0.35)],
          light: [drawShine(500, 620, 460, GOLD, 0.3)],
        },
      ),
    // The ring's roll has two overlapping stages: it slides 380 right and turns 300 during the
    // first 0.7, and starts dropping at 0.6, so it doesn't halt at the edge. Squaring the second
    // stage makes the fall start slowly and gather speed. Sparks scale with `gleam` and have no
    // size at 0. The crown follows the dog in the list so that it lies on top of it.
    sill: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#C8B48A'),
          drawManyRandomly(330, 7, ({ between, pick }, i) => {
            const [column, row] = [i % 15, Math.floor(i / 15)];
            // Odd rows shift by 35, half the column spacing, and small random offsets break up the
            // grid. The 330 people fill 22 rows of 15, the last at about y = 966, above the ledge
            // at 1010.
            const [x, y] = [column * 70 + (row % 2) * 35 + between(-10, 10), row * 46 + between(-8, 8)];
            const colour = pick([INK, '#5E3A2E', '#3E5A6A', '#7A2E34', '#4A6A4A']);
            // Negative y is up, and the absolute sine means nobody dips below their resting place.
            // Adding i * 1.7 puts neighbours out of step: with full cheer at 0 seconds person 0 is
            // on the ground while person 1 is 33.7 up. Without cheer the product is zero for
            // everyone.
            const leap = -34 * (now.cheer ?? 0) * Math.abs(Math.sin((now.seconds ?? 0) * 6 + i * 1.7));
            const one =
              fill(circle(x + 6, y + 8, 27, 20), '#8A7A5A') +
              (i % 9 === 4
                ? fill(circle(x, y, 20, 17), '#F0CBA4') + fill(circle(x + 26, y + 22, 24, 17), colour)
                : fill(circle(x, y, 27, 19), colour) + fill(circle(x, y - 4, 14, 11), shade(colour, 0.35)));
            // A leap of 0 or -0 is falsy, so a person at rest goes out without a wrapper. The
            // shadow is part of `one` and therefore rises with the figure.
            return leap ? place(one, { y: leap }) : one;
          }),
          group({ opacity: 0.6 }, place(crown(0, 0, 210, INK), { x: 330, y: 660, turn: -12 })) +
            group({ opacity: 0.6 }, place(crown(0, 0, 210, INK), { x: 690, y: 680, turn: 14 })),
          drawCurtain(-40, -10, 230, 1130, RED, -1) + drawCurtain(810, -10, 230, 1130, '#A8242E', 1),
          rect(-10, -10, 1020, 50, GOLD),
          fill('M-20 1010H1020V1110H-20Z', '#FFFBE8') +
            rect(-20, 1100, 1040, 26, GOLD) +
            rect(-20, 1126, 1040, 660, GREEN),
          drawRepeatedly(10, i => lily(70 + (i % 5) * 215, 1290 + Math.floor(i / 5) * 230, 1.7, '#2E6A54')),
          rect(-20, 1540, 1040, 26, GOLD) +
            rect(-20, 1566, 1040, 230, '#8A5A34') +
            drawFloorboards(1566, '#6E4426', { spread: 240 }),
          drawGroundShadow(700, 1640, 230, 0.45),
          drawCreature('hound', 700, 1640, 420, now, { names: 'dog hero king puppy', colour: '#E8C08A', flip: true }),
          place(crown(0, 0, 62), wornBy(now)),
          markMovablePart('crown', '', { does: { doff: 'fall drop slip fl roll com' } }),
          markMovablePart('people crowd man woman everybody hat thousand', '', {
            keeps: { cheer: 'cheer wav danc jump mov clap celebrat shout throw sing' },
          }),
          fill(circle(500, 1036, 120, 16), '#D8CFB0'),
          transformAroundPoint(ring, [500, 1036], {
            x: 380 * progressOfMovementStage(now.roll ?? 0, 0, 0.7),
            turn: 300 * progressOfMovementStage(now.roll ?? 0, 0, 0.7),
            y: 900 * progressOfMovementStage(now.roll ?? 0, 0.6, 1) ** 2,
          }),
          [0, 1, 2]
            .map(i =>
              fill(
                sparkPath(
                  500 + (i - 1) * 64,
                  800 + (i % 2) * 50,
                  74 * (now.gleam ?? 0) * Math.abs(Math.sin((now.seconds ?? 0) * 4 + i)),
                  0.14,
                ),
                '#FFFFFF',
              ),
            )
            .join(''),
          markMovablePart('ring diamond emerald jewel stone', '', {
            keeps: { gleam: 'sparkl glow shin glitter gleam glint' },
            does: { roll: 'roll fall drop slip spin com' },
          }),
          drawPlacedThing('chessking', 760, 1030, 150, { colour: CREAM }),
        ],
        { dark: [drawEdgeShadow('foot', 200, 0.3)], light: [drawShine(500, 880, 220, '#A8F0C8', 0.3)] },
      ),
  },
};
