/*
 * Draws two quiet scenes: northern lights over snow or ice with people seen from behind, and
 * somebody who writes by candlelight. In both, the words of the beat and of the place decide what
 * is added, such as a home, a mirror of ice, a tent, tears or a quill. Helpers return pieces of
 * drawing around their own origin, and the scene functions place them and join them from back to
 * front. No state is kept, so the same scene and time give the same picture.
 */
import { box } from '../../../../../art/lib/path';
import { beam, stop } from '../../../../../art/lib/svg';
import { cut, disc, fill, flame, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { extra } from '../kit';

/** What is great without any noise: lights in the sky, and a letter that somebody writes far from home. */

const TONES = ['#3EF0A0', '#5ADCE8', '#9A6AF0', '#E86AC8'] as const;

/** Curtains of light, from `low` upwards; they never stand still. */
export const curtains = (wide: number, low: number, high: number, now: number) =>
  [0, 1, 2]
    .map(row =>
      times(46, i => {
        // The 46 strips leave 45 steps between them, from 1.1 times `wide` on the left to as much
        // on the right, so the ends stay out of sight.
        const x = -wide * 1.1 + (i * wide * 2.2) / 45;
        // Each row hangs a fifth of `high` above the one before. Two waves of different length run
        // in opposite directions, so the hem does not simply slide sideways.
        const foot =
          low -
          row * high * 0.2 +
          high * 0.13 * Math.sin(i * 0.17 + now * 0.5 + row * 2) +
          high * 0.05 * Math.sin(i * 0.5 - now * 0.8);
        // The two waves together keep a strip between 0.3 and 0.94 of `high`, so it never shrinks
        // to nothing.
        const tall = high * (0.62 + 0.22 * Math.sin(i * 0.23 + now * 0.7 + row) + 0.1 * Math.sin(i * 0.9 + now));
        // A strip is drawn in a box 100 high and then stretched. 100 units across make exactly one
        // step; the rect is 108 wide, so neighbours overlap and no gaps show. With `wide` at 900,
        // the step is 44 and the strip 47.5. The colour is clear at the top, strongest just above
        // the hem, and gone at the hem itself.
        return `<g transform="translate(${x.toFixed(0)} ${foot.toFixed(0)}) scale(${((wide * 2.2) / 4500).toFixed(4)} ${(tall / 100).toFixed(3)})">${rect(-2, -100, 108, 100, beam([stop(0, TONES[row + 1]!, 0), stop(0.55, TONES[row + 1]!, 0.3), stop(0.93, TONES[row]!, 0.8), stop(1, TONES[row]!, 0)], 0, -100, 0, 0), 0, { opacity: 0.5 + 0.32 * Math.sin(i * 0.41 + now * 0.9 + row * 3) })}</g>`;
      }),
    )
    .join('');

/**
 * Has no flag for case, so the text must be in small letters, as `polar` passes it. `home` asks
 * for tents first and igloos second; every other word here gets the wooden house.
 */
const HOMES = /\b(?:cabins?|huts?|cottages?|lodge|tents?|igloos?|house)\b/;
/** Somebody has left a lamp on in there; 0, 0 is before its door. */
const home = (told: string, now: number) =>
  shine(0, -90, 420, '#FFB45A', 0.55 + 0.04 * Math.sin(now * 5)) +
  (/\btents?\b/.test(told)
    ? fill('M-190 0L-14 -236L20 -236L210 0Z', '#E8742E') +
      fill('M-150 0L0 -214L150 0Z', '#FFC46A') +
      fill('M-44 0L0 -190L44 0Z', '#FFF0B8') +
      disc(0, -70, 26, '#FFFBE4', 34) +
      line('M0 -236L-250 10M10 -236L262 10', '#2A2A4A', 4)
    : /\bigloos?\b/.test(told)
      ? fill('M-190 0Q-190 -200 0 -204Q190 -200 190 0Z', '#DCEBFA') +
        times(4, i => line(`M${-180 + i * 16} ${-40 - i * 44}H${180 - i * 16}`, '#A8C4E4', 5)) +
        fill('M-60 0Q-60 -110 0 -112Q60 -110 60 0Z', '#FFD88A')
      : rect(-150, -150, 300, 150, '#5A3A34') +
        times(4, i => line(`M-150 ${-118 + i * 34}H150`, '#3E2626', 5)) +
        fill('M-190 -140L0 -262L190 -140L170 -122L0 -232L-170 -122Z', '#F2F8FF') +
        rect(70, -262, 34, 74, '#4A302E') +
        times(5, i => {
          // Five puffs share one loop, a fifth apart. Each rises 190, grows from 14 to 44 and
          // fades to nothing, so its jump back to the chimney is not seen. The squared drift bends
          // the smoke sideways only as it gets higher.
          const own = (now * 0.2 + i / 5) % 1;
          return disc(
            88 + 60 * own * own + 8 * Math.sin(now + i * 2),
            -270 - 190 * own,
            14 + 30 * own,
            '#B8C4E8',
            undefined,
            { opacity: 0.5 * (1 - own) },
          );
        }) +
        rect(-112, -112, 66, 60, '#FFD87A', 5) +
        rect(46, -112, 66, 60, '#FFD87A', 5) +
        line('M-79 -112v60M-112 -82h66M79 -112v60M46 -82h66', '#5A3A34', 6) +
        rect(-28, -104, 56, 104, '#8A5240', 6));

/** Over ice or snow, in which one sees them again; whoever is there has their back to us, and their hands in each other's. */
export function polar(scene: Scene): Shown {
  const { by, time, seconds, beat, place: where } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  // The line where sky and ground meet. Mountains, firs, mirror and home all take their height
  // from it, so it can be moved here alone.
  const shore = high * (isTall ? 0.34 : 0.3);
  // A missing text turns into the word "undefined" in this string, which none of the patterns in
  // this function match.
  const isIcy = /\b(?:lake|ice|sea|ocean|river|fjord|water|pond)\b/i.test(`${beat.told} ${where}`);
  // Kept because it is used twice, once in the sky and once upside down in the ice. Both must come
  // from the same moment.
  const lights = curtains(wide, shore - high * 0.3, high * 1.05, now);
  // The feet reach 4 below the shore, where the ground drawn later covers them. The snow keeps
  // inside the slopes: its left corner is 0.34 of `h` from the middle, where the slope is at
  // 0.352.
  const peak = (seed: number, up: number, tone: string, snow: string) =>
    many(9, seed, ({ between }, i) => {
      const [x, h] = [-wide * 1.15 + (i * wide * 2.3) / 8 + between(-40, 40), up * between(0.6, 1.1)];
      return (
        fill(`M${x - h * 1.1} ${shore + 4}L${x} ${shore - h}L${x + h * 1.1} ${shore + 4}Z`, tone) +
        fill(
          `M${x} ${shore - h}L${x - h * 0.34} ${shore - h * 0.68}L${x - h * 0.1} ${shore - h * 0.74}L${x + h * 0.06} ${shore - h * 0.58}L${x + h * 0.16} ${shore - h * 0.74}L${x + h * 0.3} ${shore - h * 0.72}Z`,
          snow,
        )
      );
    });
  const people = by.slice(0, 4);
  const told = `${beat.told} ${where}`.toLowerCase();
  const tall = high * (isTall ? 0.78 : 1.02);
  const gap = tall * 0.36;
  const foot = high * (isTall ? 0.82 : 0.94);
  const row = people.map((one, i) => {
    // People share one scale, so their differences in height remain: one of 390 stands three
    // quarters as high as one of 520. Animals are fitted by height and width instead, so that a
    // long one does not fill the picture.
    const size = one.isPerson ? tall / 520 : Math.min(tall / one.tall, (wide * 1.1) / one.wide) * 0.8;
    const x = (i - (people.length - 1) / 2) * gap;
    // The point halfway to the neighbour. Two people 360 apart stand at -180 and 180, and both
    // reach for 0, so their hands meet. Those at the ends get undefined on their outer side.
    const joint = (dx: number) => [x + dx * gap * 0.5, foot - tall * 0.42] as const;
    // An animal goes where it wants to.
    const goes = !one.isPerson && /\b(?:walk\w*|cross\w*|run\w*|go(?:es|ing)?|trot\w*|wander\w*)\b/.test(told);
    // When `goes` is false, the spread adds nothing and the figure keeps its usual stance.
    return one.draw({
      x: goes ? mix(-wide * 0.8, wide * 0.6, time) : x,
      y: foot,
      ...(goes && { as: { gait: 'walk' as const, phase: (now * 0.8) % 1 } }),
      scale: size,
      hands: !one.isPerson ? undefined : [i < people.length - 1 ? joint(1) : undefined, i > 0 ? joint(-1) : undefined],
      pose: { isBehind: true, nod: -13, wind: 0.16, wave: now * 0.6 },
    });
  });
  const firs = many(14, 5, ({ between }, i) => {
    // Left and right take turns, and nothing stands nearer to the middle than half of `wide`,
    // which keeps the view open between the firs.
    const x = (i % 2 ? 1 : -1) * wide * between(0.5, 1.1);
    const h = high * between(0.2, 0.44);
    // Each tier sits lower and spreads wider than the one above, from 0.13 to 0.25 of `h` on
    // either side.
    return times(3, k =>
      fill(
        `M${x} ${shore + 20 - h + k * h * 0.24}L${x + h * (0.13 + k * 0.06)} ${shore + 20 - h * 0.56 + k * h * 0.26}H${x - h * (0.13 + k * 0.06)}Z`,
        '#0E1A34',
      ),
    );
  });
  // The ground has to follow mountains and firs, since it hides their feet. The mirror sends y to
  // 2 * shore - y: with the shore at 300, a light at 100 appears at 500. A home moves left and
  // gets smaller when there are people, and stands near the middle without them. Only people get a
  // dark patch under their feet, at their fixed place in the row.
  const drawing =
    rect(-1600, -1600, 3200, 3200, beam(['#070A26', '#10224E', '#1E4A70'], 0, -high, 0, shore)) +
    starlight(130, shore, { time, top: -high, wide: wide * 1.1 }) +
    lights +
    peak(4, high * 0.46, '#1C2E58', '#8AB4D8') +
    peak(9, high * 0.27, '#14224A', '#6A94C4') +
    firs +
    rect(
      -1600,
      shore,
      3200,
      1600,
      isIcy
        ? beam(['#2E5E84', '#16305E', '#0C1A3E'], 0, shore, 0, high)
        : beam(['#A8C8E4', '#5E7EB4', '#2E4480'], 0, shore, 0, high),
    ) +
    (isIcy
      ? cut(
          box(-1600, shore, 3200, 1600),
          `<g transform="translate(0 ${2 * shore}) scale(1 -1)" opacity="0.5">${lights}</g>`,
        ) +
        many(16, 3, ({ between }) => {
          // Cracks start at least 20 below the shore, so they do not run along the far edge of the
          // ice.
          const y = between(shore + 20, high);
          return line(
            `M${between(-1, 1) * wide} ${y}l${between(60, 240)} ${between(-10, 18)}l${between(30, 120)} ${between(-24, 24)}`,
            '#BFE6FF',
            3,
            { opacity: 0.4 },
          );
        })
      : '') +
    (HOMES.test(told)
      ? place(home(told, now), {
          x: people.length ? -wide * 0.56 : -wide * 0.08,
          y: mix(shore, high, 0.44),
          scale: (wide / 620) * (people.length ? 0.9 : 1.5),
        })
      : '') +
    row
      .map(
        (drawn, i) =>
          (people[i]!.isPerson
            ? disc((i - (people.length - 1) / 2) * gap, foot, tall * 0.17, '#04081E', tall * 0.026, { opacity: 0.5 })
            : '') + drawn,
      )
      .join('');
  return whole(drawing, time, 0.07, shine(0, shore - high * 0.5, wide * 0.9, '#3EF0A0', 0.22));
}

/** What is seen through the opening of a tent: snow on other tents, and a fire. */
const camp = (now: number, isSnowy: boolean) =>
  rect(-400, -900, 800, 900, beam(isSnowy ? ['#16224E', '#3E5A90'] : ['#1E1E48', '#8A5A7A'], 0, -900, 0, -160)) +
  rect(-400, -170, 800, 300, isSnowy ? '#C4D6EE' : '#5E6A58') +
  [-120, 70, 190]
    .map(
      (x, i) =>
        fill(`M${x - 90} ${-140 + i * 14}L${x} ${-260 + i * 14}L${x + 90} ${-140 + i * 14}Z`, '#7A4A4A') +
        (isSnowy
          ? fill(
              `M${x - 54} ${-190 + i * 14}L${x} ${-264 + i * 14}L${x + 54} ${-190 + i * 14}Q${x} ${-216 + i * 14} ${x - 54} ${-190 + i * 14}Z`,
              '#F4F8FF',
            )
          : ''),
    )
    .join('') +
  shine(-20, -110, 130, '#FF9A3A', 0.9) +
  place(flame((now * 1.3) % 1), { x: -20, y: -92, scale: 0.4 }) +
  (isSnowy
    ? many(60, 3, ({ between }, i) => {
        // Each flake has its own speed and its own start, so they do not fall in rows. One round
        // takes it from -900 down to 100, past the upper edge of the snowy ground, and then it
        // begins again at the top.
        const own = (now * between(0.1, 0.22) + between(0, 1)) % 1;
        return disc(between(-300, 300) + 24 * Math.sin(now + i), -900 + own * 1000, between(4, 9), '#FFFFFF');
      })
    : '');

/** At a table, by the light of a candle: line after line, and then they think of whom it is for. */
export function letter(scene: Scene): Shown {
  const { by, time, seconds, from, top, side, beat, setting } = scene;
  const now = time * seconds;
  const one = by[0] ?? extra('a young woman');
  const isTall = top > 1000;
  const told = `${beat.told} ${setting}`;
  const weeps = /\b(?:tears?|cr(?:y|ies|ying)|weep\w*|sob\w*)\b/i.test(told);
  const isTent = /\b(?:tent|camp)\b/i.test(told);
  const isSnowy = /\bsnow/i.test(told);
  const thinks = from(0.66, 0.78);
  // Counts lines: the whole part is how many are finished, the rest how far the current one has
  // come. Pen and ink both read it, which keeps them together.
  const written = from(0.02, 0.7) * 5;
  const own = written % 1;
  // Every writer is brought to the same height, because table and paper have fixed places.
  const size = 560 / one.tall;
  const desk = -205;
  // At `written` 2.5 the pen is at x -13 and y -179, in the middle of the third line. As `thinks`
  // grows, it leaves the line for a resting place at x 90 and lifts by 40.
  const pen = [
    mix(-66, 40, own) * (1 - thinks) + 90 * thinks,
    desk + 8 + Math.floor(written) * 9 - 40 * thinks,
  ] as const;
  // Besides the words, any number from 1000 to 1899 counts as old: 1862 gets a quill, 1920 a pen.
  const isOld =
    /\b(?:roman|knight|monk|king|queen|medieval|pirate|captain|wizard|viking|samurai|poet|1[0-8]\d\d)\b/i.test(told);
  const quill = isOld
    ? line('M0 10L6 -30', '#F4EEE0', 4) + fill('M4 -24C-10 -60 0 -110 34 -130C44 -90 30 -50 6 -22Z', '#F4EEE0')
    : line('M0 12L10 -52', '#2A3A6A', 8);
  // The second hand takes its place from `pen` and holds the quill, so both move as one. Head,
  // eyes and face change with `thinks`, from bent over the paper to looking up, or to crying.
  const person = one.act({
    x: 20,
    y: 84,
    scale: size,
    isAloft: true,
    hands: [
      [130, desk + 22],
      [pen[0], pen[1]],
    ],
    holds: [undefined, { drawing: quill, turn: 12 }],
    pose: {
      lean: mix(9, 1, thinks),
      nod: mix(17, weeps ? 14 : -6, thinks),
      gaze: mix(0.1, 0.75, thinks),
      face: thinks > 0.4 ? (weeps ? 'crying' : 'tender') : 'thinking',
      eyes: thinks > 0.4 && !weeps ? [0.6, -0.4] : [0, 0.8],
      wept: weeps ? thinks * 3 : 0,
    },
  });
  const paper =
    fill(`M-120 ${desk + 62}L-86 ${desk - 6}H96L112 ${desk + 62}Z`, '#FBF2DC') +
    times(5, i => {
      // How much of line `i` is written, held between 0 and 1. At 2.5 the first two lines have all
      // twelve strokes and the third has six; the others are left out. Each line starts 5 farther
      // left, as the sheet widens towards us.
      const part = Math.min(1, Math.max(0, written - i));
      const y = desk + 8 + i * 10;
      return part > 0
        ? line(`M${-84 - i * 5} ${y}${times(Math.ceil(part * 12), k => `q4 ${k % 2 ? 5 : -5} 13 0`)}`, '#3A3050', 3)
        : '';
    });
  const candle = (x: number) =>
    rect(x - 15, desk - 96, 30, 100, '#F6EAD0', 6) +
    rect(x - 34, desk - 2, 68, 12, '#B8863E', 5) +
    place(flame((now * 1.3) % 1), { x, y: desk - 92, scale: 0.44 });
  // The tent is a closed wall of cloth with the view of the camp cut into it. The flaps repeat the
  // corners of that opening, so all three shapes must change together. Elsewhere a thin dark sheet
  // only dims what is behind.
  const cloth = isTent
    ? rect(-3000, -3000, 6000, 6000, '#7A3E36') +
      times(13, i => fill(`M0 -1500L${-1500 + i * 240} 400H${-1390 + i * 240}Z`, i % 2 ? '#8E4A3E' : '#6E362F')) +
      cut(
        `M${side * 0.32} 60L${side * 0.62} ${-Math.min(780, top * 0.85)}L${side * 0.94} 60Z`,
        place(camp(now, isSnowy), { x: side * 0.63, y: 20, scale: isTall ? 1.15 : 1 }),
      ) +
      fill(
        `M${side * 0.62} ${-Math.min(780, top * 0.85)}L${side * 0.32} 60L${side * 0.2} 60Q${side * 0.44} -300 ${side * 0.62} ${-Math.min(780, top * 0.85)}Z`,
        '#A85A48',
      ) +
      fill(
        `M${side * 0.62} ${-Math.min(780, top * 0.85)}L${side * 0.94} 60L${side * 1.06} 60Q${side * 0.8} -300 ${side * 0.62} ${-Math.min(780, top * 0.85)}Z`,
        '#A85A48',
      ) +
      rect(-side * 0.72, -top, 26, top + 60, '#5A3A28') +
      place(
        fill('M-46 -70H46V-10Q40 40 0 64Q-40 40 -46 -10Z', '#B8382E') +
          fill('M-8 -70H8V60H-8ZM-46 -20H46V-4H-46Z', '#F0C25A'),
        { x: -side * 0.7, y: -420, scale: 1.2 },
      )
    : rect(-3000, -3000, 6000, 6000, '#140A1E', 0, { opacity: 0.34 });
  // A figure without layers gives three empty strings, and the rest is still drawn.
  const [far = '', body = '', near = ''] = person.layers?.() ?? [];
  const folds = times(9, i =>
    fill(`M${-340 + i * 86} ${desk + 96}q14 200 -8 480h34q10 -240 -6 -480Z`, '#5A2A2E', { opacity: 0.5 }),
  );
  // The table comes after the body and hides the lap. `near` comes last of all, so that what it
  // holds lies over table, paper and candle.
  return {
    drawing:
      cloth +
      far +
      body +
      fill(`M-360 ${desk + 74}L-318 ${desk - 8}H350L392 ${desk + 74}Z`, '#A86C3E') +
      rect(-360, desk + 72, 752, 28, '#7A4A2A', 5) +
      rect(-348, desk + 98, 728, 700, isTent ? '#7E3A38' : '#6E4428') +
      (isTent ? folds : times(4, i => rect(-330 + i * 178, desk + 118, 160, 260, '#7E5032', 8))) +
      paper +
      candle(-230) +
      near,
    glow:
      shine(-230, desk - 120, 560 * (1 + 0.04 * Math.sin(now * 13)), '#FFB45A', 0.5) +
      shine(-230, desk - 120, 120, '#FFF0C0', 0.7),
    view: { x: isTent ? 60 : 0, y: isTall ? -400 : -290, zoom: mix(1.34, 1.46, time), isExact: true },
    isAlone: true,
  };
}
