import { mix } from '../../assets/src/lib/colour';
import { type Canvas, dice, fbm, light, noise, smoothstep } from '../../assets/src/world/light';
import {
  type air,
  city,
  clouds,
  dot,
  firs,
  fog,
  orb,
  ridge,
  silhouette,
  sky,
  stars,
  water,
} from '../../assets/src/world/scenery';
import { shape } from '../../assets/src/world/shapes';

export interface Palette {
  sky: string[];
  far: string;
  middle: string;
  near: string;
  /** The strong light, and what fills the shadows. */
  key: string;
  shadow: string;
  /** Windows, lamps, fires. */
  glow: string;
  sun: string;
  hasStars?: boolean;
}

export const palettes = {
  day: {
    sky: ['#2F7CC4', '#74BEE6', '#E2F2F4'],
    far: '#7FA8C0',
    middle: '#4E8A68',
    near: '#2C5A44',
    key: '#FFF0D0',
    shadow: '#5A86B8',
    glow: '#FFE0A0',
    sun: '#FFF6DC',
  },
  dawn: {
    sky: ['#3E4E92', '#B084AC', '#FFC2A4', '#FFE8CC'],
    far: '#8E74A4',
    middle: '#5E5080',
    near: '#352C54',
    key: '#FFDCC4',
    shadow: '#6A5AA0',
    glow: '#FFD08A',
    sun: '#FFF2DC',
  },
  dusk: {
    sky: ['#2A1A4E', '#8A3A62', '#F27A4A', '#FFD28A'],
    far: '#8A4262',
    middle: '#4E2450',
    near: '#241232',
    key: '#FFB878',
    shadow: '#5E2E74',
    glow: '#FFC070',
    sun: '#FFEAB8',
  },
  night: {
    sky: ['#070B24', '#16265E', '#3A4E96', '#6A7CB8'],
    far: '#2C3C7C',
    middle: '#182250',
    near: '#0B102C',
    key: '#C4D4FF',
    shadow: '#2E3E94',
    glow: '#FFC46A',
    sun: '#EEF2FF',
    hasStars: true,
  },
  grey: {
    sky: ['#1E2836', '#465466', '#8494A0'],
    far: '#66788A',
    middle: '#3A4858',
    near: '#1E2834',
    key: '#E4EEF8',
    shadow: '#506884',
    glow: '#FFD08A',
    sun: '#D8E2EA',
  },
} satisfies Record<string, Palette>;
export type HourName = keyof typeof palettes;

export type WeatherName = Parameters<typeof air>[1] | 'fog';

/** Everything in the light of one colour, as bright as before. */
export function tinted(palette: Palette, colour: string, amount = 0.42): Palette {
  const tint = (one: string, by = amount) => mix(one, mix(one, colour, 0.85), by);
  return {
    ...palette,
    sky: palette.sky.map((one, i) => tint(one, amount + i * 0.06)),
    far: tint(palette.far),
    middle: tint(palette.middle),
    near: tint(palette.near, amount * 0.6),
    key: tint(palette.key, amount * 0.5),
    shadow: tint(palette.shadow),
  };
}

interface View {
  c: Canvas;
  /** The height of the picture and the size of things in it, both in widths. */
  h: number;
  u: number;
  p: Palette;
  random: () => number;
  seed: number;
}

const lamp = (c: Canvas, x: number, y: number, colour: string, size = 0.02, strength = 1) => {
  dot(c, x, y, size * 5, light(colour), 0.35 * strength);
  dot(c, x, y, size, light(colour), 2.4 * strength);
};

/** The sky with what stands in it, down to the horizon. */
function heaven({ c, h, u, p, random, seed }: View, horizon = 0.62) {
  sky(c, p.sky, h * horizon);
  if (p.hasStars) stars(c, { to: h * horizon * 0.8, seed });
  clouds(c, p.sky.at(-1)!, { seed, from: 0, to: h * horizon, cover: 0.32 + random() * 0.2, strength: 0.4, flat: 3 });
  const x = 0.2 + random() * 0.6;
  const y = h * (p.hasStars ? 0.16 + random() * 0.1 : horizon - 0.2 + random() * 0.1);
  orb(c, x, y, (0.06 + random() * 0.05) * u, p.sun, { craters: p.hasStars ? 0.25 : 0, glow: 0.65 });
  return { x, y };
}

/** A wall that is bright near a lamp, with boards or shelves. */
function wall({ c, p, seed }: View, x: number, y: number, across: boolean, step: number) {
  const [dark, bright] = [light(mix(p.near, '#5A2E1E', 0.55)), light(mix(p.glow, '#C87A3A', 0.4))];
  c.paint(null, (u, v) => {
    const near = Math.max(0.06, 1 - Math.hypot(u - x, v - y) / 1.25);
    const line = smoothstep(0.06, 0, Math.abs((((across ? v : u) / step) % 1) - 0.5) - 0.4) * 0.45;
    const grain = line + fbm(u * 5, v * 5, seed, 3) * 0.5;
    return [0, 1, 2].map(k => dark[k]! * (0.45 + near) + bright[k]! * grain * near * near) as [number, number, number];
  });
}

const flowers = ({ c, h, u, random }: View, from: number, tones: string[], count = 160) => {
  for (const tone of tones) {
    let heads = '';
    for (let i = 0; i < count / tones.length; i++) {
      const deep = random() ** 1.6;
      const r = (2.5 + deep * 11) * u;
      heads += `<circle cx="${random() * 1000}" cy="${(h * (from + deep * (1 - from)) + 0.01) * 1000}" r="${r}" opacity="${0.55 + deep * 0.4}"/>`;
    }
    c.paint(c.shape(heads), light(tone));
  }
};

/** Where a picture can be set. Each is painted from far to near. */
export const places = {
  castle(view: View) {
    const { c, h, u, p, random, seed } = view;
    const sun = heaven(view);
    ridge(c, h * 0.62, p.far, { height: 0.2 * u, seed, mist: p.sky.at(-1) });
    const x = sun.x > 0.5 ? 0.34 : 0.64;
    silhouette(c, shape('castle', x, h * 0.68, (0.44 + random() * 0.1) * u), p.middle, {
      rim: p.key,
      from: [sun.x - x, -0.6],
    });
    for (let i = 0; i < 7; i++)
      lamp(c, x + (random() - 0.5) * 0.3 * u, h * 0.655 - random() * 0.16 * u, p.glow, 0.005 * u, 0.7);
    ridge(c, h * 0.68, p.near, { height: 0.07 * u, seed: seed + 3, sharp: 0.2 });
    firs(c, h * 0.84, mix(p.near, '#04030C', 0.4), { size: 0.12 * u, seed });
  },
  city(view: View) {
    const { c, h, u, p, seed } = view;
    const sun = heaven(view, 0.66);
    const neon = p.hasStars ? ['#FF4A9A', '#4AE0FF', '#B06AFF'] : [];
    city(c, h * 0.68, p.far, { height: 0.42 * u, seed, count: 18, windows: p.glow, lit: 0.2, strength: 0.8 });
    fog(c, h * 0.52, h * 0.14, p.sky.at(-1)!, { strength: 0.5 });
    city(c, h * 0.82, p.middle, {
      height: 0.5 * u,
      seed: seed + 9,
      count: 11,
      windows: p.glow,
      lit: 0.34,
      signs: neon,
    });
    if (p.hasStars) water(c, h * 0.84, p.near, { ripple: 0.7, mirror: 0.8 });
    else ridge(c, h * 0.86, p.near, { height: 0.02, sharp: 0 });
    c.rays(sun.x, sun.y, light(p.sun), 0.4);
  },
  forest(view: View) {
    const { c, h, u, p, random, seed } = view;
    const sun = heaven(view, 0.8);
    for (const [i, tone] of [p.far, mix(p.far, p.middle, 0.6), p.middle].entries()) {
      firs(c, h * (0.56 + i * 0.12), tone, { size: (0.22 + i * 0.09) * u, seed: seed + i, count: 22 - i * 5 });
      fog(c, h * (0.52 + i * 0.12), h * 0.12, p.sky.at(-1)!, { seed: seed + i, strength: 0.5 });
    }
    let trunks = '';
    for (const side of [0.02, 0.13, 0.9, 1]) {
      const wide = (26 + random() * 34) * u;
      trunks += `<path d="M${side * 1000 - wide} ${h * 1000 + 10}C${side * 1000 - wide * 0.4} ${h * 700} ${side * 1000 - wide * 0.5} ${h * 300} ${side * 1000 - wide * 0.3} -10h${wide * 0.8}C${side * 1000 + wide * 0.4} ${h * 300} ${side * 1000 + wide * 0.5} ${h * 700} ${side * 1000 + wide} ${h * 1000 + 10}Z"/>`;
    }
    silhouette(c, trunks, p.near, { rim: p.key, from: [sun.x - 0.5, -0.2], strength: 0.6 });
    c.rays(sun.x, sun.y, light(p.key), 0.9);
  },
  mountains(view: View) {
    const { c, h, u, p, seed } = view;
    heaven(view);
    const snow = mix(p.key, '#FFFFFF', 0.5);
    ridge(c, h * 0.58, p.far, { height: 0.42 * u, scale: 1.6, seed, lit: snow, mist: p.sky.at(-1) });
    ridge(c, h * 0.7, p.middle, { height: 0.22 * u, scale: 2.4, seed: seed + 5, mist: p.far });
    ridge(c, h * 0.84, p.near, { height: 0.1 * u, seed: seed + 8, sharp: 0.3 });
    firs(c, h * 0.93, mix(p.near, '#04030C', 0.35), { size: 0.1 * u, seed });
  },
  sea(view: View) {
    const { c, h, u, p, random, seed } = view;
    const sun = heaven(view, 0.58);
    const x = sun.x > 0.5 ? 0.16 : 0.86;
    ridge(c, h * 0.585, p.far, { height: 0.05 * u, seed, sharp: 0.4 });
    silhouette(c, shape('lighthouse', x, h * 0.6, (0.4 + random() * 0.1) * u), p.middle, {
      rim: p.key,
      from: [sun.x - x, -0.3],
    });
    water(c, h * 0.6, mix(p.middle, '#0C5A7A', 0.5), { ripple: 1.3, seed });
    ridge(c, h * 0.99, p.near, { height: 0.07 * u, seed: seed + 2, scale: 3 });
  },
  desert(view: View) {
    const { c, h, u, p, seed } = view;
    const sun = heaven(view, 0.58);
    const sand = mix(p.middle, '#E8A858', p.hasStars ? 0.25 : 0.75);
    ridge(c, h * 0.58, mix(sand, p.far, 0.5), { height: 0.16 * u, seed, sharp: 0.8, scale: 1.4, mist: p.sky.at(-1) });
    for (const [x, size] of [
      [0.3, 0.34],
      [0.62, 0.22],
    ] as const) {
      const [foot, top] = [h * 640, h * 640 - size * u * 620];
      const tone = mix(sand, p.far, 0.25);
      silhouette(
        c,
        `<path d="M${(x - size / 2) * 1000} ${foot}L${x * 1000} ${top}L${(x + size / 2) * 1000} ${foot}Z"/>`,
        tone,
      );
      const dark = `<path d="M${x * 1000} ${top}L${(x + size / 2) * 1000} ${foot}H${(x + size * 0.12) * 1000}Z"/>`;
      silhouette(c, dark, mix(tone, p.near, 0.5));
    }
    ridge(c, h * 0.68, sand, {
      height: 0.1 * u,
      seed: seed + 4,
      sharp: 0,
      scale: 1.3,
      lit: p.key,
      from: sun.x > 0.5 ? 1 : -1,
    });
    ridge(c, h * 0.85, mix(sand, p.near, 0.4), { height: 0.1 * u, seed: seed + 7, sharp: 0, scale: 1.1, lit: p.key });
  },
  space(view: View) {
    const { c, h, u, p, random, seed } = view;
    sky(c, ['#03040E', '#0B0F2C', '#05060F'], h);
    stars(c, { count: 700, to: h * 1.4, seed });
    clouds(c, mix(p.sky[1]!, '#8A4AE0', 0.5), { seed, cover: 0.42, strength: 0.7, flat: 1, scale: 2 });
    clouds(c, mix(p.key, '#4AC0FF', 0.5), { seed: seed + 5, cover: 0.3, strength: 0.45, flat: 1, scale: 2.6 });
    const x = 0.25 + random() * 0.5;
    const size = (0.2 + random() * 0.1) * u;
    orb(c, x, h * 0.34, size, mix(p.far, p.sky.at(-1)!, 0.6), { phase: 0.5, craters: 0.4, strength: 1.1, glow: 0.5 });
    const ring = c.mask((a, b) => {
      const [dx, dy] = [a - x, (b - h * 0.34) * 3.6 + (a - x) * 0.9];
      const far = Math.hypot(dx, dy) / size;
      const isBehind = Math.hypot(a - x, b - h * 0.34) < size && dy < 0;
      return isBehind
        ? 0
        : smoothstep(1.35, 1.45, far) * (1 - smoothstep(1.9, 2.05, far)) * (0.5 + 0.5 * Math.sin(far * 40));
    });
    c.shine(ring, light(p.key), 0.8);
  },
  room(view: View) {
    const { c, h, u, p } = view;
    wall(view, 0.7, h * 0.3, true, 0.13);
    const [left, top, wide, tall] = [120, h * 170, 270, h * 300];
    const pane = c.shape(`<path d="M${left} ${top}h${wide}v${tall}h${-wide}Z"/>`);
    c.paint(pane, light(p.sky.at(-2)!, 1.1));
    c.shine(c.blur(pane, 0.06), light(p.sky.at(-1)!), 0.5);
    silhouette(
      c,
      `<path fill-rule="evenodd" d="M${left - 16} ${top - 16}h${wide + 32}v${tall + 32}h${-wide - 32}ZM${left} ${top}v${tall / 2 - 6}h${wide / 2 - 6}v${-tall / 2 + 6}ZM${left + wide / 2 + 6} ${top}v${tall / 2 - 6}h${wide / 2 - 6}v${-tall / 2 + 6}ZM${left} ${top + tall / 2 + 6}v${tall / 2 - 6}h${wide / 2 - 6}v${-tall / 2 + 6}ZM${left + wide / 2 + 6} ${top + tall / 2 + 6}v${tall / 2 - 6}h${wide / 2 - 6}v${-tall / 2 + 6}Z"/>`,
      mix(p.near, '#3A1C12', 0.6),
      { rim: p.glow, from: [1, -0.3], strength: 0.5 },
    );
    const glasses = ['#3A8A6A', '#B8503A', '#C8963A', '#5A6AA8'].map(tone => mix(tone, p.near, 0.15));
    for (const [i, tone] of glasses.entries()) {
      let bottles = '';
      for (let k = i; k < 14; k += 4) {
        const [x, y] = [520 + (k % 7) * 66, h * (k < 7 ? 470 : 620)];
        const tall = (70 + ((k * 37) % 50)) * u;
        bottles += `<path d="M${x} ${y}v${-tall}c0 -14 10 -14 12 -30v-26h14v26c2 16 12 16 12 30v${tall}Z"/>`;
      }
      silhouette(c, bottles, tone, { rim: p.glow, from: [0.2, -1], strength: 0.8, width: 0.006 });
    }
    silhouette(c, `<path d="M490 ${h * 470}h480v14h-480ZM490 ${h * 620}h480v14h-480Z"/>`, '#24120E', { rim: p.glow });
    silhouette(c, `<path d="M700 -10h8v${h * 230}h-8Z"/>`, '#140A0C');
    lamp(c, 0.704, h * 0.25, p.glow, 0.045 * u, 1.1);
    silhouette(c, `<path d="M-10 ${h * 860}H1010V${h * 1010}H-10Z"/>`, mix(p.near, '#4A2414', 0.6), {
      rim: p.glow,
      from: [0.3, -1],
      strength: 0.8,
    });
  },
  library(view: View) {
    const { c, h, u, p, random } = view;
    wall(view, 0.5, h * 0.34, true, 0.4);
    const tones = ['#8A2E2A', '#2E4A7A', '#3A6A4A', '#B8863A', '#5A3468', '#7A4A2E'].map(tone =>
      mix(tone, p.near, 0.15),
    );
    const rows = Math.ceil(h / 0.17);
    const backs = tones.map(() => '');
    for (let row = 0; row < rows; row++) {
      for (let x = 10; x < 990; ) {
        const wide = 16 + random() * 24;
        const tall = 92 + random() * 52;
        if (random() > 0.06)
          backs[Math.floor(random() * tones.length)] +=
            `<path d="M${x} ${row * 170 + 160 - tall}h${wide}v${tall}h${-wide}Z"/>`;
        x += wide + 2;
      }
    }
    for (const [i, back] of backs.entries())
      silhouette(c, back, tones[i]!, { rim: p.glow, from: [0.4, -1], strength: 0.35, width: 0.005 });
    let boards = '';
    for (let row = 0; row < rows; row++) boards += `<path d="M0 ${row * 170 + 158}h1000v14h-1000Z"/>`;
    silhouette(c, boards, '#24120E', { rim: p.glow, strength: 0.4 });
    c.paint(
      c.mask((a, b) => smoothstep(0.2, 0.95, Math.hypot(a - 0.5, (b - h * 0.36) * 0.8))),
      light('#0C0610'),
      0.72,
    );
    lamp(c, 0.5, h * 0.15, p.glow, 0.035 * u, 1);
  },
  temple(view: View) {
    const { c, h, u, p, seed } = view;
    const sun = heaven(view);
    ridge(c, h * 0.6, p.far, { height: 0.24 * u, seed, scale: 2.2, mist: p.sky.at(-1) });
    const x = sun.x > 0.5 ? 0.3 : 0.7;
    silhouette(c, shape('temple', x, h * 0.73, 0.44 * u), p.middle, { rim: p.key, from: [sun.x - x, -0.5] });
    ridge(c, h * 0.74, p.near, { height: 0.05 * u, seed: seed + 4, sharp: 0.1 });
    silhouette(c, shape('gate', 1 - x, h * 0.9, 0.3 * u), mix('#C8342A', p.near, 0.35), {
      rim: p.key,
      from: [sun.x - 0.5, -0.6],
    });
    silhouette(c, shape('tree', x > 0.5 ? 0.96 : 0.05, h * 0.98, 0.66 * u), p.near);
  },
  village(view: View) {
    const { c, h, u, p, random, seed } = view;
    heaven(view);
    ridge(c, h * 0.6, p.far, { height: 0.14 * u, seed, sharp: 0.2, mist: p.sky.at(-1) });
    for (const [row, tone] of [p.middle, p.near].entries()) {
      let houses = '';
      const doors: [number, number][] = [];
      for (let i = 0; i < 6; i++) {
        const size = (0.13 + row * 0.07 + random() * 0.05) * u;
        const [x, y] = [(i + 0.2 + random() * 0.6) / 6, h * (0.68 + row * 0.14) + random() * 0.03];
        houses += shape('house', x, y, size, random() > 0.5);
        doors.push([x - size * 0.16, y - size * 0.24], [x + size * 0.18, y - size * 0.24]);
      }
      ridge(c, h * (0.69 + row * 0.15), tone, { height: 0.03, seed: seed + row, sharp: 0 });
      silhouette(c, houses, mix(tone, '#6A3A2E', 0.35), { rim: p.key, strength: 0.6 });
      for (const [x, y] of doors) lamp(c, x, y, p.glow, 0.008 * (1 + row) * u, 0.7);
    }
  },
  cave(view: View) {
    const { c, h, u, p, random, seed } = view;
    sky(c, ['#07070F', mix(p.middle, '#142A3E', 0.5), '#05050C'], h);
    const x = 0.3 + random() * 0.4;
    c.shine(
      c.mask((a, b) => smoothstep(0.55, 0, Math.hypot(a - x, (b - h * 0.46) * 0.8))),
      light(mix(p.far, p.key, 0.3)),
      0.5,
    );
    const rock = c.mask((a, b) => {
      const roof = h * (0.1 + 0.3 * fbm(a * 3.2, 1, seed, 5)) + Math.abs(a - x) ** 2 * h * 0.9;
      const floor = h * (0.9 - 0.26 * fbm(a * 3, 7, seed + 4, 5)) - Math.abs(a - x) ** 2 * h * 0.7;
      return Math.max(smoothstep(roof + 0.008, roof, b), smoothstep(floor, floor + 0.008, b));
    });
    c.paint(rock, light(mix(p.near, '#0A0A14', 0.5)));
    c.shine(c.rim(rock, x - 0.5, -0.3, 0.014), light(p.glow), 0.6);
    for (const [i, tone] of ['#6AE0FF', '#B08AFF'].entries()) {
      let spikes = '';
      for (let k = 0; k < 7; k++) {
        const [sx, size] = [random() * 1000, (110 + random() * 260) * u];
        spikes += `<path transform="translate(${sx} ${h * (880 + random() * 110)}) rotate(${random() * 50 - 25})" d="M${-size * 0.2} 0L${-size * 0.24} ${-size * 0.7}L0 ${-size}L${size * 0.22} ${-size * 0.66}L${size * 0.2} 0Z"/>`;
      }
      const mask = c.shape(spikes);
      c.shine(c.blur(mask, 0.03), light(tone), 0.8);
      c.paint(mask, light(mix(tone, p.near, i * 0.3), 0.9));
    }
  },
  meadow(view: View) {
    const { c, h, u, p, seed } = view;
    heaven(view, 0.58);
    ridge(c, h * 0.58, p.far, { height: 0.14 * u, seed, sharp: 0.1, mist: p.sky.at(-1) });
    ridge(c, h * 0.68, mix(p.middle, '#6AB85A', 0.3), { height: 0.07 * u, seed: seed + 4, sharp: 0, lit: p.key });
    silhouette(c, shape('tree', seed % 2 ? 0.86 : 0.14, h * 0.76, 0.42 * u), p.near, { rim: p.key });
    ridge(c, h * 0.8, mix(p.middle, p.near, 0.5), { height: 0.04 * u, seed: seed + 6, sharp: 0 });
    flowers(
      view,
      0.76,
      ['#FFF2F8', '#F08AB8', '#F2D25A', '#B89AF8'].map(tone => mix(tone, p.near, p.hasStars ? 0.35 : 0.08)),
    );
  },
  underwater(view: View) {
    const { c, h, u, p, random, seed } = view;
    sky(c, ['#C8F6FF', '#3AB4CC', '#0C5A80', '#04202E'], h);
    c.shine(
      c.mask(
        (x, y) =>
          smoothstep(0.52, 0.8, fbm(((x - 0.5) / (0.35 + y * 0.7)) * 3 + seed, y * 0.7, 5, 3)) * Math.exp(-y * 1.6),
      ),
      light('#D8FBFF'),
      1,
    );
    ridge(c, h * 0.84, '#0C4458', { height: 0.14 * u, seed, scale: 3 });
    for (const tone of ['#F0705A', '#E85A9A', '#F2B04A']) {
      let coral = '';
      for (let i = 0; i < 4; i++) {
        const [x, size] = [random() * 1000, (90 + random() * 120) * u];
        for (let arm = -2; arm <= 2; arm++)
          coral += `<path d="M${x} ${h * 980}C${x} ${h * 980 - size * 0.5} ${x + arm * size * 0.2} ${h * 980 - size * 0.5} ${x + arm * size * 0.27} ${h * 980 - size * (1 - Math.abs(arm) * 0.13)}" fill="none" stroke="#000" stroke-width="${size * 0.12}" stroke-linecap="round"/>`;
      }
      silhouette(c, coral, mix(tone, '#04384E', 0.35), { rim: '#D8FBFF', strength: 0.4 });
    }
    for (let i = 0; i < 40; i++) dot(c, random(), random() * h, 0.002 + random() ** 3 * 0.01, light(p.key), 0.5);
  },
  stage(view: View) {
    const { c, h, p, seed } = view;
    const cloth = mix('#A81A30', p.shadow, 0.2);
    sky(c, ['#12060E', mix(cloth, '#12060E', 0.5), '#1A0812'], h);
    c.paint(
      c.mask(a => 0.4 + 0.4 * Math.sin(a * 90 + Math.sin(a * 13 + seed) * 3)),
      light(cloth),
      0.9,
    );
    for (const [x, lean] of [
      [0.2, 0.18],
      [0.5, 0],
      [0.82, -0.18],
    ] as const)
      c.shine(
        c.mask((a, b) => smoothstep(0.05 + b * 0.17, 0, Math.abs(a - x - lean * b)) * Math.exp(-b * 0.9)),
        light(p.glow),
        0.9,
      );
    silhouette(c, `<path d="M-10 ${h * 850}H1010V${h * 1010}H-10Z"/>`, '#2A1410', { rim: p.glow, from: [0, -1] });
  },
  hall(view: View) {
    const { c, h, u, p, seed } = view;
    sky(c, [mix(p.near, '#0C0A14', 0.5), p.middle, p.near], h);
    const panes = c.mask((x, y) => {
      const a = Math.abs(x - 0.5);
      const isIn = a < 0.25 && y > h * 0.08 + a * a * 2 && y < h * 0.62;
      return isIn && (x * 1000) % 87 > 5 && (y * 1000) % 120 > 6 ? 1 : 0;
    });
    const glass = ['#E8B83A', '#C83A2E', '#3A7AC0', '#3A9A6A', '#F2E0A0'];
    c.paint(panes, (x, y) => light(mix(glass[Math.floor(noise(x * 12, y * 9, seed) * 4.99)]!, p.key, 0.2), 1.1));
    c.rays(0.5, h * 0.2, light(p.key), 1.1, 0.2);
    const pillars = [60, 190, 770, 900]
      .map(x => `<path d="M${x} -10h52v${h * 1020}h-52ZM${x - 14} ${h * 900}h80v60h-80Z"/>`)
      .join('');
    silhouette(c, pillars, mix(p.near, '#14101E', 0.4), { rim: p.key, from: [seed % 2 ? 1 : -1, 0], strength: 0.8 });
    silhouette(c, shape('throne', 0.5, h * 0.9, 0.4 * u), '#120E18', { rim: p.glow });
  },
  ruins(view: View) {
    const { c, h, u, p, random, seed } = view;
    heaven(view);
    ridge(c, h * 0.62, p.far, { height: 0.12 * u, seed, mist: p.sky.at(-1) });
    let stones = '';
    for (let i = 0; i < 9; i++) {
      const [x, wide, tall] = [random() * 1000, 22 + random() * 46, (80 + random() * 260) * u];
      stones += `<path d="M${x} ${h * 800}v${-tall}l${wide * 0.4} ${-random() * 40}l${wide * 0.6} ${random() * 50}v${tall}Z"/>`;
    }
    silhouette(c, stones, p.middle, { rim: p.key, from: [0.5, -0.6] });
    fog(c, h * 0.68, h * 0.16, p.far, { seed });
    ridge(c, h * 0.86, p.near, { height: 0.06 * u, seed: seed + 3 });
    silhouette(c, shape('tree', random() > 0.5 ? 0.1 : 0.9, h * 0.95, 0.7 * u), mix(p.near, '#06040C', 0.4), {
      rim: p.key,
      strength: 0.4,
    });
  },
  studio({ c, h, p, random, seed }: View) {
    sky(c, [p.near, p.middle, p.far], h);
    const x = 0.3 + random() * 0.4;
    c.shine(
      c.mask((a, b) => smoothstep(0.8, 0, Math.hypot(a - x, (b - h * 0.36) * 0.8))),
      light(mix(p.far, p.key, 0.45)),
      0.7,
    );
    clouds(c, p.key, { seed, cover: 0.35, strength: 0.16, flat: 1, scale: 2 });
  },
};
export type PlaceName = keyof typeof places;

/** The hour that a place looks best at, when nobody has said. */
export const usualHours: Partial<Record<PlaceName, HourName[]>> = {
  castle: ['dusk', 'night', 'dawn'],
  city: ['night', 'dusk'],
  forest: ['dawn', 'day', 'grey'],
  sea: ['dusk', 'day'],
  desert: ['dusk', 'day'],
  meadow: ['day', 'dawn'],
  village: ['dusk', 'dawn', 'night'],
  ruins: ['grey', 'night'],
  room: ['dusk', 'night'],
  library: ['night'],
  cave: ['night'],
  space: ['night', 'dusk'],
};

export const setting = (c: Canvas, name: PlaceName, p: Palette, seed: number) => {
  const u = c.width > c.height ? 0.62 : 1;
  places[name]({ c, h: c.depth, u, p, seed: seed % 97, random: dice(seed) });
};
