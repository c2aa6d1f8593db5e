import { circle } from '../../lib/path';
import type { Places } from './kit';
import { stairs } from './kit/furnishing';
import { clouds, rain } from './kit/land';
import { door, pane, room } from './kit/rooms';
import { area, fill, gloom, line, plate, rect, shine, thing, times } from './kit/sheet';
import { near, skyline } from './kit/town';

const [INK, PRINT, PALE, WHITE, RED, GOLD] = ['#0E2A66', '#2A5CB4', '#8AB8F0', '#F6FAFF', '#FF5A46', '#FFD25A'];

const plan = () =>
  times(21, i => rect(i * 50, 0, 2, 1778, '#3E70C4')) + times(36, i => rect(0, i * 50, 1000, 2, '#3E70C4'));
const measure = (x1: number, x2: number, y: number) =>
  line(`M${x1} ${y}H${x2}M${x1} ${y - 14}V${y + 14}M${x2} ${y - 14}V${y + 14}`, WHITE, 4);

export const tamarindHouse: Places = {
  manner: {
    screen: 'lines',
    size: 7,
    angle: 45,
    rough: 0.4,
    shadow: '#0A1E54',
    inks: [INK, PRINT, PALE, WHITE],
    pull: 0.3,
    pen: '#E8F2FF',
    stray: 0.4,
  },
  views: {
    // The river has come in through the front door, without wiping its feet.
    '': () => {
      const hall = room({
        wall: '#2E62B8',
        floor: '#1E4A96',
        back: [130, 60, 900, 980],
        laid: 'plain',
        roof: '#1E4A96',
        skirting: '#1E4A96',
      });
      return plate(
        [
          hall.drawing,
          plan(),
          door(180, 1000, 210, 560, '#3A70C8', { open: '#8AB8F0', kind: 'glass', frame: '#1E4A96' }),
          stairs(430, 1060, 640, 640, 13, '#3E74CC', '#1A3E86'),
          rect(480, 190, 150, 270, '#1E4A96'),
          rect(494, 204, 58, 242, '#6A9CE0'),
          rect(560, 204, 58, 242, '#6A9CE0'),
          rect(500, 130, 110, 44, INK),
          fill('M540 164l15 -26l15 26Z', RED),
          times(
            8,
            i =>
              rect(196 + (i % 4) * 46, 240 + Math.floor(i / 4) * 60, 40, 50, '#6A9CE0') +
              rect(204 + (i % 4) * 46, 250 + Math.floor(i / 4) * 60, 24, 5, INK),
          ),
          fill(`M0 1080${'q42 -30 84 0t84 0'.repeat(7)}V1778H0Z`, '#1E5AA8'),
          times(6, r => line(`M-20 ${1160 + r * 96}${'q42 -26 84 0t84 0'.repeat(7)}`, '#7AB0F0', 5)),
          thing('bucket', 250, 1230, 150, { colour: RED }),
          thing('chair', 760, 1330, 260, { colour: '#6A9CE0', turn: 24 }),
          measure(180, 390, 1040),
        ],
        { dark: [gloom('foot', 440, 0.4), gloom('top', 160, 0.25)], light: [shine(555, 330, 260, GOLD, 0.3)] },
      );
    },
    // Behind the bread bin there is a red iron wheel, the same as everybody's.
    kitchen: () => {
      const own = room({
        wall: '#3A70C8',
        floor: '#2450A0',
        back: [70, 80, 930, 960],
        laid: 'tiles',
        joint: '#3A70C8',
        roof: '#1E4A96',
      });
      return plate(
        [
          own.drawing,
          plan(),
          pane(110, 200, 230, 300, '#A8D0F8', { frame: WHITE, view: rain(50, WHITE, { to: 500 }) }),
          rect(70, 640, 860, 320, '#2E62B8'),
          times(5, i => rect(90 + i * 168, 680, 150, 260, '#4A80D4', 4) + rect(190 + i * 168, 790, 12, 40, WHITE)),
          rect(50, 616, 900, 30, WHITE),
          line('M860 640V60M860 330H1000', '#8AB8F0', 26),
          [0, 45, 90, 135]
            .map(turn => `<g transform="rotate(${turn} 640 440)">${rect(520, 430, 240, 20, RED, 8)}</g>`)
            .join(''),
          line('M520 440a120 120 0 1 0 240 0a120 120 0 1 0 -240 0', RED, 32),
          fill(circle(640, 440, 34), RED),
          thing('bread', 430, 618, 74),
          thing('teapot', 180, 618, 110, { colour: WHITE }),
          thing('jar', 300, 618, 96),
          fill('M130 1240H870L960 1400H40Z', '#6A9CE0') + rect(40, 1400, 920, 34, '#2450A0'),
          area('260 1270,640 1260,700 1370,220 1380', '#1E4A96'),
          line('M300 1290h130v60h-130ZM460 1284h70M460 1310h100M580 1290l40 60', WHITE, 4),
          thing('cup', 790, 1340, 100, { colour: WHITE }),
          measure(520, 760, 590),
        ],
        { dark: [gloom('foot', 400, 0.4), gloom('top', 180, 0.25)], light: [shine(640, 440, 260, '#FFD0C0', 0.4)] },
      );
    },
    // It does it as old people do, in stages, with a hand on something.
    standing: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, PRINT),
          plan(),
          clouds(3, 140, 330, '#4A80D4', { size: 130 }),
          skyline(900, 110, '#1E4A96', { count: 22 }),
          line('M400 860L300 1060L380 1290M660 860L770 1050L690 1300', '#8AB8F0', 74),
          [
            [300, 1060],
            [770, 1050],
          ]
            .map(([x, y]) => fill(circle(x!, y!, 62), RED) + fill(circle(x!, y!, 24), WHITE))
            .join(''),
          rect(300, 1270, 170, 50, '#8AB8F0', 14),
          rect(610, 1280, 170, 50, '#8AB8F0', 14),
          rect(290, 190, 480, 690, '#3A70C8'),
          rect(274, 170, 512, 34, WHITE),
          rect(560, 100, 90, 74, '#6A9CE0'),
          times(36, i => {
            const [x, y] = [316 + (i % 4) * 112, 226 + Math.floor(i / 4) * 72];
            return rect(x, y, 78, 48, (i * 5) % 3 ? '#1A3E86' : GOLD) + rect(x - 6, y + 48, 90, 7, WHITE);
          }),
          line('M290 700L130 780L60 900', '#8AB8F0', 44),
          fill(`M0 1180${'q42 -30 84 0t84 0'.repeat(7)}V1778H0Z`, '#1E5AA8', { opacity: 0.85 }),
          times(7, r => line(`M-20 ${1250 + r * 80}${'q42 -26 84 0t84 0'.repeat(7)}`, '#7AB0F0', 5)),
          measure(290, 770, 140),
          near.bank(1600, INK, 30),
        ],
        { dark: [gloom('foot', 340, 0.35)], light: [shine(530, 520, 420, '#FFE9A8', 0.25)] },
      ),
  },
};
