/*
 * Paints a glowing hall with a boarded floor, two spreading beams of light and a receiver on a
 * coiled lead. The hall and beams are computed point by point, while the receiver is SVG markup
 * drawn around its own origin and then placed in thousandths of a canvas unit. The order matters:
 * the beams go over the hall, and the receiver goes last to cover their upper ends. One light
 * description serves both the drawing and the exported setting.
 */
import { clamp, fractalNoise, type LightCanvas, mixLinearColours, smoothstep, toLinearColour } from '../lib/light';
import { paintLitDrawing } from '../lib/lighting';
import type { StorySetting } from './storySetting';

const ink = 'stroke="#0A0613" stroke-width="9" stroke-linejoin="round" stroke-linecap="round"';
const part = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${ink}/>`;
const lit = { key: '#FFF0C0', shadow: '#6A3A5A', from: 'above', open: 0.9 } as const;

function receiver() {
  let lead = 'M-352 -96';
  // Each loop moves (-14, -62) and then (4, 34), a net (-10, -28), so 13 loops carry the lead from
  // (-352, -96) to (-482, -460).
  for (let i = 0; i < 13; i++) lead += `c-70 -8 -74 -62 -14 -62c48 0 40 44 4 34`;
  const end = (x: number) => {
    let holes = '';
    for (const [dx, dy] of [
      [-62, 0],
      [-31, -9],
      [0, -12],
      [31, -9],
      [62, 0],
      [-31, 9],
      [0, 12],
      [31, 9],
    ] as const)
      holes += `<ellipse cx="${x + dx}" cy="${142 + dy}" rx="9" ry="4.5" fill="#FFD86A"/>`;
    return (
      part(
        `M${x - 118} -10C${x - 118} -44 ${x + 118} -44 ${x + 118} -10L${x + 134} 136C${x + 134} 186 ${x - 134} 186 ${x - 134} 136Z`,
        '#2A2230',
      ) +
      `<ellipse cx="${x}" cy="142" rx="112" ry="27" fill="#0E0A14"/>${holes}` +
      `<path d="M${x - 92} 10L${x - 104} 96" stroke="#8A7A9A" stroke-width="16" stroke-linecap="round"/>`
    );
  };
  // The lead comes first so that the handle hides its start. Its 34-wide stroke under an 18-wide
  // one leaves an 8-unit dark edge on each side.
  return (
    `<path d="${lead}" fill="none" stroke="#0A0613" stroke-width="34" stroke-linecap="round"/><path d="${lead}" fill="none" stroke="#3A3044" stroke-width="18" stroke-linecap="round"/>` +
    part(
      'M-432 30C-440 -150 -250 -214 0 -214C250 -214 440 -150 432 30L216 10C210 -60 120 -84 0 -84C-120 -84 -210 -60 -216 10Z',
      '#2A2230',
    ) +
    '<path d="M-330 -108C-220 -170 -90 -182 60 -180" fill="none" stroke="#8A7A9A" stroke-width="18" stroke-linecap="round"/>' +
    end(-326) +
    end(326)
  );
}

const hall = (c: LightCanvas, h: number) => {
  const [high, low] = [toLinearColour('#FFC93A'), toLinearColour('#E07A1E')];
  c.paint(null, (x, y) =>
    mixLinearColours(high, low, clamp(y / (h * 0.62)) ** 1.6 * (0.8 + 0.4 * fractalNoise(x * 2, y * 2, 12, 3))),
  );
  c.paint(
    c.mask((_, y) => smoothstep(0, 0.004, y - h * 0.56)),
    (x, y) => {
      // Board gaps fan out from (0.5, h * 0.36), above the floor's edge at h * 0.56, so the
      // divisor stays positive on the floor. Adding 40 keeps the left half positive before the
      // remainder; otherwise Math.abs would mirror the gaps there and double the middle one. With
      // h = 1, x = 0.661 and y = 0.76 the sum is 42.0125, whose remainder 0.0125 falls in a gap.
      const board = Math.abs((((x - 0.5) / (y - h * 0.36)) * 5 + 40) % 1) < 0.05 ? 0.6 : 1;
      const tone = mixLinearColours(
        toLinearColour('#B85A2A'),
        toLinearColour('#2A1018'),
        clamp((y - h * 0.56) / (h * 0.3)) ** 0.7,
      );
      return [tone[0] * board, tone[1] * board, tone[2] * board];
    },
  );
};

export const upperMarlSetting: StorySetting = {
  scene: (c, h, u) => {
    hall(c, h);
    const [x, y, size] = [0.5, h * 0.235, 0.94 * u];
    c.shine(
      c.mask((v, w) => {
        const down = w - y - 0.12 * u;
        // The beams stand 0.3u from the centre, close to the receiver's ends at 326 * 0.94 / 1000,
        // about 0.306u. Taking the nearer distance stops them adding up where they overlap.
        const near = Math.min(Math.abs(v - x + 0.3 * u), Math.abs(v - x - 0.3 * u));
        // The beam widens and fades with depth: at down = 0.4 its half-width is 0.24 and its
        // centre strength exp(-0.64), about 0.53. Above the start the exponential would exceed 1,
        // hence the zero.
        return down > 0 ? smoothstep(0.1 + down * 0.35, 0, near) * Math.exp(-down * 1.6) : 0;
      }),
      toLinearColour('#FFF2B0'),
      0.55,
    );
    paintLitDrawing(
      c,
      `<g transform="translate(${x * 1000} ${y * 1000}) rotate(-5) scale(${size})">${receiver()}</g>`,
      { x, y: y - 0.02, size: 0.9 * u, edge: 0.34 * u },
      lit,
    );
  },
  lit,
};
