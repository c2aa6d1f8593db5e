/*
 * Draws one moment of a pet being lifted and held. One ramp takes the pet from the ground to the
 * chest, and the person's hands are placed from the pet's position, so they stay on it all the
 * way. A later ramp, `warm`, turns worry into affection in both. `by` and `to` must each hold
 * somebody.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, mix, place, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';
import { sat } from './sitter';

/** Up from the ground and into somebody's arms; and from there on it is warm. */
export function carrying(scene: Scene): Shown {
  const { by, to, from, beat, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const isTall = isUpright(scene);
  const person = by[0]!;
  const pet = to[0]!;
  const isIn = /\b(?:jacket|coat|scarf|sweater|hoodie|blanket)\b/i.test(told);
  // Without a word for picking up, this is 1 from the start and the pet is already in their arms.
  const lifts = /\b(?:pick\w*|lift\w*|find\w*|rescu\w+|sav\w+|take\w*)\b/i.test(told) ? from(0.22, 0.44) : 1;
  const size = 1.42 / Math.max(0.62, person.high);
  const tall = person.tall * size;
  const warm = from(0.52, 0.62);
  const x = isTall ? -20 : -30;
  const px = mix(isTall ? 190 : 240, x + 44, lifts);
  // The sine adds a lift of up to 70 midway, and is dropped altogether once the pet has arrived.
  const py = mix(60, -tall * 0.4, lifts) - 70 * Math.sin(lifts * Math.PI) * (lifts < 1 ? 1 : 0);
  const high = mix(isTall ? 300 : 290, 300, lifts);
  const seen = person.act({
    x,
    y: 60 + 30 * (1 - lifts),
    scale: size,
    hands: [
      [px + 70, py - 40],
      [px - 74, py - 20],
    ],
    pose: {
      lean: mix(34, 2, lifts) + 1.4 * Math.sin(clock * 1.6),
      nod: mix(16, 13, lifts),
      gaze: 0.45,
      face: warm > 0.3 ? (time > 0.78 ? 'love' : 'tender') : lifts > 0.5 ? 'glad' : 'worry',
    },
  });
  // Split so that the pet can go between the body and what lies before it. A figure without layers
  // is used whole as the body, and the pet is then simply in front.
  const [behind = '', body = '', before = ''] = seen.layers?.() ?? ['', seen.drawing];
  const shiver = warm < 0.3 && /\b(?:rain\w*|snow\w*|cold|lost|wet)\b/i.test(told) ? 5 * Math.sin(clock * 40) : 0;
  // For a pet that `sat` can't seat, the smaller of the two ratios is taken, so that it fits both
  // 260 high and 300 wide.
  const little =
    sat(pet, {
      x: px + shiver,
      y: py + 30,
      high,
      clock: clock * (warm > 0.3 ? 3 : 1),
      flip: lifts > 0.5,
      face: warm > 0.3 ? (Math.floor(clock * 1.4) % 2 ? 'laugh' : 'tongue') : lifts > 0.5 ? 'surprise' : 'sorrow',
      eyes: [0.4, -0.7],
      nod: warm > 0.3 ? 6 * Math.sin(clock * 9) : 0,
    }) ?? pet.draw({ x: px, y: py + 30, scale: Math.min(260 / pet.tall, 300 / pet.wide), isAloft: lifts > 0 });
  const coat = person.look?.coat ?? '#5A6A8A';
  // Two flaps in the person's coat colour slide up by 90 as `warm` grows, and cover the pet from
  // below.
  const wrap =
    isIn && warm > 0
      ? place(
          fill('M-116 -70Q-60 -20 -6 30L-20 190H-130Q-150 50 -116 -70Z', shade(coat, 0.08)) +
            fill('M116 -70Q60 -20 6 30L20 190H130Q150 50 116 -70Z', shade(coat, 0.2)) +
            times(3, i => disc(-18, 70 + i * 40, 8, '#E8DCC0')),
          { x: px - 16, y: py - 66 + 90 * (1 - warm), scale: 0.66 },
        )
      : '';
  const hearts =
    warm > 0.3
      ? times(5, i => {
          // Each heart is a fifth of a cycle after the one before and has faded to nothing when it
          // starts again.
          const own = (clock * 0.45 + i / 5) % 1;
          return place(fill('M0 20C-46 -16 -24 -46 0 -22C24 -46 46 -16 0 20Z', '#F0506A', { opacity: 1 - own }), {
            x: px + (i - 2) * 76,
            y: py - 300 - 220 * own,
            scale: 0.7 + own * 0.5,
          });
        })
      : '';
  return shown(scene, hearts + behind + body + little + wrap + before, {
    left: isTall ? -290 : -440,
    right: isTall ? 310 : 440,
    top: -tall - 40,
    low: isTall ? 90 : 80,
  });
}
