import { baking } from './baking';
import { bedside } from './bedside';
import { caught } from './caught';
import { combing } from './combing';
import { cosy } from './cosy';
import { cradling } from './cradling';
import { actiongrill, burntpan } from './dads';
import { fabling } from './fabling';
import { feasting } from './feasting';
import { leavingHome } from './goodbyes';
import { rainseat, weeping } from './grief';
import { hammock } from './hammocks';
import { hideout } from './hideout';
import { homecoming } from './homecoming';
import { hugs, presenting } from './hugs';
import { firstKiss } from './kisses';
import { burning, lettered } from './lettered';
import { longtable } from './longtable';
import { mirrored } from './mirrored';
import { napping } from './napping';
import { atwindow, shoesoff } from './offduty';
import { ovenfresh } from './oven';
import { paperboat } from './paperboat';
import { ashes, undoing } from './papers';
import { photographed } from './photographed';
import { quarrelling } from './quarrels';
import { fireside, treehouse } from './reads';
import { solo } from './solo';
import { splat } from './splat';
import { descending } from './stairs';
import { toddling } from './steps';
import { swaying } from './swaying';
import { lonely } from './tables';
import { tasting } from './tasting';
import { teaching } from './teaching';
import { showering, soaking } from './tubs';
import { unwrapping } from './unwrapping';
import { washing } from './washing';
import { wedding } from './wedding';
import { churchout, moonwedding } from './weddings';
import { knitting } from './wool';
import { wrestling } from './wrestling';

/** Evenings at home, and those who love each other. */
export const atHome = {
  baking,
  bedside,
  burning,
  caught,
  combing,
  cosy,
  cradling,
  descending,
  fabling,
  feasting,
  firstKiss,
  hideout,
  homecoming,
  hugs,
  leavingHome,
  lettered,
  lonely,
  mirrored,
  napping,
  ovenfresh,
  ashes,
  atwindow,
  churchout,
  longtable,
  moonwedding,
  actiongrill,
  burntpan,
  hammock,
  knitting,
  washing,
  fireside,
  treehouse,
  shoesoff,
  paperboat,
  undoing,
  photographed,
  presenting,
  quarrelling,
  showering,
  soaking,
  solo,
  splat,
  swaying,
  tasting,
  toddling,
  teaching,
  unwrapping,
  wedding,
  weeping,
  rainseat,
  wrestling,
};
