import { moved, taken } from './bodies';
import type { castOf } from './casting';
import type { Ready } from './cutouts';
import { type Deed, isHandling } from './deeds';
import { type Body, type Handled, REST } from './grips';
import { handle } from './handling';
import { type Moment, type Move, PACE } from './moment';
import { actedBy, added } from './motions';

/** Whoever goes on has it still in their hand. */
const KEPT = new Set<Deed>(['light', 'raise', 'open', 'catch', 'carry']);

interface Spot {
  bodyOf: (one: Ready) => Body;
  edge: number;
  /** The ground passes instead. */
  stays: boolean;
  /** Where whoever swings is by now. */
  start: Move;
}

/** Who has what in their hands at a moment, and where both of them are. */
export function handsAt(
  { able, handlings, ownActs }: ReturnType<typeof castOf>,
  { bodyOf, edge, stays, start }: Spot,
  moment: Moment,
) {
  const { part } = moment;
  const handled = new Map<Ready, Handled>();
  const held = new Map<Ready, Handled>();
  for (const { deed, doer, thing, other, from, count } of handlings) {
    const own = part * count - from;
    if (own < 0 && from > 0 && deed !== 'form' && (handled.has(doer) || held.has(thing))) continue;
    // What is done next begins where the last thing has ended.
    const [last, gone] = [handled.get(doer)?.doer ?? start, held.get(thing)?.thing ?? REST];
    const scene = {
      doer: moved(bodyOf(doer), last),
      thing: moved(bodyOf(thing), gone),
      other: other && bodyOf(other),
      edge,
      stays,
    };
    if (thing === doer) scene.thing = scene.doer;
    const done = handle(deed, scene, Math.min(1, Math.max(0, own)), moment);
    const phase = done.phase ?? handled.get(doer)?.phase;
    const whole = { ...done, phase, doer: added(last, done.doer), thing: added(gone, done.thing) };
    handled.set(doer, whole);
    if (thing !== doer) held.set(thing, { open: held.get(thing)?.open, ...whole });
    if (other && done.other) held.set(other, { doer: REST, thing: done.other });
  }
  // What was lit before goes with whoever goes on.
  for (const { deed, doer, thing } of handlings) {
    const [own, inHand] = [ownActs.get(doer)!, held.get(thing)];
    if (!inHand || thing === doer || !KEPT.has(deed) || !own.some(next => PACE[next] && !isHandling(next))) continue;
    const role = { actor: doer, index: able.indexOf(doer), stays, towards: 0, edge };
    const walker = moved(bodyOf(doer), handled.get(doer)?.doer ?? REST);
    held.set(thing, taken(inHand, bodyOf(thing), walker, actedBy(own, role, moment).move));
  }
  return { handled, held };
}
