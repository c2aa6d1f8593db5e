import { Expiring } from './expiring';

/**
 * What each of many may take of something that others need, too: so much at once, which grows back within the time given.
 * Answers whether there was enough of it left. An amount below zero is given back; whoever only `asks` takes nothing.
 */
export function createAllowance(most: number, growsBackInMs: number, now = () => Date.now()) {
  const taken = new Expiring<{ amount: number; at: number }>(growsBackInMs, now);
  return (who: string, amount = 1, asks = false): boolean => {
    const last = taken.get(who);
    const before = last ? Math.max(0, last.amount - (most * Math.max(0, now() - last.at)) / growsBackInMs) : 0;
    if (before + amount > most) return false;
    if (asks) return true;
    if (before + amount > 0) taken.put(who, { amount: before + amount, at: now() });
    else taken.take(who);
    return true;
  };
}

export type Allowance = ReturnType<typeof createAllowance>;
