/*
 * Merges the topic tables into two tiers and finds which topics a text touches. Life events and
 * situations are searched first and claim the stretches of text they match; people, animals,
 * things, places and times then get only what is left. The claimed stretches live for one search,
 * so separate calls don't influence each other.
 */
import { LIFE_EVENT_TOPICS } from './life';
import { PEOPLE_TOPICS } from './people';
import { SITUATION_TOPICS } from './situations';
import { ANIMAL_AND_THING_TOPICS } from './things';
import { PLACE_AND_TIME_TOPICS } from './times';
import type { LyricsTopic } from './topic';

/**
 * The flag goes onto copies, so the imported tables stay unchanged. Life events come before
 * situations, and that order decides who gets the words when both match the same stretch.
 */
const turns = [...LIFE_EVENT_TOPICS, ...SITUATION_TOPICS].map((turn): LyricsTopic => ({ ...turn, isTurn: true }));
const wider = [...PEOPLE_TOPICS, ...ANIMAL_AND_THING_TOPICS, ...PLACE_AND_TIME_TOPICS];

/** Words that belong to a specific topic don't select a general one: "a cold coffee" doesn't select "winter". */
export function findLyricsTopics(text: string): LyricsTopic[] {
  // Shared by both passes below and filled as topics are accepted, which is how the first pass can
  // block the second.
  const taken: [from: number, to: number][] = [];
  // Claims are settled in table order, because flatMap finishes before the sort starts. The sort
  // only arranges the winners: topics without isPerson first, then by where they occur in the
  // text.
  const found = (all: readonly LyricsTopic[]) =>
    all
      .flatMap(topic => {
        // Only the first match of a topic counts: if that stretch is taken, the topic is dropped
        // even when its words occur again later. The patterns must not carry a g or y flag, or
        // exec would start from where the previous call stopped.
        const match = topic.words.exec(text);
        if (!match) return [];
        // The end is exclusive, so matches that merely touch don't collide. In "golden wedding"
        // the whole phrase is 0 to 14 and "wedding" is 7 to 14; once the phrase is taken, 7 < 14
        // and 14 > 0 hold, and a topic matching just "wedding" is dropped.
        const [from, to] = [match.index, match.index + match[0].length];
        if (taken.some(([start, end]) => from < end && to > start)) return [];
        taken.push([from, to]);
        return [{ topic, from }];
      })
      .sort((a, b) => Number(Boolean(a.topic.isPerson)) - Number(Boolean(b.topic.isPerson)) || a.from - b.from)
      .map(({ topic }) => topic);
  // The order of the two calls matters, since the array is evaluated from left to right and the
  // turns must claim their words first. Turns also lead the result even when a wider topic occurs
  // earlier in the text.
  return [...found(turns), ...found(wider)];
}

/**
 * Needs no overlap check: the first topic to match always finds its stretch free, so one matching
 * pattern is enough for findLyricsTopics to return something.
 */
export const hasPrewrittenLyricsForText = (text: string) => [...turns, ...wider].some(({ words }) => words.test(text));
