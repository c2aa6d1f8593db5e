import type { useDraft } from '@/components/kit/form/useDraft';

/** The character that is being written, as every part of the editor is handed them. */
export type CharacterDraft = ReturnType<typeof useDraft<'character'>>;
