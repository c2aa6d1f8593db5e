/*
 * Draws three still scenes around a lighthouse: its round living room seen from straight above,
 * the lamp room in a storm, and a cottage bedroom with the tower in the window. Each view returns
 * a `plate` of shapes listed from back to front, and several rely on that order to hide where a
 * shape begins. Small helpers repeat a drawing round a wall or across a grid. No view takes
 * arguments or keeps state.
 */
import { circle } from '../../lib/path';
import { group, place } from '../../lib/svg';
import type { Places } from './kit';
import { bands, ground, rain, sky, waves } from './kit/land';
import { boards, pane } from './kit/rooms';
import { area, down, fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { near } from './kit/town';

/**
 * LAMP is the light in all three scenes, so the beams outside the tower and the one seen from the
 * cottage change together.
 */
const [INK, DEEP, CREAM, RUST, LAMP] = ['#0C2034', '#1C4258', '#F6EAC8', '#C8502E', '#FFD23E'];

/**
 * Joined from back to front, with the rain last so that it also streaks the sea. It has to open a
 * view's list, because its sky would cover anything listed before it.
 */
const storm = () =>
  sky([INK, DEEP, '#4E7E8A'], 860) +
  bands(200, 600, 7, '#2E5A6E', { opacity: 0.6 }) +
  waves(820, 7, 110, '#2E6074', INK, '#8AB4B8') +
  rain(90, CREAM, { to: 1300 });

export const ninthLog: Places = {
  manner: { screen: 'grain', shadow: '#061626', inks: [INK, '#1E4A60', '#6A9490', '#F2D89A', '#FFFBEA'], pull: 0.22 },
  views: {
    // A round room. A stove, cold. A table laid for two. Eight logbooks, and room for one more.
    '': () => {
      // Centre and radius of the room. The wall is three discs laid largest first, with radii 484,
      // 448 and 432, which leaves a cream band 36 wide and a rust ring of 16 round the floor. The
      // beams, stove, bed and table use plain numbers, so changing these three moves only the
      // walls, floor, shelf and windows.
      const [x, y, r] = [500, 620, 440] as const;
      // Swings a drawing round the room's centre, so anything for the wall is drawn at the top and
      // then turned. The books run from -44 to 44 degrees in steps of 11. Their inner ends lie 318
      // from the centre, where 11 degrees spans about 61 units, so books 62 wide just touch there
      // and open outwards.
      const turned = (drawing: string, turn: number) => `<g transform="rotate(${turn} ${x} ${y})">${drawing}</g>`;
      // Both beams start at the room's centre and are painted before the discs, which hide that
      // part, so the light seems to leave from the outer wall. The floorboards run straight across
      // and are cut to the round floor by the clip.
      return plate(
        [
          rect(0, 0, 1000, 1778, INK),
          times(13, i => line(circle(x, y, r + 90 + i * 86), i % 2 ? '#1E4A60' : '#16384E', 13)),
          // What the lamp says, once every nine seconds.
          area('500 620,1100 1180,1100 1560,500 620', LAMP, { opacity: 0.55 }) +
            area('500 620,-100 -200,160 -200,500 620', LAMP, { opacity: 0.4 }),
          fill(circle(x, y, r + 44), CREAM) + fill(circle(x, y, r + 8), RUST) + fill(circle(x, y, r - 8), '#9A6E48'),
          group(
            { clip: circle(x, y, r - 8) },
            times(12, i => rect(60, 190 + i * 74, 880, 6, '#7E5636')),
          ),
          // The shelf follows the wall.
          times(9, i =>
            turned(
              i < 8
                ? rect(
                    x - 31,
                    y - r + 22,
                    62,
                    100,
                    [RUST, '#2E6A6E', '#7A4A2E', '#3A5A96', '#D8A23A', '#8A2E3A', '#2E6A6E', RUST][i]!,
                    5,
                  ) + rect(x - 31, y - r + 92, 62, 12, CREAM)
                : line(`M${x - 28} ${y - r + 26}H${x + 28}V${y - r + 118}H${x - 28}Z`, CREAM, 5),
              -44 + i * 11,
            ),
          ),
          turned(rect(x - 44, y - r + 8, 88, 30, '#9AC4CC', 8), 84) +
            turned(rect(x - 44, y - r + 8, 88, 30, '#9AC4CC', 8), -84),
          fill(circle(230, 760, 84), '#22282E') +
            fill(circle(230, 760, 58), '#3A4248') +
            fill(circle(230, 760, 30), '#16191C'),
          place(rect(-70, -150, 140, 300, '#3A6A8A', 14) + rect(-58, -140, 116, 70, CREAM, 16), {
            x: 800,
            y: 760,
            turn: 24,
          }),
          // One chair pushed back; the other has never been sat in since it was mended.
          place(rect(-62, -58, 124, 116, '#6A3E26', 14) + rect(-62, 42, 124, 26, '#4A2A1A', 10), {
            x: 500,
            y: 430,
            turn: 180,
          }),
          place(rect(-62, -58, 124, 116, '#6A3E26', 14) + rect(-62, 42, 124, 26, '#4A2A1A', 10), {
            x: 556,
            y: 938,
            turn: -24,
          }),
          rect(360, 500, 280, 290, '#D8A86A', 16) + rect(360, 774, 280, 16, '#A87A44', 8),
          [580, 710]
            .map(
              (cy, i) =>
                fill(circle(500, cy, 52), '#FFFFFF') +
                fill(circle(500, cy, 36), '#E2D8C0') +
                (i
                  ? fill(circle(486, 706, 9) + circle(512, 722, 7) + circle(504, 694, 5), '#A8643A')
                  : line(`M${478} ${cy - 30}L${520} ${cy + 26}`, '#8A7A5A', 4)),
            )
            .join(''),
          rect(424, 684, 8, 60, '#8A949A') + rect(570, 684, 8, 60, '#8A949A'),
          // A rowing boat at the foot of the tower, right side up.
          place(
            fill('M0 -150C70 -70 70 80 40 140H-40C-70 80 -70 -70 0 -150Z', RUST) +
              fill('M0 -110C46 -50 46 70 26 114H-26C-46 70 -46 -50 0 -110Z', '#5E2E1E') +
              rect(-42, -10, 84, 22, '#D8A86A'),
            { x: 210, y: 1400, turn: 52 },
          ),
        ],
        { dark: [gloom('foot', 360, 0.4)], light: [shine(500, 620, 330, LAMP, 0.3)] },
      );
    },
    // A hundred and twenty steps. The lamp turns like something thinking.
    lamp: () =>
      plate(
        [
          storm(),
          area('500 560,1000 300,1000 620', LAMP, { opacity: 0.85 }),
          area('500 560,0 380,0 650', LAMP, { opacity: 0.5 }),
          times(6, i => rect(i * 196 - 10, 0, 18, 1180, INK)),
          [220, 960].map(y => rect(0, y, 1000, 18, INK)).join(''),
          fill('M0 0H1000V130Q500 210 0 130Z', RUST),
          rect(0, 1160, 1000, 40, RUST),
          times(7, i =>
            fill(
              `M${370 + Math.abs(3 - i) * 18} ${330 + i * 70}H${630 - Math.abs(3 - i) * 18}L${640 - Math.abs(2.6 - i) * 18} ${392 + i * 70}H${360 + Math.abs(2.6 - i) * 18}Z`,
              i % 2 ? '#F6E2A0' : CREAM,
            ),
          ),
          fill(circle(500, 570, 66), '#FFFFFF'),
          rect(400, 810, 200, 60, '#C8963E'),
          rect(440, 870, 120, 340, '#8A6028'),
          fill(circle(500, 1210, 200, 36), '#A8B4BC'),
          ground(1200, ['#4A4A50', INK]),
          boards(1200, '#22303A', { width: 6 }),
          thing('coat', 845, 760, 470, { colour: '#2E3E4E' }),
          near.rail(1430, RUST, { gap: 130, thick: 24 }),
        ],
        { dark: [gloom('foot', 480, 0.5), gloom('top', 200, 0.3)], light: [shine(500, 570, 520, '#FFF2A8', 0.9)] },
      ),
    // Across the water there is a cottage, a bed with two hollows, and thirty calendars.
    cottage: () => {
      // The twelve cells sit in four columns and three rows. Because 5 and 12 share no factor, (i
      // * 5) % 12 visits every cell before it repeats: sheets 0 to 3 mark cells 0, 5, 10 and 3.
      // Sheets twelve apart have the same mark.
      const calendar = (x: number, y: number, i: number) =>
        rect(x + 8, y + 10, 124, 160, INK, 4, { opacity: 0.4 }) +
        rect(x, y, 124, 160, CREAM, 4) +
        rect(x, y, 124, 44, RUST, 4) +
        times(12, k =>
          rect(
            x + 12 + (k % 4) * 27,
            y + 58 + Math.floor(k / 4) * 33,
            19,
            22,
            k === (i * 5) % 12 ? RUST : '#CDB98E',
            3,
          ),
        );
      // The view in the window is drawn in page coordinates and reaches past the opening, 300 to
      // 720 against 320 to 680. Moving the window means moving its view and the shaft of light
      // that starts under it as well. The bed follows the floor so that it stands on it, and the
      // blanket covers the lower edge of the pillows.
      return plate(
        [
          rect(0, 0, 1000, 1160, '#1E4A5E') + times(9, i => rect(i * 124 - 3, 0, 6, 1160, '#183E52')),
          times(30, i => {
            // Seven columns, 140 apart, end at 988, just inside the right edge.
            const [x, y] = [24 + (i % 7) * 140, 20 + Math.floor(i / 7) * 182];
            // Columns 2 to 4 are left empty in rows 1 to 3, where the window goes, and slots 28
            // and 29 would fall behind the bed. That drops eleven of the thirty slots and leaves
            // nineteen sheets. Returning an empty string keeps `i` as the slot number, so the
            // other sheets keep their places and marks.
            return (i % 7 > 1 && i % 7 < 5 && i > 6 && i < 26) || i > 27 ? '' : calendar(x, y, i);
          }),
          // From the pillow one sees whether it is lit.
          pane(320, 190, 360, 480, '#0C2A44', {
            frame: '#F6F2E2',
            bars: [2, 2],
            view:
              rect(300, 180, 420, 500, down([INK, '#1E4A6A', '#4E8A94'], 190, 560)) +
              area('486 330,140 190,140 420', LAMP, { opacity: 0.55 }) +
              area('514 330,900 190,900 420', LAMP, { opacity: 0.55 }) +
              rect(300, 540, 420, 150, '#163A52') +
              fill('M420 570Q500 500 590 570Z', INK) +
              fill('M470 545L482 350H518L530 545Z', CREAM) +
              rect(478, 420, 44, 40, RUST) +
              rect(474, 306, 52, 44, LAMP) +
              fill('M466 308L500 276L534 308Z', RUST),
          }),
          rect(0, 1150, 1000, 640, '#3A2A26') + boards(1150, '#2A1E1C', { spread: 340 }),
          rect(110, 800, 780, 220, '#7A4A2E', 30) + rect(110, 800, 780, 18, '#B87A4A', 9),
          [330, 670]
            .map(
              x =>
                fill(
                  `M${x - 150} 990C${x - 180} 860 ${x - 120} 850 ${x} 862C${x + 120} 850 ${x + 180} 860 ${x + 150} 990Z`,
                  '#FFFBEA',
                ) + fill(circle(x, 930, 86, 34), '#C8CCC0'),
            )
            .join(''),
          fill('M100 980Q500 940 900 980L980 1500H20Z', '#3E7A96') +
            fill('M100 980Q500 940 900 980L908 1040Q500 1000 92 1040Z', '#FFFBEA'),
          [300, 700].map(x => fill(circle(x, 1240, 110, 170), '#2E6480')).join(''),
          rect(20, 1496, 960, 120, '#285A74') + rect(70, 1610, 60, 90, '#7A4A2E') + rect(870, 1610, 60, 90, '#7A4A2E'),
        ],
        {
          dark: [gloom('foot', 420, 0.5), gloom('left', 160, 0.3), gloom('right', 160, 0.3)],
          light: [shine(500, 330, 330, LAMP, 0.6), shaft('330 660,670 660,860 1560,140 1560', '#FFE9A0', 0.4, 0.05)],
        },
      );
    },
  },
};
