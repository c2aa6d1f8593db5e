/*
 * Gathers the story objects exported by the sibling folders into one array typed as Story[], so
 * other code can reach the stories through a single import. No logic runs here beyond building
 * that list: each story is constructed in its own module, and this one just holds references to
 * the results. Loading this module therefore loads every story module listed below first, since
 * the array literal needs their values. The Story import is type-only and disappears at compile
 * time, leaving no runtime dependency on '../story'.
 */
import type { Story } from '../story';
import { amayadoriStory } from './amayadori/story';
import { borrowedWintersStory } from './borrowed-winters/story';
import { brokenSkyStory } from './broken-sky/story';
import { fallowRoadStory } from './fallow-road/story';
import { ferrywomanStory } from './ferrywoman/story';
import { flatNineStory } from './flat-nine/story';
import { fourMilesStory } from './four-miles/story';
import { hollinMoorStory } from './hollin-moor/story';
import { houseCountStory } from './house-count/story';
import { interpreterStory } from './interpreter/story';
import { kestrelBridgeStory } from './kestrel-bridge/story';
import { lastHorseStory } from './last-horse/story';
import { lastSeasonStory } from './last-season/story';
import { lindenauStory } from './lindenau/story';
import { luciernagaStory } from './luciernaga/story';
import { mapDrawsBackStory } from './map-draws-back/story';
import { milkRoundStory } from './milk-round/story';
import { ninthLogStory } from './ninth-log/story';
import { noSuchMondayStory } from './no-such-monday/story';
import { oldIronStory } from './old-iron/story';
import { orrinDeepStory } from './orrin-deep/story';
import { plumThirdStory } from './plum-third/story';
import { quietBetweenStory } from './quiet-between/story';
import { quietFistStory } from './quiet-fist/story';
import { roomZeroStory } from './room-zero/story';
import { saffronClerkStory } from './saffron-clerk/story';
import { schoolOfLosingStory } from './school-of-losing/story';
import { secondShadowStory } from './second-shadow/story';
import { secondViolinStory } from './second-violin/story';
import { sevenMinutesStory } from './seven-minutes/story';
import { smallSunStory } from './small-sun/story';
import { snowLineStory } from './snow-line/story';
import { stormCalledMildredStory } from './storm-called-mildred/story';
import { tamarindHouseStory } from './tamarind-house/story';
import { thornAmbassadorStory } from './thorn-ambassador/story';
import { tideglassStory } from './tideglass/story';
import { upperMarlStory } from './upper-marl/story';
import { usedDragonStory } from './used-dragon/story';
import { velvetKnivesStory } from './velvet-knives/story';
import { villainProbationStory } from './villain-probation/story';
import { wrongWindowStory } from './wrong-window/story';

/**
 * Adding a story takes two edits, an import above and an entry here; an import alone leaves the
 * story out of the array. Entries follow the alphabetical order of the folder names, so last-horse
 * comes before last-season and a position says nothing about importance. Every importer receives
 * this same mutable array, so an in-place sort or push by one would be seen by the others; copy it
 * before reordering. A story module must not read this array while it is itself loading, because
 * the constant is assigned only after those modules have finished.
 */
export const stories: Story[] = [
  amayadoriStory,
  borrowedWintersStory,
  brokenSkyStory,
  fallowRoadStory,
  ferrywomanStory,
  flatNineStory,
  fourMilesStory,
  hollinMoorStory,
  houseCountStory,
  interpreterStory,
  kestrelBridgeStory,
  lastHorseStory,
  lastSeasonStory,
  lindenauStory,
  luciernagaStory,
  mapDrawsBackStory,
  milkRoundStory,
  ninthLogStory,
  noSuchMondayStory,
  oldIronStory,
  orrinDeepStory,
  plumThirdStory,
  quietBetweenStory,
  quietFistStory,
  roomZeroStory,
  saffronClerkStory,
  schoolOfLosingStory,
  secondShadowStory,
  secondViolinStory,
  sevenMinutesStory,
  smallSunStory,
  snowLineStory,
  stormCalledMildredStory,
  tamarindHouseStory,
  thornAmbassadorStory,
  tideglassStory,
  upperMarlStory,
  usedDragonStory,
  velvetKnivesStory,
  villainProbationStory,
  wrongWindowStory,
];
