import { table } from '../../../kit/table';
import type { Score } from '../score';
import { dark } from './dark';
import { evening } from './evening';
import { floors } from './floors';
import { halls } from './halls';
import { machines } from './machines';
import { parlours } from './parlours';
import { roads } from './roads';
import { stages } from './stages';
import { streets } from './streets';

export const scores: Record<string, Score> = table({
  ...evening,
  ...roads,
  ...halls,
  ...dark,
  ...machines,
  ...stages,
  ...floors,
  ...parlours,
  ...streets,
});
