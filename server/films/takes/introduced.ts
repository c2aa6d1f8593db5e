import { during } from './insert';
import { type Scene, type Shown, sceneOf } from './stage';
import type { Take } from './take';
import { playedWhole } from './whole';

/** Hands alone could be anybody's: first one sees who does it, and where. */

/** So much of the time, and so long at least that takes. */
const [PART, SECONDS] = [0.4, 2.4];

export function introduced(take: Take, scene: Scene, play: (scene: Scene) => Shown): Shown {
  const { time, seconds, by, before, side, top } = scene;
  const isKnown = before.some(beat => beat.by.some(id => take.beat?.by.includes(id)));
  if (seconds < SECONDS || isKnown || !by.some(({ isPerson }) => isPerson)) return play(scene);
  if (!play(during({ ...scene, time: PART }, PART, 1)).isDetail) return play(scene);
  if (time >= PART) return play(during(scene, PART, 1));
  const known = wholes.get(take) ?? wholeOf(take);
  wholes.set(take, known);
  return playedWhole(sceneOf(known, time / PART, seconds * PART, side, top));
}

/** The same as a picture in which everybody has their place; the camera is found once for it. */
const wholes = new WeakMap<Take, Take>();
const wholeOf = (take: Take): Take => ({
  ...take,
  beat: take.beat && { ...take.beat, by: [], to: [], what: undefined },
  acts: [{ take, ids: take.cast.map((_, id) => id), ties: [], from: 0, till: 1 }],
});
