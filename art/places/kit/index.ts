import type { Now } from '../../lib/named';
import type { Manner } from './printing';
import type { Plate } from './sheet';

/** The places of a story, each by the end of its file's name: '' is where it begins. They are drawn as they are `now`. */
export interface Places {
  manner: Manner;
  views: Record<string, (now?: Now) => Plate>;
}
