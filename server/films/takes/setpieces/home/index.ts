import { baking } from './baking';
import { bedside } from './bedside';
import { caught } from './caught';
import { cosy } from './cosy';
import { cradling } from './cradling';
import { fabling } from './fabling';
import { feasting } from './feasting';
import { weeping, windowseat } from './grief';
import { homecoming } from './homecoming';
import { hugs, presenting } from './hugs';
import { firstKiss } from './kisses';
import { burning, lettered } from './lettered';
import { mirrored } from './mirrored';
import { napping } from './napping';
import { photographed } from './photographed';
import { solo } from './solo';
import { splat } from './splat';
import { descending } from './stairs';
import { swaying } from './swaying';
import { lonely } from './tables';
import { tasting } from './tasting';
import { teaching } from './teaching';
import { showering, soaking } from './tubs';
import { wedding } from './wedding';
import { wrestling } from './wrestling';

/** Evenings at home, and those who love each other. */
export const atHome = {
  baking,
  bedside,
  burning,
  caught,
  cosy,
  cradling,
  descending,
  fabling,
  feasting,
  firstKiss,
  homecoming,
  hugs,
  lettered,
  lonely,
  mirrored,
  napping,
  photographed,
  presenting,
  showering,
  soaking,
  solo,
  splat,
  swaying,
  tasting,
  teaching,
  wedding,
  weeping,
  windowseat,
  wrestling,
};
