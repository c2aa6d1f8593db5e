import { coated } from './coated';
import { derby } from './derby';
import { hoovering } from './hoovering';
import { juggler } from './juggler';
import { lecturing } from './lecturing';
import { noses } from './noses';
import { overwrought } from './overwrought';

/** What strangers wish for animals to do, and for whoever is one that day. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const fauna = {
  coated,
  derby,
  hoovering,
  noses,
  overwrought,
  juggler,
  lecturing,
};
