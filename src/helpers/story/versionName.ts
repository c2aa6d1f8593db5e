/*
 * Names a pending version: without a target it is one above the current version, so version 4
 * gives "Draft v5", and the R part appears only for a nonzero revision.
 */
import type { StorylineRevision } from '@/types/storyline';

interface Versioned {
  version?: number;
  pendingRevision?: Pick<StorylineRevision, 'targetVersion' | 'revisionVersion'>;
}

/** For example "Draft v5 R2". */
export function formatPendingVersionName(draft: string, { version = 0, pendingRevision = {} }: Versioned) {
  const { targetVersion = version + 1, revisionVersion } = pendingRevision;
  return `${draft} v${targetVersion}${revisionVersion ? ` R${revisionVersion}` : ''}`;
}
