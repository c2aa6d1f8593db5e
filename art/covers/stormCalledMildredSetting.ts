/*
 * Paints the storm setting in two steps: `depression` fills the sky with a spiral cloud and
 * weather-map rings around `EYE`, then `street` sets houses, flower pots and ground over it. The
 * canvas works in picture widths, while the SVG strings use thousandths of a width, hence the
 * factors of 1000. The same `lit` values light the street and are handed out with the setting.
 */
import {
  clamp,
  dice,
  fractalNoise,
  type LightCanvas,
  mixLinearColours,
  smoothstep,
  toLinearColour,
} from '../lib/light';
import { paintLitDrawing } from '../lib/lighting';
import { drawDot } from '../places/scenery';
import type { StorySetting } from './storySetting';

const ink = 'stroke="#0A0613" stroke-width="7" stroke-linejoin="round" stroke-linecap="round"';
const part = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${ink}/>`;
const lit = { key: '#FFF6C0', shadow: '#4A5A9A', from: 'right', open: 0.9 } as const;

const STREET_Y = 0.6;
const EYE = [0.35, 0.17] as const;

function depression(c: LightCanvas, h: number, u: number) {
  const [x, y] = [EYE[0], EYE[1] * h];
  c.paint(null, (_, v) => {
    // Runs from 0 at the top to 1 at the street line. The first half blends the upper two colours
    // and the second half the lower two, so 0.75 is midway through the second blend.
    const at = clamp(v / (h * STREET_Y));
    return at < 0.5
      ? mixLinearColours(toLinearColour('#3C4C7A'), toLinearColour('#8AA07A'), at * 2)
      : mixLinearColours(toLinearColour('#8AA07A'), toLinearColour('#FFE45A', 1.1), at * 2 - 1);
  });
  const arms = c.mask((v, w) => {
    const [dx, dy] = [(v - x) / u, ((w - y) / u) * 1.15];
    const far = Math.hypot(dx, dy);
    // Doubling the angle gives two arms and hides the seam where `atan2` jumps by a full turn. The
    // logarithm winds them into a spiral, and 0.04 keeps it finite at the eye.
    const turn = Math.atan2(dy, dx) * 2 - Math.log(far + 0.04) * 4.6;
    const rough = fractalNoise(v * 6 + far * 3, w * 6, 31, 5);
    return (
      smoothstep(-0.2, 0.55, Math.cos(turn) + (rough - 0.5) * 2.4) *
      smoothstep(0.06, 0.2, far) *
      smoothstep(1.25, 0.35, far)
    );
  });
  c.paint(
    arms,
    (v, w) =>
      mixLinearColours(
        toLinearColour('#46527E'),
        toLinearColour('#E8F0FF'),
        smoothstep(0.36, 0.66, fractalNoise(v * 8, w * 11, 4, 5)),
      ),
    0.94,
  );
  c.paint(
    c.mask((v, w) => {
      // Noise bends the distance a little, so the rings wobble instead of being perfect ellipses.
      const far = Math.hypot((v - x) / u, ((w - y) / u) * 1.15) + (fractalNoise(v * 2, w * 2, 17, 2) - 0.5) * 0.16;
      // Draws a thin line each time `far * 7` passes a half, so rings lie 1/7 apart; those near
      // the eye fade out.
      return smoothstep(0.035, 0.0, Math.abs(((far * 7) % 1) - 0.5)) * smoothstep(0.12, 0.25, far) * 0.75;
    }),
    toLinearColour('#26305A'),
  );
}

function street(c: LightCanvas, h: number, u: number) {
  const foot = h * STREET_Y * 1000;
  // A fixed seed keeps the house heights the same on each run. Another `random()` call inside the
  // loop would change the houses after it.
  const random = dice(12);
  const walls = ['#F2D8B8', '#E8A88A', '#F6F0E0', '#B8D0C8', '#F2C878', '#E8DCEC'];
  const roofs = ['#B8483A', '#5A4A6E', '#8A4A3A', '#3E5A78'];
  let houses = '';
  const lamps: [number, number][] = [];
  for (let i = 0; i < 8; i++) {
    const [x, wide, tall] = [-20 + i * 132 * u, 118 * u, (74 + random() * 26) * u];
    const top = foot - tall;
    // The chimney comes first so the roof covers its foot. Walls run 30 below the street line,
    // where the ground painted later hides them.
    houses +=
      part(`M${x + wide * 0.66} ${top - 30 * u}v${-44 * u}h${17 * u}v${50 * u}Z`, '#8A5A4A') +
      part(`M${x} ${foot + 30}V${top}H${x + wide}V${foot + 30}Z`, walls[i % walls.length]!) +
      part(
        `M${x - 9 * u} ${top}L${x + wide * 0.5} ${top - 62 * u}L${x + wide + 9 * u} ${top}Z`,
        roofs[i % roofs.length]!,
      ) +
      part(`M${x + wide * 0.12} ${foot + 2}v${-46 * u}h${25 * u}v${46 * u}Z`, roofs[(i + 1) % roofs.length]!) +
      part(`M${x + wide * 0.5} ${top + 18 * u}h${34 * u}v${28 * u}h${-34 * u}Z`, '#FFE08A');
    // Centre of the window just drawn, divided by 1000 to return to canvas units.
    lamps.push([(x + wide * 0.5 + 17 * u) / 1000, (top + 32 * u) / 1000]);
  }
  const pots = [0, 1, 2]
    .map(i => {
      const x = (768 + i * 34) * (u === 1 ? 1 : u);
      const flower = [-11, 0, 11]
        .map(
          (dx, j) =>
            `<circle cx="${x + dx * u}" cy="${foot - (34 + (j % 2) * 13) * u}" r="${10 * u}" fill="#F03A3A" stroke="#0A0613" stroke-width="4"/>`,
        )
        .join('');
      return part(`M${x - 13 * u} ${foot - 22 * u}h${26 * u}l${-5 * u} ${26 * u}h${-16 * u}Z`, '#D8743A') + flower;
    })
    .join('');
  paintLitDrawing(c, houses + pots, { x: 0.5, y: foot / 1000, size: 1.2, edge: 0.3 * u }, { ...lit, open: 1 });
  for (const [x, y] of lamps) drawDot(c, x, y, 0.022 * u, toLinearColour('#FFD060'), 0.5);
  c.paint(
    c.mask((_, y) => smoothstep(0, 0.004, y - h * STREET_Y)),
    (x, y) =>
      mixLinearColours(
        toLinearColour('#5A8A4A'),
        toLinearColour('#1A4A3A'),
        clamp((y - h * STREET_Y) / (h * 0.2) + (fractalNoise(x * 7, y * 7, 3, 3) - 0.5) * 0.2),
      ),
  );
  // The pots reach 4 units below the street line, so the ground has just covered their feet; this
  // second pass puts them back on top.
  paintLitDrawing(c, pots, { x: 0.8, y: foot / 1000, size: 0.4 * u, edge: 0.1 * u }, { ...lit, open: 1 });
}

export const stormCalledMildredSetting: StorySetting = {
  scene: (c, h, u) => {
    depression(c, h, u);
    street(c, h, u);
  },
  lit,
};
