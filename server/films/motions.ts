import type { Actor } from '../drawing/stage';
import { type Deed, isHandling, WINGED } from './deeds';
import { type Body, eased, neckOf, REST, within } from './grips';
import { passageOf } from './passages';

/** How somebody is moved from where they stand: across and down by parts of the picture's height, turned in degrees. */
export interface Move {
  x: number;
  y: number;
  turn: number;
  wide: number;
  high: number;
  seen: number;
  /** Degrees by which an animal has lowered its head. */
  nod?: number;
  /** Nothing is seen of it below that: the surface of the water. */
  under?: number;
}

export interface Moment {
  /** In seconds, and by parts of the shot. */
  time: number;
  part: number;
  /** Of the whole film. */
  total: number;
  isLoop: boolean;
  isSlow?: boolean;
}
/** Of the picture's width: nothing that goes somewhere is longer. */
export const LONGEST = 0.46;

/** How often a second something is done again. */
export const PACE: Partial<Record<Deed, number>> = {
  push: 1,
  drag: 1,
  carry: 1.2,
  catch: 1.7,
  over: 1.7,
  go: 1.7,
  come: 1.7,
  away: 1.7,
  take: 1.3,
  walk: 1.05,
  dance: 0.9,
  fight: 1.2,
  land: 1.6,
  rise: 1.8,
  spin: 0.8,
  cheer: 2,
  onto: 1.2,
  kick: 1.2,
  swim: 0.9,
  approach: 1.4,
  chase: 1.7,
  flap: 1.6,
  scale: 1.1,
  breach: 0.6,
  enter: 1.2,
  exit: 1.2,
  alight: 1,
  dive: 0.4,
};
export const IDLE = 0.5;
/** How much of the ground passes in a second, in widths. */
export const PASSING: Partial<Record<Deed, number>> = { go: 0.42, walk: 0.16, push: 0.12, drag: 0.12, carry: 0.16 };
/** Turns in a second. */
export const SPINS = 0.6;
export const SLOW = 0.5;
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
]);
/** Whoever will do this isn't there yet. */
const ENTERING = new Set<Deed>(['land', 'come', 'appear', 'grow', 'emerge', 'enter', 'exit', 'alight', 'stomp']);

const AIRCRAFT = /^(?:spaceship|rocket|ufo|airplane|biplane|helicopter|airship|airballoon)$/;
const bounce = (value: number) => Math.abs(Math.sin(value * Math.PI));

/** A pace at which everything is where it was when the film ends. */
export const whole = (pace: number, { total, isLoop }: Moment) =>
  isLoop ? Math.max(1, Math.round(pace * total)) / total : pace;

/** What somebody is about, and what they are to others in it. */
interface Doer {
  actor: Omit<Actor, 'moments'>;
  /** Their place among those who can move. */
  index: number;
  /** The ground passes instead. */
  stays: boolean;
  /** How far whatever they are after is, across, and whether they will be in their arms. */
  towards: number;
  isMeeting?: boolean;
  /** How wide the picture is, in heights. */
  edge: number;
}

function moveOf(deed: Deed, { actor, index, stays, towards, isMeeting, edge }: Doer, moment: Moment): Move {
  const { part, time } = moment;
  const round = (pace: number, shift = 0) => Math.sin((time * whole(pace, moment) + shift) * 2 * Math.PI);
  const { height, foot, isFree, isAfloat } = actor;
  const side = index % 2 ? -1 : 1;
  const hop = (pace: number) =>
    isFree || isAfloat ? 0.012 * round(0.4) : -0.018 * bounce(time * whole(pace, moment) * 2);
  switch (deed) {
    case 'go':
    case 'walk': {
      const reach = deed === 'go' ? 0.42 : 0.24;
      if (isMeeting) return { ...REST, x: towards * (0.85 * part - 0.47), y: hop(PACE[deed]!) };
      return { ...REST, x: stays ? 0 : (part - 0.5) * 2 * reach, y: hop(PACE[deed]!) };
    }
    case 'swim':
      return { ...REST, x: stays ? 0 : (part - 0.5) * 0.5, y: 0.06 * (0.5 - part) * 2 + 0.015 * round(0.5) };
    case 'climb':
      // From low to high, and seen all the way.
      return { ...REST, y: (0.5 - part) * 0.62 + 0.01 * round(0.3), x: (part - 0.5) * 0.1 };
    case 'approach': {
      // Larger and larger, until it fills the picture.
      const size = 0.3 + 1.25 * part ** 1.6;
      const middle = (0.5 - actor.left - actor.width / 2) * edge;
      return { ...REST, x: middle * part, y: (isFree ? -0.1 : -0.12) * (1 - part) + hop(1.4), wide: size, high: size };
    }
    case 'come':
      // They are seen from the beginning, at the edge.
      return {
        ...REST,
        x: -(actor.left + actor.width * 0.6) * edge * (1 - eased(within(part, -0.12, 0.7))),
        y: part < 0.7 ? hop(1.7) : 0,
      };
    case 'away': {
      // What runs on four legs leaps rather than walks.
      const gallop = () =>
        actor.name === 'person' || isFree || isAfloat || actor.width > LONGEST
          ? { y: hop(1.7) }
          : { y: -0.05 * bounce(time * whole(1.7, moment)), turn: 6 * round(1.7) };
      if (stays) return { ...REST, ...gallop() };
      const gone = within(part, 0.08, 1) ** 1.4;
      return { ...REST, ...gallop(), x: (1 - actor.left) * edge * gone, ...(isFree && { y: -0.35 * gone }) };
    }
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
      return {
        ...REST,
        turn: 84 * way * down,
        x: -0.04 * way * down,
        y: -0.02 * Math.sin(within(part, 0.42, 0.5) * Math.PI),
      };
    }
    case 'slide': {
      const down = eased(within(part, 0.1, 0.2));
      const away = within(part, 0.15, 0.95) ** 1.6;
      return { ...REST, turn: -80 * down, x: 0.55 * away, y: 0.07 * away };
    }
    case 'land': {
      const left = 1 - eased(within(part, 0.02, 0.55));
      const bent = Math.sin(within(part, 0.53, 0.68) * Math.PI);
      // They are seen from the beginning, and whoever is small comes from the side.
      const isSmall = height < 0.3;
      const from = isSmall ? { x: -0.34 * edge, y: -actor.top * 0.8 } : { x: -0.22, y: -(foot + 0.1) * 0.86 };
      const flutter = isSmall ? 0.03 * Math.sin(part * 40) * left : 0;
      // What flies was drawn in the air, and comes to the ground.
      const down = AIRCRAFT.test(actor.name) ? Math.max(0, 0.84 - foot) : 0;
      return { ...REST, y: from.y * left + down + flutter, x: from.x * left, high: 1 - 0.07 * bent, turn: 6 * left };
    }
    case 'rise':
      return {
        ...REST,
        // What flies was drawn in the air, and begins on the ground.
        y: (isFree ? Math.max(0, 0.93 - foot) : 0) - (Math.max(foot, 0.93) + 0.2) * within(part, 0.2, 1) ** 2,
        x:
          0.004 * Math.sin(time * 60) * within(part, 0.05, 0.2) +
          (WINGED.test(actor.name) ? edge * (0.5 * part ** 1.6 - 0.22) : 0),
        ...(WINGED.test(actor.name) && { turn: -14 * eased(within(part, 0.15, 0.4)) }),
      };
    case 'knock': {
      const push = Math.sin(within(part, 0.22, 0.5) * Math.PI);
      return { ...REST, turn: 9 * push, x: 0.03 * push };
    }
    case 'fight': {
      // They leap at each other in turns.
      const blow = Math.max(0, round(0.6, index / 2));
      const far = actor.name === 'person' ? 0.05 : Math.min(0.3, Math.abs(towards) * 0.32);
      const near = actor.name === 'person' ? 0 : 0.16 * towards;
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
    case 'breach': {
      // Out of the water, over it, and back.
      const way = within(part, 0.1, 0.9);
      const line = foot - 0.04;
      return {
        ...REST,
        x: (way - 0.5) * 0.6 * edge,
        y: height + 0.1 - (Math.min(foot - 0.06, height + 0.34) + 0.1) * Math.sin(way * Math.PI),
        turn: -52 + 104 * way,
        under: line,
      };
    }
    case 'dive': {
      const way = eased(within(part, 0.2, 0.72));
      return {
        ...REST,
        x: 0.3 * way,
        y: (height + 0.1) * way * way - 0.34 * Math.sin(way * Math.PI),
        turn: 110 * eased(within(part, 0.24, 0.5)),
        ...(way > 0.3 && { under: foot - 0.02 }),
      };
    }
    case 'sink':
      return {
        ...REST,
        y: (height + 0.04) * eased(within(part, 0.1, 0.95)),
        turn: 18 * eased(within(part, 0.1, 0.7)),
        under: foot - 0.03,
      };
    case 'emerge': {
      const up = eased(within(part, 0.06, 0.72));
      return { ...REST, y: (height + 0.02) * (1 - up), x: 0.004 * round(3) * (1 - up), under: foot - 0.01 };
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
    case 'grow': {
      const size = 0.45 + 0.55 * eased(within(part, 0.1, 0.85));
      return { ...REST, wide: size, high: size };
    }
    default:
      return (
        passageOf(deed, actor, edge, part, time, towards) ?? (isHandling(deed) ? REST : idle(actor, index, moment))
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
  return { ...REST, high: 1 + 0.006 * round(0.3, index / 3), turn: nod, nod: 14 * nod };
}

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
    const own = (part * acts.length - i) / 1;
    const isOver = own >= 1 && i < acts.length - 1;
    if (own < 0) {
      if (ENTERING.has(deed)) add(moveOf(deed, doer, { ...moment, part: 0 }));
    } else if (!isOver) {
      now = deed;
      add(moveOf(deed, doer, { ...moment, part: Math.min(1, own) }));
    } else if (SETTLING.has(deed))
      add({
        ...moveOf(deed, doer, { ...moment, part: 1 }),
        ...(['go', 'walk'].includes(deed) && { y: 0 }),
      });
    if (deed === 'turn' && isOver) side = -side;
  });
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
  const floor = Math.max(0, foot - (top + height));
  const left = within(part, 0.62, 0.7);
  return {
    ...REST,
    x: 0.3 * eased(within(part, 0.34, 0.66)),
    y: floor * time * time - 0.03 * Math.sin(left * Math.PI),
    turn: 110 * time,
  };
}
