import { place } from '../../../../assets/src/lib/svg';
import { crouched } from '../../tableaux/actor';
import { held } from '../holding';
import { inHand, insert, large, tabletop, twice } from '../insert';
import { mix, type Point, shine, sway, under } from '../kit';
import { canOpen, opened } from '../opening';
import type { Player, Scene, Shown } from '../stage';
import type { Deeds } from '.';

/** What is taken, found, given, put somewhere and dropped. */

/** It fits into one hand, or two. */
export const isSmall = (one?: Player): one is Player => one !== undefined && !one.isPerson && one.high < 0.62;
const isOne = ({ by }: Scene) => by.length === 1 && by[0]!.isPerson;

/** The box, chest or drawer out of which something comes. */
export const sourceOf = ({ what, to: [source], players, before }: Scene) => {
  const inside = what?.part.inside;
  const opened = before.findLast(({ deed }) => deed === 'open')?.to?.[0];
  return (
    source ??
    (inside === undefined ? undefined : players[inside]) ??
    (opened === undefined ? undefined : players[opened])
  );
};

/** It lies on the ground as large as one can see it there. */
const lying = (one: Player, x: number, y = 0) =>
  one.draw({ x, y, scale: Math.max(1, 72 / Math.max(one.tall, one.wide * 0.6)) });

/** Down to it, and up again with it in the hand. */
function picking({ by, what, from }: Scene): Shown {
  const [one] = by as [Player];
  const [down, up] = [from(0.05, 0.4), from(0.55, 0.95)];
  const low = down * (1 - up);
  const x = 96;
  const hand: Point = [
    mix(mix(x - 30, x, down), -50 + 130 * one.high, up),
    mix(mix(-220 * one.high, -14, down), -320 * one.high, up),
  ];
  const isHeld = up > 0;
  const seen = one.act({
    x: -50,
    hands: [undefined, hand],
    holds: [undefined, isHeld ? held(what!, { turn: -6 * up }) : undefined],
    pose: { legs: crouched(low), lean: 26 * low + 3, nod: 10 * low, gaze: 0.8, face: up > 0.6 ? 'glad' : 'calm' },
  });
  return {
    drawing: (isHeld ? '' : lying(what!, x)) + seen.drawing,
    view: { x: 20, y: -250, zoom: mix(1.25, 1.4, from(0, 1)) },
    isAlone: true,
  };
}

/** The hand brings it up, and one sees what it is. */
function shown(scene: Scene): Shown {
  const { by, what, from, time } = scene;
  const up = from(0, 0.35);
  return insert(
    scene,
    shine(-60, -60, 520 * up, '#FFF2C4', 0.5 * up) +
      place(inHand(by[0]!, what!.thing!), { x: 40, y: mix(620, 90, up) + 8 * sway(time, 1), turn: mix(14, -3, up) }),
  );
}

/** Out of what stands open. */
function outOf(scene: Scene): Shown {
  const { by, from } = scene;
  const [source, what] = [sourceOf(scene)!, scene.what!];
  const [reach, up] = [from(0, 0.35), from(0.42, 0.9)];
  const box = opened(source.thing!, 430, 1, up > 0 ? '' : large(what, 260, 200));
  const [x, y] = box.mouth;
  const hand = { x: x + 60 + 20 * up, y: 300 + mix(mix(y - 560, y + 20, reach), y - 190, up), turn: mix(-52, -18, up) };
  return insert(
    scene,
    tabletop(scene, 200) +
      under(0, 300, box.wide * 0.5) +
      place(box.drawing, { y: 300 }) +
      (up > 0
        ? place(inHand(by[0]!, what.thing!, { size: 0.8 }), hand)
        : place(inHand(by[0]!, { name: 'pearl' }, { size: 0 }), hand)),
  );
}

const taking: Deeds['take'] = [
  {
    when: scene => isOne(scene) && isSmall(scene.what) && canOpen(sourceOf(scene)?.name ?? ''),
    play: outOf,
  },
  { when: scene => isOne(scene) && isSmall(scene.what), play: twice(picking, shown) },
];

export const grasping: Deeds = { take: taking };
