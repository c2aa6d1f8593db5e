/*
 * Draws five animated scenes about machines and far-off settlements as SVG markup, one frame per
 * call. Each scene function gets a moment, time, and a stage whose told text is searched with
 * regular expressions to choose colours, props and cast. The moment is cut into stretches of
 * progress with done, those numbers pass through mix into positions and opacities, and the pieces
 * are joined from back to front, because later markup covers earlier markup. The functions keep no
 * state of their own between calls. The table at the end joins each of them to its word patterns
 * and vocabulary.
 */
import { group, place } from '../../../assets/src/lib/svg';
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
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { hills } from './lands';
import { globeOf } from './leavings';
import { oneIn } from './pair';
import { stars } from './space';
import { tinkid, tinOf } from './tinfolk';
import { MANE, visage } from './visage';
import { WORN } from './words';
import { above } from './worlds';

/** Who makes machines, what becomes of them, and where people go with them. */

const finger = (d: string, tone: string, wide: number, edge = '') =>
  line(d, tone, wide) + (edge ? line(d, edge, 4, { strokeDasharray: '2 40', opacity: 0.8 }) : '');

/** There is a finger's breadth between them, and then there isn't. */
function sparkhands(time: number, stage: Stage) {
  const t = turned(time, stage);
  const near = done(t, 0.04, 0.6);
  // Contact starts at 0.58, a little before near completes at 0.6, so the light is already growing
  // as the last of the gap closes. The rays and the sparks are left out while met is 0.
  const met = done(t, 0.58, 0.66);
  // Each arm takes half of the gap, in opposite directions. At the start that puts the machine at
  // 6 + 165 = 171 and the human at -171. Once near is 1 they rest at 6 and -6, and the two
  // fingertips, both drawn around x = 2, overlap through their thickness.
  const gap = mix(330, 0, near);
  const isChild = /\b(?:child|boy|girl|baby|kid)\b/.test(stage.told);
  const [skin, shade] = /\b(?:black|african|dark)\b/.test(stage.told) ? ['#8A5A3E', '#6A4029'] : ['#E8B48E', '#C88A64'];
  const human =
    line('M-900 130Q-560 110 -330 30', '#B8504A', 190) +
    line('M-900 170Q-560 150 -340 66', '#7E2E34', 90, { opacity: 0.5 }) +
    line('M-420 46Q-330 20 -250 0', skin, 104) +
    fill('M-330 -62Q-190 -100 -120 -60Q-90 10 -130 66Q-230 104 -340 66Z', skin) +
    finger('M-150 60Q-90 110 -110 150', skin, 40) +
    finger('M-140 44Q-50 84 -60 128', skin, 40) +
    finger('M-130 10Q-36 30 -24 70', skin, 42) +
    finger('M-140 -36Q-60 -54 -2 -20', skin, 44) +
    disc(2, -18, 20, skin, 18) +
    fill('M0 -34Q20 -30 20 -16Q8 -14 -2 -22Z', '#F8DCC8') +
    finger('M-260 -50Q-210 -110 -150 -104', skin, 42) +
    line('M-230 60Q-170 78 -130 62M-120 -10Q-100 10 -102 34', shade, 6);
  const [steel, light, deep] = ['#8A9AAC', '#D0DAE4', '#3A4658'];
  const joint = (x: number, y: number, r = 15) => disc(x, y, r, deep) + disc(x, y, r * 0.5, '#7FF0FF');
  // Each entry holds a finger's path and then the point for its knuckle, which repeats the middle
  // point of that path: M124 6L46 26L30 64 bends at 46, 26. Move one and the other has to follow,
  // or the glowing joint leaves the finger. The pointing finger ends at 2, -18, where the human
  // fingertip is drawn too.
  const machine =
    line('M900 -130Q560 -110 330 -30', steel, 170) +
    line('M900 -170Q560 -150 330 -70', light, 50) +
    times(4, i => line(`M${820 - i * 130} ${-210 + i * 24}l${-14} 150`, deep, 15)) +
    disc(290, -16, 64, deep) +
    disc(290, -16, 36, '#7FF0FF', 36, { opacity: 0.5 + 0.5 * met }) +
    fill('M310 -80Q180 -96 112 -56Q84 0 118 56Q220 92 316 52Z', steel) +
    fill('M310 -80Q180 -96 112 -56Q100 -34 100 -12Q200 -40 316 -34Z', light) +
    [
      ['M140 50L100 100L116 142', 100, 100],
      ['M132 36L64 74L72 120', 64, 74],
      ['M124 6L46 26L30 64', 46, 26],
      ['M128 -34L60 -46L2 -18', 60, -46],
      ['M230 -72L180 -118L140 -110', 180, -118],
    ]
      .map(
        ([d, x, y]) =>
          line(String(d), deep, 46) +
          line(String(d), steel, 34) +
          line(String(d), light, 8, { opacity: 0.7 }) +
          joint(Number(x), Number(y)),
      )
      .join('');
  // A white flash that peaks at t = 0.64 and reaches 0 about 0.14 to either side. At t = 0.54 it
  // is 1 - 0.7 = 0.3, and the veil takes half of that, 0.15.
  const burst = Math.max(0, 1 - Math.abs(t - 0.64) * 7);
  const scene =
    sky(['#0E1030', '#2E2A62', '#7A4A7E'], -450, 450) +
    starlight(90, 460, { time }) +
    shine(-420, 0, 620, '#FFB07A', 0.4) +
    shine(420, 0, 620, '#5AC8F8', 0.4) +
    shine(0, 0, 300 + 500 * met, '#FFFFFF', 0.25 + 0.65 * met) +
    (met > 0
      ? times(18, i =>
          place(fill('M-5 0L0 -560L5 0Z', i % 2 ? '#FFE9B0' : '#BFF4FF', { opacity: 0.4 * met }), {
            turn: i * 20 + 20 * time,
          }),
        )
      : '') +
    place(machine, { x: 6 + gap * 0.5 + 4 * sway(time, 2), y: -4 }) +
    place(human, { x: -6 - gap * 0.5, y: 8 + 4 * sway(time, 2, 0.3), scale: isChild ? 0.84 : 1 }) +
    (met > 0
      ? shine(0, -16, 160, '#FFFFFF', 0.9) +
        many(34, 5, ({ between, next }) => {
          // Each spark starts at its own phase and makes three flights between time 0 and 1. With
          // a phase of 0.5 at time 0.25, 1.25 wraps to 0.25, a quarter of the way out. A whole
          // number of flights brings the sparks back to where they began.
          const own = (next() + time * 3) % 1;
          const a = between(0, 6.283);
          return disc(360 * own * Math.cos(a), -16 + 280 * own * Math.sin(a), 7 * (1 - own) + 2, '#FFF4C8', undefined, {
            opacity: met * (1 - own),
          });
        })
      : '');
  return seen(scene, mix(0.94, 1.1, done(t, 0.2, 0.9)), 0, 0) + dark(0.5 * burst, '#FFFFFF') + edges(0.45);
}

/** It is alive, and it has a question. */
function laboratory(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const one = oneIn(told.replace(/\b(?:robot|android)\b/g, ''));
  const isMad = /\b(?:mad|crazy|evil|old|professor)\b/.test(told);
  // Pull the lever, charge, wake, rejoice, in that order. charge is a product: it rises from 0.24
  // to 0.5 and dies from 0.54 to 0.62. lives starts at 0.56, so the machine wakes while the
  // current is still fading. Move one of these windows without its neighbours and the waking comes
  // loose from the bolts.
  const [pulls, charge, lives, glad] = [
    done(t, 0.1, 0.24),
    done(t, 0.24, 0.5) * (1 - done(t, 0.54, 0.62)),
    done(t, 0.56, 0.68),
    done(t, 0.74, 0.86),
  ];
  // Lightning behind the window, lit for one tick in three out of fifty: time 0.3 is tick 15 and
  // flashes, 0.32 is tick 16 and does not. It needs a charge above 0.2.
  const flash = charge > 0.2 && Math.floor(time * 50) % 3 === 0 ? 1 : 0;
  const bolt = (x: number, y: number, long: number, i: number) => {
    // Six bends, each a sixth of the length further down and moved sideways by -35 to 34. The
    // remainder is built from the bolt, the bend and a tick of time, so the shape jumps forty
    // times yet is the same whenever the same moment is drawn. For the first bend of bolt 1 at
    // time 0, 37 - 35 = 2 takes x from -10 to -8.
    const bends = times(
      6,
      j => `L${x + (((i * 37 + j * 61 + Math.floor(time * 40) * 29) % 70) - 35)} ${y + ((j + 1) * long) / 6}`,
    );
    return (
      line(`M${x} ${y}${bends}`, '#BFF4FF', 8, { opacity: charge }) +
      line(`M${x} ${y}${bends}`, '#FFFFFF', 3, { opacity: charge })
    );
  };
  const coil = (x: number) =>
    rect(x - 16, -180, 32, 480, '#4A3A34') +
    times(9, i => disc(x, -130 + i * 34, 44, '#C87A3A', 9)) +
    disc(x, -200, 52, '#C8D2DE') +
    disc(x - 14, -216, 17, '#FFFFFF', 13) +
    shine(x, -200, 230, '#8AE8FF', charge);
  // On a mad scientist nine strands of hair follow half a sine wave: the outermost get no extra
  // height, while the middle one, i = 4, starts 60 and ends 90 higher. They are drawn after the
  // head, and the glasses after them, so no hair lies over the glasses.
  const scientist =
    fill('M-230 900Q-230 360 -170 300Q-90 254 -60 214H60Q90 254 170 300Q230 360 230 900Z', '#F0F2F6') +
    fill('M-60 216L0 330L60 216L100 260L40 460H-40L-100 260Z', '#5A7A8A') +
    line('M-70 240L-14 470M70 240L14 470', '#C4CCD8', 9) +
    group(
      { clip: MANE },
      visage(
        { ...one, hair: isMad ? '#ECEAF0' : one.hair },
        {
          gaze: [0.9, 0.2 - 0.2 * lives],
          grin: isMad ? mix(0.3, 1, glad) : glad,
          smile: 0.4,
          brow: isMad ? 0.5 : -0.3,
          lids: 1,
        },
      ),
    ) +
    (isMad
      ? times(9, i =>
          line(
            `M${-130 + i * 32} ${-90 - 60 * Math.sin((i / 8) * Math.PI)}L${-190 + i * 47} ${-140 - 90 * Math.sin((i / 8) * Math.PI)}`,
            '#ECEAF0',
            27,
          ),
        )
      : '') +
    [-52, 52].map(x => disc(x, 0, 46, 'none', 42, { stroke: '#3A3A4A', strokeWidth: 8 })).join('') +
    line('M-8 0H8', '#3A3A4A', 8);
  const tin = tinOf(told);
  // Painted from the wall forward. The lever's knob sits 132 from a pivot at -170, 250, so at -46
  // degrees it is near -265, 158, where the hand is put at -262, 164; at 46 degrees it is near
  // -75, 158, with the hand at -78, 162. Change the lever's angle or length and those hand numbers
  // must change too. Arm and hand vanish together at t = 0.7.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#221E34') +
    times(9, i => times(14, j => rect(-1000 + j * 150 + (i % 2) * 75, -450 + i * 88, 144, 82, '#2A2640', 4))) +
    fill('M-130 -330Q-130 -440 0 -440Q130 -440 130 -330V-150H-130Z', flash ? '#DCEBFF' : '#1A2A54') +
    line('M0 -440V-150M-130 -290H130', '#3A3450', 13) +
    (flash ? line('M40 -430L-10 -330L30 -320L-30 -190', '#FFFFFF', 8) : '') +
    coil(-10) +
    coil(460) +
    (charge > 0.05
      ? bolt(-10, -190, 330, 1) +
        bolt(460, -190, 330, 2) +
        line(
          `M-10 -200${times(8, i => `L${50 + i * 52} ${-200 + (((i * 53 + Math.floor(time * 44) * 31) % 90) - 45)}`)}L460 -200`,
          '#BFF4FF',
          9,
          { opacity: charge },
        )
      : '') +
    rect(-1300, 330, 2600, 900, '#1A1628') +
    // Its bed.
    rect(40, 246, 380, 30, '#8A94A8', 8) +
    rect(70, 276, 24, 110, '#5A6478') +
    rect(366, 276, 24, 110, '#5A6478') +
    shine(225, 120, 420, tin.glow, 0.6 * lives + 0.4 * charge) +
    place(
      tinkid(tin, {
        hands: [
          [mix(-96, -130, glad), mix(-60, -230, glad)],
          [mix(96, 130, glad), mix(-60, -230, glad)],
        ],
        gaze: [-0.8 * lives, -0.2],
        mood: glad > 0.4 ? 1 : 0,
        sits: true,
        tip: mix(16, -6, lives) + 4 * glad * sway(time, 6),
        blink: lives < 0.4 || Math.abs(t - 0.72) < 0.014,
      }),
      { x: 228 + 5 * charge * Math.sin(time * 300), y: 252, scale: 0.9 },
    ) +
    line('M-10 -150Q90 -40 150 60M460 -150Q390 -40 310 60', '#E0A83A', 8) +
    place(scientist, { x: -380, y: 60, scale: 0.72 }) +
    // The lever, on which everything depends.
    place(
      rect(-40, -10, 80, 130, '#4A4460', 8) +
        place(rect(-9, -130, 18, 136, '#C8D0DC', 8) + disc(0, -132, 23, '#E0402E'), { turn: mix(-46, 46, pulls) }) +
        disc(0, 4, 17, '#8A94A8'),
      { x: -170, y: 250 },
    ) +
    line(`M-270 ${300}Q-230 ${mix(230, 260, pulls)} ${mix(-262, -78, pulls)} ${mix(164, 162, pulls)}`, '#F0F2F6', 54, {
      opacity: t < 0.7 ? 1 : 0,
    }) +
    (t < 0.7 ? disc(mix(-262, -78, pulls), mix(164, 162, pulls), 26, one.skin) : '');
  return (
    place(seen(scene, fits(stage, 560) * mix(1, 1.12, done(t, 0.3, 0.9)), mix(0, 60, done(t, 0.4, 0.9)), 0), {
      x: 4 * charge * Math.sin(time * 290),
    }) +
    dark(0.14 * flash, '#DCEBFF') +
    edges(0.55)
  );
}

/** Its feet are on 0, 0, and it is 620 tall: a foot is up, and the other arm with it. */
const trooper = (step: number, red: string) => {
  const leg = (side: number) => {
    // step runs from -1 to 1, and only the leg whose side has the same sign is lifted. At step 0.5
    // the leg on side 1 rises by 35 while the other gets 0 and stays on the ground; at step 0 both
    // feet are down.
    const up = Math.max(0, side * step) * 70;
    return (
      rect(side * 52 - 32, -250 - up * 0.4, 64, 130, '#5A6478', 22) +
      rect(side * 52 - 28, -140 - up, 56, 116, '#7E8A9E', 18) +
      rect(side * 52 - 42, -34 - up, 84, 36, '#2E3646', 12)
    );
  };
  const arm = (side: number) =>
    line(
      `M${side * 128} -450L${side * 150} ${-330 - side * step * 26}L${side * 124} ${-236 - side * step * 60}`,
      '#5A6478',
      50,
    ) + disc(side * 124, -232 - side * step * 60, 30, '#2E3646');
  return (
    disc(0, 4, 130, '#1A0C14', 14, { opacity: 0.4 }) +
    leg(-1) +
    leg(1) +
    arm(-1) +
    arm(1) +
    fill('M-128 -500Q0 -540 128 -500L92 -230H-92Z', '#94A2B6') +
    fill('M-128 -500Q-70 -520 -20 -522L-40 -230H-92Z', '#C8D2DE') +
    rect(-44, -420, 88, 60, '#2E3646', 10) +
    disc(0, -390, 15, red) +
    [-1, 1].map(s => disc(s * 130, -470, 46, '#7E8A9E')).join('') +
    fill('M-64 -530V-590Q-60 -640 0 -644Q60 -640 64 -590V-530Z', '#94A2B6') +
    fill('M-64 -530V-590Q-60 -636 -14 -643Q-30 -590 -26 -530Z', '#C8D2DE') +
    rect(-50, -604, 100, 32, '#14161E', 14) +
    rect(-34, -596, 68, 15, red, 7) +
    shine(0, -588, 110, red, 0.7)
  );
};

/** Every one of them sets its foot down at the same moment. */
function robotarmy(time: number, stage: Stage) {
  const { told } = stage;
  const isCity = /\b(?:city|street|streets)\b/.test(told);
  const isNight = /\b(?:night|dark|rain)\b/.test(told);
  const steps = 8;
  // The legs use sin(phase * pi), which needs two steps for a full swing. steps must therefore be
  // an even whole number, or the film would end with the wrong foot about to rise.
  const phase = time * steps;
  // The jolt of the landing: 1 at each whole phase, when the sine is 0 and both feet are down, and
  // gone a quarter of a step later. Phase 3.1 gives 0.6, phase 3.25 gives 0.
  const thud = Math.max(0, 1 - (phase % 1) * 4);
  const red = /\b(?:blue|good|peace)\b/.test(told) ? '#5AD8FF' : '#FF4A3A';
  // z is depth, 0 at the horizon and 1 close to the viewer; the front row ends slightly past it,
  // at 0.88 + 0.13 * 1.18, about 1.03. It must not go negative, since a fractional power of a
  // negative number is NaN.
  const row = (z: number, odd: boolean) => {
    // From so high that there is no end to them.
    const size = 0.08 + 0.44 * z ** 1.25;
    // Spacing shrinks with the figures, and count grows to fill 900 on either side. At z = 0 the
    // size is 0.08 and the gap 36.8, so count is 25 and 51 troopers are drawn; at z = 1 the gap is
    // 239.2, count is 4 and 9 are enough.
    const gap = 460 * size;
    const count = Math.ceil(900 / gap);
    const y = 84 + 400 * z ** 1.15;
    return (
      times(count * 2 + 1, i =>
        place(trooper(Math.sin(phase * Math.PI), red), { x: (i - count) * gap + (odd ? gap / 2 : 0), y, scale: size }),
      ) + shine(0, y, 900, isNight ? '#5A2A3A' : '#F0A868', 0.16 * (1 - z))
    );
  };
  // In a loop they march where they are.
  const near = stage.isLoop ? 0.06 : 0.13 * time;
  // Rows are listed from far to near so that the nearer ones cover those behind, and each moves by
  // near * (0.3 + z), more the closer it is. A building and its windows repeat the same (i * 97) %
  // 260, which keeps the top windows 20 below the roof.
  const scene =
    sky(isNight ? ['#0A0C20', '#2A2040', '#6A3444'] : ['#4A2A3E', '#B8503E', '#F09A4E', '#FFD08A'], -450, 90) +
    shine(0, 30, 760, isNight ? '#E8503A' : '#FFE0A0', 0.8) +
    (isNight ? '' : disc(0, 20, 110, '#FFF0C0')) +
    (isCity
      ? times(
          13,
          i =>
            rect(-1000 + i * 156, -70 - ((i * 97) % 260), 140, 700, isNight ? '#1A1830' : '#6A3A44') +
            times(9, j =>
              (i + j) % 3
                ? rect(
                    -984 + i * 156 + (j % 3) * 40,
                    -50 - ((i * 97) % 260) + Math.floor(j / 3) * 50,
                    20,
                    28,
                    '#FFC06A',
                    2,
                    { opacity: 0.7 },
                  )
                : '',
            ),
        )
      : hills(76, isNight ? '#3A2438' : '#8A4238', 4)) +
    rect(-1300, 74, 2600, 1500, isNight ? '#241828' : '#B8703E') +
    times(9, i => shine(-800 + i * 200, 110, 190, isNight ? '#6A3A4A' : '#F0B87A', 0.4)) +
    [0, 0.08, 0.18, 0.31, 0.47, 0.66, 0.88].map((z, i) => row(z + near * (0.3 + z), i % 2 === 1)).join('') +
    many(40, 5, ({ between, next }) =>
      disc(
        between(-850, 850),
        460 - 300 * ((next() + time * 2) % 1),
        between(4, 13),
        isNight ? '#6A4A5A' : '#E8B07A',
        undefined,
        { opacity: 0.4 },
      ),
    );
  return place(seen(scene, 1.04, 0, 10), { y: 8 * thud * Math.cos(time * 330) }) + edges(0.5);
}

/** Somebody has put the kettle on, under one of them. */
function colony(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 + 0.4 * sway(time) : done(time, -0.05, 1);
  const isMoon = /\b(?:on|of) the moon\b|\bmoon (?:base|colony|city)\b/.test(told);
  const isIcy = /\b(?:ice|icy|snow\w*|europa|frozen)\b/.test(told);
  const isStrange = /\b(?:alien|strange|purple|unknown|distant)\b/.test(told);
  const hasDomes = /\b(?:domes?|colony|colonies|base|city|settlement|people|town|glass)\b/.test(told);
  const isSet = /\b(?:sunset|evening|night falls|dusk)\b/.test(told);
  // Height of the sun, from 0 for down to 1 for up. A sunset is the sunrise run backwards, so what
  // follows reads part and need not ask which of the two is playing.
  const part = isSet ? 1 - t : t;
  // The first match wins, in the order moon, ice, strange, and then the red desert: an icy alien
  // world gets the icy colours. The six are the sky from top to horizon, the far land, the near
  // hills and the darkest ground.
  const [top, mid, low, land, near, deep] = isMoon
    ? ['#04050F', '#0A0C20', '#1A1E3A', '#8A8EA0', '#A8ACBC', '#5E6278']
    : isIcy
      ? ['#1E2E5E', '#6A8AC0', '#F0DCE4', '#B4CCE8', '#DCEAF8', '#7E9CC4']
      : isStrange
        ? ['#1E1A56', '#7A4A9E', '#FFB0A0', '#4A5A94', '#34447A', '#1E2A56']
        : ['#2E1A3E', '#A84A4A', '#FFB878', '#B8603E', '#9A4A34', '#5E2A28'];
  const suns = /\b(?:two|twin|double|2) suns?\b/.test(told) ? 2 : 1;
  const dome = (x: number, y: number, r: number, i: number) => {
    const lit = 0.55 + 0.45 * (1 - part);
    return (
      disc(x, y + 4, r * 1.12, deep, r * 0.12) +
      shine(x, y - r * 0.3, r * 1.6, '#FFE0A0', 0.55 * lit) +
      fill(`M${x - r} ${y}A${r} ${r * 0.92} 0 0 1 ${x + r} ${y}Z`, '#BFE8F4', { opacity: 0.32 }) +
      // Houses, and trees that were brought as seeds.
      times(Math.max(3, Math.round(r / 34)), j => {
        // Houses and trees spread over 1.36 of the radius, starting at -0.68. With r = 250 there
        // are 7, about 48.6 apart, and the last one ends near 171, still under the glass. The
        // divisor repeats the count in the loop above, so the two have to change together.
        const hx = x - r * 0.68 + (j * r * 1.36) / Math.max(3, Math.round(r / 34));
        const high = r * (0.2 + (((i + j) * 37) % 30) / 100);
        return (i + j) % 3
          ? rect(hx, y - high, r * 0.2, high, ['#F0E4D0', '#D8C0A8', '#C8D4DC'][(i + j) % 3]!, 3) +
              rect(hx + r * 0.05, y - high + r * 0.05, r * 0.09, r * 0.07, '#FFC860', 2)
          : line(`M${hx + r * 0.1} ${y}V${y - high * 0.8}`, '#6A4A34', r * 0.03) +
              disc(hx + r * 0.1, y - high, r * 0.12, '#4E9A5A');
      }) +
      times(3, j =>
        line(
          `M${x - r + (j + 1) * r * 0.5} ${y}Q${x - r * 0.5 + j * r * 0.5} ${y - r * 1.2} ${x} ${y - r * 0.92}`,
          '#F4FAFF',
          4,
          { opacity: 0.5 },
        ),
      ) +
      line(`M${x - r} ${y}A${r} ${r * 0.92} 0 0 1 ${x + r} ${y}`, '#F4FAFF', 8, { opacity: 0.85 }) +
      line(
        `M${x - r * 0.74} ${y - r * 0.46}Q${x - r * 0.5} ${y - r * 0.78} ${x - r * 0.14} ${y - r * 0.82}`,
        '#FFFFFF',
        11,
        { opacity: 0.6 },
      ) +
      rect(x - r * 1.04, y - r * 0.07, r * 2.08, r * 0.11, '#8A94A8', 6)
    );
  };
  // The suns come before the hills, so they rise from behind the land. On the moon the haze has an
  // opacity of 0 and the earth hangs in the sky. The two small domes are painted before the large
  // one, which covers the ends of the pipes that lead to it.
  const scene =
    sky([top, mid, low], -450, 240) +
    starlight(110, 60, { time }) +
    rect(-1300, -1300, 2600, 1600, low, 0, { opacity: isMoon ? 0 : 0.3 * part }) +
    (isMoon
      ? place(globeOf('earth', time), { x: 380, y: -230, scale: 1.2 })
      : above(`${told} moon`.replace(/\bsuns?\b/g, ''), '#FFE8D0')) +
    times(suns, i => {
      const [x, y, r] = [i ? 330 : -130, mix(250, -40 - i * 90, part) + i * 40, i ? 52 : 92];
      return shine(x, y, r * 6, '#FFF0C0', 0.85) + disc(x, y, r, i ? '#FFD89A' : '#FFFBE8');
    }) +
    hills(170, land, 4) +
    times(6, i =>
      fill(
        `M${-980 + i * 390} 220L${-900 + i * 390} ${-30 + ((i * 83) % 110)}L${-820 + i * 390} ${10 + ((i * 83) % 110)}L${-720 + i * 390} 220Z`,
        land,
      ),
    ) +
    hills(250, near, 1) +
    (hasDomes
      ? dome(-470, 290, 130, 1) +
        dome(430, 280, 110, 4) +
        line('M-340 286H-200M230 300H330', '#8A94A8', 26) +
        dome(0, 330, 250, 2) +
        place(
          rect(-60, -46, 120, 34, '#F0F2F6', 9) +
            fill('M10 -46V-72H44L60 -46Z', '#8AD0E8') +
            [-40, 0, 40].map(x => disc(x, -10, 15, '#2A2630')).join('') +
            shine(70, -30, 90, '#FFF0B0', 0.9),
          { x: mix(-620, 620, stage.isLoop ? 0.5 + 0.5 * sway(time) : time), y: 420 },
        )
      : times(9, i => {
          const x = -820 + i * 205;
          return isMoon || isIcy
            ? ''
            : line(`M${x} 420Q${x + 20} 300 ${x + 40 + 9 * sway(time, 1, i / 9)} ${250 - (i % 3) * 40}`, deep, 13) +
                shine(x + 40, 250 - (i % 3) * 40, 70, isStrange ? '#8AFFE0' : '#FFC890', 0.8) +
                disc(x + 40 + 9 * sway(time, 1, i / 9), 250 - (i % 3) * 40, 19, isStrange ? '#8AFFE0' : '#F0A070');
        })) +
    fill('M-1300 440Q-400 390 300 430T1300 420V1300H-1300Z', deep) +
    shine(-130, 240, 900, '#FFE0B0', 0.34 * part) +
    many(30, 5, ({ between, next }) =>
      disc(-1000 + 2000 * ((next() + time) % 1), between(150, 440), between(2, 5), low, undefined, { opacity: 0.5 }),
    );
  return seen(scene, fits(stage, 480) * mix(1.02, 1.12, stage.isLoop ? 0 : time), 0, 10) + edges(0.45);
}

/** One after the other, from nowhere. */
function fleetabove(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isEnemy = /\b(?:alien|enemy|invasion|invad\w*|attack\w*|evil)\b/.test(told);
  const [hull, light, deep, glow] = isEnemy
    ? ['#4A3A5A', '#7A6490', '#2A2036', '#FF5A6A']
    : ['#8A98AC', '#D0DAE6', '#4A566C', '#7FE8FF'];
  const craft = (i: number) =>
    shine(-230, 0, 130, glow, 0.9) +
    fill(
      isEnemy
        ? 'M-220 -20L-130 -90L60 -60L240 0L60 60L-130 90L-220 20Z'
        : 'M-230 -46H-60L60 -70H170L270 0L170 50H-60L-230 40Z',
      hull,
    ) +
    fill(isEnemy ? 'M-220 -20L-130 -90L60 -60L240 0H-220Z' : 'M-230 -46H-60L60 -70H170L270 0H-230Z', light) +
    fill('M-120 -60L-190 -140H-130L-20 -66Z', deep) +
    times(7, j => rect(-150 + j * 46, 10, 24, 11, (i + j) % 4 ? '#FFE08A' : deep, 3)) +
    disc(-228, 0, 17, '#FFFFFF', 24);
  // Position and size of each ship in order of arrival, which is also the order of painting. The
  // seventh, with a size of 1.15, covers earlier ships where they overlap, and the last two pass
  // in front of it.
  const places: readonly (readonly [number, number, number])[] = [
    [-420, -290, 0.3],
    [150, -320, 0.34],
    [520, -240, 0.4],
    [-160, -200, 0.46],
    [330, -110, 0.56],
    [-520, -90, 0.6],
    [-40, -10, 1.15],
    [560, 60, 0.5],
    [-330, 110, 0.5],
  ];
  const scene =
    sky(['#03040E', '#0A0C28', '#141A44']) +
    stars(40 * time, 3, 170, 1.5) +
    place(globeOf(told.replace(/\bmoon\b/, ''), time), { x: -40, y: 800, scale: 7.2 }) +
    places
      .map(([x, y, size], i) => {
        // Arrivals start 0.07 apart and last 0.07, so one ship is in place as the next appears.
        // The first starts at 0.06 and the ninth at 0.06 + 8 * 0.07 = 0.62, in place by 0.69. A
        // longer list must still finish before 1.
        const at = 0.06 + i * 0.07;
        const own = done(t, at, at + 0.07);
        const pop = Math.max(0, 1 - Math.abs(t - at - 0.05) * 14);
        // Nothing is drawn before a ship's moment. Then a streak of up to 900 shortens and fades
        // while the ship slides in over 700, and 36 * (t - at) keeps it gliding slowly afterwards
        // instead of stopping dead.
        return own <= 0
          ? ''
          : line(`M${x - 900 * (1 - own)} ${y}H${x}`, '#FFFFFF', 9 * size, { opacity: 1 - own }) +
              shine(x, y, 420 * size, '#FFFFFF', pop) +
              place(craft(i), {
                x: mix(x - 700, x, own) + 36 * (t - at),
                y: y + 5 * sway(time, 1, i / 9),
                scale: size * mix(0.5, 1, own),
              });
      })
      .join('');
  return seen(scene, fits(stage, 620) * mix(1.04, 0.98, t), 0, 0) + edges(0.45);
}

/**
 * In tells each pattern covers one idea, such as the machine, the human, the hand and the touch
 * for sparkhands. The patterns have no i flag, so they match lower-case text only, and no g flag,
 * so test remembers no position between calls. satisfies checks the entries against Tableau and
 * still keeps the five keys in the type.
 */
export const makers = {
  sparkhands: {
    tells: [
      /\b(?:robot|robotic|android|machine|metal|cyborg|artificial|ai)\b/,
      /\bhuman\b|\b(?:woman|man|child|girl|boy|baby|person|people)(?:['’]s)?\b/,
      /\bhands?\b|\bfingers?\b/,
      /\b(?:touch\w*|meet\w*|reach\w*|almost|spark\w*)\b/,
    ],
    unless:
      /\b(?:lifts?|palm|pods?|glass|giant|huge|field|street|walk\w*|bench|shoulder|dance\w*|face|flower|knee|wrench|door)\b/,
    shows:
      'robot robotic android machine metal steel cyborg artificial intelligence ai human woman man child girl boy baby person people hand finger touch meet reach almost spark light close close-up time first each other creation',
    draw: sparkhands,
  },
  laboratory: {
    tells: [
      /\b(?:scientist|professor|inventor|doctor|engineer|genius)\b/,
      /\b(?:robot|android|machine)\b/,
      /\b(?:life|alive|creat\w*|build\w*|built|invent\w*|activat\w*|switch\w*|turns? on|lever|wakes?|experiment\w*|brings?)\b/,
    ],
    unless:
      /\b(?:giant|huge|pod|field|army|fight\w*|escape\w*|destroy\w*|city|spaceship|time machine|dog|cat|dead|kill\w*)\b/,
    shows: `${WORN} scientist professor inventor doctor engineer genius mad crazy old evil woman man girl robot android machine life alive bring create build finish invent activate switch turn on pull lever wake open eye experiment lab laboratory night storm lightning electricity spark thunder first time little small laugh work`,
    draw: laboratory,
  },
  robotarmy: {
    tells: [
      /\b(?:robots?|droids?|androids?|clones?|machines|cyborgs?)\b/,
      /\b(?:army|armies|hundreds|thousands|legion|soldiers|troops|rows)\b/,
      /\b(?:march\w*|walk\w*|com\w*|attack\w*|advanc\w*|invad\w*|mov\w*)\b/,
    ],
    unless:
      /\b(?:one arm\w*|old robot|alone|against|vs|versus|fight\w*|frozen|statues?|stand still|woman|man|girl|boy|sleep\w*|dance\w*|zombies?|dog|hero|spaceship|stop(?:s|ped)?)\b/,
    shows:
      'robot droid android clone machine cyborg army legion soldier troop row hundred thousand march walk come attack advance invade move step through across desert city street field sand dust sunset night red eye war battle metal white toward camera endless',
    draw: robotarmy,
  },
  colony: {
    tells: [
      /\b(?:mars|moon (?:base|colony|city)|planet|europa|titan|exoplanet)\b/,
      /\b(?:domes?|colony|colonies|settlement|base|city|sunrise|sunset|landscape|suns?|sun rises)\b/,
    ],
    unless:
      /\b(?:astronaut|helmet|man|woman|girl|boy|robot|rover|dog|break\w*|explod\w*|spaceship|ship|storm hits|war|attack\w*|alien (?:walks|comes|creature)|monster|meteor|door|tomato\w*|plant\w*|station|window)\b/,
    shows:
      'mars moon planet europa titan exoplanet alien strange unknown red purple icy dome glass colony settlement base city town house people live sun sunrise sunset rise set landscape desert two twin horizon morning evening first human future peaceful rock mountain sky light under on',
    draw: colony,
  },
  fleetabove: {
    tells: [
      /\b(?:fleet|armada|spaceships|starships|hundreds of (?:space)?ships|many (?:space)?ships|alien ships|ufos)\b/,
      /\b(?:earth|planet|orbit|world|space|moon|mars)\b/,
      /\b(?:arriv\w*|appear\w*|com\w*|invad\w*|above|over|surround\w*|enter\w*|emerg\w*|approach\w*)\b/,
    ],
    unless:
      /\b(?:city|street|man|woman|girl|boy|battle|laser\w*|fight\w*|explod\w*|people|astronaut|window|land(?:s|ing)|clouds?)\b/,
    shows:
      'fleet armada spaceship starship ship ufo alien enemy invasion hundred arrive appear come invade surround enter emerge approach above over earth planet orbit world space moon mars hyperspace star out of one after other suddenly huge attack blue',
    draw: fleetabove,
  },
} satisfies Record<string, Tableau>;
