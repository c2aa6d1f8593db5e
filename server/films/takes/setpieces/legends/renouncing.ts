/*
 * Plays a crown being taken off, either in a hall, where it is left on a seat, a thing or a
 * friend, or at a kitchen table, where its wearer then sets to work. Both scenes go through
 * handing, which works out the crown's path and the pose that carries it from three amounts,
 * lifts, lays and lets, that have to follow one another in time. The figure is swapped for a
 * bare-headed one while the crown is drawn by itself. Words in the told text choose variants such
 * as walking away or a watching court.
 */
import type { Posture } from '../../../people/figure';
import { isBeast } from '../../deeds/animals/bodies';
import { dressed } from '../../dressing';
import { disc, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, playerOf, propOf, type Scene, type Shown } from '../../stage';
import { type Frame, flare, framedAs, frameOf } from '../adventure/frame';
import { fromBehind } from '../hearts/leaving';
import { clockOf, extra, isUpright, seenAs } from '../kit';
import { hall, hallOf, SEAT, throne } from './hall';

/** A crown is taken off, and laid down where everybody sees it; and whoever wore it does something else from now on. */

const LEAVES =
  /\b(?:walk(?:s|ing)?|goes|go|leav(?:es|ing)|leave|runs?|steps?|exits?|strides?|disappears?|rides?) ?(?:away|out|off|down|through|into|the|for|home|fishing)?\b/i;
/**
 * The whole noun has to match, so a wheelchair is drawn as the thing it is and not replaced by the
 * throne.
 */
const LIES = /^(?:throne|chair|seat|armchair|stool)$/;
const WATCHED = /\b(?:nobody|no one|everyone|everybody|court|crowd|guards?|knights|subjects)\b/i;

const KNEELING: Posture['legs'] = [
  [84, 2],
  [6, -84],
];

/** Off her head, down to where it stays, and never out of her hands on the way. */
function handing(
  one: Player,
  put: { x: number; y: number; scale: number; pose: Posture },
  goal: Point,
  [lifts, lays, lets]: readonly [number, number, number],
  size: number,
) {
  // The bare figure is posed once without hands just to learn where its head is; the crown's path
  // starts from there. The size used for these offsets is the crown's, which the callers choose
  // apart from the figure's own scale.
  const bare = playerOf(dressed(one, 'crown', false));
  const head = bare.act(put).head;
  const top: Point = [head[0] + 8 * size, head[1] - 104 * size];
  const up: Point = [top[0] + 30 * size, top[1] - 70 * size];
  // Two blends in one: lifts goes from the head to the raised point, and lays takes the result on
  // to the goal. With lifts at 1 and lays at 0.5 the hands aim half-way between the raised point
  // and the goal.
  const at: Point = [mix(mix(top[0], up[0], lifts), goal[0], lays), mix(mix(top[1], up[1], lifts), goal[1], lays)];
  const isOff = lifts > 0.05;
  const free = lets > 0.5;
  const hands: readonly [Point, Point] = [
    [at[0] + 46 * size, at[1] + 8 * size],
    [at[0] - 46 * size, at[1] + 12 * size],
  ];
  // From here on the crown is a drawing of its own, so the figure must be the bare one, or there
  // would be two crowns.
  const player = isOff ? bare : one;
  const seen = player.act({ ...put, hands: free ? undefined : hands });
  // Taken from the hands of the posed figure, not from where they were sent, so the crown stays
  // with them even if the arms fall short. The cube below holds it there until late: lays 0.5
  // moves it an eighth of the way to the goal, and lays 1 the whole way, so letting go causes no
  // jump.
  const middle: Point = [(seen.far[0] + seen.near[0]) / 2, (seen.far[1] + seen.near[1]) / 2 - 10 * size];
  return {
    seen,
    isOff,
    at: free ? goal : ([mix(middle[0], goal[0], lays ** 3), mix(middle[1], goal[1], lays ** 3)] as Point),
  };
}

const crownOf = (what: Player | undefined, high: number) => propOf(what?.thing ?? { name: 'crown' }, high);

/** Whoever has to see it stands between the pillars. */
function court(frame: Frame, sees: number) {
  const { end, at } = hallOf(frame);
  return [0.3, 0.44].flatMap((near, row) =>
    [-1, 1].map((side, i) => {
      // The index goes 0 and 1 for the far row, then 2 and 3 for the near one. The far row comes
      // first so that the near one is painted over it.
      const one = extra(
        `${['an old man', 'a young woman', 'a knight', 'an old woman'][row * 2 + i]} in a medieval gown`,
      );
      return one.draw({
        x: end[0] + side * (frame.isTall ? 430 : 640) * near,
        y: at(near),
        scale: near * 1.5,
        flip: side > 0,
        pose: { face: sees > 0.4 ? 'shocked' : 'calm', gaze: 0.8 },
      });
    }),
  );
}

/**
 * The receiver decides the staging: a person or beast kneels and gets the crown on the head, a
 * seat becomes the throne, and another thing is drawn as itself. With no receiver the throne is
 * used.
 */
export function renouncing(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const frame = frameOf(scene);
  const { high, isTall, now } = frame;
  const { end, at } = hallOf(frame);
  const one = by[0]!;
  const other = to[0];
  // The word after the verb is optional in the pattern, so a bare "runs" is enough to make the
  // wearer leave.
  const leaves = LEAVES.test(told);
  const size = (isTall ? 1.5 : 0.94) * (520 / one.tall);
  const foot = high * (isTall ? 0.78 : 0.9);
  const tx = isTall ? 300 : 330;
  const big = isTall ? 1.3 : 0.8;
  const isSeat = !other || LIES.test(other.noun);
  const isFriend = other !== undefined && (other.isPerson || isBeast(other));
  const [lifts, lays, lets] = [from(0.05, 0.17), from(0.18, 0.36), from(0.38, 0.42)];
  const goes = leaves ? from(0.46, 0.54) : 0;
  // Fits a thing into a height and a width: in a wide picture 200 by 100 gives the least of 2.35,
  // 5.2 and 2.4, so 2.35. The last number keeps tiny things from being blown up.
  const wide = other ? Math.min((isTall ? 700 : 470) / other.tall, (isTall ? 560 : 520) / other.wide, 2.4) : 1;

  // What it is laid on, or who gets it.
  const theirs = isFriend
    ? (lets > 0.5 ? playerOf(dressed(other, 'crown', true)) : other).act({
        x: tx - 30,
        y: foot + 20,
        scale: other.isPerson ? size * Math.min(1, one.tall / other.tall) : seenAs(other, 440, 620) * big * 0.8,
        flip: true,
        as: { gait: 'sit' },
        pose: { legs: KNEELING, face: lets > 0.5 ? 'surprise' : 'calm', gaze: 0.7, nod: lets > 0.5 ? -4 : 8 },
      })
    : undefined;
  // Both an "in" or "into" and a container must be told. The crown then sinks 46 below the thing's
  // top edge, before scaling, and is painted ahead of it, so that the front of the container
  // covers it.
  const isIn =
    /\b(?:in|into) (?:the|a|an|her|his)\b/i.test(told) &&
    /\b(?:bin|basket|bucket|trash|box|well|toilet|cauldron|pot)\b/i.test(told);
  // For a friend the goal hangs on the posed head, so theirs has to be worked out first.
  const goal: Point = theirs
    ? [theirs.head[0], theirs.head[1] - (other!.isPerson ? 60 : 16) * big]
    : isSeat
      ? [tx - 10, foot + SEAT * big + 4]
      : [tx, foot - other.tall * wide + (isIn ? 46 * big : 6)];
  // The wearer bends as the crown goes down and straightens from 0.42, when lets is complete.
  const bends = lays * (1 - from(0.42, 0.5));
  // Then she takes a step back, and looks at it.
  const px = mix(isTall ? -190 : -60, isTall ? -40 : 40, lays) - (isTall ? 130 : 90) * from(0.44, 0.54);
  const {
    seen,
    isOff,
    at: where,
  } = handing(
    one,
    {
      x: px,
      y: foot,
      scale: size,
      pose: {
        lean: 24 * bends,
        nod: 4 + 5 * lets,
        gaze: 0.8,
        face: /\b(?:laugh\w*|happy|smil\w*|lol|relieved)\b/i.test(told) ? 'glad' : lets > 0.4 ? 'sorrow' : 'stern',
        legs: [
          [7 + 34 * bends, 3 - 26 * bends],
          [-7 + 18 * bends, -3 - 56 * bends],
        ],
        wind: 0.06,
        wave: now * 0.6,
      },
    },
    goal,
    [lifts, lays, lets],
    big,
  );
  // A person who has received the crown is drawn wearing it from lets 0.5, so the loose one has to
  // go at that same moment.
  const isWorn = other?.isPerson === true && lets > 0.5;
  const crown =
    isOff && !isWorn ? place(crownOf(what, 118 * big), { x: where[0], y: where[1] + (lets > 0.5 ? 0 : 30 * big) }) : '';
  // Down the carpet to where the light is; she doesn't turn round.
  const gone = from(0.5, 1);
  // Starts at the depth that belongs to foot and ends at 0.25. The walker's size is scaled by the
  // same ratio, so it equals the standing figure's at the start and, in a wide picture, about 0.29
  // of it at the end.
  const near = mix(foot / (high * 1.04), 0.25, gone ** 0.62);
  const walker = playerOf(dressed(one, 'crown', false));
  const walk = [mix(px, end[0], Math.min(1, gone * 1.5) ** 0.7), at(near)] as const;
  const isGone = goes > 0.5;
  // Tests the cases in the same order as goal does, so the crown comes to rest on what is really
  // drawn.
  const surface = theirs
    ? theirs.drawing
    : isSeat
      ? place(throne, { x: tx, y: foot, scale: big })
      : other.draw({ x: tx, y: foot, scale: wide });
  const there = hall(frame, leaves ? 0.25 + 0.75 * from(0.4, 0.7) : 0.12);
  const glint = from(0.44, 0.52) * (0.6 + 0.4 * Math.sin(now * 3));
  // Painted from far to near: hall, court, walker, then the receiver. The walker and the standing
  // figure exclude each other through isGone, so the wearer isn't seen twice.
  return framedAs(
    frame,
    there.drawing +
      (WATCHED.test(told) ? court(frame, lets).join('') : '') +
      (isGone ? fromBehind(walker, { x: walk[0], y: walk[1], size: (size * near * high * 1.04) / foot, now }) : '') +
      (isIn ? crown + surface : surface) +
      (isGone ? '' : seen.drawing) +
      (isIn ? '' : crown),
    {
      push: 0.1,
      at: [leaves ? tx * 0.4 : tx * 0.7, leaves ? 0 : foot - 420 * big],
      glow:
        there.glow +
        flare(goal[0], goal[1] - 60 * big, 230 * big, '#FFE9A8', 0.7 * glint) +
        times(3, i => {
          // Three stars twinkle out of step on the positive half of a sine; in the other half on
          // is 0 and they have neither size nor opacity.
          const on = glint * Math.max(0, Math.sin(now * 2.4 + i * 2.1));
          return line(
            `M${goal[0] - 40 * big + i * 42 * big} ${goal[1] - 116 * big}v${-44 * on}m${-22 * on} ${22 * on}h${44 * on}`,
            '#FFFFFF',
            5,
            { opacity: on },
          );
        }),
    },
  );
}

/**
 * The first match wins, so the order counts when the text names two kinds. The colours are the
 * outside and the inside; without a match choring falls back to a brown and a pale yellow.
 */
const FOODS: readonly (readonly [RegExp, string, string])[] = [
  [/\bcarrots?\b/i, '#F0862E', '#D8641E'],
  [/\bapples?\b/i, '#D8343A', '#F6EBC0'],
  [/\bonions?\b/i, '#D89A4A', '#F2E2EC'],
  [/\b(?:dish\w*|plates?|cups?)\b/i, '#DCE6F4', '#FFFFFF'],
];
/** At a table, with a knife: there is a heap to be done. */
export function choring(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const [, skin, flesh] = FOODS.find(([word]) => word.test(told)) ?? [/$/, '#B8864A', '#F6E2A4'];
  const top = -236;
  const size = 1.12 * (520 / one.tall);
  const px = isUp ? -90 : -130;
  const goal: Point = [isUp ? 190 : 260, top + 10];
  const [lifts, lays, lets] = [from(0.04, 0.14), from(0.15, 0.3), from(0.31, 0.35)];
  const works = from(0.38, 0.46);
  const stroke = Math.sin(clock * 7);
  const potato: Point = [px + 64, top - 118 + 4 * stroke];
  const knife: Point = [px - 4 + 22 * stroke, top - 104 - 10 * stroke];
  const pose: Posture = {
    lean: 8 * lays * (1 - works) + 3 * works,
    nod: 8 + 8 * works,
    gaze: mix(0.7, 0.3, works),
    face: works > 0.5 ? (from(0.7, 0.8) > 0.5 ? 'glad' : 'calm') : 'stern',
    eyes: works > 0.5 ? [0.2, 0.8] : undefined,
  };
  const put = { x: px, y: 14, scale: size, pose };
  const { seen, isOff, at } = handing(one, put, goal, [lifts, lays, lets], 0.82);
  const bare = playerOf(dressed(one, 'crown', false));
  // Work begins at 0.38, after the crown is let go at 0.35. The same put is used again with the
  // hands on the food and the knife, so the stance carries over from the one drawing to the other.
  const worker = works > 0.02 ? bare.act({ ...put, hands: [potato, knife] }) : seen;
  const root = (x: number, y: number, tone: string, turn = 0) =>
    place(disc(0, 0, 37, tone, 27) + disc(-11, -9, 10, '#FFFFFF', 6, { opacity: 0.25 }) + disc(12, 6, 3, '#6A4428'), {
      x,
      y,
      turn,
    });
  const table =
    rect(-900, top + 30, 1800, 900, '#8E5A34') +
    times(9, i => rect(-890 + i * 200, top + 84, 180, 800, '#7A4A2C', 8)) +
    rect(-900, top - 8, 1800, 58, '#B87A48', 8) +
    times(7, i => line(`M${-800 + i * 240} ${top + 20}h150`, '#9A6238', 5, { opacity: 0.6 }));
  // The extra 0.4 lets the fourth piece land at about 0.91 of the span instead of at its very end.
  // Half-way gives 2.2, so two pieces.
  const done = Math.floor(from(0.46, 1) * 4.4);
  const heap = times(6, i =>
    root((isUp ? -286 : -430) + (i % 3) * 62 + (i > 2 ? 30 : 0), top - 22 - (i > 2 ? 42 : 0), skin, i * 50),
  );
  const bowl = times(done, i => root((isUp ? 20 : 40) + i * 40, top - 40 - (i % 2) * 16, flesh, i * 40));
  // The peel grows to 150 and starts again from nothing after 1.25 clock units, as if it had
  // dropped off.
  const long = ((clock * 0.8) % 1) * 150;
  const peel = times(9, i => {
    const y = (i / 9) * long;
    return disc(knife[0] + 30 + 13 * Math.sin(y / 14 + clock * 3), knife[1] + 26 + y, 9, skin, 7);
  });
  const busy =
    works > 0.3
      ? root(potato[0], potato[1] - 6, skin, 10) +
        disc(potato[0] - 12, potato[1] - 4, 23, flesh, 19) +
        line(`M${knife[0] - 4} ${knife[1]}l54 -16`, '#E6EEF6', 11) +
        line(`M${knife[0] - 34} ${knife[1] + 9}l28 -8`, '#5A3A28', 13) +
        peel
      : '';
  // What the hands hold is painted last, over the fingers and the table. It uses the same potato
  // and knife points as the hands do, so it moves with them.
  return {
    drawing:
      worker.drawing +
      (to[0] && !/table|counter|worktop|desk/.test(to[0].noun) ? '' : table) +
      heap +
      bowl +
      (isOff ? place(crownOf(what, 112), { x: at[0], y: at[1] + (lets > 0.5 ? 0 : 24) }) : '') +
      busy,
    glow: shine(goal[0], goal[1] - 50, 150, '#FFE9A8', lets * (0.4 + 0.15 * Math.sin(clock * 3))),
    view: {
      x: isUp ? 10 : 30,
      y: isUp ? -352 : -350,
      zoom: (isUp ? 2 : 1.45) * (1 + 0.06 * scene.time),
      isExact: true,
    },
    isAlone: true,
  };
}
