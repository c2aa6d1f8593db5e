/*
 * Still pieces for games and fights, each a maker that takes nothing but colours from the mood;
 * later shapes cover earlier ones.
 */
import { fill, line, mixed, rect, shade, times } from './kit';
import type { Maker } from './lit';

/** What gyms and rings have. */

export const hoop: Maker = m => ({
  drawing:
    rect(-110, -90, 220, 150, m.pale, 6) +
    rect(-110, -90, 220, 150, 'none', 6, { stroke: m.accent, strokeWidth: 9 }) +
    rect(-40, -30, 80, 60, 'none', 0, { stroke: m.accent, strokeWidth: 7 }) +
    line('M-44 40L-30 110M-16 40L-12 112M16 40L12 112M44 40L30 110M-40 66H40M-34 92H34', '#FFFFFF', 4) +
    line('M-48 38H48', '#F0702E', 11),
});

/**
 * The uprights come last so that they cover the ends of the rungs.
 */
export const wallBars: Maker = m => ({
  drawing:
    times(9, i => rect(-170, -500 + i * 56, 340, 14, mixed(m.wood, '#FFFFFF', 0.2), 7)) +
    [-180, -6, 168].map(x => rect(x, -520, 16, 520, m.wood, 4)).join(''),
});

/**
 * Mats 42 high in steps of 46 leave a gap of 4, and the odd ones are pushed 12 aside in another
 * tone, so that the pile can be told apart.
 */
export const mats: Maker = m => ({
  drawing: times(4, i =>
    rect(-170 + (i % 2) * 12, -46 * (i + 1), 330, 42, i % 2 ? m.accent : shade(m.accent, 0.2), 12),
  ),
});

/** Ropes around those who fight. */
export const ropes: Maker = m => ({
  isWide: true,
  drawing:
    [-620, 620].map(x => rect(x - 20, -330, 40, 330, m.accent, 8) + rect(x - 12, -350, 24, 24, '#E8E4F0', 5)).join('') +
    [-90, -180, -270].map((y, i) => rect(-2600, y, 5200, 13, i === 1 ? m.accent : m.pale, 6)).join('') +
    fill('M-2600 0H2600V34H-2600Z', m.accent),
});
