/*
 * Reads from a sentence how many candles there are, and draws a cake of three tiers with that many
 * on top, each flame flickering at its own point of the cycle.
 */
import { disc, fill, flame, place, rect, times } from '../kit';

/** What is on the table when somebody has a birthday. */

const NUMBERS = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten'];
/** "With six candles", "turns 6". */
export function candlesIn(told = '') {
  const [, said = ''] = /\b(\d{1,2}|one|two|three|four|five|six|seven|eight|nine|ten) candles?\b/i.exec(told) ?? [];
  // Digits come through `Number`; a word gives NaN and falls to its place in the list, so "six" is
  // 5 + 1. Without a match, -1 + 1 is 0, and the next line makes that 6.
  const count = Number(said) || NUMBERS.indexOf(said.toLowerCase()) + 1;
  return Math.min(12, count || 6);
}

/** Three floors and so many candles: some 560 wide and 520 high, on 0, 0. */
export function partyCake(clock: number, candles: number, isLit = true) {
  const floor = (y: number, wide: number, high: number, [dough, icing]: readonly [string, string], nth: number) =>
    rect(-wide / 2, y - high, wide, high, dough, 22) +
    fill(
      `M${-wide / 2} ${y - high + 20}Q${-wide / 2} ${y - high - 14} ${-wide / 2 + 30} ${y - high - 14}H${wide / 2 - 30}Q${wide / 2} ${y - high - 14} ${wide / 2} ${y - high + 20}${times(8, i => `q${-wide / 32} ${i % 2 ? 62 : 40} ${-wide / 16} 0t${-wide / 16} 0`)}Z`,
      icing,
    ) +
    times(7, i =>
      disc(
        -wide / 2 + ((i + 0.5) * wide) / 7,
        y - 30,
        14,
        ['#FFD95E', '#FFFFFF', '#7AC8FF', '#B08AF0'][(i + nth) % 4]!,
      ),
    );
  // Keeps the row on the top tier, which is 280 wide: 6 candles stand 34 apart, but 12 stand about
  // 20.8 apart and span some 229.
  const step = Math.min(34, 250 / candles);
  return (
    disc(0, 4, 340, '#F4F4FA', 40) +
    floor(0, 560, 170, ['#FFB8D0', '#FFFFFF'], 0) +
    floor(-170, 420, 140, ['#FFD9A8', '#FF8AB4'], 1) +
    floor(-310, 280, 110, ['#FFB8D0', '#FFFFFF'], 2) +
    times(candles, i => {
      const x = (i - (candles - 1) / 2) * step;
      return (
        rect(x - 7, -520, 14, 90, ['#7AC8FF', '#FFD95E', '#B08AF0'][i % 3]!, 5) +
        (isLit ? place(flame((clock * 1.2 + i * 0.23) % 1), { x, y: -514, scale: 0.42 }) : '')
      );
    })
  );
}
