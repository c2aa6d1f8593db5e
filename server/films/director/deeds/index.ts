import { deedsOf, waysOf } from '../../../../models/language/ancestry';
import { thingFor } from '../../takes/things';
import { armed } from '../arming';
import type { Member } from '../cast';
import { type Doing, readerOf, type Told } from '../rows';
import { SORTS } from '../sorts';
import { bodies } from './bodies';
import { events } from './events';
import { hands } from './hands';
import { people } from './people';
import { ways } from './ways';

/** What is to be seen of an event, one deed after the other. */

const reader = readerOf([...events, ...people, ...hands, ...ways, ...bodies]);

/** What a verb without a line of its own mostly is, by what the dictionary says it is about. */
const KINDS: Partial<Record<NonNullable<ReturnType<typeof deedsOf>[number]>, string>> = {
  talk: 'say',
  contest: 'fight',
  eating: 'eat',
  touch: 'touch',
  making: 'make',
  emotion: 'feel',
  motion: 'walk',
  perception: 'look',
  possession: 'take',
};

/** Nobody who isn't sure of a word makes a disaster of it, or a concert. */
const GRAVE =
  /^(?:crumble|quake|burst|burn|break|engulf|surge|shoot|strike|fight|battle|crash|cast|become|alter|struck|perform|blaze|vanish|tear)$/;

export function doneIn(told: Told): Doing[] | undefined {
  const done = playedIn(told);
  return done && armed(done, told);
}

function playedIn(told: Told): Doing[] | undefined {
  const { verb } = told.event;
  const own = reader.read(verb, told);
  if (own) return own;
  // A moon that puts on a nightcap does so as people do.
  const alike = { ...told, by: told.by.map(one => ({ ...one, isAlive: one.ids.length > 0 })) };
  for (const other of [verb, ...waysOf(verb, 1, true)]) {
    const found = reader.read(other, other === verb ? alike : told);
    if (found && (other === verb || !found.some(({ deed }) => GRAVE.test(deed)))) return found;
  }
  // What things do by themselves is nothing that people do.
  if (!told.by.some(({ isAlive }) => isAlive)) return undefined;
  const [kind] = deedsOf(verb);
  const named = told.what.flatMap(({ ids }) => ids);
  // "Fiddles with a radio", "cheats at cards".
  const object = named.length ? named : told.at.flatMap(({ how, ids }) => (/^(?:with|at|on)$/.test(how) ? ids : []));
  // Nobody knows how that looks: they are at it, with their hands on it, and it answers.
  if (object.length && !SENSED.test(kind ?? '')) return [handled(told, object, kind)];
  return reader.read(KINDS[kind!] ?? '', told);
}

const SENSED = /^(?:talk|eating|emotion|perception)$/;
/** Whatever is done to somebody's coat is done to them. */
const touchedIn = (one: Member, doers: readonly number[]) =>
  SORTS.worn(one) && one.owners.some(id => !doers.includes(id)) ? one.owners : one.ids;
const handled = ({ event, by, what, to, at }: Told, object: readonly number[], pose?: string): Doing => {
  const doers = by.flatMap(({ ids }) => ids);
  const beside = [...what, ...to, ...at].flatMap(one => touchedIn(one, doers));
  const isOf = (id: number) => beside.includes(id) && !doers.includes(id);
  const all = [...new Set([...object.filter(isOf), ...beside.filter(isOf)])];
  // Whoever hammers has a hammer.
  const tool = thingFor(event.verb);
  const meant = tool?.as === event.verb && tool.high < 0.5 ? { as: 'what' as const, noun: event.verb } : undefined;
  return { deed: 'handle', pose, by: doers, to: all, told: event.told, meant };
};
