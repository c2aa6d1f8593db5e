import type { Beat, Ground, Role } from './script';
import type { World } from './world';

/** A bridge that breaks behind those who are on it: the stage itself falls, one piece after the other. */

const BRIDGE = /^(?:bridge|viaduct|aqueduct)$/;

/** "Runs over a bridge and it breaks": both at once, and they get away. */
export function crumbling(beats: Beat[], ground: Ground, roles: readonly Role[]): Beat[] {
  const isBridge = (id: number) => BRIDGE.test(roles[id]!.noun);
  const end = beats.find(
    ({ deed, by, to = [] }) =>
      /^(?:break|fall|burst|sink|crash)$/.test(deed) && (by.some(isBridge) || to.some(isBridge)),
  );
  const way = end && beats.findLast(({ deed, from }) => /^(?:go|chase)$/.test(deed) && from <= end.from);
  if (ground !== 'bridge' || !end || !way) return beats;
  for (const role of roles) if (BRIDGE.test(role.noun)) role.isHidden = true;
  return beats.map(beat =>
    beat === end
      ? { deed: 'crumble', by: way.by, from: way.from + 0.2 * (end.till - way.from), till: end.till }
      : beat === way
        ? { ...beat, till: end.till, isFast: true }
        : beat,
  );
}

/** So fast, in grown people a second, the end comes after them. */
const PACE = 2;
/** How far a piece of it has fallen by then whose end is there. */
export function fallenAt({ gap }: World, end: number): number {
  if (!gap || end > gap.x) return 0;
  const seconds = Math.min(gap.since, (gap.x - end) / PACE);
  return 9 * seconds * seconds;
}
