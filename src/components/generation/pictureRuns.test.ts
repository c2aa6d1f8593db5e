/*
 * Checks how the list of runs grows, is updated and is cut off.
 */
import type { GenerationJob } from '@/types/generation';
import { addOrUpdateRun, type PictureRun } from './pictureRuns';

const run = (id: string, mediaId?: string, progress = 'complete'): PictureRun => ({
  job: { id, mediaId, progress, startTime: '' } as GenerationJob,
});

test('what was made stands there once, the newest first, and not for ever', () => {
  const runs = ['a', 'b', 'c'].reduce<PictureRun[]>(
    (list, id) => addOrUpdateRun(list, run(id, undefined, 'progress')),
    [],
  );
  expect(runs.map(({ job }) => job.id)).toEqual(['c', 'b', 'a']);
  // The id is already known, so the finished run replaces the unfinished one in the middle of the
  // list.
  const done = addOrUpdateRun(runs, run('b', 'm'));
  expect(done[1]).toEqual(run('b', 'm'));
  expect(addOrUpdateRun(done, run('again', 'm'))).toHaveLength(3);
  // Runs 0 to 29 go in one by one; 29 ends up first and 0 to 9 drop off the end.
  const many = Array.from({ length: 30 }, (_, i) => run(`${i}`)).reduce<PictureRun[]>(addOrUpdateRun, []);
  expect([many.length, many[0]!.job.id]).toEqual([20, '29']);
});
