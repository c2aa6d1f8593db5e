import { Expiring } from './expiring';

/** Each half as much as the one before: below the last, all are alike. */
const STEPS = 16;

/**
 * What all of one place have together of something that others need, too, since anybody there can be a hundred people: so
 * much at once, which grows back. Of what the others have taken counts only as much as one takes oneself: whoever has had
 * little is refused nothing because of somebody who has had much. An amount below zero is given back; whoever only `asks`
 * takes nothing.
 */
export function createCommons(most: number, growsBackInMs: number, now = Date.now) {
  const taken = new Expiring<{ amount: number; at: number }>(5 * growsBackInMs, now);
  const takenBy = (name: string) => {
    const last = taken.get(name);
    return last ? last.amount * Math.exp((last.at - now()) / growsBackInMs) : 0;
  };
  const note = (name: string, amount: number) =>
    taken.put(name, { amount: Math.max(0, takenBy(name) + amount), at: now() });

  return (place: string, who: string, amount = 1, asks = false): boolean => {
    const own = `${place}\n${who}`;
    const before = takenBy(own);
    const after = Math.max(0, before + amount);
    const isBack = amount < 0;
    if (!isBack && after > most) return false;
    const [low, high] = isBack ? [after, before] : [before, after];
    // What somebody takes is noted by how much they had by then.
    const parts: [name: string, part: number][] = [];
    let sum = 0;
    for (let step = STEPS; step >= 0; step--) {
      const [from, to] = [step === STEPS ? 0 : most / 2 ** (step + 1), most / 2 ** step];
      if (high <= from) break;
      const name = `${place} ${step}`;
      const part = Math.min(high, to) - Math.max(low, from);
      if (part > 0) parts.push([name, isBack ? -part : part]);
      sum += takenBy(name) + Math.max(0, part);
    }
    if (!isBack && sum > most) return false;
    if (asks) return true;
    note(own, amount);
    for (const [name, part] of parts) note(name, part);
    return true;
  };
}

export type Commons = ReturnType<typeof createCommons>;
