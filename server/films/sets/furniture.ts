import { makerFor } from './index';
import { furnishing } from './rooms';
import type { Where } from './set';

/**
 * What people sit at, lie on and work at, in the colours of their room: whoever does so has it drawn where they are, and not
 * where it stands in the place behind them.
 */
export interface Furniture {
  /** It stands on 0, 0 and is as large as people are. */
  drawing: string;
  /** How high one sits or lies on it, or things lie on it. */
  high: number;
  wide: number;
}

export type Use = 'chair' | 'armchair' | 'sofa' | 'stool' | 'bench' | 'bed' | 'table' | 'desk' | 'counter';

export const furnitureOf = (where: Where, use: Use): Furniture => furnishing(makerFor(where), where, use);
