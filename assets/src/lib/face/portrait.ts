import { shade } from '../colour';
import { chance } from '../random';
import { group } from '../svg';
import type { Clothes } from './clothes';
import { bodyOf } from './clothes';
import type { Expression, ExpressionName } from './expression';
import { expressions } from './expression';
import { features } from './features';
import type { Hair } from './hairstyles';
import { hairOf } from './hairstyles';
import type { Wear } from './wear';
import { worn } from './wear';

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
  wears?: Wear[];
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
  wears = [],
}: Person): string {
  const expression: Expression = typeof mood === 'string' ? expressions[mood] : mood;
  const locks = hairOf(hair, chance(seed));
  const { face, brows } = features(expression, {
    skin,
    eyes: { iris: eyes, lash: shade(hair.colour.root, 0.55), lashes },
    eyeSize: Math.max(0, 0.8 - 0.6 * build - 0.4 * age),
    brow: shade(hair.colour.root, 0.2),
    heavy: 0.75 + 0.6 * build,
    lips,
    jaw: build,
    age,
    nose: 0.55 + 0.45 * build + 0.2 * age,
    length: 0.94 + 0.05 * build + 0.03 * age,
  });
  const extras = worn(wears, { skin, hair: hair.colour.body, trim: clothes.trim });
  const { tilt = 0, turn = 0, nod = 0 } = expression;
  const lean = { transform: `rotate(${tilt} 0 110)` };
  // What lies nearer to us moves further when the head turns.
  const drift = (across: number, down: number, drawing: string) =>
    group({ transform: `translate(${(turn * across).toFixed(1)} ${(nod * down).toFixed(1)})` }, drawing);
  return group(
    {},
    group(lean, locks.back),
    bodyOf(clothes, { skin, build }),
    group(lean, face, brows, drift(26, 8, extras.face), drift(7, 4, locks.front + extras.top)),
  );
}
