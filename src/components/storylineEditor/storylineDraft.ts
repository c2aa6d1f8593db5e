import type { useDraft } from '@/components/kit/form/useDraft';

export type StorylineDraft = ReturnType<typeof useDraft<'storyline'>>;

export interface StorylineTabProps {
  /** Id of the record, or "new". */
  id: string;
  draft: StorylineDraft;
}
