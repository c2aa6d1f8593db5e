/*
 * Draws disasters that cover a whole land. The path starts in engulf, which raises a wall of water
 * or cloud behind the houses and then brings a second wall up in front of them; an avalanche with
 * no houses in the text first runs down the mountains instead. Cloud walls are stacked from rows
 * of round heads, water is one shape with foam along its crest. The fire in blaze stands apart and
 * takes a finished Land. Progress comes from time, used as a share from 0 to 1, and restless
 * motion from now.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, done, fill, flame, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { desert, mountains } from './grounds';
import { heaven } from './heavens';
import { blend, type Land } from './kit';
import { landIn } from './setting';
import { city, village } from './towns';

/** What comes over a land and covers it: water, snow and sand; and fire that takes it. */

const n = (value: number) => value.toFixed(1);

/** Higher than all houses, with foam on its crest that bends over. */
function wave({ wide, high, now }: Land, top: number, lean: number) {
  // Each point lies at most 70 above or below top. Two sine waves of different length keep the
  // crest from looking regular. The outline and the foam share these points, so the foam stays on
  // the edge.
  const crest = Array.from(
    { length: 25 },
    (_, i) =>
      [mix(-1.25, 1.25, i / 24) * wide, top + 26 * Math.sin(i * 1.1 + now * 2) + 44 * Math.sin(i * 0.4 + now)] as const,
  );
  const d = crest.map(([x, y]) => `${n(x)} ${n(y)}`).join('L');
  // The foam is pushed down over the face by lean: at 1 the white balls hang 60 lower than at 0
  // and the duller ones 90.
  return (
    fill(
      `M${-wide * 1.25} ${high * 1.3}L${d}L${wide * 1.25} ${high * 1.3}Z`,
      beam(['#8AD8D8', '#2A8AA0', '#0E4A6A'], 0, top, 0, high * 0.6),
    ) +
    many(40, 5, ({ between }) => {
      const x = between(-1.2, 1.2) * wide;
      // A strand climbs from 0.6 * high to just under the crest. Its opacity is a half sine of
      // this share, 0 at both ends, so the jump back to the bottom is not seen.
      const own = (now * 0.5 + between(0, 1)) % 1;
      const y = mix(high * 0.6, top + 40, own);
      return line(
        `M${n(x)} ${n(y)}q${n(14 * Math.sin(now + x))} ${n(-high * 0.09)} 0 ${n(-high * 0.2)}`,
        '#D4F6F4',
        7,
        { opacity: 0.42 * Math.sin(own * Math.PI) },
      );
    }) +
    crest
      .map(
        ([x, y], i) =>
          disc(x, y + 8 + lean * 90, 46 + 14 * Math.sin(i * 2.1 + now * 4), '#DFF4F4') +
          disc(x + 10, y - 8 + lean * 60, 34 + 12 * Math.sin(i * 3.3 + now * 5), '#FFFFFF'),
      )
      .join('') +
    many(46, 9, ({ between }, i) =>
      disc(
        between(-1.1, 1.1) * wide,
        top - between(0, 130) * Math.abs(Math.sin(now * 2 + i)) + 30,
        between(4, 13),
        '#FFFFFF',
        undefined,
        { opacity: 0.85 },
      ),
    )
  );
}

/** One bank of such clouds: a row of round heads that roll, with the light on their upper side. */
function bank({ now }: Land, y: number, r: number, half: number, tone: string, light: string, seed: number) {
  // About one head per radius: with half 500 and r 100 it is 1000 / 105, rounded to 10. The
  // minimum of 5 also keeps count - 1, the divisor below, away from 0.
  const count = Math.max(5, Math.round((half * 2) / (r * 1.05)));
  // Each head circles round its own place, with a radius between 0.44 and 1.12 of r. The seed
  // shifts place, size and phase, so that rows do not look alike.
  const heads = Array.from({ length: count }, (_, i) => {
    const a = now * 1.5 + i * 2.3 + seed;
    const own = r * (0.78 + 0.34 * Math.sin(i * 5.1 + seed * 2.7));
    return [
      mix(-half, half, i / (count - 1)) + r * 0.24 * Math.cos(a),
      y + r * 0.2 * Math.sin(a) + r * 0.3 * Math.sin(i * 3.7 + seed),
      own,
    ] as const;
  });
  // A circle as two half arcs, so that all heads fit into one path. They all run the same way
  // round, which keeps overlaps solid under SVG's nonzero rule.
  const round = (x: number, cy: number, own: number) =>
    `M${n(x - own)} ${n(cy)}a${n(own)} ${n(own)} 0 1 0 ${n(2 * own)} 0a${n(own)} ${n(own)} 0 1 0 ${n(-2 * own)} 0`;
  // The darker copy is a little smaller and moved down and right. For a radius of 100 it leaves a
  // light rim of 24 at the top and 14 at the left. All light heads come first, so neighbours hide
  // the rims between them.
  return (
    fill(heads.map(([x, cy, own]) => round(x, cy, own)).join(''), light) +
    fill(heads.map(([x, cy, own]) => round(x + own * 0.1, cy + own * 0.2, own * 0.96)).join(''), tone)
  );
}

/** Clouds on clouds that roll over each other, from there to the ground. */
function billows(land: Land, top: number, [light, middle, dark]: readonly [string, string, string], seed = 4) {
  const { wide, high } = land;
  const rows = 6;
  // Lower rows are larger and darker. The rectangle under each row closes the gaps down to the
  // ground, and the next row is drawn over it.
  return times(rows, row => {
    const part = row / (rows - 1);
    const y = top + 30 + part * high * 0.95;
    const tone = blend(middle, dark, part * 0.8);
    return (
      bank(land, y, mix(74, 150, part), wide * 1.25, tone, blend(light, tone, 0.25 + part * 0.4), seed + row * 3) +
      rect(-wide * 1.3, y + 40, wide * 2.6, high * 3, tone)
    );
  });
}

/** Down a slope, wider and larger the nearer it is. */
function slide(land: Land, [light, middle, dark]: readonly [string, string, string], part: number) {
  const { wide, high, low } = land;
  const rows = 11;
  const from = low - high * 0.2;
  // Rows are added one by one as part grows: at 0.5 the six rows from 0 to 0.5 are there. The
  // power of 1.2 sets the far rows closer together.
  return times(rows, row => {
    const at = row / (rows - 1);
    if (at > part) return '';
    const y = mix(from, high * 1.1, at ** 1.2);
    const tone = blend(middle, dark, 0.1 + 0.3 * (row % 2));
    return bank(land, y, mix(22, 190, at), mix(60, wide * 1.5, at), tone, light, row * 2);
  });
}

/**
 * The first pattern that matches wins, so a text with both snow and ash gets the white wall. The
 * last one takes any character and must stay last.
 */
const WALLS: readonly (readonly [RegExp, readonly [string, string, string]])[] = [
  [/\b(?:avalanche|snow)/, ['#FFFFFF', '#E0EAF8', '#B4C8E6']],
  [/\b(?:lava|ash|pyroclastic|smoke)/, ['#8A7A80', '#5E4E58', '#2E2430']],
  [/\bfog|\bmist/, ['#F4F6FA', '#DCE2EC', '#BCC6D6']],
  [/./, ['#F0C07A', '#CC8E4A', '#8E5A2E']],
];

/** It rises behind all there is, stands there for a moment, and comes down on it. */
export function engulf(scene: Scene): Shown {
  const land = landIn(
    scene,
    /\b(?:city|skyscrapers?|new york|tokyo|metropolis|skyline)\b/.test(scene.beat.told ?? '') ? 'city' : 'village',
  );
  const { told, high, wide, time, now } = land;
  const isWater = /\b(?:tsunami|wave|waves|flood|water|dam)\b/.test(told);
  const isSnow = /\bavalanche/.test(told);
  const isDry = /\b(?:sand|dust|desert)/.test(told);
  // An avalanche whose text names no houses is drawn on bare mountains and uses slide; otherwise
  // the land decides between city and village.
  const ground =
    isSnow && !/\b(?:village|town|city|house)/.test(told) ? mountains : land.ground === 'city' ? city : village;
  const own: Land = { ...land, isSnowy: isSnow || land.isSnowy };
  const rises = done(time, 0.04, 0.66);
  // The fall begins at 0.66, just where the rise ends. For snow it waits until 0.86 and stops at
  // 0.9 of the way.
  const falls = isSnow ? done(time, 0.86, 1) * 0.9 : done(time, 0.66, 0.94);
  const top = mix(land.low + high * 0.1, -high * 0.86, rises);
  const tones = WALLS.find(([what]) => what.test(told))![1];
  const shake = 5 * rises * Math.sin(now * 47);
  // The fall is a second wall in front, which climbs from below the picture. For water at 0.5 its
  // top is at 0.2 * high, so the lower part is already covered.
  const before =
    falls <= 0
      ? ''
      : isWater
        ? wave(land, mix(high * 1.3, -high * 0.9, falls), 1)
        : billows(land, mix(high * 1.2, -high * 1.2, falls), tones, 14);
  // The wall comes before the ground in the string and so stands behind the houses. The tint grows
  // with the rise to an opacity of 0.24, and the front wall covers even that.
  const drawing =
    heaven(own) +
    (isSnow && ground === mountains
      ? ground(own) + slide(land, tones, done(time, 0.06, 0.9))
      : (isWater ? wave(land, top, 0) : billows(land, top, tones)) +
        (isDry && ground === village && /\bdesert/.test(told) ? desert(own) : '') +
        ground({ ...own, told: `${told} flat` })) +
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, isWater ? '#0E3A5A' : tones[2], 0, {
      opacity: 0.24 * rises,
    }) +
    before;
  return { ...whole(place(drawing, { x: shake, y: shake * 0.7 }), time, 0.08), isLit: true };
}

/** Flames from far to near, and embers over all of it. */
export function blaze({ wide, high, low, now, time }: Land): string {
  const grown = 0.45 + 0.55 * done(time, 0, 0.8);
  // Each flame runs through its own cycle at its own speed, and i * 0.37 spreads the starts, so
  // the flames of a row do not flicker together.
  const row = (y: number, size: number, count: number, seed: number) =>
    many(count, seed, ({ between }, i) =>
      place(flame((now * between(0.9, 1.4) + i * 0.37) % 1), {
        x: mix(-1.1, 1.1, (i + between(0, 0.7)) / count) * wide,
        y,
        scale: size * between(0.7, 1.3) * grown,
      }),
    );
  const span = high - low;
  return (
    shine(0, low + span * 0.2, wide * 1.7, '#FF7A2A', 0.6 * grown) +
    row(low + span * 0.12, 1.1, 13, 3) +
    row(low + span * 0.42, 2, 9, 7) +
    row(high * 0.98, 3.1, 6, 11) +
    times(9, i => {
      // Nine puffs, one ninth of a cycle apart, so smoke rises without a pause. Each grows from 60
      // to 190 and has faded to nothing when it starts again.
      const own = (now * 0.16 + i / 9) % 1;
      return disc(
        mix(-0.9, 0.9, (i * 0.618) % 1) * wide + 70 * own,
        mix(low, -high * 1.1, own),
        60 + 130 * own,
        '#2A1A22',
        undefined,
        { opacity: 0.5 * (1 - own) * grown },
      );
    }) +
    many(70, 5, ({ between }, i) => {
      // Embers shrink to half their size and fade out on the way up, which hides their return to
      // the bottom.
      const own = (now * between(0.16, 0.4) + between(0, 1)) % 1;
      return disc(
        between(-1.1, 1.1) * wide + 50 * Math.sin(own * 8 + i),
        mix(high, -high, own),
        between(2, 6) * (1 - own * 0.5),
        i % 2 ? '#FFC85A' : '#FF8A3A',
        undefined,
        { opacity: 1 - own },
      );
    })
  );
}
