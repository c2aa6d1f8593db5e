/*
 * Draws a floating island as one string of SVG: three small drifting rocks, the main rock with its
 * houses and waterfall, then a bank of cloud and a soft light. The strings are joined from back to
 * front, so their order is the order of depth. Houses and fall sit inside the main rock's group
 * and ride its slow rise and sink with it.
 */
import { disc, fill, mix, place, shine, times } from '../../kit';
import { blend, type Land } from './kit';
import { fall } from './marks';
import { house } from './towns';

/** A piece of land that hangs in the air, with its own waterfall. */
export function island(land: Land): string {
  const { told, wide, high, now, tones, isTall } = land;
  const lift = 10 * Math.sin(now * 0.8);
  // The origin is the middle of the top edge and the tip hangs at y = h. The grass comes last and
  // is 4% wider, so it hides the seam and overhangs the stone.
  const rock = (w: number, h: number) =>
    fill(
      `M${-w} 0L${-w * 0.8} ${h * 0.3}L${-w * 0.5} ${h * 0.42}L${-w * 0.3} ${h * 0.8}L${-w * 0.06} ${h}L${w * 0.2} ${h * 0.66}L${w * 0.46} ${h * 0.5}L${w * 0.7} ${h * 0.24}L${w} 0Z`,
      blend('#8A6A62', tones.hills[2], 0.25),
    ) +
    fill(
      `M${w * 0.04} 0L${-w * 0.06} ${h}L${w * 0.2} ${h * 0.66}L${w * 0.46} ${h * 0.5}L${w * 0.7} ${h * 0.24}L${w} 0Z`,
      '#3A2448',
      { opacity: 0.26 },
    ) +
    fill(
      `M${-w * 1.04} 8Q${-w * 0.8} ${-h * 0.16} 0 ${-h * 0.15}Q${w * 0.8} ${-h * 0.16} ${w * 1.04} 8Q${w * 0.7} 40 ${w * 0.3} 22Q0 52 ${-w * 0.4} 24Q${-w * 0.8} 40 ${-w * 1.04} 8Z`,
      blend('#6DC25A', tones.dark, land.hour === 'night' ? 0.4 : 0.02),
    );
  const w = wide * (isTall ? 0.72 : 0.42);
  // Water is the default, and the words "no water" take it away. The fall runs lower than the
  // middle of the cloud bank painted over it, so it seems to sink into cloud.
  const hasFall = !/\bno water/.test(told);
  return (
    times(3, i =>
      place(rock(90 + i * 20, 130 + i * 20), {
        x: [-0.74, 0.76, 0.5][i]! * wide,
        y: [-0.5, -0.62, 0.62][i]! * high + 12 * Math.sin(now * 0.7 + i * 2),
        scale: 0.8 + i * 0.2,
      }),
    ) +
    place(
      rock(w, high * 0.62) +
        times(6, i =>
          place(house(i, land, 1.2), {
            x: mix(-0.7, 0.3, i / 5) * w,
            y: -20 - 22 * Math.sin((i / 5) * 3),
            scale: i % 2 ? 1.1 : 1.4,
          }),
        ) +
        (hasFall ? place(fall(land, 0, 0, high * 1.3, w * 0.2), { x: w * 0.66, y: -6 }) : ''),
      { y: high * 0.02 + lift },
    ) +
    times(9, i =>
      disc(
        mix(-1.2, 1.2, i / 8) * wide + 14 * Math.sin(now * 0.5 + i),
        high * (0.96 + 0.04 * Math.sin(i * 2)),
        110,
        tones.cloud,
        80,
        { opacity: 0.9 },
      ),
    ) +
    shine(0, -high * 0.3, wide * 0.6, tones.light, 0.12)
  );
}
