/*
 * These makers build SVG markup, as strings, for columns, vaults, windows, tombs and other stone
 * furnishings. Each export is either a Maker or a function that takes sizes and returns one, so
 * nothing is drawn until the Maker is called with the room's values `m`. The result has a
 * `drawing`, and some pieces add `light`, `glow` or an `alive` function that redraws moving flames
 * for a given number of seconds. Heights are negative because y grows downwards in SVG. Parts
 * joined later are painted over earlier ones, so the order of the strings matters. No piece keeps
 * state between calls.
 */
import { clipTo, disc, fill, lamp, line, many, mixed, rect, shade, stop, times } from './kit';
import { flames, haze, rings } from './light';
import type { Maker } from './lit';

/** What castles, churches and tombs are made of. All of it stands on 0, 0 unless it hangs. */

/** A column so wide, up to the vault. */
export const column =
  (wide = 110, high = 900, kind: 'round' | 'lotus' | 'plain' = 'round'): Maker =>
  m => {
    // Half the width, so the shaft is centred on x = 0. The default 110 gives 55: the shaft runs
    // from -55 to 55 and its dark strip from 16.5 to 55.
    const w = wide / 2;
    const stone = m.trim;
    // The shaft and its two side strips come first, then the foot and the capital, which have to
    // cover the ends of the strips. For the lotus, the three bands sit below the flower at -710,
    // -664 and -618 when `high` is 900.
    return {
      drawing:
        fill(`M${-w} 0V${-high}H${w}V0Z`, stone) +
        rect(w * 0.3, -high, w * 0.7, high, shade(stone, 0.22)) +
        rect(-w, -high, w * 0.28, high, mixed(stone, '#FFFFFF', 0.14)) +
        rect(-w - 22, -34, wide + 44, 34, shade(stone, 0.1), 4) +
        rect(-w - 12, -62, wide + 24, 30, mixed(stone, '#FFFFFF', 0.06), 8) +
        (kind === 'lotus'
          ? fill(
              `M${-w} ${-high + 170}Q${-w - 10} ${-high + 60} ${-w - 60} ${-high}H${w + 60}Q${w + 10} ${-high + 60} ${w} ${-high + 170}Z`,
              m.accent,
            ) + times(3, i => rect(-w, -high + 190 + i * 46, wide, 16, i % 2 ? m.pale : m.accent))
          : fill(
              `M${-w} ${-high + 60}L${-w - 34} ${-high}H${w + 34}L${w} ${-high + 60}Z`,
              mixed(stone, '#FFFFFF', 0.08),
            ) + rect(-w - 40, -high - 30, wide + 80, 34, stone)),
    };
  };

/** Arches side by side with darkness or light behind them: `wide` from the middle of one column to the next. */
export const arcade =
  (count: number, wide: number, high: number, behind?: string): Maker =>
  m => ({
    drawing: times(count, i => {
      // The left edge of bay i, chosen so the whole row is centred. Three bays of 200 start at
      // -300, -100 and 100, and the last ends at 300.
      const x = (i - count / 2) * wide;
      // The opening is inset by 14% on both sides, which leaves 72% of the bay, and the radius is
      // half of that. This makes the arc an exact semicircle with its top at -high, so change the
      // insets and the radius together.
      const [a, b, r] = [x + wide * 0.14, x + wide * 0.86, wide * 0.36];
      // The pale shape is 16 larger all round and is painted first, so the opening laid on it
      // leaves a rim 16 wide. Neighbouring rims have 0.28 * wide - 32 between them: 24 for a bay
      // of 200, and they overlap once bays are narrower than about 115.
      return (
        fill(
          `M${a - 16} 0V${-high + r}A${r + 16} ${r + 16} 0 0 1 ${b + 16} ${-high + r}V0Z`,
          mixed(m.trim, '#FFFFFF', 0.1),
        ) + fill(`M${a} 0V${-high + r}A${r} ${r} 0 0 1 ${b} ${-high + r}V0Z`, behind ?? shade(m.wall, 0.6))
      );
    }),
  });

/** The ribs of a vault, over everything that is there. */
export const vault =
  (count: number, wide: number, y: number): Maker =>
  m => ({
    drawing: times(count, i => {
      const x = (i - count / 2) * wide;
      // The fill follows the rib and then closes upwards at a fixed -2300, hiding what was painted
      // above the arch. The rib line repeats the same curve, so both paths must change together.
      // With `wide` 400 and y -600, the ribs spring from -560 and meet at -888.
      return (
        fill(
          `M${x} ${y + 40}Q${x + wide * 0.06} ${y - wide * 0.62} ${x + wide / 2} ${y - wide * 0.72}Q${x + wide * 0.94} ${y - wide * 0.62} ${x + wide} ${y + 40}V-2300H${x}Z`,
          shade(m.wall, 0.3),
        ) +
        line(
          `M${x} ${y + 40}Q${x + wide * 0.06} ${y - wide * 0.62} ${x + wide / 2} ${y - wide * 0.72}Q${x + wide * 0.94} ${y - wide * 0.62} ${x + wide} ${y + 40}`,
          m.trim,
          24,
        )
      );
    }),
  });

/** It hangs from 0, 0. */
export const banner =
  (high = 360, sign: 'crown' | 'cross' | 'sun' | 'none' = 'crown'): Maker =>
  m => ({
    drawing:
      rect(-66, -8, 132, 10, shade(m.wood, 0.2), 5) +
      fill(`M-54 0H54V${high}L0 ${high - 46}L-54 ${high}Z`, m.accent) +
      fill(`M24 0H54V${high}L24 ${high - 26}Z`, shade(m.accent, 0.22)) +
      rect(-54, 22, 108, 7, '#E6B85A') +
      (sign === 'crown'
        ? fill('M-28 148V112L-14 128L0 104L14 128L28 112V148Z', '#E6B85A')
        : sign === 'cross'
          ? rect(-6, 96, 12, 76, '#E6B85A') + rect(-26, 116, 52, 12, '#E6B85A')
          : sign === 'sun'
            ? disc(0, 128, 22, '#E6B85A')
            : ''),
  });

/**
 * Painted from back to front: steps, high back, cloth panel, seat, then the arms, which overlap
 * the ends of the seat. The golds and browns are fixed, while steps, cloth and light take their
 * colours from the room.
 */
export const throne: Maker = m => ({
  drawing:
    fill('M-250 0H250L214 -34H-214Z', shade(m.trim, 0.2)) +
    rect(-214, -62, 428, 30, m.trim) +
    fill('M-96 -60V-470L-70 -430L-40 -500L0 -560L40 -500L70 -430L96 -470V-60Z', '#C9933E') +
    fill('M40 -500L70 -430L96 -470V-60H60Z', '#8E5E34') +
    fill('M-62 -150V-400Q0 -470 62 -400V-150Z', m.accent) +
    disc(0, -500, 13, m.accent) +
    rect(-104, -176, 208, 42, mixed(m.accent, '#FFFFFF', 0.1), 10) +
    rect(-90, -140, 180, 78, '#9C6A36') +
    rect(-128, -246, 40, 186, '#C9933E', 12) +
    rect(88, -246, 40, 186, '#8E5E34', 12),
  light: rings(0, -360, 560, m.lamp, 0.85),
});

/** Iron bars before everything behind them. */
export const bars =
  (wide: number, high: number, step = 62): Maker =>
  () => ({
    drawing:
      times(
        Math.ceil(wide / step) + 1,
        i =>
          rect(-wide / 2 + i * step - 6, -high, 12, high, '#2C2A3E') +
          rect(-wide / 2 + i * step - 6, -high, 4, high, '#5A5872'),
      ) +
      rect(-wide / 2, -high * 0.92, wide, 14, '#2C2A3E') +
      rect(-wide / 2, -high * 0.4, wide, 14, '#2C2A3E'),
  });

/** Chains that hang from 0, 0, with what they held. */
export const chains: Maker = () => ({
  drawing: [-44, 44]
    .map(
      x =>
        times(9, i => disc(x, i * 20, i % 2 ? 5 : 8, 'none', 11, { stroke: '#4A4860', strokeWidth: 5 })) +
        disc(x, 192, 20, 'none', 16, { stroke: '#5E5C78', strokeWidth: 8 }),
    )
    .join(''),
});

/** A lamp of many candles that hangs from so high above. */
export const chandelier =
  (wide = 300, r = 760): Maker =>
  m => {
    // Candle positions as fractions of half the width. Arms, candles, haze and flames all read
    // this list, which keeps every flame on its candle. A width of 300 puts them at -150, -90,
    // -30, 30, 90 and 150.
    const arms = [-1, -0.6, -0.2, 0.2, 0.6, 1];
    // When `m.isOut` is set, the metal and candles are still drawn, but the light has strength 0,
    // the glow is empty and there is no `alive` function. Otherwise the last figure of each flame
    // disc swings between 12 and 16, and the i * 2 offset keeps neighbours from flickering in
    // step.
    return {
      drawing:
        line('M0 -1500V-70', '#8E6A3E', 7) +
        line(arms.map(a => `M0 -60Q${a * wide * 0.3} 36 ${(a * wide) / 2} -20`).join(''), '#D9A44E', 8) +
        disc(0, -56, 18, '#D9A44E') +
        arms
          .map(a => rect((a * wide) / 2 - 7, -62, 14, 42, '#FFF2D2', 2) + disc((a * wide) / 2, -18, 17, '#D9A44E', 6))
          .join(''),
      light: rings(0, 0, r, m.lamp, m.isOut ? 0 : 0.95, r * 0.8),
      glow: m.isOut ? '' : arms.map(a => haze((a * wide) / 2, -78, 70, '#FFC25E', 0.8)).join(''),
      alive: m.isOut
        ? undefined
        : seconds =>
            arms
              .map((a, i) => disc((a * wide) / 2, -76, 7, '#FFF0B0', 14 + 2 * Math.sin(seconds * 9 + i * 2)))
              .join(''),
    };
  };

/** Coals in an iron bowl on feet. */
export const brazier: Maker = () => ({
  drawing:
    line('M-30 0L-8 -120M30 0L8 -120', '#2A2438', 11) +
    fill('M-66 -180H66Q54 -110 0 -110Q-54 -110 -66 -180Z', '#3A3248') +
    rect(-72, -188, 144, 14, '#544A66', 6),
  light: rings(0, -230, 560, '#FFB066', 1),
  glow: haze(0, -230, 260, '#FF7A2E', 0.55),
  // The shift of -178 lifts the flames from their own origin into the rim, which spans -188 to
  // -174. If the bowl's height changes, this must follow.
  alive: seconds => `<g transform="translate(0 -178)">${flames(seconds, 96, 130)}</g>`,
});

/** Coloured glass: its foot is at 0, 0. */
export const stained =
  (wide = 200, high = 560, seed = 2): Maker =>
  m => {
    const w = wide / 2;
    // A pointed arch used for the frame, the clipping and the light, so the three stay aligned.
    // The defaults give straight sides up to -400 and a tip at -560. The sides only have a height
    // above the foot while `high` is more than 0.8 * wide.
    const shape = `M${-w} 0V${-high + wide * 0.8}Q${-w} ${-high + wide * 0.24} 0 ${-high}Q${w} ${-high + wide * 0.24} ${w} ${-high + wide * 0.8}V0Z`;
    // The order counts: the first colour backs the panes, the second and third make the roundel,
    // and the first four are thrown on the floor.
    const all = ['#3C62C8', '#D8454E', '#F0B23E', '#2E9A8A', '#8A4EC0', '#F4E2B0'];
    const isDark = m.hour === 'night';
    // Two panes for each row of 70, rounded up so the rows reach the top: a height of 560 gives 8
    // rows and 16 panes. What juts out of the arch is clipped later.
    const pieces = many(Math.ceil(high / 70) * 2, seed, ({ pick }, i) => {
      const [row, side] = [Math.floor(i / 2), i % 2];
      // Each pane slopes up from the middle to the side by 34, just as the lead lines do, so their
      // edges meet. Pane 5 is row 2 on the right: with w = 100 its lower edge runs from 0, -140 to
      // 100, -174. The gap under the lowest row shows the backing colour.
      return fill(
        `M0 ${-row * 70}L${(side ? 1 : -1) * w} ${-row * 70 - 34}V${-row * 70 - 104}L0 ${-row * 70 - 70}Z`,
        pick(all),
      );
    });
    // The frame's stroke is centred on the outline, so the glass painted over it hides the inner
    // half and about 17 of its 34 remains visible. Night only lowers the opacities and tints the
    // light; the glass itself keeps its colours.
    return {
      drawing:
        fill(shape, shade(m.trim, 0.2), { stroke: mixed(m.trim, '#FFFFFF', 0.14), strokeWidth: 34 }) +
        clipped(
          shape,
          rect(-w, -high, wide, high, all[0]!) +
            pieces +
            disc(0, -high * 0.62, w * 0.62, all[2]!) +
            disc(0, -high * 0.62, w * 0.4, all[1]!),
        ) +
        line(
          `M0 0V${-high}${times(Math.ceil(high / 70), i => `M${-w} ${-i * 70 - 34}L0 ${-i * 70}L${w} ${-i * 70 - 34}`)}`,
          '#221A3A',
          6,
        ),
      light:
        fill(shape, isDark ? '#6E78C0' : '#FFFFFF') +
        rings(0, -high / 2, high, m.sun, isDark ? 0.25 : 0.5) +
        // Its colours lie on the floor.
        times(4, i =>
          fill(`M${-w * 0.8 + i * w * 0.5 + 120} 250h${w * 0.44}l40 90h${-w * 0.5}Z`, all[i]!, {
            opacity: isDark ? 0.3 : 0.75,
          }),
        ),
      glow: fill(
        `M${-w} ${-high}H${w}L${w + 300} 400H${w - 40}Z`,
        lamp([stop(0, m.sun, 0.9), stop(1, m.sun, 0)], 0, -high * 0.5, high * 1.3),
        { opacity: isDark ? 0.1 : 0.2 },
      ),
    };
  };
/**
 * Hides whatever part of `drawing` lies outside `shape`. As a const below its user it exists only
 * once the module has loaded, so a window's Maker must not be run while this module is still being
 * evaluated.
 */
const clipped = (shape: string, drawing: string) => `<g clip-path="${clipTo(shape)}">${drawing}</g>`;

/**
 * Seen from the side, and not centred: the first bench starts at 0 and the others follow to the
 * right every 130. Three of them end at 356, so leave room on that side when placing them.
 */
export const pews =
  (count = 3): Maker =>
  m => ({
    drawing: times(count, i => {
      const x = i * 130;
      return fill(
        `M${x} 0V-190Q${x + 4} -210 ${x + 24} -210H${x + 40}V-110H${x + 96}V0H${x + 80}V-88H${x + 40}V0Z`,
        i % 2 ? m.wood : shade(m.wood, 0.12),
      );
    }),
  });

/**
 * The cloth is painted after the block and reaches 16 past it on both sides. The cross ends at
 * -180, exactly the cloth's upper edge, so the two must move together.
 */
export const altar: Maker = m => ({
  drawing:
    rect(-190, -20, 380, 20, shade(m.trim, 0.2)) +
    rect(-150, -170, 300, 150, mixed(m.trim, '#FFFFFF', 0.12)) +
    fill('M-166 -180H166V-120L150 -60L132 -120H-132L-150 -60L-166 -120Z', m.pale) +
    rect(-5, -300, 10, 120, '#E0B04E') +
    rect(-30, -270, 60, 10, '#E0B04E'),
});

export const sarcophagus =
  (kind: 'stone' | 'gold' = 'stone'): Maker =>
  m => {
    const tone = kind === 'gold' ? '#D9A23E' : mixed(m.trim, '#FFFFFF', 0.12);
    // The two kinds share base, body and lid edge. Gold adds five upright panels on the body, from
    // -180 to 166, alternating blue and accent; stone instead gets a raised shape on the lid,
    // starting from its top at -176.
    return {
      drawing:
        rect(-230, -24, 460, 24, shade(m.trim, 0.3)) +
        fill('M-210 -24L-196 -150H196L210 -24Z', tone) +
        fill('M90 -150H196L210 -24H96Z', shade(tone, 0.2)) +
        rect(-216, -176, 432, 30, mixed(tone, '#FFFFFF', 0.14), 6) +
        (kind === 'gold'
          ? times(5, i => rect(-180 + i * 78, -140, 34, 108, i % 2 ? m.accent : '#2E5AA8', 4))
          : fill('M-170 -176Q-150 -216 -110 -206Q60 -230 170 -176Z', tone) +
            fill('M0 -217Q100 -214 170 -176H0Z', shade(tone, 0.14))),
    };
  };

/** Signs in rows, as old tombs have them. */
export const glyphs =
  (wide: number, rows: number): Maker =>
  m => ({
    drawing: many(Math.floor(wide / 54) * rows, 8, ({ pick }, i) => {
      // Turns the running number into a column and a row, with rows growing upwards from 0. A
      // width of 540 has 10 columns, so sign 23 is in column 3 of row 2, at -108, -156. Width left
      // over beyond whole columns of 54 stays empty on the right.
      const [x, y] = [(i % Math.floor(wide / 54)) * 54 - wide / 2, -Math.floor(i / Math.floor(wide / 54)) * 78];
      const tone = shade(m.wall, 0.32);
      // The choices are functions, so only the picked sign is built, by the call at the end. Their
      // shapes stay within a cell of 54 by 78, which a new sign should also do to keep clear of
      // its neighbours.
      return `<g transform="translate(${x} ${y})">${pick([
        () => disc(20, -24, 15, 'none', 10, { stroke: tone, strokeWidth: 6 }) + disc(20, -24, 5, tone),
        () => fill('M4 -4Q10 -44 26 -44L40 -36L28 -32Q32 -14 40 -4Z', tone),
        () => line('M4 -14l8 -10l8 10l8 -10l8 10', tone, 6),
        () =>
          rect(16, -44, 8, 40, tone) +
          disc(20, -46, 9, 'none', 11, { stroke: tone, strokeWidth: 6 }) +
          rect(6, -32, 28, 7, tone),
        () => rect(6, -40, 28, 34, 'none', 2, { stroke: tone, strokeWidth: 6 }),
      ])()}</g>`;
    }),
  });

/**
 * The figure stands on the slab at -104, so plinth and robe must be moved together. The sword
 * follows the arms in the string and therefore lies over the hands, and the crown comes last to
 * cover the top of the head.
 */
export const statue: Maker = m => {
  const tone = mixed(m.trim, '#FFFFFF', 0.24);
  const dark = shade(tone, 0.24);
  return {
    drawing:
      rect(-90, -90, 180, 90, m.trim) +
      rect(24, -90, 66, 90, shade(m.trim, 0.2)) +
      rect(-104, -104, 208, 22, tone, 3) +
      // A robe in folds, hands on the hilt of a sword, and a crown.
      fill('M-74 -104L-58 -300Q-84 -330 -76 -390Q-70 -424 -30 -430H30Q70 -424 76 -390Q84 -330 58 -300L74 -104Z', tone) +
      fill('M18 -430H30Q70 -424 76 -390Q84 -330 58 -300L74 -104H34L28 -300Q40 -380 18 -430Z', dark) +
      line('M-40 -290L-48 -112M-14 -280L-16 -112M12 -290L16 -112', dark, 6) +
      line('M-62 -370Q-60 -310 -6 -306M62 -370Q60 -310 6 -306', shade(tone, 0.1), 24) +
      rect(-5, -350, 10, 240, mixed(tone, '#FFFFFF', 0.35)) +
      rect(-28, -330, 56, 9, mixed(tone, '#FFFFFF', 0.35), 3) +
      rect(-13, -452, 26, 34, dark) +
      disc(0, -476, 30, tone, 38) +
      fill('M4 -514Q30 -508 30 -476Q30 -440 4 -438Q18 -476 4 -514Z', dark) +
      fill('M-30 -492V-540L-15 -518L0 -546L15 -518L30 -540V-492Z', mixed(tone, '#FFFFFF', 0.2)),
  };
};

/**
 * Left halves are lighter than right ones, as if lit from the left. The steel has fixed colours,
 * while stand, shaft and plume follow the room. The spear beside the suit reaches -620, well above
 * the helmet, so it sets the height this piece needs.
 */
export const armour: Maker = m => ({
  drawing:
    rect(-60, -24, 120, 24, m.wood, 3) +
    fill('M-34 -24L-30 -220H-4L-6 -24ZM34 -24L30 -220H4L6 -24Z', '#8A93AC') +
    fill('M-52 -380Q0 -410 52 -380L38 -210H-38Z', '#A8B2C8') +
    fill('M10 -394Q40 -390 52 -380L38 -210H14Z', '#6E7896') +
    disc(-56, -366, 24, '#8A93AC') +
    disc(56, -366, 24, '#6E7896') +
    fill('M-30 -396V-440Q-30 -478 0 -478Q30 -478 30 -440V-396Z', '#A8B2C8') +
    rect(-24, -444, 48, 8, '#1E1A30') +
    fill('M0 -476Q-4 -530 -46 -512Q-20 -500 0 -476Z', m.accent) +
    line('M74 0V-560', m.wood, 8) +
    fill('M74 -620L90 -556H58Z', '#A8B2C8'),
});
