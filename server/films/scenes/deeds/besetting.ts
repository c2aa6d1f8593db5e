import type { Beat } from '../script';
import { goTo, reach, right, type World, widthOf } from '../world';

/** One against many: they come from both sides, and nobody stands before whom they are after. */

export interface Siege {
  one: number;
  many: readonly number[];
}

export function siegeOf({ by, to = [] }: Pick<Beat, 'by' | 'to'>): Siege | undefined {
  const others = to.filter(id => !by.includes(id));
  if (by.length === 1 && others.length > 1) return { one: by[0]!, many: others };
  if (others.length === 1 && by.length > 1) return { one: others[0]!, many: by };
  return undefined;
}

/** On which side of the one each of them fights, and in which row: as many to the left as to the right. */
export function postsAround(xs: readonly number[], middle: number) {
  const order = xs.map((x, i) => ({ i, far: x - middle })).toSorted((a, b) => a.far - b.far);
  const half = order.filter(({ far }) => far < 0).length;
  const split = Math.min(Math.ceil(xs.length / 2), Math.max(Math.floor(xs.length / 2), half));
  const posts: { side: 1 | -1; row: number }[] = [];
  for (const [at, { i }] of order.entries())
    posts[i] = at < split ? { side: -1, row: split - 1 - at } : { side: 1, row: at - split };
  return posts;
}

/** They get there; whoever finds no room beside the one stands behind the first, and further off. */
export function besiege(world: World, { one, many }: Siege, part: number) {
  const middle = right(world, one).x;
  const posts = postsAround(
    many.map(id => right(world, id).x),
    middle,
  );
  right(world, one).z = 1;
  for (const [i, id] of many.entries()) {
    const { side, row } = posts[i]!;
    const body = right(world, id);
    goTo(
      world,
      id,
      middle + side * (reach(world, one, id) + row * (0.34 + 0.42 * widthOf(world.roles[id]!))),
      part,
      true,
    );
    body.z = row ? -0.9 * row : 0.5;
  }
}

/** All are after the one, who turns from one side to the other. */
export function foesIn(world: World, { one, many }: Siege) {
  const { x } = right(world, one);
  const sideOf = (id: number) => (right(world, id).x < x ? -1 : 1);
  const wanted = Math.floor(world.time * 1.1 * 0.5) % 2 ? -1 : 1;
  const apart = (id: number) => Math.abs(right(world, id).x - x) + (sideOf(id) === wanted ? 0 : 9);
  const nearest = many.toSorted((a, b) => apart(a) - apart(b))[0]!;
  return new Map([[one, nearest], ...many.map(id => [id, one] as const)]);
}
