import sharp from 'sharp';
import { dice } from '../../assets/src/world/light';
import type { Actor, Stage } from '../drawing/painting';
import { lay, type Ready, type Staged } from './cutouts';
import { type Act, type Deed, isGoing, isHandling } from './deeds';
import { blaze, glow, pourOut, splash, steam, surge } from './effects';
import { type Body, eased, type Handled, handle, headOf, REST, within } from './handling';
import type { Layer } from './lens';
import { openUp } from './opening';
import { overhead } from './overhead';
import { type Pane, paneOf } from './pane';
import type { Spot } from './spot';

/** Pictures taken apart, and what their people do in so many seconds. */
export interface Play extends Stage {
  acts: readonly Act[];
  /** Whether the camera goes along with them, or around them: then the ground passes. */
  going?: 'along' | 'around';
  /** The window through which all of it is seen. */
  pane?: Pane;
  /** Something is hot. */
  isSteaming?: boolean;
  /** All of it goes to the left. */
  isLeftward?: boolean;
  /** What is driven was drawn looking to the left. */
  isBackward?: boolean;
  /** Many more of the same thing are in the sky. */
  hasOthers?: boolean;
  isSlow?: boolean;
  /** The camera stands behind them, or looks down on them. */
  isBehind?: boolean;
  isAbove?: boolean;
  /** All that is seen is a cup from above, and what is poured into it. */
  isOverhead?: boolean;
  /** It leaves the ground. */
  isRising?: boolean;
  /** They were drawn with their legs in motion. */
  isGoing?: boolean;
}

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

/** How often a second something is done again. */
const PACE: Partial<Record<Deed, number>> = {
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
};
const IDLE = 0.5;
/** How much of the ground passes in a second, in widths. */
const PASSING: Partial<Record<Deed, number>> = { go: 0.42, walk: 0.16, push: 0.12, drag: 0.12, carry: 0.16 };
/** Turns in a second. */
const SPINS = 0.6;
const SLOW = 0.5;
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
]);
/** Whoever will do this isn't there yet. */
const ENTERING = new Set<Deed>(['land', 'come', 'appear', 'grow']);

const bounce = (value: number) => Math.abs(Math.sin(value * Math.PI));

/** A pace at which everything is where it was when the film ends. */
const whole = (pace: number, { total, isLoop }: Moment) =>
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
      return { ...REST, y: -(foot + 0.1) * left, x: -0.22 * left, high: 1 - 0.07 * bent, turn: 6 * left };
    }
    case 'rise':
      return {
        ...REST,
        y: -(foot + 0.3) * within(part, 0.2, 1) ** 2,
        x: 0.004 * Math.sin(time * 60) * within(part, 0.05, 0.2),
      };
    case 'knock': {
      const push = Math.sin(within(part, 0.22, 0.5) * Math.PI);
      return { ...REST, turn: 9 * push, x: 0.03 * push };
    }
    case 'fight': {
      const blow = Math.max(0, round(0.6, index / 2));
      return { ...REST, x: side * 0.05 * blow, turn: side * 4 * blow };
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
      // Animals have been at the grass until now.
      return actor.name === 'person'
        ? { ...REST, turn: -3 * up, high: 1 + 0.02 * up }
        : { ...REST, nod: 62 - 68 * up, turn: 3 - 3 * up };
    }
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
      return isHandling(deed) ? REST : idle(actor, index, moment);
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

const added = (one: Move, other: Move): Move => ({
  x: one.x + other.x,
  y: one.y + other.y,
  turn: one.turn + other.turn,
  wide: one.wide * other.wide,
  high: one.high * other.high,
  seen: one.seen * other.seen,
  nod: (one.nod ?? 0) + (other.nod ?? 0),
});

/** Where somebody is who does one thing after another, and which of them they are at. */
function actedBy(acts: readonly Deed[], doer: Doer, moment: Moment): { move: Move; deed?: Deed } {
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

const GLOWING = new Set(['lantern', 'paperlantern']);
const FIRES = new Set<string>(['campfire', 'candle']);

/** Flames are never the same. */
function flaring(move: Move, moment: Moment): Move {
  const round = (pace: number) => Math.sin(moment.time * whole(pace, moment) * 2 * Math.PI);
  const high = 1 + 0.035 * round(1.7) + 0.03 * round(2.9);
  return { ...move, high, wide: 1 - 0.02 * round(2.3), turn: move.turn + 1.2 * round(1.1) };
}

const sparksOf = ({ left, top, wide, high }: Body, { x, y }: Move) => ({
  x: left + wide / 2 + x,
  y: top + high * 0.4 + y,
});

/** What is pushed off falls beside what it stood on, and stays there. */
function fallOf({ foot, top, height }: Doer['actor'], { part }: Moment): Move {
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

/** What is done with something small is done on a table. */
const ON_TABLE: Partial<Record<Deed, 'thing' | 'other'>> = { pour: 'other', snuff: 'thing' };
const WOOD = '#B9803F';
/** Where the floor of a room meets its wall, and how high a door is in it. */
const [WALL_FOOT, DOOR_HIGH] = [0.655, 0.54];
/** Beside the sofa. */
const DOOR_LEFT = 0.58;
/** How high a table is beside whoever stands at it, and how wide for its height. */
const [TABLE_HIGH, TABLE_WIDE] = [0.46, 1.5];

/** The first row of a picture that goes from one side to the other. */
async function surfaceOf({ moments }: Actor) {
  const { data, info } = await sharp(moments[0]!).extractChannel(3).raw().toBuffer({ resolveWithObject: true });
  for (let row = 0; row < info.height * 0.7; row++) {
    let full = 0;
    for (let x = 0; x < info.width; x++) full += data[row * info.width + x]! > 128 ? 1 : 0;
    if (full > info.width * 0.84) return row / info.height;
  }
  return 0;
}

/** What a play needs besides what was drawn: small things stand on something, and nobody on a shelf leaves the picture. */
async function settled({ actors, acts, isOpen }: Play, edge: number): Promise<Staged[]> {
  let all: Staged[] = [...actors];
  const change = (one: Staged, news: Partial<Staged>) => {
    all = all.map(actor => (actor.name === one.name && actor.left === one.left ? { ...actor, ...news } : actor));
  };
  const named = (name?: string) => all.find(one => one.name === name);
  /** As high as `share` of what bears it, and so far along its top. */
  const putOn = (name: string | undefined, base: Staged, share: number, along: number) => {
    const one = named(name);
    if (!one || one.moments.length > 1) return;
    const size = Math.min(1, (share * base.height) / one.height);
    const [width, height] = [one.width * size, one.height * size];
    const left = base.left + base.width * along - width / 2;
    const top = base.top + base.height * ((base.surface ?? 0) + 0.02) - height;
    change(one, { left, top, width, height, isLoose: true });
  };
  // An audience stands at the side, and looks on.
  const [first, ...others] = all.filter(({ name }) => name === 'person');
  if (first && acts.some(({ deed }) => deed === 'cheer') && !acts.some(({ deed }) => deed === 'snuff'))
    for (const [i, one] of others.entries()) change(one, { left: 0.98 - one.width * (1 + i * 0.8) });
  // Whatever drives needs a road that is longer than itself.
  if (acts.some(isGoing))
    for (const one of all.filter(({ moments, width, isFree }) => moments.length > 1 && !isFree && width > LONGEST)) {
      const [width, height] = [LONGEST, (one.height * LONGEST) / one.width];
      change(one, { width, height, left: one.left + (one.width - width) / 2, top: one.top + one.height - height });
    }
  for (const [i, { deed, thing, other, by }] of acts.entries()) {
    const doer = named(by) ?? all.find(({ moments }) => moments.length > 1);
    if (!doer) continue;
    if (deed === 'onto') {
      for (const base of [named(thing), named(other)]) {
        const most = doer.foot - doer.height - 0.04;
        if (base && base !== doer) change(base, { surface: await surfaceOf(base) });
        if (base && base.height > most && base !== doer) change(base, { top: base.foot - most, height: most });
      }
      // What is knocked over next stands up there.
      const next = acts.slice(i + 1).find(act => act.deed === 'tip');
      const base = named(thing);
      // There has to be room for both of them.
      if (next && base) {
        change(base, { width: Math.max(base.width, Math.min(0.97 - base.left, doer.width * 1.6)) });
        putOn(next.thing, named(thing)!, 0.5, 0.86);
      }
    }
    // Indoors a door is in the wall, and whoever opens it stands before it.
    const door = deed === 'open' && thing === 'door' && !isOpen ? named(thing) : undefined;
    if (door && door !== doer) {
      const size = Math.min(1, DOOR_HIGH / door.height);
      const [width, height] = [door.width * size, door.height * size];
      change(door, { width, height, left: DOOR_LEFT, top: WALL_FOOT - height, foot: WALL_FOOT, isLoose: true });
    }
    const which = ON_TABLE[deed];
    const name = which === 'other' ? other : thing;
    const on = which && thing !== 'wateringcan' ? named(name) : undefined;
    if (!on || on.isLoose || on.height > doer.height * 0.5) continue;
    const high = Math.max(
      0.2,
      TABLE_HIGH * Math.max(...all.filter(one => one.name === 'person').map(one => one.height)),
    );
    const width = (high * TABLE_WIDE) / edge;
    const left = Math.min(0.97 - width, doer.left + doer.width * 0.8);
    const height = deed === 'snuff' ? Math.min(high, doer.height * 0.55) : high;
    const table = { left, top: doer.foot - height, width, height, foot: doer.foot, name: 'counter' };
    const base: Actor = { ...table, moments: [await tableOf(WOOD)], isFree: false, isAfloat: false, isLoose: false };
    // Whoever else is there stands behind it.
    all = [...all.filter(one => one.name === 'person'), base, ...all.filter(one => one.name !== 'person')];
    putOn(name, base, deed === 'snuff' ? 0.8 : 0.5, deed === 'snuff' ? 0.3 : 0.45);
  }
  return all;
}

/** Of the picture's width. */
const LONGEST = 0.46;

const tableOf = (colour: string) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400"><g fill="${colour}" stroke="#1A1020" stroke-width="10" stroke-linejoin="round"><path d="M50 50h44v342h-44zM506 50h44v342h-44z"/><rect x="6" y="6" width="588" height="56" rx="14"/></g><path d="M24 22h552" stroke="#E2B272" stroke-width="8" stroke-linecap="round"/></svg>`,
    ),
  )
    .png()
    .toBuffer();

/** Gets a play ready: what it answers draws everybody into a copy of their ground, as they are at a moment. */
export async function rehearsed(play: Play, width: number, height: number) {
  const { acts, going } = play;
  if (play.isOverhead) return overhead(acts, width, height);
  const actors = await settled(play, width / height);
  const ready: Ready[] = await Promise.all(
    actors.map(async ({ moments, ...actor }) => {
      const pixels = {
        width: Math.max(2, Math.round(actor.width * width)),
        height: Math.max(2, Math.round(actor.height * height)),
      };
      const isDriven = actor.name === 'person' && pixels.width > pixels.height * 1.2;
      // What is large stands behind the others, and looks at them.
      const isBehind =
        moments.length > 1 && actor.name !== 'person' && actors.some(({ foot }) => foot > actor.foot + 0.02);
      const isBackward = Boolean(play.isBackward && (isDriven || actor.name === 'car')) !== isBehind;
      const cut = (all: readonly Uint8Array[]) =>
        Promise.all(
          all.map(moment =>
            sharp(moment)
              .resize({ ...pixels, fit: 'fill' })
              .flop(isBackward)
              .ensureAlpha()
              .raw()
              .toBuffer(),
          ),
        );
      const sides = await Promise.all(
        Object.entries(actor.views ?? {}).map(async ([name, all]) => [name, await cut(all)] as const),
      );
      return { ...actor, pictures: await cut(moments), sides: Object.fromEntries(sides), pixels };
    }),
  );
  const able = ready.filter(({ pictures }) => pictures.length > 1);
  const tallest = Math.max(...able.map(one => one.height));
  const still = ready.filter(({ pictures }) => pictures.length === 1);
  const has = (deed: Deed) => acts.some(act => act.deed === deed);
  /** The thing that something is done with: the smallest, or what is built, the largest. */
  const bySize = still.toSorted((a, b) => a.height * a.width - b.height * b.width);
  const built = has('build') ? bySize.at(-1) : undefined;
  /** Whoever the words name, all of them; where nobody is named who is there, whoever comes first. */
  const doersOf = ({ by, isOne }: Act) => {
    const named = ready.filter(({ name }) => name === by).slice(0, isOne ? 1 : undefined);
    return named.length ? named : able.slice(0, 1);
  };
  const ownActs = new Map(
    ready.map(one => [one, acts.filter(act => doersOf(act).includes(one)).map(({ deed }) => deed)]),
  );
  /** Which part of the time the ground passes in: before, and after, they stand. */
  const passing = acts.map(({ deed }) => deed in PASSING || deed === 'away');
  const from = Math.max(0, passing.indexOf(true)) / Math.max(1, acts.length);
  const till = passing.includes(true) ? (passing.lastIndexOf(true) + 1) / acts.length : 1;
  const pace = acts.map(({ deed }) => (deed === 'away' ? PASSING.go : PASSING[deed])).find(Boolean);
  const middle = ({ left, width: wide }: Ready) => left + wide / 2;
  /** Nobody is left behind: where several carry a thing, the ground passes under them all. */
  const isParty = acts.some(act => isHandling(act.deed) && PASSING[act.deed] && doersOf(act).length > 1);
  const edge = width / height;
  const bodyOf = ({ name, left, top, width: wide, height: high, surface = 0 }: Ready): Body => ({
    name,
    surface: top + surface * high,
    left: left * edge,
    top,
    wide: wide * edge,
    high,
  });
  /** What is done with things, by whom and with which. */
  const handlings = acts.flatMap((act, i) => {
    const { deed } = act;
    const doer = doersOf(act)[0];
    if (!doer || !isHandling(deed) || (deed === 'open' && act.by === act.thing)) return [];
    const named = (name?: string) => ready.find(one => one !== doer && one.name === name);
    const isOfMouth = deed === 'blow' && (!act.thing || act.thing === 'bubbles');
    const thing = isOfMouth
      ? doer
      : (named(act.thing) ??
        bySize.find(one => acts.every(({ thing, other }) => one.name !== thing && one.name !== other)));
    // Whoever steals something hides behind what stands there, if anything does.
    const hiding =
      thing && still.findLast(one => one !== thing && one.left > thing.left && one.height > doer.height * 0.6);
    const other = deed === 'take' ? hiding : named(act.other);
    const own = acts.filter(one => doersOf(one).includes(doer));
    return thing ? [{ deed, doer, thing, other, from: own.indexOf(acts[i]!), count: own.length }] : [];
  });
  /** What opens by itself. */
  const opening = ready.find(({ name }) =>
    acts.some(({ deed, by, thing }) => deed === 'open' && thing === name && by === name),
  );
  const inHands = new Set(
    handlings.flatMap(({ deed, thing, doer }) => (deed === 'over' || thing === doer ? [] : thing)),
  );
  /** What somebody reaches into or leaps over stands behind them, what they hide in before them. */
  const layerOf = (one: Ready) => {
    const asOther = handlings.find(({ other }) => other === one);
    if (asOther) return asOther.deed === 'take' ? 3 : 0;
    const asThing = handlings.find(({ thing, doer }) => thing === one && doer !== one);
    return !asThing ? 1 : ['over', 'open', 'light', 'onto'].includes(asThing.deed) ? 0 : 2;
  };
  // A child is hugged before whoever is larger.
  const inOrder = ready.toSorted((a, b) => layerOf(a) - layerOf(b) || (has('hug') ? b.height - a.height : 0));
  const hot = [...inHands][0] ?? bySize[0];
  /** What the waves break on. */
  const broken = has('surge') ? (bySize.at(-1) ?? able[0]) : undefined;
  const released = handlings.find(({ deed }) => deed === 'release')?.thing;
  const others = play.hasOthers && (released ?? bySize[0]) ? manyOf(released ?? bySize[0]!, edge) : undefined;
  const glaze = play.pane && (await paneOf(play.pane, width, height));

  /** In slow motion a leap lasts, and whatever comes after it is soon done. */
  const lingering = (part: number) => {
    if (acts.length < 2 || acts[0]!.deed !== 'onto') return part;
    const [leaps, share] = [1 / acts.length, 0.68];
    return part < share ? (part / share) * leaps : leaps + ((part - share) / (1 - share)) * (1 - leaps);
  };
  /** The camera is with them already: neither do they leave it, nor does the ground pass to the side. */
  const isWithThem = going === 'around' || Boolean(play.isBehind && pace);
  /** Which way somebody looks, in turns: at 0.5 their back is seen. */
  const facing = (one: Ready, { part, time }: Moment) => {
    const own = ownActs.get(one) ?? [];
    const turned = part * own.length - own.indexOf('turn') > 0.245 && own.includes('turn');
    return (
      (play.isBehind && !turned ? 0.5 : 0) +
      (going === 'around' ? part * 0.9 : 0) +
      (own.includes('spin') ? time * SPINS : 0)
    );
  };

  return (now: Moment, ground: Layer): Seen => {
    // Slow motion is what goes round and round slowly; everything still happens within the film.
    const moment = play.isSlow ? { ...now, time: now.time * SLOW, part: lingering(now.part), isSlow: true } : now;
    const { time, part, isLoop } = moment;
    // In a loop whoever walks stays in the picture.
    const speed = isWithThem ? undefined : going || isLoop || isParty ? pace : undefined;
    const stays = isWithThem || Boolean(speed);
    const walked = { ...moment, time: part ? (time / part) * (Math.min(part, till) - Math.min(part, from)) : 0 };
    const way = speed ? widthsAt(speed, walked) : 0;
    const layer = {
      ...ground,
      data: way
        ? passed(ground, width, height, way * width, play.isOpen ? (play.isRising ? 0 : FAR) : undefined)
        : Buffer.from(ground.data),
    };
    glaze?.(layer, moment);
    for (const one of others ?? []) {
      const [picture, actor, move] = one(moment);
      if (GLOWING.has(actor.name)) shine(layer, actor, move, height);
      lay(layer, picture, actor, move, width, height);
    }
    const water = broken && Buffer.from(layer.data);
    let spot: Spot | undefined;
    let aim: Spot | undefined;
    let face: Seen['face'];
    const handled = new Map<Ready, Handled>();
    const held = new Map<Ready, Handled>();
    for (const { deed, doer, thing, other, from, count } of handlings) {
      const own = part * count - from;
      if (own < 0 && from > 0 && deed !== 'form' && (handled.has(doer) || held.has(thing))) continue;
      // What is done next begins where the last thing has ended.
      const [last, gone] = [handled.get(doer)?.doer ?? REST, held.get(thing)?.thing ?? REST];
      const scene = {
        doer: moved(bodyOf(doer), last),
        thing: moved(bodyOf(thing), gone),
        other: other && bodyOf(other),
        edge,
        stays,
      };
      if (thing === doer) scene.thing = scene.doer;
      const done = handle(deed, scene, Math.min(1, Math.max(0, own)), moment);
      const phase = done.phase ?? handled.get(doer)?.phase;
      const whole = { ...done, phase, doer: added(last, done.doer), thing: added(gone, done.thing) };
      handled.set(doer, whole);
      if (thing !== doer) held.set(thing, { open: held.get(thing)?.open, ...whole });
    }
    for (const one of inOrder) {
      const index = able.indexOf(one);
      let move = REST;
      let deed: Deed | undefined;
      if (index >= 0) {
        const other = able.find(role => role !== one && role.name === one.name) ?? able.find(role => role !== one);
        const towards = other ? (middle(other) - middle(one)) * edge : 0;
        const own = ownActs.get(one)!;
        const isMeeting = own.length > 1 && own.includes('hug');
        const doer = { actor: one, index, stays, towards, isMeeting, edge };
        if (!held.has(one)) ({ move, deed } = actedBy(own, doer, moment));
        const handed = held.get(one)?.thing ?? handled.get(one)?.doer;
        if (handed) move = added(move, handed);
      } else {
        // Whatever stands on the ground passes with it.
        const gone = way % 2;
        move = { ...REST, x: ((gone > one.left + one.width ? 2 - gone : -gone) * width) / height };
        if (one === built) move = { ...move, high: 0.06 + 0.94 * eased(within(part, 0.08, 0.85)) };
        else if (one === bySize[0] && has('knock')) move = fallOf(one, moment);
        const own = held.get(one);
        if (own) move = own.thing;
        else if (ownActs.get(one)!.length) {
          // A balloon rises by itself.
          const doer = { actor: one, index: 0, stays: false, towards: 0, edge };
          const own = actedBy(ownActs.get(one)!, doer, moment).move;
          // A plant that grows was small, and becomes larger than it is drawn.
          const size = ownActs.get(one)!.includes('grow') ? 1.8 : 1;
          move = added(move, { ...own, wide: own.wide * size, high: own.high * size });
        } else if (FIRES.has(one.name)) move = flaring(move, moment);
      }
      // Whoever has stopped stands on both feet.
      const isHalted = play.isGoing && index >= 0 && !handled.has(one) && !(deed && PACE[deed]);
      const beat = isHalted ? 0 : whole((deed && PACE[deed]) ?? IDLE, moment);
      const count = one.pictures.length;
      const phase = handled.get(one)?.phase;
      const turn = phase ?? (isHalted ? 1.25 : time * beat + Math.max(0, index) / 3 + 1);
      const isAway = Math.cos(facing(one, moment) * 2 * Math.PI) < 0;
      const stood = isHalted ? (isAway ? one.sides.stoodBehind : one.sides.stood)?.[0] : undefined;
      const shown = (isAway && one.sides.behind) || one.pictures;
      const picture =
        (held.get(one)?.isOut && snuffed(one)) ||
        stood ||
        shown[Math.round(turn * count * 1000) / 1000 < 0 ? 0 : Math.floor(turn * count + 0.001) % count]!;
      if (going === 'around' && one.sides.behind)
        move = { ...move, wide: move.wide * Math.max(0.7, Math.abs(Math.cos(part * 0.9 * 2 * Math.PI))) };
      if (play.isRising) move = added(move, leftBelow(one, part, edge));
      if (play.isBehind && play.isGoing && one.name === 'person') move = added(move, { ...REST, wide: 0.8, high: 0.8 });
      if (play.isAbove && !one.isLoose) move = { ...move, high: move.high * 0.66 };
      if (one.name === 'campfire') {
        const fire = { ...sparksOf(bodyOf(one), REST), kind: 'warmth' as const, power: move.high };
        pourOut(layer, fire, height, moment);
      }
      // What is held throws no shadow of its own.
      const isLifted = held.has(one) && move.y < -0.03;
      if (GLOWING.has(one.name) && isLifted) shine(layer, one, move, height);
      lay(layer, picture, isLifted ? { ...one, isFree: true } : one, move, width, height);
      const place = {
        x: layer.left + one.left * width + move.x * height,
        y: layer.top + one.top * height + move.y * height,
        ...one.pixels,
      };
      const open = one === opening ? eased(within(part, 0.1, 0.6)) : held.get(one)?.open;
      if (open !== undefined) openUp(layer, one.name, { ...place, picture }, open);
      const stream = (held.get(one) ?? (inHands.size ? undefined : handled.get(one)))?.stream;
      if (stream) pourOut(layer, stream, height, moment);
      if (one.name === 'campfire')
        pourOut(layer, { kind: 'sparks', ...sparksOf(bodyOf(one), move), power: 1 }, height, moment);
      if (play.isSteaming && one === hot)
        steam(layer, { ...place, y: place.y + one.pixels.height * (1 - move.high) }, height, moment, move.seen);
      if (index >= 0 || !able.length) {
        const head = headOf(moved(bodyOf(one), move), one.height < tallest * 0.8);
        face ??= { x: head.x / edge, y: head.y, size: head.size };
      }
      // The camera looks at the face of whoever it is about.
      if (index >= 0)
        spot ??= {
          x: one.left + one.width / 2 + (move.x * height) / width,
          y: one.top + move.y + one.height * (Math.abs(move.turn) > 45 ? 0.8 : 0.2),
        };
      if (held.has(one))
        aim ??= {
          x: one.left + one.width / 2 + (move.x * height) / width,
          y: one.top + one.height * (1 - move.high / 2) + move.y,
        };
      if (one === broken) surge(layer, water!, place, moment);
      if (index === 0 && has('fire')) blaze(layer, place, moment);
      if (index === 0 && has('splash')) splash(layer, place, moment);
    }
    // Hands are seen with whoever they belong to.
    if (aim && spot) aim = { x: (aim.x + spot.x) / 2, y: (aim.y + spot.y) / 2 };
    const looked = spot ?? aim ?? { x: 0.5, y: 0.5 };
    if (!play.isLeftward) return { layer, spot: looked, work: aim, face };
    const turned = <At extends Spot>(at: At): At => ({ ...at, x: 1 - at.x });
    return { layer: mirrored(layer), spot: turned(looked), work: aim && turned(aim), face: face && turned(face) };
  };
}

/** What a moment looks like, where the face is that it is about, and where hands are at work. */
export interface Seen {
  layer: Layer;
  spot: Spot;
  work?: Spot;
  /** The same face, and how high it is. */
  face?: Spot & { size: number };
}

/** Where the far ground meets the sky. */
const SKYLINE = 0.56;

/** What is seen of the ground: it comes closer to whoever walks into the picture, and turns with the camera. */
export function groundSeen({ going, isBehind, isGoing: isWalking, isAbove, isRising }: Play, part: number) {
  const at = (zoom: number) => ({ zoom, x: 0, y: (SKYLINE - 0.5) * (1 - zoom) });
  if (going === 'around') return { ...at(0.62), x: 0.36 * (part - 0.5) };
  if (isRising) {
    const up = eased(within(part, 0.35, 1));
    return { ...at(1 - 0.34 * up), y: 0.05 * up };
  }
  if (isAbove) return { zoom: 0.4, x: 0, y: 0.3 };
  return isBehind && isWalking ? at(1 - 0.34 * part) : at(1);
}

/** How whoever stays on the ground becomes small below a camera that rises. */
function leftBelow({ foot, left, width }: Ready, part: number, edge: number): Move {
  const up = eased(within(part, 0.35, 1));
  const size = 1 - 0.58 * up;
  return { ...REST, y: (0.96 - foot) * up, x: (0.5 - left - width / 2) * edge * 0.3 * up, wide: size, high: size };
}

/** The light around a lantern that hangs in the sky. */
function shine(layer: Layer, { left, top, pixels }: Ready, { x, y, high }: Move, height: number) {
  const side = (layer.width - 2 * layer.left) * left + pixels.width / 2;
  const low = layer.height - 2 * layer.top;
  const at = [
    layer.left + side + x * height,
    layer.top + top * low + pixels.height * (1 - high / 2) + y * height,
  ] as const;
  glow(layer, ...at, pixels.height * high * 0.9, [255, 176, 84], 0.55);
}

function mirrored(layer: Layer): Layer {
  const { data, width, height } = layer;
  const turned = Buffer.alloc(data.length);
  for (let row = 0; row < height; row++)
    for (let x = 0; x < width; x++) {
      const [to, from] = [(row * width + x) * 3, (row * width + width - 1 - x) * 3];
      turned[to] = data[from]!;
      turned[to + 1] = data[from + 1]!;
      turned[to + 2] = data[from + 2]!;
    }
  return { ...layer, data: turned };
}

const moved = ({ name, left, top, wide, high, surface }: Body, move: Move): Body => ({
  name,
  surface: surface + move.y,
  left: left + move.x + (wide * (1 - Math.abs(move.wide))) / 2,
  top: top + move.y + high * (1 - move.high),
  wide: wide * Math.abs(move.wide),
  high: high * move.high,
});

const outs = new WeakMap<Ready, Buffer>();
/** A cake or a candle without its flames: what is bright and yellow near the top. */
function snuffed(one: Ready) {
  const known = outs.get(one);
  if (known) return known;
  const { width, height } = one.pixels;
  const picture = Buffer.from(one.pictures[0]!);
  for (let i = 0; i < width * Math.round(height * 0.34); i++) {
    const [red = 0, green = 0, blue = 0] = picture.subarray(i * 4, i * 4 + 3);
    const isFlame = red > 190 && green > 105 && red - blue > 60;
    if (isFlame) picture[i * 4 + 3] = 0;
  }
  outs.set(one, picture);
  return picture;
}

const OTHERS = 46;

/** Many of a thing all over the sky, the far ones small, which slowly rise. */
function manyOf(one: Ready, edge: number) {
  const [picture] = one.pictures;
  const random = dice(one.pixels.width);
  return Array.from({ length: OTHERS }, () => {
    const near = 0.24 + 0.46 * random() ** 2;
    const [x, y] = [random() * edge, random() * 0.62 - 0.04];
    const sway = random() * 6;
    return ({ time }: Moment): [Buffer, Ready, Move] => {
      const up = y - time * 0.016 * near * 2;
      const move = {
        ...REST,
        x: x - (one.left + one.width / 2) * edge + 0.01 * Math.sin(time * 0.8 + sway),
        y: up - one.top - one.height,
        wide: near,
        high: near,
      };
      return [picture!, { ...one, isFree: true }, move];
    };
  });
}

/** A loop passes its ground and the mirrored one whole. */
const widthsAt = (speed: number, { time, total, isLoop, part }: Moment) =>
  isLoop ? 2 * Math.max(1, Math.round((speed * total) / 2)) * part : speed * time;

/** Where the ground begins that passes, and how little of the way what lies behind it takes. */
const [HORIZON, FAR] = [0.58, 0.06];

/** The ground, so many pixels further on: behind its end it goes on as in a mirror. */
function passed(
  { data, width: w, height: h, left, top }: Layer,
  width: number,
  height: number,
  by: number,
  far: number | undefined,
) {
  const copy = Buffer.alloc(data.length);
  const round = 2 * width;
  for (let row = 0; row < h; row++) {
    const near = far === undefined ? 1 : far + (1 - far) * within((row - top) / height, HORIZON, 1);
    const way = (((by * near - left) % round) + round) % round;
    for (let x = 0; x < w; x++) {
      const at = ((x + way) % round) | 0;
      const from = left + (at < width ? at : round - 1 - at);
      const [to, source] = [(row * w + x) * 3, (row * w + from) * 3];
      copy[to] = data[source]!;
      copy[to + 1] = data[source + 1]!;
      copy[to + 2] = data[source + 2]!;
    }
  }
  return copy;
}
