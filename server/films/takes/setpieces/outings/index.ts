import { table } from '../../../../../kit/table';
import type { Setpiece } from '../kit';
import { anglers } from './angling';
import { twirling } from './ballet';
import { ballooning } from './balloons';
import { deserting } from './board';
import { leftover } from './bowl';
import { icefishing, leviathan, moonfishing } from './catches';
import { lasttree, outgrowing } from './garden';
import { flipped, tottering } from './kitchens';
import { lightening } from './lanterns';
import { letting } from './letting';
import { cheesy, craved } from './pizza';
import { stamping, tangoing } from './plaza';
import { plopping } from './pools';
import { reciting } from './recital';
import { steadying } from './rink';
import { classroom } from './school';
import { washed } from './shore';
import { snowed } from './snow';
import { thawing } from './snowman';
import { sparkling } from './sparks';
import { onespoon } from './spoons';
import { lulled } from './still';
import { galloping, strolling, toppled } from './strolls';
import { turning } from './sunflowers';
import { volcanic } from './volcano';
import { cascading, kiting } from './wind';

/** What people wish for again and again who think of a day out: by the name that `director/setpieces/outings` knows it by. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const outings: Readonly<Record<string, Setpiece>> = table({
  anglers,
  ballooning,
  cascading,
  cheesy,
  classroom,
  craved,
  deserting,
  flipped,
  galloping,
  icefishing,
  kiting,
  lasttree,
  leftover,
  letting,
  leviathan,
  lightening,
  lulled,
  moonfishing,
  onespoon,
  outgrowing,
  plopping,
  reciting,
  snowed,
  sparkling,
  stamping,
  steadying,
  sauntering: strolling,
  tangoing,
  thawing,
  toppled,
  tottering,
  turning,
  twirling,
  volcanic,
  washed,
});
