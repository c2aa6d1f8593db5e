/*
 * Draws seven scenes of school and young love as strings of SVG, from a sentence called told and a
 * time from 0 to 1. Each draw function takes a pair from told, decides who plays which part and
 * which props are used, and then cuts time into overlapping stretches with done, so that one
 * action starts as another ends. Those stretches are shared by faces, hands, things and the view,
 * so shifting one usually means shifting its neighbours. Pieces are joined from back to front, and
 * the order decides what hides what. The classmates, the canteen and the food are shared between
 * scenes, and the exported table binds each function to its patterns and words.
 */
import { clipTo as clip, place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { lockers } from './crushes';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, type Point, rect, seen, shine, sky, sway, times } from './kit';
import { arm, facing, headOn, locks, type One, pairIn, profile } from './pair';
import { falling, splashes } from './rain';
import { hall } from './romance';
import { greenLamp, shelves } from './rooms';
import { heart } from './things';
import { type Place, reach, standing, strides } from './whole';
import { ANYBODY, WORN } from './words';

/** School, as it is remembered: slow, and with everybody looking. */

const CLASSMATES: readonly One[] = (
  [
    ['#D89E78', '#3A2A34', '#E0A23A'],
    ['#F0C8A8', '#B8743A', '#4E8A9A'],
    ['#8A5A40', '#221C2C', '#C85A5A'],
    ['#E8B490', '#6E3A2A', '#5A9A6E'],
    ['#C88A62', '#2A2030', '#7A6AB8'],
  ] as const
).map(([skin, hair, coat], i) => ({ skin, hair, coat, isMan: i % 2 === 0, isLong: i % 2 === 1, isCurly: i === 2 }));

/**
 * Serves both the dropped tray and the food fight. One mood goes to all eight eaters, but every
 * second one opens the mouth to just 0.6 of gape, so the crowd isn't uniform. The eaters are
 * joined before the floor and the tables, which then cover whatever of them reaches below the
 * table tops.
 */
const canteen = (time: number, mood: { gape?: number; isGlad?: boolean; gaze?: number } = {}) => {
  const seats = [-560, -190, 190, 560];
  const eats = (one: One, x: number, i: number) =>
    place(
      facing(one, {
        ...mood,
        gape: (mood.gape ?? 0) * (i % 2 ? 1 : 0.6),
        gaze: [mood.gaze ?? 0, 0],
        nod: 3 * sway(time, 1, i / 4),
      }),
      { x, y: -28, scale: 0.5 },
    );
  return (
    rect(-1300, -1300, 2600, 2600, '#F4DDB0') +
    times(
      6,
      i =>
        rect(-1000 + i * 350, -420, 280, 300, '#CDE8F4', 6) +
        line(`M${-860 + i * 350} -420v300M${-1000 + i * 350} -270h280`, '#FFFFFF', 12),
    ) +
    shine(-400, -300, 700, '#FFFFFF', 0.5) +
    rect(-1300, -84, 2600, 20, '#E08A5A') +
    seats.map((x, i) => eats(CLASSMATES[i % 5]!, x - 64, i) + eats(CLASSMATES[(i + 2) % 5]!, x + 72, i + 3)).join('') +
    rect(-1300, 210, 2600, 1200, '#D8A878') +
    times(9, i => line(`M${-1000 + i * 250} 210L${-2000 + i * 500} 900`, '#C8946A', 5)) +
    seats
      .map(
        x =>
          rect(x - 166, 104, 332, 116, '#E8C49A') +
          rect(x - 166, 104, 332, 20, '#C89A6E') +
          rect(x - 178, 90, 356, 20, '#FFFFFF', 8) +
          rect(x - 110, 76, 84, 14, '#E8704A', 4) +
          rect(x + 30, 76, 84, 14, '#5A9AB8', 4),
      )
      .join('')
  );
};

/**
 * The food is drawn around 0, 0, so that place can move and spin it about its own middle. These
 * strings are built once when the module loads and hold nothing that depends on time or told.
 */
const apple =
  fill('M0 -22C-44 -44 -46 26 -12 34Q0 28 12 34C46 26 44 -44 0 -22Z', '#E0383E') +
  line('M0 -20Q2 -36 12 -42', '#5A3A2A', 6) +
  fill('M4 -34Q22 -50 34 -36Q18 -26 4 -34Z', '#5AA04E') +
  disc(-16, -8, 6, '#FFFFFF', 10, { opacity: 0.5 });
const carton = fill('M-22 -30L0 -50L22 -30V34H-22Z', '#F4F8FF') + rect(-22, -6, 44, 22, '#4A9AD8');
const roll = disc(0, 0, 32, '#D89A4E', 20) + line('M-14 -6l8 12M2 -10l8 14', '#A86A2E', 5);
/**
 * Callers give a seed that doesn't change with time: 3 for the lunch on the tray, 4, 7 and 11 for
 * the thrown ball. The lunch uses 3 both before and after the drop, so that it is the same heap
 * that leaves the tray.
 */
const noodles = (seed: number) =>
  many(9, seed, ({ between }) =>
    line(
      `M${between(-34, 34)} ${between(-20, 10)}q${between(-30, 30)} ${between(10, 40)} ${between(-20, 20)} ${between(20, 60)}`,
      '#F4CE6A',
      9,
    ),
  ) +
  disc(0, -6, 26, '#D8442E', 15) +
  disc(10, -14, 12, '#8A4A2E');

/** He is new here, and has quick hands. */
function dropsTray(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // He drops it if a word for him comes right before the verb, or with one word between, as in
  // "the boy suddenly trips". In every other case she is the one with the tray, and the other part
  // falls to him.
  const isHis = /\b(?:he|boy|guy) (?:\w+ )?(?:drops?|spills?|trips?)/.test(told);
  const [dropper, other] = isHis ? [he, she] : [she, he];
  const catches = /\b(?:catch\w*|caught|grabs?|saves?)\b/.test(told);
  // A loop goes forward and then back: t is 0 at time 0, 0.5 at 0.25, 1 at 0.5, and 0 again at 1.
  // First and last frame therefore agree without a cut. Four of the later scenes use the same
  // curve.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const [comes, sees] = [done(t, 0, 0.3), done(t, 0.24, 0.34)];
  // From here on it is very slow.
  const fall = Math.max(0, t - 0.34) / 0.66;
  // Without a word for catching, lunges stays 0 and has stays false, so the other one just stands
  // and looks. With one, the lunge ends at 0.78, the very moment from which the apple counts as
  // caught.
  const [lunges, has] = [catches ? done(t, 0.5, 0.78) : 0, t > 0.78 && catches];
  const hers: Place = { x: 190, y: 424, scale: 0.82, flip: true };
  const his: Place = { x: mix(mix(-700, -290, comes), -240, lunges), y: 424, scale: 0.86 };
  const tray: Point = [62, 20];
  const meet: Point = [18, -120];
  // A throw in slow motion: up sets the rise, the squared term pulls down, and far is the drift by
  // the end. For the noodles, with up at 200, y starts at -10, is highest at about -96 when fall
  // is 0.39, and ends at -10 - 440 + 560 = 110.
  const flies = (x: number, up: number, far: number): Point => [
    tray[0] + x + far * fall,
    tray[1] - 30 - up * fall * 2.2 + 560 * fall * fall,
  ];
  // The arc has to be over exactly when the hand closes. At t = 0.78 fall is 0.44 / 0.66, or two
  // thirds, so fall * 1.5 is 1, the sine is about 0 and the apple is at meet. Changing the start
  // of the fall, the 1.5 or the 0.78 alone would make it jump into the hand.
  const toApple: Point = has
    ? meet
    : [
        mix(tray[0] - 30, meet[0], done(t, 0.34, 0.78)),
        mix(tray[1] - 40, meet[1], done(t, 0.34, 0.78)) -
          (catches ? 230 : 160) * Math.sin(Math.min(1, fall * 1.5) * 3.14),
      ];
  const things = (
    [
      [carton, 0, 430, -90, 260],
      [noodles(3), -20, 200, -330, -120],
      [roll, -10, 250, -170, 300],
      [line('M-34 0H10', '#B8C4D0', 8) + disc(22, 0, 14, '#B8C4D0', 9), 0, 470, -70, 500],
    ] as const
  )
    .map(([thing, x, up, far, turn]) => {
      const [px, py] = flies(x, up, far);
      // 424 is the y at which both people stand, so nothing may sink below their feet. The turn
      // grows with fall, and the sign of the last number in the list decides which way a thing
      // spins.
      return place(thing, { x: px, y: Math.min(py, 424), turn: turn * fall });
    })
    .join('');
  const plate = rect(-110, -8, 220, 18, '#E8704A', 8) + rect(-110, -8, 220, 6, '#F49A74', 4);
  // The tray falls faster and faster until it has dropped 400, which happens at a fall of about
  // 0.66. That puts it at y 420, just above the line of the feet, and there it stays.
  const drop = Math.min(400, 150 * fall + 700 * fall * fall);
  // The tray is given in the scene's coordinates, but hands are given in those of the person, so
  // the two grips pass through reach with her place. The raised hands in shock are already in her
  // own units.
  const grip: readonly [Point, Point] = [
    reach(hers, [tray[0] + 60, tray[1] + 6]),
    reach(hers, [tray[0] + 96, tray[1] + 10]),
  ];
  const shock: readonly [Point, Point] = [
    [110, -860],
    [70, -880],
  ];
  // While fall is 0 each hand is on the tray. Over the first 0.3 of the fall both go up to shock,
  // so she lets go just as the tray starts to move.
  const hand = (i: 0 | 1): Point => [
    mix(grip[i][0], shock[i][0], done(fall, 0, 0.3)),
    mix(grip[i][1], shock[i][1], done(fall, 0, 0.3)),
  ];
  // The dropper is joined after the other person, and tray, food and apple after both, so the
  // flying things pass in front of everybody. At fall 0 the lunch is laid out on the tray by hand;
  // above 0 the computed paths take over. A caught apple gets a fingertip in the catcher's skin on
  // top.
  const scene =
    canteen(time, { gape: sees, gaze: t < 0.3 ? -0.8 : 0.8 }) +
    shine(-300, -80, 560, '#FFF4D0', 0.7 * comes) +
    standing(
      other,
      {
        garb: 'casual',
        feet:
          comes < 1
            ? strides(comes * 2.6)
            : lunges > 0
              ? [
                  [mix(22, 120, lunges), 0],
                  [mix(-14, -70, lunges), 0],
                ]
              : undefined,
        hips: [0, 40 * lunges],
        lean: 14 * lunges,
        isGlad: t < 0.4 || has,
        gape: lunges > 0 && !has ? 0.5 : 0,
        hands:
          catches && t > 0.44
            ? [undefined, reach(his, [mix(his.x + 60, meet[0] - 40, lunges), mix(60, meet[1] + 16, lunges)])]
            : undefined,
      },
      his,
    ) +
    standing(
      dropper,
      {
        gape: Math.max(sees * 0.7, fall > 0 && !has ? 0.9 : 0),
        isGlad: has,
        brow: fall > 0 && !has ? -1 : 0,
        lean: -6 * done(fall, 0, 0.3),
        hands: [hand(0), hand(1)],
      },
      hers,
    ) +
    (fall === 0
      ? place(noodles(3), { x: tray[0] + 40, y: tray[1] - 20, scale: 0.8 }) +
        place(carton, { x: tray[0] + 2, y: tray[1] - 38, scale: 0.9 }) +
        place(apple, { x: tray[0] - 52, y: tray[1] - 32, scale: 0.9 }) +
        place(plate, { x: tray[0], y: tray[1] })
      : place(plate, { x: tray[0] - 30 * fall, y: tray[1] + drop, turn: -50 * Math.min(1, fall * 1.4) }) +
        things +
        place(apple, { x: toApple[0], y: Math.min(toApple[1], 424), turn: has ? 10 : 300 * fall })) +
    (has ? shine(meet[0], meet[1], 180, '#FFFFFF', 0.5) + disc(meet[0] - 26, meet[1] + 14, 15, other.skin, 11) : '') +
    times(fall > 0 ? 16 : 0, i =>
      disc(
        tray[0] + (i - 8) * 50 * fall + 10,
        tray[1] - 60 - ((i * 67) % 260) * fall * 1.4 + 420 * fall * fall,
        7,
        ['#7AB85E', '#F49A3E'][i % 2]!,
      ),
    );
  const near = done(t, 0.3, 0.8);
  return seen(scene, mix(1, 1.26, near), mix(-10, 0, near), mix(0, -50, near)) + edges(0.4);
}

/** Somebody had to be the first. */
function foodFight(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // She is hit if any word for a woman occurs, and also if nobody is named. He is hit only when
  // told speaks of a man or boy and of no woman, so a sentence with both gives her.
  const one = /\b(?:girl|she|her|woman|teacher)\b/.test(told) || !/\b(?:boy|he|him|guy|man)\b/.test(told) ? she : he;
  const laughs = !/\b(?:angry|mad|furious|cr(?:y|ies|ying))\b/.test(told);
  const isCake = /\b(?:cake|pie|cream|yogh?urt|pudding|ice-cream)\b/.test(told);
  // Pasta outranks sauce: "spaghetti with tomato sauce" is not red here and gets strands. Cake is
  // tested before this wherever the two compete, so a sentence with both pie and ketchup becomes a
  // cake.
  const isRed = /\b(?:tomato\w*|ketchup|pizza|sauce)\b/.test(told) && !/\b(?:spag\w*|pasta|noodles?)\b/.test(told);
  // A loop holds the story at 0.9, after the hit, with the ball and the splash gone and the mess
  // in place. What reads time directly goes on: the flying food, the throwers and the shaking
  // laughter.
  const t = stage.isLoop ? 0.9 : time;
  const [comes, lands] = [done(t, 0.16, 0.42), done(t, 0.42, 0.47)];
  // Shock comes with the hit and fades from 0.58 to 0.64, while laughter grows from 0.6 to 0.68,
  // so one face runs into the next. With a word for anger or crying glad stays 0, and the shake
  // that is multiplied by it stops too.
  const [shocked, glad] = [lands * (1 - done(t, 0.58, 0.64)), laughs ? done(t, 0.6, 0.68) : 0];
  const shake = 3.4 * Math.sin(time * 60) * glad;
  // Each thing crosses twice per film, since time is doubled, and starts at a point of its own.
  // side sends every second one the other way and also turns its spin round, so that it rolls in
  // the direction it flies.
  const flying = many(17, 9, ({ between, next }, i) => {
    const own = (next() + time * 2) % 1;
    const side = i % 2 ? 1 : -1;
    const y = between(-60, 160) - between(240, 460) * Math.sin(own * 3.14);
    return place([apple, roll, carton, noodles(i + 2), disc(0, 0, 24, '#D8442E')][i % 5]!, {
      x: side * mix(-900, 900, own),
      y,
      turn: side * 500 * own,
      scale: between(0.7, 1.2),
    });
  });
  // The arm nearer to the middle does the throwing: the second hand for those left of 0, the first
  // for those on the right. Cutting the sway off at 0 gives a rest between throws, and 0.29 per
  // person keeps them out of step.
  const thrower = (x: number, i: number) => {
    const own = Math.max(0, sway(time, 2, i * 0.29));
    return standing(
      CLASSMATES[i % 5]!,
      {
        view: 'front',
        garb: i % 2 ? 'uniform' : 'casual',
        isGlad: true,
        gape: 0.8,
        hands:
          x < 0
            ? [
                [-150, -560],
                [mix(150, 70, own), mix(-900, -1050, own)],
              ]
            : [
                [mix(-150, -70, own), mix(-900, -1050, own)],
                [150, -560],
              ],
      },
      { x, y: 300, scale: 0.46 },
    );
  };
  const strands = (x: number, y: number, long: number, i: number) =>
    line(
      `M${x} ${y}q${(i % 2 ? 1 : -1) * 14} ${long * 0.5} ${4 * sway(time, 2, i / 5)} ${long}`,
      i % 3 ? '#F4CE6A' : '#FFE09A',
      10,
    );
  const sauce = isCake ? '#FFF4E8' : '#D8442E';
  // Drawn in the coordinates of the face and placed with it, so it nods and shakes along. The
  // drips start at 0.7 of their length and reach the whole as lands goes to 1. Of the fifteen
  // strands the outer ones are longest, 150 and 170, and those between are short, which leaves the
  // face to be seen.
  const mess =
    disc(-30, -104, 92, sauce, 44) +
    disc(46, -84, 50, sauce, 34) +
    disc(-70, -40, 30, sauce, 26) +
    disc(56, 42, 24, sauce, 15) +
    times(5, i => line(`M${-80 + i * 36} -84v${[50, 24, 14, 30, 62][i]! * (0.7 + 0.3 * lands)}`, sauce, 17)) +
    (isCake
      ? disc(0, -146, 30, '#E0384E') + disc(-54, -136, 16, '#F8B4C4')
      : isRed
        ? disc(20, -130, 26, '#F06A4A') + disc(-50, -126, 20, '#F06A4A')
        : times(15, i =>
            strands(
              -112 + i * 16,
              -126 - 22 * Math.sin((i / 14) * 3.14),
              [150, 70, 44, 60, 30, 24, 50, 26, 34, 22, 40, 30, 56, 90, 170][i]!,
              i,
            ),
          ) +
          disc(-34, -136, 21, '#8A4A2E') +
          disc(30, -140, 19, '#9A5636'));
  // The splash lives from the hit at 0.42 until 0.66. Every drop gets a direction and a distance
  // and flies outwards with own, while the squared term pulls it down by up to 260. For pasta
  // every third piece is a noodle instead of a drop.
  const splash = many(lands > 0 && t < 0.66 ? 34 : 0, 6, ({ between }, i) => {
    const own = done(t, 0.42, 0.66);
    const turn = between(0, 6.28);
    const far = between(160, 520) * own;
    return place(
      i % 3 || isCake || isRed ? disc(0, 0, between(7, 17), sauce) : line('M-22 0q22 -18 44 0', '#F4CE6A', 9),
      { x: Math.cos(turn) * far, y: -60 + Math.sin(turn) * far * 0.8 + 260 * own * own, turn: 300 * own },
    );
  });
  const ball = isCake
    ? disc(0, 0, 76, '#FFF4E8', 60) + disc(0, 30, 84, '#D89A5E', 22) + disc(0, -50, 20, '#E0384E')
    : isRed
      ? disc(0, 0, 56, '#E0442E')
      : place(noodles(4) + noodles(7) + noodles(11), { scale: 1.7 });
  // The ball is joined after the face and vanishes when lands reaches 1, whereas the mess appears
  // as soon as lands is above 0. For that short overlap the ball covers the change. The eyes close
  // at the hit, open again at 0.5 and close once more in laughter.
  const scene =
    canteen(time, { gape: 0.8, isGlad: true }) +
    [-520, -280, 280, 520].map((x, i) => thrower(x, i)).join('') +
    flying +
    shine(0, -40, 520, '#FFFFFF', 0.45) +
    place(
      facing(one, {
        gape: Math.max(shocked * 0.9, glad * 1.1, 0.2 * comes),
        isGlad: glad > 0.3 || t < 0.3,
        shut: glad > 0.3 ? 1 : lands > 0 && t < 0.5 ? 1 : 0,
        gaze: [-1 * comes, 0],
        nod: -4 * lands + shake,
      }) + (lands > 0 ? place(mess, { turn: -4 * lands + shake }) : ''),
      { x: 0, y: -10 + shake, scale: 1.22 },
    ) +
    splash +
    (lands < 1
      ? place(ball, {
          x: mix(-800, -40, comes),
          y: mix(-160, -60, comes) - 110 * Math.sin(comes * 3.14),
          turn: 260 * comes,
          scale: 1.2,
        })
      : '');
  // The jolt is strongest right after the hit and is gone by 0.56, so a loop, held at 0.9, has
  // none. edges is added outside the moved group, so the border of the picture doesn't shake with
  // it.
  return (
    place(seen(scene, mix(1, 1.16, done(t, 0.3, 0.7)), 0, 0), {
      x: 8 * Math.sin(time * 200) * lands * (1 - done(t, 0.47, 0.56)),
    }) + edges(0.35)
  );
}

/** He had said that he only closes his eyes to think. */
function postIts(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const isHer = /\b(?:she|her|woman|mrs|miss|ms)\b/.test(told);
  const isFriend = !/\b(?:teacher|professor|boss|lecturer)\b/.test(told);
  // A teacher keeps the skin of the person from the pair but gets another coat, glasses and grey
  // hair. If told mentions hair, the colour from the pair is kept, so that a described head isn't
  // painted over.
  const one: One = {
    ...(isHer ? she : he),
    coat: isFriend ? (isHer ? she : he).coat : '#6E8A5A',
    hair: isFriend || /\bhair/.test(told) ? (isHer ? she : he).hair : '#8A8694',
    hasGlasses: !isFriend,
  };
  // A loop shows the finished joke: at 1 all seven notes are on, the last having come at 0.82, and
  // no hand is in view, as the last one leaves by 0.88.
  const t = stage.isLoop ? 1 : time;
  const breath = 4 * sway(time, 2);
  // Each spot is x, y, turn and colour, measured on the upright head before it is tilted and
  // scaled. Their order is the order of sticking, one every 0.12. An eighth would arrive at 0.94
  // and its hand would still be there at the end.
  const spots: readonly (readonly [number, number, number, string])[] = [
    [-40, -106, -12, '#FFE45A'],
    [44, -112, 9, '#FF8AB8'],
    [0, -64, 4, '#8AE0F0'],
    [-86, -58, -24, '#A8F08A'],
    [84, -60, 20, '#FFB05A'],
    [-56, 36, -8, '#FF8AB8'],
    [60, 40, 12, '#FFE45A'],
  ];
  const note = (tone: string, i: number) =>
    rect(-31, -31, 62, 62, tone, 2) +
    fill('M8 31L31 8V31Z', '#000000', { opacity: 0.14 }) +
    (i % 3 === 0
      ? line('M-16 -6v4M14 -6v4M-14 10Q0 20 14 10', '#3A3450', 5)
      : i % 3 === 1
        ? fill('M0 16C-26 0 -18 -20 -4 -14L0 -8L4 -14C18 -20 26 0 0 16Z', '#D83A54')
        : line('M-18 -12H16M-18 0H18M-18 12H6', '#3A3450', 5));
  const head = place(locks(one, 0), { y: 0 }) + headOn(one, { shut: 1, gape: 0.25 + 0.2 * sway(time, 2) });
  const at = { x: 0, y: 60 + breath, turn: 14 + 0.6 * sway(time, 2), scale: 1.28 };
  // From 0.1 + i * 0.12 a note belongs to the head, and up to the same moment the hand carries it.
  // The two thresholds must stay equal, or a note would be seen twice or not at all for a while.
  const stuck = spots
    .map(([x, y, turn, tone], i) =>
      t > 0.1 + i * 0.12 ? place(note(tone, i), { x, y, turn: turn + 2 * sway(time, 3, i / 7) }) : '',
    )
    .join('');
  const hands = spots
    .map(([x, y, , tone], i) => {
      // Each hand has a window of 0.14, and the next one starts 0.12 later, so two hands overlap
      // briefly. The third, for instance, is there from 0.26 to 0.40, and the fourth enters at
      // 0.38.
      const [start, end] = [0.02 + i * 0.12, 0.16 + i * 0.12];
      if (t < start || t > end) return '';
      const side = x < 0 || (x === 0 && i % 2) ? -1 : 1;
      // The hand arrives by 0.1, the note changes owner at that moment, and from 0.11 it draws
      // back. The product of both curves gives one movement in and out without a second state.
      const near = done(t, start, 0.1 + i * 0.12) * (1 - done(t, 0.11 + i * 0.12, end));
      // Where the spot lies in the scene once the head is turned and enlarged: 1.28 times the
      // cosine of 14 degrees is about 1.24, and times the sine about 0.3. The first spot, -40 and
      // -106, comes out near -18 and -83. A new turn or scale in at needs new factors here; the
      // slight rocking is left out.
      const [px, py] = [at.x + x * 1.24 - y * 0.3, at.y + y * 1.24 + x * 0.3];
      const [hx, hy] = [mix(side * 560, px + side * 26, near), mix(-300, py - 12, near)];
      const who = CLASSMATES[i % 5]!;
      return (
        line(
          `M${side * 760} ${hy - 330}Q${(hx + side * 520) / 1.4} ${hy - 190} ${hx + side * 40} ${hy - 26}`,
          who.coat,
          66,
        ) +
        disc(hx + side * 18, hy - 10, 32, who.skin, 28) +
        times(3, k => line(`M${hx + side * 10} ${hy - 20 + k * 13}l${-side * 26} 4`, who.skin, 13)) +
        (t < 0.1 + i * 0.12 ? place(note(tone, i), { x: hx - side * 30, y: hy + 8, turn: 8 }) : '')
      );
    })
    .join('');
  // The head comes after the body but before the sleeves, so the arms lie over its lower part and
  // it seems to rest on them. The sticking hands are joined last, in front of everything on the
  // desk.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#E8D0A0') +
    rect(-480, -430, 960, 290, '#8A5A3E', 8) +
    rect(-462, -412, 924, 254, '#2E5E50') +
    line(
      'M-410 -350h170M-410 -310h120M-60 -340a46 46 0 1 0 1 0M120 -370l70 110h-140zM260 -350h120M260 -310h90',
      '#E4F0E4',
      7,
      { opacity: 0.8 },
    ) +
    shine(-460, -200, 620, '#FFF6D0', 0.5) +
    [-470, -290, 290, 470]
      .map((x, i) =>
        place(
          facing(CLASSMATES[(i + 1) % 5]!, {
            isGlad: true,
            gape: 0.5 + 0.4 * Math.max(0, sway(time, 3, i / 4)),
            shut: i % 2 ? Math.max(0, sway(time, 2, i / 3)) : 0,
            gaze: [x < 0 ? 1 : -1, 0.6],
            nod: (x < 0 ? 8 : -8) + 2 * sway(time, 3, i / 4),
          }),
          { x, y: -50 + (i % 2) * 26, scale: 0.66 },
        ),
      )
      .join('') +
    rect(-1300, 232, 2600, 1200, '#A86E46') +
    rect(-1300, 224, 2600, 20, '#C88A5E') +
    fill('M-330 250Q-300 70 -130 60H130Q300 70 330 250Z', one.coat) +
    place(head + stuck, at) +
    line('M-330 250Q-180 150 60 214', one.coat, 92) +
    line('M330 256Q200 190 -40 236', one.coat, 92) +
    line('M-330 250Q-180 150 60 214', '#120C26', 5, { opacity: 0.14 }) +
    disc(88, 222, 34, one.skin, 24) +
    place(rect(-90, -22, 180, 22, '#C8485A', 4) + rect(-80, -44, 160, 22, '#3E7A9A', 4), { x: 410, y: 238 }) +
    place(apple, { x: 410, y: 168 }) +
    fill('M-470 238L-430 180H-300L-320 238Z', '#FFFFFF') +
    times(3, i => line(`M${-438 + i * 4} ${196 + i * 12}h100`, '#A8B4C8', 4)) +
    times(3, i => {
      // The three marks are a third of a cycle apart and rise twice per film. Their size swells
      // and falls back with the sine, so none of them pops when it starts again from the bottom.
      const own = (time * 2 + i / 3) % 1;
      return place(line('M-14 -14H14L-14 14H14', '#5A4A6A', 8), {
        x: 200 + 60 * own,
        y: -40 - 150 * own,
        scale: 0.5 + own * 0.7 * Math.sin(own * 3.1),
      });
    }) +
    hands;
  return seen(scene, stage.isLoop ? 1.06 : mix(1, 1.16, time), 0, 0) + edges(0.4);
}

/** It took three days to write, and half a second to hide. */
function hidesLetter(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // She is the shy one if a word for her is followed by hiding or shyness within 50 characters of
  // the same sentence, and the same isn't true of him. When both fit, or neither, he hides it.
  const isHers =
    /\b(?:she|girl)\b[^.]{0,50}\b(?:hid\w*|shy)/.test(told) && !/\b(?:he|boys?)\b[^.]{0,50}\b(?:hid\w*|shy)/.test(told);
  const [shy, other] = isHers ? [she, he] : [he, she];
  const isSchool = !/\b(?:office|park|street)\b/.test(told);
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Whoever doesn't see him has earphones, and a long way to go.
  const passes =
    /\b(?:pass(?:es|ing)?|walks? (?:by|past)|without (?:seeing|noticing)|doesn'?t (?:see|notice)|ignor\w*)\b/.test(
      told,
    );
  // Two stories share these numbers. Face to face, the offer ends at 0.34, the other turns from
  // 0.38 and the thing is behind the back by 0.52. With someone passing by, hides runs the other
  // way: it starts hidden and comes out from 0.44 to 0.6, around the time the walker goes past at
  // about 0.59, and the offer follows too late.
  const [offers, turns, hides] = passes
    ? [done(t, 0.5, 0.7), 0, 1 - done(t, 0.44, 0.6)]
    : [done(t, 0.08, 0.34), done(t, 0.38, 0.46), done(t, 0.42, 0.52)];
  const isFlower = /\b(?:flowers?|rose|bouquet)\b/.test(told);
  const isGift = /\b(?:gift|present|box|chocolates?)\b/.test(told);
  // A flower wins over a gift, and a letter is what remains, so "a rose and a box" is drawn as a
  // rose. All three are centred near 0, 0 because the hand holds them there.
  const thing = isFlower
    ? line('M0 60V-20', '#3E7A52', 9) +
      disc(0, -34, 27, '#E0384E') +
      line('M-10 -38q10 -14 20 0q-8 14 -18 6', '#A81E34', 5)
    : isGift
      ? rect(-36, -36, 72, 66, '#F08AB0', 5) +
        rect(-7, -36, 14, 66, '#FFFFFF') +
        line('M0 -38q-26 -26 -30 -4q10 10 30 4q26 -26 30 -4q-10 10 -30 4', '#FFFFFF', 8)
      : rect(-56, -38, 112, 76, '#FFF8EC', 4) +
        line('M-54 -34L0 8L54 -34', '#D8C4B0', 5) +
        fill('M0 26C-32 6 -22 -20 -6 -12L0 -4L6 -12C22 -20 32 6 0 26Z', '#E0384E');
  const his: Place = { x: -160, y: 430, scale: 0.8 };
  // A passer-by walks from 900 to -900 across the whole picture, always flipped. Someone who stays
  // is flipped when turns is past 0.5, and that same threshold takes away the phone and the raised
  // hand, so the pose changes together with the direction.
  const theirs: Place = {
    x: passes ? mix(900, -900, t) : 175,
    y: passes ? 446 : 430,
    scale: 0.79,
    flip: passes || turns > 0.5,
  };
  const before: Point = [mix(110, 210, offers), mix(-640, -700, offers)];
  // In the units of the shy person, like before. The path between the two gets a bulge of 60
  // halfway, so the hand swings round the body.
  const behind: Point = [-104, -560];
  // Around him, and not through him.
  const hand: Point = [
    mix(before[0], behind[0], hides),
    mix(before[1], behind[1], hides) + 60 * Math.sin(hides * 3.14),
  ];
  const blush = passes ? 0 : done(t, 0.48, 0.6);
  // The shy one is joined after the other and so stays in front where they overlap. The thing is
  // passed as something held rather than placed in the scene, which makes it follow the hand
  // without any sums here.
  const scene =
    (isSchool
      ? rect(-1300, -1300, 2600, 2600, '#F0DCB4') +
        place(lockers, { y: -60 }) +
        rect(-1300, 260, 2600, 1200, '#C89A70') +
        rect(-1300, 260, 2600, 12, '#E4BC94')
      : sky(['#7AB4E0', '#D8ECF4'], -450, 200) +
        times(9, i => disc(-1000 + i * 250, 150, 190, i % 2 ? '#6E9E6A' : '#86B47A')) +
        rect(-1300, 260, 2600, 1200, '#D8C8A8')) +
    shine(0, -260, 760, '#FFF6D0', 0.55) +
    shine(-150, -300, 300, '#FF9AA8', 0.5 * blush) +
    standing(
      other,
      {
        garb: isSchool ? 'uniform' : undefined,
        isGlad: true,
        gaze: [0.4, 0],
        feet: passes ? strides(t * 8, 80) : undefined,
        nod: turns > 0.5 ? 4 * sway(time, 1) : -3,
        hands: turns > 0.5 ? undefined : [undefined, [104, -690]],
        holds: turns > 0.5 ? undefined : [undefined, rect(-16, -50, 34, 62, '#2A2E44', 5)],
      },
      theirs,
    ) +
    standing(
      shy,
      {
        garb: isSchool ? 'uniform' : undefined,
        isGlad: hides > 0.5 && !passes,
        brow: hides > 0.2 ? -0.9 : -0.4,
        gape: hides > 0 && hides < 1 ? 0.6 : 0,
        nod: 11 * blush,
        lean: 4 * offers * (1 - hides) - 3 * hides,
        gaze: [hides > 0.8 ? -0.6 : 0.6, 0.6 * blush],
        hands: [undefined, hand],
        holds: [undefined, place(thing, { turn: mix(-8, -24, hides) })],
      },
      his,
    ) +
    times(3, i => {
      // Each heart has size 0 at both ends of its rise, so starting over isn't seen. blush
      // multiplies the size as well, and since it is 0 when the other only passes, no heart shows
      // in that story.
      const own = (time * 2 + i / 3) % 1;
      return place(heart, {
        x: -150 + 40 * Math.sin(own * 6 + i * 2),
        y: -372 - 44 * own,
        scale: 0.7 * Math.sin(own * 3.14) * blush,
      });
    });
  return seen(scene, mix(1.08, 1.42, t), mix(0, -20, hides), mix(0, -140, t)) + edges(0.4);
}

/**
 * Laid over a figure whose coat has been set to his skin, so that neck and arms look bare beside
 * the shirt. It therefore needs the unchanged person, whose coat gives the colour, and the same
 * place as the face.
 */
const jersey = (one: One, isJersey: boolean) =>
  isJersey
    ? fill('M-96 150Q-92 210 -128 300L-140 900H140L128 300Q92 210 96 150L56 138Q0 230 -56 138Z', one.coat) +
      line('M-56 138Q0 230 56 138', '#FFFFFF', 9) +
      line('M-34 262H4L-16 330M22 262H40V330', '#FFFFFF', 13)
    : '';

/** It says only two words. */
function libraryNote(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const isJersey = /\b(?:jersey|basketball|football|athlete|jock|player)\b/.test(told);
  // The library wins: "a class in the library" keeps the shelves and the lamp. The blackboard is
  // for sentences that speak of class and of no library.
  const isClass = /\bclass\w*/.test(told) && !/\blibrary\b/.test(told);
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // He pushes until 0.4, she reads from 0.42 and smiles from 0.64. The gap before the smile is his
  // worry: his brow is down from 0.4 until smiles reaches 0.4, and he is glad again past 0.5.
  const [slides, reads, smiles] = [done(t, 0.12, 0.4), done(t, 0.42, 0.52), done(t, 0.64, 0.74)];
  const up = done(t, 0.44, 0.58);
  // The paper goes from -150 to 150 along the table and then rises from 258 to 190 as she picks it
  // up. The hands and the fingertip on top take their places from this point, so they follow when
  // its path is changed.
  const note: Point = [mix(-150, 150, slides), mix(258, 190, up)];
  const paper =
    rect(-74, -50, 148, 100, '#FFFBEE', 3) +
    line('M0 -50V50', '#E0D4BC', 4) +
    fill('M34 26C-6 0 8 -30 26 -20L34 -10L42 -20C60 -30 74 0 34 26Z', '#E0384E') +
    line('M-58 -22h44M-58 -2h36M-58 18h44', '#5A5A7A', 6);
  // His arm follows the paper only up to x = 20: the hand goes from -212 to -42 and stays, while
  // the note slides on. Her arm rests until reads is above 0 and then holds the paper. Both arms
  // are joined before the paper, and her fingertip after it, so that she seems to grip it.
  const scene =
    (isClass
      ? rect(-1300, -1300, 2600, 2600, '#E8D0A0') +
        rect(-430, -430, 860, 300, '#2E5E50', 8, { stroke: '#8A5A3E', strokeWidth: 18 })
      : rect(-1300, -1300, 2600, 2600, '#5A3428') + shelves(-920, 8)) +
    rect(-1300, -1300, 2600, 2600, '#2A1420', 0, { opacity: 0.2 }) +
    shine(0, -160, 720, '#FFD890', 0.5) +
    place(
      facing(
        { ...he, coat: isJersey ? he.skin : he.coat },
        {
          isGlad: t < 0.4 || smiles > 0.5,
          brow: t > 0.4 && smiles < 0.4 ? -0.7 : 0,
          gaze: [slides > 0.3 ? 1 : 0.4, reads * 0.3],
          nod: 5 * slides,
        },
      ) + jersey(he, isJersey),
      { x: -205, y: -50, scale: 1.02 },
    ) +
    place(
      facing(
        { ...she, hasGlasses: she.hasGlasses || /\b(?:shy|nerd\w*|glasses)\b/.test(told) },
        {
          isGlad: smiles > 0.2,
          gaze: [mix(-0.5, smiles > 0.9 ? -1 : -0.2, reads), smiles > 0.9 ? 0 : 1],
          nod: mix(-3, 2, reads) + 3 * smiles,
          shut: Math.abs(t - 0.6) < 0.02 ? 1 : smiles > 0.9 ? 0 : 0.18,
        },
      ) +
        (smiles > 0
          ? disc(-50, 38, 25, '#FF5A6E', 15, { opacity: 0.45 * smiles }) +
            disc(50, 38, 25, '#FF5A6E', 15, { opacity: 0.45 * smiles })
          : ''),
      { x: 205, y: -30, scale: 0.97 },
    ) +
    rect(-1300, 226, 2600, 1200, '#9A5E3C') +
    rect(-1300, 218, 2600, 20, '#C08458') +
    (isClass ? '' : greenLamp(0, 232)) +
    place(
      rect(-80, -20, 160, 20, '#3E7A9A', 4) +
        rect(-70, -40, 150, 20, '#C8485A', 4) +
        rect(-76, -60, 140, 20, '#E0A23A', 4),
      { x: -420, y: 230 },
    ) +
    place(fill('M-120 10Q-60 -20 0 4Q60 -20 120 10V24Q60 -4 0 20Q-60 -4 -120 24Z', '#FFF8E8'), {
      x: 350,
      y: 250,
      scale: 0.9,
    }) +
    arm(
      `M-330 160Q-330 330 ${Math.min(note[0], 20) - 90} 290`,
      Math.min(note[0], 20) - 62,
      278,
      isJersey ? { ...he, coat: he.skin } : he,
      54,
    ) +
    (reads > 0
      ? arm(`M320 170Q350 330 ${note[0] + 96} ${note[1] + 62}`, note[0] + 70, note[1] + 46, she, 48)
      : arm('M320 170Q370 320 300 290', 274, 280, she, 48)) +
    place(paper, { x: note[0], y: note[1], turn: mix(-7, 3, slides), scale: mix(0.9, 1.1, up) }) +
    (reads > 0 ? disc(note[0] + 62, note[1] + 38, 15, she.skin, 11) : '') +
    many(26, 4, ({ between, next }) =>
      disc(between(-700, 700), 300 - 760 * ((next() + time) % 1), between(2, 5), '#FFF0C0', undefined, {
        opacity: 0.5,
      }),
    );
  const near = done(t, 0.4, 0.8);
  return seen(scene, mix(1, 1.22, near), mix(0, 60, near), mix(0, 0, near)) + edges(0.5);
}

/** Everything else is out of focus. */
function acrossRoom(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // The words must stand near the start: up to four words, then she or a girl, then at most one
  // more before the verb. "In the library the girl suddenly sees him" makes her the one who looks;
  // otherwise it is him.
  const isHers = /^\W*(?:\w+ ){0,4}(?:she|the girl|a girl|girl) (?:\w+ )?(?:sees?|spots?|notic\w*|looks? at)/.test(
    told,
  );
  const [seer, found] = isHers ? [she, he] : [he, she];
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The found one looks up from 0.34 to 0.44, shortly after the seer has blinked around 0.26, and
  // smiles from 0.52. The seer's answer waits until smiles is past 0.4, so it comes a moment
  // later.
  const [looks, smiles] = [done(t, 0.34, 0.44), done(t, 0.52, 0.62)];
  const isBall = /\b(?:ball|ballroom|palace|masquerade)\b/.test(told);
  const isParty = /\b(?:party|club|bar|concert|disco|dance ?floor)\b/.test(told);
  const isCafe = /\b(?:caf[eé]|coffee|restaurant|diner)\b/.test(told);
  const isClass = /\bclass\w*/.test(told);
  // At a ball or a party nobody sits with a book. This one flag decides about table, book and
  // hands, and also about the lowered eyes and head before the look, so pose and props can't
  // disagree.
  const reads = !isBall && !isParty;
  const blur = many(26, 8, ({ between }, i) =>
    disc(between(-850, 850), between(-430, 120), between(20, 56), i % 2 ? '#FFD08A' : '#FF9A8A', undefined, {
      opacity: 0.16 + 0.06 * sway(time, 1, i / 9),
    }),
  );
  // The first place that fits wins, in the order ball, party, café, class. A library, or no place
  // at all, ends at the shelves.
  const back = isBall
    ? hall(0.25, false, true, 0)
    : isParty
      ? sky(['#1E1248', '#5A2478', '#A83E86'], -450, 350) +
        times(9, i =>
          place(fill('M-8 0H8L90 1100H-90Z', '#FF8AC8', { opacity: 0.14 }), {
            x: -240 + i * 60,
            y: -460,
            turn: -48 + i * 12 + 8 * sway(time, 1, i / 9),
          }),
        ) +
        rect(-1300, 240, 2600, 1200, '#3A1E5E')
      : isCafe
        ? rect(-1300, -1300, 2600, 2600, '#8A5A44') +
          times(
            5,
            i =>
              rect(-800 + i * 340, -380, 270, 330, '#8AB4D0', 8) + line(`M${-665 + i * 340} -380v330`, '#5A3428', 12),
          ) +
          rect(-1300, 240, 2600, 1200, '#6A4236')
        : isClass
          ? rect(-1300, -1300, 2600, 2600, '#E8D0A0') +
            rect(-480, -400, 960, 290, '#2E5E50', 8, { stroke: '#8A5A3E', strokeWidth: 18 }) +
            rect(-1300, 240, 2600, 1200, '#B88A5E')
          : rect(-1300, -1300, 2600, 2600, '#5A3428') + shelves(-920, 8) + rect(-1300, 240, 2600, 1200, '#7A4A34');
  const at = { x: 165, y: -20, scale: 0.78 };
  // Two dark veils lie over the room and the other guests. The found one is joined after both and
  // keeps full colour, with a beam and a glow that brighten with the smile. The book has to follow
  // the face, and the seer comes last, being the nearest.
  const scene =
    back +
    rect(-1300, -1300, 2600, 2600, '#1E1020', 0, { opacity: 0.34 }) +
    blur +
    [-120, 470, 660]
      .map((x, i) =>
        place(facing({ ...CLASSMATES[i + 1]!, hair: '#3A2430' }, { shut: 0.5, nod: 8 }), { x, y: 20, scale: 0.46 }),
      )
      .join('') +
    (reads ? rect(-1300, 112, 2600, 20, '#A87250') + rect(-1300, 130, 2600, 900, '#6A4032') : '') +
    rect(-1300, -1300, 2600, 2600, '#3A1E28', 0, { opacity: 0.3 }) +
    fill('M120 -900H320L470 420H-130Z', '#FFE9B0', { opacity: 0.16 + 0.12 * smiles }) +
    shine(at.x, at.y, 440, '#FFE9B8', 0.5 + 0.4 * smiles) +
    place(
      facing(found, {
        shut: mix(reads ? 0.62 : 0.2, 0, looks),
        gaze: [-0.8 * looks, reads ? 1 - looks : 0],
        nod: mix(reads ? 7 : 12, -3, looks),
        isGlad: smiles > 0.2,
      }) +
        disc(-50, 38, 25, '#FF5A6E', 15, { opacity: 0.4 * smiles }) +
        disc(50, 38, 25, '#FF5A6E', 15, { opacity: 0.4 * smiles }),
      at,
    ) +
    (reads
      ? rect(-60, 172, 480, 26, '#B8805A', 5) +
        rect(-40, 196, 440, 300, '#7A4A34') +
        place(
          fill('M-120 20Q-60 -16 0 10Q60 -16 120 20L108 -76Q56 -104 0 -80Q-56 -104 -108 -76Z', '#C8485A') +
            fill('M-108 12Q-56 -18 0 4Q56 -18 108 12L98 -70Q50 -96 0 -74Q-50 -96 -98 -70Z', '#FFF8E8') +
            line('M0 -76V6', '#D8C8A8', 5),
          { x: at.x, y: 178, scale: 0.86 },
        ) +
        disc(at.x - 96, 160, 20, found.skin, 15) +
        disc(at.x + 96, 160, 20, found.skin, 15)
      : '') +
    many(40, 4, ({ between, next }) =>
      disc(
        between(-700, 700) + 20 * sway(time, 1, next()),
        420 - 860 * ((next() + time * 1) % 1),
        between(2, 6),
        '#FFF0C0',
        undefined,
        { opacity: 0.6 },
      ),
    ) +
    // Whoever looks is nearer to us than anybody.
    place(
      profile(
        { ...seer, coat: seer.coat },
        { isGlad: smiles > 0.4, shut: Math.abs(t - 0.26) < 0.02 ? 1 : 0, nod: 2 * sway(time, 1) },
      ) +
        fill('M-180 900L-170 270Q-150 146 -44 126L-60 40Q-118 0 -108 -60Q-60 -130 0 -124L-20 130L-60 900Z', '#150E28', {
          opacity: 0.25,
        }),
      { x: mix(-300, -420, done(t, 0.3, 0.9)), y: 30, scale: 1.3 },
    );
  const near = done(t, 0.2, 0.85);
  return seen(scene, mix(1, 1.34, near), mix(0, 80, near), mix(0, -10, near)) + edges(0.55);
}

/**
 * The names here are the same six as in the pattern that looks for a colour before "umbrella". A
 * new colour has to be added in both places, or it falls back to the default shade.
 */
const UMBRELLAS = table<Readonly<Record<string, string>>>({
  red: '#D83E48',
  blue: '#3E74B8',
  green: '#3E8A62',
  yellow: '#F2C23E',
  black: '#34304A',
  pink: '#EE8AAA',
});

/** One of his shoulders doesn't matter. */
function biggerSide(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const isSchool = /\b(?:school|student\w*|college|campus|university|uniform)\b/.test(told);
  // Narrower than the test for the building: "college" or "campus" changes the colour of the house
  // but leaves the clothes casual. Only school or uniform puts the two into uniforms.
  const garb = /\b(?:high school|school|uniform)\b/.test(told) ? 'uniform' : 'casual';
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const tilts = done(t, 0.1, 0.36);
  // He glances at her to and fro for the whole film, while she notices once, from 0.56. Number
  // turns isLoop into 0 or 1: in a film the fading term is 0, so her look stays on him to the end.
  const [looks, sees] = [
    0.5 + 0.5 * sway(time, 1, -0.2),
    done(t, 0.56, 0.66) * (1 - done(t, 0.95, 1) * Number(stage.isLoop)),
  ];
  const tone = UMBRELLAS[/\b(red|blue|green|yellow|black|pink) umbrella/.exec(told)?.[1] ?? ''] ?? '#F2B83E';
  const step = time * 4;
  // The steps lift a body by up to 9. Hand, pole and canopy all use his value, bob(0), as he is
  // the one who holds them; with another value the umbrella would slide in his hand.
  const bob = (ahead: number) => -9 * Math.abs(sway(step, 1, ahead));
  const his: Place = { x: -104, y: 640 + bob(0), scale: 0.87 };
  const hers: Place = { x: 108, y: 640 + bob(0.1), scale: 0.83 };
  const grip: Point = [2, 172 + bob(0)];
  // With tilts the canopy moves 74 to the right and turns by 8, towards her at x = 108. His left
  // shoulder, left of -104, comes out from under it.
  const top = { x: mix(0, 74, tilts), y: -276 + bob(0), turn: mix(0, 8, tilts) };
  // One sway drives both feet, cut off at 0 once as it is and once negated. While one foot is
  // lifted by up to 44 the other stays on the ground, so they can't both be in the air.
  const feet = (ahead: number): readonly [Point, Point] => [
    [-42, -44 * Math.max(0, sway(step, 1, ahead))],
    [42, -44 * Math.max(0, -sway(step, 1, ahead))],
  ];
  // The dark patch on his shoulder and the drops there take their strength from the tilt itself,
  // so he is dry at first and gets wet exactly as far as he gives the shelter away.
  const wet = tilts;
  // Three areas where near rain may fall: left of -222, right of 400 and above -470. What remains
  // is the space under the canopy, which at full tilt reaches from about -256 to 404. If the
  // umbrella changes size or place, these limits must follow.
  const out = 'M-1300 -1300H-222V1300H-1300ZM400 -1300H1300V1300H400ZM-1300 -1300H1300V-470H-1300Z';
  // Rain falls in two layers. The first is joined before the people and is covered by them; the
  // second lies in front of everything and is clipped to out, so no drop crosses the two under the
  // umbrella.
  const scene =
    sky(['#5A6E94', '#8CA0BC', '#C4CED8'], -450, 250) +
    rect(-560, -250, 1120, 560, isSchool ? '#A87868' : '#6E7494') +
    times(
      8,
      i =>
        rect(-520 + i * 136, -200, 84, 110, '#E8DCA8', 4, { opacity: i % 3 ? 0.9 : 0.35 }) +
        rect(-520 + i * 136, -30, 84, 110, '#E8DCA8', 4, { opacity: i % 2 ? 0.9 : 0.35 }),
    ) +
    [-1, 1]
      .map(side =>
        times(7, i =>
          disc(side * (470 + ((i * 97) % 300)), -160 + ((i * 61) % 300), 130, i % 2 ? '#5E8A7A' : '#6E9A86'),
        ),
      )
      .join('') +
    rect(-1300, 250, 2600, 1200, '#7E8AA4') +
    fill('M-150 250H150L760 900H-760Z', '#98A4BC') +
    times(8, i => disc(-560 + i * 160, 330 + (i % 3) * 40, 80, '#C8D4E8', 10, { opacity: 0.5 })) +
    splashes(time, 24, 300, 446) +
    falling(120, 4, time, { long: 56 }) +
    standing(
      she,
      {
        view: 'front',
        garb: she.isMan && garb === 'casual' ? 'casual' : garb,
        feet: feet(0.5),
        isGlad: true,
        gaze: [-1.2 * sees, 0],
        nod: -7 * sees,
      },
      hers,
    ) +
    standing(
      he,
      {
        view: 'front',
        garb,
        feet: feet(0),
        isGlad: true,
        gaze: [1.2 * looks, 0],
        nod: 5 * looks,
        hands: [undefined, reach(his, [grip[0] - 6, grip[1] + 22])],
      },
      his,
    ) +
    // His shoulder and his hair are darker by now.
    place(
      fill('M-104 -250Q-110 -180 -122 -100L-84 -96Q-70 -190 -58 -286Q-92 -284 -104 -250Z', '#120C26', {
        opacity: 0.3 * wet,
      }) + times(7, i => disc(-112 + ((i * 31) % 50), -240 + i * 24, 5, '#E4F0FF', 8, { opacity: 0.9 * wet })),
      { x: his.x, y: his.y - 435, scale: 0.87 },
    ) +
    times(4, i =>
      disc(his.x - 80 + i * 16, his.y - 740 + 280 * ((time * 3 + i / 4) % 1), 6, '#E4F0FF', 10, { opacity: 0.9 * wet }),
    ) +
    line(`M${grip[0]} ${grip[1] + 60}L${top.x} ${top.y - 60}`, '#E8D8C0', 13) +
    disc(grip[0], grip[1] + 12, 25, he.skin, 22) +
    place(
      fill(
        'M-330 40Q-300 -150 0 -170Q300 -150 330 40Q275 0 220 36Q165 0 110 36Q55 0 0 36Q-55 0 -110 36Q-165 0 -220 36Q-275 0 -330 40Z',
        tone,
      ) +
        fill('M110 36Q100 -110 0 -170Q300 -150 330 40Q275 0 220 36Q165 0 110 36Z', '#150E28', { opacity: 0.16 }) +
        line('M-110 36Q-100 -110 0 -170Q100 -110 110 36M0 -170V-194', '#150E28', 6, { opacity: 0.35 }) +
        times(9, i => {
          // Each drop starts on the dome, rises by 36 and shrinks from 7 to nothing before it
          // starts again, five times per film. They sit inside the canopy's group, so they tilt
          // along with it.
          const own = (time * 5 + i * 0.31) % 1;
          return disc(-270 + i * 68, -84 - 62 * Math.sin((i / 8) * 3.14) - 36 * own, 7 * (1 - own), '#FFFFFF');
        }),
      top,
    ) +
    `<g clip-path="${clip(out)}">${falling(110, 7, time, { long: 66 })}</g>`;
  return seen(scene, stage.isLoop ? 1.02 : mix(0.98, 1.1, time), mix(0, -10, tilts), mix(10, -10, time)) + edges(0.4);
}

/**
 * Common to the shows text of all seven scenes; a word added here is added to each of them.
 */
const LOOK = `${ANYBODY} ${WORN} school high college campus university`;

/**
 * Neighbouring scenes are kept apart by their patterns. The second pattern of hidesletter needs a
 * word of hiding or "behind" someone's back, and librarynote lists both under unless. droptray
 * refuses "food fight", which foodfight asks for, and acrossroom bars dancing but lets "dance
 * floor" through. Whoever widens one entry should read the others first.
 */
export const classes = {
  droptray: {
    tells: [
      /\b(?:tray|lunch)\b|\bfood\b(?! ?fight)/,
      /\b(?:drops?|dropp\w*|spills?|falls?|trips?|flies|catch\w*)\b/,
      /\b(?:cafeteria|canteen|school|tray|lunch\w*|he|she|boy|girl)\b/,
    ],
    unless: /\b(?:waiter|waitress|plane|food fight|dog|cat|prison|oven|robot|throws?|tea|kitchen|kiss\w*)\b/,
    shows: `${LOOK} tray lunch food apple milk cafeteria canteen drop spill trip fly catch slow motion new enter walk see crush everything everybody air mid-air go shock embarrass hallway into stare trip everywhere`,
    draw: dropsTray,
  },
  foodfight: {
    tells: [
      /\bfood ?fight\b|\b(?:throws?|gets?|receives?|hit\w*|lands?)\b[^.]{0,40}\b(?:spag\w*|pasta|noodles?|cake|pie|tomato\w*|pudding|pizza|food)\b/,
      /\b(?:food ?fight|face|canteen|cafeteria|school|hair)\b/,
    ],
    unless: /\b(?:dog|cat|robot|baby|kitchen|grandma|wedding|monkeys?|restaurant|bear|birthday|alien|clown)\b/,
    shows: `${LOOK} food fight throw get receive hit land spaghetti pasta noodle cake pie cream tomato sauce ketchup pudding pizza canteen cafeteria lunch slow motion laugh scream fly air everywhere start kid mess splat table fun`,
    draw: foodFight,
  },
  postits: {
    tells: [
      /\b(?:post[- ]?its?|sticky notes?|stickers?|notes|paper)\b/,
      /\b(?:sleep\w*|asleep|naps?|snor\w*|dozing|dozes)\b/,
      /\b(?:stick\w*|puts?|putting|cover\w*|glu\w*|plac\w*|on (?:his|her|the))\b/,
    ],
    unless: /\b(?:cat|dog|baby|robot|window|wall|fridge|reads?|falls from|king|train)\b/,
    shows: `${LOOK} teacher professor boss colleague lecturer post-it postit post it sticky note sticker paper sleep asleep nap snore doze desk table class classroom office stick put cover glue place one full forehead back giggle laugh prank after another everywhere whole fall`,
    draw: postIts,
  },
  hidesletter: {
    tells: [
      /\b(?:letter|note|flowers?|rose|bouquet|gift|present|chocolates?|valentine)\b/,
      /\b(?:hid\w*|behind (?:his|her|their) back)\b/,
      /\b(?:shy|back|gives?|school|corridor|crush|nervous|hallway)\b/,
    ],
    unless:
      /\b(?:knife|gun|police|dog|cat|drawer|book|tree|santa|table|cupboard|under the|mother|treasure|map|spy|kiss\w*)\b/,
    shows: `${LOOK} love letter note flower rose bouquet gift present chocolate valentine hide behind back want give shy nervous crush corridor hallway locker quickly turn around blush classmate last moment dare hold wait`,
    draw: hidesLetter,
  },
  librarynote: {
    tells: [
      /\b(?:note|letter|paper)\b/,
      /\b(?:library|class\w*|desk|table|study\w*|school)\b/,
      /\b(?:slid\w*|pass\w*|gives?|giv\w*|push\w*|hands?)\b/,
    ],
    unless:
      /\b(?:hid\w*|locker|teacher catches|behind|corridor|hallway|ghost|throws?|floor|burn\w*|courtyard|window|runs?|plane|falls out)\b/,
    shows: `${LOOK} basketball football jersey player jock nerd note letter paper library classroom class desk table study book slide pass give push hand sit read open smile shy beside next secret blush across over sweet little glasses write exam test`,
    draw: libraryNote,
  },
  acrossroom: {
    tells: [
      /\b(?:sees?|spots?|notic\w*|looks?|eyes|watch\w*|star(?:es?|ing))\b/,
      /\bacross (?:the|a|an) (?:\w+ )?(?:library|room|caf[eé]\w*|classroom|class|party|club|bar|ballroom|dance ?floor|restaurant|hall|crowd\w*)\b/,
      /\b(?:looks? up|smil\w*|eyes meet|notic\w*|stops?|slow\w*|sees?|blur\w*|each other)\b/,
    ],
    unless:
      /\b(?:ghost|gun|dead|killer|monster|kiss\w*|walks? (?:over|to)|danc(?:e|es|ing)(?! ?floor)|runs?|enemy|vampire|dog|cat|spills?|drops?|throws?|letter|note|cries|crying)\b/,
    shows: `${LOOK} see spot notice look watch stare meet across library room café cafe coffee classroom class party club bar ballroom ball restaurant hall crowd read book up slow motion time stop first blush table light other each dance floor everybody everyone else blur`,
    draw: acrossRoom,
  },
  biggerside: {
    tells: [
      /\bumbrella\b/,
      /\b(?:shar\w*|together|under|one|holds?|tilt\w*)\b/,
      /\b(?:wet|soak\w*|bigger|more|side|shoulder|looking at|looks? at|tilt\w*|anime|students?|school|college)\b/,
    ],
    unless:
      /\b(?:station|dog|cat|robot|king|three|fly\w*|wind\b(?! )|beach|child|kiss\w*|without|breaks?|old (?:man|woman|couple)|fight\w*|laugh\w*|grave|runs?)\b/,
    shows: `${LOOK} umbrella share walk hold tilt give get keep look wet soak big side part shoulder because rain rainy street puddle home way under same over close only half slowly drip itself secretly stay dry get`,
    draw: biggerSide,
  },
} satisfies Record<string, Tableau>;
