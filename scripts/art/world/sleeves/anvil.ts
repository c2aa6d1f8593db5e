/*
 * Hangs four swords and a lightning bolt beneath a dark anvil whose lower edge is a row of cloud
 * circles.
 */
import { circle } from '../../../../art/lib/path';
import { fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [RED, IRON, STEEL, BOLT] = ['#D8291F', '#1B1519', '#FFF3E2', '#FFC928'];

/**
 * The origin sits at the guard, with the tip 214 below, so y 686 puts a tip at 900.
 */
const sword = group(
  {},
  fill('M-17 0H17V176L0 214L-17 176Z', STEEL),
  fill('M-50 -24H50V4H-50Z', IRON),
  fill('M-11 -70H11V-24H-11Z', IRON),
);

/**
 * The bolt's flat top at y 520 is hidden only because the circles are painted after it.
 */
export const drawAnvilSongCover = () =>
  poster(
    RED,
    [216, 824].map(x => place(sword, { x, y: 686 })).join(''),
    [360, 680].map(x => place(sword, { x, y: 748 })).join(''),
    fill('M560 520L440 740H516L470 950L620 680H540L610 520Z', BOLT),
    fill('M40 176H300V130H900V292C760 296 690 330 690 430H350C346 330 230 300 40 176Z', IRON),
    fill(
      circle(222, 486, 92) +
        circle(354, 446, 124) +
        circle(520, 474, 130) +
        circle(686, 446, 124) +
        circle(818, 486, 92),
      IRON,
    ),
  );
