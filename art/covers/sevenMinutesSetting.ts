/*
 * Paints a background split at x = 0.5 into day on the left and night on the right, then a
 * four-poster bed across the seam in matching colours. The background is painted straight onto the
 * canvas in shares of the picture's width. The bed is SVG text around its own origin, which is
 * moved to the mattress line and lit in one go. `MATTRESS_TOP_Y` ties the two together, because
 * the skies, the ground and the bed are all placed from it.
 */
import { clamp, fractalNoise, type LightCanvas, mixLinearColours, smoothstep, toLinearColour } from '../lib/light';
import { paintLitDrawing } from '../lib/lighting';
import { drawDot, paintStars } from '../places/scenery';
import type { StorySetting } from './storySetting';

const ink = 'stroke="#0A0613" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"';
const part = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${ink}/>`;
const lit = { key: '#FFF0D0', shadow: '#4A3A8A', from: 'above', open: 0.95 } as const;

const MATTRESS_TOP_Y = 0.545;

function halves(c: LightCanvas, h: number, u: number) {
  const day = [toLinearColour('#3A9AE0'), toLinearColour('#A8DCF0'), toLinearColour('#FFE2A0')] as const;
  const night = [toLinearColour('#090A2A'), toLinearColour('#231C5E'), toLinearColour('#5A3A8A')] as const;
  // Joins two blends at the middle colour: y = 0.25 is halfway from top to middle, y = 0.75
  // halfway from middle to low. The clamp holds the low colour for y above 1, below the mattress
  // line.
  const tone = ([top, middle, low]: typeof day, y: number) =>
    y < 0.5 ? mixLinearColours(top, middle, y * 2) : mixLinearColours(middle, low, clamp(y * 2 - 1));
  // Night and its stars go over the full width first; the day painted next covers the left half
  // and hides the stars there. The mask's edges are given in reverse so that it is full on the
  // left, with a soft seam 0.004 wide.
  c.paint(null, (_, y) => tone(night, y / (h * MATTRESS_TOP_Y)));
  paintStars(c, { to: h * 0.6, count: 520, seed: 31, strength: 1.3 });
  c.paint(
    c.mask(x => smoothstep(0.502, 0.498, x)),
    (_, y) => tone(day, y / (h * MATTRESS_TOP_Y)),
  );
  c.shine(
    c.mask((x, y) =>
      x < 0.5 && y < h * MATTRESS_TOP_Y
        ? smoothstep(0.52, 0.74, fractalNoise(x * 4 + 3, y * 9, 27, 5)) * smoothstep(0.5, 0.46, x)
        : 0,
    ),
    toLinearColour('#FFFFFF'),
    0.7,
  );
  const [x, y, r] = [0.5, h * 0.13, 0.105 * u];
  // `Math.max` counts distance from the disc's rim and keeps it at 0 inside. A negative number to
  // the power of 0.8 would be NaN.
  c.shine(
    c.mask((v, w) => Math.exp(-((Math.max(0, Math.hypot(v - x, w - y) - r) / (0.07 * u)) ** 0.8) * 2.4)),
    toLinearColour('#FFE6B0'),
    1.5,
  );
  // Must follow the glow, which is at full strength inside the rim; this dark disc covers it and
  // leaves a ring of light.
  c.paint(
    c.mask((v, w) => smoothstep(r + 0.003, r - 0.003, Math.hypot(v - x, w - y))),
    toLinearColour('#0A0A1C'),
  );
  drawDot(c, x + r * 0.72, y - r * 0.7, 0.03 * u, toLinearColour('#FFFFFF'), 2.2);
  c.paint(
    c.mask((_, w) => smoothstep(0, 0.004, w - h * (MATTRESS_TOP_Y + 0.07))),
    (v, w) => {
      // Runs from 0 at 0.615 of the height to 1 at 0.955. The clamp also keeps the fractional
      // power below from getting a negative number.
      const far = clamp((w - h * (MATTRESS_TOP_Y + 0.07)) / (h * 0.34));
      return mixLinearColours(
        v < 0.5 ? toLinearColour('#D89A5A') : toLinearColour('#3A2E6E'),
        v < 0.5 ? toLinearColour('#5A2E2A') : toLinearColour('#0C0A22'),
        far ** 0.7,
      );
    },
  );
}

function fourPoster() {
  const [gold, navy] = ['#F2B84A', '#3A3A8E'];
  let quilt = part('M-455 -34C-300 -60 300 -60 455 -34V176C300 196 -300 196 -455 176Z', '#F6EEE0');
  for (let column = 0; column < 10; column++)
    for (let line = 0; line < 2; line++) {
      // Patches are 80 wide on a grid of 90. Column 5 starts at x = 0, so the change from gold to
      // navy falls on the same line as the seam between day and night.
      const [x, y] = [-450 + column * 90, -18 + line * 92];
      const [own, other] = column < 5 ? [gold, '#F8DC94'] : [navy, '#7A74C8'];
      quilt += `<path d="M${x + 5} ${y}h80v84h-80Z" fill="${(column + line) % 2 ? own : other}" stroke="#0A0613" stroke-width="4"/>`;
    }
  const post = (x: number, colour: string) =>
    part(`M${x - 17} 250V-640H${x + 17}V250Z`, colour) +
    part(`M${x - 30} -640C${x - 30} -700 ${x + 30} -700 ${x + 30} -640Z`, colour);
  // Each x is multiplied by `side`, so one outline serves as the left and right curtain; a new x
  // coordinate needs the factor too.
  const curtain = (side: 1 | -1, colour: string) =>
    part(
      `M${side * 476} -616H${side * 300}C${side * 330} -480 ${side * 420} -400 ${side * 432} -300C${side * 410} -180 ${side * 400} -90 ${side * 396} 0H${side * 486}Z`,
      colour,
    ) + part(`M${side * 408} -318h${side * 78}v34h${side * -78}Z`, '#F6EEE0');
  // `front` has to be drawn after `frame`: the quilt covers the curtains' lower ends and the posts
  // their outer edges.
  return {
    frame: part('M-490 -640H490V-604H-490Z', '#8A4A3A') + curtain(-1, '#F08A4A') + curtain(1, '#2A2468'),
    front: quilt + post(-480, '#A85A3A') + post(480, '#4A3A6A'),
  };
}

const at = (drawing: string, h: number, u: number) =>
  `<g transform="translate(500 ${h * MATTRESS_TOP_Y * 1000}) scale(${0.84 * u})">${drawing}</g>`;
/**
 * Uses the same mattress line and `u` as `at`, so the region follows the bed; change them
 * together.
 */
const near = (h: number, u: number) => ({ x: 0.5, y: h * MATTRESS_TOP_Y - 0.2 * u, size: 0.9 * u, edge: 0.3 * u });

export const sevenMinutesSetting: StorySetting = {
  scene: (c, h, u) => {
    halves(c, h, u);
    const { frame, front } = fourPoster();
    paintLitDrawing(c, at(frame + front, h, u), near(h, u), lit);
  },
  lit,
};
