/*
 * Draws three backdrops as strings of SVG: a farmyard by day, the inside of a hayloft, and
 * mountains passing far below. The scenes are functions of time and keep nothing between calls, so
 * a frame can be drawn on its own. Pieces are joined from back to front, and whatever comes later
 * in the sum covers what came before, so the order of the terms is the depth of the picture.
 */
import { place } from '../../../assets/src/lib/svg';
import { disc, fill, line, many, rect, shine, sky, sway, times } from './kit';
import { grass, HOURS, hills } from './lands';

/** Where a dragon is kept who is for sale: a yard by day, a loft full of hay, and what is far below it. */

const [RED, TRIM] = ['#B8413A', '#F6EAD8'];

/**
 * The origin is the middle of the foot and up is negative, so the roof ends at -318. barnyard sets
 * it down by that foot, at 0.92 on the right, or at half size on the left when hasBarn is false.
 */
const barn = () =>
  fill('M-190 0V-210L-120 -300H120L190 -210V0Z', RED) +
  fill('M-214 -200L-132 -318H132L214 -200L196 -188L122 -296H-122L-196 -188Z', TRIM) +
  fill('M-70 0V-130H70V0Z', '#7E2428') +
  line('M-70 0L70 -130M70 0L-70 -130M-70 0V-130H70V0M0 -130V0', TRIM, 9) +
  fill('M-34 -250V-190H34V-250Z', '#5E1E24') +
  line('M-34 -250V-190H34V-250Z', TRIM, 8);

/**
 * The y is where the pales end, and their tips reach 94 above it. barnyard passes 140 and then
 * lays its meadow from 128 down, which hides the lowest 12 of every pale and plants the fence in
 * the grass.
 */
const fence = (y: number) =>
  line(`M-1200 ${y - 62}H1200M-1200 ${y - 30}H1200`, '#FBF4E4', 11) +
  times(25, i => fill(`M${-1200 + i * 100 - 9} ${y}v-82l9 -12l9 12v82Z`, '#FBF4E4'));

/** By day, with hills behind the fence; without the barn where something else is to be seen as one. */
export const barnyard = (time: number, hasBarn = true) =>
  sky(HOURS.day.sky) +
  shine(-520, -330, 240, '#FFFBE0', 0.9) +
  times(3, i =>
    place(disc(0, 0, 90, '#FFFFFF', 26) + disc(-52, 12, 60, '#FFFFFF', 20) + disc(56, 10, 68, '#FFFFFF', 20), {
      x: -700 + i * 560 + 26 * sway(time, 1, i / 3),
      y: -330 + (i % 2) * 70,
    }),
  ) +
  hills(20, '#8FBF8A', 0) +
  hills(80, '#79AC62', 3) +
  (hasBarn ? place(barn(), { x: 560, y: 118, scale: 0.92 }) : place(barn(), { x: -640, y: 96, scale: 0.5 })) +
  fence(140) +
  rect(-1200, 128, 2400, 900, '#8DB85A') +
  fill('M-1200 236Q-500 170 0 196T1200 214V330Q500 366 0 346T-1200 356Z', '#D9BC84') +
  many(26, 7, ({ between }) => disc(between(-1000, 1000), between(232, 336), between(4, 12), '#C2A268', 3)) +
  grass(440, 90, 58, '#5E8E3A', time, 3) +
  many(22, 6, ({ between }, i) =>
    disc(between(-900, 900), between(376, 440), 7, ['#FFFFFF', '#F6C84A', '#E86A7A'][i % 3]!),
  );

/** Planks with the evening between them, and bales up to the roof. */
export const hayloft = (time: number) =>
  rect(-1200, -1200, 2400, 2400, '#6A4228') +
  times(
    25,
    i =>
      rect(-1200 + i * 98, -1200, 88, 2400, i % 3 ? '#7C5032' : '#744A2E') +
      line(`M${-1200 + i * 98 + 93} -1200V1200`, i % 4 ? '#4A2C1A' : '#F8C878', 4),
  ) +
  fill('M-150 -420H150V-190H-150Z', '#F8C27A') +
  fill('M-150 -250Q-60 -290 20 -250T150 -262V-190H-150Z', '#B8784E') +
  disc(52, -290, 34, '#FFF0C4') +
  line('M-150 -420H150V-190H-150ZM0 -420V-190M-150 -305H150', '#4A2C1A', 15) +
  fill('M-150 -190H150L620 420H-460Z', '#FFD690', { opacity: 0.16 + 0.03 * sway(time, 1) }) +
  times(9, i => {
    // The first five bales go to the left and the other four to the right. Bale 8 gets x = 400 + 2
    // * 190 = 780 and y = 200 - 130 = 70, which puts it right on top of bale 5. A bale is 124
    // high, so steps of 130 leave a thin gap.
    const [x, y] = [
      i < 5 ? -720 + (i % 3) * 190 : 400 + (i % 3) * 190,
      200 - Math.floor((i % 5) / 3) * 130 - (i === 4 ? 130 : 0),
    ];
    return (
      rect(x, y, 180, 124, '#E0AE4A', 12) +
      line(`M${x + 50} ${y + 4}V${y + 120}M${x + 130} ${y + 4}V${y + 120}`, '#A8742E', 7) +
      times(6, k => line(`M${x + 12} ${y + 16 + k * 18}h156`, '#C8923A', 4))
    );
  }) +
  fill('M-1200 300Q-700 230 -300 262T300 250T1200 290V1200H-1200Z', '#E6B854') +
  many(24, 12, ({ between }, i) =>
    disc(
      between(-500, 460) + 24 * sway(time, 1, i / 24),
      between(-240, 240) + 20 * sway(time, 1, i / 9),
      between(2, 5),
      '#FFE9B0',
      undefined,
      { opacity: 0.7 },
    ),
  );

/** One row of mountains that goes by, and comes again. */
const row = (time: number, rounds: number, y: number, high: number, colour: string, snow: string) => {
  // The distance between two copies. The outline is 940 across, from -470 to 470, so neighbours
  // overlap by 80 and no gap opens; a larger step than 940 would tear the row.
  const wide = 860;
  // How far the row has moved, from 0 to just under one step. Since the copies are alike, falling
  // back from 860 to 0 can't be seen. With whole rounds, time 1 shows the same as time 0; peaks
  // gives the near row two rounds and the far one a single round, for depth.
  const at = ((time * rounds) % 1) * wide;
  return times(5, i =>
    place(
      fill(`M-470 400L-190 ${-high * 0.66}L-60 ${-high * 0.36}L70 ${-high}L260 ${-high * 0.4}L470 400Z`, colour) +
        fill(
          `M70 ${-high}L-12 ${-high * 0.66}L30 ${-high * 0.7}L62 ${-high * 0.58}L104 ${-high * 0.72}L158 ${-high * 0.68}ZM-190 ${-high * 0.66}L-244 ${-high * 0.4}L-190 ${-high * 0.46}L-128 ${-high * 0.5}Z`,
          snow,
        ),
      { x: -wide * 2 + i * wide - at + wide * 0.5, y },
    ),
  );
};

/** From high above: peaks, and the mist between them. */
export const peaks = (time: number) =>
  sky(['#3E86C8', '#8CC4E8', '#F6E4C8'], -450, 260) +
  shine(420, -260, 330, '#FFF4CC', 0.9) +
  row(time, 1, 250, 300, '#9AB2D0', '#F4F8FF') +
  rect(-1200, 300, 2400, 900, '#DCE8F2', 0, { opacity: 0.6 }) +
  row(time, 2, 420, 260, '#6E8CB0', '#FFFFFF') +
  rect(-1200, 400, 2400, 900, '#E8F0F6', 0, { opacity: 0.7 });
