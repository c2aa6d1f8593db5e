import { tabletop } from '../games/tabletop';
import { kindled } from '../hearts/kindled';
import { dishwashing } from '../home/dishes';
import type { Setpiece } from '../kit';
import { guttered } from '../out/gutters';
import { crushing, sirens } from '../out/monsters';
import { digging, tractoring } from '../out/tractors';
import { skydive } from '../sky/skydive';
import { stunts } from '../sky/stunts';
import { abducted } from './abducting';
import { arena } from './arena';
import { asking } from './asking';
import { broadside } from './battle';
import { rolled } from './boulders';
import { seacliff } from './coast';
import { compartment } from './compartment';
import { crashland } from './crashing';
import { iceberg, kraken } from './deep';
import { defusing } from './defusing';
import { drifting } from './drifting';
import { encounter, risen } from './encounter';
import { fencing } from './fencing';
import { abyss, stargazing } from './gazing';
import { hacking } from './hacking';
import { heist, vault } from './heist';
import { groundbreaking } from './heroic';
import { carchase } from './hunt';
import { dogfight, laserfight } from './lasers';
import { slumbering } from './leviathan';
import { liftoff } from './liftoff';
import { darkened } from './lighthouse';
import { lookout } from './lookout';
import { looming } from './looming';
import { moonfind } from './moon';
import { matchlit, streetlit } from './noir';
import { highfive } from './palms';
import { platform } from './platform';
import { foggy } from './prow';
import { railway } from './rails';
import { motorride } from './riding';
import { rooftops } from './roofs';
import { frayed } from './ropes';
import { saloon } from './saloon';
import { scaling } from './scaling';
import { skylanes } from './skylanes';
import { splashdown } from './splashdown';
import { stairs } from './stairs';
import { standoff } from './standoff';
import { hyperspace } from './stars';
import { phantom, tempest } from './storm';
import { sunride } from './sunset';
import { swordsman } from './swordsman';
import { tamed } from './taming';
import { idolized } from './temple';
import { titans } from './titans';
import { tombed } from './tombs';
import { tunnelrun } from './tunnel';
import { uncovered } from './uncovering';
import { unflinching } from './unflinching';
import { fairwind, touchdown } from './ventures';
import { watering } from './watering';
import { winding } from './winding';

/** What people know from adventures that they have read and seen. */
// biome-ignore format: a line for each, so that two who add one don't meet
export const adventure = {
  winding,
  fencing,
  swordsman,
  upstairs: stairs,
  scaling,
  abyss,
  stargazing,
  fairwind,
  touchdown,
  watering,
  heist,
  tunnelrun,
  vault,
  dogfight,
  encounter,
  laserfight,
  risen,
  compartment,
  iceberg,
  kraken,
  moonfind,
  arena,
  platform,
  seacliff,
  hacking,
  hyperspace,
  rooftops,
  saloon,
  motorride,
  abducted,
  crushing,
  sirens,
  stunts,
  titans,
  liftoff,
  rolled,
  sunride,
  unflinching,
  slumbering,
  uncovered,
  dishwashing,
  digging,
  groundbreaking,
  guttered,
  skydive,
  skylanes,
  tamed,
  tractoring,
  defusing,
  frayed,
  idolized,
  splashdown,
  tombed,
  drifting,
  foggy,
  lookout,
  tabletop,
  kindled,
  highfive,
  asking,
  crashland,
  looming,
  broadside,
  carchase,
  darkened,
  matchlit,
  phantom,
  railway,
  standoff,
  streetlit,
  tempest,
} satisfies Record<string, Setpiece>;
