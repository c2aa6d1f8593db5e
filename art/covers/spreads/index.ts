import { borrowedWinters } from './borrowed-winters';
import { brokenSky } from './broken-sky';
import { fourMiles } from './four-miles';
import { houseCount } from './house-count';
import { oldIron } from './old-iron';
import { orrinDeep } from './orrin-deep';
import { quietBetween } from './quiet-between';
import { snowLine } from './snow-line';
import { upperMarl } from './upper-marl';
import { velvetKnives } from './velvet-knives';
import { villainProbation } from './villain-probation';
import { wrongWindow } from './wrong-window';

/**
 * Wide versions of the covers on the home screen; the animated ones are loops. Their upper left corner stays empty for
 * the sound button.
 */
export const wideStoryCovers: Record<string, (time?: number) => string> = {
  'borrowed-winters': borrowedWinters,
  'orrin-deep': orrinDeep,
  'old-iron': oldIron,
  'snow-line': snowLine,
  'velvet-knives': velvetKnives,
  'quiet-between': quietBetween,
  'broken-sky': brokenSky,
  'four-miles': fourMiles,
  'house-count': houseCount,
  'upper-marl': upperMarl,
  'villain-probation': villainProbation,
  'wrong-window': wrongWindow,
};
