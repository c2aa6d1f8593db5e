/*
 * Lowers a huge hull out of the clouds over a town while cars stop and people stare up. One
 * progress value, `comes`, moves the hull and also drives the clouds, the shadow and the shaking,
 * so they stay in step. A second one, `halted`, stops the traffic and lifts the faces well before
 * the hull is all the way down. Rows of houses stand behind and in front of the hull, which is
 * what makes it look so large. The lights under the hull are placed with the same numbers in the
 * hull, the shafts and the glow.
 */
import { beam, stop } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { passerby } from '../kit';
import { skyFor } from '../sky/heaven';
import { flare, framedAs, frameOf, haze, houses, standing } from './frame';

/** Something as large as a town comes down out of the clouds, and below it nobody goes on. */

/** Seen from below its bow: 0, 0 is the middle of its lower edge, and it is 1000 wide. */
const hull = (now: number) =>
  fill('M-500 -120Q-440 -230 -190 -260L-120 -330H120L190 -260Q440 -230 500 -120L380 -20H-380Z', '#4A5478') +
  fill('M-500 -120L-380 -30Q0 40 380 -30L500 -120Q260 -84 0 -84T-500 -120Z', '#2A3050') +
  fill('M-190 -260L-120 -330H120L190 -260Q0 -240 -190 -260Z', '#6A76A0') +
  times(9, i => rect(-420 + i * 100, -200 + 12 * Math.abs(i - 4), 64, 22, i % 3 ? '#5E6A94' : '#3A4468', 5)) +
  times(26, i =>
    disc(
      -470 + i * 37.6,
      -112 + 30 * Math.sin((i / 25) * Math.PI),
      7,
      (i + Math.floor(now * 5)) % 4 ? '#9AE8FF' : '#FFFFFF',
    ),
  ) +
  [-250, 0, 250]
    .map(x => disc(x, -48, 70, '#141A34', 22) + disc(x, -48, 54 + 3 * Math.sin(now * 9 + x), '#6AE0FF', 15))
    .join('') +
  times(5, i => line(`M${-200 + i * 100} -330V${-380 - (i % 2) * 50}`, '#6A76A0', 8));

/** What one knows a town by. */
const SIGHTS: readonly (readonly [RegExp, string])[] = [
  [/\blondon\b/i, 'clocktower'],
  [/\bparis\b/i, 'irontower'],
  [/\bnew york\b/i, 'liberty'],
  [/\b(?:seattle|toronto|berlin)\b/i, 'needletower'],
];

export function looming(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const { sky, hour } = skyFor(scene);
  const isNight = hour === 'night';
  const comes = from(0, 0.72);
  const street = high * 0.62;
  // The hull is drawn 1000 wide, so this scale sets its width on screen: at wide 800 in the broad
  // format it is 1.2, which makes 1200.
  const size = (wide * (isTall ? 1.92 : 1.5)) / 1000;
  // This is the hull's lower edge. With high 500 in the broad format it sinks from -500 to -30 and
  // so stays above the street at 310.
  const y = mix(-high * 1.0, -high * (isTall ? 0.2 : 0.06), comes);
  // Ends at 0.42 while the hull is still sinking until 0.72, so people react to something that
  // keeps coming.
  const halted = from(0.3, 0.42);
  // The first town that matches gives the landmark; without a match this is undefined and no
  // landmark is drawn.
  const sight = SIGHTS.find(([word]) => word.test(told))?.[1];
  // Twenty puffs around the height `at`. Each third one, beginning with the first, takes a colour
  // of the sky, which ties the bank to the hour. The bank spreads by up to 24 percent as the hull
  // pushes through.
  const cloud = (seed: number, at: number, opacity: number) =>
    many(20, seed, ({ between }, i) =>
      haze(
        between(-1.2, 1.2) * wide * (1 + 0.24 * comes),
        at + between(-90, 90) * (high / 600),
        between(170, 360),
        between(60, 130),
        i % 3 ? '#FFFFFF' : sky[2],
        opacity,
      ),
    );
  // Each car starts 0.9 of `wide` left of its place and reaches it when `halted` is 1. The first
  // one in the broad format drives from -1.65 to -0.75 of `wide`. All share the same shift, so the
  // gaps between them never change.
  const cars = ['taxi', 'car', 'bus', 'car'].map((name, i) => {
    const still = (i - 1.5) * wide * (isTall ? 0.62 : 0.5);
    return place(
      propOf(
        { name: name as 'car', colour: ['#F2B82E', '#3E7AD0', '#D8403E', '#5AA06A'][i] },
        name === 'bus' ? high * 0.22 : high * 0.14,
      ),
      {
        x: still - (1 - halted) * wide * 0.9,
        y: street + high * 0.16,
      },
    );
  });
  // Passers-by fill up the row to three, and anybody beyond the third is left out. Only the middle
  // one points; that posture is spread in first, so the gaze, nod and face below it still hold for
  // everybody.
  const people = [...by, ...[0, 1, 2].map(passerby)].slice(0, 3).map(
    (one, i) =>
      standing(one, high * (isTall ? 0.56 : 0.62), {
        x: (i - 1) * wide * (isTall ? 0.6 : 0.5),
        y: high * (1.04 + 0.03 * (i % 2)),
        flip: i === 2,
        pose: {
          ...(i === 1 && postures.point(now, from(0.4, 0.5))),
          gaze: 0.5,
          nod: -20 * halted,
          face: halted > 0.5 ? 'shocked' : 'calm',
        },
      }).drawing,
  );
  // The order is the depth: far houses, hull, its clouds, the shadow, the shafts of light, near
  // houses, street, cars, people. The second bank of clouds ends 340 hull units above the lower
  // edge and hides the top of the hull. The shafts start 48 units up, where the hull has its three
  // lights, and appear only from 0.6 on, when it is nearly down.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, street)) +
    shine(0, street - high * 0.5, wide, sky[2], 0.7) +
    cloud(3, -high * 0.72, 0.5) +
    houses(frame, {
      y: street,
      high: high * 0.66,
      colour: isNight ? '#222A56' : '#7A86A8',
      seed: 5,
      share: isNight ? 0.5 : 0.22,
      step: 170,
    }) +
    place(hull(now), { x: 6 * Math.sin(now * 0.7), y, scale: size }) +
    // It brings its own weather.
    cloud(6, mix(-high * 0.86, y - 340 * size, comes), 0.6) +
    cloud(9, -high * 1.02, 0.7) +
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam([stop(0, '#0A1030', 0.5), stop(1, '#0A1030', 0.1)], 0, y, 0, street),
      0,
      { opacity: comes * 0.7 },
    ) +
    [-250, 0, 250]
      .map((x, i) =>
        fill(
          `M${(x - 40) * size} ${y - 48 * size}H${(x + 40) * size}L${(x + 130 + 30 * Math.sin(now + i)) * size} ${street}H${(x - 130 + 30 * Math.sin(now + i)) * size}Z`,
          beam([stop(0, '#C8F4FF', 0.5), stop(1, '#C8F4FF', 0)], 0, y, 0, street),
          { opacity: from(0.6, 0.74) },
        ),
      )
      .join('') +
    houses(frame, {
      y: street + 10,
      high: high * 0.36,
      colour: isNight ? '#161C40' : '#56608A',
      seed: 9,
      share: isNight ? 0.6 : 0.3,
      step: 140,
    }) +
    (sight
      ? place(propOf({ name: sight as 'clocktower' }, high * (isTall ? 0.62 : 0.6)), { x: wide * 0.5, y: street + 10 })
      : '') +
    rect(-wide * 1.3, street, wide * 2.6, high * 2, beam(['#5A5E7A', '#2E3048'], 0, street, 0, high)) +
    times(9, i => rect(-wide * 1.2 + i * wide * 0.3, street + high * 0.2, wide * 0.14, 10, '#F4ECD0')) +
    cars.join('') +
    people.join('');
  // The shaking grows from nothing to 3 with the hull. The three flares use the hull's x positions
  // times `size`; if the lights move in `hull`, they have to move here and in the shafts too.
  return framedAs(frame, drawing, {
    push: 0.06,
    shake: 3 * comes,
    glow: [-250, 0, 250].map(x => flare(x * size, y - 40 * size, 170 * size, '#8AE8FF', 0.7)).join(''),
  });
}
