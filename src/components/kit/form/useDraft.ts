import { useTranslation } from 'react-i18next';
import { changeRecord, type EditedRecords, type RecordKind } from '@/redux/editSlice';
import { store, useAppSelector } from '@/redux/store';
import { say } from '@/services/ask';
import { closeDraft, discardDraft, isRecordDirty, openDraft, saveDraft } from '@/services/recordDrafts';

/**
 * A record that an editor holds until it is saved, shared with its sub-screens and with an assistant that writes into it.
 * `open` begins with what the server has, and with what was left unsaved; until it is saved it is kept on the device.
 */
export function useDraft<Kind extends RecordKind>(kind: Kind) {
  type Record = Required<EditedRecords[Kind]>;
  const record = useAppSelector(({ edit }) => edit[kind]) as EditedRecords[Kind];
  const { t } = useTranslation();
  const isDirty = useAppSelector(state => isRecordDirty(state, kind));

  const change = (changes: EditedRecords[Kind]) => store.dispatch(changeRecord({ kind, changes }));
  return {
    record,
    isDirty,
    change,
    /** For any field of the form: each takes the name that it knows. */
    field<Name extends keyof Record & string>(name: Name) {
      const set = (value: Record[Name]) => change({ [name]: value } as EditedRecords[Kind]);
      return { value: (record as Partial<Record>)[name], onChangeText: set, onValueChange: set, onChange: set };
    },
    async open(id: string, saved: EditedRecords[Kind]) {
      if (await openDraft(kind, id, saved)) say(t('form.changesAreBack'), 'info');
    },
    save: <Result extends { _id?: string } | undefined>(send: (record: EditedRecords[Kind]) => Promise<Result>) =>
      saveDraft(kind, send),
    /** When the editor goes away. */
    close: () => closeDraft(kind),
    /** When the work is given up. */
    discard: () => discardDraft(kind),
  };
}
