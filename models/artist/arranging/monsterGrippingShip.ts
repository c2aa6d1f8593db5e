/*
 * Combines a monster and a ship into one unit in which the arms lie over the hull. The result
 * keeps the ship's properties but has a larger width and its own draw method. That method emits
 * the ship, then the arms, then the monster's body, and this order is what makes the arms appear
 * to grip.
 */
import type { Joint } from '../../../art/bodies/limbs';
import { hide } from '../../../art/creatures/hide';
import { lightenColour } from '../../../art/creatures/kinds/drawingKit';
import { paintLitDrawing } from '../../../art/lib/lighting';
import type { SceneContext, SceneUnit } from './unit';

/**
 * Joints as x, y and radius, in drawing units with the middle of the ship at x = 0. The arms start
 * at the left, where the body is placed, and taper towards the right.
 */
const OCTOPUS_ARMS: readonly (readonly Joint[])[] = [
  [
    [-170, 0, 26],
    [-92, -56, 21],
    [-20, -92, 17],
    [36, -136, 12],
    [20, -182, 7],
    [-14, -172, 4],
    [-12, -150, 2],
  ],
  [
    [-170, 50, 26],
    [-80, 56, 22],
    [10, 26, 18],
    [84, -16, 14],
    [136, -66, 9],
    [120, -104, 5],
    [96, -92, 2],
  ],
  [
    [-150, 96, 24],
    [-50, 112, 21],
    [60, 104, 17],
    [140, 62, 13],
    [182, 6, 8],
    [164, -26, 4],
    [146, -12, 2],
  ],
];
/**
 * Drawing height that corresponds to the ship's height, and the y value that lands on the foot
 * line.
 */
const [FOOT, HIGH] = [122, 330];

export function createMonsterGrippingShip(
  monster: SceneUnit,
  ship: SceneUnit,
  colour: string,
  { lit }: SceneContext,
): SceneUnit {
  const unit = ship.high / HIGH;
  const size = (ship.high * 0.94) / monster.high;
  const wide = ship.wide + monster.wide * size * 0.44;
  // The monster adds width on the left only, so the ship moves right by half of it to keep the
  // whole centred on x.
  const aside = (wide - ship.wide) / 2;
  return {
    ...ship,
    wide,
    loose: [],
    draw(x, foot, scale, sheet) {
      const middle = x + aside * scale;
      // Drawing units to thousandths of the picture width. A ship 0.66 high at scale 0.5 gives
      // 0.002 × 0.5 × 1000 = 1.
      const each = unit * scale * 1000;
      // Suckers sit on the second to fifth joint of each arm, leaving out the root and the thin
      // tip.
      const suckers = OCTOPUS_ARMS.map(joints =>
        joints
          .slice(1, 5)
          .map(
            ([ax, ay, r]) =>
              `<circle cx="${ax}" cy="${ay + r * 0.4}" r="${r * 0.34}" fill="${lightenColour(colour)}"/>`,
          )
          .join(''),
      ).join('');
      const arms = hide({
        limbs: OCTOPUS_ARMS.map((joints, i) => ({ joints, near: i * 8 })),
        fill: colour,
        soft: 4,
        marks: suckers,
      });
      return [
        ...ship.draw(middle, foot, scale, sheet),
        paintLitDrawing(
          sheet.canvas,
          `<g transform="translate(${middle * 1000} ${foot * 1000 - FOOT * each}) scale(${each})">${arms}</g>`,
          { x: middle, y: foot - (ship.high * scale) / 2, size: ship.high * scale, edge: ship.high * scale * 0.8 },
          { ...lit, open: 1 },
        ),
        ...monster.draw(middle - ship.wide * 0.46 * scale, foot + 0.02 * scale, scale * size, sheet),
      ];
    },
  };
}
