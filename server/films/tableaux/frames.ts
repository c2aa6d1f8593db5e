/*
 * Draws three eerie scenes as SVG markup, each computed afresh from a time and a stage, with
 * nothing kept between calls. A drawing function first turns time into a few numbers, such as a
 * gaze, a knock strength or a step count, then builds its figures as strings and joins them back
 * to front, so the order of concatenation decides what covers what. When the stage is not a loop,
 * those numbers tell a story with cues between 0 and 1; when it is, the story's one-way changes
 * are mostly held at fixed values. The exported table ties each function to the word patterns and
 * vocabulary that go with it.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sway,
  type Tableau,
  times,
} from './kit';
import { falling } from './rain';

/** What looks back, and what wants to come in. */

/** A face in oil: its eyes go wherever we go. */
function portraitWatches(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // The pattern has no i flag, so only lower-case words match. A lone "he" or "his" anywhere in
  // the text is enough to choose the man, whoever it refers to.
  const isMan = /\b(?:man|count|king|lord|grandfather|captain|he|his)\b/.test(told);
  // Outside a loop the portrait blinks whatever the text says; in a loop it needs a word starting
  // with "blink".
  const blinks = /\bblink\w*/.test(told) || !isLoop;
  const smiles = /\b(?:smil\w*|grin\w*|laugh\w*)\b/.test(told) ? done(time, 0.66, 0.8) : 0;
  // One x drives both the gaze and the passing candle, which keeps them in step. The story makes a
  // single crossing from -300 to 300 and has stopped by 0.62, before the first blink.
  const x = isLoop ? 260 * sway(time) : mix(-300, 300, done(time, 0.14, 0.62));
  const look = x / 300;
  // Each blink lasts for less than 0.02 either side of its moment, so the first runs from 0.70 to
  // 0.74. The lids keep 0.08 of their height, leaving a slit about 2 units high above the eye line
  // instead of 26, and the iris is skipped because it would spill over that slit.
  const shut = blinks && [0.72, 0.9].some(at => Math.abs(time - at) < 0.02) ? 0.08 : 1;
  // Starts at 0.74, just as the first blink ends, and draws the pupils back to the centre. With
  // look at 1 their offset goes from 20 to 0, so the eyes stop following the candle and face
  // straight out.
  const knows = isLoop ? 0 : done(time, 0.74, 0.8);
  const eye = (side: number) =>
    place(
      fill(`M-34 0Q0 ${-26 * shut} 34 0Q0 ${22 * shut} -34 0Z`, '#E8DCC4') +
        (shut > 0.5
          ? disc(20 * look * (1 - knows), 0, 14, '#3A2A1E') +
            disc(20 * look * (1 - knows), 0, 7, '#0E0A0A') +
            disc(20 * look * (1 - knows) + 4, -5, 3, '#FFFFFF')
          : '') +
        line(`M-38 -2Q0 ${-32 * shut} 38 -2`, '#2A1C16', 6) +
        line('M-40 -34Q0 -50 40 -32', '#4A3224', 9),
      { x: side * 52, y: -60, flip: side < 0 },
    );
  // Long hair comes before the shoulders and face so that it hangs behind them, while the hairline
  // comes after to overlap the forehead. The cracks go on last, over everything painted. Their
  // places come from i alone, for example 6 * 97 % 560 = 22 gives y = -298, so they stay put from
  // frame to frame.
  const picture =
    rect(-250, -330, 500, 660, '#3A2E26') +
    shine(-40, -60, 330, '#8A6A44', 0.6) +
    (isMan
      ? ''
      : fill('M-120 -90Q-130 -250 0 -256Q130 -250 120 -90Q150 60 110 150H-110Q-150 60 -120 -90Z', '#2E1E18')) +
    fill('M-230 330Q-216 130 -80 100H80Q216 130 230 330Z', isMan ? '#2A2C3A' : '#5E2430') +
    fill('M-44 60H44L60 130Q0 170 -60 130Z', '#C8A884') +
    fill('M-98 -90Q-100 -210 0 -214Q100 -210 98 -90Q96 20 46 66Q0 92 -46 66Q-96 20 -98 -90Z', '#D8B890') +
    fill('M40 -206Q100 -190 98 -90Q96 20 46 66Q24 78 6 80Q90 -20 40 -206Z', '#5A3A24', { opacity: 0.3 }) +
    eye(-1) +
    eye(1) +
    line('M2 -40Q20 -6 2 4', '#8A5E40', 7) +
    line(`M-32 ${34 - 10 * smiles}Q0 ${36 + 22 * smiles} 32 ${34 - 10 * smiles}`, '#8A3A34', 8) +
    fill(
      isMan
        ? 'M-104 -90Q-120 -236 0 -240Q120 -236 104 -90Q90 -160 40 -180Q-50 -176 -84 -150Z'
        : 'M-106 -70Q-124 -236 0 -240Q124 -236 106 -70Q90 -150 0 -190Q-90 -150 -106 -70Z',
      '#3A261C',
    ) +
    (isMan
      ? fill('M-60 10Q0 -10 60 10Q50 26 20 20Q0 14 -20 20Q-50 26 -60 10Z', '#3A261C') +
        fill('M-60 130L0 170L60 130L70 220L0 190L-70 220Z', '#E8DCC4')
      : disc(0, 150, 15, '#E0B050') + line('M-70 120Q0 170 70 120', '#E0B050', 6)) +
    times(13, i =>
      line(`M${-240 + i * 40} ${-320 + ((i * 97) % 560)}l${24 + (i % 3) * 14} ${30 + (i % 4) * 9}`, '#000000', 2.5, {
        opacity: 0.3,
      }),
    );
  // The canvas is 500 by 660 inside an opening of 544 by 712, leaving a narrow dark border all
  // round. The candle is joined after the picture so it passes in front, and at 1.9 times x it
  // travels from -570 to 570, well beyond the frame's edges at 324 on both sides.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3A2230') +
    times(15, i => rect(-1290 + i * 180, -1300, 80, 2600, '#41283A')) +
    rect(-1300, 360, 2600, 900, '#2A1A20') +
    rect(-1300, 350, 2600, 16, '#5E3E40') +
    place(rect(-330, -414, 660, 830, '#000000', 20, { opacity: 0.35 }), { x: 16, y: 20 }) +
    rect(-324, -410, 648, 820, '#A87A34', 18) +
    rect(-300, -386, 600, 772, '#D8AC58', 10) +
    rect(-272, -356, 544, 712, '#8A6228', 6) +
    [-1, 1]
      .map(sx =>
        [-1, 1].map(sy => disc(sx * 306, sy * 392, 34, '#E8C070') + disc(sx * 306, sy * 392, 17, '#A87A34')).join(''),
      )
      .join('') +
    picture +
    // A candle that goes past it: somebody is walking there.
    shine(x * 1.9, 150, 560, '#FFB85A', 0.6) +
    place(
      rect(-13, 0, 26, 400, '#F4E8CC', 5) +
        fill('M0 0Q-26 -30 0 -84Q26 -30 0 0Z', '#FF9A2E') +
        fill('M0 -4Q-13 -22 0 -54Q13 -22 0 -4Z', '#FFF0A8'),
      { x: x * 1.9, y: 330, turn: 2 * sway(time, 3) },
    ) +
    place(
      fill('M-60 40Q-70 -30 0 -34Q70 -30 60 40L50 200H-50Z', '#D8A078') +
        line('M-50 -4Q0 -20 50 -4M-54 16Q0 0 54 16', '#9A6448', 5, { opacity: 0.5 }),
      { x: x * 1.9, y: 420 },
    );
  // The push in begins at 0.6 and overlaps the blinks and the returning gaze. A loop stays at 0.1,
  // which gives a steady scale of 1.05.
  const near = isLoop ? 0.1 : done(time, 0.6, 1);
  return seen(scene, mix(1, 1.5, near), 0, mix(0, -50, near)) + dark(0.1) + edges(0.75);
}

/** It is the tenth floor. */
function knocksPane(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isHand = !/\bface\b/.test(told);
  const beats = [0.2, 0.28, 0.36, 0.62, 0.7, 0.78];
  // Each knock is a spike that reaches 1 on its beat and falls to nothing 1/26, about 0.038, away.
  // Beats within a group are 0.08 apart, so the strength drops to zero between them and every
  // knock reads separately; closer beats would run together. The leading 0 stops the value going
  // negative between knocks.
  const hit = Math.max(0, ...beats.map(at => 1 - Math.abs(time - at) * 26));
  // The hand is fully up by 0.18, just ahead of the first beat at 0.2. A loop has it in place from
  // the start.
  const comes = isLoop ? 1 : done(time, 0.06, 0.18);
  // Waits until 0.84, after the last knock has died away near 0.82.
  const face = isLoop ? 0 : done(time, 0.84, 0.92);
  const skin = '#A8B8C0';
  // Drawn around its own origin with the knuckles on top and the sleeve hanging below. At its
  // lowest, y = 620, even the knuckles are under the sill at 330, so the wall hides the hand until
  // it rises.
  const hand =
    line('M0 60Q40 240 20 520', '#1A1E2C', 120) +
    line('M0 20V110', skin, 74) +
    fill('M-76 30Q-92 -50 -56 -80H58Q94 -50 78 30Q60 74 0 76Q-60 74 -76 30Z', skin) +
    times(4, i => disc(-46 + i * 31, -62, 24, skin, 30) + line(`M${-46 + i * 31} -46v26`, '#6A7A84', 4)) +
    line('M-70 20Q-20 50 44 24', '#6A7A84', 5, { opacity: 0.7 });
  // Everything outdoors comes first, then four wall slabs leave an opening from -490 to 490 across
  // and -420 to 330 down. They act as the mask for the city, rain, face and hand, so anything
  // meant to be outside must be joined before them. The rings on the glass have their smallest
  // radius, 90 for the inner one, at the peak of a knock and widen as it fades.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#0A1020') +
    times(
      14,
      i =>
        rect(-950 + i * 140, 60 - ((i * 71) % 190), 126, 700, i % 2 ? '#141C34' : '#182240') +
        times(5, j =>
          rect(
            -936 + i * 140 + (j % 2) * 56,
            90 + Math.floor(j / 2) * 80,
            34,
            44,
            (i + j) % 3 ? '#0E1428' : '#D8A85A',
            2,
          ),
        ),
    ) +
    shine(300, 260, 500, '#5A6AA8', 0.4) +
    falling(140, 4, time) +
    (face > 0
      ? `<g opacity="${face}">${fill('M-130 -40Q-140 -220 0 -226Q140 -220 130 -40Q120 110 0 150Q-120 110 -130 -40Z', skin) + [-56, 56].map(x => disc(x, -50, 38, '#0A0C14', 46) + disc(x, -46, 7, '#FFFFFF')).join('') + fill('M-70 60Q0 40 70 60Q40 130 0 130Q-40 130 -70 60Z', '#0A0C14')}</g>`
      : '') +
    (isHand ? place(hand, { x: 210, y: mix(620, 90, comes) - 10 * hit, scale: 1.1 + 0.08 * hit, turn: -6 }) : '') +
    // The glass, and the room on this side of it.
    (hit > 0.1
      ? times(2, i =>
          disc(210, 40, 90 + 70 * i + 60 * (1 - hit), 'none', undefined, {
            stroke: '#DCE8FA',
            strokeWidth: 6,
            opacity: 0.5 * hit,
          }),
        )
      : '') +
    shine(210, 40, 120, '#E4F0FF', 0.35 * comes) +
    fill('M-470 -100L-190 -420H-40L-470 90Z', '#FFFFFF', { opacity: 0.05 }) +
    rect(-1300, -1300, 810, 2600, '#3A2E3C') +
    rect(490, -1300, 810, 2600, '#3A2E3C') +
    rect(-1300, -1300, 2600, 880, '#3A2E3C') +
    rect(-1300, 330, 2600, 1000, '#3A2E3C') +
    line('M-490 -420H490V330H-490ZM0 -420V330', '#7A6A6E', 30) +
    rect(-540, 330, 1080, 40, '#8A7A7C', 6) +
    [-1, 1]
      .map(
        side =>
          fill(`M${side * 470} -440Q${side * 430} 0 ${side * 500} 380H${side * 760}V-440Z`, '#5E3040') +
          times(4, i =>
            line(
              `M${side * (520 + i * 52)} -430Q${side * (500 + i * 56)} 0 ${side * (530 + i * 52)} 370`,
              '#4A2432',
              9,
            ),
          ),
      )
      .join('') +
    place(
      rect(-50, -16, 100, 16, '#4A3A3A', 4) +
        line('M0 -16V-120', '#8A7A5A', 9) +
        fill('M-70 -110L-40 -200H40L70 -110Z', '#E8B86A') +
        shine(0, -130, 260, '#FFB85A', 0.5 * (hit > 0.5 ? 0.5 : 1)),
      { x: -330, y: 330 },
    );
  const near = isLoop ? 0.1 : done(time, 0.1, 0.9);
  // The shake is scaled by hit, so the picture is still between knocks and moves at most 5 units
  // during one. The edges are added outside the shaken group and do not move with it.
  return (
    place(seen(scene, mix(1, 1.24, near), mix(0, 50, near), mix(0, -20, near)), { y: 5 * hit * Math.sin(time * 300) }) +
    edges(0.72)
  );
}

/** He doesn't sell them. */
function clown(time: number, stage: Stage) {
  const { isLoop } = stage;
  // The lamp goes out 0.03 before each moment and returns 0.02 after it. The step count changes
  // inside that gap, at 0.3 within 0.27 to 0.32 for instance, and the clown is not drawn while it
  // is dark, so the jump is never seen. The next line repeats these times and must be kept equal.
  const flickers = !isLoop && [0.3, 0.5, 0.68, 0.84].some(at => time > at - 0.03 && time < at + 0.02);
  const steps = isLoop ? 1 : [0.3, 0.5, 0.68, 0.84].filter(at => time > at).length;
  // Indexed by steps, which runs from 0 to 4, as is the foot list below. A further flicker time
  // needs another entry in both, since the exclamation mark only silences the type check.
  const size = [0.62, 0.78, 1, 1.4, 2.3][steps]!;
  // The feet move down the picture as the figure grows, which reads as coming nearer. The middle
  // of the head still rises, from 330 - 490 * 0.62, about 26, to 820 - 490 * 2.3 = -307.
  const foot = [330, 350, 390, 500, 820][steps]!;
  const grin = steps > 2 ? 1 : 0.5;
  // The soles rest on y = 0 and the body is built upwards in negative y, so scaling leaves the
  // feet where they are placed. The balloon string is tied at the raised glove, and moving that
  // arm means moving the balloon as well.
  const figure =
    line('M-40 -140L-46 -14M40 -140L46 -14', '#D8D4E0', 54) +
    fill('M-110 0Q-110 -34 -60 -34Q-14 -30 -16 0ZM110 0Q110 -34 60 -34Q14 -30 16 0Z', '#8A2430') +
    fill('M-96 -380Q-120 -230 -78 -120H78Q120 -230 96 -380Q0 -410 -96 -380Z', '#E4E0EA') +
    times(3, i => disc(0, -340 + i * 74, 19, '#B8283A')) +
    line('M-88 -364Q-150 -290 -130 -200', '#E4E0EA', 44) +
    disc(-130, -186, 22, '#F4F0F4') +
    line('M88 -364Q156 -360 150 -440', '#E4E0EA', 44) +
    disc(150, -456, 22, '#F4F0F4') +
    times(9, i => disc(-80 + i * 20, -388 + 6 * Math.sin(i), 19, i % 2 ? '#F8F4F8' : '#B8283A')) +
    disc(-78, -520, 44, '#C8401E', 50) +
    disc(78, -520, 44, '#C8401E', 50) +
    disc(-60, -560, 34, '#D8501E') +
    disc(60, -560, 34, '#D8501E') +
    disc(0, -490, 78, '#F8F4F0', 92) +
    [-30, 30]
      .map(
        x =>
          fill(`M${x - 17} -470L${x} -560L${x + 17} -470Z`, '#2A3A6A', { opacity: 0.8 }) +
          disc(x, -508, 17, '#0E0A14', 20) +
          disc(x, -506, 5, '#FFE04A'),
      )
      .join('') +
    disc(0, -474, 17, '#D8202E') +
    fill(
      `M-56 -450Q0 ${-430 + 24 * grin} 56 -450Q40 ${-410 + 40 * grin} 0 ${-406 + 40 * grin}Q-40 ${-410 + 40 * grin} -56 -450Z`,
      '#B8182A',
    ) +
    line(`M-42 ${-438 + 8 * grin}Q0 ${-420 + 22 * grin} 42 ${-438 + 8 * grin}`, '#F8F4E0', 9, {
      strokeDasharray: '7 4',
    }) +
    place(
      line('M0 0Q20 -60 6 -130', '#E4E8F0', 4) +
        fill('M6 -130Q-70 -190 -70 -246Q-70 -320 6 -322Q82 -320 82 -246Q82 -190 6 -130Z', '#D8202E') +
        fill('M-40 -250Q-38 -292 -8 -300Q-26 -276 -28 -246Z', '#FFFFFF', { opacity: 0.55 }),
      { x: 150, y: -470, turn: 5 * sway(time, 2) },
    );
  // Glow, beam and pool of light are all dropped together when the lamp is out. The clown follows
  // the beam so that he stands in front of it, and the fog comes last to drift across him. Each
  // step also shifts him 28 to the right, from -110 to 2 by the fourth.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#0C1020') +
    times(
      8,
      i =>
        rect(-1000 + i * 270, -190 - ((i * 71) % 130), 254, 560, i % 2 ? '#141A30' : '#182038') +
        times(4, j => rect(-970 + i * 270 + (j % 2) * 110, -120 + Math.floor(j / 2) * 130, 60, 80, '#0C1122', 3)),
    ) +
    rect(-1300, 250, 2600, 1100, '#1A1C2C') +
    line('M-220 330V-330Q-220 -390 -130 -390', '#2A2E42', 22) +
    (flickers
      ? disc(-112, -372, 34, '#4A4A50', 20)
      : disc(-112, -372, 34, '#FFF4CC', 20) +
        shine(-112, -366, 300, '#FFD890', 0.85) +
        fill('M-150 -360L-520 500H300L-74 -360Z', '#FFE4A8', { opacity: 0.13 }) +
        disc(-110, 360, 360, '#FFD890', 56, { opacity: 0.25 })) +
    (flickers
      ? ''
      : disc(-110 + steps * 28, foot + 4, 120 * size, '#000000', 13 * size, { opacity: 0.5 }) +
        place(figure, { x: -110 + steps * 28, y: foot, scale: size })) +
    times(5, i => shine(-760 + i * 380 + 60 * sway(time, 1, i / 5), 330, 380, '#8A94B8', 0.25));
  // The view keeps one scale throughout; the approach comes entirely from the clown's own size and
  // position.
  return seen(scene, 1.02, 0, 0) + dark(flickers ? 0.5 : 0.04) + edges(0.72);
}

/**
 * Joined to the front of all three vocabularies below, so a word added here reaches every scene.
 */
const SPOOKY =
  'creepy scary horror spooky haunted ghost old dark night house room wall hall mansion museum gallery castle lamp light candle flicker slow slowly suddenly move look stare watch follow me us camera';
/**
 * The satisfies check holds each entry to the Tableau shape while keeping the exact keys in the
 * type. None of the patterns has a g flag; adding one would make repeated test calls on the same
 * pattern depend on where the last match ended.
 */
export const frames = {
  painting: {
    tells: [
      /\b(?:painting|portrait)(?:'s|s)?\b/,
      /\b(?:eyes?|blink\w*|follow\w*|star\w*|mov\w*|alive|watch\w*|look\w*|smil\w*|haunted|creepy)\b/,
    ],
    unless:
      /\b(?:paints|painter|artist|museum guard|steals?|thief|two|cat|dog|family portrait of|king|queen|stag|throws?|burn\w*|of my|close[- ]up portrait|crown\w*|knight)\b/,
    shows: `${SPOOKY} painting portrait eye blink move alive come life smile grin frame hang turn head face woman man lady count count grandfather grandmother captain walk pass by`,
    draw: portraitWatches,
  },
  knockspane: {
    tells: [/\b(?:knock\w*|tap\w*|scratch\w*|bang\w*)\b/, /\b(?:window|glass|pane)\b/],
    unless:
      /\b(?:porthole|space\w*|submarine|fish|stones?|pebbles?|romeo|lover|boy|girl throws|cat|bird|woodpecker|tank|station|car|train|ship|branch|under ?water|astronaut)\b/,
    shows: `${SPOOKY} knock tap scratch bang window glass pane hand finger face outside from floor tenth ten high apartment flat rain someone something somebody bedroom want in inside curtain nail`,
    draw: knocksPane,
  },
  clownlamp: {
    tells: [
      /\bclowns?\b/,
      /\b(?:balloons?|street ?lamp|lamp\w*|night|creepy|scary|horror|stand\w*|stare\w*|dark|street|smil\w*|grin\w*)\b/,
    ],
    unless:
      /\b(?:circus|car|kids|children|birthday|cries|crying|juggl\w*|funny|two|doll|pie|sewer|corridor|hallway|sad|train|dressing)\b/,
    shows: `${SPOOKY} clown balloon red street streetlamp lamp streetlight stand stare smile grin wave closer near come hold face wait at end fog alone`,
    draw: clown,
  },
} satisfies Record<string, Tableau>;
