/*
 * Turns whoever is idle towards the one the scene is about just then, and lets people among them
 * look surprised at a sudden deed. The beats under way at a given part say who is busy; the last
 * of them in the list says whom to look at and whether it startles. Nothing is returned: the
 * results go into the world through face and posed.
 */
import { isAlive } from '../doers';
import type { Beat } from './script';
import { face, isPerson, posed, right, type World } from './world';

/** Whoever has nothing to do looks at those who have, and is startled by what is startling. */

const STARTLING =
  /^(?:fall|burst|burn|blaze|emerge|appear|become|struck|crash|break|surge|vanish|exit|cast|throw|tip|soar)$/;
/**
 * The whole pose must match, so a longer word that merely contains "sit" or "rest" doesn't count
 * as idle. Only people are held to this; a person without a pose is taken to stand, and so passes.
 */
const IDLE = /^(?:stand|sit|rest|ease|hold)$/;

/**
 * A beat still counts for 0.03 after its end, so heads don't turn away at once. Whoever is seen is
 * the first doer of the last beat, or else the first it is done to; with neither, nothing changes.
 * That one is in busy too, and so never turns to itself. Surprise waits for 35% of the beat: from
 * 0.2 till 0.6 it begins after 0.34. A feeling already there is kept, and whoever is within 0.3 of
 * the one seen isn't turned, as there is hardly a side to turn to.
 */
export function watching(world: World, beats: readonly Beat[], part: number) {
  const current = beats.filter(({ from, till }) => part > from && part <= till + 0.03);
  const busy = new Set(current.flatMap(({ by, to = [] }) => [...by, ...to]));
  const last = current.at(-1);
  const seen = last?.by[0] ?? last?.to?.[0];
  if (!last || seen === undefined) return;
  const isStartling = STARTLING.test(last.deed) && part > last.from + 0.35 * (last.till - last.from);
  for (const [id, body] of world.bodies.entries()) {
    const role = world.roles[id]!;
    const isFree = !busy.has(id) && !body.isGone && body.held === undefined && !role.isHidden && body.pace === 0;
    if (!isFree || role.mount || role.isAsleep || role.isStill || !isAlive(role.name)) continue;
    if (isPerson(role) && !IDLE.test(body.look.pose ?? 'stand')) continue;
    if (Math.abs(right(world, seen).x - body.x) > 0.3) face(world, id, seen);
    if (isPerson(role) && isStartling && !body.look.feel) posed(world, id, body.look.pose ?? 'stand', 'surprise');
  }
}
