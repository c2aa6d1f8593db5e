import type { Role } from '../script';
import type { Told } from './rows';
import { SORTS } from './sorts';

/** Whoever has sat down goes on sitting until they get up, whatever else they do. */
export type Poise = ReadonlyMap<number, Pick<Role, 'isSitting' | 'isAsleep' | 'isLeaning' | 'on'>>;

const SITTING = /^(?:sit|perch|squat|ride)$/;
const SLEEPING = /^(?:sleep|doze|snore|nap)$/;
const LEANING = /^lean$/;
const RESTING = /^(?:stand|lie|wait|live|stay|curl|rest|balance|be|kneel|crouch)$/;
const LODGED = /^(?:on|in|inside|on top of|atop|upon)$/;
/** Nobody sits where they take something from. */
const AWAY = /^(?:from|off|out of|to|towards?|past|behind|under|over|across|around)$/;
export const VISITS = /^(?:bring|give|hand|carry|serve|visit|wake|show|feed)$/;
const RISING =
  /^(?:stand|rise|walk|run|jump|leap|go|come|leave|dance|step|climb|march|rush|wake|fly|chase|kneel|fall|enter|arrive)$/;

export function poisedBy({ event: { verb, particle }, by, at }: Told, before: Poise): Poise {
  const ids = by.filter(({ isAlive }) => isAlive).flatMap(one => one.ids);
  const [seat] = at.filter(one => SORTS.seat(one) && !AWAY.test(one.how)).flatMap(one => one.ids);
  // "They watch the sunset on a bench": whoever is on a bench sits there.
  // And whoever brings something to somebody in bed stands beside it.
  const isSeated = seat !== undefined && !RISING.test(verb) && !VISITS.test(verb);
  // "A cat sleeps in a boot", "stands on a barrel".
  const [under] = at.flatMap(one =>
    SORTS.plant(one)
      ? []
      : LODGED.test(one.how) && one.high < 4 && !SORTS.worn(one)
        ? one.ids.filter(id => !ids.includes(id))
        : [],
  );
  const now =
    SITTING.test(verb) || (isSeated && !SLEEPING.test(verb))
      ? { isSitting: true, on: seat ?? under }
      : SLEEPING.test(verb)
        ? { isAsleep: true, on: seat ?? under }
        : LEANING.test(verb)
          ? { isLeaning: true }
          : under !== undefined && RESTING.test(verb)
            ? { on: under }
            : undefined;
  if (now) return new Map([...before, ...ids.map(id => [id, now] as const)]);
  if (!RISING.test(verb) && particle !== 'up') return before;
  return new Map([...before].filter(([id]) => !ids.includes(id)));
}
