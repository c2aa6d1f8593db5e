import type { Score } from '../score';
import { dark } from './dark';
import { evening } from './evening';
import { floors } from './floors';
import { halls } from './halls';
import { machines } from './machines';
import { roads } from './roads';
import { stages } from './stages';

/** The sample world's music, by the key of its track. */
export const scores: Record<string, Score> = {
  ...evening,
  ...roads,
  ...halls,
  ...dark,
  ...machines,
  ...stages,
  ...floors,
};
