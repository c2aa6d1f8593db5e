import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape, stairs } from './kit/furnishing';
import { crescent, hill, leaves, sky, stars, wood } from './kit/land';
import { pane, room } from './kit/rooms';
import { area, down, fill, gloom, line, plate, rect, shine, thing, times } from './kit/sheet';
import { masonry, near } from './kit/town';

const [BLACK, BRASS, CREAM] = ['#120A0C', '#D8A24A', '#F6E2B8'];

export const houseCount: Places = {
  manner: { screen: 'grain', shadow: '#0C0406', inks: [BLACK, '#3A141C', '#8A3A30', '#E8A04A', '#FFF0C8'], pull: 0.36 },
  views: {
    // The clock in the hall does not strike. It waits.
    '': () => {
      const hall = room({
        wall: '#7A3A3A',
        floor: '#6A3A2A',
        back: [150, 40, 860, 1010],
        laid: 'tiles',
        joint: '#E2C89A',
      });
      return plate(
        [
          hall.drawing,
          times(8, i => rect(180 + i * 88, 60, 26, 900, '#6A2E32')),
          rect(150, 700, 710, 290, '#4A2220'),
          times(6, i => rect(166 + i * 116, 724, 98, 240, '#5E2E28')),
          stairs(470, 1030, 620, 620, 12, '#8A5238', '#3A1818'),
          thing('grandfatherclock', 265, 1080, 700, { colour: '#B8643A' }),
          [
            [520, 200],
            [690, 160],
          ]
            .map(
              ([x, y]) =>
                rect(x!, y!, 120, 160, BRASS, 6) +
                rect(x! + 12, y! + 12, 96, 136, '#2A1218') +
                fill(
                  circle(x! + 60, y! + 66, 22, 28) +
                    `M${x! + 22} ${y! + 148}C${x! + 26} ${y! + 96} ${x! + 94} ${y! + 96} ${x! + 98} ${y! + 148}Z`,
                  '#A86A52',
                ),
            )
            .join(''),
          thing('rug', 420, 1500, 130, { colour: '#A8382E' }),
          near.doorway('#1C0C10', 56, 50),
        ],
        {
          dark: [gloom('top', 380, 0.55), gloom('foot', 520, 0.5), gloom('right', 300, 0.5)],
          light: [shine(265, 560, 420, '#FFC87A', 0.75)],
        },
      );
    },
    // Behind the door at the end there is a fire, and a small bed, and a dent in its pillow.
    nursery: () => {
      const own = room({ wall: '#B86A4A', floor: '#7A4A32', back: [110, 90, 820, 960] });
      return plate(
        [
          own.drawing,
          times(30, i => thing('star', 160 + (i % 6) * 120, 200 + Math.floor(i / 6) * 130, 26, { colour: '#D88A5E' })),
          pane(540, 230, 190, 320, down(['#1A1430', '#4A2A4A'], 230, 550), {
            frame: CREAM,
            view: crescent(640, 350, 34, CREAM),
          }),
          drape(500, 190, 90, 460, '#8A2E2E', -1),
          drape(690, 190, 90, 460, '#8A2E2E', 1),
          thing('fireplace', 270, 990, 400),
          thing('teddybear', 180, 596, 96),
          thing('clock', 330, 596, 70),
          thing('bed', 700, 1150, 270, { colour: '#E8C88A' }),
          thing('horse', 190, 1420, 330, { colour: '#C8843E' }),
          line('M40 1440Q190 1510 350 1440', '#7A2E22', 24),
          thing('ball', 620, 1420, 96, { colour: '#C8382E' }),
          thing('drum', 830, 1460, 130),
        ],
        {
          dark: [gloom('top', 300, 0.5), gloom('foot', 420, 0.45), gloom('right', 240, 0.45)],
          light: [shine(270, 860, 560, '#FFA04A', 0.85)],
        },
      );
    },
    // You lay the table for three. There are four plates.
    supper: () => {
      const dining = room({ wall: '#5E2A30', floor: '#4A2A22', back: [170, 90, 830, 880] });
      return plate(
        [
          dining.drawing,
          rect(170, 600, 660, 254, '#42181E'),
          thing('wardrobe', 270, 900, 500, { colour: '#6A3A26' }),
          rect(560, 250, 210, 260, BRASS, 6),
          rect(576, 266, 178, 228, '#2A1014'),
          thing('house', 665, 470, 150, { colour: '#7A3A34' }),
          thing('chandelier', 500, 330, 260, { colour: BRASS }),
          [180, 820].map(x => thing('chair', x, 1210, 430, { colour: '#6A3A26', flip: x > 500 })).join(''),
          fill('M60 1150H940L1120 1778H-120Z', '#8A2E34'),
          fill('M60 1150H940L954 1200H46Z', '#A8423E'),
          [
            [300, 1270, 0.8],
            [690, 1270, 0.8],
            [190, 1500, 1.15],
            [800, 1500, 1.15],
          ]
            .map(
              ([x, y, u], i) =>
                fill(circle(x!, y!, 120 * u!, 44 * u!), '#FFFFFF') +
                fill(circle(x!, y!, 86 * u!, 30 * u!), i === 3 ? '#E8D8E8' : '#EAE2D4') +
                line(`M${x! - 146 * u!} ${y! - 26}V${y! + 34}M${x! + 146 * u!} ${y! - 26}V${y! + 34}`, '#8A8A94', 9),
            )
            .join(''),
          thing('candle', 500, 1330, 210),
          thing('glass', 900, 1400, 110),
        ],
        {
          dark: [gloom('top', 260, 0.5), gloom('left', 260, 0.5), gloom('right', 260, 0.5), gloom('foot', 300, 0.4)],
          light: [shine(500, 1080, 560, '#FFC06A', 0.5), shine(500, 200, 330, '#FFC06A', 0.5)],
        },
      );
    },
    // It is one hundred and nine steps to the gate.
    gate: () =>
      plate(
        [
          sky(['#140A14', '#4A1E2A', '#A84A32'], 860),
          stars(40, 400, CREAM),
          wood('bare', 960, 620, '#1C0C10', { count: 4, seed: 7 }),
          hill(930, 50, '#2A1216'),
          rect(400, 470, 260, 400, BLACK),
          fill('M370 480L530 270L690 480Z', BLACK),
          rect(590, 290, 40, 130, BLACK),
          times(6, i =>
            rect(430 + (i % 3) * 74, 530 + Math.floor(i / 3) * 130, 44, 76, i === 2 ? '#FF5A3A' : '#FFC05A', 20),
          ),
          rect(500, 770, 60, 100, '#FFD88A', 28),
          area('500 870,560 870,900 1778,140 1778', '#6A3A2E'),
          [150, 780].map(x => masonry(x, 920, 110, 540, '#3A1C20') + rect(x - 12, 890, 134, 36, '#5E2E2C')).join(''),
          times(5, i => rect(276 - i * 22, 1010 + i * 14, 10, 420, BLACK)),
          leaves(70, ['#A8382E', '#D87A3A', '#5E2420'], { from: 980 }),
        ],
        { dark: [gloom('foot', 520, 0.55), gloom('top', 260, 0.3)], light: [shine(530, 820, 360, '#FFC06A', 0.7)] },
      ),
  },
};
