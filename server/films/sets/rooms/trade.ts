/*
 * These makers turn a room's colours into SVG strings for the goods and furniture of shops, inns
 * and bars. Each export is a Maker or a function that returns one for given sizes, and the Maker
 * always gives a `drawing`. The vitrine, the neon and the fruit machine add `light`, and the last
 * two a `glow` as well. Repeated goods are laid out by index, with colours and some sizes chosen
 * through the `pick` and `between` that `many` hands out. Later strings cover earlier ones, which
 * is how things come to stand in front of each other.
 */
import { tones } from './goods';
import { disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { haze, rings } from './light';
import type { Maker } from './lit';

/** What shops, inns and places to eat in have. It stands on 0, 0 unless it hangs. */

export const barrel: Maker = m => ({
  drawing:
    fill('M-52 0Q-74 -90 -52 -180H52Q74 -90 52 0Z', m.wood) +
    fill('M16 0Q40 -90 16 -180H52Q74 -90 52 0Z', shade(m.wood, 0.22)) +
    line('M-60 -38H60M-60 -142H60', '#5A5670', 12) +
    disc(0, -180, 52, mixed(m.wood, '#FFFFFF', 0.14), 10),
});

/** Barrels that lie on each other. */
export const casks =
  (count = 3): Maker =>
  m => ({
    drawing: times(count, i =>
      times(count - i, j => {
        // Row i holds count - i casks and shifts by half a step, so each one rests between two
        // below. With three, the bottom row is at -150, 0 and 150 and the next at -75 and 75. A
        // rise of 130 with a sideways shift of 75 puts centres about 150 apart, the same as within
        // a row, so casks of radius 74 just about touch.
        const [x, y] = [(j - (count - i) / 2 + 0.5) * 150, -72 - i * 130];
        // The smaller face leaves a dark rim 12 wide. The board lines stop at 58 because the face
        // is only about 59 wide to each side at that height.
        return (
          disc(x, y, 74, shade(m.wood, 0.35)) +
          disc(x, y, 62, m.wood) +
          line(`M${x - 58} ${y - 18}H${x + 58}M${x - 58} ${y + 18}H${x + 58}`, shade(m.wood, 0.24), 5) +
          disc(x, y + 8, 9, '#E0B45A')
        );
      }),
    ),
  });

export const crates: Maker = m => {
  // Here x is the left edge, y the bottom and s the side. The panel is inset by 10 to leave a
  // frame, and the brace runs from lower left to upper right.
  const one = (x: number, y: number, s: number) =>
    rect(x, y - s, s, s, m.wood, 3) +
    rect(x + 10, y - s + 10, s - 20, s - 20, shade(m.wood, 0.18)) +
    line(`M${x + 12} ${y - 12}L${x + s - 12} ${y - s + 12}`, m.wood, 15);
  // The third crate's bottom at -150 is the top of the first, so the two numbers must change
  // together. It spans -100 to 18, reaching 18 past the first crate's right edge.
  return { drawing: one(-150, 0, 150) + one(10, 0, 130) + one(-100, -150, 118) };
};

/**
 * The third sack starts at -78 and is painted last, so it sinks into the tops of the other two,
 * which reach -134. After the starting point the outline uses relative steps, so only that point
 * has to move.
 */
export const sacks: Maker = m => ({
  drawing: [-60, 50, -6]
    .map((x, i) =>
      fill(
        `M${x - 56} ${i === 2 ? -78 : 0}q-16 -90 30 -110l-10 -24h60l-10 24q46 20 30 110Z`,
        i % 2 ? mixed(m.pale, m.wood, 0.4) : mixed(m.pale, m.wood, 0.3),
      ),
    )
    .join(''),
});

/** Glass with what is sold behind it. */
export const vitrine =
  (wide = 420, what: 'cakes' | 'jewels' | 'relics' = 'cakes'): Maker =>
  m => ({
    drawing:
      rect(-wide / 2, -110, wide, 110, m.wood, 3) +
      rect(-wide / 2, -290, wide, 180, mixed(m.pale, '#FFFFFF', 0.3), 4) +
      rect(-wide / 2, -206, wide, 8, m.wood) +
      many(Math.floor(wide / 56) * 2, 4, ({ pick }, i) => {
        // Goods come in pairs, one column each: even numbers stand on the counter at -110 and odd
        // ones on the shelf at -206. At a width of 420 there are 7 columns, and item 5 is in
        // column 2 on the shelf, at x = -64.
        const [x, y] = [-wide / 2 + 34 + Math.floor(i / 2) * 56, i % 2 ? -206 : -110];
        const tone = pick(tones(m));
        // Every kind is drawn upwards from y around x. The tallest, a relic, rises 54 and so fits
        // under the top at -290, which is 84 above the shelf.
        return what === 'cakes'
          ? rect(x - 19, y - 30, 38, 30, tone, 5) +
              rect(x - 19, y - 36, 38, 13, '#FFF6E6', 6) +
              disc(x, y - 40, 6, '#E0404E')
          : what === 'jewels'
            ? disc(x, y - 20, 17, 'none', 17, { stroke: '#E6B44E', strokeWidth: 6 }) +
              fill(`M${x - 9} ${y - 40}h18l-9 14Z`, tone)
            : fill(
                `M${x - 17} ${y}Q${x - 24} ${y - 34} ${x - 8} ${y - 44}V${y - 54}H${x + 8}V${y - 44}Q${x + 24} ${y - 34} ${x + 17} ${y}Z`,
                tone,
              );
      }) +
      fill(`M${-wide / 2 + 30} -110L${-wide / 2 + 120} -290H${-wide / 2 + 160}L${-wide / 2 + 70} -110Z`, '#FFFFFF', {
        opacity: 0.3,
      }) +
      rect(-wide / 2 - 8, -302, wide + 16, 14, m.wood, 3),
    light: rings(0, -200, wide * 0.62, m.lamp, 0.55, 150),
  });

/** Words nobody has to read; it hangs. */
export const menu =
  (wide = 200, high = 240): Maker =>
  m => ({
    drawing:
      rect(-wide / 2 - 10, -10, wide + 20, high + 20, m.wood, 4) +
      rect(-wide / 2, 0, wide, high, '#262438') +
      many(7, 8, ({ between }, i) =>
        line(
          `M${-wide * 0.36} ${34 + i * (high / 8)}h${between(wide * 0.3, wide * 0.46)}M${wide * 0.26} ${34 + i * (high / 8)}h${wide * 0.1}`,
          i ? '#E8E2D2' : m.accent,
          6,
        ),
      ),
  });

/** A line of light on the wall, in such a form; its middle is at 0, 0. */
export const neon =
  (form: 'bowl' | 'cup' | 'heart' | 'arrow' | 'star' | 'wave' | 'glass' = 'star', colour?: string, r = 480): Maker =>
  m => {
    const tone = colour ?? m.accent;
    // Each form is a single path, so tube, blur and bright core can all trace the same `d`. A new
    // form needs an entry here and in the parameter's type.
    const d = {
      bowl: 'M-84 -10H84Q80 64 30 70H-30Q-80 64 -84 -10ZM20 -14L74 -84M40 -14L96 -74M-50 -28q-12 -18 0 -34M-14 -28q-12 -18 0 -34',
      cup: 'M-60 -30H40V30Q40 60 -10 60Q-60 60 -60 30ZM40 -14Q84 -14 78 16Q72 36 40 30M-34 -56q-12 -18 0 -34M4 -56q-12 -18 0 -34',
      heart: 'M0 62Q-92 -6 -58 -52Q-26 -84 0 -38Q26 -84 58 -52Q92 -6 0 62Z',
      arrow: 'M-90 -20H20V-56L90 0L20 56V20H-90Z',
      star: 'M0 -74L20 -24L74 -20L32 14L46 66L0 36L-46 66L-32 14L-74 -20L-20 -24Z',
      wave: 'M-150 0Q-112 -54 -75 0T0 0T75 0T150 0',
      glass: 'M-64 -66H64L0 10ZM0 10V70M-36 70H36M-30 -26H30',
    }[form];
    // The unlit tube is in the drawing, and the glow adds a blurred line and a thin pale core over
    // it. The sign stays lit when `m.lamps` is 0, with light at 0.35 and haze at 0.3; at 1 they
    // rise to 0.8 and 0.6.
    return {
      drawing: line(d, shade(tone, 0.2), 15),
      light: rings(0, 0, r, tone, 0.35 + 0.45 * m.lamps),
      glow:
        line(d, tone, 13, { blur: 9 }) +
        line(d, mixed(tone, '#FFFFFF', 0.75), 5) +
        haze(0, 0, 190, tone, 0.3 + 0.3 * m.lamps),
    };
  };

/** Flowers in pots and pails, in steps. */
export const flowers =
  (wide = 420, rows = 3): Maker =>
  m => ({
    drawing: times(rows, back => {
      // Counts down so that the highest step at the back is painted first and lower ones cover it.
      // With three rows the order is 2, 1, 0, their tops lying at -204, -112 and -20.
      const row = rows - 1 - back;
      return (
        rect(-wide / 2, -row * 92 - 20, wide, 20 + row * 92, shade(m.wood, row * 0.1)) +
        many(Math.floor(wide / 70), row + 3, ({ pick, between }, i) => {
          const [x, y, tone] = [
            -wide / 2 + 35 + i * 70,
            -row * 92 - 20,
            pick([m.accent, '#F2B84E', '#F4E6EE', '#B07AE0']),
          ];
          // Seven blooms sit over each pot: four in a lower line from x - 30 to x + 30, then three
          // higher up, shifted by 10 to fall between them. Numbers 0, 3 and 6 are green as leaves;
          // the other four take the flower's tone.
          return (
            fill(`M${x - 25} ${y - 54}H${x + 25}L${x + 18} ${y}H${x - 18}Z`, mixed(m.trim, '#FFFFFF', 0.2)) +
            times(7, k =>
              disc(
                x - 30 + (k % 4) * 20 + (k > 3 ? 10 : 0),
                y - 74 - (k > 3 ? 24 : 0) - between(0, 10),
                14,
                k % 3 ? tone : '#3E8A5E',
              ),
            )
          );
        })
      );
    }),
  });

/** Clothes on a rail. */
export const rack =
  (wide = 340): Maker =>
  m => ({
    drawing:
      line(`M${-wide / 2} 0V-400H${wide / 2}V0`, '#8A8298', 10) +
      many(Math.floor(wide / 36), 6, ({ pick, between }, i) => {
        // Garments are 44 wide but only 36 apart, so each covers the right edge of the one before.
        // The longest, at 300, ends at -64 and stays clear of the floor.
        const [x, high, tone] = [-wide / 2 + 26 + i * 36, between(190, 300), pick(tones(m))];
        return (
          fill(`M${x - 6} -392L${x - 22} -364V${-364 + high}H${x + 22}V-364L${x + 6} -392Z`, tone) +
          rect(x + 8, -364, 14, high, shade(tone, 0.2))
        );
      }),
  });

/** Stools before a bar, seen from the front. */
export const barStools =
  (count = 4, step = 150): Maker =>
  m => ({
    drawing: times(count, i => {
      // Centres the row on the stools' middles, hence count - 1. Four at a step of 150 stand at
      // -225, -75, 75 and 225.
      const x = (i - (count - 1) / 2) * step;
      return (
        rect(x - 6, -170, 12, 170, '#A8A4B8') +
        disc(x, -6, 36, '#7A7690', 8) +
        rect(x - 42, -196, 84, 28, m.accent, 13) +
        rect(x - 42, -196, 84, 8, mixed(m.accent, '#FFFFFF', 0.3), 4)
      );
    }),
  });

/** A row of benches with high backs, as diners have them. */
export const booth: Maker = m => ({
  drawing:
    rect(-210, -300, 80, 300, m.accent, 22) +
    rect(130, -300, 80, 300, shade(m.accent, 0.2), 22) +
    rect(-150, -130, 74, 130, mixed(m.accent, '#FFFFFF', 0.1), 10) +
    rect(76, -130, 74, 130, shade(m.accent, 0.1), 10) +
    rect(-8, -196, 16, 196, '#9A96AC') +
    rect(-84, -212, 168, 18, m.pale, 6) +
    rect(-30, -236, 13, 24, '#D8404A', 4) +
    rect(-10, -236, 13, 24, '#F0B83E', 4),
});

/**
 * The pale strip is the keyboard and the 19 dark keys are laid on it every 15, from -138 to 138,
 * which leaves 6 free at both ends. Changing the strip's width means changing the key count or
 * step too.
 */
export const piano: Maker = m => ({
  drawing:
    rect(-150, -270, 300, 270, '#2A2036', 6) +
    rect(-150, -270, 300, 14, '#4A3C5A') +
    rect(-158, -170, 316, 26, '#1A1426', 4) +
    rect(-144, -164, 288, 15, m.pale) +
    times(19, i => rect(-138 + i * 15, -164, 6, 8, '#1A1426')) +
    rect(-40, -246, 80, 58, m.pale, 2),
});

/**
 * The three wheels at -34, 0 and 34 fit the window from -54 to 54, and light and glow are centred
 * on it. The lever's knob reaches 105 on the right against 66 for the cabinet, so that side needs
 * more room.
 */
export const fruitMachine: Maker = m => ({
  drawing:
    rect(-66, -350, 132, 350, m.accent, 16) +
    rect(30, -350, 36, 350, shade(m.accent, 0.2), 16) +
    rect(-54, -300, 108, 86, '#F8F0DC', 6) +
    [0, 1, 2].map(i => disc(-34 + i * 34, -257, 12, ['#E0404E', '#F0B83E', '#3E9A6E'][i]!)).join('') +
    rect(-54, -190, 108, 30, '#2A1E3A', 5) +
    line('M66 -220H92V-290', '#C8C4D8', 8) +
    disc(92, -298, 13, '#F0B83E'),
  light: rings(0, -260, 250, '#FFD88A', 0.7),
  glow: haze(0, -257, 130, '#FFC46A', 0.4),
});

/** Clothes, trunks and lamps piled up where things are kept for long. */
export const heap: Maker = m => ({
  drawing:
    rect(-170, -120, 210, 120, m.wood, 10) +
    rect(-170, -126, 210, 34, shade(m.wood, 0.2), 14) +
    rect(-76, -104, 24, 30, '#E0B45A', 3) +
    rect(50, -170, 130, 170, mixed(m.wood, m.pale, 0.4), 3) +
    line('M50 -100H180', shade(m.wood, 0.1), 9) +
    rect(-120, -196, 130, 72, shade(m.accent, 0.14), 6) +
    rect(70, -236, 90, 66, m.accent, 4) +
    disc(-56, -222, 22, m.pale, 28),
});
