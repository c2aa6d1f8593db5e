import { baking } from './baking';
import { bedside } from './bedside';
import { cosy, napping } from './cosy';
import { cradling } from './cradling';
import { fabling } from './fabling';
import { feasting } from './feasting';
import { weeping, windowseat } from './grief';
import { homecoming } from './homecoming';
import { hugs, presenting } from './hugs';
import { firstKiss } from './kisses';
import { burning, lettered } from './lettered';
import { mirrored } from './mirrored';
import { solo } from './solo';
import { splat } from './splat';
import { descending } from './stairs';
import { swaying } from './swaying';
import { lonely } from './tables';
import { tasting } from './tasting';
import { teaching } from './teaching';
import { soaking } from './tubs';
import { wedding } from './wedding';
import { wrestling } from './wrestling';

/** Evenings at home, and those who love each other. */
export const atHome = {
  baking,
  bedside,
  burning,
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
  presenting,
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
