/*
 * Draws fireworks over a river at night, with a heart, a likeness or a greeting in the sky if the
 * scene calls for it. `sparkling` reads the beat's text first, since words and hearts decide how
 * high and how large the ordinary bursts may be. `greetingIn` finds the words, `spelt` writes them
 * out in sparks, and `burst` and `glowing` place sparks along the outlines from `round` and
 * `heart`. The layers are then joined, with houses, shells and the heart used a second time as a
 * reflection in the water.
 */
import { canWrite, lettering } from '../../../../../art/lib/letters';
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { disc, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { type Canvas, canvasOf, whole } from '../canvas';
import { extra } from '../kit';
import { writtenIn } from '../sky/nights';

/** Fireworks over a river: in any shape, and with something to read. */

const TONES = ['#FFD34A', '#FF5A7A', '#5AD0FF', '#8AF08A', '#FF9A3A', '#D08AFF'];

/** Where the sparks of a burst are going, from its middle. */
const round = (k: number, all: number) => [Math.cos((k / all) * 6.283), Math.sin((k / all) * 6.283)] as const;
/**
 * The curve is scaled to reach 1 at the sides, with y pointing down. `k` 0 gives the notch at (0,
 * -0.31) and half of `all` the tip at (0, 1.06).
 */
const heart = (k: number, all: number) => {
  const a = (k / all) * 6.283;
  return [
    (16 * Math.sin(a) ** 3) / 16,
    -(13 * Math.cos(a) - 5 * Math.cos(2 * a) - 2 * Math.cos(3 * a) - Math.cos(4 * a)) / 16,
  ] as const;
};

/**
 * Outside 0 to 1 there is nothing to draw, so a finished shell leaves no trace.
 */
const burst = (part: number, r: number, tone: string, isRound = true) => {
  if (part <= 0 || part >= 1) return '';
  // Sparks rush out and then slow down: at `part` 0.5 they have covered 0.875 of the way but still
  // have three quarters of their strength.
  const grown = 1 - (1 - part) ** 3;
  const fade = 1 - part ** 2;
  return (
    shine(0, 0, r * 1.5, tone, 0.5 * (1 - part)) +
    times(isRound ? 3 : 2, ring =>
      times(26, k => {
        const [dx, dy] = isRound ? round(k + ring * 0.33, 26) : heart(k + ring * 0.5, 26);
        const far = r * grown * (1 - ring * 0.3);
        // The second term is the sag, growing with the square of `part` up to 90. The streak drawn
        // from here points back to the middle and gets shorter as the spark slows.
        const [x, y] = [dx * far, dy * far + 90 * part * part];
        return line(
          `M${x.toFixed(0)} ${y.toFixed(0)}l${(-dx * 36 * (1 - part)).toFixed(0)} ${(-dy * 36 * (1 - part)).toFixed(0)}`,
          ring === 1 ? '#FFFFFF' : tone,
          9 * (1 - part) + 2,
          { opacity: fade },
        );
      }),
    )
  );
};

/** It stays, and sparkles. */
const glowing = (part: number, r: number, now: number) =>
  part <= 0
    ? ''
    : shine(0, 0, r * 1.7, '#FF5A7A', 0.5 * part) +
      [1, 0.95, 0.9]
        .map((size, ring) =>
          times(60, k => {
            const [dx, dy] = heart(k + ring * 0.4, 60);
            const far = r * size * (1 - (1 - part) ** 3);
            // Brightness swings between 0.24 and 1, so no spark goes out fully. The shift by `k`
            // and `ring` keeps neighbours from blinking together.
            const own = 0.62 + 0.38 * Math.sin(now * 9 + k * 2.4 + ring);
            return disc(
              dx * far,
              dy * far,
              (ring ? 8 : 11) * (0.6 + 0.6 * own),
              ring === 1 ? '#FFE0E8' : '#FF4A70',
              undefined,
              { opacity: own },
            );
          }),
        )
        .join('');

/**
 * Letters are 10 apart, and the start of -10 takes off the gap after the last one. Spaces and
 * letters that cannot be written count as 12. Two letters of 30 with a space between them come to
 * 92.
 */
const widthOf = (row: string) =>
  [...row].reduce(
    (sum, letter) => sum + (canWrite(letter) && letter !== ' ' ? lettering(letter, '#FFFFFF').width : 12) + 10,
    -10,
  );
/** Row by row, spark by spark. */
function spelt(rows: readonly string[], { wide, high }: Canvas, time: number, now: number) {
  // The tightest of three limits wins: the longest row within 1.7 of `wide`, the rows together
  // within 0.86 of `high`, and 7.4. The 40 keeps a very short row from blowing up the first limit.
  const size = Math.min((wide * 1.7) / Math.max(40, ...rows.map(widthOf)), (high * 0.86) / (rows.length * 48), 7.4);
  const count = rows.join('').length;
  let nth = 0;
  return rows
    .map((row, i) => {
      let x = -widthOf(row) / 2;
      const tone = TONES[(i * 2) % TONES.length]!;
      const letters = [...row].map(letter => {
        // Position and count move on before the early return below, so a space or a letter that
        // cannot be written still takes up its room and its turn.
        const at = x;
        x += widthOf(letter) + 10;
        // Letters light up one after another, each over 0.1 of the time. With five letters the
        // last one begins at 0.46 and is complete at 0.56; however long the text is, it is
        // finished before 0.64.
        const own = within(time, 0.14 + (0.4 * nth) / count, 0.24 + (0.4 * nth) / count);
        nth++;
        if (own <= 0 || letter === ' ' || !canWrite(letter)) return '';
        // A dash of length 0 every 4.4 units turns a stroke into a row of dots, provided the line
        // ends are round or square. The letter is drawn twice, a broad coloured glow under a thin
        // bright core.
        const stroke = (colour: string, weight: number, opacity: number) =>
          `<g opacity="${opacity.toFixed(2)}">${lettering(letter, colour, { weight, hasStars: false }).drawing.replaceAll('<path', '<path stroke-dasharray="0 4.4"')}</g>`;
        return place(
          stroke(tone, 8, own * 0.55) + stroke('#FFFBE8', 4, own * (0.8 + 0.2 * Math.sin(now * 9 + nth * 2))),
          { x: at },
        );
      });
      return place(letters.join(''), { y: -high * 0.84 + i * 50 * size, scale: size });
    })
    .join('');
}

const GREETING = /\bhappy new year\b|\bhappy birthday(?: \p{Lu}\p{L}+)?|\bmerry christmas\b|\bcongratulations\b/iu;
/** What is to be read up there. */
export function greetingIn(told: string) {
  // What `writtenIn` finds takes precedence over the stock greetings.
  const said = writtenIn(told) ?? GREETING.exec(told)?.[0];
  const year = /\bnew year\b/i.test(told) ? (/\b20\d\d\b/.exec(told)?.[0] ?? '') : '';
  // A year is put in just when the text speaks of a new year and the greeting does not hold it
  // yet. "Happy new year" in a text that mentions 2031 becomes HAPPY, NEW, YEAR, 2031. Without a
  // greeting the list is empty, and no letters are drawn.
  return said ? `${said} ${said.includes(year) ? '' : year}`.trim().toUpperCase().split(/\s+/) : [];
}

export function sparkling(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const told = scene.beat.told ?? '';
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  const now = time * seconds;
  const words = greetingIn(told);
  // Tall pictures get one word to a row, wide ones three words and then the rest. The filter drops
  // a second row with nothing in it, which would otherwise halve the height allowed for the first.
  const rows = isTall ? words : [words.slice(0, 3).join(' '), words.slice(3).join(' ')].filter(Boolean);
  const isHeart = /\bhearts?\b/i.test(told);
  const water = high * 0.24;
  const shells = many(11, 17, ({ between }, i) => {
    // Every shell repeats over 2.5 units of `now`, climbing for the first 0.22 of that and
    // bursting for the rest. The offset of 0.47 spreads them out: at `now` 0 the second shell is
    // still climbing while the third has already burst.
    const own = ((now + i * 0.47) % 2.5) / 2.5;
    const x = between(-0.95, 0.95) * wide;
    // With words or a heart in the sky the bursts keep low, and are drawn smaller below, so that
    // they do not cover what is to be seen.
    const y = words.length
      ? between(-0.4, -0.02) * high
      : isHeart
        ? between(-0.3, 0) * high
        : between(-0.86, -0.16) * high;
    const rise = within(own, 0, 0.22);
    return rise < 1
      ? line(`M${x} ${mix(water, y, rise)}v70`, '#FFE9B0', 6, { opacity: 0.8 })
      : place(burst(within(own, 0.22, 1), between(120, 250) * (words.length || isHeart ? 0.7 : 1.25), TONES[i % 6]!), {
          x,
          y,
        });
  });
  const love = isHeart
    ? place(glowing(from(0.2, 0.34), Math.min(wide * 0.62, high * 0.5), now), { y: -high * 0.42 })
    : '';
  // The likeness is fitted into 1.1 of `wide` by 0.62 of `high` by the tighter of the two, and
  // grows from nothing inside a ring of sparks that widens at the same rate.
  const shape = scene.what;
  const likeness =
    shape && from(0.2, 0.3) > 0
      ? place(
          shine(0, 0, high * 0.6, '#FFD08A', 0.6 * from(0.2, 0.3)) +
            `<g opacity="${(0.82 + 0.14 * Math.sin(now * 13)).toFixed(2)}">${shape.draw({ y: high * 0.3, scale: Math.min((wide * 1.1) / shape.wide, (high * 0.62) / shape.tall) * from(0.2, 0.34), isAloft: true })}</g>` +
            many(70, 8, ({ between }, i) => {
              const a = (i / 70) * 6.283;
              const r = between(0.9, 1.15);
              return disc(
                Math.cos(a) * wide * 0.6 * r * from(0.2, 0.34),
                Math.sin(a) * high * 0.36 * r * from(0.2, 0.34),
                between(4, 11) * (0.6 + 0.4 * Math.sin(now * 9 + i)),
                TONES[i % 6]!,
              );
            }),
          { y: -high * 0.46 },
        )
      : '';
  const sky = shells + love + likeness + spelt(rows, canvas, time, now);
  // The houses stand on the waterline, reaching 4 below it so that no gap shows. A house has five
  // window places in two columns, and about three in five are lit.
  const houses = many(24, 8, ({ between }, i) => {
    const [x, h, w] = [-wide * 1.15 + i * wide * 0.1, between(0.05, 0.2) * high, wide * between(0.07, 0.11)];
    return (
      rect(x, water - h, w, h + 4, i % 2 ? '#1A1C40' : '#22254E') +
      times(5, k =>
        between(0, 1) > 0.4
          ? rect(x + 8 + (k % 2) * w * 0.4, water - h + 14 + Math.floor(k / 2) * 26, 11, 14, '#FFD27A', 2)
          : '',
      )
    );
  });
  const told2 = [...by, ...to].filter(one => one.isPerson || one.thing).slice(0, 4);
  const isPair = isHeart || /\b(?:wife|husband|girlfriend|boyfriend|married|anniversary|love)\b/i.test(told);
  // A scene about a couple that names fewer than two gets a partner, or both people if nobody is
  // named. Otherwise `told2` is used as it is and may be empty, in which case the bank is left out
  // too.
  const [first, ...rest] = told2;
  const people =
    !isPair || rest.length ? told2 : [first ?? extra('a man'), extra(first?.look?.isHer ? 'a man' : 'a woman')];
  const size = (high * (isTall ? 0.62 : 0.7)) / 520;
  const gap = 190 * size;
  const row = people.map((one, i) => {
    const x = (i - (people.length - 1) / 2) * gap;
    // The point lies half a gap to one side, so the right hand of one and the left hand of the
    // next get the same spot and meet. For a pair at -95 and 95 it is 0.
    const joint = (side: number) => [x + side * gap * 0.5, high * 0.98 - 230 * size] as const;
    return one.draw({
      x,
      y: high * 0.98,
      scale: one.isPerson ? size : (size * 260) / one.tall,
      as: one.isPerson ? undefined : { gait: 'sit' },
      hands: one.isPerson ? [i < people.length - 1 ? joint(1) : undefined, i > 0 ? joint(-1) : undefined] : undefined,
      pose: { isBehind: true, nod: -12, wind: 0.1, wave: now },
    });
  });
  // The flip sends y to twice `water` less y: a roof 50 above the waterline shows 50 below it. It
  // has to come after the river, which would cover it. Lettering and likeness are not mirrored.
  return {
    ...whole(
      rect(-1700, -1700, 3400, 3400, beam(['#050818', '#121640', '#2E2A66'], 0, -high, 0, water)) +
        starlight(90, water, { time, top: -high, wide: wide * 1.1 }) +
        sky +
        houses +
        rect(-1700, water, 3400, 1500, beam(['#2A2C66', '#101438', '#080A20'], 0, water, 0, high)) +
        `<g transform="translate(0 ${(water * 2).toFixed(0)}) scale(1 -1)" opacity="0.3">${houses}${shells}${love}</g>` +
        times(16, i =>
          line(
            `M${-wide + ((i * 197) % (wide * 2))} ${water + 26 + (i % 8) * high * 0.07}q30 ${9 * Math.sin(now * 2 + i)} 60 0t60 0`,
            TONES[i % 6]!,
            5,
            { opacity: 0.45 },
          ),
        ) +
        (people.length ? rect(-1700, high * 0.9, 3400, 400, '#0A0A1C') : '') +
        row.join(''),
      time,
      0.06,
    ),
    isLit: true,
  };
}
