import { deedsOf, waysOf } from '../../../language/ancestry';
import { type Doing, readerOf, type Told } from '../rows';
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

export function doneIn(told: Told): Doing[] | undefined {
  const { verb } = told.event;
  const own = reader.read(verb, told);
  if (own) return own;
  // A moon that puts on a nightcap does so as people do.
  const alike = { ...told, by: told.by.map(one => ({ ...one, isAlive: one.ids.length > 0 })) };
  for (const other of [verb, ...waysOf(verb, 1, true)]) {
    const found = reader.read(other, other === verb ? alike : told);
    if (found) return found;
  }
  // What things do by themselves is nothing that people do.
  if (!told.by.some(({ isAlive }) => isAlive)) return undefined;
  const [kind] = deedsOf(verb);
  const object = told.what.flatMap(({ ids }) => ids);
  // Nobody knows how that looks: they are at it, with their hands on it, and it answers.
  if (object.length && !SENSED.test(kind ?? '')) return [handled(told, object, kind)];
  return reader.read(KINDS[kind!] ?? '', told);
}

const SENSED = /^(?:talk|eating|emotion|perception|thought)$/;
const handled = ({ event, by, to, at }: Told, object: readonly number[], pose?: string): Doing => {
  const doers = by.flatMap(({ ids }) => ids);
  const beside = [...to, ...at].flatMap(({ ids }) => ids);
  const all = [...new Set([...object, ...beside])].filter(id => !doers.includes(id));
  return { deed: 'handle', pose, by: doers, to: all, told: event.told };
};
