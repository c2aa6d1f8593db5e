import { shade } from '../colour';
import { chance } from '../random';
import { group } from '../svg';
import type { Clothes } from './clothes';
import { bodyOf } from './clothes';
import type { Expression, ExpressionName } from './expression';
import { both, expressions } from './expression';
import { brow, eye } from './eye';
import type { Hair } from './hairstyles';
import { hairOf } from './hairstyles';
import { ear, faceOutline, skinOf } from './head';
import { mouth } from './mouth';
import { poseOf } from './pose';

export type Person = {
  /** The same seed lays every lock the same way. */
  seed?: number;
  skin: string;
  eyes: string;
  hair: Hair;
  clothes: Clothes;
  /** 0 soft and slight, 1 square and broad. */
  build?: number;
  /** 0 young, 1 old. */
  age?: number;
  /** Long lashes and full lips, 0 to 1. */
  lashes?: number;
  lips?: number;
  mood?: ExpressionName | Expression;
  sparkEyes?: boolean;
};

/** A person from the chest up. The eyes are at 0 0, the chin at 112, the picture may end at 420. */
export function person({
  seed = 1,
  skin,
  eyes,
  hair,
  clothes,
  build = 0,
  age = 0,
  lashes = 1 - build,
  lips = 0.6 - 0.5 * build,
  mood = 'calm',
  sparkEyes,
}: Person): string {
  const expression: Expression = typeof mood === 'string' ? expressions[mood] : mood;
  const pose = poseOf(expression);
  const outline = faceOutline(pose, build);
  const locks = hairOf(hair, chance(seed));
  const [open, brows, worry] = [both(expression.open, 1), both(expression.brow), both(expression.worry)];
  const look = {
    iris: eyes,
    lash: shade(hair.colour.root, 0.55),
    skin,
    lashes,
    size: 1.12 - 0.3 * build - 0.14 * age,
    spark: sparkEyes,
  };
  const { squint = 0, laughing = false, gaze = [0, 0], pupil = 1, blush = 0, tilt = 0, turn = 0, nod = 0 } = expression;
  const on = (x: number, y: number, drawing: string, depth?: number) => {
    const [px, py] = pose.at(x, y, depth);
    return group(
      { transform: `translate(${px.toFixed(1)} ${py.toFixed(1)}) scale(${pose.narrow(x).toFixed(3)} 1)` },
      drawing,
    );
  };
  const sides = [-1, 1] as const;
  const lean = { transform: `rotate(${tilt} 0 110)` };
  return group(
    {},
    group(lean, locks.back),
    bodyOf(clothes, { skin, build }),
    group(
      lean,
      ...sides.map(side => ear(pose, side, skin)),
      skinOf(pose, outline, skin, { blush, age, jaw: build }),
      ...sides.map((side, i) => on(side * 39, 3, eye(side, look, { open: open[i]!, squint, laughing, gaze, pupil }))),
      ...sides.map((side, i) =>
        on(
          side * 41,
          -27,
          brow(side, shade(hair.colour.root, 0.2), { raise: brows[i]!, worry: worry[i]!, heavy: 0.75 + 0.6 * build }),
        ),
      ),
      on(0, 72, mouth(expression, { skin, lips }), 88),
      group({ transform: `translate(${(turn * 7).toFixed(1)} ${(nod * 4).toFixed(1)})` }, locks.front),
    ),
  );
}
