import { between, eased, within } from '../../grips';
import type { Deed } from '../script';
import {
  EDGE,
  FLIGHT,
  goTo,
  handOf,
  isAnimal,
  isPerson,
  isRailed,
  isSteep,
  levelAt,
  onTheWay,
  type Play,
  posed,
  reach,
  right,
  topOf,
  type World,
} from '../world';
import { letGo } from './grasp';

/** How somebody rises and falls, climbs, leaps and flies. */

/** As somebody falls: faster and faster. */
const fallen = (part: number) => part * part;

export function splash(world: World, x: number, y: number, size: number, part: number) {
  if (part > 0 && part < 1) world.effects.push({ kind: 'splash', x, y, size, part });
}

/** Down into what lies below, and gone. */
function downInto(world: World, id: number, part: number, isWater: boolean) {
  const body = right(world, id);
  const level = world.ground === 'water' ? 0 : body.y - world.drop;
  const from = body.y;
  const isDeep = isWater || world.ground === 'bridge' || world.ground === 'bank' || world.ground === 'water';
  const tall = world.roles[id]!.high;
  const end = isDeep ? level - tall * 1.1 : level;
  body.y = between(from, end, fallen(part)) + 0.35 * Math.sin(Math.min(1, part * 2) * Math.PI) * (1 - part);
  if (isDeep) {
    body.under = level;
    const hit = Math.sqrt(Math.max(0, (from - level) / Math.max(0.1, from - end)));
    splash(world, body.x, level, 0.6 + tall * 0.5, within(part, hit, Math.min(1, hit + 0.45)));
    if (part >= 1) body.seen = 0;
  }
}

/** Backwards over the rail, and down behind it. */
function overRail(world: World, id: number, part: number, isWater: boolean) {
  const body = right(world, id);
  posed(world, id, 'recoil', 'fear');
  const [lean, down] = [eased(within(part, 0, 0.35)), within(part, 0.35, 0.85)];
  const size = 1 - 0.14 * lean;
  Object.assign(body, {
    x: body.x + body.side * -0.35 * (lean + down),
    y: body.y + 0.55 * lean + 0.25 * Math.sin(Math.PI * Math.min(1, down * 2)) * (1 - down) - 2.4 * down * down,
    turn: body.turn - body.side * (70 * lean + 110 * down),
    wide: body.wide * size,
    high: body.high * size,
    z: down > 0 ? -2 : 1,
    seen: down < 1 ? 1 : 0,
  });
  if (isWater) splash(world, body.x, 0.35, 1.1, within(part, 0.62, 1));
}

export const falling: Partial<Record<Deed, Play>> = {
  emerge(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const isWater = beat.way === 'water' || world.ground === 'water';
      const level = body.y;
      const rest = isWater && !isPerson(role) ? 0.16 : 0;
      const up = eased(within(part, 0.05, 0.85));
      body.under = level;
      body.y = level - role.high * (1.05 - (1.05 - rest) * up);
      if (isWater) splash(world, body.x, level, role.high * 0.7, within(part, 0.05, 0.7));
      else if (part < 1)
        world.effects.push({ kind: 'dust', x: body.x, y: level, size: 0.7, part: within(part, 0, 0.8) });
      if (isPerson(role)) posed(world, id, part < 1 ? 'up' : 'stand', part < 1 ? 'anger' : undefined);
      if (!isWater && part >= 1) body.under = undefined;
    }
  },

  sink(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      body.under ??= body.y;
      body.y -= role.high * 1.1 * eased(part);
      body.turn += 16 * eased(within(part, 0, 0.6));
    }
  },

  dive(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const edge = world.ground === 'water' ? body.x : Math.max(body.x, EDGE - 0.25);
      goTo(world, id, edge, within(part, 0, 0.35), true);
      const down = within(part, 0.35, 0.95);
      if (down <= 0) continue;
      body.z = 1;
      body.x += body.side * 0.95 * down;
      posed(world, id, 'dive');
      if (isPerson(world.roles[id]!)) body.turn += 50 * within(down, 0.2, 0.7) * body.side;
      downInto(world, id, down, true);
      // Whoever dives comes up again.
      if (down >= 1) {
        const level = -world.drop;
        Object.assign(body, { seen: 1, turn: 0, y: level - role.high * 0.62, under: level });
        posed(world, id, 'stand');
      }
    }
  },

  fall(world, beat, part) {
    const { way, to = [] } = beat;
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const hasEdge = /^(?:bridge|cliff|roof|bank)$/.test(world.ground);
      if ((way === 'off' || way === 'water') && hasEdge) {
        // Over the edge, and down before it.
        const isBridge = world.ground === 'bridge';
        if (!isBridge) goTo(world, id, EDGE - 0.15, within(part, 0, 0.3), beat.isFast);
        const down = within(part, isBridge ? 0.15 : 0.3, 1);
        posed(world, id, down > 0 ? 'recoil' : beat.isFast ? 'run' : 'stand', 'fear');
        if (down <= 0) continue;
        body.z = 1;
        body.x += body.side * (isBridge ? 0.3 : 0.75) * down;
        body.turn += body.side * 130 * down;
        downInto(world, id, down, way === 'water' || isBridge || world.ground === 'cliff');
        continue;
      }
      if ((way === 'off' || way === 'water') && isRailed(world.ground)) {
        overRail(world, id, part, way === 'water' || world.ground === 'deck');
        continue;
      }
      if (isSteep(world.ground)) {
        // Head over heels, down to the last step.
        const down = within(part, 0.1, 0.8) ** 1.3;
        const way = between(body.x, FLIGHT.from - 0.4, down);
        Object.assign(body, { x: way, y: down < 1 ? 0.12 * Math.abs(Math.sin(down * 14)) : 0, side: -1 });
        if (down < 1) {
          posed(world, id, 'recoil', 'fear');
          body.turn -= 720 * down;
        } else posed(world, id, 'lie', beat.feel ?? 'worry');
        continue;
      }
      if (way === 'air') {
        // Out of the sky, and with a blow.
        const down = within(part, 0, 0.8) ** 1.4;
        Object.assign(body, {
          x: body.x - 1.6 * (1 - down),
          y: 2.3 * (1 - down),
          turn: isPerson(role) || isAnimal(role) ? 0 : 20,
        });
        if (!isPerson(role) && !isAnimal(role) && part > 0.78)
          world.effects.push({ kind: 'blast', x: body.x, y: 0.3, size: 1.2, part: within(part, 0.78, 1.1) });
        if (part >= 1 && isPerson(role)) posed(world, id, 'lie', 'asleep');
        continue;
      }
      if (way === 'water') {
        // Over the side of whatever they are on.
        Object.assign(body, { z: 2, x: body.x + (role.on === undefined ? 0 : 0.5 * part) });
        posed(world, id, 'recoil', 'fear');
        downInto(world, id, part, true);
        continue;
      }
      // From whatever they are on, to the ground.
      const from = body.y;
      const isHigh = from > 0.1 || to.length > 0;
      const down = eased(within(part, 0.12, 0.55));
      if (isHigh) {
        body.x += body.side * 0.6 * down;
        body.y = between(from, 0, fallen(within(part, 0.12, 0.5)));
      }
      if (isPerson(role) && !role.mount) {
        if (down < 0.75) {
          posed(world, id, 'recoil', 'fear');
          body.turn -= body.side * 62 * down;
        } else posed(world, id, 'lie', beat.feel ?? 'worry');
      } else if (isAnimal(role)) body.turn += 88 * down * -body.side;
      else {
        body.turn += 90 * down;
        body.y += role.wide * 0.5 * down;
      }
    }
  },

  hop(world, beat, part) {
    const { way, to = [], what } = beat;
    const [goal] = to;
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      if (goal === undefined && way === 'up' && world.ground === 'roof') {
        // From below, and over the edge.
        const air = within(part, 0.1, 0.6);
        Object.assign(body, {
          x: between(EDGE + 1, EDGE - 0.8, air),
          y: between(-1, 0, air) + 0.9 * Math.sin(air * Math.PI),
          side: -1,
          z: 1,
        });
        if (air > 0 && air < 1) onTheWay(world, id, true);
        continue;
      }
      if (goal === undefined && way === 'over' && world.ground === 'gorge') {
        const [run, air] = [within(part, 0, 0.38), within(part, 0.38, 0.76)];
        body.x = between(-1.9, -0.95, run) + 1.9 * air + 0.6 * eased(within(part, 0.76, 1));
        body.y += 0.6 * Math.sin(air * Math.PI);
        body.side = 1;
        if (!isPerson(role)) body.turn += between(-16, 14, air) * Math.sin(air * Math.PI);
        if (part < 1) onTheWay(world, id, true);
        continue;
      }
      if (goal === undefined) {
        const leap = Math.abs(Math.sin(world.time * Math.PI * 0.9));
        if (part < 1) body.y += 0.4 * role.high * leap;
        if (part < 1 && leap > 0.2) onTheWay(world, id, true);
        continue;
      }
      const target = right(world, goal);
      if (way === 'off') {
        const air = within(part, 0.25, 0.6);
        const end = target.x + body.side * (reach(world, id, goal) + 0.25);
        Object.assign(body, {
          x: between(body.x, end, air),
          y: between(body.y, 0, air) + 0.35 * Math.sin(air * Math.PI),
          z: 1,
        });
        if (air > 0 && air < 1) onTheWay(world, id, true);
        continue;
      }
      const side = target.x > body.x ? 1 : -1;
      if (way === 'over') {
        const start = target.x - side * (reach(world, id, goal) + 0.25);
        goTo(world, id, start, within(part, 0, 0.4), true);
        const air = within(part, 0.4, 0.85);
        if (air > 0) {
          body.x = start + side * 2 * Math.abs(target.x - start) * air;
          body.y += (topOf(world, goal) + 0.15) * Math.sin(air * Math.PI);
          if (air < 1) onTheWay(world, id, true);
          body.side = side;
          body.z = 1;
        }
        continue;
      }
      const [fromX, fromY] = [body.x, body.y];
      const top = topOf(world, goal);
      const start = fromY > 0.2 || what !== undefined ? fromX : target.x - side * (reach(world, id, goal) + 0.1);
      goTo(world, id, start, within(part, 0, 0.3), true);
      const air = within(part, 0.34, 0.75);
      if (air <= 0) continue;
      const end = target.x - side * Math.max(0, target.wide * world.roles[goal]!.wide * 0.5 - 0.3);
      body.x = between(start, end, air);
      body.y = between(fromY, top, air) + 0.3 * Math.sin(air * Math.PI);
      body.side = side;
      body.z = 1;
      if (air < 1) onTheWay(world, id, true);
    }
  },

  climb(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const id of beat.by) {
      const body = right(world, id);
      if (goal === undefined && isSteep(world.ground)) {
        const end = beat.way === 'down' ? FLIGHT.from - 0.5 : FLIGHT.to + 0.35;
        const from = body.x;
        body.side = end > from ? 1 : -1;
        body.x = between(from, end - body.side * 0.8 * beat.by.indexOf(id), part);
        if (part < 1 && beat.pose !== 'slide') onTheWay(world, id, beat.isFast);
        if (beat.pose === 'slide' && part > 0 && part < 1) {
          // On their belly, or as whoever skis.
          const isBeast = isAnimal(world.roles[id]!);
          body.turn += isBeast ? -62 * body.side : 22;
          if (isBeast) body.y -= 0.26 * world.roles[id]!.high;
          posed(world, id, 'guard', 'laugh');
          world.effects.push({ kind: 'puff', x: body.x + 0.3, y: levelAt(world.ground, body.x), size: 0.3, part: 0.4 });
        }
        continue;
      }
      if (goal === undefined) {
        body.x += 1.6 * part;
        body.y += (beat.way === 'down' ? -1 : 1) * 0.7 * part;
        onTheWay(world, id);
        continue;
      }
      const target = right(world, goal);
      if (beat.way === 'down') {
        const down = within(part, 0.12, 0.8);
        body.x = target.x + world.roles[goal]!.wide * 0.3;
        body.y = between(topOf(world, goal), 0, down);
        body.z = 1;
        if (down < 1) posed(world, id, down > 0 ? 'reach' : 'stand', undefined, down > 0 ? 1.2 : 0);
        if (down > 0 && down < 1) body.look = { ...body.look, turn: 'behind' };
        if (down >= 1) goTo(world, id, body.x + 0.7, within(part, 0.8, 1));
        continue;
      }
      const side = target.x >= body.x ? 1 : -1;
      const foot = target.x - side * 0.18 * world.roles[goal]!.wide;
      goTo(world, id, foot, within(part, 0, 0.3));
      const up = within(part, 0.3, 1);
      body.y = between(body.y, topOf(world, goal), up);
      body.z = 1;
      if (up > 0 && up < 1) {
        posed(world, id, 'reach', undefined, 1.2);
        body.look = { ...body.look, turn: 'behind' };
      }
    }
  },

  land(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const [i, id] of beat.by.entries()) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const base = goal === undefined ? undefined : right(world, goal);
      const isOnPerson = goal !== undefined && isPerson(world.roles[goal]!);
      const end = {
        x: base ? base.x + (isOnPerson ? -0.14 * base.side : 0) : body.x,
        y:
          base && goal !== undefined
            ? isOnPerson
              ? base.y + 0.76 * Math.min(1.1, world.roles[goal]!.high)
              : topOf(world, goal)
            : 0,
      };
      const down = eased(within(part, 0, 0.8));
      const chute = world.roles.findIndex(({ name, heldBy }) => name === 'parachute' && heldBy === id);
      if (chute >= 0 && down >= 1) {
        right(world, chute).held = undefined;
        right(world, chute).seen = 0;
      }
      body.x = between(end.x - body.side * 1.7, end.x, down) - i * 0.4;
      body.y = between(end.y + 1.7, end.y, down);
      if (base) body.z = 1;
      if (down < 1) {
        if (isPerson(role)) posed(world, id, 'up');
        else onTheWay(world, id, true);
      }
      if (role.high > 1 && !base)
        world.effects.push({ kind: 'dust', x: end.x, y: 0, size: role.high * 0.6, part: within(part, 0.6, 1) });
    }
  },

  soar(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const isRocket = /^(?:rocket|spaceship)$/.test(role.name);
      const isPlane = /plane$/.test(role.name);
      if (body.held !== undefined) {
        // Out of somebody's hand.
        const owner = body.held;
        const { holds: _, ...look } = right(world, owner).look;
        Object.assign(body, { ...handOf(world, owner, true), held: undefined });
        right(world, owner).look = look;
        posed(world, owner, part < 0.4 ? 'reach' : 'ponder', 'surprise');
      }
      // Whoever stays behind stays in the picture.
      if (beat.way === 'past') body.isGone = true;
      const up = within(part, isRocket ? 0.12 : 0.04, 1) ** 1.7;
      body.y += (isRocket ? 6.5 : isAnimal(role) ? 2.6 : 2.4) * up;
      if (isPlane || isAnimal(role)) body.x += body.side * (isPlane ? 4 : 1.6) * part;
      if (isPlane) body.turn -= 14 * body.side * within(part, 0.1, 0.4);
      if (isAnimal(role) || isPerson(role)) {
        body.look = { ...body.look, gait: 'run' };
        body.pace = 1.8;
      }
      if (isRocket) {
        body.x += part < 0.2 ? 0.012 * Math.sin(world.time * 60) : 0;
        body.smoke = 1;
      }
    }
  },

  hover(world, beat, part) {
    for (const [i, id] of beat.by.entries()) {
      const body = right(world, id);
      const owner = body.held;
      if (owner !== undefined) {
        letGo(world, id);
        Object.assign(body, { ...handOf(world, owner), z: 2 });
        body.x += 0.2 * right(world, owner).side;
        body.y += 0.3 * eased(within(part, 0, 0.5));
        posed(world, owner, 'offer', 'surprise');
      }
      const turn = (2 * Math.PI * Math.max(1, Math.round(world.total / 4)) * world.time) / world.total + i;
      body.y += 0.3 + 0.12 * Math.sin(turn);
      body.x += 0.1 * Math.cos(turn);
      body.turn += 5 * Math.sin(turn + 1);
    }
  },
};
