import { LIFE } from './life';
import { PEOPLE } from './people';
import { THINGS } from './things';
import { TIMES } from './times';
import { TURNS } from './turns';

/**
 * Pairs of lines that rhyme, by what they are about. "+" is for bright songs, "-" for dark ones, "~" for those that may make one
 * laugh, and the rest goes with all.
 */
export interface Topic {
  words: RegExp;
  lines: string;
  /** Two lines that rhyme, and stand between the calls of a chorus. */
  chorus?: string;
  /** Whether it is as people ask for it, and no wider. */
  isTurn?: boolean;
  /** Whom it is about says less than what they do. */
  isPerson?: boolean;
}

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
