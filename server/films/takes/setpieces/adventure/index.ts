import type { Setpiece } from '../kit';
import { arena } from './arena';
import { broadside } from './battle';
import { seacliff } from './coast';
import { compartment } from './compartment';
import { iceberg, kraken } from './deep';
import { encounter, risen } from './encounter';
import { fencing } from './fencing';
import { abyss, stargazing } from './gazing';
import { hacking } from './hacking';
import { heist, vault } from './heist';
import { carchase } from './hunt';
import { dogfight, laserfight } from './lasers';
import { darkened } from './lighthouse';
import { moonfind } from './moon';
import { matchlit, streetlit } from './noir';
import { platform } from './platform';
import { railway } from './rails';
import { rooftops } from './roofs';
import { scaling } from './scaling';
import { stairs } from './stairs';
import { standoff } from './standoff';
import { hyperspace } from './stars';
import { phantom, tempest } from './storm';
import { swordsman } from './swordsman';
import { tunnelrun } from './tunnel';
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
