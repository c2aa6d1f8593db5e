import { deepened, mix } from '../../lib/colour';
import { flow } from '../../lib/path';
import type { Mien } from '../feelings';
import { tube } from '../limbs';
import { clipped, dimmed, fill, inked, line, shaded } from './lines';
import { HALF, path, type Solid, type Spot, steps } from './solid';

export interface Eyes {
  size: number;
  /** How high for their width, how far apart, and how far the outer ends rise. */
  tall: number;
  apart: number;
  tilt: number;
  /** How much of them hanging lids cover. */
  lid: number;
  lashes?: boolean;
  iris?: string;
}
export interface Brows {
  thick: number;
  arch: number;
  long: number;
  /** How far they lie above the eyes. */
  high: number;
}
export interface Lips {
  full: number;
  wide: number;
}

export interface Features {
  skin: string;
  hair: string;
  eyes: Eyes;
  brows: Brows;
  lips: Lips;
  wings: number;
  tip: number;
  age: number;
  mien: Mien;
  paint?: string;
}

export function eye(head: Solid, side: 1 | -1, one: Features): string {
  const { eyes, mien, skin, age } = one;
  const { size, tall, apart, tilt, lid } = eyes;
  if (!head.isSeen(side * 0.4 * apart)) return '';
  const [half, high] = [0.205 * size, 0.148 * size * tall];
  const lids = mien.lids === 'wink' ? (side < 0 ? 'glad' : 'open') : mien.lids;
  const at = (u: number, v: number) => head.on(side * (0.4 * apart + u * half), v - tilt * u * 0.045);
  const along = (way: (u: number) => number, from = -1, to = 1) => steps(from, to, 12).map(u => at(u, way(u)));
  const ink = inked(skin);
  const dome = (u: number) => Math.max(0, 1 - Math.abs(u) ** 2.4);
  const flick = eyes.lashes ? line(path([at(0.92, -0.01), at(1.34, -0.075)]), ink, 9 * size) : '';
  if (lids === 'glad') return line(path(along(u => 0.05 - high * 1.15 * dome(u))), ink, 13) + flick;
  if (lids === 'shut')
    return (
      line(path(along(u => high * 0.75 * dome(u))), ink, 12) +
      (eyes.lashes ? line(path([at(0.8, 0.04), at(1.15, 0.085)]) + path([at(0.4, 0.07), at(0.6, 0.13)]), ink, 7) : '')
    );
  const open = { open: 1, wide: 1.36, half: 0.66, slit: 0.62 }[lids];
  const upper = (u: number) => -high * open * (1 - lid * 0.55) * dome(u);
  const lower = (u: number) => high * (lids === 'slit' ? 0.5 : 0.78) * dome(u);
  const opening = `${path([...along(upper), ...along(lower, 1, -1)])}Z`;
  const [gx, gy] = mien.gaze ?? [0, 0];
  const [x, y] = at(side * (0.1 + gx * 0.4), -0.012 + gy * 0.04);
  const rx = Math.abs(at(0.56, 0)[0] - at(-0.56, 0)[0]) / 2;
  const round = high * HALF * 0.96;
  const iris = eyes.iris ?? mix(ink, '#3A2418', 0.3);
  const ball =
    `<ellipse cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" rx="${Math.min(rx, round).toFixed(1)}" ry="${round.toFixed(1)}" fill="${iris}"/>` +
    (eyes.iris
      ? `<ellipse cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" rx="${(Math.min(rx, round) * 0.5).toFixed(1)}" ry="${(round * 0.5).toFixed(1)}" fill="${ink}"/>`
      : '') +
    `<circle cx="${(x + rx * 0.3).toFixed(1)}" cy="${(y - round * 0.36).toFixed(1)}" r="${(round * 0.25).toFixed(1)}" fill="#FFFFFF"/>`;
  const fold = along(u => upper(u) - 0.055 - lid * 0.03 + (lid > 0.3 ? Math.max(0, u) * 0.08 : 0), -0.8, 1);
  return (
    (lid > 0.2 || lids === 'half' ? fill(`${path([...fold, ...along(upper, 1, -0.8)])}Z`, shaded(skin, 0.3)) : '') +
    clipped(opening, fill(opening, mix('#FFFAF0', skin, 0.12)) + ball) +
    line(path(along(upper, -1, 1.06)), ink, (eyes.lashes ? 13 : 10) * size ** 0.5) +
    line(path(along(lower, 0.1, 0.95)), ink, 4, 0.5) +
    line(path(fold), ink, 5, age > 0.5 || lid > 0.2 ? 0.75 : 0.35) +
    flick
  );
}

export function brow(head: Solid, side: 1 | -1, { brows, eyes, mien, hair, skin, age }: Features): string {
  if (!head.isSeen(side * 0.42 * eyes.apart, -0.3)) return '';
  const [tilt, lift] = mien.brow;
  const { thick, arch, long, high } = brows;
  const y = -0.27 - high * 0.07 - (lift / HALF) * 0.9;
  const wink = mien.lids === 'wink' && side < 0 ? 0.07 : 0;
  const at = (u: number): Spot =>
    head.on(
      side * (0.4 * eyes.apart + u * 0.255 * long),
      y +
        wink -
        (tilt / HALF) * 1.1 * -u * 0.9 -
        arch * 0.075 * (1 - (u - 0.25) ** 2) +
        (u > 0.5 ? (u - 0.5) * 0.1 : 0),
    );
  const wide = (u: number) => 12 * thick * (1 - Math.max(0, u) ** 2 * 0.72);
  const colour = mix(deepened(hair, 0.3), inked(skin), age > 0.6 ? 0.06 : 0.3);
  // They never meet above the nose.
  const inner = Math.max(-0.95, -(0.4 * eyes.apart - 0.15 - 0.045 * thick) / (0.255 * long));
  return fill(tube(...[inner, -0.4, 0.2, 0.7, 1].map(u => [...at(u), wide(u)] as const)), colour);
}

export function nose(head: Solid, { skin, wings, tip }: Features, turn: number): string {
  const ink = inked(skin);
  const middle = (from: number, to: number) => steps(from, to, 14).map(y => head.around(head.own, 0, y));
  const under = tip + 0.1;
  const wing = (side: number) =>
    path([
      head.on(side * wings * 0.86, tip - 0.06),
      head.on(side * wings * 1.08, tip + 0.01),
      head.on(side * wings, tip + 0.08),
      head.on(side * wings * 0.62, under),
    ]);
  const shade = fill(
    `${path([...middle(-0.16, tip + 0.06), head.on(-wings * 0.5, under), head.on(-wings, tip + 0.04), head.on(-wings * 0.62, 0.1), head.on(-0.15, -0.2)])}Z`,
    shaded(skin, 0.3),
    0.8,
  );
  const isAside = Math.abs(turn) > 16;
  const body = isAside
    ? fill(`${path([...middle(-0.12, under), head.on(-wings * 0.9, tip + 0.06), head.on(-0.1, -0.1)])}Z`, skin)
    : '';
  const contour =
    turn > 74
      ? ''
      : isAside
        ? line(path(middle(turn > 40 ? -0.1 : 0.08, under)), ink, 7.5)
        : line(
            path([
              head.on(-wings * 0.55, under - 0.01),
              head.on(0, under + 0.035),
              head.on(wings * 0.55, under - 0.01),
            ]),
            ink,
            7.5,
          );
  return (
    body +
    (turn > 64 ? '' : shade) +
    contour +
    line(wing(-1), ink, 6.5) +
    (isAside
      ? line(path([head.around(head.own, 0, under), head.on(-wings * 0.4, under + 0.01)]), ink, 6.5)
      : line(wing(1), ink, 6.5))
  );
}

const TEETH = '#FFFBF2';

export function mouth(head: Solid, { skin, lips, mien, paint, age }: Features): string {
  const [half, y] = [0.31 * lips.wide, 0.765];
  const ink = inked(skin);
  const full = lips.full * (1 - age * 0.45);
  const tone = paint ?? mix(skin, '#A8243E', 0.4);
  const shape = mien.lips;
  const at = (u: number, v: number) => head.on(u * half, y + v);
  const way = (v: (u: number) => number, from = -1, to = 1) => steps(from, to, 14).map(u => at(u, v(u)));
  const sag =
    {
      smile: 0.075,
      grin: 0.07,
      laugh: 0.09,
      smirk: 0.03,
      line: 0,
      small: -0.01,
      frown: -0.085,
      wave: -0.03,
      pout: -0.03,
    }[shape as 'line'] ?? 0;
  const bow = (u: number) => sag * (0.55 - u * u) + (shape === 'smirk' ? -0.075 * Math.max(0, u + 0.2) : 0);
  const wave = (u: number) => bow(u) + (shape === 'wave' ? Math.sin(u * 9) * 0.018 : 0);
  const open = { grin: 0.13, laugh: 0.27, shout: 0.3, wail: 0.24, round: 0.2, gum: 0.06 }[shape as 'grin'];
  if (open) {
    const isRound = shape === 'round' || shape === 'gum';
    const narrow = isRound ? 0.42 : 1;
    const top = (u: number) =>
      isRound ? -open * 0.5 * Math.sqrt(1 - u * u) : shape === 'wail' ? 0.03 - 0.08 * (1 - u * u) : bow(u) - 0.02;
    const foot = (u: number) => top(u) + open * (isRound ? Math.sqrt(1 - u * u) * 1.1 : (1 - u ** 4) ** 0.8);
    const spots = (v: (u: number) => number, from = -1, to = 1) =>
      steps(from, to, 16).map(u => head.on(u * half * 1.12 * narrow, y + v(u)));
    const all = `${path([...spots(top), ...spots(foot, 1, -1)])}Z`;
    const lip = `${path([...spots(u => top(u) - 0.045 * full * (1 - u * u)), ...spots(u => foot(u) + 0.065 * full * (1 - u ** 4), 1, -1)])}Z`;
    return (
      fill(lip, tone, paint ? 1 : 0.75) +
      clipped(
        all,
        fill(all, '#5A1428') +
          (isRound || shape === 'wail'
            ? ''
            : fill(
                `${path([...spots(u => top(u) - 0.02), ...spots(u => top(u) + (shape === 'grin' ? open * 0.72 : 0.095), 1, -1)])}Z`,
                TEETH,
              )) +
          (shape === 'laugh' || shape === 'shout'
            ? fill(
                `${path([...spots(u => foot(u) - 0.09 * (1 - u * u)), ...spots(u => foot(u) + 0.05, 1, -1)])}Z`,
                '#E0707C',
              )
            : ''),
      ) +
      line(path(spots(top)), ink, 7)
    );
  }
  const narrow = shape === 'small' || shape === 'pout' ? 0.62 : 1;
  const spots = (v: (u: number) => number, from = -1, to = 1) => way(v, from * narrow, to * narrow);
  const part = (u: number) => Math.max(0, 1 - (u / narrow) ** 2);
  const upper = `${path([...spots(u => wave(u) - full * 0.062 * part(u) ** 0.8 * (1 - 0.3 * Math.exp(-((u / 0.16) ** 2)))), ...spots(wave, 1, -1)])}Z`;
  const lower = `${path([...spots(wave), ...spots(u => wave(u) + full * 0.085 * part(u) ** 0.7, 1, -1)])}Z`;
  return (
    fill(upper, paint ?? mix(tone, ink, 0.18), full > 0.5 ? 0.9 : 0.4) +
    fill(lower, tone, full > 0.5 ? 0.9 : 0.4) +
    line(path(spots(wave)), ink, 8.5) +
    (full <= 0.5 ? line(path(spots(u => wave(u) + 0.085, -0.4, 0.4)), ink, 5, 0.4) : '') +
    (shape === 'smile' || shape === 'smirk'
      ? line(path([at(1.06, bow(1) - 0.035), at(1.14, bow(1) + 0.02)]), ink, 6, 0.7)
      : '')
  );
}

/** What the years have drawn into a face. */
export function years(head: Solid, { age, skin, eyes, lips }: Features): string {
  if (age < 0.35) return '';
  const tone = shaded(skin, 0.62);
  const one = (spots: Spot[], width = 6, opacity = 0.8) => line(path(spots), tone, width, opacity);
  const sides = ([-1, 1] as const).filter(side => head.isSeen(side * 0.5, 0.3));
  const w = 0.31 * lips.wide;
  return (
    sides
      .map(side => {
        const at = (x: number, y: number) => head.on(side * x, y);
        const e = 0.4 * eyes.apart;
        return (
          // From the nose past the mouth, and below the eyes.
          one([at(0.21, 0.46), at(w + 0.07, 0.6), at(w + 0.1, 0.74)], 6 + age * 2) +
          one([at(e - 0.13, 0.16), at(e, 0.215), at(e + 0.15, 0.17)], 5.5, 0.4 + age * 0.4) +
          (age > 0.55 ? one([at(w + 0.06, 0.84), at(w + 0.1, 0.95), at(w + 0.04, 1.04)], 6) : '') +
          (age > 0.75 ? one([at(0.6, 0.36), at(0.66, 0.5), at(0.62, 0.64)], 6, 0.7) : '')
        );
      })
      .join('') + (age > 0.5 ? one([head.on(-0.34, -0.58), head.on(0, -0.615), head.on(0.34, -0.58)], 5.5, 0.6) : '')
  );
}

/** The side that the light does not reach, and the warmth of the cheeks. */
export function shadowOf(head: Solid, face: string, skin: string, { blush = 0 } = {}): string {
  // From the temple below the cheekbone and along the jaw; it ends before the chin.
  const way = [
    [-0.74, -1.1],
    [-0.84, -0.7],
    [-0.82, -0.3],
    [-0.88, 0],
    [-0.84, 0.22],
    [-0.7, 0.42],
    [-0.64, 0.62],
    [-0.56, 0.85],
    [-0.4, 1.02],
    [-0.2, 1.18],
    [0, 1.28],
  ] as const;
  const turned = (out: number, amount: number) => {
    const edge = flow(
      way.map(([x, y]) => [x - out, y + out * 0.4, 0]),
      4,
    ).map(([x, y]) => head.on(x, y));
    const [x, y] = edge.at(-1)!;
    return fill(`${path([...edge, [x + 300, y], [x + 300, 1200], [-200, 1200], [-200, 0]])}Z`, dimmed(skin, amount));
  };
  const cheek = (side: number) => {
    if (!head.isSeen(side * 0.56, 0.4)) return '';
    const [cx, cy] = head.on(side * 0.56, 0.42);
    return `<ellipse cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" rx="${head.isSeen(side * 0.8, 0.4) ? 46 : 28}" ry="30" fill="#E8485A" fill-opacity="${0.3 * blush}"/>`;
  };
  return clipped(face, turned(0, 0.07) + turned(0.1, 0.13) + (blush ? cheek(-1) + cheek(1) : ''));
}

export function ear(head: Solid, side: 1 | -1, skin: string, { age = 0, isPointed = false } = {}): string {
  const large = 1 + age * 0.3;
  const { wide } = head.own(0.1);
  const at = (back: number, y: number): Spot =>
    head.seen(side * (wide * 0.97 + back * 0.62 * large), head.low(0.1) + y * large, -0.12 - back * 0.8 * large);
  const rim = [
    at(0, -0.2),
    ...(isPointed
      ? [at(0.2, -0.34), at(0.46, -0.52), at(0.78, -0.72), at(0.62, -0.42), at(0.4, -0.14)]
      : [at(0.08, -0.27), at(0.2, -0.25), at(0.26, -0.12)]),
    at(0.24, 0.02),
    at(0.15, 0.14),
    at(0.09, 0.25),
    at(0.01, 0.26),
    at(-0.02, 0.1),
  ];
  const ink = inked(skin);
  return (
    fill(`${path(rim)}Z`, side < 0 ? shaded(skin, 0.12) : skin) +
    (isPointed
      ? line(path([at(0.1, -0.16), at(0.3, -0.24), at(0.52, -0.42)]), ink, 5.5, 0.7)
      : line(path([at(0.07, -0.14), at(0.16, -0.13), at(0.17, 0), at(0.09, 0.07)]), ink, 5.5, 0.7))
  );
}
