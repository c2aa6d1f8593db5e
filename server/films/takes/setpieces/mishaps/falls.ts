/*
 * Draws a single moment of two mishaps, a fall on the flat and a ride down a flight of steps.
 * Words in the told text pick the variant, then spans of the scene's time drive the run-in, the
 * flight and the landing, and nothing is kept between calls. Both scenes use the flailing pose in
 * the air and `lying` on the ground, so the end of each flight has to agree with where `lying`
 * puts the body. The pieces are strings joined back to front, and that order decides what covers
 * what.
 */
import type { Thing } from '../../../../../art/things/drawn';
import type { Posture } from '../../../people/figure';
import type { MienName } from '../../../people/miens';
import { disc, line, mix, type Point, place, rect, times } from '../../kit';
import { mounted } from '../../mounts';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { answering, clockOf, going, isUpright, onlookers, puffs, seenAs, shown, stars } from '../kit';

/** Somebody slips, trips or faints, and jumps that nearly go well. */

const FLAILING: Posture = {
  arms: [
    [130, 160],
    [-120, -150],
  ],
  legs: [
    [70, 40],
    [24, -10],
  ],
  face: 'scream',
};
/** On their back with a knee up, or on their face with their feet in the air. */
const DOWN: readonly [back: Posture, face: Posture] = [
  {
    arms: [
      [168, 174],
      [64, 88],
    ],
    legs: [
      [46, -30],
      [8, 2],
    ],
  },
  {
    arms: [
      [-160, -172],
      [-176, -186],
    ],
    legs: [
      [-4, -74],
      [-2, -14],
    ],
  },
];

/** `way` is 1 where they fall on their face, and -1 on their back. */
function lying(one: Player, x: number, y: number, way: number, face: MienName) {
  // The figure turns about its feet, so they are set back by 0.46 of its height to bring the
  // middle of the body near `x`. Someone 500 tall falling forward at 90 has their feet at -140 and
  // their head well to the right of 90.
  const half = one.tall * 0.46;
  const pose = { ...DOWN[way > 0 ? 1 : 0], face };
  return one.draw({
    x: x - way * half,
    y: y - (one.isPerson ? 52 : 0),
    turn: one.isPerson ? way * 86 : 178,
    isAloft: true,
    pose,
  });
}

export function slipping(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const faints = /\bfaint\w*|\bpass(?:es|ed)? out|\bcollaps\w*/.test(told);
  // Word beginnings are enough here, so "tripped" and "stumbles" both send them forward; without a
  // match they go over backwards.
  const way = /\b(?:trip|stumbl|fac)/.test(told) ? 1 : -1;
  // Whoever gets what they were carrying stands there.
  const victim = what ? to.find(each => each.isPerson) : undefined;
  const thing = to.find(each => each !== victim);
  const comes = faints ? 1 : from(0.02, 0.28);
  // The fall lasts from 0.28 to 0.48 of the scene, so a time of 0.38 gives 0.5. It has to be
  // clamped, because the sine and the turns below would run on past the landing.
  const fly = Math.min(1, Math.max(0, (time - 0.28) / 0.2));
  const lies = fly >= 1;
  const x = faints ? 0 : mix(-430, -20, comes);
  const landing = 90 * (way > 0 ? 1 : 0.2);
  const alive =
    thing &&
    (thing.isPerson || /dove|pigeon|cat|dog|duck|chicken|raven|hedgehog|rabbit|mouse|turtle|snail/.test(thing.name));
  const size = thing ? seenAs(thing, 110, 420) : 1;
  // At the end of the flight a person is at y -30 and turned by 86 degrees, and `lying` takes over
  // at -32 with the same turn, so the change hardly shows. Keep the two in step. Fainting has no
  // run-in and tips with the square of `fly`: 20 degrees halfway, 80 at the end.
  const body = faints
    ? lies
      ? lying(one, 0, 20, -1, 'shut')
      : one.draw({
          x: 0,
          y: 20,
          turn: -80 * fly ** 2,
          isAloft: fly > 0,
          pose: {
            arms: [
              [12, 5],
              [-110, 150],
            ],
            face: fly > 0 ? 'shut' : time > 0.16 ? 'shocked' : 'glad',
            lean: 6 * Math.sin(clock * 6) * (time > 0.14 ? 1 : 0),
          },
        })
    : comes < 1
      ? going(one, { x, y: 20 }, clock * 260, false, { face: 'glad', gaze: 0.4 }).drawing
      : !lies
        ? one.draw({
            x: mix(x, landing, fly) - way * one.tall * 0.4 * fly,
            y: 20 - 230 * Math.sin(fly * Math.PI) - 50 * fly,
            turn: way * 86 * fly,
            isAloft: true,
            pose: FLAILING,
          })
        : lying(one, landing, 20, way, time > 0.72 ? 'squeeze' : 'pain');
  const loot = what?.thing;
  // What they were carrying comes down after them.
  const mark = isUpright(scene) ? 300 : 400;
  // It starts just before the throw ends at 0.58, and it stays 0 without a victim, which is why
  // `splat` may use `victim!`.
  const soiled = victim ? from(0.56, 0.6) : 0;
  // Before the fall it goes along 90 ahead of the carrier. Then it arcs to nearly three quarters
  // of the victim's height, and from 0.72 it slides down by 240.
  const hurled =
    loot && victim
      ? place(propOf(loot, 130), {
          x: fly > 0 ? mix(60, mark - 20, from(0.32, 0.58)) : x + 90,
          y:
            fly > 0
              ? mix(-300, -victim.tall * 0.72, from(0.32, 0.58)) -
                260 * Math.sin(from(0.32, 0.58) * Math.PI) +
                240 * from(0.72, 1)
              : -260,
          turn: 300 * from(0.32, 0.58),
        })
      : '';
  const splat = soiled
    ? times(9, i => {
        const a = (i / 9) * Math.PI * 2;
        return disc(
          mark - 16 + Math.cos(a) * 74 * soiled,
          -victim!.tall * 0.8 + Math.sin(a) * 60 * soiled + 30,
          30,
          ['#FFF4E0', '#F2A8B8', '#E8D0B0'][i % 3]!,
        );
      })
    : '';
  const target = victim
    ? victim.draw({
        x: mark,
        y: 10,
        flip: true,
        pose:
          soiled > 0.4
            ? {
                face: time > 0.8 ? 'furious' : 'shocked',
                arms: [
                  [70, 110],
                  [-70, -110],
                ],
              }
            : { face: fly > 0 ? 'scream' : 'glad', gaze: 0.8 },
      })
    : '';
  // With nobody to hit, it drops to the floor on the side they fall towards: 250 for forward, -230
  // for backward.
  const lost = victim
    ? ''
    : loot && fly > 0
      ? place(propOf(loot, 92), {
          x: mix(-20, way > 0 ? 250 : -230, from(0.28, 0.62)),
          y: mix(-340, -60, from(0.44, 0.62)) - 300 * Math.sin(from(0.28, 0.6) * Math.PI),
          turn: 200 * from(0.28, 0.62),
        })
      : loot
        ? place(propOf(loot, 92), { x: x + 90, y: -300 })
        : '';
  // A living obstacle ends up on top of whoever fell, which is why it is joined after the body
  // once they lie and before it until then. Other things stay on the floor, and a backward slip
  // sends them 300 to the right, spinning.
  const obstacle = thing
    ? thing.draw({
        x: alive && lies ? landing + way * 40 : way < 0 ? 40 + 300 * fly : 40,
        y: alive && lies ? -110 : 34,
        scale: size,
        turn: alive ? 0 : way < 0 ? 240 * fly : 0,
        isAloft: lies && Boolean(alive),
        flip: Boolean(alive) && Math.sin(clock * 2) > 0,
      })
    : '';
  const how = faints ? 'startle' : /\b(?:help|worr|concern|gasp)/.test(told) ? 'startle' : 'laugh';
  // The stars circle here. It lies 0.4 of the height beyond the landing point, so at 290 for
  // someone 500 tall who fell forward; a faint lands at 0 and gets its own value below.
  const head: Point = [landing + way * one.tall * 0.4, -130];
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-330, -190, 210, 340] : [-520, -380, -240, 300, 440, 560],
      y: -70,
      scale: 0.82,
      how,
      part: lies ? from(0.46, 0.56) : 0,
    }) +
      (alive && lies ? '' : obstacle) +
      body +
      (alive && lies ? obstacle : '') +
      target +
      splat +
      hurled +
      lost +
      puffs(clock, landing, 10, lies ? 1 - from(0.48, 0.7) : 0) +
      stars(clock, faints ? -one.tall * 0.4 : head[0], head[1], lies ? 1 : 0),
    { left: isUpright(scene) ? -390 : -560, right: isUpright(scene) ? 390 : 560, top: -620, low: 80 },
  );
}

const TOP = -330;
const stairs = () =>
  times(7, i => {
    const [x, y] = [-170 + i * 62, TOP + i * 47];
    // Each slab runs far to the left and down to 20, and the next, lower one is painted over it,
    // so just a 62 wide tread and a 47 high riser stay visible. The seventh step is at y -48, one
    // riser above the ground.
    return rect(x - 1500, y, 1562, 20 - y, i % 2 ? '#B9B4C4' : '#C6C2D0') + rect(x - 40, y, 102, 9, '#E2DFEA');
  }) + rect(-1700, TOP - 6, 1540, 16, '#E2DFEA');
/**
 * The rail drops 330 over 432, nearly the slope of the steps (47 over 62). The middle post stands
 * halfway, at x 46, where the rail is at -295.
 */
const rail = () =>
  line(`M-170 ${TOP}V${TOP - 130}L262 -130V0`, '#4A5468', 14) + line(`M46 ${TOP + 164}V${TOP + 34}`, '#4A5468', 10);

/** What has such steps is behind them. */
const portico = (told: string) => {
  if (
    !/\b(?:library|museum|court\w*|town hall|city hall|cathedral|bank|theatre|theater|opera|university|school)\b/.test(
      told,
    )
  )
    return '';
  const sign = /\blibrary|school|university\b/.test(told)
    ? place(propOf({ name: 'tome' }, 110), { x: -300, y: TOP - 628 })
    : '';
  return (
    rect(-1500, TOP - 560, 1330, 560, '#E8DCC8') +
    rect(-370, TOP - 400, 130, 400, '#6A4A3A', 60) +
    times(
      9,
      i => rect(-1280 + i * 130, TOP - 560, 46, 560, '#F8F0E0') + rect(-1290 + i * 130, TOP - 30, 66, 30, '#D8C8AC'),
    ) +
    rect(-1540, TOP - 610, 1410, 60, '#F8F0E0') +
    line(`M-1540 ${TOP - 612}L-640 ${TOP - 830}L-130 ${TOP - 612}Z`, '#F8F0E0', 40) +
    rect(-420, TOP - 760, 240, 150, '#F8F0E0', 12) +
    sign
  );
};

/** On a board or a bicycle down all the steps; and then there is a pigeon. */
export function stunting(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const mount: Thing =
    one.mount ??
    thingFor(/\b(?:bik|bicycl|bmx)/.test(told) ? 'bicycle' : /\bscooter/.test(told) ? 'scooter' : 'skateboard')!.thing;
  // The copy carries the mount for the ride, while `one` is kept for drawing the body by itself
  // once they part.
  const rider = { ...one, mount };
  const trips = /\b(?:trips?|falls?|crash\w*|stumbl\w*|hits?|face ?plant\w*|bails?|slips?)\b/.test(told);
  const [thing] = to;
  const rolls = from(0.02, 0.2);
  const fly = Math.min(1, Math.max(0, (time - 0.2) / 0.22));
  const on = from(0.42, trips ? 0.56 : 0.7);
  const falls = trips ? Math.min(1, Math.max(0, (time - 0.56) / 0.14)) : 0;
  // Fly, roll-out and fall meet end to end at 0.42 and 0.56. Raising `fly` to 1.6 holds the height
  // at first: halfway the base is about -211, and the hump of 190 lifts it to -401, above the top
  // step. A rider who trips stops at 300, just where the thrown body starts.
  const spot: Point =
    fly <= 0
      ? [mix(-520, -190, rolls), TOP]
      : fly < 1
        ? [mix(-190, 250, fly), mix(TOP, 30, fly ** 1.6) - 190 * Math.sin(fly * Math.PI)]
        : [mix(250, trips ? 300 : 330, on), 30];
  const joy = trips ? 0 : from(0.7, 0.8);
  const ride = mounted(
    rider,
    { x: spot[0], y: spot[1], turn: fly > 0 && fly < 1 ? 16 * Math.sin(fly * 6) : 0 },
    clock * 1.4,
    true,
    {
      face: fly > 0 && fly < 1 ? 'shout' : 'cheer',
      ...(fly > 0 &&
        fly < 1 && {
          arms: [
            [110, 130],
            [-110, -130],
          ] as const,
        }),
      ...(joy > 0 && answering('cheer', clock, joy)),
    },
  );
  // The mount rolls on to the right while the rider is thrown back to -50. For someone about 520
  // tall that is also where `lying` at 190 puts the feet.
  const body =
    falls <= 0
      ? ride
      : place(propOf(mount, 90), { x: 380 + 260 * from(0.56, 0.9), y: 40 }) +
        (falls < 1
          ? one.draw({
              x: mix(300, -50, falls),
              y: 20 - 190 * Math.sin(falls * Math.PI),
              turn: 86 * falls,
              isAloft: true,
              pose: FLAILING,
            })
          : lying(one, 190, 30, 1, 'pain'));
  const size = thing ? seenAs(thing, 110, 300) : 1;
  // It waits at 390, beyond the 330 where a successful ride stops, and sits on the rider once the
  // fall is over.
  const obstacle = thing
    ? thing.draw({
        x: falls >= 1 ? 150 : 390,
        y: falls >= 1 ? -96 : 50,
        scale: size,
        isAloft: falls >= 1,
        flip: falls < 1 || Math.sin(clock * 2.4) > 0,
      })
    : '';
  return shown(
    scene,
    portico(told) +
      stairs() +
      rail() +
      onlookers(scene, {
        xs: [-440, -320],
        y: TOP + 4,
        scale: 0.8,
        to: 200,
        how: trips && falls > 0 ? 'laugh' : 'cheer',
        part: from(0.4, 0.5),
      }) +
      body +
      obstacle +
      (falls >= 1 ? stars(clock, 190 + one.tall * 0.4, -130) : '') +
      puffs(clock, 250, 20, fly >= 1 ? 1 - from(0.42, 0.56) : 0),
    { left: isUpright(scene) ? -410 : -560, right: isUpright(scene) ? 560 : 640, top: -900, low: 80 },
  );
}
