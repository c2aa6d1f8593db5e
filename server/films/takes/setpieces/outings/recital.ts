/*
 * Draws a player making music in an unlikely place. The instrument is settled first, then the
 * player is drawn once with it, and that drawing is handed to one of four venues, which sets it at
 * the size it needs.
 */
import { playing } from '../../deeds/playing';
import { place } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { canvasOf, whole } from '../canvas';
import { onCar, platform, type Recital, serenade, sinking } from './venues';

/** Somebody plays where nobody would: as the last train leaves, up to a window, on a ship that goes down, on a car. */

const TUNES: readonly (readonly [RegExp, string])[] = [
  [/\bcell(?:o|ist)/, 'cello'],
  [/\belectric guitar|\brock ?star/, 'electricguitar'],
  [/\bguitar/, 'guitar'],
  [/\bsax/, 'saxophone'],
  [/\btrumpet/, 'trumpet'],
  [/\baccordion/, 'accordion'],
  [/\bflut/, 'flute'],
  [/\bharp/, 'harp'],
];
const tuneIn = (told: string, one: Player): Player => {
  // The first match wins, so the electric guitar has to stand before the plain one in the list.
  // With no match it is a violin.
  const { thing, high } = thingFor(TUNES.find(([words]) => words.test(told))?.[1] ?? 'violin')!;
  return playerOf({ ...one, look: undefined, thing, name: thing.name, high });
};

export function reciting(scene: Scene): Shown {
  const { by, to, time, seconds, what } = scene;
  const told = (scene.beat.told ?? '').toLowerCase();
  const one = by[0]!;
  const own = {
    ...scene,
    by: [one],
    to: [],
    what: what?.thing && !what.isPerson ? what : tuneIn(`${told} ${one.noun}`, one),
  };
  const { drawing } = playing(own);
  const recital: Recital = {
    ...canvasOf(scene),
    scene,
    told,
    now: time * seconds,
    listener: to[0],
    // Anybody under 430 stays small: at a `high` of 860 a child of 300 comes out 600 tall, not
    // 860.
    player: high => place(drawing, { scale: high / Math.max(430, one.tall) }),
  };
  // Order settles mixed tellings: "on a car by the station" goes to the car.
  const drawn = /\b(?:ship|boat|titanic|deck)\b/.test(told)
    ? sinking(recital)
    : /\b(?:on (?:top of )?(?:an? |the |his |her )?(?:\p{L}+ )?(?:car|taxi|bus|van|truck))\b/u.test(told)
      ? onCar(recital)
      : /\b(?:platform|subway|underground|metro|station|trains?)\b/.test(told)
        ? platform(recital)
        : serenade(recital);
  return { ...whole(drawn, time, 0.06), isLit: true };
}
