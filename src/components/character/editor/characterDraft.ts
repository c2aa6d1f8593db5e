import type { useRecordDraft } from '@/components/kit/form/useDraft';

export type CharacterDraft = ReturnType<typeof useRecordDraft<'character'>>;
