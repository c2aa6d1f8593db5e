/*
 * Works out how somebody is shifted, turned, stretched and faded at one moment, as a Move to be
 * laid over where they stand. actedBy shares the time out evenly among the deeds, asks moveOf for
 * the pose of those that count, and sums them with added. Deeds that moveOf has no case for go on
 * to travel, impacts and passages, and then to idle. Nothing is kept here between calls: what
 * earlier deeds have left behind is worked out again from part.
 */
import { type Deed, isHandling } from './deeds';
import { type Body, eased, neckOf, REST, within } from './grips';
import { impactOf } from './impacts';
import { bounce, type Doer, type Moment, type Move, SPINS, whole } from './moment';
import { passageOf } from './passages';
import { travelOf } from './travel';

/** What somebody does where they are, and how one deed follows another. */

/** Whoever has done this stays where it has brought them. */
const SETTLING = new Set<Deed>([
  'go',
  'walk',
  'fall',
  'slide',
  'land',
  'rise',
  'vanish',
  'appear',
  'grow',
  'come',
  'away',
  'hug',
  'turn',
  'enter',
  'exit',
  'alight',
  'stomp',
  'dive',
  'sink',
  'melt',
  'scale',
  'break',
  'crash',
  'descend',
  'ascend',
  'charge',
  'drop',
  'plunge',
  'board',
  'collapse',
]);
/** Whoever will do this isn't there yet. */
const ENTERING = new Set<Deed>([
  'land',
  'come',
  'appear',
  'grow',
  'emerge',
  'enter',
  'exit',
  'alight',
  'stomp',
  'drop',
]);

/**
 * part runs through this one deed and drives what happens once; time drives what repeats. A
 * negative y goes up, and a negative wide mirrors the picture.
 */
function moveOf(deed: Deed, doer: Doer, moment: Moment): Move {
  const { actor, index, stays, towards, isMeeting, edge } = doer;
  const { part, time } = moment;
  // shift counts in full turns, so index / 2 puts neighbours in opposite phase.
  const round = (pace: number, shift = 0) => Math.sin((time * whole(pace, moment) + shift) * 2 * Math.PI);
  const { height } = actor;
  const side = index % 2 ? -1 : 1;
  switch (deed) {
    case 'hug':
      return {
        ...REST,
        x: towards * (isMeeting ? 0.1 : 0.34) * eased(within(part, isMeeting ? 0 : 0.2, isMeeting ? 0.25 : 0.5)),
        turn: Math.sign(towards) * 4 * eased(within(part, 0.4, 0.6)),
      };
    case 'dance':
      return {
        ...REST,
        x: 0.03 * round(0.45, index / 2),
        y: -0.03 * bounce(time * whole(0.9, moment) * 2),
        turn: 4 * round(0.45, index / 2),
      };
    // The leap takes at most 0.8 of the room above: with top 0.1 and height 0.4 it is 0.08, not
    // 0.18. On the ground they are squashed to 0.88 of their height.
    case 'jump': {
      const leap = bounce(time * whole(0.7, moment));
      const bent = 1 - within(leap, 0, 0.25);
      return {
        ...REST,
        y: -Math.min(0.45 * height, actor.top * 0.8) * leap,
        high: 1 - 0.12 * bent,
        wide: 1 + 0.08 * bent,
      };
    }
    case 'fall': {
      const down = eased(within(part, 0.3, 0.42));
      // To the side where there is more room.
      const way = actor.left + actor.width / 2 < 0.5 ? 1 : -1;
      // The rebound is back at nought by 0.5, so only the lying pose is left, which actedBy keeps
      // for later deeds unless rouse comes next.
      return {
        ...REST,
        turn: 84 * way * down,
        x: -0.04 * way * down,
        y: -0.02 * Math.sin(within(part, 0.42, 0.5) * Math.PI),
      };
    }
    case 'knock': {
      const push = Math.sin(within(part, 0.22, 0.5) * Math.PI);
      return { ...REST, turn: 9 * push, x: 0.03 * push };
    }
    case 'fight': {
      // They leap at each other in turns.
      const blow = Math.max(0, round(0.6, index / 2));
      const far = actor.name === 'person' ? 0.05 : Math.min(0.3, Math.abs(towards) * 0.32);
      const near = actor.name === 'person' ? 0 : 0.16 * towards;
      // With towards 0.5 an even index stands at 0.08 and reaches 0.24 at the height of its blow;
      // an odd one with towards -0.5 does the reverse, so they nearly meet.
      return {
        ...REST,
        x: near + side * far * blow,
        y: -far * 0.3 * blow,
        turn: -side * (actor.name === 'person' ? -4 : 13) * blow,
      };
    }
    case 'turn': {
      const turned = Math.cos(Math.PI * eased(within(part, 0.15, 0.34)));
      // Whoever turns has heard something, and starts.
      const start = Math.sin(within(part, 0.34, 0.5) * Math.PI);
      // Below 0.5 the picture would shrink to a line halfway. A final -1 stays in the sum of
      // actedBy, so later deeds are mirrored too, until a second turn cancels it.
      const wide = (turned < 0 && !actor.views?.stoodBehind ? -1 : 1) * Math.max(0.5, Math.abs(turned));
      return { ...REST, wide, y: -0.05 * start, x: stays ? 0 : -0.05 * eased(within(part, 0.36, 0.6)) };
    }
    case 'spin': {
      const turned = Math.cos(time * whole(SPINS, moment) * 2 * Math.PI);
      return {
        ...REST,
        wide: (actor.views?.behind ? 1 : Math.sign(turned)) * Math.max(0.6, Math.abs(turned)),
        y: -0.012 * bounce(time * whole(0.6, moment) * 2),
      };
    }
    case 'look': {
      const up = eased(within(part, 0.15, 0.4));
      if (actor.name !== 'person' && !neckOf(actor.name)?.isSide) {
        // Whoever faces us looks to one side, and to the other.
        const side = Math.cos(Math.PI * eased(within(part, 0.3, 0.42)) - Math.PI * eased(within(part, 0.68, 0.8)));
        return { ...REST, wide: Math.sign(side || 1) * Math.max(0.55, Math.abs(side)) };
      }
      // Animals have been at the grass until now.
      return actor.name === 'person'
        ? { ...REST, turn: -3 * up, high: 1 + 0.02 * up }
        : { ...REST, nod: 62 - 68 * up, turn: 3 - 3 * up };
    }
    case 'graze':
      return { ...REST, nod: (60 + 5 * round(1.2)) * eased(within(part, 0.1, 0.35)) };
    case 'burrow':
      return { ...REST, nod: (46 + 12 * round(2.2)) * within(part, 0.05, 0.2), y: 0.006 * round(2.2) };
    case 'scan': {
      // To one side, and to the other.
      const side = Math.cos(Math.PI * (eased(within(part, 0.25, 0.36)) + eased(within(part, 0.62, 0.73))));
      return { ...REST, wide: Math.sign(side || 1) * Math.max(0.55, Math.abs(side)) };
    }
    case 'shed':
      return { ...REST, turn: 8 * round(3.1) * within(part, 0.1, 0.2) * (1 - within(part, 0.8, 0.9)) };
    case 'hover':
      return { ...REST, y: -0.1 - 0.05 * round(0.3), turn: 2 * round(0.2) };
    case 'sway':
      return { ...REST, turn: 7 * round(0.5, index / 3) };
    case 'flap':
      return { ...REST, y: -0.015 * bounce(time * 1.6), wide: 1 + 0.03 * round(1.6) };
    case 'wag':
      return { ...REST, turn: 2.4 * round(2.4), y: -0.01 * bounce(time * 2.4) };
    case 'stretch': {
      // Long and low, and back again; the head goes up for a yawn.
      const long = eased(within(part, 0.12, 0.4)) * (1 - eased(within(part, 0.75, 0.95)));
      return actor.name === 'person' ? REST : { ...REST, wide: 1 + 0.26 * long, high: 1 - 0.2 * long, nod: -26 * long };
    }
    // Sleep isn't in SETTLING and leaves nothing behind, so this starts low by itself: 0.62 high
    // with nod 56, close to the 0.64 and 56 where sleep ends.
    case 'rouse': {
      const up = eased(within(part, 0.3, 0.65));
      return actor.name === 'person' ? REST : { ...REST, high: 0.62 + 0.38 * up, nod: 56 * (1 - up) };
    }
    case 'sleep': {
      const down = eased(within(part, 0.2, 0.6));
      return actor.name === 'person' ? REST : { ...REST, high: 1 - 0.36 * down, nod: 56 * down };
    }
    case 'melt': {
      const left = 1 - eased(within(part, 0.12, 0.95));
      return { ...REST, high: 0.1 + 0.9 * left, wide: 1 + 0.5 * (1 - left) };
    }
    case 'burst':
      return part < 0.4 ? { ...REST, x: 0.006 * round(9) * within(part, 0.1, 0.3) } : { ...REST, seen: 0 };
    case 'fire':
      // There has to be room for it.
      return { ...REST, x: -Math.max(0, actor.left - 0.02) * edge, nod: 8 * within(part, 0.1, 0.3) };
    case 'howl': {
      const up = eased(within(part, 0.1, 0.4)) * (1 - eased(within(part, 0.85, 1)));
      return { ...REST, nod: -34 * up - 2 * round(1.6) * up, turn: -2 * up };
    }
    case 'cheer':
      return { ...REST, y: -0.03 * bounce(time * whole(1.1, moment) + index / 3) * within(part, 0.3, 0.4) };
    case 'shake':
      return { ...REST, x: 0.003 * round(7, index / 3) };
    case 'vanish':
      return { ...REST, seen: 1 - eased(within(part, 0.2, 0.85)) };
    case 'appear':
      return { ...REST, seen: eased(within(part, 0.1, 0.55)) };
    // While it waits its turn this is asked for at part 0, so whoever has yet to grow is seen at
    // 0.45 of their size, not hidden as with appear.
    case 'grow': {
      const size = 0.45 + 0.55 * eased(within(part, 0.1, 0.85));
      return { ...REST, wide: size, high: size };
    }
    default:
      // The first to return something wins, so the order matters. isAtOnce starts a passage at
      // 0.44 and still ends it at 1: part 0.5 becomes 0.72.
      return (
        travelOf(deed, doer, moment) ??
        impactOf(deed, doer, moment) ??
        passageOf(deed, actor, edge, doer.isAtOnce ? 0.44 + 0.56 * part : part, time, towards) ??
        (isHandling(deed) ? REST : idle(actor, index, moment))
      );
  }
}

/** Nobody stands quite still. */
function idle({ name, isFree, isAfloat }: Doer['actor'], index: number, moment: Moment): Move {
  const round = (pace: number, shift = 0) => Math.sin((moment.time * whole(pace, moment) + shift) * 2 * Math.PI);
  if (isAfloat) return { ...REST, y: 0.006 * round(0.35), turn: 1.6 * round(0.25, 0.2) };
  if (isFree) return { ...REST, y: 0.012 * round(0.3, index / 3) };
  // Animals look about them, and pick something up.
  const nod = name === 'person' ? 0 : Math.max(0, round(0.4, index / 3)) ** 3;
  // The cube keeps nods short: a sine of 0.5 gives 0.125, a nod of 1.75 out of 14, and the
  // negative half of the wave gives none.
  return { ...REST, high: 1 + 0.006 * round(0.3, index / 3), turn: nod, nod: 14 * nod };
}

/**
 * Offsets add up and factors multiply, so REST has to be neutral, as actedBy starts from it. For
 * under, the first that has one wins.
 */
export const added = (one: Move, other: Move): Move => ({
  x: one.x + other.x,
  y: one.y + other.y,
  turn: one.turn + other.turn,
  wide: one.wide * other.wide,
  high: one.high * other.high,
  seen: one.seen * other.seen,
  nod: (one.nod ?? 0) + (other.nod ?? 0),
  under: one.under ?? other.under,
});

/** Where somebody is who does one thing after another, and which of them they are at. */
export function actedBy(acts: readonly Deed[], doer: Doer, moment: Moment): { move: Move; deed?: Deed } {
  const { part } = moment;
  let move = REST;
  let now: Deed | undefined;
  // Whoever has turned round goes back.
  let side = 1;
  const add = (own: Move) => {
    move = added(move, { ...own, x: own.x * side });
  };
  acts.forEach((deed, i) => {
    // Three acts at part 0.5 give 1.5, 0.5 and -0.5: the first is over, the second half done, the
    // third still to come.
    const own = (part * acts.length - i) / 1;
    // The last is never over, so at part 1 there is still a deed under way, held at its end.
    const isOver = own >= 1 && i < acts.length - 1;
    if (own < 0) {
      // Without this they would be in full view first, and then jump to where they enter from.
      // Other deeds add nothing before their turn.
      if (ENTERING.has(deed)) add(moveOf(deed, doer, { ...moment, part: 0 }));
    } else if (!isOver) {
      now = deed;
      add(moveOf(deed, { ...doer, isUnderWay: i > 0 }, { ...moment, part: Math.min(1, own) }));
    } else if (deed === 'fall' && acts[i + 1] === 'rouse') {
      // They have stood up again.
    } else if (SETTLING.has(deed))
      add({
        ...moveOf(deed, { ...doer, isUnderWay: i > 0 }, { ...moment, part: 1 }),
        ...(['go', 'walk'].includes(deed) && { y: 0 }),
      });
    // Comes after add, so the step back in the turn itself still goes the old way.
    if (deed === 'turn' && isOver) side = -side;
  });
  // As long as part stays between 0 and 1, idle is added here only when acts is empty.
  return now ? { move, deed: now } : { move: added(move, idle(doer.actor, doer.index, moment)) };
}

export const GLOWING = new Set(['lantern', 'paperlantern']);
export const FIRES = new Set<string>(['campfire', 'candle']);

/** Flames are never the same. */
export function flaring(move: Move, moment: Moment): Move {
  const round = (pace: number) => Math.sin(moment.time * whole(pace, moment) * 2 * Math.PI);
  const high = 1 + 0.035 * round(1.7) + 0.03 * round(2.9);
  return { ...move, high, wide: 1 - 0.02 * round(2.3), turn: move.turn + 1.2 * round(1.1) };
}

export const sparksOf = ({ left, top, wide, high }: Body, { x, y }: Move) => ({
  x: left + wide / 2 + x,
  y: top + high * 0.4 + y,
});

/** What is pushed off falls beside what it stood on, and stays there. */
export function fallOf({ foot, top, height }: Doer['actor'], { part }: Moment): Move {
  const time = within(part, 0.36, 0.62);
  // Nought for what is on the ground already. With foot 0.9, top 0.3 and height 0.2 there is 0.4
  // to fall, and at half of time a quarter of it, 0.1, is done.
  const floor = Math.max(0, foot - (top + height));
  const left = within(part, 0.62, 0.7);
  return {
    ...REST,
    x: 0.3 * eased(within(part, 0.34, 0.66)),
    y: floor * time * time - 0.03 * Math.sin(left * Math.PI),
    turn: 110 * time,
  };
}
