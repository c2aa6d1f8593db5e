/*
 * Draws one person in close-up who pulls a blanket up to just below their eyes and shivers behind
 * it. isCovered judges from the actor, the things at hand and the told words whether this staging
 * fits, and hiding then builds the picture. Blanket and fingers are measured from the eye line, so
 * that they keep their distance from the face.
 */
import { shade } from '../../../../../art/lib/colour';
import { fill, line, mix, place, times } from '../../kit';
import { faceIn } from '../../moods';
import { portraits } from '../../portrait';
import type { Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Somebody in bed with the blanket up to their eyes, which go from one side to the other. */
function hiding(scene: Scene): Shown {
  const { by, time, seconds, from, top, side } = scene;
  const one = by[0]!;
  const clock = time * seconds;
  const up = from(0.12, 0.62);
  const half = top / (top > side * 2.2 ? 1.62 : 1.8);
  const eyes = -0.27 * half;
  const skin = one.look!.described!.skin;
  const tone = '#3F5573';
  // Smaller y is higher: the edge starts 420 below the eyes and stops 58 below them, which leaves
  // the eyes in sight.
  const edge = mix(eyes + 420, eyes + 58, up);
  // Portrait and blanket both get this offset, so they tremble as one, and the shiver grows as the
  // blanket rises.
  const shake = 2.4 * Math.sin(clock * 19) * up;
  // Four fingers, mirrored by way: the middle two reach 5 higher, and the wider dark stroke
  // beneath leaves a rim of 2 on either side.
  const fingers = (way: number) =>
    place(
      times(
        4,
        i =>
          line(`M${way * (112 + i * 25)} 20V${-17 - (i % 3 ? 5 : 0)}`, shade(skin, 0.2), 27) +
          line(`M${way * (112 + i * 25)} 20V${-17 - (i % 3 ? 5 : 0)}`, skin, 23),
      ),
      { y: edge + 14 },
    );
  const cover =
    fill(
      `M-1500 ${edge + 60}Q-400 ${edge + 26} -180 ${edge}Q0 ${edge - 16} 180 ${edge}Q400 ${edge + 26} 1500 ${edge + 60}V2600H-1500Z`,
      tone,
    ) +
    fill(
      `M-1500 ${edge + 60}Q-400 ${edge + 26} -180 ${edge}Q0 ${edge - 16} 180 ${edge}Q400 ${edge + 26} 1500 ${edge + 60}V${edge + 120}Q400 ${edge + 88} 0 ${edge + 50}Q-400 ${edge + 88} -1500 ${edge + 120}Z`,
      '#E4DFD6',
    ) +
    line(
      `M-120 ${edge + 70}Q-150 ${edge + 260} -90 ${edge + 480}M130 ${edge + 70}Q170 ${edge + 240} 110 ${edge + 480}`,
      shade(tone, 0.2),
      9,
    );
  const face = faceIn(scene, 'fear');
  return portraits(
    scene,
    [
      {
        one,
        face: up > 0.3 ? (face === 'calm' ? 'fear' : face) : 'worry',
        gaze: 0.1,
        eyes: [Math.sin(clock * 1.9) > 0 ? 0.9 : -0.9, -0.1],
        low: 10 * up,
        x: shake,
      },
    ],
    place(cover + fingers(-1) + fingers(1), { x: shake }),
    mix(1, 1.14, time),
  );
}

/**
 * hiding reads look.described without asking, so it is demanded here, and a second person in the
 * scene rules the staging out.
 */
const isCovered = ({ by, what, to, beat }: Scene) =>
  by.length === 1 &&
  by[0]!.look?.described !== undefined &&
  ([what, ...to].some(one => /^(?:blanket|quilt|sheet|duvet|bed)$/.test(one?.name ?? '')) ||
    /\b(?:blanket|covers|duvet|quilt|sheets?)\b/.test(beat.told ?? '')) &&
  /\b(?:up to|over|under|beneath)\b/.test(beat.told ?? '') &&
  !to.some(one => one.isPerson && one !== by[0]);

const any = [{ when: isCovered, play: hiding }];
export const underCovers: Deeds = { take: any, wield: any, place: any, hide: any, haul: any, push: any, don: any };
