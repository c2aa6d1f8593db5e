import { table } from '../../../kit/table';
import type { Event, Named, Told } from '../../../models/language/grammar/told';
import { thingFor } from '../takes/things';

/** Places and weather that do something, or that something does: then they are somebody, or something one can see. */

/** The sun that rises is the sky's; one that yawns is somebody. */
const LIVING =
  /^(?:wave|sleep|smile|laugh|giggle|cry|weep|yawn|get|put|wear|hold|eat|drink|dance|sing|walk|say|sneeze|wake|hug|kiss|wink|play|look|read|snore|brush|take|carry|learn|blush|sit|wash)$/;
const HEROES = /^(?:sun|moon|star|cloud|raindrop|snowflake|rainbow)$/;
const isAsleep = ({ verb, how, told }: Event) =>
  /^(?:fall|be)$/.test(verb) && (how.includes('asleep') || /\basleep\b/.test(told));

/** What one sees of a place that comes out of something small. */
const GROWN = table<Readonly<Record<string, string>>>({
  forest: 'tree',
  woods: 'tree',
  jungle: 'palm tree',
  garden: 'flower',
  meadow: 'flower',
  city: 'skyscraper',
  town: 'house',
  village: 'cottage',
  castle: 'castle',
  palace: 'castle',
  kingdom: 'castle',
});
const GROWS = /^(?:grow|rise|come|spring|burst|pop|unfold|appear|emerge|sprout|pour|climb)$/;
const isSmall = ({ kind, noun }: Named) => kind !== 'place' && kind !== 'weather' && (thingFor(noun)?.high ?? 0.3) < 1;

export function withHeroes(told: Told): Told {
  const { events, named } = told;
  const roleOf = (one: Named): Named => {
    const own = events.filter(({ by }) => by.includes(one.id));
    if (HEROES.test(one.noun) && own.some(event => LIVING.test(event.verb) || isAsleep(event)))
      return { ...one, kind: 'thing', name: one.noun };
    const grown = GROWN[one.noun];
    const isOut = own.some(
      ({ verb, where }) =>
        GROWS.test(verb) && where.some(({ how, id }) => /^(?:out of|from|off|in|on)$/.test(how) && isSmall(named[id]!)),
    );
    if (grown && isOut)
      return { ...one, kind: 'thing', noun: grown, name: grown, count: grown === 'castle' ? 1 : 'many', of: undefined };
    // Of what has burnt there is a heap, and no tree.
    if (one.noun === 'ash' && (one.count === 'many' || /\bashes\b/i.test(one.told))) return { ...one, kind: 'weather' };
    return one;
  };
  return { ...told, named: named.map(roleOf) };
}
