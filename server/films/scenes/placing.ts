import { isAlive } from '../doers';
import { bodyOf, DROPS, stilled } from './bodies';
import { ranked } from './deeds/battling';
import { siegeOf } from './deeds/besetting';
import { HEADWEAR, isOwnPicture, SIT } from './deeds/grasp';
import { LYING } from './deeds/handling';
import { chasedToEdge } from './gorge';
import { isTree } from './parts';
import { sillOf } from './premises';
import { HUNG } from './reflections';
import { CARRIER, spotOf } from './relating';
import type { Deed, Role, Script } from './script';
import { worldAt } from './staging';
import { putAshore } from './towpath';
import { FLYING } from './verbs/told';
import {
  type Body,
  canFly,
  EDGE,
  FLIGHT,
  GAP,
  isAnimal,
  isPerson,
  isSmallBeast,
  isSteep,
  reach,
  topOf,
  type World,
  widthOf,
} from './world';
import { writingFor } from './writings';

/** Sets everybody out before a film begins. */

/** Between whoever does it and whom it is done to, before it begins. */
const GAPS: Partial<Record<Deed, number>> = {
  approach: 1.6,
  hop: 0.9,
  enter: 1.6,
  take: 0.4,
  throw: 1.1,
  kick: 1.8,
  swoop: 1.2,
  pelt: 1.9,
  leap: 1,
  chase: 1.1,
  crash: 2,
  shoot: 1.3,
  blaze: 1.1,
  cast: 1,
  fight: 0.5,
  strike: 0.6,
  open: 0.35,
  board: 1.2,
  give: 0.45,
  hug: 0.9,
  speak: 0.35,
  look: 0.6,
  shelter: 0.2,
};

/** How wide it is above them, in grown people. */
const SKY = 4.2;
const isTouched =
  (id: number) =>
  ({ deed, by, to = [] }: Script['beats'][number]) =>
    by.includes(id) || (deed !== 'look' && to.includes(id));
const ON_FOOT = /^(?:go|approach|leave|arrive|chase|climb|hop|fight|dance)$/;

/** Between two who run towards each other. */
const MEETING = 3.4;
/** So far behind everybody is the end of a room. */
const AT_WALL = -3.4;

/** Whoever is under a tree is near its trunk. */
const UNDER_CROWN = 0.75;
const isCrowned = ({ name, high }: Role) => high > 1.4 && isTree(name);

export function setOut(told: Script, total = 5): Body[] {
  // What has been done by then, also where it is undone again.
  const script = { ...told, isLoop: false };
  const isStation = /\b(?:station|platform)\b/.test(script.setting);
  const { roles, beats, ground } = script;
  const bodies = roles.map(role => bodyOf(role, ground));
  for (const { by, to = [] } of beats.filter(({ pose }) => pose === 'window'))
    for (const id of [...by, ...to]) bodies[id]!.look.lamps = 'none';
  /** Whoever is followed has a long way to go. */
  const gapFor = ({ deed, by, to = [] }: Script['beats'][number]) => {
    if (deed === 'approach' && by.includes(script.followed ?? -1)) return roles[by[0]!]!.mount ? 7 : 3.6;
    const gap = GAPS[deed];
    return gap && [...by, ...to].every(id => isSmallBeast(roles[id]!)) ? gap * 0.5 : gap;
  };
  const placed = new Set<number>();
  const put = (id: number, x: number, side?: 1 | -1) => {
    if (placed.has(id)) return;
    placed.add(id);
    bodies[id]!.x = x;
    if (side) bodies[id]!.side = side;
  };
  const leftOf = (id: number) => crowdedAt(bodies, placed, roles, 'stay') - roles[id]!.wide / 2;
  /** Nobody stands in a fire, nor in somebody. */
  const free = (id: number, wanted: number, side: number) => {
    const isTaken = (x: number) =>
      [...placed].some(
        one =>
          bodies[one]!.held === undefined &&
          bodies[one]!.z >= 0 &&
          !roles[one]!.isHidden &&
          !roles[one]!.isBackdrop &&
          Math.abs(bodies[one]!.x - x) < 0.42 * (widthOf(roles[one]!) + widthOf(roles[id]!)),
      );
    let x = wanted;
    for (let i = 0; i < 20 && isTaken(x); i++) x += 0.2 * side;
    return x;
  };
  const rightmost = () =>
    Math.max(
      ...[...placed].flatMap(id => (bodies[id]!.held === undefined ? bodies[id]!.x + widthOf(roles[id]!) / 2 : [])),
    );
  /** Somebody stands there already, and not only what they have with them. */
  const isTaken = () => [...placed].some(id => bodies[id]!.held === undefined);
  /** What it lies on, and that lies on. */
  const baseOf = (id: number, most = 4): number =>
    roles[id]!.on === undefined || !most ? id : baseOf(roles[id]!.on!, most - 1);
  const isBusy = (id: number) => beats.some(({ by }) => by.includes(id));
  const isLarge = ({ high, name, wide }: Role) => name !== 'person' && Math.max(high, wide * 0.8) >= 1.25;

  for (const [id, role] of roles.entries()) {
    if (role.inside !== undefined || role.isBuried) {
      placed.add(id);
      bodies[id]!.seen = 0;
    }
    const owner = role.heldBy ?? role.wornBy;
    if (role.isBackdrop || role.aboard !== undefined) placed.add(id);
    if (role.isHidden || role.isTool || owner !== undefined) {
      placed.add(id);
      if (owner === undefined) bodies[id]!.seen = 0;
      else {
        bodies[id]!.held = owner;
        if (role.wornBy === owner && isPerson(roles[owner]!) && !isOwnPicture(script, id) && role.name in HEADWEAR)
          bodies[owner]!.look.wears = HEADWEAR[role.name];
        if (role.heldBy !== undefined && !isOwnPicture(script, id)) {
          bodies[owner]!.look.holds = role.name;
          for (const [one, { noun }] of role.isEach ? roles.entries() : [])
            if (noun === roles[owner]!.noun) bodies[one]!.look.holds ??= role.name;
        }
      }
    }
  }
  // Whoever comes down the stairs begins above.
  if (isSteep(ground))
    for (const { deed, by, way } of beats)
      for (const [k, id] of /^(?:climb|fall)$/.test(deed) ? by.entries() : [])
        put(id, deed === 'fall' || way === 'down' ? FLIGHT.to + 0.35 + 0.8 * k : FLIGHT.from - 0.5 - 0.8 * k, 1);
  for (const { deed, by, to = [] } of beats)
    if (deed === 'battle')
      for (const [ids, side] of [
        [by, 1],
        [to, -1],
      ] as const)
        for (const [nth, id] of ids.entries()) {
          placed.add(id);
          Object.assign(bodies[id]!, ranked(nth, side));
        }
  for (const [i, beat] of beats.entries()) {
    const [doer] = beat.by;
    const { to = [], what } = beat;
    const siege = beat.deed === 'fight' ? siegeOf(beat) : undefined;
    if (siege && [siege.one, ...siege.many].every(id => !placed.has(id) && roles[id]!.on === undefined)) {
      // They come from both sides.
      const far = (k: number) =>
        0.8 + reach({ roles } as World, siege.one, siege.many[k]!) + (k >> 1) * (0.4 + widthOf(roles[siege.many[k]!]!));
      const middle = isTaken() ? rightmost() + far(siege.many.length - 1) + 0.5 : 0;
      put(siege.one, middle, 1);
      // Whoever gets a blow later is within reach.
      const isHit = (id: number) => beats.some(({ deed, to }) => deed === 'strike' && to?.includes(id));
      const nearest = siege.many.toSorted((a, b) => Number(isHit(b)) - Number(isHit(a)));
      for (const [k, id] of nearest.entries()) put(id, middle + (k % 2 ? -1 : 1) * far(k), k % 2 ? 1 : -1);
    }
    const others = [...to, ...(what === undefined ? [] : [what])];
    const known = others.find(id => placed.has(id) && bodies[id]!.held === undefined);
    const afterOthers = () => worldAt({ ...script, beats: beats.slice(0, i) }, bodies, total, total, 2);
    const before = /^(?:leap|appear)$/.test(beat.deed) ? afterOthers() : undefined;
    for (const [k, id] of beat.by.entries()) {
      if (placed.has(id) || roles[id]!.isCrowd) continue;
      const base = roles[id]!.on;
      if (base !== undefined) put(base, placed.size ? leftOf(base) : 0);
      // Everybody out of a grave of their own.
      const hole = beat.deed === 'emerge' ? to[k] : undefined;
      if (hole !== undefined) {
        put(hole, k * 1.1);
        put(id, bodies[hole]!.x + 0.1);
        bodies[id]!.z = 1;
        continue;
      }
      if (base !== undefined) {
        put(id, bodies[base]!.x);
        continue;
      }
      // Whoever walks away from it has it behind them.
      const isLeft = beat.deed === 'burst' && beats.some(({ deed, from }) => deed === 'go' && from === beat.from);
      if (isLeft && placed.size) put(id, crowdedAt(bodies, placed, roles, 'stay') - roles[id]!.wide * 0.3);
      // What is dug up lies before whoever digs.
      const digger = /^(?:emerge|sink)$/.test(beat.deed) ? beats[i - 1] : undefined;
      if (digger?.tool === 'shovel') put(id, bodies[digger.by[0]!]!.x + 0.5 + widthOf(roles[id]!) / 2);
      const behind = roles[id]!.behind;
      // Nobody is behind a tree before they hide there.
      const isHideout = beats.some(one => one.deed === 'hide' && behind !== undefined && one.to?.includes(behind));
      const near = roles[id]!.beside ?? (isHideout ? undefined : behind);
      // What they stand beside is there before them.
      if (near !== undefined && !roles[near]!.isCrowd)
        put(
          near,
          placed.size ? crowdedAt(bodies, placed, roles, beat.deed) + 2.4 : 0.5,
          isAlive(roles[near]!.name) ? -1 : 1,
        );
      const other = near ?? known;
      const gap = (gapFor(beat) ?? 0.4) + (other === undefined ? 0 : reach({ roles } as World, id, other));
      const first = k ? bodies[beat.by[0]!]!.x : undefined;
      const apart =
        beat.pose === 'meet' || isMutual(beat)
          ? MEETING + (isMutual(beat) ? widthOf(roles[id]!) : 0)
          : beat.deed === 'shelter'
            ? 0.95
            : /^(?:go|chase|approach)$/.test(beat.deed)
              ? -Math.max(roles[id]!.high < 0.5 ? 0.3 : 0.75, widthOf(roles[id]!) * 1.08)
              : beats.some(({ deed }) => deed === 'shoot' || deed === 'pelt')
                ? 2
                : !isAlive(roles[id]!.name) && roles[id]!.high < 0.45
                  ? 0.44
                  : Math.max(0.85, 0.25 + reach({ roles } as World, beat.by[0]!, id));
      if (first !== undefined)
        put(
          id,
          apart < 0 ? first + apart * k : free(id, first + apart * k, 1),
          beat.pose === 'meet' || isMutual(beat) ? -1 : undefined,
        );
      // Beside where they are by then, and in front of them.
      else if (before && other !== undefined) {
        const side = before.bodies[other]!.side * (roles[id]!.behind === other ? -1 : 1);
        put(
          id,
          before.bodies[other]!.x + side * gap,
          (before.bodies[other]!.side * (beat.deed === 'appear' ? 1 : -1)) as 1,
        );
      } else if (other !== undefined && placed.has(other)) put(id, bodies[other]!.x - gap, 1);
      else if (isLarge(roles[id]!) && !isAnimal(roles[id]!) && !roles[id]!.mount && roles.some(isPerson)) {
        // Trains stand behind people, and not all of them.
        put(id, isTaken() ? rightmost() + widthOf(roles[id]!) / 2 : 0);
        if (placed.size > 1) bodies[id]!.z = -1;
      } else put(id, crowdedAt(bodies, placed, roles, beat.deed));
    }
    // Where they are by then is where whatever comes next has to be.
    const now = afterOthers();
    const own = doer === undefined ? undefined : now.bodies[doer]!;
    const [target] = to;
    if (beat.deed === 'kick' && what !== undefined && own) {
      put(what, own.x + 0.6 * own.side);
      if (target !== undefined) put(target, own.x + 3 * own.side);
    }
    for (const [k, id] of others.entries()) {
      if (placed.has(id)) continue;
      const role = roles[id]!;
      const seat = role.on === undefined ? undefined : roles[role.on]!;
      // Whoever sits at a desk is there with it.
      if (seat?.beside !== undefined && !placed.has(seat.beside) && /^(?:desk|table)$/.test(roles[seat.beside]!.name)) {
        const x = (own?.x ?? 0) + (own?.side ?? 1) * (1.5 + reach(now, doer ?? id, id));
        put(role.on!, x);
        put(id, x, 1);
        put(seat.beside, x + 0.3 + roles[seat.beside]!.wide / 2);
        bodies[seat.beside]!.z = 1;
        continue;
      }
      if (role.beside !== undefined && /^(?:chair|stump)$/.test(role.name) && placed.has(role.beside)) {
        put(id, bodies[role.beside]!.x - 0.62);
        continue;
      }
      const side = beat.deed === 'chase' ? 1 : (own?.side ?? 1);
      const isRaised =
        own !== undefined &&
        beat.deed !== 'chase' &&
        // Whoever looks up at a dragon stands on the ground.
        (isPerson(role) ? own.y > 0.8 && isPerson(roles[doer!]!) && !canFly(roles[doer!]!) : own.y > 0.2) &&
        (role.high < 0.5 || isPerson(role)) &&
        !canFly(role);
      const stood = doer === undefined ? undefined : roles[doer]!.on;
      const gap =
        doer === undefined
          ? 0
          : isRaised
            ? 0.42
            : (role.isFloating ? 0.25 : (gapFor(beat) ?? 0.5)) +
              reach(now, doer, id) +
              (stood === undefined ? 0 : roles[stood]!.wide / 2) +
              // From high up it goes further.
              (/^(?:blaze|shoot|cast)$/.test(beat.deed) ? 0.7 * own!.y : 0);
      const base = baseOf(id);
      // Whoever sits at a desk has their knees below it.
      if (beat.pose === 'play') {
        put(base, (own?.x ?? 0) + roles[base]!.wide / 2 + 0.12);
        bodies[base]!.z = 2;
        put(id, bodies[base]!.x);
        continue;
      }
      // Nobody hides behind a tree that stands before a house.
      const isBlocked = beat.deed === 'hide' && roles.some(({ frames }) => frames !== undefined && placed.has(frames));
      if (isBlocked) put(id, Math.min(...[...placed].map(one => bodies[one]!.x)) - 0.9);
      const far = base === id ? gap : gap + roles[base]!.wide / 2;
      if (base !== id) put(base, (own?.x ?? 0) + side * far);
      put(
        id,
        isRaised || base !== id || !isAlive(role.name)
          ? (own?.x ?? 0) + side * far + k * 0.6
          : free(id, (own?.x ?? 0) + side * far + k * 0.6, side),
        isAlive(role.name) && beat.deed !== 'chase' ? (-side as 1) : undefined,
      );
      if (isRaised) bodies[id]!.y = own.y;
      // The tree below which they stand.
      const tree = role.beside;
      if (tree !== undefined && !placed.has(tree) && !isAlive(roles[tree]!.name)) {
        put(tree, bodies[id]!.x + 0.5 * side);
        bodies[tree]!.z = -1;
      }
      if (isLarge(role) && !isAnimal(role)) bodies[id]!.z = -1;
    }
  }
  // Whoever is only there stands where there is room, and what is large behind them all.
  const still = roles.flatMap((role, id) =>
    !placed.has(id) && !role.isCrowd && role.beside === undefined && role.on === undefined && role.behind === undefined
      ? id
      : [],
  );
  for (const [i, id] of still.entries()) {
    const role = roles[id]!;
    // Whoever waits for a train stands before it.
    const there = [...placed].filter(
      one =>
        bodies[one]!.held === undefined &&
        !roles[one]!.isHidden &&
        !(isPerson(role) && isLarge(roles[one]!) && !isAnimal(roles[one]!)),
    );
    const half = widthOf(role) / 2;
    if (isLarge(role) && beats.length) bodies[id]!.z = -1;
    if (!there.length) put(id, 0);
    else if (i % 2 || !beats.length || role.nth !== undefined)
      put(id, Math.max(...there.map(one => bodies[one]!.x + widthOf(roles[one]!) / 2)) + half + 0.2);
    else put(id, Math.min(...there.map(one => bodies[one]!.x - widthOf(roles[one]!) / 2)) - half - 0.2);
  }
  // Whoever looks on stands on both sides of them.
  const there = [...placed].filter(
    id => bodies[id]!.held === undefined && !roles[id]!.isHidden && !roles[id]!.isBackdrop,
  );
  const [first, last] = [
    Math.min(0, ...there.map(id => bodies[id]!.x)),
    Math.max(0, ...there.map(id => bodies[id]!.x)),
  ];
  for (const [id, { isCrowd, nth = 0 }] of roles.entries())
    if (isCrowd) {
      if (roles[id]!.isStill) {
        placed.add(id);
        Object.assign(bodies[id]!, stilled(nth));
        continue;
      }
      // Nobody stands between them: they are one column.
      if (!there.length && !isSteep(ground)) {
        put(id, -0.62 * nth, 1);
        continue;
      }
      // In a room they stand close together.
      const far = (script.isIndoors ? 0.2 : 0.65) + 0.46 * Math.floor(nth / 2);
      // Whoever is after somebody is behind them.
      if (beats.some(({ deed, by }) => /^(?:chase|approach)$/.test(deed) && by.includes(id)))
        put(id, first - 0.9 - 0.55 * nth, 1);
      // Whoever walks through them passes each.
      if (beats.some(({ deed, by }) => deed === 'go' && !by.includes(id))) put(id, first + 0.8 + 0.85 * nth, -1);
      put(id, nth % 2 ? last + far : first - far, nth % 2 ? -1 : 1);
      bodies[id]!.z = isSteep(ground) ? 0 : -1;
    }
  for (const [id, { isBackdrop }] of roles.entries())
    if (isBackdrop) Object.assign(bodies[id]!, { x: (first + last) / 2 + 0.1, z: -2 });
  // Before their feet, and not on them.
  for (const [id, { told, isBackdrop }] of roles.entries())
    if (isBackdrop && writingFor(told)?.isFlat) bodies[id]!.y = -0.3;
  // What bears something stands before that is laid on it.
  const depthOf = (id: number, most = 4): number =>
    roles[id]!.on === undefined || !most ? 0 : 1 + depthOf(roles[id]!.on!, most - 1);
  /** Whoever stands there and has something to do with that, or with what is on it. */
  const handsOn = (id: number) =>
    beats.flatMap(({ by, to = [], what }) =>
      [...to, what].some(one => one !== undefined && (one === id || roles[one]!.on === id))
        ? by.filter(one => isPerson(roles[one]!) && roles[one]!.on === undefined)
        : [],
    );
  const inOrder = [...roles.entries()].toSorted(([a], [b]) => depthOf(a) - depthOf(b));
  for (const [id, role] of inOrder) {
    const other = role.on ?? role.beside ?? role.behind;
    // Several who are behind somebody stand one beside the other.
    const rank = role.behind === undefined ? 0 : roles.slice(0, id).filter(one => one.behind === role.behind).length;
    if (!placed.has(id))
      put(
        id,
        other === undefined
          ? 0
          : bodies[other]!.x -
              (role.on !== undefined
                ? 0
                : isCrowned(roles[other]!)
                  ? UNDER_CROWN
                  : reach({ roles } as World, id, other) + 0.1 + 0.6 * rank),
        1,
      );
    if (role.on !== undefined && bodies[id]!.held === undefined) {
      const base = role.on;
      const box = roles[base]!;
      if (box.name === 'coffin' && role.isAsleep)
        Object.assign(bodies[base]!, { turn: 90, y: (box.wide - box.high) / 2 });
      const top = box.name === 'coffin' ? box.wide * 0.8 : topOf({ roles, bodies } as unknown as World, base);
      const sill = role.spot === 'window' || box.name === 'window' ? sillOf(box.name) : undefined;
      if (sill) {
        const up = bodies[base]!.y + sill[1] * box.high;
        Object.assign(bodies[id]!, {
          x: bodies[base]!.x + (sill[0] - 0.5) * box.wide * bodies[base]!.side,
          // Of people only the upper half is seen there.
          y: up - (isPerson(role) ? 0.55 * role.high : 0),
          z: bodies[base]!.z + 0.1,
          ...(isPerson(role) && { under: up }),
        });
        continue;
      }
      const spot = spotOf(role.spot);
      if (spot && isPerson(box)) {
        const [across, up] = bodies[base]!.look.pose === 'lie' ? [0, 0.24] : spot;
        Object.assign(bodies[id]!, {
          x: bodies[base]!.x + across * bodies[base]!.side * box.high,
          // Their own legs hang down.
          y: bodies[base]!.y + up * box.high - (isPerson(role) ? 0.6 * SIT : 0),
          z: bodies[base]!.z + 0.6,
        });
        continue;
      }
      if (role.isHung && isPerson(role) && FLYING.test(box.name)) {
        // Below it, high above the ground.
        bodies[base]!.y = Math.max(bodies[base]!.y, role.high + 0.5);
        Object.assign(bodies[id]!, {
          x: bodies[base]!.x,
          y: bodies[base]!.y - 0.96 * role.high + 0.04 * box.high,
          z: bodies[base]!.z + 0.5,
        });
        bodies[id]!.look.pose = 'up';
        continue;
      }
      if (role.isHung) {
        const side = bodies[base]!.side;
        Object.assign(bodies[id]!, {
          x: bodies[base]!.x + 0.3 * side * box.wide,
          y: bodies[base]!.y + Math.max(0.2, 0.5 * box.high - role.high),
          z: bodies[base]!.z + 0.5,
        });
        // A lantern has to be seen there.
        if (role.high < 0.4) Object.assign(bodies[id]!, { wide: 2.2, high: 2.2, y: bodies[id]!.y - role.high });
        if (isPerson(role)) bodies[id]!.look.pose = 'up';
        continue;
      }
      // An orange floats beside whoever is in the bath.
      const isAfloat = (one: Role) =>
        Boolean(one.isIn) && !isAlive(one.name) && roles.some(other => other.on === one.on && isAlive(other.name));
      const all = roles.flatMap((one, at) => (one.on === base && !isAfloat(one) ? [at] : []));
      const room = roles[base]!.wide * 0.62;
      bodies[id]!.x = bodies[base]!.x + (all.length > 1 ? (all.indexOf(id) / (all.length - 1) - 0.5) * room : 0);
      // At the tiller, and not in the cabin.
      if (box.name === 'narrowboat' && isPerson(role))
        bodies[id]!.x =
          bodies[base]!.x + (0.32 * all.filter(one => isPerson(roles[one]!)).indexOf(id) - 0.41 * box.wide);
      // Whoever does something with it stands at that end of the table.
      const [hand] = all.length === 1 ? handsOn(id) : [];
      if (hand !== undefined && /^(?:table|desk|counter)$/.test(box.name))
        bodies[id]!.x +=
          Math.sign(bodies[hand]!.x - bodies[base]!.x) * Math.max(0, 0.5 * box.wide - 0.14 - role.wide / 2);
      bodies[id]!.y = role.isSitting && isPerson(role) ? Math.max(0, top - SIT) : top + (role.isFloating ? 0.12 : 0);
      // What grows or lies beside somebody hides nobody.
      const isBehind = !isAlive(role.name) && all.some(one => isPerson(roles[one]!));
      bodies[id]!.z = Math.max(bodies[id]!.z, bodies[base]!.z) + (isBehind ? 0.2 : 0.5);
      // With their head on the pillow.
      if (role.isAsleep && isPerson(role)) bodies[id]!.side = 1;
      // A sword lies on an anvil.
      if (LYING.test(role.name) && box.name === 'rock')
        Object.assign(bodies[id]!, { turn: 180, wide: 2, high: 2, y: top - 0.5 * role.high, z: bodies[base]!.z - 0.1 });
      else if (LYING.test(role.name) && role.name !== 'umbrella' && !isPerson(box))
        Object.assign(bodies[id]!, { turn: 90, wide: 1.8, high: 1.8, y: top + 0.05 - 0.9 * role.high });
      if (role.isIn)
        Object.assign(bodies[id]!, {
          // Foam stands higher than the rim.
          y: Math.max(0, top - (isPerson(role) ? 0.4 : box.name === 'bathtub' ? 0.8 : 0.55) * role.high),
          z: bodies[base]!.z - 0.1,
        });
      if (isAfloat(role))
        Object.assign(bodies[id]!, {
          x: bodies[base]!.x + 0.3 * box.wide,
          y: top - 0.9 * role.high,
          z: bodies[base]!.z + 0.1,
        });
      // Their legs are behind the planks of a ship.
      if ((CARRIER.test(box.name) || box.name === 'palacebalcony') && isPerson(role))
        bodies[id]!.under = bodies[id]!.y + 0.3;
    } else if (role.beside !== undefined && isPerson(role) && !isBusy(role.beside))
      bodies[id]!.side = bodies[role.beside]!.x >= bodies[id]!.x ? 1 : -1;
  }
  // People are before ships, trains and fires, and not behind them.
  const isBeside = (id: number) => roles.some(({ beside }) => beside === id);
  for (const [id, role] of roles.entries())
    if (
      (isLarge(role) || isBeside(id)) &&
      !isAlive(role.name) &&
      bodies[id]!.z === 0 &&
      !roles.some(({ on }) => on === id)
    )
      bodies[id]!.z = -1;
  // Doors are in the wall, and trains stand behind the platform.
  for (const [id, { name, on }] of roles.entries())
    if ((script.isIndoors && /^(?:door|fireplace)$/.test(name) && on === undefined) || (name === 'train' && isStation))
      bodies[id]!.z = AT_WALL;
  for (const [id, { name, on, heldBy }] of roles.entries())
    if (/^(?:painting|wanted)$/.test(name) && on === undefined && heldBy === undefined)
      Object.assign(bodies[id]!, { y: 0.72, z: script.isIndoors ? -2 : -1 });
  for (const [id, { name }] of roles.entries())
    if (name === 'evidenceboard') Object.assign(bodies[id]!, { y: 0.52, z: -0.6 });
    else if (/^(?:wallmirror|nightwindow)$/.test(name)) Object.assign(bodies[id]!, { y: HUNG, z: -0.4 });
  for (const [id, { covers, wide }] of roles.entries())
    if (covers !== undefined) {
      const size = Math.max(1, (0.8 * roles[covers]!.wide) / wide);
      Object.assign(bodies[id]!, {
        x: bodies[covers]!.x,
        z: bodies[covers]!.z + 0.5,
        wide: size,
        high: Math.min(size, 2),
      });
    }
  for (const [id, { frames }] of roles.entries())
    if (frames !== undefined) Object.assign(bodies[id]!, { x: bodies[frames]!.x, z: bodies[frames]!.z - 0.2, side: 1 });
  for (const [id, { doorway }] of roles.entries())
    if (doorway !== undefined) {
      Object.assign(bodies[id]!, { x: bodies[doorway]!.x, z: bodies[doorway]!.z + 0.1 });
      bodies[doorway]!.open = 1;
    }
  // Whoever is pulled down is in the water already.
  for (const { deed, pose, by } of beats)
    for (const [i, id] of deed === 'sink' && pose === 'splash' ? by.entries() : [])
      Object.assign(bodies[id]!, {
        x: bodies[by[0]!]!.x + 0.5 * i,
        y: -0.42 * roles[id]!.high,
        side: i ? -1 : 1,
        under: 0,
      });
  // On the water below a bridge, or behind the shore.
  const adrift = roles.flatMap(({ isAdrift }, id) => (isAdrift ? id : []));
  for (const [i, id] of adrift.entries()) {
    const x = (first + last) / 2 + (i - (adrift.length - 1) / 2) * 1.1;
    Object.assign(
      bodies[id]!,
      ground === 'bridge'
        ? { x, y: -1.1, z: -1 }
        : { x, y: 0.16 + 0.05 * (i % 2), z: -2.5, ...(ground === 'flat' && { wide: 0.6, high: 0.6 }) },
    );
  }
  // Whoever walks beside a boat does so behind it, a little higher.
  putAshore(roles, bodies);
  for (const [id, { isFar }] of roles.entries())
    if (isFar) Object.assign(bodies[id]!, { x: (first + last) / 2 + 1.3, y: 0.24, z: -3, wide: 0.3, high: 0.3 });
  for (const [id, { tether }] of roles.entries())
    if (tether !== undefined)
      Object.assign(bodies[id]!, {
        x: bodies[tether]!.x + 0.95 * bodies[tether]!.side,
        y: 1.15,
        z: 1,
        held: undefined,
      });
  // What somebody jumps down to stands below.
  for (const { pose, deed, to = [] } of beats)
    if (deed === 'fall' && pose === 'onto')
      for (const id of to)
        Object.assign(bodies[id]!, {
          x: EDGE + 0.5 + roles[id]!.wide / 2,
          y: -(DROPS[ground] ?? 0) + 0.1,
          under: -9,
          z: 0,
        });
  // What somebody passes is half way along.
  for (const [id, { passedBy }] of roles.entries())
    if (passedBy !== undefined && !isBusy(id)) {
      const goer = beats.find(({ deed, by }) => deed === 'go' && by.includes(passedBy));
      if (!goer) continue;
      // Several stand along the way.
      const all = roles.flatMap((one, at) => (one.passedBy === passedBy && !isBusy(at) ? at : []));
      const share = (all.indexOf(id) + (all.length > 1 ? 0.3 : 0.5)) / all.length;
      const then = (goer.from + (goer.till - goer.from) * share) * total;
      Object.assign(bodies[id]!, {
        x: worldAt(script, bodies, then, total, 2).bodies[passedBy]!.x,
        z: isAlive(roles[id]!.name) ? -0.5 : -2,
      });
    }
  // Between two roofs there is nothing to stand on.
  if (ground === 'gaps')
    for (const [id, body] of bodies.entries()) if (!isAlive(roles[id]!.name)) body.x = GAP * Math.round(body.x / GAP);
  // A rainbow spans the sky, unless somebody has to get over it.
  for (const [id, { name, wide }] of roles.entries())
    if (name === 'rainbow' && ground === 'flat' && !beats.some(isTouched(id))) {
      const size = SKY / wide;
      Object.assign(bodies[id]!, {
        x: (first + last) / 2,
        z: -4,
        wide: size,
        high: 0.8 * size,
        seen: 0.6,
        isGone: true,
      });
    }
  // Planes take off from the ground.
  for (const [id, { name }] of roles.entries())
    if (/plane$|^(?:helicopter|airballoon)$/.test(name) && ground === 'flat')
      if (beats.find(({ by }) => by.includes(id))?.deed === 'soar') bodies[id]!.y = 0;
  // Against a trunk, and not beside the tree.
  for (const [id, { isLeaning, beside }] of roles.entries())
    if (isLeaning && beside !== undefined && !beats.some(({ deed, by }) => by.includes(id) && ON_FOOT.test(deed))) {
      const { name, wide } = roles[beside]!;
      const half = isTree(name) || name === 'streetlamp' ? 0.1 : 0.42 * wide;
      Object.assign(bodies[id]!, { x: bodies[beside]!.x - half - 0.14, side: -1, turn: 7, z: bodies[beside]!.z + 0.5 });
    }
  chasedToEdge(script, bodies, total);
  // Nobody stands on air.
  const standing = bodies.flatMap((body, id) =>
    body.held === undefined && body.under === undefined && body.y < 0.7 && !roles[id]!.isHidden ? body.x : [],
  );
  const over = Math.max(...standing) - (EDGE - 0.35);
  if (script.hasEdge && /^(?:cliff|roof)$/.test(ground) && over > 0)
    for (const [id, body] of bodies.entries()) if (body.under === undefined || roles[id]!.isHidden) body.x -= over;
  return bodies;
}

/** "Two cars crash into each other" */
const isMutual = ({ deed, by, to }: Script['beats'][number]) => deed === 'crash' && by.length > 1 && by[0] === to?.[0];

/** Beside whoever is there already. */
const crowdedAt = (bodies: readonly Body[], placed: ReadonlySet<number>, roles: readonly Role[], deed: Deed) => {
  const there = [...placed].filter(
    id => bodies[id]!.held === undefined && bodies[id]!.seen > 0 && bodies[id]!.z >= 0 && !roles[id]!.isBackdrop,
  );
  if (!there.length) return deed === 'dive' || deed === 'fall' ? EDGE - 1.3 : 0;
  return Math.min(...there.map(id => bodies[id]!.x - widthOf(roles[id]!) / 2)) - 0.7;
};
