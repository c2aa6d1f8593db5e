/*
 * Gathers the readers of this folder into one list that callers can go through without knowing the
 * single modules. Each reader takes a reading and gives back a description of its scene, or
 * undefined where the wish tells something else. Before a reader gets into the exported list it is
 * wrapped, so that whatever it finds also carries isAlone and isWhole. No reader runs while the
 * list is built: map only makes the wrappers, in the order written here.
 */
import type { Reader } from '../reading';
import { dogfight, encounter, laserfight, risen } from './aliens';
import { ascent } from './ascents';
import { fencing, swordsman } from './blades';
import { liftoff, rolled, sunride, unflinching } from './classics';
import { matchlit, streetlit } from './dark';
import { abyss, compartment, iceberg, kraken, moonfind, stargazing } from './finds';
import { hacking, heist, hyperspace, rooftops, tunnelrun, vault } from './heists';
import { carchase, drifting, railway, standoff } from './land';
import { hugging, wobbling } from './learners';
import { arena, platform, seacliff } from './partings';
import { defusing, dishwashing, frayed, idolized, splashdown, tombed, uncovered } from './perils';
import { foggy, kindled, lookout, tabletop } from './pirates';
import { broadside, darkened, phantom, tempest } from './sea';
import { abducted, asking, crashland, looming } from './skies';
import { crushing, sirens, stunts, titans } from './stunts';
import { fairwind, highfive, touchdown, watering } from './ventures';
import { saloon } from './west';
import { digging, motorride, tractoring } from './wheels';
import { groundbreaking, guttered, skydive, skylanes, tamed } from './wonders';

/** What strangers wish for again and again, and know how it looks: each of them is all of its film. */

// biome-ignore format: a line for each kind, so that two who add one don't meet
export const adventures: readonly Reader[] = [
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
  wobbling,
  hugging,
  ascent,
  streetlit,
  matchlit,
  darkened,
  phantom,
  broadside,
  tempest,
  fairwind,
  fencing,
  swordsman,
  standoff,
  carchase,
  compartment,
  encounter,
  risen,
  dogfight,
  laserfight,
  heist,
  vault,
  tunnelrun,
  railway,
  touchdown,
  watering,
  kraken,
  abyss,
  stargazing,
  iceberg,
  moonfind,
  platform,
  seacliff,
  arena,
  rooftops,
  hacking,
  hyperspace,
].map((read): Reader => reading => {
  const found = read(reading);
  // An undefined result goes through as it is, so a wish that a reader doesn't know never becomes
  // an object with nothing but two flags. The flags come after the spread and win over flags of
  // the same name from the reader. The found object itself isn't changed.
  return found && { ...found, isAlone: true, isWhole: true };
});
