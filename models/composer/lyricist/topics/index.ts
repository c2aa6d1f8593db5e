import { LIFE } from './life';
import { PEOPLE } from './people';
import { THINGS } from './things';
import { TIMES } from './times';
import type { Topic } from './topic';
import { TURNS } from './turns';

const turns = [...LIFE, ...TURNS].map((turn): Topic => ({ ...turn, isTurn: true }));
const wider = [...PEOPLE, ...THINGS, ...TIMES];

/**
 * What there is to sing about a text, in the order in which it speaks of it. What a turn was found for is no other
 * topic's: a cold coffee is no winter.
 */
export function topicsOf(text: string): Topic[] {
  const taken: [from: number, to: number][] = [];
  const found = (all: readonly Topic[]) =>
    all
      .flatMap(topic => {
        const match = topic.words.exec(text);
        if (!match) return [];
        const [from, to] = [match.index, match.index + match[0].length];
        if (taken.some(([start, end]) => from < end && to > start)) return [];
        taken.push([from, to]);
        return [{ topic, from }];
      })
      .sort((a, b) => Number(Boolean(a.topic.isPerson)) - Number(Boolean(b.topic.isPerson)) || a.from - b.from)
      .map(({ topic }) => topic);
  return [...found(turns), ...found(wider)];
}

/** Whether anybody has written lines about it. */
export const isKnown = (text: string) => [...turns, ...wider].some(({ words }) => words.test(text));
