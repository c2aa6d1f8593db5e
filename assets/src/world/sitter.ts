import { builds, type PoseName, poses } from './body';
import { tinted } from './limbs';
import { bust, type Face } from './people';
import { person } from './person';
import type { Turn } from './turns';

/** How large a head of 980 is on somebody who is 1000 high. */
const HEAD = 0.335;

/** Somebody to the waist, about 1000 wide, looking to the right; with their arms, if they do something with them. */
export function sitter(face: Face, { hand, held, turn }: { hand?: PoseName; held?: string; turn?: Turn } = {}) {
  if (!hand) return tinted(bust(face, turn));
  // A child sits nearer, so that it is as large as everybody.
  const isChild = face.build === 'child';
  const { tall, wide, head, stoop } = builds[face.build ?? 'slim'];
  const [x, y] = poses[hand].neck;
  const scale = 1 / (isChild ? 0.4 : HEAD * head);
  const neck = [
    x * (isChild ? 0.7 : 0.6 + wide * 0.4) + stoop * 0.7 + 6,
    y * (isChild ? 0.5 : tall) + stoop * 0.4 + 20,
  ];
  return `<g transform="translate(490 880) scale(${scale}) translate(${-neck[0]!} ${-neck[1]!})">${person(face, { pose: hand, held: held && isChild ? `<g transform="scale(0.62)">${held}</g>` : held })}</g>`;
}
