/*
 * Shows one animal or a small herd walking or running through a wide landscape. The told words,
 * the place and the weather choose the ground and the land, and a flower may be added to them. One
 * distance, `gone`, drives both the steps and most of the scenery that rolls past, so the feet
 * keep pace with the land. What is thrown up, the rings on water and the things rushing by in
 * front are separate layers, put round the bodies at the end.
 */
import { isBeast, paceOf, stepOf } from '../../deeds/animals/bodies';
import { disc, fill, line, many, mix, type Point, place, times } from '../../kit';
import { playerOf, propOf, type Scene, type Shown } from '../../stage';
import { whole } from '../canvas';
import { clockOf } from '../kit';
import { painted } from '../lands';
import { ice } from '../lands/grounds';
import { heaven } from '../lands/heavens';
import { blades, blend, firs, type Land, ridge } from '../lands/kit';
import { landIn } from '../lands/setting';
import { named } from '../props';

/** What its feet throw up, by where it is, and which land that is. */
type Ground = 'water' | 'snow' | 'leaves' | 'dust' | 'grass';
/**
 * The first match wins, and the order matters: "frozen lake" must be caught as snow before the
 * plain "lake" further down turns it into water. The words are tested in lower case, as the
 * patterns have no `i` flag. The last entry is the land asked for.
 */
const GROUNDS: readonly (readonly [RegExp, Ground, string])[] = [
  [/\b(?:frozen|ice|icy) (?:\w+ )?(?:lake|river|pond|sea)\b|\bfrozen\b/, 'snow', 'lake'],
  [/\b(?:beach|shore\w*|coast|seaside|surf|sea|waves?|ocean)\b/, 'water', 'beach'],
  [/\b(?:river|water|lake|stream|puddles?|pond)\b/, 'water', 'lake'],
  [/\b(?:snow\w*|blizzard|winter|arctic)\b/, 'snow', 'forest'],
  [/\b(?:forest|woods?|trees|jungle)\b/, 'leaves', 'forest'],
  [/\b(?:mountains?|hills?|valleys?)\b/, 'grass', 'mountains'],
  [/\b(?:desert|dunes?|canyon|savann\w*|prairie|dust\w*|sand|western)\b/, 'dust', 'desert'],
];
const TONES: Record<Ground, readonly string[]> = {
  water: ['#FFFFFF', '#BFE6F6', '#E6F6FC'],
  snow: ['#FFFFFF', '#E2EDF8', '#F4F8FC'],
  leaves: ['#E0702A', '#D8A02E', '#B8442A'],
  dust: ['#E4C898', '#D8B47E', '#F0DCB4'],
  grass: ['#8CC45A', '#5E9E44', '#C8DC7A'],
};

/**
 * The leaf is drawn at a fixed size, and 12 is the radius that leaves it unscaled. Only leaves use
 * `turn`.
 */
const scrap = (ground: Ground, r: number, tone: string, turn: number) =>
  ground === 'leaves'
    ? place(fill('M-20 0Q0 -17 22 0Q0 17 -20 0Z', tone), { scale: r / 12, turn })
    : ground === 'grass'
      ? line(`M0 0L${(r * 0.8).toFixed(1)} ${(-r * 1.6).toFixed(1)}`, tone, r * 0.42)
      : disc(0, 0, r, tone);

/** Thrown up behind each step, and down again. */
function thrown(ground: Ground, clock: number, wide: number, isFast: boolean) {
  const isWet = ground === 'water';
  // All sizes and distances below hang on this, so a walk throws up about a third of what a run
  // does, and water a quarter more than the rest.
  const much = (isFast ? 1 : 0.34) * (isWet ? 1.25 : 1) * wide;
  // Running through water takes 130 pieces, running elsewhere 44, walking 14.
  return many(isFast ? (isWet ? 130 : 44) : 14, 5, ({ between, pick }, i) => {
    const [foot, far, up] = [i % 2 ? 0.34 : -0.34, between(0.3, 1), between(0.3, 1)];
    const r = isWet ? between(0.003, 0.013) : between(0.008, 0.02);
    // Goes from 0 to 1 and starts again; `i / 17` spreads the pieces so that they don't all rise
    // together.
    const own = (clock * (isFast ? 1.7 : 1.3) + i / 17) % 1;
    // Pieces start by turns at the hind and the front feet and drift backwards, every third one
    // less so. `4 * own * (1 - own)` is 0 at both ends and 1 halfway, which gives the rise and the
    // fall.
    const at: Point = [
      wide * foot - much * 0.7 * far * own + (i % 3 ? 0 : much * 0.3 * own),
      -much * 0.74 * up * 4 * own * (1 - own) * 0.42 + 0.01 * wide,
    ];
    return place(scrap(ground, much * r * (1.15 - own * 0.5), pick(TONES[ground]), own * 300), {
      x: at[0],
      y: at[1],
    });
  });
}

/** Once more behind itself, so that it goes by and never ends. */
function rolled({ wide }: Land, drawing: string, gone: number) {
  // With a width of 1000 the drawing repeats every 2400: at 2500 gone the first copy is at -100
  // and the second at 2300. The drawing should fill that same span, as the firs from -1.2 to 1.2
  // do, or a gap goes by. `gone` must not be negative, since the second copy stands only on the
  // right.
  const long = wide * 2.4;
  const x = -(gone % long);
  return place(drawing, { x }) + place(drawing, { x: x + long });
}

/** Firs behind firs before the largest of moons: whoever runs there passes them. */
function woods(land: Land, gone: number) {
  const { high, low, tones, isSnowy, hour, told } = land;
  const air = tones.sky[3]!;
  const snow = isSnowy ? tones.cap : '';
  // `part` makes a row both paler and slower: at 0.72 it moves at about 0.05 of the distance, at
  // 0.44 at about 0.23. Above roughly 0.8 it would run backwards.
  const row = (up: number, y: number, part: number, seed: number, count: number) =>
    rolled(
      land,
      firs(land, y, up, { seed, count, colour: blend(tones.dark, air, part), snow, from: -1.2, to: 1.2 }),
      gone * (0.5 - part * 0.62),
    );
  const lit = hour === 'night' ? `${told} huge moon` : `${told} sunset`;
  // From back to front, with a ridge after each row of firs to cover the feet of the trees.
  return (
    heaven({ ...land, told: lit, low: low - high * 0.1 }) +
    row(high * 0.5, low + high * 0.06, 0.72, 4, 26) +
    ridge(land, low + high * 0.1, high * 0.08, 3, blend(tones.grass[1], air, 0.4)) +
    row(high * 0.86, low + high * 0.2, 0.44, 9, 13) +
    ridge(land, low + high * 0.22, high * 0.05, 6, blend(tones.grass[0], air, 0.12)) +
    ridge(land, high * 0.72, high * 0.05, 2, tones.grass[isSnowy ? 0 : 1])
  );
}

/** Right before us all of it is fast: trunks, blades, flowers and foam. */
function passing(land: Land, ground: Ground, bloom: string | undefined, gone: number) {
  const { wide, high, tones, ground: lies } = land as Land & { ground: string };
  const [step, count] = [wide * 0.46, 7];
  // Places the i-th thing on a loop 3.22 widths long, centred on 0. The remainder is taken twice
  // because `%` keeps the minus sign in JavaScript. With a width of 1000, the first starts at
  // -1610, and after 100 gone it comes in again at 1510, far outside on the right.
  const xAt = (i: number, fast: number) => {
    const long = step * count;
    return ((((i * step - gone * fast) % long) + long) % long) - long / 2;
  };
  // Flowers go before the kind of land, so a forest with tulips gets tulips in front and no
  // trunks. Fourteen of them stand half a step apart.
  if (bloom)
    return times(count * 2, i =>
      place(bloom, {
        x: xAt(i / 2, 0.9) + (i % 2) * 20,
        y: high * (0.98 + 0.06 * (i % 3)),
        scale: 1.1 + 0.16 * (i % 3),
        turn: 4 * Math.sin(gone / 90 + i),
      }),
    );
  if (lies === 'forest')
    return rolled(land, firs(land, high * 1.3, high * 0.62, { seed: 6, count: 5, colour: tones.dark }), gone);
  if (ground === 'water' || ground === 'snow')
    return times(9, i =>
      line(
        `M${xAt(i * 0.8, 0.6 + 0.1 * (i % 4)).toFixed(1)} ${(high * (0.74 + 0.034 * i)).toFixed(1)}h${(wide * (0.1 + 0.05 * (i % 3))).toFixed(1)}`,
        '#FFFFFF',
        4 + i * 0.7,
        { opacity: 0.5 },
      ),
    );
  return place(blades(land, tones.dark, { up: high * 0.24, count: 60 }), { x: -((gone * 0.2) % 60) });
}

/** Where a hoof comes down, water stands up around it. */
const crowns = (clock: number, wide: number) =>
  times(4, i => {
    // The splash has no size at 0 and at 1, because `up` is a sine, so it can start over unseen.
    // Meanwhile it slides back by a fifth of the body's width.
    const own = (clock * 1.9 + i * 0.29) % 1;
    const [x, up] = [wide * [0.36, -0.36, 0.2, -0.2][i]! - wide * 0.2 * own, wide * 0.17 * Math.sin(own * Math.PI)];
    return fill(
      `M${x - up * 0.7} 8Q${x - up * 0.9} ${-up * 0.6} ${x - up * 1.3} ${-up}Q${x - up * 0.5} ${-up * 0.7} ${x - up * 0.3} ${-up * 1.2}Q${x} ${-up * 0.6} ${x + up * 0.4} ${-up * 1.1}Q${x + up * 0.5} ${-up * 0.5} ${x + up * 1.1} ${-up * 0.8}Q${x + up * 0.8} ${-up * 0.3} ${x + up * 0.7} 8Z`,
      '#FFFFFF',
      { opacity: 0.85 * (1 - own * 0.6) },
    );
  });

/**
 * The plural s stays outside the group, so "sunflowers" gives "sunflower". "poppies" and "daisies"
 * come out whole and are made singular in `roaming`.
 */
const FLOWERS = /\b(sunflower|tulip|poppy|poppies|daisy|daisies|lavender|flower)s?\b/;

/** Large before a land that one would hang on a wall, which goes by behind it. */
export function roaming(scene: Scene): Shown {
  const { by, time, beat, where } = scene;
  const told = `${beat.told ?? ''}`.toLowerCase();
  const clock = clockOf(scene);
  const one = by[0]!;
  const isFast =
    /\b(?:run|runs|running|gallop\w*|races?|racing|sprint\w*|dash\w*|bolts?|charges?|charging|jump\w*|leap\w*|bound\w*)\b/.test(
      told,
    );
  // The ground may come from the place or the weather as well, while speed, young ones and flowers
  // are read from the told words alone.
  const place0 = `${told} ${where?.place ?? ''} ${where?.weather ?? ''}`.toLowerCase();
  const [, ground, lies] = GROUNDS.find(([says]) => says.test(place0)) ?? [undefined, 'grass' as const, 'field'];
  const [, bloom = /\b(?:meadow|heaven|spring)\b/.test(told) ? 'daisy' : undefined] = FLOWERS.exec(told) ?? [];
  const seen = landIn(scene, lies);
  // No tree stands where their head is.
  const land = bloom ? { ...seen, told: `${seen.told} lone tree` } : seen;
  const { wide, high, isTall, tones } = land;
  // The tighter of the two limits counts, so a long animal is held by the width and a tall one by
  // the height.
  const size = Math.min((wide * (isTall ? 1.5 : 0.95)) / one.wide, (high * 1.02) / one.tall);
  // Measured in the animal's own units, as the steps need it. The scenery gets `gone * size`, the
  // same way in units of the picture; without that factor the feet would slide.
  const gone = clock * paceOf(one, isFast) * (isFast ? 0.78 : 0.9);
  const [, ...kin] = by;
  // With her comes whoever is told of only as hers.
  const young = !kin.length && /\b(?:bab(?:y|ies)|calf|cubs?|foals?|puppies|kittens)\b/.test(told);
  // A lone animal told of with young gets a copy of half its height. Otherwise at most four are
  // shown, which is as many as `spots` and `least` have entries for.
  const herd = young ? [one, playerOf({ ...one, high: one.high * 0.5 })] : by.slice(0, 4);
  const [w, tall] = [one.wide * size, one.tall * size];
  const foot = high * (lies === 'beach' ? (isTall ? 0.62 : 0.74) : isTall ? 0.66 : 0.78);
  const at = mix(-0.16, 0.14, time) * wide;
  const spots = herd.length > 2 ? [0.3, -0.22, 0.04, -0.62] : herd.length > 1 ? [0.22, -0.3] : [0];
  const least = [1, 1, 0.82, 0.66, 0.62][herd.length]!;
  // Each further one stands higher, is smaller and steps 130 later, so the herd doesn't march as
  // one. The second of a pair is drawn at 0.87 * 0.82, about 0.71 of `size`.
  const bodies = herd.map((each, i) =>
    each.draw({
      ...(isBeast(each) ? stepOf(each, gone + i * 130, isFast) : {}),
      x: at + spots[i]! * w + w * 0.03 * Math.sin(clock * 1.3 + i * 2),
      y: foot - i * tall * (herd.length > 2 ? 0.26 : 0.2),
      scale: size * (1 - i * 0.13) * least,
      isAloft: ground === 'water',
    }),
  );
  const kind =
    bloom === undefined ? undefined : named(bloom.replace(/^poppies$/, 'poppy').replace(/^daisies$/, 'daisy'));
  const flower = kind?.thing && propOf(kind.thing, high * 0.36);
  const rings =
    ground === 'water'
      ? times(4, i => {
          const own = (clock * 1.4 + i / 4) % 1;
          return `<ellipse cx="${(at - w * 0.5 * own).toFixed(0)}" cy="${(foot + tall * 0.03).toFixed(0)}" rx="${(w * (0.34 + 0.4 * own)).toFixed(0)}" ry="${(tall * (0.03 + 0.04 * own)).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="${(tall * 0.014).toFixed(1)}" opacity="${(0.75 * (1 - own)).toFixed(2)}"/>`;
        })
      : '';
  // Water from a little above the feet down to the bottom, laid over the painted beach so that
  // they run in it.
  const shore =
    lies === 'beach'
      ? fill(
          `M${-wide * 1.3} ${foot - tall * 0.1}Q${-wide * 0.3} ${foot - tall * 0.2} ${wide * 0.3} ${foot - tall * 0.12}T${wide * 1.3} ${foot - tall * 0.14}V${high * 1.3}H${-wide * 1.3}Z`,
          blend(tones.water[0], tones.water[1], 0.45),
        )
      : '';
  // The painted land shifts by 0.035 of the width to either side in the course of the scene, and
  // the scale of 1.07 gives just that much to spare. Woods roll by themselves and need neither.
  // The bodies are reversed so that the first lies in front of the others.
  return {
    ...whole(
      (lies === 'forest'
        ? woods(land, gone * size)
        : place(painted(land) + (ground === 'snow' ? ice(land) : ''), {
            x: -wide * 0.07 * (time - 0.5),
            scale: 1.07,
          })) +
        shore +
        rings +
        bodies.toReversed().join('') +
        place((ground === 'water' && isFast ? crowns(clock, w) : '') + thrown(ground, clock, w, isFast), {
          x: at,
          y: foot,
        }) +
        passing(land, ground, flower, gone * size),
      time,
      0.05,
      undefined,
      [0, high * 0.3],
    ),
    isLit: true,
  };
}
