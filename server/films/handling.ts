import { skullOf } from '../drawing/dressing';
import { boxOf, type ThingName } from '../drawing/things';
import { table } from '../kit/table';
import type { Moment, Move } from './acting';
import type { Handling } from './deeds';

/** What people and animals do with a thing: it moves with them, from where it is to where it goes. */

/** Somebody or something where it stands, in heights of the picture. */
export interface Body {
  name: string;
  left: number;
  top: number;
  wide: number;
  high: number;
  /** Where something would stand on it. */
  surface: number;
}

interface Spot {
  x: number;
  y: number;
}

/** What comes out of a thing, and where. */
export interface Stream extends Spot {
  kind: 'seeds' | 'bubbles' | 'drops' | 'shine' | 'sparks' | 'smoke' | 'warmth';
  colour?: readonly number[];
  power: number;
  /** Where it ends. */
  floor?: number;
}

export interface Handled {
  doer: Move;
  thing: Move;
  /** How far their hands are with what they do; without it they go on as they do. */
  phase?: number;
  /** How far it is open. */
  open?: number;
  /** Its flame is gone. */
  isOut?: boolean;
  stream?: Stream;
}

interface Scene {
  doer: Body;
  thing: Body;
  other?: Body;
  /** How wide the picture is. */
  edge: number;
  /** The ground passes instead. */
  stays: boolean;
}

export const REST: Move = { x: 0, y: 0, turn: 0, wide: 1, high: 1, seen: 1 };
export const within = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));
export const eased = (value: number) => value * value * (3 - 2 * value);
const between = (from: number, to: number, part: number) => from + (to - from) * part;
const ROUND = new Set(
  'ball football basketball pumpkin apple orange tomato strawberry watermelon wheel rock egg coconut peach globe'.split(
    ' ',
  ),
);
/** What rises when nobody holds it: everything else falls. */
const LIGHT = new Set(
  'lantern paperlantern balloon airballoon kite bubbles butterfly paperplane feather firefly ghost cloud'.split(' '),
);
/** What runs out of a thing. */
const LIQUIDS: Partial<Record<string, readonly number[]>> = table({
  milk: [255, 253, 246],
  teapot: [176, 104, 44],
  cup: [120, 70, 34],
  wine: [150, 24, 50],
  bottle: [150, 24, 50],
  wineglass: [150, 24, 50],
});
/** So much is left free at the edges. */
const EDGE = 0.06;

/** Where hands are in the picture of somebody, stretched out and drawn in; animals have their mouth for it. */
const HANDS: Partial<Record<Handling, readonly [Spot, Spot]>> = {
  push: [
    { x: 0.94, y: 0.4 },
    { x: 0.94, y: 0.4 },
  ],
};
const REACH = [
  { x: 0.95, y: 0.21 },
  { x: 0.79, y: 0.4 },
] as const;

function gripOf({ name, left, top, wide, high }: Body, deed: Handling, phase: number, move = REST): Spot {
  let at: Spot;
  if (name === 'person') {
    const [far, near] = HANDS[deed === 'carry' || deed === 'take' || deed === 'drag' ? 'push' : deed] ?? REACH;
    const part = (1 - Math.cos(phase * 2 * Math.PI)) / 2;
    at = { x: between(far.x, near.x, part), y: between(far.y, near.y, part) };
  } else {
    const box = boxOf({ name: name as ThingName, gait: 'run' });
    const skull = skullOf(name, 'run');
    at = skull
      ? { x: (skull.x + skull.r * 1.85 - box.x) / box.width, y: (skull.y + skull.r * 0.7 - box.y) / box.height }
      : { x: 0.93, y: 0.4 };
  }
  return { x: left + at.x * wide + move.x, y: top + at.y * high + move.y };
}

/** Where an animal's head is, and where its neck begins, by parts of its picture. */
export function neckOf(name: string) {
  const skull = skullOf(name, 'run');
  if (!skull) return undefined;
  const box = boxOf({ name: name as ThingName, gait: 'run' });
  const [x, y] = [(skull.x - box.x) / box.width, (skull.y - box.y) / box.height];
  return { x, y, isSide: skull.isSide, neck: { x: x + (0.5 - x) * 0.46, y: y + (0.5 - y) * 0.8 } };
}

/** The middle of a head, and how high it is. */
export function headOf({ name, left, top, wide, high }: Body, isSmall = false) {
  if (name === 'person') {
    const size = high * (isSmall ? 0.36 : 0.25);
    return { x: left + wide / 2, y: top + size * 0.55, size };
  }
  const [skull, head] = [skullOf(name, 'run'), neckOf(name)];
  if (!skull || !head) return { x: left + wide / 2, y: top + high / 2, size: Math.max(high, wide * 0.6) };
  const box = boxOf({ name: name as ThingName, gait: 'run' });
  return {
    x: left + head.x * wide,
    y: top + head.y * high,
    size: ((skull.r * 2.6) / box.height) * high,
  };
}

/** How a thing is moved whose middle is to be there. */
export const put = ({ left, top, wide, high }: Body, { x, y }: Spot, size = 1): Move => ({
  ...REST,
  x: x - left - wide / 2,
  y: y + (high * size) / 2 - top - high,
  wide: size,
  high: size,
});

/** Turned around its own middle. */
function spun(move: Move, { high }: Body, turn: number): Move {
  const angle = (turn * Math.PI) / 180;
  const half = (high * move.high) / 2;
  return { ...move, turn, x: move.x - half * Math.sin(angle), y: move.y - half * (1 - Math.cos(angle)) };
}

/** Nobody carries what is as large as they are. */
const fitting = (thing: Body, doer: Body, part: number) =>
  Math.min(1, (part * doer.high) / Math.max(thing.high, thing.wide * 0.8));

export function handle(deed: Handling, scene: Scene, part: number, { time, isLoop, isSlow }: Moment): Handled {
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
      const large = fitting(thing, doer, 0.34);
      const there = inHand(move, phase, large);
      const start = other ? put(thing, { x: inside, y: other.top + other.high * 0.5 }, large) : there;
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
            y: between(hand.y, /lantern/.test(thing.name) ? 0.13 : -0.02, freed ** 1.15),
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
      const mouth = isPerson ? { x: doer.left + doer.wide * 0.5, y: doer.top + doer.high * 0.22 } : hand;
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
      const mouth = isPerson
        ? { x: doer.left + doer.wide * 0.5, y: doer.top + doer.high * 0.19 }
        : gripOf(doer, deed, 0);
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
