import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { isRunning, isWaiting } from '@/services/generation/createJobs';
import { dismissJob } from '@/services/generation/jobs';
import { JOB_KINDS, type JobKind, type JobKindName } from '@/services/generation/kinds';
import type { GenerationJob } from '@/types/generation';
import { type Run, withRun } from './runs';

/** What a screen has asked for since it was opened, what is being made for it now, and which of it is shown. */
export function useRuns(name: JobKindName) {
  const kind: JobKind = JOB_KINDS[name];
  const job = useAppSelector(({ image }) => image[kind.slot]);
  const removal = useAppSelector(({ image }) =>
    job && kind.cutOut ? Object.values(image.jobs).find(({ originalJobId }) => originalJobId === job.id) : undefined,
  );
  const isFocused = useIsFocused();
  const [runs, setRuns] = useState<readonly Run[]>([]);
  const [shownId, show] = useState<string | null>(null);

  const follow = useEffectEvent((now: GenerationJob, removal: GenerationJob | undefined) => {
    const isKnown = runs.some(run => run.job.id === now.id);
    // Two screens of a kind can be open: what is asked for on the upper one is none of the lower one's business.
    if (!isKnown && !isFocused) return;
    setRuns(withRun(runs, { job: now, ...(removal && { removal }) }));
    if (!isKnown) show(now.id);
  });
  useEffect(() => {
    if (job) follow(job, removal);
  }, [job, removal, isFocused]);

  // Whoever leaves has seen it. What is still being made waits for the next visit.
  const leave = useEffectEvent(() => {
    const isKnown = runs.some(run => run.job.id === job?.id);
    if (!isKnown || isWaiting(job) || [job, removal].some(isRunning)) return;
    for (const seen of [job, removal]) if (seen) dismissJob(seen.id);
  });
  useEffect(() => () => leave(), []);

  return { job, removal, runs, shown: runs.find(run => run.job.id === shownId), show };
}
