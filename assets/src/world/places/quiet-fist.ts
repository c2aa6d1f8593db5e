/*
 * Draws a mountain gate, a hall of sliding doors and a bridge by night, each as a list of layers
 * given to `plate` from the back forwards. `ranges` paints the same mountains behind both outdoor
 * scenes and takes only their colours, while `roof` serves the gate and, through `temple`, every
 * storey of the pagoda. The hall gets its walls and slanted side panels from `room` instead.
 * Nothing is kept between calls.
 */
import { mix, shade } from '../../lib/colour';
import type { Places } from './kit';
import { bands, blades, bough, ground, hill, leaves, orb, sky, stars } from './kit/land';
import { room } from './kit/rooms';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { terrace } from './kit/town';

/**
 * Matched to the colours by position, so both lists have to grow or shrink together.
 */
const [INK, RED, EMBER, SAND, LEAF, MOSS] = ['#2A1414', '#B8302A', '#E8703A', '#F6D8A8', '#F2A03A', '#5E6A4A'];

/**
 * `w` is half the span, not the whole: eaves reach from x - w to x + w at height `y`, and the flat
 * top is 0.3w above them. For the gate, 500 wide at 400, the eaves run from -12 to 988 and the
 * ridge cap covers 230 to 260. The 14 in the curve is fixed and does not scale with `w`.
 */
const roof = (x: number, y: number, w: number, colour = INK) =>
  fill(
    `M${x - w} ${y}C${x - w * 0.8} ${y - 14} ${x - w * 0.62} ${y - w * 0.16} ${x - w * 0.5} ${y - w * 0.3}H${x + w * 0.5}C${x + w * 0.62} ${y - w * 0.16} ${x + w * 0.8} ${y - 14} ${x + w} ${y}L${x + w * 0.94} ${y + w * 0.07}H${x - w * 0.94}Z`,
    colour,
  ) + rect(x - w * 0.54, y - w * 0.34, w * 1.08, w * 0.06, shade(colour, 0.3), 6);
/**
 * Storeys go from the ground up, so each one stands in front of the roof below it. `u` scales
 * everything, `k` only the widths. Pillars are the exception: their spacing shrinks with `k` but
 * their thickness does not, so the last ends at 102k + 14 against a wall edge of 130k. At 0.52
 * that is 67.04 against 67.6; a storey narrower than 0.5 would have a pillar sticking out.
 */
const temple = (x: number, foot: number, u: number) =>
  [1, 0.76, 0.52]
    .map(
      (k, i) =>
        rect(x - 130 * u * k, foot - (120 + i * 120) * u, 260 * u * k, 110 * u, RED) +
        times(4, p => rect(x - 120 * u * k + p * 74 * u * k, foot - (120 + i * 120) * u, 14 * u, 110 * u, INK)) +
        roof(x, foot - (112 + i * 120) * u, 210 * u * k),
    )
    .join('');
/**
 * Needs at least two colours, since the second tints both hills and the `!` hides its absence from
 * the compiler. The last one colours the mist, which goes between the far hill and the near one so
 * that it veils only the far.
 */
const ranges = (colours: string[]) =>
  sky(colours, 950) +
  hill(700, 220, mix(colours[1]!, '#8A3A34', 0.35), { seed: 11 }) +
  bands(620, 820, 6, colours.at(-1)!, { opacity: 0.6 }) +
  hill(880, 160, mix(colours[1]!, '#6A2A2A', 0.6), { seed: 7 });

/**
 * The gate is balanced on x = 488: posts at 210 and 700, each 66 wide, the roof and the sign all
 * centre there, so they have to be moved together. The steps below start at 1130 and are spaced by
 * i squared, reaching 1706, and thicken from 7 to 23 as they come closer.
 */
export const quietFist: Places = {
  manner: {
    screen: 'brush',
    rough: 0.5,
    shadow: '#2A1216',
    inks: [INK, '#8A2A26', '#E8783E', '#F8D8A0', '#FFF6E0'],
    pull: 0.32,
    stray: 2,
    paper: 0.06,
  },
  views: {
    // Two thousand steps. At the top of them is a gate. Mind the leaves.
    '': () =>
      plate(
        [
          ranges(['#D85A34', '#F2A05A', SAND]),
          orb(250, 420, 110, '#FFF2D0'),
          temple(820, 860, 0.9),
          ground(1000, ['#C89A6A', '#7A4E3A']),
          [210, 700].map(x => rect(x, 400, 66, 640, RED) + rect(x - 12, 1000, 90, 60, INK)).join(''),
          rect(150, 470, 680, 44, RED),
          roof(488, 400, 500),
          rect(410, 430, 156, 84, INK, 6),
          rect(424, 442, 128, 60, '#E8B04A', 4),
          times(9, i => rect(-40, 1130 + i * i * 9, 1080, 7 + i * 2, '#8A5A42')),
          thing('broom', 860, 1390, 480, { turn: 14 }),
          leaves(90, [RED, EMBER, LEAF], { from: 1050, size: 2 }),
          leaves(22, [RED, EMBER], { to: 1000, size: 1.8, seed: 9 }),
          bough(1000, 60, 430, EMBER, { flip: true, seed: 4, leaf: 1.1, wood: INK }),
        ],
        { dark: [gloom('foot', 480, 0.45)], light: [shine(250, 420, 420, '#FFF2C8', 0.5)] },
      ),
    // The third door is hunger; the fourth is a mirror.
    doors: () => {
      // The door panels are set out against this back wall by hand: they run from 250 to 790, ten
      // inside its 240 and 800.
      const dojo = room({
        wall: '#E2B888',
        floor: '#B87A4A',
        back: [240, 200, 800, 860],
        roof: INK,
        beams: '#4A2420',
        skirting: INK,
      });
      // The third panel starts at 526, and the amber opening at 530 is painted over it with the
      // moon and the moss inside. The shaft of light leaves from the same 530 to 664 and widens to
      // the floor, so moving the door means moving the light. Lantern cords end at 250, which is
      // 480 less the lantern's 230.
      return plate(
        [
          dojo.drawing,
          times(
            4,
            i =>
              rect(250 + i * 138, 270, 126, 560, '#FFF0D2') +
              times(3, k => rect(250 + i * 138 + k * 42, 270, 5, 560, INK)) +
              times(6, k => rect(250 + i * 138, 270 + k * 96, 126, 5, INK)),
          ),
          rect(530, 270, 134, 560, '#FFCF8A'),
          orb(600, 440, 44, '#FFF6E0'),
          fill('M530 830V680Q600 620 664 690V830Z', MOSS),
          [1.3, 2]
            .map(
              s =>
                dojo.left(s, s * 1.3, 300, 840, '#FFE9C4') +
                dojo.right(s, s * 1.3, 300, 840, '#FFE9C4') +
                dojo.left(s * 1.14, s * 1.16, 300, 840, INK) +
                dojo.right(s * 1.14, s * 1.16, 300, 840, INK),
            )
            .join(''),
          [170, 830]
            .map(x => line(`M${x} 0V250`, INK, 6) + thing('paperlantern', x, 480, 230, { colour: '#FF9A4A' }))
            .join(''),
          thing('peach', 320, 1260, 110),
          rect(240, 1258, 160, 16, INK, 8),
          thing('bucket', 800, 1360, 230, { colour: '#A8683E' }),
          thing('bucket', 650, 1290, 190, { colour: '#A8683E' }),
        ],
        {
          dark: [gloom('foot', 440, 0.45), gloom('top', 260, 0.35)],
          light: [shaft('530 280,664 280,720 1450,440 1450', '#FFE2A8', 0.55, 0.02)],
        },
      );
    },
    // The bridge at the foot of the village, at new moon.
    bridge: () =>
      plate(
        [
          ranges(['#241422', '#6A2A34', '#D86A44']),
          stars(40, 400, SAND),
          terrace(850, 130, ['#4A2226', '#5E2A2A'], {
            top: 'hip',
            roof: INK,
            wide: 140,
            to: 560,
            lit: '#FFC86A',
            part: 0.8,
            door: null,
            rows: [2, 1],
            trim: INK,
          }),
          many(7, 5, ({ between }, i) =>
            fill(
              `M${60 + i * 76} 760C${between(20, 100) + i * 76} 620 ${between(60, 190) + i * 76} 540 ${between(0, 140) + i * 76} 380`,
              'none',
              { stroke: '#8A5A5A', strokeWidth: 34, opacity: 0.35 },
            ),
          ),
          ground(850, ['#5E3A34', '#2A1618']),
          fill(
            'M1000 900C760 930 600 1010 420 1060C260 1110 100 1200 -20 1220V1460C160 1420 300 1330 500 1270C720 1210 860 1190 1000 1180Z',
            '#3E4A6A',
          ),
          fill('M240 1490C300 1130 560 940 860 900L980 990C700 1040 460 1200 420 1560Z', RED),
          times(9, i => {
            // Divided by 8 for nine posts, so the first has t = 0 and the last exactly t = 1.
            const t = i / 8;
            // 1.57 is about a quarter turn, so the deck climbs steeply and then levels out: y is
            // 1470 at the start, about 1067 halfway and 900 at the far end.
            const [x, y] = [250 + 620 * t, 1470 - 570 * Math.sin(t * 1.57)];
            // Posts shorten from 140 to 90 with distance. Top and height change by the same t *
            // 50, so the foot stays at y + 10, sunk a little into the red deck. The handrail is
            // drawn afterwards, over them.
            return rect(x - 8, y - 130 + t * 50, 16, 140 - t * 50, INK);
          }),
          line('M250 1350C310 1010 570 820 880 810', INK, 17),
          thing('torch', 930, 900, 230),
          thing('torch', 150, 1560, 330),
          blades(1790, 300, '#1C0E12', { count: 50, from: 420 }),
        ],
        {
          lift: 260,
          dark: [gloom('foot', 400, 0.5), gloom('top', 240, 0.35)],
          light: [shine(930, 700, 300, '#FFB05A', 0.75), shine(150, 1290, 330, '#FFB05A', 0.8)],
        },
      ),
  },
};
