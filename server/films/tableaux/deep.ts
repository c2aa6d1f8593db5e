/*
 * Draws two scenes as SVG strings, a cavern full of lamps and a climb past lamp posts, and lists
 * them in a table with their patterns and words. The drawing functions read the stage's told text
 * with regular expressions to pick a variant, then lay the picture from back to front. Two table
 * entries share the cavern drawing, which takes from the text whether its lamps go out, come on or
 * stay lit.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** A city that hangs in a cavern, and the few who keep its lamps. */

const [BLACK, NIGHT, PALE, FLAME] = ['#070516', '#120E30', '#35307A', '#FFB84A'];

/**
 * A closed band from the far edge at 1300 to a ragged line near y. The 18 points lie 148 apart,
 * from -1260 to 1256, and jut by up to 150 into the open space: down from a roof, up from a floor.
 */
const rock = (y: number, tone: string, seed: number, isRoof: boolean) =>
  fill(
    `M-1300 ${isRoof ? -1300 : 1300}V${y}${many(18, seed, ({ between }, i) => `L${-1260 + i * 148} ${y + (isRoof ? 1 : -1) * between(0, 150)}`)}L1300 ${y}V${isRoof ? -1300 : 1300}Z`,
    tone,
  );

/** Cut into the rock, or hung from it: windows, a roof, and a lamp below. */
const dwelling = (i: number, lit: number) =>
  rect(-34, -66, 68, 76, i % 3 ? '#2A2560' : '#241F54', 6) +
  fill('M-46 -62L0 -104L46 -62Z', '#17133C') +
  rect(-20, -46, 15, 24, FLAME, 7, { opacity: 0.1 + 0.9 * lit }) +
  rect(7, -46, 15, 24, FLAME, 7, { opacity: 0.1 + 0.9 * lit });

/**
 * Up to two words may stand between the verb and its end, so "turn them all off" matches. The
 * pattern is both a tell of darkening and the test in cavern, so a change here touches both.
 */
const lampOut =
  /\b(?:go|goes|going|turns?|turning|switch\w*|die|dies|dying) (?:\w+ ){0,2}(?:out|off|dark)\b|\b(?:die|dies|dying)\b|\bone (?:by one|after)/;

/** Thousands of lamps, in rows on all its walls. */
function cavern(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const goOut = lampOut.test(told);
  const goOn = /\b(?:light up|go on|goes on|come on|turn on|lit one|are lit)\b/.test(told) && !goOut;
  const isFromTop = /\bfrom (?:the )?(?:top|above)\b/.test(told);
  const part = done(t, 0.08, 0.94);
  // Row after row, from below.
  const litAt = (y: number, own: number) => {
    if (!goOut && !goOn) return 1;
    const row = (isFromTop ? y + 420 : 420 - y) / 840;
    // The row weighs 0.94 and the lamp's own chance 0.06, so a row changes raggedly. With part,
    // row and own at 0.5 this is 0.06 * 26 = 1.56, held to 1, while row 0.6 with own 0 is still at
    // 0. The 1.12 lets the last row finish by the time part is 1.
    const gone = Math.min(1, Math.max(0, (part * 1.12 - row * 0.94 - own * 0.06) * 26));
    return goOut ? 1 - gone : gone;
  };
  const homes = (count: number, seed: number, size: number, from: number, to: number, isHung: boolean) => {
    const found: string[] = [];
    many(count, seed, ({ between, next }, i) => {
      const [x, y, own] = [-1000 + ((i + next() * 0.6) * 2000) / count, between(from, to), next()];
      const lit = litAt(y, own);
      // The chain goes first so that the roof covers its end, and the lamp sits at 10 * size, the
      // lower edge of the house.
      found.push(
        (isHung ? line(`M${x} ${y - 90 * size}V-700`, '#0C0926', 4) : '') +
          place(dwelling(i, lit), { x, y, scale: size, turn: isHung ? 2 * sway(time, 1, i * 0.2) : 0 }) +
          shine(x, y + 10 * size, 76 * size, FLAME, lit * (0.75 + 0.1 * sway(time, 3, i * 0.31))) +
          disc(x, y + 10 * size, 6 * size, '#FFF0B8', undefined, { opacity: lit }),
      );
      return '';
    });
    return found.join('');
  };
  const glow = goOut ? 1 - part : goOn ? part : 1;
  // In a loop the view hovers around 0.5, since a steady flight forward would jump when time
  // starts over.
  const fly = stage.isLoop ? 0.5 + 0.06 * sway(time) : time;
  // Depth comes from unequal growth: over one flight the far dots swell to 1.05, the nearest
  // houses to 1.9.
  const scene =
    rect(-1300, -1300, 2600, 2600, BLACK) +
    shine(0, -20, 900, PALE, 0.35 + 0.5 * glow) +
    place(
      many(430, 21, ({ between, next }) => {
        const [x, y, lit] = [between(-1000, 1000), between(-380, 400), 0];
        const own = litAt(y, next()) + lit;
        return disc(x, y, between(2, 4.5), FLAME, undefined, { opacity: 0.08 + 0.9 * own });
      }),
      { scale: mix(1, 1.05, fly) },
    ) +
    place(homes(46, 3, 0.42, -330, 330, false), { scale: mix(1, 1.1, fly) }) +
    rock(-330, NIGHT, 4, true) +
    rock(360, NIGHT, 9, false) +
    place(homes(26, 8, 0.8, -260, 300, true), { scale: mix(1, 1.34, fly) }) +
    place(homes(11, 12, 1.5, -160, 410, true), { scale: mix(1, 1.9, fly) }) +
    place(rock(-400, '#0A0820', 6, true) + rock(430, '#0A0820', 5, false), { scale: mix(1, 1.14, fly) });
  return scene + dark(0.4 * (1 - glow)) + edges(0.7);
}

const lamp = (lit: number) =>
  rect(-7, -250, 14, 250, '#0E0B26') +
  line('M0 -244Q0 -290 40 -290', '#0E0B26', 12) +
  fill('M14 -276H66L58 -206H22Z', '#2E2A66') +
  fill('M8 -274L40 -304L72 -274Z', '#0E0B26') +
  fill('M40 -264Q56 -236 40 -214Q24 -236 40 -264Z', '#FFF0B8', { opacity: lit }) +
  shine(40, -238, 210, FLAME, 0.85 * lit);

/** Up the stairs with a lantern, and then back over the shoulder. */
function stairs(time: number, stage: Stage) {
  const { told } = stage;
  const isFast = /\b(?:runs?|running|flees?|hurr\w*)\b/.test(told);
  const turns = /\b(?:looks? (?:back|over|behind)|turns?|stops?|pauses?)\b/.test(told) && !isFast;
  // A climb that ends in a turn is over at 0.62, the moment isBack sets in. It counts from -0.25,
  // so she is already moving at 0.
  const goes = turns ? done(time, -0.25, 0.62) : time;
  const isBack = turns && time > 0.62;
  const gone = mix(0, isFast ? 1500 : 520, goes);
  const slope = 0.52;
  // Level treads of 80 with risers of 41.6, so the stairs keep to the slope that the lamps follow
  // too.
  const steps = (from: number) =>
    `M-1700 ${1700 * slope + 40}${times(44, i => `L${-1700 + i * 80} ${(1700 - i * 80) * slope + from}v${-80 * slope}`)}L1900 1600H-1700Z`;
  const lamps = times(9, i => {
    const x = -900 + i * 380;
    // A lamp begins to fade 90 left of the climber and is out at 210; at 150 it is half out, 60 /
    // 120.
    const passed = x - gone < -90;
    // What has been passed is dark already.
    const out = passed ? Math.min(1, Math.max(0, (-90 - (x - gone)) / 120)) : 0;
    return place(lamp(1 - out), { x: x - gone, y: -(x - gone) * slope + 130 });
  });
  const eyes = turns ? done(time, 0.78, 0.92) : isFast ? done(time, 0.5, 0.8) : 0;
  // The stairs move by gone % 80 alone, because a shift of one whole step looks the same as none:
  // 200 gone gives 40 left and 20.8 down. The look names must match the keys under keeper in the
  // table below.
  const scene =
    rect(-1300, -1300, 2600, 2600, NIGHT) +
    shine(300, -120, 900, PALE, 0.7) +
    many(34, 5, ({ between }, i) => {
      // Houses drift at a quarter of the climb and wrap round. The second modulo is needed because
      // % keeps the sign: -30 becomes 2370, so the house comes back at 1170 on the right.
      const [x, y] = [((((between(0, 2400) - gone * 0.25) % 2400) + 2400) % 2400) - 1200, between(-420, 330)];
      return place(dwelling(i, 0.9), { x, y, scale: 0.36 }) + shine(x, y, 26, FLAME, 0.7);
    }) +
    lamps +
    place(fill(steps(40), '#2A2560') + line(steps(40).slice(0, -15), '#4A44A0', 5, { opacity: 0.7 }), {
      x: -(gone % 80),
      y: (gone % 80) * slope,
    }) +
    fill(`M-1300 1300V${1300 * slope + 130}L1300 ${-1300 * slope + 130}V1300Z`, '#15113A') +
    shine(120, -110, 430, '#FFC46A', 0.6 + 0.08 * sway(time, 7)) +
    stage.player('keeper', {
      x: 0,
      y: 62,
      high: 470,
      look: isBack ? 'looks' : turns && time > 0.56 ? 'stops' : isFast ? 'runs' : 'climbs',
      step: time * (isFast ? 9 : 4.5),
      flip: isBack,
    }) +
    (eyes > 0
      ? shine(-560, 300, 420, '#000000', eyes) +
        [-590, -520].map(x => disc(x, 250, 15, '#E8F0FF', 20 * eyes, { opacity: eyes })).join('')
      : '');
  return seen(scene, mix(1, 1.16, done(time, 0.4, 1)), -20, -60) + edges(0.7);
}

const DARK = 'lamp light lantern flame dark darkness cavern cave underground rock city town wall stone chain abyss oil';

export const deep = {
  stairs: {
    tells: [
      /\b(?:stairs|stairs?way|staircase|steps)\b/,
      /\b(?:lantern|lamp\w*|torch|light\w*)\b/,
      /\b(?:climb\w*|go\w*|walk\w*|runs?|running|up|flee\w*)\b/,
    ],
    unless: /\b(?:down|lighthouse|house|attic|cellar|school|roof|tower|old man|boy|monster|door)\b/,
    shows: `${DARK} lamplighter woman girl lady keeper captain person stair staircase stairway step climb go walk run flee stop look turn shoulder name say call somebody someone carry hold long behind hear voice head pause eye`,
    players: () => ({
      keeper: {
        told: 'a woman with red hair in a bun in a long dark blue coat',
        looks: {
          climbs: { pose: 'walk', feel: 'calm', holds: 'lantern', count: 8 },
          runs: { pose: 'run', feel: 'fear', holds: 'lantern', count: 8 },
          stops: { pose: 'stand', feel: 'worry', holds: 'lantern' },
          looks: { pose: 'guard', feel: 'fear', holds: 'lantern' },
        },
      },
    }),
    draw: stairs,
  },
  darkening: {
    tells: [/\b(?:lamps|lanterns)\b/, lampOut, /\bdark(?:ness)?\b/],
    unless:
      /\b(?:corridor|hallway|street|hospital|tent|circus|school|ship|woman|man|girl|boy|she|he|stairs|robot|house|room|car)\b/,
    shows: `${DARK} hang go turn die switch near nearer close come start bottom top thousand hundred row light glow count name`,
    draw: cavern,
  },
  cavern: {
    tells: [
      /\b(?:cavern|cave|underground|underworld|hang\w* (?:city|from))\b/,
      /\b(?:city|town|lamps?|lanterns?|lights)\b/,
    ],
    unless: /\b(?:woman|man|girl|boy|she|he|someone|dragon|treasure|lamplighter|hand|train)\b/,
    shows: `${DARK} hang build carve ceiling fly go turn die switch start bottom top thousand hundred giant house window bridge row light glow drop flight travel drift come`,
    draw: cavern,
  },
} satisfies Record<string, Tableau>;
