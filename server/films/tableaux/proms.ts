/*
 * Draws two scenes as SVG text for one moment in time: a walk down a staircase that may go on to a
 * boy's stunned face and then a waltz, and a bride who halts in a church, throws down her flowers
 * and leaves. Both functions read stage.told for people and details, then join strings back to
 * front, since later shapes cover earlier ones. Place, pose and camera are worked out anew from
 * the time, with nothing stored here between calls. In a loop the story's own t is held or nearly
 * so, while the raw time still moves lights, confetti and veil.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, type Point, rect, seen, shine, sky, sway, times } from './kit';
import { facing, type One, pairIn } from './pair';
import { guests, waltz } from './waltz';
import { type Place, type Pose, standing } from './whole';
import { ANYBODY, WORN } from './words';

/** Evenings for which people buy a dress. */

const confetti = (time: number, count = 60) =>
  many(count, 12, ({ between, next, pick }, i) => {
    // Share of the fall already done. Even pieces fall once while time goes from 0 to 1 and odd
    // ones twice, so for the same next() both end where they began. With next() 0.3, an odd i and
    // time 0.5 it is 1.3 % 1 = 0.3, which gives y -190.
    const own = (next() + time * (1 + (i % 2))) % 1;
    return place(rect(-6, -4, 12, 8, pick(['#FFD25A', '#F08AB0', '#8AD0F0', '#FFFFFF', '#B08AF0'])), {
      x: between(-850, 850) + 40 * Math.sin(own * 6.283 * 2 + i),
      y: -490 + 1000 * own,
      turn: 720 * own + i * 50,
    });
  });

/** Lights that go over walls and faces. */
const party = (time: number) =>
  sky(['#1E1248', '#4A2478', '#8A3A86'], -450, 350) +
  times(9, i => {
    const turn = -48 + i * 12 + 10 * sway(time, 1, i / 9);
    // A beam is 16 wide at its lamp and 180 wide at its end. On the ball below, a tile is white
    // when its sum divides by 4; the 12 steps are a multiple of 4, so the pattern closes at time
    // 1.
    return place(fill('M-8 0H8L90 1100H-90Z', ['#FF8AC8', '#8AC8FF', '#FFE08A'][i % 3]!, { opacity: 0.14 }), {
      x: -240 + i * 60,
      y: -460,
      turn,
    });
  }) +
  place(
    disc(0, 0, 62, '#D8DCF0') +
      times(5, r =>
        times(5, i =>
          rect(-50 + i * 21, -50 + r * 21, 17, 17, (i * 3 + r + Math.floor(time * 12)) % 4 ? '#A8B0D8' : '#FFFFFF', 2),
        ),
      ) +
      line('M0 -62V-200', '#D8DCF0', 6),
    { y: -330 },
  ) +
  many(40, 5, ({ between }, i) =>
    disc(
      between(-850, 850) + 60 * sway(time, 1, i / 40),
      between(-400, 200),
      between(8, 20),
      ['#FF9AD0', '#9AD8FF', '#FFE9A0'][i % 3]!,
      undefined,
      { opacity: 0.4 },
    ),
  ) +
  rect(-1300, 270, 2600, 1000, '#3A1E5E') +
  disc(0, 410, 620, '#7A4AA0', 90, { opacity: 0.6 });

const suited = (one: One) => ({ ...one, coat: '#2E3454' });

/** They all turn round, and one of them forgets his mouth. */
function promStairs(time: number, stage: Stage) {
  const { told } = stage;
  const [man, girl] = pairIn(told);
  const he = suited(man);
  // Her own colour is kept only if the text names a dress or gown and it is not #B83A4A, which is
  // also the red of the royal carpet below.
  const she = {
    ...girl,
    coat: /\b(?:dress|gown|ballgown)\b/.test(told) && girl.coat !== '#B83A4A' ? girl.coat : '#8CC4F0',
  };
  const hasHim = /\b(?:crush|boyfriend|he|him|his|boy|date|guy|prince|speechless|king)\b/.test(told);
  const dances = /\bdanc\w*/.test(told);
  const isRoyal = /\b(?:ball|palace|castle|king|prince\w*|queen|royal|duke)\b/.test(told) && !/\bprom\b/.test(told);
  // 0.3 lies before each value that first can take, so a loop stays on the stairs.
  const t = stage.isLoop ? 0.3 : time;
  // When the face and then the waltz begin. With him but no dancing, 1.1 is past the end, so the
  // face holds; without him, 2 keeps both away, even if the text says dance.
  const [first, second] = hasHim ? (dances ? [0.42, 0.64] : [0.62, 1.1]) : [2, 2];
  // The later part is tested first, because a t past second is also past first.
  if (t > second) {
    const own = (t - second) / (1 - second);
    return (
      seen(
        party(time) +
          guests(time, { y: 300 }) +
          rect(-1300, -1300, 2600, 2600, '#2A1250', 0, { opacity: 0.34 }) +
          shine(0, 80, 560, '#FFD8F0', 0.6) +
          waltz(he, she, 0.05 + 0.62 * own, { x: 0, y: 424, scale: 0.77 }) +
          confetti(time),
        mix(1, 1.1, own),
        0,
        mix(0, -30, own),
      ) + edges(0.5)
    );
  }
  if (t > first) {
    // What she looks like is to be seen in his face.
    const own = done(t, first, Math.min(1, first + 0.16));
    // Shirt and collar come after the face to lie over it. The blink hangs on t, not on own: with
    // first at 0.42 the eyes are shut from 0.455 to 0.485.
    const face =
      facing(he, {
        gape: 0.9 * own,
        brow: -0.5 * own,
        gaze: [-0.5, -0.4],
        shut: Math.abs(t - first - 0.05) < 0.015 ? 1 : 0,
        nod: -3 * own,
      }) +
      fill('M-40 140L0 380L40 140Q0 172 -40 140Z', '#F6F6FC') +
      fill('M-26 166L0 184L26 166V196L0 184L-26 196Z', '#2A2A44') +
      line('M-44 138L0 390L44 138', '#1A1E36', 12) +
      disc(-50, 38, 26, '#FF6A7A', 16, { opacity: 0.4 * own }) +
      disc(50, 38, 26, '#FF6A7A', 16, { opacity: 0.4 * own });
    // Order makes the depth: the classmates are dimmed by the violet sheet that follows them,
    // while his face comes after it and stays bright. The party lights run at a tenth of their
    // speed.
    return (
      seen(
        party(0.2 + 0.1 * time) +
          rect(-1300, -1300, 2600, 2600, '#2A1250', 0, { opacity: 0.3 }) +
          shine(-200, -100, 620, '#FFE0F0', 0.7) +
          times(4, i =>
            place(
              facing(
                {
                  ...suited(i % 2 ? girl : man),
                  coat: ['#5A3A80', '#3A4A8A'][i % 2]!,
                  hair: '#2A2040',
                  isLong: i % 2 === 1,
                  isMan: i % 2 === 0,
                },
                { gaze: [-1, 0], isGlad: true },
              ),
              { x: [-560, -320, 330, 580][i]!, y: 60, scale: 0.62 },
            ),
          ) +
          rect(-1300, -1300, 2600, 2600, '#3A1A66', 0, { opacity: 0.36 }) +
          place(face, { y: -30, scale: 1.25 }) +
          confetti(time, 30),
        mix(1, 1.22, own),
        0,
        10,
      ) + edges(0.55)
    );
  }
  // From 0 at the top to 1 at the foot. The start at -0.12 has her already walking at time 0, and
  // the end at first + 0.04 has her still walking when the picture cuts to his face. Without him
  // she arrives at 0.86.
  const down = stage.isLoop ? 0.62 : done(t, -0.12, Math.min(0.86, first + 0.04));
  const steps = 9;
  const bob = stage.isLoop ? 0 : 8 * Math.abs(Math.sin(down * steps * 3.14));
  // The ends 6 and 410 are also those of the steps below, so her feet keep to them. Halfway down y
  // is 208 less a bob of 8, so 200, and the scale is 0.57.
  const at: Place = { x: 0, y: mix(6, 410, down) - bob, scale: mix(0.38, 0.76, down) };
  const [wall, tread, riser, rail] = isRoyal
    ? ['#8A4A52', '#F0E0C8', '#D8BE9A', '#E8B85A']
    : ['#4A3A86', '#F0E6FA', '#C4B0E0', '#F4C8E4'];
  const looker = (x: number, i: number) =>
    standing(
      {
        skin: ['#D89E78', '#8A5A40', '#F0C8A8'][i % 3]!,
        hair: ['#3A2A34', '#221C2C', '#B8743A'][i % 3]!,
        coat: ['#2E3A66', '#9A4A7A', '#3E6A72'][i % 3]!,
        isMan: i % 2 === 0,
        isLong: i % 2 === 1,
      },
      {
        garb: i % 2 ? 'gown' : 'suit',
        nod: -10,
        gape: i % 2 ? 0.7 * done(down, 0.3, 0.6) : 0,
        isGlad: true,
        swing: 0.3 * sway(time, 1, i / 6),
      },
      { x, y: 452 - (i % 3) * 26, scale: 0.72, flip: x > 0 },
    );
  const scene =
    rect(-1300, -1300, 2600, 2600, wall) +
    times(9, i => rect(-900 + i * 225, -600, 30, 1100, '#FFFFFF', 0, { opacity: 0.07 })) +
    fill('M-200 6V-270Q-200 -390 0 -400Q200 -390 200 -270V6Z', '#FFE9C0') +
    shine(0, -240, 420, '#FFFFFF', 0.8) +
    times(steps, i => {
      // Shares of the whole height at the upper and lower edge of step i. A step is 404 / 9, about
      // 45, high: 0.55 of it is tread and the rest riser, with 1 added to hide the seam before the
      // next step.
      const [a, b] = [i / steps, (i + 1) / steps];
      const [y1, y2] = [mix(6, 410, a), mix(6, 410, b)];
      const [w1, w2] = [mix(190, 420, a), mix(190, 420, b)];
      return (
        fill(`M${-w1} ${y1}H${w1}L${w2} ${mix(y1, y2, 0.55)}H${-w2}Z`, tread) +
        rect(-w2, mix(y1, y2, 0.55), w2 * 2, (y2 - y1) * 0.45 + 1, riser)
      );
    }) +
    fill('M-80 6H80L180 412H-180Z', isRoyal ? '#B83A4A' : '#8A5AC8', { opacity: 0.75 }) +
    rect(-1300, 410, 2600, 900, isRoyal ? '#C89A70' : '#5E4A9A') +
    [-1, 1]
      .map(
        side =>
          times(8, i =>
            line(
              `M${side * mix(200, 440, i / 7)} ${mix(6, 410, i / 7)}v${-mix(70, 150, i / 7)}`,
              rail,
              mix(7, 13, i / 7),
            ),
          ) +
          line(`M${side * 200} -64L${side * 440} 260`, rail, 17) +
          disc(side * 440, 252, 24, rail) +
          times(8, i =>
            disc(
              side * mix(206, 434, i / 7),
              mix(-50, 272, i / 7) + 8 * Math.sin(i * 2),
              9,
              ['#FFF0A8', '#FFFFFF'][i % 2]!,
              undefined,
              { opacity: 0.7 + 0.3 * sway(time, 2, i / 5) },
            ),
          ),
      )
      .join('') +
    shine(0, at.y - 400 * (at.scale ?? 1), 460, '#FFFFFF', 0.5) +
    standing(
      she,
      {
        view: 'front',
        garb: 'gown',
        isGlad: true,
        shut: Math.abs(t - 0.2) < 0.015 ? 1 : 0,
        swing: stage.isLoop ? 0.5 * sway(time, 1) : 0.7 * Math.sin(down * steps * 3.14),
        hands: [
          [-150, -520 - 20 * down],
          [146, -470],
        ],
      },
      at,
    ) +
    [-560, -400, 400, 570].map((x, i) => looker(x, i)).join('') +
    confetti(time);
  return seen(scene, mix(1, 1.06, stage.isLoop ? 0.5 : down), 0, 10) + edges(0.45);
}

/**
 * The origin lies among the blooms, with the stems below it. Both loops repeat the same lists of
 * centres, so a flower moved in one must be moved in the other.
 */
const bouquet =
  line('M0 70L-16 10M0 70L14 8M0 70V0', '#3E7A52', 11) +
  times(9, i =>
    disc(
      [-34, -6, 28, -20, 12, -42, 40, -8, 22][i]!,
      [-18, -38, -22, 4, 2, 2, 4, -12, -44][i]!,
      21,
      ['#FFFFFF', '#F8C0CC', '#FFE8EE'][i % 3]!,
    ),
  ) +
  times(9, i =>
    line(
      `M${[-34, -6, 28, -20, 12, -42, 40, -8, 22][i]! - 8} ${[-18, -38, -22, 4, 2, 2, 4, -12, -44][i]!}q8 -10 16 0`,
      '#E08A9C',
      4,
    ),
  ) +
  fill('M-12 44H12L30 96L0 66L-30 96Z', '#F08AA8');

/** She has come as far as the middle, and no further. */
function runawayBride(time: number, stage: Stage) {
  const { told } = stage;
  const [, woman] = pairIn(told);
  const she = { ...woman, coat: '#FBFBFF' };
  const t = stage.isLoop ? 0.3 + 0.05 * sway(time, 1) : time;
  // Four movements in turn, with short rests between them. The last would end at 1.06, so at time
  // 1 she is still short of the door.
  const [comes, lifts, throws, leaves] = [
    done(t, -0.1, 0.26),
    done(t, 0.3, 0.4),
    done(t, 0.42, 0.54),
    done(t, 0.62, 1.06),
  ];
  const isCross = !/\b(?:sad|cr(?:y|ies|ying)|tears?)\b/.test(told);
  // Must be the moment at which leaves starts: there comes is 1 and leaves is 0, so far is 1 on
  // both sides of the switch and she turns without a jump.
  const isAway = t > 0.62;
  const far = isAway ? 1 - leaves : comes;
  const at: Place = {
    x: 0,
    y: mix(70, 396, far) - (far < 1 && far > 0 ? 8 * Math.abs(Math.sin(far * 22)) : 0),
    scale: mix(0.26, 0.72, far),
  };
  const held: Point = [mix(0, 150, lifts), mix(-560, -900, lifts)];
  // held is in her own measure, so it is brought into the scene with 0.72 and 396, her scale and y
  // when far is 1. Squaring makes the fall start slowly: it begins at y -252, and halfway it is at
  // -252 + 0.25 * 672 = -84. The end values are repeated where the flowers lie once she is away,
  // and must agree.
  const thrown = {
    x: mix(held[0] * 0.72, 96, throws),
    y: mix(396 + held[1] * 0.72, 420, throws ** 2),
    turn: 200 * throws,
  };
  const gape = done(t, 0.5, 0.58);
  // The flag changes only the opacity. Whether the veil lies behind or over her comes from the
  // order in scene: before her while she faces us, after her when she walks off.
  const veil = (front: boolean) =>
    place(
      fill(
        `M-70 -960Q0 -1030 70 -960Q${150 + 20 * sway(time, 2)} -500 ${190 + 30 * sway(time, 2, 0.2)} -30H${-190 + 30 * sway(time, 2, 0.2)}Q-150 -500 -70 -960Z`,
        '#FFFFFF',
        { opacity: front ? 0.5 : 0.62 },
      ),
      at,
    );
  const pose: Pose = isAway
    ? {
        view: 'behind',
        garb: 'gown',
        swing: 1.2 * Math.sin(leaves * 22),
        hands: [
          [-170, -540],
          [170, -540],
        ],
      }
    : {
        view: 'front',
        garb: 'gown',
        brow: isCross ? mix(0, 1, done(t, 0.2, 0.3)) : -1,
        gape: throws > 0 && throws < 1 ? 0.6 : 0,
        swing: comes < 1 ? 0.8 * Math.sin(comes * 20) : 0,
        hands:
          throws > 0
            ? [
                [-130, -500],
                [mix(150, 170, throws), mix(-900, -480, throws)],
              ]
            : [
                [mix(-34, -120, lifts), mix(-540, -520, lifts)],
                [held[0] + 8, held[1] + 40],
              ],
      };
  // Pews on both sides of the aisle, k from 0 far off to 3 in front, the length of the lists.
  // Heads come before the bench so that it covers them from below. For row 2 the benches begin 0.6
  // * 188, about 113, from the middle; the left one is shifted by its own width of 1300.
  const row = (k: number) => {
    const near = [0.3, 0.42, 0.6, 0.86][k]!;
    const y = [84, 140, 226, 350][k]!;
    return [-1, 1]
      .map(
        side =>
          times(3, i => {
            const x = side * (near * 330 + i * near * 250);
            return place(
              facing(
                {
                  skin: ['#D89E78', '#F0C8A8', '#8A5A40'][(i + k) % 3]!,
                  hair: ['#3A2A34', '#B0B4C2', '#8A4A2E', '#221C2C'][(i * 3 + k) % 4]!,
                  coat: ['#5A6A9A', '#A86A8A', '#4E7A72', '#8A7AB0'][(i + k * 2) % 4]!,
                  isMan: (i + k) % 2 === 0,
                  isLong: (i + k) % 2 === 1,
                },
                { gape: gape * (0.6 + 0.4 * ((i + k) % 2)), brow: -gape, gaze: [-side * 0.8, 0], isGlad: false },
              ),
              { x, y: y - 250 * near * 0.62, scale: near * 0.72 },
            );
          }) +
          rect(
            side > 0 ? near * 188 : -near * 188 - 1300,
            y - 40 * near,
            1300,
            900,
            ['#6A4436', '#74493A', '#805040', '#8C5846'][k]!,
          ) +
          rect(side > 0 ? near * 188 : -near * 188 - 1300, y - 40 * near, 1300, 15 * near, '#B8805E'),
      )
      .join('');
  };
  // She is put in at one of two places, behind row 2 while far is under 0.5 and before it from
  // then on. The two tests must stay exact opposites, or she would be drawn twice or not at all.
  // Row 3 comes last and covers what it meets.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#C8B4A4') +
    [-1, 1]
      .map(side =>
        times(4, i => {
          const near = [0.3, 0.45, 0.7, 1.1][i]!;
          return (
            place(
              fill(
                'M-60 260V-260Q-60 -360 0 -400Q60 -360 60 -260V260Z',
                ['#7AB0E0', '#F0A878', '#A88AD8', '#8AC8A0'][i]!,
              ) +
                line('M0 -400V260M-60 -120H60M-60 80H60', '#8A7468', 10) +
                shine(0, -60, 260, '#FFFFFF', 0.4),
              { x: side * (130 + near * 560), y: -40 - near * 130, scale: near },
            ) + rect(side * (90 + near * 330) - 16 * near, -900, 34 * near, 1100, '#E4D6C6')
          );
        }),
      )
      .join('') +
    fill('M-88 44V-130Q-88 -226 0 -240Q88 -226 88 -130V44Z', '#8A6A54') +
    fill('M-72 44V-126Q-72 -208 0 -222Q72 -208 72 -126V44Z', '#FFF8DC') +
    shine(0, -60, 420, '#FFF8D8', 0.85) +
    rect(-1300, 44, 2600, 1200, '#A89484') +
    fill('M-70 44H70L470 900H-470Z', '#B8384A') +
    fill('M-58 44H58L430 900H-430Z', '#C84A5A') +
    row(0) +
    row(1) +
    (far < 0.5 ? veil(true) + standing(she, pose, at) + (isAway ? veil(false) : '') : '') +
    row(2) +
    (far >= 0.5 ? (isAway ? '' : veil(true)) + standing(she, pose, at) + (isAway ? veil(false) : '') : '') +
    (throws > 0 || isAway
      ? place(bouquet, isAway ? { x: 96, y: 420, turn: 200 } : thrown)
      : place(bouquet, {
          x: at.x + held[0] * (at.scale ?? 1),
          y: at.y + (held[1] + 20) * (at.scale ?? 1),
          scale: (at.scale ?? 1) * 1.15,
        })) +
    many(throws >= 1 ? 26 : 0, 4, ({ between }, i) => {
      // The petals start at 0.54, when the flowers land, and from the same x of 96. The sine lifts
      // them and brings them down to y 440.
      const own = done(t, 0.54, 0.8);
      return place(disc(0, 0, 11, i % 2 ? '#F8C0CC' : '#FFFFFF', 6), {
        x: 96 + between(-260, 260) * own,
        y: 424 - 150 * between(0.3, 1) * Math.sin(own * 3.14) + 16 * own,
        turn: 300 * own + i * 30,
      });
    }) +
    row(3);
  // Two ramps multiplied: the camera is closest from 0.44 to 0.56 and back by 0.8.
  const near = done(t, 0.2, 0.44) * (1 - done(t, 0.56, 0.8));
  return seen(scene, mix(1, 1.1, near), 0, 0) + edges(0.5);
}

/**
 * The patterns have no i flag, so they match lower-case words. satisfies checks the entries
 * against Tableau and still keeps their exact keys.
 */
export const proms = {
  promstairs: {
    tells: [
      /\b(?:stairs?|staircase|steps)\b/,
      /\b(?:gown|dress|prom|ball|ballgown|princess|queen)\b/,
      /\b(?:walk\w*|com\w*|descend\w*|go\w*|down|enter\w*)\b/,
    ],
    unless:
      /\b(?:falls?|trip\w*|slips?|loses|slipper|ghost|runs?|running|fight\w*|dragon|knife|blood|zombie\w*|cat|dog|upstairs|wheelchair|haunted|crying|cries|steal\w*|kill\w*)\b/,
    shows: `${ANYBODY} ${WORN} stair staircase step prom ball ballgown walk come descend go down enter crush date classmate guest crowd everybody everyone look stare speechless dance slow camera then turn drop jaw mouth fall open castle palace hall school gym party night beautiful light notice freeze amazed`,
    draw: promStairs,
  },
  runawaybride: {
    tells: [
      /\b(?:bride|wedding dress)\b/,
      /\b(?:throws?|drops?|stops?|runs? (?:away|off|out)|leaves?|leaving|goes away|walks? (?:away|off|out)|turns? (?:around|round)|escap\w*|runaway|flees?)\b/,
      /\b(?:church|altar|aisle|wedding|flowers?|bouquet|groom|ceremony|chapel)\b/,
    ],
    unless:
      /\b(?:catch\w*|bridesmaids?|zombie\w*|car|motorcycle|horse|ghost|skeleton|beach|train|kiss\w*|dog|cat|gun|shoot\w*|forest|rain|into the crowd|friends)\b/,
    shows: `${ANYBODY} ${WORN} bride groom wedding church altar aisle chapel ceremony bouquet flower rose throw drop stop run leave go walk away off out turn around escape flee floor ground middle guest everybody everyone shock gasp angry dramatic veil white front door change mind`,
    draw: runawayBride,
  },
} satisfies Record<string, Tableau>;
