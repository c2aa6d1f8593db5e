/*
 * Builds SVG text for three scenes by the water: a sailing boat at its hour of the day, a bottle
 * brought in by a wave, and marks in the sand that a wave wipes out. The told text chooses the
 * hour, colours and extras, and time is cut into steps for the wave, the objects and the camera.
 * The two beach scenes share the sand and the foam, and each moves one waterline up and back while
 * its other steps are timed to fit. Loops take other paths through the same drawing, so that they
 * can end near where they began. The table at the end ties the scenes to their words.
 */
import { beam, place } from '../../../assets/src/lib/svg';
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
  sky,
  starlight,
  sway,
  type Tableau,
  times,
} from './kit';
import { HOURS, type Hour, hourOf } from './lands';

/** What the sea brings, and what it takes. */

const water = (hour: Hour, y: number) =>
  beam([hour.haze, hour.far, hour === HOURS.night ? '#0E1A34' : '#2E5E80'], 0, y, 0, y + 330);
const glitter = (time: number, x: number, y: number, colour: string, count = 24) =>
  times(count, i => {
    // Each line sways a little after the one above it, so the shimmer seems to run down the water.
    const wide = 34 + i * 10 + 16 * sway(time, 2, i * 0.21);
    return line(`M${x - wide + 10 * sway(time, 1, i / 5)} ${y + i * 13}H${x + wide}`, colour, 5 + i * 0.2, {
      opacity: Math.max(0.1, 0.85 - i * 0.03),
    });
  });

/** One sail, and all of the evening. */
function sail(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const hour = hourOf(told, 'sunset');
  // The colour has to stand right before the word sail or sails. Anything else leaves tone
  // undefined and the cloth cream.
  const tone = /\b(red|yellow|blue|black) sails?/.exec(told)?.[1];
  const cloth = { red: '#D8484A', yellow: '#F4C24A', blue: '#4A7AB8', black: '#2E2A38' }[tone ?? ''] ?? '#FFF8EC';
  // A loop rocks about the middle; otherwise the boat crosses from -260 to 160 once.
  const x = isLoop ? 20 * sway(time) : mix(-260, 160, time);
  const rock = 4 * sway(time, 2);
  // Kept as text because it is used twice: flipped, flattened and faint as the reflection, then
  // upright on top. The hull sits around y 0, where the flip takes place.
  const boat =
    fill('M-20 -20V-310L-150 -40Q-80 -30 -20 -20Z', cloth) +
    fill('M-4 -20V-330Q120 -190 130 -40Q60 -26 -4 -20Z', cloth) +
    fill('M30 -290Q120 -190 130 -40Q90 -32 60 -28Q96 -160 30 -290Z', '#000000', { opacity: 0.1 }) +
    line('M-12 10V-346', '#5A3A2A', 10) +
    fill('M-12 -346L-60 -330L-12 -316Z', '#E8484A') +
    fill('M-170 -8H170Q140 50 100 54H-110Q-154 46 -170 -8Z', '#7A4430') +
    fill('M-170 -8H170L164 8H-165Z', '#F4E8D4');
  // The sun reaches down to 118 and the sea begins at 74, so painting the water afterwards sets
  // the sun into the horizon. Ripples are scattered by remainders instead of chance: number 8
  // starts at -950 + 268 = -682, at height 110 + 46 = 156.
  const scene =
    sky(hour.sky, -450, 60) +
    (hour === HOURS.night ? starlight(120, 30, { time }) : '') +
    shine(0, 20, 660, hour.sun, 1) +
    disc(0, 26, 92, hour.sun) +
    times(5, i =>
      place(disc(0, 0, 150, '#FFFFFF', 20, { opacity: 0.3 }) + disc(60, -12, 90, '#FFFFFF', 22, { opacity: 0.3 }), {
        x: -760 + i * 380 + 30 * sway(time, 1, i / 5),
        y: -280 + (i % 3) * 90,
      }),
    ) +
    rect(-1300, 74, 2600, 1300, water(hour, 74)) +
    glitter(time, 0, 86, hour.sun, 28) +
    times(36, i =>
      line(
        `M${-950 + ((i * 271) % 1900) + 20 * sway(time, 1, i / 7)} ${110 + ((i * 47) % 330)}h${50 + ((i * 17) % 90)}`,
        hour.haze,
        5,
        { opacity: 0.4 },
      ),
    ) +
    place(`<g transform="scale(1 -0.55)" opacity="0.25">${boat}</g>`, { x: x + 3 * sway(time, 2, 0.2), y: 232 }) +
    place(boat, { x, y: 190 + 5 * sway(time, 2, 0.3), turn: rock }) +
    times(5, i => {
      // Five gulls, a fifth of the crossing apart. They wrap at 900, back to -900.
      const own = (time + i / 5) % 1;
      // The wings beat about seven times in a film (44 / 6.283), each bird out of step with the
      // next.
      const beat = Math.sin(time * 44 + i * 2) * 11;
      return place(line(`M-24 ${-beat}Q-10 ${-6 - beat * 0.2} 0 0Q10 ${-6 - beat * 0.2} 24 ${-beat}`, '#2E2438', 5), {
        x: -900 + 1800 * own,
        y: -190 + i * 34 + 20 * Math.sin(own * 9 + i),
        scale: 0.8,
      });
    });
  return seen(scene, isLoop ? 1.04 : mix(1, 1.12, time), 0, 0) + edges(0.45);
}

/** How far up the sand the water comes. */
const foam = (time: number, y: number, hour: Hour) => {
  // The shape of the waterline. One swell stands still, and the other runs through a full turn in
  // a film, as 6.283 is nearly two pi.
  const at = (x: number) => y + 22 * Math.sin(x * 0.007) + 12 * Math.sin(x * 0.017 + time * 6.283);
  // 66 points, 40 apart, from -1300 to 1300. at is fed the distance from the left end, not x
  // itself, so other users of at have to add 1300. up lifts a copy of the line further out to sea.
  const edge = (up: number) => times(66, i => `${i ? 'L' : 'M'}${-1300 + i * 40} ${at(i * 40) - up}`);
  // Hours are compared as objects, so this needs the very entries of HOURS; a copy would fall
  // through to the day colours.
  const [far, near] =
    hour === HOURS.night
      ? ['#0E1A34', '#3A5A84']
      : hour === HOURS.sunset
        ? ['#8A5A84', '#F0A890']
        : ['#2E86A8', '#9ADCD8'];
  // The sea is everything above the edge, closed along the top of the picture. A larger y
  // therefore means water further up the beach.
  return (
    fill(`${edge(0)}V-1300H-1300Z`, beam([far, near], 0, -450, 0, 380)) +
    line(edge(0), '#FFFFFF', 32, { opacity: 0.95 }) +
    line(edge(56), '#FFFFFF', 10, { opacity: 0.45 }) +
    line(edge(120), '#FFFFFF', 7, { opacity: 0.25 }) +
    many(70, 5, ({ between }) => {
      const x = between(-900, 900);
      // The 1300 matches the shift inside edge. Bubbles lie from 14 below the waterline to 46
      // above it.
      return disc(x, at(x + 1300) - between(-14, 46), between(4, 14), '#FFFFFF', undefined, { opacity: 0.85 });
    })
  );
};
const sand = '#E8CC96';
/**
 * The shells mix numbers and a colour in one array, so each value has the joined type and is
 * converted before use. Their turn comes from their place: -600 / 20 is -30.
 */
const beach = () =>
  rect(-1300, -1300, 2600, 2600, sand) +
  many(150, 8, ({ between }) =>
    disc(between(-900, 900), between(-100, 460), between(2, 6), '#C8A66E', undefined, { opacity: 0.6 }),
  ) +
  [
    [-600, 330, '#F4B8A8'],
    [620, 280, '#F8E4C8'],
    [480, 410, '#E8A08A'],
  ]
    .map(([x, y, tone]) =>
      place(
        fill('M0 30Q-44 20 -36 -16Q-20 -40 0 -42Q20 -40 36 -16Q44 20 0 30Z', String(tone)) +
          line('M0 26V-36M0 26L-24 -26M0 26L24 -26', '#FFFFFF', 4, { opacity: 0.6 }),
        { x: Number(x), y: Number(y), turn: Number(x) / 20 },
      ),
    )
    .join('');

/** It has been on its way for a hundred years. */
function bottle(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const hour = hourOf(told, 'day');
  // In a loop the bottle has already landed and only the water moves.
  const comes = isLoop ? 1 : done(time, 0.06, 0.44);
  const back = isLoop ? 0.5 - 0.5 * sway(time) : done(time, 0.46, 0.74);
  // The inner step is finished at 0.44, before the outer starts at 0.46. The wave climbs from -60
  // to 250, past the bottle at 190, and then draws back to -110.
  const edge = isLoop ? mix(70, 150, 1 - back) : mix(mix(-60, 250, comes), -110, back);
  const x = mix(-220, 30, comes);
  const y = isLoop ? 190 : mix(-120, 190, comes);
  const hasHand = /\b(?:hand|girl|boy|man|woman|she|he|picks?|finds?)\b/.test(told);
  // The hand waits until 0.76, when the water has gone at 0.74. A loop has no hand, as it could
  // not leave again.
  const hand = hasHand && !isLoop ? done(time, 0.76, 0.96) : 0;
  const flask =
    disc(10, 56, 190, '#000000', 18, { opacity: 0.2 }) +
    fill('M-190 -56H70Q110 -54 130 -26H230V26H130Q110 54 70 56H-190Q-214 50 -214 0Q-214 -50 -190 -56Z', '#6AB89A', {
      opacity: 0.72,
    }) +
    rect(-150, -34, 210, 68, '#F4E4BC', 30) +
    line('M-110 -18H20M-110 0H30M-110 18H0', '#A88A5A', 5) +
    rect(-48, -38, 18, 76, '#C8343E') +
    line('M-190 -34Q-60 -48 80 -34', '#FFFFFF', 11, { opacity: 0.65 }) +
    rect(224, -20, 44, 40, '#B87E4A', 6);
  // While it travels, the bottle is drawn over the foam and floats. From 0.98 on it lies beneath,
  // so the last of the wave washes over it.
  const scene =
    beach() +
    rect(-1300, edge - 20, 2600, 90, '#B8925E', 0, { opacity: 0.25 }) +
    (comes < 0.98
      ? foam(time, edge, hour) + place(flask, { x, y, turn: mix(-50, -14, comes) + 8 * sway(time, 3) * (1 - comes) })
      : place(flask, { x, y, turn: -14 + 2 * sway(time, 1) * (1 - back) }) + foam(time, edge, hour)) +
    (hand > 0
      ? place(
          line('M60 60Q240 200 420 460', '#3E6A9A', 110) +
            line('M10 20L80 76', '#E0A880', 74) +
            fill('M-70 20Q-90 -40 -50 -60L40 -30Q70 20 30 60Q-30 70 -70 20Z', '#E0A880') +
            line('M-60 -30l50 26M-70 -4l56 24M-64 22l50 18', '#A8705A', 5, { opacity: 0.5 }),
          { x: mix(560, 170, hand), y: mix(560, 230, hand) },
        )
      : '');
  const near = isLoop ? 0 : done(time, 0.5, 1);
  return seen(scene, mix(1, 1.2, near), mix(0, 20, near), mix(0, 80, near)) + edges(0.38);
}

/** The lines of a heart, and where a finger is that has drawn so much of it. */
const HEART = [
  [0, 130, -210, 0, -150, -110],
  [-150, -110, -80, -190, 0, -90],
  [0, -90, 80, -190, 150, -110],
  [150, -110, 210, 0, 0, 130],
] as const;
/**
 * Expects a part from 0 to 1. The shares 0.32 and 0.18 follow the lengths of the curves, roughly
 * 313 and 179 units, so the finger keeps pace with the growing line.
 */
function fingerAt(part: number) {
  const [i, own] =
    part < 0.32
      ? [0, part / 0.32]
      : part < 0.5
        ? [1, (part - 0.32) / 0.18]
        : part < 0.68
          ? [2, (part - 0.5) / 0.18]
          : [3, (part - 0.68) / 0.32];
  // The index is typed as 0 only to satisfy the compiler; it runs from 0 to 3.
  const [x0, y0, x1, y1, x2, y2] = HEART[i as 0]!;
  // The quadratic curve formula. At part 0.16 own is 0.5 on the first curve, which gives x = 0.5 *
  // -210 + 0.25 * -150 = -142.5 and y = 32.5 - 27.5 = 5.
  const at = (a: number, b: number, c: number) => (1 - own) ** 2 * a + 2 * own * (1 - own) * b + own * own * c;
  return { x: at(x0, x1, x2), y: at(y0, y1, y2) };
}

/** Somebody was here. Not any more. */
function erased(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const hour = hourOf(told, 'day');
  const isPrints = /\bfoot ?prints?|\bfootsteps|\btracks\b/.test(told);
  // A loop is folded in the middle: 0.25 and 0.75 both give 0.5, and 0.5 gives 1. The wave comes
  // and then runs backwards, so both ends match.
  const t = isLoop ? Math.min(1, 2 * Math.min(time, 1 - time)) : time;
  const draws = isPrints ? 1 : isLoop ? 1 : done(time, 0.02, 0.4);
  const comes = done(t, 0.5, 0.78);
  const back = done(t, 0.8, 1);
  const edge = mix(mix(-170, 330, comes), -120, back);
  // The marks fade with the rising water and are gone by 0.78, before it draws back at 0.8 and
  // bares the sand.
  const gone = comes;
  // The same points as HEART, written as a path. Change both together, or the finger leaves its
  // line.
  const heart = 'M0 130Q-210 0 -150 -110Q-80 -190 0 -90Q80 -190 150 -110Q210 0 0 130';
  // The dash of 1010 is slightly longer than the outline, and the gap of 2000 is longer still, so
  // no second dash shows up while the heart is half drawn.
  const marks = isPrints
    ? times(8, i =>
        place(
          fill('M-20 40Q-30 0 -22 -26Q0 -44 20 -24Q26 10 14 40Q0 54 -20 40Z', '#B08A56') +
            times(5, j => disc(-22 + j * 11, -44 + Math.abs(j - 1) * 4, 6, '#B08A56')),
          { x: -520 + i * 150, y: 130 + (i % 2 ? 74 : 0) - i * 6, turn: 78, scale: 1.2 },
        ),
      )
    : place(
        line(heart, '#A88250', 26, { strokeDasharray: `${1010 * draws} 2000` }) +
          line(heart, '#C8A268', 10, { strokeDasharray: `${1010 * draws} 2000` }),
        { y: 130 },
      );
  const tip = fingerAt(Math.min(1, draws));
  // The finger adds the heart's own offset of 130 to y, plus 16 for its tip. It slides away from
  // 0.4, the moment the line is complete.
  const finger =
    !isPrints && !isLoop && time < 0.46
      ? place(
          line('M50 40Q170 170 300 420', '#E0A880', 64) +
            fill('M-10 -4Q30 -30 70 0Q90 50 50 70Q10 60 0 30Z', '#E0A880') +
            line('M14 20L-14 -16', '#E0A880', 24),
          { x: tip.x + 16 + 260 * done(time, 0.4, 0.46), y: tip.y + 146 },
        )
      : '';
  const scene =
    beach() +
    `<g opacity="${1 - gone}">${marks}</g>` +
    rect(-1300, edge - 30, 2600, Math.max(0, 380 - edge), '#B8925E', 0, { opacity: back > 0 || comes > 0 ? 0.28 : 0 }) +
    foam(time, edge, hour) +
    finger;
  return seen(scene, isLoop ? 1.02 : mix(1, 1.08, time), 0, 20) + edges(0.38);
}

/**
 * Words common to the three scenes; each entry adds its own after them.
 */
const COAST =
  'sea ocean water wave beach shore sand coast island tide foam sun sunset sunrise evening morning dawn day gull bird horizon sky calm quiet lone lonely alone small little summer loop wind cloud light reflection glitter sparkle blue warm golden slowly';

/**
 * In bottlemail the lookahead wants a shore word within 80 characters after bottle, so "a bottle
 * on the beach" fits, while a beach named only before it does not.
 */
export const shores = {
  sailboat: {
    tells: [
      /\b(?:sail ?boat|sailing boat|yacht|small boat|little boat|boat)\b/,
      /\b(?:sunset|horizon|sunrise|sea|ocean|calm|loop|moonlight|lake)\b/,
      /\b(?:sail\w*|yacht|horizon|calm|loop|lone\w*|alone|drift\w*)\b/,
    ],
    unless:
      /\b(?:storm\w*|wom[ae]n|m[ae]n|he|she|girl|boy|fish\w*|row\w*|canal|pirates?|paper|kraken|shark|whale|fog|lighthouse|harbou?r|two|couple|dog|cat|ship in|burn\w*|narrowboat|motor\w*|ghost|bottle|house ?boat|waiting|leaves|flood)\b/,
    shows: `${COAST} sailboat sail boat yacht drift float sail glide pass red white yellow lake night star moon moonlight rock far distance`,
    draw: sail,
  },
  bottlemail: {
    tells: [/\bmessage in a bottle\b|\bbottle\b(?=.{0,80}\b(?:beach|shore|sand|wash\w*|sea|waves?|letter|message)\b)/],
    unless: /\b(?:ship in|drinks?|drunk|pirates? fight|throws?|baby|wine|smash\w*|island alone|two)\b/,
    shows: `${COAST} message bottle letter note wash up come arrive land find hand pick girl boy man woman cork old paper inside glass green float hundred year secret`,
    draw: bottle,
  },
  sandmarks: {
    tells: [
      /\bsand\b/,
      /\b(?:writ\w*|draws?|drawn|drawing|name|heart|foot ?prints?|footsteps)\b/,
      /\b(?:waves?|tide|sea|water|wash\w*|tak\w*|eras\w*|away|disappear\w*)\b/,
    ],
    unless: /\b(?:desert|moon|mars|astronaut|castle|monster|crab|dog|horse|dragon|message in|robot)\b/,
    shows: `${COAST} write draw name heart footprint footstep finger hand wash take erase away disappear vanish gone love come stick letter word two people girl boy somebody`,
    draw: erased,
  },
} satisfies Record<string, Tableau>;
