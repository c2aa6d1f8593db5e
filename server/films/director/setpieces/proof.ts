import type { Event } from '../../../../models/language/grammar/told';
import { basesOf } from '../../../../models/language/wordClasses';
import { isOrdinary } from '../judging/plainly';
import { isDoneIn } from './does';
import { type Found, type Reader, Reading } from './reading';

/**
 * What of a wish a composed picture really shows. It was composed for one kind of event, and whatever it isn't recognised by may as
 * well be told of another: so a picture that would be found without an event doesn't show it, unless anybody does that anywhere.
 */

export function proven(read: Reader, reading: Reading): Found | undefined {
  const found = read(reading);
  if (!found) return undefined;
  const { events, named } = reading.told;
  const isFoundWith = (kept: readonly Event[]) => read(withOnly(reading, kept))?.pose === found.pose;
  const isFoundAnyway = isFoundWith([]);
  const isAbout = (event: Event) =>
    !isFoundWith(events.filter(one => one !== event)) ||
    // Either of two would do: "slips and falls".
    (!isFoundAnyway && isFoundWith([event]));
  /** Fog and rain are above any land. */
  const isSky = ({ by }: Event) => by.length > 0 && by.every(id => named[id]!.kind === 'weather');
  return {
    ...found,
    events: found.events.filter(
      event => isSky(event) || isOrdinary(event.verb) || isDoneIn(found.pose, event) || isAbout(event),
    ),
  };
}

/** The same wish in which nothing else happens. */
function withOnly({ told, text, company, where, isPart }: Reading, kept: readonly Event[]) {
  const left = told.events.filter(one => !kept.includes(one)).reduce(without, text);
  return new Reading({ ...told, events: kept }, left, company, where, isPart);
}

function without(text: string, { told, verb }: Event) {
  const words = told.match(/[\p{L}'’-]+/gu) ?? [];
  const said = words.find(word => basesOf(word.toLowerCase()).some(([base]) => base === verb));
  const at = Math.max(0, text.indexOf(told));
  return said === undefined ? text : text.slice(0, at) + text.slice(at).replace(said, '');
}
