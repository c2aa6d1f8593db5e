import { table } from '../../kit/table';
import type { ChatSettings } from '../../src/types/chatSettings';
import type { Turn } from './turn';

interface Manner {
  /** How long its replies are while the player has not asked for another length. */
  length?: ChatSettings['responseLength'];
  /** What it looks at first when a moment goes on. */
  eye?: 'place' | 'people';
}

/** How the models on offer tell, by group; the others tell as this house does. */
const MANNERS: Readonly<Record<string, Manner>> = table({
  candle: { length: 'short', eye: 'people' },
  tallow: { eye: 'place' },
  'magpie-nest': { eye: 'people' },
  'hollow-bell': { length: 'short', eye: 'place' },
  'nine-moons': { length: 'long', eye: 'place' },
  'cartographer-pro': { length: 'long', eye: 'people' },
});

export const mannerOf = ({ model }: Pick<Turn, 'model'>): Manner | undefined => MANNERS[model?.modelGroup ?? ''];
