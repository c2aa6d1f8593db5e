/*
 * Draws an ice cream ball sliding off a child's cone and being snatched by an animal just above
 * the ground. Time is cut into slip, fall, catch and getaway, and has is the switch between the
 * second and third. Before the catch the ball and the thief's mouth move on separate paths to one
 * point, and afterwards the ball simply takes the mouth's position. The thief flies or runs
 * according to its name, which changes its path and the way its body is drawn.
 */
import { onWing } from '../../deeds/animals/bodies';
import { disc, done, fill, line, mix, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, extra, going, isUpright, seenAs, shown } from '../kit';

const scoop = (turn: number) =>
  place(
    disc(0, -40, 62, '#F48AB0', 56) +
      disc(-16, -56, 20, '#FBC4D8', 15) +
      times(4, i => disc(-44 + i * 29, -2, 18, '#F48AB0', 15)) +
      times(6, i =>
        place(rect(-3, -10, 6, 20, ['#FFE04A', '#5AC8F0', '#FFFFFF'][i % 3]!, 3), {
          x: -38 + i * 15,
          y: -60 + (i % 2) * 22,
          turn: i * 50,
        }),
      ),
    { turn },
  );
/**
 * The origin is at the rim and the tip 150 below it, so the cone tilts about its opening when the
 * ball slips.
 */
const cone =
  fill('M-46 0H46L0 150Z', '#E0A050') +
  line('M-30 24L24 80M-14 4L34 52M30 24L-24 80M14 4L-34 52', '#B87A34', 5) +
  rect(-52, -12, 104, 22, '#EDB468', 10);

/** Down it goes, and slower and slower: a hand's breadth above the floor somebody has it. */
export function scooped(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const thief = by[0]!;
  // If no person is among those addressed, a girl is invented, so somebody is there to hold the
  // cone.
  const owner = to.find(one => one.isPerson) ?? extra('a little girl in a yellow dress');
  const ox = isTall ? -190 : -260;
  const tall = 640;
  const hand: Point = [ox + 190, -tall * 0.62];
  const slips = done(time, 0.08, 0.26);
  // The clamp must come before the power, because a negative number to the power 1.5 is NaN. The
  // exponent makes the ball gather speed: halfway through the fall, at time 0.39, it has covered
  // about 35 per cent of the way.
  const falls = Math.min(1, Math.max(0, (time - 0.26) / 0.26)) ** 1.5;
  const start: Point = [hand[0] + 6 + 70 * slips, hand[1] - 150 + 44 * slips];
  const caught: Point = [start[0] + 40, -74];
  // The fall and the thief's approach both end at 0.52, so ball and mouth are at the same point
  // when this turns true. Shift one of these times alone and the ball will jump.
  const has = time > 0.52;
  const away = done(time, 0.53, 0.76);
  const isFlying = /seagull|gull|crow|raven|pigeon|bird|parrot|pelican|duck|goose|eagle|magpie/.test(
    `${thief.noun} ${thief.name}`,
  );
  const size = seenAs(thief, isFlying ? 250 : 300, 470);
  const home: Point = isTall ? [150, -880] : [300, -720];
  // A flyer comes down from -760 and carries the catch up to its perch, bobbing as it goes, while
  // a runner's mouth stays near the ground at -60.
  const beak: Point = has
    ? [mix(caught[0], home[0], away), mix(caught[1], isFlying ? home[1] + 30 * Math.sin(clock * 4) : -60, away)]
    : [
        mix(isTall ? 640 : 980, caught[0], done(time, 0.28, 0.52)),
        mix(isFlying ? -760 : -60, caught[1], done(time, 0.28, 0.52)),
      ];
  const w = thief.wide * size;
  // The body is placed backwards from the mouth: 0.4 of its width to the right and 0.3 of its
  // height lower, since the thief is flipped. A runner uses only the x and keeps its feet at 30.
  const at: Point = [beak[0] + w * 0.4, beak[1] + thief.tall * size * 0.3];
  const body = isFlying
    ? thief.draw(
        onWing(thief, clock, { x: at[0], y: at[1], scale: size, flip: true, turn: has ? 12 * (1 - away) : -26 }),
      )
    : going(thief, { x: at[0], y: 30, scale: size, flip: true }, clock * 600, true).drawing;
  const ball: Point = has ? beak : [mix(start[0], caught[0], falls), mix(start[1], caught[1], falls)];
  const shock = from(0.2, 0.28);
  // One hand stays on the cone throughout. The other flies up during the shock and comes down at
  // 0.62, and the tears start at 0.74 together with the crying face.
  const person = owner.draw({
    x: ox,
    y: 10,
    scale: tall / owner.tall,
    hands: [hand, shock > 0.5 && time < 0.62 ? [ox - 60, -tall * 0.8] : undefined],
    pose: {
      face: has ? (time > 0.74 ? 'crying' : 'shocked') : shock > 0.4 ? 'scream' : 'laugh',
      gaze: 0.6,
      nod: has ? -12 * away : 16 * falls,
      wept: Math.max(0, (time - 0.74) * 8),
    },
  });
  const streaks =
    !has && falls > 0.05
      ? times(3, i =>
          line(`M${ball[0] - 30 + i * 30} ${ball[1] - 130}v-${60 + 40 * (i % 2)}`, '#FFFFFF', 8, { opacity: 0.7 }),
        )
      : '';
  // The shadow widens from 40 to 90 as the ball nears the ground, and goes at the catch.
  const shadow = !has ? disc(caught[0], 26, 40 + 50 * falls, '#00000050', 12) : '';
  const gleam =
    has && away > 0.8
      ? times(6, i =>
          place(line('M120 0H170', '#FFE27A', 12), { x: ball[0], y: ball[1] - 30, turn: i * 60 + clock * 30 }),
        )
      : '';
  const drops = times(3, i => {
    const own = (clock * 1.2 + i / 3) % 1;
    return has ? disc(ball[0] - 14 + i * 14, ball[1] + 20 + 150 * own, 8 * (1 - own), '#F48AB0', 12) : '';
  });
  // The ball tumbles up to 160 degrees in the fall, and the factor 0 sets it upright once it is
  // caught. It is painted after the thief so that it shows in front of the mouth.
  return shown(
    scene,
    shadow +
      person +
      place(cone, { x: hand[0] + 4, y: hand[1] - 96, turn: 10 * slips }) +
      streaks +
      body +
      gleam +
      place(scoop(mix(0, 160, falls) * (has ? 0 : 1)), { x: ball[0], y: ball[1] + 40 }) +
      drops,
    isTall ? { left: -370, right: 390, top: -1010, low: 70 } : { left: -620, right: 620, top: -930, low: 70 },
  );
}
