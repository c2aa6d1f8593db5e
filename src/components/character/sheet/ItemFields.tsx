/*
 * Renders the editable list of items on a character sheet, with a name, count, description and
 * optional equipped mark for each. The parent owns the rows: an edit, move, removal or addition
 * builds a new array and passes it to onChange, and the result appears when the parent renders
 * again with it. The row controls and array helpers come from sheetFields, so items look and
 * behave like the other sheet entries.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { parseItemCount } from '@/helpers/story/sheetEdit';
import { STAT_GAIN_COLOR } from '@/services/message/results/statChanges';
import type { SheetItem } from '@/types/functions';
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

interface ItemFieldsProps extends SheetFieldsProps<SheetItem> {
  /** Whether items can be marked as equipped. */
  hasEquipped?: boolean;
}

/**
 * Rows are keyed by their index, so an input stays mounted while its item's name changes. A new
 * item starts with a count of 1 and not equipped, also where hasEquipped hides the mark.
 */
export function ItemFields({
  rows,
  onChange,
  disabled = false,
  words,
  isOrdered,
  hasEquipped = true,
}: ItemFieldsProps) {
  const { t } = useTranslation();
  // A page's own words win key by key; the rest fall back to the shared translation keys.
  const text = { ...SHEET_TRANSLATION_KEYS, ...words };
  return (
    <>
      {rows.map((item, i) => {
        // Merges the changed fields into this row only. With rows [a, b] and i = 1, { quantity: 3
        // } yields [a, { ...b, quantity: 3 }].
        const change = (changes: Partial<SheetItem>) => onChange(at(rows, i, changes));
        // The default covers only a missing quantity, which is shown as 1. A quantity of 0 is
        // falsy, so the field is left empty and its placeholder shows through. A missing equipped
        // value counts as unchecked, and the first press turns it into true.
        const { name, description, quantity = 1, equipped } = item;
        return (
          <View key={i} style={sheetFieldStyles.entry}>
            <View style={sheetFieldStyles.line}>
              {isOrdered && <RowOrderButtons rows={rows} index={i} disabled={disabled} onChange={onChange} />}
              <SheetEntryNameField
                value={name}
                label={t(text.itemName)}
                disabled={disabled}
                onChange={name => change({ name })}
              />
              <EditInput
                value={quantity ? String(quantity) : ''}
                onChangeText={typed => change({ quantity: parseItemCount(typed) })}
                inputProps={{
                  editable: !disabled,
                  accessibilityLabel: t('chatSettings.sheet.quantity'),
                  inputMode: 'numeric',
                  placeholder: '1',
                  selectTextOnFocus: true,
                }}
                inputStyles={sheetFieldStyles.narrow}
                containerStyles={styles.count}
              />
              {hasEquipped && (
                <PressableElement
                  label={t('chatSettings.sheet.equipped')}
                  accessibilityRole="checkbox"
                  accessibilityState={{ checked: equipped === true }}
                  disabled={disabled}
                  onPress={() => change({ equipped: !equipped })}
                  style={sheetFieldStyles.icon}
                >
                  <Ionicons
                    name={equipped ? 'shield' : 'shield-outline'}
                    size={20}
                    color={equipped ? STAT_GAIN_COLOR : palette.whiteAlpha[60]}
                  />
                </PressableElement>
              )}
              <RemoveRowButton name={name} disabled={disabled} onPress={() => onChange(removeItemAtIndex(rows, i))} />
            </View>
            <SheetEntryDescriptionField
              value={description}
              placeholder={t(text.itemText)}
              disabled={disabled}
              onChange={description => change({ description })}
            />
          </View>
        );
      })}
      <AddRowButton
        label={t(text.addItem)}
        disabled={disabled}
        onPress={() => onChange([...rows, { name: '', quantity: 1, description: '', equipped: false }])}
      />
    </>
  );
}

const styles = StyleSheet.create({
  count: { width: 62 },
});
