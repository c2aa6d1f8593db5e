import type { Deeds } from '.';
import { consuming } from './consuming';
import { feats } from './feats';
import { grasping } from './grasping';
import { lights } from './lights';
import { openings } from './openings';
import { passing } from './passing';
import { performing } from './playing';
import { wearing } from './wearing';
import { working } from './working';

/** What people do with things that fit into their hands, or that they stand before. */
export const hands: Deeds = {
  ...grasping,
  ...openings,
  ...passing,
  ...consuming,
  ...wearing,
  ...performing,
  ...lights,
  ...feats,
  place: [...wearing.place!, ...passing.place!],
  work: working,
};
