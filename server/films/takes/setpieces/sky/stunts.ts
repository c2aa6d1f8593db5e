/*
 * Draws one shot of a plane over fields, which either writes words letter by letter or leaves a
 * trail of puffs. The words are looked for in the told text first, and that choice decides
 * everything after it. With words, laying out the letters also moves the point where the plane is
 * drawn, so the text has to be built before the plane is placed. Without them, one function of the
 * share flown gives both the puffs and the plane.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { flare, framedAs, frameOf, signed } from '../adventure/frame';
import { skyFor } from './heaven';
import { writtenIn } from './nights';

/** A small red plane, and what it leaves in the sky: words, or round after round. */

const plane = (now: number) =>
  fill('M-130 -10Q-120 -34 -40 -36H70Q120 -30 124 0Q116 30 60 34H-30Q-120 22 -130 -10Z', '#D8343E') +
  fill('M-130 -10L-168 -62H-134L-96 -22Z', '#F2C22E') +
  fill('M-30 -84H70L84 -70H-20ZM-20 22H84L70 36H-30Z', '#F2C22E') +
  line('M-8 -72V24M60 -72V24', '#8A2A30', 6) +
  disc(8, -44, 20, '#E8B48A') +
  fill('M-12 -48Q-10 -70 10 -70Q30 -68 28 -46Z', '#6A4028') +
  line('M-12 -42L-70 -50', '#F4F4FA', 8) +
  disc(126, 0, 11, '#3A3444') +
  `<ellipse cx="132" cy="0" rx="7" ry="${(66 * Math.abs(Math.sin(now * 37)) + 10).toFixed(0)}" fill="#FFFFFF" opacity="0.6"/>`;

/** "Writes love in the sky", however that was typed. */
const said = (told: string) =>
  /\b(?:writes?|writing|spells?|spelling) ((?:[\p{L}\d]+ ){1,4}?)(?:in|into|on|across|with|over|above) /iu
    .exec(told)?.[1]
    ?.trim()
    .replace(/^(?:an?|the) .*$/i, '');

export function stunts(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const { sky } = skyFor(scene);
  // The first source that gives something wins: writtenIn, then one to four words in capitals of
  // two letters or more, then the phrase after a verb of writing. "Writes love in the sky" gives
  // "love"; a phrase that begins with an article counts as no word. At most 24 characters are
  // kept.
  const word = (writtenIn(told) ?? /\b([A-Z]{2,}(?: [A-Z]{2,}){0,3})\b/.exec(told)?.[1] ?? said(told))?.slice(0, 24);
  const words = word ? word.split(' ') : [];
  const writes = from(0.04, 0.78);
  const ground = high * 0.72;
  const size = (isTall ? 0.9 : 0.8) * (high / 600);
  const letters = words.join('').length || 1;
  // The letters fit both the height and the longest row. With wide = 500, high = 600 and "love" it
  // is the smaller of 180 and about 239, so 180. The 2 keeps a single letter from growing too
  // large, and avoids dividing by 0.
  const tall = Math.min(high * 0.3, (wide * 1.26) / Math.max(2, ...words.map(one => one.length)) / 0.66);
  const done = writes * letters;
  let nth = 0;
  // Until the first letter is begun, the plane waits beyond the right edge.
  let tip: readonly [number, number] = [wide * 1.3, -high * 0.5];
  const text = words
    .map((one, row) => {
      const y = -high * 0.34 + (row - (words.length - 1) / 2) * tall * 1.3;
      return [...one]
        .map((letter, i) => {
          // The counter runs on through all rows, so the letters must be visited in reading order.
          // With done = 2.4 the first two are whole, the third is at 0.4 and the rest are not
          // there yet.
          const own = Math.min(1, Math.max(0, done - nth++));
          const x = (i - (one.length - 1) / 2) * tall * 0.8;
          // Only the letter being written moves the tip, so the plane circles just that one.
          if (own > 0 && own < 1) tip = [x + tall * 0.4 * Math.cos(own * 9), y + tall * 0.5 * Math.sin(own * 9)];
          return own <= 0
            ? ''
            : `<g opacity="${(own * 0.95).toFixed(2)}">${signed(letter, x + 3 * Math.sin(now + i), y, tall, '#FFFFFF')}</g>`;
        })
        .join('');
    })
    .join('');
  // Without any words it flies one loop after the other, or a heart.
  const isHeart = /\bheart\b/i.test(told);
  // Takes a share of the flight from 0 to 1. The heart is a closed curve, walked once; the loops
  // make two and a half turns while they drift to the right.
  const at = (part: number) => {
    const a = part * Math.PI * 2;
    return isHeart
      ? ([
          wide * 0.5 * Math.sin(a) ** 3,
          -high * 0.22 -
            wide * 0.031 * (13 * Math.cos(a) - 5 * Math.cos(2 * a) - 2 * Math.cos(3 * a) - Math.cos(4 * a)),
        ] as const)
      : ([
          wide * (-0.9 + part * 1.5) + wide * 0.34 * Math.sin(a * 2.5),
          -high * 0.16 - wide * 0.4 * (1 - Math.cos(a * 2.5)) * 0.9,
        ] as const);
  };
  const flown = from(0.02, isHeart ? 0.8 : 1);
  const path = word
    ? ''
    : times(90, i => {
        const part = i / 90;
        if (part > flown) return '';
        const [x, y] = at(part);
        // Older puffs are wider, as smoke spreads. Those of the loops also grow fainter, but the
        // heart keeps its strength so that its whole outline can be seen.
        return disc(x, y, (15 + 20 * (flown - part)) * size, isHeart ? '#FF8AA8' : '#FFFFFF', undefined, {
          opacity: isHeart ? 0.85 : 0.85 * (1 - (flown - part) * 0.8),
        });
      });
  // When the last letter is done, the plane leaves the text and hovers low on the right.
  const [px, py] = word ? (writes >= 1 ? [wide * 0.7 + 30 * Math.sin(now), high * 0.2] : tip) : at(flown);
  const [nx, ny] = word ? [px + 10, py] : at(Math.min(1, flown + 0.01));
  // The heading comes from a point slightly further along the path. At the end both points are the
  // same and give no direction, so the plane is level.
  const turn = word ? 12 * Math.sin(now * 3) : flown >= 1 ? 0 : (Math.atan2(ny - py, nx - px) * 180) / Math.PI;
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, ground)) +
    disc(-wide * 0.62, -high * 0.8, 62, '#FFFBE0') +
    many(7, 5, ({ between }, i) => {
      // The clouds drift and wrap over three times the width, so they come back in from outside
      // the middle.
      const cx = ((((i * wide * 0.46 + now * 14) % (wide * 3)) + wide * 3) % (wide * 3)) - wide * 1.5;
      const cy = between(-0.1, 0.5) * high;
      return [0, 1, 2]
        .map(n =>
          disc(cx + (n - 1) * 70, cy - (n === 1 ? 22 : 0), n === 1 ? 66 : 46, '#FFFFFF', n === 1 ? 40 : 28, {
            opacity: 0.6,
          }),
        )
        .join('');
    }) +
    fill(
      `M${-wide * 1.3} ${ground + 30}Q${-wide * 0.6} ${ground - 70} 0 ${ground}T${wide * 1.3} ${ground - 20}V${high * 1.4}H${-wide * 1.3}Z`,
      '#6AA85A',
    ) +
    times(8, i =>
      rect(
        -wide * 1.1 + i * wide * 0.3,
        ground + 44 + (i % 3) * 34,
        wide * 0.22,
        26,
        ['#E8D07A', '#5E9A5A', '#A8C86A'][i % 3]!,
        4,
      ),
    ) +
    text +
    path +
    place(plane(now), { x: px, y: py, scale: size * 1.1, turn });
  return framedAs(frame, drawing, { push: 0.05, glow: flare(-wide * 0.62, -high * 0.8, 420, '#FFF4C8', 0.5) });
}
