import { table } from '../../../kit/table';
import { isAlive } from '../../doers';
import { between, eased, within } from '../../grips';
import { whole } from '../../moment';
import { LONG } from '../breakers';
import { arePremises } from '../premises';
import { type Beat, type Deed, SMOKES } from '../script';
import { IN_PASSING, IN_TURN } from '../stirring';
import { crestAt, slopeAt } from '../wave';
import { isWithin } from '../within';
import {
  canFly,
  endOf,
  eyesOf,
  face,
  handOf,
  isAnimal,
  isPerson,
  isSurfed,
  onTheWay,
  type Play,
  posed,
  right,
  type World,
} from '../world';
import { halved } from './cutting';
import { BRITTLE, BURNS, hold, LAMPS, letGo, near } from './grasp';
import { drinkOf } from './handling';

/** What happens to things and to whoever is changed: it lasts. */

/** So long a flash of lightning is seen, by parts of the storm. */
const BOLT = 0.26;

/** How high the faces are of those who are no people, by parts of their height. */
const FACES = table<Readonly<Record<string, number>>>({
  statue: 0.92,
  snowman: 0.8,
  scarecrow: 0.86,
  mech: 0.9,
  pumpkin: 0.5,
  jackolantern: 0.5,
  teddybear: 0.76,
});

/** Of eyes that light up, where they aren't red. */
const BRIGHT = table<Readonly<Record<string, readonly [number, number, number]>>>({
  blue: [40, 130, 255],
  green: [60, 240, 90],
  yellow: [255, 214, 50],
  gold: [255, 196, 60],
  golden: [255, 196, 60],
  white: [235, 245, 255],
  purple: [180, 80, 255],
  violet: [180, 80, 255],
  pink: [255, 110, 200],
  orange: [255, 140, 40],
});

/** Their heads are closed before. */
const BLOOMS = /^(?:daisy|rose|tulip|sunflower|lily|poppy)$/;
/** Of trees in autumn. */
const LEAVES = [
  [222, 112, 36],
  [236, 168, 52],
  [196, 70, 40],
] as const;
const DRINK = /^(?:cup|wine|milk|glass|bottle|potion|beer|teapot|bowl|vase|bucket)$/;
/** The light of a lighthouse goes round, over the sea and back. */
function beamed(world: World, id: number, strength: number) {
  const [{ x, y }, { high }] = [right(world, id), world.roles[id]!];
  const turn = world.time * whole(0.25, world) * 2 * Math.PI + 0.6;
  const lamp = { x, y: y + 0.86 * high };
  for (const side of [0, Math.PI]) {
    const to = { x: x + 7 * Math.cos(turn + side), y: lamp.y + 0.7 * Math.sin(turn + side) };
    world.effects.push({ kind: 'ray', ...lamp, to, size: 1, part: 0.9 * strength });
  }
}

/** No larger than there is room for. */
const fitting = ({ roles }: World, id: number, box: number) => {
  const size = Math.min(1, (0.85 * roles[box]!.wide) / roles[id]!.wide);
  return { wide: size, high: size };
};

/** A whole land fills what it is in, and whoever or whatever else is in there stands on its floor. */
function standingIn(world: World, id: number, box: number) {
  const [{ wide, high }, own, { x, y, z }] = [world.roles[box]!, world.roles[id]!, right(world, box)];
  const isLand = isWithin(own.name);
  return {
    x,
    z: z + 0.1,
    wide: isLand ? (0.76 * wide) / own.wide : 0.85,
    high: isLand ? (0.88 * high) / own.high : 0.85,
    ...(high > 0.9 && { y: y + 0.03 * high }),
  };
}

/** The light in somebody's hand falls on whoever they point it at. */
function lit(world: World, id: number, what: number, goal: number | undefined, part: number) {
  face(world, id, goal);
  hold(world, id, what);
  posed(world, id, 'point');
  const hand = handOf(world, id);
  const body = right(world, id);
  const other = goal === undefined ? undefined : right(world, goal);
  const to = other
    ? { x: other.x + 0.8 * body.side, y: other.y + 0.6 * world.roles[goal!]!.high }
    : { x: hand.x + 2.4 * body.side, y: hand.y };
  world.effects.push({ kind: 'ray', x: hand.x, y: hand.y, to, size: 1, part: 0.95 * within(part, 0.1, 0.25) });
}

/** So long after its beginning a lamp is lit behind a window, and goes out again for a moment. */
const SWITCHED = [0.3, 0.36, 0.4] as const;
function windowLit(world: World, id: number, part: number) {
  const [on, off, again] = SWITCHED;
  const isOn = (part > on && part < off) || part > again;
  right(world, id).look = { ...right(world, id).look, lamps: isOn ? 'one' : 'none' };
}

/** These are drawn as they are when they are open. */
export const OPENED: readonly string[] = ['musicbox', 'carton'];

/** Somebody opens or closes it, or it does so by itself. */
function swung(isOpening: boolean): Play {
  return (world, beat, part) => {
    const [goal] = beat.to ?? [];
    if (goal === undefined) return;
    for (const id of beat.by) {
      // What they have in their hand is opened as they stand or kneel.
      if (right(world, goal).held === id) continue;
      near(world, id, goal, within(part, 0, 0.3));
      const { high } = world.roles[goal]!;
      if (part > 0.3 && part < 0.95) posed(world, id, right(world, goal).y + high < 0.8 ? 'offer' : 'reach');
    }
    const way = eased(within(part, beat.by.length ? 0.35 : 0.1, 0.7));
    const owner = right(world, goal).held;
    if (owner !== undefined && world.roles[goal]!.name === 'umbrella') {
      posed(world, owner, 'reach');
      const isShut = isOpening === part < 0.4;
      right(world, owner).look = { ...right(world, owner).look, holds: isShut ? 'umbrella!' : 'umbrella' };
      return;
    }
    if (owner !== undefined) {
      // What is in it is in their hand then.
      const found = world.roles.findIndex(({ inside, name }) => inside === goal && !isAlive(name));
      posed(world, owner, right(world, owner).look.pose === 'kneel' ? 'kneel' : 'offer', 'smile');
      if (isOpening && way > 0.5 && found >= 0)
        right(world, owner).look = { ...right(world, owner).look, holds: world.roles[found]!.name };
    }
    const [thing, open] = [right(world, goal), isOpening ? way : 1 - way];
    if (OPENED.includes(world.roles[goal]!.name)) thing.shut = 1 - open;
    thing.open = open;
    // Light falls out of a ship that has no door of its own.
    if (/^(?:spaceship|ufo|rocket|train|bus|truck)$/.test(world.roles[goal]!.name)) thing.shine = 0.7 * open;
    // What lies in it is seen then.
    if (isOpening && world.roles[goal]!.name !== 'door')
      for (const [id, role] of world.roles.entries())
        if (role.inside === goal && !isAlive(role.name) && right(world, id).held === undefined)
          Object.assign(right(world, id), {
            x: thing.x,
            y: thing.y + world.roles[goal]!.high * (SHELVED.test(world.roles[goal]!.name) ? 0.24 : 0.45 + 0.35 * way),
            z: thing.z + 0.1,
            seen: within(way, 0.3, 0.7),
            ...(isWithin(role.name) || world.roles[goal]!.name === 'locker'
              ? standingIn(world, id, goal)
              : fitting(world, id, goal)),
          });
    // Curtains are drawn aside.
    if (world.roles[goal]!.name === 'curtain')
      Object.assign(thing, { wide: 1 - 0.75 * open, x: thing.x - 0.38 * open * world.roles[goal]!.wide });
  };
}

/** How far somebody is past that, as a part of the time in which it shuts behind them. */
function passed(world: World, id: number, part: number) {
  const goer = world.roles[id]!.passedBy;
  if (goer === undefined) return part;
  const [own, body] = [right(world, id), right(world, goer)];
  return within((body.x - own.x) * body.side, 0.1, 0.9);
}

/** Several things do it almost at once, or one after the other. */
const inTurn =
  (play: Play): Play =>
  (world, beat, part) => {
    const goals = beat.to ?? [];
    if (beat.by.length || goals.length < 2) return play(world, beat, part);
    if (beat.told?.includes(IN_PASSING)) {
      for (const goal of goals) play(world, { ...beat, to: [goal] }, passed(world, goal, part));
      return;
    }
    const apart = beat.told?.includes(IN_TURN) ? 0.8 : 0.08;
    for (const [i, goal] of goals.entries())
      play(world, { ...beat, to: [goal] }, within(part, (apart * i) / goals.length, (apart * i) / goals.length + 0.3));
  };

/** How high the water stands that comes in: first below the picture, then up to somebody's knees. */
const [EBB, FLOOD] = [-0.6, 0.42] as const;
const SEA = [58, 138, 168] as const;
const heightOf = ({ high, isBackdrop, isScenery }: World['roles'][number]) => (isBackdrop || isScenery ? 0 : high);

/** Nothing rises out of these: it stands in them. */
const SHELVED = /^(?:fridge|wardrobe|safe|oven)$/;

/** As people say it, and as it is put for the film. */
const isInTurn = ({ told = '' }: Beat) =>
  told.includes(IN_TURN) || /\bone (?:by|after) (?:one|another|the other)\b|\bin turn\b/.test(told);

const ROCKING = /^(?:rockingchair|swing|cradle|bell|rockinghorse)$/;

export const changing: Partial<Record<Deed, Play>> = {
  open: inTurn(swung(true)),
  close: inTurn(swung(false)),

  leaf(world, beat, part) {
    const [book] = beat.to ?? [];
    // What somebody holds before their face shows nobody else its pages.
    if (book === undefined || right(world, book).held !== undefined) return;
    for (const id of beat.by) {
      near(world, id, book, within(part, 0, 0.3));
      if (part > 0.25 && part < 0.95) posed(world, id, right(world, book).y < 0.3 ? 'kneel' : 'reach');
    }
    const turned = beat.by.length
      ? within(part, 0.3, 0.95) * 2
      : part * Math.max(1, Math.round((beat.till - beat.from) * world.total));
    right(world, book).leaf = eased(turned % 1);
  },

  kindle(world, beat, part) {
    const [goal, ...others] = beat.to ?? [];
    for (const id of beat.by) {
      if (goal !== undefined && right(world, goal).held !== id) near(world, id, goal, within(part, 0, 0.3));
      if (part > 0.25 && part < 0.9) posed(world, id, 'reach');
    }
    const lit = eased(within(part, 0.35, 0.55));
    // One after the other.
    for (const [i, id] of others.entries()) {
      const own = within(
        part,
        0.35 + (0.5 * (i + 1)) / (others.length + 1),
        0.5 + (0.5 * (i + 1)) / (others.length + 1),
      );
      if (BURNS.test(world.roles[id]!.name)) {
        if (own < 0.5) right(world, id).look = { ...right(world, id).look, less: ['flame'] };
        else right(world, id).shine = 0.4 * own;
      } else right(world, id).shine = own;
    }
    // Rooms are dark without their lamps.
    if (world.isIndoors && goal === undefined) world.effects = world.effects.filter(({ kind }) => !/^dark/.test(kind));
    if (world.isIndoors && (goal === undefined || !beat.by.length || LAMPS.test(world.roles[goal]!.name)))
      lit < 1 && world.effects.push({ kind: 'dark', x: 0, y: 0, size: 1, part: 1 - lit });
    if (goal === undefined) return;
    const thing = right(world, goal);
    const owner = thing.held;
    if (owner !== undefined) {
      const { name } = world.roles[goal]!;
      const isSmoked = /^(?:cigarette|cigar|tobaccopipe)$/.test(name);
      const body = right(world, owner);
      const { holds: _, ...bare } = body.look;
      // It is between their lips, and no other one in their hand.
      body.look = isSmoked ? bare : { ...bare, holds: lit < 0.5 ? `${name}!` : name };
      if (isSmoked) posed(world, owner, 'eat');
      if (!isSmoked) return;
      const tall = world.roles[owner]!.high;
      const at = { x: body.x + 0.15 * body.side * tall, y: body.y + 0.755 * tall };
      const lips = { x: body.x + 0.065 * body.side * tall, y: body.y + 0.765 * tall };
      if (isSmoked) world.effects.push({ kind: 'rope', ...lips, to: at, size: 0, part: 1, hue: [250, 246, 236] });
      if (lit > 0.1 && lit < 1) world.effects.push({ kind: 'fire', ...at, size: 0.06, part: 0.5 });
      world.effects.push({ kind: 'whiff', ...at, size: 1, part: lit });
      return;
    }
    if (BURNS.test(world.roles[goal]!.name)) {
      if (lit < 0.5) thing.look = { ...thing.look, less: ['flame'] };
    } else if (LAMPS.test(world.roles[goal]!.name)) thing.shine = lit;
    else thing.flames = lit;
  },

  snuff(world, beat, part) {
    // The light of a whole room is nothing that stands there.
    const targets = beat.to ?? beat.by;
    if (beat.to?.length)
      for (const id of beat.by) {
        near(world, id, targets[0]!, within(part, 0, 0.4));
        if (part > 0.4 && part < 0.8) posed(world, id, 'lean');
      }
    if (!world.isIndoors && !targets.length) {
      world.effects.push({ kind: 'blackout', x: 0, y: 0, size: 1, part: within(part, 0.1, 0.85) });
      return;
    }
    const areInTurn = isInTurn(beat);
    if (world.isIndoors && areInTurn && !targets.length) {
      world.effects.push({ kind: 'darkening', x: 0, y: 0, size: 1, part: within(part, 0.04, 0.96) });
      return;
    }
    const outAt = (i: number) =>
      areInTurn && targets.length > 1
        ? within(part, 0.1 + (0.8 * i) / targets.length, 0.16 + (0.8 * i) / targets.length)
        : within(part, 0.5, 0.7);
    if (world.isIndoors && (!targets.length || LAMPS.test(world.roles[targets[0]!]!.name)))
      world.effects.push({ kind: 'dark', x: 0, y: 0, size: 1, part: outAt(targets.length - 1) });
    for (const [i, id] of targets.entries()) {
      const out = outAt(i);
      const thing = right(world, id);
      if (world.roles[id]!.name === 'lighthouse' && out < 1) beamed(world, id, 1 - out);
      const owner = thing.held;
      if (owner !== undefined && out > 0.5)
        right(world, owner).look = { ...right(world, owner).look, holds: `${world.roles[id]!.name}!` };
      thing.flames = Math.min(thing.flames, 1 - out);
      thing.shine = between(thing.shine, -1, out);
      if (out > 0.5) thing.look = { ...thing.look, less: ['flame'] };
    }
  },

  burn(world, beat, part) {
    // All of the place.
    if (beat.way === 'ground') {
      world.effects.push({ kind: 'ablaze', x: 0, y: 0, size: 1, part });
      return;
    }
    // Candles only shine.
    if (beat.by.some(id => BURNS.test(world.roles[id]!.name))) {
      for (const id of beat.by) {
        const [body, { name, high, wide }] = [right(world, id), world.roles[id]!];
        body.shine = 0.5 + 0.05 * Math.sin(world.time * 9);
        if (name !== 'candle')
          world.effects.push({ kind: 'embers', x: body.x, y: body.y + 0.6 * high, size: 1.2 * wide, part: 1 });
      }
      return;
    }
    for (const id of beat.by) {
      const thing = right(world, id);
      const owner = thing.held;
      if (owner === undefined) continue;
      const hand = handOf(world, owner);
      if (part < 1)
        world.effects.push({ kind: 'flames', x: hand.x, y: hand.y, size: 0.34, part: within(part, 0.05, 0.3) });
      posed(world, owner, 'reach', 'thinking');
      if (part < 0.85) continue;
      letGo(world, id);
      thing.seen = 0;
    }
    for (const id of beat.at ? beat.by : []) right(world, id).aflame = beat.at;
    for (const id of beat.by)
      right(world, id).flames = Math.max(right(world, id).flames, eased(within(part, 0.05, 0.6)));
  },

  flicker(world, beat, part) {
    const isOut = Math.sin(world.time * 23) + Math.sin(world.time * 37) > 0.7;
    if (isOut && (part < 1 || beat.till >= 1)) world.effects.push({ kind: 'dark', x: 0, y: 0, size: 1, part: 0.8 });
  },

  eclipse(world, _, part) {
    world.effects.push({ kind: 'eclipse', x: 0, y: 0, size: 1, part: Math.min(1, 1.3 * part) });
  },

  loom(world, _, part) {
    world.effects.push({ kind: 'shade', x: 0, y: 0, size: 1, part });
  },

  burst(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      if (part < 0.3) body.x += 0.02 * Math.sin(world.time * 70) * within(part, 0, 0.3);
      else body.seen = 0;
      if (part > 0.28 && (part < 1 || beat.till >= 1))
        world.effects.push({
          kind: /balloons?$/.test(role.name) && role.high < 1.2 ? 'shreds' : 'blast',
          x: body.x,
          y: body.y + role.high / 2,
          size: Math.max(0.8, role.high),
          part: within(part, 0.28, 1.05),
        });
      const hue = SMOKES[beat.colour ?? ''];
      if (hue && part > 0.3)
        world.effects.push({
          kind: 'cloud',
          x: body.x,
          y: body.y + role.high / 2,
          size: 0.9,
          part: within(part, 0.3, 1),
          hue,
        });
    }
  },

  struck(world, beat, part) {
    // Again and again, out of a dark sky.
    const strike = [0.08, 0.38, 0.68].find(from => part >= from && part < from + BOLT);
    const isOver = part >= 1 && beat.till < 1;
    if (part > 0 && !isOver)
      world.effects.push({ kind: 'dark', x: 0, y: 0, size: 1, part: 0.45 * within(part, 0, 0.08) });
    const [id] = beat.by;
    const role = id === undefined ? undefined : world.roles[id]!;
    const body = id === undefined ? undefined : right(world, id);
    const end = id !== undefined && beat.at ? endOf(world, id, beat.at) : undefined;
    if (strike !== undefined)
      world.effects.push({
        kind: 'bolt',
        x: (end ?? body)?.x ?? (world.bodies[0]?.x ?? 0) + (strike > 0.3 && strike < 0.6 ? -1.7 : 1.9),
        // Behind them all, and not among them.
        y: end?.y ?? (body && role ? body.y + role.high * 0.95 : 0.3),
        size: body ? 1 : 0,
        part: within(part, strike, strike + BOLT),
      });
    if (body && role && !beat.at && /lighthouse|castle|tower|skyscraper/.test(role.name))
      body.smoke = Math.max(body.smoke, within(part, 0.3, 0.6));
    else if (body && role && !beat.at) body.flames = Math.max(body.flames, eased(within(part, 0.5, 0.9)));
  },

  shed(world, beat, part) {
    const [goal] = beat.to ?? [];
    if (goal === undefined || !beat.at) return;
    for (const id of beat.by) {
      near(world, id, goal, within(part, 0, 0.4));
      if (part > 0.4 && part < 0.7) posed(world, id, 'punch', 'anger');
    }
    if (beat.pose === 'petals') {
      const [flower, role] = [right(world, goal), world.roles[goal]!];
      const hue =
        Object.entries(SMOKES).find(([colour]) => role.told.includes(colour))?.[1] ?? ([226, 60, 96] as const);
      if (role.high > 1) {
        // A tree has many, and keeps its crown.
        for (let i = 0; i < 7; i++) {
          const isPaper = arePremises(role.name) || role.name === 'house';
          // Whoever stands before the door isn't covered by it.
          const x = flower.x + role.wide * (isPaper ? (i % 2 ? 1 : -1) * (0.24 + 0.05 * i) : 0.13 * (i - 3));
          const own = (part * 1.6 + i / 7) % 1;
          const y = flower.y + role.high * (0.55 + 0.06 * (i % 4));
          const tone = LEAVES[i % LEAVES.length]!;
          world.effects.push({
            kind: isPaper ? 'papers' : 'petals',
            x,
            y,
            ...(isPaper && { z: flower.z }),
            to: { x, y: flower.y },
            size: (isPaper ? 0.12 : 0.5) * role.wide,
            part: own,
            hue: tone,
          });
        }
        return;
      }
      const head = { x: flower.x, y: flower.y + 0.8 * role.high * flower.high };
      world.effects.push({ kind: 'petals', ...head, to: { x: flower.x, y: flower.y }, size: role.wide, part, hue });
      // There is less and less of it.
      const left = 1 - 0.3 * part;
      Object.assign(flower, { wide: flower.wide * left });
      return;
    }
    right(world, goal).shed = {
      at: beat.at,
      part: within(part, beat.by.length ? 0.5 : 0.15, 0.95),
      isUp: beat.way === 'air',
    };
  },

  break(world, beat, part) {
    const [goal] = beat.to ?? [];
    if (goal === undefined) return;
    if (beat.pose === 'halves') return halved(world, beat, goal, part);
    for (const id of beat.by) {
      near(world, id, goal, within(part, 0, 0.4));
      if (beat.tool) right(world, id).look = { ...right(world, id).look, holds: beat.tool };
      if (part > 0.28 && part < 0.7) posed(world, id, part < 0.45 ? 'lift' : 'punch', 'anger');
    }
    const thing = right(world, goal);
    const [owner] = beat.by;
    // Over the head with it, and on the ground it is in pieces.
    if (owner !== undefined && thing.held === owner) {
      if (part < 0.5) return posed(world, owner, part < 0.25 ? 'hold' : 'lift', 'anger');
      letGo(world, goal);
      const { x, side } = right(world, owner);
      Object.assign(thing, { x: x + 0.55 * side, y: 0, z: 1, turn: 70 });
    }
    thing.broken = within(part, beat.by.length ? 0.5 : 0.12, beat.by.length ? 0.8 : 0.45);
    // What lies on a table breaks there.
    if (world.roles[goal]!.on === undefined) thing.y *= 1 - thing.broken;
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
    const over = eased(within(part, 0.3, 0.5));
    const down = within(part, 0.42, 0.75) ** 2;
    thing.turn += 95 * over * side + 70 * down * side;
    thing.x += side * (0.2 * over + 0.35 * down);
    // It falls from whatever it stands on.
    thing.y = thing.y * (1 - down) + role.wide * 0.3 * over;
    thing.z = 1;
    if (BRITTLE.test(role.name)) thing.broken = within(part, 0.74, 0.95);
    if (over > 0.4 && part < 1 && DRINK.test(role.name))
      world.effects.push({
        kind: 'drops',
        x: thing.x,
        y: thing.y + 0.1,
        to: { x: thing.x + 0.3 * side, y: 0 },
        size: 0.3,
        part: within(part, 0.4, 0.9),
        hue: drinkOf(role.told),
      });
  },

  appear(world, beat, part) {
    for (const id of beat.by) {
      const { inside, on, name } = world.roles[id]!;
      // It opens above everybody, with light behind it.
      if (name === 'skycrack') {
        const wide = eased(within(part, 0.04, 0.75));
        const flash = 0.5 + 0.1 * Math.sin(world.time * 9);
        const below = world.roles.findIndex((role, one) => one !== id && !role.isHidden && !role.isBackdrop);
        if (below >= 0) right(world, id).x = right(world, below).x + 0.3;
        Object.assign(right(world, id), { y: 0.85, z: -2, wide: 0.1 + 0.9 * wide, high: 0.5 + 0.5 * wide });
        Object.assign(right(world, id), { seen: within(part, 0.03, 0.1), shine: flash * wide });
        continue;
      }
      const door = inside === undefined || on !== undefined ? undefined : right(world, inside);
      if (door) Object.assign(right(world, id), standingIn(world, id, inside!));
      // One after the other, as their doors are opened.
      const late = 0.8 * Number(beat.pose ?? 0);
      const come = eased(within(part, 0.05 + late, late + (door ? 0.25 : 0.7)));
      // It may be seen since that was opened.
      right(world, id).seen = door ? Math.max(right(world, id).seen, come) : come;
    }
  },

  vanish(world, beat, part) {
    for (const id of beat.by) {
      if (beat.pose === 'melt') {
        // Lower and broader, until only water is left.
        const [body, down] = [right(world, id), within(part, 0.05, 0.92) ** 1.2];
        const { wide, high } = world.roles[id]!;
        world.effects.push({ kind: 'pool', x: body.x, y: body.y, size: wide * (0.2 + 1.1 * down), part: down });
        Object.assign(body, {
          high: body.high * (1 - 0.9 * down),
          wide: body.wide * (1 + 0.3 * Math.sin(down * Math.PI * 0.8)) * (1 - 0.25 * down),
          turn: body.turn + 5 * Math.sin(down * 9) * (1 - down) * Math.min(1, high),
          seen: 1 - within(part, 0.88, 0.98),
        });
        continue;
      }
      right(world, id).seen = 1 - eased(within(part, 0.2, 0.85));
      const cloud = { kind: 'dust' as const, x: right(world, id).x, y: 0.3, size: 0.6 };
      if (isPerson(world.roles[id]!) && part < 1) world.effects.push({ ...cloud, part: within(part, 0.2, 1) });
    }
  },

  become(world, beat, part) {
    const [one, other] = [beat.by[0], beat.to?.[0]];
    if (one === undefined || other === undefined) return;
    if (beat.pose) {
      const isDone = part > 0.55;
      const body = right(world, one);
      if (part > 0.12 && !isDone) {
        posed(world, one, 'ponder', 'thinking', 0.8);
        if (beat.tool) body.look = { ...body.look, holds: beat.tool };
      }
      const { x, y, z, side, held } = body;
      Object.assign(right(world, other), { x, y, z, side, held, seen: isDone ? 1 : 0 });
      if (isDone) {
        body.seen = 0;
        posed(world, other, part < 0.95 ? 'offer' : 'stand', 'smile');
      }
      return;
    }
    const turned = eased(within(part, 0.35, 0.6));
    // What is in somebody's hands stands before them after that.
    const owner = right(world, one).held;
    if (owner !== undefined && turned > 0) {
      letGo(world, one);
      Object.assign(right(world, one), { x: right(world, owner).x + 0.9 * right(world, owner).side, y: 0 });
    }
    right(world, one).seen *= 1 - turned;
    Object.assign(right(world, other), {
      x: right(world, one).x,
      // Bats and birds don't walk.
      y:
        canFly(world.roles[other]!) && world.roles[other]!.high < 1
          ? Math.max(0.8, right(world, one).y)
          : // A bat that becomes somebody stands there.
            canFly(world.roles[one]!) && isPerson(world.roles[other]!) && world.ground === 'flat'
            ? 0
            : right(world, one).y,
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
    for (const id of beat.by) {
      // A flower has to be seen.
      const most = world.roles[id]!.high < 0.3 ? 3.4 : 1.7;
      const size =
        beat.way === 'down' ? between(1, 0.35, eased(part)) : between(0.5, most, eased(within(part, 0.05, 0.9)));
      right(world, id).wide *= size;
      right(world, id).high *= size;
      if (beat.pose === 'sprout') right(world, id).seen = within(part, 0, 0.08);
      if (beat.way !== 'down' && BLOOMS.test(world.roles[id]!.name))
        right(world, id).furled = between(0.24, 1, eased(within(part, 0.25, 0.9)));
    }
  },

  shake(world, beat, part) {
    if (part >= 1 && beat.till < 1) return;
    for (const id of beat.by)
      if (beat.pose === 'tail')
        // From in front nobody sees it.
        Object.assign(right(world, id), { wag: 1, look: { ...right(world, id).look, gait: 'walk' } });
      // To and fro, as if somebody sat there.
      else if (ROCKING.test(world.roles[id]!.name)) right(world, id).turn += 13 * Math.sin(world.time * 3.4);
      else right(world, id).turn += 2.4 * Math.sin(world.time * 31);
  },

  glow(world, beat, part) {
    if (beat.pose === 'eyes') {
      if (part >= 1 && beat.till < 1) return;
      for (const id of beat.by) {
        const [role, body] = [world.roles[id]!, right(world, id)];
        face(world, id, beat.to?.[0]);
        posed(world, id, 'stand', 'anger');
        const at = isPerson(role)
          ? eyesOf(world, id)
          : {
              x: body.x + (isAnimal(role) ? body.side * role.wide * 0.38 : 0),
              y: body.y + (FACES[role.name] ?? 0.72) * role.high,
            };
        world.effects.push({
          kind: 'eyes',
          ...at,
          hue: BRIGHT[beat.colour ?? ''],
          size: (isAnimal(role) ? 0.3 : 0.22) * Math.min(1.4, role.high),
          part: within(part, 0.1, 0.4),
        });
      }
      return;
    }
    if (beat.pose === 'window') {
      for (const id of beat.by) windowLit(world, id, part);
      return;
    }
    if (beat.what !== undefined) {
      for (const id of beat.by) lit(world, id, beat.what, beat.to?.[0], part);
      return;
    }
    if (beat.pose === 'ray') {
      for (const id of beat.by)
        for (const goal of beat.to ?? []) {
          const own = right(world, id);
          const from = { x: own.x, y: own.y + 0.3 * world.roles[id]!.high };
          world.effects.push({ kind: 'ray', ...from, whom: goal, size: 1, part: within(part, 0.05, 0.3) });
        }
      return;
    }
    const shine = world.isLoop
      ? 0.6 + 0.2 * Math.sin((2 * Math.PI * 2 * world.time) / world.total)
      : eased(within(part, 0.05, 0.5));
    const isDark = beat.pose === 'blink' && Math.sin(2 * Math.PI * whole(0.9, world) * world.time) < 0;
    for (const id of [...beat.by, ...(beat.to ?? [])]) {
      // Only its lamp shines, and not all of the tower.
      if (world.roles[id]!.name === 'lighthouse') beamed(world, id, shine);
      // A flame that flickers doesn't go out.
      else if (BURNS.test(world.roles[id]!.name)) right(world, id).shine = 0.3 * shine;
      else right(world, id).shine = isDark ? 0 : shine;
    }
  },

  surge(world, { pose, to = [] }, part) {
    if (pose === 'tide') {
      const wide = Math.max(0.6, ...to.map(id => world.roles[id]!.wide));
      // It has to be read first.
      const come = within(part, 0.22, 1);
      if (part < 1) world.effects.push({ kind: 'tide', x: 0, y: 0, size: 0.36 * wide, part: come });
      // Below the water it is washed away.
      for (const id of to) right(world, id).seen *= 1 - within(come, 0.3, 0.42);
      return;
    }
    if (pose === 'rising') {
      const tallest = Math.max(
        0.3,
        ...world.bodies.map(({ seen }, id) => (seen > 0.5 ? heightOf(world.roles[id]!) : 0)),
      );
      const level = EBB + (Math.min(FLOOD, 0.55 * tallest) - EBB) * Math.min(1, 1.3 * part);
      const phase = 1 + world.time * whole(0.36, world);
      world.effects.push({ kind: 'breakers', x: 0, y: level, size: 1, part: phase, hue: SEA });
      // What it takes with it is gone once it is covered.
      for (const id of to) {
        const body = right(world, id);
        Object.assign(body, { x: body.x - 0.5 * within(part, 0.5, 1), turn: body.turn + 14 * within(part, 0.5, 0.8) });
        body.seen *= 1 - within(part, 0.72, 0.9);
      }
      return;
    }
    if (pose === 'breakers') {
      const phase = world.time * whole(0.36, world);
      world.effects.push({ kind: 'breakers', x: 0, y: 0, size: 1, part: 1 + phase });
      for (const id of to) {
        const [{ x }, { high, wide }] = [right(world, id), world.roles[id]!];
        // As each wave gets there.
        const own = (((phase - (x - 0.3 * wide) / LONG) % 1) + 1) % 1;
        const size = Math.min(1.1, 0.4 + 0.45 * high);
        if (own < 0.75) world.effects.push({ kind: 'foam', x: x - 0.25 * wide, y: 0, size, part: own / 0.75 });
      }
      return;
    }
    const surfer = world.roles.findIndex(isSurfed);
    if (surfer >= 0) {
      // Up on its crest, and along with it.
      const [body, size, wave] = [right(world, surfer), 1.1, 0.5 + 0.3 * part];
      world.effects.push({ kind: 'wave', x: body.x, y: 0, size, part: wave });
      const lift = Math.max(0, size * (crestAt(wave) * slopeAt(1.7 * part - 0.9)) - 0.12);
      body.y += lift;
      if (body.under !== undefined) body.under += lift;
      body.turn += 10 * Math.sin(2 * Math.PI * part);
      return;
    }
    // As high as it has to be for whoever is there.
    const tall = Math.max(0.3, ...world.bodies.map(({ seen }, id) => (seen > 0.5 ? world.roles[id]!.high : 0)));
    if (part < 1) world.effects.push({ kind: 'wave', x: 0, y: 0, size: Math.min(1.5, 1.5 * tall), part });
    for (const [id, body] of world.bodies.entries())
      if (isPerson(world.roles[id]!) && part > 0.35 && part < 0.85)
        body.turn -= 8 * Math.sin(within(part, 0.35, 0.85) * Math.PI) * body.side;
  },
};
