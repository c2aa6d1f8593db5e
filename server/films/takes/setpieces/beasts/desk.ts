/*
 * Draws somebody typing at a laptop until a pet walks in and settles on the keyboard. The pet's
 * arrival and sitting down are two overlapping ramps, and the second one stops the typing, spoils
 * the screen and lets stray letters fly; despair comes later on a ramp of its own. The parts are
 * built separately and stacked at the end, so that the desk hides the worker's lower half and the
 * pet covers the keys.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, extra, isUpright, shown } from '../kit';
import { sat } from './sitter';

/** There is room everywhere, and there is a keyboard. */
export function pestering(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const pet = by[0]!;
  // The first person in to does the typing; beasts and things there are passed over, and without a
  // person one is made up.
  const worker = to.find(one => one.isPerson) ?? extra('a young man in a grey hoodie');
  const comes = from(0.1, 0.3);
  const sits = from(0.28, 0.36);
  const top = -220;
  const x = mix(isTall ? 420 : 700, isTall ? 130 : 150, comes);
  const wx = isTall ? -130 : -200;
  const types = sits < 0.2;
  // The hands get this with opposite signs, so one goes up while the other goes down.
  const tap = types ? 14 * Math.sin(clock * 22) : 0;
  const despair = from(0.5, 0.6);
  // The scale evens out workers of different height. The floor of 0.7 keeps a very small one from
  // growing beyond 1.5 / 0.7, about 2.1.
  const person = worker.draw({
    x: wx,
    y: 90,
    isAloft: true,
    scale: 1.5 / Math.max(0.7, worker.high),
    hands:
      despair > 0.2
        ? [
            [wx + 80, -680],
            [wx - 80, -680],
          ]
        : types
          ? [
              [wx + 170, top - 24 + tap],
              [wx + 90, top - 24 - tap],
            ]
          : [
              [wx + 130, top - 150],
              [wx - 60, top - 20],
            ],
    pose: {
      face: despair > 0.2 ? (time > 0.82 ? 'tired' : 'pain') : sits > 0.2 ? 'shocked' : 'thinking',
      gaze: 0.7,
      nod: despair > 0.2 ? 8 : 12,
    },
  });
  const screen =
    fill(`M-24 ${top - 14}L30 ${top - 300}H360L320 ${top - 14}Z`, '#3A4254') +
    fill(`M4 ${top - 32}L50 ${top - 282}H336L300 ${top - 32}Z`, '#F4F8FC') +
    times(7, i => {
      // While there is typing the rows differ in length, as i = 2 gives 60 + 134 % 130 = 64. Under
      // the pet each row is 200 long, and from the third on they turn red.
      const long = types ? 60 + ((i * 67) % 130) : 200;
      return line(`M${66 - i * 5} ${top - 252 + i * 30}h${long}`, sits > 0.4 && i > 1 ? '#E8503A' : '#5A7AA8', 9);
    });
  const base =
    fill(`M-40 ${top - 14}H330L360 ${top + 16}H-70Z`, '#A8B2C0') +
    times(3, i => line(`M${-30 - i * 6} ${top - 6 + i * 7}H${320 + i * 6}`, '#6A7486', 4));
  const high = isTall ? 430 : 420;
  const hop = comes < 1 ? 60 * Math.abs(Math.sin(comes * 9)) : 0;
  // If sat() has nothing for this pet, its plain figure is used. The smaller of the two scales
  // wins, so neither height nor width goes beyond its limit.
  const cat =
    sat(pet, {
      x,
      y: top + 14 - hop,
      high,
      clock,
      face: time > 0.8 ? 'asleep' : sits > 0.4 ? (time > 0.62 ? 'proud' : 'bored') : 'glad',
      eyes: sits > 0.4 ? [0, 0] : [-0.8, 0],
      nod: time > 0.8 ? 10 : 3 * Math.sin(clock),
    }) ?? pet.draw({ x, y: top + 14 - hop, scale: Math.min(high / pet.tall, 420 / pet.wide), isAloft: true });
  const letters =
    sits > 0.3
      ? times(8, i => {
          // Each letter is an eighth of a round behind the next. Its opacity follows a sine that
          // is 0 at both ends, so the jump back to the start isn't seen. The string needs one
          // character for each i.
          const own = (clock * 0.8 + i / 8) % 1;
          return `<text x="${(x - 180 - 90 * own + i * 12).toFixed(0)}" y="${(top - 60 - 330 * own).toFixed(0)}" font-family="monospace" font-weight="bold" font-size="${(44 + 24 * own).toFixed(0)}" fill="#FFFFFF" opacity="${(0.9 * Math.sin(own * Math.PI)).toFixed(2)}">${'hjkgf;zx'[i]}</text>`;
        })
      : '';
  const wood = '#B07A4C';
  const desk =
    rect(-1600, top + 12, 3200, 36, wood) +
    rect(-1600, top + 46, 3200, 700, shade(wood, 0.22)) +
    times(9, i => line(`M${-760 + i * 190} ${top + 70}V500`, shade(wood, 0.32), 5));
  const mug =
    disc(isTall ? -262 : -400, top + 8, 34, '#00000030', 7) +
    place(rect(-28, -64, 56, 66, '#E8503A', 8) + line('M28 -50q30 4 0 34', '#E8503A', 10), {
      x: isTall ? -262 : -400,
      y: top + 10,
    });
  return shown(
    scene,
    person + screen + desk + base + mug + cat + letters,
    { left: isTall ? -310 : -470, right: isTall ? 330 : 480, top: -780, low: 20 },
    { hasGround: true },
  );
}
