/*
 * Draws an underground city in three views: a landing above hanging towers, an oil seller's shop,
 * and a wall of small blue flames. Each view lists SVG strings from back to front for `plate`,
 * which also receives the dark and light patches. `oil` draws the lamps for all three, but the
 * glow round a lamp is a separate `shine` in the view's options. `city` and `cave` belong to the
 * first view, where the rock must follow the towers.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { shelves } from './kit/furnishing';
import { ground, sky } from './kit/land';
import { door, room } from './kit/rooms';
import { area, dim, fill, gloom, line, many, plate, rect, shine, thing, times } from './kit/sheet';
import { masonry } from './kit/town';

/**
 * LAMP colours both the lit windows of the city and the glow placed round several lamps, so the
 * two change together.
 */
const [INK, DEEP, BRONZE, LAMP] = ['#080816', '#1C1C44', '#A8642A', '#FFC05A'];

/**
 * The lamp hangs by a rod from y - 320u, and its glass ends at `y`. Unlit, it gets dark glass and
 * no flame, but a `shine` has to be added or left out by hand. The glass is 104u high, so the glow
 * belongs about 52u above `y`: the lamp at (800, 480) with u 1.15 has its middle near 420, which
 * is the height its `shine` uses. The flame comes last, or the glass would cover it.
 */
const oil = (x: number, y: number, u: number, isLit = true) =>
  line(`M${x} ${y - 320 * u}V${y - 130 * u}`, '#3A2A2A', 8 * u) +
  line(`M${x - 40 * u} ${y - 100 * u}Q${x} ${y - 170 * u} ${x + 40 * u} ${y - 100 * u}`, BRONZE, 9 * u) +
  fill(`M${x - 52 * u} ${y - 104 * u}H${x + 52 * u}L${x + 38 * u} ${y}H${x - 38 * u}Z`, isLit ? '#FFE29A' : '#24243E') +
  fill(
    `M${x - 60 * u} ${y - 110 * u}h${120 * u}v${14 * u}h${-120 * u}ZM${x - 46 * u} ${y - 4 * u}h${92 * u}l${-20 * u} ${34 * u}h${-52 * u}Z`,
    BRONZE,
  ) +
  (isLit
    ? fill(
        `M${x} ${y - 84 * u}C${x + 26 * u} ${y - 46 * u} ${x + 18 * u} ${y - 14 * u} ${x} ${y - 12 * u}C${x - 18 * u} ${y - 14 * u} ${x - 22 * u} ${y - 40 * u} ${x} ${y - 84 * u}Z`,
        '#FF9A3A',
      )
    : '');
/**
 * The closed shape starts above the sheet, so only its ragged lower edge shows. It has to be
 * listed after `city()` to cover tower tops that begin inside the rock: near x 30 a tower starts
 * at about 233 while the rock reaches down to about 277.
 */
const cave = (colour = '#14142E') =>
  fill(
    'M-20 -20H1020V330C940 210 900 290 830 180C760 90 690 210 600 130C520 70 450 170 370 110C280 60 210 220 130 170C80 150 40 290 -20 340Z',
    colour,
  );
/** The city hangs from the rock like a chandelier. */
const city = () =>
  many(30, 9, ({ between, next }) => {
    // `x` is the left side of a tower, not its middle, so a wide one drawn near 930 can run a
    // little past the right edge at 1000.
    const [x, w, h] = [between(20, 930), between(40, 100), between(200, 720)];
    // Tops lie highest in the middle and drop towards both sides, 130 at x 500 and about 236 at x
    // 20, so the towers hang from a shallow arch.
    const top = 130 + Math.abs(x - 500) * 0.22;
    // The point adds 0.9 of the width below the straight walls. Windows come 36 apart but are
    // counted one per 40 of height, which keeps them off the point: a tower of 200 gets up to 5,
    // and the last ends 189 below the top. Each row has its own draw, so about four in ten stay
    // dark.
    return (
      fill(`M${x} ${top}h${w}v${h}l${-w / 2} ${w * 0.9}l${-w / 2} ${-w * 0.9}Z`, next() < 0.5 ? '#3E3E86' : '#30306C') +
      times(Math.floor(h / 40), r => (next() < 0.62 ? rect(x + w * 0.3, top + 30 + r * 36, w * 0.34, 15, LAMP, 4) : ''))
    );
  });

/**
 * On the landing, each of the 11 steps moves 86 left and 62 down but is only 80 wide, which leaves
 * a gap of 6 between treads. At the wall, a step is a tread of 40 and a riser of 56, adding up to
 * the drop of 96, and each is 40 narrower on either side than the one above.
 */
export const orrinDeep: Places = {
  manner: {
    screen: 'grain',
    rough: 0.3,
    shadow: '#05050F',
    inks: [INK, '#24245A', '#7A5A7A', '#F0A04A', '#FFF4CC'],
    pull: 0.2,
  },
  views: {
    // The lamp on the ninth landing is warm, and out.
    '': () =>
      plate(
        [
          sky([INK, DEEP, '#2E2E66'], 1500),
          city(),
          cave(),
          times(11, i =>
            area(
              `${1020 - i * 86} ${960 + i * 62},${940 - i * 86} ${960 + i * 62},${940 - i * 86} ${990 + i * 62},${1020 - i * 86} ${990 + i * 62}`,
              '#4A4A7E',
            ),
          ),
          area('1000 990,80 1640,80 1778,1000 1778', '#24244E'),
          area('-20 1180,560 1180,640 1260,-20 1260', '#5A5488'),
          area('-20 1260,640 1260,600 1778,-20 1778', '#2E2C58'),
          times(7, i => rect(40 + i * 84, 1020, 9, 170, '#7A4A26')),
          rect(-10, 1004, 600, 20, BRONZE),
          oil(210, 560, 1.5, false),
          oil(800, 480, 1.15),
          line('M-20 60Q500 150 1020 40', '#3A2A2A', 8),
          [760, 590].map((x, i) => oil(x, 1130 + i * 130, 0.42)).join(''),
          [420, 600].map((x, i) => oil(x, 330 + i * 20, 0.5)).join(''),
          thing('wateringcan', 460, 1190, 130, { colour: BRONZE }),
        ],
        {
          dark: [gloom('foot', 520, 0.55), gloom('top', 160, 0.4), gloom('left', 200, 0.3)],
          light: [shine(800, 420, 420, LAMP, 0.85), shine(420, 620, 420, '#FF9A5A', 0.35)],
        },
      ),
    // Old Pym sells the oil. Behind him the dark stands in the doorway.
    pym: () => {
      // The last number of `back`, 960, is used again as the foot of the door, so the two must
      // move together.
      const shop = room({ wall: '#5A4058', floor: '#4A3444', back: [100, 130, 860, 960], beams: '#24182E' });
      // The room comes first because its walls and floor would hide the goods. The dark patch at
      // (675, 660) follows from the door's own numbers, 560 + 230 / 2 and 960 - 600 / 2, and needs
      // working out again if the door moves.
      return plate(
        [
          shop.drawing,
          door(560, 960, 230, 600, '#3A2638', { open: '#06060F', arch: true, frame: BRONZE }),
          shelves(
            140,
            250,
            350,
            560,
            '#7A4A30',
            ['jars', 'bottles', 'jars', 'bottles'],
            ['#D8943A', '#A8642A', '#E8B85A', '#7A5A3A'],
            6,
          ),
          rect(60, 1070, 560, 50, '#8A5A34'),
          rect(80, 1120, 520, 330, '#5A3822'),
          times(5, i => rect(92 + i * 102, 1140, 90, 290, '#6A442A')),
          thing('barrel', 760, 1270, 330),
          thing('cauldron', 230, 1076, 150, { colour: '#8A5A2E' }),
          thing('wateringcan', 430, 1076, 130, { colour: BRONZE }),
          [
            [330, 230, 0.7],
            [860, 400, 0.9],
          ]
            .map(([x, y, u]) => oil(x!, y!, u!))
            .join(''),
          line('M890 1500L930 560Q940 470 880 480', '#6A4A34', 16),
        ],
        {
          dark: [gloom('foot', 480, 0.5), gloom('top', 240, 0.5), dim(675, 660, 240, 0.7, 420)],
          light: [shine(330, 200, 520, LAMP, 0.7), shine(860, 350, 300, LAMP, 0.5)],
        },
      );
    },
    // Below the last lit step there is a wall, and it can be read.
    wall: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#10102A'),
          masonry(0, 0, 1000, 1180, '#1E1E48', { high: 96, wide: 240 }),
          times(6, r =>
            times(9, i => {
              // A hole stays dark when `i` and `r` leave the same remainder on division by 4, so
              // the dark ones run in diagonals. Row 0 is dark at 0, 4 and 8, row 1 at 1 and 5,
              // which leaves 40 of the 54 lit.
              const isOn = (i * 7 + r * 5) % 4 > 0;
              // The hole is drawn whether or not it is lit. A flame starts 8 above the rim of its
              // hole and ends just inside the lower edge, so it must be painted second.
              return (
                fill(circle(110 + i * 98, 190 + r * 130, 22), '#0C0C22') +
                (isOn ? fill(`M${110 + i * 98} ${160 + r * 130}q22 36 0 50q-22 -14 0 -50Z`, '#BFE2FF') : '')
              );
            }),
          ),
          ground(1180, ['#2E2E5E', INK]),
          times(
            6,
            i =>
              rect(-20 + i * 40, 1180 + i * 96, 1040 - i * 80, 40, '#4A4A86') +
              rect(-20 + i * 40, 1220 + i * 96, 1040 - i * 80, 56, '#1C1C42'),
          ),
          oil(880, 1120, 1.2),
          thing('knife', 190, 1240, 130, { turn: 80 }),
        ],
        {
          dark: [gloom('left', 240, 0.5), gloom('foot', 460, 0.6), gloom('top', 200, 0.5)],
          light: [shine(880, 1060, 420, LAMP, 0.8), shine(420, 460, 520, '#8AB8FF', 0.4)],
        },
      ),
  },
};
