import { BIRDS, type Handling } from './deeds';
import {
  between,
  EDGE,
  eased,
  fitting,
  gripOf,
  type Handled,
  LIGHT,
  LIQUIDS,
  mouthOf,
  put,
  REST,
  ROUND,
  type Scene,
  spun,
  within,
} from './grips';
import type { Moment, Move } from './motions';
import { isTending, tend } from './tending';

/** What people and animals do with a thing: it moves with them, from where it is to where it goes. */

export function handle(deed: Handling, scene: Scene, part: number, moment: Moment): Handled {
  const { time, isLoop, isSlow } = moment;
  if (isTending(deed)) return tend(deed, scene, part, time);
  const { doer, thing, other, edge, stays } = scene;
  const isPerson = doer.name === 'person';
  const step = -0.014 * Math.abs(Math.sin(time * 3.4 * Math.PI));
  const held = fitting(thing, doer, isPerson ? 0.26 : 0.42);
  /** From one side of the picture to the other, with room for what is before and behind. */
  const across = (at: number, before = 0, behind = 0) => {
    const [from, to] = [EDGE + behind - doer.left, edge - EDGE - before - doer.left - doer.wide];
    if (stays) return from > to ? (from + to) / 2 : Math.min(to, Math.max(from, 0));
    // Where there is no room, they come in at one edge and leave at the other.
    const half = Math.max(to - from, 0.42 * edge) / 2;
    return (from + to) / 2 + between(-half, half, at);
  };
  /** So that the stretched hand is there. */
  const reaching = (x: number) => Math.max(EDGE - doer.left, x - gripOf(doer, deed, 0).x);
  const inHand = (move: Move, phase: number, size = held) => put(thing, gripOf(doer, deed, phase, move), size);

  switch (deed) {
    case 'push': {
      const move = { ...REST, x: across(part, thing.wide), y: step };
      const way = gripOf(doer, deed, 0, move).x - thing.left - 0.01;
      const rolled = ROUND.has(thing.name) ? ((way + (stays ? time * 0.3 : 0)) / (thing.high / 2)) * 57 : 0;
      return { doer: move, thing: spun({ ...REST, x: way }, thing, rolled) };
    }
    case 'drag': {
      const move = { ...REST, x: across(part, 0, thing.wide), y: step };
      return { doer: move, thing: { ...REST, x: doer.left + move.x - thing.left - thing.wide + 0.02 } };
    }
    case 'carry': {
      const move = { ...REST, x: across(part, thing.wide * held * 0.5), y: step };
      return { doer: move, thing: inHand(move, 0) };
    }
    case 'take': {
      const start = { ...REST, x: 0 };
      const near = thing.left + thing.wide / 2 - gripOf(doer, deed, 0, start).x;
      // Into the bushes, or out of the picture.
      const goal =
        other && other.left > thing.left ? other.left + other.wide / 2 - doer.left - doer.wide / 2 : edge - doer.left;
      const there = eased(within(part, 0.02, 0.34));
      const away = within(part, 0.44, 0.98);
      const move = { ...REST, x: between(near * there, goal, away), y: away < 1 ? step : 0 };
      const seen = other ? 1 - within(part, 0.94, 0.98) : 1;
      const lifted = eased(within(part, 0.34, 0.44));
      const grip = inHand(move, 0);
      return {
        doer: { ...move, seen },
        thing: {
          ...REST,
          x: grip.x * (away ? 1 : lifted),
          y: grip.y * lifted,
          wide: between(1, held, lifted),
          high: between(1, held, lifted),
          seen,
        },
      };
    }
    case 'catch': {
      if (BIRDS.test(doer.name)) return swooped(scene, part);
      const phase = isPerson ? eased(within(part, 0.5, 0.62)) * 0.5 : undefined;
      const at = (now: number): Move => ({
        ...REST,
        x: isPerson ? 0 : across(now, thing.wide * held * 0.5),
        y:
          -(isPerson ? 0.06 : Math.min(doer.top * 0.8, doer.high * 0.4)) * Math.sin(within(now, 0.34, 0.68) * Math.PI) +
          (isPerson || within(now, 0.34, 0.68) % 1 ? 0 : step),
      });
      const caught = 0.5;
      if (part >= caught) return { doer: at(part), thing: inHand(at(part), phase ?? 0), phase };
      const goal = gripOf(doer, deed, 0, at(caught));
      const flown = part / caught;
      const from = { x: isPerson ? edge + 0.1 : -0.1, y: Math.min(0.3, goal.y) };
      const spot = {
        x: between(from.x, goal.x, flown),
        y: between(from.y, goal.y, flown) - 0.2 * Math.sin(flown * Math.PI) * goal.y,
      };
      return {
        doer: at(part),
        thing: spun(put(thing, spot, held), thing, ROUND.has(thing.name) ? flown * 400 : 8),
        phase,
      };
    }
    case 'over': {
      // There has to be room on both sides of it.
      const size = Math.min(1, (0.3 * edge) / thing.wide);
      const x = isLoop
        ? between(-doer.left - doer.wide, edge - doer.left, part)
        : between(EDGE - doer.left, edge - EDGE - doer.left - doer.wide, part);
      const whole = Math.min(thing.wide * size + doer.wide * 1.1, edge - doer.wide - 3 * EDGE);
      const way = within(x + doer.left + doer.wide / 2, edge / 2 - whole / 2, edge / 2 + whole / 2);
      const high = Math.min(doer.top + doer.high * 0.1, thing.high * size + 0.05);
      const isUp = way > 0 && way < 1;
      const leap = 1 - (2 * way - 1) ** 4;
      return {
        doer: { ...REST, x, y: isUp ? -high * leap : step, turn: isUp ? 14 * (2 * way - 1) : 0 },
        thing: { ...REST, x: edge / 2 - thing.left - thing.wide / 2, wide: size, high: size },
      };
    }
    case 'pull': {
      const inside = other
        ? other.left + other.wide * (other.wide > doer.wide ? 0.36 : 0.5)
        : thing.left + thing.wide / 2;
      const near = reaching(inside);
      const back = eased(within(part, 0.2, 0.55));
      const phase = 0.5 * eased(within(part, 0.16, 0.42));
      const move = {
        ...REST,
        x: between(near, near - Math.min(thing.wide * held + 0.14, near + doer.left - EDGE), back),
      };
      const out = eased(within(part, 0.06, 0.13));
      const large = fitting(thing, doer, other ? 0.34 : 0.5);
      const there = inHand(move, phase, large);
      // Out of the water it comes from below.
      const from = other
        ? { x: inside, y: other.top + other.high * 0.5 }
        : { x: gripOf(doer, deed, 0, move).x + 0.2, y: 1 };
      const start = put(thing, from, large);
      const way = eased(within(part, 0.14, 0.36));
      return {
        doer: move,
        thing: { ...there, x: between(start.x, there.x, way), y: between(start.y, there.y, way), seen: out },
        phase,
      };
    }
    case 'open': {
      // What is small is opened in the hand.
      const isSmall = thing.high < doer.high * 0.4 && thing.wide < doer.high * 0.5;
      const phase = isSmall ? 0.4 : 0.5 - 0.5 * eased(within(part, 0.02, 0.14)) + 0.4 * eased(within(part, 0.5, 0.65));
      return {
        doer: isSmall ? REST : { ...REST, x: reaching(thing.left + thing.wide * 0.06) },
        thing: isSmall ? inHand(REST, phase, 1) : REST,
        phase,
        open: eased(within(part, 0.14, 0.55)),
      };
    }
    case 'light': {
      // What is small is lit in the hand.
      const isSmall = thing.high < doer.high * 0.5;
      const phase = 0.5 - 0.3 * eased(within(part, 0.02, 0.2));
      const move = isSmall ? REST : { ...REST, x: reaching(thing.left) };
      const lit = isSmall ? inHand(move, phase, fitting(thing, doer, 0.3)) : REST;
      return {
        doer: move,
        thing: lit,
        phase,
        stream: {
          kind: 'shine',
          x: thing.left + thing.wide / 2 + lit.x,
          y: thing.top + thing.high * (1 - 0.6 * lit.high) + lit.y,
          power: eased(within(part, 0.15, 0.5)),
        },
      };
    }
    case 'pour': {
      const move = { ...REST, x: other ? reaching(other.left - thing.wide * held * 0.4) : 0 };
      const tilt = 38 * eased(within(part, 0.08, 0.25)) * (1 - eased(within(part, 0.9, 1)));
      const grip = gripOf(doer, deed, 0, move);
      return {
        doer: move,
        thing: spun(inHand(move, 0), thing, tilt),
        phase: 0,
        stream: {
          kind: 'drops',
          colour: LIQUIDS[thing.name],
          x: grip.x + thing.wide * held * 0.5,
          y: grip.y + thing.high * held * 0.1,
          power: tilt > 25 ? 1 : 0,
          floor: other ? other.top + other.high * 0.25 : doer.top + doer.high,
        },
      };
    }
    case 'onto': {
      const start = other
        ? { x: other.left + other.wide / 2, y: other.surface }
        : { x: Math.max(doer.wide / 2 + EDGE, thing.left - doer.wide * 0.7), y: doer.top + doer.high };
      const goal = { x: thing.left + Math.min(thing.wide / 2, doer.wide * 0.6), y: thing.surface };
      // In slow motion most of the time is spent in the air.
      const way = eased(within(part, isSlow ? 0.2 : 0.3, isSlow ? 0.94 : 0.66));
      const high = Math.max(0.03, Math.min(0.2, Math.min(start.y, goal.y) - doer.high - 0.01));
      const leap = 4 * way * (1 - way);
      const bent = Math.sin(within(part, 0.16, 0.32) * Math.PI) + Math.sin(within(part, 0.64, 0.76) * Math.PI);
      return {
        doer: {
          ...REST,
          x: between(start.x, goal.x, way) - doer.left - doer.wide / 2,
          y: between(start.y, goal.y, way) - doer.top - doer.high - high * leap,
          turn: 16 * Math.sin(way * 2 * Math.PI) * (start.y > goal.y ? -1 : 1) * (way < 0.5 ? -1 : 1) * 0.6,
          high: 1 - 0.14 * bent,
          // Whoever leaps stretches.
          wide: 1 + 0.2 * leap,
        },
        thing: REST,
        phase: way > 0 && way < 1 ? 0.25 : 0,
      };
    }
    case 'off': {
      // From its top down to the ground beside it.
      const size = Math.min(1, (0.42 * thing.high) / doer.high);
      const way = within(part, 0.34, 0.82) ** 1.5;
      const [from, to] = [thing.left + thing.wide * 0.6, Math.min(edge - EDGE, thing.left + thing.wide + 0.24)];
      const [top, floor] = [thing.top + thing.high * 0.04, thing.top + thing.high];
      const leap = 0.07 * Math.sin(within(part, 0.3, 0.5) * Math.PI);
      return {
        doer: {
          ...REST,
          x: between(from, to, way) - doer.left - doer.wide / 2,
          y: between(top, floor, way) - doer.top - doer.high - leap,
          wide: size,
          high: size,
          turn: 24 * Math.sin(way * Math.PI),
        },
        thing: REST,
        phase: way > 0 && way < 1 ? 0.25 : 0,
      };
    }
    case 'scale': {
      // Up along the middle of it, with the back to the ground.
      const size = Math.min(1, (0.4 * thing.high) / doer.high);
      const up = between(0.04, 0.62, part) * thing.high;
      const x = thing.left + thing.wide / 2 - doer.left - doer.wide / 2;
      const y = thing.top + thing.high - up - doer.top - doer.high - 0.008 * Math.abs(Math.sin(time * 6));
      return {
        doer: {
          ...REST,
          x: x + (isPerson ? 0 : doer.high * size * 0.4),
          y,
          wide: size,
          high: size,
          turn: isPerson ? 0 : -84,
        },
        thing: REST,
      };
    }
    case 'tip': {
      const near = Math.max(0, thing.left + thing.wide * 0.2 - gripOf(doer, deed, 0).x);
      const there = eased(within(part, 0, 0.3));
      const tilt = eased(within(part, 0.34, 0.52));
      const fallen = spun(
        { ...REST, x: 0.35 * thing.high * tilt, y: ((thing.high - thing.wide) / 2) * tilt },
        thing,
        92 * tilt,
      );
      return {
        doer: { ...REST, x: near * there, turn: 7 * Math.sin(within(part, 0.26, 0.46) * Math.PI) },
        thing: fallen,
        phase: 0.5 * (1 - there),
        stream: {
          kind: 'drops',
          colour: LIQUIDS[thing.name],
          x: thing.left + thing.wide / 2 + thing.high * 0.7,
          y: thing.top + thing.high - thing.wide * 0.4,
          power: tilt > 0.6 && /cup|mug|glass|bottle|vase|milk|bucket|pot/.test(thing.name) ? 1 : 0,
          floor: thing.top + thing.high + 0.3,
        },
      };
    }
    case 'release': {
      const isLight = LIGHT.has(thing.name);
      const freed = within(part, 0.2, 1);
      const hand = gripOf(doer, deed, 0);
      const large = fitting(thing, doer, 0.36);
      const floor = doer.top + doer.high - (thing.high * large) / 2;
      const spot = isLight
        ? {
            x: hand.x + 0.16 * freed + 0.02 * Math.sin(freed * 9),
            // A lantern stays among the others in the sky.
            y: between(hand.y, /lantern|kite/.test(thing.name) ? 0.13 : -0.02, freed ** 1.15),
          }
        : { x: hand.x, y: between(hand.y, floor, Math.min(1, (within(part, 0.2, 0.36) * 1) ** 2)) };
      return {
        doer: REST,
        thing: spun(
          put(thing, spot, large * (isLight ? 1 - 0.45 * freed : 1)),
          thing,
          isLight ? 0 : 150 * within(part, 0.2, 0.36),
        ),
        phase: 0.3 * (1 - eased(within(part, 0.05, 0.2))),
      };
    }
    case 'raise': {
      const up = eased(within(part, 0.12, 0.5));
      const phase = 0.5 * (1 - up);
      const grip = gripOf(doer, deed, phase);
      const large = fitting(thing, doer, 0.5);
      // Held at its lower end, it stands over the hand.
      return { doer: REST, thing: put(thing, { x: grip.x, y: grip.y - thing.high * large * 0.36 }, large), phase };
    }
    case 'snuff': {
      const breath = Math.sin(within(part, 0.16, 0.62) * Math.PI);
      const isOut = part > 0.44;
      return {
        doer: { ...REST, x: thing.left - doer.left - doer.wide * 0.9, turn: 7 * breath },
        thing: REST,
        phase: 0.5,
        isOut,
        stream: {
          kind: 'smoke',
          // First a breath is seen, and then what it has left of the flames.
          x: isOut ? thing.left + thing.wide / 2 : thing.left - 0.01 + 0.04 * breath,
          y: thing.top + thing.high * (isOut ? 0.08 : 0.12),
          power: isOut ? 1 : within(part, 0.2, 0.3) * 0.8,
        },
      };
    }
    case 'form': {
      // It is made on top of what it is made in.
      const on = other ?? doer;
      const size = Math.min(1, (on.wide * 0.8) / thing.wide);
      const seen = eased(within(part, 0.15, 0.5));
      const spot = { x: on.left + on.wide / 2, y: on.top - thing.high * size * 0.45 };
      return { doer: REST, thing: { ...put(thing, spot, size * (0.4 + 0.6 * seen)), seen } };
    }
    case 'kick': {
      // A few steps, and off it goes.
      const ran = eased(within(part, 0, 0.24));
      const near = thing.left - doer.left - doer.wide * 0.86;
      const flown = within(part, 0.26, 0.9);
      const size = Math.min(1, (0.2 * doer.high) / thing.high);
      const floor = doer.top + doer.high - (thing.high * size) / 2;
      const from = thing.left + thing.wide / 2;
      const spot = {
        x: between(from, edge + 0.2, flown),
        y: floor - 2.1 * flown * (1 - flown) * Math.min(0.7, floor) - 0.25 * flown,
      };
      return {
        doer: {
          ...REST,
          x: near * ran - 0.1 * (1 - ran),
          y: ran < 1 ? step : 0,
          turn: -9 * Math.sin(within(part, 0.2, 0.36) * Math.PI),
        },
        thing: spun(put(thing, spot, size), thing, 700 * flown),
        phase: ran < 1 ? undefined : 0,
      };
    }
    case 'throw': {
      const phase = 0.5 * (1 - eased(within(part, 0.14, 0.26)));
      const move = { ...REST, turn: 6 * Math.sin(within(part, 0.1, 0.36) * Math.PI) };
      if (part < 0.26) return { doer: move, thing: inHand(move, phase), phase };
      const flown = within(part, 0.26, 0.95);
      const from = gripOf(doer, deed, 0);
      const spot = {
        x: between(from.x, edge + 0.15, flown),
        y: from.y - 1.1 * flown * (1 - flown) * from.y + 0.25 * flown,
      };
      return { doer: move, thing: spun(put(thing, spot, held), thing, 420 * flown), phase };
    }
    case 'eat': {
      const bite = (1 - Math.cos(time * Math.PI)) / 2;
      const hand = gripOf(doer, deed, 0.5);
      const mouth = isPerson ? mouthOf(doer) : hand;
      const spot = { x: between(hand.x, mouth.x, bite), y: between(hand.y, mouth.y, bite) };
      return {
        doer: { ...REST, turn: isPerson ? 0 : 3 * bite },
        // Less and less is left of it.
        thing: put(thing, spot, held * (1 - 0.45 * part)),
        phase: isPerson ? 0.5 : undefined,
      };
    }
    case 'blow': {
      const isBubbles = thing === doer;
      const mouth = isPerson ? mouthOf(doer) : gripOf(doer, deed, 0);
      const large = Math.min(1.8, (0.36 * doer.high) / thing.high);
      const hand = gripOf(doer, deed, 0.5);
      const spot = isPerson
        ? { x: hand.x, y: hand.y - thing.high * large * 0.36 }
        : { x: mouth.x + thing.wide * large * 0.5 + 0.03, y: mouth.y + thing.high * large * 0.3 };
      const breath = Math.sin(within(part, 0.04, 0.94) * Math.PI);
      return {
        doer: { ...REST, turn: 3 * breath, high: 1 + 0.008 * breath },
        thing: isBubbles ? REST : { ...put(thing, spot, large), turn: 4 * breath },
        phase: 0.5,
        stream: {
          kind: isBubbles ? 'bubbles' : thing.name === 'dandelion' ? 'seeds' : 'smoke',
          x: isBubbles ? mouth.x + 0.03 : spot.x + thing.wide * large * 0.2,
          y: isBubbles ? mouth.y : spot.y - thing.high * large * 0.3,
          power: within(part, 0.06, 0.12),
        },
      };
    }
  }
}

/** Down from the sky, and up again with what it has caught. */
function swooped({ doer, thing, edge }: Scene, part: number): Handled {
  const way = within(part, 0.06, 0.94);
  const floor = Math.min(0.94, thing.top + thing.high);
  const low = floor - thing.high * 0.4 - doer.top - doer.high;
  const at = (now: number): Move => ({
    ...REST,
    x: between(EDGE - doer.left, edge - doer.left - doer.wide, now),
    y: low - (low + doer.top) * (2 * now - 1) ** 2,
    turn: 26 * Math.cos(now * Math.PI),
  });
  const move = at(way);
  const lies = { x: edge / 2, y: floor - thing.high / 2 };
  const claws = { x: doer.left + doer.wide * 0.45 + move.x, y: doer.top + doer.high + move.y };
  return { doer: move, thing: put(thing, way < 0.5 ? lies : claws, fitting(thing, doer, 0.4)) };
}
