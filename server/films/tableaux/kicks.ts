/*
 * Draws two kicking scenes, one at the foot of a huge robot and one at a control panel, each as a
 * single SVG string worked out from the time and the story text. Each scene function turns time
 * into a phase, and that phase drives the shared kick pose, the impact flash and the shaking.
 * Shapes are joined back to front, because later SVG paint covers earlier paint. The table at the
 * end ties each draw function to its patterns and words. The word patterns have no i flag, so they
 * expect lower-case text.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { grass, hills, hourOf } from './lands';
import { limber, type Outfit, type Pose } from './limber';
import { WORN } from './words';

/** She is fourteen, and words alone don't help. */

const HAIR: readonly (readonly [RegExp, string])[] = [
  [/\bblonde?\b/, '#E8C06A'],
  [/\bblack hair|\bdark hair/, '#2A2230'],
  [/\bbrown hair/, '#6A4230'],
  [/./, '#C8562E'],
];
/**
 * Lies along x with the handle starting near the origin and the jaws reaching x 92, so a turn
 * about the origin swings the jaws and leaves the handle's end nearly still.
 */
const wrench = line('M-10 0H66', '#A8B4C0', 11) + fill('M58 -17H92L84 -5H72V5H84L92 17H58Z', '#C8D2DC');

function mechanic(told: string, mood: number): Outfit {
  // The first entry in table order wins, not the first in the text, so "blonde" beats "brown hair"
  // wherever they stand. The last pattern matches any ordinary character, and the ! relies on
  // that: told must not be empty.
  const tone = HAIR.find(([word]) => word.test(told))![1];
  // Only decides whether the braid and its yellow tie are drawn. Text naming both a boy and a
  // girl, or neither, keeps the braid.
  const isBoy = /\bboy\b/.test(told) && !/\bgirl\b/.test(told);
  return {
    skin: '#EBB690',
    shade: '#C88E68',
    top: '#E8DCC4',
    legs: '#3E6A8E',
    far: '#2A4A68',
    bib: '#3E6A8E',
    shoes: '#7A4A30',
    mood,
    holds: wrench,
    hair:
      // Rust gets everywhere.
      disc(6, 14, 8, '#D8763A', 5, { opacity: 0.8 }) +
      disc(24, 26, 5, '#D8763A', 4, { opacity: 0.8 }) +
      fill('M-40 22Q-54 -50 6 -48Q42 -46 40 -14Q18 -30 -4 -20Q-10 4 -18 24Z', tone) +
      (isBoy ? '' : line('M-36 0Q-74 6 -78 44', tone, 22) + disc(-40, 0, 10, '#FFD25A')),
  };
}

/** Back, out, and there: then a foot that hurts. */
function kickAt(part: number): Pose {
  // Half a sine wave over the first 0.4 of the kick: 0 at the start, 1 at part 0.2, and 0 again at
  // 0.4, where the second factor holds it.
  const back = Math.sin(Math.PI * Math.min(1, part / 0.4)) * (part < 0.4 ? 1 : 0);
  // Starts at 0.34, before the backswing ends at 0.4, so the two blend and the leg doesn't stop in
  // between. The second ramp, from 0.6 to 0.86, brings the foot home before the next kick begins
  // from the same stance.
  const out = part < 0.34 ? 0 : done(part, 0.34, 0.46) * (1 - done(part, 0.6, 0.86));
  return {
    lean: 8 + 10 * back - 26 * out,
    hands: [
      [mix(-40, -84, out) + 40 * back, mix(-46, -96, out)],
      [mix(44, 70, out), mix(-40, -110, out)],
    ],
    feet: [
      [mix(mix(10, -112, back), 150, out), mix(mix(146, 70, back), -14, out)],
      [-22, 146],
    ],
    toes: [mix(40 * back, -56, out), 0],
  };
}
/**
 * Jumps to nearly 1 just after part 0.44, while the leg is still shooting out, then fades to 0 at
 * 0.64. At part 0.54 it is 0.5. Move the reach in kickAt and this must move too.
 */
const hitOf = (part: number) => (part > 0.44 ? Math.max(0, 1 - (part - 0.44) * 5) : 0);
const clang = (x: number, y: number, part: number) =>
  part <= 0
    ? ''
    : shine(x, y, 230, '#FFE9A0', 0.8 * part) +
      times(11, i => {
        const a = i * 0.571;
        // Both ends of a ray travel outward as the hit fades: 34 to 133 at part 1, but 59 to 155.5
        // at part 0.5. Eleven steps of 0.571 radians make almost exactly one full circle.
        const [from, to] = [34 + 50 * (1 - part), 70 + 90 * (1.2 - part * 0.5)];
        return line(
          `M${x + from * Math.cos(a)} ${y + from * Math.sin(a)}L${x + to * Math.cos(a)} ${y + to * Math.sin(a)}`,
          '#FFE070',
          10 * part,
        );
      });

const [STEEL, LIGHT, SHADE, DEEP, RUST] = ['#5E7182', '#8397A6', '#43535F', '#222C36', '#B4582E'];

/** A toe of it is as high as she is, and all the rest is above the picture. */
function kickfoot(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const hour = hourOf(told, 'day');
  const blows = 3;
  // Three kicks share the first 0.56 of the scene. At t 0.28 that gives 1.5, so the second kick is
  // at part 0.5 and hit is 0.7. Afterwards part rests at 0, which leaves her standing until she
  // looks up at 0.62.
  const kicks = t < 0.56 ? (t / 0.56) * blows : blows;
  const part = kicks >= blows ? 0 : kicks % 1;
  const hit = hitOf(part);
  // The head starts down at 0.5, just after the third hit has faded at about 0.493, so the last
  // clang is over before the robot answers.
  const bends = done(t, 0.5, 0.84);
  const lamps = /\bred (?:eyes|lamps)/.test(told) ? '#FF6A4A' : '#7FF0FF';
  const blink = Math.abs(t - 0.9) < 0.02 ? 0.1 : 1;
  const looks = t > 0.62;
  const pose: Pose = looks
    ? {
        lean: -13,
        hands: [
          [-52, -24],
          [40, -150],
        ],
        feet: [
          [24, 146],
          [-30, 146],
        ],
      }
    : kickAt(part);
  // The sole lies near y 0, so placing the foot means naming the ground under it. The same string
  // serves both feet at different scales, and the leg runs up to -1900 so its top stays out of
  // view.
  const foot =
    rect(60, -1900, 330, 1720, STEEL, 40) +
    rect(60, -1900, 96, 1720, LIGHT, 36) +
    rect(30, -330, 400, 90, SHADE, 30) +
    times(5, i => disc(70 + i * 80, -285, 13, DEEP)) +
    fill('M300 -700Q390 -640 390 -520Q300 -540 280 -640Z', RUST) +
    fill('M-150 0Q-170 -190 -40 -250Q60 -300 240 -290Q470 -280 480 0Z', STEEL) +
    fill('M-150 0Q-170 -190 -40 -250Q20 -276 90 -286Q-40 -190 -60 0Z', LIGHT) +
    fill('M190 -60Q250 -160 370 -120Q430 -60 400 -10H200Z', RUST) +
    line('M-20 -244Q10 -120 0 -6M130 -286Q150 -140 140 -6', DEEP, 10) +
    rect(-164, -34, 654, 40, DEEP, 12) +
    times(7, i => disc(-110 + i * 90, -56, 10, DEEP));
  // The neck is part of this group and reaches up to -1500, so it comes down and tilts with the
  // head and never shows a loose end. During a blink only the second radius of the lamps and
  // glints shrinks.
  const head =
    line('M150 -1500L10 -190', SHADE, 120) +
    times(16, i => line(`M${-46 + i * 6} ${-236 - i * 56}h130`, DEEP, 12)) +
    fill('M-230 130V-60Q-220 -220 0 -226Q220 -220 230 -60V130Q200 190 0 194Q-200 190 -230 130Z', STEEL) +
    fill('M-230 130V-60Q-220 -220 -40 -226Q-150 -130 -140 174Q-220 164 -230 130Z', LIGHT) +
    fill('M120 -200Q220 -170 226 -60Q150 -90 120 -200Z', RUST) +
    rect(-262, -60, 44, 120, DEEP, 16) +
    rect(218, -60, 44, 120, DEEP, 16) +
    [-96, 96]
      .map(
        x =>
          disc(x, -10, 76, DEEP) +
          disc(x - 14, 8, 54, lamps, 54 * blink) +
          disc(x - 30, -12, 15, '#FFFFFF', 15 * blink) +
          shine(x, 0, 230, lamps, 0.7),
      )
      .join('') +
    line('M-70 116Q0 100 70 116', DEEP, 13) +
    times(4, i => line(`M${-45 + i * 30} 104v20`, DEEP, 7));
  // The figure is lifted by 173 times its scale to put its feet on the ground, so change both
  // 1.16s together. The foot's furthest reach, (150, -14) in the pose, lands at about (-2, 185)
  // here, close to the clang at (4, 206).
  const scene =
    sky(hour.sky) +
    shine(-520, -240, 560, hour.sun, 0.7) +
    hills(170, hour.far, 3) +
    hills(260, hour.land, 1) +
    // Its other foot is where the hill begins.
    place(foot, { x: 560, y: 300, scale: 0.5 }) +
    rect(-1300, 346, 2600, 1000, hour.near) +
    disc(190, 392, 420, '#14201A', 26, { opacity: 0.4 }) +
    place(foot, { x: 120 + 5 * hit * Math.sin(time * 300), y: 392, scale: 0.92 }) +
    disc(-176, 402, 110, '#14201A', 13, { opacity: 0.45 }) +
    place(limber(mechanic(told, -1), pose), { x: -176, y: 402 - 173 * 1.16, scale: 1.16 }) +
    clang(4, 206, hit) +
    (bends > 0
      ? place(head, { x: 70, y: mix(-800, -196, bends) + 5 * sway(time, 2), turn: 9 * bends, scale: 0.9 }) +
        shine(-200, 120, 380, lamps, 0.3 * bends)
      : '') +
    // What falls off it when it moves.
    many(22, 6, ({ between }) => {
      // Each speck waits up to 0.2 after t 0.5 and then falls for about 0.29. Squaring own makes
      // the drop speed up, and specks that haven't started or have finished draw nothing.
      const own = Math.max(0, Math.min(1, (t - 0.5 - between(0, 0.2)) * 3.4));
      return own > 0 && own < 1
        ? disc(between(-120, 330), -300 + 680 * own * own, between(4, 11), '#B98A5E', undefined, { opacity: 0.9 })
        : '';
    }) +
    grass(446, 110, 62, hour.blade, time);
  // The edges stay outside the shaken group, so the frame holds still while the picture jolts with
  // each hit.
  return (
    place(seen(scene, fits(stage, 560) * mix(1.1, 1, bends), mix(-40, 0, bends), 10), {
      y: 4 * hit * Math.sin(time * 280),
    }) + edges(0.45)
  );
}

/** It had only wanted a word with her. */
function kickpanel(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The single kick runs at 2.2 times t, so part reaches 0.44 at t 0.2, the moment hit starts on
  // the next line. The two numbers must change together.
  const part = Math.min(0.99, t < 0.5 ? t * 2.2 : 1);
  const hit = t > 0.2 ? Math.max(0, 1 - (t - 0.2) * 8) : 0;
  // Gives the brightness of lamp i. Before its turn it is dark, except that each fifth one
  // glimmers at 0.4 while the blow is fresh. Then it flickers for 0.03 and stays on. Lamp 5 starts
  // at 0.34, and the highest index used, 18, is steady by 0.578, before the cheering at 0.6.
  const lit = (i: number) => {
    const at = 0.26 + i * 0.016;
    return t < at ? (hit > 0.2 && i % 5 === 0 ? 0.4 : 0) : t < at + 0.03 ? (Math.floor(t * 90) % 2 ? 1 : 0.3) : 1;
  };
  const all = done(t, 0.3, 0.66);
  const cheers = t > 0.6;
  const pose: Pose = cheers
    ? {
        lean: -4,
        hands: [
          [62, -206],
          [-66, -196],
        ],
        feet: [
          [28, 146],
          [-30, 146],
        ],
      }
    : part > 0.86
      ? {
          lean: 0,
          hands: [
            [-40, -30],
            [46, -34],
          ],
          feet: [
            [20, 146],
            [-24, 146],
          ],
        }
      : kickAt(part);
  const lamp = (x: number, y: number, i: number, r = 17) => {
    const tone = ['#FF6A4A', '#FFD25A', '#7CE08A', '#7FF0FF'][i % 4]!;
    return (
      disc(x, y, r + 6, '#1A161C') +
      disc(x, y, r, tone, r, { opacity: 0.12 + 0.88 * lit(i) }) +
      shine(x, y, r * 5, tone, 0.6 * lit(i))
    );
  };
  // Lamps, screen and levers all read lit, so the panel wakes in index order. The screen's wave is
  // flat while lit(6) is 0. Levers use indexes 0, 5 and 10, so the blow makes them twitch from -26
  // to -6 before they swing over to 24.
  const panel =
    rect(0, -520, 620, 520, '#5E6E7C', 20) +
    rect(0, -520, 620, 60, '#8A9AA8', 20) +
    fill('M420 -460Q560 -440 600 -300Q480 -320 420 -460Z', RUST) +
    rect(36, -420, 250, 130, '#10222A', 12) +
    line(`M50 -350${times(8, i => `q14 ${(i % 2 ? 44 : -44) * lit(6)} 28 0`)}`, '#7CFFB0', 7, {
      opacity: 0.2 + 0.8 * lit(6),
    }) +
    times(12, i => lamp(340 + (i % 4) * 66, -400 + Math.floor(i / 4) * 62, i)) +
    times(6, i => lamp(60 + i * 46, -246, i + 8, 11)) +
    rect(30, -190, 250, 160, '#46545F', 12) +
    // It has been kicked before.
    fill('M60 -150Q110 -170 150 -120Q130 -70 80 -80Z', '#36424C') +
    times(4, i => disc(48 + (i % 2) * 214, -172 + Math.floor(i / 2) * 124, 8, '#222C36')) +
    times(3, i =>
      place(rect(-7, -90, 14, 96, '#C8D0D8', 7) + disc(0, -92, 19, ['#E0503E', '#FFD25A', '#7CE08A'][i]!), {
        x: 360 + i * 90,
        y: -60,
        turn: mix(-26, 24, lit(i * 5)),
      }),
    );
  // The outfit comes with a wrench in hand, and this scene takes it away unless the text names
  // one. The override has to follow the spread to win.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A3A38') +
    times(9, i => rect(-1260 + i * 300, -1300, 20, 2600, '#33282A')) +
    times(30, i => disc(-1220 + (i % 10) * 270, -400 + Math.floor(i / 10) * 210, 8, '#6A544C')) +
    [-260, -190].map(y => line(`M-1300 ${y}H-420Q-360 ${y} -360 ${y - 70}V-1300`, '#7A6A5E', 26)).join('') +
    // One round eye of it, from behind.
    disc(-470, -170, 172, '#2A2226') +
    disc(-470, -170, 148, '#F0B078', undefined, { opacity: 0.35 + 0.4 * all }) +
    line('M-470 -318V-22M-618 -170H-322', '#2A2226', 13) +
    rect(-1300, 372, 2600, 900, '#2E2426') +
    times(16, i => line(`M${-1250 + i * 170} 372L${-1400 + i * 190} 600`, '#1E181A', 7)) +
    times(
      7,
      i =>
        rect(-780 + i * 260, -440, 150, 22, '#FFF0C8', 8, { opacity: 0.1 + 0.9 * lit(i * 3) }) +
        shine(-705 + i * 260, -420, 260, '#FFE0A0', 0.6 * lit(i * 3)),
    ) +
    place(panel, { x: 0 + 7 * hit * Math.sin(time * 320), y: 372, turn: 0.6 * hit }) +
    disc(-150, 390, 110, '#100A0E', 13, { opacity: 0.5 }) +
    place(limber({ ...mechanic(told, cheers ? 1 : -1), holds: /\bwrench|\bspanner/.test(told) ? wrench : '' }, pose), {
      x: -150,
      y: 390 - 160 * 1.3 - (cheers ? 26 * Math.abs(Math.sin(t * 26)) : 0),
      scale: 1.3,
    }) +
    clang(60, 180, hit);
  // The product all * (1 - all) * 4 is 0 at both ends and 1 halfway, so the rumble swells and dies
  // as the power returns while the darkness lifts.
  return (
    place(seen(scene, fits(stage, 660) * mix(1.08, 1, done(t, 0.2, 0.6)), 20, 0), {
      x: 4 * all * (1 - all) * 4 * Math.sin(time * 260),
    }) +
    dark(0.5 * (1 - all)) +
    edges(0.55)
  );
}

const ROBOT = /\b(?:robots?|mech|machine|android)\b/;
const KICK = /\bkick\w*/;
const WHO = 'girl boy mechanic teenage teen teenager kid woman child year old rust dirty dirt oil';

/**
 * The word panel stands under unless for the first scene and under tells for the second, which
 * keeps the two apart. Keep that pairing when adding words.
 */
export const kicks = {
  kickfoot: {
    tells: [ROBOT, KICK, /\b(?:girl|boy|mechanic|kid|woman|child|she|he|teen\w*)\b/],
    unless: /\b(?:inside|cockpit|panel|ball|football|robot kicks|fight\w*|door)\b/,
    shows: `${WORN} ${WHO} robot mech machine giant huge metal iron steel kick foot toe leg shin ankle angry furious mad annoyed bend lean kneel turn down look her him field meadow hurt wrench spanner big lamp eye up then`,
    draw: kickfoot,
  },
  kickpanel: {
    tells: [
      /\b(?:kick\w*|hits?|hitting|punch\w*|bang\w*|slap\w*|thump\w*)\b/,
      /\b(?:panel|console|control\w*|dashboard|generator|fuse box)\b/,
    ],
    unless: /\b(?:car|door|fight\w*|alien|explod\w*|escape|ball|two)\b/,
    shows: `${WORN} ${WHO} inside robot mech machine cockpit control room engine spaceship ship kick hit punch bang slap thump panel console dashboard generator fuse box all light lamp turn go come on flicker start work power again orange angry wrench spanner suddenly`,
    draw: kickpanel,
  },
} satisfies Record<string, Tableau>;
