import type { Scene, Shown } from '../../stage';
import type { Deeds } from '..';
import { prowl } from './beasts';
import { closing, giant, nest } from './built';
import { emerging, icebreak } from './doorsteps';
import { flag, gift } from './feats';
import { outpost, trove } from './finds';
import { dragonfire, reborn, roar } from './fire';
import { aloft, overbow } from './flight';
import { chess } from './games';
import { smitten } from './hearts';
import { away } from './leaving';
import { crashing, tea } from './mishaps';
import { adrift, lightWriting, watching } from './nights';
import { letter, polar } from './quiet';
import { beacon, hand, overhead, scope, spectated } from './sights';
import { strike, whirlwind } from './sky';
import { impact, maw } from './space';
import { stairway } from './stairs';
import { upheld } from './steel';
import { levitating, pursuit, skyfight, visitors } from './strangers';
import { succour } from './war';
import { fright, radiance, turned } from './wonder';

/** Pictures that are composed as a whole, by their names in `director/marvelling`. */
const plays: ReadonlyMap<string, (scene: Scene) => Shown> = new Map(
  Object.entries({
    aloft,
    away,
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
    prowl,
    radiance,
    reborn,
    roar,
    stairway,
    strike,
    succour,
    turned,
    whirlwind,
    smitten,
    adrift,
    emerging,
    icebreak,
    lightWriting,
    watching,
    crashing,
    tea,
    outpost,
    trove,
    levitating,
    pursuit,
    skyfight,
    visitors,
  }),
);

export const marvels: Deeds = {
  marvel: [{ when: ({ beat }) => plays.has(beat.pose ?? ''), play: scene => plays.get(scene.beat.pose!)!(scene) }],
};
