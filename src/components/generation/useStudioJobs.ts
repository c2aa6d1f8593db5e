import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { selectGenerationJobsOfKind } from '@/redux/imageSlice';
import { useAppSelector } from '@/redux/store';
import { isJobWaitingForChoice, isRunning } from '@/services/generation/createGenerationJobs';
import { dismissJob } from '@/services/generation/generationJobs';
import {
  GENERATION_JOB_KINDS,
  type GenerationJobKind,
  type GenerationJobKindName,
} from '@/services/generation/jobKinds';
import type { GenerationJob } from '@/types/generation';
import { addOrUpdatePictureResult, type PictureGenerationResult } from './pictureGenerationResults';

const any = () => true;

/** If several pages share a job kind, `isOurs` selects the page's own jobs. */
export function useStudioJobs(name: GenerationJobKindName, isOurs: (job: GenerationJob) => boolean = any) {
  const kind: GenerationJobKind = GENERATION_JOB_KINDS[name];
  const image = useAppSelector(state => state.image);
  const jobs = selectGenerationJobsOfKind(image, kind.slot).filter(isOurs);
  const removalOf = (job: GenerationJob | null) =>
    job && kind.cutOut ? Object.values(image.jobs).find(({ originalJobId }) => originalJobId === job.id) : undefined;
  const job = jobs.at(-1) ?? null;
  const removal = removalOf(job);
  const isFocused = useIsFocused();
  const [runs, setRuns] = useState<readonly PictureGenerationResult[]>([]);
  const [shownId, show] = useState<string | null>(null);

  const follow = useEffectEvent(() => {
    let next = runs;
    for (const now of jobs) {
      const isKnown = next.some(run => run.job.id === now.id);
      // Adds only jobs that were started while this screen was visible, because another screen of the same kind may be
      // open above it.
      if (!isKnown && !isFocused) continue;
      const removal = removalOf(now);
      next = addOrUpdatePictureResult(next, { job: now, ...(removal && { removal }) });
      if (!isKnown) show(now.id);
    }
    setRuns(next);
  });
  useEffect(() => follow(), [image.jobs, isFocused]);

  // Finished jobs are removed when the user leaves; running ones are kept for the next visit.
  const leave = useEffectEvent(() => {
    for (const seen of jobs) {
      const removal = removalOf(seen);
      const isKnown = runs.some(run => run.job.id === seen.id);
      if (!isKnown || isJobWaitingForChoice(seen) || [seen, removal].some(isRunning)) continue;
      for (const one of [seen, removal]) if (one) dismissJob(one.id);
    }
  });
  useEffect(() => () => leave(), []);

  const made = runs.filter(run => !run.job.isRefused);
  return { job, removal, runs: made, shown: runs.find(run => run.job.id === shownId), show };
}
