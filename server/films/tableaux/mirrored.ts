/*
 * Draws two close views, an ink blot that grows on folded paper and a violin being played, each as
 * one string of SVG for a given time. Parts that come in pairs are drawn once for the right side
 * and repeated with a horizontal scale of -1, so the fold or the middle of the violin must lie at
 * x 0. Both views move in slowly during a shot and hold their size in a loop.
 */
import { place } from '../../../assets/src/lib/svg';
import {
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

/** What has two halves: a blot that was folded, and the belly of a violin. */

const INK = '#1A1830';

/** A drop falls on the fold, and becomes two who look at each other. */
function blot(time: number, stage: Stage) {
  const t = turned(time, stage);
  // The ink begins to spread at 0.13, before the drop is gone at 0.16, so the paper isn't bare in
  // between. The eyes wait until the growth has ended at 0.62.
  const [grown, eyes] = [done(t, 0.13, 0.62), done(t, 0.66, 0.8)];
  // The outline keeps to the right of 0 and touches the fold between 250 and 330, where the two
  // halves join. The spots are scaled twice, by their own place and with the whole: at half growth
  // one meant for 480 is at about 120, so they fly out later than the body. Math.max keeps the
  // scale just above 0 before the growth starts.
  const half = (side: number) =>
    `<g transform="scale(${side} 1)">${place(
      fill(
        'M96 -330Q60 -280 92 -236Q70 -190 84 -160Q60 -120 34 -74Q30 -52 72 -46Q50 -24 62 -8Q54 6 76 22Q70 70 110 84Q150 96 150 150Q60 200 0 250V330Q70 300 130 330Q190 380 250 320Q350 330 340 250Q420 210 366 140Q440 60 380 -20Q430 -110 356 -170Q390 -270 300 -286Q270 -370 196 -336Q150 -380 96 -330Z',
        INK,
      ) +
        fill('M240 -210Q330 -150 300 -40Q350 60 270 170Q330 40 240 -40Q290 -130 240 -210Z', '#3E3C64', {
          opacity: 0.7,
        }) +
        many(24, 5, ({ between }) =>
          disc(between(150, 480) * grown, between(-370, 380) * grown, between(4, 19), INK, between(4, 16)),
        ) +
        fill('M108 -140Q140 -168 176 -136Q142 -118 108 -140Z', '#F8F4EA', { opacity: eyes }) +
        disc(134, -140, 10, '#C8303A', undefined, { opacity: eyes }),
      { scale: Math.max(0.001, grown * (1 + 0.012 * sway(time, 2))) },
    )}</g>`;
  // Paper, a faint shade on its right half and the crease come first, so that the ink lies over
  // them. The drop falls from -330 to the middle while t runs to 0.16, and is then left out.
  return (
    seen(
      rect(-1300, -1300, 2600, 2600, '#C8C0B4') +
        rect(-640, -430, 1280, 860, '#F8F4EA', 8, { stroke: '#A89E90', strokeWidth: 5 }) +
        rect(0, -430, 640, 860, '#000000', 0, { opacity: 0.04 }) +
        line('M0 -430V430', '#CFC6B8', 4) +
        half(1) +
        half(-1) +
        (t < 0.16
          ? fill('M0 -60Q30 0 0 22Q-30 0 0 -60Z', INK, { transform: `translate(0 ${mix(-330, 0, t / 0.16)})` })
          : ''),
      stage.isLoop ? 1 : mix(0.98, 1.1, time),
    ) + edges(0.4)
  );
}

/** So near that the strings can be seen to tremble. */
function strings(time: number, stage: Stage) {
  const bow = 250 * sway(time, 2);
  // The curve and its two round ends are one group, so a flip moves them together and the two
  // holes match.
  const hole = (side: number) =>
    `<g transform="scale(${side} 1)">${line('M150 -130Q196 -180 206 -120Q204 -60 176 10Q150 90 176 130Q214 150 214 104', '#2A0E0A', 20)}${disc(158, -128, 19, '#2A0E0A')}${disc(210, 100, 22, '#2A0E0A')}</g>`;
  // The strings come after the bridge and the dark neck because they run over both, and the bow
  // comes after the strings it rubs.
  return (
    seen(
      rect(-1300, -1300, 2600, 2600, '#4A1420') +
        shine(-400, -300, 900, '#FF9A5A', 0.5) +
        fill(
          'M0 -520Q260 -540 400 -420Q470 -300 350 -200Q270 -110 300 0Q320 90 430 170Q560 330 420 520Q260 660 0 650Q-260 660 -420 520Q-560 330 -430 170Q-320 90 -300 0Q-270 -110 -350 -200Q-470 -300 -400 -420Q-260 -540 0 -520Z',
          '#C8662A',
          { stroke: '#5A1E10', strokeWidth: 22 },
        ) +
        times(13, i =>
          line(`M${-260 + i * 43} -480Q${-240 + i * 40} 80 ${-290 + i * 48} 600`, '#E8903E', 5, { opacity: 0.4 }),
        ) +
        shine(-150, -250, 420, '#FFD08A', 0.5) +
        hole(1) +
        hole(-1) +
        fill('M-62 -1000H62L74 -150H-74Z', '#241418') +
        fill('M-120 120Q-100 64 -84 60H84Q100 64 120 120H70Q50 92 30 120H-30Q-50 92 -70 120Z', '#E8C088', {
          stroke: '#5A1E10',
          strokeWidth: 5,
        }) +
        fill('M-56 260H56L84 640H-84Z', '#241418') +
        times(4, i => {
          // The strings stand at -45, -15, 15 and 45. The step of 2 in the phase keeps them from
          // swinging as one.
          const [x, shake] = [-45 + i * 30, 9 * Math.sin(time * 190 + i * 2)];
          // The shake moves just the control point of the curve, so the string stays fixed at the
          // neck and at the bridge and bulges between them, by half the shake at its middle.
          // Widths go down from 5 to 3.2.
          return line(
            `M${x * 0.8} -1000L${x} -150Q${x + shake} -40 ${x * 1.2} 62L${x * 0.9} 280`,
            '#F8F0E0',
            5 - i * 0.6,
          );
        }) +
        place(
          rect(-900, -7, 1560, 15, '#FFF8E8') +
            line('M-900 -34Q-100 -16 690 -46', '#7A3018', 19) +
            rect(590, -44, 90, 56, '#241418', 8) +
            disc(634, -16, 12, '#F0E0D0') +
            fill('M600 -86Q640 -120 700 -104L1300 -40V170L740 70Q650 60 620 20Q600 -30 600 -86Z', '#E0A880') +
            line('M622 -50L690 -40M626 -14L690 0M640 24L700 34', '#B87E5A', 7) +
            fill('M860 -100L1700 -60V260L850 110Z', '#1E1A2A') +
            fill('M820 -100L880 -98L870 112L812 96Z', '#F8F4EC'),
          { x: bow, y: -46, turn: -7 },
        ) +
        many(26, 8, ({ between, next }, i) => {
          // Each grain starts at its own point of the rise and goes through it twice in a shot, so
          // at time 1 it is back where it began. A start of 0.3 gives 0.1 at time 0.4. The opacity
          // is 0 at both ends of the rise, which hides the leap from the top back to the bottom.
          const own = (next() + time * 2) % 1;
          return disc(
            between(-320, 320) + 20 * Math.sin(own * 8 + i),
            -40 - 420 * own,
            between(3, 8),
            '#FFF0C8',
            undefined,
            {
              opacity: 0.8 * Math.sin(own * Math.PI),
            },
          );
        }),
      stage.isLoop ? 1 : mix(1, 1.12, time),
    ) + edges(0.5)
  );
}

/**
 * The word boundaries matter for short words such as he, which would otherwise be found inside
 * "the" and rule out nearly any text.
 */
export const mirrored = {
  blot: {
    tells: [/\bink ?blots?\b|\brorschach\b|\bblot of ink\b/],
    unless: /\b(?:man|woman|girl|boy|he|she|doctor|patient|letter|writes?|octopus|monster|cat|butterfly)\b/,
    shows:
      'ink inkblot blot rorschach test paper white black spread grow turn become two face look other drop fall mirror half profile form change eye open red slow image',
    draw: blot,
  },
  strings: {
    tells: [/\bviolin\b/, /\b(?:close|close-up|closeup|strings?|bow|loop|near)\b/],
    unless:
      /\b(?:man|woman|girl|boy|he|she|they|two|orchestra|burn\w*|breaks?|snaps?|street|roof|stage|titanic|ship|cat|old lady)\b/,
    shows:
      'violin string bow play close-up closeup close up near music tremble vibrate move slide hand wood warm light concert slow old dust',
    draw: strings,
  },
} satisfies Record<string, Tableau>;
