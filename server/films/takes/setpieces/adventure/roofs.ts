/*
 * Draws a chase over the roofs in which the runner keeps one place across the picture and the town
 * moves past. One number, the distance run, drives it all: roofsIn turns it into the houses in
 * view, the distant rows follow it at a fraction of the speed, and its remainder within one step
 * tells whether there is roof or gap under the feet. That remainder decides pose and height, so
 * roofs and jumps agree only while both use the same step and GAP. Words in the text choose night
 * or day and the shape of the roofs.
 */
import { shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { held } from '../../holding';
import { disc, fill, line, many, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { going } from '../kit';
import { type Frame, flare, framedAs, frameOf, tallAs } from './frame';

/** Over the roofs of a town, with only the moon behind whoever runs there. */

const GAP = 0.3;
/** One house after another; between two of them is nothing. */
function roofsIn({ wide, high }: Frame, ran: number, y: number, step: number, isEast: boolean, tone: string) {
  // The number of the leftmost house worth drawing. With wide 1000, step 1700 and 200 run, it is
  // -1, and four houses follow at x -1900, -200, 1500 and 3200.
  const first = Math.floor((ran - wide * 1.4) / step);
  return times(Math.ceil((wide * 2.8) / step) + 2, i => {
    // Windows and chimneys hang on this number, not on i. The index i shifts whenever a house
    // leaves on the left, and the lights would then jump from house to house.
    const n = first + i;
    const x = n * step - ran;
    const w = step * (1 - GAP);
    const dark = shade(tone, 0.4);
    const roof = isEast
      ? fill(
          `M${x - 60} ${y + 6}Q${x - 10} ${y - 8} ${x + 30} ${y - 10}H${x + w - 30}Q${x + w + 10} ${y - 8} ${x + w + 60} ${y + 6}L${x + w + 10} ${y + 92}H${x - 10}Z`,
          tone,
        ) + times(12, k => line(`M${x + 30 + (k * (w - 60)) / 11} ${y - 8}L${x + (k * w) / 11} ${y + 90}`, dark, 6))
      : fill(`M${x - 16} ${y - 4}H${x + w + 16}L${x + w + 44} ${y + 92}H${x - 44}Z`, tone) +
        times(3, row =>
          times(11, k =>
            rect(
              x - 30 - row * 2 + k * ((w + 60) / 11),
              y + 10 + row * 27,
              (w + 40) / 12,
              20,
              row % 2 ? dark : shade(tone, 0.2),
              8,
            ),
          ),
        );
    // The wall comes before the roof, so the eaves cover its upper edge. A window is lit when k
    // and n leave the same remainder by 4: house 0 has windows 0 and 4 lit, house 2 only window 2.
    return (
      rect(x, y + 84, w, high * 2, shade(tone, 0.62)) +
      times(6, k =>
        rect(
          x + w * (0.14 + 0.28 * (k % 3)),
          y + 150 + Math.floor(k / 3) * 210,
          w * 0.13,
          100,
          (k * 5 + n * 3) % 4 ? shade(tone, 0.75) : '#FFD27A',
          5,
        ),
      ) +
      roof +
      (n % 2 && !isEast
        ? rect(x + w * 0.14, y - 110, 62, 124, dark, 4) + rect(x + w * 0.14 - 9, y - 122, 80, 20, tone, 4)
        : '')
    );
  });
}

/** From one roof to the next: they run, and there is a gap, and they fly. */
export function rooftops(scene: Scene): Shown {
  const { by, what, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  // There has to be at least one player; unlike in the scenes on the rope and in the saloon, no
  // extra steps in.
  const one = by[0]!;
  const isEast = /\b(?:ninja|samurai|japan\w*|temple|geisha|shinobi)\b/i.test(told);
  const isDay = /\b(?:sunset|sunrise|dusk|dawn|day|morning|desert city|evening)\b/i.test(told);
  const y = high * (isTall ? 0.36 : 0.44);
  const tall = high * (isTall ? 0.84 : 0.98);
  const step = wide * (isTall ? 2.3 : 1.7);
  // As far as they have come: a jump over each gap.
  const ran = wide * 0.2 + time * step * 2;
  const at = -wide * 0.08;
  // Where the runner is within a step, from 0 up to 1: roof until 0.7, then nothing. Taking the
  // remainder twice keeps it from going negative if the distance is below zero.
  const own = ((((ran + at) % step) + step) % step) / step;
  // The jump starts at 0.63, a little before the edge at 0.7, and is halfway at 0.825, where the
  // sine below lifts the runner highest, by 0.42 of their height. On the next roof the share
  // starts again near 0, and they run.
  const leap = own > 1 - GAP - 0.07 && own < 1.02 ? (own - (1 - GAP - 0.07)) / (GAP + 0.09) : own < 0.0 ? 1 : 0;
  const up = Math.sin(Math.PI * Math.min(1, leap));
  const [moonX, moonY, r] = [wide * 0.1, -high * (isTall ? 0.26 : 0.22), Math.min(wide, high) * (isTall ? 0.74 : 0.78)];
  const sky = isDay ? ['#5A2E6A', '#E8684E', '#FFC878'] : ['#0C1030', '#1E2A62', '#4A5AA0'];
  const body = isDay ? '#FFE9A8' : '#F4F0DC';
  // Day is asked first, so at sunset the curved roofs keep their shape but lose their blue.
  const tone = isDay ? '#8A4458' : isEast ? '#3A4A78' : '#5A4A82';
  const put = { x: at, y: y - 4 - up * tall * 0.42, scale: tallAs(one, tall * (one.isPerson ? 1 : 0.7), tall * 0.95) };
  const hasLoot = /\b(?:bag|sack|loot|jewels?|gold)\b/i.test(told);
  const hasFish = /\bfish\b/i.test(told) && what !== undefined;
  // A fish comes before loot, and counts only if the scene has something to draw for it. Loot does
  // without: a plain sack takes its place.
  const sack =
    hasFish && one.isPerson
      ? ([{ ...held(what, { size: 1.5 }), turn: 0 }, undefined] as const)
      : hasLoot
        ? ([{ ...held(what?.thing ?? { name: 'sack' }, { size: 1.15 }), turn: 0 }, undefined] as const)
        : undefined;
  const runner = one.isPerson
    ? one.draw({
        ...put,
        isAloft: true,
        holds: sack,
        pose: {
          ...(leap > 0
            ? {
                legs: [
                  [74, 30],
                  [-62, -96],
                ],
                arms: [
                  [120, 100],
                  [-100, -120],
                ],
                lean: 18,
              }
            : {
                legs: [
                  [50 * Math.sin(now * 12), 18],
                  [-50 * Math.sin(now * 12), -58],
                ],
                arms: [
                  [-44 * Math.sin(now * 12), 60 - 20 * Math.sin(now * 12)],
                  [44 * Math.sin(now * 12), 50],
                ],
                lean: 20,
              }),
          face: /laugh|grin|smil/i.test(told) ? 'laugh' : 'stern',
          gaze: 0.9,
          wind: 0.95,
          wave: now * 1.6,
        },
      })
    : going(one, { ...put, isAloft: true }, ran, true).drawing;
  const far = (seed: number, base: number, speed: number, colour: string) =>
    many(16, seed, ({ between }, i) => {
      const w = wide * between(0.2, 0.34);
      // Sixteen houses at 0.2 of wide fill exactly the 3.2 over which they wrap, so the row has no
      // seam. The wrap happens at -1.6 of wide, out of view even for the broadest house. A smaller
      // speed makes a row seem farther away.
      const x = ((((i * wide * 0.2 - ran * speed) % (wide * 3.2)) + wide * 3.2) % (wide * 3.2)) - wide * 1.6;
      const peak = base - high * between(0.1, 0.3);
      return isEast
        ? fill(
            `M${x - 30} ${peak + 40}Q${x + w / 2} ${peak - 50} ${x + w + 30} ${peak + 40}L${x + w} ${peak + 62}V${high * 1.4}H${x}V${peak + 62}Z`,
            colour,
          )
        : fill(
            `M${x} ${high * 1.4}V${peak + 50}L${x + w / 2} ${peak - 40}L${x + w} ${peak + 50}V${high * 1.4}Z`,
            colour,
          ) + rect(x + w * 0.3, peak + 80, 22, 34, '#FFD27A', 3, { opacity: i % 3 ? 0 : 0.8 });
    });
  // An animal has no hand for the fish, so it is drawn in front of it. It takes its height from
  // put.y and so jumps along, and its longer side is brought to 90.
  const prey =
    hasFish && !one.isPerson
      ? what.draw({
          x: at + tall * 0.42,
          y: put.y - tall * 0.34,
          scale: 90 / Math.max(what.tall, what.wide),
          isAloft: true,
        })
      : '';
  // The moon, its spots and its glow share one centre, and the spots are given as shares of r, so
  // they stay on the disc when the format changes its size.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(sky, 0, -high, 0, y)) +
    (isDay ? '' : starlight(110, y, { time, top: -high, wide })) +
    shine(moonX, moonY, r * 1.7, body, 0.55) +
    disc(moonX, moonY, r, body) +
    (isDay
      ? ''
      : [
          [-0.3, -0.2, 0.2],
          [0.34, 0.12, 0.15],
          [-0.1, 0.42, 0.12],
          [0.2, -0.5, 0.1],
        ]
          .map(([dx, dy, s]) => disc(moonX + dx! * r, moonY + dy! * r, s! * r, '#DCD6C0'))
          .join('')) +
    far(5, y + 40, 0.12, isDay ? '#B8506A' : '#2E3A74') +
    far(8, y + 130, 0.3, isDay ? '#8A3E5E' : '#222C5E') +
    roofsIn(frame, ran, y, step, isEast, tone) +
    runner +
    prey +
    times(5, i =>
      line(`M${-wide * 0.5 - i * 50} ${put.y - tall * (0.2 + i * 0.14)}h${-130 - 40 * (i % 2)}`, '#FFFFFF', 6, {
        opacity: 0.3 + 0.2 * Math.sin(now * 20 + i),
      }),
    );
  return framedAs(frame, drawing, {
    push: 0.08 * from(0, 1),
    at: [at, -high * 0.1],
    glow: flare(moonX, moonY, r * 1.5, body, 0.28),
  });
}
