import type { MovementProgress } from '../../lib/movableParts';
import type { PlaceDrawingLayers } from './placeDrawing';
import type { PrintStyle } from './printing';

/** Places of a story. The key is the last part of the file name; the key '' is the place where the story begins. */
export interface StoryPlaces {
  manner: PrintStyle;
  views: Record<string, (now?: MovementProgress) => PlaceDrawingLayers>;
}
