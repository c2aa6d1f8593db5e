/*
 * Stages one moment of a beat: the deed's name picks a play from a table, and the play rewrites
 * the bodies, looks and effects of the world it is handed. How far the beat has come arrives as
 * part, which the plays cut into windows, so that walking up, doing and outcome follow one
 * another. Nothing is remembered here between calls. Many changes add to or multiply what a body
 * already has, so a second run over the same bodies would count twice. Who holds what is written
 * on both the thing and its owner, and the small helpers at the top keep the two in step.
 */
import type { Feeling } from '../../../assets/src/world/feelings';
import type { Deed } from './script';
import {
  eased,
  face,
  goTo,
  handOf,
  isAnimal,
  isPerson,
  mix,
  onTheWay,
  type Play,
  posed,
  reach,
  right,
  topOf,
  type World,
  within,
} from './world';

/** What somebody does where they are, with their hands or with their face. */

const hold = (world: World, id: number, what: number) => {
  // The former owner's look is not touched here. Take, give, place and a caught throw therefore
  // call letGo first, or two people would be shown with the same thing. Clearing under undoes what
  // a throw into water may have set.
  const body = right(world, id);
  right(world, what).held = id;
  right(world, what).under = undefined;
  body.look = { ...body.look, holds: world.roles[what]!.name };
};
/**
 * Undoes both halves of hold. It does nothing for a thing that nobody holds, so plays can call it
 * at every moment after the release, and not just at the first one.
 */
const letGo = (world: World, what: number) => {
  const thing = right(world, what);
  const owner = thing.held;
  if (owner === undefined) return;
  const { holds: _, ...look } = right(world, owner).look;
  // What was on somebody's head isn't there any more.
  right(world, owner).look = world.roles[what]!.wornBy === owner ? { ...look, wears: 'nothing' } : look;
  thing.held = undefined;
};
/** Near enough for hands. */
const near = (world: World, id: number, other: number, part: number, isFast = false) => {
  // What is already in their own hands needs no walk, and no turning round either.
  if (right(world, other).held === id) return;
  const side = right(world, other).x >= right(world, id).x ? 1 : -1;
  const apart = Math.abs(right(world, other).x - right(world, id).x);
  // They stop at arm's reach on the side they come from. From 0 towards something at 2, with a
  // reach of 0.5, they go to 1.5. The spare 0.05 keeps somebody who is as good as there from
  // setting off again.
  const gap = reach(world, id, other);
  if (apart > gap + 0.05) goTo(world, id, right(world, other).x - side * gap, part, isFast);
  // Set even when no step was needed, so whoever already stands close still turns to it.
  right(world, id).side = side;
};
/** A way through the air, in a bow. */
const flown = (from: { x: number; y: number }, to: { x: number; y: number }, part: number, high = 0.5) => ({
  x: mix(from.x, to.x, part),
  y: mix(from.y, to.y, part) + high * 4 * part * (1 - part),
});

/** Somebody is lifted, and thrown a long way. */
function hurl(world: World, id: number, other: number, part: number, isWater: boolean) {
  // Up to 0.25 the strong one walks there, until 0.45 the other is lifted, and from 0.5 to 0.85
  // they fly. The short rest between 0.45 and 0.5 shows them held overhead before the throw.
  const [strong, weak] = [right(world, id), right(world, other)];
  near(world, id, other, within(part, 0, 0.25));
  const up = within(part, 0.25, 0.45);
  posed(world, id, part < 0.25 ? 'stand' : part < 0.5 ? 'lift' : part < 0.7 ? 'punch' : 'stand');
  // Until the lifting begins the other one is left as they are, without fear or a changed place.
  if (up <= 0) return;
  posed(world, other, 'recoil', 'fear');
  const over = { x: strong.x, y: world.roles[id]!.high * 0.95 };
  const air = within(part, 0.5, 0.85);
  const end = { x: strong.x + strong.side * 2.6, y: isWater ? -1.2 : 0 };
  // While air is 0 they rise from their own place to above the strong one's head; after that the
  // bow through the air takes over from that same point, so there is no jump between the two.
  Object.assign(weak, air ? flown(over, end, air, 0.3) : { x: mix(weak.x, over.x, up), y: over.y * up }, { z: 1 });
  // Lifting tips them by 80 and the flight adds 200, so they come down at 280, towards the side
  // they are thrown to. On land this is set back to 0 once they lie there, because the lying pose
  // needs no tilt of its own.
  weak.turn = 80 * up * strong.side + 200 * air * strong.side;
  if (isWater) {
    weak.under = -0.12;
    if (air >= 0.85) world.effects.push({ kind: 'splash', x: end.x, y: -0.12, size: 0.9, part: within(part, 0.78, 1) });
  } else if (air >= 1) {
    weak.turn = 0;
    posed(world, other, 'lie', 'asleep');
  }
}

/**
 * Feelings that move the whole body. One that is not in here changes the face and leaves the pose
 * as it was.
 */
const MOVED: Partial<Record<Feeling, 'hold' | 'recoil' | 'offer' | 'ponder' | 'guard'>> = {
  crying: 'hold',
  shout: 'recoil',
  surprise: 'recoil',
  fear: 'recoil',
  laugh: 'hold',
  sing: 'offer',
  thinking: 'ponder',
  anger: 'guard',
};

/**
 * Each play has to give the whole picture for any part, since a moment may be asked for without
 * the ones before it. At part 1 it must leave what lasts. Several effects stop there unless till
 * has reached 1: then the scene ends with the beat, and its last moment still shows them.
 */
export const acting: Partial<Record<Deed, Play>> = {
  throw(world, beat, part) {
    const { what, to = [], way } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    // People and animals are not held like things: they are lifted and hurled, and none of the
    // rules about goals below apply to them.
    if (isPerson(world.roles[what]!) || isAnimal(world.roles[what]!))
      return hurl(world, id, what, part, way === 'water');
    const [goal] = to;
    const thing = right(world, what);
    if (thing.held !== id && part < 0.3) hold(world, id, what);
    if (goal !== undefined) face(world, id, goal);
    if (part < 0.4) {
      posed(world, id, part < 0.2 ? 'offer' : 'lift');
      return;
    }
    // From here on the thing has no owner, so its own place counts. The bow starts at the hand as
    // it is at this moment, and not at one remembered from the release.
    letGo(world, what);
    posed(world, id, part < 0.7 ? 'punch' : 'stand');
    const side = right(world, id).side;
    const from = handOf(world, id, true);
    const target = goal === undefined ? undefined : right(world, goal);
    const isCaught = goal !== undefined && isPerson(world.roles[goal]!) && !beat.isAimed;
    // A person who is to catch it gets it at 0.62. Otherwise it is aimed at the middle of the
    // goal, or lower for fires and things that are open at the top: with a height of 1 that is 0.5
    // for a wall and 0.3 for a cauldron. Without a goal it lands 2.1 ahead.
    const end = target
      ? {
          x: target.x,
          y: isCaught
            ? 0.62
            : target.y +
              world.roles[goal!]!.high * (/fire|well|cauldron|basket|trash/.test(world.roles[goal!]!.name) ? 0.3 : 0.5),
        }
      : { x: from.x + side * 2.1, y: way === 'water' ? -world.drop - 0.3 : 0 };
    // The flight fills 0.4 to 0.78, so at 0.59 it is half way and at the top of its bow. What
    // comes of it has to wait until air is 1.
    const air = within(part, 0.4, 0.78);
    Object.assign(thing, flown(from, end, air));
    thing.z = 2;
    thing.turn = 320 * air * side;
    if (way === 'water') {
      thing.under = -world.drop;
      if (air >= 1)
        world.effects.push({ kind: 'splash', x: end.x, y: -world.drop, size: 0.4, part: within(part, 0.78, 1) });
    }
    if (air < 1) return;
    if (goal !== undefined && beat.isAimed) {
      // It has hit them, and lies before them.
      const down = within(part, 0.78, 0.92) ** 2;
      // It drops from where it hit down to the ground, and from 0.12 to 0.42 in front of them.
      // Down is squared, so the fall gathers speed: after half its time it has covered a quarter
      // of the way.
      Object.assign(thing, { x: end.x - side * 0.3 * (0.4 + down), y: end.y * (1 - down) });
      if (isPerson(world.roles[goal]!) && part < 1) posed(world, goal, 'recoil', 'surprise');
      if (down < 0.2) world.effects.push({ kind: 'dust', ...end, size: 0.2, part: 0.5 });
      return;
    }
    // A catch ends in the same state as a gift: the goal owns the thing and their look shows it.
    if (goal !== undefined && isCaught) hold(world, goal, what);
    else if (goal !== undefined && /fire/.test(world.roles[goal]!.name)) {
      // What falls into a fire is gone.
      thing.seen = 1 - within(part, 0.8, 0.96);
      // The fire flares up to 1.35 of its height and is back to its own size at the end, as the
      // sine is 0 at both ends.
      target!.high *= 1 + 0.35 * Math.sin(within(part, 0.78, 1) * Math.PI);
      if (part < 1) world.effects.push({ kind: 'fire', x: end.x, y: end.y, size: 0.35, part: within(part, 0.78, 1) });
    } else if (goal !== undefined && /^(?:cauldron|well|basket|trashcan|bucket|barrel)$/.test(world.roles[goal]!.name))
      thing.seen = 0;
    else thing.turn = 90;
  },

  take(world, beat, part) {
    const { what, to = [] } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    const thing = right(world, what);
    // The way leads to whoever has it now, else to where it is said to be, else to the thing
    // itself.
    if (thing.held !== id) near(world, id, thing.held ?? to[0] ?? what, within(part, 0, 0.5));
    if (part < 0.5) return;
    if (part < 0.62) {
      // For something low that nobody holds they bend down; out of a hand or from higher up they
      // reach.
      posed(world, id, thing.y < 0.3 && thing.held === undefined ? 'work' : 'reach');
      return;
    }
    // Released before it is taken, so that a former owner ends up with empty hands.
    letGo(world, what);
    hold(world, id, what);
    posed(world, id, part < 1 ? 'offer' : 'stand', 'proud');
  },

  wield(world, beat, part) {
    const { what } = beat;
    for (const id of beat.by) {
      if (what === undefined) continue;
      // They walk to it only if it lies about and can be seen. An unseen thing is simply drawn,
      // and appears in the hand after 0.25.
      if (right(world, what).held !== id && right(world, what).held === undefined && right(world, what).seen > 0)
        near(world, id, what, within(part, 0, 0.3));
      if (part > 0.25) {
        hold(world, id, what);
        posed(world, id, part < 0.4 ? 'offer' : 'reach', 'proud');
      }
    }
  },

  drop(world, beat, part) {
    const { what } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    if (part < 0.25) return hold(world, id, what);
    letGo(world, what);
    const from = handOf(world, id);
    // Squared, as a fall is. At 0.425 half the time is over and down is 0.25: the thing is still
    // at three quarters of the hand's height and has turned by 20.
    const down = within(part, 0.25, 0.6) ** 2;
    const thing = right(world, what);
    Object.assign(thing, {
      x: from.x + 0.1 * right(world, id).side * down,
      y: from.y * (1 - down),
      z: 1,
      turn: 80 * down,
    });
    posed(world, id, 'offer', 'surprise');
  },

  give(world, beat, part) {
    const { what, to = [] } = beat;
    const [id, other] = [beat.by[0], to[0]];
    if (what === undefined || id === undefined || other === undefined) return;
    near(world, id, other, within(part, 0, 0.45));
    face(world, other, id);
    // Both have a hand out from 0.5, and the thing changes owner at 0.66. While the giver is still
    // walking, up to 0.45, a pose they already have is kept, so the walk is not overwritten.
    if (part < 0.66) {
      hold(world, id, what);
      posed(world, id, part < 0.45 ? (right(world, id).look.pose ?? 'offer') : 'offer', 'smile');
      if (part > 0.5) posed(world, other, 'offer', 'smile');
      return;
    }
    letGo(world, what);
    hold(world, other, what);
    posed(world, other, 'offer', 'grin');
  },

  place(world, beat, part) {
    const { what, to = [] } = beat;
    const [id, goal] = [beat.by[0], to[0]];
    if (what === undefined || id === undefined) return;
    if (goal !== undefined) near(world, id, goal, within(part, 0, 0.5));
    if (part < 0.6) return hold(world, id, what);
    letGo(world, what);
    const thing = right(world, what);
    const hand = handOf(world, id);
    // In this play the name stands for a yes or no and hides the imported function, so
    // isPerson(...) cannot be called in here. To place something with a person means to put it in
    // their hand.
    const isPerson = goal !== undefined && world.roles[goal]!.name === 'person';
    if (goal !== undefined && isPerson) return hold(world, goal, what);
    // Without a goal it goes to the ground below the hand. The bow is only 0.05 high, because this
    // is a setting down and not a throw.
    const end = goal === undefined ? { x: hand.x, y: 0 } : { x: right(world, goal).x, y: topOf(world, goal) };
    Object.assign(thing, { ...flown(hand, end, within(part, 0.6, 0.75), 0.05), z: 1 });
    posed(world, id, part < 0.85 ? 'offer' : 'stand');
  },

  doff(world, beat, part) {
    const { what } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    const body = right(world, id);
    if (part < 0.55) {
      posed(world, id, part < 0.2 ? 'stand' : 'up', 'calm');
      return;
    }
    // Owner and look are set together here instead of through hold, since the same step must also
    // bare the head. From then on the thing is in the hand and no longer worn.
    right(world, what).held = id;
    body.look = { ...body.look, pose: 'offer', wears: 'nothing', holds: world.roles[what]!.name };
  },

  don(world, beat, part) {
    const { what } = beat;
    const [id] = beat.by;
    if (what === undefined || id === undefined) return;
    const body = right(world, id);
    // The wearer stays the owner even once it is on their head; that is how letGo can later find
    // them and bare the head. The hand is empty from 0.3, and from 0.5 the 'nothing' is taken off
    // the look again.
    right(world, what).held = id;
    if (part < 0.5)
      body.look = {
        ...body.look,
        pose: part < 0.3 ? 'offer' : 'up',
        wears: 'nothing',
        holds: part < 0.3 ? world.roles[what]!.name : undefined,
      };
    else {
      const { wears: _, holds: __, ...look } = body.look;
      body.look = { ...look, pose: part < 0.65 ? 'up' : 'stand', feel: 'proud' };
    }
  },

  open(world, beat, part) {
    const [goal] = beat.to ?? [];
    if (goal === undefined) return;
    for (const id of beat.by) {
      near(world, id, goal, within(part, 0, 0.4));
      if (part > 0.4 && part < 0.95) posed(world, id, 'reach');
    }
    const thing = right(world, goal);
    // With somebody at it, it waits until they have arrived at 0.4 and reached out. If it opens by
    // itself there is nobody to wait for, and it starts at 0.1.
    thing.open = eased(within(part, beat.by.length ? 0.45 : 0.1, 0.85));
  },

  close(world, beat, part) {
    const [goal] = beat.to ?? [];
    if (goal === undefined) return;
    for (const id of beat.by) {
      near(world, id, goal, within(part, 0, 0.4));
      if (part > 0.4 && part < 0.95) posed(world, id, 'reach');
    }
    // The same timing as for opening, run backwards: it counts as fully open until the hand is
    // there, whatever it was before.
    right(world, goal).open = 1 - eased(within(part, beat.by.length ? 0.45 : 0.1, 0.85));
  },

  kindle(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const id of beat.by) {
      if (goal !== undefined && right(world, goal).held !== id) near(world, id, goal, within(part, 0, 0.4));
      if (part > 0.35 && part < 0.9) posed(world, id, 'reach');
    }
    if (goal === undefined) return;
    const thing = right(world, goal);
    const lit = eased(within(part, 0.5, 0.75));
    // Three ways to be lit. What has a flame of its own merely has it hidden until half way, lamps
    // get a shine, and anything else is set on fire. A name missing from both lists therefore goes
    // up in flames.
    if (BURNS.test(world.roles[goal]!.name)) {
      if (lit < 0.5) thing.look = { ...thing.look, less: ['flame'] };
    } else if (LAMPS.test(world.roles[goal]!.name)) thing.shine = lit;
    else thing.flames = lit;
  },

  snuff(world, beat, part) {
    // With nothing named to put out, whoever the beat is about goes out by itself, and nobody
    // walks or leans.
    const targets = beat.to?.length ? beat.to : beat.by;
    if (beat.to?.length)
      for (const id of beat.by) {
        near(world, id, targets[0]!, within(part, 0, 0.4));
        if (part > 0.4 && part < 0.8) posed(world, id, 'lean');
      }
    const out = within(part, 0.5, 0.7);
    for (const id of targets) {
      const thing = right(world, id);
      const owner = thing.held;
      // A held thing is also named in its owner's look, so that has to change too: 'candle'
      // becomes 'candle!' there once out has passed 0.5, at a part of 0.6.
      if (owner !== undefined && out > 0.5)
        right(world, owner).look = { ...right(world, owner).look, holds: `${world.roles[id]!.name}!` };
      // The smaller of the two, so that snuffing never makes a fire bigger: flames of 0.3 stay 0.3
      // while out is 0.5, and shrink only after 0.7.
      thing.flames = Math.min(thing.flames, 1 - out);
      thing.shine = -out;
      if (out > 0.5) thing.look = { ...thing.look, less: ['flame'] };
    }
  },

  burn(world, beat, part) {
    // Candles only shine.
    if (beat.by.some(id => BURNS.test(world.roles[id]!.name))) {
      // One such thing among them is enough for the whole group to shine instead of burn. The
      // light flickers between 0.45 and 0.55.
      for (const id of beat.by) right(world, id).shine = 0.5 + 0.05 * Math.sin(world.time * 9);
      return;
    }
    // The larger of the two, so that something already ablaze does not die down when this beat
    // begins.
    for (const id of beat.by)
      right(world, id).flames = Math.max(right(world, id).flames, eased(within(part, 0.05, 0.6)));
  },

  burst(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      if (part < 0.3) body.x += 0.02 * Math.sin(world.time * 70) * within(part, 0, 0.3);
      else body.seen = 0;
      // The blast begins at 0.28, just before the body is gone at 0.3, so the vanishing is
      // covered. Its end lies at 1.05, which leaves a little of it at part 1 for a scene that ends
      // here.
      if (part > 0.28 && (part < 1 || beat.till >= 1))
        world.effects.push({
          kind: 'blast',
          x: body.x,
          y: body.y + role.high / 2,
          size: Math.max(0.8, role.high),
          part: within(part, 0.28, 1.05),
        });
    }
  },

  struck(world, beat, part) {
    // Three strikes of 0.2 each, with pauses between them: at 0.35 the first is over, the second
    // is not due before 0.42, and there is no bolt. If nobody is struck it comes down 1.35 beside
    // the first body.
    const strike = [0.12, 0.42, 0.7].find(from => part >= from && part < from + 0.2);
    const [id] = beat.by;
    const role = id === undefined ? undefined : world.roles[id]!;
    const body = id === undefined ? undefined : right(world, id);
    if (strike !== undefined)
      world.effects.push({
        kind: 'bolt',
        x: body ? body.x : (world.bodies[0]?.x ?? 0) + 1.35,
        y: body && role ? body.y + role.high * 0.95 : 0,
        size: 1,
        part: within(part, strike, strike + 0.2),
      });
    // Tall buildings are hit without catching fire; the pattern also finds these words inside
    // longer names.
    if (body && role && !/lighthouse|castle|tower|skyscraper/.test(role.name))
      body.flames = Math.max(body.flames, eased(within(part, 0.5, 0.9)));
  },

  break(world, beat, part) {
    const [goal] = beat.to ?? [];
    if (goal === undefined) return;
    for (const id of beat.by) {
      near(world, id, goal, within(part, 0, 0.4));
      if (part > 0.4 && part < 0.7) posed(world, id, 'punch', 'anger');
    }
    const thing = right(world, goal);
    thing.broken = eased(within(part, beat.by.length ? 0.5 : 0.2, 0.9));
    // Whatever stood on something sinks to the ground as it breaks: from 0.6 it is at 0.3 when
    // half broken, and at 0 when wholly so.
    thing.y *= 1 - thing.broken;
  },

  tip(world, beat, part) {
    const [goal] = beat.to ?? [];
    if (goal === undefined) return;
    const [thing, role] = [right(world, goal), world.roles[goal]!];
    const [id] = beat.by;
    if (id !== undefined) {
      near(world, id, goal, within(part, 0, 0.3));
      if (part < 0.5) isPerson(world.roles[id]!) ? posed(world, id, 'reach') : onTheWay(world, id);
    }
    const side = id === undefined ? 1 : right(world, id).side;
    // Leaning over and falling overlap between 0.42 and 0.5, so it doesn't stop on the edge.
    // Together they turn it by 165 and carry it 0.55 away from whoever pushed, or to the positive
    // side if nobody did.
    const over = eased(within(part, 0.3, 0.5));
    const down = within(part, 0.42, 0.75) ** 2;
    thing.turn += 95 * over * side + 70 * down * side;
    thing.x += side * (0.2 * over + 0.35 * down);
    // It falls from whatever it stands on.
    thing.y = thing.y * (1 - down) + role.wide * 0.3 * over;
    thing.z = 1;
    // Breakable things go to pieces from 0.74 on, just as the fall ends at 0.75.
    if (BRITTLE.test(role.name)) thing.broken = within(part, 0.74, 0.95);
  },

  fight(world, beat, part) {
    const { by, to = [], tool } = beat;
    // Somebody named on both sides is counted once, or they would lunge twice in one moment.
    const group = to.length ? [...by, ...to.filter(id => !by.includes(id))] : by;
    if (to[0] !== undefined && !by.includes(to[0])) near(world, by[0]!, to[0], within(part, 0, 0.3), true);
    for (const [i, id] of group.entries()) {
      // They fight in pairs: 0 with 1, 2 with 3. If one is left over, they take on the one before
      // them, so of three the last goes for 1. Somebody alone has no foe and strikes at the air.
      const foe = group.length > 1 ? group[i % 2 ? i - 1 : i + 1 < group.length ? i + 1 : i - 1] : undefined;
      const body = right(world, id);
      face(world, id, foe);
      // Neighbours are half a turn apart, and only the upper half of the wave counts as a blow. So
      // while one of a pair lunges, the other stands back.
      const turn = Math.sin((world.time * 1.1 + i * 0.5) * 2 * Math.PI);
      const blow = Math.max(0, turn);
      if (part < 1) body.x += body.side * 0.14 * blow;
      if (isPerson(world.roles[id]!)) {
        if (tool === 'magicwand' && foe !== undefined && part > 0.15 && part < 1) {
          const from = handOf(world, id);
          world.effects.push({
            kind: 'magic',
            ...from,
            to: { x: (from.x + right(world, foe).x) / 2, y: from.y },
            size: 0.4,
            part: within(part, 0.15, 0.3),
          });
        }
        const weapon = tool ?? (to.includes(id) ? undefined : undefined);
        body.look = { ...body.look, ...(weapon && { holds: weapon }) };
        posed(world, id, part < 1 ? (body.look.holds ? 'guard' : 'punch') : 'guard', 'anger', part < 1 ? 1.1 : 0);
      } else if (part < 1) {
        body.y += 0.12 * blow;
        body.turn -= body.side * 10 * blow;
        body.look = { ...body.look, gait: 'run' };
        body.pace = 1.4;
      }
      // Sparked by the first of the group alone and near the height of their blow, so a clash
      // flashes up and doesn't glow throughout.
      if (foe !== undefined && i === 0 && blow > 0.82 && part < 1)
        world.effects.push({ kind: 'clash', x: (body.x + right(world, foe).x) / 2, y: 0.72, size: 0.2, part: 0.5 });
    }
  },

  shoot(world, beat, part) {
    const { to = [], tool = 'gun' } = beat;
    for (const id of beat.by) {
      face(world, id, to[0]);
      const body = right(world, id);
      body.look = { ...body.look, holds: body.look.holds ?? tool };
      posed(world, id, 'point', 'anger');
      const from = handOf(world, id, false);
      // Without a foe the shot goes 4 ahead and slightly upwards; with one it is aimed at 0.6 of
      // their height, measured from the ground.
      const target =
        to[0] === undefined
          ? { x: from.x + body.side * 4, y: from.y + 0.1 }
          : { x: right(world, to[0]).x, y: 0.6 * world.roles[to[0]]!.high };
      if (part > 0.35 && part < 0.8)
        world.effects.push({
          kind: 'shot',
          x: from.x + body.side * 0.16,
          y: from.y + 0.12,
          to: target,
          size: tool === 'gun' ? 0 : 1,
          part: within(part, 0.35, 0.8),
        });
    }
  },

  blaze(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      face(world, id, goal);
      if (goal === undefined && part > 0.4)
        world.effects.push({
          kind: 'flames',
          x: body.x + body.side * (role.wide * 0.46 + 1.9),
          y: 0,
          size: 0.9,
          part: within(part, 0.4, 0.9),
        });
      const mouth = { x: body.x + body.side * role.wide * 0.46, y: body.y + role.high * 0.62 };
      const target =
        goal === undefined
          ? { x: mouth.x + body.side * 2, y: Math.max(0, mouth.y - 0.8) }
          : { x: right(world, goal).x, y: right(world, goal).y + 0.4 * world.roles[goal]!.high };
      // The fire swells from 0.12 to 0.25 and dies away over the last tenth. The smaller of the
      // two slopes wins: at 0.95 that is a half, and at 1 nothing is left to draw.
      const power = Math.min(within(part, 0.12, 0.25), 1 - within(part, 0.9, 1));
      if (power > 0)
        world.effects.push({ kind: 'fire', ...mouth, to: target, size: 0.5 + 0.25 * role.high, part: power });
    }
    if (goal !== undefined) {
      // A person shrinks back and is not set alight; anything else catches fire from 0.35, after
      // the breath has reached full power.
      if (isPerson(world.roles[goal]!)) posed(world, goal, 'recoil', 'fear');
      else right(world, goal).flames = Math.max(right(world, goal).flames, eased(within(part, 0.35, 0.8)));
    }
  },

  cast(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const id of beat.by) {
      const body = right(world, id);
      face(world, id, goal);
      body.look = { ...body.look, holds: body.look.holds ?? 'magicwand' };
      posed(world, id, part < 0.2 ? 'offer' : 'point', 'shout');
      const hand = handOf(world, id);
      const target =
        goal === undefined
          ? { x: hand.x + body.side * 1.2, y: hand.y + 0.3 }
          : { x: right(world, goal).x, y: right(world, goal).y + 0.5 * world.roles[goal]!.high };
      if (part > 0.2 && part < 1)
        world.effects.push({
          kind: 'magic',
          x: hand.x + body.side * 0.2,
          y: hand.y + 0.1,
          to: target,
          size: 0.5,
          part: within(part, 0.2, 0.6),
        });
    }
  },

  hug(world, beat, part) {
    const all = [...beat.by, ...(beat.to ?? [])];
    // The first two are the ones who hug; more of them may be named, but they stay as they are.
    // The first walks and the second waits.
    const [one, other] = all;
    if (one === undefined || other === undefined) return;
    const side = right(world, other).x > right(world, one).x ? 1 : -1;
    const gap = isPerson(world.roles[other]!) ? 0.3 : reach(world, one, other) * 0.7;
    goTo(world, one, right(world, other).x - side * gap, within(part, 0, 0.5));
    face(world, one, other);
    face(world, other, one);
    if (part > 0.5) {
      // Somebody under an umbrella keeps an arm out for it instead of closing both.
      for (const id of [one, other])
        posed(world, id, right(world, id).look.holds === 'umbrella' ? 'reach' : 'hug', 'smile');
      right(world, one).z = 1;
      if (part < 1 || beat.till >= 1)
        world.effects.push({
          kind: 'hearts',
          x: (right(world, one).x + right(world, other).x) / 2,
          y: 1.1,
          size: 0.3,
          part: within(part, 0.5, 1),
        });
    }
  },

  dance(world, beat) {
    const all = [...beat.by, ...(beat.to ?? [])];
    for (const [i, id] of all.entries()) {
      const body = right(world, id);
      // In a loop the pace is fitted to its length: over 5 seconds 0.5 would make 2.5 swings,
      // which is rounded to 3, so 0.6 a second. Otherwise the dancers would jump where the loop
      // starts again.
      const turn = world.time * whole(world, 0.5) * 2 * Math.PI;
      posed(world, id, 'dance', 'laugh', whole(world, 1));
      body.x += 0.12 * Math.sin(turn);
      body.y += 0.05 * Math.abs(Math.sin(turn * 2));
      // The first faces the second, and everybody else faces the first. Somebody dancing alone
      // turns from side to side with the swing.
      if (all.length > 1) face(world, id, all[i ? 0 : 1]);
      else body.side = Math.sin(turn) > 0 ? 1 : -1;
      if (!isPerson(world.roles[id]!)) body.turn += 9 * Math.sin(turn * 2);
    }
  },

  perform(world, beat) {
    const { what, tool } = beat;
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const thing = what === undefined ? tool : world.roles[what]!.name;
      if (what !== undefined) right(world, what).held = id;
      if (thing) body.look = { ...body.look, holds: thing };
      posed(world, id, role.isSitting ? 'play' : 'hold', beat.feel ?? 'sing', whole(world, beat.feel ? 0.4 : 1.4));
      // Notes are for music and song: they are left out if the beat has a feeling of its own, or
      // if something is read from a logbook.
      if (!beat.feel && thing !== 'logbook')
        world.effects.push({
          kind: 'notes',
          x: body.x + 0.3 * body.side,
          y: role.isSitting ? 0.8 : 1.05,
          size: 0.3,
          part: 1,
        });
    }
  },

  speak(world, beat) {
    const [other] = beat.to ?? [];
    for (const id of beat.by) {
      face(world, id, other);
      if (beat.tool) right(world, id).look = { ...right(world, id).look, holds: beat.tool };
      // The mouth opens and shuts more than twice a second, while the hands change about every
      // second and a half, so the talk doesn't look like one mechanical movement.
      posed(
        world,
        id,
        Math.sin(world.time * 2.2) > 0 ? 'offer' : 'ease',
        Math.sin(world.time * 15) > 0 ? 'laugh' : 'smile',
      );
    }
    if (other !== undefined) face(world, other, beat.by[0]);
  },

  feel(world, beat, part) {
    const { feel = 'grin', to = [] } = beat;
    for (const id of beat.by) {
      face(world, id, to[0]);
      // The face changes at 0.12 and the body follows at 0.3. Whoever sits keeps their pose, since
      // one from the table would lift them off the seat. The feeling has to last to the end:
      // unplayedIn looks for it there.
      const pose = part < 0.3 || world.roles[id]!.isSitting ? undefined : MOVED[feel];
      posed(
        world,
        id,
        pose ?? right(world, id).look.pose ?? 'stand',
        part > 0.12 ? feel : undefined,
        part > 0.3 && part < 1 ? 0.7 : 0,
      );
      if (!isPerson(world.roles[id]!) && feel === 'fear') right(world, id).x += 0.015 * Math.sin(world.time * 50);
    }
  },

  look(world, beat, part) {
    const [other] = beat.to ?? [];
    for (const id of beat.by) {
      if (part > 0.2) face(world, id, other);
      // Somebody seated just turns their head, or any of the other poses would have them standing.
      const isSeated = world.roles[id]!.isSitting || right(world, id).look.pose === 'sit';
      if (!isSeated)
        posed(
          world,
          id,
          part < 0.3 ? 'stand' : beat.way === 'up' ? 'point' : 'ponder',
          part < 0.3 ? 'calm' : 'surprise',
        );
    }
  },

  turn(world, beat, part) {
    for (const id of beat.by) {
      const body = right(world, id);
      if (beat.pose === 'spin') {
        // The width follows a cosine, so the body seems to go round, and it is seen from behind
        // while that is negative. It is kept at 0.55 or more, so nobody thins to a line.
        const turned = Math.cos(world.time * whole(world, 0.6) * 2 * Math.PI);
        body.look = { ...body.look, turn: turned < 0 ? 'behind' : undefined };
        body.wide *= Math.max(0.55, Math.abs(turned));
        continue;
      }
      // This goes from 1 to -1, and the side flips as it passes 0, when the body is narrowest and
      // the change shows least.
      const turned = Math.cos(Math.PI * eased(within(part, 0.2, 0.5)));
      body.wide *= Math.max(0.4, Math.abs(turned));
      if (turned < 0) body.side = body.side > 0 ? -1 : 1;
      if (part > 0.5) posed(world, id, 'stand', 'surprise');
    }
  },

  pose(world, beat, part) {
    const { pose = 'stand', to = [], feel } = beat;
    for (const id of beat.by) {
      const role = world.roles[id]!;
      const [goal] = to;
      // For these poses one has to be at the place; for others, such as waving, it is enough to
      // face it.
      if (goal !== undefined && /^(?:kneel|sit|rest)$/.test(pose)) near(world, id, goal, within(part, 0, 0.45));
      else face(world, id, goal);
      if (part < 0.35) continue;
      if (pose === 'sit' && goal !== undefined && !isPerson(world.roles[goal]!)) {
        const seat = right(world, goal);
        right(world, id).x = mix(right(world, id).x, seat.x, within(part, 0.45, 0.6));
        // The feet are lifted so that the seat of the body meets the top of the thing: for a top
        // at 0.5 they are at 0.26. On something as low as 0.2 they stay on the ground, and don't
        // go below it.
        right(world, id).y = mix(0, Math.max(0, topOf(world, goal) - SIT), within(part, 0.45, 0.6));
        right(world, id).z = 1;
      }
      // Without anything to sit on they settle on the ground.
      const own = pose === 'sit' && goal === undefined ? 'rest' : pose;
      if (isPerson(role))
        posed(
          world,
          id,
          part < 0.45 && /^(?:kneel|sit|rest|lie)$/.test(pose) ? 'work' : (own as 'stand'),
          feel,
          /^(?:wave|up|point)$/.test(pose) ? 1.4 : 0,
        );
      else if (pose === 'lie' || pose === 'sit' || pose === 'rest')
        right(world, id).look = { ...right(world, id).look, gait: pose === 'lie' ? 'sleep' : 'sit' };
      else right(world, id).turn += 6 * Math.sin(world.time * 7);
    }
  },

  wake(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      if (!isPerson(role)) {
        body.look = { ...body.look, gait: part < 0.4 ? 'sleep' : 'stand' };
        continue;
      }
      // Asleep, startled, then sitting up: the seat is marked only with the last step, as a lying
      // body has none.
      if (part < 0.35) posed(world, id, 'lie', 'asleep');
      else if (part < 0.5) posed(world, id, 'lie', 'surprise');
      else {
        posed(world, id, 'rest', part < 0.7 ? 'tired' : 'calm');
        body.isSeated = true;
      }
    }
  },

  stand(world, beat, part) {
    for (const id of beat.by) {
      const body = right(world, id);
      // Kept before any pose is set, since they may be up on a chair. They come down from it
      // between 0.45 and 0.6: from 0.26 they are at 0.13 half way.
      const from = body.y;
      body.isSeated = part < 0.35;
      if (part < 0.35) posed(world, id, world.roles[id]!.on === undefined ? 'rest' : 'sit');
      else if (part < 0.5) posed(world, id, 'work');
      else posed(world, id, 'stand');
      if (part > 0.45) body.y = mix(from, 0, within(part, 0.45, 0.6));
      if (part > 0.4) body.z = 1;
    }
  },

  work(world, beat, part) {
    const { to = [], tool, pose, way } = beat;
    for (const [i, id] of beat.by.entries()) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const [goal] = to;
      if (goal !== undefined && goal !== id) {
        const isLeft = right(world, id).x <= right(world, goal).x;
        // Somebody alone works from the side they come from. Several are shared out by their
        // order: with the goal at 2 and a reach of 0.5, the first and third stand at 1.5 and the
        // second at 2.5, wherever they came from.
        const side = (i % 2 === 0) === isLeft || beat.by.length === 1 ? (isLeft ? 1 : -1) : isLeft ? -1 : 1;
        goTo(world, id, right(world, goal).x - side * reach(world, id, goal), within(part, 0, 0.2));
        face(world, id, goal);
      }
      if (tool) body.look = { ...body.look, holds: tool };
      if (part > 0.15 && (part < 1 || beat.till >= 1)) {
        posed(world, id, (pose ?? 'reach') as 'reach', 'thinking', 1.3);
        if (!isPerson(role)) body.turn += 5 * Math.sin(world.time * 9);
      }
    }
    // What is being built rises from a tenth of its height to all of it while they work.
    if (way === 'up' && to[0] !== undefined) {
      const made = right(world, to[0]);
      made.high *= mix(0.1, 1, eased(within(part, 0.1, 0.9)));
    }
  },

  eat(world, beat, part) {
    const { what } = beat;
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      // A person takes anything lower than 0.5 in their hand; larger food, and whatever an animal
      // eats, is walked up to.
      if (what !== undefined && world.roles[what]!.high < 0.5 && isPerson(role)) hold(world, id, what);
      else if (what !== undefined) near(world, id, what, within(part, 0, 0.3));
      if (isPerson(role)) posed(world, id, 'eat', 'smile', 1.1);
      else body.look = { ...body.look, gait: 'graze' };
    }
  },

  appear(world, beat, part) {
    for (const id of beat.by) right(world, id).seen = eased(within(part, 0.05, 0.7));
  },
  vanish(world, beat, part) {
    for (const id of beat.by) right(world, id).seen = 1 - eased(within(part, 0.2, 0.85));
  },
  become(world, beat, part) {
    const [one, other] = [beat.by[0], beat.to?.[0]];
    if (one === undefined || other === undefined) return;
    const turned = eased(within(part, 0.35, 0.6));
    right(world, one).seen = 1 - turned;
    // The new one is put exactly where the old one is at this moment, so they fade into each other
    // on one spot, each half seen when turned is 0.5. The magic is strongest at about that time.
    Object.assign(right(world, other), {
      x: right(world, one).x,
      y: right(world, one).y,
      side: right(world, one).side,
      seen: turned,
    });
    if (part < 0.95)
      world.effects.push({
        kind: 'magic',
        x: right(world, one).x,
        y: 0.6,
        size: 0.9,
        part: Math.sin(within(part, 0.1, 0.9) * Math.PI),
      });
  },
  grow(world, beat, part) {
    // Growing starts from half the usual size and ends at 1.7, so the change is larger than the
    // final size alone would show. Shrinking goes from 1 to 0.35. Both sides are scaled alike, to
    // keep the shape.
    const size = beat.way === 'down' ? mix(1, 0.35, eased(part)) : mix(0.5, 1.7, eased(within(part, 0.05, 0.9)));
    for (const id of beat.by) {
      right(world, id).wide *= size;
      right(world, id).high *= size;
    }
  },
  shake(world, beat, part) {
    // Once the beat is over and the scene goes on, the trembling has to stop.
    if (part >= 1 && beat.till < 1) return;
    for (const id of beat.by) right(world, id).turn += 2.4 * Math.sin(world.time * 31);
  },
  glow(world, beat, part) {
    if (beat.pose === 'eyes') {
      for (const id of beat.by) {
        const [role, body] = [world.roles[id]!, right(world, id)];
        face(world, id, beat.to?.[0]);
        posed(world, id, 'stand', 'anger');
        // The eyes sit higher on a person, at 0.87 of the height, than on anything else, at 0.72,
        // where they are also moved forward towards the front of the head.
        const y = body.y + role.high * (isPerson(role) ? 0.87 : 0.72);
        world.effects.push({
          kind: 'eyes',
          x: body.x + body.side * (isPerson(role) ? 0.03 : role.wide * 0.38),
          y,
          size: 0.3 * role.high,
          part: within(part, 0.1, 0.4),
        });
      }
      return;
    }
    for (const id of [...beat.by, ...(beat.to ?? [])]) right(world, id).shine = eased(within(part, 0.05, 0.5));
  },
  surge(world, _, part) {
    if (part < 1) world.effects.push({ kind: 'wave', x: 0, y: 0, size: 1.5, part });
    // The wave rocks every person on the stage, and not just those the beat names. They lean back
    // against the side they face, by 8 at most, at 0.6, and are upright again at 0.85.
    for (const [id, body] of world.bodies.entries())
      if (isPerson(world.roles[id]!) && part > 0.35 && part < 0.85)
        body.turn -= 8 * Math.sin(within(part, 0.35, 0.85) * Math.PI) * body.side;
  },
  howl(world, beat, part) {
    for (const id of beat.by) {
      face(world, id, beat.to?.[0]);
      const role = world.roles[id]!;
      if (isPerson(role)) posed(world, id, 'recoil', 'shout', 0.6);
      else if (isAnimal(role) && part < 0.95) right(world, id).look = { ...right(world, id).look, gait: 'howl' };
    }
  },
};

/** How far above their feet somebody's seat is when they sit. */
export const SIT = 0.24;
/**
 * This and the lists below stand after the table that uses them. That works because the plays read
 * them when they are run, after the module has loaded.
 */
const BURNS = /^(?:candle|campfire|torch|fireplace|jackolantern)$/;
/**
 * Things that give light without an open flame, among them buildings with lit windows. The whole
 * name has to match, so a new kind of lamp must be added here, or kindle would set it on fire.
 */
export const LAMPS =
  /^(?:lantern|paperlantern|lighthouse|streetlamp|desklamp|flashlight|chandelier|house|cottage|castle|window|trafficlight|television|phone)$/;
/**
 * Only these break when tipped over; anything else stays whole where it fell.
 */
const BRITTLE =
  /^(?:vase|glass|bottle|cup|plate|bowl|mirror|wine|jar|egg|crystalball|potion|fishbowl|teapot|window|wineglass)$/;

/** So often a second that a loop ends as it began. */
const whole = ({ total, isLoop }: World, pace: number) =>
  isLoop ? Math.max(1, Math.round(pace * total)) / total : pace;
