import { carting } from './carting';
import { coated } from './coated';
import { derby } from './derby';
import { drumming } from './drumming';
import { rescued, waterhole } from './elephants';
import { hoovering } from './hoovering';
import { juggler } from './juggler';
import { lecturing } from './lecturing';
import { noses } from './noses';
import { overloaded } from './overloaded';
import { overwrought } from './overwrought';
import { lilypad } from './pond';
import { scooped } from './scooped';
import { soaking } from './soaking';
import { strolling } from './strolling';
import { skywhale, teacup } from './whales';

/** What strangers wish for animals to do, and for whoever is one that day. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const fauna = {
  carting,
  coated,
  derby,
  drumming,
  hoovering,
  juggler,
  lecturing,
  lilypad,
  noses,
  overloaded,
  overwrought,
  rescued,
  scooped,
  skywhale,
  soaking,
  strolling,
  teacup,
  waterhole,
};
