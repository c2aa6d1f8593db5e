import { useTranslation } from 'react-i18next';
import { EditInput } from '@/components/kit/form/EditInput';
import { LONGEST_NOTES } from '@/helpers/story/sheetEdit';
import { type Fields, WORDS } from './fields';

interface NotesFieldProps extends Pick<Fields<unknown>, 'disabled' | 'words'> {
  value: string;
  onChange: (text: string) => void;
}

export function NotesField({ value, onChange, disabled, words }: NotesFieldProps) {
  const { t } = useTranslation();
  const text = { ...WORDS, ...words };
  return (
    <EditInput
      value={value}
      onChangeText={notes => onChange(notes.slice(0, LONGEST_NOTES))}
      inputProps={{
        editable: !disabled,
        accessibilityLabel: t(text.notes),
        multiline: true,
        maxLength: LONGEST_NOTES,
        placeholder: t(text.notesText),
      }}
    />
  );
}
