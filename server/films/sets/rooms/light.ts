/*
 * Makes lamps, candles, torches and fireplaces, and the light they throw. Light is built from
 * rings and haze, which return an empty string at a strength of 0.01 or less, so a dark lamp adds
 * no markup. All the fire comes from tongue, used singly on candles and side by side through
 * flames. Lamps with an older form hand two Makers to aged, the electric one first and the
 * candlelit one second. A piece is composed with together and moved with put; dust gives only a
 * moving layer.
 */
import { disc, fill, lamp, line, many, place, rect, shade, stop, sway, times } from './kit';
import { aged, type Maker, type Piece, put, together } from './lit';

/** Lamps, candles, fires, and how their light lies on whatever is behind them. */

/** Light around a lamp, in three rings as a poster has it: `x`, `y` is its middle. */
export const rings = (x: number, y: number, r: number, colour: string, strength = 1, ry = r) =>
  strength <= 0.01
    ? ''
    : place(
        disc(
          0,
          0,
          100,
          lamp(
            [
              stop(0, colour, 1),
              stop(0.3, colour, 0.96),
              stop(0.33, colour, 0.74),
              stop(0.6, colour, 0.66),
              stop(0.63, colour, 0.4),
              stop(0.96, colour, 0.26),
              stop(1, colour, 0),
            ],
            0,
            0,
            100,
          ),
          (100 * ry) / r,
          { opacity: strength },
        ),
        { x, y, scale: r / 100 },
      );

/** The air around a flame or a bulb. */
export const haze = (x: number, y: number, r: number, colour: string, strength = 0.5) =>
  strength <= 0.01
    ? ''
    : place(
        disc(0, 0, 100, lamp([stop(0, colour, 1), stop(0.35, colour, 0.4), stop(1, colour, 0)], 0, 0, 100), 100, {
          opacity: strength,
        }),
        { x, y, scale: r / 100 },
      );

/** What a lamp gives at that hour. */
const shining =
  (x: number, y: number, r: number, ry = r): Maker =>
  m => ({
    drawing: '',
    light: rings(x, y, r, m.lamp, m.lamps, ry),
    glow: haze(x, y, r * 0.42, m.lamp, 0.5 * m.lamps),
  });

/**
 * Above 0.3 the bulb looks lit. The shades of standard and small switch at the same value, so
 * change them together.
 */
const bulb = (m: Parameters<Maker>[0]) => (m.lamps > 0.3 ? '#FFF4D0' : m.pale);

/** It hangs from so high above; its shade is at 0, 0. */
export const hanging = (shape: 'cone' | 'dome' | 'globe' = 'cone', r = 620, size = 1) =>
  aged(electric(shape, r, size), wheel(r));

/** A wheel with candles on it. */
const wheel =
  (r: number): Maker =>
  m => ({
    drawing:
      line('M0 -1500V-70M0 -70L-100 16M0 -70L100 16', shade(m.wood, 0.3), 6) +
      disc(0, 20, 112, 'none', 20, { stroke: m.wood, strokeWidth: 13 }) +
      [-104, -52, 0, 52, 104].map(x => rect(x - 7, x % 104 ? -22 : -12, 14, 36, m.pale, 2)).join(''),
    light: rings(0, 0, r * 1.1, '#FFC27A', m.isOut ? 0 : 0.9),
    glow: m.isOut ? '' : [-104, 0, 104].map(x => haze(x, -22, 90, '#FFB04E', 0.6)).join(''),
    alive: m.isOut
      ? undefined
      : seconds =>
          [-104, -52, 0, 52, 104]
            .map((x, i) => place(tongue(seconds, i * 2, 28), { x, y: x % 104 ? -22 : -12 }))
            .join(''),
  });

const electric =
  (shape: 'cone' | 'dome' | 'globe', r: number, size: number): Maker =>
  m => {
    // In the cone and the dome the bulb is painted first and the shade over it, so only its lower
    // part shows: 18 of it below the cone, 22 below the dome.
    const form =
      shape === 'globe'
        ? disc(0, 26, 34, bulb(m))
        : shape === 'dome'
          ? disc(0, 44, 24, bulb(m)) + fill('M-74 46Q-74 -20 0 -20Q74 -20 74 46Z', m.accent)
          : disc(0, 40, 22, bulb(m)) + fill('M-22 -22H22L78 44H-78Z', m.accent);
    // Within this function the name hides the lamp imported from the kit, which makes gradients.
    // The light is centred 110 below the shade's origin and is a little flatter than a circle.
    const lamp = together(
      { drawing: line('M0 -1500V-10', shade(m.trim, 0.5), 6) + form },
      put(shining(0, 110, r, r * 0.86)(m), 0),
    );
    return put(lamp, 0, 0, size);
  };

/** A lamp on a high foot; it stands on 0, 0. */
const standard: Maker = m =>
  together(
    {
      drawing:
        disc(0, -4, 52, shade(m.wood, 0.4), 10) +
        rect(-5, -400, 10, 400, shade(m.wood, 0.4)) +
        fill('M-44 -500H44L74 -390H-74Z', m.lamps > 0.3 ? '#FFE2A8' : m.pale),
    },
    shining(0, -440, 520)(m),
  );

/** A small one for a table. */
const small: Maker = m =>
  together(
    {
      drawing:
        fill('M-26 0Q-30 -44 0 -50Q30 -44 26 0Z', shade(m.accent, 0.2)) +
        rect(-4, -76, 8, 30, shade(m.wood, 0.3)) +
        fill('M-32 -136H32L54 -66H-54Z', m.lamps > 0.3 ? '#FFE2A8' : m.pale),
    },
    shining(0, -100, 420)(m),
  );

/**
 * One flame with its foot on 0, 0. For a height of 100 the tip sways up to 16 sideways and stands
 * between 76 and 100 high, on a half width of 30. A different ahead puts a flame out of step with
 * its neighbours.
 */
const tongue = (seconds: number, ahead: number, high: number) => {
  const lean = 0.16 * Math.sin(seconds * 7 + ahead * 5) * high;
  const top = high * (0.88 + 0.12 * Math.sin(seconds * 11 + ahead * 9));
  const half = high * 0.3;
  const one = (part: number, colour: string) =>
    fill(
      `M${-half * part} 0Q${-half * 1.5 * part} ${-top * 0.45 * part} ${lean * part} ${-top * part}Q${half * 1.5 * part} ${-top * 0.45 * part} ${half * part} 0Z`,
      colour,
    );
  // From large to small: each layer is painted over the last, so in another order the red one
  // would hide the rest.
  return one(1, '#F0521E') + one(0.7, '#FF9C2E') + one(0.4, '#FFE890');
};

/** Flames side by side, so wide and so high. */
export const flames = (seconds: number, wide: number, high: number) => {
  // One flame for about every 0.42 of the height, and at least one; high must be above zero
  // because it divides. A width of 150 and a height of 140 give 2.55, so three flames, at -50, 0
  // and 50. The sine makes the middle one full height and the outer ones 0.85 of it.
  const count = Math.max(1, Math.round(wide / (high * 0.42)));
  return times(count, i =>
    place(tongue(seconds, i * 1.7, high * (0.7 + 0.3 * Math.sin(((i + 0.5) / count) * Math.PI))), {
      x: ((i + 0.5) / count - 0.5) * wide,
    }),
  );
};

/**
 * The rings keep still and only a small haze flickers over them. Its strength stays between 0.03
 * and 0.21 times strength, so it never goes out at full strength, and the two unequal rates keep
 * the flicker from looking regular.
 */
const fireLight = (x: number, y: number, r: number, strength = 1): Piece => ({
  drawing: '',
  light: rings(x, y, r, '#FFB066', strength),
  glow: haze(x, y, r * 0.5, '#FF7A2E', 0.45 * strength),
  // It is never still on the wall.
  alive: seconds =>
    haze(
      x,
      y,
      r * 0.34,
      '#FF9A4A',
      (0.12 + 0.05 * Math.sin(seconds * 9) + 0.04 * Math.sin(seconds * 14.3 + 1)) * strength,
    ),
});

export const candle =
  (high = 60, r = 300): Maker =>
  m => ({
    drawing: rect(-8, -high, 16, high, m.pale, 3) + disc(0, 0, 22, shade(m.trim, 0.35), 6),
    light: rings(0, -high - 14, r, '#FFC27A', 0.3 + 0.7 * m.lamps),
    glow: haze(0, -high - 14, r * 0.3, '#FFB04E', 0.6),
    // The height also serves as the flame's head start, so candles of different heights flicker
    // out of step, while equal ones move together.
    alive: seconds => place(tongue(seconds, high, 34), { y: -high }),
  });

/**
 * This call runs as the module loads, so small and candle must be declared above it. The body of
 * hanging runs only when called, which is why electric and wheel may come later.
 */
export const tableLamp = aged(small, candle(60, 460));
export const floorLamp = aged(standard, m =>
  together(
    { drawing: disc(0, -4, 52, '#3A3448', 10) + rect(-6, -380, 12, 380, '#3A3448') },
    put(candle(70, 560)(m), 0, -380),
  ),
);

/** A burning torch on a wall. */
export const torch =
  (r = 560): Maker =>
  m =>
    together(fireLight(0, -70, r), {
      drawing: rect(-30, -6, 60, 14, '#3A3446', 3) + fill('M-14 -40H14L7 86H-7Z', shade(m.wood, 0.2)),
      // The flames stand on -34, a little below the top of the handle at -40, so no gap opens
      // between wood and fire.
      alive: seconds => place(flames(seconds, 40, 110), { y: -34 }),
    });

/** An open fire with a mantel; it stands on 0, 0 and is 460 wide. */
export const fireplace =
  (kind: 'brick' | 'stone' | 'marble' = 'brick'): Maker =>
  m => {
    const body = kind === 'marble' ? m.pale : kind === 'stone' ? '#8C8798' : '#A4563F';
    const seam = shade(body, 0.2);
    const isOut = m.isOut;
    // Order matters: chimney and body first, then bricks or pillars, then the dark opening that
    // covers the bricks behind it, then the logs and last the fire. Bricks go five to a row, so
    // number 7 is in column 2 of row 1, near -40 and at -272. When isOut is true, together gets
    // false in place of the two fire pieces, and the logs stay without flames.
    return together(
      {
        drawing:
          fill('M-150 -380H150V-1500H-150Z', shade(m.wall, 0.12)) +
          rect(-220, -370, 440, 370, body) +
          (kind === 'marble'
            ? rect(-196, -330, 30, 330, seam) + rect(166, -330, 30, 330, seam)
            : many(22, 4, ({ between }, i) =>
                rect(
                  -216 + (i % 5) * 88 + between(-8, 16),
                  -350 + Math.floor(i / 5) * 78,
                  between(52, 76),
                  30,
                  seam,
                  4,
                  {
                    opacity: 0.55,
                  },
                ),
              )) +
          rect(-250, -400, 500, 36, kind === 'brick' ? m.wood : shade(body, -0.1), 4) +
          rect(-250, -372, 500, 8, '#000000', 0, { opacity: 0.25 }) +
          fill('M-132 0V-190Q-132 -280 0 -280Q132 -280 132 -190V0Z', '#2A1620') +
          fill('M-96 0L-80 -26H70L92 0Z', '#4A2A22') +
          rect(-84, -44, 160, 24, '#6E4026', 12) +
          rect(-250, -6, 500, 22, shade(body, 0.3)),
      },
      !isOut && fireLight(0, -120, 900),
      !isOut && { drawing: '', alive: seconds => place(flames(seconds, 170, 170), { y: -28 }) },
    );
  };

/** A wide beam from a lamp above the picture: it falls on 0, 0. */
export const spotlight =
  (x: number, colour: string, wide = 250, strength = 1): Maker =>
  () => {
    // The beam is a fifth as wide at the top as at the bottom: with x 0 and wide 250 it goes from
    // 50 to 250 on either side. It ends at -10, inside the flat oval on the floor, so the two
    // join.
    const shape = `M${x - wide * 0.2} -1800H${x + wide * 0.2}L${x + wide} -10H${x - wide}Z`;
    return {
      drawing: '',
      light:
        fill(shape, colour, { opacity: 0.6 * strength }) + disc(x, 0, wide, colour, wide * 0.2, { opacity: strength }),
      glow:
        fill(shape, colour, { opacity: 0.14 * strength }) +
        disc(x, 0, wide, colour, wide * 0.2, { opacity: 0.12 * strength }),
    };
  };

/** Dust that floats where light falls. */
export const dust =
  (x: number, y: number, wide: number, high: number, colour = '#FFE8B8'): Piece['alive'] =>
  seconds =>
    many(14, 9, ({ between }, i) =>
      disc(
        x + between(-wide / 2, wide / 2) + 26 * sway(seconds * 0.06, 1, i / 7),
        y - ((between(0, high) + seconds * between(6, 18)) % high),
        between(1.6, 4),
        colour,
        undefined,
        { opacity: between(0.25, 0.7) },
      ),
    );
