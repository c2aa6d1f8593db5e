import { baking } from './baking';
import { bedside } from './bedside';
import { cosy, napping } from './cosy';
import { homecoming } from './homecoming';
import { firstKiss } from './kisses';
import { burning, lettered } from './lettered';
import { mirrored } from './mirrored';
import { descending } from './stairs';
import { swaying } from './swaying';
import { lonely } from './tables';
import { tasting } from './tasting';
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
  swaying,
  tasting,
  wrestling,
};
