/*
 * Builds SVG markup for one eye or one brow around a given centre. Both functions are pure and
 * mirror themselves through `nose`, while `part` narrows the far side of a turned face. Closed
 * lids are drawn as a single curve; the others become an almond shape that also clips the iris.
 */
import { mix } from '../lib/colour';

export type EyelidState = 'open' | 'wide' | 'half' | 'shut' | 'glad' | 'slit' | 'wink';

const INK = '#0A0613';
const stroke = (d: string, width: number, colour = INK, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-opacity="${opacity}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

interface Eye {
  x: number;
  y: number;
  size: number;
  /** Visible share of the eye's width: the far eye is turned away. */
  part: number;
  /** Side of the eye on which the nose is: 1 is right, -1 left. */
  nose: 1 | -1;
  lids: EyelidState;
  /** Direction of the gaze, from -1 to 1, across and down. */
  gaze?: readonly [number, number];
  iris: string;
  lashes?: boolean;
}

/**
 * Heights of the upper and lower lid as shares of the eye's half height.
 */
const OPEN: Record<Exclude<EyelidState, 'shut' | 'glad' | 'wink'>, readonly [up: number, down: number]> = {
  open: [1, 0.86],
  wide: [1.34, 1.12],
  half: [0.34, 0.86],
  slit: [0.56, 0.7],
};

export function eye({ x, y, size, part, nose, lids, gaze = [0.15, 0], iris, lashes }: Eye): string {
  const [rx, ry] = [41 * size * part, 46 * size];
  // The outer corner lies away from the nose, and the lashes start there.
  const outer = x - nose * rx;
  const flick = (from: number) => (lashes ? stroke(`M${outer} ${from}l${-nose * 17 * part} -13`, 10) : '');
  if (lids === 'glad' || lids === 'wink')
    return (
      stroke(`M${x - rx} ${y + 12}C${x - rx * 0.6} ${y - 34} ${x + rx * 0.6} ${y - 34} ${x + rx} ${y + 12}`, 14) +
      (lashes ? stroke(`M${outer} ${y + 10}l${-nose * 16 * part} -6`, 9) : '')
    );
  // With this return the closed states are all dealt with, so `lids` can index `OPEN` below.
  if (lids === 'shut')
    return (
      stroke(`M${x - rx} ${y}C${x - rx * 0.6} ${y + 28} ${x + rx * 0.6} ${y + 28} ${x + rx} ${y}`, 13) +
      (lashes ? stroke(`M${outer} ${y + 2}l${-nose * 16 * part} 9`, 9) : '')
    );
  // A cubic curve reaches only three quarters of the height of its control points, hence the
  // division: for `open`, the upper lid peaks about `ry` above the centre.
  const [up, down] = OPEN[lids].map(one => (one * ry) / 0.75) as [number, number];
  // A slit eye slants towards the nose: the outer corner rises by 13 and the inner one sinks by
  // 5.2.
  const slant = lids === 'slit' ? 13 : 0;
  const [from, to] = [`${outer} ${y - 3 - slant}`, `${x + nose * rx} ${y + 5 + slant * 0.4}`];
  const upper = `C${x - nose * rx * 0.62} ${y - up - slant} ${x + nose * rx * 0.5} ${y - up + slant} ${to}`;
  const lower = `C${x + nose * rx * 0.6} ${y + down} ${x - nose * rx * 0.52} ${y + down} ${from}`;
  // The two eyes of a face differ in x, so each refers to its own clip path; equal input gives
  // equal markup.
  const id = `eye${Math.round(x)}${Math.round(y)}${lids}${Math.round(ry)}`;
  // Dividing by `part` undoes the narrowing, so the far iris stays as tall as the near one and
  // only its width shrinks, by `wide`.
  const r = Math.min(ry * (lids === 'wide' ? 0.74 : 0.68), (rx / part) * 0.74);
  // Under a half-closed lid the iris sits lower, or the lid would cover more of it.
  const [px, py] = [x + gaze[0] * rx * 0.42, y + gaze[1] * ry * 0.36 + (lids === 'half' ? ry * 0.16 : 0)];
  const wide = r * (part < 1 ? 0.88 : 1);
  // Iris, pupil, lid shadow and glint are clipped to the eye; the lid lines come after the group
  // so that they keep their full width.
  return (
    `<clipPath id="${id}"><path d="M${from}${upper}${lower}Z"/></clipPath>` +
    `<g clip-path="url(#${id})"><path d="M${from}${upper}${lower}Z" fill="#FCF8F4"/>` +
    `<ellipse cx="${px}" cy="${py}" rx="${wide}" ry="${r}" fill="${iris}" stroke="${mix(iris, INK, 0.7)}" stroke-width="5"/>` +
    `<ellipse cx="${px}" cy="${py + r * 0.42}" rx="${wide * 0.66}" ry="${r * 0.42}" fill="${mix(iris, '#FFF4D8', 0.4)}" fill-opacity="0.7"/>` +
    `<ellipse cx="${px}" cy="${py}" rx="${wide * 0.48}" ry="${r * 0.5}" fill="${INK}"/>` +
    stroke(`M${from}${upper}`, 22 * size, '#3A3450', 0.28) +
    `<circle cx="${px + wide * 0.34}" cy="${py - r * 0.34}" r="${r * 0.2}" fill="#FFFFFF"/></g>` +
    stroke(`M${to}${lower}`, 7) +
    stroke(`M${from}${upper}`, lashes ? 14 : 12) +
    flick(y - 3 - slant)
  );
}

interface Brow {
  x: number;
  y: number;
  part: number;
  nose: 1 | -1;
  tilt: number;
  thick: number;
  colour: string;
}

export function drawBrow({ x, y, part, nose, tilt, thick, colour }: Brow) {
  const [inner, outer] = [x + nose * 42 * part, x - nose * 50 * part];
  // Tilt moves the two ends in opposite directions and cancels out in `top`, so the arch stays at
  // y - 13.
  const [near, far] = [y + 2 - tilt * 0.5, y + 6 + tilt * 0.5];
  const top = (near + far) / 2 - 17;
  return `<path d="M${inner} ${near - thick * 0.5}C${x + nose * 10 * part} ${top - thick * 0.8} ${x - nose * 24 * part} ${top - thick * 0.6} ${outer} ${far}C${x - nose * 20 * part} ${top + thick * 0.55} ${x + nose * 12 * part} ${top + thick * 0.7} ${inner} ${near + thick * 0.6}Z" fill="${colour}" stroke="${colour}" stroke-width="3" stroke-linejoin="round"/>`;
}
