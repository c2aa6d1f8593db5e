import { underbed } from './bedtime';
import { offered, spellduel, stuck } from './blades';
import { broomflight } from './brooms';
import { brewing } from './cauldron';
import { enthroned } from './court';
import { dentistry, rising } from './crypt';
import { fealty } from './fealty';
import { unearthed } from './graves';
import { hoard, muzzle } from './hoard';
import { beneath, rockbound } from './mermaids';
import { slaying } from './slaying';
import { sneezing } from './sneeze';
import { greening, trail } from './trails';

/** Witches, dragons, kings and whoever lives under a bed. */
export const legends = {
  beneath,
  brewing,
  broomflight,
  dentistry,
  enthroned,
  fealty,
  greening,
  hoard,
  muzzle,
  offered,
  rising,
  rockbound,
  slaying,
  sneezing,
  spellduel,
  stuck,
  trail,
  underbed,
  unearthed,
};
