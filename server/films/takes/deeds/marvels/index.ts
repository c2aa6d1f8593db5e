import type { Scene, Shown } from '../../stage';
import type { Deeds } from '..';
import { closing, giant, nest } from './built';
import { chess, flag, gift, roar, succour } from './feats';
import { dragonfire, reborn } from './fire';
import { aloft, overbow, stairway } from './flight';
import { letter, polar } from './quiet';
import { strike, whirlwind } from './sky';
import { impact, maw } from './space';
import { fright, radiance, turned } from './wonder';

/** Pictures that are composed as a whole, by their names in `director/marvelling.ts`. */
const plays: ReadonlyMap<string, (scene: Scene) => Shown> = new Map(
  Object.entries({ aloft, chess, closing, dragonfire, flag, fright, gift, giant, impact, letter, maw, nest, overbow, polar, radiance, reborn, roar, stairway, strike, succour, turned, whirlwind }),
);

export const marvels: Deeds = {
  marvel: [{ when: ({ beat }) => plays.has(beat.pose ?? ''), play: scene => plays.get(scene.beat.pose!)!(scene) }],
};
