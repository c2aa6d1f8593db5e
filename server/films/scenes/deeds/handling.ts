/*
 * Plays out what people do with things in their hands, by setting positions, poses, sizes and
 * effects in a shared world for one moment of a beat. A play reads who acts, on what and towards
 * whom from the beat, and takes its timing from part, which runs to 1. The usual course is to walk
 * up with near, keep the thing with hold, release it with letGo, and then move it from the hand to
 * its end by a share cut out of part. The release has to come before somebody else takes the
 * thing, because hold alone leaves the former holder's look as it was. Separate helpers take over
 * for thrown bodies, for two who tear at one thing and for a pot that nobody holds.
 */
import { isAlive } from '../../doers';
import { between, eased, within } from '../../grips';
import type { Deed, Role } from '../script';
import {
  arise,
  EDGE,
  type Effect,
  face,
  goTo,
  handOf,
  isAnimal,
  isPerson,
  type Play,
  posed,
  reach,
  right,
  topOf,
  type World,
} from '../world';
import { drilled } from './drilling';
import { BRITTLE, flown, HEADWEAR, hold, letGo, near } from './grasp';

/** What somebody does with a thing that is in their hands. */

const DRINKS: readonly (readonly [RegExp, Effect['hue']])[] = [
  [/\b(?:wine|blood|ketchup|juice)\b/, [170, 30, 60]],
  [/\b(?:coffee|cocoa|chocolate|tea|beer|cola|rum|whiskey)\b/, [140, 84, 40]],
  [/\bmilk\b/, [250, 250, 246]],
  [/\b(?:soup|stew|curry|sauce)\b/, [224, 122, 48]],
  [/\b(?:potion|poison|slime)\b/, [110, 220, 110]],
];
/**
 * The first row that matches wins, so "coffee with milk" is brown and not white. Only whole
 * lowercase words count: "teapot" is no tea. Whatever matches nothing gets the pale blue at the
 * end.
 */
export const drinkOf = (told: string) => DRINKS.find(([name]) => name.test(told))?.[1] ?? [120, 190, 240];

/** How far something turns on its way to the floor: what is on a tray lies below it then. */
export const tumbling = ({ name }: Role) => (/tray$/.test(name) ? 174 : 80);

/** Water bears these. */
const FLOATS = /boat|ship|lantern|bottle|duck|leaf|flower|rose|ball|hat$/;
/**
 * These end up flat at twice their scale when dropped or laid on the ground, and whoever wields
 * one looks calm instead of proud. The names must match as a whole.
 */
export const LYING =
  /^(?:sword|dagger|knife|axe|spear|gun|rifle|pistol|bowandarrow|magicwand|staff|bat|umbrella|shovel|broom)$/;

/** A pot that nobody holds is lifted over the cup, and tea runs out of it. */
function tilted(world: World, id: number, goal: number, part: number) {
  const [pot, cup, { wide, high }] = [right(world, id), right(world, goal), world.roles[id]!];
  const side = cup.x >= pot.x ? 1 : -1;
  // Rises from 0.05 to 0.3 and sinks again from 0.88 to 1. Place and tilt are both scaled by it,
  // so the pot goes back to where it stood without a way of its own.
  const up = eased(within(part, 0.05, 0.3)) * (1 - eased(within(part, 0.88, 1)));
  const rim = topOf(world, goal);
  Object.assign(pot, {
    x: between(pot.x, cup.x - side * 0.44 * wide, up),
    y: between(pot.y, rim + 0.3 * high, up),
    turn: 34 * side * eased(within(part, 0.28, 0.4)) * up,
    side,
    z: 2,
  });
  // The tea starts at 0.38, when the pot has been over the cup since 0.3 and is nearly tilted. It
  // stops after 0.86, just before the pot moves away at 0.88, so no stream is left hanging in the
  // air.
  const runs = within(part, 0.38, 0.46);
  if (runs <= 0 || part > 0.86) return;
  const from = { x: cup.x, y: rim + 0.36 * high };
  world.effects.push({
    kind: 'rope',
    ...from,
    to: { x: cup.x, y: rim - 0.04 },
    size: 0,
    part: runs,
    hue: [150, 84, 36],
  });
  world.effects.push({ kind: 'whiff', x: cup.x, y: rim, size: 1, part: runs });
}

/** Up out of their hands, and down into them again. */
function tossed(world: World, id: number, other: number, part: number) {
  const [strong, weak] = [right(world, id), right(world, other)];
  // The walk ends at 0.25, exactly when the lifting starts, so nobody is raised from a distance.
  near(world, id, other, within(part, 0, 0.25));
  const up = eased(within(part, 0.25, 0.4));
  if (up <= 0) return;
  const air = within(part, 0.42, 0.8);
  posed(world, id, 'lift', 'laugh');
  posed(world, other, 'leap', 'laugh');
  // Height of the hands, where the flight begins and ends. The term 4 * air * (1 - air) is 0 at
  // both ends and 1 halfway: for somebody 1 high the other goes from 0.72 up to 1.47 at part 0.61,
  // and is back at 0.72 by 0.8.
  const held = 0.72 * world.roles[id]!.high;
  Object.assign(weak, {
    x: between(weak.x, strong.x + 0.05 * strong.side, up),
    y: held * up + 0.75 * 4 * air * (1 - air),
    z: strong.z - 0.1,
  });
}

/** Somebody is lifted, and thrown a long way. */
function hurl(world: World, id: number, other: number, part: number, isWater: boolean) {
  const [strong, weak] = [right(world, id), right(world, other)];
  near(world, id, other, within(part, 0, 0.25));
  const up = within(part, 0.25, 0.45);
  posed(world, id, part < 0.25 ? 'stand' : part < 0.5 ? 'lift' : part < 0.7 ? 'punch' : 'stand');
  if (up <= 0) return;
  posed(world, other, 'recoil', 'fear');
  // The lift ends here at 0.45 and the flight starts here at 0.5, so there is no jump between the
  // two ways of placing the body below.
  const over = { x: strong.x, y: world.roles[id]!.high * 0.95 };
  const air = within(part, 0.5, 0.85);
  const end = { x: strong.x + strong.side * 2.6, y: isWater ? -1.2 : 0 };
  // While air is still 0 the body is only raised from its own place to over the head. From 0.5 on
  // it follows the bow to its end, 2.6 away on the side the thrower faces.
  Object.assign(weak, air ? flown(over, end, air, 0.3) : { x: between(weak.x, over.x, up), y: over.y * up }, { z: 1 });
  // Tipped by 80 degrees in the lift and by 200 more in flight, both towards the side of the
  // throw.
  weak.turn = 80 * up * strong.side + 200 * air * strong.side;
  if (isWater) {
    weak.under = -0.12;
    if (air >= 0.85) world.effects.push({ kind: 'splash', x: end.x, y: -0.12, size: 0.9, part: within(part, 0.78, 1) });
  } else if (air >= 1) {
    // On the ground the 280 degrees gathered on the way are dropped at once, and the lying pose
    // takes over from 0.85.
    weak.turn = 0;
    posed(world, other, 'lie', 'asleep');
  }
}

/** What is put on these is stuck to them. */
const UPRIGHT = /^(?:window|door|mirror|fridge|blackboard|noticeboard|evidenceboard)$/;

/**
 * In place, these are spread over a goal that lies or slumps. Any other person is simply handed
 * the cloth, unless it is to go on the ground.
 */
const CLOTH = /^(?:blanket|coat|scarf|cape|flag|sheet|towel|shirt)$/;
/** Nothing gets into these before they are opened. */
const CLOSETS = /^(?:wardrobe|fridge|oven|treasure|coffin|safe|drawer)$/;

/** Each of them has one half of it, and goes backwards with that. */
function parted(world: World, pair: readonly [number, number], what: number, part: number) {
  // Taken before the loop moves anybody, because both are sorted to left or right by it and the
  // thing hangs there.
  const middle = (right(world, pair[0]).x + right(world, pair[1]).x) / 2;
  const { high } = world.roles[what]!;
  // The square makes the fall start slowly and speed up: at 0.65 half of its time is gone, but
  // only a quarter of the way.
  const [torn, down] = [eased(within(part, 0.2, 0.34)), within(part, 0.5, 0.8) ** 2];
  for (const id of pair) {
    const side = right(world, id).x < middle ? -1 : 1;
    // This adds to the x that is already there, so a second call on the same state would push them
    // apart twice.
    right(world, id).x += side * 0.12 * torn;
    posed(world, id, torn < 1 ? 'hug' : 'explain', torn < 1 ? 'anger' : 'surprise');
  }
  // Its middle hangs at 0.52 while they pull: a thing 0.3 high has its foot at 0.37. Something
  // higher than 1.04 would reach below the floor, and is kept at 0.
  const y = Math.max(0, 0.52 - high / 2) * (1 - down);
  // Tearing accounts for the first half of broken and falling for the second, so it stays at 0.5
  // between 0.34 and 0.5.
  Object.assign(right(world, what), { x: middle, y, z: 2, isHalved: torn > 0, broken: 0.5 * torn + 0.5 * down });
}

/**
 * Plays return without any change when an id they need is missing. Most of the timing limits come
 * in pairs, one step ending where the next begins, so move both when you move one.
 */
export const handling: Partial<Record<Deed, Play>> = {
  throw(world, beat, part) {
    const { what, to = [], way } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    // People and animals higher than 0.5 fly as bodies with their own poses. A smaller animal goes
    // on below, and is thrown like any other thing.
    if (isPerson(world.roles[what]!) || (isAnimal(world.roles[what]!) && world.roles[what]!.high > 0.5))
      return way === 'air' ? tossed(world, id, what, part) : hurl(world, id, what, part, way === 'water');
    const [goal] = to;
    const thing = right(world, what);
    // Taken up only in the first 0.3, so nothing puts it back into the hand once it has left at
    // 0.4.
    if (thing.held !== id && part < 0.3) hold(world, id, what);
    if (goal !== undefined) face(world, id, goal);
    else if (way === 'water' && world.ground === 'bank') right(world, id).side = 1;
    if (part < 0.4) {
      posed(world, id, part < 0.2 ? 'offer' : world.roles[what]!.high < 0.3 ? 'throw' : 'lift');
      return;
    }
    letGo(world, what);
    posed(world, id, part < 0.7 ? 'punch' : 'stand');
    // Read after face has turned the thrower, since the spin, the landing and a throw without a
    // goal all go by this side.
    const side = right(world, id).side;
    const from = handOf(world, id, true);
    const target = goal === undefined ? undefined : right(world, goal);
    const isCaught = goal !== undefined && isPerson(world.roles[goal]!) && !beat.isAimed;
    // A dog leaps for it, and has it in its mouth.
    const isFetched = goal !== undefined && isAnimal(world.roles[goal]!) && !beat.isAimed;
    // This height counts only where nobody catches the thing, since a catch is settled first in
    // the choice below. Somebody 1 high who is aimed at is hit at 0.84 instead of 0.5.
    const isInFace = beat.pose === 'face';
    // The cup in somebody's hand is where they are.
    const holder = target?.held;
    // A goal that is held comes first, as its own x and y don't tell where the hand is. Otherwise
    // the height is a share of the goal's: a hoop 3 high is met 1.98 above its foot, a well 1 high
    // at 0.3. Without a goal it lands 2.1 ahead, or beyond the edge of the bank.
    const end =
      holder !== undefined
        ? handOf(world, holder)
        : target
          ? {
              x: target.x,
              y: isCaught
                ? 0.62
                : isFetched
                  ? target.y + 0.75 * world.roles[goal!]!.high + 0.3
                  : target.y +
                    world.roles[goal!]!.high *
                      (world.roles[goal!]!.name === 'basketballhoop'
                        ? 0.66
                        : /fire|well|cauldron|basket|trash/.test(world.roles[goal!]!.name)
                          ? 0.3
                          : isInFace
                            ? 0.84
                            : 0.5),
            }
          : {
              // There it has to be seen as it falls.
              x: way === 'water' && world.ground === 'bank' ? Math.max(from.x + 0.5, EDGE + 0.6) : from.x + side * 2.1,
              y: way === 'water' ? -world.drop - 0.03 : 0,
            };
    const air = within(part, 0.4, 0.78);
    Object.assign(thing, flown(from, end, air));
    // As small as it was in their hand.
    const size = Math.min(1, 0.3 / world.roles[what]!.high);
    // As far back as that stands which it is thrown at.
    const depth = target && target.z < 0 ? between(0, target.z + 0.1, air) : 2;
    // Something 0.6 high flies at 0.3 / 0.6 = 0.5 of its size, and what is below 0.3 keeps its
    // full size, as the scale never exceeds 1.
    Object.assign(thing, { z: depth, turn: 320 * air * side, wide: size, high: size });
    if (way === 'water') {
      thing.under = -world.drop;
      // It sinks where it fell.
      if (air >= 1 && !FLOATS.test(world.roles[what]!.name)) thing.y -= 0.4 * within(part, 0.78, 0.9);
      if (air >= 1)
        world.effects.push({ kind: 'splash', x: end.x, y: -world.drop, size: 0.6, part: within(part, 0.78, 1) });
    }
    // Halfway through the leap, at 0.78, the animal is 0.35 up, which is the very moment the thing
    // arrives at its mouth.
    const leap = isFetched ? within(part, 0.6, 0.96) : 0;
    if (leap > 0) {
      face(world, goal!, id);
      target!.look = { ...target!.look, gait: leap < 1 ? 'run' : 'walk' };
      target!.y += 0.35 * Math.sin(leap * Math.PI);
    }
    // Everything below is the landing, from 0.78 on. Before that the thing is still in the air and
    // must not break, vanish or change hands.
    if (air < 1) return;
    if (isFetched) return hold(world, goal!, what);
    // Stands before the branch for aimed throws, because that one returns: a vase thrown at
    // somebody breaks too, and one that is caught doesn't.
    if (BRITTLE.test(world.roles[what]!.name) && !isCaught) thing.broken = eased(within(part, 0.78, 0.94));
    if (goal !== undefined && beat.isAimed) {
      // It has hit them, and lies before them.
      const down = within(part, 0.78, 0.92) ** 2;
      // It bounces back towards the thrower, from 0.12 before the goal to 0.42, while it falls to
      // the floor. At 0.85 down is 0.25: it is 0.195 away and still at three quarters of the
      // height.
      Object.assign(thing, { x: end.x - side * 0.3 * (0.4 + down), y: end.y * (1 - down) });
      if (isPerson(world.roles[goal]!) && part < 1) posed(world, goal, 'recoil', 'surprise');
      if (down < 0.2) world.effects.push({ kind: 'dust', ...end, z: target!.z, size: 0.2, part: 0.5 });
      return;
    }
    // The order matters here: a person keeps what they catch, and what goes into something held
    // disappears, before the goal's name is looked at. Only what is left over comes to rest,
    // upright for vehicles and tipped by 90 degrees for the others.
    if (goal !== undefined && isCaught) hold(world, goal, what);
    else if (holder !== undefined) thing.seen = 0;
    else if (goal !== undefined && /fire/.test(world.roles[goal]!.name)) {
      // What falls into a fire is gone.
      thing.seen = 1 - within(part, 0.8, 0.96);
      // The flames grow to 1.35 times their height at 0.89 and are back to normal at 1. It
      // multiplies the present height, so any earlier change to it is kept.
      target!.high *= 1 + 0.35 * Math.sin(within(part, 0.78, 1) * Math.PI);
      if (part < 1) world.effects.push({ kind: 'fire', ...end, z: target!.z, size: 0.35, part: within(part, 0.78, 1) });
    } else if (
      goal !== undefined &&
      /^(?:window|door|cauldron|well|basket|trashcan|bucket|barrel|toilet|bathtub|sink)$/.test(world.roles[goal]!.name)
    )
      thing.seen = 0;
    else thing.turn = /boat|ship|car|train/.test(world.roles[what]!.name) ? 0 : 90;
  },

  take(world, beat, part) {
    const { what, to = [] } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    const thing = right(world, what);
    // Whoever has the thing is the one to walk to, then the place named in the beat, and only then
    // the thing itself.
    if (thing.held !== id) near(world, id, thing.held ?? to[0] ?? what, within(part, 0, 0.5));
    const box = world.roles[what]!.inside;
    // An oven of bricks has no door.
    if (box !== undefined && world.roles[box]!.name !== 'oven')
      right(world, box).open = Math.max(right(world, box).open, eased(within(part, 0.35, 0.5)));
    if (part < 0.5) return;
    // Between 0.5 and 0.62 it comes out by itself, before a hand closes on it. What somebody
    // already holds is left in that hand.
    if (box !== undefined && part < 0.62 && thing.held === undefined) {
      // Out of it, or from below it.
      const [at, own] = [right(world, box), world.roles[box]!];
      const up = within(part, 0.5, 0.6);
      const isBelow = beat.way === 'ground';
      // The taker faces the box, so minus their side points back to them. From below a box 1 wide
      // it slides from 0.3 to 0.55 off the middle along the floor. Otherwise it rises from half
      // the box's height to its top, except that a person or a well lets it out at half height.
      Object.assign(thing, {
        x: at.x - right(world, id).side * own.wide * (isBelow ? 0.3 + 0.25 * up : 0.1),
        y: isBelow ? 0 : at.y + own.high * (isPerson(own) || own.name === 'well' ? 0.5 : 0.5 + 0.5 * up),
        z: isBelow && up > 0.3 ? 2 : at.z + 0.1,
        seen: up,
      });
    }
    if (part < 0.62) {
      posed(world, id, thing.y < 0.3 && thing.held === undefined ? 'work' : 'reach');
      return;
    }
    // Frees the former holder's hands first. If it came off its wearer's head, this also leaves
    // that head bare.
    letGo(world, what);
    hold(world, id, what);
    posed(world, id, part < 1 ? 'offer' : 'stand', 'calm');
  },

  wield(world, beat, part) {
    const { what } = beat;
    for (const id of beat.by) {
      if (what === undefined) continue;
      // Drilling gets the length of the beat in the units of world.total as well: from 0.2 to 0.5
      // of a total of 10 that is 3.
      if (beat.pose === 'drill') {
        drilled(world, id, what, part, (beat.till - beat.from) * world.total);
        continue;
      }
      // Only a visible thing that nobody holds is walked to. A hidden one has no place to go to,
      // and is simply in the hand after 0.25.
      if (right(world, what).held !== id && right(world, what).held === undefined && right(world, what).seen > 0)
        near(world, id, what, within(part, 0, 0.3));
      // Has to be read before the pose is set below, or whoever kneels would be made to stand.
      const isKneeling = right(world, id).look.pose === 'kneel';
      if (part > 0.25) {
        arise(world, id);
        hold(world, id, what);
        // A baby needs both hands.
        const isBaby = isAlive(world.roles[what]!.name);
        posed(
          world,
          id,
          isKneeling ? 'kneel' : part < 0.4 ? 'offer' : isBaby ? 'lift' : 'reach',
          isBaby ? 'laugh' : LYING.test(world.roles[what]!.name) ? 'calm' : 'proud',
        );
      }
    }
  },

  drop(world, beat, part) {
    const { what, to = [] } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    const isWorn = world.roles[what]!.wornBy === id;
    if (part < 0.25) {
      if (!isWorn) hold(world, id, what);
      // Only the first of a pile is seen in the hands. The others appear when the fall begins.
      for (const other of to) right(world, other).seen = 0;
      return;
    }
    letGo(world, what);
    const isHat = isWorn && world.roles[what]!.name in HEADWEAR;
    const head = { x: right(world, id).x, y: right(world, id).y + 0.85 * world.roles[id]!.high };
    // A hat falls from the head, anything else that is worn slips down to the feet, and the rest
    // drops from the hand.
    const from = isHat ? head : isWorn ? { x: right(world, id).x, y: 0.1 } : handOf(world, id);
    const side = right(world, id).side;
    // A pile of them falls apart.
    for (const [i, one] of [what, ...to].entries()) {
      // From high up it takes longer, and it goes on falling.
      const isHigh = /^(?:air|roofs)$/.test(world.ground);
      // Each further piece starts and lands 0.04 later: the third one falls from 0.33 to 0.68, or
      // to 1.03 from high up, where it is still falling when the beat ends.
      const down = within(part, 0.25 + 0.04 * i, (isHigh ? 0.95 : 0.6) + 0.04 * i) ** 2;
      const [thing, role] = [right(world, one), world.roles[one]!];
      Object.assign(thing, {
        x: from.x + (0.1 + 0.24 * i) * side * down,
        y: from.y * (1 - down),
        z: 1,
        turn: tumbling(role) * down,
      });
      thing.seen = 1;
      // As small as it was in their hands.
      const size = Math.min(1, 0.45 / role.high);
      // Long things get another scale right after this. A sword 0.8 high ends at scale 2, so its
      // middle is 0.8 above its foot; lowering it by 0.8 - 0.06 leaves that middle 0.06 above the
      // floor.
      Object.assign(thing, { wide: size, high: size });
      // What is long lies there, and turns around its middle.
      if (LYING.test(role.name))
        Object.assign(thing, { wide: 1 + down, high: 1 + down, y: thing.y - (role.high - 0.06) * down });
      if (BRITTLE.test(role.name)) thing.broken = eased(within(part, 0.6 + 0.04 * i, 0.75 + 0.04 * i));
    }
    posed(world, id, 'offer', 'surprise');
  },

  pour(world, beat, part) {
    const { what, to = [] } = beat;
    const [id] = beat.by;
    const [goal] = to;
    // Without a thing in the beat, the one who acts is the pot itself, and no hands are involved.
    if (id !== undefined && goal !== undefined && what === undefined) return tilted(world, id, goal, part);
    if (what === undefined || id === undefined) return;
    if (goal !== undefined) near(world, id, goal, within(part, 0, 0.35));
    hold(world, id, what);
    if (part < 0.35) return;
    // At the end of the beat the stream and the fright are over, while the thing stays in the
    // hand.
    const isOver = part < 1;
    const isOnSomebody = goal !== undefined && isPerson(world.roles[goal]!);
    posed(world, id, 'offer', isOnSomebody ? 'surprise' : undefined);
    const from = handOf(world, id);
    const body = right(world, id);
    const owner = goal === undefined ? undefined : right(world, goal).held;
    const target = goal === undefined ? undefined : right(world, goal);
    // A cup in a hand is met at that hand, a person at 0.35 of their height and other goals at
    // their top. With no goal it runs to the ground, or to just above the level in under if that
    // is set.
    const end =
      owner !== undefined
        ? handOf(world, owner)
        : target
          ? {
              x: target.x - 0.1 * body.side,
              y: isOnSomebody ? target.y + 0.35 * world.roles[goal!]!.high : topOf(world, goal!),
            }
          : { x: from.x + 0.12 * body.side, y: body.under === undefined ? 0 : body.under + 0.2 };
    if (isOver)
      world.effects.push({
        kind: 'drops',
        x: from.x + 0.08 * body.side,
        y: from.y + 0.1,
        to: end,
        size: 0.3,
        part: within(part, 0.35, 0.95),
        // On a boat that is behind whoever walks before it.
        ...(body.under !== undefined && { z: body.z }),
        hue: drinkOf(world.roles[what]!.told),
      });
    if (isOnSomebody && part > 0.55 && isOver) posed(world, goal!, 'recoil', 'surprise');
  },

  give(world, beat, part) {
    const { what, to = [] } = beat;
    const [id, other] = [beat.by[0], to[0]];
    if (what === undefined || id === undefined || other === undefined) return;
    // Noted before any pose is set, so that a kneeling receiver goes on kneeling through the whole
    // handover.
    const isKneeling = right(world, other).look.pose === 'kneel';
    // Whoever sits too far away gets up for it.
    if (Math.abs(right(world, id).x - right(world, other).x) > reach(world, id, other) + 0.5) {
      right(world, id).isSeated = false;
      right(world, id).y = 0;
      posed(world, id, 'stand');
    }
    near(world, id, other, within(part, 0, 0.45));
    face(world, other, id);
    if (part < 0.66) {
      hold(world, id, what);
      // On the way the giver keeps the pose they have, and holds the thing out only from 0.45,
      // when they have arrived.
      posed(world, id, part < 0.45 ? (right(world, id).look.pose ?? 'offer') : 'offer', 'smile');
      if (part > 0.5 && !isKneeling) posed(world, other, 'offer', 'smile');
      return;
    }
    letGo(world, what);
    hold(world, other, what);
    if (!isKneeling) posed(world, other, 'offer', 'grin');
  },

  place(world, beat, part) {
    const { what, to = [] } = beat;
    const [id, goal] = [beat.by[0], to[0]];
    if (what === undefined || id === undefined) return;
    if (goal !== undefined) near(world, id, goal, within(part, 0, 0.5));
    if (part < 0.6) return hold(world, id, what);
    letGo(world, what);
    const thing = right(world, what);
    // All the ways of putting it down start from this point, so it leaves the hand without a jump.
    const hand = handOf(world, id);
    // Over whoever sleeps there.
    if (
      goal !== undefined &&
      CLOTH.test(world.roles[what]!.name) &&
      /^(?:lie|slump)$/.test(right(world, goal).look.pose ?? '')
    ) {
      const [own, down] = [right(world, goal), eased(within(part, 0.6, 0.78))];
      const isLying = own.look.pose === 'lie';
      Object.assign(thing, {
        x: between(hand.x, own.x + (isLying ? 0.16 : -0.06) * own.side, down),
        y: between(hand.y, own.y + (isLying ? 0.05 : 0.2 * world.roles[goal]!.high), down),
        z: own.z + 0.5,
        wide: isLying ? 0.8 : 0.5,
      });
      return posed(world, id, part < 0.85 ? 'offer' : 'stand', 'smile');
    }
    // For a person, placing means giving: they hold it from 0.6 on. On the ground beside them it
    // takes the usual way further down.
    if (goal !== undefined && isPerson(world.roles[goal]!) && beat.way !== 'ground') return hold(world, goal, what);
    if (beat.pose === 'pocket') {
      const [body, { high }] = [right(world, id), world.roles[id]!];
      const down = within(part, 0.6, 0.8);
      // Something 0.6 high starts at 0.5 of its size and shrinks to 0.1 on its straight way to the
      // hip, where it fades out between 0.76 and 0.84.
      const size = between(Math.min(1, 0.3 / world.roles[what]!.high), 0.1, down);
      const hip = { x: body.x + 0.08 * high * body.side, y: 0.42 * high };
      Object.assign(thing, flown(hand, hip, down, 0), {
        z: 2,
        wide: size,
        high: size,
        seen: 1 - within(part, 0.76, 0.84),
      });
      posed(world, id, part < 0.85 ? 'hold' : 'stand', 'grin');
      return;
    }
    if (beat.way === 'into' && goal !== undefined) {
      const owner = right(world, goal).held;
      const inside =
        owner === undefined
          ? { x: right(world, goal).x, y: right(world, goal).y + 0.4 * world.roles[goal]!.high }
          : handOf(world, owner);
      // The door stays open until 0.86, after the thing has faded at 0.84, and is shut at 1. If
      // somebody holds the goal, it has no door to move.
      if (owner === undefined && CLOSETS.test(world.roles[goal]!.name))
        right(world, goal).open = within(part, 0.5, 0.6) - within(part, 0.86, 1);
      const way = flown(hand, inside, within(part, 0.6, 0.8), 0.05);
      Object.assign(thing, { ...way, z: 1, seen: 1 - within(part, 0.76, 0.84) });
      posed(world, id, part < 0.85 ? 'offer' : 'stand');
      return;
    }
    // Without a goal it goes straight down from the hand, or to 0.85 when it is put up. On upright
    // goals it sticks at half their height, and on others it lies on top.
    const end =
      goal === undefined
        ? { x: hand.x, y: beat.way === 'up' ? 0.85 : 0 }
        : beat.way === 'ground'
          ? // Below it, and not on it.
            { x: right(world, goal).x - 0.25 * world.roles[goal]!.wide * right(world, id).side, y: 0 }
          : UPRIGHT.test(world.roles[goal]!.name)
            ? { x: right(world, goal).x, y: right(world, goal).y + 0.5 * world.roles[goal]!.high }
            : { x: right(world, goal).x, y: topOf(world, goal) };
    const down = within(part, 0.6, 0.75);
    Object.assign(thing, { ...flown(hand, end, down, 0.05), z: 1 });
    // A flag stands there, and is seen from afar.
    if (world.roles[what]!.name === 'flag' && goal === undefined) {
      const size = between(1, 1.8, down);
      Object.assign(thing, { wide: size, high: size, x: thing.x + 0.3 * right(world, id).side * down });
    }
    // What is long lies there, and whoever kneels goes on kneeling.
    if (
      (goal === undefined || isPerson(world.roles[goal]!)) &&
      beat.way !== 'up' &&
      LYING.test(world.roles[what]!.name)
    )
      // It turns around its middle.
      Object.assign(thing, { turn: 90 * down, wide: 2, high: 2, y: thing.y - (world.roles[what]!.high - 0.06) * down });
    if (right(world, id).look.pose !== 'kneel') posed(world, id, part < 0.85 ? 'offer' : 'stand');
  },

  slide(world, beat, part) {
    const { what, to = [] } = beat;
    const [id, goal] = [beat.by[0], to[0]];
    if (what === undefined || id === undefined || goal === undefined) return;
    // Whoever pushes it back is on the other side.
    const isTaken =
      beat.way === 'back' &&
      world.roles.some((role, one) => one !== id && isPerson(role) && right(world, one).x < right(world, goal).x);
    // They go round to the right of the table, and facing it from there turns their side, which
    // also turns the direction of the push.
    if (isTaken) goTo(world, id, right(world, goal).x + reach(world, id, goal) * 0.9, within(part, 0, 0.3));
    if (isTaken) face(world, id, goal);
    else near(world, id, goal, within(part, 0, 0.3));
    // What comes back lies there already.
    if (part < 0.4 && beat.way !== 'back') return hold(world, id, what);
    letGo(world, what);
    const [table, side] = [right(world, goal), right(world, id).side];
    const half = 0.36 * world.roles[goal]!.wide;
    // It starts near the pusher and ends as far beyond the middle: on a table 1 wide it goes from
    // 0.36 on one side to 0.36 on the other.
    Object.assign(right(world, what), {
      x: table.x + side * between(-half, half, eased(within(part, 0.45, 0.85))),
      y: topOf(world, goal),
      z: 1,
    });
    posed(world, id, part < 0.8 ? 'offer' : 'stand');
  },

  tear(world, beat, part) {
    const { what } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    const thing = right(world, what);
    const other = beat.by[1];
    // With two of them neither holds it, so the steps for a single pair of hands are left out.
    if (other !== undefined) return parted(world, [id, other], what, part);
    if (thing.held !== id) near(world, id, what, within(part, 0, 0.25));
    if (part < 0.45) {
      hold(world, id, what);
      posed(world, id, 'offer', 'anger');
      return;
    }
    letGo(world, what);
    const hand = handOf(world, id);
    const down = within(part, 0.6, 0.95) ** 2;
    // Set as soon as the hands let go at 0.45. The tear starts at 0.25 and is complete at 0.8,
    // while the pieces begin to fall at 0.6.
    thing.isHalved = true;
    // In two, and then to the ground.
    Object.assign(thing, {
      x: hand.x,
      y: hand.y * (1 - down),
      z: 2,
      broken: 0.25 + 0.75 * eased(within(part, 0.45, 0.8)),
    });
    posed(world, id, part < 0.7 ? 'offer' : 'stand', 'anger');
  },
};
