/*
 * Renders the editable list of skills on a character sheet, each with a name and a description.
 * The parent holds the rows, and every edit, removal or addition sends it a complete new array
 * through onChange. Order buttons appear only when isOrdered is set, and they report a move
 * through the same callback.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { SheetSkill } from '@/types/functions';
import {
  AddRowButton,
  at,
  RemoveRowButton,
  RowOrderButtons,
  removeItemAtIndex,
  SHEET_TRANSLATION_KEYS,
  SheetEntryDescriptionField,
  SheetEntryNameField,
  type SheetFieldsProps,
  sheetFieldStyles,
} from './sheetFields';

/**
 * Rows are identified by index throughout, so two skills with the same name are still edited and
 * removed separately. A new skill is appended blank, with no check that the previous one was
 * filled in.
 */
export function SkillFields({ rows, onChange, disabled = false, words, isOrdered }: SheetFieldsProps<SheetSkill>) {
  const { t } = useTranslation();
  const text = { ...SHEET_TRANSLATION_KEYS, ...words };
  return (
    <>
      {rows.map((skill, i) => (
        <View key={i} style={sheetFieldStyles.entry}>
          <View style={sheetFieldStyles.line}>
            {isOrdered && <RowOrderButtons rows={rows} index={i} disabled={disabled} onChange={onChange} />}
            <SheetEntryNameField
              value={skill.name}
              label={t(text.skillName)}
              disabled={disabled}
              onChange={name => onChange(at(rows, i, { name }))}
            />
            <RemoveRowButton
              name={skill.name}
              disabled={disabled}
              onPress={() => onChange(removeItemAtIndex(rows, i))}
            />
          </View>
          <SheetEntryDescriptionField
            value={skill.description}
            placeholder={t(text.skillText)}
            disabled={disabled}
            onChange={description => onChange(at(rows, i, { description }))}
          />
        </View>
      ))}
      <AddRowButton
        label={t(text.addSkill)}
        disabled={disabled}
        onPress={() => onChange([...rows, { name: '', description: '' }])}
      />
    </>
  );
}
