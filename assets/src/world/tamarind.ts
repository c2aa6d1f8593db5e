/*
 * Paints a cover on which a block of flats wades through a river. `house` draws the building as
 * SVG in its own measure, `wading` sets it into the picture and lays light over it, and `behind`
 * then draws water across its feet and the ground in front. `windowAt` and `isDark` serve both the
 * drawing and the glow, so that light falls just where a window is lit.
 */
import type { Cover } from './covers';
import { type Canvas, light } from './light';
import { place } from './portrait';
import { city, clouds, dot, fog, sheen, sky, water } from './scenery';
import { inHand } from './things';

const ink = 'stroke="#0A0613" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"';
const part = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${ink}/>`;
/**
 * The dark line is 18 wider than the coloured one over it, which leaves an edge of 9 on either
 * side.
 */
const limb = (d: string, width: number, fill: string) =>
  `<path d="${d}" fill="none" stroke="#0A0613" stroke-width="${width + 18}" stroke-linejoin="round" stroke-linecap="round"/><path d="${d}" fill="none" stroke="${fill}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"/>`;
const joint = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#D8402E" ${ink}/><circle cx="${x}" cy="${y}" r="${r * 0.35}" fill="#F2DCC0" ${ink}/>`;

const FLOORS = 9;
const COLUMNS = 4;
/**
 * The upper left corner of a window, 62 by 40. The last column ends at 174 and the last floor at
 * -352, inside walls that reach 228 and -330; more floors or columns need smaller steps.
 */
const windowAt = (floor: number, column: number) => [-176 + column * 96, -880 + floor * 61] as const;
/** Who is still asleep. */
const isDark = (floor: number, column: number) => (floor * 7 + column * 5) % 6 === 1;

/** A block of flats that wades: its feet at 0, 0, and 1000 high. */
function house() {
  // Later parts cover earlier ones, so legs and arms come before the wall, which hides where they
  // begin.
  let drawing = limb('M-110 -330L-215 -215L-150 0', 62, '#5E6E78') + limb('M110 -330L190 -190L120 20', 62, '#74858C');
  drawing += joint(-215, -215, 46) + joint(190, -190, 46);
  drawing += limb('M-215 -700L-330 -600L-400 -720', 34, '#5E6E78') + limb('M215 -700L340 -640L430 -760', 34, '#74858C');
  drawing += joint(-330, -600, 27) + joint(340, -640, 27);
  drawing += part('M-228 -330L-228 -905L228 -905L228 -330L150 -296L-150 -296Z', '#C9825A');
  drawing += part('M-244 -905H244V-928H-244Z', '#8A4A3A');
  for (const x of [-104, 104])
    drawing += `${part(`M${x - 66} -928V-1010H${x + 66}V-928Z`, '#7E929A')}<circle cx="${x}" cy="-968" r="36" fill="#FFF2C0" ${ink}/><circle cx="${x + 9}" cy="-963" r="15" fill="#0A0613"/>`;
  for (let floor = 0; floor < FLOORS; floor++)
    for (let column = 0; column < COLUMNS; column++) {
      const [x, y] = windowAt(floor, column);
      // Floor 1, column 0 gives 7 % 6 = 1 and is dark; floor 0, column 0 gives 0 and is lit.
      drawing += `<path d="M${x} ${y}h62v40h-62Z" fill="${isDark(floor, column) ? '#2A3450' : '#FFD27A'}" stroke="#0A0613" stroke-width="6"/>`;
      if ((floor + column) % 3 === 0) drawing += part(`M${x - 8} ${y + 40}h78v10h-78Z`, '#6A3A34');
    }
  // What nobody had time to take in.
  drawing += '<path d="M-330 -610C-300 -540 -250 -520 -222 -540" fill="none" stroke="#0A0613" stroke-width="5"/>';
  for (const [x, y, colour] of [
    [-318, -585, '#E8E2F5'],
    [-284, -548, '#E0B23A'],
    [-252, -533, '#4AA0A0'],
  ] as const)
    drawing += part(`M${x} ${y}h26l-4 52h-20Z`, colour);
  return drawing;
}

const lit = { key: '#FFD09A', shadow: '#2A5A7A', from: 'left', open: 0.85 } as const;

/** How high the river stands, in heights of the picture. */
const RIVER = 0.5;

function wading(c: Canvas, h: number, u: number) {
  // `foot` lies 0.05 u below the river line, and the water drawn afterwards begins at 0.02 u, so
  // the lowest 0.03 u of the house are covered.
  const [x, foot, tall] = [0.5, h * RIVER + 0.05 * u, 0.62 * u];
  place(
    c,
    `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${tall}) rotate(3)">${house()}</g>`,
    { x, y: foot - tall * 0.55, size: tall * 0.7, edge: tall * 0.4 },
    lit,
  );
  for (let floor = 0; floor < FLOORS; floor++)
    for (let column = 0; column < COLUMNS; column++) {
      // The dots don't pass through the `rotate(3)` of the drawing, so the lean is added by hand:
      // `top * 0.05` stands for the sine of 3 degrees. At -880 that is 44 to the right. Another
      // angle needs another factor.
      const [left, top] = windowAt(floor, column);
      if (!isDark(floor, column))
        dot(
          c,
          x + ((left + 31 - top * 0.05) / 1000) * tall,
          foot + ((top + 20) / 1000) * tall,
          0.03 * u,
          light('#FFB050'),
          0.3,
        );
    }
  // The eyes are drawn at -104 and 104; the same lean moves them by about 50, to -54 and 154.
  for (const eye of [-54, 154]) dot(c, x + (eye / 1000) * tall, foot - 0.965 * tall, 0.05 * u, light('#FFF0B0'), 0.9);
}

export const tamarindCover: Cover = {
  scene: (c, h, u) => {
    sky(c, ['#0A1A2E', '#1A4A5E', '#3A8A8A', '#E0B884'], h * 0.5);
    clouds(c, '#7AC0B8', { seed: 17, to: h * 0.45, cover: 0.5, strength: 0.45, flat: 3 });
    city(c, h * RIVER, '#123040', { height: 0.2 * u, seed: 19, count: 18, windows: '#FFC070', lit: 0.12 });
    fog(c, h * 0.36, h * 0.14, '#6AA8A0', { strength: 0.5 });
    water(c, h * RIVER, '#1A4A50', { ripple: 1.3 });
  },
  behind: (c, h, u) => {
    wading(c, h, u);
    // The river closes over the feet.
    water(c, h * RIVER + 0.02 * u, '#1A4A50', { ripple: 1.3 });
    // The path counts in thousandths, so `h * 640` is the same height as the `h * 0.64` of the
    // sheen; the two have to move together.
    c.paint(
      c.shape(`<path d="M-20 ${h * 640}H1020V3000H-20Z"/><path d="M60 ${h * 640}v-46h90v46Z"/>`),
      light('#0C1C26'),
    );
    sheen(c, h * 0.64, 0.7);
  },
  figures: [
    { face: 'tamarind-house/tuli', x: 0.5, foot: 0.645, tall: 0.28, pose: 'up', build: 'child', turn: 'behind' },
    { face: 'tamarind-house/rafiq', x: 0.82, foot: 0.65, tall: 0.31, pose: 'stand', build: 'strong', flip: true },
    {
      face: 'tamarind-house/shirin',
      x: 0.2,
      foot: 0.65,
      tall: 0.31,
      pose: 'reach',
      build: 'old',
      held: inHand('lantern', 190, [0, -290]),
    },
  ],
  lit,
  air: ['rain', '#D8F0F0', { count: 170, strength: 0.5 }],
};
