/*
 * Draws things found indoors as SVG strings and lists them by name with their measures, for own.ts
 * to merge into its table. The two windows come from one function that takes the colours and a
 * ready string for the view; the others are written out in place. Shapes are joined in the order
 * they are painted, so a later one covers an earlier one. Each piece stands on y 0 with x 0 in its
 * middle, and up is negative.
 */
import { beam, stop } from '../../../../art/lib/svg';
import { table } from '../../../../kit/table';
import { disc, fill, line, rect, times } from '../../kit';
import type { Piece } from './own';

/** What rooms have, and nobody could do without who tells of them. */

/** A deep sill before the glass, on which there is room for a cat, a cake or a row of plants. */
function sill(sky: readonly [string, string], wall: string, frame: string, beyond: string): string {
  // Half the window's width, the top of the sill board and the top of the frame. `level` in both
  // entries below repeats the 118, and hills and roofs repeat the foot of the panes, -122, so they
  // have to move together.
  const [wide, sillAt, top] = [230, -118, -372];
  // `way` is -1 or 1 and multiplies only x, which mirrors one path into two curtains. The inner
  // edge goes from 176 at the rail to 226 by the sill, so the glass, which ends at 208, is free
  // lower down.
  const curtain = (way: number) =>
    fill(
      `M${way * 262} ${top - 14}H${way * 176}Q${way * 196} ${top + 120} ${way * 226} ${sillAt + 24}L${way * 268} ${sillAt + 30}Z`,
      '#D8744E',
    ) +
    line(`M${way * 238} ${top}Q${way * 236} ${top + 130} ${way * 250} ${sillAt + 20}`, '#B4573A', 6) +
    line(`M${way * 208} ${top}Q${way * 214} ${top + 110} ${way * 236} ${sillAt + 10}`, '#E8926A', 5);
  // The view goes in after the panes but before the middle bar, the glint and the curtains, which
  // must lie over it. The sill board comes last and covers the curtains' lower part.
  return (
    rect(-wide + 30, sillAt + 22, 2 * wide - 60, 96, wall, 4) +
    times(11, i => rect(-186 + i * 35, sillAt + 34, 22, 74, '#FFFFFF', 8, { opacity: 0.16 })) +
    rect(-wide + 6, top, 2 * wide - 12, sillAt - top, frame, 6) +
    [-1, 1]
      .map(way =>
        rect(
          way < 0 ? -wide + 22 : 8,
          top + 16,
          wide - 30,
          sillAt - top - 20,
          beam([stop(0, sky[0]), stop(1, sky[1])], 0, top, 0, sillAt),
        ),
      )
      .join('') +
    beyond +
    rect(-8, top + 8, 16, sillAt - top - 8, frame) +
    fill(`M-${wide - 22} ${sillAt - 4}L-${wide - 110} ${top + 16}H-60L-150 ${sillAt - 4}Z`, '#FFFFFF', {
      opacity: 0.2,
    }) +
    curtain(-1) +
    curtain(1) +
    line(`M-276 ${top - 16}H276`, '#7A4A34', 11) +
    rect(-wide - 26, sillAt, 2 * wide + 52, 24, '#FFF6E6', 5) +
    rect(-wide - 26, sillAt + 16, 2 * wide + 52, 9, '#D8C4A8', 4)
  );
}
/**
 * Two shapes, one for each pane: -208 to -8 and 8 to 208. The sun's glow reaches from 76 to 164,
 * just short of the curtain at 176.
 */
const hills =
  fill('M-208 -122V-170Q-150 -206 -90 -176Q-40 -150 -8 -178V-122Z', '#8AB86A') +
  fill('M8 -122V-176Q70 -210 128 -176Q170 -158 208 -186V-122Z', '#7AAC62') +
  disc(120, -306, 30, '#FFF2B4') +
  disc(120, -306, 44, '#FFF2B4', 44, { opacity: 0.35 });
/**
 * Remainders scatter the stars, so they fall the same way each time: for i = 5, 485 % 390 is 95
 * and 205 % 90 is 25, which gives -95, -325. None comes lower than -261, above the highest roof at
 * -226.
 */
const roofs =
  fill('M-208 -122V-190L-164 -222L-120 -190V-160L-84 -186L-46 -160V-122Z', '#1C2444') +
  fill('M8 -122V-176L60 -212L112 -176V-198L156 -226L208 -190V-122Z', '#1C2444') +
  rect(-172, -178, 14, 18, '#FFD67A') +
  rect(52, -170, 14, 18, '#FFD67A') +
  disc(-110, -316, 24, '#F6F0D8') +
  times(9, i => disc(-190 + ((i * 97) % 390), -350 + ((i * 41) % 90), 2.4, '#FFFFFF'));

/**
 * Each piece here needs its `tall`, for the drawings share no scale: by its height of 394 a
 * windowsill would be 3.94 grown people, not 0.98. In `head` y counts upwards, so the duck's 84 is
 * -84 in its drawing.
 */
export const indoors: Readonly<Record<string, Piece>> = table({
  windowsill: {
    wide: 560,
    high: 394,
    tall: 0.98,
    level: 118,
    drawing: sill(['#9ED8F0', '#FFF0CC'], '#C8B49C', '#FFFDF6', hills),
  },
  nightsill: {
    wide: 560,
    high: 394,
    tall: 0.98,
    level: 118,
    drawing: sill(['#141C44', '#41507E'], '#7A6E86', '#CFC6D8', roofs),
  },
  microwave: {
    wide: 150,
    high: 92,
    tall: 0.3,
    drawing:
      rect(-72, -90, 144, 86, '#E4E8EE', 8) +
      rect(-72, -20, 144, 16, '#C2C8D2', 6) +
      rect(-62, -80, 94, 58, '#20242E', 5) +
      fill('M-54 -30L-24 -76H-4L-34 -30Z', '#FFFFFF', { opacity: 0.16 }) +
      line('M38 -78V-26', '#8E98A8', 5) +
      rect(46, -80, 20, 13, '#2E8A5A', 2) +
      times(6, i => disc(50 + (i % 2) * 12, -56 + Math.floor(i / 2) * 11, 3.4, '#8E98A8')) +
      rect(-60, -4, 14, 4, '#5A6070') +
      rect(46, -4, 14, 4, '#5A6070'),
  },
  rubberduck: {
    wide: 120,
    high: 112,
    tall: 0.26,
    head: [22, 84],
    drawing:
      fill('M-56 -34Q-62 -62 -46 -58Q-30 -44 -6 -50Q4 -58 44 -46Q58 -30 44 -12Q26 0 -8 0Q-46 0 -56 -34Z', '#F8C62A') +
      disc(22, -78, 31, '#FFD84A') +
      fill('M46 -82Q66 -86 70 -76Q64 -66 46 -68Z', '#F0782E') +
      disc(31, -86, 5.4, '#1E1A28') +
      disc(33, -88, 1.8, '#FFFFFF') +
      fill('M-30 -38Q-8 -46 10 -32Q4 -14 -16 -14Q-32 -20 -30 -38Z', '#E8AE1E') +
      fill('M2 -100Q8 -112 22 -108Q12 -104 10 -98Z', '#FFE88A'),
  },
  robovac: {
    wide: 130,
    high: 34,
    tall: 0.1,
    drawing:
      rect(-60, -26, 120, 20, '#3A3F4E', 9) +
      rect(-60, -28, 120, 9, '#5A6074', 5) +
      disc(0, -30, 14, '#2A2E3A', 5) +
      disc(38, -24, 4, '#5AE08A', 3) +
      disc(-38, -4, 6, '#20222C') +
      disc(38, -4, 6, '#20222C') +
      line('M54 -4L66 -1M54 -6L67 -7', '#C8CCD8', 2.4),
  },
  napkin: {
    wide: 110,
    high: 34,
    tall: 0.1,
    drawing:
      fill('M-54 0Q-48 -20 -20 -22Q4 -36 24 -22Q46 -20 54 0Z', '#FFFFFF') +
      line('M-30 -4Q-20 -18 -2 -20M10 -4Q20 -16 34 -16', '#D4D8E4', 3.4) +
      line('M-50 -3H50', '#C8403A', 2.6),
  },
  whiteboard: {
    wide: 220,
    high: 180,
    tall: 1.1,
    drawing:
      line('M-80 0L-66 -60M80 0L66 -60', '#8E98A8', 6) +
      rect(-106, -176, 212, 122, '#B8C0CC', 5) +
      rect(-99, -169, 198, 108, '#FDFEFF') +
      line('M-80 -84L-44 -108L-14 -96L26 -140L70 -152', '#D8403A', 5) +
      line('M-84 -156V-76H84', '#3A4A6A', 3.4) +
      rect(-40, -58, 60, 5, '#8E98A8', 2),
  },
});
