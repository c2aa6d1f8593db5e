import { lettering } from '../../../../../art/lib/letters';
import { disc, fill, line, many, place, rect, seen, shine, times } from '../../kit';
import type { Player, Put, Scene, Shown } from '../../stage';

/** Pictures of adventures fill all of the frame, whatever its shape: 0, 0 is the middle of it. */

export interface Frame {
  /** From the middle to the edges. */
  wide: number;
  high: number;
  isTall: boolean;
  /** In seconds. */
  now: number;
  time: number;
  told: string;
}

export function frameOf({ side, top, time, seconds, beat }: Scene): Frame {
  const isTall = top / 1.62 > side * 1.05;
  return {
    wide: side,
    high: isTall ? top / 1.62 : top / 1.8,
    isTall,
    now: time * seconds,
    time,
    told: beat.told ?? '',
  };
}

interface Aim {
  /** How much nearer the camera comes, and to what. */
  push?: number;
  at?: readonly [number, number];
  glow?: string;
  /** How much the ground trembles. */
  shake?: number;
}

/** All of it, and the camera comes nearer. */
export function framedAs(
  { time, now }: Frame,
  drawing: string,
  { push = 0.08, at = [0, 0], glow, shake = 0 }: Aim = {},
) {
  const zoom = 1 + push * time + (shake ? 0.02 : 0);
  const [dx, dy] = [shake * Math.sin(now * 61), shake * Math.cos(now * 53)];
  const aimed = (one: string) => seen(one, zoom, at[0] * (1 - 1 / zoom) + dx, at[1] * (1 - 1 / zoom) + dy);
  return {
    drawing: aimed(drawing),
    glow: glow && aimed(glow),
    view: { x: 0, y: 0, zoom: 1, isExact: true },
    isWhole: true,
    isAlone: true,
  } satisfies Shown;
}

/** So tall in the picture, whoever they are. */
export const tallAs = (one: Player, high: number, wide = high * 1.3) => Math.min(high / one.tall, wide / one.wide);
export const standing = (one: Player, high: number, put: Put = {}) => one.act({ ...put, scale: tallAs(one, high) });

/** Light that falls from a lamp: narrow above, wide on the ground. */
export const cone = (x: number, y: number, low: number, half: number, colour: string, opacity = 0.24) =>
  fill(`M${x - 26} ${y}H${x + 26}L${x + half} ${low}H${x - half}Z`, colour, { opacity }) +
  fill(`M${x - 18} ${y}H${x + 18}L${x + half * 0.6} ${low}H${x - half * 0.6}Z`, colour, { opacity: opacity * 0.8 }) +
  disc(x, low, half, colour, half * 0.16, { opacity: opacity * 1.3 });

/** Smoke that curls up from something small: a ribbon that gets wider, and thinner. */
export const curl = (x: number, y: number, now: number, part: number, size = 1, colour = '#DCE2EC') => {
  if (part <= 0) return '';
  const at = (own: number) => x + size * (own * 70 + 46 * own * Math.sin(own * 9 - now * 2.2));
  return times(12, i => {
    const [a, b] = [i / 12, (i + 1.15) / 12];
    return line(`M${at(a)} ${y - size * 420 * a}L${at(b)} ${y - size * 420 * b}`, colour, size * (7 + 44 * a), {
      opacity: 0.42 * part * (1 - a) ** 1.3,
      strokeLinecap: 'butt',
    });
  });
};

/** Mist, dust or spray that has no edge. */
export const haze = (x: number, y: number, half: number, up: number, colour: string, opacity = 0.5) =>
  opacity <= 0.005
    ? ''
    : `<g transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) scale(1 ${(up / half).toFixed(3)})">${shine(0, 0, half * 1.3, colour, opacity)}</g>`;

/** Houses as one sees them against the sky, with a light in some windows. */
export function houses(
  { wide, now }: Frame,
  {
    y,
    high,
    seed = 4,
    colour,
    lit = '#F6D27A',
    share = 0.3,
    step = 210,
  }: { y: number; high: number; seed?: number; colour: string; lit?: string; share?: number; step?: number },
) {
  const count = Math.ceil((wide * 2.3) / step);
  return many(count, seed, ({ between, next }, i) => {
    const [x, up, w] = [-wide * 1.15 + i * step, high * between(0.62, 1), step * between(0.98, 1.06)];
    const across = Math.max(2, Math.floor(w / 62));
    const down = Math.floor(up / 92);
    return (
      rect(x, y - up, w, up + 20, colour) +
      (i % 3 === 0 ? rect(x + w * 0.3, y - up - 44, 26, 50, colour) : '') +
      times(across * down, n => {
        if (next() > share) return '';
        const [cx, cy] = [n % across, Math.floor(n / across)];
        return rect(x + 18 + cx * ((w - 30) / across), y - up + 28 + cy * 88, 26, 42, lit, 3, {
          opacity: 0.7 + 0.2 * Math.sin(now * 1.3 + n + i),
        });
      })
    );
  });
}

/** Drops that are lit where they fall through a light. */
export const sparksUp = (
  now: number,
  x: number,
  y: number,
  part: number,
  { count = 26, colour = '#FFC46A', far = 500, wide = 160 } = {},
) =>
  part <= 0
    ? ''
    : many(count, 6, ({ between }) => {
        const own = (now * between(0.5, 1.1) + between(0, 1)) % 1;
        return disc(
          x + between(-wide, wide) * (0.3 + own),
          y - far * own,
          between(3, 9) * (1 - own * 0.6),
          colour,
          undefined,
          {
            opacity: part * (1 - own),
          },
        );
      });

/** Balls of fire and black smoke, from their bang on. */
export function blast(x: number, y: number, size: number, part: number, seed = 3) {
  if (part <= 0 || part >= 1) return '';
  const grown = 1 - (1 - part) ** 3;
  const ball = (r: number, tone: string, own: number, opacity = 1) =>
    many(9, own, ({ between }, i) => {
      const a = (i / 9) * 6.283;
      const far = size * r * grown * 0.62;
      return disc(
        x + Math.cos(a) * far,
        y + Math.sin(a) * far * 0.8 - size * 0.5 * part,
        size * r * grown * between(0.34, 0.55),
        tone,
        undefined,
        { opacity },
      );
    }) + disc(x, y - size * 0.5 * part, size * r * grown * 0.7, tone, undefined, { opacity });
  const fades = Math.max(0, 1 - Math.max(0, part - 0.55) / 0.45);
  return (
    ball(1.1, '#3A2C38', seed, 0.9 * fades) +
    ball(0.86, '#D2452A', seed + 1, Math.max(0, 1 - part * 1.25)) +
    ball(0.64, '#FF8A2E', seed + 2, Math.max(0, 1 - part * 1.4)) +
    ball(0.42, '#FFD86A', seed + 3, Math.max(0, 1 - part * 1.7)) +
    many(12, seed + 4, ({ between }) => {
      const a = between(-3.1, 0);
      const far = size * between(0.9, 2) * grown;
      return line(
        `M${x + Math.cos(a) * far * 0.8} ${y + Math.sin(a) * far * 0.8 + 160 * part * part}l${Math.cos(a) * 34} ${Math.sin(a) * 34}`,
        '#FFB45A',
        7,
        { opacity: 1 - part },
      );
    })
  );
}

export const flare = (x: number, y: number, r: number, colour: string, strength: number) =>
  shine(x, y, r, colour, Math.max(0, Math.min(1, strength)));

/** Words on a sign, in capitals: their middle is there, and they are so high. */
export function signed(text: string, x: number, y: number, high: number, colour: string) {
  const { drawing, width } = lettering(text.toUpperCase(), colour, { hasStars: false, weight: 6.4 });
  return place(drawing, { x: x - (width * high) / 68, y: y - high / 2, scale: high / 34 });
}
