/*
 * Fills the dark with lights that write a word, with eyes that open in a wood, or with somebody
 * floating above the earth. Each scene function turns the share of time into seconds (`now`) for
 * what flickers and sways, and uses the share itself for what happens once. The words of the beat
 * choose texts, colours and gestures by pattern, with a fallback where none fits. Layers are
 * joined from back to front, so their order decides what hides what.
 */
import { canWrite, lettering } from '../../../../../art/lib/letters';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, middleFor, whole } from '../canvas';
import { world } from './space';

/** What shines in the dark. */

/** The words that somebody wants to read up there. */
export const writtenIn = (told = '') => {
  // Words in quotation marks win over the two guesses below, up to 24 characters of them.
  const quoted = /["“„'‘]([^"”“'’]{1,24})["”“'’]/.exec(told)?.[1];
  // Capitals or digits mark where the text begins and ends, so this pattern must stay sensitive to
  // case. Up to four words are taken, with small joining words allowed after the first: "spell
  // Queen of the Night" gives all four.
  const [, said] =
    /\b(?:spell(?:s|ing)?|writes?|writing|forms?|forming|makes?|says?|saying|reads?)(?: out)?(?: the)?(?: (?:words?|names?|letters?|message|text))? ((?:\p{Lu}[\p{L}\d'’]*|\d+)(?: (?:\p{Lu}[\p{L}\d'’]*|\d+|of|the|and|you)){0,3})/u.exec(
      told,
    ) ?? [];
  // Capitals may have been typed for the word alone.
  const [, word] =
    /\b(?:spells?|writes?|forms?|makes?|says?|reads?)(?: out)? (?:the |her |his |my )?(?:words?|names?) (\p{L}{2,14})/iu.exec(
      told,
    ) ?? [];
  // "forms the word hello" has neither quotes nor capitals and falls through to `word`. If nothing
  // fits, the result is undefined, and the caller has to cope with that.
  return quoted ?? said ?? word;
};

/**
 * The first match wins, so "candle smoke" gets the yellow of candles and not the white of smoke.
 * In each pair the first colour is for the bright points, the second for the haze around them.
 */
const TONES: readonly (readonly [RegExp, readonly [string, string]])[] = [
  [/\bfirefl(?:y|ies)|glow ?worms?|lanterns?|candles?/i, ['#FFF3A0', '#D8F06A']],
  [/\bfireworks?|sparks?|flames?|fire\b/i, ['#FFE0A0', '#FF7A5A']],
  [/\bclouds?|smoke|planes?|snow\w*|birds?|petals?/i, ['#FFFFFF', '#E4ECFA']],
];

const GAP = 10;
/**
 * A space, or a sign that cannot be written, still takes up 12, so the letters after it keep their
 * distance.
 */
const widthIn = (letter: string) => (canWrite(letter) && letter !== ' ' ? lettering(letter, '#FFFFFF').width : 12);

/** Point by point, as if each of them knew its place. */
export function lightWriting(scene: Scene): Shown {
  const { by, time, seconds, top, side, beat } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  const isTall = top > 1000;
  const words = (writtenIn(told) ?? '').toUpperCase().split(' ').filter(Boolean);
  // A tall picture gives each word its own row. A wide one does so only above nine characters:
  // "GOOD LUCK" stays on one row, "HAPPY NEW YEAR" becomes three.
  const rows = isTall || words.join(' ').length > 9 ? words : [words.join(' ')];
  const [light, tone] = TONES.find(([who]) => who.test(told))?.[1] ?? ['#FFFFFF', '#9AD0FF'];
  // The sum starts at minus one gap because no gap follows the last letter: three letters of 20
  // make 80, not 90.
  const widthOf = (row: string) => [...row].reduce((sum, letter) => sum + widthIn(letter) + GAP, -GAP);
  // The widest row fills 1.6 times `side`, but letters never grow beyond 5.6. The 30 keeps the
  // divisor positive when there are no words. With `side` at 900, a row of 400 gives 3.6.
  const size = Math.min((side * 1.6) / Math.max(30, ...rows.map(widthOf)), 5.6);
  // More rows start higher, so that the block grows upwards as well as down. Three rows at size 4
  // start about 190 higher, with 197 from one row to the next.
  const level = -top * 0.66 - (rows.length - 1) * 34 * size * 0.7;
  const count = rows.join('').length;
  /** A row of lights along each stroke of the pen. */
  const lit = (letter: string, colour: string, wide: number, opacity: number) =>
    `<g opacity="${opacity.toFixed(2)}">${lettering(letter, colour, { weight: wide, hasStars: false }).drawing.replaceAll('<path', '<path stroke-dasharray="0 4.4"')}</g>`;
  // Counts letters across all rows, so the second row goes on where the first one stopped.
  let nth = 0;
  const letters = rows
    .map((row, i) => {
      let x = -widthOf(row) / 2;
      const all = [...row].map(letter => {
        const at = x;
        x += widthIn(letter) + GAP;
        // Letters light up one after another over half of the time, each taking 0.12 to do so. Of
        // five letters, the fourth starts at 0.42 and is full at 0.54. `x` and `nth` have to move
        // on before the return below, or skipped signs would lose their place and their turn.
        const own = Math.min(1, Math.max(0, (time - 0.12 - (0.5 * nth++) / count) / 0.12));
        if (own <= 0 || !canWrite(letter) || letter === ' ') return '';
        // The same strokes are drawn twice, wide and faint under narrow and bright, which makes a
        // halo. The flicker keeps the inner one between half and full strength.
        return place(
          lit(letter, tone, 6.4, own * 0.4) +
            lit(letter, light, 3.4, own * (0.75 + 0.25 * Math.sin(now * 7 + nth * 2))),
          { x: at },
        );
      });
      return place(all.join(''), { y: level + i * 34 * size * 1.45, scale: size });
    })
    .join('');
  // The opacity swings from -0.1 to 0.9, and SVG counts what is below zero as zero, so each light
  // goes out for a moment.
  const swarm = many(46, 6, ({ between }, i) => {
    const a = now * between(0.6, 1.6) + i;
    return disc(
      between(-1, 1) * side + 60 * Math.cos(a),
      level + between(-60, top * 0.7) + 40 * Math.sin(a * 1.3),
      between(3, 7),
      light,
      undefined,
      { opacity: 0.4 + 0.5 * Math.sin(now * 5 + i * 2) },
    );
  });
  // Places are fixed at -190, 0 and 190, so a single person stands to the left and not in the
  // middle.
  const people = by
    .filter(one => one.isPerson)
    .slice(0, 3)
    .map((one, i) =>
      one.draw({
        x: (i - 1) * 190,
        y: 90,
        scale: Math.min(0.85, 400 / one.tall),
        pose: { isBehind: true, nod: -13, wind: 0.1, wave: now },
      }),
    );
  // The dark sheet comes first, or it would dim the letters. It is fully transparent for clouds,
  // smoke, planes, snow and petals.
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#060A2A', 0, { opacity: /cloud|smoke|plane|snow|petal/i.test(told) ? 0 : 0.42 }) +
      swarm +
      letters +
      people.join(''),
    glow: shine(0, level + 60, side * 0.9, tone, 0.2 + 0.1 * Math.sin(now * 3)),
    view: { x: 0, y: middleFor(top), zoom: mix(1, 1.04, time), isExact: true },
    isAlone: true,
  };
}

/** One pair, then another, and in the end all of them look at us. */
export function watching(scene: Scene): Shown {
  const { time, seconds, beat } = scene;
  const { wide, high } = canvasOf(scene);
  const now = time * seconds;
  const tone = /\bred\b/i.test(beat.told ?? '')
    ? ['#FF4A3A', '#FFC0A0']
    : /\b(?:green)\b/i.test(beat.told ?? '')
      ? ['#7AF06A', '#E8FFD0']
      : /\bblue\b/i.test(beat.told ?? '')
        ? ['#6AB4FF', '#E0F2FF']
        : ['#FFC83A', '#FFF4C0'];
  // The foot is wider than the top: a `w` of 40 gives 88 below and 36 above. Both ends lie beyond
  // the height of the picture, so no cut edge shows.
  const trunk = (x: number, w: number, colour: string) =>
    fill(
      `M${x - w} ${high + 40}Q${x - w * 0.5} ${high * 0.4} ${x - w * 0.5} ${-high * 1.1}H${x + w * 0.4}Q${x + w * 0.4} ${high * 0.4} ${x + w * 1.2} ${high + 40}Z`,
      colour,
    );
  const pairs = many(17, 11, ({ between }, i) => {
    // The power below 1 makes the gaps between the pairs shrink, from about 0.07 at first to 0.03
    // at the end. The last pair starts at about 0.69 and is open by 0.74.
    const start = 0.06 + (i / 17) ** 0.8 * 0.66;
    const open = Math.min(1, Math.max(0, (time - start) / 0.05));
    if (open <= 0) return '';
    // Index 16 is the last of the 17 pairs: the big one in the middle, drawn over the others.
    // Whoever changes the count has to change this index too.
    const near = i === 16 ? 2.6 : between(0.5, 1.3);
    const [x, y] = i === 16 ? [0, high * 0.08] : [between(-0.92, 0.92) * wide, between(-0.5, 0.72) * high];
    // The offset by `i` keeps the pairs from blinking all at once.
    const blink = Math.sin(now * 1.7 + i * 2.3) > 0.97 ? 0.1 : 1;
    const eye = (side: number) =>
      place(
        fill(`M-34 ${-4}Q-4 ${-30 * open * blink} 30 ${-10}Q6 ${18 * open * blink} -34 -4Z`, tone[0]!) +
          disc(0, -6, 6, '#120408', 12 * open * blink) +
          disc(-5, -11, 3, tone[1]!),
        { x: side * 46, flip: side > 0 },
      );
    return shine(x, y, 130 * near, tone[0]!, 0.3 * open) + place(eye(-1) + eye(1), { x, y, scale: near });
  });
  // The eyes lie between two rows of trunks: they cover the far ones, and the darker near ones may
  // hide part of them.
  const drawing =
    rect(-1600, -1600, 3200, 3200, beam(['#0A1226', '#16283A', '#060A14'], 0, -high, 0, high)) +
    shine(wide * 0.3, -high * 0.7, high * 0.7, '#5A7AA8', 0.35) +
    times(9, i => trunk(-wide * 1.05 + (i * wide * 2.1) / 8 + 30 * Math.sin(i * 5), 34 + (i % 3) * 12, '#0E1A2C')) +
    pairs +
    times(5, i => trunk(-wide * 1.02 + (i * wide * 2.04) / 4, 70 + (i % 2) * 26, '#050912')) +
    times(26, i =>
      line(
        `M${-wide * 1.1 + i * wide * 0.09} ${high + 20}q${(i % 2 ? 1 : -1) * 16} -60 ${(i % 3) * 14 - 12} ${-90 - (i % 4) * 26}`,
        '#050912',
        11,
      ),
    );
  return whole(drawing, time, 0.14);
}

/** With the earth below and nothing to hold on to. */
export function adrift(scene: Scene): Shown {
  const { by, to, time, seconds, from, beat } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const one = by[0]!;
  const size = (Math.min(wide * 1.5, high * 1.25) / one.tall) * mix(1, 0.8, time);
  // Without a farewell in the words this stays 0, which leaves the arm down and the face
  // surprised.
  const waves = /\b(?:wav\w*|good ?bye)\b/i.test(beat.told ?? '') ? from(0.3, 0.42) : 0;
  const [x, y] = [mix(-wide * 0.1, wide * 0.16, time), mix(-high * 0.1, -high * 0.18, time)];
  const turn = -16 + 30 * time + 4 * Math.sin(now);
  const rad = (turn * Math.PI) / 180;
  // `draw` gets the place of the feet, but the body should turn about its middle. So the feet are
  // set half a length away from x, y along the turned body. For a length of 800 at -16 degrees,
  // that is 110 to the right and 385 down.
  const half = (one.tall * size) / 2;
  // May be missing. If there is one, it drifts left and shrinks while the person drifts right, so
  // the distance between them grows.
  const ship = to[0];
  const drawing =
    rect(-1600, -1600, 3200, 3200, beam(['#04051A', '#12123C', '#060820'], -600, -high, 600, high)) +
    starlight(150, high, { time, top: -high, wide: wide * 1.1 }) +
    shine(-wide * 0.5, high * 1.2, high * 1.5, '#3E8EE8', 0.6) +
    place(world(high * 0.95, 'earth', now * 0.5), { x: -wide * 0.5, y: high * 1.24 }) +
    (ship
      ? ship.draw({
          x: mix(-wide * 0.4, -wide * 0.62, time),
          y: mix(-high * 0.28, -high * 0.46, time),
          scale: (mix(0.9, 0.55, time) * wide * (isTall ? 0.7 : 0.5)) / ship.wide,
          isAloft: true,
          turn: -8,
        })
      : '') +
    one.draw({
      x: x - Math.sin(rad) * half,
      y: y + Math.cos(rad) * half,
      scale: size,
      turn,
      isAloft: true,
      pose: {
        isAloft: true,
        face: waves > 0.4 ? 'glad' : 'surprise',
        gaze: -0.3,
        arms: [
          [70 + 8 * Math.sin(now * 1.3), 104],
          [mix(-66, -128, waves), mix(-90, -170, waves) + 22 * waves * Math.sin(now * 8)],
        ],
        legs: [
          [24 + 6 * Math.sin(now), -16],
          [-22, -44 + 6 * Math.sin(now * 1.2)],
        ],
      },
    });
  return whole(drawing, time, 0.05);
}
