import { hibernating, salmonrun } from './bears';
import { hive } from './bees';
import { carting } from './carting';
import { coated } from './coated';
import { cocoon } from './cocoon';
import { derby } from './derby';
import { bedmaking, groceries } from './dinosaurs';
import { drumming } from './drumming';
import { rescued, waterhole } from './elephants';
import { weightlifting } from './gym';
import { hoovering } from './hoovering';
import { juggler } from './juggler';
import { lecturing } from './lecturing';
import { nectar } from './nectar';
import { noses } from './noses';
import { onsen } from './onsen';
import { overloaded } from './overloaded';
import { overwrought } from './overwrought';
import { owlpost } from './owlpost';
import { lilypad } from './pond';
import { scarfed } from './scarfed';
import { scooped } from './scooped';
import { steed } from './steed';
import { strolling } from './strolling';
import { swans } from './swans';
import { tailchase } from './tailchase';
import { timber } from './timber';
import { skywhale, teacup } from './whales';

/** What strangers wish for animals to do, and for whoever is one that day. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const fauna = {
  bedmaking,
  carting,
  coated,
  cocoon,
  derby,
  drumming,
  groceries,
  hibernating,
  hive,
  hoovering,
  juggler,
  lecturing,
  lilypad,
  nectar,
  noses,
  onsen,
  overloaded,
  overwrought,
  owlpost,
  rescued,
  salmonrun,
  scarfed,
  scooped,
  skywhale,
  steed,
  strolling,
  swans,
  tailchase,
  teacup,
  timber,
  waterhole,
  weightlifting,
};
