/*
 * Draws three scenes in which something goes from one side to the other: a fight with things
 * thrown, a bouquet tossed to a catcher, and a tug of war. The fight repeats in a cycle of the
 * clock, while the other two run once, along stretches of the scene that go from 0 to 1. In each,
 * hands and things are placed from the same numbers, so a throw leaves the hand where the arm has
 * brought it. The order in which the pieces are joined decides who covers whom.
 */
import { disc, fill, line, many, mix, type Point, place, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, extra, isUpright, onlookers, passerby, seenAs, shown } from '../kit';

/** What flies: snowballs and pies, a bouquet that somebody catches, a piano out of the sky. */

/** Both sides throw, and nearly everything hits. */
export function pelting(scene: Scene): Shown {
  const { by, to, what } = scene;
  const clock = clockOf(scene);
  // Without anybody on the other side, the first group is split and fights itself, with the larger
  // half on the left: three people become two against one. A single person stays on the left and
  // faces nobody.
  const foes = to.filter(one => !by.includes(one));
  const half = Math.ceil(by.length / 2);
  const [left, right] = foes.length ? [by, foes] : [by.slice(0, half), by.slice(half)];
  // A thing that is given decides by its name alone; the told words count only when there is none.
  const isSnow = what?.thing ? /snow/.test(what.name) : /\bsnow/.test(scene.beat.told ?? '');
  const thing = what?.thing ?? ({ name: /\bpillow/.test(scene.beat.told ?? '') ? 'pillow' : 'pie' } as const);
  const tone = isSnow ? '#FFFFFF' : (what?.thing?.colour ?? '#F2D8A0');
  const ball = isSnow ? disc(0, 0, 30, '#FFFFFF') + disc(7, 8, 19, '#D6E4F4') : place(propOf(thing, 84), { y: 42 });
  const gap = isUpright(scene) ? 230 : 340;
  // The fighters are collected first and sorted by height on the picture before they are joined,
  // so the nearer ones cover those behind. What flies is kept apart and painted over them all.
  const drawn: { y: number; drawing: string }[] = [];
  let flying = '';
  const fighter = (one: Player, i: number, way: number, foe: Player) => {
    // One throw takes 1 / 0.9 of the clock's unit. The right side is half a cycle late and each
    // further fighter another 0.37, so that they do not throw in step.
    const own = clock * 0.9 + (way > 0 ? 0 : 0.5) + i * 0.37;
    const turn = own % 1;
    // The arm goes back until turn 0.3 and that part is gone by 0.4. The throw forward sets in at
    // 1.15, passes 1 at 0.36 and has faded to 0 at 0.76.
    const [back, out] = [
      turn < 0.3 ? turn / 0.3 : Math.max(0, 1 - (turn - 0.3) / 0.1),
      turn > 0.3 ? Math.max(0, 1 - (turn - 0.36) / 0.4) : 0,
    ];
    const size = one.isPerson ? 1 - i * 0.1 : seenAs(one, 260, 420);
    // Every second fighter stands further out and each row is 62 higher: with a gap of 340 the
    // left side gets x -340, -400 and -312 at y 40, -22 and -84.
    const [x, y] = [-way * (gap + (i % 2) * 74 - 14 * i), 40 - i * 62];
    // Nobody tests whether a ball arrives; the hit is timed. It begins at the fighter's own turn
    // 0.22, when the opponent of the same index is at 0.72 and that one's ball is near the end of
    // its flight.
    const hitAt = (own + 0.78) % 1;
    // The first condition keeps everybody unhit at the opening, before the throws have got going.
    const isHit = clock > 0.8 && hitAt < 0.34;
    const high = one.tall * size;
    // At rest the hand is 40 behind the body at 0.62 of the height, drawn back it is 120 behind at
    // 0.98, and thrown out it is 150 in front at 0.86.
    const hand: Point = [
      x + way * mix(mix(-40, -120, back), 150, out),
      y - high * mix(mix(0.62, 0.98, back), 0.86, out),
    ];
    // While a hit lasts, the splash spreads from 0.4 to about 1.4 of its width and fades from full
    // to about 0.12.
    drawn.push({
      y,
      drawing:
        one.draw({
          x: x - way * (isHit ? 22 : -20 * out),
          y,
          scale: size,
          flip: way < 0,
          hands: one.isPerson ? [isHit ? [x + way * 40, y - high * 0.9] : undefined, hand] : undefined,
          turn: one.isPerson ? 0 : way * 8 * out,
          pose: {
            lean: isHit ? -16 : mix(0, -12, back) + 18 * out,
            legs: [
              [28, 10],
              [-26, -24],
            ],
            face: isHit ? 'squeeze' : turn < 0.3 ? 'tongue' : 'laugh',
            gaze: 0.9,
          },
        }) +
        (turn < 0.34 ? place(ball, { x: hand[0], y: hand[1] - 18 }) : '') +
        // It stays on them where it has hit.
        (isHit
          ? disc(x + way * 20, y - high * 0.86, 44, tone, 38) +
            many(12, i + 3, ({ between }) =>
              disc(
                x + way * between(0, 130) * (0.4 + hitAt * 3),
                y - high * 0.86 + between(-120, 110) * (0.4 + hitAt * 3),
                between(6, 17),
                tone,
                undefined,
                { opacity: 1 - hitAt * 2.6 },
              ),
            )
          : ''),
    });
    // The flight takes the turns from 0.36 to 0.78 and begins where the hand is with the arm fully
    // out. The ball in the hand vanishes at 0.34, so the two are never seen together.
    const fly = (turn - 0.36) / 0.42;
    if (fly > 0 && fly < 1)
      flying += place(ball, {
        x: mix(x + way * 150, way * (gap - 50), fly),
        y: mix(y - high * 0.86, 10 - foe.tall * 0.8, fly) - 150 * Math.sin(fly * Math.PI),
        turn: 500 * fly,
      });
  };
  // With nobody opposite, the thrower stands in as the target, which is needed only for the height
  // to aim at.
  for (const [i, one] of left.slice(0, 3).entries()) fighter(one, i, 1, right[0] ?? one);
  for (const [i, one] of right.slice(0, 3).entries()) fighter(one, i, -1, left[0] ?? one);
  const heap = (x: number) =>
    times(6, i => place(ball, { x: x + [-44, 0, 44, -22, 22, 0][i]!, y: 70 - [0, 0, 0, 40, 40, 78][i]!, scale: 0.9 }));
  return shown(
    scene,
    drawn
      .sort((a, b) => a.y - b.y)
      .map(({ drawing }) => drawing)
      .join('') +
      heap(-gap + 120) +
      heap(gap - 120) +
      flying,
    { left: -gap - 170, right: gap + 170, top: -640, low: 110 },
  );
}

/** Over her shoulder, and somebody has it whom nobody had thought of. */
export function tossing(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  const [one, other] = [by[0]!, to[0]!];
  const thing = what?.thing ?? { name: 'bouquet' as const };
  // The swing ends where the flight begins, so the arm is fully up when the thing leaves it.
  const [swing, fly] = [from(0.06, 0.24), from(0.24, 0.6)];
  const isCaught = fly >= 1;
  const size = other.isPerson ? 1 : seenAs(other, 260, 430);
  const wide = isUpright(scene) ? 230 : 330;
  const leap = other.isPerson ? 60 : 110;
  // The leap lasts from 0.5 to 0.7, around the 0.6 at which the flight ends, so the catcher is
  // near the top of it at the catch.
  const jump = leap * Math.sin(Math.min(1, from(0.5, 0.7)) * Math.PI);
  const caught = other.act({
    x: wide - 20,
    y: 30 - jump - (isCaught && other.isPerson ? 30 * Math.abs(Math.sin(clock * 5)) : 0),
    scale: size,
    flip: true,
    hands:
      other.isPerson && fly > 0.5
        ? [
            [wide - 70, -other.tall * 0.98 - jump],
            [wide - 30, -other.tall * 1.02 - jump],
          ]
        : undefined,
    pose: { face: isCaught ? 'cheer' : 'surprise', gaze: 0.8, nod: fly > 0 && !isCaught ? -12 : 0 },
  });
  // Between the raised hands of a person, or by the head of anybody else, which is why the catcher
  // is drawn before this. The jump is part of it, so the thing moves along with the catcher after
  // the catch.
  const hold: Point = other.isPerson
    ? [wide - 50, -other.tall * 1.03 - jump]
    : [caught.head[0] - 40, caught.head[1] + 20];
  const start: Point = [-wide + 60, -one.tall * 1.1];
  // Halfway through the flight it is 300 above the straight line; at the end the arc adds nothing,
  // and it lies exactly in the hold.
  const at: Point =
    fly <= 0
      ? [-wide + 90, -one.tall * mix(0.6, 1.1, swing)]
      : [mix(start[0], hold[0], fly), mix(start[1], hold[1], fly) - 300 * Math.sin(fly * Math.PI)];
  const wants = isUpright(scene) ? [20, 120] : [-40, 80, 480];
  return shown(
    scene,
    onlookers(scene, {
      xs: wants,
      y: -60,
      scale: 0.86,
      to: wide,
      how: isCaught ? 'startle' : 'cheer',
      part: isCaught ? from(0.6, 0.7) : from(0.24, 0.34),
    }) +
      one.draw({
        x: -wide,
        y: 30,
        flip: isCaught ? false : fly > 0,
        hands:
          one.isPerson && !isCaught ? [at[0] < 0 && fly <= 0 ? at : start, [-wide - 30, -one.tall * 0.9]] : undefined,
        pose: isCaught ? answering('laugh', clock, from(0.64, 0.74)) : { face: 'laugh', lean: -8 * swing },
      }) +
      caught.drawing +
      place(place(propOf(thing, 130), { y: 60 }), { x: at[0], y: at[1], turn: fly > 0 && fly < 1 ? 400 * fly : 0 }),
    { left: -wide - 150, right: wide + 160, top: -870, low: 70 },
  );
}

/** One rope, and two sides. */
export function tugging(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  const foes = to.filter(one => !by.includes(one));
  const half = Math.ceil(by.length / 2);
  const [left, right] = foes.length ? [by, foes] : [by.slice(0, half), by.slice(half)];
  // The tug sways by 34 either way, which dies down while everything slides 230 to the right. So
  // the right side wins each time.
  const sway = 34 * Math.sin(clock * 2.3) * (1 - from(0.62, 0.7)) + 230 * from(0.64, 0.86);
  const gone = from(0.78, 0.86);
  const each = isUpright(scene) ? 104 : 132;
  const rope = -250;
  // The rope itself stays still and runs past both edges of the picture; the flag and the people
  // shift along it and make it seem to move.
  const line0 = line(`M-900 ${rope}H900`, '#D8B07A', 17) + line(`M-900 ${rope}H900`, '#A87E4A', 4);
  const flag = what?.thing
    ? place(propOf(what.thing, 120), { x: sway, y: rope + 70 })
    : fill(`M${sway - 15} ${rope - 8}h30v66l-15 -16l-15 16Z`, '#E8384A');
  // Painted from the outermost to the innermost, so whoever is nearest the middle is in front.
  // Only the side with a positive direction, the left one, tilts over and screams at the end.
  const pull = (all: readonly Player[], way: number) =>
    all
      .slice(0, isUpright(scene) ? 2 : 3)
      .map((one, i) => {
        const x = sway - way * (150 + i * each);
        const size = one.isPerson ? 1 : seenAs(one, 270, 470);
        const lost = way < 0 ? 0 : gone;
        return one.draw({
          x,
          y: 30 + i * 10,
          scale: size,
          flip: way < 0,
          hands: one.isPerson
            ? [
                [x + way * 92, rope],
                [x + way * 50, rope + 4],
              ]
            : undefined,
          turn: way * (lost > 0.1 ? 26 * lost : 0),
          pose: {
            legs: [
              [38, 22],
              [10, -6],
            ],
            lean: -22 - 5 * Math.sin(clock * 5 + i),
            face: lost > 0.2 ? 'scream' : gone > 0.2 ? 'cheer' : 'squeeze',
            gaze: 0.8,
          },
        });
      })
      .reverse()
      .join('');
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-280, -130, 130, 280] : [-480, -300, -120, 120, 300, 480],
      y: -110,
      scale: 0.74,
      how: 'cheer',
      who: nth => (nth ? passerby(nth) : extra('a girl with red hair')),
    }) +
      line0 +
      pull(left, 1) +
      pull(right, -1) +
      flag,
    { left: isUpright(scene) ? -390 : -580, right: isUpright(scene) ? 390 : 580, top: -640, low: 80 },
  );
}
