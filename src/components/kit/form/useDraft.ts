import { useTranslation } from 'react-i18next';
import { type DraftKey, type EditedRecords, findDraftById, type RecordKind, topDraftKey } from '@/redux/editSlice';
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
export function useDraft<Kind extends RecordKind>(kind: Kind, id?: string) {
  type Record = Required<EditedRecords[Kind]>;
  const { t } = useTranslation();
  const held = useAppSelector(({ edit }) => (id ? findDraftById(edit, kind, id) : topDraftKey(edit, kind)));
  const place: DraftKey<Kind> = held ?? `${kind}/${id ?? 'new'}`;
  const record = useAppSelector(({ edit }) => (edit.drafts[place]?.record ?? NONE) as EditedRecords[Kind]);
  const saved = useAppSelector(({ edit }) => (edit.drafts[place]?.saved ?? NONE) as EditedRecords[Kind]);
  const isDirty = useAppSelector(state => isDraftDirty(state, place));

  const change = (changes: EditedRecords[Kind]) => changeDraft(place, changes);
  return {
    place,
    record,
    saved,
    isDirty,
    /** Whether the draft is loaded. After a page reload, a sub-screen has to call `open` first. */
    isOpen: held !== undefined,
    change,
    field<Name extends keyof Record & string>(name: Name) {
      const set = (value: Record[Name]) => change({ [name]: value } as EditedRecords[Kind]);
      return { value: (record as Partial<Record>)[name], onChangeText: set, onValueChange: set, onChange: set };
    },
    /** Call it in an effect: it returns a cleanup function that ends the editing. */
    open(saved: EditedRecords[Kind], wasMade?: (sent: UnconfirmedChanges) => Promise<boolean>) {
      const { isBack, close } = openDraft(place, saved, wasMade);
      void isBack.then(isBack => isBack && showMessage(t('form.changesAreBack'), 'info'));
      return close;
    },
    save: <Result extends { _id?: string } | undefined>(
      send: (record: EditedRecords[Kind], saving: DraftSaveTools<Kind>) => Promise<Result>,
    ) => saveDraft(place, send),
    discard: () => discardDraft(place),
  };
}

const NONE = {};
