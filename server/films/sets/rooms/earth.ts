/*
 * Makes the large surroundings of caves, mines, domes and tents, and smaller things of straw,
 * stone and wood that stand in them. Pieces marked `isWide` fill the whole width themselves, and
 * `build` draws them once, while the others are repeated along the wall. Shapes are computed from
 * a few sizes, with chosen irregularities laid over a regular spacing. What shines gives `light`
 * and `glow` besides its `drawing`, taken from the same sizes so that they lie over it.
 */
import { disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { haze, rings } from './light';
import type { Maker } from './lit';

/** What is below the earth, in ice, and under cloth. */

/** Points of stone that hang from above: their roots are at `y`. */
export const stalactites =
  (y = -760, colour?: string): Maker =>
  m => {
    const tone = colour ?? shade(m.wall, 0.4);
    return {
      isWide: true,
      drawing:
        rect(-2600, -2400, 5200, 2400 + y, tone) +
        many(34, 7, ({ between }, i) => {
          // Points stand 156 apart, from -2600 to 2548, each moved by up to 30. Their roots begin
          // 10 above `y`, inside the slab of the same colour, so no seam shows.
          const [x, w, h] = [-2600 + i * 156 + between(-30, 30), between(70, 130), between(60, 260)];
          return fill(
            `M${x - w} ${y - 10}Q${x - w * 0.2} ${y + 10} ${x} ${y + h}Q${x + w * 0.2} ${y + 10} ${x + w} ${y - 10}Z`,
            tone,
          );
        }),
    };
  };

/** The way out, or what is beyond: light in a hole of that form. */
export const mouth =
  (wide = 520, high = 560, colour?: string): Maker =>
  m => {
    // One crooked outline in shares of `wide` and `high`, used for both the drawing and the light,
    // so the bright part fits the hole exactly.
    const shape = `M${-wide / 2} 0L${-wide * 0.46} ${-high * 0.5}L${-wide * 0.3} ${-high * 0.86}L${-wide * 0.04} ${-high}L${wide * 0.26} ${-high * 0.9}L${wide * 0.44} ${-high * 0.5}L${wide / 2} 0Z`;
    // Without a colour the hour decides. Every hour needs an entry here, or the tone would be
    // undefined.
    const tone = colour ?? { day: '#D8F0F4', dawn: '#FFD0BC', dusk: '#FFAA6E', night: '#4A62B8' }[m.hour];
    // The light also falls on the floor, down to 420 below the foot and wider as it comes nearer:
    // from 260 to 468 on each side at the usual width.
    return {
      drawing:
        fill(shape, tone) +
        fill(
          `M${-wide / 2} 0Q${-wide * 0.2} ${-high * 0.3} ${wide * 0.1} ${-high * 0.14}T${wide / 2} 0Z`,
          mixed(tone, '#3A5A80', 0.4),
        ),
      light:
        fill(shape, '#FFFFFF') +
        rings(0, -high * 0.5, high * 1.5, tone, 0.85) +
        fill(`M${-wide / 2} 0H${wide / 2}L${wide * 0.9} 420H${-wide * 0.9}Z`, tone, { opacity: 0.8 }),
      glow:
        haze(0, -high * 0.5, high * 0.9, tone, 0.35) +
        fill(`M${-wide * 0.4} ${-high * 0.7}H${wide * 0.4}L${wide * 0.9} 420H${-wide * 0.9}Z`, tone, { opacity: 0.1 }),
    };
  };

/** Stones that shine. */
export const crystals =
  (size = 1): Maker =>
  m => ({
    drawing: [
      [-70, 150, -18],
      [-20, 240, -4],
      [40, 190, 10],
      [86, 110, 24],
    ]
      .map(
        ([x, h, turn]) =>
          `<g transform="translate(${x! * size} 0) rotate(${turn}) scale(${size})">${fill(`M-28 0L-32 ${-h! * 0.76}L0 ${-h!}L32 ${-h! * 0.76}L28 0Z`, m.accent) + fill(`M0 ${-h!}L32 ${-h! * 0.76}L28 0H4Z`, shade(m.accent, 0.26)) + fill(`M-32 ${-h! * 0.76}L0 ${-h!}L-6 ${-h! * 0.66}Z`, mixed(m.accent, '#FFFFFF', 0.5))}</g>`,
      )
      .join(''),
    light: rings(0, -110 * size, 430 * size, m.accent, 0.85),
    glow: haze(0, -110 * size, 260 * size, m.accent, 0.4),
  });

/** Beams that hold up a gallery, so that one looks through them. */
export const props =
  (step = 700, high = 700): Maker =>
  m => ({
    isWide: true,
    drawing:
      times(7, i => {
        // The half step keeps the middle free: with 700 the nearest posts stand at -350 and 350,
        // not in front of whoever is at 0.
        const x = (i - 3) * step + step / 2;
        return (
          rect(x - 26, -high, 52, high, m.wood) +
          rect(x + 8, -high, 18, high, shade(m.wood, 0.26)) +
          line(
            `M${x - 20} ${-high + 130}L${x - 110} ${-high + 20}M${x + 20} ${-high + 130}L${x + 110} ${-high + 20}`,
            shade(m.wood, 0.1),
            26,
          )
        );
      }) +
      rect(-2600, -high - 44, 5200, 60, m.wood) +
      rect(-2600, -high + 4, 5200, 12, shade(m.wood, 0.34)),
  });

/**
 * The load comes last, so that it lies over the rim. The rail belongs to the piece and is repeated
 * with it.
 */
export const cart: Maker = m => ({
  drawing:
    line('M-1300 14H1300', '#6A6680', 9) +
    fill('M-110 -150H110L84 -36H-84Z', '#5A5670') +
    rect(-118, -160, 236, 18, '#7E7A96', 5) +
    disc(-50, -18, 25, '#3A364C') +
    disc(50, -18, 25, '#3A364C') +
    many(9, 5, ({ between }) => disc(between(-84, 84), -166, between(18, 32), m.accent, 19)),
});

/** Blocks of snow in a dome. */
export const dome =
  (colour: string): Maker =>
  () => ({
    isWide: true,
    drawing:
      rect(-2600, -2400, 5200, 2270, shade(colour, 0.3)) +
      disc(0, -130, 1020, colour, 800) +
      times(6, i =>
        disc(0, -130, 1020 - i * 10, 'none', 800 - i * 132, { stroke: shade(colour, 0.18), strokeWidth: 7 }),
      ) +
      many(54, 4, ({ between }, i) => {
        // Five rows between the six circles above. The angle stops short of 0 and of half a turn,
        // which keeps the joints off the ground.
        const [row, turn] = [i % 5, between(0.12, 3.02)];
        // Heights of this circle and the next, so a joint spans exactly one row: row 2 goes from
        // 536 to 404, and its width from 1000 to 990. The 132 and 10 must match the circles.
        const [a, b] = [800 - row * 132, 800 - (row + 1) * 132];
        return line(
          `M${Math.cos(turn) * (1020 - row * 10)} ${-130 - Math.sin(turn) * a}L${Math.cos(turn) * (1010 - row * 10)} ${-130 - Math.sin(turn) * b}`,
          shade(colour, 0.18),
          7,
        );
      }),
  });

/** Cloth over poles: it falls from a point above to both sides. */
export const canvas =
  (stripes = false): Maker =>
  m => ({
    isWide: true,
    drawing:
      rect(-2600, -2400, 5200, 2270, shade(m.wall, 0.3)) +
      times(16, i => {
        // Sixteen strips of 187.5 cover -1500 to 1500, with a seam at 0 below the peak. Roof, wall
        // and fringe count them alike, so the stripes run through all three.
        const at = (k: number) => -1500 + k * 187.5;
        return (
          fill(
            `M0 -1180L${at(i)} -330L${at(i + 1)} -330Z`,
            stripes && i % 2 ? m.accent : shade(m.wall, i % 2 ? 0.09 : 0),
          ) +
          fill(
            `M${at(i)} -330H${at(i + 1)}L${at(i + 1) * 1.03} -130H${at(i) * 1.03}Z`,
            stripes && i % 2 ? shade(m.accent, 0.16) : shade(m.wall, i % 2 ? 0.24 : 0.16),
          )
        );
      }) +
      times(16, i => fill(`M${-1500 + i * 187.5} -334h187.5l-40 40h-107Z`, stripes && i % 2 ? m.pale : m.accent)),
  });

export const straw =
  (wide = 420): Maker =>
  () => ({
    drawing:
      fill(`M${-wide / 2} 10Q${-wide * 0.3} -70 0 -84Q${wide * 0.3} -70 ${wide / 2} 10Z`, '#D9A84A') +
      many(Math.round(wide / 11), 7, ({ between }) => {
        // Stalks begin within 183 of the middle when the heap is 420 wide, so well inside its 210.
        // They may start up to 60 high in the middle, but only about 34 at the outermost.
        const x = between(-wide / 2.3, wide / 2.3);
        return line(
          `M${x} ${-between(0, 60 * (1 - Math.abs(x) / wide))}l${between(-26, 26)} ${between(-22, 6)}`,
          '#F4D27E',
          4,
        );
      }),
  });

export const bales: Maker = () => {
  const one = (x: number, y: number) =>
    rect(x, y - 100, 180, 100, '#D2A048', 10) +
    rect(x, y - 34, 180, 34, '#A87A38', 10) +
    line(`M${x + 50} ${y - 100}V${y}M${x + 130} ${y - 100}V${y}`, '#8A5E34', 6);
  // Two bales lie side by side with a gap of 10, and the third rests 100 higher across that gap.
  return { drawing: one(-190, 0) + one(0, 0) + one(-96, -100) };
};

/** Half doors with darkness behind them, where horses live. */
export const boxes =
  (count = 8, wide = 330): Maker =>
  m => ({
    drawing:
      times(count, i => {
        // Left edge of a box, with the row centred on 0: five of 400 go from -1000 to 1000. The
        // dark opening leaves 26 free on both sides, which is just what the posts cover.
        const x = (i - count / 2) * wide;
        return (
          rect(x + 26, -480, wide - 52, 480, '#2A1C28') +
          rect(x + 26, -220, wide - 52, 220, m.accent) +
          line(
            `M${x + 40} -20L${x + wide - 40} -200M${x + 40} -200L${x + wide - 40} -20`,
            mixed(m.accent, '#FFFFFF', 0.2),
            15,
          ) +
          rect(x - 26, -700, 52, 700, m.wood) +
          rect(x + 4, -700, 22, 700, shade(m.wood, 0.24))
        );
      }) + rect((-count * wide) / 2, -516, count * wide, 40, m.wood),
  });
