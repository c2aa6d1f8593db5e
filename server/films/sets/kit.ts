import { mix as blend, fade } from '../../../art/lib/colour';
import { circle } from '../../../art/lib/path';
import { type Chance, chance } from '../../../art/lib/random';
import { beam, place, stop } from '../../../art/lib/svg';
import { disc, fill, line, many, rect, shine, starlight, times } from '../kit';
import { type Palette, paletteOf } from './palette';
import type { FilmSet, Where } from './set';

/**
 * What places are drawn with. Each layer is drawn from -WIDE to WIDE and then begins again, so that somebody may go on for ever:
 * `along`, `ridge` and `floor` end as they begin.
 */

export { deepened, fade, light, mix as blend, shade } from '../../../art/lib/colour';
export { type Chance, chance } from '../../../art/lib/random';
export { beam, lamp, place, stop } from '../../../art/lib/svg';
export { disc, edges, fill, line, many, mix, rect, shine, sway, times } from '../kit';
export type { FilmSet, Layer, Where } from './set';

export const WIDE = 1600;
/** Higher and lower than the camera ever sees, in a tall picture too. */
export const TOP = -2000;
export const FOOT = 700;

export interface Kit extends Palette {
  where: Where;
  /** Falls the same way for the same film. */
  random: Chance;
  /** Whether that is told of this place, or of who and what is there. */
  says: (words: RegExp) => boolean;
}

/** How one kind of place is drawn; it is named by all words for it. */
export interface Maker {
  names: string;
  /** When it looks best, if nobody says when it is. */
  hour?: Where['hour'];
  make: (where: Where, kit: Kit) => FilmSet;
}

export const kitFor = (where: Where): Kit => ({
  ...paletteOf(where),
  where,
  random: chance(where.seed + 11),
  says: words => words.test([where.place, where.told, ...where.company].join(', ')),
});

/** So many things from one end to the other, never the same distance apart; whatever hangs over one end is seen at the other. */
export const along = (
  count: number,
  seed: number,
  draw: (x: number, random: Chance, i: number) => string,
  wide = 300,
) => {
  const step = (2 * WIDE) / count;
  return many(count, seed, (random, i) => {
    const x = Math.round(-WIDE + (i + random.between(0.15, 0.85)) * step);
    const drawing = draw(0, random, i);
    const again = x < wide - WIDE ? 2 * WIDE : x > WIDE - wide ? -2 * WIDE : 0;
    return place(drawing, { x }) + (again ? place(drawing, { x: x + again }) : '');
  });
};

/** How high the land is from one end to the other: 0 to 1 and a little beyond. */
export function landline(seed: number, waves = 5) {
  const { between } = chance(seed);
  const parts = Array.from(
    { length: waves },
    (_, i) => [i + 1, between(0, 6.283), between(0.5, 1) / (i + 1.5)] as const,
  );
  const most = parts.reduce((sum, [, , high]) => sum + high, 0);
  return (x: number) =>
    0.5 +
    parts.reduce((sum, [n, ahead, high]) => sum + high * Math.sin((x / WIDE) * Math.PI * n + ahead), 0) / most / 1.3;
}

/** Hills (soft) or mountains (pointed), as far down as `foot`. */
export function ridge(
  seed: number,
  y: number,
  high: number,
  colour: string,
  { points = 0, foot = FOOT, waves = 5 }: { points?: number; foot?: number; waves?: number } = {},
) {
  const at = landline(seed, waves);
  const step = points ? (2 * WIDE) / points : 40;
  const { between } = chance(seed + 1);
  const jags = Array.from({ length: points }, () => between(-0.35, 0.35));
  let d = '';
  for (let i = 0, x = -WIDE; x <= WIDE + 1; x += step, i++) {
    const up = at(x) + (points ? (jags[i % points] ?? 0) + (i % 2 ? 0.3 : -0.3) : 0);
    d += `${d ? 'L' : 'M'}${x.toFixed(0)} ${(y - high * up).toFixed(0)}`;
  }
  return fill(`${d}L${WIDE} ${foot}H${-WIDE}Z`, colour);
}

/** The ground from the horizon to the feet of the picture: lighter where it ends. */
export const floor = (kit: Palette, colour: string, y = -190, far = 0.6) =>
  rect(-WIDE, y, 2 * WIDE, FOOT - y, beam([kit.tone(colour, far), kit.tone(colour, 0.08), kit.dark], 0, y, 0, 560));

interface Sky {
  /** Where it meets the land. */
  low?: number;
  /** Where the sun or the moon is; nowhere without it. */
  sun?: { x?: number; y?: number; r?: number };
  clouds?: number;
}

/** All of the sky, with what is there at that hour; the light is behind whoever stands in the middle. */
export function heavens(kit: Palette & { where: Where }, { low = -190, sun, clouds = 5 }: Sky = {}) {
  const { sky, glow, hour, side, weather, where } = kit;
  const isClear = !weather || weather === 'wind' || (hour === 'night' && where.isMoonlit === true);
  const [x, y, r] = [
    sun?.x ?? (side === 'left' ? -330 : 330),
    sun?.y ?? (hour === 'night' ? -640 : -430),
    sun?.r ?? 92,
  ];
  const isSeen = isClear && sun !== undefined && !where.isMoonless;
  const disk = hour === 'night' ? '#FFF4D0' : hour === 'day' ? '#FFFDF0' : glow;
  return (
    rect(-WIDE, TOP, 2 * WIDE, FOOT - TOP, beam([...sky], 0, -1050, 0, low)) +
    (hour === 'night' && isClear
      ? many(2, where.seed, (_, i) => starlight(60, low - 160, { seed: where.seed + i * 5, top: -1700, wide: WIDE }))
      : '') +
    shine(x, isSeen ? y : low - 120, isSeen ? 760 : 900, glow, hour === 'day' ? 0.5 : 0.62) +
    (isSeen ? disc(x, y, r, disk) : '') +
    (clouds ? bank(where.seed, low - 330, clouds, kit) : '')
  );
}

/** Long flat clouds, lit from below or above. */
const bank = (seed: number, y: number, count: number, { sky, glow, weather }: Palette) =>
  along(
    count,
    seed + 21,
    (_, { between }) => {
      const [up, wide, high] = [y - between(0, 520), between(240, 520), between(16, 34)];
      const colour = fade(weather ? sky[0] : glow, weather ? 0.4 : 0.3);
      return (
        rect(-wide / 2, up, wide, high, colour, high / 2) +
        rect(-wide * 0.2, up - high * 0.9, wide * 0.5, high, colour, high / 2) +
        rect(-wide * 0.62, up + high * 1.1, wide * 0.6, high * 0.7, colour, high / 2)
      );
    },
    520,
  );

/** Air that lies on the land there. */
export const mist = (y: number, high: number, colour: string, strength = 0.6) =>
  rect(
    -WIDE,
    y - high,
    2 * WIDE,
    2 * high,
    beam([stop(0, colour, 0), stop(0.5, colour, strength), stop(1, colour, 0)], 0, y - high, 0, y + high),
  );

/** Light that lies on a floor, a wall or the water. */
export const pool = (x: number, y: number, wide: number, high: number, colour: string, strength = 0.5) =>
  `<g transform="translate(${x} ${y}) scale(${wide / 100} ${high / 100})">${shine(0, 0, 100, colour, strength)}</g>`;

/** Light that falls in from a window or a lamp, wider below. */
export const ray = (
  x: number,
  y: number,
  to: number,
  foot: number,
  [top, low]: readonly [number, number],
  colour: string,
  strength = 0.3,
) =>
  fill(
    `M${x - top / 2} ${y}H${x + top / 2}L${to + low / 2} ${foot}H${to - low / 2}Z`,
    beam([stop(0, colour, strength), stop(1, colour, 0)], x, y, to, foot),
  );

/** Smoke that rises and drifts: one cloud, and not many discs. */
export const plume = (
  x: number,
  y: number,
  seconds: number,
  colour: string,
  { size = 60, rise = 700, drift = 200, opacity = 0.5 } = {},
) =>
  [1, 0.55]
    .map(part => {
      const puffs = Array.from({ length: 12 }, (_, i) => {
        const own = (seconds * 0.05 + i / 12) % 1;
        const r = size * part * (0.3 + own * 2.2) * Math.min(1, (1 - own) * 5);
        return r < 1 ? '' : circle(x + drift * own ** 1.4 + size * 0.4 * Math.sin(i * 2.4) * own, y - rise * own, r);
      });
      return fill(puffs.join(''), colour, { opacity: part === 1 ? opacity * 0.6 : opacity * 0.7 });
    })
    .join('');

/** What moves in nearly every sky: clouds, and birds by day. */
export function skylife({ hour, weather, glow, sky, dark, air, where }: Kit) {
  const isLight = hour !== 'night' && (!weather || weather === 'wind');
  const cloud = blend(weather ? sky[1] : glow, sky[1], 0.3);
  const long = 2 * WIDE;
  return (seconds: number) =>
    many(3, where.seed + 31, ({ between }) => {
      const [x, y, wide, fast] = [between(0, long), between(-760, -520), between(190, 330), between(6, 14)];
      const at = ((x + seconds * fast) % long) - WIDE;
      return (
        rect(at - wide / 2, y, wide, 26, cloud, 13, { opacity: 0.4 }) +
        rect(at - wide * 0.24, y - 22, wide * 0.56, 26, cloud, 13, { opacity: 0.4 })
      );
    }) +
    (isLight
      ? line(
          times(5, i => {
            const x = ((where.seed * 53 + i * 64 + (i % 2) * 30 + seconds * 44) % long) - WIDE;
            const [y, beat] = [-600 + i * 22 * (i % 2 ? 1 : -1), 9 * Math.sin(seconds * 9 + i * 1.7)];
            return `M${(x - 20).toFixed(1)} ${(y - beat).toFixed(1)}Q${(x - 8).toFixed(1)} ${y - 5} ${x.toFixed(1)} ${y}Q${(x + 8).toFixed(1)} ${y - 5} ${(x + 20).toFixed(1)} ${(y - beat).toFixed(1)}`;
          }),
          blend(dark, air, 0.3),
          5,
        )
      : '');
}
