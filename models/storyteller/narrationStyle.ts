import { table } from '../../kit/table';
import type { ChatSettings } from '../../src/types/chatSettings';
import type { Turn } from './turn';

interface Manner {
  /** Length of replies, unless the player has chosen one. */
  length?: ChatSettings['responseLength'];
  /** Whether small events in a scene are mostly about the place or about the people. */
  eye?: 'place' | 'people';
}

const STYLES_BY_MODEL_GROUP: Readonly<Record<string, Manner>> = table({
  candle: { length: 'short', eye: 'people' },
  tallow: { eye: 'place' },
  'magpie-nest': { eye: 'people' },
  'hollow-bell': { length: 'short', eye: 'place' },
  'nine-moons': { length: 'long', eye: 'place' },
  'cartographer-pro': { length: 'long', eye: 'people' },
});

export const narrationStyleOfModel = ({ model }: Pick<Turn, 'model'>): Manner | undefined =>
  STYLES_BY_MODEL_GROUP[model?.modelGroup ?? ''];
