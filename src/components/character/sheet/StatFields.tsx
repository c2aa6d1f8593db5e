/*
 * Renders the stats of a character sheet as a table of name, base and modifier, with optional
 * buttons for ordering, removing and adding. StatFields works on the whole list and Stat on one
 * row: a row reports just its changed fields, which StatFields merges by index and sends to the
 * parent as a new array. A stat defined by the story has a locked name, and its definition chooses
 * between text inputs, a switch and a list of options. Only the row with the open list is kept as
 * state here; all values belong to the parent.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { EditInput } from '@/components/kit/form/EditInput';
import { Switch } from '@/components/kit/form/Switch';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { StatRow } from '@/helpers/story/sheetEdit';
import {
  AddRowButton,
  at,
  MAX_SHEET_ENTRY_NAME_LENGTH,
  RemoveRowButton,
  RowOrderButtons,
  removeItemAtIndex,
  SHEET_TRANSLATION_KEYS,
  type SheetFieldsProps,
  sheetFieldStyles,
} from './sheetFields';

interface StatFieldsProps extends SheetFieldsProps<StatRow> {
  /**
   * Called to add a stat; the parent decides what the new row holds. Without it no add button is
   * shown.
   */
  onAdd?: () => void;
  /** Also lets the user remove stats that the story defines. */
  removesAll?: boolean;
}

export function StatFields({
  rows,
  onChange,
  disabled = false,
  words,
  isOrdered,
  onAdd,
  removesAll = false,
}: StatFieldsProps) {
  const { t } = useTranslation();
  // Position of the row with its options open, or null for none. Since it holds one index, two
  // lists are never open together.
  const [openRow, setOpenRow] = useState<number | null>(null);
  // Stats with a definition stay unless removesAll is set; those without one can be removed in any
  // case.
  const isRemovable = ({ definition }: StatRow) => removesAll || !definition;
  // With rows [defined, own] and no removesAll this is true: the second row gets a button, and the
  // header and first row get a blank of the same width.
  const hasButtons = rows.some(isRemovable);
  return (
    <>
      {rows.length > 0 && (
        <View aria-hidden style={sheetFieldStyles.line}>
          {isOrdered && <View style={sheetFieldStyles.arrow} />}
          <StyledText size="small" style={sheetFieldStyles.wide}>
            {t('chatSettings.sheet.stat')}
          </StyledText>
          <StyledText size="small" style={[styles.cell, styles.centred]}>
            {t('chatSettings.sheet.base')}
          </StyledText>
          <StyledText size="small" style={[styles.cell, styles.centred]}>
            {t('chatSettings.sheet.mod')}
          </StyledText>
          {hasButtons && <View style={sheetFieldStyles.icon} />}
        </View>
      )}
      {rows.map((row, i) => (
        <Stat
          key={i}
          row={row}
          disabled={disabled}
          isOpen={openRow === i}
          onOpen={() => setOpenRow(openRow === i ? null : i)}
          onChange={change => {
            // Closes the options on any change to a stat, which is what dismisses the list after a
            // choice.
            setOpenRow(null);
            onChange(at(rows, i, change));
          }}
          onRemove={isRemovable(row) ? () => onChange(removeItemAtIndex(rows, i)) : undefined}
          hasButtons={hasButtons}
          words={words}
          order={isOrdered && <RowOrderButtons rows={rows} index={i} disabled={disabled} onChange={onChange} />}
        />
      ))}
      {onAdd && (
        <AddRowButton label={t(words?.addStat ?? SHEET_TRANSLATION_KEYS.addStat)} disabled={disabled} onPress={onAdd} />
      )}
    </>
  );
}

/**
 * Props of a single row. It knows neither its index nor the list; the callbacks from StatFields
 * already carry both.
 */
interface StatProps extends Pick<StatFieldsProps, 'words'> {
  row: StatRow;
  disabled: boolean;
  isOpen: boolean;
  onOpen: () => void;
  onChange: (change: Partial<StatRow>) => void;
  onRemove?: () => void;
  /** Some rows have a button at the end; the others reserve its width. */
  hasButtons: boolean;
  /**
   * Ready-made move buttons, passed in because moving needs the whole list. It is false when the
   * order doesn't matter, which React renders as nothing.
   */
  order?: ReactNode;
}

function Stat({ row, disabled, isOpen, onOpen, onChange, onRemove, hasButtons, words, order }: StatProps) {
  const { t } = useTranslation();
  const { name, base, definition } = row;
  // The definition outranks the row: its type is used even if the row has another, and a
  // definition without a type means a number. Only a row without a definition falls back to its
  // own type.
  const type = definition ? (definition.type ?? 'number') : row.type;
  // Stays empty for other types and for an enum that lists no values. Such an enum is then edited
  // as text instead of showing a button with nothing to choose.
  const options = type === 'enum' ? ((definition ?? row).enumValues ?? []) : [];
  const isNumber = type === 'number';
  // Makes the input for the base or the modifier. Both are kept as the typed string and nothing is
  // parsed here, so half-typed values such as '-' or '1.' survive until the user goes on.
  const input = (key: 'base' | 'modifier', column: 'base' | 'mod', isNumeric: boolean) => (
    <EditInput
      value={row[key]}
      onChangeText={text => onChange({ [key]: text })}
      inputProps={{
        editable: !disabled,
        maxLength: MAX_SHEET_ENTRY_NAME_LENGTH,
        placeholder: '—',
        accessibilityLabel: `${name} ${t(`chatSettings.sheet.${column}`)}`,
        // Modifiers use the text keyboard, because they can be negative and numeric keyboards have no minus sign.
        inputMode: isNumeric && key === 'base' ? 'decimal' : 'text',
      }}
      inputStyles={sheetFieldStyles.narrow}
      containerStyles={styles.cell}
    />
  );
  // A defined stat that isn't a number shows a blank cell instead of a modifier, while a stat of
  // the player's own has both inputs. A boolean is on when base is 'true' in any case and off for
  // anything else, and the switch writes back 'true' or 'false'. Options use their lower-case form
  // as key, so a base of 'elf' selects 'Elf', and choosing it stores 'Elf'. If two options
  // differed only in case, the first would be stored for both.
  return (
    <View style={styles.stat}>
      <View style={sheetFieldStyles.line}>
        {order}
        {definition ? (
          <View style={[styles.locked, sheetFieldStyles.wide]}>
            <Ionicons aria-hidden name="lock-closed" size={13} color={palette.whiteAlpha[50]} />
            <Text style={styles.name}>
              {name}
              {definition.unit ? ` (${definition.unit})` : ''}
            </Text>
          </View>
        ) : (
          <EditInput
            value={name}
            onChangeText={text => onChange({ name: text })}
            inputProps={{
              editable: !disabled,
              maxLength: MAX_SHEET_ENTRY_NAME_LENGTH,
              placeholder: t(words?.statName ?? SHEET_TRANSLATION_KEYS.statName),
            }}
            inputStyles={sheetFieldStyles.narrow}
            containerStyles={sheetFieldStyles.wide}
          />
        )}
        {options.length > 0 ? (
          <PillButton
            quiet
            height={44}
            label={base || t('chatSettings.sheet.select')}
            disabled={disabled}
            onPress={onOpen}
            style={styles.half}
          />
        ) : type === 'boolean' ? (
          <View style={[styles.half, styles.flag]}>
            <Text style={styles.name}>{base.toLowerCase() === 'true' ? 'true' : 'false'}</Text>
            <Switch
              label={name}
              value={base.toLowerCase() === 'true'}
              disabled={disabled}
              onValueChange={isOn => onChange({ base: String(isOn) })}
            />
          </View>
        ) : (
          <>
            {input('base', 'base', isNumber)}
            {isNumber || !definition ? input('modifier', 'mod', true) : <View style={styles.cell} />}
          </>
        )}
        {onRemove ? (
          <RemoveRowButton name={name} disabled={disabled} onPress={onRemove} />
        ) : (
          hasButtons && <View style={sheetFieldStyles.icon} />
        )}
      </View>
      {isOpen && (
        <SingleChoiceButtons
          label={name}
          options={options.map(value => ({ key: value.toLowerCase(), title: value }))}
          value={base.toLowerCase()}
          disabled={disabled}
          onChange={key => onChange({ base: options.find(value => value.toLowerCase() === key) ?? '' })}
        />
      )}
    </View>
  );
}

/**
 * A cell has flex 1 and half has flex 2, because an option button or a switch fills the place of
 * the base and modifier cells together.
 */
const styles = StyleSheet.create({
  stat: { gap: 8 },
  cell: { flex: 1, minWidth: 0 },
  half: { flex: 2, minWidth: 0 },
  flag: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  locked: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { ...TEXT_SIZES[15], flexShrink: 1, color: palette.white },
  centred: { textAlign: 'center' },
});
