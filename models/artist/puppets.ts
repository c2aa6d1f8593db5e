import type { Gait } from '../../art/creatures/kinds';
import type { View } from './arranging';
import type { Thing } from './reading';

/** One way in which somebody is seen. */
export interface Look extends Omit<View, 'held'> {
  /** What is in their hand. */
  holds?: string;
  /** How an animal stands. */
  gait?: Gait;
  /** Without its fire, or whatever else is a part of it. */
  less?: string[];
  isLit?: boolean;
  /** Behind so many of its windows. */
  lamps?: Thing['lamps'];
  /** What they ride or sit in. */
  mount?: string;
  /** At so many moments of what they do again and again. */
  count?: number;
}
