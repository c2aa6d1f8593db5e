/*
 * Builds three views of one place, each drawn only when its function under views is called. Each
 * function hands plate a list of shapes, arranged from the far distance to the foreground, and a
 * second object with the dark and light patches. The back seat and the bridge share dusk, while
 * the market takes its perspective from room. Nothing is kept between calls. Coordinates belong to
 * a sheet 1000 wide and 1778 high, and shapes meet only because their numbers agree, so a horizon
 * or an edge has to be moved in several places at once.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { orb, sky, stars } from './kit/land';
import { room } from './kit/rooms';
import { area, fill, gloom, line, plate, rect, shine, thing, times } from './kit/sheet';
import { skyline } from './kit/town';

/**
 * INK also heads the manner's inks, so a change here reaches both the shapes and that list. The
 * other three are used by the shapes alone.
 */
const [INK, PLUM, GOLD, TEAL] = ['#1A0A20', '#4A1A40', '#FFC060', '#5AF0E8'];

/**
 * 820 is also where the road starts in both views that call this; move them together, or the road
 * no longer meets the sky.
 */
const dusk = () => sky(['#2A1038', '#8A2E4A', '#F0703A', '#FFC070'], 820);
/** The river end of the city, with the bridge that everybody wants to reach. */
const cables = (y: number, colour: string, u = 1) =>
  [260, 740]
    .map(
      x =>
        rect(x - 18 * u, y - 560 * u, 36 * u, 640 * u, colour) + rect(x - 34 * u, y - 470 * u, 68 * u, 22 * u, colour),
    )
    .join('') +
  line(
    `M-60 ${y - 60}Q140 ${y - 150 * u} 260 ${y - 540 * u}Q500 ${y + 330 * u} 740 ${y - 540 * u}Q860 ${y - 150 * u} 1060 ${y - 60}`,
    colour,
    13 * u,
  );

/**
 * In the opening view the INK shape holds two outlines, the whole sheet and the windscreen. Both
 * run the same way round, so without evenodd the opening would be filled in and hide the city.
 * What is listed before that shape shows only through the hole, and what follows is the inside of
 * the car. The five road marks spread by the square of i: their tops lie at 830, 848, 902, 992 and
 * 1118.
 */
export const kestrelBridge: Places = {
  manner: { screen: 'grain', shadow: '#16061E', inks: [INK, '#5A1A3E', '#D84A34', '#FFB45A', '#FFF0C8'], pull: 0.34 },
  views: {
    // The back seat, on what feels like one wheel.
    '': () =>
      plate(
        [
          dusk(),
          skyline(820, 520, PLUM, { lit: GOLD, seed: 5, count: 12 }),
          area('440 820,560 820,1000 1240,0 1240', '#3A1634'),
          times(5, i =>
            area(
              `${494 - i * 2} ${830 + i * i * 18},${506 + i * 2} ${830 + i * i * 18},${512 + i * 5} ${850 + i * i * 22},${488 - i * 5} ${850 + i * i * 22}`,
              GOLD,
            ),
          ),
          thing('trafficlight', 800, 760, 260),
          thing('tram', 190, 850, 190, { colour: '#F2A83A' }),
          fill('M0 0H1000V1778H0ZM96 190C220 140 780 140 904 190L968 900C700 940 300 940 32 900Z', INK, {
            fillRule: 'evenodd',
          }),
          rect(400, 176, 200, 74, '#3A1A36', 20),
          rect(412, 186, 176, 54, GOLD, 14),
          fill('M0 930C300 980 700 980 1000 930V1240H0Z', '#34142E'),
          fill(circle(250, 1110, 190), '#1A0818'),
          fill(circle(250, 1110, 150), '#34142E'),
          line('M100 1110H400M250 1110V1260', '#1A0818', 34),
          rect(560, 1000, 280, 110, '#160814', 14),
          times(4, i => fill(circle(610 + i * 60, 1050, 19), i % 2 ? GOLD : TEAL)),
          [
            [-90, 400],
            [620, 470],
          ]
            .map(
              ([x, w]) =>
                rect(x!, 1250, w!, 640, '#5A2236', 60) +
                rect(x! + 90, 1130, w! - 180, 150, '#5A2236', 50) +
                times(3, i => rect(x! + 60 + i * 100, 1310, 8, 480, '#3E1628')),
            )
            .join(''),
          rect(370, 1440, 230, 190, '#2A6A74', 12),
          rect(370, 1440, 230, 50, '#4AA8AC', 12),
          rect(440, 1500, 90, 70, TEAL, 8),
        ],
        {
          dark: [gloom('foot', 460, 0.45), gloom('top', 180, 0.4)],
          light: [shine(500, 800, 460, GOLD, 0.4), shine(485, 1530, 330, TEAL, 0.8)],
        },
      ),
    // The night market is two metres wide.
    market: () => {
      // The end wall runs from 380 to 640 and from 330 to 800. The orange rect in the plate is 260
      // by 470 at the same corner, so it covers that wall exactly and opens the lane to the sky.
      // The dark area above ends on the same two top corners. Change back and both must follow.
      const lane = room({
        wall: '#6A2440',
        floor: '#4A1A38',
        back: [380, 330, 640, 800],
        laid: 'flags',
        roof: '#1A0A2A',
        skirting: '#3A1430',
      });
      // A stall is three pieces of one side wall, from s to 1.3 times s; 800 is the foot of that
      // wall, so the lowest piece stands on the ground.
      const stall = (s: number, isLeft: boolean, cloth: string) => {
        const on = isLeft ? lane.left : lane.right;
        // The cloth comes last because it hangs over the top of the lit piece, from 400 to 470
        // against 430, and sticks out a little at both ends.
        return (
          on(s, s * 1.3, 600, 800, '#7A3A2E') +
          on(s, s * 1.3, 430, 600, '#F2B45A') +
          on(s * 0.98, s * 1.33, 400, 470, cloth)
        );
      };
      // Stalls go from far to near. The first cloth ends at 1.05 * 1.33, about 1.40, and the next
      // begins at 1.5 * 0.98 = 1.47, so they stay apart. The right side picks its cloth by index
      // from four colours; a fifth stall needs a fifth colour, and the exclamation mark keeps the
      // type checker from noticing. Each lantern's cord stops at y - h, 386 for the first.
      return plate(
        [
          lane.drawing,
          area('0 0,1000 0,640 330,380 330', '#1E0C34'),
          stars(30, 300, GOLD),
          rect(380, 330, 260, 470, '#F07A3A'),
          skyline(800, 240, PLUM, { count: 60, lit: GOLD }),
          orb(520, 470, 54, '#FFE2A0'),
          [
            [1.05, '#3A8A8A'],
            [1.5, '#E8C25A'],
            [2.2, '#C83A4A'],
            [3.3, '#3A7AA8'],
          ]
            .map(
              ([s, c], i) =>
                stall(s as number, true, c as string) +
                stall((s as number) * 1.06, false, ['#E8C25A', '#C83A4A', '#3A8A8A', '#F2EAD2'][i]!),
            )
            .join(''),
          [
            [420, 430, 44],
            [600, 400, 56],
            [330, 330, 84],
            [690, 300, 100],
            [180, 330, 150],
            [850, 360, 160],
          ]
            .map(
              ([x, y, h], i) =>
                line(`M${x} 0V${y! - h!}`, INK, 4) +
                thing('paperlantern', x!, y!, h!, { colour: i % 2 ? '#FF7A4A' : '#FFC85A' }),
            )
            .join(''),
          area('0 1120,250 1120,250 1160,0 1160', '#C8503A'),
          area('0 1160,250 1160,230 1400,0 1420', '#6A2432'),
          thing('fruitbowl', 120, 1130, 190),
          thing('bowl', 900, 1180, 150),
          thing('barrel', 870, 1500, 290),
          thing('basket', 150, 1530, 230),
          thing('orange', 420, 1450, 66),
          thing('orange', 560, 1540, 76),
        ],
        {
          dark: [gloom('foot', 500, 0.5), gloom('top', 200, 0.35)],
          light: [shine(180, 260, 330, GOLD, 0.6), shine(850, 290, 330, GOLD, 0.6), shine(510, 620, 260, GOLD, 0.5)],
        },
      );
    },
    // Somebody small stands in the very middle of it. The charges blink along the railing.
    bridge: () =>
      plate(
        [
          dusk(),
          orb(610, 640, 120, '#FFE8B0'),
          skyline(830, 200, PLUM, { lit: GOLD, count: 20 }),
          cables(860, '#2A0E2E'),
          area('430 820,570 820,1240 1778,-240 1778', '#4A1C3A'),
          times(6, i =>
            area(
              `${494 - i * 2} ${830 + i * i * 22},${506 + i * 2} ${830 + i * i * 22},${514 + i * 6} ${856 + i * i * 28},${486 - i * 6} ${856 + i * i * 28}`,
              GOLD,
            ),
          ),
          times(12, i => {
            // Squaring crowds the posts together far away: t is 0 for the first, about 0.21 for i
            // = 5 and 1 for the last.
            const t = (i / 11) ** 2;
            // Left and right mirror each other about x = 500. From t = 0 to 1 the left post goes
            // from 430 to -170 and the tops from 780 to 690, close to the slanting rail drawn
            // afterwards. The last two pairs fall outside the sheet.
            const [l, r, top] = [430 - 600 * t, 570 + 600 * t, 780 - 90 * t];
            // Each post widens evenly about l or r, so the thin line above stays centred on it.
            // Only odd posts carry a red disc.
            return (
              rect(l - 4 - t * 10, top, 8 + t * 20, 60 + t * 700, INK) +
              rect(r - 4 - t * 10, top, 8 + t * 20, 60 + t * 700, INK) +
              line(`M${l} ${top}V${200 - 200 * t}M${r} ${top}V${200 - 200 * t}`, INK, 3 + t * 7) +
              (i % 2 ? fill(circle(l, top + 24, 7 + t * 18) + circle(r, top + 24, 7 + t * 18), '#FF3A2E') : '')
            );
          }),
          line('M430 784L-200 690M570 784L1200 690', INK, 16),
        ],
        {
          dark: [gloom('foot', 520, 0.5), gloom('top', 260, 0.4)],
          light: [
            shine(610, 640, 480, GOLD, 0.7),
            shine(130, 790, 160, '#FF5A3A', 0.5),
            shine(880, 790, 160, '#FF5A3A', 0.5),
          ],
        },
      ),
  },
};
