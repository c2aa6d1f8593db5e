/*
 * Builds the surroundings for a standing figure as three pieces of SVG text, for a caller to lay
 * behind the figure, before its feet and in the air. The told text chooses one of four places, and
 * all four share the same flakes drifting on the wind. Depth comes from order and scale: far
 * things are drawn first, small and close in colour to the air, near ones last and large. Random
 * places come from fixed seeds, and movement comes from now and wind alone.
 */
import { mix as blend } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { grass, meadow } from './fields';
import { type Frame, haze } from './frame';

/** Where somebody stands who waits for a fight: among bamboo, under blossoms, in flowers or in tall grass. */

interface Wild {
  /** Behind whoever stands there, before their feet, and what is in the air. */
  behind: string;
  /**
   * Meant to be laid over the figure, so it hides the feet. It may be empty, as it is under the
   * blossoms.
   */
  before: string;
  air: string;
}

/**
 * Looked up once a flower field has been chosen. A field with none of these words, such as one of
 * poppies or roses, gets the red set in flowers.
 */
const BLOOMS: readonly (readonly [RegExp, string])[] = [
  [/\bwhite (?:flowers?|lil|dais)/i, '#FFFFFF'],
  [/\b(?:yellow flowers?|sunflowers?|rapeseed|dandelions?)\b/i, '#FFCE3A'],
  [/\b(?:blue flowers?|cornflowers?|bluebells?)\b/i, '#4A78E8'],
  [/\b(?:purple flowers?|lavender|irises)\b/i, '#9A5AD8'],
  [/\bpink flowers?\b/i, '#FF86B4'],
];
const isNight = (told: string) => /\b(?:night|moon\w*|midnight)\b/i.test(told);

/** So far the ground goes: its horizon, and where whoever stands there has their feet. */
export function wildFor(frame: Frame, ground: number, foot: number, tall: number, wind: number): Wild {
  // The order of the tests matters when several words occur: bamboo beats blossoms, and blossoms
  // beat flowers, so petals over a field of flowers give the tree. Anything else ends in tall
  // grass.
  const { told } = frame;
  if (/\bbamboo\b/i.test(told)) return bamboo(frame, ground, foot, wind);
  if (/\b(?:blossoms?|sakura|petals|cherry trees?)\b/i.test(told)) return blossoms(frame, ground, foot, wind);
  if (/\b(?:flowers?|popp(?:y|ies)|roses|tulips|lil(?:y|ies)|lavender|sunflowers?)\b/i.test(told))
    return flowers(frame, ground, foot, tall, wind);
  return plain(frame, ground, foot, tall, wind);
}

/**
 * Flakes start scattered over a field 2.4 times wide and high, and wrap around in it. They drift
 * at 0.2 even in still air. The remainder keeps the sign of its input, so a wind below -0.2 would
 * carry them off to the left without bringing them back.
 */
const drifting = (
  { wide, high, now }: Frame,
  count: number,
  tone: readonly string[],
  wind: number,
  d = 'M0 -9Q10 -4 8 6Q-2 10 -8 2Q-8 -6 0 -9Z',
) =>
  many(count, 8, ({ between }, i) => {
    const [x0, y0, v] = [between(0, 2.4), between(0, 2.4), between(0.16, 0.34)];
    // With wide at 1000 the value runs from 0 to 2400 and is then shifted to -1200 up to 1200, so
    // the jump from right to left happens beyond the edges at 1000.
    const across = (x0 * wide + now * v * wide * (0.2 + wind)) % (2.4 * wide);
    const down = (y0 * high + now * high * v * 0.5) % (2.4 * high);
    return place(fill(d, tone[i % tone.length]!), {
      x: across - 1.2 * wide,
      y: down - 1.2 * high + 24 * Math.sin(now * 1.6 + i),
      turn: i * 40 + now * 90 * (0.3 + wind),
      scale: between(1.2, 2.4),
    });
  });

function plain(frame: Frame, ground: number, foot: number, tall: number, wind: number): Wild {
  const { wide, high, told } = frame;
  // Three tones from light to dark, for far, middle and near grass. Night is asked first, so snow
  // at night takes the night colours.
  const tone = isNight(told)
    ? ['#3A5A7E', '#22365E', '#16223E']
    : /\bsnow/i.test(told)
      ? ['#D8E0E4', '#AABAC8', '#7A8CA0']
      : ['#E09A4E', '#B0603E', '#5A2A3E'];
  // Four bands of grass, the last two before the figure. The band at its feet reaches 0.42 of its
  // height, and the nearest is rooted below the bottom edge, so only its upper part shows.
  return {
    behind:
      meadow(frame, ground) +
      grass(frame, ground + 60, 170, blend(tone[0]!, tone[1]!, 0.4), wind, 3, 170) +
      rect(-wide * 1.3, ground + 70, wide * 2.6, high * 2, beam([tone[1]!, tone[2]!], 0, ground, 0, high)) +
      grass(frame, (ground + foot) / 2 + 20, 190, tone[1]!, wind, 6, 150),
    before:
      grass(frame, foot + 80, tall * 0.42, blend(tone[1]!, tone[2]!, 0.5), wind, 9, 110) +
      grass(frame, high * 1.12, high * 0.3, tone[2]!, wind, 12, 70),
    air: drifting(frame, 26, ['#FFD2C8'], wind),
  };
}

/** One of them is a dot far away, and a head of petals near by. */
function flowers(frame: Frame, ground: number, foot: number, tall: number, wind: number): Wild {
  const { wide, high, told, now } = frame;
  const tone = BLOOMS.find(([word]) => word.test(told))?.[1] ?? '#E0262E';
  // One shade darker and one lighter than the chosen tone, so that a new colour in the list brings
  // its own shadows and lights.
  const [deep, lit] = [blend(tone, '#4A0A2A', 0.36), blend(tone, '#FFE6C8', 0.3)];
  const leaf = isNight(told) ? '#1E3A44' : '#3E6A3E';
  // The size stands for distance as well: it sets the height of the stem, the strength of the
  // sway, the thickness of the lines and how much detail a head gets.
  const row = (y: number, size: number, count: number, seed: number) => {
    // Filled while the heads are being made, so the heads must be finished before the stems are
    // joined. Together they become a single path, which is laid under the heads.
    const stems: string[] = [];
    const heads = many(count, seed, ({ between }, i) => {
      // Each flower has a slot of its own and is moved about only inside it, between 0.1 and 0.9,
      // so the row has neither heaps nor large holes.
      const x = mix(-1.12, 1.12, (i + between(0.1, 0.9)) / count) * wide;
      const up = between(1.3, 2.3) * size;
      // The phase depends on x, so the flowers do not nod together: a gust runs through the row
      // from left to right.
      const lean = size * wind * (0.5 + 0.3 * Math.sin(now * 2.4 - x / 210 + i * 0.1));
      const [hx, hy] = [x + lean, y - up];
      stems.push(
        `M${x.toFixed(0)} ${(y + size).toFixed(0)}Q${x.toFixed(0)} ${(y - up * 0.5).toFixed(0)} ${hx.toFixed(0)} ${hy.toFixed(0)}`,
      );
      // Of the rows behind the figure, the first four have sizes from 13 to about 24 and end here
      // as plain dots. The last two, at 30 and about 38, get full heads.
      if (size < 26) return disc(hx, hy, size * 0.62, i % 3 ? tone : lit, size * 0.44);
      return place(
        disc(-17, 2, 19, deep, 16) +
          disc(17, 2, 19, deep, 16) +
          disc(0, -9, 23, tone, 17) +
          disc(-8, 5, 17, lit, 12) +
          disc(10, 7, 17, tone, 12) +
          disc(0, 0, 7, '#2A1420', 5),
        { x: hx, y: hy, scale: size / 40, turn: lean / 4 },
      );
    });
    return line(stems.join(''), leaf, Math.max(3, size * 0.13)) + heads;
  };
  // 0 is just below the horizon and 1 is where the figure stands. The steps passed in grow wider
  // towards the front, as rows in a field seem to.
  const depth = (near: number) => mix(ground + 14, foot, near);
  return {
    behind:
      meadow(frame, ground) +
      rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam([deep, leaf, '#1E3A34'], 0, ground, 0, high)) +
      [0, 0.08, 0.18, 0.32, 0.5, 0.74]
        .map((near, i) => row(depth(near) + 8, 13 + 34 * near, 46 - i * 4, 4 + i))
        .join(''),
    before: row(foot + 40, 50, 24, 21) + row(foot + tall * 0.12 + 70, 66, 19, 22) + row(high * 1.1, 92, 13, 23),
    air: drifting(frame, 34, [tone, lit], wind),
  };
}

/** Stems that go up out of the picture, and light between them. */
function bamboo(frame: Frame, ground: number, foot: number, wind: number): Wild {
  const { wide, high, told, now } = frame;
  // Rain and storm darken the bamboo just as night does.
  const dark = isNight(told) || /\b(?:rain\w*|storm\w*)\b/i.test(told);
  const [air, far, mid, near] = dark
    ? ['#6E9AA0', '#3E6A6E', '#234A4A', '#0E2A2C']
    : ['#F2F0B8', '#A8CE7A', '#5E9A4A', '#22502E'];
  // Draws one layer of stems that run from low to above the picture. A gap keeps the middle free,
  // measured as a share of wide.
  const stems = (count: number, seed: number, thick: number, tone: string, low: number, gap = 0) =>
    many(count, seed, ({ between }, i) => {
      let at = mix(-1.12, 1.12, (i + between(0.1, 0.9)) / count);
      // Nobody stands behind one.
      if (gap && Math.abs(at) < gap) at += Math.sign(at || 1) * gap;
      // With a gap of 0.3 a stem at 0.2 has moved out to 0.5, while one at 0.31 stays. A stem at
      // exactly 0 goes to the right, since Math.sign would otherwise give 0 and leave it in the
      // middle.
      const [x, w] = [at * wide, thick * between(0.8, 1.2)];
      // Only the top moves with the wind; the foot stays at x, so the stem bends from its root.
      const lean = between(-40, 40) + 14 * wind * Math.sin(now * 1.4 + i);
      const top = -high * 1.25;
      return (
        fill(`M${x - w / 2} ${low}L${x + lean - w * 0.42} ${top}H${x + lean + w * 0.42}L${x + w / 2} ${low}Z`, tone) +
        fill(
          `M${x - w * 0.3} ${low}L${x + lean - w * 0.26} ${top}h${w * 0.16}L${x - w * 0.1} ${low}Z`,
          blend(tone, '#FFFFE0', 0.3),
        ) +
        times(Math.ceil((low - top) / (thick * 5)), n => {
          // Knots sit five thicknesses apart, so a stem 40 thick has one every 200 units. This is
          // what makes thin stems look far off and not merely narrow.
          const y = low - 40 - n * thick * 5;
          // How far up the stem the knot is, 0 at the foot and 1 at the top. The same share of the
          // lean is added to its x, which keeps it on the slanting stem.
          const own = (low - y) / (low - top);
          return line(
            `M${x + lean * own - w * 0.5} ${y}h${w}`,
            blend(tone, '#0A2018', 0.4),
            Math.max(3, thick * 0.12),
            {
              strokeLinecap: 'butt',
            },
          );
        })
      );
    });
  // The power of 1.7 crowds the leaves towards the top: a draw of 0.5 becomes about 0.31 of the
  // way down to low.
  const leaves = (count: number, seed: number, tone: string, size: number, low: number) =>
    many(count, seed, ({ between }, i) =>
      place(fill('M0 0Q26 -14 74 4Q26 14 0 0ZM4 0Q30 16 62 44Q16 30 4 0ZM0 0Q-8 26 8 66Q-22 34 0 0Z', tone), {
        x: between(-1.1, 1.1) * wide,
        y: mix(-high * 1.1, low, between(0, 1) ** 1.7),
        turn: between(-30, 30) + 9 * wind * Math.sin(now * 2.2 + i),
        scale: size * between(0.7, 1.3),
        flip: i % 2 === 0,
      }),
    );
  // Three depths of stems, 20, 40 and 96 thick. The far ones may stand in the middle, the next
  // keep 0.3 away from it, and the nearest keep 0.86 away because they are drawn over the figure.
  return {
    behind:
      rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([far, air, far], 0, -high, 0, ground + 80)) +
      shine(0, ground - high * 0.5, wide * 1.1, dark ? '#D8F0F0' : '#FFFFD8', 0.75) +
      stems(26, 3, 20, blend(far, air, 0.4), ground + 30) +
      leaves(50, 4, blend(far, air, 0.25), 1, ground - high * 0.5) +
      rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam([far, mid, near], 0, ground, 0, high)) +
      haze(0, ground + 20, wide * 1.2, 150, air, 0.6) +
      stems(13, 5, 40, mid, ground + (foot - ground) * 0.4, 0.3) +
      leaves(40, 6, mid, 1.6, ground - high * 0.55) +
      many(40, 9, ({ between }) =>
        rect(between(-1.1, 1.1) * wide, between(ground + 40, high), between(30, 80), 7, blend(mid, '#E8E0A0', 0.3), 4, {
          opacity: 0.5,
        }),
      ),
    before: stems(4, 7, 96, near, high * 1.3, 0.86) + leaves(22, 12, near, 2.6, -high * 0.5),
    air: drifting(frame, 22, [blend(mid, '#F2F0A0', 0.5)], wind, 'M-14 0Q0 -6 16 0Q0 6 -14 0Z'),
  };
}

/** An old tree over it all, and everything is pink. */
function blossoms(frame: Frame, ground: number, foot: number, wind: number): Wild {
  const { wide, high, isTall, told, now } = frame;
  const night = isNight(told);
  const tones = night ? ['#8A6AB0', '#A884C8', '#6A4E96'] : ['#FF9EBE', '#FFC2D4', '#F07AA2'];
  const [tx, bark] = [-wide * 0.78, night ? '#2A1E3E' : '#5A3440'];
  // A round heap of sixteen blossoms, wider than high. Its seed also shifts the phase of the sway,
  // so neighbouring heaps do not move as one.
  const cluster = (x: number, y: number, r: number, seed: number) =>
    many(16, seed, ({ between }, i) => {
      // The square root spreads the blossoms evenly over the heap; a plain draw would crowd them
      // at its centre.
      const [a, far] = [between(0, 6.28), Math.sqrt(between(0, 1))];
      return disc(
        x + Math.cos(a) * far * r * 1.3 + 7 * wind * Math.sin(now * 1.7 + seed),
        y + Math.sin(a) * far * r * 0.8,
        r * between(0.26, 0.44),
        tones[(i + (Math.sin(a) < -0.2 ? 1 : 0)) % 3]!,
      );
    });
  // Trunk and long bough are one outline, so no seam shows between them. It stands at the left and
  // reaches over to 0.3 of wide on the right, leaving the middle open beneath.
  const trunk =
    fill(
      `M${tx - 90} ${foot - 20}C${tx - 30} ${ground - high * 0.2} ${tx - 70} ${-high * 0.4} ${tx - 150} ${-high * 1.2}H${tx + 10}C${tx + 40} ${-high * 0.6} ${tx + 120} ${-high * 0.72} ${wide * 0.3} ${-high * 0.86}L${wide * 0.3} ${-high * 0.82}C${tx + 190} ${-high * 0.62} ${tx + 60} ${-high * 0.5} ${tx + 60} ${ground - high * 0.16}C${tx + 60} ${ground + 40} ${tx + 100} ${foot - 60} ${tx + 150} ${foot - 20}Z`,
      bark,
    ) + line(`M${tx} ${-high * 0.5}Q${tx + 190} ${-high * 0.56} ${tx + 420} ${-high * 0.46}`, bark, 30);
  // The divisor is one less than the count, so that the last heap lands exactly on the right end;
  // change both together. The first five hang a little lower, on the side of the trunk.
  const crown = times(isTall ? 13 : 15, i =>
    cluster(
      mix(-wide * 1.1, wide * 1.05, i / (isTall ? 12 : 14)),
      -high * (0.84 - 0.13 * Math.sin(i * 2.1)) + (i < 5 ? high * 0.06 : 0),
      high * (isTall ? 0.17 : 0.24),
      30 + i,
    ),
  );
  // The far row of heaps comes before the ground, which covers their lower halves and makes them a
  // line of trees on the horizon. Trunk and crown come last, over the fallen petals.
  return {
    behind:
      rect(
        -wide * 1.3,
        -high * 1.3,
        wide * 2.6,
        high * 2.6,
        beam(night ? ['#141A44', '#3A3A80', '#8A6AA8'] : ['#6EB8DC', '#C8E2E8', '#FFE6DC'], 0, -high, 0, ground),
      ) +
      shine(wide * 0.3, ground - high * 0.36, wide * 0.9, night ? '#E6E6FF' : '#FFF6E0', 0.7) +
      disc(wide * 0.34, ground - high * 0.42, high * 0.15, night ? '#F4F4FF' : '#FFFDF2') +
      fill(
        `M${-wide * 1.3} ${ground}L${-wide * 0.2} ${ground - high * 0.3}Q${wide * 0.02} ${ground - high * 0.4} ${wide * 0.2} ${ground - high * 0.28}L${wide * 1.3} ${ground}Z`,
        night ? '#3A3A74' : '#A8C2D8',
      ) +
      fill(
        `M${-wide * 0.2} ${ground - high * 0.3}Q${wide * 0.02} ${ground - high * 0.4} ${wide * 0.2} ${ground - high * 0.28}L${wide * 0.1} ${ground - high * 0.26}L0 ${ground - high * 0.3}L${-wide * 0.1} ${ground - high * 0.25}Z`,
        '#FFFFFF',
        { opacity: 0.85 },
      ) +
      times(11, i => cluster(mix(-wide * 1.1, wide * 1.1, i / 10), ground - 20 + (i % 2) * 14, high * 0.07, 50 + i)) +
      rect(
        -wide * 1.3,
        ground,
        wide * 2.6,
        high * 2,
        beam(night ? ['#5A4A8A', '#2A2450'] : ['#F6C4CC', '#B8A87E', '#7A8A5A'], 0, ground, 0, high),
      ) +
      many(70, 13, ({ between }, i) =>
        disc(
          between(-1.1, 1.1) * wide,
          mix(ground + 20, high * 1.05, between(0, 1)),
          between(7, 15),
          tones[i % 3]!,
          between(3, 6),
          { opacity: 0.85 },
        ),
      ) +
      trunk +
      crown,
    before: '',
    air: drifting(frame, 60, tones, wind),
  };
}
