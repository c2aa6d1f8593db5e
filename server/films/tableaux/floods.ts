/*
 * Draws two disasters over a town as SVG, one picture for a given moment. `tsunami` and `meteor`
 * take a time, treated as running from 0 to 1, and a stage whose `told` text decides what appears.
 * Both first turn the time into a few progress values, then build strings of shapes from them and
 * join these back to front, since later shapes cover earlier ones. `block` supplies the houses to
 * both, and the `floods` table ties the two functions to the wording that goes with them.
 */
import { place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
} from './kit';

/** What comes over a town. */

const block = (i: number, lit: boolean) => {
  // The height comes from the index, so a house keeps its size from frame to frame: 0 gives 260, 1
  // gives 409, 2 gives 558, and the remainder holds it below 580. The wall runs 200 below the base
  // line, so a sinking or leaning house shows no foot.
  const high = 260 + ((i * 149) % 320);
  return (
    rect(-76, -high, 152, high + 200, ['#C8946E', '#9AA4B4', '#B87A6A', '#8A9AA8'][i % 4]!) +
    rect(36, -high, 40, high + 200, '#000000', 0, { opacity: 0.14 }) +
    rect(-84, -high - 12, 168, 16, '#5A5662') +
    times(20, j =>
      rect(-60 + (j % 4) * 34, -high + 26 + Math.floor(j / 4) * 52, 20, 28, lit && (i + j) % 3 ? '#FFD47A' : '#3E4A5C'),
    )
  );
};

/** Higher than any of its houses, and nobody is slow any more. */
function tsunami(time: number, stage: Stage) {
  const { told } = stage;
  // Starting before 0 and ending after 1, the wave is already moving in the first frame and has
  // not come to rest in the last.
  const come = done(time, -0.1, 1.05);
  const high = mix(330, 980, come);
  const curl = mix(40, 210, come);
  // Without one of these words the street stays empty. The pattern has no case flag, so it counts
  // on lower-case text.
  const runs = /\b(?:people|everyone|everybody|crowd|man|woman|family|they|she|he|run\w*|fle\w*)\b/.test(told);
  // Y grows downwards, so the crest lies at minus `high`. Nine ever paler bands cover the dark
  // body, their left edge stepping down from 0.62 of the height to 0.06, which leaves a strip of
  // the one behind in view.
  const wave =
    fill(
      `M-1500 700V${-high * 0.7}Q-900 ${-high * 0.98} -420 ${-high}T420 ${-high * 1.03}T1500 ${-high * 0.8}V700Z`,
      '#1E5666',
    ) +
    times(9, i =>
      fill(
        `M-1500 700V${-high * (0.62 - i * 0.07)}Q-700 ${-high * (0.86 - i * 0.09) + 14 * sway(time, 3, i / 6)} 0 ${-high * (0.8 - i * 0.09)}T1500 ${-high * (0.66 - i * 0.07)}V700Z`,
        ['#246472', '#2C727E', '#36808A', '#429096', '#52A0A2', '#66B0AE', '#7EC0BA', '#9AD0C8', '#BCE0D8'][i]!,
      ),
    ) +
    many(210, 9, ({ between }, i) => {
      const x = -1400 + i * 13.5;
      const top = -high * (0.97 + 0.05 * Math.sin(x / 260));
      // Foam hangs from 30 above the crest to `curl` below it, so the spill thickens as `curl`
      // grows from 40 to 210.
      return disc(
        x + 14 * sway(time, 4, i / 7),
        top + between(-30, curl) + 12 * sway(time, 6, i / 5),
        between(16, 54),
        i % 3 ? '#FFFFFF' : '#D4EAE6',
        undefined,
        { opacity: 0.93 },
      );
    });
  const people = runs
    ? times(8, i => {
        // Depth runs from 0.5 to 1 and sets place and size together: runner 0 stands at y 400 and
        // is 195 high, runner 3 gets 0.935 and stands at about 452, 312 high.
        const near = ((i * 0.29) % 1) * 0.5 + 0.5;
        const x = -620 + i * 175 + 190 * time * (i % 2 ? 1 : 0.5);
        // These names must match the keys that `players` builds below, and the look must be one
        // listed there.
        return stage.player(`one${i % 3}`, {
          x,
          y: 340 + 120 * near,
          high: 270 * near + 60,
          look: 'runs',
          step: time * 9 + i * 0.21,
        });
      })
    : '';
  const scene =
    sky(['#26323E', '#5A6A74', '#A8B0A8'], -450, 200) +
    place(wave, { y: 190 }) +
    times(15, i => {
      const x = -1040 + i * 150;
      // The farther ones are below it already.
      const gone = i % 2 ? done(time, 0.5 + (i % 5) * 0.07, 0.72 + (i % 5) * 0.07) : 0;
      // Only odd houses fall, one after another: house 9 starts at 0.78 and is down at 1. Even
      // ones keep `gone` at 0 and stand larger, in front of the wave to the end.
      return place(block(i, false), {
        x,
        y: 250 + (i % 2) * 34 + 260 * gone,
        scale: i % 2 ? 0.62 : 0.82,
        turn: gone * (i % 4 ? 13 : -13),
      });
    }) +
    many(60, 5, ({ between }) =>
      disc(between(-1100, 1100), 250 - between(0, 130) * come, between(20, 66), '#E8F4F0', undefined, {
        opacity: 0.75 * done(time, 0.45, 0.9),
      }),
    ) +
    rect(-1300, 300, 2600, 1200, '#5E626E') +
    times(9, i => fill(`M${-740 + i * 190} 300h36l${(i - 4) * 76} 320h-84Z`, '#F0EEE4', { opacity: 0.3 })) +
    fill(
      `M-1400 300H1400V${300 + 120 * done(time, 0.66, 1.1)}Q700 ${340 + 130 * done(time, 0.66, 1.1)} 0 ${306 + 130 * done(time, 0.66, 1.1)}T-1400 ${300 + 110 * done(time, 0.66, 1.1)}Z`,
      '#66A8A8',
      { opacity: done(time, 0.6, 0.7) },
    ) +
    people;
  return (
    place(seen(scene, mix(1.02, 1.12, time), 0, 0), {
      x: 5 * come * Math.sin(time * 210),
      y: 4 * come * Math.cos(time * 170),
    }) + edges(0.5)
  );
}

/** First it is a star by day. */
function meteor(time: number, stage: Stage) {
  const { told } = stage;
  // Sea and town can both hold; the ground then takes the colour of water, with the houses
  // standing along it.
  const isSea = /\bsea\b|\bocean|\bwater/.test(told);
  const isTown = /\bcity|\btown|\bvillage/.test(told);
  // The fall ends at the very moment the aftermath begins, so ball and burst never share a frame.
  const fall = within(time, 0.06, 0.56);
  const after = within(time, 0.56, 1);
  // The end of this path lies close to the centre of the burst, near x -60. Moving one means
  // moving the other.
  const [x, y] = [mix(760, -60, fall), mix(-640, isSea ? 150 : 170, fall)];
  const size = mix(0.4, 1.5, fall);
  const ball = place(
    fill('M-40 40Q500 -460 900 -640Q560 -330 90 70Z', '#FF9A3A', { opacity: 0.75 }) +
      fill('M-20 20Q380 -360 640 -500Q420 -260 60 50Z', '#FFE08A', { opacity: 0.8 }) +
      many(14, 5, ({ between }) => {
        // Sparks circle through their life six times per scene, and the random offset keeps them
        // from starting together.
        const own = (time * 6 + between(0, 1)) % 1;
        return disc(560 * own + between(-30, 30), -400 * own + between(-40, 40), 50 * (1 - own), '#FFC24A', undefined, {
          opacity: 1 - own,
        });
      }) +
      disc(0, 0, 92, '#5A3A34') +
      disc(-22, 22, 66, '#8A5A44') +
      disc(-30, 34, 40, '#FFB04A') +
      shine(0, 0, 420, '#FFB04A', 0.9),
    { x, y, scale: size },
  );
  // A power below 1 makes the ring rush out and then slow: halfway through it is already at about
  // 1046 of 1700.
  const ring = after > 0 ? 1700 * after ** 0.7 : 0;
  // The first sheet rises highest and the ones painted over it stay lower, so all three show.
  const wall =
    isSea && after > 0
      ? times(3, i =>
          fill(
            `M-1400 700V${170 - 430 * after * (1 - i * 0.25)}Q-700 ${90 - 560 * after * (1 - i * 0.25)} -60 ${140 - 430 * after * (1 - i * 0.25)}T1400 ${170 - 430 * after * (1 - i * 0.25)}V700Z`,
            ['#1E5666', '#36808A', '#66B0AE'][i]!,
          ),
        ) +
        many(150, 9, ({ between }, i) =>
          disc(-1400 + i * 19, 150 - 470 * after + between(-30, 70), between(14, 50), '#FFFFFF', undefined, {
            opacity: 0.9 * after,
          }),
        )
      : '';
  const burst =
    after > 0
      ? shine(-60, 160, 1500 * (0.4 + after), '#FFE0A0', 1.1 * (1 - after)) +
        disc(-60, 190, ring, '#FFF4D0', ring * 0.16, { opacity: 0.6 * (1 - after) }) +
        many(110, 6, ({ between }, i) =>
          disc(
            -60 + between(-1, 1) * 760 * after ** 0.6 * between(0.2, 1),
            190 - between(0, 620) * after ** 0.6 * between(0.2, 1),
            between(30, 110) * (0.5 + after * 0.5),
            isSea ? ['#FFFFFF', '#DCEEF0', '#FFE0A0'][i % 3]! : ['#FFD27A', '#E8783A', '#6A4A44', '#4A3A3E'][i % 4]!,
            undefined,
            { opacity: 1 - 0.75 * after },
          ),
        )
      : '';
  // Houses lean away from the impact at x -60: house 7 at -130 tips left, house 8 at 0 tips right.
  const scene =
    sky(/\bnight/.test(told) ? ['#080C22', '#1A2048', '#4A3A5A'] : ['#3A5A8A', '#D0806A', '#FFD09A'], -450, 170) +
    (isSea ? wall : '') +
    (isTown
      ? times(17, i =>
          place(block(i, true), {
            x: -1040 + i * 130,
            y: 230,
            scale: 0.5,
            turn: after > 0.1 ? (i < 8 ? -1 : 1) * 26 * after : 0,
          }),
        )
      : isSea
        ? ''
        : fill('M-1300 190L-800 90L-500 150L-160 60L240 160L600 80L1300 180V300H-1300Z', '#5A5068')) +
    rect(-1300, 180, 2600, 1400, isSea ? '#2E6E7E' : '#4E5A44') +
    (isSea
      ? times(18, i => line(`M${-1200 + ((i * 397) % 2300)} ${200 + i * 15}q70 -12 150 0`, '#6AA8AE', 6))
      : times(30, i => fill(`M${-1200 + i * 82} ${260 + (i % 5) * 40}l22 -90l22 90Z`, '#2E4434'))) +
    (after > 0 ? '' : shine(x, isSea ? 240 : 220, 460 * fall, '#FFB04A', 0.6 * fall) + ball) +
    burst;
  // Shake and flash are strongest at the impact. The flash is gone once `after` reaches one ninth,
  // while the shaking dies down over the rest.
  return (
    place(seen(scene, 1.05, 0, 0), {
      x: 16 * (1 - after) * (after > 0 ? Math.sin(time * 330) : 0),
      y: 12 * (1 - after) * (after > 0 ? Math.cos(time * 290) : 0),
    }) +
    dark(after > 0 ? 0.85 * Math.max(0, 1 - after * 9) : 0, '#FFF8E0') +
    edges(0.45)
  );
}

const TOWN =
  'city town village street coast beach house building skyscraper people person everyone everybody crowd family';

/**
 * `satisfies` checks the entries against `Tableau` yet keeps the exact keys in the type. The
 * patterns carry no global flag, so testing them leaves no state behind.
 */
export const floods = {
  tsunami: {
    tells: [
      /\btsunami\b|\b(?:giant|huge|big|monster|massive|enormous) waves?\b|\bflood/,
      /\b(?:city|town|village|street|buildings?|skyscrapers?|new york|tokyo|people)\b/,
    ],
    unless: /\b(?:surf\w*|horses?|ship|boat|lighthouse|helicopter|roof|dog|cat|alone|stands?|boards?|river)\b/,
    shows: `${TOWN} tsunami wave flood water sea ocean come hit roll crash run flee escape destroy swallow cover behind towards disaster panic scream collapse fall break tower over approach rise drown`,
    // Builds `one0` to `one2`, which the eight runners of `tsunami` share by index modulo three.
    players: (): Record<string, Player> =>
      Object.fromEntries(
        ['a man in a white shirt', 'a woman in a yellow dress', 'a girl in a red jacket'].map((told, i) => [
          `one${i}`,
          { told, size: 0.4, looks: { runs: { pose: 'run', feel: 'fear', count: 6 } } },
        ]),
      ),
    draw: tsunami,
  },
  meteor: {
    tells: [
      /\b(?:meteors?|meteorite|asteroid|comet)\b/,
      /\b(?:falls?|falling|hits?|crash\w*|strik\w*|impacts?|smash\w*|com\w*)\b/,
    ],
    unless:
      /\b(?:shower|shooting star|wish|spaceships?|man|woman|girl|boy|dinosaurs?|robot|moon|field|car|dog|farm|they|catch\w*)\b/,
    shows: `${TOWN} meteor meteorite asteroid comet fall hit crash strike impact smash come earth sea ocean water wave giant mountain forest desert explosion explode fire flame smoke ground huge planet burn sky`,
    draw: meteor,
  },
} satisfies Record<string, Tableau>;
