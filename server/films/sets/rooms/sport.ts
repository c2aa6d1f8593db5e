import { disc, fill, line, mixed, rect, shade, times } from './kit';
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

export const wallBars: Maker = m => ({
  drawing:
    times(9, i => rect(-170, -500 + i * 56, 340, 14, mixed(m.wood, '#FFFFFF', 0.2), 7)) +
    [-180, -6, 168].map(x => rect(x, -520, 16, 520, m.wood, 4)).join(''),
});

export const mats: Maker = m => ({
  drawing: times(4, i =>
    rect(-170 + (i % 2) * 12, -46 * (i + 1), 330, 42, i % 2 ? m.accent : shade(m.accent, 0.2), 12),
  ),
});

export const punchbag: Maker = m => ({
  drawing: line('M0 -1500V-620', '#6E6A84', 8),
  alive: seconds =>
    `<g transform="translate(0 -640) rotate(${(3 * Math.sin(seconds * 1.8)).toFixed(1)})">${line('M-36 30L0 0L36 30', '#6E6A84', 7) + rect(-52, 26, 104, 290, m.accent, 26) + rect(16, 26, 36, 290, shade(m.accent, 0.24), 26) + rect(-52, 110, 104, 14, m.pale) + disc(0, 316, 30, shade(m.accent, 0.2), 8)}</g>`,
});

/** Ropes around those who fight. */
export const ropes: Maker = m => ({
  isWide: true,
  drawing:
    [-620, 620].map(x => rect(x - 20, -330, 40, 330, m.accent, 8) + rect(x - 12, -350, 24, 24, '#E8E4F0', 5)).join('') +
    [-90, -180, -270].map((y, i) => rect(-2600, y, 5200, 13, i === 1 ? m.accent : m.pale, 6)).join('') +
    fill('M-2600 0H2600V34H-2600Z', m.accent),
});
