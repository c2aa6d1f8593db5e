/*
 * Works out how doer, thing and other are shifted, turned and sized at one moment of a deed. The
 * part drives what happens once, such as a step or a handing over, while the time drives what
 * swings again and again. Nothing is kept between calls, so moments can be asked for in any order.
 * Each result starts from REST and overrides only what moves.
 */
import type { Deed, Tending } from './deeds';
import {
  type Body,
  between,
  EDGE,
  eased,
  fitting,
  gripOf,
  type Handled,
  put,
  REST,
  type Scene,
  spun,
  within,
} from './grips';

/** What is done to something that hardly leaves its place: it is worked on, given, planted, stroked. */

const TENDED = new Set<Deed>('work stroke rap feed close place give flip talk'.split(' ') as Tending[]);
/**
 * The cast on the list is not checked, so a deed added to Tending must be added to the string as
 * well, or it is not recognised here.
 */
export const isTending = (deed: Deed): deed is Tending => TENDED.has(deed);

export function tend(deed: Tending, { doer, thing, other }: Scene, part: number, time: number): Handled {
  const hand = gripOf(doer, deed, 0);
  const small = fitting(thing, doer, 0.36);
  /** So that the stretched hand is there, and no part of them out of the picture. */
  const reaching = (x: number) => Math.max(EDGE - doer.left, x - hand.x);
  /** Beside whoever it is about, an arm away. */
  const beside = reaching(thing.left - 0.02);
  // One and a half swings per unit of time. Work uses only the negative half, to the fourth power,
  // which makes a short blow: -0.5 gives 0.06 and -1 gives 1.
  const stroke = Math.sin(time * 3 * Math.PI);
  switch (deed) {
    case 'work': {
      // What is struck jumps a little.
      const hit = Math.max(0, -stroke) ** 4;
      const isAtIt = part > 0.1 && part < 0.88;
      return {
        doer: { ...REST, x: reaching(thing.left + thing.wide * 0.2) },
        thing: isAtIt ? { ...REST, y: -0.006 * hit, turn: 1.2 * hit } : REST,
        // What lies on an anvil lies flat.
        ...(other &&
          thing.name === 'anvil' && { other: spun({ ...REST, y: other.high * 0.42 - 0.008 * hit }, other, 82) }),
      };
    }
    case 'stroke':
      return {
        doer: { ...REST, x: beside + thing.wide * 0.25 },
        thing: { ...REST, high: 1 - 0.015 * Math.max(0, stroke), turn: 1.5 * stroke },
      };
    case 'rap':
      return { doer: { ...REST, x: beside + 0.02 }, thing: { ...REST, x: 0.003 * Math.max(0, stroke) } };
    case 'talk':
      return { doer: REST, thing: { ...REST, turn: 1.5 * Math.sin(time * 2.2), high: 1 + 0.01 * stroke } };
    case 'close': {
      // Something less than half as high as the doer shrinks to 0.22 of its height at the end;
      // anything else keeps its size and reports how far it is still open.
      const shut = eased(within(part, 0.2, 0.6));
      const doing = { ...REST, x: reaching(thing.left + thing.wide * 0.06) };
      // What is small is folded up.
      if (thing.high < doer.high * 0.5) return { doer: doing, thing: { ...REST, high: 1 - 0.78 * shut } };
      return { doer: doing, thing: REST, open: 1 - shut };
    }
    case 'feed': {
      const near = eased(within(part, 0, 0.3));
      const isAtIt = within(part, 0.3, 0.36);
      // Whoever is fed comes to the hand, and nods at it.
      return {
        doer: REST,
        thing: { ...REST, x: (hand.x + 0.02 - thing.left) * near, nod: isAtIt * (14 + 10 * stroke) },
      };
    }
    case 'place': {
      const down = eased(within(part, 0.3, 0.52));
      // Hides the smaller size from above: what is set on the floor may be larger than what is
      // handed over.
      const small = fitting(thing, doer, 0.66);
      if (other) {
        // Into it, and gone.
        const [near, way] = [Math.max(0, other.left - 0.02 - hand.x), eased(within(part, 0.36, 0.62))];
        // The doer walks until the hand is 0.02 short of the other, and stays put if it reaches
        // that far already, as near is never negative.
        const x = near * eased(within(part, 0, 0.3));
        const inside = { x: other.left + other.wide * 0.3, y: other.top + other.high * 0.4 };
        const spot = { x: between(hand.x + x, inside.x, way), y: between(hand.y, inside.y, way) };
        const size = fitting(thing, doer, 0.3) * (1 - 0.5 * way);
        return { doer: { ...REST, x }, thing: { ...put(thing, spot, size), seen: 1 - within(part, 0.6, 0.68) } };
      }
      const from = put(thing, { x: hand.x, y: hand.y - thing.high * small * 0.3 }, small);
      // The doer's lower edge is the floor, so y is the distance from the thing's own lower edge
      // down to it: 0.9 and 0.8 give 0.1.
      const floor = {
        ...REST,
        x: from.x + 0.02,
        y: doer.top + doer.high - thing.top - thing.high,
        wide: small,
        high: small,
      };
      return {
        doer: REST,
        thing: { ...floor, x: between(from.x, floor.x, down), y: between(from.y, floor.y, down) },
        phase: down * 0.5,
      };
    }
    case 'give': {
      const over = eased(within(part, 0.34, 0.56));
      const taker = other && palmOf(other);
      const to = taker ?? { x: hand.x + 0.16, y: hand.y };
      const spot = { x: between(hand.x, to.x, over), y: between(hand.y, to.y, over) - 0.05 * Math.sin(over * Math.PI) };
      const gap = other ? Math.max(0, other.left - 0.04 - hand.x) : 0;
      // The spot is reckoned from the hand before the doer walked, but the taker's palm is where
      // it really is. So the walk is added in full while the thing is held and fades as it goes
      // over: with a gap of 0.2 it adds 0.2 at first and nothing at the end.
      return {
        doer: { ...REST, x: gap * eased(within(part, 0, 0.26)) },
        thing: put(thing, { ...spot, x: spot.x + gap * eased(within(part, 0, 0.26)) * (1 - over) }, small),
      };
    }
    case 'flip': {
      // Twice up and back into the pan.
      const turn = within(part, 0.12, 0.92) * 2;
      // Starts again at 0 for the second throw, and is 0 once more at the very end, so the thing
      // finishes unturned at the pan.
      const up = turn % 1;
      const pan = other && put(other, { x: hand.x + 0.04, y: hand.y + 0.02 }, fitting(other, doer, 0.46));
      const x = hand.x + 0.04;
      // A parabola that is highest at half of each throw. The height is limited by the hand's
      // distance from the top: a hand at 0.4 throws 0.28 high, not 0.34.
      const flown = { x, y: hand.y - 0.03 - Math.min(0.34, hand.y * 0.7) * 4 * up * (1 - up) };
      return {
        doer: REST,
        thing: spun(put(thing, flown, small * 0.8), thing, 360 * up),
        ...(pan && { other: pan }),
        phase: 0.2 * Math.sin(up * Math.PI),
      };
    }
  }
}

/** Whoever is given something holds it before them. */
const palmOf = ({ left, top, wide, high }: Body) => ({ x: left + wide * 0.12, y: top + high * 0.42 });
