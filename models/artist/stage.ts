import type { ThingName } from '../../art/things/drawn';
import type { View } from './arranging';

/** Somebody as they are seen for a while, at so many moments: all of them where nothing is said. */
export interface Aspect extends Omit<View, 'held'> {
  count?: number;
  /** What is in their hand. */
  holds?: ThingName;
}
