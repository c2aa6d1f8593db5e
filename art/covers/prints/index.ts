import type { MovementProgress } from '../../lib/movableParts';
import { amayadori } from './amayadori';
import { borrowedWinters } from './borrowed-winters';
import { brokenSky } from './broken-sky';
import { fallowRoad } from './fallow-road';
import { ferrywoman } from './ferrywoman';
import { flatNine } from './flat-nine';
import { fourMiles } from './four-miles';
import { hollinMoor } from './hollin-moor';
import { houseCount } from './house-count';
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
import { oldIron } from './old-iron';
import { orrinDeep } from './orrin-deep';
import { plumThird } from './plum-third';
import { quietBetween } from './quiet-between';
import { quietFist } from './quiet-fist';
import { roomZero } from './room-zero';
import { saffronClerk } from './saffron-clerk';
import { schoolOfLosing } from './school-of-losing';
import { secondShadow } from './second-shadow';
import { secondViolin } from './second-violin';
import { sevenMinutes } from './seven-minutes';
import { smallSun } from './small-sun';
import { snowLine } from './snow-line';
import { stormCalledMildred } from './storm-called-mildred';
import { tamarindHouse } from './tamarind-house';
import { thornAmbassador } from './thorn-ambassador';
import { tideglass } from './tideglass';
import { upperMarl } from './upper-marl';
import { usedDragon } from './used-dragon';
import { velvetKnives } from './velvet-knives';
import { villainProbation } from './villain-probation';
import { wrongWindow } from './wrong-window';

/**
 * Covers that are drawn as prints, without people before a scene. `time` runs from 0 to 1 in a loop; `now` says how far
 * each movement has come.
 */
export const storyCovers: Record<string, (time?: number, now?: MovementProgress) => string> = {
  amayadori,
  'borrowed-winters': borrowedWinters,
  'broken-sky': brokenSky,
  'fallow-road': fallowRoad,
  ferrywoman,
  'flat-nine': flatNine,
  'four-miles': fourMiles,
  'hollin-moor': hollinMoor,
  'house-count': houseCount,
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
  'old-iron': oldIron,
  'orrin-deep': orrinDeep,
  'plum-third': plumThird,
  'quiet-between': quietBetween,
  'quiet-fist': quietFist,
  'room-zero': roomZero,
  'saffron-clerk': saffronClerk,
  'school-of-losing': schoolOfLosing,
  'second-shadow': secondShadow,
  'second-violin': secondViolin,
  'seven-minutes': sevenMinutes,
  'small-sun': smallSun,
  'snow-line': snowLine,
  'storm-called-mildred': stormCalledMildred,
  'tamarind-house': tamarindHouse,
  'thorn-ambassador': thornAmbassador,
  tideglass,
  'upper-marl': upperMarl,
  'used-dragon': usedDragon,
  'velvet-knives': velvetKnives,
  'villain-probation': villainProbation,
  'wrong-window': wrongWindow,
};
