/*
 * Seats up to five players side by side and lets the words of the telling choose what they do:
 * watch, read, knit, eat or ride. One pass over the players fixes face, hands and lean, and keeps
 * each head and drawing for the layering afterwards. Two shares drive the change: `turn` swaps the
 * first mood for the second, and `rests` lowers the sleeper towards a neighbour. `SEAT` is the
 * common height that furniture, bodies, blanket and props are measured from.
 */
import { shade } from '../../../../../art/lib/colour';
import type { MienName } from '../../../people/miens';
import { snores } from '../../abed';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, isUpright, seenAs } from '../kit';
import { near } from './furnishings';

/** On one sofa, under one blanket: what they watch is on their faces, and in the end a head lies on a shoulder. */

const SEAT = -176;
/**
 * `wide` is half the width. The back is painted over the inner edges of the arms, and the cushion
 * comes last, its top 6 below `SEAT`.
 */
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

/**
 * The upper edge rises and falls by 4 with the breath while the hem stays put. The five folds are
 * spread evenly: for a `wide` of 100 they start at -80, -40, 0, 40 and 80.
 */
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
/**
 * Gives the face before the turn and the one after it. The first match wins, so "crying with
 * laughter" counts as sad. The last pair ends in `tender`, which `cosy` takes as leave to fall
 * asleep.
 */
function moodOf(told: string): readonly [MienName, MienName] {
  if (/\b(?:horror|scary|ghost|monster|creepy|zombie|thriller)\b/i.test(told)) return ['fear', 'scream'];
  if (/\b(?:sad|broken|lonely|cr(?:y|ies|ying)|tears?|titanic|sobb?\w*)\b/i.test(told)) return ['sorrow', 'sobbing'];
  if (/\b(?:funny|comedy|laugh\w*|giggl\w*)\b/i.test(told)) return ['glad', 'laugh'];
  if (/\b(?:match|game|football|goal|cup)\b/i.test(told)) return ['worry', 'cheer'];
  return ['glad', 'tender'];
}

/**
 * The needles swing in mirror image, up to 10 either way, and cross above the knitting because
 * each leans over to the other's side.
 */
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
  // Those in `by` come first, so index 0 is the one the sentence is about; whoever comes after the
  // fifth is dropped.
  const all = [...by, ...to].slice(0, 5);
  const isRide = /\b(?:bus|train|tram|plane|subway|metro|ferry|coach)\b/i.test(`${scene.setting} ${told}`);
  // More people sit closer. Two at 158 give a half width of 198, five at 128 give 360, and one
  // alone still gets 170.
  const gap = all.length > 3 ? 128 : all.length > 2 ? 148 : 158;
  const wide = Math.max(170, (gap * all.length) / 2 + 40);
  const isShared = /\bblanket\b/i.test(told) || (all.length > 2 && FILM.test(told));
  // A ride rules out the film, and a film rules out the book, so set and page never appear
  // together.
  const isFilm = FILM.test(told) && !isRide;
  const isBook = BOOK.test(told) && !isFilm;
  // Alone with a spoon.
  const snacks = all.length === 1 && /\b(?:eats?|eating|ice ?cream|chocolate)\b/i.test(told);
  const knits = /\bknit\w*/i.test(told);
  const [before, after] = moodOf(told);
  const turn = from(0.46, 0.54);
  // "Falls asleep on his shoulder": the first; else whoever is smallest, unless the film keeps everybody awake.
  const sleeps = /\b(?:asleep|sleeps?|sleeping|dozes?|nods? off|shoulder)\b/i.test(told);
  const isCalm = after === 'tender';
  // Starts from the last and moves only to somebody more than 4 shorter. Heights of 500 and 498
  // leave the last one chosen; 480 and 500 choose the first.
  const smallest = all.reduce((low, one, i) => (one.tall < all[low]!.tall - 4 ? i : low), all.length - 1);
  // -1 means that nobody sleeps: one sits alone, or the telling has neither sleep nor a calm
  // ending. Told sleep picks the first, but with knitting it is the smallest.
  const sleeper = all.length < 2 || !(sleeps || isCalm) ? -1 : sleeps && !knits ? 0 : smallest;
  const rests = from(sleeps ? 0.24 : 0.6, sleeps ? 0.44 : 0.76);
  // The neighbour whose shoulder is leaned on: the one to the left, or index 1 when the sleeper
  // sits first. The same index decides who knits.
  const friend = sleeper > 0 ? sleeper - 1 : 1;
  const drawn = all.map((one: Player, i) => {
    // Centres the row on 0: two sit at -79 and 79, three at -148, 0 and 148.
    const x = (i - (all.length - 1) / 2) * gap;
    const isIt = i === sleeper;
    const towards = i < friend ? 1 : -1;
    const sunk = isIt ? rests : 0;
    const size = one.isPerson ? 1 : seenAs(one, 200, 320);
    // Animals and things take no hands or faces here. They get a fixed head height of -300, so
    // that the frame and the snores still have something to go by.
    if (!one.isPerson)
      return {
        i,
        sunk,
        head: [x, -300] as Point,
        drawing: one.draw({ x, y: SEAT + 10, scale: size, isAloft: true, as: { gait: 'sleep' } }),
      };
    // Sleep goes before everything else. The others change face with `turn`, and the neighbour
    // turns tender once the head has come down.
    const face: MienName =
      isIt && rests > 0.4 ? 'asleep' : turn > 0.4 && !isIt ? (i === friend && rests > 0.5 ? 'tender' : after) : before;
    // Sleeper and neighbour turn to each other; with a book, those right of the middle turn in
    // towards it.
    const flip = isIt ? towards < 0 : i === friend && rests > 0.6 ? sleeper < friend : isBook ? x > 0 : false;
    // Cut off at 0, so the spoon stays in the tub for half of each round. For somebody 500 tall it
    // then rises from -272 to -346.
    const dip = Math.max(0, Math.sin(clock * 2.2));
    // The first case that fits wins, from spoon to book, needles, arms thrown up and at last hands
    // in the lap. The book's hands use 0.4 of `x`, which draws them in to the page in the middle.
    const hands: [Point | undefined, Point | undefined] = snacks
      ? [
          [x + 56, mix(SEAT - 96, SEAT - one.tall * 0.34, dip)],
          [x + 6, SEAT - 70],
        ]
      : isBook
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
    // The shift leaves 178 between sleeper and neighbour, or 110 if the sleeper is over 60
    // shorter. At a gap of 158 a grown one moves 20 away and a child 48 closer.
    const seen = one.act({
      x: x + towards * (gap - (one.tall < (all[friend] ?? one).tall - 60 ? 110 : 178)) * sunk,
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
  // Two waves of different speed keep the light from pulsing evenly; it stays between 0.06 and
  // 0.34.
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
              // Each piece has its own twelfth of the round, so they fly up one after another; the
              // height is greatest at 0.65, about 177 above the start.
              const own = (clock * 0.9 + i / 12) % 1;
              return disc((i - 5.5) * 60 * own, SEAT - 60 - 420 * own * (1.3 - own), 12, '#FFF2C8');
            })
          : '')
      : '';
  const tub = snacks
    ? place(
        rect(-44, -70, 88, 76, '#F4A8C0', 10) +
          rect(-44, -46, 88, 20, '#FFFFFF') +
          disc(-16, -78, 27, '#FFF0D8', 20) +
          disc(18, -80, 25, '#8A5A40', 19),
        { x: 22, y: SEAT - 10, scale: Math.min(1, all[0]!.high + 0.1) },
      )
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
  // Y grows downwards, so the least value is the highest head.
  const height = Math.min(...drawn.map(({ head }) => head[1]));
  // The dark goes in first and leaves sofa and people bright. `drawn` is copied before sorting,
  // and those with equal `sunk` keep their seats' order, so only the sleeper moves to the front.
  // Blanket and props cover the laps, and so must follow.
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
    tub +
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
