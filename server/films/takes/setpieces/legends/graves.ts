/*
 * Draws the dead climbing out of their graves, with an optional caller behind them whose arms go
 * up. Each grave is a complete picture of stone, hole, clipped body, earth and flying clods, and
 * carries the height of its ground line. The graves are then painted from back to front by that
 * height, so nearer ones cover those behind. Green light marks the places where they rise.
 */
import { cut, disc, fill, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';

/** The dead get up. */

const GRAVE = 'M-74 0V-120C-74 -190 74 -190 74 -120V0Z';

/** First a hand, then all of them; and whoever called them has both arms up. */
export function unearthed(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const caller = to[0];
  // At most three fit the upright picture and five the wide one; the rest are left out.
  const dead = by.slice(0, isUp ? 3 : 5);
  const ground = 60;
  const calls = from(0.04, 0.26);
  const gap = isUp ? 250 : 270;
  const rows = dead.map((one, i) => {
    const x = (i - (dead.length - 1) / 2) * gap + (i % 2) * 20;
    const low = ground + (i % 2) * 60;
    // Staggers the start in a cycle of three: 0.18, 0.25, 0.32 and again 0.18. Each climb lasts
    // 0.5, so the last ends at 0.82.
    const start = 0.18 + (i % 3) * 0.07;
    const up = from(start, start + 0.5);
    const size = 470 / one.tall;
    // The body is scaled to a height of 470 and starts exactly that far down, so none of it shows
    // at first. It shakes until it is fully out.
    const y = mix(low + 470, low, up) + (up < 1 ? 7 * Math.sin(clock * 21 + i) : 0);
    const lean = up > 0.96 ? 3 * Math.sin(clock * 2 + i) : 0;
    // One arm is stretched almost straight up during the climb, so the hand breaks through before
    // the head. Near the top it drops to a reaching pose.
    const body = one.draw({
      x,
      y,
      scale: size,
      flip: caller ? false : x > 0,
      isAloft: up < 1,
      turn: lean,
      pose: {
        face: 'wicked',
        arms:
          up < 0.9
            ? [
                [164, 170 + 9 * Math.sin(clock * 11 + i)],
                [-158, -168],
              ]
            : [
                [82, 96 + 6 * Math.sin(clock * 3 + i)],
                [-20, -8],
              ],
        nod: -6,
      },
    });
    // Earth flies only during the climb; each clod follows half a sine wave, up from the ground
    // line and back to it.
    const clods = many(11, 5 + i, ({ between }) => {
      const own = (clock * between(0.8, 1.4) + between(0, 1)) % 1;
      return disc(
        x + between(-130, 130),
        low - 150 * Math.sin(Math.PI * own) * between(0.4, 1),
        between(6, 15),
        '#4A3238',
        undefined,
        {
          opacity: up > 0.02 && up < 0.98 ? 1 : 0,
        },
      );
    });
    const mound = fill(
      `M${x - 150} ${low + 26}Q${x - 90} ${low - 34 * Math.min(1, up * 3)} ${x} ${low - 40 * Math.min(1, up * 3)}Q${x + 90} ${low - 34 * Math.min(1, up * 3)} ${x + 150} ${low + 26}Z`,
      '#5A3E42',
    );
    // The hole is full size after a quarter of the climb and the mound after a third, so the
    // ground opens before much of the body shows.
    const hole = disc(x, low - 6, 104 * Math.min(1, up * 4), '#1E1420', 20 * Math.min(1, up * 4));
    // The body is cut off at its own ground line and the mound is painted over the cut, which
    // hides the straight edge.
    return {
      low,
      drawing:
        place(fill(GRAVE, '#8A86A0') + rect(-30, -130, 60, 12, '#5E5A78', 4) + rect(-5, -154, 10, 60, '#5E5A78', 4), {
          x: x + 96,
          y: low - 44,
          scale: 0.9,
          turn: i % 2 ? 5 : -6,
        }) +
        hole +
        cut(`M-3000 -3000H3000V${low}H-3000Z`, body) +
        mound +
        clods,
    };
  });
  const seen = caller?.draw({
    x: isUp ? 0 : -20,
    y: -70,
    scale: (isUp ? 560 : 520) / caller.tall,
    pose: {
      face: 'wicked',
      nod: -8,
      arms: [
        [mix(14, 150, calls), mix(8, 160 + 6 * Math.sin(clock * 6), calls)],
        [mix(-14, -150, calls), mix(-8, -160 - 6 * Math.sin(clock * 6), calls)],
      ],
      wind: 0.7 * calls,
      wave: clock,
    },
  });
  const green = '#7AF07A';
  // Sorting reorders the rows, not the list of the dead, so the lights below can still be placed
  // by index.
  return shown(
    scene,
    rect(-3000, -3000, 6000, 6000, '#0E0A26', 0, { opacity: 0.26 }) +
      (seen ?? '') +
      rows
        .sort((a, b) => a.low - b.low)
        .map(one => one.drawing)
        .join(''),
    isUp ? { left: -410, right: 410, top: -720, low: 190 } : { left: -720, right: 720, top: -660, low: 180 },
    {
      glow:
        dead
          .map((_, i) => shine((i - (dead.length - 1) / 2) * gap, ground, 230, green, 0.4 * from(0.1, 0.3)))
          .join('') +
        (caller ? shine(0, -700, 300, green, 0.45 * calls) : '') +
        times(20, i => {
          const own = (clock * 0.3 + i / 20) % 1;
          return disc(-600 + i * 63, 80 - 700 * own, 5, green, undefined, { opacity: calls * (1 - own) });
        }),
    },
  );
}
