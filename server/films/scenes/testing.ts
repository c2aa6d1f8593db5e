import { asFilmed, plainly } from '../manner';
import { toldInOrder } from '../moves';
import { mostShotsIn } from '../shots';
import { scenesIn } from '.';
import { setOut } from './placing';
import { worldAt } from './staging';

const SECONDS = 5;

/** The first scene of a wish at each quarter of a second. */
export function worldsOf(wish: string) {
  const [script] = scenesIn(wish, 1)!;
  const start = setOut(script!, SECONDS);
  return Array.from({ length: 4 * SECONDS + 1 }, (_, i) => worldAt(script!, start, i / 4, SECONDS, 2));
}

/** How the stage reads the first scene of a wish, whether or not its film is composed otherwise. */
export const scriptOf = (wish: string) => scenesIn(toldInOrder(plainly(asFilmed(wish))), mostShotsIn(SECONDS))?.[0];
