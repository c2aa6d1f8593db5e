/*
 * Stages one person at work on a large thing, or getting onto it. The conditions at the end read
 * the text and the cast; the chosen scene then finds the thing with thingIn, shrinks it with
 * sizeOf and places the hands by its scaled height. Building and mending take it for granted that
 * a thing exists, which isAtLarge has checked, while hosing also works without one. Mounting draws
 * nothing itself: it borrows the staging for getting off and runs it backwards.
 */
import { shot } from '../../camera';
import { held } from '../../holding';
import { standing } from '../../idle';
import { only } from '../../insert';
import { fill, line, many, mix, type Point, shine } from '../../kit';
import { faceIn } from '../../moods';
import { type Player, type Scene, type Shown, sceneOf } from '../../stage';
import type { Deeds } from '..';
import { moving } from '../moving';

/** Somebody with something as large as they are: they build it, mend it or hose it, and get onto it. */

const thingIn = ({ what, to, by }: Scene): Player | undefined =>
  [what, ...to].find(one => one?.thing !== undefined && !one.isPerson && !by.includes(one));
/**
 * The tightest of three limits wins: a thing 400 tall and 1000 wide gets 0.76, so it is drawn 304
 * tall and 760 wide.
 */
const sizeOf = ({ tall, wide }: Player) => Math.min(1.3, 520 / tall, 760 / wide);

/** It grows from its foot, and they step back to look at it. */
function building(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player];
  // The condition for this staging has already found a thing, so the result cannot be undefined
  // when it is reached that way.
  const thing = thingIn(scene)!;
  const size = sizeOf(thing);
  const [wide, tall] = [thing.wide * size, thing.tall * size];
  const part = from(0.04, 0.74);
  const back = from(0.78, 0.92);
  const k = one.high;
  const x = 130 + wide / 2;
  // The hands follow the growing top edge but stay within reach, from 60 up to 430 * k. With k at
  // 1 and tall at 500, half built puts them at -250, and fully built stops them at -430.
  const high = -Math.max(60, Math.min(430 * k, tall * part));
  const pat = Math.sin(time * seconds * 8) * (1 - back);
  // The body starts bent low over the work and straightens as part grows; back then moves it away,
  // and past 0.5 the hands let go.
  const seen = standing(scene, one, {
    x: mix(-10, -60, back),
    hands:
      back > 0.5
        ? undefined
        : [
            [130 + 16 * pat, high - 12 * pat],
            [116 - 12 * pat, high + 24 + 12 * pat],
          ],
    pose: {
      lean: mix(mix(26, 4, part), -4, back),
      gaze: 0.8,
      nod: mix(mix(16, 0, part), -4, back),
      face: back > 0.3 ? faceIn(scene, 'proud') : 'thinking',
      miming: back > 0.3 ? { lids: 'open' } : undefined,
      legs: [
        [mix(50, 10, part), mix(-24, 4, part)],
        [mix(30, -10, part), mix(-50, -6, part)],
      ],
    },
  });
  // The thing is drawn at its full size from the start and only the window around it grows: the
  // top edge climbs with part while the bottom stays at 56, so it rises from the ground without
  // being stretched.
  const drawing = only(thing.draw({ x, scale: size }), x - wide, -tall * part - 4, wide * 2, tall * part + 60);
  return shot(scene, drawing + seen.drawing, [one], {
    x: 60 + wide * 0.3,
    size: 'whole',
    up: tall > 480 ? 30 : 0,
    nearer: 1.08,
  });
}

/** A wrench turns, sparks fly, and it shines again. */
function mending(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player];
  const thing = thingIn(scene)!;
  const size = sizeOf(thing);
  const [wide, tall] = [thing.wide * size, thing.tall * size];
  const k = one.high;
  const turn = Math.sin(time * seconds * 5);
  const done = from(0.78, 0.9);
  // The spot being mended lies at 0.55 of the height, kept between 90 and 330 * k above the
  // ground.
  const at: Point = [104 * k, -Math.min(330 * k, Math.max(90, tall * 0.55))];
  const x = 70 + wide / 2;
  // Below 200 they go down on one knee: a thing 300 tall is worked on at 165 and counts as low,
  // one 520 tall at 286 and does not.
  const isLow = at[1] > -200;
  // One hand holds still while turn moves the other, and the same value tilts the wrench between 6
  // and 74, so tool and hand stay together.
  const seen = standing(scene, one, {
    x: -46,
    hands: [
      [at[0] + 34, at[1] + 40],
      [at[0] + 8 * turn, at[1] - 16 * turn],
    ],
    holds: [undefined, held({ name: 'wrench' }, { turn: 40 + 34 * turn, size: 0.8 })],
    pose: {
      legs: isLow
        ? [
            [84, 2],
            [6, -84],
          ]
        : undefined,
      lean: isLow ? 12 : 7,
      nod: 9,
      gaze: 0.8,
      face: done > 0.4 ? 'glad' : faceIn(scene, 'thinking'),
    },
  });
  // Sparks come on one side of the swing and stop once the work is nearly done. Math.floor hands
  // many a number that changes three times a second instead of with each frame.
  const sparks =
    turn > 0.3 && done < 0.2
      ? many(10, Math.floor(time * seconds * 3), ({ between }) =>
          line(`M${at[0] + 20} ${at[1] - 10}l${between(-60, 70)} ${between(-80, 40)}`, '#FFD98A', 4, { opacity: 0.8 }),
        )
      : '';
  return shot(
    scene,
    thing.draw({ x, scale: size }) +
      shine(x, -tall * 0.5, wide * 0.6 * done, '#FFF2C4', 0.6 * done) +
      seen.drawing +
      sparks,
    [one],
    {
      x: 40 + wide * 0.26,
      size: 'whole',
      nearer: 1.14,
    },
  );
}

/** Water in an arc, and what it hits is wet. */
function hosing(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player];
  const thing = thingIn(scene);
  // Without a thing the water is aimed near the ground, and the size no longer matters.
  const size = thing ? sizeOf(thing) : 1;
  const k = one.high;
  const on = from(0.12, 0.3);
  const x = 330 + (thing ? (thing.wide * size) / 2 : 0);
  const nozzle: Point = [16 * k, -300 * k];
  const goal: Point = [350, thing ? -Math.min(360, thing.tall * size * 0.6) : -60];
  const drops = many(54, 5, ({ between }, i) => {
    const part = (time * seconds * 1.5 + i / 54) % 1;
    // Drops further along than on are left out, so the stream grows out of the nozzle: at 0.5 it
    // reaches halfway to the goal.
    if (part > on) return '';
    const [px, py] = [
      mix(nozzle[0] + 40, goal[0], part),
      mix(nozzle[1], goal[1], part) - 130 * Math.sin(part * Math.PI),
    ];
    return line(`M${px} ${py + between(-9, 9) * (0.3 + part)}l16 ${mix(-8, 12, part)}`, '#D6F0FA', 7, {
      opacity: 0.85,
    });
  });
  // The spray waits until the stream has all but arrived, or the goal would splash before any
  // water got there.
  const spray =
    on > 0.9
      ? many(18, Math.floor(time * seconds * 9), ({ between }) =>
          fill(`M${goal[0] + between(-30, 40)} ${goal[1] + between(-70, 70)}h7v9h-7Z`, '#E8F8FF', { opacity: 0.8 }),
        )
      : '';
  const seen = standing(scene, one, {
    x: -90,
    hands: [nozzle, [nozzle[0] - 64, nozzle[1] + 34]],
    pose: {
      lean: -5 * on,
      gaze: 0.8,
      face: faceIn(scene, 'stern'),
      legs: [
        [16, 6],
        [-20, -14],
      ],
    },
  });
  const hose =
    line(
      `M-900 -6Q-400 10 -210 -40Q-130 -120 ${nozzle[0] - 70} ${nozzle[1] + 40}L${nozzle[0] + 20} ${nozzle[1]}`,
      '#B4543C',
      17,
    ) + line(`M${nozzle[0] + 8} ${nozzle[1] + 4}L${nozzle[0] + 42} ${nozzle[1] - 8}`, '#D2A244', 20);
  // The figure is taken apart into its layers so that the hose can lie over the body and still be
  // covered by what is drawn in front.
  const [behind, body, before] = seen.layers!();
  return shot(
    scene,
    (thing?.draw({ x, scale: size }) ?? '') + behind! + body! + hose + before! + drops + spray,
    [one],
    { x: 120, size: 'whole', nearer: 1.06 },
  );
}

/** As they get off it, the other way round. */
function mounting(scene: Scene): Shown {
  // Time is turned round, so 0.25 here shows what getting off shows at 0.75, and the deed is
  // renamed to match the borrowed staging.
  const own = sceneOf(
    { ...scene, beat: { ...scene.beat, deed: 'alight' } },
    1 - scene.time,
    scene.seconds,
    scene.side,
    scene.top,
  );
  // Only play is called, so the condition of that first alight staging is not asked.
  const shown = moving.alight[0]!.play(own) as Shown;
  return shown;
}

const told = ({ beat }: Scene, word: RegExp) => word.test(beat.told ?? '');
/**
 * A missing thing counts as 0 high and fails, which is what lets building and mending use thingIn
 * without a check.
 */
const isAtLarge = (scene: Scene) =>
  scene.by.length > 0 && scene.by[0]!.look?.described !== undefined && (thingIn(scene)?.high ?? 0) >= 0.45;

export const makers: Deeds = {
  work: [
    { when: scene => scene.by[0]?.isPerson === true && told(scene, /\bhos(?:es?|ing)\b|\bspray\w*\b/), play: hosing },
    {
      when: scene =>
        isAtLarge(scene) &&
        told(scene, /\b(?:buil[dt]\w*|assembl\w*|mak(?:es?|ing)|creat\w*|construct\w*|sculpt\w*|carv\w*)\b/),
      play: building,
    },
    {
      when: scene => isAtLarge(scene) && told(scene, /\b(?:repair\w*|fix\w*|mend\w*|tinker\w*|tighten\w*|screw\w*)\b/),
      play: mending,
    },
  ],
  spray: [{ when: scene => scene.by[0]?.isPerson === true && scene.beat.pose !== 'powder', play: hosing }],
  mount: [
    { when: ({ by, to }) => by.length === 1 && by[0]!.isPerson && to.length === 1 && !to[0]!.isPerson, play: mounting },
  ],
};
