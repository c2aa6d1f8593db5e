/*
 * Gathers the cover drawers into one lookup table, so a caller can go from a song's key to its
 * artwork without importing each module. The table holds the functions themselves and calls none
 * of them: a cover's markup is assembled only when its entry is invoked. Importing this module
 * still loads every sleeve module, and some prepare shared shapes at that moment, such as the
 * lettering in mum-notes or the spikes in fallow-road. The drawers take no arguments and return a
 * string, so adding a cover means writing such a function, importing it here and giving it a key.
 */
import { drawAmayadoriSongCover } from './amayadori';
import { drawAnvilSongCover } from './anvil';
import { drawBorrowedWintersSongCover } from './borrowed-winters';
import { drawBrokenSkySongCover } from './broken-sky';
import { drawFallowRoadSongCover } from './fallow-road';
import { drawFerrywomanSongCover } from './ferrywoman';
import { drawFlatNineSongCover } from './flat-nine';
import { drawFoundrySongCover } from './foundry';
import { drawHollinMoorSongCover } from './hollin-moor';
import { drawHouseCountSongCover } from './house-count';
import { drawInterpreterSongCover } from './interpreter';
import { drawKestrelBridgeSongCover } from './kestrel-bridge';
import { drawLandingSongCover } from './landing';
import { drawLastSeasonSongCover } from './last-season';
import { drawLindenauSongCover } from './lindenau';
import { drawLuciernagaSongCover } from './luciernaga';
import { drawMapDrawsBackSongCover } from './map-draws-back';
import { drawMumNotesSongCover } from './mum-notes';
import { drawNinthLogSongCover } from './ninth-log';
import { drawOldIronSongCover } from './old-iron';
import { drawOrrinDeepSongCover } from './orrin-deep';
import { drawPlumThirdSongCover } from './plum-third';
import { drawQuietBetweenSongCover } from './quiet-between';
import { drawQuietFistSongCover } from './quiet-fist';
import { drawRooftopSongCover } from './rooftop';
import { drawRoomZeroSongCover } from './room-zero';
import { drawSaffronClerkSongCover } from './saffron-clerk';
import { drawSecondShadowSongCover } from './second-shadow';
import { drawSecondViolinSongCover } from './second-violin';
import { drawShadeSongCover } from './shade';
import { drawSnowLineSongCover } from './snow-line';
import { drawSprinklesSongCover } from './sprinkles';
import { drawStationSongCover } from './station';
import { drawStoopSongCover } from './stoop';
import { drawSunrisesSongCover } from './sunrises';
import { drawThornAmbassadorSongCover } from './thorn-ambassador';
import { drawTideglassSongCover } from './tideglass';
import { drawTramSongCover } from './tram';
import { drawTunnelSongCover } from './tunnel';
import { drawUsedDragonSongCover } from './used-dragon';
import { drawVelvetKnivesSongCover } from './velvet-knives';
import { drawVillainProbationSongCover } from './villain-probation';
import { drawWrongWindowSongCover } from './wrong-window';

/**
 * Each key equals the base name of the module its drawer comes from, hyphens included, so
 * 'flat-nine' leads to './flat-nine'. Keep that pairing when renaming, because the compiler cannot
 * notice a drawer filed under the wrong key: all of them have the same type. The string index type
 * also accepts any key at compile time, so a misspelt one such as 'flatnine' passes the check and
 * yields undefined at run time; test the result when the key comes from data. The helper module
 * './flat' has no entry because it supplies the common background and is not a cover.
 */
export const songCoverDrawings: Record<string, () => string> = {
  amayadori: drawAmayadoriSongCover,
  anvil: drawAnvilSongCover,
  'borrowed-winters': drawBorrowedWintersSongCover,
  'broken-sky': drawBrokenSkySongCover,
  'fallow-road': drawFallowRoadSongCover,
  ferrywoman: drawFerrywomanSongCover,
  'flat-nine': drawFlatNineSongCover,
  foundry: drawFoundrySongCover,
  'hollin-moor': drawHollinMoorSongCover,
  'house-count': drawHouseCountSongCover,
  interpreter: drawInterpreterSongCover,
  'kestrel-bridge': drawKestrelBridgeSongCover,
  landing: drawLandingSongCover,
  'last-season': drawLastSeasonSongCover,
  lindenau: drawLindenauSongCover,
  luciernaga: drawLuciernagaSongCover,
  'map-draws-back': drawMapDrawsBackSongCover,
  'mum-notes': drawMumNotesSongCover,
  'ninth-log': drawNinthLogSongCover,
  'old-iron': drawOldIronSongCover,
  'orrin-deep': drawOrrinDeepSongCover,
  'plum-third': drawPlumThirdSongCover,
  'quiet-between': drawQuietBetweenSongCover,
  'quiet-fist': drawQuietFistSongCover,
  rooftop: drawRooftopSongCover,
  'room-zero': drawRoomZeroSongCover,
  'saffron-clerk': drawSaffronClerkSongCover,
  'second-shadow': drawSecondShadowSongCover,
  'second-violin': drawSecondViolinSongCover,
  shade: drawShadeSongCover,
  'snow-line': drawSnowLineSongCover,
  sprinkles: drawSprinklesSongCover,
  station: drawStationSongCover,
  stoop: drawStoopSongCover,
  sunrises: drawSunrisesSongCover,
  'thorn-ambassador': drawThornAmbassadorSongCover,
  tideglass: drawTideglassSongCover,
  tram: drawTramSongCover,
  tunnel: drawTunnelSongCover,
  'used-dragon': drawUsedDragonSongCover,
  'velvet-knives': drawVelvetKnivesSongCover,
  'villain-probation': drawVillainProbationSongCover,
  'wrong-window': drawWrongWindowSongCover,
};
