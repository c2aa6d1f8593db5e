/*
 * Draws the editable form of a character sheet: stats, skills, inventory and free notes. The draft
 * belongs to the parent; the form's only state of its own is which stat has its list of choices
 * open. An edit builds a new copy of the list concerned and sends it up as a partial draft, and
 * the new text appears once the parent passes that draft back. Stats defined by the story have a
 * locked name and an input that suits their type, while the user's own stats are free text and can
 * be removed.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Choices } from '@/components/kit/form/Choices';
import { EditInput } from '@/components/kit/form/EditInput';
import { Switch } from '@/components/kit/form/Switch';
import { PillButton } from '@/components/kit/PillButton';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { GAIN } from '@/services/message/statLines';
import { SheetSection } from './SheetView';
import { LONGEST_NOTES, numberIn, type SheetDraft, type StatRow } from './sheetEdit';

/**
 * Whoever uses the form must merge a change into the draft and pass the result back, or the inputs
 * keep showing the old values.
 */
interface Props {
  draft: SheetDraft;
  /** The story says which stats there are: none can be added. */
  hasSchema: boolean;
  /**
   * Reaches the inputs, switches and buttons of all four sections, so the sheet can still be read
   * while it cannot be edited.
   */
  disabled: boolean;
  /**
   * A changed list is sent whole, not as a difference, so the receiver can replace it by key.
   */
  onChange: (change: Partial<SheetDraft>) => void;
}

/**
 * Copies the list with one entry merged with the change. The other entries keep their identity and
 * the draft's own list is not mutated. An index outside the list changes nothing.
 */
const at = <One,>(list: readonly One[], index: number, change: Partial<One>) =>
  list.map((one, i) => (i === index ? { ...one, ...change } : one));
/**
 * Copies the list without the entry at the index; later entries move up by one.
 */
const but = <One,>(list: readonly One[], index: number) => list.filter((_, i) => i !== index);

/** A sheet as it is written in. */
export function SheetForm({ draft, hasSchema, disabled, onChange }: Props) {
  const { t } = useTranslation();
  const { rows, skills, inventory, custom } = draft;
  // Holds a row index, so at most one list of choices is open at a time.
  const [openRow, setOpenRow] = useState<number | null>(null);
  const word = (key: string) => t(`chatSettings.sheet.${key}`);
  // The options are spread last, so a caller can add to the common props or override them.
  const field = (label: string, options: object = {}) => ({
    editable: !disabled,
    accessibilityLabel: label,
    ...options,
  });
  // Shared by the descriptions of skills and items. The custom notes have the same maximum length,
  // and there the text is also cut in the change handler, so the draft stays within the limit even
  // if the input lets more through.
  const description = {
    editable: !disabled,
    multiline: true,
    maxLength: LONGEST_NOTES,
    placeholder: word('description'),
  };
  // Entries are keyed by position because they have no id, and new ones start with an empty name.
  // Keying them by name would remount the input at each typed letter and lose the focus. The
  // header reserves an icon's width as soon as one row can be removed, so its columns stay above
  // the inputs.
  return (
    <>
      <SheetSection title={word('stats')}>
        {rows.length > 0 && (
          <View aria-hidden style={styles.line}>
            <Text style={[styles.column, styles.wide]}>{word('stat')}</Text>
            <Text style={[styles.column, styles.cell, styles.centred]}>{word('base')}</Text>
            <Text style={[styles.column, styles.cell, styles.centred]}>{word('mod')}</Text>
            {rows.some(({ definition }) => !definition) && <View style={styles.icon} />}
          </View>
        )}
        {rows.map((row, i) => (
          <Stat
            key={i}
            row={row}
            hasOwn={rows.some(({ definition }) => !definition)}
            disabled={disabled}
            isOpen={openRow === i}
            onOpen={() => setOpenRow(openRow === i ? null : i)}
            onChange={change => {
              // Closes the list of choices on any edit of a stat, so picking a value also
              // dismisses the list.
              setOpenRow(null);
              onChange({ rows: at(rows, i, change) });
            }}
            onRemove={() => onChange({ rows: but(rows, i) })}
          />
        ))}
        {!hasSchema && (
          <Add
            label={t('editCharacter.addStat')}
            disabled={disabled}
            onPress={() => onChange({ rows: [...rows, { name: '', base: '', modifier: '' }] })}
          />
        )}
      </SheetSection>

      <SheetSection title={word('skills')}>
        {skills.map((skill, i) => (
          <View key={i} style={styles.entry}>
            <View style={styles.line}>
              <EditInput
                value={skill.name}
                onChangeText={name => onChange({ skills: at(skills, i, { name }) })}
                inputProps={field(word('skillName'), { placeholder: word('skillName'), maxLength: 200 })}
                containerStyles={styles.wide}
              />
              <Remove name={skill.name} disabled={disabled} onPress={() => onChange({ skills: but(skills, i) })} />
            </View>
            <EditInput
              value={skill.description}
              onChangeText={text => onChange({ skills: at(skills, i, { description: text }) })}
              inputProps={description}
              minHeight={64}
            />
          </View>
        ))}
        <Add
          label={t('editCharacter.addSkill')}
          disabled={disabled}
          onPress={() => onChange({ skills: [...skills, { name: '', description: '' }] })}
        />
      </SheetSection>

      <SheetSection title={word('inventory')}>
        {inventory.map((item, i) => {
          // Binds the item's position for its four editable values. The quantity is cut to a whole
          // number, and 0 or unreadable text becomes 1: a parsed 3.7 is stored as 3 and 0.5 as 1.
          // Clearing the field thus puts a 1 back at once, and selecting the text on focus lets
          // the user type over it.
          const change = (news: Partial<typeof item>) => onChange({ inventory: at(inventory, i, news) });
          return (
            <View key={i} style={styles.entry}>
              <View style={styles.line}>
                <EditInput
                  value={item.name}
                  onChangeText={name => change({ name })}
                  inputProps={field(word('itemName'), { placeholder: word('itemName'), maxLength: 200 })}
                  containerStyles={styles.wide}
                />
                <EditInput
                  value={String(item.quantity || 1)}
                  onChangeText={text => change({ quantity: Math.trunc(numberIn(text) ?? 1) || 1 })}
                  inputProps={field(word('quantity'), { inputMode: 'numeric', selectTextOnFocus: true })}
                  inputStyles={styles.narrow}
                  containerStyles={styles.count}
                />
                <Press
                  label={word('equipped')}
                  accessibilityRole="checkbox"
                  accessibilityState={{ checked: item.equipped === true }}
                  disabled={disabled}
                  onPress={() => change({ equipped: !item.equipped })}
                  style={styles.icon}
                >
                  <Ionicons
                    name={item.equipped ? 'shield' : 'shield-outline'}
                    size={20}
                    color={item.equipped ? GAIN : palette.whiteAlpha[60]}
                  />
                </Press>
                <Remove
                  name={item.name}
                  disabled={disabled}
                  onPress={() => onChange({ inventory: but(inventory, i) })}
                />
              </View>
              <EditInput
                value={item.description}
                onChangeText={text => change({ description: text })}
                inputProps={description}
                minHeight={64}
              />
            </View>
          );
        })}
        <Add
          label={t('editCharacter.addItem')}
          disabled={disabled}
          onPress={() =>
            onChange({ inventory: [...inventory, { name: '', quantity: 1, description: '', equipped: false }] })
          }
        />
      </SheetSection>

      <SheetSection title={word('custom')}>
        <EditInput
          value={custom}
          onChangeText={text => onChange({ custom: text.slice(0, LONGEST_NOTES) })}
          inputProps={{
            ...field(word('custom')),
            multiline: true,
            maxLength: LONGEST_NOTES,
            placeholder: word('customPlaceholder'),
          }}
        />
      </SheetSection>
    </>
  );
}

/**
 * A row knows nothing of its position; the parent binds the index into the three callbacks.
 */
interface StatProps {
  row: StatRow;
  /** Some rows have a button at their end: the others keep its place free. */
  hasOwn: boolean;
  /**
   * Locks the value and the name, and the remove button as well.
   */
  disabled: boolean;
  isOpen: boolean;
  /**
   * Works as a toggle: a second press closes the list again.
   */
  onOpen: () => void;
  /**
   * Is merged into the row, so passing just the base leaves the name, the modifier and the
   * definition as they were.
   */
  onChange: (change: Partial<StatRow>) => void;
  /**
   * Is offered just for rows without a definition, since the story's stats have to stay.
   */
  onRemove: () => void;
}

/** One stat. What the story defines keeps its name and takes only what fits it. */
function Stat({ row, hasOwn, disabled, isOpen, onOpen, onChange, onRemove }: StatProps) {
  const { t } = useTranslation();
  // A missing definition marks a stat the user added, and much of what follows depends on that.
  const { name, base, definition } = row;
  // A definition without a type counts as a number. The user's own rows have no type at all, which
  // keeps them apart from numeric ones.
  const type = definition ? (definition.type ?? 'number') : undefined;
  // An enum that lists no values leaves this empty and so falls through to a plain text input
  // instead of a button with nothing to choose.
  const options = type === 'enum' ? (definition?.enumValues ?? []) : [];
  // False for the user's own rows, so their base accepts text on a normal keyboard, yet they still
  // get a modifier.
  const isNumber = type === 'number';
  // Builds the base or the modifier cell. The key names the value in the row and the column names
  // its label, because the two differ for the modifier. The value is passed on as typed text and
  // is not parsed here.
  const input = (key: 'base' | 'modifier', column: 'base' | 'mod', isNumeric: boolean) => (
    <EditInput
      value={row[key]}
      onChangeText={text => onChange({ [key]: text })}
      inputProps={{
        editable: !disabled,
        maxLength: 200,
        placeholder: '—',
        accessibilityLabel: `${name} ${t(`chatSettings.sheet.${column}`)}`,
        // A minus sign is on no numeric keyboard.
        inputMode: isNumeric && key === 'base' ? 'decimal' : 'text',
      }}
      inputStyles={styles.narrow}
      containerStyles={styles.cell}
    />
  );
  // The kind of input is tried in order: choices, then a switch, then text cells. A defined stat
  // that is not numeric gets an empty cell in place of the modifier, so the columns still line up.
  // Case is ignored when reading: "TRUE" turns the switch on, and anything but true reads as off.
  // Choices are keyed in lower case and mapped back, so a stored "poisoned" selects the option
  // "Poisoned", and picking it saves the definition's spelling.
  return (
    <View style={styles.stat}>
      <View style={styles.line}>
        {definition ? (
          <View style={[styles.locked, styles.wide]}>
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
            inputProps={{ editable: !disabled, maxLength: 200, placeholder: t('chatSettings.sheet.name') }}
            inputStyles={styles.narrow}
            containerStyles={styles.wide}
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
        {!definition && <Remove name={name} disabled={disabled} onPress={onRemove} />}
        {definition && hasOwn && <View style={styles.icon} />}
      </View>
      {isOpen && (
        <Choices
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
 * Ends a section with a button for a new entry. What a blank entry looks like is up to the caller.
 */
const Add = ({ label, disabled, onPress }: { label: string; disabled: boolean; onPress: () => void }) => (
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
 * The entry's name is part of the label, so a screen reader can tell the many identical bins
 * apart.
 */
function Remove({ name, disabled, onPress }: { name: string; disabled: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Press label={`${t('common.remove')} ${name}`} disabled={disabled} onPress={onPress} style={styles.icon}>
      <Ionicons name="trash-outline" size={20} color={palette.red[275]} />
    </Press>
  );
}

/**
 * The widths depend on each other. A name takes 2 shares, a base or modifier 1 each, and a button
 * or switch that replaces both takes 2. The icon style also serves as the blank spacer, so
 * changing its width moves the buttons and the gaps together.
 */
const styles = StyleSheet.create({
  stat: { gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 2, minWidth: 0 },
  cell: { flex: 1, minWidth: 0 },
  half: { flex: 2, minWidth: 0 },
  flag: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  locked: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, color: palette.white, fontSize: 15, lineHeight: 20 },
  narrow: { paddingHorizontal: 10, textAlign: 'center' },
  count: { width: 62 },
  column: { color: palette.whiteAlpha[60], fontSize: 12.5 },
  centred: { textAlign: 'center' },
  icon: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  entry: { gap: 8, padding: 10, borderRadius: 16, backgroundColor: palette.whiteAlpha[4] },
});
