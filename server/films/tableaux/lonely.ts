/*
 * Draws two short scenes of somebody alone: a walk through rain or snow, and a run for a train
 * that is already leaving. Both drawers search the told text for words, shape a Walker from them
 * and let afoot turn it into a body and an arm, then join strings of SVG from back to front. What
 * the figure carries goes between body and arm, so that the arm lies over it. Neither keeps any
 * state between calls; each frame is worked out afresh from time and stage.
 */
import { place } from '../../../assets/src/lib/svg';
import { afoot, type Walker } from './afoot';
import { umbrella, umbrellaTone } from './brolly';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { oneIn } from './pair';
import { passage, wayOf } from './pursuits';
import { falling, flakes, splashes } from './rain';
import { carriage, paintIn } from './trains';
import { ANYBODY, WORN } from './words';

/** Those who walk home through the rain, and who comes one minute too late. */

/** Step by step, past lit windows. */
function rainwalk(time: number, stage: Stage) {
  const { told } = stage;
  const own = oneIn(told);
  const isSleuth = /\b(?:detective|inspector|spy|stranger)\b/.test(told);
  const isSad = /\b(?:sad|lonely|cr(?:y|ies|ying)|tears?|heartbr\w*|alone)\b/.test(told);
  // "Without an umbrella" and "no umbrella" contain the word too, so the second test has to rule
  // them out.
  const hasBrolly = /\bumbrella/.test(told) && !/\b(?:without|no) (?:an? )?umbrella/.test(told);
  const isSnowing = /\bsnow/.test(told);
  const hooded = /\braincoat|\bhood/.test(told);
  // The spread comes first, so that words in the text override what oneIn chose. A sleuth gets the
  // brown coat unless the text colours it: "a red coat" and "a red wool coat" both keep own.coat.
  // A hood wins over the fedora.
  const who: Walker = {
    ...own,
    crown: false,
    coat: isSleuth && !/\b(?:red|blue|green|black|grey) (?:\w+ )?coat/.test(told) ? '#8A6E4E' : own.coat,
    cut: isSleuth || /\bcoat/.test(told) ? 'coat' : own.isMan ? 'jacket' : 'coat',
    hat: hooded ? 'hood' : isSleuth && own.isMan ? 'fedora' : undefined,
    isChild: /\blittle (?:girl|boy)|\bchild\b/.test(told),
  };
  // The walker stays at x 0 while the street slides by gone, so the pace and the street's speed
  // belong together. A loop takes a whole number of steps, 4, so that the gait can close on
  // itself.
  const steps = stage.isLoop ? 4 : 4.3;
  const gone = time * 2970 * (stage.isLoop ? 1 : 0.8);
  const tall = who.isChild ? 0.62 : 1;
  // The walker's hand and the umbrella's handle share this point, and it shrinks with a child: at
  // 0.62 it is about (46, 97) instead of (74, -82).
  const hand = [74 * tall, 388 - 470 * tall] as const;
  const walker = afoot(who, {
    x: 0,
    y: 388,
    high: 640,
    lean: isSad ? 7 : 3,
    step: time * steps,
    stride: 25,
    hand: hasBrolly ? hand : undefined,
    mien: {
      nod: isSad ? 17 : 6,
      brow: isSad ? -1 : 0,
      isGlad: /\b(?:happy|smil\w*)\b/.test(told),
      shut: isSad ? 0.4 : 0.15,
    },
  });
  const tone = umbrellaTone(told);
  const scene =
    passage(wayOf(told), told, gone, time) +
    disc(0, 394, 100 * tall, '#05060F', 11, { opacity: 0.4 }) +
    walker.body +
    (hasBrolly ? place(umbrella(tone, 1, time), { x: hand[0], y: hand[1], turn: 4 + sway(time, 2) }) : '') +
    walker.arm +
    splashes(time, isSnowing ? 0 : 26, 376, 446) +
    (isSnowing ? flakes(time, 130) : falling(190, 4, time, { long: 64 }));
  return seen(scene, stage.isLoop ? 1.06 : mix(1.02, 1.14, time), 0, 10) + edges(0.6);
}

/** The doors were open a moment ago. */
function missed(time: number, stage: Stage) {
  const { told } = stage;
  // A loop holds the moment at 0.9, when the run is over and the figure is bent; only what reads
  // time itself, such as the papers and the rain, goes on moving.
  const t = stage.isLoop ? 0.9 : time;
  const own = oneIn(told);
  const who: Walker = { ...own, crown: false, cut: own.isMan ? 'jacket' : 'dress' };
  const run = done(t, -0.1, 0.5);
  // The power makes the train start slowly and gather speed: at half progress it has gone about
  // 1781 of 4700, not 2350. The end lies at 1.02, so it is still rolling in the last frame.
  const away = done(t, 0.06, 1.02) ** 1.4 * 4700;
  const bent = done(t, 0.62, 0.76);
  const isNight = !/\b(?:day|morning|noon)\b/.test(told);
  const x = mix(-760, 60, run);
  const runs = t < 0.5;
  // Running ends at 0.5 and bending starts at 0.62; in between the figure stands upright with a
  // hand at [x + 40, 170]. Until 0.26 the hand is left to afoot, then it reaches ahead for the
  // train.
  const hero = afoot(who, {
    x,
    y: 396,
    high: 620,
    lean: runs ? 13 : 38 * bent,
    step: time * 7.3,
    stride: runs ? 45 : 9,
    hand: runs
      ? t > 0.26
        ? [x + 170, -60]
        : undefined
      : bent > 0
        ? [mix(x + 20, x + 74, bent), mix(180, 212, bent)]
        : [x + 40, 170],
    mien: { brow: -1, nod: runs ? -6 : 10 * (1 - bent), gape: runs ? 0.4 : 0.6 * Math.abs(sway(time, 6)) },
  });
  const hasCase = /\bsuitcase|\bbag\b|\bluggage/.test(told);
  const scene =
    sky(isNight ? ['#10183A', '#2C3A68', '#5E6E92'] : ['#7AA0C8', '#C8D8E0', '#F0E4CC'], -450, 230) +
    times(9, i =>
      disc(-1000 + i * 260, 220, 200, i % 2 ? (isNight ? '#1C3040' : '#8AA48E') : isNight ? '#22384A' : '#7E9A84', 140),
    ) +
    rect(-1300, 230, 2600, 120, '#2A2838') +
    times(2, i => rect(-1300, 270 + i * 34, 2600, 8, '#8A90A4')) +
    times(2, i => place(carriage(paintIn(told), '', away * 0.4), { x: -300 + away - i * 1940, y: 226 })) +
    rect(-1300, 346, 2600, 900, isNight ? '#4A4A62' : '#B8A08A') +
    rect(-1300, 346, 2600, 14, '#F0E4C8') +
    times(12, i => line(`M${-1300 + i * 230} 360L${-1500 + i * 266} 640`, '#3A3850', 5, { opacity: 0.5 })) +
    [-620, 560]
      .map(
        lx =>
          rect(lx - 8, -330, 16, 700, '#14142C') +
          disc(lx, -346, 30, '#FFF4D0') +
          shine(lx, -346, 420, '#FFD890', isNight ? 0.6 : 0),
      )
      .join('') +
    disc(x, 402, 104, '#1A1830', 12, { opacity: 0.4 }) +
    hero.body +
    (hasCase
      ? place(rect(-66, 4, 132, 94, '#A8643A', 9) + line('M-22 4v-20h44v20', '#6A3A22', 10), {
          x: hero.far[0],
          y: hero.far[1],
        })
      : '') +
    hero.arm +
    // What the train leaves behind.
    many(20, 5, ({ between, next }) => {
      // Each paper has its own random phase and flies three times. At 0 and 1 it is on its lowest
      // point, at 0.5 it is 190 higher and 210 further on.
      const blown = (next() + time * 3) % 1;
      return place(rect(-13, -9, 26, 18, '#F0E8D4', 2), {
        x: between(-600, 500) + 420 * blown,
        y: 330 - 190 * Math.sin(blown * Math.PI) + between(-30, 30),
        turn: 900 * blown,
      });
    }) +
    (/\brain/.test(told) ? falling(150, 4, time, { long: 60 }) : '');
  return (
    seen(scene, mix(1, 1.14, done(t, 0.5, 1)), mix(0, 40, done(t, 0.5, 1)), mix(4, 20, done(t, 0.5, 1))) + edges(0.55)
  );
}

const WHO = `${ANYBODY} detective inspector spy mother father`;
const LOOK = `${WORN} night evening dark late wet lonely sad alone old young little`;

export const lonely = {
  rainwalk: {
    tells: [
      /\bwalk(?:s|ing)?\b/,
      /\b(?:rain\w*|snow\w*|monsoon|storm)\b/,
      /\b(?:man|woman|girl|boy|he|she|guy|lady|detective|inspector|somebody|someone|student|stranger|child|kid)\b/,
    ],
    unless:
      /\b(?:two|they|couple|together|friends?|dogs?|cats?|horse|robots?|away|off|towards?|into|up to|to (?:her|him|a|the)|hand in hand|holding hands|follow\w*|behind|past|out of|in(?:to)? (?:a|the) (?:bar|pub|shop|room|office)|zombie\w*|bridge|lake|fire|explo\w*|car|taxi|bus|train|station|gives?|meets?|kiss\w*|crowd|roof\w*|heels|shoes|boots|feet|stairs|dragon|wolf|king|queen|knight|desert|beach|space\w*|mars|moon|door|grave\w*|cemetery|window)\b/,
    shows: `${WHO} ${LOOK} walk rain rainy snow monsoon storm street city town alley forest wood through along down in without under umbrella home stranger lamp puddle cry tear heartbroken cold slowly lofi loop barefoot puddle road pavement black`,
    draw: rainwalk,
  },
  missed: {
    tells: [/\bmiss(?:es|ed|ing)?\b/, /\b(?:train|tram)\b/],
    unless:
      /\b(?:almost|nearly|misses (?:her|him)|pulls?|dead|passenger|seat|dog|cat|robot|missing (?:girl|boy|child))\b/,
    shows: `${WHO} ${LOOK} miss train tram last run late platform station leave drive depart away go without just minute second suitcase bag luggage rain stand stay behind breath too too-late by`,
    draw: missed,
  },
} satisfies Record<string, Tableau>;
