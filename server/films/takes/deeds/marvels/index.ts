import type { Scene, Shown } from '../../stage';
import type { Deeds } from '..';
import { closing, giant, nest } from './built';
import { flag, gift } from './feats';
import { dragonfire, reborn, roar } from './fire';
import { aloft, overbow } from './flight';
import { chess } from './games';
import { letter, polar } from './quiet';
import { beacon, hand, overhead, scope, spectated } from './sights';
import { strike, whirlwind } from './sky';
import { impact, maw } from './space';
import { stairway } from './stairs';
import { upheld } from './steel';
import { succour } from './war';
import { fright, radiance, turned } from './wonder';

/** Pictures that are composed as a whole, by their names in `director/marvelling.ts`. */
const plays: ReadonlyMap<string, (scene: Scene) => Shown> = new Map(
  Object.entries({
    aloft,
    beacon,
    hand,
    overhead,
    scope,
    spectated,
    upheld,
    chess,
    closing,
    dragonfire,
    flag,
    fright,
    gift,
    giant,
    impact,
    letter,
    maw,
    nest,
    overbow,
    polar,
    radiance,
    reborn,
    roar,
    stairway,
    strike,
    succour,
    turned,
    whirlwind,
  }),
);

export const marvels: Deeds = {
  marvel: [{ when: ({ beat }) => plays.has(beat.pose ?? ''), play: scene => plays.get(scene.beat.pose!)!(scene) }],
};
