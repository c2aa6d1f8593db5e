/*
 * Builds the SVG markup for fittings of ships, trains, buses and space ships. Each maker takes a
 * mood and returns strings for the drawing and, where needed, light and glow; what moves is in
 * alive, a function of seconds. Where a maker has sizes, they are bound by an outer call and the
 * mood is given later. No position is kept between frames: alive works it out from seconds and
 * from draws of between, so motion is smooth only while those draws repeat from call to call. The
 * panes passing and porthole get their view from outside and clip it to their own outline.
 */
import { clipTo, disc, fill, line, many, mixed, rect, shade, times } from './kit';
import { haze, rings } from './light';
import type { Maker, Mood } from './lit';
import { outside, type View } from './windows';

/** Ships, trains, cars and what flies, from within. */

/** The land goes past behind a pane: only where that passes. */
export const passing =
  (
    wide: number,
    high: number,
    view: View,
    { round = 24, speed = 260, frame }: { round?: number; speed?: number; frame?: string } = {},
  ): Maker =>
  m => {
    // The foot of the pane is at y = 0 and its top at -high, with corners rounded by round. One
    // path serves as rim, clip and light, so their edges agree. Keep round at or below half of
    // wide and of high, or the straight sides run backwards. With wide 400 and round 24 the top
    // edge goes from -176 to 176.
    const shape = `M${-wide / 2 + round} ${-high}H${wide / 2 - round}Q${wide / 2} ${-high} ${wide / 2} ${-high + round}V${-round}Q${wide / 2} 0 ${wide / 2 - round} 0H${-wide / 2 + round}Q${-wide / 2} 0 ${-wide / 2} ${-round}V${-high + round}Q${-wide / 2} ${-high} ${-wide / 2 + round} ${-high}Z`;
    const rim = frame ?? mixed(m.trim, '#FFFFFF', 0.2);
    // True when it is dark outside, by the hour or by the view. The rings of light then fall from
    // 0.75 to 0.2 and the haze from 0.16 to 0.08.
    const lit = m.hour === 'night' || view === 'stars' || view === 'dark';
    // What passes sits in slots of 130 on a belt at least 260 wider than the pane, so each thing
    // jumps back at least 130 beyond the edge, where the clip hides it. The remainder is taken
    // twice because % keeps a minus sign. With wide 400 the span is 780: slot 0 without offset,
    // after 2 seconds at speed 260, gives -520, then 260, then x = -130. Speed 0 leaves alive
    // undefined, and the view stands still.
    return {
      drawing:
        fill(shape, rim, { stroke: rim, strokeWidth: 28, strokeLinejoin: 'round' }) +
        `<g clip-path="${clipTo(shape)}">${outside(m, wide, high, view, false)}</g>`,
      light: fill(shape, '#FFFFFF') + rings(0, -high / 2, Math.max(wide, high) * 0.9, m.sun, lit ? 0.2 : 0.75),
      glow: haze(0, -high / 2, Math.max(wide, high) * 0.7, m.sun, lit ? 0.08 : 0.16),
      alive:
        speed === 0
          ? undefined
          : seconds =>
              `<g clip-path="${clipTo(shape)}">${many(Math.ceil(wide / 130) + 2, 5, ({ between }, i) => {
                const span = (Math.ceil(wide / 130) + 2) * 130;
                const x = ((((i * 130 + between(0, 60) - seconds * speed) % span) + span) % span) - span / 2;
                const tone = m.hour === 'day' ? '#3E6E6A' : '#161238';
                return view === 'dark'
                  ? rect(x, -high, 26, high, '#FFE8A8', 0, { opacity: i % 3 ? 0.08 : 0.75 })
                  : view === 'sky' || view === 'stars'
                    ? line(`M${x} ${-between(20, high)}h${between(20, 70)}`, '#FFFFFF', 3, { opacity: 0.5 })
                    : view === 'city'
                      ? rect(x, -between(0.2, 0.6) * high, 9, high, tone) +
                        rect(x - 3, -between(0.2, 0.9) * high, 14, 12, '#FFD88A')
                      : fill(
                          `M${x - 30} 0Q${x - 36} ${-high * 0.4} ${x} ${-high * between(0.4, 0.6)}Q${x + 36} ${-high * 0.4} ${x + 30} 0Z`,
                          tone,
                        );
              })}</g>`,
    };
  };

/** Round, with bolts; its middle is at 0, 0. */
export const porthole =
  (r = 92, view: View = 'sea'): Maker =>
  m => ({
    drawing:
      disc(0, 0, r + 24, '#B8863E') +
      disc(0, 0, r + 24, 'none', undefined, { stroke: '#7A5230', strokeWidth: 6 }) +
      `<g clip-path="${clipTo(`M${-r} 0A${r} ${r} 0 1 1 ${r} 0A${r} ${r} 0 1 1 ${-r} 0Z`)}"><g transform="translate(0 ${r})">${outside(m, 2 * r, 2 * r, view)}</g></g>` +
      times(8, i => disc((r + 13) * Math.cos(i * 0.785), (r + 13) * Math.sin(i * 0.785), 5, '#7A5230')),
    light: disc(0, 0, r, '#FFFFFF') + rings(0, 0, r * 3.4, m.sun, m.hour === 'night' ? 0.3 : 0.8),
    glow: fill(`M${-r} 0L${r} 0L${r * 3.4} ${r * 5}H${r * 0.4}Z`, m.sun, { opacity: 0.1 }),
  });

/** Water with what lives in it, behind thick glass. */
export const deepPane =
  (r = 170): Maker =>
  () => ({
    drawing:
      disc(0, 0, r + 34, '#6E7A8A') +
      disc(0, 0, r, '#0E5A78') +
      disc(-r * 0.2, -r * 0.3, r * 0.66, '#1E86A0') +
      times(12, i => disc((r + 17) * Math.cos(i * 0.5236), (r + 17) * Math.sin(i * 0.5236), 7, '#3E4858')),
    light: disc(0, 0, r, '#FFFFFF') + rings(0, 0, r * 3.4, '#5ED8E8', 0.8),
    glow: haze(0, 0, r * 2, '#2EB8D0', 0.35),
    // There is no clip here, so bubbles and fish are left out near the rim instead. The fish moves
    // 40 a second over 2.2 r and shows only within 0.72 r of the middle: with r = 170 it needs
    // 9.35 seconds for a round and is seen for about 6.1 of them.
    alive: seconds =>
      many(10, 4, ({ between }) => {
        // The share of its way that a bubble has gone, from 0 up to but not including 1. Each has
        // its own pace and start, so they do not rise in step.
        const part = (seconds * between(0.12, 0.3) + between(0, 1)) % 1;
        // A bubble climbs from 0.8 r below the middle to 0.8 r above it. With x = 0.6 r it would
        // begin exactly on the circle of radius r, so the test below keeps it hidden until it is
        // within 0.9 r.
        const [x, y] = [between(-0.6, 0.6) * r, (0.8 - 1.6 * part) * r];
        return Math.hypot(x, y) < r * 0.9
          ? disc(x, y, between(4, 10), 'none', undefined, { stroke: '#B8F0F4', strokeWidth: 3 })
          : '';
      }) +
      `<g transform="translate(${(((seconds * 40) % (r * 2.2)) - r * 1.1).toFixed(1)} ${r * 0.2})">${Math.abs(((seconds * 40) % (r * 2.2)) - r * 1.1) < r * 0.72 ? fill('M-34 0Q0 -24 30 0Q0 24 -34 0ZM-30 0L-52 -16V16Z', '#F29A4E') : ''}</g>`,
  });

/**
 * Pipes along a whole wall, from -2600 to 2600; y is the middle of the topmost one, and the others
 * follow below it.
 */
export const pipes =
  (y = -700, count = 3): Maker =>
  m => ({
    isWide: true,
    drawing: times(count, i => {
      // Pipes lie 52 apart and the three radii repeat: by default the middles are -700, -648 and
      // -596 with radii 17, 11 and 14. The index stays below 3 through the remainder, which is why
      // the exclamation mark holds.
      const [at, r] = [y + i * 52, [17, 11, 14][i % 3]!];
      // Just the second pipe takes the accent. The collars drawn from this tone shift by 90 from
      // pipe to pipe, so they do not stand in one column.
      const tone = i === 1 ? m.accent : mixed(m.trim, '#FFFFFF', 0.14);
      return (
        rect(-2600, at - r, 5200, r * 2, tone) +
        rect(-2600, at + r * 0.3, 5200, r * 0.7, shade(tone, 0.3)) +
        times(13, j => rect(-2560 + j * 400 + i * 90, at - r - 6, 26, r * 2 + 12, shade(tone, 0.14), 4))
      );
    }),
  });

/**
 * The middle of the wheel is at 0, 0. The spokes end at 40, within the ring, whose stroke covers
 * 37.5 to 50.5, so no gap shows between them.
 */
export const valve: Maker = m => ({
  drawing:
    disc(0, 0, 44, 'none', undefined, { stroke: m.accent, strokeWidth: 13 }) +
    line('M-40 0H40M0 -40V40', m.accent, 9) +
    disc(0, 0, 13, shade(m.accent, 0.3)),
});

/**
 * The first dial is centred on 0, 0 and the rest go to the right, 86 apart, so the row is not
 * centred. The needles are missing from the drawing and come with alive.
 */
export const gauges =
  (count = 3): Maker =>
  m => ({
    drawing: times(count, i => disc(i * 86, 0, 38, shade(m.trim, 0.4)) + disc(i * 86, 0, 30, m.pale)),
    // Each needle swings 30 degrees to both sides of its own rest, at its own pace. The first goes
    // from -60 to 0 degrees, the second from -20 to 40. Moving before turning makes it pivot on
    // the middle of its dial.
    alive: seconds =>
      times(
        count,
        i =>
          `<g transform="translate(${i * 86} 0) rotate(${(30 * Math.sin(seconds * (2 + i)) - 30 + i * 40).toFixed(1)})">${line('M0 4V-22', '#C8343E', 5)}</g>`,
      ),
  });

/** Cushions with a high back: whoever sits there looks to the right. */
export const trainSeat: Maker = m => ({
  drawing:
    fill('M-120 0V-380Q-120 -420 -76 -420H-50Q-24 -420 -22 -384L-6 -150H120V-60H100V0Z', m.accent) +
    fill('M-120 0V-380Q-120 -410 -96 -418L-90 0Z', shade(m.accent, 0.24)) +
    fill('M-6 -156H112Q130 -156 130 -136V-96H-2Z', mixed(m.accent, '#FFFFFF', 0.16)) +
    fill('M-2 -96H130V-60H100V0H0Z', shade(m.accent, 0.16)) +
    rect(-86, -410, 62, 66, m.pale, 10),
});

/**
 * The top of the shelf is at 0: bags stand above it and the brackets hang 44 below. Less than 120
 * wide, it is an empty shelf.
 */
export const luggage =
  (wide = 560): Maker =>
  m => ({
    drawing:
      many(Math.floor(wide / 120), 6, ({ pick, between }, i) => {
        // Bags are 98 wide and start every 120, which leaves 22 between them. At 560 wide there
        // are four, with left edges at -260, -140, -20 and 100.
        const [x, high, tone] = [
          -wide / 2 + 20 + i * 120,
          between(40, 74),
          pick([m.accent, m.wood, mixed(m.wood, m.pale, 0.4), m.trim]),
        ];
        return (
          rect(x, -high, 98, high, tone, 8) +
          rect(x + 16, -high, 9, high, shade(tone, 0.3)) +
          rect(x + 74, -high, 9, high, shade(tone, 0.3))
        );
      }) +
      rect(-wide / 2, 0, wide, 9, '#D0A85A', 4) +
      line(`M${-wide / 2 + 20} 0v44M${wide / 2 - 20} 0v44`, '#D0A85A', 7),
  });

/** Straps and poles to hold on to. */
export const straps =
  (y = -700, step = 130): Maker =>
  m => ({
    isWide: true,
    drawing: rect(-2600, y, 5200, 11, '#C8CCDA', 5),
    // The bar is 5200 long, but straps hang only along its middle 2600: with step 130 there are
    // 20, from -1235 to 1235. Each turns about its upper end by at most 5 degrees, and the shift
    // of 0.2 per strap sends the swing along the row like a wave.
    alive: seconds =>
      times(
        Math.floor(2600 / step),
        i =>
          `<g transform="translate(${-1300 + (i + 0.5) * step} ${y + 8}) rotate(${(5 * Math.sin(seconds * 2.4 + i * 0.2)).toFixed(1)})">${rect(-4, 0, 8, 48, '#8E93A8') + disc(0, 66, 19, 'none', undefined, { stroke: m.accent, strokeWidth: 8 })}</g>`,
      ),
  });

/**
 * The foot is at 0 and the pole goes up 1600. The pale strip shares its left edge and gives it
 * roundness.
 */
export const pole: Maker = m => ({
  drawing: rect(-8, -1600, 16, 1600, m.accent) + rect(-8, -1600, 5, 1600, mixed(m.accent, '#FFFFFF', 0.4)),
});

/** A row of seats along the wall of a bus or an underground train. */
export const benchRow =
  (count = 10, step = 130): Maker =>
  m => ({
    drawing:
      times(count, i => {
        // Left edge of a seat. Counting from half the number keeps even and odd rows centred: ten
        // seats of 130 run from -650 to 650. A step of 32 or less leaves no width for the inner
        // cushion.
        const x = (i - count / 2) * step;
        return (
          rect(x + 4, -290, step - 8, 170, m.accent, 18) +
          rect(x + 4, -150, step - 8, 54, mixed(m.accent, '#FFFFFF', 0.14), 12) +
          rect(x + 16, -270, step - 32, 90, shade(m.accent, 0.12), 12)
        );
      }) + rect((-count / 2) * step, -96, count * step, 96, shade(m.trim, 0.3)),
  });

/** A hammock between two beams. */
export const hammock: Maker = m => ({
  drawing:
    line('M-230 -330L-150 -270M230 -330L150 -270', mixed(m.pale, m.wood, 0.5), 6) +
    fill('M-160 -276Q0 -130 160 -276Q120 -120 0 -116Q-120 -120 -160 -276Z', m.pale) +
    fill('M20 -190Q100 -206 160 -276Q120 -120 0 -116Z', shade(m.pale, 0.16)),
});

/** Stars pass outside: a pane as wide as a ship, with a world in it. */
export const starPane =
  (wide: number, high: number): Maker =>
  (m: Mood) => {
    // A pane with slanted sides, 130 narrower at the top on each side, so wide must be above 260
    // for the top edge to keep its direction.
    const shape = `M${-wide / 2 + 130} ${-high}H${wide / 2 - 130}L${wide / 2} 0H${-wide / 2}Z`;
    // The world is a disc whose middle lies 60 below the foot, so the clip leaves only its upper
    // part. A darker disc, shifted right and down, covers most of it and leaves a bright rim on
    // the left.
    return {
      drawing:
        fill(shape, shade(m.trim, 0.3), {
          stroke: mixed(m.trim, '#FFFFFF', 0.1),
          strokeWidth: 34,
          strokeLinejoin: 'round',
        }) +
        `<g clip-path="${clipTo(shape)}">${rect(-wide / 2, -high, wide, high, '#070820') + disc(wide * 0.16, 60, high * 0.86, '#3A5AD0') + disc(wide * 0.2, 100, high * 0.86, '#1C2A80') + disc(-wide * 0.28, -high * 0.7, 34, m.accent)}${many(70, 6, ({ between }) => disc(between(-wide / 2, wide / 2), between(-high, -high * 0.3), between(1.2, 3.6), '#FFFFFF'))}</g>` +
        line(
          `M${-wide * 0.2} ${-high}L${-wide * 0.24} 0M${wide * 0.2} ${-high}L${wide * 0.24} 0`,
          mixed(m.trim, '#FFFFFF', 0.1),
          15,
        ),
      light: fill(shape, '#FFFFFF') + rings(0, -high * 0.4, wide * 0.62, '#7EA4FF', 0.6),
      glow: haze(wide * 0.1, -high * 0.2, high * 1.1, '#4E74F0', 0.3),
    };
  };
