import { chess, flag, gift, roar, succour } from './feats';
import type { Find } from './find';
import { outpost, trove } from './finds';
import { dragonfire, impact, maw, reborn, strike, whirlwind } from './forces';
import { smitten } from './hearts';
import { crashing, tea } from './mishaps';
import { adrift, emerging, icebreak, lightWriting, watching } from './nights';
import { beacon, hand, overhead, scope, spectated, upheld } from './sights';
import { closing, fright, giant, letter, nest, polar, radiance, turned } from './spells';
import { levitating, pursuit, skyfight, visitors } from './strangers';
import { aloft, away, overbow, prowl, stairway } from './ways';

/** By what one knows each of the pictures that are composed as a whole: the first that finds its own is it. */
// biome-ignore format: a line for each kind
export const MARVELS: readonly Find[] = [
  whirlwind, maw, impact, strike,
  reborn, dragonfire,
  lightWriting, watching, adrift, icebreak,
  crashing, tea, smitten,
  radiance, emerging, trove, outpost, turned, fright, closing,
  overbow, aloft, stairway, nest, giant,
  scope, hand, beacon, upheld, overhead, spectated,
  polar, letter, flag, gift, succour, chess, roar,
  away, prowl, visitors, skyfight, pursuit, levitating,
];
