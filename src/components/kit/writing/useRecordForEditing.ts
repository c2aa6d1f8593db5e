/*
 * Opens the draft of a storyline or character for editing. A draft that is already open is shared,
 * a new record starts from a blank one, and an existing record is loaded and checked first. Only
 * when one of these cases allows it does the effect open the draft, and after that the hook
 * reports that it is ready.
 */
import { useEffect, useState } from 'react';
import { useRecordDraft } from '@/components/kit/form/useRecordDraft';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { api } from '@/helpers/net/api';
import { prepareCharacterForEdit, prepareStorylineForEdit } from '@/helpers/story/prepareForEdit';
import type { DraftTypesByRecordKind } from '@/redux/editSlice';
import { useAppSelector } from '@/redux/store';
import type { UnconfirmedChanges } from '@/services/persistedDraft';
import { isNewRecordSaved } from '@/services/writing/findCreatedRecord';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';

/**
 * Loads a record by kind and converts it to the form that the editor works with.
 */
const READ = {
  storyline: async (id: string, signal: AbortSignal) =>
    prepareStorylineForEdit((await api.get<Storyline>(`storylines/${id}`, { signal })).data),
  character: async (id: string, signal: AbortSignal) =>
    prepareCharacterForEdit((await api.get<Character>(`characters/${id}`, { signal })).data),
};

/** Keep the fields disabled until `isReady`; `refusal` is the reason why the record can't be edited. */
export function useRecordForEditing<Kind extends 'storyline' | 'character'>(
  kind: Kind,
  id: string,
  blank: DraftTypesByRecordKind[Kind],
) {
  const draft = useRecordDraft(kind, id);
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Remembers whether the draft was open at the first render. The live value can't tell, since it
  // also becomes true once this hook opens the draft.
  const [isShared] = useState(draft.isOpen);
  // Callers may build a new blank record on every render; the first one is kept.
  const [first] = useState(blank);
  const isNew = id.startsWith('new');
  // The user's id is part of the key, so switching accounts loads the record again instead of
  // reusing the earlier result.
  const { value, error, reload } = useServerRecord<Storyline | Character>({
    key: `${kind} ${id} ${userId}`,
    enabled: !isShared && !isNew && Boolean(userId),
    load: signal => READ[kind](id, signal),
  });
  // Ownership is checked first: a mirrored record of another user gives `notOwn`. Before the
  // record has loaded, there is no refusal.
  const refusal: 'notOwn' | 'mirrored' | undefined =
    value && (value._userId !== userId ? 'notOwn' : value.mirroredFrom ? 'mirrored' : undefined);
  // A shared draft opens without a further check, a new record needs a signed-in user, and an
  // existing one must be loaded and not refused.
  const canOpen = isShared || (isNew ? Boolean(userId) : Boolean(value) && !refusal);
  useEffect(() => {
    // Only the exact id `new` gets a check for whether its unconfirmed changes were already saved;
    // longer ids that start with `new` don't.
    const look = id === 'new' ? (sent: UnconfirmedChanges) => isNewRecordSaved(kind, sent) : undefined;
    if (canOpen) return draft.open((value ?? first) as DraftTypesByRecordKind[Kind], look);
  }, [canOpen]);
  return { draft, isShared, isReady: canOpen && draft.isOpen, refusal, error, reload };
}
