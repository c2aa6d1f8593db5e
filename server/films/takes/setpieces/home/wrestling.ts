/*
 * Draws two at a table with their hands locked, leaning one way and then the other until one of
 * them is down. A single tilt is built from three shares of the scene, and the joined fists and
 * the bodies follow it. Joy then ends the struggle: the hands part, the winner jumps and the
 * onlookers cheer. If the beat speaks of breaking, the table comes apart in two halves.
 */
import { disc, type Point, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, confetti, isUpright, onlookers, seenAs } from '../kit';
import { boards, near, TOP } from './furnishings';

/** Elbows on a table, hands in each other: it goes one way, then the other, and then one of them has won. */

export function wrestling(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // The first one named wins, whichever list that is from. There have to be two, as both are read
  // below without a check.
  const [winner, loser] = [...by, ...to] as [(typeof by)[0], (typeof by)[0]];
  const wide = isUpright(scene) ? 250 : 330;
  const x = isUpright(scene) ? 142 : 170;
  const [first, second, slams] = [from(0.1, 0.3), from(0.34, 0.5), from(0.56, 0.66)];
  // The one who will win is nearly beaten before.
  const tilt = -0.25 * first - 0.35 * second + 1.6 * slams;
  const joy = from(0.7, 0.78);
  const breaks = /\b(?:breaks?|broken|collapses?|splits?|cracks?|smash\w*)\b/i.test(told) ? from(0.66, 0.74) : 0;
  // In radians, and positive towards the loser's side. Tilt goes from 0 to -0.6 and then to 1, so
  // this ends at 0.95.
  const a = tilt * 0.95;
  const tremble = slams < 0.9 ? 3 * Math.sin(clock * 41) : 0;
  // The fists move on a circle of 150 around a point just above the table. At the end they are
  // about 122 across and 87 up. The 0.1 would keep them off the boards if the tilt were made
  // larger.
  const grip: Point = [150 * Math.sin(a) + tremble, TOP - 24 - 150 * Math.max(0.1, Math.cos(a))];
  const two = [winner, loser].map((one, i) => {
    const way = i ? -1 : 1;
    const size = one.isPerson ? Math.max(1, 0.84 / one.high) : seenAs(one, 400, 560);
    const tall = one.tall * size;
    // Short ones are raised until their heads are level with somebody 430 tall: 300 gives -154.
    const y = -24 - Math.max(0, 430 - tall);
    const px = -way * x;
    const won = i === 0 && joy > 0.2;
    return one.draw({
      x: px,
      y: y + (won ? -20 * Math.abs(Math.sin(clock * 6)) : 0),
      scale: size,
      flip: i === 1,
      isAloft: true,
      hands: one.isPerson
        ? won
          ? [
              [px + 90, y - tall * 1.06],
              [px - 90, y - tall * 1.06],
            ]
          : [joy > 0.2 ? [px + way * 70, TOP - 24] : grip, [px + way * 40, TOP - 20]]
        : undefined,
      pose: {
        face:
          joy > 0.2
            ? i
              ? 'shocked'
              : 'cheer'
            : slams > 0.2
              ? i
                ? 'scream'
                : 'furious'
              : second > 0.3
                ? i
                  ? 'wicked'
                  : 'squeeze'
                : 'squeeze',
        lean: joy > 0.2 ? 0 : 7 + way * tilt * 7 + tremble * 0.4,
        gaze: 0.8,
        nod: joy > 0.2 ? (i ? 12 : -6) : 5,
      },
    });
  });
  // Ends at the same joy of 0.2 at which the hands let go and the faces change.
  const sweat =
    joy < 0.2
      ? times(6, i => {
          const own = (clock * 1.1 + i / 6) % 1;
          const side = i % 2 ? 1 : -1;
          return disc(side * (x + 40 * own), -470 - 90 * own + 120 * own * own, 8, '#BFE6FA', 12, { opacity: 1 - own });
        })
      : '';
  // Each half is the whole table cut along the same jagged line, so they fit without a gap as the
  // break begins. Each then drops, moves outwards and turns about its own outer end. The side is
  // part of the id, so each group finds its own cut.
  const half = (side: number) =>
    `<g transform="translate(${side * 30 * breaks} ${90 * breaks}) rotate(${side * 20 * breaks} ${side * wide} 0)"><clipPath id="half${side}"><path d="${side < 0 ? 'M-900 -400H6L-10 -200L10 -100V400H-900Z' : 'M900 -400H6L-10 -200L10 -100V400H900Z'}"/></clipPath><g clip-path="url(#half${side})">${boards(wide, '#9A623A')}</g></g>`;
  // The fists are painted over the table and go when the hands part, or they would hang there
  // alone.
  return near(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [0] : [-330, 0, 330],
      y: -120,
      scale: 0.84,
      how: joy > 0.2 ? 'cheer' : 'look',
      part: Math.max(0.2, joy),
    }) +
      two.join('') +
      (breaks > 0 ? half(-1) + half(1) : boards(wide, '#9A623A')) +
      (joy < 0.2
        ? disc(grip[0], grip[1], 25, winner.look?.described?.skin ?? '#C89A7A') +
          disc(grip[0] + 11, grip[1] - 4, 20, loser.look?.described?.skin ?? '#8A6A5A')
        : '') +
      sweat +
      (slams > 0.9 && joy < 0.9
        ? times(7, i =>
            rect(130 + 60 * Math.cos(i), TOP - 30 - 50 * joy * (i % 3), 14, 8, '#F4E2B8', 3, { opacity: 1 - joy }),
          )
        : '') +
      confetti(clock, joy, { wide: 360 }),
    { left: -wide - 10, right: wide + 10, top: -650, low: TOP + 110 },
  );
}
