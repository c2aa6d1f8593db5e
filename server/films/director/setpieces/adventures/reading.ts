import type { Event } from '../../../../language/grammar/told';
import type { Reading } from '../reading';

/** Whoever does it, and nobody in a crowd. */
export const people = (reading: Reading, ids: readonly number[]) =>
  reading.members(ids).filter(one => one.isAlive && one.named.kind !== 'part');
/** "While a storm beats against the windows": the sky does that anywhere. */
const isWeather = ({ told: { named } }: Reading, { by }: Event) =>
  by.length > 0 && by.every(id => named[id]!.kind === 'weather');
/** All that happens is seen there: otherwise it is filmed elsewhere. */
export const isAll = (reading: Reading, events: readonly Event[], verbs: RegExp) =>
  reading.events.every(one => events.includes(one) || verbs.test(one.verb) || isWeather(reading, one));
