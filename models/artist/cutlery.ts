import { type PoseName, personPoses } from '../../art/bodies/body';
import type { Grasp } from '../../art/bodies/grasp';
import { lipPosition, measureBuild, measureSkull } from '../../art/bodies/personMeasurements';
import type { Point } from '../../art/bodies/pose';
import type { PersonStance } from '../../art/bodies/stance';
import { INK_COLOUR, inkedShape, inkLine } from '../../art/creatures/kinds/drawingKit';
import type { Face } from '../../art/heads/face';

const steel = (d: string, width: number) => inkLine(d, INK_COLOUR, width + 9) + inkLine(d, '#D4DCE8', width);
const wood = (d: string) => inkLine(d, INK_COLOUR, 15) + inkLine(d, '#B8703A', 7);

const bites = {
  fork: (_: number) =>
    steel('M34 16L-44 -20', 8) +
    steel('M-40 -34L-78 -50M-44 -20L-84 -36M-48 -8L-86 -22', 4) +
    inkedShape('M-112 -52C-104 -74 -66 -66 -64 -42C-66 -22 -104 -18 -112 -34Z', '#D8843E'),
  chopsticks: (drop: number) =>
    [0, 1, 2]
      .map(
        i => `M${-64 - i * 10} -34C${-62 - i * 12} ${drop * 0.2} ${-40 - i * 14} ${drop * 0.6} ${-8 - i * 18} ${drop}`,
      )
      .map(way => inkLine(way, '#8A5A1E', 14) + inkLine(way, '#FFE9B0', 9))
      .join('') +
    wood('M62 -22L-92 -44') +
    wood('M60 2L-90 -26'),
};
export type CutleryName = keyof typeof bites;
const LIPS_FROM_HAND: Point = [-104, -40];

export function createEatingPose(face: Face, pose: string, bite: CutleryName | Grasp): PersonStance {
  const build = face.build ?? 'slim';
  const [x, y] = measureBuild(build).neckOf(personPoses[pose as PoseName]);
  const isChild = build === 'child';
  const skull = measureSkull({ ...face, build });
  const [lx, ly] = lipPosition(skull.size);
  const size = isChild ? 0.7 : 0.78;
  const { drawing, at } =
    typeof bite === 'string'
      ? {
          drawing: `<g transform="scale(${size})">${bites[bite](isChild ? 60 : 118)}</g>`,
          at: [lx - LIPS_FROM_HAND[0] * size, ly + skull.y + 8 - LIPS_FROM_HAND[1] * size],
        }
      : { drawing: isChild ? `<g transform="scale(0.74)">${bite.drawing}</g>` : bite.drawing, at: bite.at };
  return {
    pose: pose as PoseName,
    arms: 'over',
    touch: [undefined, [x + at[0]!, y + at[1]!]],
    held: drawing,
  };
}
