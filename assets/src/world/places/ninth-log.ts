import { circle } from '../../lib/path';
import { group, place } from '../../lib/svg';
import type { Places } from './kit';
import { corner } from './kit/corner';
import { bands, ground, rain, sky, waves } from './kit/land';
import { boards, pane } from './kit/rooms';
import { area, fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { near } from './kit/town';

const [INK, DEEP, TEAL, CREAM, RUST, LAMP] = ['#0C2034', '#1C4258', '#3E7080', '#F6EAC8', '#C8502E', '#FFD23E'];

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
      const [x, y, r] = [500, 620, 440] as const;
      const turned = (drawing: string, turn: number) => `<g transform="rotate(${turn} ${x} ${y})">${drawing}</g>`;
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
      const own = corner({
        x: 560,
        foot: 800,
        high: 700,
        eye: 470,
        turn: 42,
        far: 1000,
        left: '#C8B488',
        right: '#B09A70',
        floor: '#7A563A',
      });
      const calendar = (x: number, y: number) =>
        rect(x, y, 92, 124, CREAM) +
        rect(x, y, 92, 34, RUST) +
        times(12, i =>
          rect(x + 10 + (i % 4) * 20, y + 46 + Math.floor(i / 4) * 25, 13, 15, i === 9 ? RUST : '#C8B48A'),
        );
      return plate(
        [
          own.drawing(
            times(25, i => calendar(-130 - Math.floor(i / 5) * 118, -690 + (i % 5) * 134)) +
              times(5, i => calendar(20, -690 + i * 134)) +
              pane(170, -600, 330, 380, '#8AB4B8', {
                frame: '#FFFFFF',
                view:
                  rect(150, -380, 400, 200, TEAL) +
                  fill('M300 -330L312 -500H338L350 -330Z', CREAM) +
                  fill(circle(325, -516, 26), LAMP),
              }),
          ),
          own.block(110, 130, 250, 430, 110, '#3A6A8A'),
          own.block(120, 140, 230, 90, 36, CREAM, 110),
        ],
        {
          dark: [gloom('foot', 720, 0.5), gloom('top', 200, 0.4), gloom('left', 260, 0.35)],
          light: [shaft('720 230,960 180,560 1300,100 1200', '#F2FFF2', 0.5, 0.03)],
        },
      );
    },
  },
};
