import type { useRecordDraft } from '@/components/kit/form/useRecordDraft';

export type StorylineDraft = ReturnType<typeof useRecordDraft<'storyline'>>;

export interface StorylineTabProps {
  /** Id of the record, or "new". */
  id: string;
  draft: StorylineDraft;
}
