/*
 * Checks how filterGallerySection groups, counts and drops pictures, using one section with four
 * media and four locked pictures. The table writes a group as shown plus locked pictures, and
 * progress as collected over total.
 */
import type { CollectionSection } from '@/types/gallery';
import type { MediaRecord } from '@/types/media';
import { filterGallerySection } from './galleryRules';

const media = [
  { _id: 'a', compositionType: 'foreground' },
  { _id: 'b', compositionType: 'foreground', hidden: true },
  { _id: 'c', compositionType: 'background', hidden: true, generated: true },
  { _id: 'd', compositionType: 'illustration' },
] as MediaRecord[];
const section: CollectionSection = {
  _id: 's',
  media,
  lockedMediaCounts: { foreground: 3, background: 1 },
  unlockedMediaIds: ['b', 'c'],
};

// For 'all', hidden b and c and illustration d are collected, which makes 3, and the 3 + 1 locked
// ones raise the total to 7. 'video' isn't a composition filter, so it gives the same result.
it.each([
  ['all', false, ['regular 2+3', 'background 1+1', 'illustration 1+0'], '3/7'],
  ['foreground', false, ['regular 2+3'], '1/4'],
  ['background', false, ['background 1+1'], '1/2'],
  ['all', true, ['background 1+0'], '1/1'],
  ['video', false, ['regular 2+3', 'background 1+1', 'illustration 1+0'], '3/7'],
] as const)(
  'groups and counts media filtered by %s (generated only: %s) as %j',
  (filter, isGeneratedOnly, groups, progress) => {
    const view = filterGallerySection(section, filter, isGeneratedOnly)!;
    expect(view.groups.map(({ group, media, locked }) => `${group} ${media.length}+${locked}`)).toEqual(groups);
    expect(`${view.collected}/${view.total}`).toBe(progress);
  },
);

it('omits a section without matching media, but keeps one that has only locked media', () => {
  expect(filterGallerySection(section, 'appearance', false)).toBeNull();
  // With no media left, the count of 4 comes from the locked pictures alone.
  expect(filterGallerySection({ ...section, media: [] }, 'all', false)?.count).toBe(4);
});
