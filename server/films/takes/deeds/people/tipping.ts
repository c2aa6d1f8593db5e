/*
 * Shows a person pushing the first target off a height, with reach, slide and fall overlapping in
 * time.
 */
import { mix } from '../../kit';
import { PERSON, type Player, type Scene, type Shown } from '../../stage';
import type { Deeds } from '..';

/** One push, and it is over the edge: nobody meant to, or everybody did. */
function tipping(scene: Scene): Shown {
  const { by, to, from } = scene;
  const [one, thing] = [by[0]!, to[0] as Player];
  // Squaring makes the fall start slowly: halfway through its time, `down` is only 0.25. The slide
  // begins at 0.28, before the reach ends at 0.3, so hand and object move without a pause.
  const [reach, out, down] = [from(0.05, 0.3), from(0.28, 0.5), from(0.46, 0.72) ** 2];
  const level = PERSON * 0.42;
  const x = 130 + 150 * out;
  return {
    drawing:
      one.draw({
        x: -90,
        hands: [undefined, reach > 0.1 ? [mix(20, x - thing.wide * 0.5, reach), -level - thing.tall * 0.5] : undefined],
        pose: { gaze: 0.8, nod: 10 * reach + 8 * down, face: down > 0.9 ? 'shocked' : 'calm' },
      }) + thing.draw({ x: x + 60 * down, y: -level * (1 - down), turn: 96 * down, isAloft: true }),
  };
}

export const tips: Deeds = {
  tip: [{ when: ({ by, to }) => by[0]?.isPerson === true && to.length > 0 && !to[0]!.isPerson, play: tipping }],
};
