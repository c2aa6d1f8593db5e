import { amayadori } from './amayadori';
import { brokenSky } from './broken-sky';
import { fallowRoad } from './fallow-road';
import { flatNine } from './flat-nine';
import { fourMiles } from './four-miles';
import { hollinMoor } from './hollin-moor';
import { interpreter } from './interpreter';
import { kestrelBridge } from './kestrel-bridge';
import { lastHorse } from './last-horse';
import { lastSeason } from './last-season';
import { lindenau } from './lindenau';
import { luciernaga } from './luciernaga';
import { mapDrawsBack } from './map-draws-back';
import { milkRound } from './milk-round';
import { ninthLog } from './ninth-log';
import { noSuchMonday } from './no-such-monday';
import { plumThird } from './plum-third';
import { quietFist } from './quiet-fist';
import { roomZero } from './room-zero';
import { saffronClerk } from './saffron-clerk';
import { schoolOfLosing } from './school-of-losing';
import { secondShadow } from './second-shadow';
import { secondViolin } from './second-violin';
import { sevenMinutes } from './seven-minutes';
import { smallSun } from './small-sun';
import { stormCalledMildred } from './storm-called-mildred';
import { tamarindHouse } from './tamarind-house';
import { thornAmbassador } from './thorn-ambassador';
import { upperMarl } from './upper-marl';
import { usedDragon } from './used-dragon';
import { villainProbation } from './villain-probation';
import { wrongWindow } from './wrong-window';

/**
 * Covers that are drawn on paper, each in its own way, in place of the scene with its people.
 * Some move: they are drawn at any time from 0 to 1, and come back to where they began.
 */
export const prints: Record<string, (time?: number) => string> = {
  amayadori,
  'broken-sky': brokenSky,
  'fallow-road': fallowRoad,
  'flat-nine': flatNine,
  'four-miles': fourMiles,
  'hollin-moor': hollinMoor,
  interpreter,
  'kestrel-bridge': kestrelBridge,
  'last-horse': lastHorse,
  'last-season': lastSeason,
  lindenau,
  luciernaga,
  'map-draws-back': mapDrawsBack,
  'milk-round': milkRound,
  'ninth-log': ninthLog,
  'no-such-monday': noSuchMonday,
  'plum-third': plumThird,
  'quiet-fist': quietFist,
  'room-zero': roomZero,
  'saffron-clerk': saffronClerk,
  'school-of-losing': schoolOfLosing,
  'second-shadow': secondShadow,
  'second-violin': secondViolin,
  'seven-minutes': sevenMinutes,
  'small-sun': smallSun,
  'storm-called-mildred': stormCalledMildred,
  'tamarind-house': tamarindHouse,
  'thorn-ambassador': thornAmbassador,
  'upper-marl': upperMarl,
  'used-dragon': usedDragon,
  'villain-probation': villainProbation,
  'wrong-window': wrongWindow,
};
