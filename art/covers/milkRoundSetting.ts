/*
 * Paints a giant milk bottle on a table, with a street of houses showing inside the glass. The
 * background and table come first, then the bottle from its glow to its highlights. The bottle's
 * parts share one coordinate system, with the foot at 0 and the mouth at -1000, which is scaled to
 * its height on the canvas.
 */
import { clamp, fractalNoise, type LightCanvas, mixLinearColours, smoothstep, toLinearColour } from '../lib/light';
import { paintLitDrawing } from '../lib/lighting';
import { drawDot } from '../places/scenery';
import type { StorySetting } from './storySetting';

const ink = 'stroke="#0A0613" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"';
const lit = { key: '#FFF2D0', shadow: '#34406E', from: 'above', open: 0.8 } as const;

const OUTLINE =
  'M-92 -1000H92V-952C92 -936 82 -930 82 -912V-800C84 -700 214 -640 214 -520V-52C214 -16 196 0 160 0H-160C-196 0 -214 -16 -214 -52V-520C-214 -640 -84 -700 -82 -800V-912C-82 -930 -92 -936 -92 -952Z';
/**
 * Share of the bottle's height, counted from the foot.
 */
const FILL_LEVEL = 0.62;

/**
 * Seven houses, each 56 wide, run from -196 to 196, so the row is centred on 0. Each gives two
 * window positions, 52 and 108 above its eaves line's negative counterpart only through `top`,
 * which varies with its size.
 */
function row() {
  const sizes = [1, 0.86, 1.1, 0.92, 1.04, 0.88, 1.08];
  const windows: [number, number][] = [];
  let houses = '';
  sizes.forEach((size, i) => {
    const [x, top] = [-196 + i * 56, -150 * size];
    houses += `<path d="M${x} 0V${top}L${x + 28} ${top - 42}L${x + 56} ${top}V0Z"/><path d="M${x + 38} ${top}v-58h11v58Z"/>`;
    windows.push([x + 28, top + 26], [x + 28, top + 82]);
  });
  return { houses: `${houses}<path d="M-230 -2H230V90H-230Z"/>`, windows };
}

function bottle(c: LightCanvas, h: number, u: number) {
  const [x, foot, tall] = [0.5, h * 0.6, 0.86 * u];
  // A drawing's 1000 units become `tall` on the canvas, with the origin at the bottle's foot.
  const at = (drawing: string) => `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${tall})">${drawing}</g>`;
  const glass = c.shape(at(`<path d="${OUTLINE}"/>`));
  const level = foot - tall * FILL_LEVEL;
  c.shine(
    c.mask((v, w) => Math.exp(-((Math.hypot((v - x) * 1.5, w - foot + tall * 0.4) / (0.5 * u)) ** 2) * 1.5)),
    toLinearColour('#FFAA98'),
    0.28,
  );
  // `side` is 0 on the axis and 1 at the wall of the body, so its high powers tint only the edges.
  // `milk` turns from 0 to 1 just below the slightly wavy level and selects between the empty
  // glass and the cream.
  c.paint(glass, (v, w) => {
    const side = Math.abs(v - x) / (0.214 * tall);
    const milk = smoothstep(0, 0.004, w - level - 0.006 * Math.sin(v * 30) * u);
    const air = mixLinearColours(toLinearColour('#5A2238'), toLinearColour('#E8A89A'), side ** 5 * 0.6);
    const cream = mixLinearColours(
      toLinearColour('#FFF6E0'),
      toLinearColour('#C89A8A'),
      clamp(side ** 3 * 0.75 + 0.12 * fractalNoise(v * 6, w * 6, 3, 3)),
    );
    return mixLinearColours(air, cream, milk);
  });
  const { houses, windows } = row();
  const street = c.shape(at(`<g transform="translate(0 -64) scale(0.96)">${houses}</g>`));
  // Multiplying by the glass mask cuts the street to the bottle: its ground strip reaches about
  // 221 after scaling, but the body only 214.
  c.paint(
    street.map((value, i) => value * glass[i]!),
    toLinearColour('#3A1226'),
  );
  for (const [wx, wy] of windows) {
    // Repeats by hand the street's transform for the glow. The first house's lower window at
    // (-168, -124) lands at about (-161, -183), that is 0.161 `tall` left of the axis and 0.183
    // above the foot.
    const place = [x + ((wx * 0.96) / 1000) * tall, foot + ((wy * 0.96 - 64) / 1000) * tall] as const;
    c.paint(
      c.shape(at(`<path transform="translate(0 -64) scale(0.96)" d="M${wx - 9} ${wy - 15}h18v26h-18Z"/>`)),
      toLinearColour('#FFC85A', 1.3),
    );
    drawDot(c, ...place, 0.012 * u, toLinearColour('#FFB04A'), 0.5);
  }
  // The cap comes after the glass and street, so that it covers the mouth.
  paintLitDrawing(
    c,
    at(
      `<path d="M-104 -1012C-60 -1040 60 -1040 104 -1012L112 -944L84 -958L56 -940L28 -956L0 -940L-28 -956L-56 -940L-84 -958L-112 -944Z" fill="#D83A4A" ${ink}/>`,
    ),
    { x, y: foot - tall * 0.98, size: 0.2 * u },
    lit,
  );
  c.shine(
    c.shape(
      at(
        '<path d="M-182 -500C-182 -580 -150 -620 -120 -660L-104 -650C-130 -610 -156 -570 -156 -500V-120H-182ZM-62 -900H-44V-800H-62Z"/>',
      ),
    ),
    toLinearColour('#FFFFFF'),
    0.4,
  );
}

export const milkRoundSetting: StorySetting = {
  scene: (c, h, u) => {
    const [high, low] = [toLinearColour('#1E0A1E'), toLinearColour('#5C2044')];
    c.paint(null, (x, y) =>
      mixLinearColours(high, low, clamp(y / h) ** 1.1 * (0.75 + 0.4 * fractalNoise(x * 2, y * 2, 9, 3))),
    );
    // The table's edge is at 0.585 of the height and the bottle's foot at 0.6, so the bottle
    // stands on the table and not on its edge.
    c.paint(
      c.mask((_, y) => smoothstep(0, 0.004, y - h * 0.585)),
      (x, y) =>
        mixLinearColours(
          toLinearColour('#A85668'),
          toLinearColour('#1A0814'),
          clamp((y - h * 0.585) / (h * 0.26) + Math.abs(x - 0.5) * 0.5) ** 0.6,
        ),
    );
    bottle(c, h, u);
  },
  lit,
};
