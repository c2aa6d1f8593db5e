import { mix } from '../../lib/colour';
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { sea } from './kit/land';
import { passage } from './kit/passage';
import { fill, gloom, line, plate, rect, shine, thing, times, writing } from './kit/sheet';

const [BLACK, DARK, GREEN, BRASS] = ['#0A120C', '#1E3224', '#4E7A4A', '#C8A24E'];

export const flatNine: Places = {
  manner: {
    screen: 'lines',
    size: 5,
    angle: 0,
    shadow: '#040A06',
    inks: [BLACK, DARK, GREEN, '#A8C878', '#F6FAD8'],
    pull: 0.42,
  },
  views: {
    // The porter's desk at ten past two: nine hooks, eight caps, and a ninth light.
    '': () => {
      const cap = (x: number, y: number) =>
        fill(`M${x - 46} ${y}C${x - 60} ${y - 60} ${x + 60} ${y - 60} ${x + 46} ${y}Z`, '#2A4636') +
        rect(x - 46, y - 8, 92, 16, BLACK, 6) +
        fill(`M${x - 44} ${y + 6}H${x + 44}Q${x} ${y + 44} ${x - 44} ${y + 6}Z`, BLACK) +
        fill(circle(x, y - 22, 8), BRASS);
      return plate(
        [
          rect(0, 0, 1000, 1778, '#3E5A42'),
          times(9, i => rect(i * 124, 0, 62, 1000, '#446248')),
          rect(0, 280, 1000, 22, '#2A3A26'),
          times(9, i => rect(56 + i * 108, 290, 10, 34, BRASS) + (i < 8 ? cap(61 + i * 108, 350) : '')),
          // There's water coming through.
          fill('M640 0H1000V150C960 190 940 120 900 150C860 190 850 100 800 110C740 120 720 60 640 0Z', '#22342A'),
          line('M904 170V196M904 240V290M904 420V440M904 600V660M904 800V900', '#A8E0B8', 9),
          rect(200, 440, 560, 470, BRASS, 14) + rect(222, 462, 516, 426, '#16241A', 8),
          times(9, i => {
            const [x, y] = [318 + (i % 3) * 162, 540 + Math.floor(i / 3) * 138];
            return (
              fill(circle(x, y, 50), i === 8 ? '#F2FFB0' : '#24382A') +
              line(circle(x, y, 50), i === 8 ? '#D8FF6A' : '#4E6A4A', 8) +
              writing(`${i + 1}`, x, y, 40, i === 8 ? '#2A4010' : '#5E7E56', 7)
            );
          }),
          rect(0, 990, 1000, 50, '#8A5E3A') + rect(0, 1040, 1000, 740, '#5A3A26'),
          times(3, i => rect(30 + i * 320, 1090, 290, 420, '#4A2E20') + rect(48 + i * 320, 1108, 254, 384, '#543424')),
          // She has found the key for you.
          rect(360, 1400, 300, 40, BLACK, 8) +
            rect(350, 1440, 320, 110, '#6A4630', 8) +
            fill('M440 1460C430 1380 440 1300 450 1260L560 1260C570 1300 590 1380 590 1460Z', '#C8E0A8') +
            times(4, i => rect(442 + i * 32, 1140 + [24, 4, 0, 20][i]!, 28, 140, '#C8E0A8', 14)) +
            times(4, i => fill(circle(456 + i * 32, 1160 + [24, 4, 0, 20][i]!, 11, 17), '#C8302E')) +
            place(rect(-14, -80, 28, 110, '#B8D49A', 14), { x: 590, y: 1300, turn: 42 }) +
            line('M470 1290V1350', BRASS, 8) +
            rect(430, 1346, 84, 96, BRASS, 12) +
            writing('9', 472, 1394, 54, BLACK, 7) +
            rect(350, 1440, 320, 110, '#6A4630', 8) +
            fill(circle(510, 1496, 15), BRASS),
          // If you have already picked up, say that he's on his way.
          thing('cup', 904, 992, 96, { colour: '#D8DCC0' }),
          fill('M70 990C70 920 110 900 180 900H210C280 900 320 920 320 990Z', '#C8302E'),
          fill(circle(195, 946, 32), '#F2E8C8') +
            times(8, i => fill(circle(195 + Math.cos(i * 0.785) * 20, 946 + Math.sin(i * 0.785) * 20, 5), BLACK)),
          line(
            'M320 980C420 1000 250 1080 330 1110C400 1140 240 1210 310 1300C400 1420 240 1560 480 1640C620 1690 700 1660 740 1620',
            '#C8302E',
            10,
          ),
          place(
            rect(-130, -24, 260, 42, '#C8302E', 20) +
              rect(-140, -14, 66, 62, '#C8302E', 16) +
              rect(74, -14, 66, 62, '#C8302E', 16),
            { x: 800, y: 1560, turn: 66 },
          ),
          place(
            rect(-84, -100, 168, 200, '#F2EEC8') +
              rect(-40, -116, 80, 30, '#C8C49A') +
              times(6, i => line(`M-62 ${-60 + i * 26}H${i % 3 ? 60 : 20}`, '#5E6A4A', 5)),
            { x: 830, y: 1200, turn: 5 },
          ),
        ],
        {
          dark: [gloom('foot', 200, 0.3), gloom('left', 160, 0.3), gloom('right', 160, 0.3)],
          light: [shine(642, 816, 300, '#CFFF5A', 0.7)],
        },
      );
    },
    // Six. Seven. Eight. The lift goes on. Where it opens there is carpet, which pretends to be asleep.
    landing: () => {
      const hall = passage({
        y: 400,
        half: 520,
        low: 900,
        high: 620,
        long: 1700,
        wall: '#3E6248',
        floor: '#1E3024',
        roof: '#16241A',
      });
      const doors = times(
        3,
        i => rect(260 + i * 470, -760, 260, 760, '#1A2C20') + rect(284 + i * 470, -736, 212, 736, '#2E4A36'),
      );
      /** It breathes in, and out. */
      const swell = (deep: number) => Math.sin(Math.max(0, Math.min(1, (deep + 420) / 1500)) * Math.PI) ** 2 * 420;
      const rib = (half: number, i: number, colour: string) => {
        const arc = (deep: number) => {
          const up = swell(deep);
          return [hall.at(-half, up * 0.5, deep), hall.at(0, up * 1.5, deep), hall.at(half, up * 0.5, deep)].map(spot =>
            spot.join(' '),
          );
        };
        const [far, near] = [arc(1640 - i * 64), arc(1640 - (i + 1) * 64)];
        return fill(`M${far[0]}Q${far[1]} ${far[2]}L${near[2]}Q${near[1]} ${near[0]}Z`, colour);
      };
      const size = hall.size(1700);
      const [left, foot] = hall.at(-250, 0, 1700);
      const [right, top] = hall.at(250, 1180, 1700);
      return plate(
        [
          hall.shell,
          hall.beside(-1, doors + rect(0, -1000, 1700, 24, '#1E3024')),
          hall.beside(1, doors + rect(0, -1000, 1700, 24, '#1E3024')),
          hall.end('#5A8A58'),
          rect(left - 12, top - 12, right - left + 24, foot - top + 12, '#F2FFA0'),
          rect(left, top, right - left, foot - top - 6, '#1A3022'),
          writing('9', 500, top + 62, 84, '#E8FF8A', 8) +
            fill(circle(right - 14, (foot + top) / 2 + 20, 16 * size), BRASS),
          times(
            32,
            i =>
              rib(360, i, '#5A1018') +
              rib(334, i, BRASS) +
              rib(300, i, mix(i % 2 ? '#C8322E' : '#A8242A', '#3A0A14', Math.max(0, (i - 15) / 26))),
          ),
          // The gate of the lift, not yet shut.
          rect(0, 0, 66, 1778, BLACK) + rect(934, 0, 66, 1778, BLACK) + rect(0, 0, 1000, 130, BLACK),
          ['6', '7', '8', '9']
            .map((n, i) => writing(n, 332 + i * 112, 72, 52, i === 3 ? '#E2FF7A' : '#4E6A3E', 6))
            .join(''),
          times(8, i =>
            line(
              `M66 ${130 + i * 210}L176 ${235 + i * 210}L66 ${340 + i * 210}M176 ${130 + i * 210}L66 ${235 + i * 210}L176 ${340 + i * 210}`,
              BRASS,
              11,
            ),
          ),
          line('M176 130V1778', BRASS, 15),
        ],
        {
          dark: [gloom('foot', 320, 0.45)],
          light: [shine(500, 400, 420, '#D8FF8A', 0.6), shine(668, 72, 100, '#D8FF8A', 0.5)],
        },
      );
    },
    // Her sitting room is very tidy. There have always been eight, and one can see where.
    nine: () => {
      const porter = (x: number, u: number) =>
        place(
          fill('M-104 620V120C-104 40 -60 16 0 16C60 16 104 40 104 120V620Z', '#16261C') +
            line('M0 60V600', '#0A120C', 7) +
            rect(-26, -30, 52, 60, '#8A9A7A') +
            fill(circle(0, -66, 56, 62), '#9AAA86') +
            fill('M-58 -50C-66 -120 66 -120 58 -50L50 -18H-50Z', '#2A3A2A') +
            fill('M-66 -84C-80 -170 80 -170 66 -84Z', '#22402E') +
            rect(-66, -92, 132, 22, BLACK, 8),
          { x, y: 520, scale: u },
        );
      return plate(
        [
          rect(0, 0, 1000, 1778, '#6A7A54'),
          times(63, i => fill(circle(40 + (i % 9) * 116, 60 + Math.floor(i / 9) * 140, 15, 28), '#7E8E66')),
          fill('M180 -20C60 300 100 700 260 1000H760C900 700 940 300 830 -20Z', '#7A8A60', { opacity: 0.8 }),
          // It is not water. Water does not know one's name.
          line('M700 -20L640 120L720 230L620 330L690 470L610 560L660 760', BLACK, 50) +
            line('M700 -20L640 120L720 230L620 330L690 470L610 560L660 760', '#C8FF7A', 14),
          line('M640 120L520 90L450 150M720 230L850 260L900 200M620 330L500 350M690 470L800 500', BLACK, 16),
          rect(70, 200, 150, 190, BRASS) +
            rect(88, 218, 114, 154, '#DCE2B8') +
            fill(
              'M145 250C175 250 175 300 145 300C115 300 115 250 145 250ZM100 372C104 320 186 320 190 372Z',
              '#5E6E4A',
            ),
          [-10, 130, 270, 410].map(x => porter(x + 20, 0.92)).join(''),
          [830, 970].map(x => porter(x - 20, 0.92)).join(''),
          porter(-140, 0.92),
          line('M-20 640Q210 700 440 650M790 650Q900 700 1020 650', '#16261C', 54),
          line('M440 650L540 690', '#16261C', 50) +
            fill(circle(556, 696, 28), '#9AAA86') +
            line('M800 650L710 690', '#16261C', 50) +
            fill(circle(696, 696, 28), '#9AAA86'),
          sea(930, ['#22382A', '#08100C'], '#8ABA7A', { x: 640, count: 30 }),
          // She would like you to sit down.
          thing('armchair', 270, 1560, 520, { colour: '#A8B45A' }),
          thing('cup', 760, 1440, 210, { colour: '#F2F6D8' }),
          fill('M-20 1440Q80 1400 180 1440T380 1440T580 1440T780 1440T1020 1430V1800H-20Z', '#10241A'),
          times(5, i => line(`M${90 + i * 190} ${1530 + (i % 2) * 90}h${90 + (i % 3) * 40}`, '#5E8A5A', 9)),
          // His spoon, and his cap.
          place(
            fill('M-64 0C-80 -70 80 -70 64 0Z', '#22402E') +
              rect(-64, -12, 128, 22, BLACK, 8) +
              fill('M-60 6H60Q0 50 -60 6Z', BLACK),
            { x: 640, y: 1170, turn: -12 },
          ),
          place(rect(-6, -10, 12, 120, '#C8D2C0', 6) + fill(circle(0, -32, 21, 30), '#C8D2C0'), {
            x: 560,
            y: 1330,
            turn: 68,
          }),
        ],
        {
          dark: [gloom('foot', 240, 0.3), gloom('top', 120, 0.3), gloom('left', 120, 0.3)],
          light: [shine(650, 360, 400, '#B8FF6A', 0.5)],
        },
      );
    },
  },
};
