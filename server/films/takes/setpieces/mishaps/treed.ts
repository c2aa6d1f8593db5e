/*
 * Draws up to three figures frightened in a tree, with a helper coming up a ladder if the beat is
 * aimed at a person. The words decide whether the helper brings the first one down or gets stuck
 * up there as well. One height drives the climber and the one carried, which keeps them together
 * up and down. Without a helper there is no ladder, and nobody leaves the tree.
 */
import { mix, type Point, place } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, extra, isUpright, onlookers, seenAs, shown } from '../kit';

/** Up in a tree, and how to get down is another question. */

const SPOTS: readonly Point[] = [
  [-150, -520],
  [150, -560],
  [-20, -690],
  [230, -700],
];
const LADDER = -250;
/**
 * Either order will do, as in "is stuck too" and "now he is stuck", but both words must be in the
 * same sentence, since nothing between them may be a full stop, exclamation or question mark.
 */
const STUCK =
  /\b(?:stuck|trapped|afraid|scared|too)\b[^.!?]*\b(?:too|as well|also|both|now)\b|\b(?:now|both|also)\b[^.!?]*\bstuck\b/;

export function treed(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const [helper] = to.filter(one => one.isPerson);
  const stays = STUCK.test(told);
  const up = helper ? from(0.12, 0.42) : 0;
  // A helper who gets stuck never takes hold of anyone, so `down` stays 0 as well.
  const has = helper && !stays ? from(0.46, 0.52) : 0;
  // The descent waits until the hold is nearly complete, so they can't start down empty-handed.
  const down = has > 0.9 ? from(0.56, 0.82) : 0;
  const fear = (one: Player, at: Point, i: number) =>
    one.draw({
      x: at[0] + 3 * Math.sin(clock * 17 + i),
      y: at[1],
      scale: one.isPerson ? 0.82 : seenAs(one, 130, 240),
      flip: i % 2 === 1,
      isAloft: true,
      pose: {
        isAloft: one.isPerson,
        legs: [
          [84, 6],
          [76, -4],
        ],
        arms: [
          [60, 150],
          [-60, -150],
        ],
        face: 'fear',
        nod: 12,
      },
    });
  // Step by step up the ladder, and down again with whom they have got.
  const height = stays ? up : up - down;
  // A stuck helper turns into one more frightened figure at the top, on the second spot, which the
  // others leave free by using only the first and third.
  const climber = (one: Player) => {
    if (stays && up >= 1) return fear(one, [SPOTS[1]![0], SPOTS[1]![1] + 60], 1);
    const at: Point = [mix(LADDER - 60, LADDER + 96, height), mix(30, -330, height)];
    // Tied to the height and not to the clock, so hands and feet stop moving whenever the climber
    // stops.
    const step = Math.sin(height * 40);
    const free = down >= 1;
    return one.draw({
      x: at[0],
      y: at[1],
      isAloft: height > 0.02,
      hands: free
        ? [[at[0] + 60, -one.tall * 0.66], undefined]
        : [
            [at[0] + 74, at[1] - one.tall * (0.82 + 0.08 * step)],
            [at[0] + 60, at[1] - one.tall * (0.82 - 0.08 * step)],
          ],
      pose: {
        legs:
          height > 0.02 && !free
            ? [
                [40 + 26 * step, -10],
                [40 - 26 * step, -10],
              ]
            : undefined,
        face: has > 0.5 ? 'laugh' : 'calm',
        nod: has > 0.5 ? 0 : -14,
        gaze: 0.8,
      },
    });
  };
  // Follows the same height as the climber, 320 above their feet, so the two can't come apart on
  // the ladder.
  const carried: Point = [mix(LADDER - 20, LADDER + 150, height), mix(30, -330, height) - 320];
  const drawn = by
    .slice(0, 3)
    .map((one, i) =>
      i === 0 && has > 0.5
        ? one.draw({
            x: carried[0],
            y: carried[1],
            scale: one.isPerson ? 0.7 : seenAs(one, 120, 210),
            isAloft: true,
            pose: { face: 'laugh' },
          })
        : fear(one, SPOTS[(i * 2) % 4]!, i),
    )
    .join('');
  // The onlookers react only once it is settled: startled when the helper is stuck at the top,
  // cheering when both are down.
  const cheers = stays ? up >= 1 : down >= 1;
  return shown(
    scene,
    place(propOf({ name: 'oak' }, 1150), { x: 0, y: 0 }) +
      onlookers(scene, {
        xs: isUpright(scene) ? [260, 360] : [300, 420, 540],
        y: 10,
        scale: 0.9,
        how: cheers ? (stays ? 'startle' : 'cheer') : 'look',
        part: stays ? from(0.44, 0.54) : from(0.8, 0.88),
        who: nth => extra(['a little girl', 'an old woman', 'a man'][nth % 3]!),
      }) +
      (helper ? place(propOf({ name: 'ladder' }, 560), { x: LADDER + 60, y: 30, turn: 15 }) : '') +
      drawn +
      (helper ? climber(helper) : ''),
    { left: isUpright(scene) ? -430 : -580, right: isUpright(scene) ? 430 : 620, top: -960, low: 70 },
  );
}
