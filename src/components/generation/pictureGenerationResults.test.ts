/*
 * Checks that runs are added at the front, updated in place and cut off at 20.
 */
import type { GenerationJob } from '@/types/generation';
import { addOrUpdatePictureResult, type PictureGenerationResult } from './pictureGenerationResults';

const run = (id: string, mediaId?: string, progress = 'complete'): PictureGenerationResult => ({
  job: { id, mediaId, progress, startTime: '' } as GenerationJob,
});

test('lists each generated picture once, newest first, and at most 20', () => {
  const runs = ['a', 'b', 'c'].reduce<PictureGenerationResult[]>(
    (list, id) => addOrUpdatePictureResult(list, run(id, undefined, 'progress')),
    [],
  );
  expect(runs.map(({ job }) => job.id)).toEqual(['c', 'b', 'a']);
  // Run b finishes and gets a picture; it stays at index 1 instead of moving to the front.
  const done = addOrUpdatePictureResult(runs, run('b', 'm'));
  expect(done[1]).toEqual(run('b', 'm'));
  // A different job id with the same mediaId updates b's entry, so the length stays 3.
  expect(addOrUpdatePictureResult(done, run('again', 'm'))).toHaveLength(3);
  const many = Array.from({ length: 30 }, (_, i) => run(`${i}`)).reduce<PictureGenerationResult[]>(
    addOrUpdatePictureResult,
    [],
  );
  expect([many.length, many[0]!.job.id]).toEqual([20, '29']);
});
