import { circle } from '../../lib/path';
import { group, place } from '../../lib/svg';
import type { Places } from './kit';
import { hanging, shelves } from './kit/furnishing';
import { ground, orb, rain, sky, stars } from './kit/land';
import { room } from './kit/rooms';
import { area, fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { skyline } from './kit/town';

const [BLACK, WINE, RED, BLUSH, WHITE] = ['#0E0408', '#5A0A1C', '#D81E3A', '#F28A8A', '#FFF4F0'];

const towers = (y: number, lit = BLUSH) =>
  skyline(y, 420, '#2E0814', { count: 13, seed: 6, lit }) + skyline(y, 230, BLACK, { count: 17, seed: 12, lit: RED });

export const velvetKnives: Places = {
  manner: {
    screen: 'grain',
    rough: 0.3,
    shadow: '#0A0206',
    inks: [BLACK, '#5E0C20', '#D8283E', '#F8A8A0', '#FFF8F4'],
    pull: 0.62,
  },
  views: {
    // Rain on the skylight, red light in the glass. Somebody here will sell the others.
    '': () =>
      plate(
        [
          rect(0, 0, 1000, 1778, WINE),
          times(12, i => rect(i * 88, 360, 44, 800, '#6A1024')),
          area('130 0,870 0,760 330,240 330', '#3A2A4A'),
          group({ clip: 'M130 0H870L760 330H240Z' }, towers(360), rain(70, WHITE, { to: 330 })),
          [
            [315, 352],
            [500, 500],
            [685, 648],
          ]
            .map(([a, b]) => line(`M${a} 0L${b} 330`, BLACK, 13))
            .join(''),
          line('M185 165H815M130 0L240 330H760L870 0', BLACK, 15),
          shelves(130, 500, 280, 400, BLACK, ['bottles', 'bottles', 'bottles'], [RED, BLUSH, '#8A1A2E', WHITE], 4),
          rect(610, 520, 260, 330, BLACK, 6),
          rect(624, 534, 232, 302, '#8A5A64'),
          fill('M640 820L790 540H830L680 820Z', '#C8A0A4'),
          rect(0, 1080, 1000, 100, BLACK),
          fill('M-60 1400C60 1160 940 1160 1060 1400V1800H-60Z', '#8A1228'),
          fill('M-60 1400C60 1160 940 1160 1060 1400L1040 1440C920 1210 80 1210 -40 1440Z', BLACK),
          [
            [190, 1400, -20],
            [420, 1320, -6],
            [620, 1324, 8],
            [830, 1410, 22],
          ]
            .map(([x, y, turn]) =>
              place(
                rect(-44, -66, 88, 130, WHITE, 8) +
                  rect(-34, -56, 68, 110, RED, 4) +
                  fill('M0 -34L22 0L0 34L-22 0Z', WHITE),
                { x: x!, y: y!, turn: turn! },
              ),
            )
            .join(''),
          thing('wine', 300, 1490, 170),
          thing('wine', 740, 1520, 190),
          thing('cigarette', 530, 1500, 110),
          hanging(500, 500, 190, BLACK, WHITE),
        ],
        {
          dark: [gloom('foot', 300, 0.4), gloom('left', 240, 0.5), gloom('right', 240, 0.5)],
          light: [shaft('400 510,600 510,960 1420,40 1420', '#FF8A8A', 0.55, 0.12)],
        },
      ),
    // Behind the butcher's there is a man with a dog.
    alley: () => {
      const way = room({
        wall: '#9A2238',
        floor: '#5A1424',
        back: [410, 300, 610, 800],
        laid: 'flags',
        roof: BLACK,
        joint: '#4E1020',
      });
      return plate(
        [
          way.drawing,
          area('0 0,1000 0,610 300,410 300', '#4A1A34'),
          rect(410, 300, 200, 500, '#A82A44'),
          group({ clip: 'M410 300H610V800H410Z' }, towers(760)),
          fill(circle(520, 420, 44), WHITE),
          [1.1, 1.7, 2.6]
            .map(
              (s, i) =>
                way.left(s, s * 1.2, 420, 560, i === 1 ? '#FF9A8A' : BLACK) +
                way.right(s * 1.08, s * 1.26, 440, 570, i === 0 ? '#FF9A8A' : BLACK) +
                way.left(s * 1.24, s * 1.34, 300, 800, '#4A0C1C'),
            )
            .join(''),
          line('M120 140Q500 330 900 120', BLACK, 6),
          times(3, i => thing('shirt', 300 + i * 180, 400 - Math.abs(1 - i) * 50, 130, { colour: WHITE })),
          rect(820, 400, 44, 190, BLACK),
          rect(700, 390, 170, 130, RED, 8),
          thing('pig', 784, 490, 70, { colour: WHITE }),
          thing('trashcan', 160, 1270, 300, { colour: '#7A2A3A' }),
          thing('carton', 870, 1300, 230, { colour: '#8A3A3E' }),
          thing('hound', 560, 970, 96, { colour: BLACK }),
          fill(`M470 970V${820}q24 -34 50 0V970Z`, BLACK) +
            fill(circle(495, 790, 19), BLACK) +
            rect(468, 776, 54, 8, BLACK),
          fill(circle(430, 1420, 200, 36), '#8A1A30'),
          rain(90, BLUSH, { opacity: 0.35 }),
        ],
        {
          dark: [gloom('foot', 420, 0.5), gloom('left', 160, 0.35), gloom('right', 160, 0.35)],
          light: [shine(784, 460, 240, '#FF6A6A', 0.5), shaft('440 760,580 760,860 1600,240 1600', '#FFB0A0', 0.3, 0)],
        },
      );
    },
    // Friday. Forty storeys up, in evening dress.
    roof: () =>
      plate(
        [
          sky([BLACK, WINE, '#A81A34'], 1000),
          stars(50, 500, BLUSH),
          orb(230, 330, 96, WHITE),
          towers(1150),
          rect(-10, 1130, 1020, 660, '#3A0814'),
          rect(-10, 1110, 1020, 44, '#8A1A30'),
          area('560 1154,940 1154,1060 1500,480 1500', WHITE, { opacity: 0.85 }),
          times(3, i => line(`M${655 + i * 95} 1154L${625 + i * 145} 1500`, BLACK, 11)),
          line('M520 1320H1000', BLACK, 11),
          rect(700, 500, 24, 660, BLACK),
          rect(480, 490, 330, 24, BLACK),
          line('M724 640L810 514M700 640L600 514', BLACK, 13),
          fill(circle(520, 548, 34), BLUSH) + fill(circle(520, 548, 12), BLACK),
          line('M520 580V1300', WHITE, 9),
          line('M494 560L130 1240Q90 1330 190 1360T330 1330', WHITE, 9),
          thing('suitcase', 190, 1560, 210, { colour: BLACK }),
          thing('highheels', 400, 1600, 96, { colour: RED }),
          [
            [860, 900],
            [950, 860],
          ]
            .map(([x, y]) => rect(x!, y!, 60, 260, BLACK) + rect(x! - 8, y! - 20, 76, 26, '#8A1A30'))
            .join(''),
        ],
        {
          dark: [gloom('foot', 400, 0.45), gloom('top', 200, 0.35)],
          light: [shine(230, 330, 420, WHITE, 0.4), shaft('560 1154,940 1154,860 300,660 300', WHITE, 0, 0.4)],
        },
      ),
    // The vault. The little cushion. And a card, which is a queen.
    vault: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#4A0A1A'),
          times(
            60,
            i =>
              rect(20 + (i % 8) * 122, 40 + Math.floor(i / 8) * 150, 110, 138, (i * 7) % 5 ? '#6A1226' : '#7E1A2E', 6) +
              fill(circle(75 + (i % 8) * 122, 120 + Math.floor(i / 8) * 150, 11), BLUSH),
          ),
          fill(circle(240, 520, 300), BLACK),
          fill(circle(240, 520, 268), '#8A3A48'),
          fill(circle(240, 520, 200), '#5A1424'),
          times(
            5,
            i =>
              `<g transform="rotate(${i * 72} 240 520)">${rect(226, 340, 28, 180, BLUSH, 12)}${fill(circle(240, 340, 24), BLUSH)}</g>`,
          ),
          fill(circle(240, 520, 50), WHITE),
          times(16, i => fill(circle(240 + Math.cos(i * 0.3927) * 284, 520 + Math.sin(i * 0.3927) * 284, 13), BLUSH)),
          ground(1220, ['#3A0814', BLACK]),
          rect(590, 870, 270, 400, '#1E060C'),
          rect(560, 840, 330, 44, '#A82A3E', 6),
          fill('M590 840C570 760 640 750 725 760C810 750 880 760 860 840Z', RED),
          place(rect(-50, -74, 100, 148, WHITE, 8) + fill('M0 -44C40 -70 50 -10 0 34C-50 -10 -40 -70 0 -44Z', RED), {
            x: 726,
            y: 720,
            turn: 10,
          }),
          area('550 830,900 830,870 480,580 480', WHITE, { opacity: 0.12 }),
          line('M550 830L580 480H870L900 830', BLUSH, 5),
          [1400, 1480, 1560].map((y, i) => line(`M-20 ${y}L1020 ${y - 120 + i * 70}`, '#FF2E4A', 5)).join(''),
          thing('glove', 250, 1500, 130, { colour: BLACK, turn: 70 }),
        ],
        {
          dark: [gloom('foot', 360, 0.45), gloom('top', 240, 0.5), gloom('right', 160, 0.35)],
          light: [shaft('660 0,800 0,900 860,560 860', WHITE, 0.5, 0.25)],
        },
      ),
  },
};
