/*
 * Makes the pieces by which a room is entered, climbed through or closed above. Most are functions
 * that take sizes or a colour and return a maker, which is then called with the mood and reads the
 * room's paint from it. Heights are negative upwards from the foot, and later shapes cover earlier
 * ones, so the order of the joined strings decides what is in front. Where a piece shines, its
 * `light` and `glow` are kept apart from its `drawing`, since `build` blends them over the whole
 * room afterwards.
 */
import { disc, fill, line, mixed, rect, shade, times } from './kit';
import { haze, rings } from './light';
import type { Maker, Mood } from './lit';
import { TURN } from './shell';

/** Doors, stairs, ladders, ceilings: how one gets in and out. They stand on 0, 0. */

export const door =
  (kind: 'panel' | 'planks' | 'glass' | 'steel' = 'panel', colour?: string): Maker =>
  m => {
    // A colour from the caller wins; otherwise the leaf follows the wood of whatever paint the
    // room was given.
    const tone = colour ?? m.wood;
    const frame = mixed(m.trim, m.pale, 0.25);
    // The kinds share one opening, from -92 to 92 and 430 high, so frame and knob fit them all.
    // Planks are 42 wide but 46 apart, and the frame shows through the gaps of 4.
    const inner =
      kind === 'planks'
        ? times(4, i => rect(-92 + i * 46, -430, 42, 430, i % 2 ? tone : shade(tone, 0.1))) +
          rect(-92, -360, 184, 20, '#3A3448') +
          rect(-92, -110, 184, 20, '#3A3448')
        : kind === 'glass'
          ? rect(-92, -430, 184, 430, tone) +
            rect(-66, -400, 132, 250, mixed(m.sun, m.hour === 'night' ? '#20285C' : '#FFFFFF', 0.5), 4)
          : kind === 'steel'
            ? rect(-92, -430, 184, 430, tone, 8) +
              rect(-50, -380, 100, 70, '#2A3048', 6) +
              rect(-92, -90, 184, 8, shade(tone, 0.25))
            : rect(-92, -430, 184, 430, tone) +
              [-70, 10]
                .map(x => rect(x, -400, 60, 170, shade(tone, 0.16), 3) + rect(x, -200, 60, 160, shade(tone, 0.16), 3))
                .join('');
    // The frame is a full slab, so it must come before the leaf, which leaves 20 of it at the
    // sides and 22 above.
    return {
      drawing: rect(-112, -452, 224, 452, frame, 3) + inner + disc(72, -206, 9, '#E0B45A'),
      light: kind === 'glass' ? rings(0, -270, 360, m.sun, 0.5) : '',
    };
  };

/** An open door with light behind it. */
export const openDoor: Maker = m => ({
  drawing:
    rect(-112, -452, 224, 452, mixed(m.trim, m.pale, 0.25), 3) +
    rect(-92, -430, 184, 430, '#FFE9B4') +
    fill('M92 -430L160 -470V30L92 0Z', m.wood),
  light:
    rect(-92, -430, 184, 430, '#FFFFFF') +
    rings(0, -215, 560, '#FFDC9A', 0.8) +
    fill('M-92 0H92L260 330H-200Z', '#FFE2A4', { opacity: 0.9 }),
  glow: fill('M-92 -430H92L260 330H-200Z', '#FFD88A', { opacity: 0.14 }) + haze(0, -215, 300, '#FFD88A', 0.35),
});

/** Steps that lead up behind everybody, so many, from the left to the right. */
export const stairs =
  (
    count = 9,
    {
      wide = 62,
      high = 44,
      rail = true,
      colour,
    }: { wide?: number; high?: number; rail?: boolean; colour?: string } = {},
  ): Maker =>
  m => {
    const tone = colour ?? m.wood;
    // One outline climbs all steps: up 44, right to 62, up to 88, right to 124, and so on, then
    // straight down at the end. Nine steps reach 558 across and 396 up. The handrail runs from the
    // middle of the first step to the middle of the last, 124 above both, so it keeps the slope of
    // the steps and rests just over the posts, which are 120 high.
    return {
      drawing:
        fill(`M0 0${times(count, i => `V${-(i + 1) * high}H${(i + 1) * wide}`)}V0Z`, shade(tone, 0.3)) +
        times(count, i => rect(i * wide - 6, -(i + 1) * high - 2, wide + 8, 12, mixed(tone, '#FFFFFF', 0.12), 2)) +
        (rail
          ? times(count, i => line(`M${i * wide + wide / 2} ${-(i + 1) * high}v-120`, mixed(m.trim, m.pale, 0.4), 7)) +
            line(`M${wide / 2} ${-high - 124}L${(count - 0.5) * wide} ${-count * high - 124}`, tone, 17) +
            rect(-8, -high - 160, 26, high + 160, tone, 4) +
            disc(5, -high - 166, 18, tone)
          : ''),
    };
  };

/** Wide steps that lead up from us, with what is above them on top. */
export const flight =
  (wide = 700, count = 8, carpet = true): Maker =>
  m => ({
    drawing: times(count, i => {
      // Each step is 14 narrower on both sides and 34 higher. With 700 and 8 the last is 504 wide
      // and its top is near -272, which is where something on top should stand. `wide / 2` must
      // stay greater than 14 times the last index, or the width turns negative.
      const half = wide / 2 - i * 14;
      const y = -i * 34;
      return (
        rect(-half, y - 34, half * 2, 34, shade(m.trim, 0.16 + i * 0.01)) +
        rect(-half - 5, y - 38, half * 2 + 10, 11, mixed(m.trim, '#FFFFFF', 0.22), 2) +
        (carpet
          ? rect(-half * 0.42, y - 38, half * 0.84, 11, mixed(m.accent, '#FFFFFF', 0.14)) +
            rect(-half * 0.42, y - 27, half * 0.84, 27, m.accent)
          : '')
      );
    }),
  });

/** Steps that turn around a pillar, up and out of the picture. */
export const spiral: Maker = m => {
  const steps = Array.from({ length: 44 }, (_, i) => {
    // Each step turns 0.3 radians, so 44 of them go round about twice.
    const turn = i * 0.3 + 0.5;
    // `depth` runs from -1 behind the pillar to 1 in front of it.
    const [x, depth] = [Math.cos(turn) * 380, Math.sin(turn)];
    // The outer edge ends where the next step begins. The 0.3 here must be the same as in `turn`,
    // or gaps open between the steps.
    const next = Math.cos(turn + 0.3) * 380;
    // A step rises 40 over the one before, and the near side is moved down by up to 34, as if the
    // round were seen a little from above.
    const y = -i * 40 - depth * -34;
    // Near steps get lighter the closer they come, and far ones darker, up to a shade of 0.44
    // right behind the pillar.
    const tone = depth > 0 ? mixed(m.trim, '#FFFFFF', 0.16 * depth) : shade(m.trim, 0.34 - 0.1 * depth);
    const drawing =
      fill(`M0 ${y - 20}L${x} ${y}L${next} ${y + 8}L0 ${y - 12}Z`, tone) +
      fill(`M${x} ${y}L${next} ${y + 8}V${y + 42}L${x} ${y + 34}Z`, shade(tone, 0.3)) +
      fill(`M0 ${y - 20}L${x} ${y}V${y + 34}L0 ${y + 14}Z`, shade(tone, 0.16)) +
      line(`M${x} ${y}v-130`, depth > 0 ? m.wood : shade(m.wood, 0.4), 8);
    const rail = line(`M${x} ${y - 130}L${next} ${y - 162}`, depth > 0 ? m.wood : shade(m.wood, 0.4), 14);
    return { depth, drawing: drawing + rail };
  });
  // Each step falls into just one half, and a depth of 0 counts as far. The order from bottom to
  // top is kept within a half.
  const side = (isNear: boolean) =>
    steps
      .filter(({ depth }) => depth > 0 === isNear)
      .map(({ drawing }) => drawing)
      .join('');
  // Far steps, pillar, near steps: in any other order the stairs would not wind around the pillar.
  return {
    drawing:
      side(false) + rect(-40, -2300, 80, 2300, m.trim) + rect(12, -2300, 28, 2300, shade(m.trim, 0.25)) + side(true),
  };
};

export const ladder =
  (high = 560, lean = 90): Maker =>
  m => ({
    drawing:
      line(`M-34 0L${lean - 34} ${-high}M34 0L${lean + 34} ${-high}`, m.wood, 13) +
      times(Math.floor(high / 62), i => {
        // How far up the rung is, from 0 to 1; it also shifts the rung sideways with the lean. At
        // 560 high there are nine rungs, from 0.08 to 0.96. The 0.7 keeps the last one below the
        // top, and a ladder lower than 62 gets none.
        const part = ((i + 0.7) * 62) / high;
        return line(`M${lean * part - 34} ${-high * part}H${lean * part + 34}`, mixed(m.wood, '#FFFFFF', 0.14), 11);
      }),
  });

/** From there upwards there is no wall any more. */
export const ceiling =
  (y = -780, beams = 0): Maker =>
  m => ({
    isWide: true,
    drawing:
      rect(-2600, -2400, 5200, 2400 + y, shade(m.wall, 0.34)) +
      rect(-2600, y - 18, 5200, 26, beams ? m.wood : m.trim) +
      (beams
        ? times(Math.floor(5200 / beams), i => {
            // `beams` is the distance between two beams, and 0 means none: 420 gives twelve, the
            // first at -2390. Their upper ends lie at one and a half times `x`, so they spread
            // away from the middle as they come towards us.
            const x = -2600 + (i + 0.5) * beams;
            return (
              fill(`M${x - 22} ${y}H${x + 22}L${x * 1.5 + 36} -1600H${x * 1.5 - 36}Z`, m.wood) +
              rect(x - 26, y - 10, 52, 44, shade(m.wood, 0.26), 3)
            );
          })
        : ''),
  });

/** The sloping walls below a roof, down to `low` on both sides; the next roof begins there. */
export const rafters =
  (top = -900, low = -420): Maker =>
  m => {
    // `build` repeats a piece at every TURN, so a roof half a TURN wide on each side meets its
    // neighbour. The 2 more in the outline let them overlap and hide the seam.
    const half = TURN / 2;
    const tie = low + (top - low) * 0.62;
    // The tie beam is 0.62 of the way up, where the slope has 0.38 of its half width left, so its
    // ends meet the rafters. Change both numbers together.
    const wide = half * 0.38;
    return {
      drawing:
        fill(`M0 ${top}L${half + 2} ${low}V-2700H${-half - 2}V${low}Z`, shade(m.wall, 0.3)) +
        line(`M${-half} ${low + 14}L0 ${top}L${half} ${low + 14}`, m.wood, 34) +
        line(`M${-wide} ${tie}H${wide}`, m.wood, 26) +
        line(`M0 ${top}V${tie}`, m.wood, 22),
    };
  };

/** Two doors of a lift, and above them which floor it is. */
export const liftDoors =
  (open = 0): Maker =>
  (m: Mood) => ({
    drawing:
      rect(-170, -520, 340, 520, shade(m.trim, 0.2), 4) +
      rect(-146, -496, 292, 496, '#FFF0CC') +
      [-1, 1]
        .map(
          side =>
            rect(side < 0 ? -146 - open : open, -496, 146, 496, side < 0 ? '#A8AEC4' : '#9098B2') +
            rect(side < 0 ? -30 - open : 22 + open, -496, 8, 496, '#C8CEDE'),
        )
        .join('') +
      rect(-46, -566, 92, 34, '#221E36', 4) +
      fill('M0 -560L12 -542H-12Z', m.accent) +
      rect(200, -270, 30, 62, '#8088A4', 4) +
      disc(215, -250, 7, m.accent) +
      disc(215, -226, 7, '#FFE6A0'),
  });

/** Two half doors that anybody pushes open. */
export const swingDoors: Maker = m => ({
  drawing:
    [-1, 1]
      .map(
        side =>
          rect(side < 0 ? -128 : 4, -300, 124, 190, m.wood, 8) +
          times(6, i => rect(side < 0 ? -112 : 20, -282 + i * 27, 92, 14, shade(m.wood, 0.26), 3)),
      )
      .join('') +
    rect(-152, -470, 24, 470, shade(m.wood, 0.2)) +
    rect(128, -470, 24, 470, shade(m.wood, 0.2)),
});
