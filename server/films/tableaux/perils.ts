import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, type Point, rect, seen, shine, sky, sway, times } from './kit';
import { type One, oneIn } from './pair';
import { falling } from './rain';
import { car } from './stunts';
import { headOf, type Place, type Pose, reach, standing, whole } from './whole';
import { ANYBODY, WORN } from './words';

/** What is held at the last moment: an edge, a bus, a bend. */

/** One hand is enough, for a while. */
function hangsOn(time: number, stage: Stage) {
  const { told } = stage;
  const one: One = {
    ...oneIn(told),
    crown: false,
    coat: /\b(?:red|blue|green|yellow|black|white|orange) (?:jacket|shirt|coat)\b/.test(told)
      ? oneIn(told).coat
      : '#E8783A',
  };
  const t = stage.isLoop ? 0.5 : time;
  const [slips, tries, holds] = [done(t, 0.24, 0.32), done(t, 0.5, 0.72), done(t, 0.78, 0.86)];
  const swing =
    9 * sway(time, 1) * slips * (1 - holds) + 15 * Math.sin((t - 0.24) * 20) * slips * Math.max(0, 1 - (t - 0.24) * 3);
  const at: Place = { x: 30, y: 620 + 46 * slips - 30 * holds, scale: 0.88 };
  const edge = -290;
  const grip: Point = [-40, edge + 26];
  const other: Point = [
    mix(mix(120, 240, slips), 118, tries * (holds > 0 ? 1 : 0.94)),
    mix(mix(edge + 26, 40, slips), edge + mix(70, 26, holds), tries),
  ];
  const pose: Pose = {
    view: 'front',
    garb: 'casual',
    legs: '#3A4668',
    gape: slips * (1 - holds) * 0.9,
    brow: -1,
    gaze: [0, -1],
    nod: -4 + swing * 0.4,
    hands: [reach(at, grip), reach(at, other)],
    feet: [
      [-50 + swing * 2, -20 - 30 * slips],
      [54 + swing * 3, -60 * slips],
    ],
  };
  const rock =
    fill(
      `M-1300 -1300H1300V${edge - 26}L820 ${edge + 6}L480 ${edge - 16}L210 ${edge + 12}L-60 ${edge - 4}L-330 ${edge + 14}L-620 ${edge - 12}L-1300 ${edge + 10}Z`,
      '#7A6458',
    ) +
    fill(`M-1300 -1300H1300V${edge - 60}Q500 ${edge - 76} 0 ${edge - 62}T-1300 ${edge - 56}Z`, '#8EA85E') +
    many(50, 5, ({ between }) =>
      line(`M${between(-900, 900)} ${edge - 54}q4 -20 ${between(-12, 12)} -36`, '#6E8A46', 7),
    ) +
    times(9, i => line(`M${-800 + i * 200} ${edge - 40}l${20 - (i % 3) * 20} 34`, '#5E4A42', 7));
  const scene =
    sky(['#7AB4DC', '#C4E0EC', '#F4ECD8'], -450, 450) +
    shine(420, -80, 480, '#FFF8DC', 0.7) +
    many(9, 4, ({ between }, i) =>
      disc(-1000 + ((i * 260 + 90 * time) % 2100), between(80, 330), between(120, 240), '#FFFFFF', 46, {
        opacity: 0.75,
      }),
    ) +
    // Very far below there is a river, and somebody fishing.
    fill('M-1300 460L-700 330L-420 410L-160 340L200 420L520 330L900 400L1300 340V1300H-1300Z', '#8EA0B0') +
    fill('M-1300 560Q-500 480 0 560T1300 540V1300H-1300Z', '#6E9A6A') +
    line('M-900 900Q-200 640 60 620T800 560', '#9AD0E8', 22) +
    fill(`M-1300 ${edge}H-560Q-480 60 -620 400Q-560 700 -700 1300H-1300Z`, '#8A7264') +
    fill(`M-700 ${edge}H-560Q-480 60 -620 400Q-560 700 -700 1300H-760Q-640 600 -700 ${edge}Z`, '#6A5448') +
    place(whole(one, pose), at) +
    rock +
    // Fingers that know what they are for.
    [grip, ...(holds > 0.5 || slips < 0.1 ? [other] : [])]
      .map(([x, y]) => times(4, i => line(`M${x - 22 + i * 15} ${y - 4}v-34`, one.skin, 14)))
      .join('') +
    many(26, 6, ({ between }) => {
      const own = Math.max(0, t - 0.22 - between(0, 0.5)) * 2.4;
      return own <= 0
        ? ''
        : place(fill('M-14 6L-6 -12L12 -8L14 8Z', '#6A5448'), {
            x: between(-160, 240),
            y: edge + 10 + 900 * own * own,
            turn: 400 * own,
            scale: between(0.4, 1.1),
          });
    });
  return seen(scene, mix(1, 1.16, slips), mix(0, 10, slips), mix(0, -20, slips)) + edges(0.45);
}

/** It is louder than he is fast. */
function avalanche(time: number, stage: Stage) {
  const { told } = stage;
  const named = oneIn(told);
  const one: One = {
    ...named,
    crown: false,
    coat: /\b(?:red|blue|green|yellow|black|orange|pink) (?:jacket|suit|coat)\b/.test(told) ? named.coat : '#E8503A',
  };
  const isBoard = /\bsnowboard\w*/.test(told);
  const t = stage.isLoop ? 0.5 : time;
  const slope = 0.42;
  const near =
    0.5 +
    0.5 * sway(time, 1, -0.25) * Number(stage.isLoop) +
    (stage.isLoop ? 0 : 0.5 * done(t, 0, 0.7) - 0.2 * done(t, 0.8, 1));
  const x = mix(140, 260, done(t, 0.6, 1)) + 40 * sway(time, 1);
  const at: Place = { x, y: 250 + x * slope + 6 * Math.sin(time * 60), scale: 0.62 };
  const pose: Pose = {
    garb: 'casual',
    legs: '#2E3A5E',
    hips: [-30, 120],
    lean: 34,
    feet: isBoard
      ? [
          [90, 0],
          [-90, 0],
        ]
      : [
          [40, 0],
          [10, 0],
        ],
    gape: 0.6,
    brow: -0.8,
    nod: -24,
    hands: isBoard
      ? [
          [360, -420],
          [-190, -560],
        ]
      : [
          [300, -400],
          [280, -380],
        ],
    holds: isBoard ? undefined : [line('M0 -20L-190 150', '#3A4258', 9), line('M0 -20L-200 150', '#3A4258', 9)],
  };
  const [hx, hy] = headOf(pose);
  const gear = isBoard
    ? fill('M-190 -6Q-200 -30 -170 -24L180 10Q210 14 190 30Q0 34 -190 14Z', '#3A74C8')
    : line('M-190 8H170Q210 6 226 -22', '#3A74C8', 15) + line('M-170 22H190Q230 20 246 -8', '#2A5494', 13);
  const goggles = place(
    fill('M-108 -30Q-116 -138 0 -142Q96 -138 100 -58L20 -62Q-60 -50 -108 -30Z', '#2E3A5E') +
      rect(24, -46, 74, 50, '#F4A83A', 16) +
      line('M24 -24L-100 -20', '#1E2438', 16),
    { x: hx, y: hy, scale: 0.76, turn: -7 },
  );
  const wallX = x - mix(620, 330, near);
  const billow = many(46, 5, ({ between, next }, i) => {
    const own = (next() + time * 3) % 1;
    const [bx, r] = [wallX - between(0, 900) + 60 * Math.sin(own * 6.283 + i), between(70, 210)];
    return disc(
      bx,
      250 + bx * slope - between(0, 330) - r * 0.5 + 30 * Math.sin(own * 6.283),
      r,
      ['#FFFFFF', '#E4ECF8', '#C8D6EC'][i % 3]!,
      r * 0.9,
    );
  });
  const scene =
    sky(['#3E7AC0', '#8ABCE4', '#DCEEF8'], -450, 250) +
    shine(430, -330, 420, '#FFFBE4', 0.9) +
    fill('M-1300 130L-820 -330L-520 -60L-160 -420L260 60L620 -150L1300 200V900H-1300Z', '#A4BCDC') +
    fill('M-820 -330L-740 -200L-860 -160L-960 -190ZM-160 -420L-60 -250L-190 -200L-300 -260Z', '#F4F8FD') +
    place(
      rect(-1600, 250, 3200, 1600, '#F2F6FC') +
        times(15, i => line(`M${1500 - ((i * 230 + time * 4600) % 3200)} ${290 + (i % 4) * 70}h170`, '#C4D4EA', 11)) +
        times(7, i => {
          const fx = 1500 - ((i * 470 + time * 4600) % 3290);
          return place(
            times(3, k => fill(`M0 ${-230 + k * 60}L${40 + k * 18} ${-120 + k * 60}H${-40 - k * 18}Z`, '#3A6A5E')) +
              rect(-8, 0, 16, 30, '#5A4438'),
            { x: fx, y: 250 + (i % 2) * 150, scale: i % 2 ? 1.5 : 0.9 },
          );
        }),
      { turn: 22.8 },
    ) +
    billow +
    place(gear, { x: at.x, y: at.y + 6, turn: 22.8, scale: 0.66 }) +
    place(whole(one, pose) + goggles, { ...at, turn: 14 }) +
    many(34, 8, ({ between, next }) => {
      const own = (next() + time * 6) % 1;
      return disc(
        at.x - 60 - 300 * own,
        at.y - 20 - between(0, 160) * own - 90 * own,
        between(6, 22),
        '#FFFFFF',
        undefined,
        { opacity: 1 - own },
      );
    }) +
    many(40, 3, ({ between, next }) =>
      disc(900 - 1800 * ((next() + time * 4) % 1), between(-440, 440), between(4, 11), '#FFFFFF', undefined, {
        opacity: 0.8,
      }),
    );
  return (
    place(seen(scene, 1.02 + 0.08 * near, mix(0, 10, near), 10), {
      x: 4 * Math.sin(time * 170),
      y: 4 * Math.cos(time * 150),
    }) + edges(0.4)
  );
}

/** It weighs eleven tons, and she has had no breakfast. */
function catchesBus(time: number, stage: Stage) {
  const { told } = stage;
  const named = oneIn(told.replace(/\b(?:superhero|supergirl|superwoman)\b/g, 'woman'));
  const isMan = /\b(?:superman|man|boy|he|guy)\b/.test(told) && !/\b(?:woman|girl|she|her)\b/.test(told);
  const one: One = { ...named, isMan, isLong: !isMan, crown: false, coat: '#2E5AB0' };
  const isPlane = /\b(?:plane|airplane|aeroplane|jet|airliner)\b/.test(told);
  const isTrain = /\btrain\b/.test(told);
  const t = stage.isLoop ? 0.7 : time;
  const [falls, catches, slides, lifts] = [
    done(t, 0, 0.34) ** 1.6,
    done(t, 0.32, 0.38),
    done(t, 0.34, 0.66),
    done(t, 0.76, 0.96),
  ];
  const strain = catches * (1 - lifts);
  const at: Place = { x: mix(-60, 70, slides), y: 424, scale: 0.54 };
  const shake = 5 * Math.sin(time * 190) * strain;
  const load = {
    x: at.x + mix(-500, 0, falls) + shake,
    y: mix(-900, -196, falls) + 20 * slides * (1 - lifts) - 24 * lifts,
    turn: mix(34, 9, falls) - 9 * lifts,
  };
  const vehicle = isPlane
    ? fill('M-480 0Q-560 -50 -440 -86H330Q470 -80 520 -10Q470 50 330 56H-400Z', '#F4F6FA') +
      fill('M-470 -60L-560 -230H-460L-330 -84ZM-60 20L-250 190H-130L110 24Z', '#D8503E') +
      times(15, i => disc(-340 + i * 48, -30, 13, '#3A5A8A')) +
      fill('M420 -56Q480 -46 500 -20H410Z', '#3A5A8A')
    : rect(-430, -170, 860, 260, isTrain ? '#3E7A6A' : '#F2B82E', 30) +
      rect(-430, 20, 860, 40, isTrain ? '#2A5648' : '#C88A1E', 8) +
      times(6, i => rect(-396 + i * 132, -136, 108, 96, '#BFE0F4', 10)) +
      times(6, i =>
        i % 2
          ? disc(-342 + i * 132, -72, 26, '#E0AC88') +
            disc(-342 + i * 132, -64, 8, '#6A1E2E') +
            disc(-350 + i * 132, -78, 4, '#221A28') +
            disc(-334 + i * 132, -78, 4, '#221A28')
          : '',
      ) +
      [-270, 280].map(x => disc(x, 96, 58, '#1E1E2A') + disc(x, 96, 26, '#B8C0CC')).join('') +
      rect(404, -40, 34, 40, '#FFF6C8', 8);
  const grip: readonly [Point, Point] = [
    reach(at, [at.x - 74, -84 + 20 * slides - 24 * lifts]),
    reach(at, [at.x + 80, -78 + 20 * slides - 24 * lifts]),
  ];
  const pose: Pose = {
    view: 'front',
    garb: 'casual',
    legs: '#2E5AB0',
    brow: mix(0, 1, strain),
    gape: strain * 0.5,
    isGlad: lifts > 0.4,
    shut: strain > 0.6 && Math.sin(time * 30) > 0.6 ? 0.9 : 0,
    nod: 3 * Math.sin(time * 90) * strain,
    hands:
      catches > 0
        ? grip
        : [
            [-170, -980],
            [170, -980],
          ],
    hips: [0, 60 * strain],
    feet: [
      [-100, 0],
      [100, 0],
    ],
  };
  const cape =
    fill(
      `M-70 -790Q-${210 + 30 * sway(time, 3)} -420 ${-250 + 40 * sway(time, 3, 0.2)} -90Q0 -30 ${250 + 40 * sway(time, 3, 0.4)} -90Q${210 + 30 * sway(time, 3, 0.1)} -420 70 -790Z`,
      '#D8303E',
    ) + fill('M0 -790Q90 -420 120 -70Q190 -70 250 -90Q210 -420 70 -790Z', '#120C26', { opacity: 0.2 });
  const sign =
    fill('M-46 -720H46L0 -640Z', '#F4C83A') +
    line('M-46 -720H46L0 -640Z', '#D8303E', 8) +
    rect(-74, -512, 148, 22, '#F4C83A', 6);
  const scene =
    sky(['#4E8AC8', '#A8D0E8', '#F4E4CC'], -450, 250) +
    times(
      13,
      i =>
        rect(-1000 + i * 165, 40 - ((i * 89) % 330), 158, 900, i % 2 ? '#8AA0C0' : '#9CB0CC') +
        times(10, k =>
          (i + k) % 3
            ? rect(-980 + i * 165 + (k % 2) * 66, 80 - ((i * 89) % 330) + Math.floor(k / 2) * 60, 40, 38, '#C8DCF0', 2)
            : '',
        ),
    ) +
    rect(-1300, 330, 2600, 1300, '#5E6478') +
    rect(-1300, 322, 2600, 14, '#B8BECC') +
    times(7, i => rect(-900 + i * 300, 440, 150, 12, '#F0ECE0', 3, { opacity: 0.6 })) +
    // The road is the first to give in.
    (catches > 0
      ? line(
          `M-60 430L${-60 + 130 * slides} 432M${at.x - 60} 424l-90 26l-60 -8M${at.x + 60} 424l80 30l70 -10M${at.x} 430l-20 40l30 30`,
          '#2A2E3E',
          10 * catches,
        ) +
        many(20, 4, ({ between, next }) => {
          const own = (next() + time * 4) % 1;
          return disc(at.x + between(-170, 170), 420 - 120 * own, between(8, 34), '#C8BCAC', undefined, {
            opacity: 0.6 * (1 - own) * strain,
          });
        })
      : '') +
    disc(at.x, 428, 560 * falls, '#120C26', 22, { opacity: 0.3 * falls }) +
    place(cape + whole(one, pose) + sign, { ...at, x: at.x + shake * 0.4 }) +
    place(vehicle, { ...load, scale: 0.92 }) +
    (catches > 0 && catches < 1
      ? times(11, i => place(line('M60 0H160', '#FFF0B0', 13), { x: at.x, y: -100, turn: i * 33 }))
      : '') +
    times(2, i => disc(at.x + (i ? 84 : -78), -104 + 20 * slides - 24 * lifts, 12, one.skin, 10)) +
    (strain > 0.3
      ? times(3, i => {
          const own = (time * 3 + i / 3) % 1;
          return disc(at.x - 60 + i * 50, -190 + 290 + 80 * own, 5, '#CDEBFF', 9, { opacity: 1 - own });
        })
      : '');
  return (
    place(seen(scene, mix(1, 1.14, catches), mix(0, 10, slides), mix(0, 10, catches)), {
      y: 20 * Math.sin(time * 120) * catches * (1 - done(t, 0.38, 0.5)),
    }) + edges(0.45)
  );
}

/** It was a quiet shop. */
function breaksIn(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.4 : time;
  const [press, cracks, breaks] = [done(t, 0, 0.3), done(t, 0.18, 0.44), done(t, 0.46, 0.54)];
  const isMall = /\b(?:mall|shopping)\b/.test(told);
  const zombie = (i: number, x: number, near: number) => {
    const one: One = {
      skin: ['#9AB88A', '#8AA880', '#A8C098'][i % 3]!,
      hair: ['#3A3A34', '#5A4A3A', '#2A2E30', '#7A6A4A'][i % 4]!,
      coat: ['#6A5A6E', '#5A6A7A', '#7A6A4E', '#4E5A4A', '#8A4A4A'][i % 5]!,
      isMan: i % 2 === 0,
      isLong: i % 2 === 1,
    };
    const sways = 6 * sway(time, 2, i / 5);
    return standing(
      one,
      {
        view: 'front',
        garb: 'casual',
        legs: ['#3A3A4A', '#4A4438'][i % 2]!,
        gape: 0.7 + 0.3 * sway(time, 3, i / 4),
        brow: 0.8,
        gaze: [sways / 6, 0],
        nod: sways * 1.6,
        lean: sways * 0.6,
        hands: [
          [-96 + sways * 3, -600 - 70 * sway(time, 2, i / 3)],
          [104 + sways * 3, -630 + 70 * sway(time, 2, i / 3)],
        ],
        feet: [
          [-44, -26 * Math.max(0, sway(time, 3, i / 4))],
          [44, -26 * Math.max(0, -sway(time, 3, i / 4))],
        ],
      },
      { x, y: mix(330, 470 + (i % 3) * 40, near), scale: mix(0.54, 0.92, near) },
    );
  };
  const crowd = [-420, -250, -90, 80, 240, 410].map((x, i) => {
    const near = breaks > 0 ? done(t, 0.48 + (i % 3) * 0.06, 1.1) : 0;
    return [near, zombie(i, x * mix(0.8, 1.25, near), near)] as const;
  });
  const shelves = [-1, 1]
    .map(side =>
      place(
        rect(0, -330, 420, 780, isMall ? '#C88A9A' : '#D8DCE4') +
          times(
            5,
            r =>
              rect(0, -250 + r * 140, 420, 14, '#8A94A8') +
              times(8, i =>
                rect(
                  14 + i * 50,
                  -320 + r * 140,
                  38,
                  70,
                  ['#E8503A', '#F2C23E', '#3E8AC8', '#5AA86E', '#B86AC8'][(i + r * 2) % 5]!,
                  5,
                ),
              ),
          ),
        { x: side * 470, flip: side < 0 },
      ),
    )
    .join('');
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A3040') +
    sky(['#10142E', '#2E3454', '#5A4A62'], -450, 300) +
    disc(260, -300, 50, '#E8ECD8') +
    rect(-1300, 300, 2600, 1300, '#4E5668') +
    (breaks < 0.5 ? crowd.map(([, one]) => one).join('') : '') +
    // The doors, while there are any.
    (breaks < 1
      ? rect(-440, -330, 880, 680, '#BFE0F0', 0, { opacity: 0.16 * (1 - breaks) }) +
        [-330, -150, 30, 190, 350]
          .map((x, i) =>
            press > i / 6
              ? place(
                  fill(
                    'M-20 30Q-28 -10 -20 -30V-50H-10V-32L-6 -62H4L2 -32L12 -58H21L13 -28L28 -46L34 -36L18 0Q14 26 0 34Z',
                    '#9AB88A',
                    { opacity: 0.8 },
                  ),
                  { x, y: -60 + (i % 3) * 70, turn: -20 + i * 12, scale: 1.1 },
                )
              : '',
          )
          .join('') +
        (cracks > 0
          ? line(
              times(
                9,
                i =>
                  `M${60 * Math.sin(i * 4)} ${-20 + 40 * Math.cos(i * 3)}l${260 * cracks * Math.sin(i * 0.7)} ${260 * cracks * Math.cos(i * 0.7)}l${60 * cracks * Math.sin(i * 2)} ${70 * cracks * Math.cos(i * 2)}`,
              ),
              '#FFFFFF',
              5,
              { opacity: 1 - breaks },
            )
          : '')
      : '') +
    line('M-440 -330V350M440 -330V350M-450 -330H450', '#7A8498', 26) +
    (breaks < 0.6
      ? line('M0 -330V350', '#7A8498', 22) + [-40, 40].map(x => rect(x - 6, -40, 12, 130, '#E4E8F0', 6)).join('')
      : '') +
    rect(-1300, -1300, 2600, 960, isMall ? '#8A4A62' : '#5A6478') +
    rect(-260, -420, 520, 70, isMall ? '#F4C83A' : '#E8503A', 10) +
    times(6, i =>
      rect(-220 + i * 76, -404, 54, 38, '#FFFFFF', 5, { opacity: Math.floor(time * 20 + i) % 7 ? 0.9 : 0.3 }),
    ) +
    rect(-1300, 350, 2600, 1300, '#C4C8D4') +
    times(9, i => line(`M${-800 + i * 200} 350L${-1900 + i * 475} 900`, '#A4AABA', 6)) +
    shelves +
    (breaks >= 0.5
      ? [...crowd]
          .sort(([a], [b]) => a - b)
          .map(([, one]) => one)
          .join('')
      : '') +
    many(breaks > 0 ? 60 : 0, 6, ({ between }, i) => {
      const own = done(t, 0.46, 0.86);
      const a = between(0, 6.28);
      return place(
        fill(`M-${12 + (i % 4) * 6} 10L0 -${16 + (i % 3) * 8}L${14 + (i % 5) * 5} 12Z`, '#E4F4FC', { opacity: 0.85 }),
        {
          x: Math.cos(a) * between(80, 700) * own,
          y: 20 + Math.sin(a) * 300 * own + 520 * own * own,
          turn: 700 * own * (i % 2 ? 1 : -1),
          scale: 1 + own,
        },
      );
    });
  const bump = t < 0.46 ? 5 * Math.sin(time * 80) * press : 10 * Math.sin(time * 200) * (1 - done(t, 0.5, 0.64));
  return place(seen(scene, mix(1, 1.1, t), 0, 0), { x: bump }) + edges(0.65);
}

/** The tyres will remember it. */
function cornering(time: number, stage: Stage) {
  const { told } = stage;
  const isNight = /\b(?:night|neon|midnight|tokyo)\b/.test(told);
  const isTwo = /\b(?:two|race|racing|cars)\b/.test(told);
  const t = stage.isLoop ? 0.5 + 0.08 * sway(time, 1) : time;
  const way = (part: number) => ({
    x: mix(900, -820, part),
    y: 330 + 90 * Math.sin(part * 3.14),
    turn: mix(-4, 13, done(part, 0.2, 0.6)) - 15 * done(part, 0.7, 1),
    scale: mix(0.8, 1.5, Math.sin(part * 3.14)),
  });
  const racer = (part: number, colour: string, seed: number) => {
    const at = way(part);
    const slides = Math.sin(Math.max(0, Math.min(1, (part - 0.16) / 0.7)) * 3.14);
    return (
      many(30, seed, ({ between, next }) => {
        const own = (next() + time * 5) % 1;
        return disc(
          at.x + 190 * at.scale + 420 * own,
          at.y - 30 - 170 * own * between(0.4, 1),
          (50 + 130 * own) * at.scale * 0.8,
          isNight ? '#B8A8D8' : '#FFFFFF',
          undefined,
          { opacity: 0.5 * (1 - own) * slides },
        );
      }) +
      disc(at.x, at.y + 4, 280 * at.scale, '#0A0A18', 18, { opacity: 0.4 }) +
      place(car(colour, time * 3000), { x: at.x, y: at.y, flip: true, turn: at.turn * slides, scale: at.scale }) +
      shine(at.x - 250 * at.scale, at.y - 100 * at.scale, 260, '#FFF6D0', 0.8) +
      line(`M${at.x + 150 * at.scale} ${at.y}q200 ${-20 * slides} 460 ${-60 * slides}`, '#14141E', 15, {
        opacity: 0.6 * slides,
      })
    );
  };
  const paint = /\b(red|yellow|blue|green|black|white)\b/.exec(told)?.[1] ?? 'red';
  const neon = ['#FF4AA8', '#4AE0FF', '#FFE04A', '#9A6AFF'];
  const scene =
    sky(isNight ? ['#0A0C28', '#241A4E', '#5A2A6E'] : ['#5AA0D8', '#B8DCF0', '#F8E8CC'], -450, 200) +
    times(13, i => {
      const high = 300 + ((i * 89) % 260);
      return (
        rect(
          -1050 + i * 165,
          210 - high,
          160,
          high,
          isNight ? ['#161A3E', '#1E2048'][i % 2]! : ['#A4B4CC', '#B4C2D6'][i % 2]!,
        ) +
        (isNight
          ? rect(-1020 + i * 165, 240 - high, 26, 120, neon[i % 4]!, 6, { opacity: 0.7 + 0.3 * sway(time, 3, i / 5) }) +
            shine(-1007 + i * 165, 300 - high, 130, neon[i % 4]!, 0.5)
          : '') +
        times(6, k =>
          rect(
            -980 + i * 165 + (k % 2) * 44,
            250 - high + Math.floor(k / 2) * 60,
            28,
            36,
            isNight ? '#FFC878' : '#DCE8F4',
            2,
            { opacity: (i + k) % 3 ? 0.8 : 0.25 },
          ),
        )
      );
    }) +
    rect(-1300, 200, 2600, 1300, isNight ? '#242848' : '#7E8494') +
    fill('M-1300 470Q-500 240 300 230T1300 210V260Q600 262 200 290T-900 620H-1300Z', isNight ? '#3A3E66' : '#9AA0B0') +
    times(9, i => rect(-1000 + i * 240, 186, 120, 26, i % 2 ? '#F4F4F4' : '#D8303E', 4)) +
    (isNight ? times(8, i => disc(-700 + i * 200, 330 + (i % 3) * 50, 110, neon[i % 4]!, 10, { opacity: 0.22 })) : '') +
    (isTwo ? racer(Math.max(0, Math.min(1, t * 1.1 - 0.2)), paint === 'blue' ? 'yellow' : 'blue', 4) : '') +
    racer(Math.max(0, Math.min(1, t * 1.04)), paint, 7) +
    (/\brain|\bwet/.test(told) ? falling(120, 4, time, { long: 60 }) : '');
  return place(seen(scene, 1.04, 0, 10), { x: 5 * Math.sin(time * 160) }) + edges(0.5);
}

const LOOK = `${ANYBODY} ${WORN}`;

export const perils = {
  hangson: {
    tells: [
      /\b(?:cliff|climb\w*|rock face|mountain\w*|ledge|precipice)\b/,
      /\b(?:hang\w*|los\w* (?:his|her|their) grip|slips?|grip|one hand|dangl\w*|holds? on)\b/,
    ],
    unless:
      /\b(?:car|train|bus|truck|building|skyscraper|roof|stone hand|dragon|robot|two|rope bridge|couple|villain|pulls? (?:him|her) up|cat|dog|goat|bridge|statue|temple)\b/,
    shows: `${LOOK} climber mountaineer hiker cliff rock mountain ledge edge precipice climb hang lose grip slip hold on one hand dangle fall deep valley below stone scream last moment catch again pull up off over finger`,
    draw: hangsOn,
  },
  avalanche: {
    tells: [/\bavalanche\b/, /\b(?:ski\w*|snowboard\w*|runs?|racing|races?|down|flee\w*)\b/],
    unless: /\b(?:dog|hut|village|train|helicopter|buried|dragon|yeti|car|sled\w*|bear|two|rescue)\b/,
    shows: `${LOOK} skier snowboarder ski snowboard race run flee escape avalanche snow mountain slope behind right down chase follow side fast big wave powder camera`,
    draw: avalanche,
  },
  catchesbus: {
    tells: [
      /\b(?:super ?(?:hero\w*|girl|man|woman)|cape|hero)\b/,
      /\b(?:catch\w*|caught|holds? up|stops?|saves?|lifts?)\b/,
      /\b(?:bus|plane|airplane|train|jet|truck)\b/,
    ],
    unless: /\b(?:cat|tree|baby|kryptonite|misses|phone ?box|villain|dragon|robot|two)\b/,
    shows: `${LOOK} superhero superwoman supergirl superman hero cape catch hold stop save lift fall bus plane airplane aeroplane train jet truck last second sweat boot slide asphalt ground crack street city people scream inside bare`,
    draw: catchesBus,
  },
  breaksin: {
    tells: [
      /\b(?:zombies?|undead|horde)\b/,
      /\b(?:supermarket|mall|shop\w*|store|doors?|glass)\b/,
      /\b(?:break\w*|burst\w*|run\w*|smash\w*|through|storm\w*|push\w*|flood\w*|enter\w*)\b/,
    ],
    unless:
      /\b(?:bus|car|train|samurai|ninja|school|castle|wolf|dog|shoots?|gun|chainsaw|hospital|dance\w*|knight|grave|bitten|inside a car|elevator)\b/,
    shows: `${LOOK} zombie undead horde supermarket mall shopping shop store door glass window break burst run smash through storm push flood enter shatter crack hand night scary many`,
    draw: breaksIn,
  },
  cornering: {
    tells: [/\bcars?\b/, /\b(?:drift\w*|corner|curve|bend|street rac\w*|skid\w*|burnout)\b/],
    unless:
      /\b(?:police|chas\w*|gun|explo\w*|cliff|snow|toy|hamster|cat|dog|robot|crash\w*|bridge|tunnel|jump\w*|space|grandm\w*|flying|zombie\w*|countdown)\b/,
    shows: `${LOOK} car sport sports race racing drift corner curve bend skid burnout smoke tyre tire street road night neon light city around round fast rain wet two`,
    draw: cornering,
  },
} satisfies Record<string, Tableau>;
