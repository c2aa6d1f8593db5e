import type { GenerationJob } from '@/types/generation';

/** Something that was asked for on this screen, and the same freed of its background. */
export interface Run {
  job: GenerationJob;
  removal?: GenerationJob;
}

const MAX_RUNS = 20;

/** The newest first; one that is known keeps its place, and the same picture never stands there twice. */
export function withRun(runs: readonly Run[], run: Run): Run[] {
  const { id, mediaId } = run.job;
  const at = runs.findIndex(({ job }) => job.id === id || (mediaId && job.mediaId === mediaId));
  return at < 0 ? [run, ...runs].slice(0, MAX_RUNS) : runs.map((one, i) => (i === at ? { ...one, ...run } : one));
}
