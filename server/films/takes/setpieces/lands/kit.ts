import { beam, lamp, stop } from '../../../../../assets/src/lib/svg';
import type { Hour, Weather } from '../../../sets/set';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Canvas } from '../canvas';

/** What lands without anybody in them are painted with. 0, 0 is the middle of the picture; light comes from the left. */

export interface Land extends Canvas {
  /** What the wish says of it, in small letters. */
  told: string;
  hour: Hour;
  weather?: Weather;
  /** In seconds, and in parts of the film. */
  now: number;
  time: number;
  /** Where the ground begins, seen from the middle. */
  low: number;
  tones: Tones;
  isSnowy: boolean;
  isAutumn: boolean;
}

export interface Tones {
  sky: readonly string[];
  /** Hills from far to near. */
  hills: readonly [string, string, string];
  rock: readonly [string, string];
  cap: string;
  grass: readonly [string, string];
  water: readonly [string, string, string];
  leaf: readonly [string, string];
  wood: string;
  cloud: string;
  /** What the sun or the moon sends down. */
  light: string;
  /** Lit windows. */
  lamp: string;
  /** Whatever is right before us. */
  dark: string;
}

const HOURS: Readonly<Record<Hour, Tones>> = {
  dawn: {
    sky: ['#5C74C4', '#C79AC8', '#FFB9A0', '#FFE3B0'],
    hills: ['#C7A6C8', '#8E86BC', '#5E6AA0'],
    rock: ['#D8A8B8', '#8A7CB4'],
    cap: '#FFF1EC',
    grass: ['#8FB08A', '#4E7A78'],
    water: ['#FFD0B4', '#9AA4D4', '#4A629E'],
    leaf: ['#7FA585', '#55827A'],
    wood: '#5A4A62',
    cloud: '#FFE4E0',
    light: '#FFF0C4',
    lamp: '#FFD27A',
    dark: '#2E3A62',
  },
  day: {
    sky: ['#2F86D8', '#6FBCEE', '#C4E9F4', '#F2F8EC'],
    hills: ['#A4CBDC', '#74AFA6', '#4E9468'],
    rock: ['#9FB4CC', '#6A86A8'],
    cap: '#FFFFFF',
    grass: ['#8CCB62', '#4C9A54'],
    water: ['#A8E4EA', '#3FA4CC', '#1C6AA4'],
    leaf: ['#6CB85A', '#3E8E50'],
    wood: '#7A5640',
    cloud: '#FFFFFF',
    light: '#FFF6C8',
    lamp: '#FFE08A',
    dark: '#1E5A4A',
  },
  dusk: {
    sky: ['#35276E', '#9A3F86', '#F06A5E', '#FFC46A'],
    hills: ['#B45A80', '#74407E', '#452C64'],
    rock: ['#C8607A', '#5E3A78'],
    cap: '#FFD0B8',
    grass: ['#7A5A6E', '#3C2E56'],
    water: ['#FFB06A', '#B8507E', '#3E2A66'],
    leaf: ['#6A4468', '#472E58'],
    wood: '#3A2248',
    cloud: '#FF9E86',
    light: '#FFE49A',
    lamp: '#FFCB6A',
    dark: '#1F143C',
  },
  night: {
    sky: ['#060A28', '#122052', '#28427E', '#4A6AA4'],
    hills: ['#2E4A82', '#1E3264', '#132248'],
    rock: ['#48649C', '#223668'],
    cap: '#C4D6F2',
    grass: ['#24466A', '#122A4A'],
    water: ['#5A80BC', '#1E3A74', '#0A1838'],
    leaf: ['#1E4460', '#143048'],
    wood: '#16203E',
    cloud: '#4A629A',
    light: '#F4F0D4',
    lamp: '#FFC85A',
    dark: '#060C22',
  },
};
const GREY = { day: ['#43566E', '#728AA0', '#A4B6C0', '#C8D2D2'], night: ['#0A1024', '#1C2A4A', '#34486C', '#50668A'] };

/** A colour between two. */
export function blend(a: string, b: string, part: number) {
  const at = (text: string, i: number) => Number.parseInt(text.slice(1 + 2 * i, 3 + 2 * i), 16);
  return `#${[0, 1, 2]
    .map(i =>
      Math.round(mix(at(a, i), at(b, i), part))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

export function tonesOf(hour: Hour, weather: Weather | undefined, isSnowy: boolean, isAutumn: boolean): Tones {
  const tones = HOURS[hour];
  const isGrey = weather === 'rain' || weather === 'storm' || weather === 'fog';
  const own = isAutumn && hour !== 'night' ? { ...tones, leaf: ['#F09A3A', '#C8562E'] as const } : tones;
  const white = isSnowy
    ? { ...own, grass: [blend('#FFFFFF', tones.sky[2]!, 0.12), blend('#C4D4EE', tones.sky[1]!, 0.3)] as const }
    : own;
  if (!isGrey) return white;
  const sky =
    hour === 'night' ? GREY.night : GREY.day.map((one, i) => blend(one, tones.sky[i]!, weather === 'fog' ? 0.4 : 0.16));
  const dull = (one: string, part = 0.45) => blend(one, sky[1]!, part);
  return {
    ...white,
    sky,
    hills: white.hills.map((one, i) => dull(one, 0.66 - i * 0.16)) as unknown as Tones['hills'],
    rock: [dull(white.rock[0]), dull(white.rock[1])],
    cap: dull(white.cap, 0.25),
    grass: [dull(white.grass[0], 0.4), dull(white.grass[1], 0.36)],
    water: [dull(white.water[0], 0.6), dull(white.water[1], 0.55), dull(white.water[2], 0.4)],
    cloud: hour === 'night' ? '#2C3C5E' : '#5E7288',
  };
}

const short = (value: number) => value.toFixed(1);

/** A line of hills from edge to edge, and all that lies below it. */
export function ridge({ wide, high }: Land, y: number, up: number, seed: number, colour: string, ink = {}) {
  const count = 44;
  const points = Array.from({ length: count + 1 }, (_, i) => {
    const x = -wide * 1.2 + (i * wide * 2.4) / count;
    const at = (x / 450) * 2.2;
    return `${short(x)} ${short(y - up * (0.5 + 0.3 * Math.sin(at + seed * 1.7) + 0.2 * Math.sin(at * 2.3 + seed)))}`;
  });
  return fill(`M${-wide * 1.2} ${high * 1.3}L${points.join('L')}L${wide * 1.2} ${high * 1.3}Z`, colour, ink);
}

/** Mountains with snow on them: one side in the light, the other in their own shadow. */
export function peaks({ wide, tones }: Land, y: number, up: number, seed: number, isCapped = true, rock = tones.rock) {
  const count = Math.max(4, Math.round((wide * 2.4) / up / 0.8));
  return many(count, seed, ({ between }, i) => {
    const x = -wide * 1.15 + (i * wide * 2.3) / (count - 1) + between(-0.2, 0.2) * up;
    const h = up * between(0.6, 1);
    const half = h * between(0.72, 0.95);
    const lean = half * between(0.05, 0.32);
    const cap = (dx: number, dy: number) => `${short(x + dx * half)} ${short(y - h + dy * h)}`;
    return (
      fill(`M${short(x - half)} ${y + 6}L${short(x)} ${short(y - h)}L${short(x + lean)} ${y + 6}Z`, rock[0]) +
      fill(`M${short(x)} ${short(y - h)}L${short(x + half)} ${y + 6}H${short(x + lean - 1)}Z`, rock[1]) +
      (isCapped
        ? fill(
            `M${cap(0, 0)}L${cap(-0.36, 0.36)}L${cap(-0.2, 0.32)}L${cap(-0.12, 0.44)}L${cap(0, 0.3)}L${cap((lean / half) * 0.34, 0.38)}Z`,
            tones.cap,
          ) +
          fill(
            `M${cap(0, 0)}L${cap((lean / half) * 0.34, 0.38)}L${cap(0.2, 0.3)}L${cap(0.3, 0.4)}L${cap(0.34, 0.34)}Z`,
            blend(tones.cap, rock[1], 0.4),
          )
        : '')
    );
  });
}

/** A row of firs, the same in each picture. */
export const firs = (
  { wide }: Land,
  y: number,
  up: number,
  { seed = 3, count = 22, colour = '#1E3A3A', from = -1.1, to = 1.1, snow = '' } = {},
) => {
  let white = '';
  let all = '';
  many(count, seed, ({ between }, i) => {
    const x = mix(from, to, (i + between(-0.3, 0.3)) / Math.max(1, count - 1)) * wide;
    const [h, foot] = [up * between(0.6, 1.05), y + between(-0.04, 0.1) * up];
    for (const k of [0, 1, 2]) {
      const [top, w] = [foot - h + k * h * 0.24, h * (0.15 + k * 0.075)];
      all += `M${short(x)} ${short(top)}L${short(x + w)} ${short(top + h * 0.46)}H${short(x - w)}Z`;
      if (snow)
        white += `M${short(x)} ${short(top)}L${short(x + w * 0.5)} ${short(top + h * 0.23)}L${short(x + w * 0.1)} ${short(top + h * 0.17)}L${short(x - w * 0.66)} ${short(top + h * 0.3)}Z`;
    }
    return '';
  });
  return fill(all, colour) + (white && fill(white, snow));
};

/** A tree in leaf, whose crown moves a little. */
export function tree(
  x: number,
  y: number,
  h: number,
  [light, dark]: readonly [string, string],
  wood: string,
  bend = 0,
) {
  const blobs = [
    [-0.24, -0.52, 0.2],
    [0.24, -0.54, 0.2],
    [0, -0.72, 0.26],
    [-0.14, -0.62, 0.22],
    [0.16, -0.66, 0.22],
  ] as const;
  const at = (dy: number) => x + bend * -dy;
  return (
    fill(
      `M${x - h * 0.05} ${y}Q${x - h * 0.02} ${y - h * 0.3} ${at(-0.5) - h * 0.02} ${y - h * 0.55}H${at(-0.5) + h * 0.03}Q${x + h * 0.02} ${y - h * 0.3} ${x + h * 0.06} ${y}Z`,
      wood,
    ) +
    blobs.map(([dx, dy, r]) => disc(at(dy) + dx * h, y + dy * h, r * h, dark)).join('') +
    blobs.map(([dx, dy, r]) => disc(at(dy) + (dx - 0.05) * h, y + (dy - 0.045) * h, r * h * 0.74, light)).join('')
  );
}

/** Clouds with a flat foot that drift along. */
export const clouds = (
  { wide, high, now, tones }: Land,
  count: number,
  seed = 5,
  from = -0.9,
  to = -0.35,
  opacity = 0.75,
) =>
  many(count, seed, ({ between }) => {
    const [w, fast] = [between(90, 190), between(5, 14)];
    const x = ((between(0, 2.8) * wide + now * fast) % (2.8 * wide)) - 1.4 * wide;
    const y = between(from, to) * high;
    return place(
      fill(
        `M${-w} 0Q${-w} -26 ${-w * 0.66} -28Q${-w * 0.5} -74 ${-w * 0.1} -60Q${w * 0.14} -96 ${w * 0.42} -56Q${w * 0.8} -60 ${w * 0.82} -24Q${w} -20 ${w} 0Z`,
        tones.cloud,
        { opacity },
      ),
      { x, y, scale: 1 },
    );
  });

/** Blades right before us, which the wind bends. */
export function blades(
  { wide, high, now, weather }: Land,
  colour: string,
  { up = 90, count = 90, seed = 8, y = high * 1.06 } = {},
) {
  const wind = weather === 'wind' || weather === 'storm' ? 2.4 : 1;
  let all = '';
  many(count, seed, ({ between }) => {
    const [x, h] = [between(-1.1, 1.1) * wide, up * between(0.4, 1)];
    const lean = h * 0.22 * wind * (0.6 + Math.sin(now * 1.4 * wind + x / 160)) + between(-0.16, 0.16) * h;
    all += `M${short(x - 5)} ${short(y)}Q${short(x)} ${short(y - h * 0.6)} ${short(x + lean)} ${short(y - h)}Q${short(x + 5)} ${short(y - h * 0.5)} ${short(x + 7)} ${short(y)}Z`;
    return '';
  });
  return fill(all, colour);
}

/** Water from `top` down, with the light that lies on it. */
export function water({ wide, high, now, tones, weather }: Land, top: number, at?: number, strength = 1) {
  const foot = high * 1.2;
  const isRough = weather === 'storm' || weather === 'wind';
  return (
    rect(-wide * 1.2, top, wide * 2.4, foot - top, beam([...tones.water], 0, top, 0, high)) +
    many(34, 12, ({ between }, i) => {
      const part = between(0, 1) ** 1.5;
      const x = between(-1.1, 1.1) * wide + (26 + 30 * part) * Math.sin(now * (isRough ? 1.6 : 0.7) + i);
      return line(
        `M${short(x)} ${short(mix(top + 6, high, part))}h${short(24 + 120 * part)}`,
        tones.water[0],
        2 + 4 * part,
        { opacity: 0.4 },
      );
    }) +
    (at === undefined
      ? ''
      : times(20, i => {
          const part = i / 19;
          const half = (26 + 90 * part) * (0.7 + 0.3 * Math.sin(now * 2.4 + i * 1.9));
          return line(
            `M${short(at - half + 12 * Math.sin(now * 1.3 + i))} ${short(mix(top + 5, high * 0.98, part ** 1.3))}h${short(2 * half)}`,
            tones.light,
            4 + 7 * part,
            {
              opacity: (0.75 - 0.4 * part) * strength,
            },
          );
        }))
  );
}

/** Banks of fog that wander. */
export const fogs = ({ wide, high, now, tones }: Land, from: number, to: number, strength = 0.55, count = 9) =>
  many(count, 21, ({ between }, i) => {
    const x = ((between(0, 3) * wide + now * between(18, 46)) % (3 * wide)) - 1.5 * wide;
    return place(disc(0, 0, 100, softly(tones.sky[3]!), 100, { opacity: strength }), {
      x,
      y: mix(from, to, i / Math.max(1, count - 1)) * high,
      scale: 1,
    }).replace('scale(1 1)', `scale(${short((wide / 450) * between(3, 5))} ${short(between(0.5, 1))})`);
  });
const softly = (colour: string) => lamp([stop(0, colour, 1), stop(0.5, colour, 0.6), stop(1, colour, 0)], 0, 0, 100);

/** Smoke that rises from a chimney or a fire. */
export const smoke = (now: number, x: number, y: number, size: number, colour = '#E8E8F0', opacity = 0.5) =>
  times(6, i => {
    const own = (now * 0.22 + i / 6) % 1;
    return disc(
      x + size * 2.4 * own * own + size * 0.4 * Math.sin(now + i * 2),
      y - size * 6 * own,
      size * (0.4 + own * 1.1),
      colour,
      undefined,
      {
        opacity: opacity * Math.min(1, own * 6) * (1 - own),
      },
    );
  });
