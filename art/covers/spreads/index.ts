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
 * The thoughts of the covers that the home screen opens with, laid out for wide frames.
 * Those that are films too come back to where they began.
 * Their upper left corner stays quiet, for the button that brings the sound.
 */
export const spreads: Record<string, (time?: number) => string> = {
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
