/*
 * Provides the editors for the stats, skills, items and notes of a character sheet. Each is
 * controlled by its parent: an edit copies the rows through at or but and hands the new array to
 * onChange, and nothing is changed in place. The one piece of local state is which stat has its
 * list of options open. Stats need the most logic, because a stat may be defined by the story,
 * which then fixes its name and decides which input it gets. Skills and items share the small
 * name, description, add and remove controls at the end.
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
import { countIn, LONGEST_NOTES, type StatRow } from '@/helpers/story/sheetEdit';
import { GAIN } from '@/services/message/statLines';
import type { SheetItem, SheetSkill } from '@/types/functions';

/** Keys of the texts around the fields. */
const WORDS = {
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
/** Where a page has words of its own. */
export type SheetWords = Partial<typeof WORDS>;

/**
 * Contract common to the row editors. Rows come in read-only and go out as a complete new array,
 * so the parent has to store what onChange gives it for an edit to show.
 */
interface Shared<Row> {
  rows: readonly Row[];
  onChange: (rows: Row[]) => void;
  disabled?: boolean;
  words?: SheetWords;
}

/**
 * Character limit for names, and also for the base and modifier inputs of a stat, which are edited
 * as text.
 */
const LONGEST_NAME = 200;
/**
 * Returns a new list with the change merged into one row. The other rows keep their identity, and
 * an index outside the list gives an unchanged copy.
 */
const at = <One,>(list: readonly One[], index: number, change: Partial<One>) =>
  list.map((one, i) => (i === index ? { ...one, ...change } : one));
/**
 * Returns a new list without the row at the index. It compares positions, not contents, so of two
 * identical blank rows only the chosen one goes.
 */
const but = <One,>(list: readonly One[], index: number) => list.filter((_, i) => i !== index);

interface StatFieldsProps extends Shared<StatRow> {
  /** Adds a row; without it there is no button. */
  onAdd?: () => void;
  /** The stats of the story may go as well, not only the player's own. */
  removesAll?: boolean;
}

/**
 * Renders the stats under a header row. The header is hidden from screen readers, because the base
 * and modifier inputs carry the stat's name and column in their own labels. Adding is left to the
 * parent through onAdd, unlike skills and items, which append a blank row themselves.
 */
export function StatFields({ rows, onChange, disabled = false, words, onAdd, removesAll = false }: StatFieldsProps) {
  const { t } = useTranslation();
  // Index of the stat whose options are shown, or null. A single number instead of a flag per row
  // means that opening one list closes the other.
  const [openRow, setOpenRow] = useState<number | null>(null);
  // A row without a definition is the player's own and can go; a defined one can go only with
  // removesAll.
  const isRemovable = ({ definition }: StatRow) => removesAll || !definition;
  // One removable row is enough to reserve the button column in the header and in the rows that
  // have no button, which keeps the columns aligned.
  const hasButtons = rows.some(isRemovable);
  return (
    <>
      {rows.length > 0 && (
        <View aria-hidden style={styles.line}>
          <Text style={[styles.column, styles.wide]}>{t('chatSettings.sheet.stat')}</Text>
          <Text style={[styles.column, styles.cell, styles.centred]}>{t('chatSettings.sheet.base')}</Text>
          <Text style={[styles.column, styles.cell, styles.centred]}>{t('chatSettings.sheet.mod')}</Text>
          {hasButtons && <View style={styles.icon} />}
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
            // Any edit closes the options, so picking one also dismisses the list.
            setOpenRow(null);
            onChange(at(rows, i, change));
          }}
          onRemove={isRemovable(row) ? () => onChange(but(rows, i)) : undefined}
          hasButtons={hasButtons}
          words={words}
        />
      ))}
      {onAdd && <Add label={t(words?.addStat ?? WORDS.addStat)} disabled={disabled} onPress={onAdd} />}
    </>
  );
}

/**
 * What StatFields passes down to a row. onChange takes only the changed fields, as the parent
 * merges them by index; onRemove is left out when the row must stay.
 */
interface StatProps extends Pick<StatFieldsProps, 'words'> {
  row: StatRow;
  disabled: boolean;
  isOpen: boolean;
  onOpen: () => void;
  onChange: (change: Partial<StatRow>) => void;
  onRemove?: () => void;
  /** Some rows have a button at their end: the others keep its place free. */
  hasButtons: boolean;
}

/** One stat. What the story defines keeps its name and takes only what fits it. */
function Stat({ row, disabled, isOpen, onOpen, onChange, onRemove, hasButtons, words }: StatProps) {
  const { t } = useTranslation();
  const { name, base, definition } = row;
  // A definition decides the type alone, and one that names no type counts as a number. A row
  // without a definition uses its own type, which may be missing; it then gets plain text input.
  const type = definition ? (definition.type ?? 'number') : row.type;
  // The allowed values come from the definition if there is one, otherwise from the row. An enum
  // without values leaves this empty and falls through to the text input below, so it can still be
  // filled in.
  const options = type === 'enum' ? ((definition ?? row).enumValues ?? []) : [];
  const isNumber = type === 'number';
  // Builds the input for one column. The key is the field of the row that is read and written,
  // while the column picks the translated label, since 'modifier' is called 'mod' there. For
  // example, typing '-2' into the modifier calls onChange with { modifier: '-2' }, still as a
  // string.
  const input = (key: 'base' | 'modifier', column: 'base' | 'mod', isNumeric: boolean) => (
    <EditInput
      value={row[key]}
      onChangeText={text => onChange({ [key]: text })}
      inputProps={{
        editable: !disabled,
        maxLength: LONGEST_NAME,
        placeholder: '—',
        accessibilityLabel: `${name} ${t(`chatSettings.sheet.${column}`)}`,
        // A minus sign is on no numeric keyboard.
        inputMode: isNumeric && key === 'base' ? 'decimal' : 'text',
      }}
      inputStyles={styles.narrow}
      containerStyles={styles.cell}
    />
  );
  // The value takes one of three forms. An enum with options gets a button that opens the choices,
  // a boolean gets a switch, and everything else gets text inputs. A defined stat that isn't a
  // number has no modifier, so an empty cell holds that column. Booleans and choices are compared
  // in lower case: a base of 'TRUE' is on, and an empty one is off. Choosing the key 'fire' stores
  // the option as written, such as 'Fire', so options must differ in more than case.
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
            inputProps={{
              editable: !disabled,
              maxLength: LONGEST_NAME,
              placeholder: t(words?.statName ?? WORDS.statName),
            }}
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
        {onRemove ? (
          <Remove name={name} disabled={disabled} onPress={onRemove} />
        ) : (
          hasButtons && <View style={styles.icon} />
        )}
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
 * Skills have no definitions, so every row can be renamed and removed. Keys are row indexes: a key
 * made from the name would remount the input on each typed letter and lose focus.
 */
export function SkillFields({ rows, onChange, disabled = false, words }: Shared<SheetSkill>) {
  const { t } = useTranslation();
  const text = { ...WORDS, ...words };
  return (
    <>
      {rows.map((skill, i) => (
        <View key={i} style={styles.entry}>
          <View style={styles.line}>
            <Name
              value={skill.name}
              label={t(text.skillName)}
              disabled={disabled}
              onChange={name => onChange(at(rows, i, { name }))}
            />
            <Remove name={skill.name} disabled={disabled} onPress={() => onChange(but(rows, i))} />
          </View>
          <Description
            value={skill.description}
            placeholder={t(text.skillText)}
            disabled={disabled}
            onChange={description => onChange(at(rows, i, { description }))}
          />
        </View>
      ))}
      <Add
        label={t(text.addSkill)}
        disabled={disabled}
        onPress={() => onChange([...rows, { name: '', description: '' }])}
      />
    </>
  );
}

interface ItemFieldsProps extends Shared<SheetItem> {
  /** Whether it can be said what is worn or held. */
  hasEquipped?: boolean;
}

export function ItemFields({ rows, onChange, disabled = false, words, hasEquipped = true }: ItemFieldsProps) {
  const { t } = useTranslation();
  // Lays the page's words over the defaults, so a page only has to supply the keys it changes.
  const text = { ...WORDS, ...words };
  return (
    <>
      {rows.map((item, i) => {
        // Ties edits to this row's index; each call starts from the rows of the current render.
        const change = (news: Partial<SheetItem>) => onChange(at(rows, i, news));
        // An item without a quantity shows 1, while 0 shows an empty field with the placeholder.
        // The checkbox reports checked only for exactly true, so a missing equipped value reads as
        // unchecked.
        const { name, description, quantity = 1, equipped } = item;
        return (
          <View key={i} style={styles.entry}>
            <View style={styles.line}>
              <Name value={name} label={t(text.itemName)} disabled={disabled} onChange={name => change({ name })} />
              <EditInput
                value={quantity ? String(quantity) : ''}
                onChangeText={typed => change({ quantity: countIn(typed) })}
                inputProps={{
                  editable: !disabled,
                  accessibilityLabel: t('chatSettings.sheet.quantity'),
                  inputMode: 'numeric',
                  placeholder: '1',
                  selectTextOnFocus: true,
                }}
                inputStyles={styles.narrow}
                containerStyles={styles.count}
              />
              {hasEquipped && (
                <Press
                  label={t('chatSettings.sheet.equipped')}
                  accessibilityRole="checkbox"
                  accessibilityState={{ checked: equipped === true }}
                  disabled={disabled}
                  onPress={() => change({ equipped: !equipped })}
                  style={styles.icon}
                >
                  <Ionicons
                    name={equipped ? 'shield' : 'shield-outline'}
                    size={20}
                    color={equipped ? GAIN : palette.whiteAlpha[60]}
                  />
                </Press>
              )}
              <Remove name={name} disabled={disabled} onPress={() => onChange(but(rows, i))} />
            </View>
            <Description
              value={description}
              placeholder={t(text.itemText)}
              disabled={disabled}
              onChange={description => change({ description })}
            />
          </View>
        );
      })}
      <Add
        label={t(text.addItem)}
        disabled={disabled}
        onPress={() => onChange([...rows, { name: '', quantity: 1, description: '', equipped: false }])}
      />
    </>
  );
}

/**
 * Takes only the disabled and words settings of the row editors, because the notes are a single
 * string and not a list.
 */
interface NotesFieldProps extends Pick<Shared<unknown>, 'disabled' | 'words'> {
  value: string;
  onChange: (text: string) => void;
}

/**
 * Cuts the text to LONGEST_NOTES before reporting it, in addition to the input's own maxLength, so
 * a longer text can't reach the parent through this field.
 */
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

/**
 * Here disabled is required, unlike in the editors' props: they resolve its default once and pass
 * a definite boolean down.
 */
interface TextProps {
  value?: string;
  disabled: boolean;
  onChange: (text: string) => void;
}

/**
 * The label doubles as placeholder, so an empty name still tells what belongs there.
 */
const Name = ({ value, label, disabled, onChange }: TextProps & { label: string }) => (
  <EditInput
    value={value}
    onChangeText={onChange}
    inputProps={{ editable: !disabled, accessibilityLabel: label, placeholder: label, maxLength: LONGEST_NAME }}
    containerStyles={styles.wide}
  />
);

/**
 * Shares the length limit of the notes, not that of names. The placeholder is the only text that
 * says what the field is for.
 */
const Description = ({ value, placeholder, disabled, onChange }: TextProps & { placeholder: string }) => (
  <EditInput
    value={value}
    onChangeText={onChange}
    inputProps={{ editable: !disabled, multiline: true, maxLength: LONGEST_NOTES, placeholder }}
    minHeight={64}
  />
);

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
 * The label includes the entry's name, so that screen readers can tell the buttons of different
 * rows apart. Trimming drops the trailing space when the name is still empty.
 */
function Remove({ name, disabled, onPress }: { name: string; disabled: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Press label={`${t('common.remove')} ${name}`.trim()} disabled={disabled} onPress={onPress} style={styles.icon}>
      <Ionicons name="trash-outline" size={20} color={palette.red[275]} />
    </Press>
  );
}

/**
 * The flex values form the stat columns: wide takes 2 parts and a cell 1. The half style takes 2
 * as well, because the option button or switch stands in for both the base and the modifier cell.
 * The icon width of 40 is shared by the remove button and the empty place kept for it, so changing
 * one without the other would shift the columns.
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
