import type { Deeds } from '.';
import { blows } from './blows';
import { dances } from './dances';
import { embraces } from './embraces';
import { ends } from './felled';
import { fights } from './fights';
import { greetings } from './greetings';
import { shots } from './shots';

/** What people do with each other, and to each other. */
export const together: Deeds = {
  ...embraces,
  ...dances,
  ...greetings,
  ...fights,
  ...blows,
  ...shots,
  ...ends,
};
