/*
 * Draws a house and the river that enters it in the manner of a blueprint, as SVG markup in three
 * views. A view lays down a blue ground, then the squared grid from plan, then its shapes from
 * back to front, with water late in the list so that it covers the feet of what stands in it.
 * Dimension lines from measure reuse the edges of the thing they span. Nothing is shared between
 * views but the palette and these two helpers.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { clouds } from './kit/land';
import { area, fill, gloom, line, plate, rect, shine, thing, times } from './kit/sheet';
import { near, skyline } from './kit/town';

/**
 * PALE is used only in the inks; the pipes and legs below spell out the same blue, so changing it
 * here leaves them as they are.
 */
const [INK, PRINT, PALE, WHITE, RED, GOLD] = ['#0E2A66', '#2A5CB4', '#8AB8F0', '#F6FAFF', '#FF5A46', '#FFD25A'];

/**
 * A grid of 50 units: 21 uprights from 0 to 1000 and 36 level lines from 0 to 1750, the next of
 * which would fall below the page at 1778. It has to follow the ground colour and precede the
 * shapes, or it would be covered or run across them.
 */
const plan = () =>
  times(21, i => rect(i * 50, 0, 2, 1778, '#3E70C4')) + times(36, i => rect(0, i * 50, 1000, 2, '#3E70C4'));
/**
 * One path with a level line and a tick at either end, reaching 14 above and below. Pass the real
 * edges of the object: 350 and 770 are the wheel's 560 less and plus its radius of 210.
 */
const measure = (x1: number, x2: number, y: number) =>
  line(`M${x1} ${y}H${x2}M${x1} ${y - 14}V${y + 14}M${x2} ${y - 14}V${y + 14}`, WHITE, 4);

/**
 * Waves are built by repeating a relative piece of path, a crest by q and its mirrored trough by
 * t, so the repeat count must carry them past the right edge. In the first view a piece is 256
 * wide and five of them run from -20 to 1260. Odd rows start 64 further left so the crests don't
 * line up. The wheel's six spokes are three bars turned by 0, 60 and 120 degrees about 560, 420,
 * each centred on that point. The house's legs start at 860, above its lower edge at 880, and are
 * drawn first so the walls hide the joint.
 */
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
    '': () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#2E62B8'),
          plan(),
          rect(150, 60, 560, 900, WHITE) + rect(174, 84, 512, 900, '#A8D0F8'),
          skyline(560, 190, '#6A9CE0', { count: 13 }),
          rect(0, 370, 150, 250, '#2E62B8') + rect(710, 300, 300, 330, '#2E62B8'),
          fill(circle(560, 260, 56), GOLD),
          rect(174, 560, 512, 400, '#4A84D4'),
          times(4, r => line(`M174 ${590 + r * 34}${'q32 -18 64 0t64 0'.repeat(4)}`, WHITE, 4)),
          thing('rowboat', 380, 630, 100, { colour: RED }),
          area('150 60,10 -20,10 1100,150 960', '#3A70C8') + area('120 130,40 90,40 520,120 500', '#1E4A96'),
          area('710 60,850 -20,850 1100,710 960', '#3A70C8') + area('740 130,820 90,820 520,740 500', '#1E4A96'),
          fill(`M-20 690${'q64 -50 128 0t128 0'.repeat(5)}V1800H-20Z`, '#1E5AA8'),
          times(8, r => line(`M${-20 - (r % 2) * 64} ${770 + r * 96}${'q64 -40 128 0t128 0'.repeat(5)}`, '#7AB0F0', 7)),
          measure(174, 686, 34),
          line('M930 60V690M912 60H948M912 690H948', WHITE, 4),
        ],
        { dark: [gloom('foot', 700, 0.5)], light: [shine(560, 300, 420, '#FFE9A8', 0.35)] },
      ),
    // Behind the bread bin there is a red iron wheel, the same as everybody's.
    kitchen: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#2E62B8'),
          plan(),
          line('M-20 150H300V420H430M690 420H830V-20M830 150H1020M560 560V740', '#8AB8F0', 44),
          [0, 60, 120]
            .map(turn => `<g transform="rotate(${turn} 560 420)">${rect(350, 400, 420, 40, RED, 12)}</g>`)
            .join(''),
          line('M350 420a210 210 0 1 0 420 0a210 210 0 1 0 -420 0', RED, 54),
          fill(circle(560, 420, 64), RED) + fill(circle(560, 420, 24), WHITE),
          measure(350, 770, 170),
          rect(-20, 740, 1040, 44, WHITE),
          rect(-20, 784, 1040, 520, '#2450A0'),
          times(5, i => rect(24 + i * 200, 820, 176, 440, '#3A70C8', 6) + rect(170 + i * 200, 990, 14, 70, WHITE)),
          thing('bread', 180, 744, 130),
          thing('teapot', 900, 744, 190, { colour: WHITE }),
          // The river has come in, and has not wiped its feet.
          rect(-20, 1240, 1040, 560, '#1A3A8A'),
          times(6, i =>
            line(`M${-80 - (i % 2) * 60} ${1250 + i * 92}${'q30 -34 60 0t60 0'.repeat(10)}`, i ? '#5A8AE0' : WHITE, 9),
          ),
          thing('duck', 300, 1330, 200, { colour: WHITE }),
          thing('sock', 720, 1470, 190, { colour: RED, turn: 74 }),
        ],
        { dark: [gloom('foot', 260, 0.3), gloom('top', 160, 0.25)], light: [shine(560, 420, 360, '#FFD0C0', 0.35)] },
      ),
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
            // Four windows to a row, nine rows. Window 13 is in column 1 of row 3, which puts it
            // at 428, 442. The last row ends at 850, leaving room for its sill above the wall's
            // foot at 880.
            const [x, y] = [316 + (i % 4) * 112, 226 + Math.floor(i / 4) * 72];
            // The remainder is zero only when i is a multiple of 3, so 12 of the 36 windows are
            // gold. With four to a row the gold ones step back a column from row to row and look
            // scattered. The sill stands out 6 beyond the window on both sides.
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
