import { type PoseName, poses } from './body';
import { changed, sheer } from './changed';
import type { Holding } from './holds';
import { tinted } from './limbs';
import { bust, type Face } from './people';
import { person } from './person';
import { ownFigure } from './physique';
import { measured, skullOf } from './stature';
import type { Turn } from './turns';

/** Whoever is seen from near has a larger head, as faces have that one looks at. */
const NEARBY = 1.32;

/** Somebody to the waist, about 1000 wide, looking to the right; with their arms, if they do something with them. */
export function sitter(
  face: Face,
  {
    hand,
    held,
    grasps,
    turn,
    isGlancing,
  }: { hand?: PoseName; turn?: Turn; isGlancing?: boolean } & Omit<Holding, 'pose'> = {},
) {
  if (!hand) return sheer(face, tinted(bust(changed(face), turn)));
  // A child sits nearer, so that it is as large as everybody.
  const isChild = face.build === 'child';
  // Beside a large head there would be no room for what they do.
  const near = NEARBY / (ownFigure(face, face.build ?? 'slim')?.skull ?? 1) ** 0.5;
  const head = skullOf(face);
  const [x, y] = measured(face.build ?? 'slim').neckOf(poses[hand]);
  return `<g transform="translate(490 880) scale(${1 / (head.size * near)}) translate(${-(x + head.x)} ${-(y + head.y)})">${person(face, { pose: hand, held: held && isChild ? `<g transform="scale(0.62)">${held}</g>` : held, grasps, isPosing: true, skull: near, ...(isGlancing && { turn, isGlancing }) })}</g>`;
}
