/*
 * Builds an umbrella as SVG, anywhere between furled and open, and finds its colour in the told
 * text. A colour counts only when it stands directly before the word umbrella; otherwise the usual
 * one is looked up, which therefore has to be a key of TONES.
 */
import { disc, fill, line, mix, rect } from './kit';
import { TONES } from './pair';

/** The colour that an umbrella is told to have. */
export const umbrellaTone = (told: string, usual = 'red') =>
  TONES[/\b(red|blue|green|yellow|black|pink|white|purple|orange) umbrella/.exec(told)?.[1] ?? usual]!;

/** Open, or as it is carried; its handle is on 0, 0, and it is some 340 high. */
export function umbrella(tone: string, open = 1, drops = 0) {
  // Opening widens the canopy and lifts its rim from -60 to -196 together, while the top stays
  // put.
  const [wide, edge, dip] = [mix(20, 210, open), mix(-60, -196, open), mix(4, 20, open)];
  // Six scallops run from the right end back to the left, where the canopy's outline began. With
  // wide at 210 the first goes from 210 to 140.
  const rim = Array.from({ length: 6 }, (_, i) => {
    const [a, b] = [wide - (i * wide) / 3, wide - ((i + 1) * wide) / 3];
    return `Q${(a + b) / 2} ${edge - dip} ${b} ${edge}`;
  }).join('');
  const top = -314;
  return (
    line(`M0 ${top - 18}V24Q0 50 -22 50Q-40 48 -38 30`, '#8A5A3A', 9) +
    fill(
      `M${-wide} ${edge}Q${-wide * 0.92} ${mix(top + 60, top, open)} 0 ${top}Q${wide * 0.92} ${mix(top + 60, top, open)} ${wide} ${edge}${rim}Z`,
      tone,
    ) +
    fill(
      `M${wide / 3} ${edge}Q${wide * 0.36} ${top + 40} 0 ${top}Q${wide * 0.92} ${mix(top + 60, top, open)} ${wide} ${edge}Q${wide * 0.83} ${edge - dip} ${wide * 0.667} ${edge}Q${wide * 0.5} ${edge - dip} ${wide / 3} ${edge}Z`,
      '#150E28',
      { opacity: 0.2 },
    ) +
    line(
      `M${-wide / 3} ${edge}Q${-wide * 0.34} ${top + 40} 0 ${top}Q${wide * 0.34} ${top + 40} ${wide / 3} ${edge}`,
      '#150E28',
      4,
      { opacity: 0.35 },
    ) +
    (open < 0.3 ? rect(-wide - 2, -170, wide * 2 + 4, 15, '#F0E0C0', 4, { opacity: 1 - open * 3 }) : '') +
    (drops > 0 && open > 0.9
      ? Array.from({ length: 7 }, (_, i) => {
          // The beads are out of step by 0.37. One shrinks to nothing as it rises by 26, so its
          // jump back to the canopy is not seen.
          const own = (drops * 6 + i * 0.37) % 1;
          return disc(-180 + i * 60, -250 - 56 * Math.sin((i / 6) * Math.PI) - 26 * own, 5 * (1 - own), '#FFFFFF');
        }).join('')
      : '')
  );
}
