import { isBeast, paceOf, stepOf } from '../../deeds/animals/bodies';
import { framed } from '../../framing';
import { disc, fill, line, many, type Point, place, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright } from '../kit';
import { named } from '../props';

/** What its feet throw up: by where it is. */
type Ground = 'water' | 'snow' | 'leaves' | 'dust' | 'grass' | 'stone';
const GROUNDS: readonly (readonly [RegExp, Ground])[] = [
  [/\b(?:snow\w*|ice|icy|frozen|blizzard|winter|arctic)\b/, 'snow'],
  [/\b(?:beach|sea|waves?|surf|shore\w*|river|water|lake|stream|puddles?|ocean|coast)\b/, 'water'],
  [/\b(?:autumn|fall|leaves|leaf)\b/, 'leaves'],
  [/\b(?:desert|dunes?|canyon|savann\w*|prairie|dust\w*|sand|road|arena|western)\b/, 'dust'],
  [/\b(?:street|city|town|roofs?|pavement|alley|cobble\w*|floor|room|house|corridor|kitchen)\b/, 'stone'],
];
const TONES: Record<Ground, readonly string[]> = {
  water: ['#FFFFFF', '#BFE6F6', '#E6F6FC'],
  snow: ['#FFFFFF', '#E2EDF8', '#F4F8FC'],
  leaves: ['#E0702A', '#D8A02E', '#B8442A'],
  dust: ['#E4C898', '#D8B47E', '#F0DCB4'],
  grass: ['#8CC45A', '#5E9E44', '#C8DC7A'],
  stone: ['#D8D4DC', '#C4C0CC', '#E8E4EC'],
};

const scrap = (ground: Ground, r: number, tone: string, turn: number) =>
  ground === 'leaves'
    ? place(fill('M-20 0Q0 -17 22 0Q0 17 -20 0Z', tone), { scale: r / 12, turn })
    : ground === 'grass'
      ? line(`M0 0L${(r * 0.8).toFixed(1)} ${(-r * 1.6).toFixed(1)}`, tone, r * 0.42)
      : disc(0, 0, r, tone);

/** Thrown up behind each step, and down again. */
function thrown(ground: Ground, clock: number, { wide, tall }: Player, isFast: boolean) {
  const much = (isFast ? 1 : 0.34) * (ground === 'stone' ? 0.5 : 1) * Math.min(wide, tall * 1.6);
  return many(isFast ? 44 : 14, 5, ({ between, pick }, i) => {
    const [foot, far, up, r] = [i % 2 ? 0.34 : -0.34, between(0.3, 1), between(0.4, 1), between(0.008, 0.026)];
    const own = (clock * (isFast ? 2.1 : 1.3) + i / 17) % 1;
    const at: Point = [
      wide * foot - much * 0.85 * far * own,
      -much * 0.62 * up * 4 * own * (1 - own) * 0.42 + 0.01 * tall,
    ];
    return place(scrap(ground, much * r * (1.15 - own * 0.5), pick(TONES[ground]), own * 300), {
      x: at[0],
      y: at[1],
    });
  });
}

/** Large across the picture, and all the land goes by. */
export function roaming(scene: Scene): Shown {
  const { by, time, beat, where, from } = scene;
  const told = `${beat.told ?? ''}`.toLowerCase();
  const clock = clockOf(scene);
  const one = by[0]!;
  const isFast =
    /\b(?:runs?|running|gallop\w*|races?|racing|sprint\w*|dash\w*|bolts?|charges?|charging|jump\w*|leap\w*|bound\w*)\b/.test(
      told,
    );
  const place0 = `${told} ${where?.place ?? ''} ${where?.weather ?? ''}`.toLowerCase();
  const ground = GROUNDS.find(([says]) => says.test(place0))?.[1] ?? 'grass';
  const gone = clock * paceOf(one, isFast) * (isFast ? 0.78 : 0.9);
  const herd = by.slice(0, 3);
  const isTall = isUpright(scene);
  const half = one.wide * (isTall ? 0.66 : 0.95);
  const bodies = herd
    .map((each, i) =>
      each.act({
        ...(isBeast(each) ? stepOf(each, gone + i * 130, isFast) : {}),
        x: i * one.wide * -0.42 + one.wide * 0.03 * Math.sin(clock * 1.3 + i),
        y: -i * one.tall * 0.13,
        scale: 1 - i * 0.1,
      }),
    )
    .reverse();
  const wind = isFast
    ? times(6, i => {
        const own = (clock * 1.5 + i * 0.37) % 1;
        return line(
          `M${(half * (1.2 - 2.6 * own)).toFixed(0)} ${(-one.tall * (0.25 + 0.2 * i)).toFixed(0)}h${(-one.wide * 0.26).toFixed(0)}`,
          '#FFFFFF',
          one.tall * 0.009,
          { opacity: 0.4 * Math.sin(own * Math.PI) },
        );
      })
    : '';
  const prints =
    ground === 'snow' && !isFast
      ? times(9, i => {
          const x = -((gone + i * one.wide * 0.3) % (one.wide * 2.7));
          return disc(
            x + one.wide * 0.1,
            one.tall * (i % 2 ? 0.05 : 0.085),
            one.wide * 0.026,
            '#7A98C0',
            one.tall * 0.014,
            {
              opacity: 0.75,
            },
          );
        })
      : '';
  // Through them, and not past them.
  const [, bloom = /\bmeadow\b|\bheaven\b|\bspring\b/.test(told) ? 'daisy' : undefined] =
    /\b(sunflower|tulip|poppy|poppies|daisy|daisies|lavender|flower)s?\b/.exec(told) ?? [];
  const kind =
    bloom === undefined ? undefined : named(bloom.replace(/^poppies$/, 'poppy').replace(/^daisies$/, 'daisy'));
  const flower = kind?.thing && propOf(kind.thing, one.tall * 0.6);
  const row = (nth: number) =>
    flower
      ? times(11, i => {
          const step = one.wide * 0.34;
          const x = ((((i * step + nth * 61 - gone) % (11 * step)) + 11 * step) % (11 * step)) - 5.5 * step;
          return place(flower, {
            x,
            y: one.tall * (nth ? 0.24 : -0.08) + (i % 3) * one.tall * 0.03,
            scale: nth ? 1.1 : 0.84 + (i % 2) * 0.1,
            turn: 4 * Math.sin(clock * 2 + i),
          });
        })
      : '';
  const splash = thrown(ground, clock, one, isFast);
  // Now and then it looks at whoever goes with it.
  const near = 0.12 * from(0.6, 0.95);
  const view = framed(scene, {
    left: -half,
    right: half,
    high: one.tall * (isTall ? 1.7 : 1.45),
    fill: 1,
    push: near / Math.max(0.2, time),
  });
  return {
    drawing:
      prints +
      row(0) +
      bodies.map(({ drawing }) => drawing).join('') +
      row(1) +
      splash +
      (ground === 'water'
        ? times(3, i => {
            const own = (clock * 1.4 + i / 3) % 1;
            return `<ellipse cx="${(-one.wide * 0.6 * own).toFixed(0)}" cy="${(one.tall * 0.03).toFixed(0)}" rx="${(one.wide * (0.3 + 0.4 * own)).toFixed(0)}" ry="${(one.tall * (0.02 + 0.03 * own)).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="${(one.tall * 0.012).toFixed(1)}" opacity="${(0.7 * (1 - own)).toFixed(2)}"/>`;
          })
        : '') +
      wind,
    view,
    passed: gone,
    isAlone: true,
  };
}
