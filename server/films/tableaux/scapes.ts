/*
 * Draws landscapes in which only light, weather and drifting things move. `scape` reads the told
 * words for land, hour, season and weather, paints the sky with its sun or moon and clouds, lets
 * the painter for that land in `landOf` put the ground over it, and lays fog, snow, rain, leaves
 * or fireflies on top. The movements written out here make whole rounds while time goes from 0 to
 * 1, so that a loop can close without a jump. Positions that should look random but stay put come
 * from multiplying an index and taking a remainder.
 */
import { beam, place } from '../../../assets/src/lib/svg';
import {
  disc,
  edges,
  fill,
  line,
  many,
  mix,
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
import { grass, HOURS, type Hour, hills, hourOf } from './lands';
import { falling } from './rain';

/** Land and weather, in which nothing happens, again and again. */

type Land = 'sea' | 'mountains' | 'city' | 'forest' | 'park' | 'street' | 'desert' | 'meadow';
/**
 * The first match wins, so the order is a ranking: "a lake in the forest" becomes mountains, and a
 * bench by the sea a park. The last pattern takes whatever text is left, and the `!` in `scape`
 * relies on that. The patterns have no i flag and match lower case only.
 */
const LANDS: readonly (readonly [RegExp, Land])[] = [
  [/\b(?:bench|park|cherry tree|maple)\b/, 'park'],
  [/\b(?:skyline|city|skyscrapers?|downtown|towers)\b/, 'city'],
  [/\b(?:sea|ocean|waves|coast|beach)\b/, 'sea'],
  [/\b(?:street|lane|alley|village|town)\b/, 'street'],
  [/\b(?:mountains?|peaks?|alps|lake)\b/, 'mountains'],
  [/\b(?:forest|woods?|trees|jungle)\b/, 'forest'],
  [/\b(?:desert|dunes?|canyon)\b/, 'desert'],
  [/./, 'meadow'],
];

/** Whatever drifts, and is where it was when a film begins anew. */
const drifting = (time: number, count: number, draw: (i: number) => string, { slow = 1, wind = 160, low = 460 } = {}) =>
  many(count, 8, ({ between, next }, i) => {
    // A random start plus a whole number of falls: one for even pieces, two for odd ones. A piece
    // that starts at 0.3 is at 0.3 again at time 1. A fractional `slow` would break this for a
    // loop; a larger one means faster falling.
    const own = (next() + time * slow * (1 + (i % 2))) % 1;
    // The wind carries a piece from half its distance on one side to half on the other, 80 each
    // way by default. One full turn per fall brings it back to the same angle at the top.
    return place(draw(i), {
      x: between(-900, 900) + wind * (own - 0.5) + 30 * Math.sin(own * 12 + i),
      y: mix(-480, low, own),
      turn: 360 * own + i * 50,
      scale: between(0.7, 1.4),
    });
  });
const leaf = (tone: string) => fill('M0 -17Q17 -9 11 8L0 19L-11 8Q-17 -9 0 -17Z', tone);
/**
 * Three tones, because trees and falling leaves pick theirs by `i % 3`. The same holds for the
 * pinks.
 */
const AUTUMN = ['#E8842E', '#D8502E', '#F0B03A'];
const PINK = ['#F8B8CC', '#F490B0', '#FFD8E4'];

const peaks = (y: number, colour: string, snow: string, seed: number) =>
  times(7, i => {
    // Peaks stand 350 apart but are 580 wide at the foot, so they overlap into a ridge. The seed
    // shifts the whole row by 60 a step, which keeps two rows from lining up.
    const x = -1050 + i * 350 + seed * 60;
    // Between 260 and 389, from index and seed alone, so a mountain has the same height in each
    // frame. Index 0 with seed 1 gives 260 + 47 = 307.
    const high = 260 + ((i * 83 + seed * 47) % 130);
    // The snow has to stay on the rock. At 0.66 of the height the slope is 290 × 0.34, about 99,
    // from the middle, and the outer corners of the cap are at 96 and 92.
    return (
      fill(`M${x - 290} ${y}L${x} ${y - high}L${x + 290} ${y}Z`, colour) +
      fill(
        `M${x} ${y - high}L${x + 96} ${y - high * 0.66}L${x + 40} ${y - high * 0.7}L${x} ${y - high * 0.58}L${x - 44} ${y - high * 0.7}L${x - 92} ${y - high * 0.66}Z`,
        snow,
        { opacity: 0.85 },
      )
    );
  });

/**
 * A painter for each land, which the `Record` type enforces: a new name in `Land` won't compile
 * without one. They share one signature, and those that don't need an argument leave it out or
 * mark it with an underscore.
 */
const landOf: Readonly<
  Record<Land, (time: number, hour: Hour, told: string, tones: readonly string[], isSnow: boolean) => string>
> = {
  // The sun's path on the water widens and fades towards the viewer: 60 wide at y 102, 684 wide at
  // y 440. Its left ends sway once and its right ends twice, so the width shimmers too. It is
  // centred on x 0, where `scape` puts the sun or moon. The lighthouse comes after the headland it
  // stands on.
  sea: (time, hour) =>
    rect(
      -1300,
      90,
      2600,
      1300,
      beam([hour.haze, hour.far, hour === HOURS.night ? '#0C1630' : '#2A5A7E'], 0, 90, 0, 440),
    ) +
    times(27, i =>
      line(
        `M${-30 - i * 12 + 14 * sway(time, 1, i / 5)} ${102 + i * 13}H${30 + i * 12 + 14 * sway(time, 2, i / 7)}`,
        hour.sun,
        5 + i * 0.2,
        { opacity: 0.85 - i * 0.028 },
      ),
    ) +
    times(30, i =>
      line(
        `M${-950 + ((i * 271) % 1900) + 20 * sway(time, 1, i / 7)} ${120 + ((i * 47) % 320)}h${50 + ((i * 17) % 90)}`,
        hour.haze,
        5,
        { opacity: 0.4 },
      ),
    ) +
    fill('M-1300 470Q-900 300 -620 380Q-520 350 -440 470Z', hour === HOURS.night ? '#060A18' : '#3A3448') +
    place(
      rect(-20, -190, 40, 190, '#F0ECE4') +
        rect(-20, -130, 40, 40, '#C8443E') +
        rect(-26, -224, 52, 40, '#3A3A4A') +
        shine(0, -204, 170, '#FFE8A0', 0.6 + 0.3 * sway(time, 1)),
      { x: -700, y: 356 },
    ),
  // The reflection is the nearer ridge drawn again upside down. The transform turns y into 500 -
  // y, so the foot at 250 stays at 250 and the peaks hang from the shore. Change the ridge's
  // height or seed 3 and the mirrored call must change with it, as must the 500.
  mountains: (time, hour, _told, _tones, isSnow) =>
    peaks(190, hour.far, '#FFFFFF', 1) +
    peaks(250, hour === HOURS.night ? '#182444' : hour.land, isSnow ? '#FFFFFF' : hour.haze, 3) +
    rect(-1300, 250, 2600, 400, beam([hour.haze, hour.far], 0, 250, 0, 430)) +
    `<g opacity="0.25" transform="translate(0 500) scale(1 -1)">${peaks(250, hour.near, '#FFFFFF', 3)}</g>` +
    times(18, i =>
      line(
        `M${-900 + ((i * 271) % 1800) + 20 * sway(time, 1, i / 7)} ${270 + ((i * 37) % 130)}h${60 + ((i * 17) % 90)}`,
        '#FFFFFF',
        4,
        { opacity: 0.3 },
      ),
    ) +
    times(21, i => {
      const x = -950 + i * 95;
      const s = 0.8 + ((i * 37) % 50) / 100;
      // No firs within 260 of the middle, which keeps the view of the lake open. The indexes 8 to
      // 12, at x -190 to 190, fall away. Each fir is three triangles, the upper ones narrower.
      return Math.abs(x) < 260
        ? ''
        : times(3, j =>
            fill(
              `M${x - (64 - j * 16) * s} ${460 - j * 52 * s}H${x + (64 - j * 16) * s}L${x} ${370 - j * 52 * s}Z`,
              hour.blade,
            ),
          );
    }),
  // Three rows of towers from far to near, each covering the one behind. Every sway has a whole
  // number of rounds, so lamps and flickering windows also fit a loop.
  city: (time, hour) =>
    [0, 1, 2]
      .map(row =>
        times(17, i => {
          const w = 96 + ((i * 31 + row * 17) % 50);
          // From 180 to 429, less 50 for each nearer row. As the rows also start 60 lower, the
          // roofs step down by 110 on the whole and leave the farther ones in sight.
          const high = 180 + ((i * 71 + row * 53) % 250) - row * 50;
          const x = -1000 + i * 122 + row * 40;
          const tone = [hour.far, hour.land, hour.near][row]!;
          // A mast stands where `i % 4` equals the row, its lamp just above the tip. Windows fit
          // one floor per 34 of height, so a tower of 180 has five. By day none is lit; otherwise
          // the remainder lights a fixed scatter of them, and a few flicker.
          return (
            rect(x, 330 - high + row * 60, w, 900, tone) +
            (i % 4 === row
              ? line(`M${x + w / 2} ${330 - high + row * 60}v-70`, tone, 7) +
                disc(x + w / 2, 258 - high + row * 60, 5, '#FF5A4A', undefined, {
                  opacity: 0.5 + 0.5 * sway(time, 3, i / 7),
                })
              : '') +
            times(Math.floor(high / 34), j =>
              times(3, k =>
                (i * 7 + j * 5 + k * 3 + row) % 4 < 2 && hour !== HOURS.day
                  ? rect(x + 13 + k * (w / 3.3), 350 - high + row * 60 + j * 34, 15, 17, '#FFD680', 2, {
                      opacity: (i + j + k) % 9 === 0 ? 0.5 + 0.5 * sway(time, 2, i / 5) : 0.85,
                    })
                  : '',
              ),
            )
          );
        }),
      )
      .join('') +
    times(14, i => {
      const own = (time + i / 14) % 1;
      // Traffic spaced evenly along the road. Odd cars go right with pale lights, even ones left
      // with red lights and 10 higher. Each crosses exactly once and re-enters at the other end.
      return disc(
        i % 2 ? mix(-950, 950, own) : mix(950, -950, own),
        440 + (i % 2) * 10,
        6,
        i % 2 ? '#FFF4C0' : '#FF5A4A',
      );
    }),
  // Each row of trunks is followed by haze, which lies on that row and those behind it, so the
  // farthest get the most. The shafts of light come after the trunks, 90 wide at the top and 220
  // at the bottom.
  forest: (time, hour) =>
    times(
      3,
      row =>
        times(15, i => {
          const x = -1000 + i * 140 + row * 50 + ((i * 37) % 40);
          const w = 17 + row * 16;
          // Only the nearest row has branches, to the right on odd trunks and to the left on even
          // ones.
          return (
            rect(x, -500, w, 900 + row * 40, [hour.far, hour.land, hour.near][row]!) +
            (row < 2 ? '' : line(`M${x + w / 2} ${-200 + ((i * 61) % 160)}l${i % 2 ? 90 : -90} -70`, hour.near, 11))
          );
        }) + shine(-300 + row * 300, 200, 700, hour.haze, 0.28),
    ) +
    times(5, i =>
      fill(`M${-420 + i * 170} -500H${-330 + i * 170}L${-760 + i * 250} 480H${-980 + i * 250}Z`, hour.sun, {
        opacity: 0.14 + 0.05 * sway(time, 1, i / 5),
      }),
    ) +
    hills(370, hour.near, 1) +
    times(17, i =>
      place(
        times(5, j =>
          fill('M0 0Q-17 -50 -10 -96Q10 -50 6 0Z', hour.blade, {
            transform: `rotate(${-50 + j * 25 + 3 * sway(time, 1, i / 7)})`,
          }),
        ),
        { x: -900 + i * 115, y: 440 + (i % 3) * 12 },
      ),
    ),
  park: (time, hour, told, tones) => {
    // The axis of the big tree: trunk and crown are measured from it and move together, while
    // bench and lamp have places of their own.
    const x = -330;
    // The crown comes after the trunk and hides its forks. The leaves on the ground come last, in
    // the same tones as the crown.
    return (
      hills(180, hour.far, 2) +
      times(9, i => disc(-900 + i * 220, 150, 130, tones[i % 3]!, 100, { opacity: 0.45 })) +
      hills(250, hour.land, 1) +
      fill('M-1300 350Q0 300 1300 380V1300H-1300Z', /\bsnow/.test(told) ? '#E8F0F8' : hour.near) +
      fill(
        `M${x - 40} 380Q${x - 10} 100 ${x - 50} -60Q${x - 130} -150 ${x - 210} -190L${x - 190} -206Q${x - 70} -160 ${x - 6} -70Q${x + 50} -190 ${x + 170} -230L${x + 180} -212Q${x + 60} -120 ${x + 44} 40Q${x + 40} 250 ${x + 70} 380Z`,
        '#5A3E38',
      ) +
      times(36, i =>
        disc(
          x - 330 + ((i * 97) % 680) + 5 * sway(time, 1, i / 9),
          -400 + ((i * 61) % 260),
          64 + ((i * 31) % 40),
          tones[i % 3]!,
          56,
        ),
      ) +
      disc(250, 412, 260, '#000000', 17, { opacity: 0.25 }) +
      rect(40, 250, 420, 24, '#9A6242', 5) +
      rect(40, 214, 420, 24, '#9A6242', 5) +
      rect(30, 316, 440, 26, '#B0744E', 5) +
      line('M70 214V410M430 214V410', '#3A3238', 15) +
      place(
        line('M0 0V-470', '#3A3440', 17) +
          fill('M-36 -470H36L24 -540H-24Z', '#FFF0B8') +
          fill('M-46 -540L0 -576L46 -540Z', '#3A3440') +
          shine(0, -500, 300, '#FFD890', hour === HOURS.day ? 0.15 : 0.75),
        { x: 590, y: 410 },
      ) +
      many(60, 4, ({ between }, i) =>
        place(leaf(tones[i % 3]!), { x: between(-850, 850), y: between(390, 450), turn: i * 47, scale: 0.9 }),
      )
    );
  },
  street: (_time, hour, _told, _tones, isSnow) =>
    times(9, i => {
      const x = -1010 + i * 232;
      const high = 300 + ((i * 71) % 130);
      const tone =
        hour === HOURS.day
          ? ['#E0A88A', '#E8CC9A', '#A8B8B0', '#D0A0A0'][i % 4]!
          : ['#4A3A56', '#3E4464', '#54404E', '#3A4A5A'][i % 4]!;
      // Roofs stick out 14 on both sides, and the houses stand only 10 apart, so neighbouring
      // roofs overlap. The four windows are two by two: the remainder of `j` picks the column, its
      // half the floor. The snow on the lamps is not placed with them, so its -734 and 106 must
      // follow if the lamps move from -760 and 400.
      return (
        rect(x, 290 - high, 222, high, tone) +
        fill(
          `M${x - 14} ${292 - high}L${x + 111} ${190 - high}L${x + 236} ${292 - high}Z`,
          isSnow ? '#F0F4FA' : '#6A3E44',
        ) +
        times(
          4,
          j =>
            rect(
              x + 34 + (j % 2) * 96,
              330 - high + Math.floor(j / 2) * 120,
              58,
              76,
              hour !== HOURS.day && (i + j) % 3 ? '#FFCE7A' : '#3E4A66',
              4,
            ) + line(`M${x + 63 + (j % 2) * 96} ${330 - high + Math.floor(j / 2) * 120}v76`, tone, 5),
        ) +
        rect(x + 86, 210, 54, 80, '#4A2E34', 4)
      );
    }) +
    rect(-1300, 288, 2600, 900, isSnow ? '#DCE6F4' : hour === HOURS.day ? '#B8A898' : '#3A3850') +
    times(5, i =>
      place(
        line('M0 0V-300M0 -290H54', '#2A2434', 12) +
          rect(34, -290, 40, 56, '#FFE4A0', 6) +
          shine(54, -262, 260, '#FFC870', hour === HOURS.day ? 0.2 : 0.75) +
          disc(40, 6, 150, '#FFD890', 20, { opacity: hour === HOURS.day ? 0 : 0.3 }),
        { x: -760 + i * 370, y: 400 },
      ),
    ) +
    (isSnow ? times(5, i => fill(`M${-734 + i * 370} 106q28 -24 60 0Z`, '#FFFFFF')) : ''),
  desert: (time, hour) =>
    fill('M-1300 170L-800 60H-520L-420 170L-100 110H60L140 180L600 90H760L1300 190V500H-1300Z', hour.far) +
    hills(230, '#D89A5A', 2) +
    hills(310, '#C88248', 1) +
    fill('M-26 232H26L420 900H-420Z', '#4A4450') +
    times(8, i => {
      // Eight dashes on the road. In one unit of time they advance two places out of eight, so
      // each lands where another began and the picture is the same.
      const own = ((i + time * 2) / 8) % 1;
      // The square makes a dash creep near the horizon and rush near the viewer: halfway through
      // its round it is at 318.5, although the whole way goes from 236 to 566.
      const y = 236 + 330 * own ** 2;
      return fill(
        `M${-4 * (1 + own * 5)} ${y}h${8 * (1 + own * 5)}l${6 * own} ${50 * own}h${-20 * (0.4 + own * 2.4)}Z`,
        '#F4E4B0',
      );
    }) +
    [
      [-620, 330, 1.3],
      [520, 300, 1],
      [760, 400, 1.7],
    ]
      .map(([x, y, s]) =>
        place(line('M0 0V-150M0 -60H-44V-110M0 -80H44V-130', '#4E7A4A', 26), { x: x!, y: y!, scale: s! }),
      )
      .join(''),
  meadow: (time, hour) =>
    hills(170, hour.far, 2) +
    hills(240, hour.land, 1) +
    place(
      rect(-17, -190, 34, 200, hour.blade) +
        times(9, i => disc(-90 + ((i * 53) % 180), -240 - ((i * 41) % 100), 76, hour.near, 66)),
      { x: -430, y: 260 },
    ) +
    hills(340, hour.near, 3) +
    grass(360, 120, 70, hour.blade, time) +
    grass(450, 100, 120, hour.blade, time, 8),
};

function scape(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // Tells without a land word of their own, such as "a field at dawn", end up as a meadow.
  const land = LANDS.find(([word]) => word.test(told))![1];
  const isSnow = /\bsnow\w*|\bwinter/.test(told);
  const isRain = /\brain\w*|\bstorm/.test(told);
  const hasMoon = /\bmoon\w*/.test(told);
  const flies = /\bfirefl\w+/.test(told);
  // Sun in a forest means dawn without asking further. Moon, fireflies and lanterns need the dark,
  // so the word "night" is added to the text before `hourOf` reads it.
  const hour =
    land === 'forest' && /\bsun\w*/.test(told)
      ? HOURS.dawn
      : hourOf(
          flies || hasMoon || /\blanterns?\b/.test(told) ? `${told} night` : told,
          land === 'forest' ? 'dawn' : land === 'park' ? 'day' : 'sunset',
        );
  // "fall" counts only before " leaves", so that a text in which snow or night falls doesn't turn
  // into autumn.
  const isAutumn = /\b(?:autumn|fall(?= leaves)|october|november|maple|leaves)\b/.test(told);
  const isCherry = /\b(?:cherry|blossoms?|petals?|sakura|spring)\b/.test(told);
  // Snow goes before blossom and blossom before autumn, so a maple in winter is white. The
  // drifting leaves below keep to the same ranking.
  const tones = isSnow
    ? ['#F4F8FC', '#DCE6F2', '#FFFFFF']
    : isCherry
      ? PINK
      : isAutumn
        ? AUTUMN
        : ['#5A9A4E', '#6EB05E', '#4A8A48'];
  // Compared by identity, here and in the painters, so the hour has to be the object from `HOURS`
  // itself and not a copy.
  const isNight = hour === HOURS.night;
  const passing = /\bclouds?\b/.test(told);
  // The land is drawn after the sun and hides its lower part: at sea the sun reaches down to 144
  // and the water begins at 90. Clouds that pass are seven, 330 apart, on a round of 2310, so one
  // unit of time brings each back to its place. Without the word "cloud" there are three that only
  // rock, and in the forest none.
  const scene =
    sky(isRain ? ['#4A5668', '#7A8A98', '#A8B0B4'] : hour.sky, -450, 200) +
    (isNight ? starlight(/\bstars?\b/.test(told) ? 220 : 110, 130, { time, seed: 5 }) : '') +
    (isNight && /\bstars?|\bmilky/.test(told)
      ? times(5, i =>
          place(disc(0, 0, 520, ['#8A7AE0', '#5A8AD8', '#C88AD0'][i % 3]!, 40, { opacity: 0.09 }), {
            x: -400 + i * 200,
            y: -200 + i * 40,
            turn: -24,
          }),
        )
      : '') +
    (isRain
      ? ''
      : shine(0, isNight ? -230 : 40, isNight ? 380 : 620, hour.sun, isNight ? 0.4 : 0.9) +
        disc(0, isNight ? -230 : land === 'sea' ? 60 : 20, isNight ? 74 : 84, hour.sun) +
        (isNight ? disc(-22, -246, 13, '#B8C4DC') + disc(20, -210, 17, '#B8C4DC') : '')) +
    `<g opacity="${isNight ? 0.16 : 0.55}">${times(land === 'forest' ? 0 : passing ? 7 : 3, i => {
      const x = passing
        ? ((((i * 330 + time * 2310) % 2310) + 2310) % 2310) - 1155
        : -700 + i * 620 + 30 * sway(time, 1, i / 5);
      return place(
        disc(0, 0, 150, '#FFFFFF', 34) + disc(80, -26, 90, '#FFFFFF', 40) + disc(-70, -14, 80, '#FFFFFF', 30),
        {
          x,
          y: -330 + (i % 3) * 80,
          scale: 0.9,
        },
      );
    })}</g>` +
    landOf[land](time, hour, told, tones, isSnow) +
    (/\bfog|\bmist/.test(told)
      ? times(6, i => shine(-800 + i * 330 + 70 * sway(time, 1, i / 6), 280, 420, '#F0F4F4', 0.55))
      : '') +
    (isSnow ? drifting(time, 130, () => disc(0, 0, 6, '#FFFFFF'), { wind: 80 }) : '') +
    (isRain ? falling(150, 4, time) : '') +
    (!isSnow && (isAutumn || isCherry)
      ? drifting(time, 46, i =>
          isCherry
            ? fill('M0 -15Q16 -10 10 6Q4 15 0 11Q-4 15 -10 6Q-16 -10 0 -15Z', PINK[i % 3]!)
            : leaf(AUTUMN[i % 3]!),
        )
      : '') +
    (flies
      ? many(44, 6, ({ between }, i) => {
          const [x, y] = [
            between(-850, 850) + 50 * sway(time, 1, i / 9),
            between(-60, 440) + 30 * sway(time, 2, i / 7),
          ];
          // Two, three or four blinks by index, so the fireflies don't pulse together.
          const lit = 0.5 + 0.5 * sway(time, 2 + (i % 3), i / 5);
          return shine(x, y, 46, '#D8FF7A', lit) + disc(x, y, 5, '#F4FFC8', undefined, { opacity: lit });
        })
      : '');
  return seen(scene, isLoop ? 1.03 : mix(1, 1.12, time), 0, 0) + edges(0.45);
}

/**
 * Words for someone or something that a bare landscape would leave out. It serves as `unless`
 * below: "a mountain at sunset" has none of them, "a girl on a mountain at sunset" has one.
 */
const SOMEBODY =
  /\b(?:he|she|him|her|i|me|my (?:cat|dog|oc)|girl|boy|couple|two|child|children|kids?|woman|m[ae]n|people|robots?|dogs?|cats?|wol(?:f|ves)|kiss\w*|fight\w*|chas\w*|runs?|running|dragon|detective|monster|horses?|ninja|samurai|ships?|boats?|sail\w*|cars?|trains?|bus|planes?|ufo|spaceship|knight|king|queen|witch|ghosts?|zombies?|explo\w*|burn\w*|fire|castle|house|cabin|window|door|bridge|tower clock|lighthouse|whale|deer|bear|bird|birds|eyes|creepy|scary|hand|book|bottle|sword|stone|tent|giant|army|war|flood|meteor|volcano|neon|market|aurora|northern|camels?|mars|bicycle|swing|shop|caf[eé]|temple|palace|graves?|graveyard)\b/;

/**
 * The first pattern asks for a place, the second for an hour, weather or mood. A new place word
 * needs an entry in `LANDS` as well, or it is painted as a meadow.
 */
export const scapes = {
  scape: {
    tells: [
      /\b(?:skyline|city|skyscrapers|sea|ocean|street|mountains?|lake|forest|woods|trees?|desert|dunes|meadow|field|park|bench|hills?|village|town|road|sky|countryside)\b/,
      /\b(?:loop|sunset|sunrise|dawn|moon\w*|stars?|clouds?|time-?lapse|fog\w*|mist\w*|fireflies|leaves|autumn|petals|snow\w*|rain\w*|sunlight|quiet|calm|peaceful|night|evening|morning|lanterns?|wind)\b/,
    ],
    unless: SOMEBODY,
    shows:
      'skyline city skyscraper downtown tower sea ocean wave coast beach street lane mountain peak alp lake forest wood tree jungle desert dune canyon meadow field park bench hill village town road highway countryside loop sunset sunrise dawn dusk moon moonlight star milky way cloud time-lapse timelapse fog mist firefly leaf leaves autumn fall petal cherry blossom sakura snow snowflake rain storm sunlight sun ray light quiet calm peaceful lantern lamp wind drift pass move reflect reflection water grass lose between over cover cosy relax relaxing lofi spring winter summer lone empty old little cactus beam shine flicker',
    draw: scape,
  },
} satisfies Record<string, Tableau>;
