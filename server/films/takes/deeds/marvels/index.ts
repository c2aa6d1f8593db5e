/*
 * Collects the set pieces of this folder in one lookup table, so that a caller can pick one by
 * name without knowing which module draws it. No drawing happens here.
 */
import type { Setpiece } from '../../setpieces/kit';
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

/**
 * The keys are shorthand, so each is also the name of the import: renaming an export here changes
 * the name under which it is looked up. A new set piece needs both its import and its entry. The
 * order has no effect on a lookup by key.
 */
export const marvels: Readonly<Record<string, Setpiece>> = {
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
};
