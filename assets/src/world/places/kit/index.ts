import type { Manner } from './printing';
import type { Plate } from './sheet';

/** The places of a story, each by the end of its file's name: '' is where it begins. */
export interface Places {
  manner: Manner;
  views: Record<string, () => Plate>;
}
