/*
 * Draws one animal close up, in two ways. In `portrait` a mood is looked up in the told words and
 * the face passes from its first expression to its last as the eyes turn to us. In `discovering` a
 * paw reaches out, the animal starts back and then jumps for joy, all of it steered by three
 * overlapping values between 0 and 1. Both try `sat` first and fall back to the player's own plain
 * drawing when that gives nothing.
 */
import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';
import { sat } from './sitter';

/**
 * Taken from what `sat` accepts, so a face it doesn't know fails to compile in the table below.
 */
type Mood = NonNullable<Parameters<typeof sat>[1]['face']>;
/** What is said of them, and what comes into their face: at first, and in the end. */
const MOODS: readonly (readonly [RegExp, Mood, Mood])[] = [
  [/\b(?:not impressed|unimpressed|bored|doesn['’]?t care|judg\w+|so what|annoyed)\b/i, 'bored', 'smirk'],
  [/\b(?:grumpy|angry|furious|mad|cross|evil|mean)\b/i, 'angry', 'stern'],
  [/\b(?:sad|lonely|crying|cries|heartbroken|miserable)\b/i, 'sorrow', 'crying'],
  [/\b(?:sleepy|tired|yawn\w*|exhausted|drowsy)\b/i, 'tired', 'yawn'],
  [/\b(?:scared|afraid|nervous|worried|shy)\b/i, 'worry', 'fear'],
  [/\b(?:surprised|shocked|confused)\b/i, 'surprise', 'puzzled'],
  [/\b(?:proud|smug|royal|fancy|cool)\b/i, 'smirk', 'proud'],
  [/\b(?:in love|loving|love)\b/i, 'tender', 'love'],
];

/** It looks at this and at that, and then at us: so large that one sees what it thinks. */
export function portrait(scene: Scene): Shown {
  const { by, from, beat } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const isTall = isUpright(scene);
  const one = by[0]!;
  // The first row that matches wins, so the order of the table counts: "sad and in love" gives
  // sorrow and then crying, not love. With no match it goes from calm to glad.
  const [, first, last] = MOODS.find(([says]) => says.test(told)) ?? [undefined, 'calm' as const, 'glad' as const];
  const turns = from(0.56, 0.66);
  // Whoever barks does so again and again.
  const sounds = /\b(?:bark|meow|growl|quack|moo|scream|shout|roar)/i.test(told) && clock % 0.9 < 0.4;
  const high = isTall ? 600 : 560;
  const look = Math.sin(clock * 1.5);
  // A shout goes before a blink, and a blink before the mood. The eyes are shut for 0.13 of every
  // 2.7 on the clock. Until `turns` passes a half the eyes wander with `look`, then they rest
  // almost straight ahead; a yawn also tips the head by a further -10.
  const body =
    sat(one, {
      y: 40,
      high,
      clock,
      face: sounds ? 'shout' : clock % 2.7 < 0.13 ? 'shut' : turns > 0.5 ? last : first,
      eyes: turns > 0.5 ? [0.05, 0.05] : [0.9 * look, 0.2 * Math.cos(clock)],
      nod: 4 * Math.sin(clock * 0.9) + (last === 'yawn' && turns > 0.5 ? -10 : 0),
      lean: 1.2 * Math.sin(clock * 1.2),
    }) ?? one.draw({ y: 40, scale: Math.min(high / one.tall, 480 / one.wide) });
  // Three strokes that fan out from beside the mouth: the first rises by 34, the middle one is
  // level, the last falls by 34.
  const calls = sounds
    ? times(3, i => line(`M${210 + i * 10} ${-330 + (i - 1) * 70}l70 ${(i - 1) * 34}`, '#FFFFFF', 14))
    : '';
  return shown(scene, disc(0, 44, 230, '#00000030', 26) + body + calls, {
    left: isTall ? -290 : -430,
    right: isTall ? 290 : 430,
    top: -690,
    low: 100,
  });
}

/** One paw, very carefully; that was cold. Again, and then with all of them. */
export function discovering(scene: Scene): Shown {
  const { by, what, to, from, time, where, beat } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const told = `${beat.told ?? ''} ${where?.weather ?? ''}`.toLowerCase();
  const one = by[0]!;
  const isSnow = /\bsnow|ice\b/.test(told);
  const isWater = /\b(?:water|sea|wave|puddle|rain|ocean|bath|pool|lake)\b/.test(told);
  // Shown only if neither snow nor water is told of, as those have heaps of their own.
  const thing = what ?? to[0];
  // Out between 0.14 and 0.3, and back by 0.38. The shock sets in at 0.35, before the paw is fully
  // home, so that one seems to cause the other.
  const reach = from(0.14, 0.3) * (1 - from(0.34, 0.38));
  const shock = from(0.35, 0.39) * (1 - from(0.6, 0.66));
  const joy = from(0.68, 0.76);
  const high = isTall ? 520 : 500;
  const x = isTall ? -90 : -130;
  // In joy it hops again and again. Before that the sine is 0 at no shock and at full shock and
  // highest halfway, so it gives one leap of 70 as the shock comes and another as it fades.
  const hop = joy > 0.2 ? 70 * Math.abs(Math.sin(clock * 7)) : 70 * Math.sin(Math.min(1, shock) * Math.PI);
  const spot: Point = [isTall ? 150 : 190, 40];
  const home: Point = [x + 40, 20];
  // The paw goes in an arc: on a wide picture from (-90, 20) to (160, 24), and halfway it is
  // lifted by 60, to about (35, -38). With neither reach nor shock it is left to `sat`.
  const paw: Point | undefined =
    reach > 0.05
      ? [mix(home[0], spot[0] - 30, reach), mix(home[1], spot[1] - 16, reach) - 60 * Math.sin(reach * Math.PI)]
      : shock > 0.2
        ? [x + 130, -240]
        : undefined;
  // Snow goes before water here and in `heap`; keep both in the same order, or the spray won't
  // match what it comes from.
  const tone = isSnow ? '#FFFFFF' : isWater ? '#9AD4F4' : '#F0E4C0';
  const heap = isSnow
    ? fill(
        `M${spot[0] - 190} 74Q${spot[0] - 120} -20 ${spot[0]} 0Q${spot[0] + 140} -40 ${spot[0] + 400} 74Z`,
        '#FFFFFF',
      ) + fill(`M${spot[0] - 190} 74Q${spot[0] - 20} 30 ${spot[0] + 400} 74Z`, '#CFE0F2')
    : isWater
      ? disc(spot[0] + 40, 66, 210, '#6AB8E0', 34) + disc(spot[0] + 40, 60, 170, '#A8DCF2', 22)
      : thing?.thing
        ? place(propOf(thing.thing, 150), { x: spot[0] + 10, y: 66, turn: 5 * Math.sin(clock * 4) })
        : '';
  // Seven directions over the upper half circle, each used by two drops. The squared term pulls
  // them down: one thrown straight up from 30 is at -37.5 halfway and back at 10 in the end. The
  // source moves from the spot to the animal once joy begins.
  const spray =
    shock > 0.1 || joy > 0.2
      ? times(14, i => {
          const own = (clock * 1.6 + i / 14) % 1;
          const a = -Math.PI * ((i % 7) / 6);
          return disc(
            (joy > 0.2 ? x + 30 : spot[0]) + 240 * own * Math.cos(a),
            30 + 250 * own * Math.sin(a) + 230 * own * own,
            15 * (1 - own * 0.5),
            tone,
          );
        })
      : '';
  // Joy is asked first, then shock, then reach, because the values overlap and the later stage has
  // to win. The shock pushes the body back by up to 40 and tips it away from the spot.
  const body =
    sat(one, {
      x: x - 40 * shock,
      y: 60 - hop,
      high,
      clock,
      face:
        joy > 0.3 ? 'cheer' : shock > 0.2 ? 'shocked' : reach > 0.2 ? 'worry' : time < 0.14 ? 'surprise' : 'puzzled',
      eyes: joy > 0.3 ? [0, -0.4] : [0.8, 0.9],
      lean: 7 * reach - 9 * shock + (joy > 0.3 ? 8 * Math.sin(clock * 9) : 0),
      nod: 9 * reach,
      paws:
        joy > 0.3
          ? [
              [x - 150, -300 - hop],
              [x + 150, -300 - hop],
            ]
          : [undefined, paw],
    }) ?? one.draw({ x, y: 60 - hop, scale: Math.min(high / one.tall, 480 / one.wide) });
  // The hop is taken off here as well, so the flake stays on the animal while it jumps.
  const flake =
    isSnow && joy > 0.1
      ? place(
          times(6, i => place(line('M0 0V-24', '#FFFFFF', 7), { turn: i * 60 })),
          { x: x + 60, y: 60 - hop - high * 0.52, turn: clock * 40 },
        )
      : '';
  return shown(scene, disc(x, 66, 170, '#00000026', 22) + body + heap + spray + flake, {
    left: isTall ? -310 : -460,
    right: isTall ? 310 : 460,
    top: -650,
    low: 110,
  });
}
