/*
 * Lets up to three people sit down, on the ground or on a seat, and beside a friend who is sitting
 * there already. The telling and the place decide between the two settings, and the seat is looked
 * for in the scene before one is supplied. In both, the bodies first bend while standing and are
 * then exchanged for the seated figure. Shared furniture has to be drawn once, so the code tracks
 * who brings its drawing along.
 */
import { shot } from '../../camera';
import { seatIn } from '../../furnished';
import { onGround, SEAT, seatOf, sitting, standing } from '../../idle';
import { mix, sway } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Somebody sits down: on what is there, beside somebody, or on the ground. */

const GROUND = /\b(?:ground|floor|grass|sand|snow|moss|beach|cross-?legged|campfire|fire|camp|edge|steps?|hill)\b/;
/**
 * The place counts as well as the telling, and a campfire among the players is enough by itself.
 */
export const isLow = ({ beat, players, place }: Scene) =>
  GROUND.test(`${beat.told ?? ''} ${place}`) || players.some(({ name }) => /^(?:campfire|firewood)$/.test(name));

/** There is always something to sit on. */
export function seatFor(scene: Scene, one: Player, isShared = false): Player {
  // Their own seat comes first, then something to sit on among the targets, then among everything
  // in the scene.
  const own = seatOf(scene, one) ?? [...scene.to, ...scene.players].find(({ name }) => SEAT.test(name));
  if (own) return own;
  return seatIn(scene, isShared ? (scene.isIndoors ? 'sofa' : 'bench') : scene.isIndoors ? 'chair' : 'bench');
}

/**
 * Leg angles between standing at 0 and sitting at 1. The callers leave it at about 0.6, where the
 * first leg is near 44.8 and -7.2.
 */
const BENT = (part: number) =>
  [
    [mix(7, 70, part), mix(3, -14, part)],
    [mix(-7, 62, part), mix(-3, -20, part)],
  ] as const;

function seated(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const [one] = by as [Player];
  // Somebody who is sitting down too does not count as the friend, or they would be drawn twice.
  const friend = to.find(other => other.isPerson && !by.includes(other));
  const down = from(0.14, 0.42);
  // Past this point the seated figure takes over from the bent standing one.
  const isDown = down > 0.6;
  const face = faceIn(scene, friend && time > 0.55 ? 'tender' : 'calm');
  const rest = { nod: mix(7, 1, from(0.5, 0.8)) + 1.5 * sway(time, 1), face, gaze: friend ? 0.7 : 0.4 };
  if (isLow(scene)) {
    const all = by.slice(0, 3);
    const drawn = all.map((each, i) => {
      // Centres the row and moves it left to make room: three alone are at -280, -40 and 200; one
      // with a friend is at -130, and the friend at 170.
      const x = (i - (all.length - 1) / 2) * 240 - (friend ? 130 : 40);
      return isDown
        ? onGround(scene, each, { x, pose: rest }).drawing
        : standing(scene, each, { x, pose: { legs: BENT(down), lean: 16 * down, nod: 8 * down } }).drawing;
    });
    const other = friend
      ? onGround(scene, friend, { x: 170, flip: true, pose: { gaze: 0.7, face: time > 0.5 ? 'tender' : scene.mood } })
      : undefined;
    return shot(scene, (other?.drawing ?? '') + drawn.join(''), friend ? [one, friend] : all, {
      x: friend ? 20 : 20,
      up: -70 * from(0.2, 0.5) - 20,
      size: 'whole',
      nearer: 1.3,
    });
  }
  const isShared = friend !== undefined || by.length > 1;
  const seat = seatFor(scene, one, isShared);
  const some = by.slice(0, 3);
  // Closer than on the ground, since they share a seat: two alone are at -65 and 65.
  const places = some.map((_, i) => (i - (some.length - 1) / 2) * 130 - (friend ? 70 : 0));
  // The friend sits from the first moment and carries the seat's drawing, so it is joined in
  // before the others and lies behind them.
  const beside = friend
    ? sitting(scene, friend, seat, {
        x: 66,
        pose: {
          gaze: time > 0.5 ? -0.6 : 0.5,
          face: time > 0.55 ? 'tender' : (scene.mood ?? 'sorrow'),
          nod: time > 0.5 ? 0 : 8,
        },
      })
    : undefined;
  const bodies = some.map((each, i) => {
    const x = places[i]!;
    // With a friend, or from the second sitter on, the seat is already in the picture, and another
    // copy would cover whoever was drawn before.
    if (isDown)
      return (
        isShared && (friend || i > 0) ? bare(scene, each, seat, x, rest) : sitting(scene, each, seat, { x, pose: rest })
      ).drawing;
    // While they are still on their feet nothing else brings the seat, so the first one draws it,
    // unless the friend already has.
    return (
      (i === 0 && !friend ? seat.draw({ x: x + (seat.wide > 170 ? 16 : -14) }) : '') +
      standing(scene, each, { x: x + mix(46, 10, down), pose: { legs: BENT(down), lean: 15 * down, nod: 8 * down } })
        .drawing
    );
  });
  return shot(scene, (beside?.drawing ?? '') + bodies.join(''), friend ? [one, friend] : some, {
    up: -30 * down,
    size: 'whole',
    nearer: 1.28,
  });
}

/** On a seat that is drawn already. */
const bare = (scene: Scene, one: Player, seat: Player, x: number, pose: object) =>
  sitting(scene, one, { ...seat, draw: () => '' }, { x, pose });

export const seats: Deeds = {
  pose: [
    {
      // The length is checked because every holds for an empty list, and the play needs a first
      // person.
      when: ({ by, beat }) => beat.pose === 'sit' && by.length > 0 && by.every(one => one.isPerson && !one.mount),
      play: seated,
    },
  ],
};
