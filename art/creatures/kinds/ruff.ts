/*
 * Provides shaggy fur in two forms: a finished drawing of a head with a ruff around it, and a list
 * of loose tufts for a caller to add to a body. Head tufts are given in head units and converted
 * by placeJointsOnHead, so they follow the pose, while body tufts are measured from the shoulder,
 * hip and depth of the posed animal.
 */
import type { BodyPartShape } from '../../bodies/skinOutline';
import { hide } from '../hide';
import type { AnimalKind, PosedAnimal } from './animalKind';
import { interpolate } from './drawingKit';
import { createEarShapes, createSkullShapes, drawMuzzle, placeJointsOnHead } from './heads';

export function drawNeckRuff(
  { nose, ears, muzzle }: AnimalKind,
  at: PosedAnimal,
  colour: string,
  jaw: readonly BodyPartShape[] = [],
) {
  // Thirteen spikes go once around the head, each tapering from 0.9 at the root to 0.05 at the
  // tip.
  const tufts = Array.from({ length: 13 }, (_, i) => {
    const way = (i / 13) * 2 * Math.PI;
    const [dx, dy] = [Math.cos(way), Math.sin(way)];
    const joints = placeJointsOnHead(at, [
      [-0.42, 0.22, 0.9],
      [-0.42 + dx * 0.9, 0.25 + dy * 0.95, 0.42],
      [-0.5 + dx * 1.5, 0.34 + dy * 1.62, 0.05],
    ]);
    return { joints, near: i % 2 ? 5 : 0 };
  });
  const mass = {
    joints: placeJointsOnHead(at, [
      [-0.34, -0.3, 1.12],
      [-0.62, 0.5, 1.3],
      [-0.5, 1.1, 0.9],
    ]),
  };
  // Painted after the ruff, so the face stays in front.
  const face = [...createSkullShapes(at, nose), ...jaw, ...createEarShapes(at, ears)];
  return (
    hide({ limbs: [mass, ...tufts], fill: colour, soft: 6 }) +
    hide({ limbs: face, fill: at.coat, marks: drawMuzzle(at, nose, muzzle), over: tufts })
  );
}

export function createFurTufts({ isYoung }: AnimalKind, at: PosedAnimal, long: number, sits: boolean): BodyPartShape[] {
  const {
    x,
    y,
    r,
    shoulder: [sx, sy],
    hip: [hx, hy],
    deep,
    isDown,
  } = at;
  // Young animals get tufts at 70% length.
  const size = long * (isYoung ? 0.7 : 1);
  const from = (bx: number, by: number, wide: number, dx: number, dy: number): BodyPartShape => ({
    joints: [
      [bx, by, wide],
      [bx + dx * size, by + dy * size, 1.5],
    ],
  });
  const row = (count: number, [ax, ay]: readonly number[], [bx, by]: readonly number[], dx: number, dy: number) =>
    Array.from({ length: count }, (_, i) => {
      // The half step keeps tufts off both ends: three sit at 1/6, 1/2 and 5/6.
      const part = (i + 0.5) / count;
      return from(interpolate(ax!, bx!, part), interpolate(ay!, by!, part), deep * 0.3, dx, dy);
    });
  const cheeks = [
    [-0.2, 0.36, -0.9, 1.06],
    [0.02, 0.5, -0.42, 1.36],
  ].map(
    ([bx, by, tx, ty]): BodyPartShape => ({
      joints: placeJointsOnHead(at, [
        [bx!, by!, 0.42],
        [tx!, ty!, 0.04],
      ]),
    }),
  );
  // The chest and hip tufts are left out when the animal lies or sits.
  return [
    ...cheeks,
    ...row(3, [x - r * 0.1, y + r * 0.8], [sx + deep * 0.6, sy + deep * 0.34], 13, 26),
    ...row(3, [x - r * 0.8, y + r * 0.1], [sx - deep * 0.5, sy - deep * 0.5], -26, 4),
    ...(isDown || sits
      ? []
      : [
          from(sx - deep * 0.3, sy + deep * 0.66, deep * 0.26, -20, 20),
          from(hx - deep * 0.5, hy + deep * 0.36, deep * 0.3, -17, 25),
        ]),
  ];
}
