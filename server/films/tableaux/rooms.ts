import { place } from '../../../assets/src/lib/svg';
import { fill, line, rect, shine, times } from './kit';

/** What stands behind people in several rooms, or on their tables. */

/** Books up to the ceiling; the first of so many cases has its middle at `from`. */
export const shelves = (from: number, count: number) =>
  times(count, c =>
    place(
      rect(-122, -470, 244, 760, '#6E4432') +
        times(
          5,
          r =>
            rect(-108, -450 + r * 146, 216, 132, '#4A2C26') +
            times(9, i => {
              const high = 92 + ((i * 37 + r * 19 + c * 11) % 5) * 7;
              return rect(
                -104 + i * 23,
                -318 + r * 146 - high,
                20,
                high,
                ['#A83E44', '#2E6A72', '#D89A3E', '#5E4A86', '#4E7A52', '#B86A3E'][(i * 5 + r + c) % 6]!,
                2,
              );
            }),
        ),
      { x: from + c * 262 },
    ),
  );

/** On a table, 126 high, and lit. */
export const greenLamp = (x: number, y: number) =>
  place(
    rect(-34, -8, 68, 10, '#B8863E', 4) +
      line('M0 -8V-84', '#B8863E', 8) +
      fill('M-70 -78Q-60 -124 0 -126Q60 -124 70 -78Z', '#3E8A5E') +
      rect(-70, -82, 140, 9, '#FFF0B0', 4) +
      shine(0, -60, 260, '#FFE9A8', 0.6),
    { x, y },
  );
