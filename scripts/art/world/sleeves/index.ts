import { amayadori } from './amayadori';
import { anvil } from './anvil';
import { borrowedWinters } from './borrowed-winters';
import { brokenSky } from './broken-sky';
import { fallowRoad } from './fallow-road';
import { ferrywoman } from './ferrywoman';
import { flatNine } from './flat-nine';
import { foundry } from './foundry';
import { hollinMoor } from './hollin-moor';
import { houseCount } from './house-count';
import { interpreter } from './interpreter';
import { kestrelBridge } from './kestrel-bridge';
import { landing } from './landing';
import { lastSeason } from './last-season';
import { lindenau } from './lindenau';
import { luciernaga } from './luciernaga';
import { mapDrawsBack } from './map-draws-back';
import { mumNotes } from './mum-notes';
import { ninthLog } from './ninth-log';
import { oldIron } from './old-iron';
import { orrinDeep } from './orrin-deep';
import { plumThird } from './plum-third';
import { quietBetween } from './quiet-between';
import { quietFist } from './quiet-fist';
import { rooftop } from './rooftop';
import { roomZero } from './room-zero';
import { saffronClerk } from './saffron-clerk';
import { secondShadow } from './second-shadow';
import { secondViolin } from './second-violin';
import { shade } from './shade';
import { snowLine } from './snow-line';
import { sprinkles } from './sprinkles';
import { station } from './station';
import { stoop } from './stoop';
import { sunrises } from './sunrises';
import { thornAmbassador } from './thorn-ambassador';
import { tideglass } from './tideglass';
import { tram } from './tram';
import { tunnel } from './tunnel';
import { usedDragon } from './used-dragon';
import { velvetKnives } from './velvet-knives';
import { villainProbation } from './villain-probation';
import { wrongWindow } from './wrong-window';

/** Square covers for songs. */
export const sleeves: Record<string, () => string> = {
  amayadori,
  anvil,
  'borrowed-winters': borrowedWinters,
  'broken-sky': brokenSky,
  'fallow-road': fallowRoad,
  ferrywoman,
  'flat-nine': flatNine,
  foundry,
  'hollin-moor': hollinMoor,
  'house-count': houseCount,
  interpreter,
  'kestrel-bridge': kestrelBridge,
  landing,
  'last-season': lastSeason,
  lindenau,
  luciernaga,
  'map-draws-back': mapDrawsBack,
  'mum-notes': mumNotes,
  'ninth-log': ninthLog,
  'old-iron': oldIron,
  'orrin-deep': orrinDeep,
  'plum-third': plumThird,
  'quiet-between': quietBetween,
  'quiet-fist': quietFist,
  rooftop,
  'room-zero': roomZero,
  'saffron-clerk': saffronClerk,
  'second-shadow': secondShadow,
  'second-violin': secondViolin,
  shade,
  'snow-line': snowLine,
  sprinkles,
  station,
  stoop,
  sunrises,
  'thorn-ambassador': thornAmbassador,
  tideglass,
  tram,
  tunnel,
  'used-dragon': usedDragon,
  'velvet-knives': velvetKnives,
  'villain-probation': villainProbation,
  'wrong-window': wrongWindow,
};
