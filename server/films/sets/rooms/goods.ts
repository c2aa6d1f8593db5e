/*
 * Draws small goods as SVG strings in the colours of the mood: books, filled shelves, pictures, a
 * plant, a rug and a clock. Where measures can be chosen, a function takes them first and returns
 * the Maker that waits for the mood. Rows of books are made in one place and set into both
 * bookcase and shelves by a translated group. Up is negative y, and later shapes cover earlier
 * ones, so the order of the sums matters.
 */
import { disc, fill, line, many, mixed, rect, shade, times } from './kit';
import type { Maker, Mood } from './lit';

/** Shelves and what stands in them, pictures, plants, rugs. */

/** The few colours that small things have in a room. */
export const tones = (m: Mood) => [
  m.accent,
  m.pale,
  shade(m.accent, 0.35),
  mixed(m.wood, m.pale, 0.45),
  m.trim,
  shade(m.wood, 0.25),
];

/** Books side by side, as long as that; they stand on 0, 0. */
export const books = (m: Mood, wide: number, high: number, seed = 3) => {
  // The left edge of the next book, shared by all the calls that many makes below.
  let x = 0;
  const all = tones(m);
  // Books are 12 to 26 wide, so one try for every 14 is as a rule more than the row needs: 270
  // gives 20 tries, while 14 books of 19 would fill it.
  return many(Math.ceil(wide / 14), seed, ({ between, pick }) => {
    const [w, h, tone] = [between(12, 26), between(0.66, 0.96) * high, pick(all)];
    // A book too wide for the rest is left out without moving x, so a narrower one may still
    // follow. With 250 of 270 taken, a book of 24 is skipped and one of 15 still fits.
    if (x + w > wide) return '';
    x += w;
    // x already stands at the right edge, hence x - w. Drawing the book 2 narrower leaves a gap
    // before the next one.
    return rect(x - w, -h, w - 2, h, tone, 2) + rect(x - w + 3, -h * 0.82, w - 8, 5, mixed(tone, '#FFFFFF', 0.35));
  });
};

export const bookcase =
  (wide = 300, rows = 5, row = 104): Maker =>
  m => {
    // The extra 16 is the foot below the lowest board: 5 rows of 104 give 536, with boards from
    // -16 up to -432.
    const high = rows * row + 16;
    return {
      drawing:
        rect(-wide / 2, -high, wide, high, shade(m.wood, 0.42), 3) +
        times(rows, i => {
          const y = -i * row - 16;
          // At a width of 300 the rows of books are 270, 248 and 226 long, then 270 again, so
          // their ends do not line up. Books reach at most 0.96 * 88, about 84, and stay below the
          // next board, whose lower edge is 92 up. The row number in the seed gives each row its
          // own books.
          return (
            fill(`M${-wide / 2} ${y}h0`, 'none') +
            `<g transform="translate(${-wide / 2 + 14} ${y})">${books(m, wide - 30 - (i % 3) * 22, row - 16, i + Math.round(wide) + m.seed)}</g>` +
            rect(-wide / 2, y, wide, 12, m.wood)
          );
        }) +
        rect(-wide / 2 - 4, -high - 8, wide + 8, 20, m.wood, 3) +
        rect(-wide / 2, -high, 14, high, m.wood) +
        rect(wide / 2 - 14, -high, 14, high, shade(m.wood, 0.25)),
    };
  };

/** Boards on the wall with pots, jars or bottles; the lowest is at 0. */
export const shelves =
  (wide = 260, rows = 2, what: 'jars' | 'bottles' | 'plates' | 'bread' | 'books' = 'jars'): Maker =>
  m => ({
    drawing: times(rows, row => {
      const y = -row * 110;
      const all = tones(m);
      const things =
        what === 'books'
          ? `<g transform="translate(${-wide / 2 + 12} ${y})">${books(m, wide - 30, 84, row + 3)}</g>`
          : many(Math.floor(wide / 44), row + 5 + m.seed, ({ pick, between }, i) => {
              // Things stand 44 apart, the first 26 from the end: a width of 260 holds 5 of them,
              // from -104 to 72.
              const [x, tone] = [-wide / 2 + 26 + i * 44, pick(all)];
              if (what === 'bottles')
                return (
                  fill(
                    `M${x - 12} ${y}V${y - 44}Q${x - 12} ${y - 56} ${x - 5} ${y - 60}V${y - 82}H${x + 5}V${y - 60}Q${x + 12} ${y - 56} ${x + 12} ${y - 44}V${y}Z`,
                    tone,
                  ) + rect(x - 8, y - 36, 5, 26, '#FFFFFF', 2, { opacity: 0.3 })
                );
              if (what === 'plates')
                return disc(x, y - 26, 20, m.pale, 26) + disc(x, y - 26, 12, shade(m.pale, 0.1), 17);
              if (what === 'bread')
                return (
                  disc(x, y - 16, 24, '#D08A42', 17) +
                  line(`M${x - 8} ${y - 26}l8 10M${x + 4} ${y - 28}l8 10`, '#F2C07A', 4)
                );
              // Jars are what remains when no case above has returned. With its lid one is at most
              // 70 high, well under the next board 110 further up.
              const high = between(36, 62);
              return (
                rect(x - 15, y - high, 30, high, tone, 6) + rect(x - 12, y - high - 8, 24, 10, shade(tone, 0.3), 3)
              );
            });
      return (
        things +
        rect(-wide / 2, y, wide, 12, mixed(m.wood, '#FFFFFF', 0.08), 2) +
        rect(-wide / 2, y + 12, wide, 7, '#000000', 0, { opacity: 0.16 })
      );
    }),
  });

/**
 * The middle is at 0, 0, since it hangs. The frame is 12 wide because everything inside is drawn
 * 12 in from each edge; 'plain' adds nothing to the empty canvas.
 */
export const picture =
  (wide = 120, high = 150, what: 'land' | 'face' | 'plain' = 'land'): Maker =>
  m => ({
    drawing:
      rect(-wide / 2 + 6, -high / 2 + 8, wide, high, '#000000', 3, { opacity: 0.18 }) +
      rect(-wide / 2, -high / 2, wide, high, what === 'face' ? '#B98A3E' : m.wood, 3) +
      rect(-wide / 2 + 12, -high / 2 + 12, wide - 24, high - 24, mixed(m.pale, m.wall, 0.3)) +
      (what === 'land'
        ? fill(
            `M${-wide / 2 + 12} ${high / 2 - 12}V6Q0 ${-high * 0.24} ${wide / 2 - 12} ${high * 0.12}V${high / 2 - 12}Z`,
            m.accent,
          ) + disc(wide * 0.16, -high * 0.2, 10, '#FFF2C8')
        : what === 'face'
          ? rect(-wide / 2 + 12, -high / 2 + 12, wide - 24, high - 24, shade(m.wood, 0.5)) +
            fill(
              `M${-wide * 0.3} ${high / 2 - 12}Q${-wide * 0.28} ${high * 0.12} 0 ${high * 0.1}Q${wide * 0.28} ${high * 0.12} ${wide * 0.3} ${high / 2 - 12}Z`,
              m.accent,
            ) +
            disc(0, -high * 0.08, wide * 0.15, '#E0B090', wide * 0.19)
          : ''),
  });

/**
 * The six leaves all turn about one point 84 above the floor. The pot comes after them and begins
 * at -90, so it hides where they meet. Scaling is about 0, 0, which keeps the foot on the floor at
 * any size.
 */
export const plant =
  (size = 1): Maker =>
  m => ({
    drawing: `<g transform="scale(${size})">${[-64, -38, -14, 12, 36, 62]
      .map(
        (turn, i) =>
          `<g transform="translate(0 -84) rotate(${turn})">${fill('M0 0Q-34 -80 0 -180Q34 -80 0 0Z', i % 2 ? '#3E8A66' : '#2C6A56')}</g>`,
      )
      .join('')}${fill('M-44 -90H44L32 0H-32Z', m.accent)}${fill('M10 -90H44L32 0H6Z', shade(m.accent, 0.2))}</g>`,
  });

/** It lies on the floor: its middle is at 0, 0. */
export const rug =
  (wide = 620, colour?: string): Maker =>
  m => {
    const tone = colour ?? m.accent;
    // part shrinks the shape about its middle, so each smaller one leaves a border of the one
    // before. At 620 the whole rug is 260 to each side at the back and 360 at the front, as a
    // floor seen at a slant.
    const one = (part: number, fillWith: string) =>
      fill(
        `M${-wide * 0.42 * part} ${-60 * part}H${wide * 0.42 * part}L${wide * 0.58 * part} ${70 * part}H${-wide * 0.58 * part}Z`,
        fillWith,
      );
    return {
      drawing: one(1, shade(tone, 0.25)) + one(0.9, tone) + one(0.72, mixed(tone, m.pale, 0.3)) + one(0.66, tone),
    };
  };

export const clock: Maker = m => ({
  drawing:
    disc(0, 0, 46, m.wood) + disc(0, 0, 37, m.pale) + line('M0 0V-24M0 0L16 8', '#2A1E3A', 5) + disc(0, 0, 4, m.accent),
});
