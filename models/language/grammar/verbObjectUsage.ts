import { createCachedFunction } from '../../../kit/cachedFunction';
import { sentencePatternsOfVerb, verbCategoriesOf } from '../hypernyms';
import { findWordMeanings } from '../meanings';

/** How often a verb is used in each way, such as with an object. Values are shares from 0 to 1. */
interface Use {
  withObject: number;
  /** Share without an object, as in "the window breaks". */
  alone: number;
  /** Share whose subject is a thing and not a person. */
  byThings: number;
  withClause: number;
  talks: boolean;
  /** Share with two objects, as in "gives her a letter". */
  withTwo: number;
}

export const objectUsageOfVerb = createCachedFunction(10_000, (verb: string): Use | undefined => {
  const frames = sentencePatternsOfVerb(verb);
  const counts = findWordMeanings(verb)
    .filter(({ kind }) => kind === 'verb')
    .map(({ count }) => count + 0.3)
    .sort((a, b) => b - a);
  const total = counts.reduce((sum, count) => sum + count, 0);
  const share = (...wanted: number[]) =>
    frames.reduce((sum, of, i) => sum + (of.some(frame => wanted.includes(frame)) ? (counts[i] ?? 0) : 0), 0) / total;
  if (!frames.length) return undefined;
  return {
    withObject: share(8, 9, 10, 11, 14, 15, 16, 17, 18, 19, 20, 21, 30, 31),
    alone: share(1, 2, 3, 4, 12, 13, 22, 23, 27),
    byThings: share(1, 3, 4, 5, 6, 10, 11, 12, 31),
    withClause: share(26, 29, 34),
    withTwo: share(14, 15),
    talks: verbCategoriesOf(verb).includes('talk'),
  };
});
