import { rims } from '../../../drawing/habits';
import type { ThingName } from '../../../drawing/things';
import { hipOf, type Posture } from '../../people/figure';
import { frameOf } from '../../people/frames';
import { isBlinking } from '../../people/miens';
import { snores } from '../abed';
import { isBeast } from '../deeds/animals/bodies';
import { drawnOf } from '../drawn';
import { held } from '../holding';
import { windIn } from '../idle';
import { only } from '../insert';
import { flame, mix, type Point, place, shine } from '../kit';
import { mounted, saddleOf } from '../mounts';
import { opened } from '../opening';
import { postures } from '../postures';
import type { Put, Scene, Seen } from '../stage';
import { type Being, tallOf, wideOf } from './being';
import { spotOn } from './layout';

/** Draws everybody as they are just now: whoever sits on something is on it, and what is held is in a hand. */

const GROUND_LEGS = [
  [122, 50],
  [112, 54],
] as const;
const HOLDING = [
  [16, 8],
  [-34, -62],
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
      ...(holds.length > 0 && { arms: HOLDING }),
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
      holds: [holds[1] && held(holds[1].one), holds[0] && held(holds[0].one)],
    };
    if (stance === 'lie') {
      const k = one.high * scale;
      return { ...put, x: at[0] - 240 * k, y: at[1] - 44 * k, turn: 88, flip: false };
    }
    const low =
      stance === 'sit'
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
    const found = one.mount
      ? riding(being)
      : one.isPerson
        ? reached(being, personPut(being), reach)
        : thingSeen(being);
    known.set(id, found);
    return found;
  }

  function riding(being: Being): Seen {
    const { one, flip, pose } = being;
    const [x, y] = footOf(being.id);
    const { hip, tall } = saddleOf(one.mount!);
    const way = flip ? -1 : 1;
    const head: Point = [x + way * hip[0], y + hip[1] - 250 * one.high];
    const drawing = mounted(one, { x, y, flip }, being.gone / 420, being.gone > 0, { face: pose.face, gaze: pose.gaze });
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
    const drawn = one.act(put);
    if (open <= 0 || !one.thing) return drawn;
    return { ...drawn, drawing: place(opened(one.thing, tallOf(being), open).drawing, { x, y, flip }) };
  }

  /** Whatever is on somebody is as near as they are. */
  const depthOf = (being: Being): number =>
    being.on ? depthOf(beings[being.on.at]!) + 0.01 + being.near / 1000 : being.near;
  const shown = beings.filter(one => one.isThere && one.opacity > 0.01 && one.heldBy === undefined && !one.isStaged);
  const order = shown.filter(({ on }) => !on?.isIn).toSorted((a, b) => depthOf(a) - depthOf(b));
  const inside = (being: Being) => shown.filter(({ on }) => on?.isIn && on.at === being.id);
  const drawing = order
    .map(being => {
      const own = seen(being.id);
      const lodgers = inside(being);
      const within = lodgers.map(one => seen(one.id).drawing).join('');
      const asleep = being.one.isPerson && being.pose.face === 'shut' && being.stance === 'lie';
      return (
        own.drawing +
        (within && within + frontOf(being, own.drawing)) +
        (asleep ? place(snores(now, 0, 0), { x: own.head[0] + 20, y: own.head[1] - 40, scale: 0.6 }) : '') +
        (being.flames > 0 ? fireOn(being, footOf(being.id), now) : '')
      );
    })
    .join('');
  const glow = shown
    .filter(one => one.glow > 0 || one.flames > 0)
    .map(one => {
      const [x, y] = footOf(one.id);
      const size = Math.max(tallOf(one), wideOf(one), 90);
      return shine(x, y - tallOf(one) / 2, size * 1.3, '#FFDE96', 0.7 * Math.max(one.glow, one.flames));
    })
    .join('');
  return { seen, footOf, drawing, glow };

  /** Before whoever is in it. */
  function frontOf(being: Being, drawn: string) {
    const [x, y] = footOf(being.id);
    const rim = y - tallOf(being) * rimOf(being);
    return only(drawn, x - wideOf(being), rim, 2 * wideOf(being), tallOf(being) + 80);
  }
}

/** How far up one looks out of it. */
function rimOf({ one }: Being) {
  const rim = rims[one.name as ThingName];
  if (rim === undefined || !one.thing) return 0.8;
  const { box } = drawnOf(one.thing);
  return Math.min(0.95, Math.max(0.2, (box.y + box.height - rim) / box.height));
}

function fireOn(being: Being, [x, y]: Point, now: number) {
  const size = Math.max(0.5, Math.max(tallOf(being), wideOf(being)) / 260) * being.flames;
  return [-0.3, 0.3, 0]
    .map((at, i) => place(flame(now * 0.4, i * 0.37), { x: x + at * wideOf(being), y, scale: size * (i === 2 ? 1 : 0.7) }))
    .join('');
}
