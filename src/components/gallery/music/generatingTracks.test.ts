/*
 * Checks how generating songs are listed beside the running job, and when an overdue one is
 * dropped. Times are fixed and passed in, so the results don't depend on the clock.
 */
import type { GenerationJob } from '@/types/generation';
import { filterGeneratingTrackMedia, listGeneratingTracks } from './generatingTracks';

/**
 * The job's mediaId matches the first media item, which is what tests the removal of duplicates.
 * Once the job is complete, that item is listed under its own id again.
 */
const job = (progress: string) => ({ id: 'j', progress, mediaId: 'a', message: 'Mixing' }) as GenerationJob;
const media = [{ _id: 'a' }, { _id: 'b' }];

test('lists each track that is being generated once', () => {
  const keys = (...given: Parameters<typeof listGeneratingTracks>) =>
    listGeneratingTracks(...given).map(({ key }) => key);
  expect(listGeneratingTracks(job('generating'), media)[0]).toEqual({ key: '__generating__', message: 'Mixing' });
  expect(keys(job('generating'), media)).toEqual(['__generating__', 'generating-b']);
  expect(keys(job('complete'), media)).toEqual(['generating-a', 'generating-b']);
  expect(keys(null, [])).toEqual([]);
});

test('omits generating tracks that are more than ten minutes overdue', () => {
  // With now at minute 60, 'late' is 11 minutes overdue and goes, while 'due' is 9 minutes overdue
  // and stays.
  const due = (minutes: number) => new Date(Date.UTC(2026, 0, 1, 0, minutes)).toISOString();
  const list = [
    { _id: 'late', streaming: true, generationExpiry: due(49) },
    { _id: 'due', streaming: true, generationExpiry: due(51) },
    { _id: 'new', streaming: true },
    { _id: 'done' },
  ];
  expect(filterGeneratingTrackMedia(list, Date.parse(due(60))).map(({ _id }) => _id)).toEqual(['due', 'new']);
});
