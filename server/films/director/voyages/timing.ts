import type { Turn } from '../../takes/voyages/voyage';

/** How long each thing that happens is seen, and what is one thing though it is told as two. */

type Told = Omit<Turn, 'from' | 'till'>;

const WEIGHTS: Partial<Record<Turn['play'], number>> = {
  go: 0.5,
  fish: 0.6,
  feel: 0.35,
  look: 0.5,
  stand: 0.6,
  sleep: 0.7,
  pose: 0.8,
  plunge: 1.9,
};

/** Then the rod is in other hands, or in none. */
const ENDS = /^(?:catch|pulled|drop|fall|jump|tip|plunge|sink)$/;

/** "Catches a fish, and it pulls him in": what is on his line is seen when he is in the water. */
export function fittedTogether(all: readonly Told[]): Told[] {
  const ended = all.map((one, i) =>
    one.play === 'fish' && ENDS.test(all[i + 1]?.play ?? '') ? { ...one, isOver: true } : one,
  );
  return ended.filter(({ play, what, by }, i) => {
    const next = all[i + 1];
    if (play === 'catch' && next?.play === 'pulled' && (next.by.includes(what ?? -1) || !next.by.length)) return false;
    // "Pulls and pulls": once.
    return !(next && next.play === play && String(next.by) === String(by) && what === undefined);
  });
}

/** The last of it has the most time. */
export function timed(all: readonly Told[]): Turn[] {
  const weights = all.map(({ play }, i) => (WEIGHTS[play] ?? 1) * (i === all.length - 1 ? 1.5 : 1));
  const whole = weights.reduce((sum, one) => sum + one, 0) || 1;
  let at = 0.03;
  return all.map((turn, i) => {
    const from = at;
    at += (weights[i]! / whole) * 0.95;
    return { ...turn, from, till: at };
  });
}
