/*
 * Draws up to three sitters on the edge of something high, or on a kerb, as one SVG string. Word
 * patterns run over the beat's text and settle the seat, what the sitters hold, their faces and
 * whether they lean together. The clock drives what swings or drifts, while the scene's own
 * progress drives the leaning. Sitters are drawn one after another and leave their head points
 * behind, so the cord between two heads can be made only after them. The seats have their upper
 * edge near y -190, and the sitters are placed to match it.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';

/** High above the town, with one's legs over the edge: on a wall before us, or with one's back to us where the sun goes down. */

const MUSIC = /\b(?:headphones?|earphones?|earbuds?|music|song|walkman)\b/;

const FOOD =
  /\b(?:eat\w*|lunch|dinner|sandwich\w*|noodles?|pizza|breakfast|snack\w*|ice cream|peach\w*|food|burger\w*)\b/;

/**
 * A match here also counts as food, and then puts a cup in the hand whatever else is named: "lunch
 * with tea" gives a cup.
 */
const DRINKS = /\b(?:drink\w*|lemonade|tea|coffee|cocoa|beers?|wine|juice)\b/;

const SAD = /\b(?:sad\w*|lonely|alone|cry\w*|tears?|broken|melanchol\w*|lost|miss\w*)\b/;

/**
 * Up to two words may stand between the verb and the head, as in "rests her tired head". The u
 * flag is needed for \p{L} to mean any letter.
 */
const LEANS =
  /\b(?:lean\w*|rest\w*|lays?|puts?) (?:\p{L}+ ){0,2}heads?\b|\bshoulders?\b|\bcuddl\w*|\bin love\b|\bcouple\b|\blovers?\b/u;

/**
 * Bricks are laid by arithmetic, not chance, so they stay put from frame to frame. 53 leaves 1
 * when divided by 4, so i walks through four rows: brick 1 lies at x -1432, y -46, brick 2 at y 0.
 * Odd ones are shifted by 40.
 */
const WALL = (clock: number, isNight: boolean) =>
  rect(-1700, -196, 3400, 50, '#E4DCE0') +
  rect(-1700, -146, 3400, 18, '#5E4A5A') +
  rect(-1700, -128, 3400, 700, beam(['#A8604E', '#5E3444'], 0, -122, 0, 260)) +
  times(26, i =>
    rect(-1600 + i * 128 + (i % 2) * 40, -92 + ((i * 53) % 4) * 46, 74, 24, '#C87A5E', 4, { opacity: 0.6 }),
  ) +
  (isNight ? shine(420 + 3 * Math.sin(clock), 60, 300, '#FFB84A', 0.16) : '');

/**
 * Both buds sit 34 inwards from the head points, so a must be the left head and b the right one.
 * ledging fulfils this because its sitters are placed from left to right.
 */
const cord = (a: Point, b: Point) => {
  // Y grows downwards, so Math.max picks the lower head and the cord sags 170 below it. Heads at
  // (-125, -500) and (125, -520) give a lowest point of (0, -330), where the two curves meet.
  const low: Point = [(a[0] + b[0]) / 2, Math.max(a[1], b[1]) + 170];
  return (
    disc(a[0] + 34, a[1] + 6, 14, '#2A2C38') +
    disc(b[0] - 34, b[1] + 6, 14, '#2A2C38') +
    line(
      `M${a[0] + 34} ${a[1] + 12}Q${a[0] + 60} ${low[1] - 20} ${low[0]} ${low[1]}Q${b[0] - 60} ${low[1] - 20} ${b[0] - 34} ${b[1] + 12}`,
      '#F4F4F8',
      7,
    )
  );
};

/** A girder on a rope, and the streets far below it. */
const BEAM = (clock: number) =>
  rect(-1700, -182, 3400, 30, '#C8603A') +
  rect(-1700, -152, 3400, 44, '#8A3A28') +
  rect(-1700, -108, 3400, 26, '#B8502E') +
  times(24, i => disc(-1600 + i * 140, -168, 6, '#5E2418') + disc(-1600 + i * 140, -96, 6, '#5E2418')) +
  [-620, 620].map(x => line(`M${x} -182L${x * 0.4 + 6 * Math.sin(clock)} -1400`, '#3A3E50', 9)).join('') +
  // One sees how high that is.
  times(11, i => {
    // Houses are 120 wide at steps of 180, which leaves gaps of 60. Their tops lie between y 24
    // and 160, clear of the girder, which ends at -82: for i = 1, high is 90 + 2 * 34 = 158 and
    // the top is 92.
    const [x, high] = [-900 + i * 180, 90 + ((i * 67) % 5) * 34];
    return rect(x, 250 - high, 120, 700, i % 2 ? '#6A7AA8' : '#5A6A98', 0, { opacity: 0.55 });
  });

/** The edge of the pavement; and planks over the water. */
const KERB = () =>
  rect(-1700, -92, 3400, 44, '#C8C2CC') +
  rect(-1700, -48, 3400, 90, '#9A94A4') +
  rect(-1700, 40, 3400, 700, '#4A4E60') +
  times(12, i => line(`M${-1600 + i * 290} -92V40`, '#7E788C', 5));

/**
 * The posts begin at -150 and are drawn before the planks, which reach down to -146 and so cover
 * their upper ends.
 */
const PIER = (clock: number) =>
  rect(-1700, -60, 3400, 900, '#2E7AA0') +
  times(12, i =>
    line(`M${-1500 + i * 260 + 24 * Math.sin(clock + i)} ${-10 + (i % 4) * 46}q30 -14 60 0t60 0`, '#BFE6FA', 6, {
      opacity: 0.7,
    }),
  ) +
  [-760, -330, 330, 760].map(x => rect(x - 22, -150, 44, 400, '#5A3A2A', 8)).join('') +
  rect(-1700, -186, 3400, 40, '#A8744A') +
  times(26, i => rect(-1600 + i * 128, -186, 6, 40, '#6A4428')) +
  rect(-1700, -146, 3400, 16, '#6A4428');

/**
 * Each step down is 62 lower and sticks out 60 more on both sides: the fourth starts at x -740, is
 * 1480 wide and has its top at y 0.
 */
const STEPS = () =>
  times(
    4,
    i =>
      rect(-560 - i * 60, -186 + i * 62, 1120 + i * 120, 62, i % 2 ? '#B8B2C2' : '#C8C2D0') +
      rect(-560 - i * 60, -186 + i * 62, 1120 + i * 120, 9, '#E8E4EE'),
  );

const CLIFF = () =>
  fill('M-1700 -186H1700V900H-1700Z', '#8A6A5E') +
  fill(
    'M-1700 -200Q-600 -210 0 -190T1700 -200V-160Q1200 -120 900 -156T300 -150T-300 -146T-900 -154T-1700 -140Z',
    '#6AA85A',
  ) +
  times(9, i =>
    fill(`M${-1300 + i * 310} -120L${-1180 + i * 310} 40L${-1260 + i * 310} 300L${-1380 + i * 310} 60Z`, '#6E5248', {
      opacity: 0.5,
    }),
  );

/**
 * The first match wins, so a text with both a girder and a dock gets the girder. WALL is the
 * fallback and stays out of this list because it also needs to know whether it is night.
 */
const SEATS: readonly (readonly [RegExp, (clock: number) => string])[] = [
  [/\b(?:beam|girder|crane|scaffold\w*)\b/, clock => BEAM(clock)],
  [/\b(?:pier|dock|jetty)\b/, clock => PIER(clock)],
  [/\b(?:steps|stairs|porch|doorstep|stoop)\b/, () => STEPS()],
  [/\b(?:cliff|hill|rock)\b/, () => CLIFF()],
];

/**
 * Tested before SEATS: a kerb word beats the words in that list and also lowers the sitters.
 */
const LOW = /\b(?:kerb|curb|sidewalk|pavement)\b/;

const READS = /\bread\w*|\bbook\b/;

export function ledging(scene: Scene): Shown {
  const { by, to, what, beat, from, isNight } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const sitters = [...by, ...to].slice(0, 3);
  const isMusic = MUSIC.test(told);
  const drinks = DRINKS.test(told);
  const isFood = drinks || FOOD.test(told);
  const isSad = SAD.test(told);
  const isLow = LOW.test(told);
  // Food comes first, since a meal and a book would both claim the hands.
  const reads = !isFood && READS.test(told);
  // What is broken lies beside them; everything else they play.
  const tune = what?.thing && !isFood && !isMusic ? what : undefined;
  // KERB has its top at -92 instead of about -190, so bodies and books must go down with it.
  const drop = isLow ? 108 : 0;
  // Stays 0 for a lone sitter, who has nobody to lean on. As it grows it narrows the gap from 250
  // to 190 and bends the bodies and heads.
  const leans = sitters.length > 1 && LEANS.test(told) ? from(0.34, 0.58) : 0;
  const gap = mix(250, 190, leans);
  const size = sitters.length > 1 ? 1.16 : 1.3;
  const beats = Math.sin(clock * 5);
  // The negative half of the sine is cut off, so the hand rests for half of each cycle and travels
  // to the mouth and back in the other half.
  const bite = Math.max(0, Math.sin(clock * 2.4));
  const heads: Point[] = [];
  const people = sitters.map((one, i) => {
    // Centres the row around 0: two sitters at a gap of 250 sit at -125 and 125, three at -250, 0
    // and 250.
    const x = (i - (sitters.length - 1) / 2) * gap;
    // The last of several looks left towards the rest; a lone sitter looks right.
    const side = i && i === sitters.length - 1 ? -1 : 1;
    // Whoever is not a person is shrunk to 230 units at most, and never enlarged beyond 1.1: a
    // height of 460 gives 0.5, a height of 100 gives 1.1.
    const high = one.isPerson ? size : Math.min(1.1, 230 / one.tall);
    const mouth: Point = [x + side * 34, -182 - 290 * one.high * high];
    // The same point is used for the hand and for the meal below, which keeps the food in the
    // hand. At bite 1 it equals the mouth.
    const dinner: Point = [mix(x + side * 96, mouth[0], bite), mix(-330, mouth[1], bite)];
    const seen = one.act({
      x,
      y: (one.isPerson ? -212 : -178) + drop,
      flip: side < 0,
      scale: high,
      isAloft: true,
      as: one.isPerson ? undefined : { gait: 'sit' },
      hands:
        isFood && one.isPerson
          ? [dinner, undefined]
          : reads && one.isPerson
            ? [
                [x + side * 132, -330 + drop],
                [x + side * 44, -322 + drop],
              ]
            : undefined,
      pose: {
        isAloft: true,
        // Their legs hang over the edge, and swing.
        legs: isLow
          ? [
              [116, 14],
              [106, 2],
            ]
          : [
              [82, 4 + 9 * Math.sin(clock * 2.1 + i)],
              [72, -6 - 9 * Math.sin(clock * 2.1 + i)],
            ],
        arms: [
          [30, 40],
          [-30, -14],
        ],
        lean: (side > 0 ? 1 : 1) * (leans * (i ? 9 : 2)) + (isMusic ? 2 * beats : 0),
        nod: leans * (i ? 20 : 6) + (isMusic ? 5 * Math.max(0, beats) : 2 * Math.sin(clock * 1.3 + i)),
        gaze: leans > 0.4 ? 0.4 : isSad ? 0.7 : 0.5 * Math.sin(clock * 0.8 + i),
        face: isSad
          ? 'sorrow'
          : leans > 0.5
            ? i
              ? 'shut'
              : 'tender'
            : isMusic
              ? 'shut'
              : isFood && bite > 0.7
                ? 'squeeze'
                : 'glad',
        wind: 0.34 + 0.1 * Math.sin(clock * 2),
        wave: clock,
      },
    });
    // Pushed in sitting order, which cord relies on.
    heads.push(seen.head);
    const meal = isFood
      ? place(propOf(drinks ? { name: 'cup' } : (what?.thing ?? { name: 'sandwich' }), 74), {
          x: dinner[0],
          y: dinner[1] + 26,
          turn: -10 * bite,
        })
      : '';
    // Centred 90 to the side, about midway between the hands at 132 and 44.
    const book =
      reads && one.isPerson
        ? place(
            fill('M-72 -50Q-36 -66 0 -48Q36 -66 72 -50V26Q36 10 0 28Q-36 10 -72 26Z', '#FFFBEA') +
              line('M0 -48V28', '#C8A878', 4) +
              line('M-56 -34H-14M-56 -18H-14M14 -34H56M14 -18H56', '#8A8494', 4),
            { x: x + side * 90, y: -334 + drop },
          )
        : '';
    return seen.drawing + meal + book;
  });
  const notes = isMusic
    ? times(4, i => {
        // Four phases a quarter apart: at clock 1 they are 0.4, 0.65, 0.9 and 0.15. Opacity falls
        // to 0 as the phase ends, so the jump back to the start isn't seen.
        const own = (clock * 0.4 + i / 4) % 1;
        return place(
          line('M0 0V-34L20 -42V-8', '#FFFFFF', 6, { opacity: 1 - own }) +
            disc(-7, 0, 9, '#FFFFFF', 7, { opacity: 1 - own }) +
            disc(13, -8, 9, '#FFFFFF', 7, { opacity: 1 - own }),
          { x: (i - 1.5) * 120 + 24 * Math.sin(own * 9), y: -640 - 170 * own, scale: 1.2 },
        );
      })
    : '';
  // "Cherry petals flying past"
  const airy = /\b(?:petals?|blossoms?|leaves|feathers?)\b/.test(told)
    ? many(26, 5, ({ between }, i) => {
        // Each petal has its own pace and starting phase. Its path is smooth only as long as
        // between yields the same numbers for it in every frame.
        const own = (clock * between(0.16, 0.3) + between(0, 1)) % 1;
        return place(fill('M0 -14Q15 -4 0 14Q-15 -4 0 -14Z', i % 3 ? '#FFB4CC' : '#FFDCE8'), {
          x: -760 + 1500 * own,
          y: between(-820, 40) + 60 * Math.sin(own * 9 + i),
          turn: 400 * own + i * 40,
        });
      })
    : '';
  // With one sitter the second is undefined and no cord is drawn; with three, the cord joins the
  // first two.
  const [one, other] = heads;
  // Painted from back to front: seat, sitters, cord, the played thing, notes, petals. Music raises
  // the top of the frame to -790, since the notes climb to -810 while they fade.
  return shown(
    { ...scene, others: [] },
    (isLow ? KERB() : (SEATS.find(([words]) => words.test(told))?.[1] ?? (() => WALL(clock, isNight)))(clock)) +
      people.join('') +
      (isMusic && one && other ? cord(one, other) : '') +
      (tune
        ? place(propOf(tune.thing!, Math.min(300, Math.max(120, tune.tall))), {
            x: -(isUpright(scene) ? 210 : 270),
            y: isLow ? 50 : -186,
            turn: /\bbroken\b/.test(told) ? -24 : -8,
          })
        : '') +
      notes +
      airy,
    { left: isUpright(scene) ? -330 : -500, right: isUpright(scene) ? 330 : 500, top: isMusic ? -790 : -690, low: 40 },
  );
}
