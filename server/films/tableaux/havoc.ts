/*
 * Draws four animated disasters as strings of SVG markup, each a function of `time`, used as a
 * fraction that runs to 1, and of the words in `stage.told`. Regular expressions over those words
 * switch parts on or off, such as night colours, a ship or a falling bus. Each scene is one long
 * concatenation in painting order, so whatever comes later covers what came before, and the camera
 * movement and darkened edges are wrapped around the finished scene. The exported table joins each
 * drawing function to its word patterns and, for two of them, to the figures it later asks for by
 * id through `stage.player`.
 */
import { points, smooth } from '../../../assets/src/lib/path';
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
  starlight,
  sway,
  type Tableau,
  times,
} from './kit';
import { armTo, robot } from './robot';

/** What a town is not built for. */

const tower = (i: number, isNight: boolean) => {
  // Heights come from the index rather than chance, so a tower keeps its size from frame to frame:
  // 130 for the first, 267 for the second, 214 for the third, never above 319. The body runs 300
  // below its base so that the water painted later hides the foot. One window in four stays blank,
  // on a pattern that shifts with `i`.
  const high = 130 + ((i * 137) % 190);
  return (
    rect(
      -56,
      -high,
      112,
      high + 300,
      isNight ? ['#20264A', '#2A3058', '#1A2040'][i % 3]! : ['#8A94A8', '#A0A8B8', '#78829A'][i % 3]!,
    ) +
    times(12, j =>
      (i * 5 + j * 3) % 4
        ? rect(-42 + (j % 3) * 30, -high + 16 + Math.floor(j / 3) * 34, 17, 20, isNight ? '#FFD47A' : '#DCE6F0')
        : '',
    )
  );
};

/** Taller than its harbour, with a back like a saw. */
const beast = (roar: number, swipe: number, time: number) =>
  line(`M-150 -120Q-420 ${-60 + 40 * sway(time, 2)} -560 ${-210 + 60 * sway(time, 2)}`, '#2E5E52', 120) +
  line(
    `M-420 ${-90 + 20 * sway(time, 2)}Q-500 ${-120 + 40 * sway(time, 2)} -610 ${-260 + 60 * sway(time, 2)}`,
    '#2E5E52',
    50,
  ) +
  times(7, i =>
    place(fill('M-40 20L-20 -70L50 10Z', '#8AE0B0'), {
      x: -60 - i * 26,
      y: -720 + i * 92,
      turn: -50 - i * 6,
      scale: 1.1 - Math.abs(i - 3) * 0.12,
    }),
  ) +
  fill(
    smooth(
      points(
        '60 -760, 150 -600, 190 -360, 220 -120, 200 20 .2, 60 20 .2, 20 -100, -30 20 .2, -190 20 .2, -230 -200, -200 -480, -100 -700',
      ),
    ),
    '#3E7A68',
  ) +
  fill(smooth(points('90 -700, 160 -560, 190 -340, 170 -120, 60 -110, 30 -340, 40 -560')), '#A8C89A') +
  times(6, i =>
    line(`M${50 + i * 2} ${-580 + i * 78}Q110 ${-566 + i * 78} ${158 + i * 4} ${-584 + i * 78}`, '#8AAA80', 8),
  ) +
  place(
    fill(smooth(points('-120 -20, -70 -130, 60 -170, 190 -120, 250 -50, 200 -26, 60 -20, 20 60, -90 70')), '#3E7A68') +
      place(
        fill(smooth(points('0 -10, 90 0, 190 -10, 210 20, 130 54, 20 60')), '#35695A') +
          times(6, i => fill(`M${34 + i * 28} 4l9 -26l9 26Z`, '#FFFFFF')),
        { y: 6, turn: 24 * roar },
      ) +
      times(7, i => fill(`M${40 + i * 27} -30l9 28l9 -28Z`, '#FFFFFF')) +
      disc(84, -94, 24, '#FFE04A') +
      disc(92, -92, 9, '#141A18') +
      line('M46 -126L120 -112', '#24483E', 15),
    { x: 70, y: -740, turn: -8 * roar },
  ) +
  place(
    line(`M0 0Q130 ${-20 - 60 * swipe} 220 ${70 - 190 * swipe}`, '#35695A', 74) +
      times(3, i =>
        place(fill('M0 -10L62 0L0 10Z', '#FFFFFF'), { x: 226, y: 60 - 190 * swipe + i * 22, turn: -20 + i * 20 }),
      ),
    { x: 120, y: -480 },
  );

/** Two who are both too large for the harbour. */
function kaiju(time: number, stage: Stage) {
  const { told } = stage;
  // The words are matched from their start only, so "nights" and "rainy" count too but "train"
  // does not. There is no case-insensitive flag, here or in the other patterns, so capitals don't
  // match.
  const isNight = /\bnight|\bneon|\bdark|\brain/.test(told);
  const hasShip = /\bship/.test(told);
  // The moments of contact. `hit` and `pull` are both derived from this list, so moving a blow
  // moves its wind-up, recoil and flash with it. The lasting shove in `back` repeats 0.86 by hand
  // and has to be moved along with the last one.
  const blows = [0.3, 0.58, 0.86];
  // A spike that is 1 at each blow and reaches 0 about 0.077 to either side; at time 0.34, 0.04
  // after the first blow, it is 0.48. The blows are 0.28 apart, so spikes never overlap, and the
  // leading 0 keeps the value from going negative between them.
  const hit = Math.max(0, ...blows.map(at => 1 - Math.abs(time - at) * 13));
  // The same kind of spike, but centred 0.11 before each blow: for the blow at 0.3 it peaks at
  // 0.19 and is gone by about 0.281, so the fist is no longer drawn back at contact.
  const pull = Math.max(0, ...blows.map(at => 1 - Math.abs(time - at + 0.11) * 11));
  // Each blow knocks the beast 60 to the right and lets it return; the last one adds a further 90
  // that stays. The spray around its legs uses the same value to keep up with it.
  const back = hit * 60 + 90 * done(time, 0.86, 1);
  // Only the positive half of the sway opens the jaw, and the factor `1 - hit` shuts it at the
  // instant of a blow.
  const roar = Math.max(0, sway(time, 2, 0.1)) * (1 - hit);
  const [rx, foot, size] = [-420 + 80 * done(time, 0, 0.25), 560, 0.86];
  // Where the fist should be, in scene coordinates. At rest it hangs 300 to the right of the
  // robot; at full `hit` it lands at 210, -120, beside the flash drawn at 230, -120. The wind-up
  // draws it 130 left and 40 down, as y grows downward.
  const target = { x: mix(rx + 300, 210, hit) - 130 * pull, y: mix(60, -120, hit) + 40 * pull };
  // The robot is drawn around its own origin and then moved and scaled, so the target has to be
  // converted back by undoing both. At the first blow `rx` is -340, which gives about 640 across
  // and -791 up. Changing the robot's placement without using the same `rx`, `foot` and `size`
  // would make the fist miss.
  const arm = armTo((target.x - rx) / size, (target.y - foot) / size);
  const lit = isNight ? '#FF9AE0' : '#FFE0A0';
  // The ship is placed in scene coordinates, so it follows `target` directly and not the converted
  // `arm`. It is painted after the robot, over its hand, and swings a further 70 degrees as the
  // blow lands.
  const hull = hasShip
    ? place(
        fill('M-40 -200Q60 -190 60 -60V260Q40 330 0 360Q-60 300 -60 200V-120Z', '#B8483A') +
          rect(-52, -120, 24, 260, '#F0ECE4') +
          rect(60, -60, 70, 110, '#F0ECE4', 6) +
          rect(126, -30, 44, 30, '#39424E'),
        { x: target.x + 10, y: target.y + 20, turn: 200 + 70 * hit, scale: 0.8 },
      )
    : '';
  // Painted from back to front: sky, towers, water, beast, robot, ship, flash, spray, then a near
  // strip of waves that covers the legs. The beast is flipped to face the robot. The wave path
  // repeats a 200-wide piece 13 times to span exactly -1300 to 1300.
  const scene =
    sky(isNight ? ['#0A0E28', '#2A1E4E', '#7A3A6A'] : ['#4A6A8A', '#D88A6A', '#FFD09A'], -450, 260) +
    shine(120, 60, 620, lit, 0.5) +
    times(20, i => place(tower(i, isNight), { x: -1080 + i * 114, y: 230 })) +
    rect(-1300, 250, 2600, 1200, isNight ? '#14244A' : '#3A6E84') +
    times(16, i => line(`M${-1200 + ((i * 391) % 2400)} ${270 + i * 13}h130`, isNight ? '#4A5E9A' : '#8AC0CC', 6)) +
    place(beast(roar, 0.5 + 0.5 * sway(time, 3), time), {
      x: 430 + back,
      y: 420,
      flip: true,
      turn: 10 * hit,
      scale: 0.98,
    }) +
    place(
      robot({
        arm,
        isWhole: true,
        other: [16 + 10 * sway(time, 2), -50],
        gaze: [0.9, -0.2],
        tip: 6 - 8 * hit,
        hasFlowers: false,
        isRusty: /\bold|\brust/.test(told),
      }),
      { x: rx, y: foot, scale: size },
    ) +
    hull +
    (hit > 0.15
      ? shine(230, -120, 420 * hit, '#FFF0B0', 0.9) +
        place(
          times(12, i =>
            line(
              `M${60 * Math.cos(i * 0.52)} ${60 * Math.sin(i * 0.52)}L${(80 + 150 * hit) * Math.cos(i * 0.52)} ${(80 + 150 * hit) * Math.sin(i * 0.52)}`,
              '#FFE08A',
              13,
            ),
          ),
          { x: 230, y: -120 },
        )
      : '') +
    many(70, 6, ({ between }, i) => {
      // Each drop runs through three cycles from its own starting phase. `own * (1 - own) * 4` is
      // an arc that is 0 at both ends and 1 halfway, and the opacity reaches 0 as the cycle wraps,
      // which hides the jump back.
      const own = (time * 3 + between(0, 1)) % 1;
      return disc(
        (i % 2 ? rx : 430 + back) + between(-260, 260),
        430 - 220 * own * (1 - own) * 4 * between(0.2, 1),
        between(8, 30),
        '#E4F2F6',
        undefined,
        { opacity: 1 - own },
      );
    }) +
    fill(
      `M-1300 1300V${400 + 8 * sway(time, 3)}${times(13, () => 'q50 -30 100 0t100 0')}V1300Z`,
      isNight ? '#0E1A3A' : '#2A5A70',
    ) +
    (/\brain/.test(told)
      ? many(90, 12, ({ between }) => {
          // The speed is rounded to a whole number of falls, so every streak stands at `time` 1
          // where it stood at 0.
          const own = (time * Math.round(between(9, 14)) + between(0, 1)) % 1;
          return line(`M${between(-1000, 1000) - 60 * own} ${-470 + 960 * own}l-8 46`, '#D8E8F4', 3, { opacity: 0.45 });
        })
      : '');
  // The shaking scales with `hit`, so the picture is still between blows. The darkened edges are
  // added outside the shaken group and stay put.
  return (
    place(seen(scene, 1.03, 0, 0), { x: 12 * hit * Math.sin(time * 420), y: 9 * hit * Math.cos(time * 370) }) +
    edges(0.5)
  );
}

/**
 * Each row holds the word to look for, the description given to the player, and the drawn height.
 * The row's index forms the id `thing0`, `thing1` and so on, both where the players are declared
 * and where they are drawn, so both must keep reading this same list.
 */
const FLOTSAM: readonly (readonly [RegExp, string, number])[] = [
  [/\bcows?\b/, 'a cow', 210],
  [/\btrucks?\b|\bpickup/, 'a blue truck', 130],
  [/\bcars?\b/, 'a red car', 150],
  [/\bhouses?\b|\bbarns?\b/, 'a small house', 110],
  [/\bpigs?\b/, 'a pig', 300],
  [/\btractors?\b/, 'a tractor', 140],
  [/\btrees?\b/, 'a tree', 100],
];

/** It takes whatever isn't tied down. */
function tornado(time: number, stage: Stage) {
  const { told } = stage;
  // Only the plural "houses" makes a town; a single house is merely something to be carried off.
  const isTown = /\bcity|\btown|\bhouses/.test(told);
  // The foot of the funnel. Debris, dust, leaning houses and bent grass all take their position or
  // direction from it.
  const x = mix(-360, 90, time);
  // The row index `i` is kept through the filtering because it names the player, while the later
  // `j` counts only what was found. A truck and a tree give `i` 1 and 6 but `j` 0 and 1.
  const taken = FLOTSAM.flatMap(([word, , high], i) => (word.test(told) ? [{ high, i }] : []));
  // A stack of 34 discs from the ground at 270 up to -490. The power of 1.5 keeps the lower part
  // slim: the radius is 40 at the foot, about 206 halfway and 510 at the top. The sideways wobble
  // weakens with height.
  const funnel = times(34, i => {
    const part = i / 33;
    const wide = 40 + 470 * part ** 1.5;
    const px = x + 60 * Math.sin(part * 5 + time * 9) * (1 - part * 0.4);
    const tone = ['#5A5E6A', '#6E727E', '#4A4E5A'][i % 3]!;
    return (
      disc(px, 270 - 760 * part, wide, tone, 26 + 30 * part, { opacity: 0.82 }) +
      line(`M${px - wide * 0.8 * Math.cos(time * 20 + i)} ${270 - 760 * part}h${wide * 0.6}`, '#A8ACB8', 5, {
        opacity: 0.5,
      })
    );
  });
  const things = taken.map(({ high, i }, j) => {
    // Things leave the ground one after another, 0.12 apart. With all seven rows present the last
    // starts at 0.88; an eighth would start at 1 and have no time left to fly.
    const own = within(time, 0.16 + j * 0.12, 1);
    // The angle in radians around the funnel, a little under two and a half turns in all. Its sine
    // serves as depth: negative is behind the funnel and drawn smaller, positive is in front and
    // larger.
    const a = own * 15 + j * 2.4;
    const radius = mix(260, 230 + 130 * own, Math.min(1, own * 3));
    // Blends from the resting place to the orbit during the first fifth of the flight, so nothing
    // jumps at lift-off. At `own` 0.1 a thing is halfway between the two.
    const px = own > 0 ? mix(330 - j * 190, x + radius * Math.cos(a), Math.min(1, own * 5)) : 330 - j * 190;
    return {
      isBehind: own > 0.1 && Math.sin(a) < 0,
      drawing: stage.player(`thing${i}`, {
        x: px,
        y: 330 - 560 * own ** 0.8,
        high: high * (1 + 0.2 * Math.sin(a)),
        look: 'a',
        turn: own * 620 * (j % 2 ? 1 : -1),
      }),
    };
  });
  // Called once for the far half and once for the near half, with the funnel painted in between.
  // The choice depends only on `time` and `i`, so each scrap appears in exactly one of the two
  // calls.
  const scraps = (isBehind: boolean) =>
    many(70, 8, ({ between }, i) => {
      const [part, a] = [(time * 1.4 + between(0, 1)) % 1, time * 26 + i];
      if (Math.sin(a) < 0 !== isBehind) return '';
      return place(rect(-12, -5, 24 + (i % 3) * 16, 10, ['#6A4A34', '#8A7A5A', '#3E4A34'][i % 3]!), {
        x: x + (90 + 430 * part ** 1.4) * Math.cos(a),
        y: 280 - 700 * part,
        turn: a * 60,
      });
    });
  // The ground strip is painted after the funnel and dust, to cover their lower edge. Things not
  // yet lifted count as being in front, so they come after that strip and remain visible. Houses
  // within 200 of the funnel tilt by 12 degrees, and the grass bends towards its foot from both
  // sides.
  const scene =
    sky(['#2A3038', '#5A625E', '#A8A888'], -450, 260) +
    many(26, 6, ({ between }, i) =>
      disc(
        between(-950, 950) + 40 * sway(time, 1, i / 9),
        between(-480, -320),
        between(160, 320),
        i % 3 ? '#232930' : '#343C42',
        between(50, 100),
        { opacity: 0.9 },
      ),
    ) +
    fill('M-1300 230Q-600 190 0 236T1300 220V900H-1300Z', '#6A7A4A') +
    (isTown
      ? times(13, i =>
          place(
            rect(-60, -80, 120, 110, ['#C8946E', '#B8B0A0', '#A86A5A'][i % 3]!) +
              fill('M-76 -74L0 -140L76 -74Z', '#5A3A38'),
            { x: -960 + i * 160, y: 262, turn: Math.abs(-960 + i * 160 - x) < 200 ? 12 : 0 },
          ),
        )
      : '') +
    things
      .filter(({ isBehind }) => isBehind)
      .map(({ drawing }) => drawing)
      .join('') +
    scraps(true) +
    funnel +
    scraps(false) +
    many(40, 5, ({ between }) =>
      disc(x + between(-260, 260), 290 + between(-30, 40), between(30, 90), '#8A7A5E', undefined, { opacity: 0.5 }),
    ) +
    rect(-1300, 330, 2600, 1200, '#5A6A3A') +
    times(46, i =>
      line(
        `M${-1100 + i * 50} 420q${(x > -1100 + i * 50 ? 1 : -1) * 34} -30 ${(x > -1100 + i * 50 ? 1 : -1) * 60} ${-30 - (i % 3) * 10}`,
        '#42502A',
        7,
      ),
    ) +
    things
      .filter(({ isBehind }) => !isBehind)
      .map(({ drawing }) => drawing)
      .join('');
  return place(seen(scene, 1.04, 0, -10), { x: 4 * Math.sin(time * 190) }) + edges(0.55);
}

/** The street has an edge now. */
function quake(time: number, stage: Stage) {
  const { told } = stage;
  // How far the street has opened, from 0 to 1. It drives the gap, the lean of the buildings, the
  // cracks in their walls, the glow below and the dust, so they all start together.
  const split = done(time, 0.16, 0.7);
  const gap = 250 * split;
  // Strongest at 0.4, where it is 11, and about 6 just before 0.86; outside that span a faint
  // tremble of 2 remains.
  const shake = time > 0.06 && time < 0.86 ? 11 * (1 - Math.abs(time - 0.4)) : 2;
  const hasCar = /\bbus|\bcar|\btruck|\btaxi/.test(told);
  const isBus = /\bbus/.test(told);
  const fall = within(time, 0.5, 0.92);
  // It drives in until 0.5, exactly when `fall` begins. The squared `fall` makes the drop gather
  // speed: halfway through, it is only 250 down out of 1000. Trucks and taxis share the car's
  // shape; only a bus has its own.
  const vehicle = hasCar
    ? place(
        isBus
          ? rect(-190, -170, 380, 140, '#F2BE2E', 16) +
              times(5, i => rect(-172 + i * 70, -150, 54, 54, '#24344A', 6)) +
              rect(-190, -66, 380, 16, '#1E1E28') +
              [-110, 110].map(x => disc(x, -26, 32, '#16161C') + disc(x, -26, 14, '#B8C0C8')).join('')
          : fill(
              'M-170 -40Q-178 -82 -150 -92L-90 -100Q-54 -156 0 -158H40Q82 -156 114 -102L164 -90Q184 -78 178 -40Z',
              '#D03A34',
            ) +
              fill('M-70 -102Q-44 -142 -4 -144V-102ZM8 -144H38Q68 -142 94 -102H8Z', '#24344A') +
              [-108, 112].map(x => disc(x, -30, 32, '#16161C') + disc(x, -30, 14, '#B8C0C8')).join(''),
        { x: mix(-420, -40, done(time, 0.06, 0.5)) + 60 * fall, y: 300 + 1000 * fall * fall, turn: 70 * fall },
      )
    : '';
  // Draws one half of the street, -1 for the left and 1 for the right. The two jagged edges have
  // the same outline 12 apart, so they fit together while closed; a change to one path needs the
  // same change in the other. Each half moves by half the gap, and the right one sinks as the left
  // one rises.
  const side = (way: 1 | -1) =>
    place(
      times(6, i => {
        // Buildings lean by 3, 6 or 9 degrees at full split, with the sign following the side so
        // that the two rows mirror each other.
        const tilt = way * (3 + (i % 3) * 3) * split;
        const high = 330 + ((i * 137) % 240);
        return place(
          rect(-90, -high, 180, high + 60, ['#C8946E', '#9AA4B4', '#B87A6A', '#8A9AA8'][(i + (way > 0 ? 1 : 0)) % 4]!) +
            times(15, j => rect(-68 + (j % 3) * 50, -high + 30 + Math.floor(j / 3) * 62, 32, 38, '#3E4A5C')) +
            line(`M-20 ${-high}l30 80l-40 70l34 90`, '#3A3238', 6 * split),
          { x: way * (200 + i * 190), y: 210, turn: -tilt },
        );
      }) +
        fill(
          way < 0
            ? 'M-1400 200H-6L20 250L-20 310L14 380L-26 470L0 1200H-1400Z'
            : 'M1400 200H6L32 250L-8 310L26 380L-14 470L12 1200H1400Z',
          '#6A6E7A',
        ) +
        fill(
          way < 0
            ? 'M-6 200L20 250L-20 310L14 380L-26 470L0 1200H-60L-80 470L-44 380L-76 310L-40 250L-60 200Z'
            : 'M6 200L32 250L-8 310L26 380L-14 470L12 1200H70L46 470L84 380L50 310L90 250L64 200Z',
          '#4A3E3A',
        ) +
        times(6, i => rect(way < 0 ? -180 - i * 200 : 80 + i * 200, 318, 110, 13, '#F0E8C8')),
      { x: way * gap * 0.5, y: way * 16 * split, turn: way * 2.4 * split },
    );
  // Five runners share two declared players, `one0` and `one1`. The parity of `i` also picks the
  // side and the flip, so both groups run outward from the crack, and the offset in `step` keeps
  // them out of lockstep.
  const people = times(5, i =>
    stage.player(`one${i % 2}`, {
      x: (i % 2 ? 1 : -1) * (230 + i * 90 + 420 * done(time, 0.1, 1)),
      y: 420 + (i % 3) * 20,
      high: 300,
      look: 'runs',
      step: time * 9 + i * 0.3,
      flip: i % 2 === 0,
    }),
  );
  // The vehicle is painted before the street halves so that they hide it as it drops into the gap.
  // Until the fall starts it is painted again on top, or the road would cover it while it is still
  // driving.
  const scene =
    sky(['#6A7A8E', '#B8B4A8', '#E8D4B0'], -450, 260) +
    rect(-1300, 196, 2600, 1200, '#1A1014') +
    shine(0, 700, 520, '#FF7A2E', 0.7 * split) +
    vehicle +
    side(-1) +
    side(1) +
    (fall <= 0 ? vehicle : '') +
    many(60, 5, ({ between }) => {
      const own = (time * 2 + between(0, 1)) % 1;
      return disc(between(-260, 260), 230 - 260 * own, between(20, 70) * (0.4 + own), '#B8A894', undefined, {
        opacity: 0.55 * (1 - own) * split,
      });
    }) +
    people;
  return (
    place(seen(scene, 1.06, 0, 20), { x: shake * Math.sin(time * 330), y: shake * 0.7 * Math.cos(time * 290) }) +
    edges(0.5)
  );
}

/** With all of its lights on. */
function sinking(time: number, stage: Stage) {
  const { told } = stage;
  const down = done(time, 0.04, 1);
  // The liner is drawn level and leaned only when placed, so hull, funnels, masts and windows turn
  // as one.
  const tilt = mix(5, 34, down);
  const hasBoats = /\blifeboats?|\bboats?\b|\browing|\brow\b/.test(told);
  // Despite its name this is 1 while the lights are on and falls to 0 between 0.62 and 0.68.
  // Windows keep 0.15 of their opacity afterwards, the glows vanish, and the final darkening grows
  // as this shrinks.
  const out = 1 - done(time, 0.62, 0.68);
  const liner =
    fill('M-760 -90L-700 90H660L760 -110Z', '#1E1A22') +
    fill('M-706 66L-700 90H660L670 66Z', '#A83A34') +
    rect(-640, -160, 1240, 70, '#F4F0E4') +
    rect(-520, -216, 980, 60, '#F4F0E4') +
    times(34, i => disc(-650 + i * 38, -30, 8, '#FFD98A', 8, { opacity: 0.15 + 0.85 * out })) +
    times(28, i => rect(-600 + i * 42, -140, 22, 26, '#FFD98A', 4, { opacity: 0.15 + 0.85 * out })) +
    times(21, i => rect(-490 + i * 44, -200, 22, 24, '#FFD98A', 4, { opacity: 0.15 + 0.85 * out })) +
    [-360, -130, 100, 330]
      .map(x =>
        place(rect(-40, -190, 80, 190, '#E8A04A', 6) + rect(-40, -190, 80, 44, '#1E1A22', 6), { x, y: -212, turn: 4 }),
      )
      .join('') +
    line('M-660 -160V-480M600 -160V-460M-660 -470L600 -450', '#3A3238', 7) +
    shine(0, -120, 620, '#FFD080', 0.35 * out);
  // The word "titanic" alone is enough to bring the iceberg, and further down it brings the
  // lifeboats as well.
  const berg =
    /\biceberg|\bice\b/.test(told) || /\btitanic/.test(told)
      ? place(
          fill('M-230 60L-170 -130L-90 -110L-20 -250L80 -150L130 -180L230 60Z', '#DCEAF6') +
            fill('M-20 -250L80 -150L130 -180L230 60H60Z', '#A8C0DA'),
          { x: -620, y: 170 },
        )
      : '';
  // The sinking is a plain move downward from 130 to 330 behind water painted later, with its
  // surface near 190. Painting the water earlier would leave the whole hull in view. The boats
  // come last and float in front.
  const scene =
    sky(['#060A1C', '#101A3A', '#22305A'], -450, 200) +
    starlight(110, 160, { time }) +
    berg +
    place(liner, { x: mix(40, 130, down), y: mix(130, 330, down), turn: -tilt, scale: 0.84 }) +
    fill(`M-1300 1300V${190 + 5 * sway(time, 3)}${times(13, () => 'q50 -10 100 0t100 0')}V1300Z`, '#0E1E40') +
    times(12, i => line(`M${-1200 + ((i * 391) % 2400)} ${220 + i * 17}h130`, '#2E4680', 5)) +
    shine(120, 240, 620, '#FFD080', 0.3 * out) +
    many(50, 6, ({ between }) => {
      const own = (time * 3 + between(0, 1)) % 1;
      return disc(between(-330, 200), 210 - 130 * own * (1 - own) * 4, between(8, 26), '#DCE8F4', undefined, {
        opacity: 0.8 * (1 - own),
      });
    }) +
    (hasBoats || /\btitanic/.test(told)
      ? times(3, i =>
          place(
            times(
              5,
              j =>
                disc(-70 + j * 34, -46, 14, ['#E8BC94', '#C88E64'][j % 2]!) +
                fill(
                  `M${-88 + j * 34} 0q0 -34 18 -34q18 0 18 34Z`,
                  ['#4A3A3A', '#2E4A6A', '#6A5A3A', '#7A2E34'][(i + j) % 4]!,
                ),
            ) +
              fill('M-130 -20Q-110 40 -60 44H70Q120 40 140 -24Q60 0 0 0T-130 -20Z', '#F0ECE0') +
              line(
                `M-20 0L${-90 - 40 * sway(time, 4, i / 3)} 70M50 0L${-10 - 40 * sway(time, 4, i / 3)} 74`,
                '#B8946A',
                9,
              ),
            {
              x: -300 + i * 330 - 170 * time,
              y: 340 + (i % 2) * 50 + 6 * sway(time, 3, i / 3),
              scale: 0.86 + (i % 2) * 0.3,
            },
          ),
        )
      : '');
  // The view closes in slowly from 1.02 to 1.1, while the darkening and the edges lie outside that
  // zoom.
  return seen(scene, mix(1.02, 1.1, time), 0, 10) + dark(0.2 * (1 - out)) + edges(0.6);
}

/**
 * Words shared by the `shows` of all four entries, separated by spaces like the words added after
 * them.
 */
const TOWN =
  'city town harbor harbour port street building skyscraper house village night rain neon sea water sky storm cloud field farm road people person everyone';

/**
 * `satisfies` checks each entry against `Tableau` but keeps the exact keys in the type of `havoc`.
 */
export const havoc = {
  kaiju: {
    tells: [
      /\b(?:robots?|mechs?|mecha)\b/,
      /\b(?:kaiju|monsters?|godzilla|beast|lizard|dinosaur)\b/,
      /\b(?:vs\.?|versus|fight\w*|battl\w*|punch\w*|against|hits?|attack\w*|smash\w*|throws?)\b/,
    ],
    unless: /\b(?:sword|ring|desert|space|moon|snow|chess|inside|small|little|tiny|kid|boy|girl)\b/,
    shows: `${TOWN} robot mech mecha kaiju monster godzilla beast lizard dinosaur versus vs fight battle punch hit attack smash throw ship face fist old rusty steel wave destroy roar`,
    draw: kaiju,
  },
  tornado: {
    tells: [
      /\b(?:tornado|twister|hurricane|cyclone)\b/,
      /\b(?:picks?|lifts?|takes?|hits?|com\w*|destroy\w*|mov\w*|carr\w+|sucks?|through|over|towards?|fly|flies|flying)\b/,
    ],
    unless: /\b(?:man|woman|girl|boy|chas\w*|drives?|driving|ship|dog|cat|shark\w*|he|she|dorothy|road)\b/,
    shows: `${TOWN} tornado twister hurricane cyclone pick lift take hit come destroy move carry suck fly cow truck pickup car house barn pig tractor tree air wind away throw whirl spin huge`,
    // Runs the same test over the same list as the drawing does, so every id the drawing asks for
    // has been declared, with the one look, `a`, that it requests. If no word matches, the result
    // is an empty object.
    players: (told): Record<string, Player> =>
      Object.fromEntries(
        FLOTSAM.flatMap(([word, one], i) =>
          word.test(told) ? [[`thing${i}`, { told: one, size: 0.4, looks: { a: {} } }]] : [],
        ),
      ),
    draw: tornado,
  },
  quake: {
    tells: [
      /\bearthquake\b|\bground (?:opens|splits|cracks)|\b(?:street|road) (?:splits|cracks|opens|breaks)/,
      /\b(?:street|road|city|town|buildings?|bus|cars?)\b/,
    ],
    unless: /\b(?:monster|climbs?|hero|superhero|knight|robot|jumps?|hand|lava|dog|cat|bridge|train|dragon)\b/,
    shows: `${TOWN} earthquake ground open split crack break shake fall bus car truck taxi hole run flee collapse tremble hit half deep middle panic swallow`,
    // These two are declared whatever the text says, since the drawing always asks for both. The
    // ids and the look name `runs` must match those used there.
    players: (): Record<string, Player> =>
      Object.fromEntries(
        ['a man in a white shirt', 'a woman in a yellow dress'].map((told, i) => [
          `one${i}`,
          { told, size: 0.4, looks: { runs: { pose: 'run', feel: 'fear', count: 6 } } },
        ]),
      ),
    draw: quake,
  },
  sinking: {
    tells: [
      /\btitanic\b|\b(?:ocean|cruise|passenger|steam|huge|big) ?(?:liner|ships?)\b/,
      /\b(?:sinks?|sinking|goes down|going under|iceberg)\b/,
    ],
    unless: /\b(?:jack|rose|kiss\w*|arms|bow|violin\w*|inside|captain|robot|submarine|diver)\b/,
    shows: `${TOWN} titanic ocean cruise passenger steam ship steamship liner sink go iceberg ice lifeboat boat row away light star slowly break cold front`,
    draw: sinking,
  },
} satisfies Record<string, Tableau>;
