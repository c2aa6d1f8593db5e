/*
 * Lines the players up in a row and sends one ball along it and back, all worked out from
 * `world.time`. The whole part of the count of passes picks who kicks and who receives, and the
 * remainder is how far that pass has got. No pass is remembered from one call to the next, so any
 * moment can be worked out by itself.
 */
import { within } from '../../grips';
import { whole } from '../../moment';
import type { Deed } from '../script';
import { isPerson, onTheWay, type Play, posed, right } from '../world';
import { flown } from './grasp';

/** A ball goes from foot to foot. */

/** Passes in a second. */
const OFTEN = 0.9;

export const passing: Partial<Record<Deed, Play>> = {
  pass(world, { by, what }, part) {
    if (what === undefined || !by.length) return;
    const widest = Math.max(...by.map(id => (isPerson(world.roles[id]!) ? 0.5 : world.roles[id]!.wide)));
    const tallest = Math.max(...by.map(id => world.roles[id]!.high));
    const apart = Math.max(1.15 * Math.min(1, tallest + 0.2), 0.86 * widest);
    const turn = world.time * whole(OFTEN, world);
    const [nth, own] = [Math.floor(turn), turn % 1];
    // There and back again, past all of them.
    const round = Math.max(1, 2 * by.length - 2);
    // With three players `round` is 4, so the kicks come from 0, 1, 2, 1 and then 0 again. A lone
    // player is 0 each time, and the least `round` of 1 keeps `%` from dividing by zero.
    const at = (i: number) => (i % round < by.length ? i % round : round - (i % round));
    const [from, to] = [at(nth), at(nth + 1)];
    const placeOf = (i: number) => (i - (by.length - 1) / 2) * apart;
    for (const [i, id] of by.entries()) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const goal = i === from ? to : from;
      const side = goal === i ? (i ? -1 : 1) : goal > i ? 1 : -1;
      Object.assign(body, { x: placeOf(i), side, z: i % 2 ? -0.5 : 0.5, isSeated: false });
      const isKicking = i === from && own < 0.4;
      const isWaiting = i === to && own > 0.6;
      if (isPerson(role)) {
        if (isKicking) posed(world, id, 'kick', 'laugh');
        else if (part < 1) {
          onTheWay(world, id, true);
          posed(world, id, 'run', 'smile', 1.3);
        }
        continue;
      }
      if (isKicking || isWaiting) {
        body.look = { ...body.look, gait: 'run' };
        body.y += 0.1 * role.high * Math.sin(Math.PI * within(own, isKicking ? 0 : 0.6, isKicking ? 0.4 : 1));
      } else body.look = { ...body.look, gait: 'walk' };
    }
    const reach = 0.36 * apart;
    const way = to >= from ? 1 : -1;
    // A body's `wide` and `high` are factors on its role, so the wanted 0.27 of the tallest player
    // is divided by the ball's own height.
    const size = (0.27 * tallest) / world.roles[what]!.high;
    Object.assign(right(world, what), {
      ...flown({ x: placeOf(from) + way * reach, y: 0 }, { x: placeOf(to) - way * reach, y: 0 }, own, 0.28 * tallest),
      z: 1.5,
      held: undefined,
      seen: 1,
      turn: 400 * turn,
      wide: size,
      high: size,
    });
  },
};
