/*
 * Draws two close scenes of hands as SVG strings: a pair that meets or parts, and a cold hand
 * whose frost creeps over a warm one. Each draw function reads the told text with regular
 * expressions to choose its variant, turns time into a few progress values and takes places and
 * opacities from those. The pieces are joined back to front, since later shapes in SVG cover
 * earlier ones. The table at the end ties each draw function to its words.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { pairIn } from './pair';
import { flakes } from './rain';
import { largeHand, rime, spread } from './sparks';
import { cup, steam } from './things';
import { ANYBODY, WORN } from './words';

/** Two hands, and nothing else in the world. */

const SHADE = '#9A5A48';

/** They touch for the first time, or for the last. */
function twoHands(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const parts =
    /\b(?:let(?:s|ting)? go|apart|separat\w*|slip\w*|last time|los(?:es?|ing)|releas\w*|goodbye|drift\w*)\b/.test(told);
  const isTable = /\b(?:table|caf[eé]|coffee|restaurant|diner|dinner|tea|bar)\b/.test(told);
  // A loop must end where it began, so time runs through a cosine: 0 gives 0, 0.25 gives 0.5, 0.5
  // gives 1, and 1 is back at 0. The scene plays forwards, then backwards.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // 1 means touching, 0 means apart. A parting therefore starts at 1 and runs down, and comes
  // stays at 1 there because the hands are already in place.
  const holds = parts ? 1 - done(t, 0.24, 0.86) : done(t, 0.44, 0.72);
  const comes = parts ? 1 : done(t, 0.06, 0.44);
  // A moment of doubt: it rises and falls again before 0.48, and draws only the left hand back, by
  // up to 24.
  const wait = parts ? 0 : done(t, 0.3, 0.36) * (1 - done(t, 0.4, 0.48));
  // The last that holds on is the tip of a finger.
  const gap = parts ? mix(30, 4, Math.min(1, holds * 3)) + 190 * done(t, 0.72, 1) : 0;
  // Both hands take the same gap with opposite signs. When a parting ends, holds is 0 and gap is
  // 30 + 190 = 220, so they stand at -244 - 220 = -464 and 244 + 220 = 464.
  const left = {
    x: mix(-520, mix(-244, -150, holds), comes) - gap - 24 * wait,
    y: mix(40, 24, holds),
    scale: 1,
    turn: mix(-6, -3, holds) + sway(time, 1),
  };
  const right = {
    x: mix(560, mix(244, 120, holds), comes) + gap,
    y: mix(30, -12, holds),
    scale: 0.96,
    turn: mix(6, 4, holds) - sway(time, 1, 0.3),
    flip: true,
  };
  const back = isTable
    ? rect(-1300, -1300, 2600, 2600, '#8A5238') +
      times(7, i => line(`M-1300 ${-420 + i * 150}Q0 ${-440 + i * 150} 1300 ${-420 + i * 150}`, '#7A462F', 9)) +
      shine(0, -60, 700, '#FFD8A0', 0.5) +
      [-1, 1]
        .map(
          side =>
            place(cup('coffee'), { x: side * 330, y: -170, scale: 1.1 }) +
            place(steam(time, 0.8), { x: side * 330, y: -290 }),
        )
        .join('')
    : sky(parts ? ['#2E3458', '#6A5E86', '#C08A8E'] : ['#5A4A8A', '#E0887E', '#FFD49A'], -450, 450) +
      many(30, 8, ({ between }, i) =>
        disc(between(-850, 850), between(-430, 430), between(18, 60), i % 2 ? '#FFD08A' : '#FFFFFF', undefined, {
          opacity: 0.1 + 0.05 * sway(time, 1, i / 9),
        }),
      );
  return (
    seen(
      back +
        shine(0, 10, 420, '#FFE0B0', 0.2 + 0.55 * holds) +
        place(largeHand(he.skin, SHADE, he.coat), left) +
        place(largeHand(she.skin, '#A8604E', she.coat), right),
      mix(1, 1.24, t),
      0,
      0,
    ) + edges(0.6)
  );
}

/** It isn't his fault that he is cold. */
function frostSpreads(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // Looks for her hand or touch with his or him within 24 characters and no comma or full stop
  // between, as in "her touch freezes his arm". Without a match he is the cold one.
  const isHers = /\b(?:her|she|queen|girl)(?:'s)? (?:\w+ )?(?:hand|touch\w*)\b[^.,]{0,24}\b(?:his|him)\b/.test(told);
  const [cold, warm] = isHers ? [she, he] : [he, she];
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const [comes, spreads] = [done(t, 0.04, 0.36), done(t, 0.38, 0.96)];
  const shiver = 5 * Math.sin(time * 160) * (spreads > 0 && !stage.isLoop ? 1 : 0);
  // The same hand shape in ice colours. It is laid over the warm hand inside the same place call,
  // so the outlines match only while both come from largeHand.
  const ice = largeHand('#A8D2EE', '#5A92C0', '#7CA8D4');
  const crystals = rime([
    [-60, -10],
    [20, 20],
    [-130, 20],
    [120, -36],
    [170, 10],
    [110, 50],
    [-20, -84],
    [60, -16],
    [-220, 0],
    [210, 40],
    [-300, 30],
    [40, 60],
    [-380, 30],
    [-440, 60],
  ]);
  const spikes = many(17, 4, ({ between }, i) => {
    const x = 200 - i * 40;
    // Each spike starts 0.1 after the one before, so they rise from the fingers up the arm. The
    // first is full once spreads reaches about 0.42; the last, at 16, gets to 2.4 - 1.6 = 0.8 of
    // its height.
    const high = between(30, 84) * Math.max(0, Math.min(1, spreads * 2.4 - i * 0.1));
    return fill(`M${x - 11} -44L${x + 4} ${-44 - high}L${x + 13} -40Z`, i % 2 ? '#E4F6FF' : '#9CD0F0');
  });
  // Spikes, hand and ice share this one place, so the shiver moves them together.
  const other = { x: mix(640, 236, comes) + shiver, y: 0, scale: 0.98, turn: 5, flip: true };
  return (
    seen(
      sky(['#6A4A5E', '#C8847A', '#F4C49A'], -450, 450) +
        rect(-1300, -1300, 2600, 2600, '#16305E', 0, { opacity: 0.25 + 0.6 * spreads }) +
        shine(0, 10, 460, '#C8ECFF', 0.4 + 0.5 * spreads) +
        place(
          largeHand(cold.isMan ? '#DCE8F4' : '#E8EEF8', '#8AA8C8', cold.coat === '#3A5A84' ? '#5A7EB0' : cold.coat) +
            rime([
              [100, -20],
              [30, 20],
              [-60, -6],
              [180, 20],
            ]),
          { x: mix(-330, -240, comes), y: 20, scale: 1.02, turn: -5 },
        ) +
        place(
          spikes + largeHand(warm.skin, '#A8604E', warm.coat) + spread(ice + crystals, [240, 0], spreads * 1.02),
          other,
        ) +
        flakes(time, 140, 0.9 * spreads),
      mix(1, 1.16, t),
      mix(0, 40, t),
      0,
    ) + edges(0.5)
  );
}

const LOOK = `${ANYBODY} ${WORN} two finger palm close-up closeup close black white shallow focus romantic slow sunset light each other`;

/**
 * Frost, ice, icy and frozen stand in the unless of one scene and the tells of the other; keep the
 * two lists in step.
 */
export const palms = {
  twohands: {
    tells: [
      /\bhands?\b/,
      /\b(?:let(?:s|ting)? go|touch\w*|meet\w*|apart|first time|last time|reach\w* for|slip\w*|brush\w*|interlock\w*|entwin\w*)\b/,
      /\b(?:close-?up|close up|two hands|hands of|caf[eé]|table|let(?:s|ting)? go|only (?:the|their) hands|fingers?)\b/,
    ],
    unless:
      /\b(?:frost\w*|ice|icy|frozen|robot|glass|window|cliff|fall\w*|rope|baby|child\w*|ghost|alien|dough|pastr\w*|flour|book|magic|monster|dog|cat|paw|hospital|zombie\w*|gun|cards|keys?|piano|corridor|walk\w*|kiss\w*|danc\w*|stone|cover\w* in|sword|train|umbrella|tank|creature|bread|dice|balloon|gloved|glow\w*)\b/,
    shows: `${LOOK} lover couple touch meet let go apart separate slip lose release goodbye drift first last time reach brush interlock entwine hold table cafe café coffee cup restaurant tea gently nervous finally`,
    draw: twoHands,
  },
  frostspreads: {
    tells: [
      /\b(?:frost\w*|ice|icy|freez\w*|frozen)\b/,
      /\b(?:touch\w*|holds?|hand)\b/,
      /\b(?:spread\w*|freez\w*|grow\w*|creep\w*|turns? (?:in)?to ice|cover\w*)\b/,
      /\b(?:her|his|him)\b/,
    ],
    unless:
      /\b(?:melt\w*|thaw\w*|warm\w*|window|lake|flower|kiss\w*|castle|palace|tree|sword|crown|glass|own|wand|mug|cup|door|ground|floor)\b/,
    shows: `${LOOK} frost ice cold touch hold spread freeze grow creep turn cover up along arm elbow skin sleeve crystal king queen start`,
    draw: frostSpreads,
  },
} satisfies Record<string, Tableau>;
