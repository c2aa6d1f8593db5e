/*
 * Names the type that useRecordDraft returns for a character record.
 */
import type { useRecordDraft } from '@/components/kit/form/useRecordDraft';

export type CharacterDraft = ReturnType<typeof useRecordDraft<'character'>>;
