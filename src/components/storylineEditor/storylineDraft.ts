import type { useDraft } from '@/components/kit/form/useDraft';

/** The storyline that is being written, as every part of the editor is handed it. */
export type StorylineDraft = ReturnType<typeof useDraft<'storyline'>>;

/** What every tab of the editor works with. */
export interface TabProps {
  /** By which the record is held: an id, or "new". */
  id: string;
  draft: StorylineDraft;
}
