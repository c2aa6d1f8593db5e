/*
 * Grows one fixed tree when the module loads and draws it at different ages, sizes and times of
 * year. The boughs are kept in units of the tree's height, with the root at 0 and up being
 * negative; bare scales them into lines, and crown hangs leaves on their outer ends. Each scene
 * takes a land from landOf, paints groundOf first and sets the tree on it. The same list also
 * serves the birds, so a change to it moves seats, leaves and fruit together.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, done, fill, line, many, mix, place, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { heaven } from '../lands/heavens';
import { blades, blend, type Land, ridge, tonesOf } from '../lands/kit';

/** Trees and what becomes of them: out of a seed, through the year, to the last leaf; and the birds that sit there. */

type Bough = readonly [x: number, y: number, x2: number, y2: number, width: number, depth: number];

/** A bare tree, 1 high, which is the same each time; so far up are its last twigs. */
export const boughs = ((): readonly Bough[] => {
  const all: Bough[] = [];
  // The seed is fixed and the generator is plain whole-number arithmetic, with products far below
  // the limit of exact numbers, so each start of the program gives the same tree. One more or one
  // fewer call of random changes all boughs after it.
  let seed = 7;
  const random = () => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  };
  // The angle is measured from straight up, which is why sine goes to x and cosine is taken from
  // y. A bough is stored before its children, and depth 6 ends the growth.
  const grow = (x: number, y: number, a: number, long: number, width: number, depth: number) => {
    const [x2, y2] = [x + Math.sin(a) * long, y - Math.cos(a) * long];
    all.push([x, y, x2, y2, width, depth]);
    if (depth >= 6) return;
    // Three boughs leave the trunk and two each later one, giving 1, 3, 6, 12, 24, 48 and 96 by
    // depth, 190 in all. At least two are needed, because the fan below divides by count - 1.
    const count = depth < 1 ? 3 : 2;
    for (let i = 0; i < count; i++)
      grow(
        x2,
        y2,
        a * 0.8 + (i / (count - 1) - 0.5) * (1.15 - depth * 0.04) + (random() - 0.5) * 0.34,
        long * (0.66 + random() * 0.16),
        width * 0.64,
        depth + 1,
      );
  };
  grow(0, 0, 0.03, 0.27, 0.062, 0);
  return all;
})();
const tips = boughs.filter(([, , , , , depth]) => depth >= 4);

/** As much of it as has grown by then, from 0 to 1. */
export function bare(size: number, tone: string, part = 1, bend = 0) {
  return [0, 1, 2, 3, 4, 5, 6]
    .map(depth => {
      // A depth begins only when the one before it is complete, so no twig hangs in the air. With
      // part 0.5 the sum is 3.7: depths 0 to 2 are whole, depth 3 has 0.7 of its length and the
      // rest is absent. The last twigs are done at about 0.95.
      const own = Math.min(1, Math.max(0, part * 7.4 - depth));
      if (own <= 0) return '';
      // One path for a whole depth suffices, as its boughs share one stroke width. The bend grows
      // with the square of the height: the root stays put, and joints hold because both boughs
      // shift a shared point alike.
      const d = boughs
        .filter(one => one[5] === depth)
        .map(
          ([x, y, x2, y2]) =>
            `M${((x + bend * y * y) * size).toFixed(1)} ${(y * size).toFixed(1)}L${((mix(x, x2, own) + bend * y2 * y2) * size).toFixed(1)} ${(mix(y, y2, own) * size).toFixed(1)}`,
        )
        .join('');
      // Takes up the trunk width 0.062 and the factor 0.64 from the growth above instead of
      // reading the stored widths, so those numbers must be changed in both places.
      return line(d, tone, Math.max(1.5, 0.062 * 0.64 ** depth * size * (0.4 + 0.6 * part)));
    })
    .join('');
}
/**
 * Works in two layers: the second tone lies behind, the first on top and slightly higher, like
 * light from above.
 */
const crown = (size: number, tones: readonly [string, string], part: number, now: number, seed = 3) =>
  part <= 0
    ? ''
    : [0, 1]
        .map(layer =>
          many(tips.length, seed + layer, ({ between }, i) => {
            const [, , x, y] = tips[i]!;
            // Layer 0 leaves out tips 0, 3, 6 and layer 1 tips 1, 4, 7; no tip is missed by both,
            // so thinning never leaves one bare.
            if (i % 3 === layer) return '';
            // Leaves open in seven staggered groups. The first is full at part 0.625; the last
            // begins at 0.3 and is full at 0.925.
            const r = size * between(0.035, 0.07) * Math.min(1, part * 1.6 - (i % 7) * 0.08);
            return r <= 0
              ? ''
              : disc(
                  (x + between(-0.02, 0.02)) * size + 3 * Math.sin(now + i),
                  (y + between(-0.02, 0.02) - layer * 0.018) * size,
                  r,
                  tones[layer ? 0 : 1],
                );
          }),
        )
        .join('');

/**
 * Painted from far to near, as later shapes cover earlier ones. The front ground curves, and in
 * the middle its edge lies 6 above foot; trees set a little below foot therefore have their base
 * inside the earth.
 */
export const groundOf = (land: Land, foot: number, tone: string, shade: string) =>
  heaven(land) +
  ridge(land, foot - land.high * 0.04, land.high * 0.2, 3, land.tones.hills[0]) +
  ridge(land, foot + land.high * 0.01, land.high * 0.12, 6, land.tones.hills[1]) +
  fill(
    `M${-land.wide * 1.2} ${foot + 22}Q0 ${foot - 34} ${land.wide * 1.2} ${foot + 22}V${land.high * 1.3}H${-land.wide * 1.2}Z`,
    beam([tone, shade], 0, foot, 0, land.high),
  );

/**
 * Fields in more replace finished ones, and nothing is worked out anew from them: with isAutumn
 * given, the tones are still those computed here. Whoever needs other tones must pass them as
 * well.
 */
export const landOf = (scene: Scene, hour: Land['hour'], more: Partial<Land> = {}): Land => {
  const canvas = canvasOf(scene);
  const told = '';
  return {
    ...canvas,
    told,
    hour,
    now: scene.time * scene.seconds,
    time: scene.time,
    low: canvas.high * 0.4,
    isSnowy: false,
    isAutumn: false,
    tones: tonesOf(hour, undefined, false, false),
    ...more,
  };
};

/** In the ground, then out of it, and higher than the picture in the end. */
export function sprouting(scene: Scene): Shown {
  const { time, beat } = scene;
  const told = (beat.told ?? '').toLowerCase();
  const land = landOf(scene, time > 2 ? 'dusk' : 'day');
  const { wide, high, now, tones } = land;
  const foot = high * 0.5;
  const grown = done(time, 0.2, 0.9);
  const size = mix(60, high * (land.isTall ? 1.62 : 1.66), grown ** 1.5);
  const isApple = /\b(?:apple|cherry|orange|fruit|lemon|peach)\b/.test(told);
  const isPink = /\b(?:cherry|blossom\w*)\b/.test(told);
  const leaf: readonly [string, string] = isPink ? ['#FFC4DC', '#F08AB4'] : ['#7CC85A', '#3E9450'];
  const roots = times(9, i => {
    const side = i % 2 ? 1 : -1;
    // Roots alternate between the sides, and each reaches 24 further than the one before, scaled
    // to the picture's height.
    const far = (30 + i * 24) * grown * (high / 450);
    return line(
      `M0 ${foot + 12}Q${side * far * 0.5} ${foot + 30 + i * 6} ${side * far} ${foot + 36 + ((i * 47) % 110) * grown}`,
      '#C89A6A',
      3 + 7 * grown * (1 - i / 12),
    );
  });
  // The sprout is up by 0.3 and shrinks away until 0.42, while the real tree, which starts at 0.2,
  // takes its place.
  const seedling = 1 - done(time, 0.3, 0.42);
  const sprout = done(time, 0.08, 0.3) * seedling;
  // The brown cut through the earth covers most of the green, so that seed and roots can be seen
  // on it. The grass comes last and hides where the trunk meets the soil.
  const drawing =
    groundOf(land, foot, '#6DB454', '#4A8A48') +
    fill(
      `M${-wide * 1.2} ${foot + 50}Q0 ${foot + 2} ${wide * 1.2} ${foot + 50}V${high * 1.3}H${-wide * 1.2}Z`,
      beam(['#7A4A32', '#4A2A26'], 0, foot, 0, high),
    ) +
    many(30, 6, ({ between }) =>
      disc(between(-1.1, 1.1) * wide, mix(foot + 70, high, between(0, 1)), between(6, 18), '#94624A', between(5, 11), {
        opacity: 0.6,
      }),
    ) +
    roots +
    place(disc(0, 0, 34, '#E8B070', 44) + disc(-9, -12, 11, '#FFDCA4', 18) + line('M0 -42V-20', '#8A5230', 5), {
      x: 0,
      y: foot + 74,
      scale: 1.25 * (1 - grown),
      turn: 8 * Math.sin(now * 16) * (time < 0.14 ? 1 : 0),
    }) +
    (sprout > 0
      ? place(
          line('M0 62Q-8 20 0 -70', '#6DC04A', 15) +
            fill('M0 -70Q-74 -132 -104 -62Q-50 -36 0 -70Z', '#7CD455') +
            fill('M0 -70Q74 -146 108 -78Q54 -44 0 -70Z', '#5AB445'),
          { y: foot, scale: sprout * 1.2, turn: 3 * Math.sin(now * 3) },
        )
      : '') +
    (grown > 0.03
      ? place(
          bare(size, '#7A4E36', Math.min(1, grown * 1.3)) +
            crown(size, leaf, Math.max(0, grown * 1.5 - 0.35), now) +
            (isApple && grown > 0.75
              ? many(tips.length, 9, (_, i) =>
                  i % 5
                    ? ''
                    : disc(tips[i]![2] * size, tips[i]![3] * size + 14, size * 0.02 * (grown - 0.75) * 4, '#E83E3A'),
                )
              : ''),
          { y: foot + 14 },
        )
      : '') +
    blades(land, blend('#4A8A48', tones.dark, 0.2), { up: 60, count: 60, y: foot + 50 });
  return { ...whole(drawing, time, 0.02), isLit: true };
}

/** One red leaf on a bare tree: the wind comes, and it goes. */
export function lastleaf(scene: Scene): Shown {
  const { time } = scene;
  const land = landOf(scene, 'dusk', { isAutumn: true });
  const { wide, high, now, isTall } = land;
  const foot = high * 0.62;
  const size = high * (isTall ? 1.42 : 1.5);
  const falls = Math.min(1, Math.max(0, (time - 0.36) / 0.5));
  // Looks for a tip on the right of the upper crown, where the leaf stands out; if the tree ever
  // has none there, the first tip serves.
  const [, , tx, ty] = tips.filter(([, , x, y]) => x > 0.12 && x < 0.4 && y > -0.86 && y < -0.6)[0] ?? tips[0]!;
  // The tree is drawn wide * 0.1 to the left, and the leaf has to share that shift to hang on its
  // twig.
  const from = [tx * size - wide * 0.1, foot + ty * size] as const;
  // The swing is 0 while the leaf still hangs, so it leaves the twig without a jump sideways. On
  // the ground it ends about 48 to the right of where it hung.
  const x = from[0] + 130 * Math.sin(falls * 8.6) * falls ** 0.4 * (1 - falls * 0.5);
  const y = mix(from[1] + 20, foot + high * 0.14, falls);
  const gust = Math.sin(now * 2.4) * (time < 0.36 ? 0.6 + time * 2 : 0.3);
  const leaf =
    line('M0 -30V34', '#8A2A1E', 5) +
    fill('M0 30C-42 18 -46 -12 0 -54C46 -12 42 18 0 30Z', '#E8452E') +
    fill('M0 30C20 10 24 -14 0 -54C46 -12 42 18 0 30Z', '#C42E2A') +
    line('M0 -34V30M0 -8L-20 -18M0 -8L20 -18M0 10L-18 2M0 10L18 2', '#FFB08A', 3);
  const drawing =
    groundOf(land, foot, '#8A5666', '#3E2C52') +
    place(bare(size, '#2E1A34', 1, 0.012 * gust), { x: -wide * 0.1, y: foot + 16 }) +
    many(46, 12, ({ between }, i) =>
      place(fill('M0 14C-20 8 -22 -6 0 -24C22 -6 20 8 0 14Z', ['#C8562E', '#E8943A', '#A83E3A'][i % 3]!), {
        x: between(-1, 1) * wide,
        y: foot + between(0.06, 0.42) * high,
        turn: between(0, 360),
        scale: between(0.6, 1.1),
      }),
    ) +
    shine(x, y, 150, '#FFB08A', 0.5) +
    place(leaf, {
      x,
      y,
      scale: 1.7,
      turn: falls >= 1 ? 96 : falls > 0 ? 46 * Math.sin(falls * 8.6 + 1) : 160 + 14 * Math.sin(now * 7) * (0.4 + time),
    });
  return { ...whole(drawing, time, 0.08), isLit: true };
}

/** Blossom, green, red and white: four parts of the film, and always the same tree. */
export function seasons(scene: Scene): Shown {
  const { time } = scene;
  // Held just under 4, because at time 1 the quarter would be number 4 and the list of looks ends
  // at 3.
  const year = Math.min(3.999, time * 4);
  const [nth, part] = [Math.floor(year), year % 1];
  // Each quarter keeps its look for 70 percent and blends into the next during the rest. At time
  // 0.45 the year is 1.8: quarter 1, a third of the way through its change. The last quarter
  // blends with itself and stays white.
  const turn = done(part, 0.7, 1);
  const look = [
    { leaf: ['#FFD0E2', '#F49ABE'], ground: '#8ACB68', many: 0.8 },
    { leaf: ['#6CC055', '#368A4C'], ground: '#5AA84E', many: 1 },
    { leaf: ['#F8A23A', '#D2562E'], ground: '#C89A4E', many: 0.85 },
    { leaf: ['#FFFFFF', '#D4E4F6'], ground: '#F2F7FF', many: 0 },
  ] as const;
  const [a, b] = [look[nth]!, look[Math.min(3, nth + 1)]!];
  const tone = (i: 0 | 1) => blend(a.leaf[i], b.leaf[i], turn);
  const land = landOf(scene, 'day');
  const { wide, high, now, isTall } = land;
  const foot = high * 0.6;
  const size = high * (isTall ? 1.4 : 1.5);
  const ground = blend(a.ground, b.ground, turn);
  const falling = nth === 3 || (nth === 2 && part > 0.5);
  // In the last quarter the amount of leaves is 0, so the crown is empty and white lines take
  // over. They lie 6 above the boughs and leave out the two finest depths, which keeps dark wood
  // visible under the snow. Whatever falls wraps around at the bottom and enters again at the top.
  const drawing =
    groundOf(land, foot, ground, blend(ground, '#2E5A6A', 0.3)) +
    place(
      bare(size, '#5E4038') +
        crown(size, [tone(0), tone(1)], mix(a.many, b.many, turn), now) +
        (nth === 3
          ? line(
              boughs
                .filter(one => one[5] < 5)
                .map(
                  ([x, y, x2, y2]) =>
                    `M${(x * size).toFixed(1)} ${(y * size - 6).toFixed(1)}L${(x2 * size).toFixed(1)} ${(y2 * size - 6).toFixed(1)}`,
                )
                .join(''),
              '#FFFFFF',
              7,
            )
          : ''),
      { y: foot + 14 },
    ) +
    (falling || nth === 0
      ? many(60, 4, ({ between }, i) =>
          disc(
            between(-1, 1) * wide + 26 * Math.sin(now + i),
            -high + ((between(0, 2) * high + now * between(90, 190)) % (2 * high)),
            between(5, 11),
            nth === 3 ? '#FFFFFF' : i % 2 ? tone(0) : tone(1),
          ),
        )
      : '');
  return { ...whole(drawing, time, 0.05), isLit: true };
}
