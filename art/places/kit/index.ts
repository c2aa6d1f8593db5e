import type { MovementProgress } from '../../lib/movableParts';
import type { Plate } from './placeDrawing';
import type { PrintStyle } from './printing';

/** Places of a story, by the last part of their file name; '' is where the story begins. */
export interface Places {
  manner: PrintStyle;
  views: Record<string, (now?: MovementProgress) => Plate>;
}
