import { useTranslation } from 'react-i18next';
import { type DraftPlace, type EditedRecords, heldAt, type RecordKind, uppermost } from '@/redux/editSlice';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/ask';
import type { UnconfirmedChanges } from '@/services/keptDraft';
import { changeDraft, discardDraft, isDraftDirty, openDraft, type Saving, saveDraft } from '@/services/recordDrafts';

/**
 * A record that an editor holds until it is saved, shared with its sub-screens and with an assistant that writes into it.
 * `open` begins with what the server has, and with what was left unsaved; until it is saved it is kept on the device.
 * `id` is that of the route; the id of a record that the server has not yet begins with "new". Without an id the record
 * is that of the uppermost editor.
 */
export function useDraft<Kind extends RecordKind>(kind: Kind, id?: string) {
  type Record = Required<EditedRecords[Kind]>;
  const { t } = useTranslation();
  const held = useAppSelector(({ edit }) => (id ? heldAt(edit, kind, id) : uppermost(edit, kind)));
  const place: DraftPlace<Kind> = held ?? `${kind}/${id ?? 'new'}`;
  const record = useAppSelector(({ edit }) => (edit.drafts[place]?.record ?? NONE) as EditedRecords[Kind]);
  const saved = useAppSelector(({ edit }) => (edit.drafts[place]?.saved ?? NONE) as EditedRecords[Kind]);
  const isDirty = useAppSelector(state => isDraftDirty(state, place));

  const change = (changes: EditedRecords[Kind]) => changeDraft(place, changes);
  return {
    place,
    record,
    /** As the server has it, as far as this screen knows. */
    saved,
    isDirty,
    /** Whether the record is there to be edited: after a reload a sub-screen has to open it first. */
    isOpen: held !== undefined,
    change,
    /** For any field of the form: each takes the name that it knows. */
    field<Name extends keyof Record & string>(name: Name) {
      const set = (value: Record[Name]) => change({ [name]: value } as EditedRecords[Kind]);
      return { value: (record as Partial<Record>)[name], onChangeText: set, onValueChange: set, onChange: set };
    },
    /** For an effect: answers what ends the editing when the screen goes away. */
    open(saved: EditedRecords[Kind], wasMade?: (sent: UnconfirmedChanges) => Promise<boolean>) {
      const { isBack, close } = openDraft(place, saved, wasMade);
      void isBack.then(isBack => isBack && showMessage(t('form.changesAreBack'), 'info'));
      return close;
    },
    save: <Result extends { _id?: string } | undefined>(
      send: (record: EditedRecords[Kind], saving: Saving<Kind>) => Promise<Result>,
    ) => saveDraft(place, send),
    /** When the work is given up. */
    discard: () => discardDraft(place),
  };
}

const NONE = {};
