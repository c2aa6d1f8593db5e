import type { ThingName } from '../../../../art/things/drawn';
import { rims } from '../../../../art/things/habits';
import { hipOf, type Posture } from '../../people/figure';
import { frameOf } from '../../people/frames';
import { isBlinking } from '../../people/miens';
import { snores } from '../abed';
import { isBoard } from '../boards';
import { isBeast } from '../deeds/animals/bodies';
import { drawnOf } from '../drawn';
import { held } from '../holding';
import { windIn } from '../idle';
import { only } from '../insert';
import { mix, type Point, place } from '../kit';
import { mounted, saddleOf } from '../mounts';
import { opened } from '../opening';
import { postures } from '../postures';
import type { Put, Scene, Seen } from '../stage';
import { thingFor } from '../things';
import { type Being, tallOf, wideOf } from './being';
import { isTank, spotOn } from './layout';
import { blanketOver, fireOn, flickers, halved, shines, sooted, turnedInto } from './over';
import { puff } from './puff';

/** Draws everybody as they are just now: whoever sits on something is on it, and what is held is in a hand. */

const GROUND_LEGS = [
  [122, 50],
  [112, 54],
] as const;
/** Before their chest, where it is in the picture as long as they are. */
const HOLDING = [
  [16, 8],
  [-20, 82],
] as const;
/** Over their head, and not before their face. */
const SHELTERED = [
  [16, 8],
  [34, 158],
] as const;
/** So much of whoever is in a jar looks out. */
const OUT = 0.46;
/** What is on a nose is no larger than that. */
const ON_FACE = 50;

const onFace = (being: Being) => /^(?:nose|cheek|face|forehead|ear|lips?|finger|fingertip)$/.test(being.on?.spot ?? '');

export interface Drawn {
  seen: (id: number) => Seen;
  /** Where somebody's feet are. */
  footOf: (id: number) => Point;
  drawing: string;
  glow: string;
}

export function drawnAll(scene: Scene, beings: readonly Being[]): Drawn {
  const now = scene.time * scene.seconds;
  const known = new Map<number, Seen>();
  const feet = new Map<number, Point>();

  function footOf(id: number): Point {
    const before = feet.get(id);
    if (before) return before;
    const being = beings[id]!;
    feet.set(id, [being.x, being.y]);
    const found = being.on ? onto(being) : ([being.x, being.y] as Point);
    feet.set(id, found);
    return found;
  }

  function onto(being: Being): Point {
    const on = being.on!;
    const seat = beings[on.at]!;
    const [sx, sy] = footOf(on.at);
    const under = { ...seat, x: sx, y: sy };
    const [x, y] = spotOn(under, on, seen(on.at).head);
    if (on.isIn && isCab(seat))
      return [sx + on.along * wideOf(seat) * 0.9, sy - tallOf(seat) * 0.66 + tallOf(being) * 0.86];
    if (on.isIn && isTank(seat))
      return [x + 14 * Math.sin(now * 0.9), sy - tallOf(seat) * 0.3 + 5 * Math.sin(now * 1.7)];
    if (on.isIn) return [x, sy - tallOf(seat) * rimOf(seat) + tallOf(being) * (1 - OUT)];
    return [x, y];
  }

  /** A lap is lower than a chair is high. */
  function sat(being: Being, [x, y]: Point, pose: Posture): Put {
    const { one, scale } = being;
    const unit = (frameOf(one.look!.described!).size * one.tall * scale) / 396;
    if (!being.on)
      return { x, y: y - 26 * one.high * scale, pose: { ...pose, isAloft: true, legs: GROUND_LEGS, lean: 8 } };
    const legs = postures.sit().legs;
    const hip = hipOf(frameOf(one.look!.described!), legs) * unit;
    return { x, y: y + hip - 26 * unit, pose: { ...pose, legs } };
  }

  function personPut(being: Being): Put {
    const { one, flip, scale, turn, stance, opacity } = being;
    const at = footOf(being.id);
    const holds = beings.filter(each => each.heldBy === being.id && each.isThere && !each.isStaged);
    const base: Posture = {
      nod: 1.3 * Math.sin(now * 2.1 + being.id),
      wind: windIn(scene),
      wave: now * 0.9,
      face: one.part.isAsleep ? 'shut' : scene.mood,
      ...(holds.length > 0 && { arms: holds[0]!.one.name === 'umbrella' ? SHELTERED : HOLDING }),
      ...being.pose,
    };
    const pose: Posture = {
      ...base,
      miming: { ...(isBlinking(now, being.id) && { lids: 'shut' as const }), ...base.miming },
    };
    const put: Put = {
      x: at[0],
      y: at[1],
      flip,
      turn,
      scale,
      opacity,
      isAloft: being.on !== undefined || stance !== 'stand',
      pose,
      holds: [holds[1] && held(holds[1].one), holds[0] ? held(holds[0].one) : toolIn(being)],
    };
    if (stance === 'lie') {
      const k = one.high * scale;
      return { ...put, x: at[0] + 240 * k, y: at[1] - 44 * k, turn: -88, flip: false };
    }
    const isInCab = being.on?.isIn === true && isCab(beings[being.on.at]!);
    const low =
      stance === 'sit' && !isInCab
        ? sat(being, at, pose)
        : stance === 'kneel'
          ? { pose: { ...pose, legs: postures.kneel(1, 1).legs } }
          : {};
    return { ...put, ...low };
  }

  function seen(id: number): Seen {
    const before = known.get(id);
    if (before) return before;
    const being = beings[id]!;
    const { one, reach } = being;
    const found = one.mount ? riding(being) : one.isPerson ? reached(being, personPut(being), reach) : thingSeen(being);
    known.set(id, found);
    return found;
  }

  function riding(being: Being): Seen {
    const { one, flip, pose } = being;
    const [x, y] = footOf(being.id);
    const { hip, tall } = saddleOf(one.mount!);
    const way = flip ? -1 : 1;
    // On a board one stands.
    const head: Point = isBoard(one.mount)
      ? [x, y - 26 - (one.isPerson ? 450 * one.high : one.tall)]
      : [x + way * hip[0], y + hip[1] - 250 * one.high];
    const drawing = mounted(one, { x, y, flip }, being.gone / 420, being.gone > 0, {
      face: pose.face,
      gaze: pose.gaze,
      ...(pose.arms && { arms: pose.arms }),
    });
    return { drawing, head, near: [head[0] + way * 90, head[1] + 150], far: [x - way * tall * 0.3, y - tall * 0.5] };
  }

  /** Hands that are on their way are between where they hang and where they want to be. */
  function reached({ one }: Being, put: Put, reach: Being['reach']): Seen {
    if (!reach.some(each => each && each.part > 0.01)) return one.act(put);
    const still = one.act(put);
    const hands = [still.far, still.near].map((rest, i): Point | undefined => {
      const to = reach[i];
      return to && to.part > 0.01 ? [mix(rest[0], to.at[0], to.part), mix(rest[1], to.at[1], to.part)] : undefined;
    });
    return one.act({ ...put, hands: [hands[0], hands[1]] });
  }

  function thingSeen(being: Being): Seen {
    const { one, flip, turn, opacity, as, open, stance } = being;
    const [x, y] = footOf(being.id);
    const scale = onFace(being) ? Math.min(being.scale, ON_FACE / Math.max(one.tall, one.wide)) : being.scale;
    const isAsleep = one.part.isAsleep || stance === 'lie';
    const gait = isBeast(one) ? (isAsleep ? 'sleep' : stance === 'sit' ? 'sit' : undefined) : undefined;
    const put: Put = {
      x,
      y,
      flip,
      turn,
      opacity,
      scale,
      isAloft: being.on !== undefined || turn !== 0 || y < -20,
      as: { ...(gait && { gait }), ...as },
    };
    const plain = one.act(put);
    const other = being.other && being.other.part > 0 ? being.other : undefined;
    const drawn = other
      ? {
          ...plain,
          drawing: plain.drawing + turnedInto(being, other, put),
        }
      : plain;
    if (being.shows) return { ...drawn, drawing: drawn.drawing + shownIn(being, [x, y], being.shows) };
    if (being.split > 0) return { ...drawn, drawing: halved(being, drawn.drawing, [x, y]) };
    if (open <= 0 || !one.thing) return drawn;
    return { ...drawn, drawing: place(opened(one.thing, tallOf(being), open).drawing, { x, y, flip }) };
  }

  /** Whatever is on somebody is as near as they are. */
  const depthOf = (being: Being): number =>
    being.on ? depthOf(beings[being.on.at]!) + 0.01 + being.near / 1000 : being.near;
  const shown = beings.filter(one => one.isThere && one.opacity > 0.01 && one.heldBy === undefined && !one.isStaged);
  const order = shown.filter(({ on }) => !on?.isIn).toSorted((a, b) => depthOf(a) - depthOf(b));
  /** Whoever is behind something ends where that stands. */
  const shownOf = (being: Being): Seen => {
    const own = seen(being.id);
    const { cut, soot } = being;
    const drawn = own.drawing + (soot && soot.part > 0 ? sooted(being, own.head, soot, now) : '');
    return { ...own, drawing: cut === undefined ? drawn : only(drawn, being.x - 900, cut - 3000, 1800, 3000) };
  };
  const inside = (being: Being) => shown.filter(({ on }) => on?.isIn && on.at === being.id);
  const drawing = order
    .map(being => {
      const own = shownOf(being);
      const lodgers = inside(being);
      const within = lodgers.map(one => seen(one.id).drawing).join('');
      if (within && isCab(being)) return own.drawing + atWindows(being, footOf(being.id), within);
      const asleep =
        being.one.isPerson &&
        (being.cut === undefined ? being.pose.face === 'shut' && being.stance === 'lie' : being.pose.face === 'asleep');
      return (
        own.drawing +
        (within && within + (isTank(being) ? '' : frontOf(being, own.drawing))) +
        (being.stance === 'lie' && being.one.isPerson && being.on ? blanketOver(being, footOf(being.id)) : '') +
        (asleep ? place(snores(now, 0, 0), { x: own.head[0] + 20, y: own.head[1] - 40, scale: 0.6 }) : '') +
        (being.flames > 0 ? fireOn(being, footOf(being.id), now) : '')
      );
    })
    .join('');
  const carried = beings
    .filter(one => one.isThere && one.heldBy !== undefined && !one.isStaged && !beings[one.heldBy]!.one.isPerson)
    .map(one => {
      const holder = beings[one.heldBy!]!;
      const [x, y] = seen(holder.id).head;
      const size = Math.min(1, (tallOf(holder) * 0.5) / Math.max(one.one.tall, one.one.wide));
      return one.one.draw({
        x: x + (holder.flip ? -1 : 1) * wideOf(holder) * 0.12,
        y: y + one.one.tall * size * 0.8,
        scale: size,
        isAloft: true,
      });
    })
    .join('');
  const screens = beings
    .filter(one => one.isThere && !one.isStaged && one.one.name === 'television')
    .map(one => flickers(one, footOf(one.id), now))
    .join('');
  const glow = beings
    .filter(one => one.isThere && !one.isStaged && (one.glow > 0 || one.flames > 0))
    .map(one => shines(one, one.heldBy === undefined ? footOf(one.id) : seen(one.heldBy).near))
    .join('');
  const clouds = beings
    .filter(one => one.puff !== undefined && !one.isStaged)
    .map(one => {
      const [x, y] = footOf(one.id);
      return puff(x, y - tallOf(one) / 2, Math.max(tallOf(one) * 0.84, wideOf(one), 160), one.puff!);
    })
    .join('');
  return { seen, footOf, drawing: drawing + carried + clouds, glow: screens + glow };

  function shownIn(being: Being, [x, y]: Point, { id, part }: NonNullable<Being['shows']>) {
    const { one } = beings[id]!;
    const [wide, tall] = [wideOf(being), tallOf(being)];
    const scale = (tall * 1.25) / one.tall;
    const drawn = one.draw({ x, y: y + tall * 0.42, scale, isAloft: true, opacity: part });
    return only(drawn, x - wide * 0.4, y - tall * 0.88, wide * 0.8, tall * 0.76);
  }

  /** Before whoever is in it. */
  function frontOf(being: Being, drawn: string) {
    const [x, y] = footOf(being.id);
    const rim = y - tallOf(being) * rimOf(being);
    return only(drawn, x - wideOf(being), rim, 2 * wideOf(being), tallOf(being) + 80);
  }
}

const toolIn = ({ tool }: Being) => {
  const found = tool === undefined ? undefined : thingFor(tool);
  return found && held({ name: found.thing.name }, { size: 1.2, turn: 150 });
};

/** Of those who sit in a car one sees what is behind its windows. */
const isCab = ({ one }: Being) =>
  /^(?:car|taxi|policecar|truck|van|bus|ambulance|firetruck|tram|train)$/.test(one.name);
function atWindows(being: Being, [x, y]: Point, within: string) {
  const [wide, tall] = [wideOf(being), tallOf(being)];
  return only(within, x - wide * 0.27, y - tall * 0.9, wide * 0.54, tall * 0.35);
}

/** How far up one looks out of it. */
function rimOf({ one }: Being) {
  const rim = rims[one.name as ThingName];
  if (rim === undefined || !one.thing) return 0.8;
  const { box } = drawnOf(one.thing);
  return Math.min(0.95, Math.max(0.2, (box.y + box.height - rim) / box.height));
}
