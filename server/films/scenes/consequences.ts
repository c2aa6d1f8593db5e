import { isAlive } from '../doers';
import { type Cast, SERVING } from './cast';
import { HOLLOW, tableIn } from './furnishing';
import type { Role } from './script';
import type { Done } from './settling';
import { isWithin } from './within';
import { canFly, isPerson } from './world';

/** What one deed makes of the next, before anything is set up for them. */

const STOLEN = /\b(?:steal|snatch|rob|pinch)\w*/;
const AWAY = /^(?:leave|go|soar|exit|enter|hide|drop|give|throw|place|eat|don|hop|climb|chase)$/;
/** Out of these something comes that nobody has seen before. */
const OPENED = /^(?:open|break|burst|work|leaf)$/;

const isLoose = ({ on, heldBy, wornBy, inside, high, name }: Role) =>
  high < 0.6 && !isAlive(name) && [on, heldBy, wornBy, inside].every(one => one === undefined);

const isCatch = ({ deed, what }: Done, roles: readonly Role[]) =>
  /^(?:take|hoist|eat)$/.test(deed) && what !== undefined && roles[what]!.high < 0.6;

export function consequent(told: readonly Done[], cast: Cast): Done[] {
  const { roles } = cast;
  const doings = told.map(one => ({ ...one }));
  const all = doings.flatMap((doing, i): Done[] => {
    const { deed, by, to = [], what } = doing;
    const [doer] = by;
    const [earlier, later, last, next] = [doings.slice(0, i), doings.slice(i + 1), doings[i - 1], doings[i + 1]];
    // "Opens a box, a seagull steals the ring": out of that box, whoever takes it.
    const box = deed === 'take' && !to.length ? earlier.findLast(one => one.deed === 'open')?.to?.[0] : undefined;
    if (box !== undefined && what !== undefined && HOLLOW.test(roles[box]!.name) && isLoose(roles[what]!)) {
      roles[what]!.inside = box;
      doing.to = [box];
    }
    // "And a king appears instead": where she was.
    if (deed === 'appear' && last?.deed === 'vanish' && doer !== undefined && /\binstead\b/.test(doing.told ?? ''))
      roles[doer]!.on ??= roles[last.by[0] ?? -1]?.on;
    // A land is there as soon as its door is open.
    const opened = earlier.findLast(one => one.deed === 'open')?.to?.[0];
    if (deed === 'appear' && doer !== undefined && isWithin(roles[doer]!.name) && opened !== undefined) {
      roles[doer]!.inside = opened;
      return [];
    }
    // "From a man's plate": that stands before him, with what is on it.
    const [plate] = deed === 'take' ? to : [];
    if (plate !== undefined && what !== undefined && SERVING.test(roles[plate]!.name)) {
      if (roles[plate]!.heldBy !== undefined) Object.assign(roles[plate]!, { heldBy: undefined, on: tableIn(cast) });
      Object.assign(roles[what]!, { on: plate, heldBy: undefined });
    }
    // Out of the sky, and up again with it.
    const isHunter = doer !== undefined && canFly(roles[doer]!) && !isPerson(roles[doer]!);
    if (isHunter && /^(?:dive|land|go|approach)$/.test(deed) && next?.by[0] === doer && isCatch(next, roles)) return [];
    if (isHunter && what !== undefined && deed !== 'eat' && isCatch(doing, roles)) {
      if (isAlive(roles[what]!.name)) Object.assign(roles[what]!, { isBuried: undefined, heldBy: undefined });
      const isFish = /^(?:fish|shark|frog|crab|lobster)$/.test(roles[what]!.name);
      return [{ ...doing, deed: 'swoop', to: undefined, ...(isFish && { way: 'water' }) }];
    }
    // There is no peel before somebody has eaten what was in it.
    if (what !== undefined && roles[what]!.name === 'peel' && earlier.length) roles[what]!.inside = doer;
    // "Catches a frisbee": out of the air.
    const isThrown = earlier.some(one => one.what === what && one.what !== undefined);
    const isFlying =
      what !== undefined &&
      !isAlive(roles[what]!.name) &&
      roles[what]!.high < 0.36 &&
      roles[what]!.inside === undefined;
    if (deed === 'take' && isFlying && !isThrown && !to.length && /\bcatch/.test(doing.told ?? '')) {
      Object.assign(roles[what]!, { heldBy: undefined, on: undefined });
      return [{ ...doing, deed: 'catch' }];
    }
    // "Trips, and the cake lands on her head": out of the hands of whoever trips.
    const isDropped = deed === 'land' && last?.deed === 'fall' && doer !== undefined && !canFly(roles[doer]!);
    if (isDropped && !isAlive(roles[doer]!.name) && roles[doer]!.high < 0.6 && last.by[0] !== doer && to.length) {
      Object.assign(roles[doer]!, { heldBy: last.by[0], on: undefined });
      return [{ ...doing, deed: 'throw', by: last.by, what: doer, isAimed: true, isMeanwhile: true }];
    }
    // Whoever steals something is off with it.
    const isStolen = deed === 'take' && doer !== undefined && STOLEN.test(doing.told ?? '');
    if (isStolen && !later.some(one => one.by.includes(doer) && AWAY.test(one.deed)))
      return [doing, { deed: 'leave', by, isFast: true, told: doing.told }];
    // "Faints, and he catches her": before she lies there.
    const isCaught = (one?: Done, other?: Done) =>
      one?.deed === 'fall' && other?.deed === 'hug' && /\bcatch/.test(other.told ?? '') && other.to?.[0] === one.by[0];
    if (isCaught(doing, next)) return [];
    if (isCaught(last, doing)) return [{ ...doing, pose: 'catch' }];
    // "Drives through a puddle and splashes a woman": by that.
    if (deed === 'go' && next?.deed === 'go' && next.way === 'past' && next.by[0] === doer) return [];
    if (deed === 'fume' && last?.deed === 'fume') return [];
    // Whatever lightning strikes burns already.
    if (deed === 'burn' && last?.deed === 'struck' && last.by[0] === doer) return [];
    // "Digs a hole and finds a chest": in there.
    const isDug = last?.tool === 'shovel' && last.by[0] === doer;
    const [found] = to;
    if (deed === 'approach' && isDug && found !== undefined && !isAlive(roles[found]!.name)) {
      roles[found]!.isBuried = true;
      return [{ ...doing, deed: 'emerge', by: [found], to: undefined, way: 'ground' }];
    }
    // "Opens a book, and a small bird flies up": out of that.
    const source = earlier.findLast(one => OPENED.test(one.deed) && one.to?.length);
    const isNew = doer !== undefined && !earlier.some(one => [...one.by, ...(one.to ?? []), one.what].includes(doer));
    const isSprung =
      source !== undefined &&
      isNew &&
      deed === 'soar' &&
      canFly(roles[doer]!) &&
      roles[doer]!.high < 0.6 &&
      roles[source.to![0]!]!.high < 0.8 &&
      what === undefined;
    if (isSprung) {
      Object.assign(roles[doer]!, { on: undefined, spot: undefined });
      return [{ ...doing, deed: 'exit', way: 'up', to: source.to, pose: 'fly' }];
    }
    return [doing];
  });
  // "Steals a pizza while a man sleeps": he does so from the beginning, and not only when the thief is off.
  for (const [i, doing] of all.entries()) {
    const before = all[i - 1];
    if (doing.isMeanwhile && before?.deed === 'leave' && before.told === all[i - 2]?.told && before.told)
      all.splice(i - 1, 2, doing, before);
  }
  // They fall while it flies, and not before.
  return all.flatMap((doing, i): Done[] => {
    const isTripped = (one?: Done, other?: Done) =>
      one?.deed === 'fall' && other?.deed === 'throw' && other.isMeanwhile === true && one.by[0] === other.by[0];
    if (isTripped(doing, all[i + 1]))
      return [
        { ...all[i + 1]!, isMeanwhile: false },
        { ...doing, isMeanwhile: true },
      ];
    return isTripped(all[i - 1], doing) ? [] : [doing];
  });
}
