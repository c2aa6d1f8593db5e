import { shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { puff } from '../../ways';
import { canvasOf, whole } from '../canvas';
import { going, passerby } from '../kit';
import { heaven, skyFor } from '../sky/heaven';

/** Over a gap between two roofs, and from high up into the water: the camera goes with them. */

const AIR = {
  arms: [
    [132, 156],
    [-118, -150],
  ],
  legs: [
    [78, 20],
    [-46, -78],
  ],
} as const;

const house = (left: number, right: number, top: number, tone: string, lit: string) =>
  rect(left, top, right - left, 2400, beam([tone, shade(tone, 0.4)], 0, top, 0, top + 1300)) +
  rect(left - 16, top - 26, right - left + 32, 40, shade(tone, -0.16)) +
  rect(left - 16, top + 14, right - left + 32, 12, shade(tone, 0.34)) +
  times(3, row =>
    times(Math.max(1, Math.floor((right - left) / 170)), i =>
      rect(left + 60 + i * 170, top + 110 + row * 210, 76, 110, (row + i) % 3 ? shade(tone, 0.46) : lit, 6),
    ),
  );

const SCRAPES = /\b(?:only just|barely|just makes|nearly|almost|hangs?|edge|grabs?)\b/;
const NINJA = /\b(?:ninja|cat|spy|thief|assassin|burglar|hero)\b/;

export function gapping(scene: Scene): Shown {
  const { by, beat, time, seconds, isNight } = scene;
  const told = beat.told ?? '';
  const { wide, high } = canvasOf(scene);
  const now = time * seconds;
  const one = by[0]!;
  const { tone } = skyFor(scene);
  const size = (high * 0.86) / Math.max(one.tall, one.wide * 0.7, 300);
  const roof = high * 0.42;
  const gap = Math.max(wide * 0.44, 330);
  const isCool = NINJA.test(`${told} ${one.told}`) && !SCRAPES.test(told);
  // Up to the edge, over it, and there: the camera follows.
  const runs = within(time, 0, 0.3);
  const fly = within(time, 0.3, 0.6);
  const lands = within(time, 0.6, 0.7);
  const on = within(time, 0.74, 0.88);
  const edge = gap / 2;
  const x =
    time < 0.3
      ? mix(-edge - wide * 1.1, -edge - 20, runs)
      : time < 0.6
        ? mix(-edge - 20, isCool ? edge + 130 : edge - 20, fly)
        : mix(isCool ? edge + 130 : edge - 20, edge + (isCool ? 190 : 130), isCool ? on : on);
  const up = -high * 0.5 * 4 * fly * (1 - fly) * 0.8;
  // Whoever only just makes it hangs there, and pulls themselves up.
  const hangs = !isCool && time >= 0.6 ? 1 - on : 0;
  const cam = mix(x, x * 0.8 + wide * 0.12, 0.5);
  const body = !one.isPerson
    ? one.draw({
        x,
        y: roof + up,
        scale: size,
        isAloft: up < -4,
        turn: fly > 0 && fly < 1 ? mix(-20, 18, fly) : 0,
        as: { gait: 'run', phase: fly > 0 && fly < 1 ? 0.3 : (now * 2) % 1 },
      })
    : time < 0.3
      ? going(one, { x, y: roof, scale: size }, now * 620, true, { face: 'stern', gaze: 0.9 }).drawing
      : fly < 1
        ? one.draw({
            x,
            y: roof + up,
            scale: size,
            isAloft: true,
            turn: mix(-8, 14, fly),
            pose: { ...AIR, face: isCool ? 'stern' : 'scream', gaze: 0.8, wind: 0.9, wave: now },
          })
        : hangs > 0.02
          ? one.draw({
              x: x + 10,
              y: roof + one.tall * size * mix(0, 0.86, hangs),
              scale: size,
              isAloft: true,
              hands: [
                [edge + 66, roof - 20],
                [edge + 26, roof - 20],
              ],
              pose: {
                face: hangs > 0.7 ? 'scream' : 'squeeze',
                gaze: 0.8,
                nod: -10,
                legs: [
                  [14 + 34 * Math.sin(now * 8) * hangs, -10],
                  [-14 + 34 * Math.cos(now * 8) * hangs, -30],
                ],
              },
            })
          : one.draw({
              x,
              y: roof,
              scale: size,
              pose: isCool
                ? {
                    legs:
                      lands < 1 || on < 0.4
                        ? [
                            [84, -30],
                            [40, -66],
                          ]
                        : undefined,
                    arms: [
                      [50, 20],
                      [-70, -100],
                    ],
                    lean: on < 0.4 ? 20 : 2,
                    face: 'stern',
                    gaze: 0.8,
                    wind: 0.4,
                  }
                : { ...postures.rest(now, 1), face: 'laugh' },
            });
  const lit = isNight ? '#FFD87A' : tone('#C8DCEC');
  const stones =
    fly >= 1 && !isCool
      ? times(5, i => disc(edge - 10 - i * 12, roof + 30 + ((now * 700 + i * 160) % (high * 1.4)), 9, '#8A5A4A'))
      : '';
  // Far below them there is the street.
  const depth =
    many(14, 4, ({ between }, i) =>
      rect(-wide * 2.2 + i * wide * 0.33, between(-0.3, 0.16) * high, wide * 0.26, 2000, tone('#7A6A9A', 0.5)),
    ) + rect(-edge - 20, roof, gap + 40, 1600, beam([tone('#6A5A86', 0.4), '#1A1230'], 0, roof - 100, 0, high * 1.05));
  const drawing =
    heaven(scene, high * 0.5) +
    place(depth, { x: -cam * 0.5 }) +
    place(
      house(-edge - 2600, -edge, roof, tone('#B8684E'), lit) +
        house(edge, edge + 2600, roof, tone('#A85A5E'), lit) +
        rect(-edge - 420, roof - 150, 90, 150, tone('#8A4A3E')) +
        rect(edge + 520, roof - 190, 100, 190, tone('#8A4A3E')) +
        stones +
        body,
      { x: -cam },
    );
  return whole(drawing, time, 0.04);
}

const crown = (part: number, size: number) =>
  part <= 0 || part >= 1
    ? ''
    : times(9, i => {
        const a = ((i - 4) / 4) * 1.1;
        const up = Math.sin(part * Math.PI);
        const [dx, top] = [Math.sin(a) * 260 * size * (0.5 + part * 0.6), -Math.cos(a) * 430 * size * up];
        return fill(
          `M${dx * 0.5 - 30} 0Q${dx * 0.7 - 20} ${top * 0.7} ${dx} ${top}Q${dx * 0.7 + 28} ${top * 0.6} ${dx * 0.5 + 34} 0Z`,
          i % 2 ? '#BFE6FA' : '#FFFFFF',
          { opacity: 0.95 },
        );
      });

/** From a rock, a waterfall, a bridge or a balcony, and up comes a head that laughs. */
export function cliffing(scene: Scene): Shown {
  const { by, to, beat, time, seconds } = scene;
  const told = `${beat.told} ${scene.place}`;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const one = by[0]!;
  const { tone } = skyFor(scene);
  const isFall = /\b(?:waterfalls?|falls)\b/.test(told);
  const isPool = /\b(?:pool|balcony|diving board|springboard)\b/.test(told);
  const size = (high * 0.8) / Math.max(one.tall, one.wide * 0.8, 260);
  const drop = high * 2.5;
  const waits = 0.24;
  const falls = within(time, waits, 0.62);
  const edge = isTall ? -wide * 0.1 : -wide * 0.16;
  const lands = edge + wide * 0.42;
  const wet = within(time, 0.62, 0.76);
  const back = within(time, 0.76, 0.84);
  const lift = Math.sin(Math.min(1, falls * 4) * Math.PI) * high * 0.2;
  const x = mix(edge - 60, lands, falls ** 0.7);
  const y = mix(0, drop, falls ** 1.8) - lift;
  const follow = time < waits ? 0 : y;
  const cam = mix(-high * 0.16, 0, falls) + Math.min(drop - high * 0.3, follow);
  const rock = isPool ? tone('#D8C0A8') : tone('#8A6A62');
  const ledge = isPool
    ? rect(-2600, 0, edge + 2600, 60, tone('#F0E4D4')) +
      rect(-2600, 60, edge + 2500, drop + 900, rock) +
      times(5, i => rect(edge - 460, 260 + i * high * 0.5, 190, high * 0.24, tone('#7AA8C8'), 8))
    : fill(
        `M-2600 ${drop + 900}V20Q-900 -30 ${edge - 300} 0L${edge} 0Q${edge + 40} 60 ${edge - 40} ${drop * 0.24}Q${edge + 30} ${drop * 0.4} ${edge - 70} ${drop * 0.62}Q${edge + 10} ${drop * 0.8} ${edge + 60} ${drop + 900}Z`,
        rock,
      ) +
      fill(
        `M${edge - 300} 0L${edge} 0Q${edge + 40} 60 ${edge - 40} ${drop * 0.24}Q${edge + 30} ${drop * 0.4} ${edge - 70} ${drop * 0.62}L${edge - 170} ${drop * 0.6}Q${edge - 120} ${drop * 0.3} ${edge - 300} 0Z`,
        shade(rock, 0.24),
      ) +
      fill(
        `M-2600 30Q-900 -40 ${edge - 300} -14L${edge + 6} -10Q${edge + 10} 26 ${edge - 40} 24Q-900 20 -2600 90Z`,
        tone('#6AA85A'),
      );
  const water = isFall
    ? rect(edge - 10, -6, wide * 0.34, drop + 30, '#CFEAF6') +
      times(8, i => {
        const off = (now * 900 + i * 340) % (drop * 1.05);
        return rect(edge + 4 + i * wide * 0.04, off, 16, 240, '#FFFFFF', 8, { opacity: 0.8 });
      }) +
      times(6, i => puff(edge + i * wide * 0.07, drop + 20 + 12 * Math.sin(now * 6 + i), 90, '#FFFFFF', 0.9))
    : '';
  const sea =
    rect(-2600, drop, 5200, 2000, beam([tone('#4AB0C8'), tone('#1E5A86')], 0, drop, 0, drop + high)) +
    times(14, i =>
      line(
        `M${-wide * 1.4 + i * wide * 0.2 + 30 * Math.sin(now + i)} ${drop + 30 + (i % 5) * 60}q30 -14 60 0t60 0`,
        '#FFFFFF',
        6,
        { opacity: 0.6 },
      ),
    );
  // They have counted, and now they see it.
  const friends = (to.length ? to : [passerby(3), passerby(6)]).slice(0, 3);
  const crowd = friends
    .map((each, i) =>
      each.draw({
        x: edge - 300 * Math.max(0.8, size) - i * 190 * size,
        y: 0,
        scale: size * Math.min(0.92, 480 / each.tall),
        pose: time < waits ? { ...postures.clap(now + i), gaze: 0.9 } : { ...postures.up(now + i * 0.3, 1), gaze: 0.9 },
      }),
    )
    .join('');
  const swims = back > 0;
  const isUnder = time >= 0.64 && !swims;
  const jumper = isUnder
    ? ''
    : swims
      ? one.draw({
          x: lands,
          y:
            drop +
            (one.isPerson ? one.tall * size * mix(1.05, 0.6, back) : one.tall * size * 0.5) +
            10 * Math.sin(now * 3),
          scale: size,
          isAloft: true,
          pose: {
            arms: [
              [128 + 10 * Math.sin(now * 7), 164],
              [-128 + 10 * Math.sin(now * 7), -164],
            ],
            face: 'cheer',
            gaze: 0.3,
          },
        })
      : one.draw({
          x: time < waits ? edge - 70 : x,
          y: time < waits ? 0 : y,
          scale: size,
          isAloft: falls > 0,
          turn: falls > 0 ? (isPool ? 150 * falls : 12 * Math.sin(now * 4)) : 0,
          pose:
            time < waits
              ? {
                  face: 'fear',
                  gaze: 0.7,
                  nod: 14,
                  lean: 6,
                  arms: [
                    [44, 100],
                    [-44, -100],
                  ],
                }
              : { ...AIR, face: 'scream', wind: -0.8, wave: now * 2 },
        });
  const clip = swims ? rect(-2600, drop + 26, 5200, 1600, tone('#3A9ABA'), 0, { opacity: 0.82 }) : '';
  const world =
    place(disc(wide * 0.5, drop - 20, wide * 0.36, tone('#6A8A7A', 0.5), high * 0.13), {}) +
    sea +
    water +
    ledge +
    crowd +
    jumper +
    clip +
    place(crown(wet, size * 1.3), { x: lands, y: drop + 20 });
  return whole(
    heaven(scene, high * 0.7) + place(world, { y: -cam }),
    time,
    0.03,
    shine(0, -high * 0.4, high * 0.4, '#FFE8B0', 0.14),
  );
}
