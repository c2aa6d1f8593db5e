import { isOnFourLegs } from '../../../drawing/things';
import { table } from '../../../kit/table';
import { isAlive } from '../../doers';
import { between, eased, within } from '../../grips';
import { whole } from '../../moment';
import type { Deed } from '../script';
import { canFly, face, goTo, handOf, isAnimal, isPerson, nodded, type Play, posed, right, type World } from '../world';
import { besiege, foesIn, siegeOf } from './besetting';
import { dueled, FIERY } from './dueling';
import { BRITTLE, letGo, near } from './grasp';

/** What somebody does with others, or to them. */

type Point = Record<'x' | 'y', number> & { z?: number };
/** So far up whoever it is meant for; where that is nobody, it goes beyond. */
const aimedAt = (world: World, goal: number | undefined, part: number, beyond: Point): Point =>
  goal === undefined
    ? beyond
    : {
        x: right(world, goal).x,
        y: right(world, goal).y + part * world.roles[goal]!.high * right(world, goal).high,
        z: right(world, goal).z,
      };

const BALLS = table<Readonly<Record<string, readonly [number, number, number]>>>({
  fire: [255, 120, 30],
  ice: [150, 220, 255],
  frost: [150, 220, 255],
  lightning: [150, 170, 255],
  light: [255, 240, 170],
  energy: [120, 240, 200],
  plasma: [210, 120, 255],
  magic: [190, 130, 255],
  cannon: [70, 62, 66],
});

/** From one side to the other, with a leap at each beat; whoever has four legs gets up on two of them in between. */
function bopped(world: World, id: number, nth: number) {
  const [role, body] = [world.roles[id]!, right(world, id)];
  const beat = world.time * whole(1, world) + nth / 2;
  const turn = beat * Math.PI;
  const leap = Math.abs(Math.sin(turn * 2));
  const isUp = Math.floor(beat) % 2 === 1;
  if (isAnimal(role)) body.look = { ...body.look, gait: isUp ? 'rear' : 'walk' };
  Object.assign(body, {
    x: body.x + 0.16 * role.wide * Math.sin(turn),
    y: body.y + 0.13 * role.high * leap,
    // It lands softly.
    high: body.high * (0.92 + 0.08 * leap),
    turn: body.turn + 12 * Math.sin(turn * 2),
    side: Math.floor(beat / 2) % 2 ? -1 : 1,
  });
}

/** Up on their hind legs, with their paws on whoever it is. */
function pounced(world: World, id: number, blow: number) {
  const [role, body] = [world.roles[id]!, right(world, id)];
  if (isOnFourLegs(role.name) && !canFly(role)) {
    const isUp = blow > 0.3;
    body.look = { ...body.look, gait: isUp ? 'rear' : 'walk' };
    Object.assign(body, { pace: 0, x: body.x + (isUp ? 0.22 * role.wide * body.side : 0) });
    return;
  }
  body.y += 0.12 * blow;
  body.turn -= body.side * 10 * blow;
  body.look = { ...body.look, gait: 'run' };
  body.pace = 1.4;
}

/** Nobody else has one of these with them. */
const OWN_TOOL = /^(?:fryingpan|rollingpin|broom|umbrella|cane|spoon|baguette)$/;

/** With a hand before their mouth, right beside an ear. */
function whispered(world: World, id: number, other: number, part: number) {
  const [body, friend] = [right(world, id), right(world, other)];
  const { wide } = world.roles[other]!;
  const isBeast = isAnimal(world.roles[other]!);
  // The ear of a horse is where its head is.
  const ear = isBeast ? friend.x + 0.42 * wide * friend.side : friend.x;
  const side = isBeast ? -friend.side : friend.x > body.x ? 1 : -1;
  const close = (isBeast ? 0.16 : 0.34) * Math.max(0.7, Math.min(1, world.roles[id]!.high));
  goTo(world, id, ear - side * close, within(part, 0, 0.35));
  face(world, id, other);
  if (part < 0.35) return;
  body.turn += side * 7 * eased(within(part, 0.35, 0.45));
  body.z = friend.z + 0.5;
  posed(world, id, 'eat', Math.sin(world.time * 11) > 0 ? 'surprise' : 'calm');
  if (isPerson(world.roles[other]!) && !friend.isSeated) posed(world, other, 'stand', part > 0.7 ? 'surprise' : 'calm');
}

export const meeting: Partial<Record<Deed, Play>> = {
  fight(world, beat, part) {
    const { by, to = [], tool } = beat;
    const group = to.length ? [...by, ...to.filter(id => !by.includes(id))] : by;
    const siege = siegeOf(beat);
    const dragon = group.length === 2 ? group.findIndex(id => FIERY.test(world.roles[id]!.name)) : -1;
    if (dragon >= 0 && !FIERY.test(world.roles[group[1 - dragon]!]!.name))
      return dueled(world, group[1 - dragon]!, group[dragon]!, part, tool);
    if (siege) besiege(world, siege, within(part, 0, 0.3));
    else if (to[0] !== undefined && !by.includes(to[0])) near(world, by[0]!, to[0], within(part, 0, 0.3), true);
    // The chest of a dragon is nearer than its sides.
    const [fighter, beast] = [group[0], to[0]];
    if (
      !siege &&
      fighter !== undefined &&
      beast !== undefined &&
      isAnimal(world.roles[beast]!) &&
      world.roles[beast]!.wide > 1.2
    )
      right(world, fighter).x +=
        Math.sign(right(world, beast).x - right(world, fighter).x) *
        0.14 *
        world.roles[beast]!.wide *
        within(part, 0.1, 0.3);
    const foes = siege ? foesIn(world, siege) : undefined;
    for (const [i, id] of group.entries()) {
      const foe = foes
        ? foes.get(id)
        : group.length > 1
          ? group[i % 2 ? i - 1 : i + 1 < group.length ? i + 1 : i - 1]
          : undefined;
      // They are still on their way.
      if (siege && part < 0.3 && right(world, id).pace) continue;
      const body = right(world, id);
      face(world, id, foe);
      const turn = Math.sin((world.time * 1.1 + i * (siege ? 0.37 : 0.5)) * 2 * Math.PI);
      const blow = Math.max(0, turn);
      if (part < 1) body.x += body.side * 0.14 * blow;
      if (isPerson(world.roles[id]!)) {
        if (tool === 'magicwand' && foe !== undefined && part > 0.15 && part < 1) {
          const from = handOf(world, id);
          world.effects.push({
            kind: 'magic',
            ...from,
            to: { x: (from.x + right(world, foe).x) / 2, y: from.y },
            size: 0.4,
            part: within(part, 0.15, 0.3),
          });
        }
        if (tool && (by.includes(id) || !OWN_TOOL.test(tool))) body.look = { ...body.look, holds: tool };
        posed(world, id, part < 1 ? (body.look.holds ? 'guard' : 'punch') : 'guard', 'anger', part < 1 ? 1.1 : 0);
      } else if (part < 1) pounced(world, id, blow);
      const isStruck = siege ? id === siege.one : i === 0;
      if (foe !== undefined && isStruck && blow > 0.82 && part < 1)
        world.effects.push({
          kind: 'clash',
          x: (body.x + right(world, foe).x) / 2,
          y: 0.72 * Math.min(1, world.roles[id]!.high),
          size: 0.2,
          part: 0.5,
        });
    }
  },

  shoot(world, beat, part) {
    const { to = [], tool = 'gun' } = beat;
    for (const id of beat.by) {
      face(world, id, to[0]);
      const body = right(world, id);
      body.look = { ...body.look, holds: body.look.holds ?? tool };
      posed(world, id, 'point', 'anger');
      const from = handOf(world, id, false);
      const far =
        beat.way === 'up'
          ? { x: from.x + body.side * 2.4, y: from.y + 2.6 }
          : { x: from.x + body.side * 4, y: from.y + 0.1 };
      const worn = to[0] === undefined ? undefined : right(world, to[0]).held;
      const target = worn === undefined ? aimedAt(world, to[0], 0.6, far) : aimedAt(world, worn, 0.95, far);
      const till = beat.way === 'up' ? 1 : 0.7;
      if (part > 0.35 && part < till)
        world.effects.push({
          kind: 'shot',
          x: from.x + body.side * 0.16,
          y: from.y + 0.12,
          to: target,
          size: tool === 'gun' ? 0 : 1,
          part: within(part, 0.35, till),
          ...(beat.pose === 'fire' && { hue: [255, 150, 50] as const }),
        });
      // What a burning arrow has hit burns.
      const [hit] = to;
      const role = hit === undefined ? undefined : world.roles[hit]!;
      const down = within(part, till - 0.04, till + 0.24);
      if (hit !== undefined && down > 0 && role && !isAlive(role.name) && role.high < 0.5) {
        // Off whatever it was on, and behind that.
        const thing = right(world, hit);
        const owner = thing.held;
        if (owner !== undefined) {
          letGo(world, hit);
          const head = right(world, owner);
          Object.assign(thing, { x: head.x, y: head.y + 0.9 * world.roles[owner]!.high, z: 1 });
          posed(world, owner, 'recoil', 'surprise');
        }
        Object.assign(thing, {
          x: thing.x + body.side * 0.7 * down,
          y: thing.y * (1 - down ** 2),
          turn: 200 * down * body.side,
          ...(BRITTLE.test(role.name) && { broken: eased(down) }),
        });
      } else if (hit !== undefined && down > 0 && part < 1 && role && isPerson(role) && !right(world, hit).isSeated)
        posed(world, hit, 'recoil', 'surprise');
      if (beat.pose === 'fire' && hit !== undefined && !isPerson(world.roles[hit]!))
        right(world, hit).flames = Math.max(right(world, hit).flames, 0.8 * within(part, till - 0.05, 1));
    }
  },

  blaze(world, beat, part) {
    const all = beat.to ?? [];
    const apart = (one: number) => Math.abs(right(world, one).x - right(world, beat.by[0] ?? one).x);
    // Nobody breathes fire at their own feet.
    const goal = all.find(one => apart(one) > 0.8) ?? all[0];
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      face(world, id, goal);
      if (goal === undefined && part > 0.4)
        world.effects.push({
          kind: 'flames',
          x: body.x + body.side * (role.wide * 0.46 + 1.9),
          y: 0,
          size: 0.9,
          part: within(part, 0.4, 0.9),
        });
      const mouth = { x: body.x + body.side * role.wide * 0.46, y: body.y + role.high * 0.62 };
      const target = aimedAt(world, goal, beat.at ? 0.95 : 0.4, {
        x: mouth.x + body.side * 2,
        y: Math.max(0, mouth.y - 0.8),
      });
      const power = Math.min(within(part, 0.12, 0.25), 1 - within(part, 0.9, 1));
      if (power > 0)
        world.effects.push({ kind: 'fire', ...mouth, to: target, size: 0.5 + 0.25 * role.high, part: power });
    }
    for (const one of all) if (isPerson(world.roles[one]!) && part > 0.15) posed(world, one, 'recoil', 'fear');
    if (goal !== undefined && (beat.at || !isPerson(world.roles[goal]!))) {
      const target = right(world, goal);
      target.flames = Math.max(target.flames, eased(within(part, 0.35, 0.8)));
      if (beat.at) target.aflame = beat.at;
    }
    // Whoever has fire on their head runs about with it.
    if (beat.at && goal !== undefined && part > 0.45) posed(world, goal, 'up', 'fear', 1.8);
  },

  cast(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const id of beat.by) {
      const body = right(world, id);
      face(world, id, goal);
      body.look = { ...body.look, holds: body.look.holds ?? 'magicwand' };
      posed(world, id, part < 0.2 ? 'offer' : 'point', 'shout');
      const hand = handOf(world, id);
      const target = aimedAt(world, goal, 0.5, { x: hand.x + body.side * (beat.pose ? 3 : 1.2), y: hand.y + 0.3 });
      if (beat.pose) {
        const from = { x: hand.x + body.side * 0.2, y: hand.y + 0.1 };
        const own = { size: 0.2, hue: BALLS[beat.pose], part: within(part, 0.2, 0.75) };
        if (own.part < 1) world.effects.push({ kind: 'ball', ...from, to: target, ...own });
        if (beat.pose === 'cannon' && part > 0.12 && part < 0.5)
          world.effects.push({ kind: 'blast', ...from, size: 0.4, part: within(part, 0.12, 0.5) });
        if (beat.pose === 'cannon' && part > 0.74 && part < 1)
          world.effects.push({ kind: 'blast', ...target, size: 0.9, part: within(part, 0.74, 1) });
        if (goal !== undefined && part > 0.58 && isPerson(world.roles[goal]!)) posed(world, goal, 'recoil', 'fear');
        continue;
      }
      if (part > 0.2 && part < 1)
        world.effects.push({
          kind: 'magic',
          x: hand.x + body.side * 0.2,
          y: hand.y + 0.1,
          to: target,
          size: 0.5,
          part: within(part, 0.2, 0.6),
        });
    }
  },

  dance(world, beat, part) {
    const all = [...beat.by, ...(beat.to ?? [])];
    const [one, other] = all;
    if (all.length === 2 && beat.way !== 'back' && all.every(id => isPerson(world.roles[id]!))) {
      // Around each other, arm in arm.
      const turn = world.time * whole(0.28, world) * 2 * Math.PI;
      const middle = (right(world, one!).x + right(world, other!).x) / 2 + 0.3 * Math.sin(turn / 2);
      for (const [i, id] of all.entries()) {
        const side = i ? 1 : -1;
        const far = 0.17 + 0.05 * Math.abs(Math.cos(turn));
        // First they come together.
        const together = world.isLoop ? 1 : eased(within(part, 0, 0.16));
        Object.assign(right(world, id), {
          x: between(right(world, id).x, middle + side * far * Math.cos(turn), together),
          z: side * Math.sin(turn) * 0.4 + 0.5,
        });
        right(world, id).side = side * Math.cos(turn) > 0 ? -1 : 1;
        posed(world, id, 'waltz', 'smile', whole(0.8, world));
      }
      return;
    }
    for (const [i, id] of all.entries()) {
      const body = right(world, id);
      const turn = world.time * whole(0.5, world) * 2 * Math.PI;
      if (!isPerson(world.roles[id]!)) {
        bopped(world, id, i);
        continue;
      }
      posed(world, id, 'dance', 'laugh', whole(1, world));
      body.x += 0.12 * Math.sin(turn);
      body.y += 0.05 * Math.abs(Math.sin(turn * 2));
      if (all.length > 1) face(world, id, all[i ? 0 : 1]);
      else body.side = Math.sin(turn) > 0 ? 1 : -1;
    }
  },

  speak(world, beat, part) {
    const isAngry = beat.feel === 'anger';
    const [other] = beat.to ?? [];
    if (beat.pose === 'whisper' && other !== undefined) return whispered(world, beat.by[0]!, other, part);
    for (const id of beat.by) {
      face(world, id, other);
      if (!isPerson(world.roles[id]!)) nodded(world, id, part);
      if (beat.tool) right(world, id).look = { ...right(world, id).look, holds: beat.tool };
      // At their ear.
      if (beat.tool === 'phone') {
        posed(world, id, 'eat', Math.sin(world.time * 15) > 0 ? 'surprise' : 'calm');
        continue;
      }
      posed(
        world,
        id,
        Math.sin(world.time * 2.2) > 0 ? 'offer' : 'ease',
        Math.sin(world.time * 15) > 0 ? (isAngry ? 'shout' : 'laugh') : isAngry ? 'anger' : 'smile',
      );
    }
    if (other !== undefined) face(world, other, beat.by[0]);
  },

  howl(world, beat, part) {
    for (const id of beat.by) {
      face(world, id, beat.to?.[0]);
      const role = world.roles[id]!;
      if (isPerson(role)) posed(world, id, 'recoil', 'shout', 0.6);
      else if (isAnimal(role) && part < 0.95) {
        right(world, id).look = { ...right(world, id).look, gait: 'howl' };
        // Whoever is hurt jumps up.
        if (beat.feel === 'shout') right(world, id).y += 0.45 * role.high * Math.abs(Math.sin(part * 9)) * (1 - part);
      } else if (part < 0.95)
        // Whoever has only one drawing throws back all of it.
        right(world, id).turn -=
          right(world, id).side * (14 + 1.5 * Math.sin(world.time * 40)) * Math.sin(Math.PI * part);
    }
  },
};
