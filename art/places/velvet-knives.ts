/*
 * Draws the scenes of a night-time heist story as SVG strings: a round gaming table, an alley with
 * a neon sign, a rooftop and a vault. A view takes the movement progress, computes positions,
 * turns and opacities from it, and hands a list of layers, back to front, to the function that
 * assembles the picture. Movable parts connect words with movement names, and the layers read
 * progress under those names. Several parts carry words alone, while the shape that moves is a
 * neighbouring layer.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawRain, drawSky, drawStars } from './kit/land';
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
import { drawMasonry, drawSkyline } from './kit/town';

/**
 * Taken apart by position, so the order of the list matters. These four also supply some of the
 * inks, reds and highlights of the views below.
 */
const [BLACK, RED, BLUSH, WHITE] = ['#0E0408', '#D81E3A', '#F28A8A', '#FFF4F0'];

/**
 * Draws the figure that slides down the rope in the roof view. Its coordinates are computed from
 * done and written into the paths, and the tilt is applied around that moving point afterwards.
 */
function thief(done: number): string {
  // At 0 there is no figure, so the roof is empty until the climb begins.
  if (!done) return '';
  // The slide is measured up to 0.9, which leaves the last tenth for swinging on the spot.
  const t = progressOfMovementStage(done, 0, 0.9);
  // Runs from 316, 620 to 434, 1040, close to the rope drawn in the roof view. The power of 0.7
  // puts more of the sideways movement early, as the rope is slanted at the top and steeper below:
  // at t 0.5 the figure is near 389, 830. If the rope's curve changes, these numbers have to
  // change with it.
  const [x, y] = [316 + 118 * t ** 0.7, 620 + 420 * t];
  // The swing follows the progress and not the clock, so it stands still whenever the climb does.
  // It goes through a little over two full swings and ends tilted by about 8.9.
  const swing = 9 * Math.sin(done * 14);
  // The turning point lies 70 above y, at the top of the neck line, so the legs swing widest. The
  // white eyes are painted last because body and head are the same black.
  return transformAroundPoint(
    drawLine(
      `M${x} ${y - 70}V${y - 10}M${x - 8} ${y + 110}L${x - 34} ${y + 190}M${x + 12} ${y + 110}L${x + 30} ${y + 196}`,
      BLACK,
      26,
    ) +
      fill(
        `M${x - 40} ${y + 120}V${y + 20}C${x - 40} ${y - 30} ${x + 44} ${y - 30} ${x + 44} ${y + 20}V${y + 120}Z`,
        BLACK,
      ) +
      fill(circle(x + 2, y - 50, 38, 42), BLACK) +
      fill(circle(x - 8, y - 54, 7) + circle(x + 16, y - 54, 7), WHITE),
    [x, y - 70],
    { turn: swing },
  );
}

/**
 * The view functions default to an empty progress, so they can be called without one to get the
 * resting scene.
 */
export const velvetKnivesPlaces: StoryPlaces = {
  manner: {
    screen: 'grain',
    rough: 0.3,
    shadow: '#0A0206',
    inks: [BLACK, '#5E0C20', '#D8283E', '#F8A8A0', '#FFF8F4'],
    pull: 0.62,
  },
  views: {
    '': (now: MovementProgress = {}) => {
      // Turns a drawing around 500, 440, the centre of the table. The table circles and the dagger
      // use the same centre as written-out numbers, so moving the table means changing them
      // together.
      const round = (drawing: string, turn: number) => `<g transform="rotate(${turn} 500 440)">${drawing}</g>`;
      // Draws a player seen from above, at the top edge of the picture, and leaves it to round to
      // bring the player to a seat. The colour lists have four entries and the "!" silences the
      // check, so i has to stay between 0 and 3; a fifth seat needs a fifth colour in each list.
      const player = (i: number) =>
        fill('M300 70C300 -40 700 -40 700 70C700 150 640 170 500 170C360 170 300 150 300 70Z', '#0A0204') +
        fill(circle(508, 74, 124, 104), BLACK, { opacity: 0.6 }) +
        fill(circle(500, 60, 122, 102), ['#8A1630', '#F2A8A0', '#6A1024', '#B8243E'][i]!) +
        fill(circle(500, 60, 74, 62), ['#A81E3A', '#FFE0D8', '#8A1630', '#D8344A'][i]!) +
        drawLine(circle(500, 60, 78, 66), [WHITE, RED, BLUSH, BLACK][i]!, 11) +
        drawLine('M500 14V106', ['#6A1024', '#F2A8A0', '#4A0A1C', '#8A1630'][i]!, 10);
      // Cards and players are drawn upright at the top and turned to 45, 135, 225 and 315, which
      // seats them on the diagonals; the second seat gets the red card. The dagger rests at 28 and
      // a full spin adds 1170, three turns and a quarter, so it stops at 1198, the same direction
      // as 118. Its tip points down before turning. The hands come in a mirrored pair at x 240 and
      // 760, painted after the table's edge so that they lie over it.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#240610'),
          drawRepeatedly(14, i => rect(i * 80 - 6, 0, 6, 1000, BLACK)),
          fill(circle(500, 440, 420), '#4A0A1C'),
          fill(circle(514, 462, 296), BLACK, { opacity: 0.7, blur: 14 }),
          fill(circle(500, 440, 290), '#F2384E') + fill(circle(500, 440, 262), RED),
          [45, 135, 225, 315]
            .map((turn, i) =>
              round(
                rect(446, 208, 108, 150, BLACK, 12, { opacity: 0.35 }) +
                  rect(440, 200, 108, 150, WHITE, 12) +
                  (i === 1
                    ? fill('M494 236C546 194 562 276 494 326C426 276 442 194 494 236Z', RED)
                    : fill('M494 230L530 275L494 320L458 275Z', BLACK)) +
                  player(i),
                turn,
              ),
            )
            .join(''),
          markMovablePart('dagger knife hero blade', '', { does: { spin: 'spin turn rotat mov point' } }),
          `<g transform="rotate(${28 + 1170 * (now.spin ?? 0)} 500 440)">${fill('M484 440H516L500 610Z', WHITE)}${rect(462, 420, 76, 20, BLACK, 8)}${rect(488, 340, 24, 84, BLACK, 10)}</g>`,
          rect(0, 0, 46, 1778, BLACK) + rect(954, 0, 46, 1778, BLACK) + rect(0, 0, 1000, 30, BLACK),
          rect(0, 900, 1000, 880, '#14040A') + rect(0, 890, 1000, 18, '#8A1A30'),
          [-1, 1]
            .map(side =>
              markMovablePart(
                'hand glove',
                place(
                  rect(-80, 150, 160, 520, '#3A0814', 30) +
                    rect(-92, 130, 184, 60, '#F2586A', 20) +
                    rect(-86, -60, 172, 200, '#C8243E', 50) +
                    drawRepeatedly(4, i =>
                      rect(-88 + i * 45, -150 + [16, 0, 2, 24][i]!, 40, 150, i % 2 ? '#D8344A' : '#C8243E', 20),
                    ) +
                    place(rect(-22, -70, 44, 130, '#D8344A', 22), { x: 86, y: 30, turn: 34 }),
                  { x: 500 + side * 260, y: 1020, flip: side > 0, turn: side * -6 },
                ),
              ),
            )
            .join(''),
          drawManyRandomly(70, 9, ({ between }) => {
            // The centres stay above y 880, just short of the table edge at 890.
            const [x, y, r] = [between(50, 950), between(40, 880), between(3, 12)];
            // The second radius is 1.3 times the first, so a drop of 10 is 13 tall. Half opacity
            // lets the table show through.
            return fill(circle(x, y, r, r * 1.3), BLUSH, { opacity: 0.5 });
          }),
        ],
        {
          dark: [drawEdgeShadow('foot', 420, 0.5), drawEdgeShadow('left', 140, 0.4), drawEdgeShadow('right', 140, 0.4)],
          light: [drawShine(500, 440, 470, '#FFB8B0', 0.6)],
        },
      );
    },
    // The pig sign is the light of this scene, and its outline is used twice: glowing on the wall
    // and upside down on the wet ground.
    alley: (now: MovementProgress = {}) => {
      // Body outline first, then the curl of the tail as a second subpath. Its lowest points are
      // at y 650, a number the reflection depends on.
      const pig =
        'M190 420C180 260 330 210 480 212C640 196 740 220 780 262C806 214 850 206 872 226L862 300C910 312 926 340 926 372V430L862 442C836 496 790 532 744 548L736 650H672L652 566H372L352 650H288L276 556C220 540 194 490 190 420ZM190 400C130 396 110 340 146 320C180 306 182 354 148 366';
      // Three dashed lines that divide the body into the four fields holding the letters.
      const cuts = 'M344 222C320 340 340 460 330 552M500 214C480 340 500 460 490 558M660 210C640 340 660 450 650 556';
      // Imitates a glowing tube with three strokes along the same path, from wide and blurred to
      // thin and white. For a width of 13 they are 46.8, 22.1 and 10.4 wide. The widest has to
      // come first, or it would cover the bright core.
      const tube = (d: string, wide: number) =>
        drawLine(d, '#FF2E4A', wide * 3.6, { blur: 22, opacity: 0.8 }) +
        drawLine(d, '#FF6A7A', wide * 1.7) +
        drawLine(d, WHITE, wide * 0.8);
      // The letters are paired by index with four x positions, which sit between the dashed cuts.
      // A further letter needs its own position.
      const sign = (): string =>
        tube(pig, 13) +
        drawLine(cuts, BLUSH, 8, { strokeDasharray: '26 22' }) +
        ['A', 'K', 'Q', 'J'].map((letter, i) => writing(letter, [262, 414, 576, 716][i]!, 390, 84, WHITE, 6)).join('');
      // The sign dims in steps, not gradually: flicker above 0.5 leaves an opacity of 0.264, and
      // out above 0.4 leaves 0.08 and wins if both apply. The hanging bars are outside the group
      // and keep their strength. The reflection is flipped and squashed to 0.86, so the feet at
      // 650 land at 1690 - 559 = 1131, right at the edge of the ground at 1130. Strips in the
      // ground colour follow and break the mirror image up. The collar is placed separately at the
      // hound's position and has to be moved with it.
      return createPlaceDrawing(
        [
          drawMasonry(0, 0, 1000, 1130, '#5A0E20', { high: 58, wide: 132, seam: '#2A0610' }),
          [300, 700].map(x => rect(x - 5, -10, 10, 230, BLACK)).join('') +
            group(
              { opacity: 1 - 0.92 * Math.max((now.out ?? 0) > 0.4 ? 1 : 0, (now.flicker ?? 0) > 0.5 ? 0.8 : 0) },
              sign(),
            ),
          markMovablePart('neon pig sign light hero', '', {
            keeps: { flicker: 'flicker blink flash buzz glow shin' },
            does: { out: 'out off dark' },
          }),
          fill('M-20 -20H120V1130H-20Z', BLACK) + fill('M1020 -20H900V1130H1020Z', BLACK),
          rect(120, -20, 26, 1150, '#7A1228') + drawRepeatedly(3, i => rect(108, 180 + i * 340, 50, 24, '#A81A34', 4)),
          rect(0, 1130, 1000, 660, '#1E040C') + rect(0, 1122, 1000, 16, '#8A1A30'),
          `<g transform="translate(0 1690) scale(1 -.86)" opacity=".62">${drawLine(pig, '#FF2E4A', 34, { blur: 16 })}${drawLine(pig, BLUSH, 11, { blur: 4 })}</g>`,
          drawManyRandomly(34, 5, ({ between }) =>
            rect(between(-60, 900), between(1150, 1770), between(80, 300), 7, '#1E040C', 3),
          ),
          drawGroundShadow(500, 1236, 210, 0.9),
          drawPlacedThing('hound', 500, 1240, 310, { colour: BLACK }),
          place(
            fill('M-66 -138C-30 -158 30 -158 68 -136L62 -66C30 -52 -30 -52 -62 -68Z', RED) +
              fill('M-66 -138C-30 -158 30 -158 68 -136L66 -120C30 -140 -30 -140 -66 -122Z', BLUSH) +
              drawLine('M-30 -146V-62', WHITE, 5),
            { x: 500, y: 1240, scale: 1.63 },
          ),
          drawRain(150, BLUSH, { opacity: 0.4 }),
        ],
        {
          dark: [drawEdgeShadow('foot', 260, 0.5), drawEdgeShadow('top', 150, 0.5)],
          light: [drawShine(520, 400, 620, '#FF5A6A', 0.55)],
        },
      );
    },
    // The roof lines are 360 apart at the bottom and 70 at the top, which gives the slope its
    // depth. The skylight is built from nested four-sided shapes: black frame, warm light, bright
    // panes, then the bars. The rope is wound around the chimney and runs to the opening, and the
    // thief is painted after it so the figure hangs in front. The sliding ends at y 1040, just
    // above the red end of the rope that starts at 1060.
    roof: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#12040A', '#5A0A22', '#D81E3A'], 760),
          drawStars(60, 400, BLUSH),
          fill(circle(560, 390, 292), WHITE) +
            fill(circle(500, 340, 60) + circle(690, 470, 42) + circle(600, 250, 26), '#F8D2CC'),
          drawSkyline(760, 440, '#5A0A1C', { count: 11, seed: 6, lit: BLUSH }),
          drawSkyline(800, 210, '#3A0612', { count: 8, seed: 9, lit: RED }),
          drawMasonry(90, 420, 210, 400, '#3A0812', { high: 40, wide: 80, seam: BLACK }) +
            rect(286, 420, 14, 400, '#F2586A') +
            rect(70, 384, 250, 44, BLACK, 6) +
            [116, 206].map(x => rect(x, 304, 64, 84, BLACK, 8)).join(''),
          rect(-10, 800, 1020, 990, '#22050E') + rect(-10, 790, 1020, 22, '#A81A34'),
          drawRepeatedly(7, i => drawLine(`M${-600 + i * 360} 1790L${290 + i * 70} 812`, '#3E0A1A', 7)),
          fillArea('360 980,760 980,940 1330,180 1330', BLACK),
          fillArea('376 996,744 996,912 1310,208 1310', '#FFC8A0'),
          fillArea('376 996,550 996,550 1140,318 1140', '#FFF2D8') +
            fillArea('572 1160,820 1160,900 1310,572 1310', '#FFF2D8'),
          drawLine('M560 990V1316M306 1150H824', BLACK, 17),
          drawRepeatedly(3, i => drawLine(`M86 ${560 + i * 26}Q195 ${590 + i * 26} 304 ${560 + i * 26}`, WHITE, 16)),
          drawLine('M300 600C390 700 420 860 436 1060', WHITE, 15) +
            drawLine('M436 1060C444 1100 446 1120 446 1136', RED, 15),
          drawLine('M195 600C100 650 110 720 180 690M195 600C270 660 280 730 210 690', WHITE, 14),
          markMovablePart(
            'someone somebody thief burglar person man woman rope he she they hero',
            thief(now.climb ?? 0),
            {
              does: { climb: 'climb slid com go down abseil jump steal drop' },
            },
          ),
          drawGroundShadow(790, 1500, 150, 0.7) + drawPlacedThing('highheels', 790, 1510, 210, { colour: RED }),
          drawGroundShadow(260, 1560, 190, 0.7) + drawPlacedThing('suitcase', 260, 1566, 290, { colour: '#8A1228' }),
        ],
        {
          dark: [drawEdgeShadow('foot', 300, 0.4), drawEdgeShadow('top', 140, 0.3)],
          light: [
            drawLightShaft('360 996,760 996,1010 500,110 500', '#FFD8C0', 0, 0.4),
            drawShine(560, 1150, 480, '#FFB8A0', 0.45),
          ],
        },
      ),
    // Movement here belongs to the card and the laser beams; the drawers, the pedestal and the
    // glass stay fixed. The card is painted after the cushion and before the glass lines, so it
    // appears inside the case.
    vault: (now: MovementProgress = {}) => {
      // Eight drawers in a row and six rows make 48. The last row ends at y 912, just above the
      // strip where the floor begins at 914.
      const drawers = drawRepeatedly(48, i => {
        // The remainder gives the column and the whole quotient the row: drawer 10 is in column 2
        // of row 1, at 264, 174.
        const [x, y] = [20 + (i % 8) * 122, 24 + Math.floor(i / 8) * 150];
        // The remainder is 0 for every fifth drawer, starting with the first, and those get the
        // lighter red.
        return (
          rect(x, y, 110, 138, (i * 7) % 5 ? '#5A0E20' : '#701628', 6) + fill(circle(x + 55, y + 80, 10), '#B82A40')
        );
      });
      // Floating lifts the card by 60, and a full drop lowers it by 260 and leaves it at 87,
      // nearly on its side. A full whirl adds 360 and so ends where it began; gone shrinks the
      // card to nothing. The beams turn around points on alternating sides and sweep in opposite
      // directions. They go dark one after the other, once off passes 0.1, 0.3, 0.5 and 0.7.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 930, '#3A0814') + drawers,
          rect(0, 920, 1000, 860, '#1E040C') + rect(0, 914, 1000, 14, '#8A1A30'),
          drawRepeatedly(7, i => drawLine(`M${290 + i * 70} 930L${-600 + i * 370} 1790`, '#3A0814', 6)),
          fill(circle(500, 1010, 400, 74), '#8A1428') + fill(circle(500, 1004, 330, 56), '#D8344A'),
          rect(360, 720, 280, 300, '#14040A') +
            rect(360, 720, 60, 300, '#4A0C1C') +
            rect(326, 690, 348, 44, '#B82A40', 8),
          fill('M346 690C320 600 420 590 500 606C580 590 680 600 654 690Z', RED) +
            fill('M360 660C400 640 600 640 640 660L654 690H346Z', '#8A0E24'),
          place(
            rect(-128, -190, 256, 380, '#14040A', 22, { opacity: 0.5, blur: 14 }) +
              rect(-124, -186, 248, 372, WHITE, 20) +
              drawLine('M-100 -162H100V162H-100Z', '#F2B8B0', 5) +
              fill('M0 -60C70 -126 130 -20 0 84C-130 -20 -70 -126 0 -60Z', RED) +
              fill('M-56 -66L-70 -132L-34 -104L0 -148L34 -104L70 -132L56 -66Z', BLACK) +
              writing('Q', -86, -140, 44, RED, 7) +
              writing('Q', 86, 140, 44, RED, 7),
            {
              x: 500,
              y: 440 - 60 * (now.float ?? 0) + 260 * progressOfMovementStage(now.drop ?? 0, 0, 1) ** 2,
              turn: 7 + 80 * (now.drop ?? 0) + 360 * (now.whirl ?? 0),
              scale: 1 - progressOfMovementStage(now.gone ?? 0, 0, 1),
            },
          ),
          drawLine('M330 690V190H670V690', BLUSH, 5, { opacity: 0.8 }) +
            fillArea('330 190,420 190,350 690,330 690', WHITE, { opacity: 0.16 }),
          markMovablePart('card queen hero', '', {
            keeps: { float: 'float hover mov wav' },
            does: { gone: 'disappear vanish stolen gone fl', drop: 'fall drop', whirl: 'spin turn rotat flip' },
          }),
          markMovablePart('laser beam light alarm', '', {
            does: { off: 'off out disappear' },
            keeps: { sweep: 'mov sweep flash blink flicker' },
          }),
          ['M-20 300L1020 640', 'M-20 800L1020 240', 'M-20 1240L1020 900', 'M-20 1000L1020 1380']
            .map((d, i) =>
              transformAroundPoint(
                drawLine(d, '#FF2E4A', 17, { blur: 9, opacity: 0.7 }) + drawLine(d, '#FFB0B0', 4),
                [i % 2 ? -20 : 1020, 640],
                {
                  turn: 9 * (now.sweep ?? 0) * (i % 2 ? 1 : -1),
                  opacity: (now.off ?? 0) > i * 0.2 + 0.1 ? 0 : 1,
                },
              ),
            )
            .join(''),
          drawRepeatedly(7, i => {
            // A trail of seven prints: the remainder shifts every second one by 74 to the right
            // for left and right feet, while distance and size grow towards the viewer. Print 1 is
            // at 600, 1212 with scale 1.06.
            const [x, y, u] = [560 - i * 34 + (i % 2) * 74, 1120 + i * 92, 0.9 + i * 0.16];
            // The large oval is the sole and the small circle the heel. A turn of 196 puts the
            // heel on top, so the trail comes towards the viewer.
            return place(fill(`${circle(0, -14, 17, 26)}${circle(2, 28, 13, 13)}`, BLUSH), {
              x,
              y,
              scale: u,
              turn: 196,
            });
          }),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 300, 0.4),
            drawEdgeShadow('top', 160, 0.4),
            drawEdgeShadow('left', 240, 0.5),
            drawEdgeShadow('right', 240, 0.5),
          ],
          light: [drawLightShaft('440 -20,560 -20,800 1000,200 1000', '#FFD8D0', 0.5, 0.15)],
        },
      );
    },
  },
};
