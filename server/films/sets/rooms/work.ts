/*
 * Builds the markup of furniture, tools and machines for offices, schools, hospitals and
 * workshops. Makers with sizes take them first and the mood afterwards; the others take the mood
 * at once. The still part is in drawing, lit parts are in light and glow, and what moves is in
 * alive, worked out from seconds alone. Bubbles, sparks and steam share one pattern: a share from
 * 0 to 1 sets height, size and often opacity, and then starts again. Lamps blink by the sign or
 * height of a sine. Parts that belong together across drawing, glow and alive are matched by
 * repeating the same spacing, so change those numbers together.
 */
import { unlike } from '../../../../art/lib/colour';
import { disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { flames, haze, rings } from './light';
import type { Maker } from './lit';

/** Tools, machines and furniture of offices, schools, hospitals and workshops. They stand on 0, 0 unless it hangs. */

/** It hangs: its middle is at 0, 0. */
export const blackboard =
  (wide = 620, high = 270): Maker =>
  m => ({
    drawing:
      rect(-wide / 2 - 14, -high / 2 - 14, wide + 28, high + 28, m.wood, 4) +
      // On a green wall it is black.
      rect(-wide / 2, -high / 2, wide, high, unlike(m.wall, '#2E7E62') < 0.16 ? '#2A2C48' : '#2E5A52') +
      line(
        `M${-wide * 0.4} ${-high * 0.26}h90m20 0h60M${-wide * 0.4} ${-high * 0.06}h130m16 0h30M${-wide * 0.4} ${high * 0.14}h60m20 0h70`,
        '#D8E8DC',
        6,
        { opacity: 0.75 },
      ) +
      disc(wide * 0.2, 0, high * 0.26, 'none', undefined, { stroke: '#D8E8DC', strokeWidth: 5, opacity: 0.8 }) +
      line(`M${wide * 0.2 - high * 0.26} 0h${high * 0.52}M${wide * 0.2} ${-high * 0.26}v${high * 0.26}`, '#F2C46A', 5, {
        opacity: 0.9,
      }) +
      rect(-wide / 2, high / 2 + 8, wide, 12, mixed(m.wood, '#FFFFFF', 0.2)),
  });

/**
 * The row is centred on 0 and stands on it. Each door is 4 narrower than its place, which leaves a
 * dark joint.
 */
export const lockers =
  (count = 20, wide = 100, high = 470): Maker =>
  m => ({
    drawing: times(count, i => {
      // With the default sizes the left edges run from -1000 to 900, so the row ends at about
      // 1000.
      const x = (i - count / 2) * wide;
      // Doors 3, 8, 13 and so on are a little darker, to break the even row.
      const tone = i % 5 === 3 ? shade(m.accent, 0.08) : m.accent;
      return (
        rect(x, -high, wide - 4, high, tone, 3) +
        rect(x + wide - 18, -high, 14, high, shade(tone, 0.2)) +
        times(3, j => rect(x + 24, -high + 34 + j * 18, wide - 62, 7, shade(tone, 0.42), 3)) +
        rect(x + wide - 34, -high * 0.56, 9, 38, m.pale, 4)
      );
    }),
  });

/** Desks of a class, one behind the other. */
export const schoolDesk: Maker = m => ({
  drawing:
    line('M-70 0L-56 -170M70 0L56 -170', shade(m.trim, 0.4), 9) +
    rect(-92, -186, 184, 20, m.wood, 4) +
    rect(-80, -168, 160, 26, shade(m.wood, 0.3)) +
    rect(-40, -194, 66, 9, m.accent, 2),
});

/**
 * The screen is at the same place in drawing and light, so move both. Its glow grows with m.lamps,
 * and the 0.05 keeps a trace of it when that is 0.
 */
export const officeDesk: Maker = m => ({
  drawing:
    rect(-160, -200, 320, 18, mixed(m.wood, '#FFFFFF', 0.14), 3) +
    rect(-150, -184, 92, 184, m.wood) +
    [0, 1, 2]
      .map(i => rect(-142, -172 + i * 58, 76, 48, shade(m.wood, 0.14), 3) + rect(-114, -150 + i * 58, 22, 6, m.pale, 3))
      .join('') +
    rect(130, -184, 14, 184, shade(m.wood, 0.3)) +
    rect(-24, -304, 130, 84, '#242844', 6) +
    rect(-16, -296, 114, 66, '#8FD0E8') +
    rect(32, -222, 18, 22, '#242844') +
    rect(-110, -212, 56, 12, m.pale) +
    rect(-106, -222, 50, 10, m.accent),
  light: rect(-16, -296, 114, 66, '#FFFFFF'),
  glow: haze(40, -262, 130, '#7FC8F0', 0.3 * m.lamps + 0.05),
});

/**
 * Four drawers, 80 apart and 70 high, fill the case from -320 to -10. They are drawn after the
 * dark side strip, so their fronts lie on top of it.
 */
export const cabinet: Maker = m => ({
  drawing:
    rect(-62, -330, 124, 330, m.trim, 4) +
    rect(38, -330, 24, 330, shade(m.trim, 0.22)) +
    [0, 1, 2, 3]
      .map(
        i =>
          rect(-52, -320 + i * 80, 92, 70, mixed(m.trim, '#FFFFFF', 0.1), 3) +
          rect(-22, -296 + i * 80, 34, 9, shade(m.trim, 0.4), 3),
      )
      .join(''),
});

/** Photographs, notes and threads between them; its middle is at 0, 0. */
export const pinboard =
  (wide = 420, high = 260): Maker =>
  m => ({
    drawing:
      rect(-wide / 2 - 12, -high / 2 - 12, wide + 24, high + 24, m.wood, 3) +
      rect(-wide / 2, -high / 2, wide, high, '#C89A66') +
      many(12, 6, ({ between }, i) => {
        // A grid of four columns and three rows. At 420 by 260 the columns start at -190, -85, 20
        // and 125, and number 5 goes to column 1 and row 1.
        const [x, y] = [-wide / 2 + 20 + (i % 4) * (wide / 4), -high / 2 + 18 + Math.floor(i / 4) * (high / 3)];
        // Numbers 0, 3, 6 and 9 are pictures with a disc, the rest notes with two lines. Each
        // turns about its upper left corner, by at most 7 degrees. The red thread comes after all
        // of them, so it runs over the paper.
        return `<g transform="translate(${x} ${y}) rotate(${between(-7, 7).toFixed(1)})">${rect(0, 0, 62, between(44, 62), i % 3 ? m.pale : mixed(m.trim, '#FFFFFF', 0.3)) + (i % 3 ? line('M10 14h40M10 26h30', shade(m.pale, 0.4), 4) : disc(31, 24, 11, shade(m.wood, 0.3)))}</g>`;
      }) +
      line(
        `M${-wide * 0.38} ${-high * 0.3}L${wide * 0.1} ${-high * 0.02}L${wide * 0.36} ${-high * 0.34}M${wide * 0.1} ${-high * 0.02}L${-wide * 0.1} ${high * 0.36}`,
        '#D83A3A',
        4,
      ),
  });

/** Planks with vices and tools, and more tools on the wall. */
export const workbench =
  (wide = 520): Maker =>
  m => ({
    drawing:
      rect(-wide / 2 + 14, -190, 30, 190, shade(m.wood, 0.3)) +
      rect(wide / 2 - 44, -190, 30, 190, shade(m.wood, 0.36)) +
      rect(-wide / 2 + 20, -80, wide - 40, 16, shade(m.wood, 0.3)) +
      rect(-wide / 2, -210, wide, 26, m.wood, 3) +
      rect(-wide / 2, -210, wide, 7, mixed(m.wood, '#FFFFFF', 0.24)) +
      rect(-wide * 0.36, -250, 60, 42, m.accent, 4) +
      rect(wide * 0.2, -236, 90, 28, '#6E7690', 3) +
      rect(wide * 0.26, -256, 18, 24, '#8E96B0'),
  });

/** It hangs: their hooks are at 0, 0. */
export const tools =
  (wide = 460): Maker =>
  m => ({
    drawing:
      rect(-wide / 2, -20, wide, 170, shade(m.wall, 0.14), 4) +
      times(Math.floor(wide / 60), i => {
        // Places are 60 apart. At 460 wide there are seven tools, from -196 to 164.
        const x = -wide / 2 + 34 + i * 60;
        const steel = '#98A2BA';
        // All four tools are built and the remainder takes one, so the order repeats every 240.
        // The index cannot leave the list, which is what the exclamation mark relies on.
        return [
          line(`M${x} 0V90`, m.wood, 10) + rect(x - 24, -4, 48, 22, steel, 3),
          line(`M${x} 0V60`, m.accent, 13) + line(`M${x} 60V120`, steel, 6),
          fill(`M${x - 16} 0H${x + 16}L${x + 8} 116H${x - 4}Z`, steel) + rect(x - 18, -10, 36, 34, m.wood, 8),
          line(`M${x} 20V112`, steel, 10) + disc(x, 10, 16, 'none', 16, { stroke: steel, strokeWidth: 9 }),
        ][i % 4]!;
      }),
  });

/**
 * The iron reaches down to -112 and the block begins at -110, so it stands on the wood without
 * overlapping it. The pale strip along its top goes last.
 */
export const anvil: Maker = m => ({
  drawing:
    rect(-50, -110, 100, 110, m.wood, 8) +
    rect(-50, -110, 100, 14, mixed(m.wood, '#FFFFFF', 0.2)) +
    fill('M-84 -196H74V-166Q30 -164 26 -140L44 -112H-44L-26 -140Q-34 -166 -84 -196Z', '#4A4E68') +
    rect(-84, -200, 158, 10, '#7E86A4', 3),
});

/** Coals below a hood of brick. */
export const forge: Maker = () => ({
  drawing:
    fill('M-60 -1800H60V-620L190 -400H-190L-60 -620Z', '#4A3A48') +
    fill('M20 -1800H60V-620L190 -400H90L20 -620Z', '#38293A') +
    rect(-210, -190, 420, 190, '#7A4A44') +
    many(18, 3, ({ between }, i) =>
      rect(-204 + (i % 6) * 70, -184 + Math.floor(i / 6) * 62, between(48, 64), 26, '#5E3638', 3),
    ) +
    rect(-220, -206, 440, 24, '#9A665A', 4) +
    fill('M-150 -206Q0 -266 150 -206Z', '#E8581E') +
    fill('M-100 -206Q0 -246 100 -206Z', '#FFC04A'),
  light: rings(0, -240, 980, '#FFA050', 1),
  glow: haze(0, -230, 420, '#FF6A1E', 0.7),
  // The flames start at -214, just above the coals, and the sparks are drawn over them.
  alive: seconds =>
    `<g transform="translate(0 -214)">${flames(seconds, 210, 120)}</g>` +
    many(12, 4, ({ between }) => {
      // The share of its flight that a spark has done. Halfway it is at -230 - 190 = -420 with
      // radius 3, and at the end it has shrunk to 1. The sideways drift is multiplied by part, so
      // it begins at 0 and widens on the way up.
      const part = (seconds * between(0.3, 0.6) + between(0, 1)) % 1;
      return disc(between(-90, 90) + 60 * part * Math.sin(part * 9), -230 - part * 380, 4 * (1 - part) + 1, '#FFD27A');
    }),
});

/** Wheels that turn in each other; the middle of the greatest is at 0, 0. */
export const gears =
  (size = 1): Maker =>
  m => {
    // One wheel around 0, 0; the caller moves and turns it. The disc in the colour of the wall
    // hides the inner ends of the teeth and looks like an opening, so the spokes and the hub have
    // to come after it.
    const wheel = (r: number, tone: string) => {
      // The number of teeth follows the radius, so they are about equally dense on all wheels: 150
      // gives 17 and 84 gives 9.
      const teeth = Math.round(r / 9);
      return (
        times(teeth, i => `<g transform="rotate(${(360 / teeth) * i})">${rect(-9, -r - 14, 18, 26, tone, 3)}</g>`) +
        disc(0, 0, r, tone) +
        disc(0, 0, r * 0.74, shade(m.wall, 0.3)) +
        times(5, i => `<g transform="rotate(${72 * i})">${rect(-7, -r * 0.8, 14, r * 0.8, tone)}</g>`) +
        disc(0, 0, r * 0.22, mixed(tone, '#FFFFFF', 0.2))
      );
    };
    // Place, radius, tone and speed against the first wheel. The three small ones touch the large
    // one: 212 and -96 are about 233 from the middle, and the radii add up to 234. A minus sign
    // turns them the other way, and the speed is close to 150 divided by the radius, 1.8 for 84,
    // so the rims keep pace. Change a radius and its place and speed must follow.
    const all = [
      [0, 0, 150, '#C08A42', 1],
      [212, -96, 84, '#9A6A38', -1.8],
      [-176, -140, 72, '#D9A85A', -2.1],
      [120, 190, 70, '#8A5C3A', -2.1],
    ] as const;
    // Only dark spots for the axles are still. The wheels are wholly in alive, as a still copy
    // below would show between the turning teeth.
    return {
      drawing: all.map(([x, y, r]) => disc(x * size, y * size, r * size * 0.2, shade(m.wall, 0.4))).join(''),
      // The large wheel turns 16 degrees a second. Place and radius are multiplied by size but
      // speed is not, so the wheels still fit at any size.
      alive: seconds =>
        all
          .map(
            ([x, y, r, tone, speed]) =>
              `<g transform="translate(${x * size} ${y * size}) rotate(${(seconds * 16 * speed).toFixed(1)})">${wheel(r * size, shade(tone, m.hour === 'day' ? 0.1 : 0.34))}</g>`,
          )
          .join(''),
    };
  };

/** Racks with lights that blink. */
export const servers =
  (wide = 170, high = 520): Maker =>
  m => ({
    drawing:
      rect(-wide / 2, -high, wide, high, shade(m.trim, 0.3), 6) +
      times(Math.floor(high / 46), i =>
        rect(-wide / 2 + 12, -high + 14 + i * 46, wide - 24, 34, shade(m.trim, 0.5), 3),
      ),
    // Four lamps for each unit of the rack: at 520 high there are 11 units and 44 lamps.
    alive: seconds =>
      many(Math.floor(high / 46) * 4, 7, ({ between, pick }, i) => {
        // Lamp 6 is in row 1 and column 2. The steps of 46 are those of the units in the drawing,
        // and -high + 31 is the middle of the first one.
        const [row, column] = [Math.floor(i / 4), i % 4];
        // Each lamp has its own pace. The limit of -0.2 instead of 0 keeps it lit a little over
        // half of the time.
        const on = Math.sin(seconds * between(2, 7) + i) > -0.2;
        return on
          ? disc(-wide / 2 + 28 + column * 17, -high + 31 + row * 46, 4.5, pick(['#6EF2C0', '#6EC8FF', m.accent]))
          : '';
      }),
  });

/** Glass with what boils in it, on a table. */
export const flasks =
  (wide = 380): Maker =>
  m => {
    // Kept outside the returned piece so that glass and glow take the same tone for the same
    // flask.
    const all = ['#5EE0B0', m.accent, '#F2C04E', '#8E7AF0'];
    return {
      drawing: times(Math.floor(wide / 74), i => {
        // Flasks stand 74 apart, the first 37 from the left edge: at 380 wide there are five, from
        // -153 to 143. Odd ones are round, even ones are cones. The glow repeats this sum, so keep
        // the two alike.
        const x = -wide / 2 + 37 + i * 74;
        const tone = all[i % 4]!;
        return i % 2
          ? disc(x, -32, 30, '#DCEAF4', 30, { opacity: 0.6 }) +
              fill(`M${x - 29} -30A29 29 0 0 0 ${x + 29} -30Z`, tone) +
              rect(x - 8, -96, 16, 40, '#DCEAF4', 3, { opacity: 0.7 })
          : fill(`M${x - 8} -110H${x + 8}V-66L${x + 30} 0H${x - 30}L${x - 8} -66Z`, '#DCEAF4', { opacity: 0.6 }) +
              fill(`M${x - 18} -36H${x + 18}L${x + 30} 0H${x - 30}Z`, tone);
      }),
      glow: times(Math.floor(wide / 74), i => haze(-wide / 2 + 37 + i * 74, -26, 74, all[i % 4]!, 0.35)),
      // About two bubbles for each flask: 380 wide gives 10 for five flasks. The remainder deals
      // them out in turn, so numbers 0 and 5 rise from the first.
      alive: seconds =>
        many(Math.floor(wide / 37), 4, ({ between }, i) => {
          // All bubbles need 2 seconds and differ only in when they start. Radius and opacity
          // shrink with the share, so a bubble has faded out before it begins again at the bottom.
          const part = (seconds * 0.5 + between(0, 1)) % 1;
          return disc(
            -wide / 2 + 37 + (i % Math.floor(wide / 74)) * 74 + between(-6, 6),
            -24 - part * 110,
            5 * (1 - part) + 1,
            all[i % 4]!,
            undefined,
            { opacity: 0.8 * (1 - part) },
          );
        }),
    };
  };

/** It lies on a pot over a fire. */
export const cauldron: Maker = m => ({
  drawing:
    line('M-60 0L-40 -60M60 0L40 -60', '#1E1A2E', 14) +
    fill('M-130 -190Q-160 -30 0 -20Q160 -30 130 -190Z', '#2A263C') +
    fill('M50 -190H130Q160 -30 0 -20Q90 -60 50 -190Z', '#1C182C') +
    disc(0, -190, 140, '#3E3856', 26) +
    disc(0, -192, 118, m.accent, 18),
  light: rings(0, -300, 760, m.accent, 0.75),
  glow: haze(0, -260, 340, m.accent, 0.5),
  // The fire burns at the foot, between the legs, and the steam is drawn after it.
  alive: seconds =>
    `<g transform="translate(0 0)">${flames(seconds, 150, 56)}</g>` +
    many(9, 5, ({ between }) => {
      // Steam climbs from -196 to -416 in 2 to 4 seconds. It shrinks to half its size while its
      // opacity goes from 0.6 to 0, so the return to the rim is not seen.
      const part = (seconds * between(0.25, 0.5) + between(0, 1)) % 1;
      return disc(
        between(-90, 90),
        -196 - part * 220,
        between(8, 22) * (1 - part * 0.5),
        mixed(m.accent, '#FFFFFF', 0.3),
        undefined,
        { opacity: 0.6 * (1 - part) },
      );
    }),
});

/** Sheets of a machine, a screen that glows, buttons: the middle of its foot is at 0, 0. */
export const desk =
  (wide = 560, colour = '#6EE0FF'): Maker =>
  m => ({
    drawing:
      fill(`M${-wide / 2} 0L${-wide / 2 + 30} -150H${wide / 2 - 30}L${wide / 2} 0Z`, shade(m.trim, 0.3)) +
      fill(`M${-wide / 2 + 30} -150L${-wide / 2 + 70} -232H${wide / 2 - 70}L${wide / 2 - 30} -150Z`, m.trim) +
      times(Math.floor(wide / 90), i => rect(-wide / 2 + 76 + i * 84, -220, 62, 42, i % 3 ? '#123048' : '#2A1A48', 4)),
    light: rings(0, -200, wide * 0.6, colour, 0.4, 160),
    glow: times(Math.floor(wide / 90), i =>
      rect(-wide / 2 + 80 + i * 84, -216, 54, 34, i % 3 ? colour : m.accent, 3, { opacity: 0.65 }),
    ),
    // Each lamp is lit while its sine is above 0, half of the time. Its own pace and the shift of
    // i * 2 keep neighbours from blinking together.
    alive: seconds =>
      many(Math.floor(wide / 26), 9, ({ pick, between }, i) =>
        Math.sin(seconds * between(1, 6) + i * 2) > 0
          ? disc(-wide / 2 + 64 + i * 25, -164, 4.5, pick([colour, m.accent, '#FFE08A']))
          : '',
      ),
  });
