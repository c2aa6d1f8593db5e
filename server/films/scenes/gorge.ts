import type { Beat, Ground, Script } from './script';
import { worldAt } from './staging';
import { type Body, brinkFor, RUN_UP } from './world';

/** A chase that comes to a gorge: one of them gets over it, and the other doesn't. */

const isLeap = ({ deed, way, to = [] }: Beat) => deed === 'hop' && way === 'over' && !to.length;

/** Whoever is after them doesn't wait until they are on the other side. */
export function inPursuit(beats: Beat[], ground: Ground): Beat[] {
  const chase = beats.find(({ deed }) => deed === 'chase');
  const leap = beats.find(isLeap);
  if (ground !== 'gorge' || !chase || !leap) return beats;
  return beats.map(beat =>
    /^(?:fall|crash)$/.test(beat.deed) && beat.from >= leap.till && beat.by.some(id => chase.by.includes(id))
      ? { ...beat, from: leap.from }
      : beat,
  );
}

/** Sets them out so that they come to its edge in time for the leap. */
export function chasedToEdge(script: Script, bodies: readonly Body[], total: number) {
  const { beats, ground, roles } = script;
  const leap = beats.find(isLeap);
  const [leaper] = leap?.by ?? [];
  const chase = beats.find(({ deed, till }) => deed === 'chase' && leap && till <= leap.from);
  if (ground !== 'gorge' || !chase || leaper === undefined) return;
  const { x } = worldAt({ ...script, beats: [chase] }, bodies, total, total, 2).bodies[leaper]!;
  for (const body of bodies) body.x -= x + brinkFor(roles[leaper]!) + RUN_UP;
}
