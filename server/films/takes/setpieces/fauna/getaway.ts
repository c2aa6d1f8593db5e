/*
 * Draws one frame of a chase in which the first of the cast carries off the loot with others
 * running after. Position, leap and loot are worked out from the scene's progress and a running
 * clock, and the thief is drawn before the loot, because an animal's loot hangs from the head
 * position that its drawing gives back. Chasers, speed lines and puffs take their place from the
 * thief's x, so the whole group shifts together.
 */
import { disc, done, line, mix, type Point, place, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, passerby, puffs, seenAs, shown } from '../kit';

/** It has it, and all of them are behind it: who stumbles, who shouts, and who still has a fork in the hand. */
export function madeoff(scene: Scene): Shown {
  const { by, to, what, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const thief = by[0]!;
  const size = thief.isPerson ? 1.08 : seenAs(thief, 330, 480);
  const x = mix(isTall ? 20 : 60, isTall ? 150 : 290, from(0.1, 0.9)) + 18 * Math.sin(clock * 2);
  // Up between 0.5 and 0.58, held, and down again between 0.62 and 0.7. At the top y is 60 - 190 =
  // -130, and the puffs get 1 - leap, so no dust is asked for in mid-air.
  const leap = done(time, 0.5, 0.58) * (1 - done(time, 0.62, 0.7));
  const gone = clock * 660;
  const loot = propOf(what?.thing ?? { name: 'cake' }, Math.min(170, Math.max(120, what?.tall ?? 120)));
  const y = 60 - 190 * leap;
  const head: Point = [
    x + (thief.isPerson ? 0 : thief.wide * size * 0.36),
    y - thief.tall * size * (thief.isPerson ? 0.5 : 0.7),
  ];
  const hold: Point = thief.isPerson ? [x + 110, y - thief.tall * size * 0.78] : head;
  const body = going(
    thief,
    {
      x,
      y,
      scale: size,
      hands: thief.isPerson
        ? [
            [hold[0] - 30, hold[1]],
            [hold[0] + 30, hold[1]],
          ]
        : undefined,
    },
    gone,
    true,
    { face: Math.sin(clock * 2.4) > 0 ? 'laugh' : 'wicked', gaze: Math.sin(clock * 1.9) > 0.4 ? -0.6 : 0.8 },
  );
  const place0: Point = thief.isPerson ? hold : [body.head[0] + 20, body.head[1] + 50];
  const named = to.filter(one => one !== thief);
  // Those named in the scene come first, and passers-by fill the free places, so there are three
  // or four chasers even when nobody is named. The thief is filtered out above, or it would run
  // after itself.
  const chasers: Player[] = Array.from({ length: isTall ? 3 : 4 }, (_, i) => named[i] ?? passerby(i + 1));
  const chase = chasers.map((one, i) => {
    const far = (isTall ? 210 : 260) + i * (isTall ? 92 : 170) + 26 * Math.sin(clock * 2 + i);
    const own = one.isPerson ? 0.94 - i * 0.05 : seenAs(one, 260, 380);
    return going(one, { x: x - far - 30, y: -10 - i * 30, scale: own }, gone + i * 90, true, {
      face: i % 2 ? 'furious' : 'scream',
      gaze: 0.9,
      arms: [
        [100 + 20 * Math.sin(clock * 12 + i), 120],
        [i % 2 ? -150 : 70, i % 2 ? -160 : 100],
      ],
    }).drawing;
  });
  const crumbs = times(7, i => {
    const own = (clock * 1.3 + i / 7) % 1;
    return disc(
      place0[0] - 330 * own,
      place0[1] + 330 * own * own,
      11 * (1 - own * 0.4),
      i % 2 ? '#F6D9A8' : '#F48AB0',
    );
  });
  const speed = times(5, i => {
    const own = (clock * 1.9 + i * 0.37) % 1;
    return line(`M${x - 100 - 260 * own} ${y - 60 - i * 70}h-90`, '#FFFFFF', 8, { opacity: 0.6 * (1 - own) });
  });
  // Reversed, so that the nearest chaser is painted last and covers those further back.
  return shown(
    scene,
    chase.toReversed().join('') +
      speed +
      body.drawing +
      place(loot, { x: place0[0], y: place0[1] + (thief.isPerson ? 6 : 40), turn: 9 * Math.sin(clock * 13) }) +
      crumbs +
      puffs(clock, x - 80, 60, 1 - leap),
    isTall ? { left: -400, right: 380, top: -740, low: 110 } : { left: -680, right: 640, top: -700, low: 110 },
    { passed: clock * 560 },
  );
}
