/*
 * Paints a burning lamp and the huge finger and thumb that close on its flame. Both scenes find
 * the flame by the same function and draw around it as the origin, so they agree on its place for
 * equal sizes. The light on the skin is computed from the distance to that point, then rims,
 * nails, creases and sparks are layered on top.
 */
import { type Canvas, fbm, light, type Mask } from '../lib/light';
import { circle, type Spine, stroke } from '../lib/path';
import { dot, silhouette } from '../places/scenery';

/** Where the flame is; everything else is measured from it, in thousandths. */
const flameAt = (h: number, u: number): [x: number, y: number] => (u < 1 ? [0.69, h * 0.56] : [0.5, h * 0.375]);

/** A finger and a thumb as thick as towers. */
const fingers: Spine[] = [
  [
    [1100, -1300, 400],
    [660, -640, 330],
    [470, -470, 300],
    [300, -270, 262],
    [176, -110, 222],
    [112, -20, 168],
    [92, 22, 90],
  ],
  [
    [-1500, -640, 420],
    [-980, -540, 390],
    [-680, -420, 360],
    [-450, -310, 322],
    [-290, -170, 280],
    [-170, -50, 222],
    [-104, 26, 150],
    [-86, 56, 70],
  ],
];
/**
 * Bare path lines, stroked together into one mask once the skin is painted.
 */
const creases = [
  'M196 -398C250 -330 330 -280 420 -262M220 -424C276 -352 350 -306 440 -290',
  'M96 -180C130 -146 190 -116 250 -108',
  'M-424 -164C-370 -196 -320 -260 -306 -330M-396 -140C-346 -176 -296 -236 -280 -300',
];
/** Middle and turn of each nail. */
const nails = [
  [226, -50, 37],
  [-218, -2, -44],
] as const;

/** The lamp on the ninth landing, and the cavern that hears of it. */
export function ninthLamp(c: Canvas, h: number, u: number) {
  const [x, y] = flameAt(h, u);
  // Darkens the picture already on the canvas, so the lamp must be painted after this.
  c.paint(null, light('#04050E'), 0.45);
  dot(c, x, y, 0.2 * u, light('#FF9030'), 0.85);
  const at = (drawing: string) => `<g transform="translate(${x * 1000} ${y * 1000}) scale(${u})">${drawing}</g>`;
  // The metal hangs below the flame, so its bright edge is taken from above.
  const brass = { rim: '#FFD070', from: [0, -1] as [number, number], width: 0.009 * u, strength: 1.5 };
  silhouette(
    c,
    at('<path d="M-5 330H5V2000H-5ZM-150 190C-140 300 -70 340 0 340C70 340 140 300 150 190Z"/>'),
    '#5A2E12',
    brass,
  );
  silhouette(c, at('<path d="M-172 168H172V200H-172ZM-34 120H34V172H-34Z"/>'), '#8A4A1A', brass);
  // The flame's colours are stronger than 1, and the smaller core is painted over the outer flame
  // because it is brighter still.
  c.paint(
    c.shape(at('<path d="M0 -128C64 -44 74 14 52 66C30 112 -30 112 -52 66C-74 14 -34 -20 0 -128Z"/>')),
    light('#FFB038', 2.6),
  );
  c.paint(
    c.shape(at('<path d="M2 -50C34 4 38 36 26 68C14 92 -14 92 -26 68C-38 34 -14 0 2 -50Z"/>')),
    light('#FFF6D0', 4),
  );
}

/** The dark puts it out as one does a candle: with two fingers. */
export function pinch(c: Canvas, h: number, u: number) {
  const [x, y] = flameAt(h, u);
  const at = (drawing: string) => `<g transform="translate(${x * 1000} ${y * 1000}) scale(${u})">${drawing}</g>`;
  // The glow fades with distance from the flame, measured in `u`: before noise, about 0.37 of it
  // remains at 0.3 and 0.04 at 0.6. The small bluish amount added at the end keeps distant skin
  // from turning fully black.
  const skin = (mask: Mask, tone: string, strength: number) =>
    c.paint(mask, (a, b) => {
      const far = Math.hypot(a - x, b - y) / u;
      const glow = Math.exp(-((far / 0.3) ** 1.7)) * strength * (0.75 + 0.5 * fbm(a * 16, b * 16, 6, 3));
      const [r, g, blue] = light(tone, glow);
      return [r + 0.0035, g + 0.004, blue + 0.012];
    });
  for (const finger of fingers) {
    const mask = c.shape(at(`<path d="${stroke(finger)}"/>`));
    skin(mask, '#E0722A', 1.15);
    // The sign of the finger's first x tells its side: the one from the right gets a rim direction
    // of -0.8, the one from the left 0.8.
    c.shine(c.rim(mask, finger[0]![0] > 0 ? -0.8 : 0.8, 0.7, 0.02 * u), light('#FFA040'), 0.85);
  }
  // Nails come after both fingers, which would otherwise cover them, and are lit more strongly
  // than the skin.
  for (const [nx, ny, turn] of nails) {
    const nail = 'M0 -76C34 -70 36 -20 30 30C24 62 -18 64 -24 30C-32 -20 -30 -70 0 -76Z';
    const mask = c.shape(at(`<path transform="translate(${nx} ${ny}) rotate(${turn})" d="${nail}"/>`));
    skin(mask, '#FFC89A', 1.5);
  }
  const lines = c.shape(
    at(creases.map(d => `<path d="${d}" fill="none" stroke="#000" stroke-width="9" stroke-linecap="round"/>`).join('')),
  );
  c.paint(lines, light('#020208'), 0.85);
  const sparks = c.shape(at(`<path d="${circle(-30, -170, 6)}${circle(24, -210, 4)}${circle(-4, -250, 5)}"/>`));
  c.shine(sparks, light('#FFC060'), 2);
}
