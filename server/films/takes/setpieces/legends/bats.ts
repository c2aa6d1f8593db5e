/*
 * Draws a bat around 0, 0 whose wings follow the sine of beat while its body stays still.
 */
import { disc, fill } from '../../kit';

/** As one sees it before the moon: some 100 wide. */
export function bat(beat: number, colour = '#241830') {
  // Wing tips are at -10 - up, so they swing between -36 and 16.
  const up = 26 * Math.sin(beat);
  return (
    fill(
      `M0 -6C-20 ${-20 - up} -44 ${-24 - up} -66 ${-10 - up}C-56 ${-4 - up * 0.6} -50 4 -48 12C-36 2 -26 4 -20 16C-12 8 -6 8 0 14C6 8 12 8 20 16C26 4 36 2 48 12C50 4 56 ${-4 - up * 0.6} 66 ${-10 - up}C44 ${-24 - up} 20 ${-20 - up} 0 -6Z`,
      colour,
    ) +
    fill('M-10 -12L-8 -28L0 -18L8 -28L10 -12Z', colour) +
    disc(0, 0, 11, colour, 15) +
    disc(-4, -8, 2.4, '#FFE25A') +
    disc(4, -8, 2.4, '#FFE25A')
  );
}
