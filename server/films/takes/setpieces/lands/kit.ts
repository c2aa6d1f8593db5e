/*
 * Turns a Land into strings of SVG for hills, peaks, trees, clouds, grass, water, fog and smoke,
 * which callers join from back to front. No state is kept between calls: scattered shapes are
 * placed from a seed and movement is worked out afresh from the time in now. The fields wide and
 * high reach from the middle to the edges, and the broad shapes run past them so that their ends
 * stay out of the picture. Colours come from the land's tones or from the caller.
 */
import { beam, lamp, stop } from '../../../../../art/lib/svg';
import type { Hour, Weather } from '../../../sets/set';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Canvas } from '../canvas';
import { blend, type Tones } from './tones';

export { blend, tonesOf } from './tones';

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

const short = (value: number) => value.toFixed(1);

/** A line of hills from edge to edge, and all that lies below it. */
export function ridge({ wide, high }: Land, y: number, up: number, seed: number, colour: string, ink = {}) {
  const count = 44;
  const points = Array.from({ length: count + 1 }, (_, i) => {
    const x = -wide * 1.2 + (i * wide * 2.4) / count;
    // The phase hangs on x in picture units, not on the share of the width, so a wider picture
    // shows more hills instead of stretched ones. The factors 0.5, 0.3 and 0.2 add up to 1, which
    // keeps the line between y and y - up.
    const at = (x / 450) * 2.2;
    return `${short(x)} ${short(y - up * (0.5 + 0.3 * Math.sin(at + seed * 1.7) + 0.2 * Math.sin(at * 2.3 + seed)))}`;
  });
  return fill(`M${-wide * 1.2} ${high * 1.3}L${points.join('L')}L${wide * 1.2} ${high * 1.3}Z`, colour, ink);
}

/** Mountains with snow on them: one side in the light, the other in their own shadow. */
export function peaks({ wide, tones }: Land, y: number, up: number, seed: number, isCapped = true, rock = tones.rock) {
  // Lower mountains need more of them to fill the width: wide 800 and up 200 give 1920 / 200 / 0.8
  // = 12. The floor of 4 also keeps count - 1 below from becoming zero.
  const count = Math.max(4, Math.round((wide * 2.4) / up / 0.8));
  return many(count, seed, ({ between }, i) => {
    const x = -wide * 1.15 + (i * wide * 2.3) / (count - 1) + between(-0.2, 0.2) * up;
    const h = up * between(0.6, 1);
    const half = h * between(0.72, 0.95);
    // The foot of the middle edge lies right of the summit, so the lit left face is the broader
    // one. The dark face starts one unit inside it to leave no gap.
    const lean = half * between(0.05, 0.32);
    // Places a point of the snow from the summit, across in half widths and down in heights. With
    // half 100 and h 200, (-0.36, 0.36) is 36 left and 72 down, which is on the slope, so the snow
    // follows mountains of different shape.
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
  // The callback returns nothing and gathers outlines here instead, so that the whole row becomes
  // one path, with a second for the snow that lies over every tree.
  let white = '';
  let all = '';
  many(count, seed, ({ between }, i) => {
    // The shift of at most 0.3 of a step keeps neighbours in order, and Math.max lets a single fir
    // through without dividing by zero.
    const x = mix(from, to, (i + between(-0.3, 0.3)) / Math.max(1, count - 1)) * wide;
    const [h, foot] = [up * between(0.6, 1.05), y + between(-0.04, 0.1) * up];
    for (const k of [0, 1, 2]) {
      // Three tiers from the top down: each starts 0.24 h lower and is wider than the last. As a
      // tier is 0.46 h tall, it reaches over the start of the next and no gap shows.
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
  // Offsets and radius in parts of the tree's height. The dark discs are all laid before the light
  // ones, so no dark disc covers a light one; the light ones are smaller and moved up and left,
  // towards the light.
  const blobs = [
    [-0.24, -0.52, 0.2],
    [0.24, -0.54, 0.2],
    [0, -0.72, 0.26],
    [-0.14, -0.62, 0.22],
    [0.16, -0.66, 0.22],
  ] as const;
  // dy is negative above the foot, so the shift grows with height while the trunk stays rooted:
  // -0.5 moves by half of bend.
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
    // The remainder sends a cloud round a track 2.8 wide long. With wide 800, a cloud at 2200 that
    // drifts 100 comes to 2300 % 2240 = 60, hence -1060, left of the picture.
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
  // Wind makes the blades both lean further and sway faster, since it stands inside and outside
  // the sine below.
  const wind = weather === 'wind' || weather === 'storm' ? 2.4 : 1;
  let all = '';
  many(count, seed, ({ between }) => {
    const [x, h] = [between(-1.1, 1.1) * wide, up * between(0.4, 1)];
    // The 0.6 tips the sway to the right, from -0.4 to 1.6, and x / 160 shifts the phase along the
    // row so that gusts pass through it as waves.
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
      // The power draws the glints towards the far edge of the water: 0.25 becomes 0.125. There
      // they are also shorter and thinner, which gives depth.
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
          // The path of light below a sun or lamp at x = at, from far (0) to near (1): it widens,
          // thickens and fades. The test is against undefined because 0, the middle, is a valid
          // place.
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
    // The same kind of wrap as for the clouds, on a longer track of 3 wide, because these banks
    // are stretched far broader.
    const x = ((between(0, 3) * wide + now * between(18, 46)) % (3 * wide)) - 1.5 * wide;
    const y = mix(from, to, i / Math.max(1, count - 1)) * high;
    const flat = `scale(${short((wide / 450) * between(3, 5))} ${short(between(0.5, 1))})`;
    const bank = disc(0, 0, 100, softly(tones.sky[3]!), 100, { opacity: strength });
    return `<g transform="translate(${short(x)} ${short(y)}) ${flat}">${bank}</g>`;
  });
/**
 * The glow is centred on 0, 0 and ends at 100, so it fits a disc of that size at the origin;
 * moving and stretching belong on the group around it.
 */
const softly = (colour: string) => lamp([stop(0, colour, 1), stop(0.5, colour, 0.6), stop(1, colour, 0)], 0, 0, 100);

/** Smoke that rises from a chimney or a fire. */
export const smoke = (now: number, x: number, y: number, size: number, colour = '#E8E8F0', opacity = 0.5) =>
  times(6, i => {
    // How far a puff is through its life, six of them spread evenly. At 0.5 it has risen 3 sizes,
    // drifted 0.6 to the right and grown to 0.95. Opacity is zero at both ends, so the jump back
    // to the start is not seen.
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
