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
  bodily: 'breathe',
};

export function doneIn(told: Told): Doing[] | undefined {
  const { verb } = told.event;
  const own = reader.read(verb, told);
  if (own) return own;
  for (const alike of waysOf(verb, 2)) {
    const found = reader.read(alike, told);
    if (found) return found;
  }
  for (const kind of deedsOf(verb)) {
    const found = reader.read(KINDS[kind!] ?? '', told);
    if (found) return found;
  }
  return undefined;
}
