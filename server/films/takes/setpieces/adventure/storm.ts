/*
 * Paints ships at sea, one in a thunderstorm and one gliding out of the mist. Both scenes work out
 * where the ship is and then stack the picture from back to front: sky, far water, ship, near
 * water. The ship sits between two calls to sea, which is what puts it in the water instead of on
 * top. The storm hands over to helmsman when there are players, and otherwise lets one list of
 * strike times drive bolt, flash and shaking.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, flame, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { flare, framedAs, frameOf, haze } from './frame';
import { helmsman } from './helm';
import { galleon } from './ship';
import { levelAt, rowAt, sea, spray } from './water';

/** Ships on the sea, as they look in books with a map in them. */

/** Out of the clouds into something high; it is there for a moment, twice. */
export function boltTo(x: number, y: number, top: number, seed: number) {
  // These two carry the end of one piece to the start of the next, so the pieces must be made in
  // order. The last one, i 6, lands exactly on x, y; the 6 and the / 7 belong to the count of 7. A
  // higher seed starts closer above the target: 190 to the side for 0, but 10 for 3.
  let [px, py] = [x + 190 - seed * 60, top];
  return many(7, seed + 2, ({ between }, i) => {
    const [nx, ny] = i === 6 ? [x, y] : [mix(px, x, 0.34) + between(-90, 90), mix(top, y, (i + 1) / 7)];
    const d = `M${px} ${py}L${nx} ${ny}`;
    [px, py] = [nx, ny];
    return (
      line(d, '#9AB8FF', 34, { opacity: 0.5 }) +
      line(d, '#FFFFFF', 14) +
      (i % 2 ? line(`M${nx} ${ny}l${between(-150, 150)} ${between(60, 150)}`, '#DCE8FF', 6) : '')
    );
  });
}

/**
 * Each strike lasts 0.045 of the take and the closest two are 0.06 apart, so no two are lit at
 * once. The place in the list also serves as the bolt's seed and chooses its side.
 */
export const STRIKES = [0.22, 0.3, 0.62, 0.68] as const;

/** She climbs one wave and falls into the next. */
export function tempest(scene: Scene): Shown {
  const { by, from } = scene;
  if (by.length) return helmsman(scene);
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const horizon = high * (isTall ? 0.06 : -0.04);
  const waves = isTall ? 96 : 80;
  const swell = { horizon, high: waves, far: '#2E4A66', near: '#0A1A2E', foam: '#DCEEFA' };
  const hits = /\b(?:hits?|strikes?|struck|into) (?:the |her |its )?(?:main )?(?:mast|ship|sails?)/i.test(told);
  const isGhost = /\b(?:ghost|torn|green lantern|no crew|empty|cursed|haunted)\b/i.test(told);
  const size = Math.min((wide * (isTall ? 1.66 : 1.16)) / 1000, (high * 1.5) / 900);
  // The ship rides on this row: its height is read from it, rows up to it are painted behind the
  // hull, and the next ones in front. All three uses have to agree.
  const row = 3;
  const x = mix(-wide * 0.1, wide * 0.02, time);
  const roll = 10 * Math.sin(now * 1.45) + 3 * Math.sin(now * 2.9);
  const y =
    rowAt(frame, horizon, row) +
    levelAt(row, x, now, waves) * 0.9 +
    60 * Math.sin(now * 1.45 + 1.2) +
    (isTall ? 96 : 70);
  // The masthead, moved sideways by the roll. At size 1 and a roll of 10 degrees it lies about 135
  // to the right of x and 830 above y. Bolt and firelight both aim here.
  const peak = [x + Math.sin((roll * Math.PI) / 180) * 780 * size, y - 830 * size] as const;
  // Is -1 between strikes, and 0 is a real strike, so it has to be tested with >= 0.
  const on = STRIKES.findIndex(at => time > at && time < at + 0.045);
  // Fire starts at 0.24, while the first bolt from 0.22 is still lit, and the ship begins to break
  // only at 0.5.
  const burns = hits ? from(0.24, 0.4) : 0;
  const clouds = many(30, 4, ({ between }, i) =>
    disc(
      between(-1.15, 1.15) * wide + now * 30,
      between(-1.06, -0.56) * high,
      between(150, 330),
      ['#1A2136', '#242E48', '#303C5A'][i % 3]!,
      between(50, 110),
    ),
  );
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#0E1424', '#26324C', '#5A7090'], 0, -high, 0, horizon),
    ) +
    clouds +
    (on >= 0 ? boltTo(hits ? peak[0] : wide * (on % 2 ? 0.62 : -0.7), hits ? peak[1] : horizon, -high * 1.1, on) : '') +
    sea(frame, swell, 0, row + 1) +
    place(
      galleon({
        now,
        isPirate: /pirate|black|corsair/i.test(told),
        isTorn: isGhost,
        lamps: isGhost ? '#6AF08A' : undefined,
        broken: hits ? 0.55 * from(0.5, 0.7) : 0,
      }) +
        (burns > 0
          ? // Along the mast, and where the sails begin.
            times(9, i =>
              place(flame((now * 1.2 + i * 0.2) % 1), {
                x: 20 + (i % 3 === 0 ? 0 : (i % 3 === 1 ? 1 : -1) * (36 + i * 9)),
                y: -740 + i * 52,
                scale: burns * (0.42 + (i % 3) * 0.16),
              }),
            )
          : ''),
      { x, y, scale: size, turn: roll },
    ) +
    sea(frame, swell, row + 1) +
    spray(x + 480 * size, y, 470, (now * 0.69 + 0.1) % 1) +
    spray(x - 300 * size, y + 60, 330, (now * 0.69 + 0.6) % 1, 9) +
    spray(-wide * 0.6, high * 0.8, 360, (now * 0.5) % 1, 12);
  return framedAs(frame, drawing, {
    push: 0.1,
    shake: on >= 0 ? 9 : 2,
    glow:
      (on >= 0 ? rect(-2000, -2000, 4000, 4000, '#B8CCFF', 0, { opacity: 0.32 }) : '') +
      flare(x - 430 * size, y - 400 * size, 240, isGhost ? '#6AF08A' : '#FFC45A', 0.6) +
      flare(peak[0], peak[1] + 160 * size, 520, '#FF8A2E', burns * 0.7),
  });
}

/** Without a sound, and with nobody at the wheel. */
export function phantom(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, time, told } = frame;
  const horizon = high * (isTall ? 0.2 : 0.16);
  const tone = /\bred\b/i.test(told) ? '#FF6A5A' : /\bblue\b/i.test(told) ? '#6AB8FF' : '#6AF08A';
  const swell = { horizon, high: 8, far: '#4A6470', near: '#1A2A3A', foam: '#CFE4E4' };
  // One ramp brings her nearer: she grows, moves to the middle and sinks lower in the picture,
  // while the mist in front thins from 0.62 to 0.24.
  const come = from(0, 0.9);
  const size = Math.min((wide * (isTall ? 1.66 : 1.1)) / 1000, (high * 1.5) / 900) * mix(0.66, 1.06, come);
  const x = mix(-wide * 0.4, 0, come);
  const y = mix(horizon + 60, horizon + high * 0.34, come);
  // Inside here, from is the upper edge of the band, not the scene's time ramp. Adding 4.2 * wide
  // keeps the number positive before the remainder, and mist that leaves on the right comes back
  // on the left: with wide 1000, a cloud at 1500 becomes 5700 % 2800 - 1400 = -1300.
  const mist = (seed: number, from: number, till: number, opacity: number) =>
    many(16, seed, ({ between }, i) =>
      haze(
        ((between(-1.4, 1.4) * wide + now * (20 + i * 3) + 4.2 * wide) % (2.8 * wide)) - 1.4 * wide,
        between(from, till),
        between(300, 560),
        between(60, 130),
        '#C4D8DA',
        opacity,
      ),
    );
  const ship = galleon({ now, isPirate: true, isTorn: true, lamps: tone, cloth: '#8A9690' });
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#1A2838', '#3E5666', '#8AA4A8'], 0, -high, 0, horizon),
    ) +
    shine(wide * 0.4, -high * 0.6, 460, '#E4F4E8', 0.6) +
    disc(wide * 0.4, -high * 0.6, 84, '#F0F8E8') +
    starlight(30, -high * 0.4, { time, top: -high, wide }) +
    sea(frame, swell, 0, 3) +
    mist(3, horizon - 40, horizon + 60, 0.3) +
    `<g opacity="${mix(0.25, 1, from(0.06, 0.5)).toFixed(2)}">${place(ship, { x, y, scale: size, turn: 2.4 * Math.sin(now * 0.9) })}</g>` +
    sea(frame, swell, 4) +
    mist(8, horizon + 60, high * 0.9, mix(0.62, 0.24, come));
  // Places the glow by the ship's own x, y and size, in the tone its lamps were given. Adding lx
  // inside the sine keeps the lights from flickering in step.
  return framedAs(frame, drawing, {
    push: 0.08,
    glow: [-478, -380, 420]
      .map(lx =>
        flare(
          x + lx * size,
          y - (lx > 0 ? 250 : 400) * size,
          210 * size + 60,
          tone,
          0.8 + 0.15 * Math.sin(now * 3 + lx),
        ),
      )
      .join(''),
  });
}
