/*
 * Paints a starry sky with a large cracked, glowing disc, an open front door before it, and stairs
 * leading down over a snowy slope. The door and the stairs both take their position from the
 * middle of the door sill, so the top step stays at the door when the picture's proportions
 * change. The order of painting decides what covers what, and the stairs come last because they
 * lie on the snow.
 */
import { clamp, fractalNoise, type LightCanvas, mixLinearColours, smoothstep, toLinearColour } from '../lib/light';
import { paintLitDrawing } from '../lib/lighting';
import { drawDot, paintSky, paintStars } from '../places/scenery';
import type { StorySetting } from './storySetting';

const ink = 'stroke="#0A0613" stroke-width="10" stroke-linejoin="round" stroke-linecap="round"';
const lit = { key: '#FFDFA8', shadow: '#2A4A6A', from: 'above', open: 0.85 } as const;

const findDoorSillMiddle = (h: number, u: number) => [0.5, h * 0.285 + 0.15 * u] as const;
const RADIUS = 0.33;

function ember(c: LightCanvas, h: number, u: number) {
  const [x, y, r] = [0.5, h * 0.285, RADIUS * u];
  // The sixth power keeps the glow almost even across the disc and then drops it fast: about 0.3
  // of full strength at 1.16 radii and under 0.01 at 1.5.
  c.shine(
    c.mask((v, w) => Math.exp(-((Math.hypot(v - x, w - y) / (r * 1.16)) ** 6) * 1.2)),
    toLinearColour('#FF5A3A'),
    0.22,
  );
  const disc = c.mask((v, w) => 1 - smoothstep(r - 0.003, r + 0.003, Math.hypot(v - x, w - y)));
  const [crust, fire] = [toLinearColour('#3A1A38'), toLinearColour('#F0643A')];
  c.paint(disc, (v, w) => {
    const far = Math.hypot(v - x, w - y) / r;
    // Folding the noise around 0.5 turns its middle value into thin lines. `crack` passes 0.86
    // just where the noise is within 0.07 of 0.5, and there the fire colour shows.
    const crack = 1 - Math.abs(fractalNoise(v * 7, w * 7, 14, 5) * 2 - 1);
    return mixLinearColours(crust, fire, clamp(smoothstep(0.86, 1, crack) * 0.8 + 0.45 * smoothstep(0.8, 1, far)));
  });
}

const STEPS = 9;
/**
 * Step 0 lies on the sill and step 8 at 0.635 of the height. Powers above 1 crowd the far steps
 * together: step 4 is halfway by number but has covered only 0.42 of the way down, and its half
 * width is about 0.14 * u.
 */
const stepAt = (i: number, h: number, u: number) => {
  const [, top] = findDoorSillMiddle(h, u);
  const near = i / (STEPS - 1);
  return { y: top + (h * 0.635 - top) * near ** 1.25, half: (0.06 + 0.2 * near ** 1.3) * u };
};

function stairs(c: LightCanvas, h: number, u: number) {
  for (let i = STEPS - 1; i >= 0; i--) {
    // Each tread reaches down to the top of the next, so there are no gaps. The last has no next
    // step and gets a fixed depth of 0.05 instead.
    const [{ y, half }, below] = [stepAt(i, h, u), stepAt(i + 1, h, u)];
    const tread = `<path d="M${(0.5 - half) * 1000} ${y * 1000}H${(0.5 + half) * 1000}V${(i === STEPS - 1 ? y + 0.05 : below.y) * 1000}H${(0.5 - half) * 1000}Z"/>`;
    c.paint(c.shape(tread), (x, v) => {
      // Light fades to both sides of the middle and with distance from the door, from a factor of
      // 1 on step 0 to 0.29 on step 8.
      const lamp = Math.exp(-(((x - 0.5) / (half * 0.75)) ** 2)) * (1 - i / (STEPS * 1.25));
      const edge = v - y < 0.006 * u ? 1.5 : 1;
      return mixLinearColours(toLinearColour('#16324A'), toLinearColour('#FFC87A'), clamp(lamp * 0.8)).map(
        tone => tone * edge,
      ) as [number, number, number];
    });
  }
}

function snow(c: LightCanvas, h: number) {
  // The mask and the colour share this line, so the shading begins exactly at the snow's edge.
  // Above it the depth is negative, and the clamp must come before the power of 0.7 to avoid NaN.
  const top = (x: number) => h * (0.605 + 0.02 * Math.cos(x * 5.2) + 0.006 * fractalNoise(x * 5, 2, 6, 3));
  c.paint(
    c.mask((x, y) => smoothstep(0, 0.004, y - top(x))),
    (x, y) =>
      mixLinearColours(toLinearColour('#D8F0FF'), toLinearColour('#123A52'), clamp((y - top(x)) / (h * 0.42)) ** 0.7),
  );
}

function frontDoor(c: LightCanvas, h: number, u: number) {
  const [x, y] = findDoorSillMiddle(h, u);
  // Puts the drawing's origin on the sill, with negative y going up the door.
  const at = (drawing: string) => `<g transform="translate(${x * 1000} ${y * 1000}) scale(${u})">${drawing}</g>`;
  // The dark arch is 18 units wider on each side than the bright one painted over it, and what
  // remains visible is the door frame.
  c.paint(c.shape(at('<path d="M-74 0V-190C-74 -262 74 -262 74 -190V0Z"/>')), toLinearColour('#2A1424'));
  c.paint(c.shape(at('<path d="M-56 0V-186C-56 -240 56 -240 56 -186V0Z"/>')), toLinearColour('#FFE9B8', 1.7));
  drawDot(c, x, y - 0.1 * u, 0.17 * u, toLinearColour('#FFC060'), 0.5);
  // The open leaf hangs to the right of the bright doorway, so its light comes from the left
  // instead of from above.
  paintLitDrawing(
    c,
    at(
      `<path d="M56 0V-186C56 -214 62 -226 74 -232L136 -214V22Z" fill="#2E8A7A" ${ink}/><path d="M82 -92L118 -86V-68L82 -72Z" fill="#F2C765" stroke="#0A0613" stroke-width="5"/><circle cx="100" cy="-146" r="9" fill="#F2C765" stroke="#0A0613" stroke-width="5"/>`,
    ),
    { x: x + 0.08 * u, y: y - 0.1 * u, size: 0.2 * u },
    { ...lit, from: 'left' },
  );
}

export const smallSunSetting: StorySetting = {
  scene: (c, h, u) => {
    paintSky(c, ['#04121E', '#0A3244', '#12505A', '#0A2430'], h);
    paintStars(c, { to: h * 0.95, count: 420, seed: 19, colour: '#E8FFF4' });
    ember(c, h, u);
    frontDoor(c, h, u);
    snow(c, h);
    stairs(c, h, u);
  },
  lit,
};
