/*
 * Draws sea creatures out of their element: one swimming or leaping over a land of clouds, one
 * rising out of a cup. Both scenes read the told words for variations, fit the creature to the
 * frame, and blend its path from a start to an end by a progress value. The illusion of depth
 * rests on paint order and on cutting the creature off at the surface, with something in front to
 * cover the cut. Motion that repeats runs on the clock, and the main movement on scene time.
 */
import { cut, disc, done, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { clockOf } from '../kit';
import { painted } from '../lands';
import { blend } from '../lands/kit';
import { landIn } from '../lands/setting';

/** Those who belong into the sea, and are elsewhere. */

/** A bank of clouds that is soft above and goes on below. */
const bank = (wide: number, y: number, size: number, tone: string, seed: number, gone: number) =>
  many(24, seed, ({ between }, i) => {
    // The row is 2.9 times the given width and centred on 0, so clouds leave and enter far out to
    // the sides.
    const long = wide * 2.9;
    // The remainder is taken twice because `gone` may be negative and % keeps the sign. With a
    // length of 2900, the first cloud at -34 becomes 2866, which puts it at 1416, the right end,
    // instead of off to the left.
    const x = (((((i * long) / 24 + gone) % long) + long) % long) - long / 2;
    const r = size * between(0.9, 1.9);
    return disc(x, y + between(-0.1, 0.5) * size, r, i % 3 ? tone : blend(tone, '#FFFFFF', 0.3), r * 0.62);
  });

/** Over the roofs, through the clouds, as if that were the sea; and all are asleep. */
export function skywhale(scene: Scene): Shown {
  const { by, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  // The words are lowercased above, which is why these patterns need no i flag. Without a city
  // word the land is a village.
  const land = landIn(scene, /\b(?:city|skyscrapers?|london|paris|new york|tokyo)\b/.test(told) ? 'city' : 'village');
  const { wide, high, isTall, tones } = land;
  const one = by[0]!;
  const size = Math.min((wide * (isTall ? 1.5 : 1.0)) / one.wide, (high * 0.8) / one.tall);
  const [w, tall] = [one.wide * size, one.tall * size];
  const leaps = /\b(?:jump\w*|leap\w*|breach\w*|burst\w*|out of)\b/.test(told);
  const sea = -high * 0.16;
  // Without a leap the progress is 1 throughout, and height and turn below take their own gliding
  // formulas.
  const up = leaps ? done(time, 0.06, 0.5) : 1;
  const x = leaps ? mix(-wide * 0.3, wide * 0.1, time) : mix(-wide * 0.42, wide * 0.16, time);
  const y = leaps
    ? mix(sea + tall * 1.3, sea - high * 0.1 - 26 * Math.sin(clock), up)
    : sea + tall * 0.1 + 26 * Math.sin(clock * 1.3);
  // A leap starts steeply at -46 and levels to -12, then the second ramp tips it on to 2 by the
  // end.
  const turn = leaps ? mix(-46, -12 + 14 * done(time, 0.5, 1), up) : 5 * Math.cos(clock * 1.3);
  const dim = blend(tones.cloud, '#FFFFFF', 0.45);
  // The motes start behind the middle and fall back by another 0.7 of the width, shrinking and
  // fading to nothing before they begin again.
  const trail = many(34, 6, ({ between }, i) => {
    const own = (clock * 0.32 + i / 34) % 1;
    return disc(
      x - w * 0.3 - w * 0.7 * own,
      y - tall * between(0.1, 0.9) + 60 * own,
      between(3, 9) * (1 - own),
      i % 3 ? '#FFFFFF' : '#FFE9A0',
      undefined,
      { opacity: 0.9 * (1 - own) },
    );
  });
  // Drops fly up from the cloud line and back in an arc, staggered over the loop so that some are
  // in the air at any moment.
  const drops = leaps
    ? many(40, 3, ({ between }, i) => {
        const own = (clock * 0.7 + i / 40) % 1;
        return disc(
          x + between(-0.6, 0.4) * w * (0.5 + own),
          sea - between(0.2, 1) * high * 0.4 * 4 * own * (1 - own),
          between(8, 26) * (1 - own * 0.5),
          '#FFFFFF',
          undefined,
          { opacity: 0.75 * (1 - own) },
        );
      })
    : '';
  // When it leaps, the whale is cut off a little below the cloud line, so it seems to come out of
  // it. The front bank has to be drawn later, as it hides the straight edge of the cut. The two
  // banks drift in opposite directions at different speeds, which sets them apart in depth.
  return {
    ...whole(
      painted(land) +
        shine(x, y - tall * 0.5, w * 0.8, '#BFD8FF', 0.35) +
        bank(wide, sea - 10, high * 0.07, blend(dim, tones.sky[1]!, 0.45), 4, clock * 14) +
        trail +
        (leaps
          ? cut(
              `M-3000 -3000H3000V${(sea + high * 0.06).toFixed(0)}H-3000Z`,
              one.draw({ x, y, scale: size, isAloft: true, turn }),
            )
          : one.draw({ x, y, scale: size, isAloft: true, turn })) +
        drops +
        place(bank(wide, sea + high * 0.02, high * 0.085, dim, 8, -clock * 34), {}),
      time,
      0.08,
      undefined,
      [0, -high * 0.1],
    ),
    isLit: true,
  };
}

/** Not a sea, but it does: up it comes, higher than the teapot, and hangs there. */
export function teacup(scene: Scene): Shown {
  const { by, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const { wide, high } = canvasOf(scene);
  const unit = Math.min(wide, high);
  const one = by[0]!;
  // The first match wins, so coffee with milk is coloured as coffee. Words that match nothing get
  // the last colour.
  const drink = /\bcoffee|espresso|latte\b/.test(told)
    ? '#6A3E24'
    : /\bsoup\b/.test(told)
      ? '#E8A03A'
      : /\bmilk\b/.test(told)
        ? '#FBF6EC'
        : '#C8742E';
  const rim = high * 0.2;
  const [rx, ry] = [unit * 0.66, unit * 0.15];
  const up = done(time, 0.2, 0.52);
  // The smaller ratio is taken, so the creature fits both ways: at most 1.02 units wide and 0.8
  // tall.
  const size = Math.min((unit * 1.02) / one.wide, (unit * 0.8) / one.tall);
  // It climbs from 0.9 units below the rim to 0.36 above, bobbing a little, and from 0.6 on sinks
  // back by a tenth of a unit.
  const y = mix(rim + unit * 0.9, rim - unit * 0.36 - 20 * Math.sin(clock * 2) + unit * 0.1 * done(time, 0.6, 1), up);
  const x = mix(-unit * 0.1, unit * 0.04, time);
  const turn = mix(-74, -34 + 20 * done(time, 0.56, 1), up);
  const wave = 10 * Math.sin(clock * 7);
  const cup =
    disc(0, rim + unit * 0.86, unit * 0.98, '#00000030', unit * 0.14) +
    disc(0, rim + unit * 0.82, unit * 0.94, '#EDE6F4', unit * 0.14) +
    disc(0, rim + unit * 0.8, unit * 0.72, '#D8CFE4', unit * 0.09);
  const handle = line(
    `M${rx * 0.96} ${rim + unit * 0.12}C${rx * 1.56} ${rim + unit * 0.04} ${rx * 1.5} ${rim + unit * 0.6} ${rx * 0.8} ${rim + unit * 0.5}`,
    '#F8F4FC',
    unit * 0.08,
  );
  // The upper edge of this wall is the near half of the rim's ellipse, the same arc that cuts the
  // creature off below. Change one and the other must follow, or a gap or overlap will show where
  // it leaves the drink.
  const front =
    fill(
      `M${-rx} ${rim}C${-rx} ${rim + unit * 0.5} ${-rx * 0.6} ${rim + unit * 0.82} ${-rx * 0.4} ${rim + unit * 0.82}H${rx * 0.4}C${rx * 0.6} ${rim + unit * 0.82} ${rx} ${rim + unit * 0.5} ${rx} ${rim}A${rx} ${ry} 0 0 1 ${-rx} ${rim}Z`,
      '#FFFFFF',
    ) +
    fill(
      `M${rx * 0.3} ${rim + ry * 0.95}Q${rx * 0.9} ${rim + ry * 0.6} ${rx} ${rim}C${rx} ${rim + unit * 0.5} ${rx * 0.6} ${rim + unit * 0.82} ${rx * 0.4} ${rim + unit * 0.82}H${rx * 0.1}Q${rx * 0.5} ${rim + unit * 0.5} ${rx * 0.3} ${rim + ry * 0.95}Z`,
      '#E4DCF0',
    ) +
    times(5, i =>
      place(
        disc(0, -20, 15, '#5A8AD8') +
          disc(18, -6, 15, '#5A8AD8') +
          disc(11, 15, 15, '#5A8AD8') +
          disc(-11, 15, 15, '#5A8AD8') +
          disc(-18, -6, 15, '#5A8AD8') +
          disc(0, 0, 9, '#FFD85A'),
        { x: (-0.62 + i * 0.31) * rx, y: rim + unit * (0.42 + 0.06 * Math.cos((i - 2) * 0.9)), scale: unit / 500 },
      ),
    );
  const surface =
    disc(0, rim, rx, '#FFFFFF', ry) +
    disc(0, rim + 6, rx * 0.93, drink, ry * 0.86) +
    disc(-rx * 0.2, rim - 2, rx * 0.5, '#FFFFFF', ry * 0.3, { opacity: 0.2 });
  // Until the creature has begun to rise, only small rings tremble on the surface. After that come
  // drops and a crown of liquid whose peaks grow with `up`.
  const splash =
    up > 0.05
      ? many(54, 5, ({ between }, i) => {
          const own = (clock * 0.85 + i / 54) % 1;
          const way = between(-1, 1);
          // The cubed term pulls late drops down past the rim, to half a unit below it, while the
          // same power fades them out.
          return disc(
            x + way * rx * (0.4 + 1.1 * own),
            rim - between(0.3, 1) * unit * 0.9 * 4 * own * (1 - own) * 0.9 + unit * 0.5 * own ** 3,
            between(5, 17) * (1 - 0.4 * own),
            i % 4 ? drink : '#FFFFFF',
            undefined,
            { opacity: Math.min(1, up * 3) * (1 - own ** 3) },
          );
        }) +
        fill(
          `M${x - rx * 0.5} ${rim + 10}Q${x - rx * 0.66} ${rim - unit * 0.2 * up + wave} ${x - rx * 0.8} ${rim - unit * 0.28 * up}Q${x - rx * 0.4} ${rim - unit * 0.16 * up} ${x - rx * 0.28} ${rim - unit * 0.3 * up - wave}Q${x} ${rim - unit * 0.1} ${x + rx * 0.3} ${rim - unit * 0.3 * up + wave}Q${x + rx * 0.4} ${rim - unit * 0.14 * up} ${x + rx * 0.8} ${rim - unit * 0.26 * up}Q${x + rx * 0.6} ${rim - unit * 0.1} ${x + rx * 0.5} ${rim + 10}Z`,
          drink,
          { opacity: 0.94 },
        )
      : times(7, i => {
          const own = (clock * 1.6 + i / 7) % 1;
          return disc((i - 3) * rx * 0.16, rim - 4 * own, 24 * own, '#FFFFFF', 11 * own, { opacity: 0.6 * (1 - own) });
        });
  // Half a sine wave fades each wisp in and out again, so its return to the start goes unseen.
  const steam = times(4, i => {
    const own = (clock * 0.34 + i / 4) % 1;
    return line(`M${(i - 1.5) * rx * 0.5} ${rim - 60 - own * unit * 0.7}q40 -50 0 -100t0 -100`, '#FFFFFF', 16, {
      opacity: 0.4 * Math.sin(own * Math.PI),
    });
  });
  const table =
    rect(-2000, -2000, 4000, 4000, '#F6D8B8') +
    times(13, i => rect(-wide * 1.3 + i * wide * 0.2, -high * 1.2, wide * 0.1, high * 1.9, '#F2CDA6')) +
    shine(-wide * 0.5, -high * 0.6, high * 1.2, '#FFF8E0', 0.9) +
    rect(-2000, high * 0.56, 4000, 2000, '#A86A42') +
    rect(-2000, high * 0.56, 4000, 16, '#C88A5A');
  const spoon = place(line('M0 0L230 -34', '#C8D0DC', 19) + disc(-30, 6, 52, '#D8E0EA', 25), {
    x: -unit * 0.86,
    y: rim + unit * 0.94,
    scale: unit / 450,
  });
  // The creature goes over the drink but under the front wall, and the splash over both. Moving
  // any of these would take it out of the cup.
  return {
    ...whole(
      table +
        cup +
        handle +
        surface +
        steam +
        cut(
          `M-3000 -3000H3000V${rim}H${rx}A${rx} ${ry} 0 0 1 ${-rx} ${rim}H-3000Z`,
          one.draw({ x, y, scale: size, isAloft: true, turn }),
        ) +
        front +
        splash +
        spoon,
      time,
      0.06,
      undefined,
      [0, 0],
    ),
    isLit: true,
  };
}
