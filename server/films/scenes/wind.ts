import { isTree } from './parts';
import type { Role } from './script';

/** What the wind does to whatever stands in it: nothing that grows, hangs or is worn is ever quite still. */

const ROOTED = /^(?:flower|rose|tulip|sunflower|daisy|bush|reeds?|grass|wheat|cactus|plant)$/;
const CLOTH = /^(?:flag|banner|kite|sail|curtain|tent)$/;
/** How far the top of a tree moves, the end of a flag, and hair and hems, by parts of their height. */
const [TOP, END, HEM, LIGHT] = [0.012, 0.035, 0.02, 0.35];

/** How a drawing of that height is bent just then, if it is. */
export function swayOf({ name }: Pick<Role, 'name'>, high: number, isWindy: boolean, turn: number) {
  const strength = isWindy ? 1 : LIGHT;
  if (isTree(name) || ROOTED.test(name)) {
    const lean = TOP * high * strength * (isWindy ? 2 : 1);
    return (_: number, down: number) =>
      lean * (1 - down) * (1 - down) * (Math.sin(turn) + 0.4 * Math.sin(2.3 * turn + 9 * down));
  }
  // Its ropes and poles stand still.
  if (name === 'clothesline')
    return (across: number, down: number) =>
      across < 0.08 || across > 0.93 || down < 0.2
        ? 0
        : END * high * (isWindy ? 4 : 2) * (down - 0.2) * Math.sin(2 * turn - 8 * across + 3 * down);
  // It is fast to its pole.
  if (CLOTH.test(name))
    return (across: number, down: number) =>
      END * high * Math.abs(across - 0.2) * Math.sin(3 * turn - 9 * across + 4 * down);
  if (name !== 'person' || !isWindy) return undefined;
  // Faces and feet stay where they are.
  return (across: number, down: number) => {
    const out = Math.max(0, Math.abs(across - 0.5) - 0.16) * 2;
    return HEM * high * out * Math.sin(Math.PI * Math.min(1, down)) * Math.sin(2.6 * turn - 11 * down);
  };
}

/** Where a tail is on animals that look to the right, and how far it swings, by parts of the whole. */
const [RUMP, LOWEST, SWING] = [0.34, 0.62, 0.34];

/** How the drawing of an animal is bent whose tail swings. */
export const waggedBy = (width: number, turn: number) => (across: number, down: number) => {
  const free = Math.min(1, Math.max(0, (RUMP - across) / 0.14)) * Math.max(0, LOWEST - down);
  return SWING * width * free * Math.sin(turn);
};
