/*
 * Draws six small scenes as SVG strings: a prompter below a stage, people walking in their sleep,
 * a hand out of a drain, a calendar losing its pages, a pocket watch, and an animal fading from a
 * ship's deck. Each function cuts time into windows for the steps of its little plot and joins its
 * shapes from back to front. Figures come from `stage.player`, by a name and a look that the
 * `players` of the same entry in `scraps` must declare. Pattern tests on `stage.told` vary details
 * such as milk or water.
 */
import { box } from '../../../assets/src/lib/path';
import { clipTo, place } from '../../../assets/src/lib/svg';
import { writing } from '../../../assets/src/world/places/kit/sheet';
import {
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
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** Small things that a story turns on. */

const [BRASS, GOLD, CREAM, INK] = ['#B8863A', '#E8C060', '#F6EBD0', '#241A22'];

/**
 * The gap through which the stage is seen. It ends at y -24, like the hole cut in the dark wall in
 * `prompter`; the two must change together.
 */
const slot = clipTo(box(-760, -360, 1520, 336));
/**
 * Shows what is above y 292, and below that only the front half of an ellipse of 104 by 27, the
 * same as the black hole in `drain`. So the arm comes out of the hole and is cut off at its front
 * rim.
 */
const sink = clipTo('M-700 -900H700V292H104A104 27 0 0 1 -104 292H-700Z');

/** Below the boards, with the book and a torch: of the play there is a hem to be seen. */
function prompter(time: number, stage: Stage) {
  // Time is cut into ninths, of which the first in each three is for reading and the other two for
  // whispering, but nothing is whispered until 0.2. So the prompter reads again from 0.333 to
  // 0.444 and from 0.667 to 0.778.
  const speaks = Math.floor(time * 9) % 3 !== 0 && time > 0.2;
  // The actor is 720 high with her feet at -34, and the gap begins at -360, so only her lowest 326
  // show. The wall with its hole goes over the stage, and the prompter, book and torch go over the
  // wall.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#140C12') +
    rect(-760, -360, 1520, 330, '#7A2434') +
    times(20, i => rect(-760 + i * 78, -360, 30, 330, '#64182A')) +
    shine(80, -220, 560, '#FFE9B8', 0.5) +
    rect(-760, -60, 1520, 40, '#9A6238') +
    // Four feet away stands the greatest actress of the country.
    `<g clip-path="${slot}">${stage.player('actor', { x: 200, y: -34, high: 720, look: 'stands' })}</g>` +
    fill('M-1300 -1300H1300V1300H-1300ZM-760 -360V-24H760V-360Z', '#24161A', { fillRule: 'evenodd' }) +
    times(13, i => line(`M${-1250 + i * 200} -24V900`, '#1A0F14', 9)) +
    line('M-780 -372H780V-12H-780Z', '#4A2E24', 26) +
    shine(40, 190, 560, '#FFD890', 0.6) +
    stage.player('prompter', { x: -220, y: 640, high: 760, look: speaks ? 'whispers' : 'reads' }) +
    place(
      fill('M-150 -20L0 14L150 -20V60L0 94L-150 60Z', '#FBF2DC') +
        line('M0 14V94M-120 6L-24 28M-120 26L-24 48M24 28L120 6M24 48L120 26', '#8A7A6A', 4),
      { x: -150, y: 150, turn: -4, scale: 0.72 },
    ) +
    place(
      rect(-18, 0, 36, 130, '#39424E', 8) +
        fill('M-30 0H30L18 30H-18Z', '#5A6676') +
        fill('M-30 0L-170 -240H170L30 0Z', '#FFF0B8', { opacity: 0.25 }),
      { x: 70, y: 300, turn: -64 },
    ) +
    (speaks
      ? times(3, i => line(`M${-60 + i * 50} ${20 - i * 34}q26 -8 30 -34`, '#FFF0D0', 7, { opacity: 0.8 - i * 0.2 }))
      : '');
  return seen(scene, mix(1.02, 1.14, time), 0, 10) + edges(0.6);
}

/** In pyjamas, with their eyes closed, all of them to the same place. */
function sleepwalkers(time: number, stage: Stage) {
  // Houses 240 wide and 245 apart, so that they stand as one closed row. They repeat four wall
  // colours.
  const row = times(10, i =>
    place(
      rect(-120, -380, 240, 700, ['#5E2E5A', '#4E2A62', '#6A3454', '#45285A'][i % 4]!) +
        fill('M-134 -372L0 -490L134 -372Z', '#2A163A') +
        times(2, j => rect(-84 + j * 102, -310, 66, 100, '#171030', 4)) +
        rect(-44, 40, 88, 200, '#FFD06A', 4) +
        shine(0, 140, 190, '#FFC860', 0.4),
      { x: -1050 + i * 245, y: 0 },
    ),
  );
  // The remainder by three picks both the figure and the distance: 330 high at y 330, 405 at 385,
  // or 480 at 440. They share the same 330 of movement and so keep their spacing, like people led
  // by one will.
  const people = times(9, i => {
    const depth = (i % 3) / 2;
    const x = -900 + i * 190 + 330 * time;
    return (
      stage.player(`one${i % 3}`, {
        x,
        y: 330 + 110 * depth,
        high: 330 + 150 * depth,
        look: 'walks',
        turn: 3 * sway(time, 3, i / 5),
      }) + disc(x, 334 + 110 * depth, 70, '#0A0614', 9, { opacity: 0.4 })
    );
  });
  const scene =
    sky(['#150A30', '#3A1A50', '#6A2E5E'], -450, 200) +
    disc(480, -370, 50, '#FFF0CC') +
    row +
    rect(-1300, 240, 2600, 1200, '#2A1C40') +
    rect(-1300, 240, 2600, 26, '#7A6A88') +
    people +
    shine(0, 430, 900, '#8A7AC0', 0.25);
  return seen(scene, mix(1.02, 1.16, time), 60 * time, 30) + edges(0.62);
}

/** It was only milk that went down there. */
function drain(time: number, stage: Stage) {
  const { told } = stage;
  const isMilk = /\bmilk/.test(told);
  const pours = time < 0.36;
  // The steps follow each other: pouring stops at 0.36, the arm rises from 0.46 to 0.74, and the
  // fingers take hold from 0.76 to 0.86.
  const up = done(time, 0.46, 0.74);
  const grip = done(time, 0.76, 0.86);
  // At the start the hand is placed at 560, which puts its fingertips near 426, well below the rim
  // at 319, and the clip hides it. Swaying up and down grows with the rise, while the searching
  // turn dies away as the grip sets in and settles at -16 degrees.
  const hand = place(
    fill(
      'M-56 460V130Q-74 90 -72 40Q-84 -30 -66 -70Q-50 -80 -46 -60L-38 0Q-38 -90 -22 -116Q-4 -122 -2 -100L0 -6Q10 -96 28 -112Q46 -112 44 -90L34 4Q50 -66 66 -76Q82 -74 78 -54L60 50Q96 10 112 14Q124 26 108 46Q80 100 64 130V460Z',
      '#8AA494',
    ) + fill('M20 460V140Q60 110 64 130V460Z', '#6A8476'),
    {
      x: 0,
      y: mix(560, 130, up) + 8 * sway(time, 6) * up,
      turn: 6 * sway(time, 4) * (1 - grip) - 16 * grip,
      scale: 1.1,
    },
  );
  // The milk spreads from 0.06 to 0.3 and drains from 0.34 to 0.5, as the product of a growing and
  // a shrinking window. It lies over the hole but under the hand. Water makes no pool and is a
  // single line from the tap. The girl takes fright once the arm is a fifth of the way up.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3E5A62') +
    times(14, i =>
      times(8, j => rect(-1240 + i * 180, -620 + j * 110, 168, 100, (i + j) % 3 ? '#486670' : '#42606A', 6)),
    ) +
    rect(-1300, 130, 2600, 1200, '#D8DCDC') +
    disc(0, 250, 560, '#B8C0C2', 150) +
    disc(0, 262, 520, '#EEF2F2', 132) +
    disc(0, 290, 130, '#8A9498', 36) +
    disc(0, 292, 104, '#0A0E12', 27) +
    (isMilk
      ? disc(
          0,
          292,
          300 * done(time, 0.06, 0.3) * (1 - done(time, 0.34, 0.5)),
          '#FFFFFF',
          74 * done(time, 0.06, 0.3) * (1 - done(time, 0.34, 0.5)),
        )
      : '') +
    `<g clip-path="${sink}">${hand}</g>` +
    place(
      rect(-26, -330, 52, 300, '#A8B2B8', 20) +
        fill('M-26 -300Q-20 -420 110 -420Q220 -420 220 -300H170Q170 -370 110 -370Q34 -370 26 -300Z', '#C8D2D8'),
      { x: -190, y: 160 },
    ) +
    (pours
      ? isMilk
        ? place(
            fill('M-40 0H40L30 130H-30Z', '#E4F2F8', { opacity: 0.8 }) + fill('M-36 40H36L30 130H-30Z', '#FFFFFF'),
            { x: 150, y: -220, turn: -112 },
          ) + fill(`M40 -190Q10 -60 -10 290H26Q40 -60 74 -186Z`, '#FFFFFF')
        : line('M6 -90V290', '#BFE4F0', 20)
      : '') +
    stage.player('girl', { x: 520, y: 620, high: 860, look: up > 0.2 ? 'fears' : 'pours', flip: true });
  // The picture shakes only while the arm is on its way, and is still before and after. The shake
  // is around the scene and not around the edges, which therefore stay put.
  return (
    place(seen(scene, mix(1.02, 1.2, done(time, 0.4, 1)), mix(60, 0, up), mix(0, 60, up)), {
      x: up > 0 && up < 1 ? 5 * Math.sin(time * 300) : 0,
    }) + edges(0.62)
  );
}

/** Eleven days, and a draught. */
function pages(time: number, stage: Stage) {
  const t = turned(time, stage);
  // It calls `page`, which is declared further down. That works because the first leaf is only
  // drawn after both exist; drawing one before `page` is set would throw.
  const leaf = (day: number, i: number) => {
    // Leaves come off one after the other, 0.055 apart, beginning at 0.18. The first has reached
    // (0.5 - 0.18) × 1.9 = 0.608 at t 0.5; the twelfth starts at 0.785 and is still in the air at
    // the end.
    const own = Math.max(0, (t - 0.18 - i * 0.055) * 1.9);
    // Not yet torn off: it lies flat on the pile.
    if (own <= 0) return place(page(day), { x: 0, y: 0 });
    const way = i % 2 ? 1 : -1;
    // Past 1.4 a leaf is more than 1000 to the side and is no longer drawn. Until then the sine
    // lifts it and the square pulls it down, while it spins and grows as if coming closer.
    return own > 1.4
      ? ''
      : place(page(day), {
          x: way * 760 * own + 90 * Math.sin(own * 8 + i),
          y: -330 * Math.sin(own * 2.2) + 190 * own * own,
          turn: way * 330 * own,
          scale: 1 + 0.5 * own,
        });
  };
  const page = (day: number) =>
    rect(-150, -150, 300, 360, '#F8EED6', 6) +
    rect(-150, -150, 300, 70, '#B8281E', 6) +
    writing('SEPTEMBER', 0, -114, 28, '#FFF4DC') +
    writing(`${day}`, 0, 66, 150, '#3A2618', 8);
  // The days 13 down to 2, so that the 2 is drawn last and lies on top. `day - 2` then makes it
  // the first to go. Below them lies the 14, which is drawn by itself and never torn.
  const left = Array.from({ length: 12 }, (_, i) => 2 + i).toReversed();
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E2226') +
    times(14, i => rect(-1200 + i * 180, -1300, 12, 2600, '#382A2E')) +
    shine(-420, 60, 860, '#FFB45A', 0.55) +
    place(disc(0, -176, 13, INK) + page(14), {}) +
    left.map(day => leaf(day, day - 2)).join('') +
    stage.player('clerk', { x: -440, y: 760, high: 960, look: t > 0.2 ? 'gasps' : 'tears' });
  // The view draws back from 1.1 to 0.98, to make room for the flying leaves.
  return seen(scene, mix(1.1, 0.98, done(time, 0.15, 0.6)), mix(-60, -20, time), 0) + edges(0.66);
}

/** It is right, and nobody else's is. */
function watch(time: number, stage: Stage) {
  const { told } = stage;
  const isBack = /\bback(?:wards?)?\b/.test(told);
  const isStopped = /\bstops?\b/.test(told);
  // How far the works have run, and the one value that drives hands and gears. Backwards makes it
  // negative, and a watch that stops holds it at 0.5: at time 0.8 a stopped one that runs
  // backwards has -0.5.
  const gone = (isBack ? -1 : 1) * (isStopped ? Math.min(time, 0.5) : time);
  const wind = /\bwind|\bkey\b/.test(told);
  // `turn` is in whole rounds, not degrees. The blade turns about 0, with a short tail of 34
  // behind the pivot and its tip 14 beyond `long`.
  const hand = (turn: number, long: number, wide: number) =>
    place(fill(`M${-wide} 34L${-wide * 0.4} ${-long}L0 ${-long - 14}L${wide * 0.4} ${-long}L${wide} 34Z`, INK), {
      turn: turn * 360,
    });
  // Fourteen teeth at 25.7 degrees close the circle. The middle one of the three gears turns
  // against the others.
  const gears = times(3, i =>
    place(
      times(14, j => place(rect(-6, -74, 12, 18, GOLD), { turn: j * 25.7 })) +
        disc(0, 0, 62, GOLD) +
        disc(0, 0, 44, BRASS) +
        disc(0, 0, 12, INK),
      { x: [-90, 70, 10][i], y: [90, 110, 10][i], turn: gone * 700 * (i % 2 ? -1 : 1), scale: [0.9, 0.7, 0.5][i] },
    ),
  );
  // The minute hand makes two rounds in the time the hour hand makes a sixth of one, the twelve to
  // one of a real dial; change one and the other must follow. The red hand is rounded down to
  // steps of 12 degrees and so ticks. Small marks skip each fifth place, where an hour mark
  // stands, and the marks at the quarters are longer.
  const dial =
    disc(0, 0, 330, '#6A4A1E') +
    disc(0, 0, 318, GOLD) +
    disc(0, 0, 286, BRASS) +
    disc(0, 0, 272, CREAM) +
    times(12, i => place(rect(-6, -254, 12, i % 3 ? 34 : 58, INK, 3), { turn: i * 30 })) +
    times(60, i => (i % 5 ? place(rect(-1.5, -254, 3, 16, INK), { turn: i * 6 }) : '')) +
    `<g opacity="0.28">${gears}</g>` +
    hand(0.3 + gone / 6, 140, 15) +
    hand(0.12 + gone * 2, 210, 10) +
    place(rect(-2.5, -226, 5, 280, '#C8343A'), { turn: Math.floor(gone * 30) * 12 }) +
    disc(0, 0, 15, BRASS) +
    fill('M-230 -130Q-150 -240 -10 -256Q-150 -200 -200 -90Z', '#FFFFFF', { opacity: 0.5 }) +
    place(
      rect(-34, -60, 68, 74, GOLD, 12) +
        times(5, i => rect(-28 + i * 13, -56, 5, 40, BRASS)) +
        line('M-60 -110A60 60 0 1 1 60 -110A60 60 0 1 1 -60 -110', GOLD, 17),
      { y: -330 },
    );
  // The same outline as the darker one that `scene` draws before the dial. With one behind and one
  // in front, the watch lies in the hand. A change to the shape has to be made in both.
  const palm =
    fill(
      'M-620 900Q-560 420 -470 300Q-440 200 -300 250Q-100 330 80 330Q300 330 400 220Q470 130 520 190Q550 250 470 350Q340 560 330 900Z',
      '#D89A74',
    ) + fill('M-620 900Q-560 420 -470 300Q-440 200 -300 250Q-420 300 -430 520Q-450 700 -440 900Z', '#B87A58');
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2C4A48') +
    shine(-330, -260, 900, '#FFCF8A', 0.5) +
    line('M0 -440Q-160 -560 -420 -430T-1000 -560', GOLD, 13, { strokeDasharray: '26 9' }) +
    fill(
      'M-620 900Q-560 420 -470 300Q-440 200 -300 250Q-100 330 80 330Q300 330 400 220Q470 130 520 190Q550 250 470 350Q340 560 330 900Z',
      '#C88A64',
    ) +
    place(dial, { y: 30, turn: 2 * sway(time, 1) }) +
    palm +
    (wind
      ? place(
          line('M0 0V-120', BRASS, 17) +
            disc(-34, -150, 40, BRASS) +
            disc(34, -150, 40, BRASS) +
            disc(-34, -150, 18, '#2C4A48') +
            disc(34, -150, 18, '#2C4A48'),
          { x: 96, y: 110, turn: 220 * time },
        )
      : '');
  // A loop stays at the middle of the zoom.
  return seen(scene, mix(1.02, 1.14, stage.isLoop ? 0.5 : time), 0, 0) + edges(0.6);
}

/** Behind you, very politely, it stops bleating. */
function rubbedOut(time: number, stage: Stage) {
  const t = turned(time, stage);
  // One value from 0 to 1 for the whole vanishing: it fades the animal, shrinks its shadow, drives
  // the crumbs and, from 0.7, lets the bell appear.
  const gone = done(t, 0.32, 0.74);
  // Rail, planks and mast are in one group and pitch together. The opacity is cut to two decimals
  // before it goes to the player.
  const scene =
    sky(['#3E94AC', '#9AD0D8', '#F2EED8'], -450, 150) +
    shine(430, -60, 460, '#FFF8DC', 0.8) +
    rect(-1300, 120, 2600, 200, '#3A8496') +
    times(12, i => line(`M${-1200 + ((i * 391) % 2400)} ${134 + i * 8}h140`, '#8AC0C8', 5)) +
    place(
      rect(-1300, 200, 2600, 24, '#4A2C1C') +
        times(22, i => rect(-1280 + i * 120, 210, 18, 120, '#6A4028', 6)) +
        rect(-1300, 316, 2600, 1200, '#9A683E') +
        times(13, i => line(`M${-600 + i * 100} 316L${-1300 + i * 210} 900`, '#7A5030', 6)) +
        rect(-640, -1200, 50, 1560, '#4A2C1C') +
        line('M-610 -430L-1100 330M-610 -430L-180 310', '#3A2A22', 6),
      { turn: 1.4 * sway(time, 2) },
    ) +
    disc(60, 412, 170 * (1 - gone), '#3A2418', 14, { opacity: 0.4 }) +
    stage.player('beast', { x: 60, y: 412, high: 560, look: 'a', opacity: Number((1 - gone).toFixed(2)) }) +
    // Somebody has a rubber: there are crumbs, and a line where it was.
    many(60, 7, ({ between }) => {
      // Each crumb has its own pace. One with 1.25 is through when `gone` is at 0.8. On its way it
      // falls 150 and fades, so it is invisible by the time it is dropped.
      const own = gone * between(0.8, 1.5);
      return own > 0 && own < 1
        ? disc(60 + between(-200, 200), 190 + between(-170, 190) + 150 * own, between(3, 10), '#F4E8CC', undefined, {
            opacity: 1 - own,
          })
        : '';
    }) +
    (gone > 0.7
      ? place(
          line('M-26 -60Q0 -86 26 -60', '#8A3A2E', 10) +
            fill('M-34 0Q-30 -60 0 -62Q30 -60 34 0Z', GOLD) +
            rect(-40, -6, 80, 13, BRASS, 6) +
            disc(0, 12, 10, INK),
          { x: 90, y: 404, scale: 1.1 },
        ) + shine(90, 370, 130, '#FFE9A0', 0.5 * gone)
      : '');
  return seen(scene, mix(1.04, 1.24, done(time, 0.3, 1)), 50 * time, mix(0, 90, done(time, 0.3, 1))) + edges(0.5);
}

/**
 * The keys under `players` and `looks` are the strings that the drawing functions hand to
 * `stage.player`; rename one and the other must follow. `watch` has no figures and so no
 * `players`.
 */
export const scraps = {
  prompter: {
    tells: [/\bprompters?\b/, /\b(?:whisper\w*|box|torch|book|line)\b/],
    unless: /\b(?:looks down|forg\w*|towards? the prompter\w*|outside)\b/,
    shows:
      'prompter box stage theatre torch flashlight book whisper line word actress actor sit read play under dark text woman man give say old her',
    // A word for a man makes the prompter a man; otherwise it is a woman. The same words describe
    // both apart from that.
    players: told => ({
      prompter: {
        told: /\b(?:he|his|man|boy)\b/.test(told)
          ? 'a young man with brown hair and glasses in a grey jumper'
          : 'a young woman with brown hair and glasses in a grey jumper',
        looks: { reads: { pose: 'hold', feel: 'calm' }, whispers: { pose: 'hold', feel: 'shout' } },
      },
      actor: { told: 'an old woman with white hair in a red gown', size: 0.6, looks: { stands: { pose: 'stand' } } },
    }),
    draw: prompter,
  },
  sleepwalkers: {
    tells: [
      /\bsleep ?walk\w*|\bin their sleep|\beyes closed|\basleep\b/,
      /\b(?:people|everyone|everybody|neighbou?rs|villagers|whole street|children)\b/,
      /\bwalk\w*/,
    ],
    unless: /\b(?:train|bed|dance\w*|plane|bridge)\b/,
    shows:
      'sleepwalk sleepwalker sleep eye close people everyone everybody neighbour neighbor villager child street house walk pyjama pajama door night out row village same arm slowly line',
    // Builds `one0`, `one1` and `one2`, which `sleepwalkers` asks for by `i % 3`. A fourth
    // description would go unused until that remainder changes. `as const` keeps the pose and the
    // feeling from widening to plain strings.
    players: (): Record<string, Player> =>
      Object.fromEntries(
        [
          'a man in blue pyjamas',
          'a woman with long dark hair in a white dress',
          'an old man with a white beard in a green robe',
        ].map((told, i) => [
          `one${i}`,
          { told, size: 0.5, looks: { walks: { pose: 'hug' as const, feel: 'asleep' as const } } },
        ]),
      ),
    draw: sleepwalkers,
  },
  drain: {
    tells: [
      /\b(?:sink|drain|plughole|washbasin|bathtub)\b/,
      /\b(?:hand|fingers|arm)\b/,
      /\b(?:comes?|reach\w*|grabs?|crawls?|out)\b/,
    ],
    unless: /\b(?:cat|dog|washes|washing|ring)\b/,
    shows:
      'sink drain plughole washbasin bathtub hand finger arm come reach grab crawl out girl woman boy man milk glass pour water kitchen bathroom dark green creepy down tap',
    // "boy" is tested first. "she" makes a woman only where no girl is told, since a girl is often
    // "she" too. The name stays `girl` in each case, because `drain` asks for that.
    players: told => ({
      girl: {
        told: /\bboy\b/.test(told)
          ? 'a boy with black hair in a yellow shirt'
          : /\b(?:woman|she)\b/.test(told) && !/\bgirl/.test(told)
            ? 'a woman with dark hair in a white shirt'
            : 'a girl with black curly hair in a yellow dress',
        looks: { pours: { pose: 'offer', feel: 'calm' }, fears: { pose: 'recoil', feel: 'fear' } },
      },
    }),
    draw: drain,
  },
  pages: {
    tells: [/\bcalend[ae]r\b/, /\bpages?\b/, /\b(?:tears?|rips?|fl(?:y|ies)|falls?|blow\w*|away|off)\b/],
    unless: /\b(?:burn\w*|fire|book)\b/,
    shows:
      'calendar page tear rip fly fall blow away off eleven day clerk man woman wind wall wig september month out candle',
    players: () => ({
      clerk: {
        told: 'a man with white curly hair in a brown coat',
        looks: { tears: { pose: 'reach', feel: 'calm' }, gasps: { pose: 'recoil', feel: 'surprise' } },
      },
    }),
    draw: pages,
  },
  watch: {
    tells: [
      /\bpocket ?watch\b/,
      /\b(?:close-?up|close up|hand|tick\w*|wind\w*|loop|palm|opens?|backwards?|stops?|cover)\b/,
    ],
    unless: /\b(?:rabbit|ear|shakes? (?:his|her)|gives?|steals?|drops?|train|falls?|throws?|table)\b/,
    shows:
      'pocket watch pocketwatch close closeup tick wind key palm hand gold golden stop backward clockmaker watchmaker woman man old little hold move turn run open gear chain cover',
    draw: watch,
  },
  rubbedOut: {
    tells: [
      /\b(?:goat|sheep|dog|cat|parrot)\b/,
      /\b(?:fad\w*|disappear\w*|vanish\w*|rubbed out|erased|dissolv\w*)\b/,
      /\b(?:ship|deck|boat|pirate)\b/,
    ],
    shows:
      'goat sheep dog cat parrot fade disappear vanish rub erase dissolve ship deck boat pirate bell leave only left away air slowly behind captain sea',
    players: told => {
      // The animal named first in the text, or a goat if there is none. The list is the same as in
      // the first pattern of `tells`; an animal added only there would be drawn as a goat.
      const kind = /\b(goat|sheep|dog|cat|parrot)\b/.exec(told)?.[1] ?? 'goat';
      return { beast: { told: `a white ${kind}`, size: 0.7, looks: { a: {} } } };
    },
    draw: rubbedOut,
  },
} satisfies Record<string, Tableau>;
