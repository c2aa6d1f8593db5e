/*
 * Checks where reading starts, how progress is classified and rounded, and which scenes stay
 * mounted. The first two groups are tables whose first column completes the test name. Chapters
 * and scenes count from 1 in the input and from 0 in the results.
 */
import type { VisualNovelChapter } from '@/types/message';
import { listScenesToKeepMounted } from './novelScenes';
import { findReadingStart, getPercentRead, getReadingStatus } from './readingProgress';

/**
 * The three chapters are one shared object, which is enough because only their number matters.
 */
const book = { visualNovels: Array(3).fill({ _id: '' }) as VisualNovelChapter[] };
const sent = { ...book, startingChapter: 2, startingScene: 5 };

// With three chapters, "2nd" is read as 2 and gives index 1, while "4" is out of range and gives
// null. A chapter in the link replaces the server's position completely, so its scene 5 is not
// used either.
test.each([
  ['a link to a scene', book, { chapter: '2', scene: '3' }, { chapter: 1, scene: 2 }],
  ['a link with text after the chapter number', book, { chapter: '2nd' }, { chapter: 1, scene: 0 }],
  ['a link with a scene but no chapter', book, { scene: '3' }, null],
  ['a start position from the server', sent, {}, { chapter: 1, scene: 4 }],
  ['a link that differs from the server’s start position', sent, { chapter: '3' }, { chapter: 2, scene: 0 }],
  ['a link to a missing chapter, despite the server’s start position', sent, { chapter: '4' }, null],
  ['a link whose chapter is not a number', sent, { chapter: 'last' }, null],
])('chapter and scene at which reading starts for %s', (_, where, link, start) =>
  expect(findReadingStart(where, link)).toEqual(start),
);

test.each([
  ['no chapter was started', { count: 3, last: -1, completed: [] }, 'new'],
  ['a link leads to a middle chapter', { count: 3, last: 1, completed: [] }, 'underWay'],
  ['a link leads to the last chapter', { count: 3, last: 2, completed: [] }, 'done'],
  ['a link leads to the only chapter', { count: 1, last: 0, completed: [] }, 'new'],
  ['the only chapter was completed', { count: 1, last: 0, completed: [0] }, 'done'],
] as const)('reading status when %s', (_, visit, progress) => expect(getReadingStatus(visit)).toBe(progress));

test('reading progress is rounded to whole percent', () =>
  expect([0, 1, 2].map(last => getPercentRead({ count: 3, last, completed: [] }))).toEqual([33, 67, 100]));

test('scenes near the current one stay mounted, including those just passed', () => {
  let mounted: readonly number[] = [0];
  // At scene 6 the wanted scenes are 5 to 8; 2 to 4 remain from before, and 0 and 1 are more than
  // four away.
  for (let current = 0; current <= 6; current++) mounted = listScenesToKeepMounted(mounted, current, 20);
  expect(mounted).toEqual([2, 3, 4, 5, 6, 7, 8]);
  // An unchanged list must be the same array, not just an equal one.
  expect(listScenesToKeepMounted(mounted, 5, 20)).toBe(mounted);
  expect(listScenesToKeepMounted([3], 3, 4)).toEqual([2, 3]);
});
