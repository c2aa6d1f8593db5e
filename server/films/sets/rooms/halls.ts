/*
 * Draws the things that mark one kind of workplace, such as a courtroom, a bank vault, a glass
 * house or a wall of screens. Each Maker turns the mood into SVG strings: drawing for what stays
 * still, light and glow for what shines, alive for what moves. No state is kept between frames; a
 * moving part is worked out from seconds alone, by a sine, a rotation or a remainder. Later shapes
 * cover earlier ones, so the sums run from back to front.
 */
import { disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { haze, rings } from './light';
import type { Maker } from './lit';

/** What only one place of work has. It stands on 0, 0 unless it hangs. */

/** A clock as tall as a door, and its pendulum swings. */
export const grandfather: Maker = m => ({
  drawing:
    rect(-70, -560, 140, 560, m.wood, 5) +
    fill('M-86 -560Q0 -640 86 -560Z', mixed(m.wood, '#FFFFFF', 0.14)) +
    rect(-84, -24, 168, 24, shade(m.wood, 0.3)) +
    disc(0, -480, 54, '#E0B45A') +
    disc(0, -480, 45, m.pale) +
    line('M0 -480V-512M0 -480L22 -470', '#2A1E3A', 6) +
    rect(-40, -400, 80, 300, shade(m.wood, 0.5), 4),
  // The pendulum turns about a point at -396, just inside the dark case that begins at -400, 9
  // degrees to each side. A full swing takes 2π / 3.1, about 2 seconds. Its disc ends 246 below
  // that point, at -150, above the lower edge of the case at -100.
  alive: seconds =>
    `<g transform="translate(0 -396) rotate(${(9 * Math.sin(seconds * 3.1)).toFixed(1)})">${line('M0 0V210', '#E0B45A', 6) + disc(0, 220, 26, '#F0C86A')}</g>`,
});

/** Clocks of all sizes on the wall, and all of them go. */
export const cuckoos: Maker = m => {
  // Each row is x, y and radius. The place in the list also decides the kind: odd ones have a roof
  // and a pendulum, even ones a round rim. drawing and alive both test i % 2, so a row put in
  // between changes the kind of all that follow.
  const all = [
    [-280, -60, 50],
    [-160, 70, 40],
    [-60, -80, 62],
    [70, 50, 46],
    [170, -90, 48],
    [270, 40, 38],
    [-290, 120, 34],
  ] as const;
  return {
    drawing: all
      .map(
        ([x, y, r], i) =>
          (i % 2
            ? fill(`M${x - r * 1.3} ${y - r * 0.5}L${x} ${y - r * 1.8}L${x + r * 1.3} ${y - r * 0.5}Z`, m.accent) +
              rect(x - r, y - r, r * 2, r * 2.2, m.wood, 5)
            : disc(x, y, r + 9, m.wood)) + disc(x, y, r * 0.82, m.pale),
      )
      .join(''),
    // One hand turns 6 degrees a second, once a minute, and the other 40, once in 9 seconds; the
    // parts with i make the clocks show different times. The pendulum's disc repeats the sine of
    // its line, and the two must stay alike or the disc comes off its end.
    alive: seconds =>
      all
        .map(
          ([x, y, r], i) =>
            `<g transform="translate(${x} ${y})"><g transform="rotate(${(seconds * 6 + i * 66).toFixed(0)})">${line(`M0 0V${-r * 0.6}`, '#2A1E3A', 4)}</g><g transform="rotate(${(seconds * 40 + i * 31).toFixed(0)})">${line(`M0 0V${-r * 0.7}`, m.accent, 3)}</g></g>${i % 2 ? line(`M${x} ${y + r * 1.2}l${(12 * Math.sin(seconds * 4 + i)).toFixed(1)} 46`, '#E0B45A', 5) + disc(x + 12 * Math.sin(seconds * 4 + i), y + r * 1.2 + 50, 9, '#E0B45A') : ''}`,
        )
        .join(''),
  };
};

/**
 * The legs are drawn first, so the canvas hides them where they pass behind it, and the ledge
 * comes last to cover the canvas's lower edge.
 */
export const easel: Maker = m => ({
  drawing:
    line('M-90 0L0 -520L90 0M0 -480V-40', m.wood, 13) +
    rect(-110, -440, 220, 280, m.pale, 3) +
    fill('M-110 -160V-260Q-40 -330 20 -270T110 -290V-160Z', m.accent) +
    disc(46, -370, 25, '#F0B83E') +
    rect(-126, -166, 252, 16, m.wood, 3),
});

export const pots: Maker = m => ({
  drawing: [
    [-70, 60, m.accent],
    [0, 84, mixed(m.wood, m.pale, 0.4)],
    [66, 52, shade(m.accent, 0.2)],
  ]
    .map(([x, h, tone], i) => {
      // Numbers and colours share a row, so each part has the type string | number; Number and
      // String narrow it and leave the values as they are.
      const [at, high] = [Number(x), Number(h)];
      return (
        fill(`M${at - 30} ${-high}H${at + 30}L${at + 22} 0H${at - 22}Z`, String(tone)) +
        line(
          `M${at} ${-high}v-60M${at - 12} ${-high}l-10 -50M${at + 12} ${-high}l12 -46`,
          i % 2 ? '#3E8A5E' : m.wood,
          7,
        )
      );
    })
    .join(''),
});

/** Glass and thin ribs all around, with a garden behind them. */
export const glassHouse: Maker = m => {
  // Each hour needs its colour here. The garden's discs are mixed from the same sky, so they
  // change with the hour too.
  const sky = { day: '#BFE8EE', dawn: '#F4C8C0', dusk: '#E88A7E', night: '#24327A' }[m.hour];
  // Ribs stand every 290, and 19 of them go from -2600 to 2620. The patches of sun on the floor
  // use the same step, so a change to one calls for a change to the other; at night they have an
  // opacity of 0.3 instead of 0.8. The large light ends at -70, where the wooden base begins.
  return {
    isWide: true,
    drawing:
      rect(-2600, -2200, 5200, 2200, sky) +
      many(30, 6, ({ between }, i) =>
        disc(-2600 + i * 180, -between(40, 130), between(130, 210), mixed(sky, '#3E8A66', i % 2 ? 0.5 : 0.36)),
      ) +
      times(19, i => rect(-2600 + i * 290 - 7, -2200, 14, 2200, m.trim)) +
      times(8, i => rect(-2600, -150 - i * 190, 5200, 9, m.trim)) +
      rect(-2600, -70, 5200, 70, mixed(m.wood, m.pale, 0.3)) +
      times(10, i => line(`M${-2600 + i * 580} -640L${-2310 + i * 580} -960L${-2020 + i * 580} -640`, m.trim, 20)),
    light:
      rect(-2600, -2200, 5200, 2130, mixed('#FFFFFF', m.sun, 0.3), 0, { opacity: 0.9 }) +
      times(7, i =>
        fill(`M${-1000 + i * 290} 20h250l120 420h-330Z`, m.sun, { opacity: m.hour === 'night' ? 0.3 : 0.8 }),
      ),
    glow: haze(-300, -600, 700, m.sun, 0.16),
  };
};

/**
 * A leaf is drawn pointing up, and a turn of 140 to 220 degrees makes it hang. The 30 leaves are
 * 96 apart, from -1400 to 1384.
 */
export const leavesAbove: Maker = () => ({
  isWide: true,
  drawing: many(
    30,
    3,
    ({ between }, i) =>
      `<g transform="translate(${-1400 + i * 96} ${between(-30, 20).toFixed(0)}) rotate(${between(140, 220).toFixed(0)})">${fill('M0 0Q-26 -80 0 -170Q26 -80 0 0Z', i % 2 ? '#3E8A5E' : '#2E7056')}</g>`,
  ),
});

/** A door of steel, round and thicker than people are, that stands open; gold behind it. */
export const vaultDoor: Maker = m => ({
  drawing:
    disc(0, -300, 330, shade(m.trim, 0.3)) +
    disc(0, -300, 286, '#2A2E52') +
    disc(0, -300, 262, '#4A4468') +
    times(3, row =>
      times(5 - row, i =>
        fill(`M${-150 + row * 32 + i * 64} ${-70 - row * 36}l10 -34h40l10 34Z`, row % 2 ? '#F0C04E' : '#E0A83E'),
      ),
    ) +
    times(4, i => rect(-210, -500 + i * 84, 420, 8, '#6A6488')) +
    fill('M300 -600Q470 -560 470 -300Q470 -40 300 0Z', shade(m.trim, 0.2)) +
    disc(420, -300, 130, m.trim, 300) +
    disc(440, -300, 104, mixed(m.trim, '#FFFFFF', 0.2), 256) +
    disc(448, -300, 32, m.accent, 78) +
    line('M448 -400V-200M420 -300H476', shade(m.accent, 0.3), 12) +
    times(6, i => disc(440 + 84 * Math.cos(i * 1.047), -300 + 214 * Math.sin(i * 1.047), 10, shade(m.trim, 0.3), 18)),
  light:
    disc(0, -300, 280, '#FFE9B4', undefined, { opacity: 0.9 }) +
    rings(0, -280, 640, '#FFD88A', 0.85) +
    fill('M-240 -30H240L420 400H-420Z', '#FFE0A0', { opacity: 0.7 }),
  glow: haze(0, -150, 330, '#FFC85A', 0.4),
});

/** Behind this glass somebody may stand; its middle is at 0, 0. */
export const mirrorPane: Maker = m => ({
  drawing:
    rect(-330, -130, 660, 260, shade(m.trim, 0.3), 5) +
    rect(-312, -112, 624, 224, '#26405A') +
    fill('M-200 112L-60 -112H20L-120 112ZM-60 112L80 -112H110L-30 112Z', '#FFFFFF', { opacity: 0.1 }),
});

/**
 * The tall back ends at -270 and the seat at -260, both lower than the desk's upper edge at -290.
 * As the desk is drawn after them it covers their ends and no gap shows. Its four panels are 140
 * wide in steps of 156, which leaves 16 between them.
 */
export const judge: Maker = m => ({
  drawing:
    rect(-150, -690, 300, 420, m.wood, 10) +
    fill('M-170 -690Q0 -790 170 -690Z', mixed(m.wood, '#FFFFFF', 0.12)) +
    disc(0, -600, 52, '#E0B45A') +
    line('M0 -636V-566M-34 -614H34M-34 -614l-14 30h28ZM34 -614l-14 30h28Z', shade(m.wood, 0.4), 5) +
    rect(-90, -480, 180, 220, m.accent, 20) +
    rect(-330, -290, 660, 290, mixed(m.wood, '#FFFFFF', 0.06), 5) +
    times(4, i => rect(-306 + i * 156, -250, 140, 210, shade(m.wood, 0.16), 4)) +
    rect(-350, -304, 700, 26, mixed(m.wood, '#FFFFFF', 0.24), 4) +
    rect(150, -336, 60, 18, shade(m.wood, 0.3), 4) +
    rect(170, -350, 22, 20, shade(m.wood, 0.3), 3),
});

/**
 * The three panels run from -174 to 172, inside a front that goes from -190 to 190. The pale sheet
 * ends at -191, 1 below the upper edge of the top, so it lies on it without a crack.
 */
export const deskOfJury: Maker = m => ({
  drawing:
    rect(-190, -180, 380, 180, m.wood, 4) +
    times(3, i => rect(-174 + i * 120, -150, 106, 120, shade(m.wood, 0.16), 3)) +
    rect(-202, -192, 404, 20, mixed(m.wood, '#FFFFFF', 0.22), 3) +
    rect(-120, -202, 90, 11, m.pale),
});

/**
 * The bench comes before the bars and so stands behind them. Eight bars in steps of 52 end at 187,
 * just inside the wall's 190; the bright strip of 4 on each makes it look round. Rails and lock
 * are drawn over the bars.
 */
export const cells: Maker = m => ({
  drawing:
    rect(-190, -560, 380, 560, '#24304A') +
    rect(-160, -130, 220, 26, m.wood) +
    times(
      8,
      i =>
        rect(-190 + i * 52, -560, 13, 560, shade(m.trim, 0.2)) +
        rect(-190 + i * 52, -560, 4, 560, mixed(m.trim, '#FFFFFF', 0.3)),
    ) +
    rect(-204, -574, 408, 20, m.trim) +
    rect(-190, -310, 380, 16, m.trim) +
    rect(20, -300, 44, 50, m.trim, 4),
});

/**
 * Everything on a sheet is measured from its x, so another number in the list is another sheet. At
 * 80 wide, the ones at -60 and 50 leave 30 between them.
 */
export const wanted: Maker = m => ({
  drawing: [-60, 50]
    .map(
      x =>
        rect(x - 40, -60, 80, 110, m.pale, 2) +
        rect(x - 26, -28, 52, 48, shade(m.pale, 0.24)) +
        disc(x, -8, 13, shade(m.pale, 0.5), 16) +
        rect(x - 28, -50, 56, 12, m.accent) +
        rect(x - 24, 30, 48, 7, shade(m.pale, 0.5)),
    )
    .join(''),
});

export const press: Maker = m => ({
  drawing:
    rect(-180, -60, 360, 60, shade(m.trim, 0.3), 5) +
    rect(-170, -560, 46, 510, m.trim, 5) +
    rect(124, -560, 46, 510, shade(m.trim, 0.2), 5) +
    rect(-190, -600, 380, 70, m.accent, 8) +
    rect(-130, -130, 260, 76, shade(m.trim, 0.4), 5) +
    disc(0, -564, 20, m.pale),
  alive: seconds => {
    // Without its sign the sine goes down and up once in π / 1.7, about 1.8 seconds. At the full
    // 110 the plate's lower edge is at -164, still above the bed at -130. The rod grows by the
    // same y and ends at -330 + y, 10 inside the plate, so the two do not come apart.
    const y = 110 * Math.abs(Math.sin(seconds * 1.7));
    return (
      rect(-18, -530, 36, 200 + y, '#A8A4B8') +
      rect(-110, -340 + y, 220, 66, '#7E7A92', 5) +
      rect(-110, -286 + y, 220, 12, m.accent)
    );
  },
});

/**
 * The lower two rest on the floor, as their middles are one radius of 66 above it. They are 140
 * apart, which leaves a gap of 8, and the third lies halfway between them.
 */
export const rolls: Maker = m => ({
  drawing: [
    [0, -66],
    [-140, -66],
    [-70, -190],
  ]
    .map(
      ([x, y]) =>
        disc(x!, y!, 66, m.pale) + disc(x!, y!, 46, shade(m.pale, 0.1)) + disc(x!, y!, 14, shade(m.wood, 0.3)),
    )
    .join(''),
});

/** A tube of light under the ceiling: as all places have where nobody wants to stay. */
export const tube: Maker = m => ({
  drawing: rect(-170, -20, 340, 24, '#FFFFFF', 4),
  light: rings(0, 60, 640, m.lamp, m.isOut ? 0 : 0.8, 620) + rect(-170, -20, 340, 24, '#FFFFFF'),
  glow: haze(0, 0, 320, m.lamp, 0.4),
});

/**
 * This one is not centred: the rail runs from -2 to 498, while the four folds of 34 cover only 0
 * to 136, so the curtain is drawn open. Each fold is 26 wide at its foot, which parts them towards
 * the floor.
 */
export const curtainRail: Maker = m => ({
  drawing:
    rect(-2, 0, 500, 9, '#A8B4C0', 4) +
    times(4, i =>
      fill(
        `M${i * 34} 8H${i * 34 + 34}L${i * 34 + 30} 520H${i * 34 + 4}Z`,
        i % 2 ? m.accent : mixed(m.accent, '#FFFFFF', 0.25),
      ),
    ),
});

/** Something sleeps in there. */
export const tankOf: Maker = m => ({
  drawing:
    rect(-116, -70, 232, 70, shade(m.trim, 0.3), 8) +
    rect(-96, -560, 192, 490, shade(m.accent, 0.3), 20) +
    rect(-96, -560, 60, 490, m.accent, 20) +
    disc(10, -330, 52, shade(m.accent, 0.5), 70) +
    fill('M-20 -290Q-50 -200 0 -150Q50 -210 40 -290Z', shade(m.accent, 0.5)) +
    rect(-116, -600, 232, 54, m.trim, 10),
  light: rings(0, -320, 640, m.accent, 0.75),
  glow: haze(0, -320, 330, m.accent, 0.4),
  alive: seconds =>
    many(10, 4, ({ between }) => {
      // Each bubble has its own speed and start, and the remainder sends it back to the bottom.
      // With speed 0.2 and start 0.5, after 4 seconds 1.3 becomes 0.3 and the bubble is at -222.
      // The highest middle is at -530, and with a radius of at most 11 it stays below the lid's
      // edge at -546.
      const part = (seconds * between(0.14, 0.3) + between(0, 1)) % 1;
      return disc(between(-70, 70), -90 - part * 440, between(4, 11), 'none', undefined, {
        stroke: '#FFFFFF',
        strokeWidth: 3,
        opacity: 0.7,
      });
    }),
});

/** Screens side by side; the middle of the lowest edge is at 0, 0. */
export const screens: Maker = m => ({
  drawing: times(8, i => rect(-660 + (i % 4) * 332, -400 + Math.floor(i / 4) * 206, 318, 192, '#12203E', 6)),
  light: rings(0, -200, 1000, m.lamp, 0.7) + rect(-660, -400, 1314, 398, '#FFFFFF'),
  glow: haze(0, -200, 800, m.lamp, 0.2),
  alive: seconds =>
    times(8, i => {
      // The same grid as in drawing, four to a row, and both must change together or the pictures
      // leave their screens. Screen 5 is the second of the lower row, at -328, -194.
      const [x, y] = [-660 + (i % 4) * 332, -400 + Math.floor(i / 4) * 206];
      // The same remainder picks the picture below, so the accent goes to the bars alone.
      const tone = i % 3 === 1 ? m.accent : '#5EE0F0';
      // Three kinds of picture take turns over the eight screens: a wave on 0, 3 and 6, bars on 1,
      // 4 and 7, a turning hand on 2 and 5. They are functions so that only the chosen one is
      // worked out. Places are counted from the screen's upper left corner and must fit into 318
      // by 192; bars stand on 170, as what is taken from y is also the height.
      return `<g transform="translate(${x} ${y})">${[
        () =>
          line(
            `M20 120${times(14, k => `L${20 + k * 21} ${(100 + 44 * Math.sin(seconds * 3 + k * 0.9)).toFixed(0)}`)}`,
            tone,
            6,
          ),
        () =>
          times(9, k =>
            rect(
              24 + k * 31,
              170 - 120 * Math.abs(Math.sin(seconds * 0.9 + k)),
              19,
              120 * Math.abs(Math.sin(seconds * 0.9 + k)),
              tone,
              2,
            ),
          ),
        () =>
          disc(159, 96, 70, 'none', undefined, { stroke: tone, strokeWidth: 5 }) +
          disc(159, 96, 36, 'none', undefined, { stroke: tone, strokeWidth: 3 }) +
          line(
            `M159 96l${(68 * Math.cos(seconds * 2)).toFixed(0)} ${(68 * Math.sin(seconds * 2)).toFixed(0)}`,
            tone,
            5,
          ),
      ][i % 3]!()}</g>`;
    }),
});
