import { place } from '../../../art/lib/svg';
import type { Thing } from '../../../art/things/drawn';
import { actor, type Bend, type Held, type Pose as Posture } from '../people/actor';
import { atEase } from '../people/ease';
import { hipOf, shouldersOf } from '../people/figure';
import { frameOf } from '../people/frames';
import { armTo } from '../people/reach';
import type { Beat } from '../script';
import { costumed } from './costumes';
import { drawnOf } from './drawn';
import { asDressed } from './dressing';
import { done, type Point, under } from './kit';
import { isSpook, sheeted } from './spook';
import type { Cast, Take } from './take';
import { fitting } from './things/fitting';
import { headOf } from './things/own';

/**
 * What takes are played on. 0, 0 is the middle of the ground on which they stand, and a grown person is 520 tall; up is less
 * than 0. Some 800 to each side are seen and 820 upwards, in a tall picture less to the sides and more above.
 */

export const PERSON = 520;
/** As tall as an actor is drawn. */
const DRAWN = 396;

export interface Put {
  x?: number;
  y?: number;
  /** Beside their ordinary size. */
  scale?: number;
  /** Everybody looks to the right, and then to the left. */
  flip?: boolean;
  turn?: number;
  opacity?: number;
  /** Nothing lies below them. */
  isAloft?: boolean;
  /** Of people. */
  pose?: Posture;
  /** Places on the stage which their hands reach for: the one behind their body first. */
  hands?: readonly [Point | undefined, Point | undefined];
  /** What is in these, upright on 0, 0. */
  holds?: readonly [Held | undefined, Held | undefined];
  /** Of animals: how they stand or go, and how far they are in their step; and whatever else a drawing can be. */
  as?: Partial<Thing>;
}

/** Somebody as they are drawn, with the places of the stage where their hands and their head are. */
export interface Seen {
  drawing: string;
  near: Point;
  far: Point;
  head: Point;
  /** Of people: the arm behind their body, the body, and the arm before it, so that somebody fits between them. */
  layers?: () => readonly string[];
}

export interface Player extends Cast {
  isPerson: boolean;
  /** As large as they are on the stage. */
  tall: number;
  wide: number;
  act: (put?: Put) => Seen;
  draw: (put?: Put) => string;
}

/** What is seen in the middle, and how near. */
export interface View {
  x: number;
  y: number;
  zoom: number;
  /** It was made for what is there, and isn't to be moved. */
  isExact?: boolean;
}

export interface Shown {
  /** Whatever stands on the ground. */
  drawing: string;
  view?: View;
  /** Before everything, whatever the camera does: from -800 to 800 and from -450 to 450. */
  over?: string;
  /** Light that falls on all of it, where they stand: lamps, fire, magic. */
  glow?: string;
  /** How far they have got: the land passes. */
  passed?: number;
  /** They are so near that the place behind them is out of focus. */
  isNear?: boolean;
  /** Only hands are seen, and a thing. */
  isDetail?: boolean;
  /** Nobody else is seen. */
  isAlone?: boolean;
  /** All of the picture is drawn there, the place too. */
  isWhole?: boolean;
  /** It has the light of its hour already. */
  isLit?: boolean;
  /** What they stand on is drawn there. */
  hasGround?: boolean;
}

/** A take at a moment. */
export interface Scene extends Take {
  /** From 0 to 1. */
  time: number;
  seconds: number;
  /** How far something is that begins and ends then: softly from 0 to 1. */
  from: (start: number, end: number) => number;
  players: readonly Player[];
  beat: Beat;
  /** Who does it, to whom or what, and with what. */
  by: readonly Player[];
  to: readonly Player[];
  what?: Player;
  /** Everybody else who is there: they are seen at the sides, unless the take is theirs alone. */
  others: readonly Player[];
  /** Half of what is seen of the stage, across; and how far up. */
  side: number;
  top: number;
}

/** How something is shown, and for whom it is meant: the first that fits is filmed. */
export interface Staging {
  /** All of it is drawn to a measure of its own: no camera comes nearer or goes farther away. */
  isMeasured?: boolean;
  when?: (scene: Scene) => boolean;
  play: (scene: Scene) => Shown | string;
}

/** A thing that stands on 0, 0, so high. */
export function propOf(thing: Thing, high: number) {
  const { drawing, box } = drawnOf(thing);
  return place(place(drawing, { x: -(box.x + box.width / 2), y: -(box.y + box.height) }), {
    scale: high / box.height,
  });
}

/** Nobody who is dead stands there, unless they do something. */
const DOWN = /\b(?:dead|unconscious|murdered|lifeless)\b/;
const isDown = ({ told }: Cast, { turn, hands, pose = {} }: Put) =>
  DOWN.test(told) && !turn && !hands && !pose.legs && !pose.arms && !pose.isAloft;

function personOf(cast: Cast, given: Put): Seen {
  const put: Put = isDown(cast, given)
    ? {
        ...given,
        turn: 88,
        x: (given.x ?? 0) - 190 * cast.high,
        y: (given.y ?? 0) - 40 * cast.high,
        isAloft: true,
        pose: { face: 'shut' },
      }
    : given;
  const { x = 0, y = 0, scale = 1, flip = false, turn = 0, opacity, isAloft, pose: told = {}, hands, holds } = put;
  const size = (scale * cast.high * PERSON) / DRAWN;
  const side = flip ? -1 : 1;
  const frame = frameOf(cast.look!.described!);
  const isFree = !told.arms && !turn && !holds?.some(Boolean);
  const pose = isFree ? atEase(told, frame, `${cast.told}${cast.part.nth ?? ''}`, hands?.some(Boolean)) : told;
  const shoulders = shouldersOf(frame);
  /** A place on the stage, told from their hip. */
  const own = ([px, py]: Point) => ({
    x: ((px - x) * side) / size / frame.size,
    y: (py - y) / size / frame.size + (pose.isAloft ? 0 : hipOf(frame, pose.legs)),
  });
  const usual: readonly [Bend, Bend] = pose.arms ?? [
    [12, 5],
    [-12, -3],
  ];
  const arms = [0, 1].map(i => (hands?.[i] ? armTo(own(hands[i]), shoulders[i]!, pose.lean ?? 0) : usual[i]!));
  const posed = {
    ...pose,
    arms: arms as [Bend, Bend],
    holds,
    isLitBehind: pose.isLitBehind ?? (cast.lit === 'right') === flip,
  };
  const played = actor(cast.look!, posed);
  const { near, far, head, layers } = played;
  const drawing = cast.costume ? costumed(cast.costume, played, pose.lean) : played.drawing;
  const at = ({ x: px, y: py }: { x: number; y: number }): Point => {
    const a = (turn * Math.PI) / 180;
    const [ox, oy] = [px * size * side, py * size];
    return [x + ox * Math.cos(a) - oy * Math.sin(a), y + ox * Math.sin(a) + oy * Math.cos(a)];
  };
  const shadow = isAloft || pose.isAloft || turn ? '' : under(x, y, 88 * scale * cast.high);
  const there = (drawn: string) => drawn && faded(place(drawn, { x, y, scale: size, flip, turn }), opacity);
  return {
    drawing: shadow + there(drawing),
    layers: () => {
      const [behind = '', body = '', before = ''] = layers?.() ?? ['', drawing];
      return [shadow + there(behind), there(body), there(before)];
    },
    near: at(near),
    far: at(far),
    head: at(head),
  };
}

export const faded = (drawing: string, opacity = 1) =>
  opacity >= 0.995 ? drawing : opacity <= 0.005 ? '' : `<g opacity="${opacity.toFixed(3)}">${drawing}</g>`;

const ON_NOSE = /^(?:spectacles|goggles|mask)$/;
/** So large as its head is, beside all of an animal. */
function hatOn(hat: Thing, [x, y]: Point, size: number) {
  const { box } = drawnOf(hat);
  const high = (size * (ON_NOSE.test(hat.name) ? 0.36 : 0.42) * box.height) / box.width;
  return place(propOf(hat, high), { x, y: y + (ON_NOSE.test(hat.name) ? high * 0.5 : -size * 0.08) });
}

function thingOf(cast: Cast, put: Put): Seen {
  const { x = 0, y = 0, scale = 1, flip = false, turn = 0, opacity, isAloft, as } = put;
  const thing = { ...cast.thing!, ...as };
  const { box: still, drawing: drawn } = drawnOf(thing);
  const size = (scale * cast.high * PERSON) / drawnOf(cast.thing!).box.height;
  const head = headOf(cast.thing!.name);
  const drawing =
    place(drawn, { x: -(still.x + still.width / 2), y: -(still.y + still.height) }) +
    (cast.hat
      ? hatOn(cast.hat, [still.width * head[0], -still.height * head[1]], Math.min(still.width, still.height))
      : '');
  const [wide, tall] = [still.width * size, still.height * size];
  const side = flip ? -1 : 1;
  return {
    drawing:
      (isAloft || turn ? '' : under(x, y, wide * 0.42)) +
      faded(place(drawing, { x, y, scale: size, flip, turn }), opacity),
    near: [x + side * wide * 0.32, y - tall * 0.5],
    far: [x - side * wide * 0.32, y - tall * 0.5],
    head: [x + side * wide * head[0], y - tall * head[1]],
  };
}

export function playerOf(cast: Cast): Player {
  const isPerson = cast.look !== undefined;
  const tall = cast.high * PERSON;
  const box = cast.thing && drawnOf(cast.thing).box;
  const act = (put: Put = {}) =>
    isSpook(cast) ? sheeted(cast, put) : isPerson ? personOf(cast, put) : thingOf(cast, put);
  return {
    ...cast,
    isPerson,
    tall,
    wide: box ? (tall * box.width) / box.height : tall * 0.36,
    act,
    draw: put => act(put).drawing,
  };
}

export function sceneOf(take: Take, time: number, seconds: number, side: number, top: number): Scene {
  const players = asDressed(fitting(take), take.before).map(one => playerOf({ ...one, lit: take.lit }));
  const { by = [], to = [], what } = take.beat ?? {};
  const all = (ids: readonly number[]) => ids.flatMap(id => players[id] ?? []);
  const busy = new Set([...by, ...to, ...(what === undefined ? [] : [what])]);
  return {
    ...take,
    beat: take.beat ?? { deed: 'stay', by: [], from: 0, till: 1 },
    time,
    seconds,
    from: (start, end) => done(time, start, end),
    players,
    by: all(by),
    to: all(to),
    what: what === undefined ? undefined : players[what],
    others: players.filter((_, id) => !busy.has(id)),
    side,
    top,
  };
}

/** The camera before somebody's head: so near that only that and their shoulders are seen. */
export const closeTo = ([x, y]: Point, zoom = 2.6): View => ({ x, y: y + 40, zoom });

/** The camera on its way from one view to another. */
export const between = (a: View, b: View, part: number): View => ({
  x: a.x + (b.x - a.x) * part,
  y: a.y + (b.y - a.y) * part,
  zoom: a.zoom * (b.zoom / a.zoom) ** part,
});
