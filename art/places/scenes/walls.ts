/*
 * Provides the drawing and lighting tools that scenes and rooms build on. Most helpers return SVG
 * markup as strings, which callers join from back to front; paintDrawingLitFromPoint then puts the
 * result on the canvas with softened outlines and one light. A room shell also records its wall
 * colour in the markup, so that repaintWalls can find the derived shades and replace them. That
 * link holds only while both functions darken and lighten by the same amounts.
 */
import {
  darkenColour,
  INK_COLOUR,
  lightenColour,
  repeatDrawing,
  transformDrawing,
} from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { fractalNoise, type LightCanvas, type LinearColour, smoothstep, toLinearColour } from '../../lib/light';
import { paintThingState } from '../../things/states';
import { drawWindowOutlook } from './outlook';
import type { PlacePaintingContext, ScenePalette } from './sceneSky';

/**
 * Multiplies the drawing's colours by the sum of two lights: an ambient part scaled by dark and
 * tinted by the shadow tone, and a pool around from tinted by the key tone. The point is in canvas
 * units, where the width is 1, not in the 1000-unit drawing space.
 */
export function paintDrawingLitFromPoint(
  c: LightCanvas,
  drawing: string,
  p: ScenePalette,
  from: { x: number; y: number },
  dark = 0.34,
) {
  const { colour, mask } = c.drawing(unlined(drawing));
  const [key, shadow] = [toLinearColour(p.key), toLinearColour(p.shadow)];
  // The copy must be taken before c.paint changes the canvas. It is made only for ruined places
  // and handed on at the end.
  const before = p.isRuined ? c.data.slice() : undefined;
  c.paint(mask, (u, v): LinearColour => {
    const i = c.pixelAt(u, v) * 3;
    // The pool is at full strength within 0.05 of the light and gone by 1.15. Vertical distance
    // counts for 0.85, so the pool is slightly taller than it is wide, and the noise mottles it.
    const near =
      smoothstep(1.15, 0.05, Math.hypot(u - from.x, (v - from.y) * 0.85)) *
      (0.92 + fractalNoise(u * 6, v * 6, 3, 3) * 0.16);
    return [0, 1, 2].map(
      k => colour[i + k]! * (dark * (0.4 + shadow[k]!) + near * (0.3 + key[k]! * 0.75)),
    ) as LinearColour;
  });
  paintThingState(c, mask, p, p, { before });
}

/**
 * Turns ink outlines into a darker tone of the shape's own fill. A tag without a six-digit hex
 * fill, such as an open line, gets one fixed dark tone, and strokes in other colours pass through.
 */
const unlined = (drawing: string) =>
  drawing.replaceAll(/<[a-z]+ [^<>]*>/g, tag => {
    if (!tag.includes(`stroke="${INK_COLOUR}"`)) return tag;
    const [, fill] = / fill="(#[\da-f]{6})"/i.exec(tag) ?? [];
    return tag.replace(`stroke="${INK_COLOUR}"`, () => `stroke="${fill ? darkenColour(fill, 0.24) : '#33263C'}"`);
  });

export const flatShape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
export const roomOutlinedShape = (d: string, fill: string, width = 3) =>
  `<path d="${d}" fill="${fill}" stroke="${INK_COLOUR}" stroke-width="${width}" stroke-linejoin="round"/>`;

/**
 * Here x is the centre and y the base. The right-hand third is covered with a darker tone so that
 * the block looks solid.
 */
export const block = (x: number, y: number, wide: number, high: number, tone: string) =>
  flatShape(`M${x - wide / 2} ${y}v${-high}h${wide}v${high}Z`, tone) +
  flatShape(`M${x + wide * 0.16} ${y}v${-high}h${wide * 0.34}v${high}Z`, darkenColour(tone, 0.2));
/**
 * The sides rise 0.55 of the height and the curves add the other 0.45, so the crown is exactly
 * high units above y.
 */
export const drawArch = (x: number, y: number, wide: number, high: number, tone: string) =>
  flatShape(
    `M${x - wide / 2} ${y}v${-high * 0.55}q0 ${-high * 0.32} ${wide / 2} ${-high * 0.45}q${wide / 2} ${high * 0.13} ${wide / 2} ${high * 0.45}v${high * 0.55}Z`,
    tone,
  );
/**
 * The eaves sag below y by 0.05 of the width, half the control point's offset.
 */
export const drawConeRoof = (x: number, y: number, wide: number, high: number, tone: string) =>
  flatShape(
    `M${x - wide / 2} ${y}L${x} ${y - high}L${x + wide / 2} ${y}Q${x} ${y + wide * 0.1} ${x - wide / 2} ${y}Z`,
    tone,
  ) +
  flatShape(`M${x + wide * 0.12} ${y + wide * 0.04}L${x} ${y - high}L${x + wide / 2} ${y}Z`, darkenColour(tone, 0.24));

interface Walls {
  /**
   * Needs to be a six-digit hex colour, the form repaintWalls searches for.
   */
  wall: string;
  floor: string;
  ceiling?: string;
  /** Edges of the far wall, as fractions of the picture. */
  far?: [left: number, top: number, right: number, low: number];
  /**
   * Doubles the floor strips from 11 to 22 and varies their tones. With neither this nor tiles
   * set, the floor stays plain.
   */
  boards?: boolean;
  /**
   * Adds cross lines to the floor and leaves out the lower wall panel with its rail.
   */
  tiles?: boolean;
}

/**
 * Draws an empty room in perspective around the far wall's rectangle. Outer edges overshoot the
 * picture by 10 units so that no gap shows at the border. The gradient and clip ids are fixed
 * names, so a drawing has room for one shell.
 */
export function drawRoomShell(
  h: number,
  { wall, floor, ceiling = lightenColour(wall, 0.4), far = [0.16, 0.14, 0.84, 0.64], boards, tiles }: Walls,
) {
  const [l, t, r, b] = [far[0] * 1000, far[1] * h * 1000, far[2] * 1000, far[3] * h * 1000];
  const low = h * 1000 + 10;
  const strips = boards ? 22 : 11;
  // Strips begin well outside the far wall and fan out 3.4 times from the centre, so they cover
  // the floor's near corners. The clip path trims the excess.
  const [from, to] = [l - (r - l) * 0.75, r + (r - l) * 0.75];
  const out = (x: number) => 500 + (x - 500) * 3.4;
  const across = repeatDrawing(strips, i => {
    const [x, next] = [from + ((to - from) * i) / strips, from + ((to - from) * (i + 1)) / strips];
    // The board index runs 0, 2, 4, 1, 3 and repeats, so neighbouring boards never share a tone.
    const tone = boards ? darkenColour(floor, ((i * 7) % 5) * 0.035) : i % 2 ? floor : darkenColour(floor, 0.05);
    return `<path d="M${x} ${b}H${next}L${out(next)} ${low}H${out(x)}Z" fill="${tone}" stroke="${darkenColour(floor, 0.3)}" stroke-width="2"/>`;
  });
  const rows = repeatDrawing(8, i => {
    const y = b + (low - b) * ((i + 0.6) / 8) ** 1.9;
    return `<path d="M-10 ${y}H1010" stroke="${darkenColour(floor, 0.26)}" stroke-width="2"/>`;
  });
  // Darkness is strongest at the first point and fades to nothing at the second, so the order of
  // the points sets the direction.
  const shadow = (name: string, [x1, y1, x2, y2]: readonly number[], d: string, dark: number) =>
    `<linearGradient id="${name}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"><stop offset="0" stop-color="#1A1030" stop-opacity="${dark}"/><stop offset="1" stop-color="#1A1030" stop-opacity="0"/></linearGradient>${flatShape(d, `url(#${name})`)}`;
  const rail = b - (b - t) * 0.3;
  const skirting = darkenColour(wall, 0.2);
  // A wall shade mixed here must also be listed in repaintWalls, or it would keep its old colour
  // there. The data-wall attribute carries the base colour for that lookup.
  return (
    flatShape(`M-10 -10H1010L${r} ${t}H${l}Z`, ceiling) +
    flatShape(`M-10 -10L${l} ${t}V${b}L-10 ${low}Z`, darkenColour(wall, 0.16)) +
    flatShape(`M1010 -10L${r} ${t}V${b}L1010 ${low}Z`, darkenColour(wall, 0.1)) +
    `<path data-wall="${wall}" d="M${l} ${t}H${r}V${b}H${l}Z" fill="${wall}"/>` +
    (tiles
      ? ''
      : flatShape(`M${l} ${rail}H${r}V${b}H${l}Z`, darkenColour(wall, 0.07)) +
        flatShape(`M${l} ${rail - 5}H${r}v7H${l}Z`, lightenColour(wall, 0.3))) +
    flatShape(`M${l} ${b}H${r}L1010 ${low}H-10Z`, floor) +
    (boards || tiles
      ? `<clipPath id="floor"><path d="M${l} ${b}H${r}L1010 ${low}H-10Z"/></clipPath><g clip-path="url(#floor)">${across}${tiles ? rows : ''}</g>`
      : '') +
    flatShape(`M${l} ${b - 13}H${r}V${b}H${l}Z`, skirting) +
    flatShape(
      `M${l} ${b - 13}V${b}L-10 ${low}V${low - 44}ZM${r} ${b - 13}V${b}L1010 ${low}V${low - 44}Z`,
      darkenColour(skirting, 0.12),
    ) +
    shadow('wallLeft', [l, 0, l + 130, 0], `M${l} ${t}h130V${b}h-130Z`, 0.24) +
    shadow('wallRight', [r, 0, r - 130, 0], `M${r} ${t}h-130V${b}h130Z`, 0.24) +
    shadow('wallTop', [0, t, 0, t + 120], `M${l} ${t}H${r}v120H${l}Z`, 0.2) +
    shadow('sideLeft', [l, 0, l - 120, 0], `M${l} ${t}V${b}L-10 ${low}V-10Z`, 0.26) +
    shadow('sideRight', [r, 0, r + 120, 0], `M${r} ${t}V${b}L1010 ${low}V-10Z`, 0.26) +
    shadow('floorFar', [0, b, 0, b + (low - b) * 0.4], `M${l} ${b}H${r}L1010 ${low}H-10Z`, 0.34) +
    shadow('ceilingFar', [0, t, 0, t * 0.2], `M-10 -10H1010L${r} ${t}H${l}Z`, 0.2)
  );
}

/**
 * Returns the drawing unchanged when it has no data-wall. Matching goes by colour alone, so a fill
 * equal to a wall shade changes wherever it is used, while a ceiling given its own colour normally
 * stays as it was.
 */
export function repaintWalls(drawing: string, colour: string) {
  const wall = /data-wall="(#\w{6})"/.exec(drawing)?.[1];
  if (!wall) return drawing;
  const tones = (of: string) => [
    of,
    ...[0.16, 0.1, 0.07, 0.2].map(by => darkenColour(of, by)),
    ...[0.4, 0.3].map(by => lightenColour(of, by)),
    darkenColour(darkenColour(of, 0.2), 0.12),
  ];
  const fresh = tones(colour);
  // Old and new shades are paired by position, so both lists must come from the same function in
  // the same order.
  const known = new Map(tones(wall).map((tone, i) => [tone, fresh[i]!]));
  return drawing.replace(/fill="(#\w{6})"/g, (own, tone: string) =>
    known.has(tone) ? `fill="${known.get(tone)}"` : own,
  );
}

/**
 * Layers run from the frame and sky through the view, rain and snow to the glazing bars on top. An
 * outlook replaces the hill and trees and leaves out the snow layer, though rain still falls over
 * it. The gradient id uses the whole part of x, so windows at 100.2 and 100.8 share one, which
 * works because their stops match under one palette.
 */
export const drawRoomWindow = (x: number, y: number, wide: number, high: number, p: ScenePalette, frame = '#F4EEE4') =>
  roomOutlinedShape(`M${x - 10} ${y - 10}h${wide + 20}v${high + 20}h${-wide - 20}Z`, frame) +
  `<defs><linearGradient id="s${x | 0}" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${p.sky[1]}"/><stop offset="1" stop-color="${p.sky.at(-1)}"/></linearGradient></defs>` +
  flatShape(`M${x} ${y}h${wide}v${high}h${-wide}Z`, `url(#s${x | 0})`) +
  (p.outlook
    ? drawWindowOutlook(p.outlook, [x, y, wide, high], p)
    : flatShape(
        `M${x} ${y + high * 0.74}q${wide * 0.28} ${-high * 0.14} ${wide * 0.56} ${-high * 0.02}t${wide * 0.44} 0v${high * 0.28}h${-wide}Z`,
        mix(p.middle, '#5AA25A', p.hasStars ? 0.15 : 0.7),
      ) +
      repeatDrawing(9, i => {
        const [at, tall] = [0.5 + ((i * 0.618) % 1) * 0.46, high * (0.1 + ((i * 5) % 4) * 0.022)];
        const [tx, ty] = [x + wide * at, y + high * (0.72 + ((i * 3) % 4) * 0.02)];
        const leaf = mix(p.middle, p.isSnowy ? '#DCE8F4' : i % 2 ? '#3E8450' : '#2A6A44', p.hasStars ? 0.1 : 0.8);
        return `<path d="M${tx} ${ty - tall}L${tx + tall * 0.3} ${ty}H${tx - tall * 0.3}Z" fill="${leaf}"/>`;
      })) +
  (p.isRainy
    ? flatShape(`M${x} ${y}h${wide}v${high}h${-wide}Z`, '#5A6E8A99') +
      repeatDrawing(26, i => {
        // Streaks start in the top three quarters and are 0.16 of the height long, so they end by
        // 0.91 and stay inside the pane. The width must be more than 12 for the remainder to work.
        const [at, from] = [x + 6 + ((i * 61) % (wide - 12)), y + ((i * 89) % (high * 0.75))];
        return `<path d="M${at} ${from}l-3 ${high * 0.16}" stroke="#E4F0FF" stroke-width="3.5" stroke-linecap="round"/>`;
      })
    : '') +
  (p.isSnowy && !p.outlook
    ? flatShape(
        `M${x} ${y + high * 0.74}q${wide * 0.28} ${-high * 0.14} ${wide * 0.56} ${-high * 0.02}t${wide * 0.44} 0v${high * 0.28}h${-wide}Z`,
        mix('#F4F8FF', p.middle, p.hasStars ? 0.4 : 0.1),
      ) +
      repeatDrawing(34, i => {
        // Fractional parts scatter the flakes without a random source, so a window looks the same
        // each time it is drawn. Their centres keep 8 units clear of the pane's edge.
        const [at, from] = [
          x + 8 + ((i * 0.618) % 1) * (wide - 16),
          y + 8 + ((i * i * 0.377 + i * 0.21) % 1) * (high - 16),
        ];
        return `<circle cx="${at}" cy="${from}" r="${(Math.min(wide, high) * (0.012 + (i % 3) * 0.006)).toFixed(1)}" fill="#FFFFFF"/>`;
      })
    : '') +
  `<path d="M${x + wide / 2} ${y}v${high}M${x} ${y + high / 2}h${wide}" stroke="${frame}" stroke-width="9"/>`;

/**
 * Maps fractions of a slanting facade to drawing coordinates. With a = 100, b = 300, and a top of
 * 200 and foot of 600 at x = 200, point(0.5, 0.25) gives 200.0 300.0.
 */
export function createFacadeGrid(a: number, b: number, top: (x: number) => number, foot: (x: number) => number) {
  const point = (across: number, down: number) => {
    const x = a + (b - a) * across;
    return `${x.toFixed(1)} ${(top(x) + (foot(x) - top(x)) * down).toFixed(1)}`;
  };
  // Each corner is mapped separately, so the sides stay upright while the top and bottom follow
  // the facade's slope.
  const quad = (x: number, y: number, wide: number, high: number, fill: string) =>
    flatShape(`M${point(x, y)}L${point(x + wide, y)}L${point(x + wide, y + high)}L${point(x, y + high)}Z`, fill);
  return { point, quad };
}

/**
 * The upward shift grows with the size: at size 2, a y of 600 is passed on as 300.
 */
export const put = (thing: string, x: number, y: number, size: number) =>
  transformDrawing(thing, x, y - 150 * size, size);

/**
 * A room must return its markup and a lamp position. The glow and isLamplit fields may be missing,
 * so a caller needs a fallback for both.
 */
export type RoomDrawingFunction = (
  view: PlacePaintingContext,
  at: { h: number; k: number },
) => {
  drawing: string;
  lamp: { x: number; y: number };
  glow?: string;
  isLamplit?: boolean;
};
