/*
 * Draws fittings of ships, tunnels, cars and the like as SVG text, each from a Maker that takes
 * the room's colours and light as m. A piece comes back in layers: drawing stands still, light and
 * glow are what shines, and alive returns the moving parts for a given second. Within a layer the
 * strings are joined in painting order, so a later shape covers an earlier one. No piece stores
 * anything between frames.
 */
import { clipTo, disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { flames, haze, rings } from './light';
import type { Maker } from './lit';
import { outside } from './windows';

/** What only one kind of vessel has. It stands on 0, 0 unless it hangs. */

/** A line of light along the floor. */
export const lightStrip: Maker = m => ({
  isWide: true,
  drawing: rect(-2600, -16, 5200, 9, '#E8F8FF'),
  light: rect(-2600, -90, 5200, 190, m.lamp, 0, { opacity: 0.5, blur: 20 }) + rect(-2600, -16, 5200, 9, '#FFFFFF'),
  glow: rect(-2600, -24, 5200, 26, m.lamp, 8, { opacity: 0.6, blur: 8 }),
});

/** A door in the middle, and ring after ring on the way to it. */
export const roundTunnel: Maker = m => ({
  drawing:
    disc(0, -300, 370, m.trim) +
    disc(0, -300, 326, shade(m.wall, 0.24)) +
    times(4, i => disc(0, -290, 300 - i * 52, i % 2 ? mixed(m.trim, m.wall, 0.4) : shade(m.wall, 0.1 + i * 0.08))) +
    disc(0, -286, 104, '#E4F6FF'),
  light: disc(0, -286, 104, '#FFFFFF') + rings(0, -290, 640, m.lamp, 0.95),
  glow: haze(0, -286, 420, m.lamp, 0.4),
});

export const pilotSeats: Maker = m => ({
  drawing: [-560, 560]
    .map(
      x =>
        fill(
          `M${x - 84} 20V-300Q${x - 84} -350 ${x - 40} -354V-400Q${x - 40} -430 ${x} -430Q${x + 40} -430 ${x + 40} -400V-354Q${x + 84} -350 ${x + 84} -300V20Z`,
          shade(m.trim, 0.35),
        ) +
        rect(x - 58, -320, 116, 250, m.accent, 18) +
        rect(x - 58, -200, 116, 14, shade(m.accent, 0.3)),
    )
    .join(''),
});

/**
 * The eight bolts are 0.785 radians apart, about an eighth of a turn, so they close the circle.
 * Both pipes reach 20 into the body, which leaves no gap where they join.
 */
export const engine: Maker = m => ({
  drawing:
    rect(-230, -90, 460, 90, shade(m.trim, 0.4), 6) +
    rect(-210, -430, 420, 350, m.trim, 50) +
    rect(60, -430, 150, 350, shade(m.trim, 0.18), 50) +
    times(4, i => rect(-150 + i * 84, -430, 16, 350, shade(m.trim, 0.3))) +
    disc(0, -250, 86, '#2A1E2E') +
    rect(-90, -620, 60, 210, shade(m.trim, 0.2)) +
    rect(40, -660, 60, 250, shade(m.trim, 0.1)) +
    times(8, i => disc(104 * Math.cos(i * 0.785), -250 + 104 * Math.sin(i * 0.785), 8, '#E0B45A')),
  light: rings(0, -250, 660, '#FFA050', 0.85),
  glow: haze(0, -250, 260, '#FF7A2E', 0.5),
  // The flames stand on -170, the lowest point of the circle that clips them, so they stay inside
  // the fire hole. The pistons move 34 either way, and the 3.1 sets them half a turn apart. At its
  // highest, -724, the left one still ends at -604, inside the pipe that starts at -620.
  alive: seconds =>
    `<g clip-path="${clipTo('M-80 -250A80 80 0 1 1 80 -250A80 80 0 1 1 -80 -250Z')}"><g transform="translate(0 -170)">${flames(seconds, 150, 140)}</g></g>` +
    rect(-82, -690 + 34 * Math.sin(seconds * 6), 44, 120, '#C8A878', 6) +
    rect(48, -720 + 34 * Math.sin(seconds * 6 + 3.1), 44, 120, '#C8A878', 6),
});

/** What drives a ship between the stars. */
export const coreOfLight: Maker = m => ({
  drawing:
    rect(-190, -70, 380, 70, shade(m.trim, 0.3), 10) +
    rect(-190, -760, 380, 90, m.trim, 10) +
    rect(-90, -680, 180, 620, mixed(m.accent, '#FFFFFF', 0.4), 40) +
    times(5, i => rect(-124, -640 + i * 128, 248, 24, m.trim, 10)),
  light: rect(-90, -680, 180, 620, '#FFFFFF') + rings(0, -370, 1000, m.accent, 0.9),
  glow: haze(0, -370, 620, m.accent, 0.6),
  alive: seconds =>
    many(16, 5, ({ between }) => {
      // Runs from 0 to 1 and starts again, once every one to two seconds. With speed 0.5 and start
      // 0.25, second 3 gives 1.75, so part is 0.75 and the streak is at -525. It glides only while
      // between repeats its numbers at every call.
      const part = (seconds * between(0.5, 1) + between(0, 1)) % 1;
      return rect(between(-74, 60), -90 - part * 580, 9, 56, '#FFFFFF', 4, { opacity: 0.75 });
    }),
});

export const torpedo: Maker = m => ({
  drawing: times(2, row =>
    times(2, i => {
      // Tubes of radius 96 stand 220 apart, which leaves 28 between them; the second row is the
      // upper one, at -380.
      const [x, y] = [-110 + i * 220, -160 - row * 220];
      return (
        disc(x, y, 96, m.trim) +
        disc(x, y, 74, shade(m.trim, 0.4)) +
        disc(x, y, 46, m.accent) +
        disc(x, y, 16, m.pale) +
        times(6, k => disc(x + 85 * Math.cos(k * 1.047), y + 85 * Math.sin(k * 1.047), 7, shade(m.trim, 0.5)))
      );
    }),
  ),
});

export const periscope: Maker = m => ({
  drawing:
    rect(-22, -1600, 44, 1240, mixed(m.trim, '#FFFFFF', 0.2)) +
    rect(4, -1600, 18, 1240, m.trim) +
    rect(-52, -440, 104, 90, shade(m.trim, 0.3), 12) +
    line('M-110 -390H110', '#2E3E4E', 18) +
    disc(0, -396, 20, '#8AE0E8'),
});

/** Maps and what one needs for them, on a table. */
export const charts: Maker = m => ({
  drawing:
    rect(-170, -196, 340, 20, m.wood, 3) +
    line('M-140 -180L-110 0M140 -180L110 0M-140 0L110 -180', shade(m.wood, 0.3), 15) +
    fill('M-140 -198L-110 -236H120L150 -198Z', m.pale) +
    line('M-90 -210q60 -22 110 -6t80 -8', m.accent, 4) +
    disc(96, -226, 15, '#E0B45A', 8) +
    rect(-176, -220, 36, 22, m.pale, 10),
});

/** It swings with the ship. */
export const lantern: Maker = m => ({
  drawing: '',
  light: rings(0, 60, 640, m.lamp, 0.35 + 0.6 * m.lamps),
  glow: haze(0, 60, 230, m.lamp, 0.4),
  // All of the lamp swings, so it is drawn here and drawing stays empty. The shift to -80 comes
  // before the rotation, so the lamp turns about the top of its cord, at most 7 degrees either
  // way, while light and glow keep still at 60.
  alive: seconds =>
    `<g transform="translate(0 -80) rotate(${(7 * Math.sin(seconds * 1.5)).toFixed(1)})">${line('M0 0V90', '#3A2E3A', 5) + fill('M-32 100H32L24 84H-24Z', '#5A4438') + rect(-26, 100, 52, 62, '#FFE4A0', 6) + disc(0, 134, 13, '#FFFFFF', 18) + rect(-34, 160, 68, 14, '#5A4438', 4)}</g>`,
});

export const handrail: Maker = m => ({
  drawing:
    [-1, 1].map(side => rect(side < 0 ? -900 : 230, -10, 670, 18, '#E8D8B0', 9)).join('') +
    rect(-900, 14, 670, 6, shade(m.wall, 0.4)) +
    rect(230, 14, 670, 6, shade(m.wall, 0.4)),
});

/**
 * Thirteen bins, 386 wide and 400 apart, run from -2580 to 2606 and so cover the panel to its
 * right end.
 */
export const overheadBins: Maker = m => ({
  isWide: true,
  drawing:
    fill('M-2600 -1700H2600V60Q2600 90 2560 90H-2560Q-2600 90 -2600 60Z', m.pale) +
    rect(-2600, 76, 5200, 16, shade(m.pale, 0.2)) +
    times(
      13,
      i =>
        rect(-2580 + i * 400, -110, 386, 170, mixed(m.trim, '#FFFFFF', 0.5), 20) +
        rect(-2420 + i * 400, 22, 66, 13, m.trim, 6),
    ),
  light: rect(-2600, 90, 5200, 130, m.lamp, 0, { opacity: 0.5, blur: 30 }),
});

/** The road behind a car, through its glass. */
export const rearWindow: Maker = m => {
  // View, light and moving road share this one outline, so their edges stay together when it
  // changes.
  const shape = 'M-560 -30Q-500 -360 -440 -370H440Q500 -360 560 -30Q0 20 -560 -30Z';
  return {
    isWide: true,
    drawing:
      rect(-2600, -2300, 5200, 3000, m.wall) +
      fill('M-760 60Q-640 -470 -520 -470H520Q640 -470 760 60Z', shade(m.wall, 0.3)) +
      `<g clip-path="${clipTo(shape)}">${outside(m, 1200, 420, 'city')}${fill('M-70 -130H70L330 60H-330Z', shade(m.floor, 0.3))}</g>` +
      fill('M-900 -2300H-640L-560 60H-900ZM900 -2300H640L560 60H900Z', m.trim),
    light: fill(shape, '#FFFFFF') + rings(0, -200, 900, m.sun, m.hour === 'night' ? 0.5 : 0.8),
    // Here part falls from 1 towards 0, so stripes and street lamps shrink into the distance, as
    // they do behind a car that drives on. Squaring it slows them near the far end: at part 0.5 a
    // stripe is at -87.5, already three quarters of the way from 40 to -130. The shares i / 5 and
    // i / 4 space them evenly.
    alive: seconds =>
      `<g clip-path="${clipTo(shape)}">${times(5, i => {
        const part = 1 - ((seconds * 0.7 + i / 5) % 1);
        return rect(-5 - 14 * part, -130 + 170 * part * part, 10 + 24 * part, 6 + 26 * part, '#F4F0E0', 2);
      })}${times(4, i => {
        const part = 1 - ((seconds * 0.5 + i / 4) % 1);
        const x = 110 + 600 * part * part;
        return (
          disc(x, -150 - 190 * part, 4 + 15 * part, '#FFD68A') + disc(-x, -150 - 190 * part, 4 + 15 * part, '#FFD68A')
        );
      })}</g>`,
  };
};

export const cushions: Maker = m => ({
  isWide: true,
  drawing:
    fill('M-900 600V-190Q-880 -280 -700 -290H700Q880 -280 900 -190V600Z', m.accent) +
    [-420, 0, 420].map(x => rect(x - 190, -270, 380, 700, mixed(m.accent, '#FFFFFF', 0.07), 40)).join('') +
    [-420, 420].map(x => rect(x - 90, -390, 180, 130, m.accent, 34)).join(''),
});
