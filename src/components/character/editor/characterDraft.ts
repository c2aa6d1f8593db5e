import type { useDraft } from '@/components/kit/form/useDraft';

export type CharacterDraft = ReturnType<typeof useDraft<'character'>>;
