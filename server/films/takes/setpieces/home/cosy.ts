import { shade } from '../../../../../assets/src/lib/colour';
import type { MienName } from '../../../people/miens';
import { snores } from '../../abed';
import { bundle } from '../../deeds/people/babies';
import { disc, fill, line, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, isUpright, seenAs } from '../kit';
import { near } from './furnishings';

/** On one sofa, under one blanket: what they watch is on their faces, and in the end a head lies on a shoulder. */

const SEAT = -176;
const sofa = (wide: number, tone: string) =>
  rect(-wide - 62, -300, 92, 330, shade(tone, 0.12), 36) +
  rect(wide - 30, -300, 92, 330, shade(tone, 0.12), 36) +
  rect(-wide, -410, 2 * wide, 330, tone, 44) +
  line(`M0 -390V-180`, shade(tone, 0.14), 6) +
  rect(-wide + 10, SEAT + 6, 2 * wide - 20, 120, shade(tone, -0.06), 24);
/** In a bus or a train: one seat beside the other. */
const seats = (wide: number) =>
  [-1, 1]
    .map(
      side =>
        rect(side > 0 ? 6 : -wide, -470, wide - 6, 410, '#3A5A8C', 34) +
        rect(side > 0 ? 24 : -wide + 18, -452, wide - 42, 90, '#E8E4DA', 18) +
        rect(side > 0 ? 6 : -wide, SEAT + 6, wide - 6, 110, '#2E4A78', 20),
    )
    .join('');

function blanket(wide: number, tone: string, clock: number) {
  const breath = 4 * Math.sin(clock * 1.6);
  const top = SEAT - 34 + breath;
  return (
    fill(
      `M${-wide} ${top + 20}Q${-wide * 0.5} ${top - 30} 0 ${top}Q${wide * 0.5} ${top - 30} ${wide} ${top + 20}L${wide + 14} 4Q0 34 ${-wide - 14} 4Z`,
      tone,
    ) +
    times(5, i =>
      line(
        `M${-wide + ((i + 0.5) * wide) / 2.5} ${top + 14}Q${-wide + ((i + 0.5) * wide) / 2.5 + 14} -80 ${-wide + ((i + 0.5) * wide) / 2.5 - 6} 6`,
        shade(tone, 0.13),
        7,
      ),
    ) +
    times(3, i =>
      line(
        `M${-wide - 6} ${top + 56 + i * 50}Q0 ${top + 36 + i * 52} ${wide + 6} ${top + 56 + i * 50}`,
        shade(tone, -0.2),
        11,
      ),
    )
  );
}

const BOOK = /\b(?:reads?|reading|book|story|stories|photo ?albums?|album|fairy ?tales?)\b/i;
const FILM = /\b(?:films?|movies?|tv|television|show|series|cartoons?|match|game)\b/i;
function moodOf(told: string): readonly [MienName, MienName] {
  if (/\b(?:horror|scary|ghost|monster|creepy|zombie|thriller)\b/i.test(told)) return ['fear', 'scream'];
  if (/\b(?:sad|cr(?:y|ies|ying)|tears?|titanic|sobb?\w*)\b/i.test(told)) return ['sorrow', 'sobbing'];
  if (/\b(?:funny|comedy|laugh\w*|giggl\w*)\b/i.test(told)) return ['glad', 'laugh'];
  if (/\b(?:match|game|football|goal|cup)\b/i.test(told)) return ['worry', 'cheer'];
  return ['glad', 'tender'];
}

const needles = (clock: number, [x, y]: Point) => {
  const a = 10 * Math.sin(clock * 11);
  return (
    fill(
      `M${x - 44} ${y}H${x + 44}Q${x + 54} ${y + 90} ${x + 20} ${y + 130}Q${x - 30} ${y + 110} ${x - 44} ${y}Z`,
      '#D8485E',
    ) +
    times(4, i => line(`M${x - 42} ${y + 14 + i * 24}q42 12 86 0`, '#F08A9A', 7)) +
    place(line('M0 0L-64 -74', '#E8E2D4', 8), { x: x + 12, y, turn: a }) +
    place(line('M0 0L64 -74', '#E8E2D4', 8), { x: x - 12, y, turn: -a })
  );
};

export function cosy(scene: Scene): Shown {
  const { by, to, beat, from, isNight } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const all = [...by, ...to].slice(0, 5);
  const isRide = /\b(?:bus|train|tram|plane|subway|metro|ferry|coach)\b/i.test(`${scene.setting} ${told}`);
  const gap = all.length > 3 ? 128 : all.length > 2 ? 148 : 158;
  const wide = Math.max(170, (gap * all.length) / 2 + 40);
  const isShared = /\bblanket\b/i.test(told) || (all.length > 2 && FILM.test(told));
  const isFilm = FILM.test(told) && !isRide;
  const isBook = BOOK.test(told) && !isFilm;
  const knits = /\bknit\w*/i.test(told);
  const [before, after] = moodOf(told);
  const turn = from(0.46, 0.54);
  // "Falls asleep on his shoulder": the first; else whoever is smallest, unless the film keeps everybody awake.
  const sleeps = /\b(?:asleep|sleeps?|sleeping|dozes?|nods? off|shoulder)\b/i.test(told);
  const isCalm = after === 'tender';
  const smallest = all.reduce((low, one, i) => (one.tall < all[low]!.tall - 4 ? i : low), all.length - 1);
  const sleeper = all.length < 2 || !(sleeps || isCalm) ? -1 : sleeps && !knits ? 0 : smallest;
  const rests = from(sleeps ? 0.24 : 0.6, sleeps ? 0.44 : 0.76);
  const friend = sleeper > 0 ? sleeper - 1 : 1;
  const drawn = all.map((one: Player, i) => {
    const x = (i - (all.length - 1) / 2) * gap;
    const isIt = i === sleeper;
    const towards = i < friend ? 1 : -1;
    const sunk = isIt ? rests : 0;
    const size = one.isPerson ? 1 : seenAs(one, 200, 320);
    if (!one.isPerson)
      return {
        i,
        sunk,
        head: [x, -300] as Point,
        drawing: one.draw({ x, y: SEAT + 10, scale: size, isAloft: true, as: { gait: 'sleep' } }),
      };
    const face: MienName =
      isIt && rests > 0.4 ? 'asleep' : turn > 0.4 && !isIt ? (i === friend && rests > 0.5 ? 'tender' : after) : before;
    const flip = isIt ? towards < 0 : i === friend && rests > 0.6 ? sleeper < friend : isBook ? x > 0 : false;
    const hands: [Point | undefined, Point | undefined] = isBook
      ? [
          [x * 0.4 + 30, SEAT - 70],
          [x * 0.4 - 30, SEAT - 60],
        ]
      : knits && i === friend
        ? [
            [x + 24, SEAT - 96],
            [x - 24, SEAT - 96],
          ]
        : turn > 0.5 && (after === 'scream' || after === 'cheer') && !isIt
          ? [
              [x + 84, SEAT - 300 * one.high],
              [x - 84, SEAT - 300 * one.high],
            ]
          : [
              [x + 44, SEAT - 40],
              [x - 44, SEAT - 40],
            ];
    const seen = one.act({
      x: x + towards * (gap - (one.tall < all[friend]!.tall - 60 ? 110 : 178)) * sunk,
      y: SEAT + 34 * sunk * one.high + (turn > 0.5 && after === 'scream' ? -16 * Math.abs(Math.sin(clock * 9 + i)) : 0),
      flip,
      isAloft: true,
      hands,
      pose: {
        isAloft: true,
        legs: postures.sit().legs,
        lean: isIt ? 13 * sunk : 1.5 * Math.sin(clock * 1.2 + i),
        nod: isIt
          ? 20 * sunk
          : isBook || (knits && i === friend && rests < 0.6)
            ? 12
            : i === friend
              ? 9 * rests
              : 2 * Math.sin(clock + i),
        gaze: isBook ? 0.5 : i === friend && rests > 0.6 ? 0.8 : 0.15,
        face,
        wept: after === 'sobbing' ? turn * 3 : 0,
      },
    });
    return { i, sunk, head: seen.head, drawing: seen.drawing };
  });
  const nap = drawn.find(({ i }) => i === sleeper);
  const dark = isFilm && (isNight || /\b(?:night|dark|film|movie|horror)\b/i.test(told));
  const flicker = 0.2 + 0.08 * Math.sin(clock * 7) + 0.06 * Math.sin(clock * 17);
  const tone = turn > 0.5 && after === 'scream' ? '#FF8A7A' : '#9AD0FF';
  const bowl =
    isFilm && all.length > 1
      ? place(
          times(9, i => disc(-40 + i * 10, -44 - 8 * (i % 3), 13, i % 2 ? '#FFF6DA' : '#FFE9A8')) +
            fill('M-62 -44H62L44 10H-44Z', '#E8483C') +
            times(3, i => fill(`M${-44 + i * 36} -44h18l-5 54h-12Z`, '#FFFFFF')),
          { x: 0, y: SEAT - 12 },
        ) +
        (turn > 0.3 && after === 'scream'
          ? times(12, i => {
              const own = (clock * 0.9 + i / 12) % 1;
              return disc((i - 5.5) * 60 * own, SEAT - 60 - 420 * own * (1.3 - own), 12, '#FFF2C8');
            })
          : '')
      : '';
  const page = isBook
    ? place(
        fill('M-112 10L-100 -64Q-50 -84 0 -58Q50 -84 100 -64L112 10Q50 -8 0 14Q-50 -8 -112 10Z', '#A83A2E') +
          fill('M-102 0L-92 -68Q-46 -84 0 -60V4Q-50 -14 -102 0Z', '#FFF8E4') +
          fill('M102 0L92 -68Q46 -84 0 -60V4Q50 -14 102 0Z', '#F6EAD0') +
          disc(-48, -38, 17, '#F0A83A') +
          line('M26 -48H80M26 -32H74', '#B8A48A', 6),
        { x: 0, y: SEAT - 34 },
      )
    : '';
  // What they look at, from behind.
  const set = isFilm
    ? place(
        disc(0, -70, 210, tone, 130, { opacity: 0.25 + flicker * 0.5 }) +
          line('M-10 -130L-74 -250M10 -130L80 -242', '#1A1826', 8) +
          disc(-74, -250, 9, '#1A1826') +
          disc(80, -242, 9, '#1A1826') +
          rect(-128, -140, 256, 190, '#1E1C2C', 24) +
          rect(-86, -110, 172, 110, '#2C2A3E', 16) +
          times(5, i => line(`M-62 ${-90 + i * 17}H62`, '#14121E', 6)),
        { x: 0, y: 110 },
      )
    : '';
  const height = Math.min(...drawn.map(({ head }) => head[1]));
  const body =
    (dark ? rect(-3000, -3000, 6000, 6000, '#0A0E28', 0, { opacity: 0.6 }) : '') +
    (isRide ? seats(wide + 20) : sofa(wide, '#5A7AA8')) +
    // Whoever leans on somebody is before them.
    [...drawn]
      .sort((a, b) => a.sunk - b.sunk)
      .map(({ drawing }) => drawing)
      .join('') +
    (isShared ? blanket(wide - 16, '#C8543E', clock) : '') +
    bowl +
    set +
    page +
    (knits ? needles(clock, [(friend - (all.length - 1) / 2) * gap, SEAT - 90]) : '') +
    (nap && rests > 0.7 ? place(snores(clock, 0, 0), { x: nap.head[0] + 30, y: nap.head[1] - 70, scale: 0.42 }) : '');
  const side = isUpright(scene) ? wide + 30 : wide + 150;
  return near(
    scene,
    body,
    { left: -side, right: side, top: height - 130, low: isFilm ? 130 : 50 },
    isFilm ? { glow: shine(0, -160, 560, tone, dark ? flicker + 0.1 : flicker * 0.6) } : {},
  );
}

/** On their back, and on their chest whoever is smaller, up and down with each breath. */
export function napping(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const [small] = to;
  const breath = 7 * Math.sin(clock * 1.7);
  const k = one.high;
  const wide = 330;
  const outside = /hammock|beach|grass|meadow|deck ?chair/i.test(told);
  const stirs = from(0.55, 0.7) * (1 - from(0.84, 0.94));
  const lies = one.act({
    x: 190 * k,
    y: SEAT - 34,
    turn: -86,
    isAloft: true,
    pose: {
      isAloft: true,
      face: 'asleep',
      nod: 4 + 2 * Math.sin(clock * 1.7),
      legs: [
        [12, 4],
        [-4, -2],
      ],
      arms: [
        [6, 14],
        [34, small ? 106 : 150],
      ],
    },
  });
  const isBaby = small?.isPerson && /\b(?:baby|newborn|infant)\b/i.test(small.told);
  const chest: Point = [66 * k, SEAT - 96 * k - breath];
  const on = !small
    ? ''
    : isBaby
      ? place(bundle(small, clock, false), {
          x: chest[0],
          y: chest[1] - 22,
          scale: 1.05,
          flip: true,
          turn: 6 + 3 * stirs * Math.sin(clock * 6),
        })
      : small.isPerson
        ? small.draw({
            x: chest[0] + 150 * small.high,
            y: chest[1] - 26,
            scale: 0.9,
            flip: true,
            turn: -84,
            isAloft: true,
            pose: { isAloft: true, face: 'asleep' },
          })
        : small.draw({
            x: chest[0],
            y: chest[1] + 24,
            scale: seenAs(small, 130, 240),
            isAloft: true,
            as: { gait: 'sleep' },
          });
  const [behind, body, before] = lies.layers!();
  const tone = '#4E7A78';
  const bed = outside
    ? line(`M-420 -420Q0 ${SEAT + 120} 420 -420`, '#E8D2A0', 22)
    : rect(-wide - 80, -400, 2 * wide + 160, 300, tone, 46) +
      rect(-wide - 60, SEAT + 4, 2 * wide + 120, 120, shade(tone, -0.07), 26) +
      rect(-wide - 104, -300, 96, 330, shade(tone, 0.13), 38) +
      rect(wide + 8, -300, 96, 330, shade(tone, 0.13), 38) +
      rect(-wide - 30, SEAT - 46, 150, 70, '#F0C060', 28);
  const cover = fill(
    `M${70 * k} ${SEAT - 92 * k - breath * 0.4}Q${190 * k} ${SEAT - 110 * k} ${wide} ${SEAT - 50}L${wide + 4} ${SEAT + 56}Q${150 * k} ${SEAT + 84} ${50 * k} ${SEAT + 50}Z`,
    '#E0A050',
  );
  return near(
    scene,
    bed +
      behind! +
      body! +
      on +
      before! +
      (outside
        ? ''
        : cover +
          line(
            `M${110 * k} ${SEAT - 90 * k}Q${140 * k} ${SEAT} ${104 * k} ${SEAT + 60}M${210 * k} ${SEAT - 84 * k}Q${236 * k} ${SEAT} ${200 * k} ${SEAT + 64}`,
            shade('#E0A050', 0.14),
            7,
          )) +
      place(snores(clock, 0, 0), { x: lies.head[0] + 10, y: lies.head[1] - 70, scale: 0.55 }) +
      (small ? place(snores(clock + 0.8, 0, 0), { x: chest[0] + 30, y: chest[1] - 90, scale: 0.34 }) : ''),
    { left: isUpright(scene) ? -170 : -330, right: isUpright(scene) ? 330 : 400, top: -500, low: 30 },
  );
}
