/*
 * Shows a child in bed being tucked in, or kissed when the blanket is already up. The bed with the
 * child comes from `abed`, and the carer, a person or an animal, is drawn behind it and bends over
 * it.
 */
import { standing } from '../../idle';
import { mix } from '../../kit';
import type { Scene, Shown } from '../../stage';
import type { Deeds } from '..';
import { isBeast } from '../animals/bodies';
import { abed } from './sleeping';

/** A blanket is pulled up to somebody's chin, and their eyes fall shut. */

function tucking(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  const one = by[0]!;
  // The condition below makes sure that there is such a person among `to`.
  const child = to.find(each => each.isPerson && each !== one)!;
  // A kiss is given when the blanket is up.
  const isKiss = scene.beat.deed === 'hug';
  // For a kiss the blanket is up from the first frame and the carer bends down earlier, by 0.4
  // instead of 0.7.
  const [pull, stroke] = isKiss ? [1, from(0.1, 0.4)] : [from(0.06, 0.4), from(0.5, 0.7)];
  // A changed copy: the child becomes the one who acts, so that the bed is built around the child
  // and not the carer, and it is set indoors.
  const there = { ...scene, isIndoors: true, by: [child] };
  const bed = abed(there, child, { isShut: time > 0.62, isHalf: time > 0.45, face: 'tender' });
  const k = child.high;
  const sway = 8 * Math.sin(time * seconds * 2.4) * stroke;
  // The hand follows the blanket from 210 to 20 and then strokes on to -150. Its height takes the
  // larger of the two stages, so it does not sink between them: for a child of size 1 it is at
  // -216 after the pull and -240 at the end.
  const hand = [
    mix(mix(210, 20, pull), -150, stroke) + sway,
    mix(-160, -150 - 90 * k, Math.max(pull * 0.7, stroke)),
  ] as const;
  // A beast taller than 420 is shrunk to that height: one of 840 gets 0.5.
  const scale = isBeast(one) ? Math.min(1, 420 / one.tall) : 1;
  const carer = one.isPerson
    ? standing(scene, one, {
        x: mix(120, isKiss ? -10 : 60, stroke),
        flip: true,
        hands: [hand, [hand[0] + 120, hand[1] + 20]],
        pose: {
          lean: isKiss ? mix(16, 58, stroke) : 18,
          nod: 16,
          gaze: 0.8,
          face: isKiss && stroke > 0.6 ? 'kiss' : 'tender',
        },
      }).drawing
    : one.draw({ x: 150, flip: true, scale });
  // The bed's own fields are spread first, so that the drawing and view given here replace them.
  return {
    ...bed,
    drawing: carer + bed.drawing,
    view: { x: 0, y: -235, zoom: mix(1.35, 1.55, time), isExact: true },
    isAlone: true,
    isNear: false,
  };
}

const TUCK = /\b(?:tuck\w*|put\w* [^.!?]{1,40} to (?:bed|sleep)|good ?night)\b/;
const any = [
  {
    // A hug counts when an earlier beat spoke of tucking in; any other deed has to say so in its
    // own telling.
    when: ({ by, to, beat, before }: Scene) =>
      by.length > 0 &&
      to.some(one => one.isPerson && one !== by[0]) &&
      (TUCK.test(beat.told ?? '') || (beat.deed === 'hug' && before.some(one => /\btuck/.test(one.told ?? '')))),
    play: tucking,
  },
];
export const bedtimes: Deeds = { place: any, hug: any, work: any, haul: any };
