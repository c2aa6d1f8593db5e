/*
 * Rewrites what was told so that nouns which stand for an action become events with somebody to do
 * them. It goes through the named for such nouns, then through the sights for people and animals
 * with a word like "cheering", and last through the told events, where a lone fighter may be
 * doubled and a weapon goes from doer to tool. The lists are built anew, and the `told` that comes
 * in stays as it was. Ids are places in `named`, so newcomers are only added at the end, and
 * whoever is changed keeps their id.
 */
import { table } from '../../../kit/table';
import type { Event, Named, Told } from '../../../models/language/grammar/told';
import { thingFor } from '../takes/things';
import { isWeapon } from '../takes/weapons';
import { isOf } from './kinds';

/** "A proposal in the rain", "spaceship crash in desert": a noun may tell what happens, and by whom. */

/** What is done by that, and by whom to whom, if nobody else is named. */
const DEEDS = table<Readonly<Record<string, readonly [verb: string, by?: string, whom?: string]>>>({
  proposal: ['propose', 'man', 'woman'],
  kiss: ['kiss', 'man', 'woman'],
  hug: ['hug', 'man', 'woman'],
  wedding: ['marry', 'groom', 'bride'],
  duel: ['fight', 'man', 'woman'],
  fight: ['fight', 'man', 'man'],
  dogfight: ['chase', 'spaceship', 'spaceship'],
  battle: ['fight', 'soldier', 'soldier'],
  chase: ['chase', 'car', 'car'],
  race: ['race', 'runner'],
  crash: ['crash', 'car'],
  explosion: ['explode', 'barrel'],
  dance: ['dance', 'woman'],
  transformation: ['transform', 'girl'],
  ball: ['dance', 'woman', 'man'],
  reunion: ['hug', 'woman', 'man'],
  farewell: ['hug', 'woman', 'man'],
  exchange: ['give', 'man', 'man'],
});

/**
 * A ball with none of these qualities is skipped before it is marked as done, so it stays a thing
 * in its sight.
 */
const GRAND = /^(?:masked|masquerade|costume|grand|royal|winter|charity|fancy|formal|school)$/;
const DOING = table<Readonly<Record<string, string>>>({
  cheering: 'cheer',
  laughing: 'laugh',
  crying: 'cry',
  dancing: 'dance',
  singing: 'sing',
  screaming: 'scream',
  fighting: 'fight',
  clapping: 'clap',
  waving: 'wave',
  praying: 'pray',
});

export function withDeeds(told: Told): Told {
  const named = [...told.named];
  const add = (noun: string, bonds: Named['bonds'] = []): number => {
    const kind = thingFor(noun)?.as === noun ? 'thing' : 'person';
    const id = named.length;
    named.push({
      id,
      kind,
      noun,
      name: noun,
      told: `${named.some(one => one.noun === noun) ? 'another' : 'a'} ${noun}`,
      qualities: [],
      count: 1,
      bonds,
    });
    return id;
  };
  const events: Event[] = [];
  const done = new Set<number>();
  for (const one of told.named) {
    const [verb, by, whom] = DEEDS[one.noun] ?? [];
    if (!verb || one.kind === 'person' || one.kind === 'animal') continue;
    // Most balls are thrown.
    if (one.noun === 'ball' && !one.qualities.some(quality => GRAND.test(quality))) continue;
    const isDone = told.events.some(event => event.by.includes(one.id) || event.what.includes(one.id));
    // Marked even if a told event has it already: a sight with a marked id is dropped at the end,
    // or the same would be seen once as a sight and once as an event.
    done.add(one.id);
    const [given, ...rest] = one.name.split(' ');
    // "A briefcase exchange": that is what they give.
    if (one.noun === 'exchange' && rest.length && thingFor(given!)) {
      named[one.id] = { ...one, noun: given!, name: given!, kind: 'thing' };
      const [from, to] = [add('man', one.bonds), add('man')];
      if (!isDone) events.push({ ...eventOf('give', [from], [one.id], one), to: [to] });
      continue;
    }
    const danced = /danc/.test(one.name);
    const [doer = ''] = one.name === one.noun ? [] : one.name.split(' ').slice(0, -1).slice(-1);
    if (doer && (thingFor(doer) || isOf(doer, 'person')) && !isThrown(one.noun, doer)) {
      // "A spaceship crash": the spaceship does.
      named[one.id] = { ...one, noun: doer, name: doer, kind: isOf(doer, 'person') ? 'person' : 'thing' };
      if (isDone) continue;
      // The noun's own entry has become the doer, so whatever points to that id still finds
      // somebody. The table's `whom` only says here whether a second one is needed: "a spaceship
      // chase" adds another spaceship, and not the car of the table.
      events.push(eventOf(verb, [one.id], whom ? [add(doer)] : [], one));
    } else if (!isDone && told.sights.some(({ ids }) => ids.includes(one.id))) {
      // No doer is named, so the entry becomes an idea and the people of the table come in. If
      // "sword fight" is all that is named, with id 0, the men get 1 and 2 and the sword 3: 1
      // fights 2, with 3.
      named[one.id] = { ...one, kind: 'idea' };
      events.push(
        eventOf(
          danced ? 'dance' : verb,
          by ? [add(danced ? 'young man' : by, one.bonds)] : [],
          whom && !danced ? [add(whom)] : [],
          // "A sword fight": that is what they have in their hands.
          isArmed(one.noun, doer) ? { ...one, bonds: [...one.bonds, { how: 'with', id: add(doer) }] } : one,
        ),
      );
    }
  }
  // "The kids inside are cheering": that is what they do.
  const last: Event[] = [];
  for (const { ids } of told.sights)
    for (const id of ids) {
      const one = told.named[id]!;
      const verb = one.qualities.map(word => DOING[word]).find(Boolean);
      if (!verb || !/^(?:person|animal)$/.test(one.kind)) continue;
      // If the doer of a told event was named before this one, the cheering comes after the told
      // events, otherwise before them. With a doer 0 and kids 2 it goes into `last`.
      (told.events.some(({ by }) => by.some(other => other < id)) ? last : events).push(eventOf(verb, [id], [], one));
      done.add(id);
    }
  // "A samurai duel": nobody fights alone.
  for (const { verb, by, what, to, where, told: words } of told.events) {
    // Without a doer the id is -1, which finds nobody. One becomes two only if no one else takes
    // part, nothing but an "in" tells where, and the words end in noun and verb, as "a samurai
    // duel" does.
    const [id = -1] = by;
    const one = named[id];
    if (one?.count !== 1 || by.length + what.length + to.length > 1 || where.some(({ how }) => how !== 'in')) continue;
    if (/^(?:fight|duel|battle)$/.test(verb) && words.toLowerCase().endsWith(`${one.noun} ${verb}`))
      named[id] = { ...one, count: 2 };
  }
  const sights = told.sights.filter(({ ids }) => !ids.some(id => done.has(id)));
  return {
    ...told,
    named,
    events: [...events, ...told.events.map(event => foughtWith(event, named)), ...last],
    sights,
  };
}

const THROWN = /^(?:snowball|pillow|food|cake|pie|tomato|water|balloon|custard|spaghetti|egg|mud)$/;
/** "A sword fight between a pirate and a knight": the sword is in their hands. */
function foughtWith(event: Event, named: readonly Named[]): Event {
  // Between shelves nobody fights with them.
  const between = event.where.filter(({ how, id }) => how === 'between' && /^(?:person|animal)$/.test(named[id]!.kind));
  const isMeant = (id: number) => isArmed(event.verb, named[id]!.noun) || THROWN.test(named[id]!.noun);
  // Turned round only if people or animals are between and each doer is something to fight with.
  // With a sword 0, a pirate 1 and a knight 2, `by` goes from [0] to [1, 2], and the sword comes
  // back as a "with".
  if (!between.length || !event.by.length || !event.by.every(isMeant)) return event;
  const tools = event.by.map(id => ({ how: 'with', id }));
  return {
    ...event,
    by: between.map(({ id }) => id),
    where: [...event.where.filter(one => !between.includes(one)), ...tools],
  };
}

/** "A pillow fight": people have it, and not the pillows. */
const isThrown = (noun: string, doer: string) =>
  (noun === 'fight' &&
    !isOf(doer, 'person', 'animal', 'vehicle', 'craft') &&
    !/^(?:robot|dragon|monster)$/.test(doer)) ||
  isArmed(noun, doer);
const isArmed = (noun: string, doer: string) =>
  /^(?:fight|duel|battle)$/.test(noun) && isWeapon(thingFor(doer)?.thing.name);

/**
 * What the noun is bound to becomes the where of the event, so a proposal in the rain still has
 * its rain.
 */
export const eventOf = (
  verb: string,
  by: number[],
  what: number[],
  { told, bonds }: Pick<Named, 'told' | 'bonds'>,
): Event => ({
  verb,
  by,
  what,
  to: [],
  where: bonds,
  how: [],
  isNot: false,
  isMeanwhile: false,
  told,
});
