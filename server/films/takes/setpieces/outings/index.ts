import { table } from '../../../../kit/table';
import type { Setpiece } from '../kit';
import { twirling } from './ballet';
import { ballooning } from './balloons';
import { letting } from './letting';
import { plopping } from './pools';
import { reciting } from './recital';
import { volcanic } from './volcano';

/** What people wish for again and again who think of a day out: by the name that `director/setpieces/outings` knows it by. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const outings: Readonly<Record<string, Setpiece>> = table({
  ballooning,
  letting,
  plopping,
  reciting,
  twirling,
  volcanic,
});
