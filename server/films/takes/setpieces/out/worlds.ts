/*
 * Paints full-frame backdrops as SVG strings around a centre at 0, 0, so wide and high are half
 * measures and upward is negative. worldIn tries the word patterns in order and hands back a
 * painter, the dark one for a text that matches none, and the caller runs it with the current now.
 * The painters keep no state: motion comes from now, and sea and dark also answer to part. Within
 * each, later shapes cover earlier ones, so the order of concatenation is the depth.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, starlight, times } from '../../kit';

/** Where one is, once a door is open that led nowhere before: from left to right, and so high. */
export type World = (wide: number, high: number, now: number, part: number) => string;

/**
 * The wave pattern repeats after 160 units and its shift wraps at 160, so the restart does not
 * show; starting 200 beyond the left edge leaves room for that shift. The leaper crosses once in
 * about 4.5 units of now on a half sine, and its turn from -50 to 50 makes it rise and dive nose
 * first.
 */
const sea: World = (wide, high, now, part) =>
  rect(-wide, -high, wide * 2, high * 2, beam(['#4AA8E0', '#BFE6FA', '#FFF0C8'], 0, -high, 0, 0)) +
  disc(wide * 0.34, -high * 0.52, high * 0.13, '#FFF6D0') +
  rect(-wide, -high * 0.06, wide * 2, high * 2, beam(['#3AA0C0', '#155A88'], 0, 0, 0, high)) +
  times(6, row =>
    line(
      `M${-wide - 200 + ((now * (60 + row * 26)) % 160)} ${high * (0.02 + row * 0.16)}${'q40 -26 80 0t80 0'.repeat(Math.ceil(wide / 70) + 3)}`,
      row % 2 ? '#E8F8FF' : '#8AD0E4',
      9,
      { opacity: 0.8 },
    ),
  ) +
  place(
    fill('M-120 0Q-60 -90 60 -70Q120 -60 150 -20Q110 10 40 20Q-40 30 -120 0ZM-110 4L-190 -50L-176 50Z', '#3E6AA8') +
      fill('M-90 10Q-10 40 110 0Q60 34 0 34T-90 10Z', '#D8ECF8') +
      disc(96, -30, 8, '#14203A'),
    {
      x: mix(-wide * 0.8, wide * 0.9, (now * 0.22) % 1),
      y: high * 0.1 - 330 * Math.sin(((now * 0.22) % 1) * Math.PI),
      turn: mix(-50, 50, (now * 0.22) % 1),
      scale: 0.9 + 0.2 * part,
    },
  );

/** Palms, sand, and a sea that goes as far as one sees. */
const beach: World = (wide, high, now) =>
  rect(-wide, -high, wide * 2, high * 2, beam(['#2E9AE0', '#9ADCF4', '#FFF0C8'], 0, -high, 0, high * 0.1)) +
  disc(-wide * 0.4, -high * 0.6, high * 0.13, '#FFF6D0') +
  rect(-wide, -high * 0.04, wide * 2, high, beam(['#2A9CC0', '#6AD8D0'], 0, 0, 0, high * 0.4)) +
  times(4, row =>
    line(
      `M${-wide - 200 + ((now * (40 + row * 20)) % 160)} ${high * (0.04 + row * 0.08)}${'q40 -16 80 0t80 0'.repeat(Math.ceil(wide / 70) + 3)}`,
      '#E8FBFF',
      6,
      { opacity: 0.8 },
    ),
  ) +
  fill(
    `M${-wide} ${high * (0.4 + 0.03 * Math.sin(now * 1.6))}Q0 ${high * (0.28 + 0.05 * Math.sin(now * 1.6))} ${wide} ${high * (0.46 + 0.03 * Math.sin(now * 1.6))}V${high}H${-wide}Z`,
    '#F8FFFF',
  ) +
  fill(
    `M${-wide} ${high * 0.47}Q0 ${high * 0.36} ${wide} ${high * 0.52}V${high}H${-wide}Z`,
    beam(['#F8E0A8', '#E0B878'], 0, high * 0.4, 0, high),
  ) +
  place(
    line('M0 0Q-30 -150 34 -300', '#8A6040', 24) +
      times(7, i =>
        place(fill('M0 0Q70 -70 190 10Q80 -20 0 0Z', i % 2 ? '#2E9A5A' : '#4ABA6A'), {
          x: 34,
          y: -300,
          turn: -200 + i * 36 + 4 * Math.sin(now * 1.5 + i),
        }),
      ),
    { x: wide * 0.5, y: high * 0.66, scale: high / 330 },
  );

/** Trunks from far to near, a path between them, and light that falls through the leaves. */
const wood: World = (wide, high, now) =>
  rect(-wide, -high, wide * 2, high * 2, beam(['#BFE88A', '#F4FFD0', '#8ACB7A'], 0, -high, 0, high)) +
  [0, 1, 2]
    .map(row => {
      // Rows run from far to near and from pale to dark; the assertion holds as long as there is
      // one pair of tones per row.
      const [tone, leaf] = [
        ['#8ABF88', '#9AD48A'],
        ['#4A8A62', '#5AA860'],
        ['#22503E', '#2E7A4A'],
      ][row]!;
      // The ground line drops from 0.3 to 0.5 to 0.7 of high. Each row's strip of ground is drawn
      // after its trunks and covers their lowest 12 units.
      const foot = high * (0.3 + row * 0.2);
      const count = 7 - row * 2;
      return (
        times(count, i => {
          // Trunks sit in the middle of equal slots stretched to 1.1 of wide. In row 1 the shift
          // gives -0.78, -0.34, 0.1, 0.54 and 0.98 of wide, and the check below drops the one at
          // 0.1; in row 2 the one at 0 goes. The farthest row, being 0, skips the check.
          const x = (((i + 0.5) / count) * 2 - 1) * wide * 1.1 + (row === 1 ? wide * 0.1 : 0);
          // Nothing stands in the way.
          if (row && Math.abs(x) < wide * 0.22) return '';
          const w = wide * (0.035 + row * 0.035);
          // The trunk starts above the frame, at -1.1 of high, and flares from half-width w to 2.4
          // * w at the ground.
          return fill(
            `M${x - w} ${-high * 1.1}L${x - w * 1.1} ${foot - 30}Q${x - w * 1.6} ${foot} ${x - w * 2.4} ${foot + 12}H${x + w * 2.4}Q${x + w * 1.6} ${foot} ${x + w * 1.1} ${foot - 30}L${x + w} ${-high * 1.1}Z`,
            tone!,
          );
        }) +
        times(9, i =>
          disc(
            (i / 4 - 1) * wide,
            -high * (1.04 - row * 0.05) + 8 * Math.sin(now * 1.2 + i + row),
            wide * 0.24,
            leaf!,
            high * (0.3 - row * 0.05),
          ),
        ) +
        rect(-wide, foot, wide * 2, high, leaf!)
      );
    })
    .join('') +
  fill(
    `M${-wide * 0.08} ${high * 0.3}Q${wide * 0.2} ${high * 0.5} ${-wide * 0.4} ${high}H${wide * 0.4}Q${wide * 0.36} ${high * 0.5} ${wide * 0.08} ${high * 0.3}Z`,
    '#E8D8A0',
  ) +
  times(3, i =>
    fill(
      `M${wide * (-0.3 + i * 0.3)} ${-high}h${wide * 0.14}L${wide * (-0.6 + i * 0.44)} ${high * 0.8}h${-wide * 0.24}Z`,
      '#FFFFE0',
      { opacity: 0.2 + 0.06 * Math.sin(now * 1.4 + i * 2) },
    ),
  ) +
  times(8, i =>
    place(fill('M0 0Q-60 -70 -110 -50Q-60 -40 0 0Q-30 -100 0 -130Q24 -90 0 0Q60 -70 110 -50Q60 -40 0 0Z', '#1E6A42'), {
      x: (i < 4 ? -1 : 1) * wide * (0.5 + (i % 4) * 0.17),
      y: high * (0.8 + (i % 2) * 0.12),
      scale: high / 420,
      turn: 4 * Math.sin(now * 1.6 + i),
    }),
  ) +
  many(12, 5, ({ between }, i) =>
    disc(between(-1, 1) * wide, between(-0.4, 0.7) * high + 20 * Math.sin(now * 2 + i), 6, '#FFF9C0'),
  );

/**
 * The ring takes both radii from high, as the planet does, so the two keep their proportions at
 * any frame width; drawn last, it crosses in front of the disc.
 */
const stars: World = (wide, high, now) =>
  rect(-wide, -high, wide * 2, high * 2, beam(['#06061E', '#2A1A5E', '#0A0A2A'], -wide, -high, wide, high)) +
  starlight(90, high, { time: now / 5, top: -high, wide }) +
  disc(wide * 0.3, -high * 0.2, high * 0.26, '#E8A05A') +
  `<ellipse cx="${wide * 0.3}" cy="${-high * 0.2}" rx="${high * 0.46}" ry="${high * 0.08}" fill="none" stroke="#F8E0B0" stroke-width="16"/>`;

/** Firs under snow, and a lamp that somebody has lit there. */
const snow: World = (wide, high, now) =>
  rect(-wide, -high, wide * 2, high * 2, beam(['#3A5A9E', '#9AB8E4', '#E8F2FC'], 0, -high, 0, high * 0.5)) +
  fill(
    `M${-wide} ${high}V${high * 0.2}L${-wide * 0.4} ${-high * 0.5}L0 ${high * 0.1}L${wide * 0.5} ${-high * 0.4}L${wide} ${high * 0.2}V${high}Z`,
    '#A8C0DC',
  ) +
  rect(-wide, high * 0.3, wide * 2, high, beam(['#E4EEFA', '#FFFFFF'], 0, high * 0.3, 0, high)) +
  times(9, i => {
    // Steps of 0.618, wrapped at 1, scatter the firs without clumps: i = 1 lands at 0.236 and i =
    // 2 at -0.528. Only i = 4, at -0.056, falls into the middle strip that is kept free.
    const [x, size] = [((i * 0.618) % 1) * 2 - 1, 0.6 + i * 0.07];
    if (Math.abs(x) < 0.2) return '';
    // Size and ground line both grow with i, so a later fir is nearer and may cover an earlier
    // one.
    return place(
      rect(-9, -30, 18, 40, '#5A4438') +
        [0, 1, 2]
          .map(
            row =>
              fill(`M${-96 + row * 22} ${-24 - row * 74}H${96 - row * 22}L0 ${-150 - row * 74}Z`, '#2E5E66') +
              fill(
                `M${-50 + row * 12} ${-88 - row * 74}L0 ${-150 - row * 74}L${50 - row * 12} ${-88 - row * 74}Q0 ${-70 - row * 74} ${-50 + row * 12} ${-88 - row * 74}Z`,
                '#F8FCFF',
              ),
          )
          .join(''),
      { x: x * wide, y: high * (0.34 + i * 0.06), scale: (size * high) / 330 },
    );
  }) +
  place(
    rect(-7, -250, 14, 250, '#1E2A3E', 4) +
      fill('M-26 -250L-18 -310H18L26 -250Z', '#FFE08A') +
      fill('M-30 -308L0 -336L30 -308Z', '#1E2A3E') +
      disc(0, -280, 90, '#FFE9A8', 90, { opacity: 0.28 }),
    { x: wide * 0.1, y: high * 0.66, scale: high / 330 },
  ) +
  many(40, 6, ({ between }) =>
    disc(between(-1, 1) * wide, -high + ((between(0, 2) * high + now * 200) % (high * 2)), between(4, 9), '#FFFFFF'),
  );

/**
 * Nine flames stand a quarter of wide apart, from edge to edge; the index in each sine keeps
 * neighbours out of step.
 */
const fire: World = (wide, high, now) =>
  rect(-wide, -high, wide * 2, high * 2, beam(['#2A0A14', '#A82A1E', '#FFB83E'], 0, -high, 0, high)) +
  times(9, i =>
    fill(
      `M${-wide + i * wide * 0.25 - 90} ${high}Q${-wide + i * wide * 0.25 - 60} ${high * 0.2} ${-wide + i * wide * 0.25 + 30 * Math.sin(now * 8 + i)} ${-high * 0.3 - 60 * Math.sin(now * 5 + i * 2)}Q${-wide + i * wide * 0.25 + 70} ${high * 0.2} ${-wide + i * wide * 0.25 + 90} ${high}Z`,
      i % 2 ? '#FF8A2E' : '#FFD04A',
    ),
  );

/**
 * Three dune lines are laid from far to near, each darker than the last, and blown sand passes
 * over them.
 */
const desert: World = (wide, high, now) =>
  rect(-wide, -high, wide * 2, high * 2, beam(['#3E7AB8', '#F2B87A', '#FFE2A8'], 0, -high, 0, high * 0.3)) +
  disc(wide * 0.3, -high * 0.42, 44, '#FFF6D0') +
  fill(
    `M${-wide} ${high * 0.06}Q${-wide * 0.5} ${-high * 0.2} 0 ${high * 0.04}T${wide} ${-high * 0.04}V${high}H${-wide}Z`,
    '#E8A860',
  ) +
  fill(
    `M${-wide} ${high * 0.3}Q${-wide * 0.2} ${high * 0.02} ${wide * 0.36} ${high * 0.3}T${wide} ${high * 0.22}V${high}H${-wide}Z`,
    '#D08A48',
  ) +
  fill(`M${-wide} ${high * 0.62}Q${wide * 0.1} ${high * 0.3} ${wide} ${high * 0.6}V${high}H${-wide}Z`, '#B8703A') +
  many(16, 9, ({ between }) => {
    // Each streak has its own offset and wraps at 1. Its opacity is a half sine of the same value,
    // zero at both edges, so the leap from right to left is not seen. This relies on between
    // giving the same numbers in each frame.
    const own = (now * 0.25 + between(0, 1)) % 1;
    return line(`M${mix(-wide, wide, own)} ${between(-0.1, 0.8) * high}h${between(20, 50)}`, '#FFE2A8', 4, {
      opacity: 0.5 * Math.sin(own * Math.PI),
    });
  });

const dark: World = (wide, high, now, part) => {
  // The eyes stay shut until part is 0.5 and are wide open from about 0.83; at 0.7 the factor is
  // 0.6. While the sine is above 0.96 it shrinks to a tenth: a blink about every 3.7 units of now.
  const open = Math.min(1, Math.max(0, (part - 0.5) * 3)) * (Math.sin(now * 1.7) > 0.96 ? 0.1 : 1);
  // The factor scales the heights alone, so the eyes narrow to slits rather than shrink.
  return (
    rect(-wide, -high, wide * 2, high * 2, '#030206') +
    [-1, 1]
      .map(
        side =>
          disc(side * 46, -high * 0.16, 20, '#FFE9A0', 20 * open) +
          disc(side * 46 + 3, -high * 0.16, 7, '#1A0A06', 14 * open),
      )
      .join('')
  );
};

/**
 * The first match wins, so the order settles texts with several words: "desert island" becomes the
 * desert, "forest lake" the sea. The patterns have no i flag, so the text must come in lower case;
 * a g flag would make test remember its position between calls.
 */
const WORLDS: readonly (readonly [RegExp, World])[] = [
  [/\b(?:deserts?|dunes?|sahara)\b/, desert],
  [/\b(?:beach|island|palms?|sand|caribbean|hawaii)\b/, beach],
  [/\b(?:ocean|sea|waves?|water|lake)\b/, sea],
  [/\b(?:forest|jungle|woods?|trees?|garden|meadow)\b/, wood],
  [/\b(?:space|stars?|galaxy|planets?|moon|universe)\b/, stars],
  [/\b(?:snow\w*|ice|winter|mountains?|arctic|narnia)\b/, snow],
  [/\b(?:fire|flames?|hell|lava|burning)\b/, fire],
];

export const worldIn = (told: string): World => WORLDS.find(([words]) => words.test(told))?.[1] ?? dark;
/**
 * Compared by identity, so a painter wrapped in another function would no longer count.
 */
export const isSea = (world: World) => world === sea;
export const isDark = (world: World) => world === dark;
