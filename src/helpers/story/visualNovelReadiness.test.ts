/*
 * Checks the readiness score of a story against small invented stories. Each row names only the
 * fields that matter to it, because toMatchObject ignores the others.
 */
import type { CompositionType, MediaEntry } from '@/types/media';
import { calculateVisualNovelReadiness } from './visualNovelReadiness';

const pictures = (count: number, compositionType: CompositionType): MediaEntry[] =>
  Array.from({ length: count }, (_, i) => ({ _id: `${compositionType} ${i}`, compositionType }));

const full = { _id: 'a', name: 'Ada', media: pictures(25, 'foreground') };
const few = { _id: 'b', media: pictures(4, 'foreground') };

// In the third row, 25 pictures count as 10 and 4 as 4, so 14 of 20 is 70%. With 5 of 10
// backgrounds at 50%, the mean is 60.
test.each([
  ['no characters and no pictures', {}, { totalPercent: 0, maxForeground: 10 }],
  [
    'pictures but no characters',
    { media: [...pictures(10, 'appearance'), ...pictures(10, 'background')] },
    { totalPercent: 100 },
  ],
  [
    'too many pictures of one character and too few of another',
    { characterSnapshots: [full, few], characters: [], media: pictures(5, 'background') },
    { totalPercent: 60, foregroundCount: 14, maxForeground: 20 },
  ],
  [
    'a character whose pictures have been deleted',
    { characterSnapshots: [full], characters: [{ ...full, media: [] }] },
    { foregroundCount: 0 },
  ],
])('visual novel readiness of a story with %s', (_what, story, expected) => {
  expect(calculateVisualNovelReadiness(story)).toMatchObject(expected);
});
