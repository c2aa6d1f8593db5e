/*
 * Paints the backgrounds of a visual novel, one function for each place, onto a canvas that the
 * caller supplies. Two of the places come from one builder, hall, which takes a set of colours and
 * returns the painting function; the others are written out directly. All of them work from back
 * to front, and lights that must stay bright come after whatever darkens or covers. Heights are
 * multiplied by h, so that a scene keeps its layout when the picture gets taller or flatter.
 */
import { type Canvas, fbm, light, smoothstep } from './light';
import { air, dot, fog, orb, ridge, silhouette, sky, stars, water } from './scenery';
import { shape } from './shapes';

/** Where the scenes of a visual novel play. `h` is the height of the picture in widths. */
type Place = (canvas: Canvas, h: number) => void;

const path = (d: string) => `<path d="${d}"/>`;

/** A window with a pointed arch; its foot at `y`, in thousandths of the width. */
const arch = (x: number, y: number, wide: number, tall: number) =>
  `M${x - wide / 2} ${y}V${y - tall * 0.62}C${x - wide / 2} ${y - tall * 0.84} ${x - wide * 0.2} ${y - tall * 0.94} ${x} ${y - tall}C${x + wide * 0.2} ${y - tall * 0.94} ${x + wide / 2} ${y - tall * 0.84} ${x + wide / 2} ${y - tall * 0.62}V${y}Z`;

const candle = (canvas: Canvas, x: number, y: number, colour: string, size = 1) => {
  const tone = light(colour);
  dot(canvas, x, y, 0.05 * size, tone, 0.22);
  dot(canvas, x, y, 0.007 * size, tone, 3);
};

interface HallLight {
  /** From the roof to the floor. */
  walls: string[];
  glass: string;
  /**
   * Without it the bands in the windows stay at zero and only the glass colour is left.
   */
  aurora?: string;
  stone: string;
  rim: string;
  flame: string;
  floor: string;
}

/** The hall of ice: pillars on either side, three windows at the end, and a floor that shows it all again. */
const hall =
  ({ walls, glass, aurora, stone, rim, flame, floor }: HallLight): Place =>
  (c, h) => {
    const ground = h * 0.7;
    sky(c, walls, ground);
    const panes = [
      [500, 190, 760],
      [285, 130, 600],
      [715, 130, 600],
    ] as const;
    // The windows end 60 above the floor line. The bars further down repeat this figure and must
    // change with it.
    const glazing = c.shape(panes.map(([x, wide, tall]) => path(arch(x, ground * 1000 - 60, wide, tall))).join(''));
    c.paint(glazing, (x, y) => {
      // Zero at the floor line and one at the top of the picture. The glass is brightest low down,
      // the aurora high up, so the two hardly compete.
      const up = 1 - y / ground;
      const band = aurora ? Math.sin((x + fbm(x * 2, y * 1.4, 3, 3) * 0.9) * 9) * 0.5 + 0.5 : 0;
      const [base, glow] = [light(glass), light(aurora ?? glass)];
      return [0, 1, 2].map(i => base[i]! * (0.35 + 0.9 * (1 - up)) + glow[i]! * band ** 2 * up * 1.1) as [
        number,
        number,
        number,
      ];
    });
    c.shine(c.blur(glazing, 0.05), light(glass), 0.5);
    const bars = panes
      .map(([x, wide, tall]) => {
        const foot = ground * 1000 - 60;
        // The cross bars sit at a quarter and half of the window's height. The arch starts to
        // narrow at 0.62, so bars of full width would stick out if they were placed any higher
        // than that.
        const across = [0.25, 0.5].map(part => path(`M${x - wide / 2} ${foot - tall * part}h${wide}v5h${-wide}Z`));
        return path(`M${x - 3} ${foot}v${-tall}h6v${tall}Z`) + across.join('');
      })
      .join('');
    silhouette(c, bars, stone, { rim, strength: 0.5, width: 0.004 });
    // Pillars, the near ones wider and darker.
    for (const [i, [x, wide]] of (
      [
        [175, 42],
        [92, 66],
        [-10, 110],
      ] as const
    ).entries()) {
      const foot = (ground + 0.03 + i * 0.09) * 1000;
      const one = (middle: number) =>
        path(
          `M${middle - wide / 2} ${foot}V140C${middle - wide / 2} 40 ${middle - wide * 1.6} 0 ${middle - wide * 2.2} -20H${middle + wide * 2.2}C${middle + wide * 1.6} 0 ${middle + wide / 2} 40 ${middle + wide / 2} 140V${foot}Z`,
        ) + path(`M${middle - wide * 0.8} ${foot + 14}v-34h${wide * 1.6}v34Z`);
      silhouette(c, one(x), stone, { rim, from: [1, -0.1], strength: 0.9 - i * 0.15 });
      // The same pillar mirrored about the middle, with its rim turned round too, so that both
      // sides are lit from the windows.
      silhouette(c, one(1000 - x), stone, { rim, from: [-1, -0.1], strength: 0.9 - i * 0.15 });
    }
    // The floor follows the windows and pillars because it can only mirror what is already
    // painted.
    water(c, ground, floor, { ripple: 0.25, mirror: 0.62 });
    fog(c, ground - 0.06, 0.22, walls.at(-1)!, { strength: 0.35 });
    // A crown of candles hangs from the roof.
    silhouette(c, '<ellipse cx="500" cy="250" rx="210" ry="34" fill="none" stroke="#000" stroke-width="9"/>', stone, {
      rim,
      strength: 1,
    });
    // The rod ends at 215, where the ring's upper edge lies at 250 - 34 = 216.
    silhouette(c, path('M497 -10h6v225h-6Z'), stone);
    for (let i = 0; i < 14; i++) {
      const turn = (i / 14) * Math.PI * 2;
      // A larger sine means lower in the picture and so nearer to the viewer: candles grow from
      // 0.5 at the back of the ring to 1.1 at the front. Their circle has the ring's own radii but
      // sits 22 thousandths higher, so that the flames stand on it.
      const near = 0.8 + Math.sin(turn) * 0.3;
      candle(c, 0.5 + Math.cos(turn) * 0.21, 0.228 + Math.sin(turn) * 0.034, flame, near);
    }
  };

export const places = {
  hall: hall({
    walls: ['#070D26', '#122456', '#2C5596', '#7FB2E2'],
    glass: '#9CCBF4',
    aurora: '#5AF0C8',
    stone: '#132450',
    rim: '#D8ECFF',
    flame: '#A8D4FF',
    floor: '#16346E',
  }),
  /** The same hall, eleven weeks early. */
  thaw: hall({
    walls: ['#3A2A5A', '#7A5288', '#D88A92', '#FFD8A8'],
    glass: '#FFE2A8',
    stone: '#4A3466',
    rim: '#FFE8C0',
    flame: '#FFC070',
    floor: '#8A5A78',
  }),
  /** Where he keeps what they left in their hurry. */
  shoes(c, h) {
    const [x, y] = [0.5, h * 0.42];
    c.paint(null, (u, v) => {
      const near = Math.max(0, 1 - Math.hypot(u - x, (v - y) * 0.8) / 0.95);
      const grain = fbm(u * 5, v * 5, 7, 3) * 0.5 + 0.6;
      const [dark, warm] = [light('#120E26'), light('#C87A42')];
      return [0, 1, 2].map(i => dark[i]! + warm[i]! * near ** 1.8 * grain * 0.75) as [number, number, number];
    });
    const shelves: string[] = [];
    // One list for each of the four tones below. A shoe's list follows from its row and column, so
    // neighbours on a shelf differ in colour, and 72 pairs need only four silhouettes.
    const pairs: string[][] = [[], [], [], []];
    for (let row = 0; row < 8; row++) {
      const foot = h * (120 + row * 112);
      shelves.push(path(`M-10 ${foot}H1010v12H-10Z`));
      for (let i = 0; i < 9; i++) {
        // The stagger goes 0, 37, 34, 31 and so on down the rows, which keeps the pairs from
        // lining up in columns.
        const left = 20 + i * 112 + ((row * 37) % 40);
        const size = 0.85 + ((row * 5 + i * 3) % 4) * 0.09;
        const shoe = 'M0 0H58C62 -10 50 -18 36 -21C28 -23 24 -32 22 -44H2C0 -28 -3 -14 0 0Z';
        pairs[(row * 3 + i) % 4]!.push(
          `<g transform="translate(${left} ${foot}) scale(${size})">${path(shoe)}<g transform="translate(28 0)">${path(shoe)}</g></g>`,
        );
      }
    }
    const tones = ['#5A2E22', '#3A3358', '#6E4A2A', '#44283A'];
    const look = { rim: '#FFC98A', from: [0.1, -1] as [number, number], strength: 0.7, width: 0.005 };
    for (const [i, shoes] of pairs.entries()) silhouette(c, shoes.join(''), tones[i]!, look);
    silhouette(c, shelves.join(''), '#1E1220', look);
    // The light is too small for so many.
    c.paint(
      c.mask((u, v) => smoothstep(0.25, 1, Math.hypot(u - x, (v - y) * 0.75))),
      light('#0A0818'),
      0.82,
    );
    // Lit after the darkening, which would otherwise dull the outer flames.
    for (const [cx, cy, size] of [
      [0.16, h * 0.345, 1.1],
      [0.83, h * 0.47, 1.4],
      [0.5, h * 0.22, 0.9],
    ] as const)
      candle(c, cx, cy, '#FFB860', size);
  },
  /** The palace from the mountain, and the way home. */
  mountain(c, h) {
    sky(c, ['#0A1230', '#23397A', '#B07AA8', '#FFC8A0'], h * 0.66);
    stars(c, { to: h * 0.3, count: 160 });
    orb(c, 0.72, h * 0.5, 0.075, '#FFE8C0', { glow: 1 });
    ridge(c, h * 0.6, '#6A7AB8', { height: 0.34, seed: 5, scale: 1.6, lit: '#FFE2D0', mist: '#F0C4C0' });
    silhouette(c, shape('castle', 0.3, h * 0.715, 0.42), '#3A3A72', { rim: '#FFE2C0', from: [1, -0.4] });
    // This nearer ridge is drawn after the castle and stands a little lower, so it can hide the
    // castle's foot.
    ridge(c, h * 0.735, '#C8C0E0', { height: 0.13, seed: 14, sharp: 0.2, lit: '#FFF0E2' });
    ridge(c, h * 0.9, '#9A9CCC', { height: 0.08, seed: 21, sharp: 0, lit: '#FFFFFF' });
    air(c, 'snow', '#FFFFFF', { count: 150 });
  },
} satisfies Record<string, Place>;

/**
 * Follows the table by itself: satisfies checks the entries but keeps their exact keys, which a
 * plain Record type would lose.
 */
export type PlaceName = keyof typeof places;
