/*
 * Draws one person with something out of proportion: a big object hauled from the ground to
 * overhead, or a beast rising out of a hat. The `when` tests establish that person and objects
 * exist, and the drawing functions lean on this with their `!` assertions, so loosening a test
 * means changing its drawing too. Hands, object and face are derived from the same progress
 * values, which keeps them in step.
 */
import { group } from '../../../../../art/lib/svg';
import { shot } from '../../camera';
import { held } from '../../holding';
import { standing } from '../../idle';
import { disc, many, mix, type Point, place, shine } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';
import { isBeast } from '../animals/bodies';

/** What is far too heavy goes up over somebody's head; and what is far too large comes out of a hat. */

function lifting(scene: Scene): Shown {
  const { by, beat, from, time, seconds } = scene;
  const one = by[0]!;
  const thing = heavy(scene)!;
  const isOneHanded = /\bone (?:hand|finger|arm)\b/.test(beat.told ?? '');
  // Shrinks but never enlarges: a thing 1280 wide and 420 tall gets min(1, 0.5, 1) and is drawn at
  // half size.
  const size = Math.min(1, 640 / thing.wide, 420 / thing.tall);
  const [grip, up] = [from(0.04, 0.2), from(0.22, 0.6)];
  // The tremble is quick and 5 wide while the load is on its way, slow and 2 wide before and
  // after.
  const shake = up < 1 && up > 0 ? 5 * Math.sin(time * seconds * 40) : 2 * Math.sin(time * seconds * 3);
  const low: Point = [thing.wide * size * 0.5 + 40, 0];
  const high: Point = [0, -one.tall * 1.05];
  // At size 1 a thing 640 wide starts at x 360, beside the lifter, and ends above them around x 0.
  const at: Point = [mix(low[0], high[0], up) + shake, mix(low[1], high[1], up)];
  const wide = Math.min(140, thing.wide * size * 0.36);
  const hands: readonly [Point | undefined, Point | undefined] =
    grip < 0.3
      ? [undefined, undefined]
      : [
          isOneHanded && up > 0.6 ? undefined : [mix(at[0] - thing.wide * size * 0.4, -wide, up), at[1] + 6],
          [mix(at[0] - thing.wide * size * 0.34, isOneHanded ? 84 : wide, up), at[1] + 6],
        ];
  const self = standing(scene, one, {
    hands,
    pose: {
      legs: [
        [mix(40, 16, up), mix(-20, 6, up)],
        [mix(-14, -16, up), mix(-40, -8, up)],
      ],
      lean: mix(20, 0, up) * grip,
      nod: -8 * up,
      face: faceIn(scene, up > 0.95 ? 'proud' : 'squeeze'),
    },
  });
  return {
    drawing:
      self.drawing +
      thing.draw({ x: at[0], y: at[1], scale: size, isAloft: up > 0, turn: up > 0 ? mix(-9, 0, up) : 0 }),
    view: { x: mix(110, 0, up), y: mix(-330, -430, up), zoom: mix(1.15, 1.02, up), isExact: true },
    isAlone: true,
  };
}

/**
 * Targets are searched before `what`, and the first fit wins; a missing `what` is passed over.
 * Test and drawing both call this, so they agree on the object.
 */
const heavy = ({ to, what }: Scene): Player | undefined =>
  [...to, what].find(each => each && !each.isPerson && each.high > 0.5 && !each.part.isTool);

function conjuring(scene: Scene): Shown {
  const { by, to, what, from, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  const hat = to.find(each => !each.isPerson)!;
  const out = from(0.22, 0.6);
  const brim: Point = [118 * k, -300 * k];
  const size = Math.min(1, 200 / what!.tall, 240 / what!.wide);
  // For a beast 200 tall at size 1 this grows from 20 to 204, so its y moves from 180 below the
  // brim to 4 above it.
  const rise = mix(0.1, 1.02, out) * what!.tall * size;
  const self = standing(scene, one, {
    hands: [
      [brim[0] - 50 * k, brim[1] + 40 * k],
      [brim[0] + 6, brim[1] - rise * 0.86],
    ],
    pose: { gaze: 0.8, nod: mix(8, -4, out), face: faceIn(scene, out > 0.8 ? 'proud' : 'thinking') },
  });
  const inside = what!.draw({
    x: brim[0] + 4 * Math.sin(time * seconds * 9) * (1 - out),
    y: brim[1] + what!.tall * size - rise,
    scale: size,
    isAloft: true,
  });
  // One sees nothing of it below the brim.
  const shown = group({ clip: `M-2000 -2000H2000V${(brim[1] + 16).toFixed(0)}H-2000Z` }, inside);
  const vessel = place(held(hat, { size: 1.5 }).drawing, { x: brim[0], y: brim[1] + 62 * k });
  // The order is depth: the hat comes after beast and person and so lies over both, with the
  // sparks on top.
  return shot(
    scene,
    shine(brim[0], brim[1] - 60, 260 * out, '#FFE9A0', 0.6) +
      shown +
      self.drawing +
      vessel +
      many(12, 5, ({ between }) =>
        disc(
          brim[0] + between(-130, 130) * out,
          brim[1] - between(20, 260) * out,
          between(3, 8),
          '#FFF0A0',
          undefined,
          {
            opacity: out * (1 - from(0.7, 1)),
          },
        ),
      ),
    [one],
    { x: 50, size: 'waist', nearer: 1.05 },
  );
}

/**
 * For holding and picking, "up" must follow the verb directly: "picks up the rock" matches, "picks
 * the rock up" does not.
 */
const LIFT = /\b(?:lift\w*|rais\w+|hold\w* up|heav\w+|pick\w* up)\b/;
const isHat = (one: Player) => /hat$|^(?:bag|handbag|backpack|box|pocket)$/.test(one.name);
/**
 * Looser than the test in `lifts`: it asks neither for a lone person nor for a heavy object.
 */
export const isLifted = (scene: Scene) => scene.by[0]?.isPerson === true && LIFT.test(scene.beat.told ?? '');
const lifts = [
  {
    when: (scene: Scene) =>
      scene.by.length === 1 && scene.by[0]!.isPerson && LIFT.test(scene.beat.told ?? '') && heavy(scene) !== undefined,
    play: lifting,
  },
];
export const strong: Deeds = {
  haul: lifts,
  handle: lifts,
  push: lifts,
  take: [
    {
      when: ({ by, to, what }) =>
        by[0]?.isPerson === true && what !== undefined && isBeast(what) && to.some(one => !one.isPerson && isHat(one)),
      play: conjuring,
    },
  ],
};
