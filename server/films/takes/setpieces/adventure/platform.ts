/*
 * Shows a train pulling out to the right while one figure stays behind on the platform. The words
 * of the beat choose the variant: running alongside, laughing, calling, waiting in vain, or a
 * traveller at the window. A few values worked out from time (legs, ran, away and gone) then drive
 * the train, the scenery, the pose and the falling leaves together. Carriage, window, passenger
 * and tail lamp share the local measures of wagon multiplied by size, so a change to the carriage
 * has to be repeated where those numbers recur.
 */
import { mix as blend } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { held } from '../../holding';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { skyFor } from '../sky/heaven';
import { flare, framedAs, frameOf, haze, standing, tallAs } from './frame';

/** A train leaves, and somebody doesn't leave with it. */

const WAGON = 1180;
/** A carriage with its windows; 0, 0 is the platform's edge below its front. */
function wagon(tone: string, lit: string, isLast: boolean) {
  const [dark, pale] = [blend(tone, '#120A20', 0.4), blend(tone, '#FFFFFF', 0.25)];
  return (
    rect(-WAGON + 20, -560, WAGON - 40, 560, tone, 22) +
    rect(-WAGON + 10, -590, WAGON - 20, 46, dark, 20) +
    rect(-WAGON + 20, -236, WAGON - 40, 22, '#F0C86A') +
    rect(-WAGON + 20, -90, WAGON - 40, 90, dark, 12) +
    times(
      4,
      i =>
        rect(-WAGON + 190 + i * 212, -490, 170, 216, dark, 18) + rect(-WAGON + 202 + i * 212, -478, 146, 192, lit, 12),
    ) +
    [-WAGON + 66, -118]
      .map(
        x => rect(x, -500, 84, 480, pale, 10) + rect(x + 14, -470, 56, 150, lit, 10) + disc(x + 68, -230, 8, '#F0C86A'),
      )
      .join('') +
    (isLast ? disc(-WAGON + 40, -130, 19, '#FF4A3A') : rect(-WAGON - 20, -150, 50, 26, '#120A20')) +
    rect(-20, -150, 40, 26, '#120A20')
  );
}

const RUNS = /\b(?:runs?|running|chases?|chasing|races?|after (?:it|the train|him|her))\b/i;
const NOBODY = /\b(?:nobody|no one|never) (?:came|comes|gets off|got off|arrives?|shows? up)\b/i;

/**
 * Needs at least one figure in by, since the first is used without a check. Of those in to, just
 * the first is shown, as the passenger.
 */
export function platform(scene: Scene): Shown {
  const { by, to, what, from, isNight } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const { sky, hour } = skyFor(scene);
  const isDark = isNight || hour === 'night';
  const one = by[0]!;
  const runs = RUNS.test(told);
  const laughs = /\blaugh\w*|relie\w+|smil\w*|grin\w*/i.test(told);
  const calls = /\b(?:shout\w*|scream\w*|call\w*|name)\b/i.test(told);
  const edge = high * (isTall ? 0.46 : 0.44);
  const foot = high * (isTall ? 0.82 : 0.96);
  const tall = high * (isTall ? 1.06 : 1.36);
  // 590 is the height of a carriage up to its roof in wagon's own measures, so on a wide frame the
  // train stands 1.16 times high above the edge.
  const size = (high * (isTall ? 0.88 : 1.16)) / 590;
  // Beside whoever runs it stands nearly still, and then it is faster.
  const stops = runs ? 0.56 : 0;
  // Full running until 0.56, then down to nothing by 0.62; pose, bobbing and camera shake all fade
  // with it.
  const legs = runs ? 1 - from(stops, stops + 0.06) : 0;
  // The runner hardly moves across the picture; this distance shifts the columns and floor lines
  // to the left instead. At time 0.3 it is 0.3 * 3100 = 930, and it stops growing at 0.59, while
  // the legs are slowing down.
  const ran = runs ? Math.min(time, stops + 0.03) * 5 * 620 : 0;
  const start = runs ? 0.42 : 0.14;
  const away = Math.max(0, time - start) / (1 - start);
  // The power of 1.9 makes the train start gently and gather speed. Its rear goes from -1.3 wide,
  // beyond the left side, to 3.9 wide at the end, which takes all three carriages out to the
  // right.
  const tail = -wide * 1.3 + away ** 1.9 * wide * 5.2;
  const head = tail + WAGON * size * 3;
  const lit = isDark ? '#FFE6A0' : '#F4EFDC';
  const tone = /\bred\b/i.test(told) ? '#B03A3E' : '#2E5A6E';
  const travellers = to.slice(0, 1);
  // Their window is beside whoever stays.
  const seatX = head - WAGON * size * 2 + (-WAGON + 202 + 2 * 212 + 73) * size + (runs ? wide * 0.1 : 0);
  const passenger = travellers.map(other => {
    const s = tallAs(other, 460 * size);
    const presses = /\b(?:press\w*|hand|palm|window)\b/i.test(told);
    const waves = !presses;
    // The clip has the size of a lit pane, 146 by 192, so the passenger shows only inside it. Its
    // id is fixed, which works because travellers holds one at most. The pressed palm is added
    // after the clipped group, so it lies on the glass uncut.
    return `<clipPath id="pane"><path d="M${(seatX - 73 * size).toFixed(0)} ${(edge - 478 * size).toFixed(0)}h${(146 * size).toFixed(0)}v${(192 * size).toFixed(0)}h${(-146 * size).toFixed(0)}Z"/></clipPath><g clip-path="url(#pane)">${other.draw(
      {
        x: seatX + 10 * size,
        y: edge - 60 * size,
        scale: s,
        flip: true,
        isAloft: true,
        hands: [[seatX - 46 * size, edge - (370 + (waves ? 16 * Math.sin(now * 9) : 0)) * size], undefined],
        pose: { face: 'sorrow', gaze: 0.7 },
      },
    )}</g>${presses ? place(fill('M-15 26Q-22 4 -15 -8L-17 -34Q-10 -38 -8 -10L-6 -46Q2 -50 3 -12L7 -42Q15 -42 13 -8L20 -26Q28 -22 19 8Q16 26 8 30Z', other.look?.skin ?? '#E8B48A'), { x: seatX - 40 * size, y: edge - 372 * size, scale: size * 1.15 }) : ''}`;
  });
  const gone = runs ? from(0.72, 0.82) : from(0.5, 0.62);
  const x = runs ? mix(-wide * 0.22, -wide * 0.1, from(0, 0.5)) : -wide * (isTall ? 0.16 : 0.2);
  const flowers = what?.thing && !what.isPerson ? what : undefined;
  // The flowers sink once the train has gone, unless the beat has laughter in it; words such as
  // "nobody came" make them sink even then. The bouquet turns from 10 to 132 while the hand drops
  // from 0.52 to 0.36 of the figure's height.
  const droops = NOBODY.test(told) || (flowers && !laughs) ? gone : 0;
  const swing = Math.sin(now * 11);
  const bouquet = flowers
    ? ([{ ...held({ name: 'bouquet' }, { size: 1.3 }), turn: mix(10, 132, droops) }, undefined] as const)
    : undefined;
  // The running and the laughing parts both set arms and lean, and the later spread would win.
  // They don't meet: legs is 0 from 0.62, and for a runner gone starts at 0.72.
  const person = standing(one, tall, {
    x,
    y: foot - Math.abs(swing) * 22 * legs,
    holds: bouquet,
    hands:
      legs > 0.4
        ? [[x + tall * 0.36, foot - tall * (0.66 + 0.02 * swing)], undefined]
        : flowers
          ? [[x + tall * 0.15, foot - tall * mix(0.52, 0.36, droops)], undefined]
          : undefined,
    pose: {
      ...(legs > 0.4 && {
        legs: [
          [50 * swing, 20],
          [-50 * swing, -56],
        ],
        arms: [
          [60, 80],
          [44 * swing, 60],
        ],
        lean: 14,
      }),
      ...(laughs &&
        gone > 0.3 && {
          arms: [
            [40, -88],
            [-30, 70],
          ],
          lean: 6 + 5 * Math.sin(now * 12),
        }),
      face:
        laughs && gone > 0.3
          ? 'laugh'
          : legs > 0.4
            ? calls
              ? 'scream'
              : 'worry'
            : gone > 0.3
              ? /\bcry\w*|tears?|weep\w*/i.test(told)
                ? 'crying'
                : 'sorrow'
              : 'worry',
      gaze: 1,
      nod: laughs ? -8 * gone : 8 * gone,
      wind: 0.5 * (away > 0.1 ? 1 - gone * 0.7 : 0.2) + 0.3 * legs,
      wave: now,
    },
  });
  const columns = times(6, i => {
    const step = wide * (isTall ? 1.1 : 0.72);
    // In JavaScript the remainder of a negative number is negative, so the period is added and the
    // remainder taken again. With step 100, i 0 and ran 250, -250 becomes 350 and the column
    // stands at 110. One that leaves on the left thus returns on the right.
    const px = ((((i * step - ran) % (step * 6)) + step * 6) % (step * 6)) - step * 2.4;
    const base = edge + high * 0.1;
    return (
      rect(px - 15, -high * 1.3, 30, base + high * 1.3, '#3A2E48', 8) +
      rect(px - 30, base - 60, 60, 66, '#3A2E48', 8) +
      line(
        `M${px} ${-high * 0.56}Q${px + 40} ${-high * 0.78} ${px + 170} ${-high * 0.8}M${px} ${-high * 0.56}Q${px - 40} ${-high * 0.78} ${px - 170} ${-high * 0.8}`,
        '#3A2E48',
        15,
      ) +
      (i % 2
        ? disc(px + 96, -high * 0.62, 64, '#3A2E48') +
          disc(px + 96, -high * 0.62, 54, '#FBF4E0') +
          line(`M${px + 96} ${-high * 0.62}v-36M${px + 96} ${-high * 0.62}l24 12`, '#3A2E48', 7) +
          rect(px + 92, -high * 0.8, 8, 60, '#3A2E48')
        : disc(px, -high * 0.5, 24, '#FFEFB8', 30))
    );
  });
  // Painted from back to front: sky, town, train, passenger, and then the platform floor, which
  // covers whatever hangs below the edge. The columns come after the train so that it passes
  // behind them.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, edge)) +
    shine(wide * 0.5, edge - high * 0.34, 560, sky[2], 0.9) +
    disc(wide * 0.5, edge - high * 0.34, isDark ? 60 : 94, isDark ? '#F4F4FF' : '#FFF4D0') +
    many(9, 4, ({ between }, i) =>
      rect(
        -wide * 1.2 + i * wide * 0.3,
        edge - high * between(0.16, 0.36),
        wide * 0.28,
        high,
        blend(sky[1], '#2A1A40', 0.45),
      ),
    ) +
    rect(-wide * 1.3, edge - 34, wide * 2.6, 60, '#4A4054') +
    rect(-wide * 1.3, edge - 20, wide * 2.6, 8, '#C8C4D0') +
    times(3, i =>
      place(wagon(tone, lit, i === 2), {
        x: head - i * WAGON * size,
        y: edge - 4 + 2 * Math.sin(now * 19),
        scale: size,
      }),
    ) +
    passenger.join('') +
    rect(
      -wide * 1.3,
      edge,
      wide * 2.6,
      high * 2,
      beam(isDark ? ['#5A5478', '#2E2844'] : ['#C8B8B0', '#8A7A84'], 0, edge, 0, high),
    ) +
    rect(-wide * 1.3, edge + 16, wide * 2.6, 20, '#F2C84A') +
    times(14, i => {
      const px = ((((i * wide * 0.3 - ran) % (wide * 4.2)) + wide * 4.2) % (wide * 4.2)) - wide * 2;
      // The lower end lies half as far out again as the upper one, which spreads the lines like a
      // floor seen in perspective.
      return line(`M${px} ${edge + 40}L${px * 1.5} ${high * 1.2}`, '#4A4058', 5, { opacity: 0.4 });
    }) +
    columns +
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 0.42, '#2E2440') +
    times(18, i => rect(-wide * 1.3 + i * wide * 0.15, -high * 0.9, wide * 0.08, 30, '#3A2E48', 14)) +
    haze(tail, edge - 60, 420, 150, '#F0E8E4', 0.5 * (1 - gone)) +
    (/\bsuitcase|luggage|bag\b/i.test(told)
      ? place(propOf({ name: 'suitcase' }, tall * 0.24), { x: x - tall * 0.26, y: foot + 6 })
      : '') +
    person.drawing +
    (gone > 0
      ? many(10, 6, ({ between }, i) =>
          place(fill('M0 -12Q14 -4 8 10Q-4 12 -10 2Z', '#D8884A'), {
            x: between(-1, 1) * wide + 190 * time * 2,
            y: foot - between(0, 90) - 60 * Math.abs(Math.sin(now * 2 + i)),
            turn: now * 160 + i * 50,
            scale: 1.3 * gone,
          }),
        )
      : '');
  // The red flare sits at the last carriage's lamp: 40 in from its rear and 130 above the edge,
  // both times size.
  return framedAs(frame, drawing, {
    push: 0.12,
    at: [x + 60, foot - tall * 0.72],
    shake: runs ? 2 * legs : 0,
    glow: isDark
      ? flare(x, -high * 0.5, wide * 0.8, '#FFDFA0', 0.3) +
        flare(tail + 40 * size, edge - 130 * size, 130, '#FF4A3A', 0.8)
      : '',
  });
}
