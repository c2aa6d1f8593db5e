/*
 * Provides the shared controls for editing a character sheet as lists of named rows, together with
 * two helpers that change such lists. Nothing here holds the rows: the parent owns them, passes
 * them down read-only and gets a new array or the new text back through a callback. The helpers
 * and the reorder buttons copy instead of changing in place, so a parent comparing array
 * references sees each edit. The styles stand at the end of the module, which works because
 * components read them only when they render.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { MAX_SHEET_NOTES_CHARACTERS } from '@/helpers/story/sheetEdit';

export const SHEET_TRANSLATION_KEYS = {
  addStat: 'editCharacter.addStat',
  statName: 'chatSettings.sheet.name',
  addSkill: 'editCharacter.addSkill',
  skillName: 'chatSettings.sheet.skillName',
  skillText: 'chatSettings.sheet.description',
  addItem: 'editCharacter.addItem',
  itemName: 'chatSettings.sheet.itemName',
  itemText: 'chatSettings.sheet.description',
  notes: 'chatSettings.sheet.custom',
  notesText: 'chatSettings.sheet.customPlaceholder',
};
/**
 * Partial, so a caller can give replacements for some labels only. The values are typed as plain
 * strings, so any translation key fits.
 */
export type SheetTranslationKeys = Partial<typeof SHEET_TRANSLATION_KEYS>;

export interface SheetFieldsProps<Row> {
  rows: readonly Row[];
  /**
   * Gets the complete new list, not just the row that changed.
   */
  onChange: (rows: Row[]) => void;
  disabled?: boolean;
  words?: SheetTranslationKeys;
  isOrdered?: boolean;
}

export const MAX_SHEET_ENTRY_NAME_LENGTH = 200;
/**
 * Merges a change into one row and leaves the others as the same objects. An index outside the
 * list gives an unchanged copy. The comma in the type parameter keeps the TSX parser from reading
 * it as a tag.
 */
export const at = <One,>(list: readonly One[], index: number, change: Partial<One>) =>
  list.map((one, i) => (i === index ? { ...one, ...change } : one));
export const removeItemAtIndex = <One,>(list: readonly One[], index: number) => list.filter((_, i) => i !== index);

interface OrderProps<Row> extends Pick<SheetFieldsProps<Row>, 'rows' | 'onChange' | 'disabled'> {
  index: number;
}

/**
 * Swaps a row with its neighbour above or below.
 */
export function RowOrderButtons<Row>({ rows, index, disabled, onChange }: OrderProps<Row>) {
  const { t } = useTranslation();
  // Both values come from the original rows, so the first replacement can't spoil the second: for
  // [a, b, c], index 1 and by 1, the steps are [a, c, c] and [a, c, b].
  const move = (by: number) => () => onChange(rows.with(index, rows[index + by]!).with(index + by, rows[index]!));
  const arrow = (icon: 'chevron-up' | 'chevron-down', label: string, by: number) => {
    // No neighbour means the end of the list. The first row's upward move must stay off, since
    // with(-1) counts from the end and would overwrite the last row.
    const isOff = disabled || !rows[index + by];
    return (
      <PressableElement
        label={label}
        disabled={isOff}
        onPress={move(by)}
        style={[sheetFieldStyles.arrow, isOff && sheetFieldStyles.off]}
      >
        <Ionicons name={icon} size={16} color={palette.blue[100]} />
      </PressableElement>
    );
  };
  return (
    <View>
      {arrow('chevron-up', t('characterEdit.sheet.moveUp'), -1)}
      {arrow('chevron-down', t('characterEdit.sheet.moveDown'), 1)}
    </View>
  );
}

interface TextProps {
  value?: string;
  disabled: boolean;
  onChange: (text: string) => void;
}

/**
 * The label doubles as placeholder, which disappears once there is text, so it is also set as the
 * accessibility label.
 */
export const SheetEntryNameField = ({ value, label, disabled, onChange }: TextProps & { label: string }) => (
  <EditInput
    value={value}
    onChangeText={onChange}
    inputProps={{
      editable: !disabled,
      accessibilityLabel: label,
      placeholder: label,
      maxLength: MAX_SHEET_ENTRY_NAME_LENGTH,
    }}
    containerStyles={sheetFieldStyles.wide}
  />
);

export const SheetEntryDescriptionField = ({
  value,
  placeholder,
  disabled,
  onChange,
}: TextProps & { placeholder: string }) => (
  <EditInput
    value={value}
    onChangeText={onChange}
    inputProps={{ editable: !disabled, multiline: true, maxLength: MAX_SHEET_NOTES_CHARACTERS, placeholder }}
    minHeight={64}
  />
);

export const AddRowButton = ({
  label,
  disabled,
  onPress,
}: {
  label: string;
  disabled: boolean;
  onPress: () => void;
}) => (
  <PillButton
    quiet
    height={44}
    label={label}
    icon={<Ionicons aria-hidden name="add" size={18} color={palette.white} />}
    disabled={disabled}
    onPress={onPress}
  />
);

/**
 * The row's name is part of the label, so that screen readers can tell the buttons of several rows
 * apart. For an empty name, trim drops the space left over.
 */
export function RemoveRowButton({ name, disabled, onPress }: { name: string; disabled: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <PressableElement
      label={`${t('common.remove')} ${name}`.trim()}
      disabled={disabled}
      onPress={onPress}
      style={sheetFieldStyles.icon}
    >
      <Ionicons name="trash-outline" size={20} color={palette.red[275]} />
    </PressableElement>
  );
}

export const sheetFieldStyles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 2, minWidth: 0 },
  narrow: { paddingHorizontal: 10, textAlign: 'center' },
  arrow: { width: 28, height: 24, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
  icon: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  entry: { gap: 8, padding: 10, borderRadius: 16, backgroundColor: palette.whiteAlpha[4] },
});
