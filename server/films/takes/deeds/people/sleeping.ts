/*
 * Shows people asleep, falling asleep, waking, or lying down. Most of it runs through abed, which
 * takes how far somebody has risen and how their eyes are, then picks a lying or a half-upright
 * body and puts it between the layers of a bed or on the ground. Nodding off on a seat and
 * sleeping on a shoulder go their own ways, the latter by borrowing a play from the pairs. The
 * rules at the end go from the particular to the general, and a bed that is a coffin is refused by
 * those that lead to abed or to dozing.
 */
import { shade } from '../../../../../art/lib/colour';
import { bedOf } from '../../abed';
import { sitting, standing } from '../../idle';
import { fill, line, mix, rect } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Put, Scene, Seen, Shown } from '../../stage';
import type { Deeds } from '..';
import { pairs } from '../pairs';
import { seatFor } from './sitting';

/** Sleep, from the side: a head on a pillow, one on a shoulder, or one that sinks on a chest. And whoever wakes up. */

const isOutside = (scene: Scene) =>
  /\b(?:on|onto|to) the (?:\w+ )?(?:floor|ground)\b/.test(scene.beat.told ?? '') ||
  (!scene.isIndoors && !bedOf(scene, scene.by[0]!));

/**
 * Height of the mattress top; y grows downwards, so this is 150 above the ground. The sheet,
 * pillow, blanket and body are set from it.
 */
const [TOP, _FOOT] = [-150, 330];

/** What they lie on, and what is over them. */
function bedding(scene: Scene, k: number, risen: number) {
  // On the ground there is no bed to draw, so this leaves before any of it is made.
  if (isOutside(scene)) return { below: '', above: '' };
  const sheet = scene.isNight ? '#AEB6CC' : '#E9E4DA';
  const tone = '#3F5573';
  // The blanket's bulge follows the sleeper's height: 74 at height 1, about 44 at 0.6.
  const high = 74 * k;
  // The blanket's upper edge slips towards the feet as they sit up, from -118 to -40, so that it
  // does not stay over the chest.
  const left = mix(-118, -40, risen);
  return {
    below:
      rect(-470, -330, 34, 330, '#4A3228', 10) +
      rect(-450, -96, 900, 62, '#5A3E30') +
      rect(-440, TOP, 880, 70, sheet, 18) +
      fill(`M-424 ${TOP + 6}Q-440 ${TOP - 62} -340 ${TOP - 52}Q-230 ${TOP - 66} -222 ${TOP + 4}Z`, shade(sheet, -0.1)) +
      line(`M-400 ${TOP - 14}Q-330 ${TOP - 28} -250 ${TOP - 14}`, shade(sheet, 0.14), 4),
    above:
      fill(
        `M${left} ${TOP - high}Q40 ${TOP - high - 22} 190 ${TOP - high * 0.72}Q330 ${TOP - high * 0.7} 400 ${TOP - 20}L452 -40Q200 -14 ${left - 60} -34Q${left - 40} ${TOP} ${left} ${TOP - high}Z`,
        tone,
      ) +
      fill(
        `M${left} ${TOP - high}Q${left + 40} ${TOP - high - 12} ${left + 58} ${TOP - high - 12}Q${left + 10} ${TOP + 10} ${left + 2} -34L${left - 62} -34Q${left - 40} ${TOP} ${left} ${TOP - high}Z`,
        shade(sheet, 0.04),
      ) +
      line(`M120 ${TOP - high * 0.7}Q90 -110 130 -40M260 ${TOP - high * 0.6}Q240 -110 280 -40`, shade(tone, 0.22), 5),
  };
}

/** From lying with shut eyes to sitting there, as far as they have got. */
export function abed(
  scene: Scene,
  one: Player,
  { risen = 0, isShut = true, isHalf = false, face = 'calm' as const as Faces },
): Shown {
  const { time, seconds } = scene;
  const k = one.high;
  // A slow swing of at most 2.4 either way. It reaches the lying body as a nod of 3, give or take
  // about 1.
  const breath = 2.4 * Math.sin(time * seconds * 1.7);
  const { below, above } = bedding(scene, k, risen);
  // The body rests on the mattress if there is one, otherwise low in the picture on the ground.
  const top = below ? TOP : 66;
  // Shut wins over half, so callers may leave both set, as falling does once the eyes have closed.
  const miming = isShut ? { lids: 'shut' as const } : isHalf ? { lids: 'half' as const } : undefined;
  // Up to 0.04 the body lies flat. Beyond that a standing figure is tipped back by up to 78
  // degrees and brought upright to 6, with the legs kept stretched along the bed.
  const seen =
    risen > 0.04
      ? standing(scene, one, {
          x: mix(-60, -84, risen),
          y: top - 24 * k,
          isAloft: true,
          pose: {
            isAloft: true,
            lean: mix(-78, 6, risen),
            nod: mix(10, 4, risen),
            legs: [
              [90, 90],
              [88, 90],
            ],
            arms: [
              [mix(10, 46, risen), mix(20, 74, risen)],
              [mix(-60, -16, risen), mix(-60, 34, risen)],
            ],
            gaze: 0.4,
            face,
            miming,
          },
        })
      : lain(one, top, {
          face: isShut ? 'shut' : face,
          miming,
          nod: 3 + breath * 0.4,
        });
  const [x, y] = seen.head;
  // The order makes the layers: bed, body, blanket. The camera moves in throughout and is closer
  // for small sleepers.
  return {
    drawing: below + seen.drawing + above,
    view: {
      x: mix(x + 90, x + 40, risen),
      y: mix(y + (below ? 16 : -64), y + 70, risen),
      zoom: mix(2.1, 2.4, time) / Math.max(0.8, k),
    },
    isAlone: true,
  };
}
type Faces = ReturnType<typeof faceIn>;

/** On their back, from the side: one sees less of what is broad, and the face from its side. */
function lain(one: Player, top: number, pose: NonNullable<Put['pose']>): Seen {
  const k = one.high;
  // Turned on their back, a taller body reaches further, so it starts further right: 150 at height
  // 1, -38 at 0.6. That keeps the head near the pillow.
  const x = -320 + 470 * k;
  // Squeezes the height alone and leaves the length as it is.
  const flat = 0.66;
  const seen = one.act({
    x,
    turn: -90,
    isAloft: true,
    pose: {
      gaze: 2,
      arms: [
        [12, -72],
        [-12, 62],
      ],
      legs: [
        [4, 3],
        [-5, -4],
      ],
      ...pose,
    },
  });
  // The reported head has to go through the same shift and squeeze as the drawing, or the camera
  // would miss the face. With top at -150 and height 1 the shift is -180, and a head at -20 ends
  // at -193.2.
  const y = top - 30 * k;
  return {
    ...seen,
    drawing: `<g transform="translate(0 ${y.toFixed(1)}) scale(1 ${flat})">${seen.drawing}</g>`,
    head: [seen.head[0], y + seen.head[1] * flat],
  };
}

/** Their eyes close, and they breathe slowly. */
function falling(scene: Scene): Shown {
  // Half shut from 0.16, fully shut from 0.42.
  const { time } = scene;
  return abed(scene, scene.by[0]!, { isShut: time > 0.42, isHalf: time > 0.16 });
}

/** Out of sleep; out of a bad dream with a start. */
function waking(scene: Scene): Shown {
  const { by, beat, time, from } = scene;
  // Words of fright count, and so does a feeling of shouting or fear without them.
  const isStarted =
    /\b(?:scream\w*|nightmare|gasp\w*|start|shock\w*|bolt\w*|suddenly|sweat\w*|terror)\b/.test(beat.told ?? '') ||
    beat.feel === 'shout' ||
    beat.feel === 'fear';
  const face = isStarted ? 'fear' : faceIn(scene, 'calm');
  // A start opens the eyes at 0.3, the moment the body begins to shoot up. A calm waking opens
  // them at 0.34, keeps them half shut until 0.46, and sits up from 0.54 on.
  const isOpen = time > (isStarted ? 0.3 : 0.34);
  return abed(scene, by[0]!, {
    risen: isStarted ? from(0.3, 0.42) : from(0.54, 0.86),
    isShut: !isOpen,
    isHalf: !isStarted && time < 0.46,
    face,
  });
}

/** They sit there, and their head sinks. */
function dozing(scene: Scene): Shown {
  // The head sinks by 24 with a small breath on top, and the eyes are shut once the sinking is a
  // little over half done.
  const { by, time, seconds, from } = scene;
  const one = by[0]!;
  const part = from(0.1, 0.5);
  const seen = sitting(scene, one, seatFor(scene, one), {
    pose: {
      nod: 24 * part + 2 * Math.sin(time * seconds * 1.7),
      lean: 4 * part,
      face: part > 0.55 ? 'shut' : 'tired',
      gaze: 0.4,
    },
  });
  const [x, y] = seen.head;
  return {
    drawing: seen.drawing,
    view: { x: x + 14, y: y + 80, zoom: mix(1.9, 2.5, time) / Math.max(0.7, one.high) },
    isAlone: true,
  };
}

/** Their head is on somebody's shoulder. */
function onShoulder(scene: Scene): Shown {
  const [one] = scene.by as [Player];
  // Targets come before the other players. The rule has made sure that another person is among
  // them.
  const friend = [...scene.to, ...scene.players].find(other => other.isPerson && other !== one)!;
  const beat = { ...scene.beat, pose: 'leaning', feel: 'asleep' as const };
  // A copy of the scene with the pose set to leaning, so that the pairs' own rules choose the
  // play. This counts on one of them matching; find would otherwise give nothing to call.
  const own: Scene = { ...scene, by: [one], to: [friend], beat };
  const shown = pairs.pair.find(({ when }) => when(own))!.play(own) as Shown;
  return { ...shown, view: { x: 0, y: -300, zoom: mix(1.85, 2.4, scene.time) } };
}

const isOne = ({ by }: Scene) => by.length === 1 && by[0]!.isPerson;
/**
 * Closed eyes alone are not sleep, and neither is dying, even if the feeling says asleep.
 */
const sleeps = (scene: Scene) =>
  isOne(scene) &&
  scene.beat.feel === 'asleep' &&
  !/\bclos(?:es?|ed|ing) (?:his|her|its|their) eyes\b|\b(?:dies|dying|dead|death)\b/.test(scene.beat.told ?? '');
const hasShoulder = (scene: Scene) =>
  /\b(?:shoulder|lap|against|on (?:him|her|them)|in (?:his|her) arms)\b/.test(scene.beat.told ?? '') &&
  scene.players.some(other => other.isPerson && other !== scene.by[0]);
/**
 * Outdoors without a bed counts too, so they lie on the ground there; dozing on a seat is left for
 * indoors.
 */
const isAbed = (scene: Scene) =>
  bedOf(scene, scene.by[0]!) !== undefined ||
  /\b(?:bed|bedroom|pillow|blanket|lies|lying)\b/.test(`${scene.beat.told ?? ''} ${scene.place}`) ||
  isOutside(scene);

/**
 * The three rules for sleep overlap: a shoulder goes before a bed, and sitting is what remains
 * when neither fits.
 */
export const sleepers: Deeds = {
  feel: [
    { when: scene => sleeps(scene) && hasShoulder(scene), play: onShoulder },
    { when: scene => sleeps(scene) && isAbed(scene) && bedOf(scene, scene.by[0]!) !== 'coffin', play: falling },
    { when: scene => sleeps(scene) && bedOf(scene, scene.by[0]!) !== 'coffin', play: dozing },
  ],
  wake: [{ when: scene => isOne(scene) && bedOf(scene, scene.by[0]!) !== 'coffin', play: waking }],
  pose: [
    {
      // Lying down is not yet sleeping: the eyes close after 0.4, and only if the feeling is
      // asleep.
      when: scene => isOne(scene) && scene.beat.pose === 'lie' && bedOf(scene, scene.by[0]!) !== 'coffin',
      play: scene =>
        abed(scene, scene.by[0]!, { isShut: scene.beat.feel === 'asleep' && scene.time > 0.4, face: faceIn(scene) }),
    },
  ],
};
