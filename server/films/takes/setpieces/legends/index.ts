import { arrowflight } from '../adventure/arrow';
import { underbed } from './bedtime';
import { beneath } from './beneath';
import { bestowing } from './bestowing';
import { offered, spellduel, stuck } from './blades';
import { broomflight } from './brooms';
import { brewing } from './cauldron';
import { citadel } from './citadel';
import { colossus } from './colossus';
import { enthroned } from './court';
import { rising } from './crypt';
import { unsheathing } from './excalibur';
import { bedfairy } from './fairies';
import { fealty } from './fealty';
import { absorbed, fledgling } from './fledgling';
import { frozen } from './frozen';
import { mirrormirror } from './glass';
import { unearthed } from './graves';
import { counting, sneezed } from './gusts';
import { gobbling, hoard, muzzle } from './hoard';
import { legged } from './huts';
import { frogkiss } from './kisses';
import { rockbound } from './mermaids';
import { jammed, overlooked } from './mislaid';
import { moonstruck } from './moons';
import { letterflight, livemap } from './pages';
import { poolrules } from './poolside';
import { fireflies, portal } from './portals';
import { choring, renouncing } from './renouncing';
import { seafind, sealift } from './sea';
import { shoeless } from './shoe';
import { slaying } from './slaying';
import { sneezing } from './sneeze';
import { perching, timid } from './timid';
import { towering } from './towers';
import { greening, trail } from './trails';
import { woodenhorse } from './trojan';
import { bearded } from './wizards';

/** Witches, dragons, kings and whoever lives under a bed. */
export const legends = {
  bestowing,
  poolrules,
  choring,
  frozen,
  renouncing,
  arrowflight,
  colossus,
  legged,
  letterflight,
  livemap,
  shoeless,
  woodenhorse,
  perching,
  seafind,
  sealift,
  timid,
  bearded,
  jammed,
  overlooked,
  counting,
  sneezed,
  absorbed,
  fledgling,
  fireflies,
  portal,
  mirrormirror,
  towering,
  bedfairy,
  citadel,
  gobbling,
  frogkiss,
  moonstruck,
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
  unsheathing,
};
