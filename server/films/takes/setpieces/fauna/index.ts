import { asleep } from './asleep';
import { hibernating, salmonrun } from './bears';
import { hive } from './bees';
import { below } from './below';
import { carting } from './carting';
import { coated } from './coated';
import { cocoon } from './cocoon';
import { derby } from './derby';
import { bedmaking, tinyarms } from './dinosaurs';
import { drumming } from './drumming';
import { easel } from './easel';
import { rescued, waterhole } from './elephants';
import { fine } from './fine';
import { madeoff } from './getaway';
import { groceries } from './groceries';
import { weightlifting } from './gym';
import { hoovering } from './hoovering';
import { juggler } from './juggler';
import { lecturing } from './lecturing';
import { nectar } from './nectar';
import { noses } from './noses';
import { onback } from './onback';
import { onsen } from './onsen';
import { overloaded } from './overloaded';
import { overwrought } from './overwrought';
import { owlpost } from './owlpost';
import { perched } from './perched';
import { lilypad } from './pond';
import { scarfed } from './scarfed';
import { scooped } from './scooped';
import { steed } from './steed';
import { strolling } from './strolling';
import { swans } from './swans';
import { tailchase } from './tailchase';
import { timber } from './timber';
import { unfazed } from './unfazed';
import { skywhale, teacup } from './whales';

/** What strangers wish for animals to do, and for whoever is one that day. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const fauna = {
  asleep,
  bedmaking,
  below,
  carting,
  coated,
  cocoon,
  derby,
  drumming,
  easel,
  fine,
  madeoff,
  groceries,
  hibernating,
  hive,
  hoovering,
  juggler,
  lecturing,
  lilypad,
  nectar,
  noses,
  onback,
  onsen,
  overloaded,
  overwrought,
  owlpost,
  perched,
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
  unfazed,
  tinyarms,
  waterhole,
  weightlifting,
};
