/*
 * Holds the building blocks for editing lists on a character sheet: default texts, common props,
 * array helpers, row controls and styles. The helpers and the move buttons build new arrays and
 * leave the given rows untouched. The controls keep no state; they pass typed text or a press to
 * their callbacks, and the editor around them works out the new rows.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { PillButton } from '@/components/kit/PillButton';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { LONGEST_NOTES } from '@/helpers/story/sheetEdit';

/** Translation keys of the texts around the fields. */
export const WORDS = {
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
/** Translation keys that a page replaces with its own. */
export type SheetWords = Partial<typeof WORDS>;

/**
 * Props common to the list editors, where Row is the kind of entry. onChange receives the full
 * list and not just the changed row.
 */
export interface Fields<Row> {
  rows: readonly Row[];
  onChange: (rows: Row[]) => void;
  disabled?: boolean;
  words?: SheetWords;
  /** Whether the order of the rows matters. */
  isOrdered?: boolean;
}

export const LONGEST_NAME = 200;
/**
 * Merges a change into the row at index. For [{ name: 'a' }, { name: 'b' }], index 1 and { name:
 * 'c' } it returns [{ name: 'a' }, { name: 'c' }], with the first object reused.
 */
export const at = <One,>(list: readonly One[], index: number, change: Partial<One>) =>
  list.map((one, i) => (i === index ? { ...one, ...change } : one));
/**
 * Leaves out one position; an index outside the list removes nothing.
 */
export const but = <One,>(list: readonly One[], index: number) => list.filter((_, i) => i !== index);

interface OrderProps<Row> extends Pick<Fields<Row>, 'rows' | 'onChange' | 'disabled'> {
  index: number;
}

/**
 * Moves a row one place up or down by swapping it with its neighbour, and sends the new order to
 * onChange.
 */
export function Order<Row>({ rows, index, disabled, onChange }: OrderProps<Row>) {
  const { t } = useTranslation();
  // Both values are read from the original rows, so the first replacement can't spoil the second.
  // For [a, b, c] with index 1 and by 1, the steps give [a, c, c] and then [a, c, b].
  const move = (by: number) => () => onChange(rows.with(index, rows[index + by]!).with(index + by, rows[index]!));
  const arrow = (icon: 'chevron-up' | 'chevron-down', label: string, by: number) => {
    // Turns the arrow off at the ends, where there is no neighbour. The swap relies on this: for
    // the first row index + by is -1, which with() counts from the end, so it would overwrite the
    // last row.
    const isOff = disabled || !rows[index + by];
    return (
      <Press label={label} disabled={isOff} onPress={move(by)} style={[fieldStyles.arrow, isOff && fieldStyles.off]}>
        <Ionicons name={icon} size={16} color={palette.blue[100]} />
      </Press>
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
 * Uses one text as both label and placeholder, so the field is still announced by its purpose once
 * a name covers the placeholder.
 */
export const Name = ({ value, label, disabled, onChange }: TextProps & { label: string }) => (
  <EditInput
    value={value}
    onChangeText={onChange}
    inputProps={{ editable: !disabled, accessibilityLabel: label, placeholder: label, maxLength: LONGEST_NAME }}
    containerStyles={fieldStyles.wide}
  />
);

/**
 * Multiline, and limited by LONGEST_NOTES instead of the shorter-text limit used for names.
 */
export const Description = ({ value, placeholder, disabled, onChange }: TextProps & { placeholder: string }) => (
  <EditInput
    value={value}
    onChangeText={onChange}
    inputProps={{ editable: !disabled, multiline: true, maxLength: LONGEST_NOTES, placeholder }}
    minHeight={64}
  />
);

export const Add = ({ label, disabled, onPress }: { label: string; disabled: boolean; onPress: () => void }) => (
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
 * Names the entry in the label, which keeps the otherwise identical trash buttons distinguishable
 * for screen readers; an unnamed entry leaves just the translated verb.
 */
export function Remove({ name, disabled, onPress }: { name: string; disabled: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Press
      label={`${t('common.remove')} ${name}`.trim()}
      disabled={disabled}
      onPress={onPress}
      style={fieldStyles.icon}
    >
      <Ionicons name="trash-outline" size={20} color={palette.red[275]} />
    </Press>
  );
}

/**
 * The icon size also serves as the blank that keeps columns aligned in rows without a button. Both
 * arrows are 24 high, so the stacked pair takes 48.
 */
export const fieldStyles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 2, minWidth: 0 },
  narrow: { paddingHorizontal: 10, textAlign: 'center' },
  arrow: { width: 28, height: 24, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
  icon: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  entry: { gap: 8, padding: 10, borderRadius: 16, backgroundColor: palette.whiteAlpha[4] },
});
