/*
 * Draws three animated scenes as SVG strings: a small animal peeping out of a robe's pocket, cats
 * asleep in a snowbound cave, and a sheet of paper burning up. The drawing functions read words in
 * stage.told to choose colours and variants, and turn time into progress values that move the
 * pieces. Pieces are joined back to front, so their order in the string is their depth in the
 * picture. The joined scene goes through seen, and edges is added outside it. Nothing is kept
 * between calls.
 */
import { place } from '../../../assets/src/lib/svg';
import { flame } from './actor';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { FURS, sleeper } from './pets';

/** Small ones in a pocket and in a cave, and a sheet that burns. */

interface Small {
  fur: string;
  light: string;
  ears: string;
}
/**
 * The first pattern that matches wins, so order decides when a text names two animals: 'a cat and
 * a toad' gives the toad. There is no i flag, so the words match in lower case.
 */
const SMALL: readonly (readonly [RegExp, Small])[] = [
  [/\b(?:toad|frog)\b/, { fur: '#7FB04E', light: '#E8EEB0', ears: '' }],
  [
    /\bmouse\b/,
    {
      fur: '#B0A8B8',
      light: '#F0E4E8',
      ears:
        disc(-74, -70, 46, '#B0A8B8') +
        disc(74, -70, 46, '#B0A8B8') +
        disc(-74, -68, 28, '#F0B8C0') +
        disc(74, -68, 28, '#F0B8C0'),
    },
  ],
  [
    /\bhamster\b/,
    { fur: '#E8B070', light: '#FFF4E4', ears: disc(-66, -66, 26, '#C88A50') + disc(66, -66, 26, '#C88A50') },
  ],
  [
    /\b(?:kitten|cat)\b/,
    {
      fur: '#E8943E',
      light: '#FBE4BE',
      ears:
        fill('M-98 -20L-92 -128L-20 -78ZM98 -20L92 -128L20 -78Z', '#E8943E') +
        fill('M-82 -40L-80 -100L-40 -72ZM82 -40L80 -100L40 -72Z', '#F0A8A0'),
    },
  ],
  [
    /\b(?:puppy|dog)\b/,
    {
      fur: '#B07A4E',
      light: '#F4E0C4',
      ears: fill('M-80 -60Q-150 -50 -130 50Q-96 60 -76 -10ZM80 -60Q150 -50 130 50Q96 60 76 -10Z', '#7A4E34'),
    },
  ],
  [
    /\bdragon\b/,
    { fur: '#5EB46A', light: '#F4ECB0', ears: fill('M-60 -70L-96 -136L-24 -88ZM60 -70L96 -136L24 -88Z', '#F6E8C8') },
  ],
  [
    /\bowl\w*\b/,
    { fur: '#9A7458', light: '#F0DCC0', ears: fill('M-84 -50L-96 -116L-30 -84ZM84 -50L96 -116L30 -84Z', '#7A5640') },
  ],
  [
    /\bfox\b/,
    { fur: '#E8782E', light: '#FFF4E4', ears: fill('M-96 -20L-100 -134L-20 -78ZM96 -20L100 -134L20 -78Z', '#E8782E') },
  ],
];
/**
 * Repeats the words of SMALL and has to grow with them. An animal added here alone would match the
 * first pattern of inpocket, but pocket would then fall back on the first row and paint it in the
 * toad's colours.
 */
const LITTLE = /\b(?:toad|frog|mouse|hamster|kitten|cat|puppy|dog|dragon|owl\w*|fox)\b/;

/** From down there everything else is sky. */
function pocket(time: number, stage: Stage) {
  const { told } = stage;
  const [, { fur, light, ears }] = SMALL.find(([word]) => word.test(told)) ?? SMALL[0]!;
  const isToad = /\b(?:toad|frog)\b/.test(told);
  // In a loop t goes there and back, 0 at time 0, 1 at 0.5 and 0 again at 1, so the last frame
  // meets the first.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Takes out the animal together with the word before it: 'a green toad in a red robe' leaves red
  // as the one colour for roleIn to find.
  const cloth = roleIn(told.replace(/\b\w+ (?:toad|frog|mouse|cat|kitten|dragon)/g, ''), { coat: '#4A4A92' }).coat;
  const [comes, looks] = [done(t, 0.02, 0.24), done(t, 0.24, 0.38)];
  // Two pulses that fade over 0.035 to either side of their moment. At t = 0.535 the first is 1 -
  // 0.015 / 0.035, about 0.57. It ends at 0.555 and the next begins at 0.565, so the star rests
  // between them.
  const winks = [0.52, 0.6].map(at => Math.max(0, 1 - Math.abs(t - at) / 0.035));
  const glint = Math.max(...winks);
  const answers = Math.max(0, 1 - Math.abs(t - 0.76) / 0.035);
  const star = { x: 170, y: -300 };
  const eye = (x: number) => {
    const y = isToad ? -82 : -14;
    // Both eyes share this value, so the answer is a blink. The eyes flatten as it rises, and past
    // 0.5, within 0.0175 of t = 0.76, a curved line takes their place.
    const shut = answers;
    return (
      (isToad ? disc(x, y - 4, 48, fur) : '') +
      (shut > 0.5
        ? line(`M${x - 28} ${y}Q${x} ${y + 20} ${x + 28} ${y}`, '#2A2430', 9)
        : disc(x, y, 35, '#FFFFFF', 36 * (1 - shut)) +
          disc(x + 9 * looks, y - 13 * looks, 23, '#2A2430', 25 * (1 - shut)) +
          disc(x + 15 * looks, y - 21 * looks, 8, '#FFFFFF') +
          disc(x + 2, y - 4 * looks, 4, '#FFFFFF'))
    );
  };
  const face =
    ears +
    disc(0, 0, 116, fur, isToad ? 88 : 98) +
    disc(0, 40, isToad ? 92 : 62, light, isToad ? 42 : 44) +
    eye(isToad ? -62 : -44) +
    eye(isToad ? 62 : 44) +
    (isToad
      ? line(`M-66 22Q0 ${50 + 16 * looks} 66 22`, '#3E5A2E', 8) +
        disc(-12, -6, 4, '#3E5A2E') +
        disc(12, -6, 4, '#3E5A2E') +
        [
          [-90, -6],
          [94, 6],
          [-30, -46],
          [34, -40],
        ]
          .map(([x, y]) => disc(x!, y!, 8, '#5E8E3A'))
          .join('')
      : disc(0, 20, 13, '#3A2430', 10) +
        line(`M-20 40Q-8 ${50 + 4 * looks} 0 36Q8 ${50 + 4 * looks} 20 40`, '#3A2430', 6)) +
    disc(-84, 24, 19, '#F08A8A', 12, { opacity: 0.5 }) +
    disc(84, 24, 19, '#F08A8A', 12, { opacity: 0.5 });
  const paw = (x: number) => times(3, i => disc(x - 19 + i * 19, 108, 13, fur, 19)) + disc(x, 98, 28, fur, 17);
  // Order does the hiding. The dark opening comes first, then the face, then the pocket's front in
  // the robe's own cloth, so the animal climbs from y 330 to 134 behind the rim. The paws come
  // last, since they hold on over it, and wait until the head is nearly up.
  const scene =
    sky(['#0A0E30', '#1E2A62', '#4A4A88'], -450, 200) +
    starlight(160, 160, { time, seed: 5 }) +
    fill('M-900 -200Q0 -60 900 -330V-250Q0 20 -900 -90Z', '#8A8AD0', { opacity: 0.13 }) +
    shine(star.x, star.y, 190 + 190 * glint, '#FFF6CC', 0.5 + 0.5 * glint) +
    place(fill('M0 -46L9 -10L46 0L9 10L0 46L-9 10L-46 0L-9 -10Z', '#FFFDF0'), {
      ...star,
      scale: (1 + 1.5 * glint) * (1 - 0.85 * Math.max(0, 1 - Math.abs(t - 0.56) / 0.025)),
      turn: 12 * sway(time, 1),
    }) +
    // Whose robe it is doesn't matter from here.
    fill('M-1300 210Q-500 110 0 120T1300 170V1300H-1300Z', cloth) +
    times(7, i =>
      line(`M${-760 + i * 250} 150Q${-800 + i * 260} 300 ${-740 + i * 250} 600`, '#0A0820', 13, { opacity: 0.14 }),
    ) +
    line('M-1300 218Q-500 118 0 128T1300 178', '#E8C45A', 13) +
    fill('M-270 196H270V260H-270Z', '#14102C', { opacity: 0.7 }) +
    place(face, { x: 0, y: mix(330, 134, comes) + 5 * sway(time, 2), turn: 7 * looks }) +
    fill('M-280 236Q0 262 280 236L262 520Q0 600 -262 520Z', cloth) +
    fill('M-280 236Q0 262 280 236L262 520Q0 600 -262 520Z', '#FFFFFF', { opacity: 0.09 }) +
    line('M-264 270L-248 512Q0 584 248 512L264 270', '#F4E4B0', 6, { strokeDasharray: '22 15', opacity: 0.8 }) +
    line('M-280 236Q0 262 280 236', '#E8C45A', 16) +
    (comes > 0.8 ? place(paw(-130) + paw(130), { y: 134 }) : '');
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.12, t), 0, 0) + edges(0.45);
}

/** It snows, and they don't know it. */
function cavecats(time: number, stage: Stage) {
  const { told } = stage;
  // The ! counts on some pattern in FURS matching whatever the text says. Without a match, reading
  // [1] would throw.
  const mother = FURS.find(([word]) => word.test(told))![1];
  const furs = [FURS[0]![1], FURS[3]![1], FURS[2]![1], FURS[1]![1]];
  const isDay = /\bday\b|\bmorning|\bsun/.test(told);
  const fit = Math.min(1, stage.wide / 620);
  // Falls from y -480 to 320 and starts again at the top. A flake that draws 0.75 is left with
  // 0.25 at time 0.5, so its y is -280. Time is multiplied by whole numbers, 1 for snow and 4 for
  // rain, so the heights at time 1 equal those at time 0.
  const snow = /\brain/.test(told)
    ? many(110, 3, ({ between, next }) =>
        line(`M${between(-700, 700)} ${-480 + 800 * ((next() + time * 4) % 1)}l-7 44`, '#DCE8F6', 4, { opacity: 0.6 }),
      )
    : many(130, 3, ({ between, next }, i) =>
        disc(
          between(-700, 700) + 22 * sway(time, 1, i / 7),
          -480 + 800 * ((next() + time) % 1),
          between(4, 11),
          '#FFFFFF',
          undefined,
          { opacity: 0.9 },
        ),
      );
  // The wall is one path with the mouth as its inner outline. Both outlines run clockwise, so
  // without evenodd the mouth would be filled in and hide the snow, which is painted earlier to
  // stay outside. The icicles follow the arch: the middle one hangs from -384, the outermost from
  // -384 + 9 * 13 = -267.
  const scene =
    sky(isDay ? ['#A8BCD8', '#DCE6F0'] : ['#1E2A58', '#4A5C94', '#8A94BC'], -450, 160) +
    times(
      9,
      i =>
        fill(`M${-760 + i * 180} 170l70 -230l70 230Z`, isDay ? '#6E8A98' : '#2A3A66') +
        fill(`M${-720 + i * 180} 40l30 -100l30 100l-30 -14Z`, '#E8F0FA'),
    ) +
    fill('M-900 140Q0 90 900 140V500H-900Z', '#DCE6F6') +
    snow +
    // The cave is all around us.
    fill(
      'M-1300 -1300H1300V1300H-1300ZM-520 220Q-580 -90 -400 -260Q-200 -400 40 -380Q330 -390 460 -230Q590 -60 520 220Z',
      '#3A2A3E',
      { fillRule: 'evenodd' },
    ) +
    line('M-520 220Q-580 -90 -400 -260Q-200 -400 40 -380Q330 -390 460 -230Q590 -60 520 220', '#5E4658', 34) +
    times(7, i =>
      fill(
        `M${-330 + i * 110} ${-384 + Math.abs(i - 3) ** 2 * 13}l13 ${60 + ((i * 37) % 50)}l16 -${60 + ((i * 37) % 50)}Z`,
        '#DCF0FF',
        { opacity: 0.85 },
      ),
    ) +
    fill('M-1300 200Q0 160 1300 200V1300H-1300Z', '#57404C') +
    fill('M-560 206Q0 170 560 206Q300 232 0 226Q-300 232 -560 206Z', '#E4ECF8', { opacity: 0.75 }) +
    shine(0, 300, 640, '#FFB870', 0.55) +
    many(70, 7, ({ between }) => {
      const x = between(-470, 470);
      return line(
        `M${x} ${between(340, 420)}q${between(-40, 40)} -22 ${between(-80, 80)} ${between(-8, 12)}`,
        between(0, 1) < 0.5 ? '#9A7A4E' : '#C8A468',
        9,
      );
    }) +
    place(
      place(sleeper(mother, time, true), { x: 20, y: 0, scale: 1.28 }) +
        // They lie where it is warmest.
        times(4, i =>
          place(sleeper(furs[i]!, time + i * 0.13, true), {
            x: [-96, 44, 190, 300][i]!,
            y: [46, 62, 52, 24][i]!,
            scale: [0.44, 0.46, 0.43, 0.4][i]!,
            flip: i % 2 === 1,
          }),
        ),
      { y: 330, scale: fit },
    ) +
    shine(-30, 250, 420, '#FFD0A0', 0.22);
  return (
    seen(scene, stage.isLoop ? 1.06 : mix(1, 1.2, stage.isLoop ? 0 : time), 0, mix(0, 60, stage.isLoop ? 0 : time)) +
    edges(0.55)
  );
}

/** It burns from its edges, and what was written there glows for a moment. */
function parchment(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const burns = done(t, 0.14, 0.84);
  const isLetter = /\b(?:letter|photo\w*|picture)\b/.test(told);
  // Walks 44 points round the sheet. square is the distance to the side of a rectangle 1.36 times
  // as wide as high, so an unburnt sheet reaches about 449 sideways and 330 up, before the sines
  // roughen it. burns pulls this at most 80 percent of the way to a circle of 360, giving 378 and
  // 354, and r shrinks the result. The layers of the sheet share one seed, which keeps their rims
  // parallel.
  const edge = (r: number, seed: number) =>
    `M${Array.from({ length: 44 }, (_, i) => {
      const a = (i / 44) * 6.283;
      // A sheet that gets rounder as it gets smaller.
      const square = 1 / Math.max(Math.abs(Math.cos(a)) / 1.36, Math.abs(Math.sin(a)));
      const out =
        mix(square * 330, 360, burns * 0.8) * r * (1 + 0.05 * Math.sin(i * 2.7 + seed) + 0.04 * Math.sin(i * 5.1));
      return `${(out * Math.cos(a)).toFixed(1)} ${(out * Math.sin(a)).toFixed(1)}`;
    }).join('L')}Z`;
  // Clamped because a negative number to the power 0.75 would be NaN and spoil the paths.
  const left = Math.max(0, 1 - burns);
  // Shrinks slowly at first and fast at the end: r is still 0.59 when burns is 0.5, but 0.18 when
  // it is 0.9.
  const r = left ** 0.75;
  const rows = times(9, i => {
    const y = -190 + i * 48;
    // A row goes before the edge reaches it. With burns at 0.5 the limit is about 138, so the five
    // rows from -94 to 98 stay and reach some 156 to either side.
    return Math.abs(y) > 300 * r - 40
      ? ''
      : line(
          `M${-Math.min(330, 380 * r - 70)} ${y}${Array.from({ length: 13 }, (_, k) => `q${12 + ((k * 7 + i) % 9)} ${k % 2 ? 9 : -9} ${(2 * Math.min(330, 380 * r - 70)) / 13} 0`).join('')}`,
          burns > 0.02 ? '#B8441E' : '#5E3E2A',
          7,
          { opacity: 0.8 },
        );
  });
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A1A20') +
    times(9, i => rect(-1300, -640 + i * 160, 2600, 8, '#1C1016')) +
    shine(0, 0, 820, '#FF8A3A', 0.3 + 0.4 * Math.sin(burns * 3.14)) +
    place(
      fill(edge(1.0, 1), '#17101A', { opacity: 0.55 }) +
        many(90, 4, ({ between }) => {
          const [a, far] = [between(0, 6.283), between(0.2, 1)];
          // Ash shows where the sheet has drawn back: with r at 0.5, the scraps from 0.5 outwards
          // are out.
          return far < r
            ? ''
            : place(fill('M-24 -8L6 -18L26 4L2 16Z', between(0, 1) < 0.5 ? '#4A4248' : '#6A6068'), {
                x: 400 * far * Math.cos(a),
                y: 290 * far * Math.sin(a),
                turn: between(0, 360),
                scale: between(0.5, 1.3),
              });
        }) +
        (left > 0.01
          ? fill(edge(r * 1.03, 2), '#1E1014') +
            fill(edge(r * 1.0, 2), '#FF9A2E') +
            fill(edge(r * 0.975, 2), '#6A3A20') +
            fill(edge(r * 0.93, 2), isLetter ? '#F4EAD4' : '#E8CC94') +
            rows +
            (isLetter ? '' : r > 0.9 ? disc(0, 214, 34, '#B02E34') + disc(0, 214, 22, '#D84A4A') : '')
          : ''),
      { turn: -3 },
    ) +
    (left > 0.12 && burns > 0
      ? times(34, i => {
          const a = (i / 34) * 6.283;
          // The same outline as in edge, without the roughness. Change one and the other has to
          // follow, or the flames leave the paper's rim.
          const out =
            mix((1 / Math.max(Math.abs(Math.cos(a)) / 1.36, Math.abs(Math.sin(a)))) * 330, 360, burns * 0.8) * r;
          return place(flame(time, i * 0.3), {
            x: out * Math.cos(a),
            y: out * Math.sin(a) + 8,
            scale: Math.min(1, burns * 9) * (0.3 + 0.16 * Math.abs(Math.sin(i * 2.3))),
          });
        })
      : '') +
    many(70, 6, ({ between, next }) => {
      const own = (next() + time * 2) % 1;
      // Opacity is close to 0 at both ends of the rise, which hides the leap from y -460 back to
      // 260.
      return disc(
        between(-460, 460) + 60 * Math.sin(own * 6),
        260 - 720 * own,
        between(3, 8),
        own < 0.4 ? '#FFD27A' : '#8A7E84',
        undefined,
        { opacity: burns > 0 ? Math.sin(own * 3.14) : 0 },
      );
    });
  return seen(scene, mix(1.04, 1.14, t)) + edges(0.6);
}

/**
 * satisfies checks the entries against Tableau and still keeps their own keys in the type. 'A
 * mouse in a pocket' meets all three patterns of inpocket, as 'in' is enough for the third.
 */
export const fables = {
  inpocket: {
    tells: [LITTLE, /\bpocket\b/, /\b(?:sits?|sitting|peek\w*|looks?|looking|peeps?|stars?|sleep\w*|hid\w*|in)\b/],
    unless:
      /\b(?:watch|pool|steals?|thief|two|phone|money|pulls?|takes? (?:a|the)|school|kangaroo|train|bus|market|hand in)\b/,
    shows:
      'toad frog mouse hamster kitten cat puppy dog dragon owl owlet fox pocket robe coat jacket shirt cloak wizard witch sit peek peep look up star sky night blink wink twinkle shine small little tiny cute baby one him her back hide breast',
    draw: pocket,
  },
  cavecats: {
    tells: [
      /\b(?:kittens|kits|cats?)\b/,
      /\b(?:sleep\w*|asleep|snuggl\w*|cuddl\w*|nap\w*|curl\w*|snow\w*|together)\b/,
      /\b(?:cave|den|nursery|burrow|hollow)\b/,
    ],
    unless: /\b(?:dragon|fox|wolf|dog|bear|girl|boy|man|woman|dies|dead|bats?)\b/,
    shows:
      'fall warrior kitten kit cat mom mum mother mama queen sleep asleep snuggle cuddle nap curl cave den nursery burrow hollow snow snowing rain storm outside warm cozy cosy together winter baby family clan night cold little breathe rock moss nest',
    draw: cavecats,
  },
  parchment: {
    tells: [
      /\b(?:parchment|scroll|letter|old paper|manuscript|sheet of paper|photo\w*)\b/,
      /\b(?:burn\w*|ash|ashes|fire|flames?)\b/,
    ],
    unless: /\b(?:man|woman|girl|boy|he|she|fireplace|map|candle|dragon|reads?|writes?|wizard|hand|phone|two|window)\b/,
    shows:
      'parchment scroll letter paper manuscript sheet photo photograph old burn itself curl ash ashes fire flame turn into crumble edge ember smoke glow word ink black table wax seal up slow wooden dark',
    draw: parchment,
  },
} satisfies Record<string, Tableau>;
