/*
 * Moves whoever goes, chases, leaves, arrives, hides, enters, boards, pushes or crashes, by
 * setting their place, size, depth and pose for one moment of a beat. How far they get mostly
 * comes from a speed times the length of the beat, unless the world sets a stride; travel then
 * moves a group one way. The place where a body is found is the start, except for arrive, where it
 * is the goal and the start is put outside. Steps that add swimming, crawling or a wheelie come
 * after travel, since they build on the place and replace the pose it leaves.
 */
import { isAlive } from '../../doers';
import { between, eased, within } from '../../grips';
import { whole as perRound } from '../../moment';
import { doorOf } from '../halting';
import { isOnWheels, isTree } from '../parts';
import { CARRIER } from '../relating';
import type { Deed } from '../script';
import { VEHICLE } from '../verbs/told';
import {
  arise,
  canFly,
  FLIGHT,
  face,
  GAP,
  goTo,
  handOf,
  isPerson,
  isSmallBeast,
  isSteep,
  levelAt,
  onTheWay,
  type Play,
  posed,
  reach,
  right,
  type World,
  widthOf,
} from '../world';
import { AIRBORNE, wrecked } from './crashing';
import { intoGorge } from './falling';
import { hatched } from './hatching';

/** How whoever goes somewhere gets there. */

/** Small animals get less far, and are seen from nearer by. */
const strideOf = ({ roles }: World, id: number) => (isSmallBeast(roles[id]!) ? 0.5 : 1);
/** Grown people that somebody passes in a second. */
const speedOf = (world: World, id: number, isFast = false): number => {
  const role = world.roles[id]!;
  // The order decides: small animals without wings are slow, whatever flies has one speed no
  // matter if it is fast, and the water slows down all who are left.
  if (isSmallBeast(role) && !canFly(role)) return isFast ? 1.3 : 0.5;
  if (canFly(role)) return 2.4;
  // No faster than whoever runs beside that window.
  if (isFast && world.roles.some(({ aboard }) => aboard === id)) return 2.1;
  if (world.ground === 'water' || world.ground === 'below') return 0.75;
  if (isPerson(role) && !role.mount) return isFast ? 2 : 0.85;
  return isFast ? 2.6 : 1;
};

/**
 * The ends of a beat are shares of the film, so they are scaled by its length: from 0.25 to 0.75
 * of a film of 8 makes 4.
 */
const seconds = (world: World, { from, till }: { from: number; till: number }) => (till - from) * world.total;

/** Where nobody is whom they leave behind. */
function awayFrom(world: World, ids: readonly number[]) {
  // Nobody walks on water.
  if (world.ground === 'bank') return -1;
  const own = right(world, ids[0]!);
  // A thing has nobody to turn its back on, and keeps the way it faces.
  if (!isAlive(world.roles[ids[0]!]!.name)) return own.side;
  // Only those who are really there count: crowds, hidden ones, those who have gone and those who
  // are held don't. The first of ids decides for the group, and with nobody near, they go where
  // they look.
  const [nearest] = world.bodies
    .filter(({ seen, isGone, held }, id) => {
      const { name, isCrowd, isHidden } = world.roles[id]!;
      return !ids.includes(id) && isAlive(name) && !isCrowd && !isHidden && seen > 0.5 && !isGone && held === undefined;
    })
    .toSorted((a, b) => Math.abs(a.x - own.x) - Math.abs(b.x - own.x));
  return !nearest ? own.side : nearest.x > own.x ? -1 : 1;
}

/** Nobody stops in the air between two roofs: a little before that, or after it. */
function onRoof(x: number) {
  const house = Math.floor(x / GAP + 0.5);
  // Roofs are centred on whole multiples of GAP, and the way from the nearest centre is cut to
  // 0.6. A goal at 1.4 gaps thus becomes 1.24, and none ends more than 0.3 of a gap from its
  // centre.
  return GAP * (house + 0.6 * (x / GAP - house));
}

/** They have gone so much of that way by now. */
function travel(world: World, ids: readonly number[], whole: number, part: number, isFast: boolean, isMoving: boolean) {
  // Those who go together go the same way.
  const { side } = right(world, ids[0]!);
  for (const id of ids) {
    arise(world, id);
    const body = right(world, id);
    body.side = side;
    const { x } = body;
    // Only a free goal is moved onto a roof; a stride set by the world is kept exactly as it is.
    const goal = x + whole * side;
    right(world, id).x += ((world.ground === 'gaps' && !world.stride ? onRoof(goal) : goal) - x) * part;
    if (isMoving) onTheWay(world, id, isFast);
    // From one roof to the next.
    const over = (((right(world, id).x % GAP) + GAP) % GAP) / GAP;
    // The leap spans the middle of the gap, from 0.26 to 0.74 of it, and is highest half way. The
    // doubled remainder above keeps the share positive for places left of 0.
    if (world.ground === 'gaps') right(world, id).y += 0.55 * Math.sin(within(over, 0.26, 0.74) * Math.PI);
  }
}

/** Below a bed, where they are still seen, or in a box that is closed behind them. */
function concealed(world: World, id: number, goal: number, part: number, isInside: boolean) {
  const [body, role, target] = [right(world, id), world.roles[id]!, right(world, goal)];
  const side = target.x >= body.x ? 1 : -1;
  // Where they stop before they go in: the near side of it, with 0.25 more room if they go below
  // it and don't climb in.
  const edge = target.x - side * (0.5 * world.roles[goal]!.wide + (isInside ? 0 : 0.25));
  goTo(world, id, edge, within(part, 0, 0.4), true);
  const down = within(part, 0.4, 0.7);
  if (down <= 0) return;
  body.x = between(edge, target.x, eased(down));
  body.side = side;
  if (isInside) {
    const lid = within(part, 0.3, 0.42) - within(part, 0.72, 0.85);
    // The lid opens between 0.3 and 0.42 and shuts between 0.72 and 0.85. Whoever climbs in fades
    // out by 0.75, just as it begins to shut.
    target.open = Math.max(0, lid);
    // No larger than there is room for.
    const size = between(1, Math.min(1, (0.9 * world.roles[goal]!.high) / role.high), eased(down));
    Object.assign(body, { z: target.z + 0.1, seen: 1 - within(part, 0.6, 0.75), wide: size, high: size });
    return;
  }
  // Goes behind the target only after a quarter of the way in, so they are seen in front of it
  // when they start to slip under.
  body.z = down > 0.25 ? target.z - 0.1 : 1;
  if (!isPerson(role)) return;
  // Only below these does somebody lie and vanish but for the eyes. Beside or behind other things
  // they crouch and stay visible.
  if (!/^(?:bed|sofa|car|truck|bus)$/.test(world.roles[goal]!.name)) return posed(world, id, 'rest', 'fear');
  posed(world, id, 'lie', 'fear');
  // There is no more to be seen of them than that.
  body.seen = 1 - within(part, 0.6, 0.7);
  // The eyes come up from 0.68, when the body has almost faded, so the two are hardly seen
  // together.
  world.effects.push({
    kind: 'eyes',
    x: target.x,
    y: target.y + 0.1,
    size: 0.3,
    hue: [255, 250, 230],
    part: within(part, 0.68, 0.78),
  });
}

/** Up to their knees in it, and at each step it splashes. */
function wading(world: World, id: number, isMoving: boolean) {
  const [body, { wide, high }] = [right(world, id), world.roles[id]!];
  // The water line is at 0, and they stand 0.2 below it, or less if they are small: something 0.5
  // high sinks by 0.1 only.
  Object.assign(body, { under: 0, y: -0.2 * Math.min(1, high) });
  for (const k of isMoving ? [0, 1, 2] : []) {
    // Three spots of foam, a third of a round apart, so that one begins while the others spread.
    // They lie around the body's place, which therefore has to be final when this is called.
    const age = (world.time * 1.9 + k / 3) % 1;
    const x = body.x + body.side * (k - 1) * 0.36 * wide;
    world.effects.push({ kind: 'foam', x, y: 0, size: 0.3, part: Math.max(0.01, age) });
  }
}

/** Stretched out on the water: they draw themselves along, and there is foam behind them. */
function swimming(world: World, id: number, nth: number) {
  const [role, body] = [world.roles[id]!, right(world, id)];
  // The stroke swings between -1 and 1 and drives the place, the height and the tilt together.
  // Those who swim side by side are 0.3 of a stroke apart.
  const stroke = Math.sin(2 * Math.PI * (world.time * perRound(0.7, world) + 0.3 * nth));
  Object.assign(body, { under: 0, x: body.x + 0.06 * stroke * body.side });
  if (isPerson(role)) {
    posed(world, id, 'dive', undefined, 0.8);
    Object.assign(body, { y: -0.13 + 0.03 * stroke, turn: (22 - 5 * stroke) * body.side });
  } else Object.assign(body, { y: -0.5 * role.high + 0.03 * stroke });
  // The foam starts half a width before them, and the other spots lie at their middle and behind.
  // Short ones count as 0.8 wide, or it would all be in one place.
  for (const k of [0, 1, 2]) {
    const age = (world.time * 1.3 + k / 3) % 1;
    const x = body.x + body.side * (0.5 - 0.5 * k) * Math.max(0.8, role.wide);
    world.effects.push({ kind: 'foam', x, y: 0, size: 0.26, part: Math.max(0.01, age) });
  }
}

export const COMET = /^(?:comet|meteor|asteroid)$/;
/** Out of the sky into the ground: all trembles, and there is nothing left of it. */
function struck(world: World, id: number, part: number) {
  const body = right(world, id);
  const down = within(part, 0, 0.42) ** 1.3;
  // Comes from 2.4 to the left and 2.2 up, and ends a little below the ground. It is hidden at the
  // blow, and dust and fire take its place.
  Object.assign(body, { x: body.x - 2.4 * (1 - down), y: 2.2 * (1 - down) - 0.2, z: 2, seen: down < 1 ? 1 : 0 });
  if (down < 1) return;
  // Begins at 0.4, a little before the blow at 0.42, so both effects are already under way when
  // they are first shown.
  const after = within(part, 0.4, 1);
  world.effects.push({ kind: 'dust', x: body.x, y: 0, size: 2.2, part: Math.min(1, after * 1.3) });
  world.effects.push({ kind: 'blast', x: body.x, y: 0.3, size: 0.75, part: after });
}

/** Up a ramp, those who push behind it, and those who pull before it. */
function uphill(world: World, by: readonly number[], load: number, part: number, told: string) {
  const [target, { wide }] = [right(world, load), world.roles[load]!];
  // The words of the beat decide who goes where. Those who pull are ahead of the load and get a
  // rope, and the load starts lower to leave them room; otherwise they push from below.
  const arePulling = /\b(?:pull|drag|tow|haul|tug)/.test(told);
  const side = arePulling ? 1 : -1;
  const start = arePulling ? 0.1 : 0.6;
  // By jerks, as whatever is heavy moves.
  const steps = 4 * part;
  // The way is cut into four jerks, each slow at its start and its end. At part 0.5 two are done
  // and half of the way is covered; at part 1 the rest of the division is 0, which gives exactly
  // 1.
  const own = (Math.floor(steps) + eased(steps % 1)) / 4;
  Object.assign(target, {
    x: start + 1.5 * own,
    z: 0,
    turn: target.turn - (Math.atan2(FLIGHT.high, FLIGHT.to) * 180) / Math.PI,
  });
  for (const [i, id] of by.entries()) {
    // The first stands right at the load, and each further one 0.5 behind or ahead of the one
    // before.
    const x = target.x + side * (0.5 * wide + 0.42 + 0.5 * i);
    Object.assign(right(world, id), { x, side: 1, z: 1 });
    posed(world, id, 'pull', undefined, part < 1 ? 1.1 : 0);
    if (!arePulling) continue;
    const hand = handOf(world, id);
    // The rope needs heights in the picture, while the hand and the load are measured from the
    // ramp below them. The level of the ramp is therefore added at both ends.
    world.effects.push({
      kind: 'rope',
      x: target.x + 0.3 * wide,
      y: levelAt(world.ground, target.x) + 0.5 * world.roles[load]!.high,
      to: { x: hand.x, y: hand.y + levelAt(world.ground, x) },
      size: 0.2,
      part: 1,
    });
  }
}

export const going: Partial<Record<Deed, Play>> = {
  go(world, beat, part) {
    for (const id of beat.by) if (/^(?:train|steamship)$/.test(world.roles[id]!.name)) right(world, id).smoke = 0.8;
    // At the end of the beat they stop walking, unless the film ends there too: then the last
    // moment still shows them on their way.
    const isMoving = part < 1 || beat.till >= 1;
    if (world.roles.some(({ isStill }) => isStill) && beat.by.every(id => isPerson(world.roles[id]!))) {
      // Slowly from one end of them to the other: all of it is seen.
      for (const [i, id] of beat.by.entries()) {
        Object.assign(right(world, id), { x: 2.5 * (part - 0.5) - 0.7 * i, z: 0, side: 1 });
        if (isMoving) onTheWay(world, id, beat.isFast);
      }
      return;
    }
    if (beat.way === 'past') {
      // From one side to the other, past those who stay.
      const others = world.bodies.filter(
        (body, id) => isAlive(world.roles[id]!.name) && !beat.by.includes(id) && !body.isGone && body.seen > 0,
      );
      const middle = others.length ? others.reduce((sum, { x }) => sum + x, 0) / others.length : 0;
      // In a loop nobody is seen as it begins anew.
      const tail = widthOf(world.roles[beat.by[0]!]!) * (world.roles[beat.by[0]!]!.name === 'train' ? 8 : 1);
      const wide = world.isLoop ? Math.max(5.6, 2.2 * world.half + tail + 0.7 * beat.by.length) : 5.6;
      // Nobody looks at a land in which nothing is to be seen yet.
      const isAlone = !others.length && !world.isLoop;
      // With nobody there to pass, they start inside the picture at 0.45 of its half and go until
      // their tail is out. Otherwise the way is even on both sides of those they pass.
      const far = isAlone ? between(-0.45 * world.half, world.half + tail, part) : wide * (part - 0.5);
      for (const [i, id] of beat.by.entries()) {
        const body = right(world, id);
        body.x = middle + body.side * (far - 0.7 * i);
        // Marks them as merely passing, so that they don't count among those who stay, for
        // instance in the filter above and in awayFrom.
        body.isGone = true;
        // "Passes behind her"
        if (world.roles[id]!.behind !== undefined) Object.assign(body, { z: -3, wide: 0.7, high: 0.7 });
        else if (world.roles[id]!.name !== 'train') body.z = 1;
        const below = world.roles[beat.to?.[0] ?? -1]?.high ?? 0;
        // Over a building that stands behind them, and as far away as that.
        const isBehind = world.roles[beat.to?.[0] ?? -1]?.isBackdrop;
        if (isBehind) Object.assign(body, { z: -1.5, wide: 0.6, high: 0.6 });
        // Flies at 0.7 of the building's height, but between 1.15 and 1.7: over something 2 high
        // that is 1.4. Whoever is higher already stays there.
        if (canFly(world.roles[id]!)) body.y = Math.max(body.y, 1.15, Math.min(1.7, 0.7 * below));
        onTheWay(world, id, beat.isFast);
      }
      return;
    }
    if (beat.way === 'air') for (const id of beat.by) right(world, id).y = Math.max(right(world, id).y, 0.8);
    const base = world.roles[beat.by[0]!]!.on;
    if (base !== undefined && !isPerson(world.roles[beat.by[0]!]!) && !CARRIER.test(world.roles[base]!.name)) {
      // From one end of it to the other.
      const half = 0.36 * world.roles[base]!.wide;
      // There and back, where it goes round.
      const isBack = world.isLoop && part > 0.5;
      // In a loop the way goes up to 1 at half time and back to 0, so a quarter and three quarters
      // of the beat show the same place, facing opposite ways.
      const along = world.isLoop ? 1 - Math.abs(2 * part - 1) : part;
      for (const id of beat.by) {
        Object.assign(right(world, id), {
          x: right(world, base).x + between(-half, half, along),
          side: isBack ? -1 : 1,
        });
        if (isMoving) onTheWay(world, id, beat.isFast);
      }
      return;
    }
    const isWading = beat.way === 'water';
    const pace = isWading ? (beat.isFast ? 1.8 : 0.7) : speedOf(world, beat.by[0]!, beat.isFast);
    // A stride given by the world goes before speed and time; otherwise the first of them sets the
    // pace for all.
    const whole = world.stride ?? pace * seconds(world, beat);
    if (beat.pose === 'bathe') {
      for (const [i, id] of beat.by.entries()) {
        const turn = 2 * Math.PI * (world.time * 0.7 + 0.4 * i);
        const body = right(world, id);
        Object.assign(body, { x: body.x + 0.12 * Math.sin(turn), turn: 5 * Math.sin(2 * turn) });
        wading(world, id, isMoving);
        if (isPerson(world.roles[id]!)) posed(world, id, 'up', 'laugh', 1.2);
        else body.look = { ...body.look, gait: 'run' };
      }
      return;
    }
    const isCrawling = beat.pose === 'crawl';
    if (world.ground === 'bank') for (const id of beat.by) right(world, id).side = -1;
    // A room allows for 1.6 at most, and whoever crawls gets half as far. The limit comes first,
    // so crawling in a room ends at 0.8 or less.
    travel(
      world,
      beat.by,
      (isCrawling ? 0.5 : 1) * (world.isIndoors ? Math.min(1.6, whole) : whole),
      part,
      beat.isFast ?? false,
      isMoving,
    );
    // Has to follow travel, because the foam is laid around the place they have reached by now.
    for (const [i, id] of isWading ? beat.by.entries() : [])
      if (beat.pose === 'swim') swimming(world, id, i);
      else wading(world, id, isMoving);
    for (const id of beat.pose === 'swing' ? beat.by : []) {
      // In bows, from one hand to the other.
      const turn = world.time * 0.9 * Math.PI;
      const [body, { high }] = [right(world, id), world.roles[id]!];
      // Lowest in the middle of the bow at 0.45 of their height, and highest at both ends at 0.85.
      Object.assign(body, {
        y: high * (0.45 + 0.4 * Math.abs(Math.cos(turn))),
        turn: -26 * Math.cos(turn) * body.side,
      });
      posed(world, id, 'up', 'laugh');
      const hand = { x: body.x - 0.1 * high * Math.cos(turn), y: body.y + 0.9 * high };
      const above = { x: body.x + 0.9 * high * Math.cos(turn) * body.side, y: 3.4 * high };
      world.effects.push({ kind: 'rope', ...hand, to: above, size: 0, part: 1, hue: [84, 120, 52] });
    }
    // In two lanes, and one overtakes the other.
    if (beat.by.length > 1 && world.ground === 'flat' && beat.by.every(id => isOnWheels(world.roles[id]!.name)))
      for (const [i, id] of beat.by.entries()) {
        const body = right(world, id);
        // Every second one gets the near lane, and pulls ahead by one and a half of its own widths
        // in the course of the beat.
        body.z = i % 2 ? 1 : -1.6;
        if (i % 2) body.x += 1.5 * world.roles[id]!.wide * eased(part);
      }
    // On the rear wheel, which stays on the ground.
    for (const id of beat.pose === 'wheelie' ? beat.by : []) {
      const [body, { wide }] = [right(world, id), world.roles[id]!];
      const up = 30 * eased(within(part, 0.12, 0.35)) + 3 * Math.sin(world.time * 5) * within(part, 0.3, 0.4);
      body.turn -= body.side * up;
      // Turning around the middle would press the rear wheel into the ground, so the body is
      // lifted as well: at 30 degrees by 0.18 of its width.
      body.y += 0.36 * wide * Math.sin((up * Math.PI) / 180);
    }
    // Without a step, a little above the ground.
    for (const id of beat.pose === 'float' ? beat.by : [])
      Object.assign(right(world, id), {
        isSeated: true,
        pace: 0,
        y: 0.22 + 0.04 * Math.sin(world.time * 2),
        look: { ...right(world, id).look, pose: 'stand' },
      });
    // Set after travel, so that this pose and tilt are what remains and not the walk.
    for (const id of isCrawling ? beat.by : [])
      if (isPerson(world.roles[id]!)) {
        posed(world, id, 'dive', undefined, 0.8);
        Object.assign(right(world, id), { y: 0.03, turn: 27 * right(world, id).side });
      }
  },

  chase(world, beat, part) {
    const { to = [], by } = beat;
    // The one who is chased sets the speed for both sides. Where nobody is named, the first chaser
    // does.
    const whole = world.stride ?? speedOf(world, to[0] ?? by[0]!, true) * seconds(world, beat);
    // A gorge and a room end the run early. In a room small animals get 1.1 at most and others
    // 2.2.
    const far =
      world.ground === 'gorge'
        ? Math.min(4, whole)
        : world.isIndoors
          ? Math.min(2.2 * strideOf(world, to[0] ?? by[0]!), whole)
          : whole;
    for (const id of [...by, ...to]) right(world, id).side = 1;
    // A bird is after somebody in the air.
    for (const id of by)
      if (canFly(world.roles[id]!) && !isPerson(world.roles[id]!))
        right(world, id).y = Math.max(right(world, id).y, 0.5);
    // Both groups get the same way but for 0.3, by which the chasers close in. With a stride from
    // the world even that is left out, and the distance stays as it is.
    travel(world, to, far, part, true, part < 1 || beat.till >= 1);
    // They come nearer, and don't get them yet.
    travel(world, by, far + (world.stride ? 0 : 0.3), part, true, part < 1 || beat.till >= 1);
    for (const id of to) posed(world, id, 'run', 'fear', 1.7);
  },

  lag(world, beat, part) {
    // Keeps up for the first third, then drops back by up to 1.5 from wherever they would be,
    // first at a run and then at a tired walk.
    const back = eased(within(part, 0.35, 1));
    if (back <= 0) return;
    for (const id of beat.by) {
      const body = right(world, id);
      body.x -= 1.5 * back * body.side;
      posed(world, id, back < 0.3 ? 'run' : 'walk', 'tired', back < 0.3 ? 1.4 : 0.9);
    }
  },

  leave(world, beat, part) {
    for (const id of beat.by) {
      const body = right(world, id);
      if (beat.to?.length) body.side = right(world, beat.to[0]!).x > body.x ? -1 : 1;
      else if (world.roles[id]!.isCrowd) body.side = body.x < 0 ? -1 : 1;
      // Away from whoever stays; those who leave together go the same way.
      else body.side = id === beat.by[0] ? awayFrom(world, beat.by) : right(world, beat.by[0]!).side;
      const role = world.roles[id]!;
      const start = body.x;
      if (beat.pose === 'slow') {
        // Whoever leaves slowly stays in the picture, and so is not marked as gone.
        body.x += body.side * 1.9 * part;
        onTheWay(world, id, beat.isFast);
        continue;
      }
      body.isGone = true;
      // Nobody looks at a place that everybody has left.
      const isLast = beat.till >= 1 && role.name !== 'train';
      const late = beat.till - beat.from > 0.6 ? 2.4 : isLast ? 1.5 : 1.2;
      // If the film ends with it, they go just out of the picture. Others go further, by 1.4 of
      // its half and their whole width, and a train by five widths so that its wagons get out too.
      const far = world.half * (isLast ? 1 : 1.4) + widthOf(role) * (role.name === 'train' ? 5 : isLast ? 0.6 : 1);
      // The power makes for a slow start. With 2.4, only about a fifth of the way is done at half
      // time, so a long farewell is still seen.
      body.x += body.side * far * part ** late;
      body.isSeated = false;
      // On whatever stands there to be ridden.
      const mount = world.roles.findIndex(
        ({ name, isHidden }) => /^(?:horse|unicorn|motorcycle|bicycle)$/.test(name) && !isHidden,
      );
      if (mount >= 0 && isPerson(role) && beat.isFast) {
        // There first, and off on it.
        const [at, ride] = [right(world, mount).x, within(part, 0.3, 1)];
        // Takes back the step made above, as the way now leads to the mount first and only then
        // out.
        body.x = start;
        if (ride <= 0) {
          goTo(world, id, at, within(part, 0, 0.3), true);
          continue;
        }
        // The animal or vehicle that stood there is hidden, and the rider's look shows it instead.
        // Otherwise there would be two of them.
        right(world, mount).seen = 0;
        body.side = right(world, mount).side;
        body.x = at + body.side * (world.half * 2 + 1.2) * ride ** 1.4;
        body.look = { mount: world.roles[mount]!.told, gait: 'run' };
        body.pace = 1.9;
        body.y = 0;
        continue;
      }
      if (canFly(role)) body.y += 1.6 * part;
      onTheWay(world, id, beat.isFast);
    }
  },

  arrive(world, beat, part) {
    for (const [i, id] of beat.by.entries()) {
      const body = right(world, id);
      // The place given to them is where they are to end up. The start is put outside further
      // down, and goTo leads from there to here.
      const goal = body.x;
      // A film that begins with nobody begins with whoever comes.
      const isFirst =
        beat.from < 0.1 &&
        !world.bodies.some(({ seen }, at) => isAlive(world.roles[at]!.name) && !beat.by.includes(at) && seen > 0);
      // They don't count as present for the first 0.6, so those who wait aren't arranged around
      // somebody who is still outside. If nobody else is there, they count at once.
      body.isGone = part < 0.6 && !isFirst;
      if (beat.way === 'back') {
        // Out of the depth of the picture, and larger.
        const size = between(0.45, 1, eased(part));
        Object.assign(body, { wide: size, high: size, z: part < 1 ? -1 : body.z, y: body.y + 0.12 * (1 - part) });
        body.seen = within(part, 0, 0.3);
        if (part < 1) onTheWay(world, id, beat.isFast);
        continue;
      }
      // Past nobody who waits there.
      const waiting = world.bodies.flatMap(({ x, seen, held }, at) =>
        isAlive(world.roles[at]!.name) && !beat.by.includes(at) && seen > 0.5 && held === undefined ? x : [],
      );
      const isWaitedFor = waiting.length > 0 && isAlive(world.roles[id]!.name);
      const isLast = isWaitedFor && waiting.every(x => x < goal);
      const isFront = isWaitedFor && waiting.every(x => x > goal);
      // Comes in from the side on which nobody stands in between: from the right if all others are
      // left of the goal, from the left if they are all right of it, and otherwise from behind
      // their back.
      const from = isLast ? 1 : isFront ? -1 : body.side > 0 ? -1 : 1;
      // The first to appear starts inside the picture, at most 1.5 away, so that it isn't empty at
      // the beginning. All others start beyond its edge.
      body.x =
        goal +
        from *
          (isFirst
            ? Math.min(1.5, 0.7 * world.half) + i * 0.6
            : world.half * 1.1 + widthOf(world.roles[id]!) + i * 0.3);
      goTo(world, id, goal, part, beat.isFast);
    }
  },

  approach(world, beat, part) {
    const [goal] = beat.to ?? [];
    if (goal === undefined) return;
    if (beat.pose === 'meet') {
      // All places are taken before anybody moves, as the middle would otherwise shift with the
      // first who goes.
      const places = beat.by.map(id => right(world, id).x);
      const middle = places.reduce((sum, x) => sum + x, 0) / places.length;
      for (const [i, id] of beat.by.entries()) {
        // Both stop half of their distance short of the middle, on the side they come from.
        // Whoever stands exactly there gets a sign of 0 and stays.
        const aside = Math.sign(places[i]! - middle) * 0.5 * (reach(world, id, id) + 0.1);
        goTo(world, id, middle + aside, within(part, 0, 0.95), beat.isFast);
      }
      return;
    }
    for (const [i, id] of beat.by.entries()) {
      arise(world, id);
      const towards = right(world, goal).x > right(world, id).x ? 1 : -1;
      // Out of their hands, and with an eye on them.
      if (beat.pose === 'apart') {
        face(world, id, goal);
        // A step back from the goal, whichever side they are on, while they go on facing it.
        right(world, id).x -= towards * 0.55 * eased(within(part, 0.05, 0.6));
        if (part < 1) posed(world, id, part < 0.6 ? 'recoil' : 'explain', part < 0.6 ? 'surprise' : 'anger');
        continue;
      }
      // On both sides of them.
      const side = beat.pose === 'around' && i % 2 ? -towards : towards;
      // With a foot on it.
      if (beat.pose === 'near' && world.roles[goal]!.high < 0.2) {
        goTo(world, id, right(world, goal).x - side * 0.06, within(part, 0, 1), beat.isFast);
        continue;
      }
      // Those who come together queue up 0.3 apart. Around something they take turns on both
      // sides, and the shift makes pairs: the first two stand next to it, the third and fourth one
      // place further out.
      goTo(
        world,
        id,
        right(world, goal).x - side * (reach(world, id, goal) + 0.1 + (beat.pose === 'around' ? i >> 1 : i) * 0.3),
        within(part, 0, 0.8),
        beat.isFast,
      );
      if (part >= 0.8) face(world, id, goal);
    }
  },

  hide(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const id of beat.by) {
      if (goal !== undefined && (beat.way === 'ground' || beat.way === 'into')) {
        concealed(world, id, goal, part, beat.way === 'into');
        continue;
      }
      if (goal !== undefined) {
        const target = right(world, goal);
        const side = target.x >= right(world, id).x ? 1 : -1;
        const isTrunk = isTree(world.roles[goal]!.name);
        // Behind a trunk there is room for half of them.
        const aside = isTrunk ? 0.15 : world.roles[goal]!.wide * 0.47;
        goTo(world, id, target.x - side * aside, within(part, 0, 0.45), true);
        right(world, id).side = side;
        // They go behind it only when they are nearly there; before that they are seen running in
        // front.
        if (part > 0.25) right(world, id).z = target.z - 0.5;
        if (isTrunk) {
          if (part > 0.45) posed(world, id, 'ponder', 'fear');
          continue;
        }
      }
      // With nothing to hide behind, they crouch from the start and don't wait until they get
      // there.
      if (part > 0.35 || goal === undefined) posed(world, id, 'rest', 'fear');
    }
  },

  enter(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const id of beat.by) {
      const body = right(world, id);
      if (goal !== undefined) goTo(world, id, right(world, goal).x, within(part, 0, 0.6), beat.isFast);
      // Further and further away, until nobody sees them.
      const away = within(part, goal === undefined ? 0 : 0.55, 1);
      // The last size is 0.38 of the one before, and fading begins only after 0.7 of the way in,
      // so that the shrinking is seen first.
      const size = 1 - 0.62 * eased(away);
      Object.assign(body, {
        wide: body.wide * size,
        high: body.high * size,
        // Up to where a window is.
        y:
          goal !== undefined && right(world, goal).y > 0.3
            ? between(body.y, right(world, goal).y, away)
            : body.y + 0.2 * away,
        seen: 1 - within(away, 0.7, 1),
      });
      body.look = { ...body.look, turn: away > 0 ? 'behind' : undefined };
      if (part < 1) onTheWay(world, id, beat.isFast);
    }
  },

  exit(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const [i, id] of beat.by.entries()) {
      const body = right(world, id);
      // A door may lie aside from the middle of its building, so the way out starts there. Without
      // a building it starts where they are.
      const start = goal === undefined ? body.x : doorOf(world.roles[goal]!, right(world, goal));
      if (beat.way === 'up' && goal !== undefined && world.roles[goal]!.name === 'egg') {
        hatched(world, id, goal, part);
        continue;
      }
      if (beat.way === 'up' && goal !== undefined) {
        // Up out of it, and there it stays.
        const [vessel, tall] = [right(world, goal), world.roles[id]!.high];
        // A lamp may be in somebody's hand.
        const hand = vessel.held === undefined ? undefined : handOf(world, vessel.held);
        // The line they come out of. For a hand it lies 0.1 above it, otherwise at 0.8 of the
        // vessel's height, and at half for the two that are open lower down.
        const rim = hand
          ? hand.y + 0.1
          : vessel.y +
            world.roles[goal]!.high * vessel.high * (/^(?:toilet|well)$/.test(world.roles[goal]!.name) ? 0.5 : 0.8);
        const up = eased(within(part, 0.1, 0.8));
        vessel.open = Math.max(vessel.open, within(part, 0, 0.12));
        // Small enough at first for 0.8 of the opening: something 2 wide out of a vessel 1 wide
        // starts at 0.4 and is full size at the end. Nobody starts larger than they are.
        const small = between(Math.min(1, (0.8 * world.roles[goal]!.wide) / world.roles[id]!.wide), 1, up);
        // The same rim is the line that hides them and the place they rise to, so they grow out of
        // it and end with their feet on the edge.
        Object.assign(body, {
          wide: small,
          high: small,
          x: (hand?.x ?? start) + 0.25 * i,
          y: rim - 0.9 * tall * small * (1 - up),
          under: rim,
          z: vessel.z + 0.1,
          seen: part > 0.05 ? 1 : 0,
        });
        posed(world, id, 'up');
        // Nothing hides their feet who stand beside it then.
        if (up >= 1 && world.roles[goal]!.name === 'hole') Object.assign(body, { under: undefined, y: 0, z: 1 });
        // What flies out of it goes on rising.
        if (beat.pose === 'fly') {
          // Those who fly out follow each other 0.1 apart, and later ones go further and higher.
          // The hiding line has to go, as they are free of the vessel.
          const far = within(part, 0.2 + 0.1 * i, 1);
          Object.assign(body, {
            x: start + (0.3 + 0.35 * i) * far + 0.06 * Math.sin(6 * part + i),
            y: rim + (0.5 + 0.22 * i) * far,
            under: undefined,
            seen: within(far, 0, 0.1),
            z: 2,
          });
        }
        continue;
      }
      const size = between(0.55, 1, eased(within(part, 0, 0.5)));
      body.seen = within(part, 0.02, 0.16);
      const depth = goal === undefined ? 0 : Math.min(0, right(world, goal).z);
      Object.assign(body, { wide: size, high: size, z: between(depth + 0.1, 1, within(part, 0.1, 0.6)) });
      const end =
        start +
        body.side *
          (Math.max(0.95, goal === undefined || !canFly(world.roles[id]!) ? 0 : reach(world, id, goal)) + i * 0.6);
      // From below something they come at full size, as there is no depth to come out of, and stay
      // behind it until 0.4.
      if (beat.way === 'ground') Object.assign(body, { wide: 1, high: 1, z: part < 0.4 ? depth - 0.1 : 1 });
      // What has wings flies off.
      if (canFly(world.roles[id]!) && !isPerson(world.roles[id]!)) body.y += 0.9 * eased(within(part, 0.35, 1));
      // Put at the door in each moment before goTo leads on from there, as the place they had
      // before doesn't count.
      body.x = start;
      goTo(world, id, end, within(part, 0.12, 1), beat.isFast);
      const isPane = goal !== undefined && world.roles[goal]!.name === 'window';
      if (goal !== undefined && !isPane && !right(world, goal).broken) right(world, goal).open = within(part, 0, 0.1);
    }
  },

  board(world, beat, part) {
    const [goal] = beat.to ?? [];
    if (goal === undefined) return;
    for (const id of beat.by) {
      const body = right(world, id);
      goTo(world, id, doorOf(world.roles[goal]!, right(world, goal)), within(part, 0, 0.7), beat.isFast);
      const size = 1 - 0.35 * within(part, 0.6, 0.9);
      // They are gone by 0.9, and get smaller a little earlier, so they seem to step inside and
      // not to dissolve at the door.
      Object.assign(body, { high: size, wide: size, seen: 1 - within(part, 0.72, 0.9), z: 1 });
    }
  },

  push(world, beat, part) {
    const [goal] = beat.to ?? [];
    if (goal === undefined) return;
    const [id] = beat.by;
    if (id === undefined) return;
    if (isSteep(world.ground)) return uphill(world, beat.by, goal, part, beat.told ?? '');
    const target = right(world, goal);
    // Whoever sits in it is pushed with it.
    const riders = world.roles.flatMap(({ on }, one) => (on === goal ? one : []));
    const side = target.x > right(world, id).x ? 1 : -1;
    // Whoever drags it has it behind them.
    const isBehind = beat.way === 'back';
    // Who pushes goes up to the near side of it, and who drags goes past it to the far side.
    // Slightly less than their reach lets the hands touch it.
    goTo(world, id, target.x - (isBehind ? -1 : 1) * side * reach(world, id, goal) * 0.85, within(part, 0, 0.35));
    const along = within(part, 0.35, 1) * (beat.isFast ? 3.4 : isBehind ? 1.7 : 1.1) * side;
    right(world, id).x += along;
    target.x += along;
    // Riders get the same step as what they sit on, and no place of their own, so they keep their
    // seats. Nobody moves before 0.35, when the hands are on it.
    for (const one of riders) Object.assign(right(world, one), { x: right(world, one).x + along, side });
    target.side = side;
    right(world, id).side = side;
    if (part > 0.35 && part < 1) posed(world, id, beat.isFast ? 'run' : 'pull', undefined, beat.isFast ? 1.7 : 1.2);
  },

  crash(world, beat, part) {
    // Into each other, or into somebody.
    const isMutual = beat.by.length > 1 && beat.to?.includes(beat.by[0]!);
    // Taken before the loop, since it moves the bodies one after the other and the middle must be
    // the same for all of them.
    const starts = beat.by.map(id => right(world, id).x);
    const middle = (Math.min(...starts) + Math.max(...starts)) / 2;
    for (const id of beat.by) {
      const body = right(world, id);
      const goal = isMutual ? beat.by.find(one => one !== id) : beat.to?.[0];
      if (goal === undefined && COMET.test(world.roles[id]!.name)) {
        struck(world, id, part);
        continue;
      }
      if (goal === undefined && AIRBORNE.test(world.roles[id]!.name)) {
        wrecked(world, id, part);
        continue;
      }
      if (goal === undefined && world.ground === 'gorge') {
        intoGorge(world, id, part);
        continue;
      }
      const side = isMutual
        ? body.x < middle
          ? 1
          : -1
        : goal === undefined
          ? body.side
          : right(world, goal).x > body.x
            ? 1
            : -1;
      // In a head-on crash each stops half of its width short of the middle, so that the fronts
      // meet there. With nothing to hit, it ends 1.5 ahead.
      const end = isMutual
        ? middle - side * 0.5 * world.roles[id]!.wide
        : goal === undefined
          ? body.x + side * 1.5
          : right(world, goal).x - side * reach(world, id, goal) * 0.85;
      // The power lets it gather speed until half of the beat, which is the moment of the blow;
      // all that follows is measured from there.
      body.x = between(body.x, end, within(part, 0, 0.5) ** 1.6);
      body.side = side;
      if (part < 0.5) onTheWay(world, id, true);
      const after = within(part, 0.5, 1);
      if (after > 0) {
        posed(world, id, 'recoil', 'surprise');
        // Their front is lifted, and they are thrown back.
        body.turn -= side * 11 * Math.sin(Math.min(1, after * 2.5) * Math.PI);
        if (VEHICLE.test(world.roles[id]!.name)) body.x -= side * 0.3 * eased(Math.min(1, after * 2));
        // On water nothing is pressed in, burns or lies down. The blow shows as a splash, and
        // whoever is hit only tilts.
        const isAfloat = world.ground === 'water';
        // Its front is pressed in.
        if (VEHICLE.test(world.roles[id]!.name) && !isAfloat)
          Object.assign(body, { smoke: after, wide: body.wide * (1 - 0.13 * within(after, 0, 0.2)) });
        world.effects.push({
          // What has no engine doesn't burn.
          kind: isAfloat
            ? 'splash'
            : VEHICLE.test(world.roles[id]!.name) || canFly(world.roles[id]!)
              ? 'blast'
              : 'dust',
          x: end + side * 0.5 * widthOf(world.roles[id]!),
          y: isAfloat ? 0 : 0.5,
          size: isAfloat ? 0.9 : isMutual ? 0.8 : 0.5,
          part: after,
        });
        // Those in to are the drivers themselves in this case and have had their recoil already.
        if (isMutual) continue;
        // Who is in the way falls, one after the other.
        for (const [i, one] of (beat.to ?? []).entries()) {
          const [other, { name, high, wide }] = [right(world, one), world.roles[one]!];
          // Each begins to fall 0.08 after the one before and needs 0.35 for it, so the third is
          // still going down when the first lies.
          const down = within(after, 0.08 * i, 0.08 * i + 0.35);
          if (!isAlive(name) || isAfloat || VEHICLE.test(name))
            other.turn += side * 14 * eased(Math.min(1, down * 1.2));
          else if (isPerson(world.roles[one]!)) {
            if (down > 0) posed(world, one, down < 0.5 ? 'recoil' : 'lie', 'surprise');
          } else if (high < 1.2) {
            // Tips over onto its side and is lowered by half of what it loses in height: 1 high
            // and 0.6 wide, it comes down by 0.2, with a small hop before.
            other.turn += side * 88 * eased(down);
            other.x += side * 0.25 * down;
            other.y += 0.3 * Math.sin(down * Math.PI) - 0.5 * (high - wide) * eased(down);
          }
        }
      }
    }
  },
};
