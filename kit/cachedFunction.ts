/*
 * Remembers a function's answers for the `max` texts used last.
 */
import { LRUCache } from 'lru-cache';
import { copySubstringToSaveMemory } from '@/helpers/text/copyString';

export function createCachedFunction<Answer>(max: number, answerTo: (text: string) => Answer) {
  // The wrapping object makes even an empty answer, such as undefined, count as known.
  const known = new LRUCache<string, { answer: Answer }>({ max: max });
  return (text: string): Answer => {
    const before = known.get(text);
    if (before) return before.answer;
    const answer = answerTo(text);
    known.set(copySubstringToSaveMemory(text), { answer });
    return answer;
  };
}
