/*
 * Draws three moving pictures as SVG markup: blossom falling beside a palace pond, an astronaut
 * tending a sapling, and a biplane over a river. The draw functions get a time that runs from 0 to
 * 1 and a stage, whose told text switches colours and details through regular expressions. They
 * work out every position afresh from that time and keep nothing of their own between calls.
 * Pieces are joined as strings, so what is added later is painted over what came before. The
 * exported record ties each draw function to its word patterns and, where needed, its players.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  flock,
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
import { hills, hourOf } from './lands';
import { temple } from './peaks';

/** Far places, and who is on the way there. */

/** Nobody is in a hurry there. */
function petals(time: number, stage: Stage) {
  const hour = hourOf(stage.told, 'day');
  const tone = /\bwhite\b/.test(stage.told) ? ['#FFFFFF', '#F4ECF4'] : ['#F8A8C4', '#FFD4E2'];
  // One palace drawing serves three times: large, small, and upside down as the reflection, where
  // the negative factor in scale(0.86 -0.7) mirrors it.
  const palace = temple(['#2E5A5E', '#B8483A', '#2A3A40'], 0.9);
  // Drawn once, reaching to the left, and mirrored by flip for the other side. The sway is in the
  // outer y, so wood and blossom rise and sink together.
  const bough = (x: number, y: number, flip: boolean) =>
    place(
      line(
        'M0 0Q-190 20 -330 110Q-420 170 -520 160M-170 28Q-240 -40 -350 -30M-300 92Q-330 190 -420 240',
        '#4A3034',
        20,
      ) +
        many(70, 6, ({ between }, i) => {
          // The same value sets x and y, which keeps the blossom along the wood: 0 gives about
          // (-60, 0) near the root, 1 gives about (-530, 170) near the tip.
          const at = between(0, 1);
          return disc(-60 - 470 * at + between(-30, 30), 170 * at + between(-80, 90), between(16, 36), tone[i % 2]!);
        }),
      { x, y: y + 6 * sway(time), flip },
    );
  // The order matters. The bank, from 118 to 144, comes after the water and the reflection, so it
  // covers the water's upper edge at 130 and the feet of both palaces at 124.
  const scene =
    sky(hour.sky, -450, 130) +
    hills(70, hour.far, 3) +
    hills(110, hour.land, 1) +
    place(palace, { x: -60, y: 124, scale: 0.86 }) +
    place(palace, { x: 330, y: 124, scale: 0.5 }) +
    rect(-1300, 130, 2600, 1200, '#4E8E9E') +
    `<g opacity="0.35" transform="translate(${(-60 + 5 * sway(time, 2)).toFixed(1)} 150) scale(0.86 -0.7)">${palace}</g>` +
    rect(-1300, 118, 2600, 26, '#8A8478') +
    times(12, i =>
      line(`M${-760 + ((i * 331) % 1400) + 24 * sway(time, 1, i / 7)} ${176 + i * 24}h${90 + i * 9}`, '#A8D8DC', 5, {
        opacity: 0.6,
      }),
    ) +
    times(
      7,
      i =>
        disc(-560 + i * 190, 250 + ((i * 67) % 170), 62, '#3E7A4E', 15) +
        (i % 2 ? '' : disc(-560 + i * 190, 238 + ((i * 67) % 170), 20, '#FFD4E2', 13)),
    ) +
    // Those that lie on the water turn with it.
    many(60, 8, ({ between }, i) =>
      disc(between(-850, 850) + 16 * sway(time, 1, i / 9), between(170, 450), between(7, 13), tone[i % 2]!, 5),
    ) +
    many(5, 4, ({ between }) => {
      // A ring runs through its life twice while time goes from 0 to 1, from a random starting
      // point. It widens from scale 0.2 to 1.2 as its opacity falls to 0, so the jump back to the
      // start isn't seen.
      const own = (time * 2 + between(0, 1)) % 1;
      return place(line('M-100 0A100 24 0 1 0 100 0A100 24 0 1 0 -100 0', '#E4F8F8', 5, { opacity: 1 - own }), {
        x: between(-500, 500),
        y: between(220, 400),
        scale: 0.2 + own,
      });
    }) +
    bough(760, -360, false) +
    bough(-800, -400, true) +
    many(46, 3, ({ between }, i) => {
      // A petal falls once through the picture, starting at -480, above the top of the sky. The
      // random offset spreads the petals over the whole fall; 720 degrees is two full turns, so
      // the angle fits again when the fall restarts.
      const own = (time + between(0, 1)) % 1;
      return place(fill('M-13 0Q0 -13 13 0Q0 9 -13 0Z', tone[i % 2]!), {
        x: between(-850, 850) + 50 * Math.sin(own * 12 + i),
        y: -480 + own * between(700, 930),
        turn: own * 720 + i * 40,
        scale: between(0.8, 1.5),
      });
    });
  return seen(scene, 1.05) + edges(0.35);
}

/** The first one. */
function sapling(time: number, stage: Stage) {
  // Without a word such as "water" or "watering" the astronaut keeps the look "plants" and no
  // drops are drawn, but the sapling still grows, because its growth hangs on time alone.
  const isWet = /\bwater\w*/.test(stage.told);
  const up = done(time, 0.2, 0.9);
  const ground = 350;
  // The same 0.3 switches the astronaut's look to "pours" below. Change both together, or water
  // runs before the can is out.
  const pours = time > 0.3 && isWet;
  const scene =
    sky(['#5A2E2A', '#B8623E', '#F0A870', '#F8CC9A'], -450, 250) +
    starlight(40, -200, { seed: 4 }) +
    disc(430, -280, 13, '#8AC8F8') +
    shine(430, -280, 70, '#8AC8F8', 0.8) +
    shine(-380, 60, 420, '#FFF0D8', 0.8) +
    hills(170, '#B0603E', 4) +
    hills(230, '#9A4A30', 1) +
    place(
      disc(0, 0, 150, '#D8DEE6', 120) +
        rect(-150, 0, 300, 124, '#B8C0CC') +
        rect(-30, 20, 60, 70, '#4A5666', 20) +
        line('M-146 0H146', '#E2703A', 9),
      { x: -520, y: 200, scale: 0.9 },
    ) +
    rect(-1300, 300, 2600, 1000, '#B4583A') +
    times(14, i => disc(-800 + ((i * 373) % 1650), 330 + ((i * 47) % 130), 26 + (i % 4) * 9, '#8E4028', 11)) +
    disc(-130, ground + 6, 140, '#5A2A20', 15, { opacity: 0.5 }) +
    stage.player('astronaut', { x: -150, y: ground, high: 560, look: time < 0.3 || !isWet ? 'plants' : 'pours' }) +
    disc(130, ground + 12, 110 + 30 * (pours ? up : 0), '#5E2C22', 24) +
    place(
      line('M0 0Q-8 -80 4 -170', '#6A4A2E', 15) +
        times(9, i => {
          // Even leaves are mirrored to the left, odd ones point right. They climb 15 at a time
          // from -50 to -170, where the stem ends.
          const side = i % 2 ? 1 : -1;
          return place(fill('M0 0Q26 -40 84 -34Q60 10 0 0Z', i % 3 ? '#5AB04E' : '#86D06A'), {
            x: 2,
            y: -50 - i * 15,
            flip: side < 0,
            scale: 0.75 + 0.35 * up,
            turn: 4 * sway(time, 2, i / 9),
          });
        }),
      { x: 130, y: ground + 12, scale: mix(0.75, 1.25, up) },
    ) +
    (pours
      ? many(26, 5, ({ between }) => {
          // Sideways the drop moves evenly, downwards with the square of its progress, so it bends
          // like a real fall: halfway it is at x 82 but has only sunk to y 92 of 356, before the
          // scatter in x.
          const own = (time * 6 + between(0, 1)) % 1;
          return disc(mix(48, 116, own) + between(-12, 12), mix(4, ground + 6, own * own), 6, '#A8E4FF', 11);
        })
      : '');
  return seen(scene, mix(1.05, 1.22, time), 40, 40) + edges(0.5);
}

/** It stands in the water, or is on the wing. */
const flamingo = (isUp: boolean, beat: number) =>
  isUp
    ? line('M-30 4L-116 16M-30 8L-112 24', '#C8506E', 5) +
      line('M34 0Q70 -14 100 2L124 -4', '#F07A9A', 9) +
      fill('M120 -12Q146 -8 142 8L126 2Z', '#3A2430') +
      disc(0, 0, 46, '#F58AA8', 19) +
      fill(`M-26 -6Q-20 ${-86 * beat} -54 ${-110 * beat}Q30 ${-90 * beat} 28 -4Z`, '#E2506E')
    : line('M-6 20V92M10 20V92', '#C8506E', 5) +
      line('M36 0Q78 -20 48 -56Q34 -88 66 -92', '#F07A9A', 9) +
      fill('M62 -100Q90 -96 84 -74L72 -84Z', '#3A2430') +
      disc(0, 0, 46, '#F58AA8', 25) +
      fill('M-60 6Q-20 -34 26 -8Q-10 22 -60 6Z', '#E2506E');

/** Low above the river, and whoever stands in it gets up. */
function biplane(time: number, stage: Stage) {
  const hour = hourOf(stage.told, 'dawn');
  const away = done(time, 0.2, 1);
  // A loop has to end where it began, so there the plane just sways about the middle; otherwise it
  // crosses from -620 to 330. The dark patch on the water uses the same x and stays below it.
  const x = stage.isLoop ? 30 * sway(time) : mix(-620, 330, time);
  const isPink = /\bflaming/.test(stage.told);
  const jungle = (y: number, colour: string, seed: number, size: number) =>
    many(30, seed, ({ between }, i) =>
      disc(
        ((((-1100 + i * 76 - time * size * (stage.isLoop ? 0 : 3)) % 2300) + 3400) % 2300) - 1150,
        y + between(-30, 30),
        size,
        colour,
        size * 0.8,
      ),
    );
  const scene =
    sky(hour.sky, -450, 200) +
    shine(280, 60, 560, hour.sun, 0.9) +
    disc(280, 60, 70, hour.sun) +
    jungle(150, hour.far, 4, 70) +
    jungle(196, hour.land, 6, 84) +
    rect(-1300, 220, 2600, 1200, '#E8B088') +
    rect(-1300, 330, 2600, 1200, '#B88A8E', 0, { opacity: 0.6 }) +
    times(13, i =>
      line(`M${-900 + ((i * 347) % 1700) - 70 * time} ${240 + i * 17}h${120 + i * 8}`, '#FFE4C0', 5, { opacity: 0.7 }),
    ) +
    disc(x, 340, 190, '#5A4A66', 15, { opacity: 0.35 }) +
    stage.player('plane', { x, y: 90 + 12 * sway(time, 2), high: 260, turn: 2 * sway(time, 1) }) +
    (isPink
      ? many(13, 5, ({ between }, i) => {
          const from = -560 + i * 100;
          // Each gets up when it is above them.
          const up = stage.isLoop ? 0 : Math.max(0, time - 0.12 - i * 0.035);
          // Bird 0 leaves after 0.12 and bird 12 after 0.54. Until then up is 0, which gives the
          // standing figure at its own place; in a loop they all stay down. The sine beats the
          // wings of the flying figure, and i * 2 keeps the birds out of step.
          return place(flamingo(up > 0, Math.sin(time * 50 + i * 2)), {
            x: from + 560 * up,
            y: 310 + (i % 3) * 34 - 560 * up * between(0.5, 1.1),
            scale: 0.72 + (i % 3) * 0.12,
          });
        })
      : flock(26, 5, away, { x: 60, y: 330, size: 1.5, far: 800 })) +
    jungle(476, hour.blade, 9, 80);
  return seen(scene, 1.05) + edges(0.45);
}

/**
 * With satisfies the entries are checked against Tableau while the record keeps its exact keys.
 */
export const treks = {
  petals: {
    tells: [/\b(?:petals?|blossoms?|(?:pink|cherry|white|plum) flowers?|sakura)\b/, /\b(?:pond|lake|water|pool)\b/],
    unless: /\b(?:girl|boy|man|woman|couple|boat|swan|duck|cat|dog|samurai|kiss\w*|koi|frog|bath)\b/,
    shows:
      'petal blossom flower cherry plum sakura fall drift float land pond lake water pool palace temple korean japanese chinese garden tree spring wind surface calm peaceful gently softly',
    draw: petals,
  },
  sapling: {
    tells: [
      /\b(?:astronaut|cosmonaut|spaceman)\b/,
      /\b(?:plants?|planting|waters?|watering)\b/,
      /\b(?:tree|sapling|seedling|flower|plant|seed)\b/,
    ],
    unless: /\b(?:moon|inside|greenhouse|dog|robot|alien|dies|window)\b/,
    shows:
      'astronaut cosmonaut spaceman plant tree sapling seedling flower seed mars red planet water grow first small little soil ground dust desert alone spacesuit',
    // The key and the names of the looks must match what sapling passes to stage.player:
    // "astronaut", "plants" and "pours".
    players: () => ({
      astronaut: {
        told: 'an astronaut',
        looks: { plants: { pose: 'tend' }, pours: { pose: 'pour', holds: 'wateringcan' } },
      },
    }),
    draw: sapling,
  },
  biplane: {
    tells: [/\b(?:biplane|propeller plane|old (?:air)?plane)\b/, /\b(?:river|jungle|lake|water|flaming\w*)\b/],
    unless:
      /\b(?:crash\w*|fight\w*|shoot\w*|fire|burn\w*|jump\w*|parachut\w*|wing walker|lands?|landing|dragon|storm)\b/,
    shows:
      's biplane propeller plane airplane aeroplane old fly low over above jungle river lake water forest flamingo bird take off underneath under below beneath rise scatter pilot tree mist amazon africa',
    // The colour is settled here from the text: yellow if it says so, red in every other case.
    players: told => ({
      plane: { told: /\byellow\b/.test(told) ? 'a yellow biplane' : 'a red biplane', looks: { flies: {} } },
    }),
    draw: biplane,
  },
} satisfies Record<string, Tableau>;
