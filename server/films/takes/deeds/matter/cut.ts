import { box } from '../../../../../art/lib/path';
import { group } from '../../../../../art/lib/svg';

/** Only what is between those two, from the ground up. */
export const clipAt = (drawing: string, [left, right]: readonly [number, number], tall: number) =>
  group({ clip: box(left, -tall * 1.2, right - left, tall * 1.3) }, drawing);
