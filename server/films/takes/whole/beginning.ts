import type { ThingName } from '../../../../art/things/drawn';
import { whereOf } from '../../../../art/things/habits';
import { isBeast } from '../deeds/animals/bodies';
import type { Scene } from '../stage';
import type { Act } from '../take';
import type { Being } from './being';
import { isHung } from './hung';

/** What acts say of how everybody is before the first of them: who is still to come, and what is in whose hand. */

const ENTRANCES = /^(?:arrive|enter|land|appear|reveal|emerge|within|swoop|board|shower|alight)$/;
/** These are found where they lie. */
const FOUND = /^(?:take|catch|approach|look|tip|appear|reveal|vanish|break|fall|don|pose|stay|feel|speak|go|leave)$/;
const FINDING = /\b(?:finds?|found|finding|discover\w*|pulls? (?:a|an|out)|magics?|conjures?)\b/i;
/** It was in a sheath or a pocket, and never on the ground. */
export const DRAWN =
  /\b(?:draws?|drew|drawing|unsheath\w*|(?:pull|take|whip|fish|bring)(?:s|es|ing)? out|produces?)\b/i;
const isVehicle = ({ one }: Being) => !one.isPerson && !isBeast(one) && one.tall > 200;
/** So large is what somebody has in their hands. */
const HAND = 0.55;

/** By their place in the picture: who does that, and what is done to. */
const idsOf = ({ take: { beat }, ids }: Act) => {
  // What they ride and where they stand are nowhere by themselves.
  const of = (all: readonly number[] = []) => all.map(id => ids[id] ?? -1).filter(id => id >= 0);
  const [what] = beat?.what === undefined ? [] : of([beat.what]);
  return { by: of(beat?.by), to: of(beat?.to), what };
};

export function begins(
  { acts = [], ties = [], setting }: Pick<Scene, 'acts' | 'ties' | 'setting'>,
  beings: readonly Being[],
) {
  const isEmpty = /\b(?:empty|deserted|abandoned)\b/.test(setting);
  const ownerOf = (id: number) => ties.find(({ one, how }) => one === id && how === 'of')?.at;
  const known = new Set<number>();
  for (const { one, at } of ties.filter(({ how }) => how === 'held'))
    if (isForHand(beings[one]!)) beings[one]!.heldBy = at;
  for (const [i, act] of acts.entries()) {
    const { beat } = act.take;
    if (!beat) continue;
    const { by, to, what } = idsOf(act);
    const comes = (id: number) => !known.has(id) && hides(beings[id]!);
    // Whoever wakes up lies there until then.
    for (const id of by) if (beat.deed === 'wake' && i === 0 && beings[id]!.one.isPerson) beings[id]!.stance = 'lie';
    // And whoever falls asleep sits there before.
    for (const id of by)
      if (beat.feel === 'asleep' && beings[id]!.one.isPerson && !known.has(id)) beings[id]!.stance = 'sit';
    // An empty corridor is empty until somebody comes.
    for (const id of by)
      if (i > 0 && isEmpty && !known.has(id) && beings[id]!.one.isPerson) beings[id]!.isLate = comes(id);
    // Whoever stands there when the light goes on hasn't been seen.
    const isLit = acts
      .slice(0, i)
      .some(({ take }) => take.beat?.deed === 'kindle' && !take.beat.by.length && !take.beat.to?.length);
    if (isLit && beat.deed === 'stay') for (const id of by) comes(id);
    // What somebody turns into isn't there before.
    if (beat.deed === 'become') for (const id of to) comes(id);
    const isPullingUp = /^(?:go|approach)$/.test(beat.deed) && beings.some(({ one }) => one.isPerson && !one.mount);
    for (const id of by) if (ENTRANCES.test(beat.deed) || (isPullingUp && isVehicle(beings[id]!))) comes(id);
    const things = [...(what === undefined ? [] : [what]), ...to].filter(id => !beings[id]!.one.isPerson);
    for (const id of things) {
      const thing = beings[id]!;
      if (known.has(id)) continue;
      const isDrawn =
        beat.deed === 'take' && DRAWN.test(beat.told ?? '') && isForHand(thing) && !thing.on && !to.length;
      if (beat.deed === 'doff' || isDrawn || (FINDING.test(beat.told ?? '') && thing.one.high < HAND && i > 0))
        hides(thing);
      else if (isForHand(thing) && !FOUND.test(beat.deed) && by[0] !== undefined && beings[by[0]]!.one.isPerson)
        thing.heldBy = by[0];
      // "His watch", at which he looks.
      else if (isForHand(thing) && beat.deed === 'look' && by.includes(ownerOf(id) ?? -1)) thing.heldBy = ownerOf(id);
    }
    // What falls has been in somebody's hands.
    for (const id of by)
      if (beat.deed === 'fall' && !known.has(id) && isForHand(beings[id]!))
        beings[id]!.heldBy = [...known].find(each => beings[each]!.one.isPerson);
    for (const id of [...by, ...things, ...to]) known.add(id);
  }
  shared(beings);
}

const hides = (being: Being) => {
  being.isThere = false;
  being.isComing = true;
  return true;
};

/** It lies nowhere yet, and is for a hand. */
const isForHand = ({ one, on, heldBy }: Being) =>
  heldBy === undefined &&
  !on &&
  !isHung(one.name) &&
  !isBeast(one) &&
  !/^(?:cauldron|fishbowl|cradle|cage|microwave|toaster|television|computer|cake|weddingcake)$/.test(one.name) &&
  one.high < HAND &&
  whereOf(one.name as ThingName) === 'table';

/** "Two children with flashlights": each has one. */
function shared(beings: readonly Being[]) {
  const people = beings.filter(({ one }) => one.isPerson);
  for (const held of beings.filter(one => one.heldBy !== undefined)) {
    const alike = beings.filter(
      one => one !== held && one.one.noun === held.one.noun && one.heldBy === undefined && !one.on,
    );
    const free = people.filter(({ id }) => !beings.some(({ heldBy }) => heldBy === id));
    for (const [i, one] of alike.entries()) {
      const whose = free[i];
      if (whose) one.heldBy = whose.id;
      else if (one.one.part.isCrowd) [one.isThere, one.isComing] = [false, false];
    }
  }
}
