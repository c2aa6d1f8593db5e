import { underbed } from './bedtime';
import { offered, spellduel, stuck } from './blades';
import { broomflight } from './brooms';
import { brewing } from './cauldron';
import { citadel } from './citadel';
import { enthroned } from './court';
import { rising } from './crypt';
import { bedfairy } from './fairies';
import { fealty } from './fealty';
import { mirrormirror } from './glass';
import { unearthed } from './graves';
import { dining, hoard, muzzle } from './hoard';
import { frogkiss } from './kisses';
import { beneath, rockbound } from './mermaids';
import { howling } from './moons';
import { fireflies, portal } from './portals';
import { slaying } from './slaying';
import { sneezing } from './sneeze';
import { towering } from './towers';
import { greening, trail } from './trails';

/** Witches, dragons, kings and whoever lives under a bed. */
export const legends = {
  fireflies,
  portal,
  mirrormirror,
  towering,
  bedfairy,
  citadel,
  dining,
  frogkiss,
  howling,
  beneath,
  brewing,
  broomflight,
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
