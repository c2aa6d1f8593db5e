import type { CompositionType, MediaEntry } from '@/types/media';
import { calculateVisualNovelReadiness } from './visualNovelReadiness';

const pictures = (count: number, compositionType: CompositionType): MediaEntry[] =>
  Array.from({ length: count }, (_, i) => ({ _id: `${compositionType} ${i}`, compositionType }));

const full = { _id: 'a', name: 'Ada', media: pictures(25, 'foreground') };
const few = { _id: 'b', media: pictures(4, 'foreground') };

test.each([
  ['nothing', {}, { totalPercent: 0, maxForeground: 10 }],
  ['no cast', { media: [...pictures(10, 'appearance'), ...pictures(10, 'background')] }, { totalPercent: 100 }],
  [
    'a character with more than enough, who helps nobody else',
    { characterSnapshots: [full, few], characters: [], media: pictures(5, 'background') },
    { totalPercent: 60, foregroundCount: 14, maxForeground: 20 },
  ],
  [
    'a character who has lost their pictures since',
    { characterSnapshots: [full], characters: [{ ...full, media: [] }] },
    { foregroundCount: 0 },
  ],
])('visual novel readiness of a story with %s', (_what, story, expected) => {
  expect(calculateVisualNovelReadiness(story)).toMatchObject(expected);
});
