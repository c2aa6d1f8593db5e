import type { Handling } from './deeds';
import { fetch } from './fetching';
import { graspOf } from './grasp';
import {
  between,
  eased,
  fitting,
  gripOf,
  type Handled,
  LIGHT,
  LIQUIDS,
  mouthOf,
  put,
  REST,
  type Scene,
  spun,
  within,
} from './grips';
import { leap } from './leaps';
import type { Moment } from './moment';
import { isTending, tend } from './tending';

/** What people and animals do with a thing: it moves with them, from where it is to where it goes. */

export function handle(deed: Handling, scene: Scene, part: number, moment: Moment): Handled {
  if (isTending(deed)) return tend(deed, scene, part, moment.time);
  const still = { doer: REST, thing: REST };
  return fetch(deed, scene, part, moment) ?? leap(deed, scene, part, moment) ?? use(deed, scene, part, moment) ?? still;
}
/** Out of a hand onto the water, and away on it. */
function setAfloat({ doer, thing, edge }: Scene, part: number, time: number) {
  const [down, gone] = [eased(within(part, 0.12, 0.32)), within(part, 0.3, 1)];
  const hand = gripOf(doer, 'release', 0);
  const size = fitting(thing, doer, 0.42);
  const line = doer.top + doer.high * 0.94 - (thing.high * size) / 2;
  const spot = {
    x: between(hand.x, hand.x + 0.08, down) + (edge * 0.94 - hand.x) * gone,
    y: between(hand.y, line, down) + 0.008 * Math.sin(time * 5) * down,
  };
  return { thing: { ...put(thing, spot, size), turn: 4 * Math.sin(time * 3) * down }, phase: 0.3 * (1 - down) };
}

/** What is opened, lit, poured, thrown, blown and eaten. */
function use(deed: Handling, scene: Scene, part: number, moment: Moment): Handled | undefined {
  const { time } = moment;
  const { doer, thing, other, edge } = scene;
  const { isPerson, step, held, reaching, inHand } = graspOf(deed, scene, moment);
  switch (deed) {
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
      if (/boat$|^(?:ship|duck|leaf)$/.test(thing.name)) return { doer: REST, ...setAfloat(scene, part, time) };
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
    case 'hurl': {
      // It flies until something stops it, and falls down there.
      const phase = 0.5 * (1 - eased(within(part, 0.14, 0.26)));
      const move = { ...REST, turn: 7 * Math.sin(within(part, 0.12, 0.36) * Math.PI) };
      if (part < 0.26) return { doer: move, thing: inHand(move, phase), phase };
      const [flown, fallen] = [within(part, 0.26, 0.5), within(part, 0.5, 0.66) ** 2];
      const from = gripOf(doer, deed, 0);
      const wall = other
        ? { x: other.left + other.wide / 2, y: other.top + other.high * 0.4 }
        : { x: Math.min(edge - 0.16, from.x + 0.75), y: from.y * 0.8 };
      const floor = doer.top + doer.high - (thing.high * held) / 2;
      const spot = {
        x: between(from.x, wall.x, flown) - 0.07 * fallen,
        y: between(from.y, wall.y, flown) + (floor - wall.y) * fallen,
      };
      return { doer: move, thing: spun(put(thing, spot, held), thing, 300 * flown + 60 * fallen), phase };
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
    default:
      return undefined;
  }
}
