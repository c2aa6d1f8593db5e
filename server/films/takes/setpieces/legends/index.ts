import { underbed } from './bedtime';
import { offered, spellduel, stuck } from './blades';
import { brewing } from './cauldron';
import { enthroned } from './court';
import { dentistry, rising } from './crypt';
import { hoard, muzzle } from './hoard';
import { beneath, rockbound } from './mermaids';
import { slaying } from './slaying';
import { sneezing } from './sneeze';

/** Witches, dragons, kings and whoever lives under a bed. */
export const legends = {
  beneath,
  brewing,
  dentistry,
  enthroned,
  hoard,
  muzzle,
  offered,
  rising,
  rockbound,
  slaying,
  sneezing,
  spellduel,
  stuck,
  underbed,
};
