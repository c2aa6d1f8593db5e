/*
 * Finds a tool's icon by the tool's id.
 */
import type { Glyph } from '@/types/glyph';
import { table } from './table';

/**
 * Keys must equal the tool ids exactly, including case.
 */
const TOOL_ICONS: Readonly<Record<string, Glyph>> = table({
  'dice-roll': ['ion', 'dice-outline'],
  'stats-manager': ['ion', 'stats-chart-outline'],
  'character-manager': ['ion', 'person-add-outline'],
  'character-name-generator': ['ion', 'id-card-outline'],
  codex: ['ion', 'book-outline'],
  'story-ending': ['ion', 'flag-outline'],
  'scene-illustrator': ['ion', 'image-outline'],
});

/**
 * An id without an entry gets the construction icon, so callers needn't handle undefined.
 */
export const getToolIcon = (toolId: string): Glyph => TOOL_ICONS[toolId] ?? ['ion', 'construct-outline'];
