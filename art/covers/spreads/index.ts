import { drawWideBorrowedWintersCover } from './borrowed-winters';
import { drawWideBrokenSkyCover } from './broken-sky';
import { drawWideFourMilesCover } from './four-miles';
import { drawWideHouseCountCover } from './house-count';
import { drawWideOldIronCover } from './old-iron';
import { drawWideOrrinDeepCover } from './orrin-deep';
import { drawWideQuietBetweenCover } from './quiet-between';
import { drawWideSnowLineCover } from './snow-line';
import { drawWideUpperMarlCover } from './upper-marl';
import { drawWideVelvetKnivesCover } from './velvet-knives';
import { drawWideVillainProbationCover } from './villain-probation';
import { drawWideWrongWindowCover } from './wrong-window';

/** The upper left corner of these covers stays empty for the sound button. */
export const wideStoryCovers: Record<string, (time?: number) => string> = {
  'borrowed-winters': drawWideBorrowedWintersCover,
  'orrin-deep': drawWideOrrinDeepCover,
  'old-iron': drawWideOldIronCover,
  'snow-line': drawWideSnowLineCover,
  'velvet-knives': drawWideVelvetKnivesCover,
  'quiet-between': drawWideQuietBetweenCover,
  'broken-sky': drawWideBrokenSkyCover,
  'four-miles': drawWideFourMilesCover,
  'house-count': drawWideHouseCountCover,
  'upper-marl': drawWideUpperMarlCover,
  'villain-probation': drawWideVillainProbationCover,
  'wrong-window': drawWideWrongWindowCover,
};
