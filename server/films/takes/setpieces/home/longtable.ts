/*
 * A long table seen from its near end, with guests down both sides and two people at the far end,
 * who raise their glasses together. Depth is faked by mixing position and scale between far and
 * near values, once for the guests and again for the table settings. A single clink value lifts
 * both the guests' hands and the pair's, and glass is drawn at the same point as the hand. Paint
 * order does the rest, from sky to nearest guest.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, flame, line, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, passerby } from '../kit';
import { near } from './furnishings';
import { pairOf, WED } from './weddings';

const HOUR = { day: ['#7AC0E8', '#F4E4B8'], dusk: ['#4A3E7A', '#F0A07A'] } as const;

/** As long as all whom they love, with candles, and everybody lifts their glass. */
export function longtable(scene: Scene): Shown {
  const { by, to, beat, from, isNight } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  // People whose own description matches WED make it a wedding even if the text says birthday or
  // anniversary. Without them, those words seat two passers-by at the head instead.
  const named = [...by, ...to].filter(one => one.isPerson && WED.test(one.told));
  const [her, him] = pairOf(named);
  const isWed = !/\b(?:birthday|dinner party|christmas|anniversary)\b/i.test(told) || named.length > 0;
  const cheers = Math.max(from(0.3, 0.42), 0);
  // The slight sway multiplies cheers, so the glasses rest until the toast begins and then waver
  // by a twentieth.
  const clink = cheers * (1 + 0.05 * Math.sin(clock * 3));
  const olive = ['#5E7A4A', '#76925A', '#8AA66A'];
  // Three trees a side, larger as they come nearer: x is 250, 400, 550 and s is 0.7, 1.2, 1.7. The
  // leaves take their places from remainders of k, so a crown keeps its shape and just sways with
  // the clock.
  const trees = [-1, 1]
    .map(side =>
      times(3, i => {
        const [x, s] = [side * (250 + i * 150), 0.7 + i * 0.5];
        return (
          line(
            `M${x} ${-150 + i * 60}Q${x - side * 40} ${-300 - i * 30} ${x + side * 10} ${-470 - i * 70}`,
            '#6A5240',
            44 * s,
          ) +
          times(14, k =>
            disc(
              x - side * 60 + (((k * 67) % 320) - 160) * s + 5 * Math.sin(clock * 1.3 + k),
              -560 - i * 80 + (((k * 41) % 170) - 85) * s,
              62 * s,
              olive[k % 3]!,
              46 * s,
            ),
          )
        );
      }),
    )
    .join('');
  const lamps = times(3, row => {
    const y = -560 + row * 64;
    // Matches the cord drawn below. A quadratic curve with its control point 180 down sags by half
    // of that in the middle, and bend(0.5) gives the same y + 90, so the bulbs hang on the line.
    const bend = (t: number) => y + 90 * 4 * t * (1 - t);
    return (
      line(`M-640 ${y}Q0 ${y + 180} 640 ${y}`, '#3A3040', 4) +
      times(13, i =>
        disc(-600 + i * 100, bend((i + 0.4) / 13) + 8, 11, '#FFE9A0', 14, {
          opacity: 0.75 + 0.25 * Math.sin(clock * 3 + i * 2 + row),
        }),
      )
    );
  });
  // Two rows, and those at its end are the two of whom all this is.
  const depth = [0, 0.24, 0.52, 0.88] as const;
  // From 0 at the far end to 1 at the near end, giving x, y and scale. At 0.52 a guest sits about
  // 195 out, at y 109, and is drawn at 0.84.
  const at = (t: number): readonly [number, number, number] => [mix(112, 272, t), mix(-130, 330, t), mix(0.5, 1.16, t)];
  const guests = depth.map((t, i) => {
    const [x, y, s] = at(t);
    return [-1, 1]
      .map(side => {
        // The numbers run from 1 to 8, one to a seat, so a guest stays the same from frame to
        // frame.
        const one = passerby(i * 2 + (side > 0 ? 1 : 0) + 1);
        // The glass hand is measured from the guest's own height and scale, from 0.56 of it at
        // rest to 0.98 in the toast, so tall and distant guests lift in proportion.
        const hand: Point = [side * (x - 62 * s), y - one.tall * s * mix(0.56, 0.98, clink)];
        const elbow: Point = [side * x + (side > 0 ? -60 : 60) * s, y - one.tall * s * 0.5];
        const drawn = one.draw({
          x: side * x,
          y,
          scale: s,
          flip: side > 0,
          isAloft: true,
          hands: [elbow, hand],
          pose: {
            face: cheers > 0.3 ? 'laugh' : Math.sin(clock + i) > 0 ? 'glad' : 'laugh',
            gaze: 0.7,
            nod: -8 * cheers + 3 * Math.sin(clock * 2 + i),
            lean: 2 * Math.sin(clock * 1.3 + i * 2),
          },
        });
        return drawn + glass(hand, s);
      })
      .join('');
  });
  const pair = (isWed ? [her, him] : [passerby(1), passerby(2)]).map((one, i) => {
    const x = i ? 44 : -44;
    const y = -150;
    const hand: Point = [x + (i ? 34 : -34), y - one.tall * 0.5 * mix(0.6, 1.06, clink)];
    return (
      one.draw({
        x,
        y,
        scale: 0.5,
        flip: i === 1,
        isAloft: true,
        hands: [undefined, hand],
        pose: { face: cheers > 0.4 ? 'laugh' : 'love', gaze: 0.8 },
      }) + glass(hand, 0.5)
    );
  });
  const wood = '#A87448';
  const table =
    fill('M-80 -262H80L206 260H-206Z', wood) +
    fill('M-206 260H206V620H-206Z', shade(wood, 0.24)) +
    [-0.5, 0.5].map(k => line(`M${k * 80} -262L${k * 206} 260`, shade(wood, 0.12), 5)).join('') +
    fill('M-26 -262H26L66 260H-66Z', '#FFF8E8') +
    times(9, i => {
      // The power above 1 crowds the settings towards the far end, as perspective does. The fifth
      // of nine would be at 0.5 and lands at 0.42, which puts it at y -47.
      const t = ((i + 0.5) / 9) ** 1.25;
      const [y, s] = [mix(-252, 236, t), mix(0.42, 1.15, t)];
      const edge = mix(58, 146, t);
      const candle = (x: number, high: number) =>
        rect(x - 9 * s, y - high * s, 18 * s, high * s, '#FFF2DC', 4) +
        place(flame(clock * 0.7, i * 0.31 + high), { x, y: y - high * s + 2, scale: 0.25 * s });
      return (
        [-1, 1]
          .map(
            side =>
              disc(side * edge, y, 42 * s, '#FFFFFF', 15 * s) +
              disc(side * edge, y - 3, 25 * s, (i + side) % 3 ? '#E8A04A' : '#7AB05A', 9 * s),
          )
          .join('') +
        times(4, k => disc((k - 1.5) * 24 * s, y + 6 * s, 17 * s, k % 2 ? '#6E8A4E' : '#8AA66A', 8 * s)) +
        candle((i % 2 ? 14 : -14) * s, 74 + (i % 3) * 14)
      );
    });
  const tones = isNight || /\b(?:dusk|evening|sunset|candle\w*)\b/i.test(told) ? HOUR.dusk : HOUR.day;
  // The table is painted between the second and third rows of guests: the far two rows and the
  // pair are partly hidden by it, and the near two rows cover its edge.
  return near(
    scene,
    rect(-3000, -3000, 6000, 3000 - 140, tones[0]) +
      shine(0, -210, 700, tones[1], 0.9) +
      fill('M-3000 -140Q-600 -250 0 -190Q700 -260 3000 -130V1500H-3000Z', '#A8B070') +
      trees +
      lamps +
      pair.join('') +
      guests.slice(0, 2).join('') +
      table +
      guests.slice(2).join(''),
    { left: isTall ? -336 : -600, right: isTall ? 336 : 600, top: -590, low: 330 },
    { glow: shine(0, -60, 620, '#FFD88A', 0.34 + 0.03 * Math.sin(clock * 7)) },
  );
}
/**
 * Drawn with its foot at the origin and its rim 62 above, then placed by the hand. longtable can
 * use this constant from further up because it runs only when called.
 */
const glass = ([x, y]: Point, s: number) =>
  place(
    fill('M-15 -62H15Q16 -26 0 -24Q-16 -26 -15 -62Z', '#F4F8FF', { opacity: 0.85 }) +
      fill('M-14 -48H14Q13 -27 0 -26Q-13 -27 -14 -48Z', '#F2C84A') +
      line('M0 -24V0M-11 0H11', '#F4F8FF', 4),
    { x, y: y + 6, scale: s * 1.25 },
  );
