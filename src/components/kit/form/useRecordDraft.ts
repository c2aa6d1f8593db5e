/*
 * Connects a form to one record draft in the Redux store. The hook first resolves the draft's key,
 * then selects the edited record, its saved state and the dirty flag under that key. Changes,
 * saving and discarding go to the draft service with the same key, and the form renders again from
 * what the store then holds.
 */
import { useTranslation } from 'react-i18next';
import {
  type DraftKey,
  type DraftTypesByRecordKind,
  findDraftById,
  findTopmostOpenDraftKey,
  type RecordKind,
} from '@/redux/editSlice';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { UnconfirmedChanges } from '@/services/persistedDraft';
import {
  changeDraft,
  type DraftSaveTools,
  discardDraft,
  isDraftDirty,
  openDraft,
  saveDraft,
} from '@/services/recordDrafts';

/** Without an `id` from the route, the draft of the topmost editor is used. */
export function useRecordDraft<Kind extends RecordKind>(kind: Kind, id?: string) {
  type Record = Required<DraftTypesByRecordKind[Kind]>;
  const { t } = useTranslation();
  const held = useAppSelector(({ edit }) => (id ? findDraftById(edit, kind, id) : findTopmostOpenDraftKey(edit, kind)));
  // If no draft is found, the key is built from the arguments: `id` '7' gives `${kind}/7`, and no
  // `id` gives `${kind}/new`. `open` can then create the draft under the key that the selectors
  // below already read.
  const place: DraftKey<Kind> = held ?? `${kind}/${id ?? 'new'}`;
  const record = useAppSelector(({ edit }) => (edit.drafts[place]?.record ?? NONE) as DraftTypesByRecordKind[Kind]);
  const saved = useAppSelector(({ edit }) => (edit.drafts[place]?.saved ?? NONE) as DraftTypesByRecordKind[Kind]);
  const isDirty = useAppSelector(state => isDraftDirty(state, place));

  const change = (changes: DraftTypesByRecordKind[Kind]) => changeDraft(place, changes);
  return {
    place,
    record,
    saved,
    isDirty,
    /** Whether the draft is loaded. After a page reload, a sub-screen has to call `open` first. */
    isOpen: held !== undefined,
    change,
    field<Name extends keyof Record & string>(name: Name) {
      // One setter is returned under three names, so the result can be spread into inputs whose
      // change callbacks are named differently.
      const set = (value: Record[Name]) => change({ [name]: value } as DraftTypesByRecordKind[Kind]);
      return { value: (record as Partial<Record>)[name], onChangeText: set, onValueChange: set, onChange: set };
    },
    /** Call it in an effect: it returns a cleanup function that ends the editing. */
    open(saved: DraftTypesByRecordKind[Kind], wasMade?: (sent: UnconfirmedChanges) => Promise<boolean>) {
      const { isBack, close } = openDraft(place, saved, wasMade);
      void isBack.then(isBack => isBack && showMessage(t('form.changesAreBack'), 'info'));
      return close;
    },
    save: <Result extends { _id?: string } | undefined>(
      send: (record: DraftTypesByRecordKind[Kind], saving: DraftSaveTools<Kind>) => Promise<Result>,
    ) => saveDraft(place, send),
    discard: () => discardDraft(place),
  };
}

/**
 * Shared by all renders: a new `{}` in each selector call would be a different reference and cause
 * needless renders while there is no draft.
 */
const NONE = {};
