/*
 * Gathers the drawings of every listed story into one lookup table, so other code can reach a
 * story's places from its key alone. Each story module exports a single StoryPlaces object, and
 * this module only imports and maps them, without drawing anything itself. The imports are static,
 * so loading the table also loads each story module along with whatever that module imports; the
 * supper and gate views, for instance, arrive through house-count and need no entry of their own.
 */
import { amayadoriPlaces } from './amayadori';
import { borrowedWintersPlaces } from './borrowed-winters';
import { brokenSkyPlaces } from './broken-sky';
import { fallowRoadPlaces } from './fallow-road';
import { ferrywomanPlaces } from './ferrywoman';
import { flatNinePlaces } from './flat-nine';
import { fourMilesPlaces } from './four-miles';
import { hollinMoorPlaces } from './hollin-moor';
import { houseCountPlaces } from './house-count';
import { interpreterPlaces } from './interpreter';
import { kestrelBridgePlaces } from './kestrel-bridge';
import type { StoryPlaces } from './kit';
import { lastHorsePlaces } from './last-horse';
import { lastSeasonPlaces } from './last-season';
import { lindenauPlaces } from './lindenau';
import { luciernagaPlaces } from './luciernaga';
import { mapDrawsBackPlaces } from './map-draws-back';
import { milkRoundPlaces } from './milk-round';
import { ninthLogPlaces } from './ninth-log';
import { noSuchMondayPlaces } from './no-such-monday';
import { oldIronPlaces } from './old-iron';
import { orrinDeepPlaces } from './orrin-deep';
import { plumThirdPlaces } from './plum-third';
import { quietBetweenPlaces } from './quiet-between';
import { quietFistPlaces } from './quiet-fist';
import { roomZeroPlaces } from './room-zero';
import { saffronClerkPlaces } from './saffron-clerk';
import { schoolOfLosingPlaces } from './school-of-losing';
import { secondShadowPlaces } from './second-shadow';
import { secondViolinPlaces } from './second-violin';
import { sevenMinutesPlaces } from './seven-minutes';
import { smallSunPlaces } from './small-sun';
import { snowLinePlaces } from './snow-line';
import { stormCalledMildredPlaces } from './storm-called-mildred';
import { tamarindHousePlaces } from './tamarind-house';
import { thornAmbassadorPlaces } from './thorn-ambassador';
import { tideglassPlaces } from './tideglass';
import { upperMarlPlaces } from './upper-marl';
import { usedDragonPlaces } from './used-dragon';
import { velvetKnivesPlaces } from './velvet-knives';
import { villainProbationPlaces } from './villain-probation';
import { wrongWindowPlaces } from './wrong-window';

/**
 * Each key equals the file name of its module, hyphens included, while the imported constant is
 * the camel-case form with Places added: 'house-count' maps to houseCountPlaces. A new story needs
 * both its import and its entry here. Because the key type is plain string, the compiler accepts a
 * misspelt key without complaint, and looking up a name that has no entry gives undefined at run
 * time, so callers have to allow for that. The values are the modules' own objects, not copies, so
 * a change made through this table would be seen by everyone who imports the same story.
 */
export const placesByStory: Record<string, StoryPlaces> = {
  amayadori: amayadoriPlaces,
  'borrowed-winters': borrowedWintersPlaces,
  'broken-sky': brokenSkyPlaces,
  'fallow-road': fallowRoadPlaces,
  ferrywoman: ferrywomanPlaces,
  'flat-nine': flatNinePlaces,
  'four-miles': fourMilesPlaces,
  'hollin-moor': hollinMoorPlaces,
  'house-count': houseCountPlaces,
  interpreter: interpreterPlaces,
  'kestrel-bridge': kestrelBridgePlaces,
  'last-horse': lastHorsePlaces,
  'last-season': lastSeasonPlaces,
  lindenau: lindenauPlaces,
  luciernaga: luciernagaPlaces,
  'map-draws-back': mapDrawsBackPlaces,
  'milk-round': milkRoundPlaces,
  'ninth-log': ninthLogPlaces,
  'no-such-monday': noSuchMondayPlaces,
  'old-iron': oldIronPlaces,
  'orrin-deep': orrinDeepPlaces,
  'plum-third': plumThirdPlaces,
  'quiet-between': quietBetweenPlaces,
  'quiet-fist': quietFistPlaces,
  'room-zero': roomZeroPlaces,
  'saffron-clerk': saffronClerkPlaces,
  'school-of-losing': schoolOfLosingPlaces,
  'second-shadow': secondShadowPlaces,
  'second-violin': secondViolinPlaces,
  'seven-minutes': sevenMinutesPlaces,
  'small-sun': smallSunPlaces,
  'snow-line': snowLinePlaces,
  'storm-called-mildred': stormCalledMildredPlaces,
  'tamarind-house': tamarindHousePlaces,
  'thorn-ambassador': thornAmbassadorPlaces,
  tideglass: tideglassPlaces,
  'upper-marl': upperMarlPlaces,
  'used-dragon': usedDragonPlaces,
  'velvet-knives': velvetKnivesPlaces,
  'villain-probation': villainProbationPlaces,
  'wrong-window': wrongWindowPlaces,
};
