import { type Act, type Deed, isHandling } from './deeds';

/** What is told in a wish, as it can be played one after the other. */

/** A deed, and whether it is only the wind or the rain that does it. */
export type Told = Act & { isNature?: boolean };

export function inSequence(acts: readonly Told[]): Act[] {
  // "Sweat flies": nobody else does it in its place.
  const isSure = acts.some(({ by }) => by);
  const told = acts
    .filter(({ by }) => by || !isSure)
    .filter(({ isNature, deed }) => !isNature || deed === 'surge')
    .map(({ isNature: _, ...act }) => act);
  for (const [i, act] of told.entries()) {
    // What is made of milk is made in the cup.
    if (act.deed === 'form') act.other = told[i - 1]?.other ?? told[i - 1]?.thing;
    // Whoever has got into a taxi drives away with it.
    if (act.deed === 'board' && act.thing)
      for (const later of told.slice(i + 1))
        if (later.by === act.by && /^(?:go|away|rise|land|crash)$/.test(later.deed)) {
          later.by = act.thing;
          delete later.nth;
          delete later.isOne;
        }
    // Whoever does something else after it is still to be seen.
    const isLast = !told.slice(i + 1).some(one => one.by === act.by && one.nth === act.nth);
    if (act.deed === 'away' && !isLast) act.deed = 'go';
    // Whoever stumbles has let go of it before they lie there.
    const next = told[i + 1];
    if (act.deed === 'fall' && next?.deed === 'release' && next.by === act.by) told.splice(i, 2, next, act);
    // A train that only stops has come from somewhere.
    if (act.deed === 'stop' && told.findIndex(one => one.by === act.by) === i) act.deed = 'come';
  }
  return told;
}

const WAYS_THERE = new Set<Deed>(['go', 'walk', 'come', 'land', 'look', 'approach']);

/** One moment is seen well, and not many badly: who only looks on has nothing to do of their own. */
export function mainOf(acts: Act[]): Act[] {
  const freed = acts.flatMap(({ deed, thing }) => (deed === 'release' || deed === 'throw' ? (thing ?? []) : []));
  const own = acts.filter(({ by, deed, nth }, i) => {
    const isAgain = i > 0 && acts[i - 1]!.deed === deed && acts[i - 1]!.by === by && acts[i - 1]!.nth === nth;
    const next = acts[i + 1];
    // "Throws a ball and hits a man": that is where it flies.
    const isGoal =
      deed === 'fight' && i > 0 && acts[i - 1]!.by === by && /^(?:throw|hurl|kick|shoot)$/.test(acts[i - 1]!.deed);
    // Whoever comes out of a cave isn't seen before.
    const isHidden = next?.by === by && next?.deed === 'exit';
    // "Walks to the door and opens it": the way there is soon told.
    const isWay = WAYS_THERE.has(deed) && next !== undefined && next.by === by && isHandling(next.deed);
    return (
      !isAgain &&
      !isGoal &&
      !isWay &&
      !isHidden &&
      !(freed.includes(by ?? '') && !/^(?:become|break|burst)$/.test(deed))
    );
  });
  const busy = own.filter(({ deed, by }) => deed !== 'look' || by !== 'person');
  return busy.length ? busy : own;
}
