/*
 * Paints two grounds as SVG markup: an open field of grass, grain or flowers, and a wood seen from
 * inside. Both take a Land, choose colours from its words, hour and weather, and join their pieces
 * from back to front, since later pieces cover earlier ones. The field gets its depth from rows
 * that grow and spread towards the viewer, the wood from layers that fade less into the air the
 * nearer they stand. Nothing is kept between calls: all movement comes from the land's now.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, rect, shine, times } from '../../kit';
import { blades, blend, fogs, type Land, ridge, tree } from './kit';

/** Fields and woods. */

const short = (value: number) => value.toFixed(1);

/**
 * The first pattern that fits wins, so general words such as spring stand last: "spring tulips"
 * gives tulips. Each entry has two colours for the plants and one for the ground under them.
 */
const FLOWERS: readonly (readonly [RegExp, readonly [string, string], string])[] = [
  [/\blavender/, ['#A27AE0', '#6E4AB8'], '#8FA070'],
  [/\bsunflowers?/, ['#FFC92E', '#7A4A1E'], '#5E9A4A'],
  [/\bpopp(?:y|ies)/, ['#F0483A', '#3A1A2A'], '#7AAE56'],
  [/\btulips?/, ['#F0527A', '#FFC44A'], '#5EA456'],
  [/\b(?:wheat|corn|grain|barley|golden)\b|\bcornfield/, ['#F2C45A', '#C88A34'], '#D89E42'],
  [/\bvineyards?/, ['#7AB04A', '#7A3A8A'], '#B89A5E'],
  [/\broses?\b/, ['#E83A54', '#A81E44'], '#5E9A4A'],
  [/\b(?:flowers?|wildflowers?|daisies|daisy|spring)\b/, ['#FFFFFF', '#F8A0C0'], '#74B858'],
];
/**
 * A day without weather leaves the tone as it is. Night takes it 0.62 of the way to blue whatever
 * part says, while dusk and weather by day use part. Dusk is asked before the weather, so rain at
 * dusk still turns purple.
 */
const toneAt = (land: Land, tone: string, part = 0.3) =>
  land.hour === 'day' && !land.weather
    ? tone
    : blend(
        tone,
        land.hour === 'night' ? '#16305E' : land.hour === 'dusk' ? '#6A2E5E' : land.tones.hills[1],
        land.hour === 'night' ? 0.62 : part,
      );

/** Then no other tree is there. */
export const LONE = /\b(?:lone|lonely|single|one|old|big) (?:\w+ )?tree\b/;

/** Rows of whatever grows there, up to the hills; the wind goes through it. */
export function field(land: Land): string {
  const { told, low, wide, high, tones, now, weather, isSnowy } = land;
  const span = high - low;
  const isLone = LONE.test(told);
  // Without a match petals stays undefined, and that decides the rest: no rows, but one more ridge
  // and blades of grass.
  const [, petals, green] = FLOWERS.find(([what]) => what.test(told)) ?? [undefined, undefined, tones.grass[0]];
  const wind = weather === 'wind' || /\bwind/.test(told) ? 2 : 1;
  const ground = isSnowy ? tones.grass[0] : toneAt(land, green);
  // Grain is known by its first colour in FLOWERS. Whoever changes that colour must change it here
  // too, or wheat would be drawn as round flowers.
  const isGrain = petals?.[0] === '#F2C45A';
  const isLarge = /\bsunflower/.test(told);
  const isSpiked = /\blavender/.test(told);
  // The size of a plant in the farthest and in the nearest row, then the gap between plants as a
  // share of that size: grain at 0.34 overlaps, sunflowers at 1.25 stand apart.
  const [least, most, across] = isLarge
    ? [9, 150, 1.25]
    : isSpiked
      ? [11, 96, 0.7]
      : isGrain
        ? [9, 96, 0.34]
        : [8, 84, 1.1];
  // Seventeen rows, so that k / 16 runs from 0 to exactly 1. The power crowds the rows near the
  // hills: the middle one, k = 8, has a part of only 0.34, which makes a common flower about 34
  // large on its way from 8 to 84.
  const rows = times(petals && !isSnowy ? 17 : 0, k => {
    const part = (k / 16) ** 1.55;
    const size = mix(least, most, part);
    const y = mix(low + span * 0.16, high * 1.06, part);
    const gap = size * across;
    const count = Math.ceil((wide * 2.4) / gap);
    let [heads, lights, stems, hearts] = ['', '', '', ''];
    for (let i = 0; i < count; i++) {
      // The phase moves on with place and row, so a wave runs through the field instead of all
      // plants nodding at once. Wind doubles the pace here and the reach of the bend below.
      const nod = Math.sin(now * 1.5 * wind + i * gap * 0.005 + k * 0.4);
      const bent = nod * size * 0.13 * wind;
      // Each row starts at its own fraction of a gap, 0.7 for k = 1 and 0.4 for k = 2, so that
      // neighbouring rows do not line up in columns.
      const foot = -wide * 1.2 + (i + ((k * 7) % 10) * 0.1) * gap;
      const x = foot + bent;
      const up = y - size * (0.5 + 0.22 * Math.sin(i * 2.3 + k));
      if (k > 6)
        stems += `M${short(foot)} ${short(y + size)}Q${short(foot)} ${short(up + size * 0.5)} ${short(x)} ${short(up)}`;
      const oval = (dx: number, dy: number, rx: number, ry: number) =>
        `M${short(x + dx - rx)} ${short(up + dy)}a${short(rx)} ${short(ry)} 0 1 0 ${short(2 * rx)} 0a${short(rx)} ${short(ry)} 0 1 0 ${short(-2 * rx)} 0`;
      if (isSpiked) {
        heads += oval(0, 0, size * 0.19, size * 0.52);
        lights += oval(-size * 0.05, -size * 0.12, size * 0.1, size * 0.3);
      } else if (isGrain) {
        const tip = x + bent * 1.4 + size * 0.1;
        heads += `M${short(x)} ${short(up + size * 0.4)}Q${short(x - size * 0.16)} ${short(up - size * 0.1)} ${short(tip)} ${short(up - size * 0.5)}Q${short(x + size * 0.24)} ${short(up)} ${short(x)} ${short(up + size * 0.4)}`;
      } else if (isLarge) {
        const r = size * 0.36;
        // Up to k = 8 a sunflower is a plain disc. Nearer ones get thirteen pointed petals that
        // turn a little with the nod.
        if (k < 9) heads += oval(0, 0, r, r);
        else
          heads += Array.from({ length: 13 }, (_, n) => {
            const a = (n / 13) * 2 * Math.PI + nod * 0.1;
            const [c, d] = [Math.cos(a), Math.sin(a)];
            return `M${short(x + c * r * 0.4 - d * r * 0.26)} ${short(up + d * r * 0.4 + c * r * 0.26)}L${short(x + c * r * 1.4)} ${short(up + d * r * 1.4)}L${short(x + c * r * 0.4 + d * r * 0.26)} ${short(up + d * r * 0.4 - c * r * 0.26)}Z`;
          }).join('');
        hearts += oval(0, 0, r * 0.56, r * 0.56);
      } else {
        heads +=
          oval(-size * 0.15, 0, size * 0.2, size * 0.17) +
          oval(size * 0.15, 0, size * 0.2, size * 0.17) +
          oval(0, -size * 0.12, size * 0.2, size * 0.17) +
          oval(0, size * 0.11, size * 0.2, size * 0.15);
        hearts += oval(0, 0, size * 0.09, size * 0.08);
      }
    }
    const soil = blend(ground, tones.dark, 0.06 + part * 0.2);
    // Distant blooms sink into the soil: 0.3 of its colour at the back, about 0.13 at k = 8, none
    // from k = 12 on. Among common flowers every third row takes the second colour.
    const bloom = toneAt(
      land,
      blend(petals![!isGrain && !isLarge && !isSpiked && k % 3 === 1 ? 1 : 0], soil, Math.max(0, 0.3 - part * 0.5)),
    );
    // A row first lays its strip of soil over the lower parts of the rows behind it, so the rows
    // must run from far to near.
    return (
      rect(
        -wide * 1.2,
        y - size * 0.1,
        wide * 2.4,
        high,
        isSpiked
          ? blend(soil, toneAt(land, petals![1]), 0.5)
          : isGrain
            ? blend(soil, toneAt(land, petals![1]), 0.7)
            : soil,
      ) +
      (stems && line(stems, blend(soil, tones.dark, 0.25), 2 + part * 5)) +
      fill(heads, isSpiked ? toneAt(land, petals![1]) : isGrain && k % 2 ? toneAt(land, petals![1]) : bloom) +
      (lights && fill(lights, bloom)) +
      (hearts && fill(hearts, toneAt(land, isLarge ? petals![1] : '#FFD85A')))
    );
  });
  return (
    ridge(land, low + span * 0.12, span * 0.3, 3, tones.hills[0]) +
    ridge(land, low + span * 0.17, span * 0.2, 7, tones.hills[1]) +
    rect(
      -wide * 1.2,
      low + span * 0.13,
      wide * 2.4,
      high * 2,
      beam([blend(ground, tones.hills[1], 0.3), blend(ground, tones.dark, 0.24)], 0, low, 0, high),
    ) +
    (petals && !isLone
      ? tree(wide * 0.62, low + span * 0.2, high * 0.34, tones.leaf, tones.wood, 0.01 * Math.sin(now))
      : '') +
    (petals
      ? ''
      : ridge(land, low + span * 0.52, span * 0.16, 4, blend(ground, tones.dark, 0.1)) +
        (isLone
          ? ''
          : tree(-wide * 0.5, low + span * 0.46, high * 0.62, tones.leaf, tones.wood, 0.01 * Math.sin(now)) +
            tree(wide * 0.68, low + span * 0.3, high * 0.34, tones.leaf, tones.wood))) +
    rows +
    (petals ? '' : blades(land, blend(ground, tones.dark, 0.45), { up: high * 0.2, count: 130 }))
  );
}

/** Trunks behind trunks, and light that comes down between them. */
export function forest(land: Land): string {
  const { wide, high, low, tones, now, weather, hour, isSnowy, isAutumn, told } = land;
  const air = blend(tones.sky[2]!, tones.sky[3]!, 0.5);
  const isFir = !isAutumn && /\b(?:fir|pine|spruce|winter|snow\w*|taiga|dark)\b/.test(told);
  // The larger far is, the more air is mixed into the bark. A trunk strays at most 0.36 of a step
  // from its place, so neighbours never swap. The count must be above 1, because the step divides
  // by count - 1.
  const trunks = (count: number, seed: number, w: number, far: number, foot: number) =>
    many(count, seed, ({ between }, i) => {
      const x = mix(-1.12, 1.12, (i + between(-0.36, 0.36)) / (count - 1)) * wide;
      const own = w * between(0.7, 1.25);
      const tone = blend(blend(tones.dark, tones.wood, 0.35), air, far);
      return fill(
        `M${short(x - own * 0.9)} ${short(foot + 20)}Q${short(x - own * 0.45)} ${short(foot - 60)} ${short(x - own * 0.42)} ${-high * 1.1}H${short(x + own * 0.4)}Q${short(x + own * 0.45)} ${short(foot - 60)} ${short(x + own)} ${short(foot + 20)}Z`,
        tone,
      );
    });
  const leaves = (y: number, r: number, seed: number, far: number) =>
    many(20, seed, ({ between }, i) =>
      disc(
        mix(-1.2, 1.2, i / 19) * wide + 6 * Math.sin(now * 0.8 + i),
        y + between(-0.4, 0.4) * r,
        r * between(0.8, 1.2),
        blend(isFir ? blend(tones.leaf[1], tones.dark, 0.5) : tones.leaf[i % 2]!, air, far),
      ),
    );
  const floor = (y: number, far: number, seed: number) =>
    ridge(
      land,
      y + 20,
      40,
      seed,
      blend(
        isSnowy
          ? tones.grass[0]
          : blend(
              isAutumn ? blend('#C8742E', tones.dark, hour === 'night' ? 0.6 : 0) : tones.grass[1],
              tones.dark,
              0.2,
            ),
        air,
        far,
      ),
    );
  // Five slanting beams, twice as wide below as above, whose opacity swings between 0.08 and 0.18.
  // Fog keeps them.
  const rays =
    weather === 'rain' || weather === 'storm' || hour === 'night'
      ? ''
      : times(5, i =>
          fill(
            `M${short((-0.5 + i * 0.3) * wide)} ${-high * 1.1}h${short(wide * 0.1)}L${short((-1 + i * 0.32) * wide)} ${high}h${short(-wide * 0.2)}Z`,
            tones.light,
            { opacity: 0.13 + 0.05 * Math.sin(now * 0.8 + i * 1.7) },
          ),
        );
  const span = high - low;
  // Three depths, each made of trunks, leaves and floor, with the floor last so that it is painted
  // over the feet of the trunks. From back to front the trunks go from 15 thin ones to 5 broad
  // ones. In fog, veils lie between the depths, and a last one takes the place of the drifting
  // specks of light.
  return (
    rect(
      -wide * 1.2,
      -high * 1.2,
      wide * 2.4,
      high * 2.4,
      beam([blend(air, tones.leaf[1], 0.4), air, air], 0, -high, 0, low),
    ) +
    shine(wide * 0.1, low - high * 0.35, high * 0.8, tones.light, hour === 'night' ? 0.35 : 0.7) +
    trunks(15, 3, 15, 0.66, low + span * 0.1) +
    leaves(-high * 0.82, high * 0.16, 2, 0.6) +
    floor(low + span * 0.12, 0.6, 2) +
    (weather === 'fog' ? fogs(land, 0, 0.3, 0.7, 5) : '') +
    trunks(10, 8, 29, 0.4, low + span * 0.32) +
    leaves(-high * 0.96, high * 0.2, 6, 0.34) +
    floor(low + span * 0.36, 0.3, 4) +
    rays +
    (weather === 'fog' ? fogs(land, 0.1, 0.6, 0.75, 7) : '') +
    trunks(5, 14, 62, 0.08, high * 0.8) +
    leaves(-high * 1.08, high * 0.25, 9, 0.06) +
    floor(high * 0.82, 0.06, 6) +
    (isSnowy ? '' : blades(land, tones.dark, { up: high * 0.2, count: 70 })) +
    (weather === 'fog'
      ? fogs(land, 0.5, 1, 0.5, 4)
      : many(22, 30, ({ between }, i) =>
          disc(
            between(-1, 1) * wide + 30 * Math.sin(now * 0.5 + i),
            between(-0.5, 0.8) * high - ((now * 12) % 60),
            between(2, 5),
            tones.light,
            undefined,
            { opacity: 0.5 + 0.4 * Math.sin(now * 2 + i * 2) },
          ),
        ))
  );
}
