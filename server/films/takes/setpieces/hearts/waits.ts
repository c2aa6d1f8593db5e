/*
 * Stages two scenes from the told text: somebody waiting by a clock while strangers pass, and a
 * ball going through a window. Both search the text for words that choose what happens, turn
 * stretches of the scene's time into progress values, and derive poses, places and props from
 * these. The pieces are then joined from back to front and handed to shown with the edges to
 * frame. Waiting may bring a friend, a sign or a passing bus; the smashing brings a furious
 * neighbour and perhaps the ball again.
 */
import { shade } from '../../../../../art/lib/colour';
import { held } from '../../holding';
import { only } from '../../insert';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, going, isUpright, passerby, rush, seenAs, shown } from '../kit';
import { named } from '../props';
import { signIn } from './signs';

/** Somebody waits, while everybody else has somewhere to go. */

/** Its hands go round, and one sees how long it takes. */
const clockPost = (time: number) => {
  const [x, y] = [0, -640];
  // A hand points straight up before it is turned. As time goes from 0 to 1 the long one turns by
  // 1260 degrees and the short one by 105, a twelfth of it, as on a real clock: three and a half
  // hours.
  const hand = (turn: number, long: number, wide: number) =>
    place(line(`M0 0V${-long}`, '#2A2C38', wide), { x, y, turn });
  return (
    line('M0 0V-560', '#3E4454', 18) +
    rect(-40, -14, 80, 18, '#3E4454', 6) +
    disc(x, y, 92, '#3E4454') +
    disc(x, y, 78, '#FFFDF4') +
    times(12, i => place(line('M0 -66V-56', '#2A2C38', 6), { x, y, turn: i * 30 })) +
    hand(200 + time * 1260, 54, 8) +
    hand(60 + time * 105, 36, 11)
  );
};

const GLAD = /\b(?:balloons?|welcome|flowers|finally|at last|comes?|arrives?|hug\w*|runs?|kiss\w*)\b/;
const ALONE = /\b(?:doesn['’]?t|does not|didn['’]?t|never|nobody|no one|not)\b/;

/** The bus doesn't stop. */
const PASSES = /\b(?:drives?|goes|speeds?|rushes|roars?|races|passes) (?:right |straight )?(?:past|by|him|her|them)\b/i;
export function waiting(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // Something 700 tall or more that isn't a person can't be the one who walks up. Without a
  // friend, comes and joy stay 0.
  const [friend] = to.filter(one => one.isPerson || one.tall < 700);
  const brings = what && friend && /\b(?:gives?|lends?|brings?|offers?|holds?|shares?)\b/.test(told) ? what : undefined;
  // The thing has one holder: the friend when brings is set, else the one who waits, unless there
  // is a sign to hold up.
  const own = brings || signIn(told) ? undefined : what;
  const comes = friend ? from(0.46, 0.64) : 0;
  const joy = friend ? from(0.66, 0.76) : 0;
  const sign = signIn(told);
  // Sadness is the default. ALONE outweighs GLAD, so "he never comes" is sad although "comes" is a
  // glad word, while a sign rules sadness out.
  const sad = !sign && (ALONE.test(told) || /\b(?:lonely|alone|sad)\b/.test(told) || !GLAD.test(told));
  const isWet = /\b(?:rain\w*|snow\w*|storm)\b/.test(told);
  const wide = by.length > 1 ? 92 : 0;
  const over = brings?.name === 'umbrella';
  // Now and then, and it is never late enough.
  const hasWatch = /\b(?:wrist)?watch\b/.test(told) && !friend;
  // Up by 0.3, down again by 0.52, and up once more from 0.62 to the end. Above 0.3 a person's
  // wrist is raised and the watch is drawn.
  const checks = hasWatch ? Math.max(from(0.22, 0.3) * (1 - from(0.46, 0.52)), from(0.62, 0.7)) : 0;
  const sits = (one: Player, i: number) => {
    // One alone is at -70; two are 92 to either side of that, at -162 and 22.
    const x = -70 + (i - (by.length - 1) / 2) * 2 * wide;
    const wrist: Point = [x + 34, -one.tall * 0.62];
    const other = by[1 - i];
    const isJoined = by.length === 2 && /\b(?:hands?|together)\b/.test(told);
    const pet =
      !one.isPerson &&
      sat(one, {
        x,
        y: 50,
        high: 430,
        clock: clock + i,
        face: joy > 0.3 ? 'laugh' : sad ? (Math.sin(clock * 0.8) > 0.3 ? 'sorrow' : 'worry') : 'calm',
        eyes: [0.9 * Math.sin(clock * 1.3), joy > 0.2 ? -0.4 : 0.2],
        nod: joy > 0.3 ? 6 * Math.sin(clock * 12) : 5 + 5 * Math.sin(clock * 0.8),
        lean: isWet && joy < 0.3 ? 1.6 * Math.sin(clock * 17) : 0,
      });
    if (pet) return pet;
    // Both hands go to this one point midway between the two, low enough for the smaller: heights
    // of 1 and 0.5 give -145.
    const palm: Point = [-70, -210 * Math.min(one.high, other?.high ?? 1) - 40];
    // Hands can do one thing at a time, so the order counts: holding up the sign, then looking at
    // the watch, then holding hands. Huddling in the rain is left to those who neither hold hands
    // nor have a thing of their own.
    const drawn = one.draw({
      x,
      y: 30,
      scale: one.isPerson ? 1 : seenAs(one, 260, 460),
      flip: i === 1 && by.length === 2 && joy < 0.2 && Math.sin(clock * 0.9) > 0,
      hands:
        sign && i === 0 && one.isPerson
          ? [[x + 66, -one.tall * 0.9], undefined]
          : checks > 0.3 && one.isPerson
            ? [wrist, undefined]
            : one.isPerson && isJoined
              ? i
                ? [undefined, palm]
                : [palm, undefined]
              : undefined,
      holds: i === 0 && own?.thing && one.isPerson ? [undefined, held(own)] : undefined,
      pose: {
        face: joy > 0.3 ? 'laugh' : sad ? 'sorrow' : 'calm',
        // To one side, to the other, and down.
        gaze: joy > 0.2 ? 0.8 : 0.8 * Math.sin(clock * 1.3),
        nod: checks > 0.3 ? 16 : joy > 0.3 ? -6 : sad ? 10 + 3 * Math.sin(clock * 0.8) : 2,
        lean: isWet && joy < 0.3 ? 6 + 1.2 * Math.sin(clock * 14) : 1.4 * Math.sin(clock * 1.1),
        ...(isWet &&
          joy < 0.3 &&
          !isJoined &&
          !own && {
            arms: [
              [24, -74],
              [-24, 74],
            ] as const,
          }),
        wind: 0.1,
        wave: clock,
      },
    });
    // Drawn after the figure, at the very point its hand was sent to, so the watch lies on the
    // wrist.
    return checks > 0.3 && one.isPerson
      ? drawn +
          rect(wrist[0] - 5, wrist[1] - 26, 20, 52, '#5A3226', 6) +
          disc(wrist[0] + 5, wrist[1], 22, '#E0B04A') +
          disc(wrist[0] + 5, wrist[1], 16, '#FFFDF4') +
          line(`M${wrist[0] + 5} ${wrist[1]}v-11M${wrist[0] + 5} ${wrist[1]}l8 4`, '#2A2C38', 4)
      : drawn;
  };
  const strangers = times(3, i => {
    // Strangers run from -1000 to 1000 and start over beyond the framed part, each at its own
    // speed, with the odd one mirrored. At time 0 that one has -240 here and is drawn at 240.
    const x = -1000 + ((time * (1500 + i * 260) + i * 760) % 2000);
    return going(passerby(i + 2), { x: i % 2 ? -x : x, y: -100, scale: 0.8, flip: i % 2 === 1 }, clock * 260 + i * 70)
      .drawing;
  });
  const goal = 76;
  const x = mix(820, goal + 40, comes);
  const hand: Point = [x - 60, -430];
  // While walking, the friend holds what is brought. On arrival it is drawn separately instead, so
  // that an umbrella can be placed over whoever waits.
  const arrives = friend
    ? comes < 1
      ? going(
          friend,
          { x, y: 36, flip: true, holds: brings ? [undefined, held(brings)] : undefined },
          clock * 300,
          GLAD.test(told) && !brings,
          { face: 'tender' },
        ).drawing
      : friend.draw({
          x,
          y: 36,
          flip: true,
          hands: friend.isPerson ? [undefined, over ? hand : [x - 120, -friend.tall * 0.62]] : undefined,
          pose: { face: 'tender', gaze: 0.9, lean: 3 },
        }) +
        (brings?.thing
          ? place(
              propOf(brings.thing, over ? 430 : 120),
              over ? { x: hand[0] - 30, y: hand[1] + 40 } : { x: x - 130, y: -friend.tall * 0.62 + 20 },
            )
          : '')
    : '';
  // "Waiting for the bus": there is a stop, though nobody has named it.
  const hasStop = !/\bbus\b/i.test(told) || scene.others.some(({ name }) => name === 'busstop');
  const stop = hasStop ? undefined : named('bus stop');
  const bus = /\bbus\b/i.test(told) && PASSES.test(told) ? named('bus') : undefined;
  const gone = from(0.5, 0.92);
  const passing = bus
    ? bus.draw({ x: mix(-1700, 1700, gone), y: -50, scale: Math.min(1.4, 620 / bus.tall) }) +
      rush(clock, mix(-1700, 1700, gone) - 500, -80, gone > 0 && gone < 1 ? 1 : 0, 400)
    : '';
  // Later pieces cover earlier ones, so those who wait are in front of strangers, clock, friend
  // and bus. They are drawn before being sorted by height, which keeps each one's index and thus
  // its place. The sign stands above the first one's raised hand: -70 + 66 = -4 for one alone, -96
  // for two.
  return shown(
    scene,
    (stop?.draw({ x: isUpright(scene) ? 60 : 90, y: -84, scale: 520 / stop.tall }) ?? '') +
      strangers +
      place(clockPost(time), { x: isUpright(scene) ? -260 : -350, y: -50 }) +
      arrives +
      passing +
      by
        .slice(0, 2)
        .map((one, i) => ({ high: one.high, drawing: sits(one, i) }))
        // A child stands before whoever is tall.
        .sort((a, b) => b.high - a.high)
        .map(({ drawing }) => drawing)
        .join('') +
      (sign
        ? place(sign, {
            x: -4 - (Math.min(2, by.length) - 1) * wide,
            y: -by[0]!.tall * 0.96 - 50,
            turn: 3 * Math.sin(clock * 2.2),
          })
        : ''),
    { left: isUpright(scene) ? -350 : -520, right: isUpright(scene) ? 290 : 460, top: -790, low: 70 },
  );
}

const WALL = '#E4C8A0';
/** Through somebody's window; and then there is a face in it. */
export function smashing(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const [left, right] = isUpright(scene) ? [40, 330] : [130, 470];
  const middle = (left + right) / 2;
  const kicks = /\bkick/.test(told);
  const swing = from(0.06, 0.2);
  // Taken straight from time: 0 at 0.2, half way at 0.27, and 1 at 0.34, when the pane breaks and
  // the shards begin to move.
  const fly = Math.min(1, Math.max(0, (time - 0.2) / 0.14));
  const broken = fly >= 1;
  const looks = from(0.5, 0.62);
  const back = /\bback\b/.test(told) ? from(0.72, 0.88) : 0;
  // Lowered by half of its 84, so that it turns about its middle in flight.
  const ball = place(propOf(what?.thing ?? { name: 'football' }, 84), { y: 42 });
  const x = isUpright(scene) ? -230 : -330;
  const start: Point = kicks ? [x + 100, 30] : [x + 120, -one.tall * 0.9];
  const hole: Point = [middle, -430];
  const kick = kicks ? Math.sin(swing * Math.PI) : 0;
  const glass = broken
    ? times(14, i => {
        const own = Math.min(1, from(0.34, 0.6));
        const a = (i / 14) * 6.28;
        // The ring widens from 70 to 220 across while own squared pulls it down, by 105 half way
        // and 420 at the end, where the shards shrink out of sight.
        return place(fill('M0 -22L16 14L-14 10Z', '#DDF2FC'), {
          x: hole[0] + (70 + 150 * own) * Math.cos(a),
          y: hole[1] + (60 + 90 * own) * Math.sin(a) + 420 * own * own,
          turn: i * 50 + 300 * own,
          scale: own < 1 ? 1 : 0.001,
        });
      })
    : '';
  const neighbour = to.find(each => each.isPerson) ?? passerby(1);
  const pane =
    rect(left - 24, -620, right - left + 48, 350, '#FFFFFF', 8) +
    rect(left, -596, right - left, 302, broken ? '#2E3A52' : '#8CC8E8') +
    (broken
      ? only(
          neighbour.draw({
            x: middle,
            y: -294 + mix(420, neighbour.tall * 0.46, looks),
            isAloft: true,
            flip: true,
            hands: looks > 0.4 ? [[middle - 150, -560 + 20 * Math.sin(clock * 14)], undefined] : undefined,
            pose: { face: 'furious', gaze: 0.8 },
          }),
          left,
          -596,
          right - left,
          302,
        )
      : line(`M${middle} -596V-294M${left} -445H${right}`, '#FFFFFF', 12));
  // The order matters: first the wall, then the window in it, then a second strip of wall and the
  // sill over the frame's lower edge.
  const house =
    rect(left - 90, -2000, 1900, 1960, WALL) +
    times(12, i => rect(left - 60 + (i % 3) * 320, -1900 + Math.floor(i / 3) * 300, 90, 26, shade(WALL, 0.07), 4)) +
    pane +
    rect(left - 90, -294 + 12, 1900, 250, WALL) +
    rect(left - 40, -290, right - left + 80, 26, '#FFFFFF', 6) +
    rect(left - 90, -60, 1900, 30, shade(WALL, 0.25));
  // Both flights are a straight mix with a sine hump, 90 high on the way in and 160 on the way
  // back. In between the ball stays at the hole and is left out of the drawing.
  const at: Point = broken
    ? back > 0
      ? [mix(hole[0], x + 60, back), mix(hole[1], -380, back) - 160 * Math.sin(back * Math.PI)]
      : hole
    : [mix(start[0], hole[0], fly), mix(start[1], hole[1], fly) - 90 * Math.sin(fly * Math.PI)];
  const guilty = broken ? from(0.36, 0.46) : 0;
  const thrower = one.draw({
    x,
    y: 40,
    hands: !kicks && one.isPerson && fly <= 0 ? [undefined, start] : undefined,
    pose:
      guilty > 0.1
        ? {
            arms: [
              [70, 168],
              [-70, -168],
            ],
            face: 'shocked',
            lean: -6 * looks,
            gaze: 0.8,
          }
        : kicks
          ? {
              legs: [
                [80 * kick, 70 * kick],
                [-14, -10],
              ],
              arms: [
                [-50 * kick, -30],
                [60 * kick, 70],
              ],
              lean: -12 * kick,
              face: 'shout',
              gaze: 0.9,
            }
          : { face: 'glad', gaze: 0.9, lean: 10 * swing },
  });
  return shown(
    scene,
    house +
      glass +
      thrower +
      (broken && back <= 0 ? '' : place(ball, { x: at[0], y: at[1], turn: 500 * (fly + back) })),
    {
      left: x - 150,
      right: right + 70,
      top: -690,
      low: 80,
    },
  );
}
