/*
 * Checks the pure functions behind the gallery's filter dialog and chips, without rendering or
 * requests. One set of filters with nearly all fields set goes through the query builders for each
 * media type, so a parameter that leaks into the wrong request fails the exact comparison. The
 * other tests cover the reset of dependent filters and the chips, including that the change stored
 * in a chip works when applied.
 */
import {
  changeGalleryFilter,
  createGalleryFolderQuery,
  createGalleryItemQuery,
  type GalleryFilters,
  listActiveGalleryFilters,
  NO_FILTERS,
} from './galleryFilters';

const model = { _id: 'm1', name: 'Inkwell' };
const filtered = (change: Partial<GalleryFilters>) => ({ ...NO_FILTERS, ...change });

test('sends the server only the filters that apply to each media type', () => {
  expect(createGalleryItemQuery(NO_FILTERS, 'image')).toEqual({});
  // The minimum of 0 is there on purpose: it must still reach the music query, although 0 is falsy
  // in JavaScript.
  const all = filtered({
    source: 'generated',
    model,
    aspectRatio: '3:4',
    loop: 'nonloop',
    linked: 'chat',
    starred: 'starred',
    dateRange: 'week',
    sort: 'oldest',
    trackType: 'vocal',
    minDuration: 0,
  });
  const shared = { source: 'generated', starred: true, dateRange: 'week' };
  const pictures = { ...shared, aspectRatio: '3:4', linked: 'chat' };
  expect(createGalleryItemQuery(all, 'image')).toEqual({ ...pictures, _imageGenModelId: 'm1' });
  expect(createGalleryItemQuery(all, 'video')).toEqual({ ...pictures, _videoGenModelId: 'm1', isLoop: 'nonloop' });
  expect(createGalleryItemQuery(all, 'music')).toEqual({
    ...shared,
    modelId: 'm1',
    sortBy: 'oldest',
    trackType: 'vocal',
    minDuration: 0,
  });
  expect(createGalleryFolderQuery(all)).toEqual({ linked: 'chat', dateRange: 'week' });
});

test('resets the filters that depend on the source or model when it changes', () => {
  // Leaving "generated" clears the model, which in turn resets the aspect ratio, while the
  // unrelated link filter stays.
  const chosen = filtered({ source: 'generated', model, aspectRatio: '3:4', linked: 'chat' });
  expect(changeGalleryFilter(chosen, { source: 'uploaded' })).toEqual(filtered({ source: 'uploaded', linked: 'chat' }));
  expect(changeGalleryFilter(chosen, { model: { _id: 'm2', name: 'Other' } }).aspectRatio).toBe('all');
  expect(changeGalleryFilter(chosen, { linked: 'all' })).toMatchObject({ model, aspectRatio: '3:4' });
});

test('lists the active filters that apply to the media type, each with a way to remove it', () => {
  const labels = (change: Partial<GalleryFilters>, type: 'image' | 'video' | 'music') =>
    listActiveGalleryFilters(filtered(change), type).map(({ label }) => label);
  expect(labels({}, 'image')).toEqual([]);
  expect(labels({ starred: 'starred', source: 'generated', model, loop: 'loop' }, 'image')).toEqual([
    'gallery.source.generated',
    'Inkwell',
    'gallery.filter.starred',
  ]);
  expect(labels({ loop: 'nonloop', trackType: 'vocal' }, 'video')).toEqual(['gallery.loop.nonLoop']);
  // The link filter gets no chip for music, and one missing limit is shown as 0 or ∞.
  expect(labels({ minDuration: 0, linked: 'chat' }, 'music')).toEqual(['0s – ∞s']);
  expect(labels({ maxDuration: 90 }, 'music')).toEqual(['0s – 90s']);
  // The chip's change names only the source, so the model disappears through the reset in
  // changeGalleryFilter.
  const [source] = listActiveGalleryFilters(filtered({ source: 'generated', model }), 'image');
  expect(changeGalleryFilter(filtered({ source: 'generated', model }), source!.without)).toEqual(NO_FILTERS);
});
