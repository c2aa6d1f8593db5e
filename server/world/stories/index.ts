/*
 * Gathers the separately written stories into one list and passes each through two wrapping steps
 * before exporting it. Every story module is evaluated before this one's body runs, so the list is
 * built once, at load, and importers share the same array.
 */
import { withAnswers } from '../answers';
import { withMoves } from '../moves';
import type { Story } from '../story';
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
 * For each story withAnswers runs first and withMoves receives its result, so swapping the calls
 * would hand each function a different input. For example, houseCount becomes
 * withMoves(withAnswers(houseCount)). The arrow function passes on the story alone, without the
 * index and array that map also supplies. The result keeps the order written here, which is
 * alphabetical by variable name, like the imports. A new story needs both an import and an entry,
 * since an import by itself adds nothing to the list.
 */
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
].map(story => withMoves(withAnswers(story)));
