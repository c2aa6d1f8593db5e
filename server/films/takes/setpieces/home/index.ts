import { baking } from './baking';
import { bedside } from './bedside';
import { cosy, napping } from './cosy';
import { weeping, windowseat } from './grief';
import { homecoming } from './homecoming';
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
import { wrestling } from './wrestling';

/** Evenings at home, and those who love each other. */
export const atHome = {
  baking,
  bedside,
  burning,
  cosy,
  descending,
  firstKiss,
  homecoming,
  lettered,
  lonely,
  mirrored,
  napping,
  solo,
  splat,
  swaying,
  tasting,
  teaching,
  weeping,
  windowseat,
  wrestling,
};
