/*
 * Puts a face together from a passing expression and a person's lasting traits. The pose is worked
 * out first, as the outline and the place of each feature depend on it; `on` then moves drawings
 * made around their own origin to where the turned head has them. Ears lie behind the skin, and
 * eyes and mouth come after any pall or flush, so these do not tint them.
 */
import { stroke } from '../path';
import { beam, group, path, stop } from '../svg';
import type { Expression } from './expression';
import { both } from './expression';
import type { EyeLook } from './eye';
import { brow, eye } from './eye';
import { ear, faceOutline, skinOf } from './head';
import { mouth } from './mouth';
import { poseOf } from './pose';

export type Features = {
  skin: string;
  eyes: Omit<EyeLook, 'skin' | 'size'>;
  /** How large the eyes are; the young have large ones. */
  eyeSize: number;
  /**
   * A colour; `features` renames it to `hair`, as `brow` is already the function that draws it.
   */
  brow: string;
  heavy: number;
  lips: number;
  jaw: number;
  age: number;
  nose: number;
  /** Length of the lower face. */
  length: number;
};

/** The face that an expression makes, and the brows apart, as hair may lie between them. */
export function features(
  expression: Expression,
  { skin, eyes, eyeSize, brow: hair, heavy, lips, jaw, age, nose, length }: Features,
) {
  const pose = poseOf(expression);
  const outline = faceOutline(pose, jaw, length);
  // Eyes rest at 1, brows and worry at 0. The pairs are [left, right], in the same order as
  // `sides`.
  const [open, brows, worry] = [both(expression.open, 1), both(expression.brow), both(expression.worry)];
  const { squint = 0, laughing = false, gaze = [0, 0], pupil = 1, blush = 0, pinched, tears, pall } = expression;
  // The turn squeezes a drawing across, by `pose.narrow`, but leaves its height alone.
  const on = (x: number, y: number, drawing: string, size = 1, depth?: number) => {
    const [px, py] = pose.at(x, y, depth);
    return group(
      {
        transform: `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${(pose.narrow(x) * size).toFixed(3)} ${size})`,
      },
      drawing,
    );
  };
  const sides = [-1, 1] as const;
  // The strokes appear above a blush of 0.6 and grow from nothing: 0.8 gives an opacity of 0.4,
  // and 0.75 is the limit.
  const flush = (side: number) =>
    on(
      side * 46,
      40,
      path(
        [-9, -2, 5]
          .map(x =>
            stroke([
              [x + 4, -5, 0.6],
              [x, 5, 2.4],
              [x - 1, 7, 0.5],
            ]),
          )
          .join(''),
        { fill: '#F0476F', opacity: Math.min(0.75, (blush - 0.6) * 2) },
      ),
    );
  // `eyeSize` counts twice: 1 gives an eye of size 1.15 drawn at a scale of 1.2, and 0 gives 0.85
  // at 0.92.
  return {
    face: group(
      {},
      ...sides.map(side => ear(pose, side, skin)),
      skinOf(pose, outline, skin, { blush, age, jaw, nose }),
      pall &&
        path(outline, { fill: beam([stop(0, pall, 0.85), stop(0.55, pall, 0.35), stop(1, pall, 0)], 0, -70, 0, 60) }),
      ...(blush > 0.6 ? sides.map(flush) : []),
      ...sides.map((side, i) =>
        on(
          side * 39,
          3 + eyeSize * 5,
          eye(
            side,
            { ...eyes, skin, size: 0.85 + 0.3 * eyeSize },
            { open: open[i]!, squint, laughing, gaze, pupil, pinched, tears },
          ),
          0.92 + 0.28 * eyeSize,
        ),
      ),
      on(0, 20 + 54 * length, mouth(expression, { skin, lips }), 1, 88),
    ),
    brows: group(
      {},
      ...sides.map((side, i) => on(side * 41, -27, brow(side, hair, { raise: brows[i]!, worry: worry[i]!, heavy }))),
    ),
  };
}
