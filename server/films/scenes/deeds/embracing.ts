import { isAlive } from '../../doers';
import { between, eased, within } from '../../grips';
import { isTree } from '../parts';
import type { Beat, Deed } from '../script';
import { face, goTo, isAnimal, isPerson, type Play, posed, reach, right, topOf, type World } from '../world';

/** Whoever is held, kissed or bitten: faces and arms have to meet for it. */

/** When they are there, and when their faces meet, by parts of the deed. */
const [THERE, MEET] = [0.36, 0.5];
/** No wider than somebody, where arms are. */
const isSlim = (name: string) => isTree(name) || name === 'streetlamp';
/** Between two who kiss, in grown people. */
const CLOSE = 0.32;

/** With their lips, or with their teeth in a neck. */
function kissed(world: World, beat: Beat, one: number, other: number, part: number) {
  const [body, own] = [right(world, one), right(world, other)];
  const size = Math.min(1, world.roles[one]!.high);
  const isBite = beat.way === 'into';
  const [near, over] = [within(part, 0, THERE), eased(within(part, THERE, MEET))];
  const isOver = part > 0.9 && beat.till < 1;
  const feel = isBite ? 'anger' : part > MEET - 0.06 && !isOver ? 'asleep' : 'smile';
  if (own.look.pose === 'lie') {
    // Down to whoever lies there, from beside their head.
    const head = { x: own.x - 0.42 * Math.min(1, world.roles[other]!.high) * own.side, y: topOf(world, other) };
    const side = own.side;
    goTo(world, one, head.x - side * 0.42 * size, near);
    Object.assign(body, { side, z: 2 });
    if (part > THERE) posed(world, one, isOver ? 'stoop' : 'bow', feel);
    if (part > THERE) body.turn += side * 14 * over;
    if (part > MEET && part < 1) world.effects.push(hearts(head.x, head.y + 0.5, part));
    return;
  }
  const side = own.x > body.x ? 1 : -1;
  const gap = (isBite ? 0.17 : CLOSE) * Math.max(0.8, size);
  goTo(world, one, own.x - side * (gap + 0.2), near);
  if (part >= THERE) body.x += side * 0.2 * over;
  face(world, one, other);
  face(world, other, one);
  if (part < THERE) return;
  for (const [id, friend] of [
    [one, other],
    [other, one],
  ] as const) {
    // Whoever is taller bends.
    posed(world, id, world.roles[id]!.high > world.roles[friend]!.high + 0.15 ? 'courtesy' : 'kiss', feel);
    right(world, id).look.turn = 'side';
  }
  body.z = 1;
  body.turn += side * (isBite ? 11 : 4) * over;
  if (isBite) {
    posed(world, other, over < 1 ? 'stand' : 'gaze', over < 1 ? 'surprise' : 'fear');
    own.look.turn = undefined;
    own.turn += side * 5 * over;
    return;
  }
  own.turn -= side * 4 * over;
  if (part > MEET && (part < 1 || beat.till >= 1))
    world.effects.push(
      hearts((body.x + own.x) / 2, 1.06 * Math.max(world.roles[one]!.high, world.roles[other]!.high), part),
    );
}

/** Up to a mouth, and gone. */
function devoured(world: World, id: number, other: number, part: number) {
  const [body, own, role] = [right(world, id), right(world, other), world.roles[id]!];
  const side = own.x > body.x ? 1 : -1;
  const near = within(part, 0, 0.34);
  goTo(world, id, own.x - side * (0.5 * role.wide + 0.2), near, true);
  if (near < 1) return posed(world, other, 'recoil', 'fear');
  const up = eased(within(part, 0.36, 0.6));
  const mouth = { x: body.x + side * 0.08 * role.wide, y: role.high * (isPerson(role) ? 0.82 : 0.4) };
  const size = between(1, 0.25, within(part, 0.42, 0.66));
  posed(world, other, 'caught', 'fear', 1.6);
  Object.assign(own, { x: between(own.x, mouth.x, up), y: between(own.y, mouth.y, up), z: 2, wide: size, high: size });
  own.seen = 1 - within(part, 0.62, 0.68);
  if (part > 0.36) posed(world, id, part < 0.9 ? 'eat' : 'stand', 'laugh');
}

/** Whoever faints falls into the arms of whoever gets there in time. */
function caught(world: World, id: number, other: number, part: number) {
  const [body, own] = [right(world, id), right(world, other)];
  const side = own.x > body.x ? 1 : -1;
  goTo(world, id, own.x - side * 0.34, within(part, 0.08, 0.4), true);
  own.side = side;
  const down = eased(within(part, 0.3, 0.56));
  if (part > 0.16) posed(world, other, down < 0.5 ? 'scratch' : 'borne', down < 0.5 ? 'tired' : 'asleep');
  if (down < 0.5) own.turn -= side * 50 * down;
  else
    Object.assign(own, {
      y: 0.06 + 0.6 * Math.max(0, world.roles[id]!.high - world.roles[other]!.high),
      x: own.x - side * 0.02,
      z: 2,
    });
  if (part > 0.4) posed(world, id, 'bearer', 'worry');
}

const hearts = (x: number, y: number, part: number) => ({
  kind: 'hearts' as const,
  x,
  y,
  size: 0.3,
  part: within(part, MEET, 1),
});

export const embracing: Partial<Record<Deed, Play>> = {
  hug(world, beat, part) {
    const all = [...beat.by, ...(beat.to ?? [])];
    const [one] = beat.by;
    const other = beat.to?.find(id => id !== one) ?? beat.by[1];
    if (one === undefined || other === undefined) return;
    if (beat.pose === 'devour') return devoured(world, one, other, part);
    if (beat.pose === 'catch' && isPerson(world.roles[one]!) && isPerson(world.roles[other]!))
      return caught(world, one, other, part);
    // Held, and not for love.
    const isSeized = beat.pose === 'grab';
    const isKiss = beat.pose === 'kiss' || beat.way === 'into';
    if (isKiss && isPerson(world.roles[one]!) && isPerson(world.roles[other]!))
      return kissed(world, beat, one, other, part);
    const side = right(world, other).x > right(world, one).x ? 1 : -1;
    // On a bench they only lean over.
    if (right(world, one).isSeated) {
      const near = eased(within(part, 0.1, 0.5));
      const apart = Math.abs(right(world, other).x - right(world, one).x);
      right(world, one).x += side * Math.max(0, apart - 0.3) * near;
      right(world, one).turn += 9 * side * near;
      for (const id of [one, other]) posed(world, id, 'ease', 'smile');
      if (part > 0.4 && part < 1)
        world.effects.push({ kind: 'hearts', x: right(world, one).x, y: 1.1, size: 0.3, part: within(part, 0.4, 1) });
      return;
    }
    const gap =
      isPerson(world.roles[other]!) || isSlim(world.roles[other]!.name)
        ? 0.3
        : reach(world, one, other) * (isAlive(world.roles[other]!.name) && world.roles[other]!.high < 0.5 ? 0.55 : 0.7);
    goTo(world, one, right(world, other).x - side * gap, within(part, 0, 0.5));
    face(world, one, other);
    face(world, other, one);
    if (part > 0.5) {
      // One goes down on their knees for a child, or for a frog.
      const isSmall = (id: number, by: number) =>
        isAlive(world.roles[id]!.name) && world.roles[id]!.high < Math.max(0.5, world.roles[by]!.high - 0.25);
      const isLow = isSmall(other, one) || isSmall(one, other);
      for (const [id, friend] of [
        [one, other],
        [other, one],
      ] as const) {
        const isUnderRoof = right(world, id).look.holds === 'umbrella';
        posed(world, id, isUnderRoof ? 'reach' : isSmall(friend, id) ? 'tend' : 'hug', 'smile');
      }
      right(world, one).z = 1;
      // A dog jumps up at them.
      const up = eased(within(part, 0.5, 0.65)) * (beat.till < 1 ? 1 - within(part, 0.9, 1) : 1);
      if (isAnimal(world.roles[one]!) && world.roles[one]!.high < 0.55 && isPerson(world.roles[other]!)) {
        right(world, one).turn -= side * 48 * up;
        right(world, one).y += 0.22 * up;
        right(world, one).look = { ...right(world, one).look, gait: 'run' };
      }
      if (isSeized) {
        posed(world, one, 'hug', 'anger');
        posed(world, other, 'caught', 'fear', part < 1 ? 1.6 : 0);
        return;
      }
      const areAlive = all.every(id => isAlive(world.roles[id]!.name));
      if (areAlive && (part < 1 || beat.till >= 1))
        world.effects.push({
          kind: 'hearts',
          x: (right(world, one).x + right(world, other).x) / 2,
          y: isLow ? 0.8 : 1.1,
          size: 0.3,
          part: within(part, 0.5, 1),
        });
    }
  },
};
