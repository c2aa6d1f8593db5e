import type { MovementProgress } from '../../lib/movableParts';
import { drawAmayadoriCover } from './amayadori';
import { drawBorrowedWintersCover } from './borrowed-winters';
import { drawBrokenSkyCover } from './broken-sky';
import { drawFallowRoadCover } from './fallow-road';
import { drawFerrywomanCover } from './ferrywoman';
import { drawFlatNineCover } from './flat-nine';
import { drawFourMilesCover } from './four-miles';
import { drawHollinMoorCover } from './hollin-moor';
import { drawHouseCountCover } from './house-count';
import { drawInterpreterCover } from './interpreter';
import { drawKestrelBridgeCover } from './kestrel-bridge';
import { drawLastHorseCover } from './last-horse';
import { drawLastSeasonCover } from './last-season';
import { drawLindenauCover } from './lindenau';
import { drawLuciernagaCover } from './luciernaga';
import { drawMapDrawsBackCover } from './map-draws-back';
import { drawMilkRoundCover } from './milk-round';
import { drawNinthLogCover } from './ninth-log';
import { drawNoSuchMondayCover } from './no-such-monday';
import { drawOldIronCover } from './old-iron';
import { drawOrrinDeepCover } from './orrin-deep';
import { drawPlumThirdCover } from './plum-third';
import { drawQuietBetweenCover } from './quiet-between';
import { drawQuietFistCover } from './quiet-fist';
import { drawRoomZeroCover } from './room-zero';
import { drawSaffronClerkCover } from './saffron-clerk';
import { drawSchoolOfLosingCover } from './school-of-losing';
import { drawSecondShadowCover } from './second-shadow';
import { drawSecondViolinCover } from './second-violin';
import { drawSevenMinutesCover } from './seven-minutes';
import { drawSmallSunCover } from './small-sun';
import { drawSnowLineCover } from './snow-line';
import { drawStormCalledMildredCover } from './storm-called-mildred';
import { drawTamarindHouseCover } from './tamarind-house';
import { drawThornAmbassadorCover } from './thorn-ambassador';
import { drawTideglassCover } from './tideglass';
import { drawUpperMarlCover } from './upper-marl';
import { drawUsedDragonCover } from './used-dragon';
import { drawVelvetKnivesCover } from './velvet-knives';
import { drawVillainProbationCover } from './villain-probation';
import { drawWrongWindowCover } from './wrong-window';

/** `time` runs from 0 to 1 in a loop; `now` contains the progress of each movement. */
export const storyCovers: Record<string, (time?: number, now?: MovementProgress) => string> = {
  amayadori: drawAmayadoriCover,
  'borrowed-winters': drawBorrowedWintersCover,
  'broken-sky': drawBrokenSkyCover,
  'fallow-road': drawFallowRoadCover,
  ferrywoman: drawFerrywomanCover,
  'flat-nine': drawFlatNineCover,
  'four-miles': drawFourMilesCover,
  'hollin-moor': drawHollinMoorCover,
  'house-count': drawHouseCountCover,
  interpreter: drawInterpreterCover,
  'kestrel-bridge': drawKestrelBridgeCover,
  'last-horse': drawLastHorseCover,
  'last-season': drawLastSeasonCover,
  lindenau: drawLindenauCover,
  luciernaga: drawLuciernagaCover,
  'map-draws-back': drawMapDrawsBackCover,
  'milk-round': drawMilkRoundCover,
  'ninth-log': drawNinthLogCover,
  'no-such-monday': drawNoSuchMondayCover,
  'old-iron': drawOldIronCover,
  'orrin-deep': drawOrrinDeepCover,
  'plum-third': drawPlumThirdCover,
  'quiet-between': drawQuietBetweenCover,
  'quiet-fist': drawQuietFistCover,
  'room-zero': drawRoomZeroCover,
  'saffron-clerk': drawSaffronClerkCover,
  'school-of-losing': drawSchoolOfLosingCover,
  'second-shadow': drawSecondShadowCover,
  'second-violin': drawSecondViolinCover,
  'seven-minutes': drawSevenMinutesCover,
  'small-sun': drawSmallSunCover,
  'snow-line': drawSnowLineCover,
  'storm-called-mildred': drawStormCalledMildredCover,
  'tamarind-house': drawTamarindHouseCover,
  'thorn-ambassador': drawThornAmbassadorCover,
  tideglass: drawTideglassCover,
  'upper-marl': drawUpperMarlCover,
  'used-dragon': drawUsedDragonCover,
  'velvet-knives': drawVelvetKnivesCover,
  'villain-probation': drawVillainProbationCover,
  'wrong-window': drawWrongWindowCover,
};
