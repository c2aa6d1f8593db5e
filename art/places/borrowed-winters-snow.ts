/*
 * Draws two snow scenes: a giant snowflake wheel seen from above with a sled circling it, and a
 * signpost in a storm that loses one of its boards. Both are functions from progress values to a
 * layered SVG picture, and missing values count as 0. The scenes share no state, only the palette
 * and the drawing helpers. borrowed-winters-outside.ts merges them into its own set of views.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawHill, drawPeaks, drawSky, drawSnowflakes } from './kit/land';
import { arc, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawRepeatedly,
  fill,
  rect,
  writing,
} from './kit/placeDrawing';

/**
 * Repeated instead of imported, since borrowed-winters-outside.ts already imports this file and
 * the two would then depend on each other. Keep the values equal to the ones there.
 */
const [NIGHT, DEEP, ICE, FROST, SNOW] = ['#0E1A3E', '#24427E', '#6FA6D8', '#C2E2F4', '#F4FAFF'];

export const borrowedWintersSnowPlaces: StoryPlaces['views'] = {
  // `spin` and `ride` count whole turns: 0.25 is 90 degrees, and 1 ends exactly where 0 began.
  snow: ({ spin = 0, ride = 0 } = {}) => {
    // The rings, the snowflake and the sled's orbit all use this centre. The outer ring's radius
    // of 470 leaves 30 free at each side of the page.
    const [x, y] = [500, 560];
    // One arm is drawn pointing up and repeated every 60 degrees. Its end disc sits 394 out with
    // radius 52, so it just touches the inner ring at 446. In the discs, 1.047 and 0.52 are about
    // 60 and 30 degrees in radians, giving six wedges with equal gaps. The middle disc comes after
    // the arms to hide where they meet. The sled is placed about 480 from the centre and then
    // turned around it, so it follows the rings and keeps its heading along them.
    return createPlaceDrawing(
      [
        rect(0, 0, 1000, 1778, '#DCEAF6'),
        drawManyRandomly(26, 5, ({ between }) =>
          fill(circle(between(0, 1000), between(0, 1778), between(60, 190), between(30, 90)), '#FFFFFF', {
            opacity: 0.6,
          }),
        ),
        drawLine(`M${x - 470} ${y}a470 470 0 1 0 940 0a470 470 0 1 0 -940 0`, '#A8C4E0', 8) +
          drawLine(`M${x - 446} ${y}a446 446 0 1 0 892 0a446 446 0 1 0 -892 0`, '#A8C4E0', 8),
        markMovablePart(
          'snowflake flake palace castle wheel star ice hero',
          shiftAroundPoint(
            x,
            y,
            { turn: spin * 360 },
            [
              drawRepeatedly(
                6,
                i =>
                  `<g transform="rotate(${i * 60} ${x} ${y})">${
                    rect(x - 34, y - 390, 68, 390, '#4A78B4') +
                    rect(x - 34, y - 390, 34, 390, ICE) +
                    [-1, 1]
                      .map(side =>
                        [0, 1]
                          .map(
                            k =>
                              `<g transform="translate(${x} ${y - 210 - k * 90}) rotate(${side * 56})">${rect(-17, -120 + k * 30, 34, 120 - k * 30, side < 0 ? ICE : '#4A78B4')}${fill(circle(0, -120 + k * 30, 27), DEEP)}${fill(circle(0, -120 + k * 30, 13), SNOW)}</g>`,
                          )
                          .join(''),
                      )
                      .join('') +
                    fill(circle(x, y - 394, 52), DEEP) +
                    drawRepeatedly(6, k =>
                      fill(
                        `M${x} ${y - 394}L${x + Math.cos(k * 1.047) * 50} ${y - 394 + Math.sin(k * 1.047) * 50}L${x + Math.cos(k * 1.047 + 0.52) * 50} ${y - 394 + Math.sin(k * 1.047 + 0.52) * 50}Z`,
                        FROST,
                      ),
                    ) +
                    rect(x - 13, y - 330, 26, 26, '#FFD88A', 6)
                  }</g>`,
              ),
              fill(circle(x, y, 130), DEEP) +
                drawRepeatedly(6, k =>
                  fill(
                    `M${x} ${y}L${x + Math.cos(k * 1.047) * 126} ${y + Math.sin(k * 1.047) * 126}L${x + Math.cos(k * 1.047 + 0.52) * 126} ${y + Math.sin(k * 1.047 + 0.52) * 126}Z`,
                    FROST,
                  ),
                ) +
                fill(circle(x, y, 34), SNOW),
            ].join(''),
          ),
          { does: { spin: 'spin turn rotat whirl mov round roll danc' } },
        ),
        markMovablePart(
          'sled sledge sleigh car',
          shiftAroundPoint(
            x,
            y,
            { turn: ride * 360 },
            place(
              rect(-44, -70, 88, 140, '#C8404E', 20) +
                rect(-30, -40, 60, 70, '#7A2434', 10) +
                drawLine('M-54 -100V90M54 -100V90', '#C8963A', 9),
              { x: 780, y: 950, turn: 50 },
            ),
          ),
          { does: { ride: 'driv rid go mov rac circl slid glid travel round run' } },
        ),
        drawManyRandomly(9, 3, ({ between }) => {
          // Starting at y 1150 with a radius of at most 84 keeps the treetops below 1066, clear of
          // the outer ring, which ends at 1030.
          const [tx, ty, r] = [between(60, 940), between(1150, 1700), between(46, 84)];
          // Eight points, 45 degrees apart in two alternating shades, make a fir seen from above.
          // The white dot goes on last to cover their shared centre.
          return (
            drawRepeatedly(
              8,
              k =>
                `<g transform="rotate(${k * 45} ${tx} ${ty})">${fill(`M${tx - r * 0.3} ${ty}L${tx} ${ty - r}L${tx + r * 0.3} ${ty}Z`, k % 2 ? '#2E5A8E' : '#3E6EA4')}</g>`,
            ) + fill(circle(tx, ty, r * 0.2), SNOW)
          );
        }),
        drawSnowflakes(110, '#FFFFFF', { size: 16 }),
      ],
      { dark: [drawEdgeShadow('foot', 260, 0.2)] },
    );
  },
  // The boards are painted after the post, and the snow bank after the boards, so the bank hides
  // whatever part of the fallen board drops behind it.
  storm: ({ fall = 0, swing = 0, wave = 0, seconds = 0 } = {}) =>
    createPlaceDrawing(
      [
        drawSky([NIGHT, '#2E5090', '#7AA2D0'], 1200),
        drawPeaks(900, 560, '#24427E', { seed: 12, count: 3, snow: FROST }),
        drawHill(980, 80, '#5E8CC4', { seed: 4, to: SNOW }),
        rect(478, 250, 44, 1000, '#4A3A4E') + rect(478, 250, 14, 1000, '#6A566A'),
        (
          [
            ['WINTER', 320, 1],
            ['WINTER', 460, -1],
            ['WINTER', 600, 1],
            ['SPRING', 760, -1],
          ] as const
        )
          .map(([word, y, way], i) => {
            // Only the plank is flipped for a board pointing left; flipping the whole sign would
            // mirror the word. Adding `i` to the icicle pattern varies it from board to board,
            // with lengths of 40, 62, 84 or 106.
            const sign = place(
              place(fill('M-190 -50H190L250 0L190 50H-190Z', i === 3 ? '#C8A24E' : '#7A5A4E'), { flip: way < 0 }) +
                writing(word, way * 10, 4, 50, i === 3 ? NIGHT : SNOW, 7) +
                fill('M-196 -50Q-100 -86 0 -62T196 -50V-42H-196Z', SNOW) +
                drawRepeatedly(7, k => fill(`M${-170 + k * 54} 50h24l-12 ${40 + ((k * 5 + i) % 4) * 22}Z`, FROST)),
              { x: 500 + way * 70, y, turn: i === 3 ? 24 : way * -2 },
            );
            // The upper three boards share one name and one `swing`, while `i` in the sine keeps
            // them out of step. They turn at most 9 degrees around the post.
            if (i < 3)
              return markMovablePart(
                'winter sign',
                shiftAroundPoint(500, y, { turn: 9 * swing * Math.sin(seconds * 6 + i) }, sign),
                {
                  keeps: { swing: 'shak swing mov wobbl rattl turn spin creak' },
                },
              );
            // The drop waits until 0.4, after the tilt that ends at 0.3, so the board hangs for a
            // moment first. Squaring gives a slow start: half of the stretch becomes 0.25, or 125
            // of the 500 units down.
            const down = span(fall, 0.4, 0.75) ** 2;
            // The pivot lies near the board's right end, so it swings down from there before
            // letting go. At fall 1 it has turned -62 - 50 = -112 degrees and moved 190 left and
            // 500 down.
            return markMovablePart(
              'spring sign signpost board hero',
              shiftAroundPoint(
                590,
                790,
                {
                  turn: -62 * span(fall, 0, 0.3) - 50 * down + 8 * arc(fall * 3) * Math.sin(seconds * 9),
                  y: 500 * down,
                  x: -190 * down,
                },
                sign,
              ),
              { does: { fall: 'fall break drop come tear fly flies blow lose crash' } },
            );
          })
          .join(''),
        fill('M440 262Q500 170 560 262Z', SNOW),
        markMovablePart(
          'scarf cloth shawl',
          fill('M462 880Q500 910 538 880V930Q500 960 462 930Z', '#C8404E') +
            shiftAroundPoint(
              520,
              930,
              { turn: -12 * wave, tall: 1 + 0.5 * wave * Math.sin(seconds * 8) },
              fill('M520 910C640 900 700 960 820 930L830 980C700 1010 640 960 520 960Z', '#C8404E'),
            ),
          { keeps: { wave: 'wav flutter flap blow mov' } },
        ),
        fill('M-20 1270C200 1150 420 1260 600 1190C780 1130 900 1200 1020 1160V1800H-20Z', SNOW),
        drawManyRandomly(60, 8, ({ between }) => {
          // Starting as far left as -200 lets streaks enter from beyond the edge.
          const [x, y, long] = [between(-200, 900), between(0, 1700), between(120, 420)];
          // Each streak ends 26 lower than it starts, whatever its length, so short ones look
          // steeper.
          return drawLine(`M${x} ${y}q${long / 2} ${between(-20, 10)} ${long} 26`, '#FFFFFF', between(3, 9), {
            opacity: 0.55,
          });
        }),
      ],
      { dark: [drawEdgeShadow('top', 260, 0.3), drawEdgeShadow('foot', 260, 0.2)] },
    ),
};
