import type { Story } from '../story';
import { amayadori } from './amayadori/story';
import { borrowedWinters } from './borrowed-winters/story';
import { brokenSky } from './broken-sky/story';
import { fallowRoad } from './fallow-road/story';
import { ferrywoman } from './ferrywoman/story';
import { flatNine } from './flat-nine/story';
import { fourMiles } from './four-miles/story';
import { hollinMoor } from './hollin-moor/story';
import { houseCount } from './house-count/story';
import { interpreter } from './interpreter/story';
import { kestrelBridge } from './kestrel-bridge/story';
import { lastHorse } from './last-horse/story';
import { lastSeason } from './last-season/story';
import { lindenau } from './lindenau/story';
import { luciernaga } from './luciernaga/story';
import { mapDrawsBack } from './map-draws-back/story';
import { milkRound } from './milk-round/story';
import { ninthLog } from './ninth-log/story';
import { noSuchMonday } from './no-such-monday/story';
import { oldIron } from './old-iron/story';
import { orrinDeep } from './orrin-deep/story';
import { plumThird } from './plum-third/story';
import { quietBetween } from './quiet-between/story';
import { quietFist } from './quiet-fist/story';
import { roomZero } from './room-zero/story';
import { saffronClerk } from './saffron-clerk/story';
import { schoolOfLosing } from './school-of-losing/story';
import { secondShadow } from './second-shadow/story';
import { secondViolin } from './second-violin/story';
import { sevenMinutes } from './seven-minutes/story';
import { smallSun } from './small-sun/story';
import { snowLine } from './snow-line/story';
import { stormCalledMildred } from './storm-called-mildred/story';
import { tamarindHouse } from './tamarind-house/story';
import { thornAmbassador } from './thorn-ambassador/story';
import { tideglass } from './tideglass/story';
import { upperMarl } from './upper-marl/story';
import { usedDragon } from './used-dragon/story';
import { velvetKnives } from './velvet-knives/story';
import { villainProbation } from './villain-probation/story';
import { wrongWindow } from './wrong-window/story';

export const stories: Story[] = [
  amayadori,
  borrowedWinters,
  brokenSky,
  fallowRoad,
  ferrywoman,
  flatNine,
  fourMiles,
  hollinMoor,
  houseCount,
  interpreter,
  kestrelBridge,
  lastHorse,
  lastSeason,
  lindenau,
  luciernaga,
  mapDrawsBack,
  milkRound,
  ninthLog,
  noSuchMonday,
  oldIron,
  orrinDeep,
  plumThird,
  quietBetween,
  quietFist,
  roomZero,
  saffronClerk,
  schoolOfLosing,
  secondShadow,
  secondViolin,
  sevenMinutes,
  smallSun,
  snowLine,
  stormCalledMildred,
  tamarindHouse,
  thornAmbassador,
  tideglass,
  upperMarl,
  usedDragon,
  velvetKnives,
  villainProbation,
  wrongWindow,
];
