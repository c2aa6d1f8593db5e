/*
 * Keeps a capped list in which a known run is merged where it stands and a new one goes first.
 */
import type { GenerationJob } from '@/types/generation';

/** A result on this page, with its version without background. */
export interface PictureGenerationResult {
  job: GenerationJob;
  removal?: GenerationJob;
}

const MAX_RUNS = 20;

export function addOrUpdatePictureResult(
  runs: readonly PictureGenerationResult[],
  run: PictureGenerationResult,
): PictureGenerationResult[] {
  const { id, mediaId } = run.job;
  // Unfinished runs without a mediaId must not match each other.
  const at = runs.findIndex(({ job }) => job.id === id || (mediaId && job.mediaId === mediaId));
  return at < 0 ? [run, ...runs].slice(0, MAX_RUNS) : runs.map((one, i) => (i === at ? { ...one, ...run } : one));
}
