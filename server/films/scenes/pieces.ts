/*
 * Draws the scenery as SVG text, has sharp turn it into raw pixels, and lays copies of it out
 * along a stage. Small functions return the markup of one tile each, at 100 drawing units to one
 * stage unit. `shaped` turns that markup into a `Shape` with an anchor, and `piecesFor` picks the
 * tile, its anchor and the places of its copies. Tiles are mostly set a little closer than they
 * are wide, so no seam shows. A lower `z` lies further back.
 */
import sharp from 'sharp';
import type { Shape } from '../../drawing/puppets';
import { frontOf, HIGH, WIDE } from './fronts';
import type { Piece } from './plate';
import type { Ground } from './script';
import { EDGE, GAP } from './world';

/** What a stage is built of, where people stand on something that has an end: bridges, cliffs, houses and banks. */

const INK = '#1A1020';
/** Pixels that a grown person is tall. */
const UNIT = 120;

/**
 * `wide`, `high` and the anchor are in stage units, and `inner` is in hundredths of them. The
 * stone bridge, 2.2 by 2.2 with its anchor at [1.1, 0.1], becomes 264 by 264 pixels with the
 * anchor at 132 and 12. Whatever is drawn beyond the view box is cut off, so tiles run a few units
 * over their sides to lose the outline there.
 */
export async function shaped(
  wide: number,
  high: number,
  inner: string,
  [x, y]: readonly [number, number],
  isNight: boolean,
  unit = UNIT,
  /** What shines by night as it does by day. */
  lights = '',
): Promise<Shape> {
  // The size in pixels has to be whole, because the raw data is read by it; the anchor may stay a
  // fraction.
  const [width, height] = [Math.round(wide * unit), Math.round(high * unit)];
  const drawn = (what: string) =>
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${wide * 100} ${high * 100}"><g stroke="${INK}" stroke-width="2.4" stroke-linejoin="round">${what}</g></svg>`,
    );
  // By day the lights are simply drawn on top of the rest. By night they are left out here, so
  // that they are not dimmed with it.
  const drawing = sharp(drawn(inner + (isNight ? '' : lights))).ensureAlpha();
  // Dimming is finished in a buffer of its own before the lights are laid over it, which keeps
  // them at full brightness.
  const dark = isNight ? await drawing.modulate({ brightness: 0.52, saturation: 0.75 }).png().toBuffer() : undefined;
  // Raw pixels carry no header, so the width and height returned with them are needed to read
  // them.
  const data = await (dark ? sharp(dark).composite([{ input: drawn(lights) }]) : drawing).raw().toBuffer();
  return { data, width, height, x: x * unit, y: y * unit, unit };
}

/**
 * The dashes run from 30 to 140 and from 190 to 280. With the next tile 298 further on, the gap
 * across the seam is 48, nearly the 50 between the two.
 */
const road = () =>
  '<path d="M-4 0H304V14H-4Z" fill="#B4B8C4" stroke="none"/><path d="M-4 12H304V220H-4Z" fill="#5A6070" stroke="none"/><path d="M-4 12H304" stroke="#3A4050"/><path d="M30 62h110M190 62h90" stroke="#E8E4D0" stroke-width="6"/>';
const [ARCH, DEEP] = [2.2, 2.2];
/**
 * The arch is half an ellipse: its radius of 86 is half the way from 196 to 24. The half pillars
 * left at both sides make whole ones with the neighbouring tiles.
 */
const bridge = () =>
  `<path d="M-5 8H225V225H196V110A86 74 0 0 0 24 110V225H-5Z" fill="#A39A9E"/><path d="M-5 2H225V20H-5Z" fill="#C8BEB8"/>${[0, 1, 2, 3, 4, 5].map(i => `<path d="M${i * 38 + 8} ${30 + (i % 2) * 10}h18" stroke="#7C7480"/>`).join('')}`;

const ropes = () =>
  `<path d="M-4 10Q110 58 224 10" stroke="#8A6A3C" stroke-width="5" fill="none"/>${[0, 1, 2, 3, 4, 5, 6].map(i => `<path d="M${14 + i * 32} ${22 + 21 * Math.sin((Math.PI * (14 + i * 32)) / 220)}V80" stroke="#8A6A3C" stroke-width="2.4"/>`).join('')}${[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map(i => `<path d="M${i * 22 + 2} 78h18v8h-18Z" fill="${i % 3 ? '#A87444' : '#946238'}"/>`).join('')}<path d="M-4 88H224" stroke="#8A6A3C" stroke-width="4" fill="none"/>`;

/**
 * Only the right side is a ragged brink, near 700, which is why it is anchored at 7; the left side
 * runs out of the picture to join the next copy.
 */
const cliff = (isSnowy = false) =>
  `<path d="M-10 4H700C706 40 690 80 704 130S688 200 700 262H-10Z" fill="#8E7F78"/><path d="M-10 4H703V18C660 26 620 14 580 24C520 32 470 16 400 24C300 32 160 16 -10 24Z" fill="${isSnowy ? '#EAF2FA' : '#7CB85E'}"/><path d="M540 60l40 22M620 110l46 -12M560 170l50 16M430 110l36 20M300 70l30 12M640 200l30 14" stroke="#5E524E" fill="none"/>`;
/** Where a road ends above the water. */
const pier = () =>
  '<path d="M-10 4H704V262H-10Z" fill="#767C8C"/><path d="M-10 2H704V20H-10Z" fill="#474C5A"/><path d="M20 11h70M140 11h70M260 11h70M380 11h70M500 11h70M620 11h50" stroke="#F2DE8A" stroke-width="4"/><path d="M640 22V262M480 30V262M320 30V262M160 30V262" stroke="#5C6272"/>';
const stream = () =>
  '<path d="M0 4C40 -2 80 10 130 4S230 -2 300 6V220H0Z" fill="#3E86C4" stroke="none"/><path d="M60 30h60M150 50h70M90 80h50M170 100h60" stroke="#BFE2FA" fill="none"/>';
/**
 * Windows are counted from the right in rows of eight: number 9 is second in the second row, at x
 * 538 and y 120.
 */
const house = () =>
  `<path d="M-10 10H692V262H-10Z" fill="#8C93A8"/>${Array.from({ length: 24 }, (_, i) => `<rect x="${620 - (i % 8) * 82}" y="${46 + Math.floor(i / 8) * 74}" width="44" height="40" fill="#FFE2A0"/>`).join('')}<path d="M-10 2H704V18H-10Z" fill="#C3C8D6"/>`;
/** Water that begins at their feet, with a shore on the other side of it. */
const bank = (isSandy = false) => {
  const edge = 'C70 12 60 26 66 38C72 54 30 62 22 84C14 104 6 122 0 150';
  const waves = Array.from({ length: 54 }, (_, i) => {
    // 37 and 54 share no divisor, so each of the 54 waves gets a different nearness from 0 up to
    // 53/54, in scattered order but the same in every run.
    const near = ((i * 37) % 54) / 54;
    // Squaring the nearness crowds the waves towards the far shore. For wave 1 it is 37/54, about
    // 0.69, which gives x 335 and y 74; its half width is then about 25.
    const [x, y] = [110 + ((i * 211) % 1060) + 20 * near, 16 + 124 * near * near];
    const half = 7 + 26 * near;
    return `<path d="M${x - half} ${y}q${half} ${-1 - 3 * near} ${2 * half} 0" stroke="${i % 3 ? '#A8DCEC' : '#E4F6FA'}" stroke-width="${0.7 + 2 * near}" opacity="${0.35 + 0.4 * near}" fill="none"/>`;
  }).join('');
  const stones = [
    [74, 40, 6],
    [50, 62, 8],
    [24, 92, 11],
    [12, 126, 13],
  ].map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r! * 0.55}" fill="#A8A29C" stroke-width="1.4"/>`);
  const reeds = (isSandy ? [] : [86, 96, 104, 330, 342, 640, 652, 664, 900]).map(
    (x, i) =>
      `<path d="M${x} 12q${i % 2 ? 4 : -3} -14 ${i % 2 ? 7 : -5} -${20 + (i % 3) * 5}" stroke="#4E7A3C" stroke-width="2.4" fill="none"/>`,
  );
  // The earth is painted first and the water a little inside it, so a brown rim stays visible
  // along the shore. The gradient's id only has to be unique within this one picture.
  return `<defs><linearGradient id="w" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#A4D4DC"/><stop offset="0.3" stop-color="#5CA6C4"/><stop offset="1" stop-color="#2C74A0"/></linearGradient></defs><g stroke="none"><path d="M1210 8C900 2 700 14 480 8S180 4 92 6${edge}V160H1210Z" fill="#8C7650"/><path d="M1210 12C900 6 700 18 480 12S190 8 100 11C80 16 70 28 76 42C82 58 42 66 34 88C26 108 18 124 12 160H1210Z" fill="url(#w)"/></g>${waves}${reeds.join('')}${stones.join('')}`;
};
const roofs = (i: number) => {
  const colour = ['#B0483A', '#8A5A3C', '#A8643A', '#7A3E4A'][i % 4];
  const wall = ['#E8D8B8', '#D8C4A4', '#E4CCB4', '#CFC4B8'][i % 4];
  return `<path d="M14 70H146V160H14Z" fill="${wall}"/><path d="M2 74L40 22H120L158 74Z" fill="${colour}"/><path d="M104 30V6h16v30Z" fill="#8A5A4A"/><path d="M34 92h26v26H34ZM98 92h26v26H98Z" fill="#FFD880"/>`;
};
const moon = () =>
  '<circle cx="50" cy="50" r="46" fill="#F8F0D0" stroke="none"/><circle cx="36" cy="38" r="9" fill="#E4D8B0" stroke="none"/><circle cx="62" cy="58" r="12" fill="#E4D8B0" stroke="none"/><circle cx="58" cy="28" r="5" fill="#E4D8B0" stroke="none"/>';

const deck = () => {
  // Posts are 50 apart, and 48 across the seam, as the tiles are set 198 apart.
  const posts = [12, 62, 112, 162].map(x => `<path d="M${x} 22h12V66H${x}Z" fill="#8A5632"/>`).join('');
  // The gaps between the planks grow from 8 to 30 towards the viewer, which makes the floor look
  // level.
  const planks = [66, 74, 86, 102, 124, 154].map(y => `<path d="M-4 ${y}H204" stroke="#6E4226" fill="none"/>`).join('');
  return `<path d="M-4 62H204V240H-4Z" fill="#B87A42"/>${planks}<path d="M30 74v12M140 86v16M60 102v22M170 124v30M20 154v40" stroke="#6E4226"/>${posts}<path d="M-4 44H204V50H-4Z" fill="#8A5632"/><path d="M-4 14H204V26H-4Z" fill="#A86C3C"/>`;
};
const mast = () =>
  '<path d="M64 -4H84V330H64Z" fill="#7E4E2C"/><path d="M-4 30H152V44H-4Z" fill="#8A5632"/><path d="M4 44C20 110 20 150 8 196C50 212 100 212 140 196C128 150 128 110 144 44Z" fill="#EFE4CC"/><path d="M28 60C36 110 36 150 30 186M120 60C112 110 112 150 118 186" stroke="#C8B896" fill="none"/>';
/**
 * Balusters stand 33 apart. The next tile begins 198 further on, so its first one is at 204, again
 * 33 after the one at 171.
 */
const balcony = () =>
  `<path d="M-4 64H204V240H-4Z" fill="#A9A2B0"/><path d="M-4 64H204V72H-4Z" fill="#8C8496"/>${[98, 138].map(y => `<path d="M-4 ${y}H204" stroke="#8C8496"/>`).join('')}${[6, 39, 72, 105, 138, 171].map(x => `<path d="M${x + 4} 26h14c-2 8 4 12 4 20s-6 10-6 18h-10c0-8-6-10-6-18s6-12 4-20Z" fill="#D8D2DC"/>`).join('')}<path d="M-4 14H204V28H-4Z" fill="#E6E0E8"/>`;
/**
 * Level at 160 up to x 180, then up to 13 at x 540. Paving wins over snow, snow over sand, and
 * sand over grass.
 */
const slope = (isSnowy: boolean, isSandy: boolean, isPaved = false) =>
  `<path d="M-10 160H180C240 158 260 140 300 119L440 46C480 24 500 13 540 13H910V280H-10Z" fill="${isPaved ? '#8A8C98' : isSnowy ? '#E8F0FA' : isSandy ? '#E2BE7E' : '#7CB85E'}"/><path d="M300 150l60 -30M420 100l50 -26M240 200h70M420 180h90M600 90h80M680 170h90" stroke="${isPaved ? '#74768A' : isSnowy ? '#B8CCE4' : isSandy ? '#C49A58' : '#5E9A48'}" fill="none"/>`;
/** Level as far as somebody stands there, and then down to both sides. */
const hill = (level: number, isSnowy: boolean, isDusk: boolean) => {
  // Snow wins over dusk.
  const [grass, blade] = isSnowy ? ['#E8F0FA', '#B8CCE4'] : isDusk ? ['#667A58', '#4E6244'] : ['#7CB85E', '#5E9A48'];
  const tufts = Array.from({ length: 46 }, (_, i) => {
    // Tufts are scattered over the level part only. `level` must be at least 1, since the
    // remainder is taken by twice its value.
    const [x, y] = [800 - level + ((i * 173) % (2 * level)), 34 + ((i * 67) % 190)];
    return `<path d="M${x} ${y}l4 -10l4 10" stroke="${blade}" fill="none"/>`;
  });
  // The middle is at 800, where the picture is anchored. A level of 200 keeps the top nearly flat
  // from 600 to 1000.
  return `<path d="M-10 270C${500 - level} 250 ${640 - level} 20 ${800 - level} 9Q800 -3 ${800 + level} 9C${960 + level} 20 ${1100 + level} 250 1610 270Z" fill="${grass}"/>${tufts.join('')}`;
};
const stairs = () => {
  const [steps, wide, high] = [10, 30, 14.5];
  // Each step goes up first and then along: the first is V143.5H40. Ten of them end at x 310 and y
  // 13, where the landing begins, so changing a size here means moving the landing too.
  const outline = Array.from({ length: steps }, (_, i) => `V${158 - (i + 1) * high}H${10 + (i + 1) * wide}`).join('');
  const edges = Array.from(
    { length: steps },
    (_, i) => `<path d="M${10 + i * wide} ${158 - (i + 1) * high}h${wide}" stroke="#F0E6DA" stroke-width="5"/>`,
  ).join('');
  return `<path d="M10 158${outline}H620V260H10Z" fill="#A8988E"/>${edges}<path d="M310 13H620" stroke="#F0E6DA" stroke-width="5"/>`;
};

/**
 * The first case that fits wins, so the order matters: a hill, rails or a road decide before
 * `ground` is looked at, and a towpath counts only after bridges, cliffs, roofs, gaps, decks,
 * balconies and gorges. Pictures are drawn once and shared by their copies, so a shape must not be
 * changed in place.
 */
export async function piecesFor(
  ground: Ground,
  {
    isNight,
    hasEdge,
    isRoad,
    hasRails,
    isPaved,
    isSnowy,
    isHanging,
    isAlley,
    isSandy,
    isDusk,
    stride,
    hill: top,
    hasTowpath,
    hasPlatform,
    houses = 1,
  }: {
    isNight: boolean;
    /**
     * Read for cliffs and roofs only: the row stops at the brink instead of going on.
     */
    hasEdge: boolean;
    isRoad?: boolean;
    /** A train comes by. */
    hasRails?: boolean;
    /** What ends there is a road. */
    isPaved?: boolean;
    isSnowy?: boolean;
    /**
     * A bridge of ropes and planks instead of stone arches.
     */
    isHanging?: boolean;
    isAlley?: boolean;
    /**
     * Colours a slope as sand, and leaves the reeds out on a bank.
     */
    isSandy?: boolean;
    isDusk?: boolean;
    /** People wait before the train. */
    hasPlatform?: boolean;
    /** Somebody walks beside a boat. */
    hasTowpath?: boolean;
    /**
     * How far a loop goes before it repeats; only the houses along a road heed it. It has to be at
     * least about half a house front, or no front is left to choose from.
     */
    stride?: number;
    /** So large are houses for whoever passes them: a giant looks over their roofs. */
    houses?: number;
    /** From where to where they stand on one. */
    hill?: { from: number; to: number };
  },
): Promise<Piece[]> {
  if (top) {
    // Half the length of the flat top in drawing units: from -2 to 2 gives 200, so the top is 4
    // units long.
    const level = Math.round(50 * (top.to - top.from));
    return [
      {
        shape: await shaped(16, 2.7, hill(level, isSnowy ?? false, isDusk ?? false), [8, 0.07], isNight),
        x: (top.from + top.to) / 2,
        y: 0,
        z: -0.9,
      },
    ];
  }
  if (hasRails) {
    const shape = await shaped(2, 0.3, rails(), [1, 0.12], isNight);
    // Tracks reach from -27.72 to 49.5, and `every` gives the distance at which the tile repeats.
    const tracks = Array.from({ length: 40 }, (_, i) => ({ shape, x: (i - 14) * 1.98, y: 0, z: -4, every: 1.98 }));
    if (!hasPlatform) return tracks;
    // Anchored at 0.17, just below the yellow stripe that ends at 16, so the feet are behind the
    // line. The platform lies well in front of the tracks.
    const slab = await shaped(4, 1.6, quay(), [2, 0.17], isNight);
    const slabs = Array.from({ length: 20 }, (_, i) => ({
      shape: slab,
      x: (i - 8) * 3.98,
      y: 0,
      z: -0.9,
      every: 3.98,
    }));
    return [...tracks, ...slabs];
  }
  if (isRoad) {
    // Keeps the pixels and lowers how many of them make a unit: with `houses` at 2 each front
    // counts as twice as wide and high.
    const sized = (shape: Shape) => ({ ...shape, unit: shape.unit / houses });
    const shape = await shaped(3, 2, road(), [1.5, 0.34], isNight);
    const fronts = await Promise.all(
      [0, 1, 2, 3, 4].map(async i =>
        sized(await shaped(WIDE, HIGH, frontOf(i, isAlley ?? false), [WIDE / 2, HIGH], isNight)),
      ),
    );
    // Fronts spread with their size. With a stride of 20.86 and ordinary houses, 7 fit in, and the
    // eighth shows the first front again.
    const every = 2.98 * houses;
    // In a loop the last house is the first one.
    const round = stride ? Math.round(stride / every) : 26;
    // The row starts at the same place whatever the size: -8 times 2.98 and -4 times 5.96 are both
    // -23.84.
    const along = (one: number, far: number) => ({ x: (one - 8 / houses) * far, every: far });
    return [
      ...Array.from({ length: 26 }, (_, i) => ({ shape, x: (i - 8) * 2.98, every: 2.98, y: 0, z: -5 })),
      ...Array.from({ length: Math.ceil(26 / houses) }, (_, i) => ({
        shape: fronts[((i % round) * 2) % 5]!,
        ...along(i, every),
        y: 0.32,
        z: -4.9,
      })),
    ];
  }
  if (ground === 'bridge') {
    // The anchor is at the height where feet go: the top of the planks at 78 for ropes, the middle
    // of the stone deck at 10 for arches.
    const shape = isHanging
      ? await shaped(ARCH, 1, ropes(), [ARCH / 2, 0.78], isNight)
      : await shaped(ARCH, DEEP, bridge(), [ARCH / 2, 0.1], isNight);
    return Array.from({ length: 26 }, (_, i) => ({
      shape,
      x: (i - 8) * (ARCH - 0.02),
      y: 0,
      z: -0.6,
      every: ARCH - 0.02,
    }));
  }
  if (ground === 'cliff' || ground === 'roof') {
    // Anchored at its brink, so that the brink of the first copy falls on `EDGE`. With an edge the
    // second copy goes to the left and nothing follows on the right; without one, eight copies run
    // on past it.
    const shape = await shaped(7.1, 2.6, ground === 'roof' ? house() : cliff(isSnowy), [7, 0.1], isNight);
    // It only ends where somebody falls.
    return Array.from({ length: hasEdge ? 2 : 8 }, (_, i) => ({
      shape,
      x: EDGE + (hasEdge ? -i : i - 1) * 6.9,
      y: 0,
      z: -0.6,
    }));
  }
  if (ground === 'gaps') {
    const block = `<path d="M4 12H214V262H4Z" fill="#6E748C"/>${Array.from({ length: 9 }, (_, i) => `<rect x="${24 + (i % 3) * 64}" y="${44 + Math.floor(i / 3) * 70}" width="40" height="42" fill="#FFE2A0"/>`).join('')}<path d="M-2 2H220V18H-2Z" fill="#A8AEC2"/>`;
    const shape = await shaped(2.18, 2.6, block, [1.09, 0.04], isNight);
    // Each block is centred on a multiple of `GAP`. `setOut` moves lifeless things to such
    // multiples, so both have to keep to the same grid.
    return Array.from({ length: 16 }, (_, i) => ({ shape, x: (i - 4) * GAP, y: 0, z: -0.6 }));
  }
  if (ground === 'deck' || ground === 'balcony') {
    const shape = await shaped(2, 2.4, ground === 'deck' ? deck() : balcony(), [1, 0.78], isNight);
    const floor = Array.from({ length: 24 }, (_, i) => ({ shape, x: (i - 10) * 1.98, y: 0, z: -0.6 }));
    // Only a deck has masts, 5.5 apart and slightly in front of its planks.
    if (ground === 'balcony') return floor;
    const pole = await shaped(1.5, 3.3, mast(), [0.75, 3.2], isNight);
    return [...floor, ...[-6.9, -1.4, 4.1, 9.6].map(x => ({ shape: pole, x, y: 0.1, z: -0.55 }))];
  }
  if (ground === 'gorge') {
    const side = isPaved ? pier() : cliff();
    // The right bank is the left one mirrored: 710 less 700 puts its brink at 10, hence the anchor
    // at 0.1. The brinks end up 1.5 apart, and the water, 3 wide and further back, is covered by
    // them at both sides.
    const [left, right, water] = await Promise.all([
      shaped(7.1, 2.6, side, [7, 0.1], isNight),
      shaped(7.1, 2.6, `<g transform="translate(710 0) scale(-1 1)">${side}</g>`, [0.1, 0.1], isNight),
      shaped(3, 2.2, stream(), [1.5, 0], isNight),
    ]);
    const banks = [0, 1, 2].flatMap(i => [
      // The end of each lies behind the one before it.
      { shape: left, x: -0.75 - i * 6.9, y: 0, z: -0.6 - 0.01 * i },
      { shape: right, x: 0.75 + i * 6.9, y: 0, z: -0.6 - 0.01 * i },
    ]);
    return [{ shape: water, x: 0, y: -0.6, z: -0.8 }, ...banks];
  }
  if (hasTowpath) {
    const shape = await shaped(6, 0.95, towpath(), [3, 0.52], isNight);
    return Array.from({ length: 12 }, (_, i) => ({ shape, x: (i - 4) * 5.98, y: 0.4, z: -0.4, every: 5.98 }));
  }
  // Anchored at the foot of the climb, so it rises from about x 0 to 1.45 units at x 3.4. The
  // stairs below climb just as high, by x 3.
  if (ground === 'slope')
    return [
      {
        shape: await shaped(9, 2.7, slope(isSnowy ?? false, isSandy ?? false, isPaved), [2, 1.58], isNight),
        x: 0,
        y: 0,
        z: -0.6,
      },
    ];
  if (ground === 'stairs')
    return [{ shape: await shaped(6.2, 2.6, stairs(), [0.1, 1.58], isNight), x: 0, y: 0, z: -0.6 }];
  if (ground === 'bank')
    return [{ shape: await shaped(12, 1.6, bank(isSandy), [0.4, 0.36], isNight), x: EDGE, y: 0, z: -0.6 }];
  if (ground === 'roofs') {
    const shapes = await Promise.all([0, 1, 2, 3].map(i => shaped(1.6, 1.6, roofs(i), [0.8, 1.6], isNight)));
    // Stepping by 7 in four kinds and by 5 in three heights makes neighbours differ in both; the
    // pattern repeats after twelve houses. They overlap, being 1.6 wide and 1.35 apart.
    return Array.from({ length: 30 }, (_, i) => ({
      shape: shapes[(i * 7) % 4]!,
      x: (i - 8) * 1.35,
      y: -0.75 - 0.18 * ((i * 5) % 3),
      z: -0.6,
    }));
  }
  // Any other ground needs nothing built, which is no error.
  return [];
}

/** A hedge, a path with grass on both sides, and the edge of the water. */
const towpath = () =>
  `<path d="M0 40Q12 6 34 22Q52 -2 82 18Q108 2 132 22Q160 4 188 20Q214 0 240 20Q268 2 296 20Q322 2 350 22Q378 4 404 20Q432 0 458 20Q486 4 512 22Q540 2 566 20Q588 8 600 40V60H0Z" fill="#4E8A4A" stroke="none"/><path d="M0 42H600V84H0Z" fill="#7CB85E" stroke="none"/><path d="M0 52H600V68H0Z" fill="#D8BE94" stroke="none"/><path d="M0 82H600V95H0Z" fill="#8A7860" stroke="none"/><path d="M0 82H600" stroke="#5E4E3E"/>${Array.from({ length: 14 }, (_, i) => `<path d="M${18 + i * 43} 82l4 -11l4 11" stroke="#4E8A4A" fill="none"/>`).join('')}`;

/** The edge of a platform, and what people stand on. */
const quay = () =>
  '<path d="M0 0H400V160H0Z" fill="#A9A4A8" stroke="none"/><path d="M0 0H400V6H0Z" fill="#E9E4DE" stroke="none"/><path d="M0 11H400V16H0Z" fill="#F0C23E" stroke="none"/><path d="M0 34H400M0 74H400M0 128H400M66 16L54 34L30 74L0 128M200 16V160M334 16L346 34L370 74L400 128" stroke="#928D94" stroke-width="1.500" fill="none"/>';

/** Two rails on their sleepers, in a bed of stones. */
const rails = () =>
  `<path d="M0 8L200 8L200 30H0Z" fill="#8C8278"/>${Array.from({ length: 8 }, (_, i) => `<path d="M${6 + i * 25} 8h11l-3 18h-13Z" fill="#5E4634"/>`).join('')}<path d="M0 7H200V10H0ZM0 20H200V24H0Z" fill="#C4CAD4"/>`;

const wagon = () =>
  `<path d="M-2 98H12V106H-2Z" fill="#39414F"/><path d="M8 22H204V110H8Z" fill="#8E2F3A"/><path d="M8 78H204V88H8Z" fill="#E0B45A"/><path d="M2 10Q106 -2 210 10V24H2Z" fill="#39414F"/>${[22, 66, 110, 154].map(x => `<path d="M${x} 36h32v30h-32Z" fill="#FFE9B0"/>`).join('')}${[40, 74, 140, 174].map(x => `<circle cx="${x}" cy="116" r="13" fill="#4A5260"/><circle cx="${x}" cy="116" r="4" fill="#C8CED8"/>`).join('')}`;
/**
 * The anchor at 1.3 is where the wheels end: their centre is at 116 and their radius is 13.
 */
export const wagonShape = (isNight: boolean) => shaped(2.1, 1.32, wagon(), [1.05, 1.3], isNight);
/**
 * Drawn as if by day, because darkening it like the scenery would dim the moon itself.
 */
export const moonShape = () => shaped(1, 1, moon(), [0.5, 0.5], false);
