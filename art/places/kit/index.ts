import type { Now } from '../../lib/named';
import type { Manner } from './printing';
import type { Plate } from './sheet';

/** Places of a story, by the last part of their file name; '' is where the story begins. */
export interface Places {
  manner: Manner;
  views: Record<string, (now?: Now) => Plate>;
}
