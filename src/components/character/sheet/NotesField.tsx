/*
 * Edits the free-form notes of a sheet as one multiline text whose value the parent owns, with the
 * length always on display.
 */
import { useTranslation } from 'react-i18next';
import { EditInput } from '@/components/kit/form/EditInput';
import { MAX_SHEET_NOTES_CHARACTERS } from '@/helpers/story/sheetEdit';
import { SHEET_TRANSLATION_KEYS, type SheetFieldsProps } from './sheetFields';

interface NotesFieldProps extends Pick<SheetFieldsProps<unknown>, 'disabled' | 'words'> {
  value: string;
  onChange: (text: string) => void;
}

/**
 * The limit is applied twice: maxLength stops the input itself, and the slice guarantees that
 * onChange never receives more than MAX_SHEET_NOTES_CHARACTERS.
 */
export function NotesField({ value, onChange, disabled, words }: NotesFieldProps) {
  const { t } = useTranslation();
  const text = { ...SHEET_TRANSLATION_KEYS, ...words };
  return (
    <EditInput
      value={value}
      onChangeText={notes => onChange(notes.slice(0, MAX_SHEET_NOTES_CHARACTERS))}
      inputProps={{
        editable: !disabled,
        accessibilityLabel: t(text.notes),
        multiline: true,
        maxLength: MAX_SHEET_NOTES_CHARACTERS,
        placeholder: t(text.notesText),
      }}
      alwaysShowLength
    />
  );
}
