/*
 * Edits one row of a stat schema. Name, type, description and enum values are always within reach,
 * while range, initial value, bar and instruction sit in a section that folds away and is summed
 * up in one line when closed. The row belongs to the parent: the card and its parts send partial
 * changes through onChange, and numbers stay text throughout. Its own state is just whether the
 * section is open; the colour dialog is left to the parent through onColour.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import {
  changeStatType,
  DEFAULT_STAT_BAR_COLOR,
  type findStatRowProblem,
  hasOptionalStatSettings,
  isHexColor,
  STAT_LIMITS,
  STAT_TYPES,
  type StatRow,
} from '@/helpers/story/statRows';
import { countTokens } from '@/helpers/text/tokens';
import { askSelection } from '@/services/dialogs';
import type { StatType } from '@/types/functions';
import { StatOrderButtons } from './StatOrderButtons';
import { STAT_TYPE_LABELS, StatValuesField } from './StatValuesField';

/**
 * Endings of translation keys: number leads to statSchema.typeNumber for the title and
 * statSchema.typeNumberDesc for the description. A type added to STAT_TYPES needs an entry here
 * and both texts.
 */
const NAMES = { number: 'typeNumber', text: 'typeText', boolean: 'typeBoolean', enum: 'typeEnum' } as const;
/**
 * Stands for "no initial value" in the selection list and is turned into empty text before it is
 * stored, so it must not equal a real enum value.
 */
const NONE = '__none__';

interface Props {
  row: StatRow;
  problem: ReturnType<typeof findStatRowProblem>;
  isFirst: boolean;
  isLast: boolean;
  /**
   * Takes just the changed fields, which the parent has to merge into the row; replacing the row
   * with them would lose the rest.
   */
  onChange: (changes: Partial<StatRow>) => void;
  onMove: (by: 1 | -1) => void;
  onRemove: () => void;
  onColour: () => void;
}

export function StatCard({ row, problem, isFirst, isLast, onChange, onMove, onRemove, onColour }: Props) {
  const { t } = useTranslation();
  const { name, type, description, instruction, enumValues } = row;
  // The function runs on the first render only. A row that already has optional settings starts
  // open, and clearing them later does not fold the section under the user's hands.
  const [isOpen, setOpen] = useState(() => hasOptionalStatSettings(row));
  const called = name || 'stat';
  // Offers the types in a dialog and passes the choice through changeStatType, not as a bare type,
  // so that the helper decides which changes go with it.
  async function chooseType() {
    const options = STAT_TYPES.map(key => ({
      key,
      title: `${STAT_TYPE_LABELS[key]}  ${t(`statSchema.${NAMES[key]}`)}`,
      description: t(`statSchema.${NAMES[key]}Desc`),
    }));
    const key = await askSelection({ title: t('statSchema.typeTitle'), options });
    // Closing the dialog without a choice gives no key and changes nothing. The cast holds because
    // the keys offered come from STAT_TYPES.
    if (key) onChange(changeStatType(row, key as StatType));
  }
  // Switching the bar off also clears its colour; switching it on keeps a colour the row already
  // has and otherwise sets the default, so a visible bar starts with one. The problem text
  // receives max if the problem carries a limit, and 0 if not.
  return (
    <View style={[styles.card, problem && styles.wrong]}>
      <View style={styles.head}>
        <View style={styles.grow}>
          <EditInput
            value={name}
            onChangeText={name => onChange({ name })}
            inputProps={{
              maxLength: STAT_LIMITS.name,
              placeholder: t('statSchema.namePlaceholder'),
              accessibilityLabel: t('statSchema.namePlaceholder'),
            }}
          />
        </View>
        <PressableElement
          label={`${t('statSchema.typeTitle')}, ${called}, ${STAT_TYPE_LABELS[type] ?? type}`}
          aria-haspopup="dialog"
          onPress={() => void chooseType()}
          style={styles.type}
        >
          <StyledText size="label">{STAT_TYPE_LABELS[type] ?? type}</StyledText>
        </PressableElement>
      </View>
      <StatOrderButtons name={called} isFirst={isFirst} isLast={isLast} onMove={onMove} onRemove={onRemove} />
      <EditInput
        value={description}
        onChangeText={description => onChange({ description })}
        minHeight={64}
        showTokenCount
        maxTokens={STAT_LIMITS.descriptionTokens}
        inputProps={{
          multiline: true,
          maxLength: STAT_LIMITS.description,
          placeholder: t('statSchema.descPlaceholder'),
          accessibilityLabel: `${called}: ${t('statSchema.descPlaceholder')}`,
        }}
      />
      <PressableElement accessibilityState={{ expanded: isOpen }} onPress={() => setOpen(!isOpen)} style={styles.line}>
        <Ionicons aria-hidden name={isOpen ? 'chevron-down' : 'chevron-forward'} size={16} color={palette.blue[100]} />
        <StyledText size="note" numberOfLines={1} style={styles.grow}>
          {[t('statSchema.optionalLabel'), ...(isOpen ? [] : summaryOf(row, t))].join(' · ')}
        </StyledText>
      </PressableElement>
      {isOpen && (
        <>
          {type === 'number' && <Range row={row} onChange={onChange} />}
          <InitialValueField row={row} onChange={onChange} />
          {type === 'number' && (
            <View style={styles.line}>
              <PressableElement
                accessibilityRole="checkbox"
                accessibilityState={{ checked: row.bar }}
                onPress={() =>
                  onChange(
                    row.bar
                      ? { bar: false, barColor: '' }
                      : { bar: true, barColor: row.barColor || DEFAULT_STAT_BAR_COLOR },
                  )
                }
                style={[styles.line, styles.grow]}
              >
                <Ionicons
                  aria-hidden
                  name={row.bar ? 'checkbox' : 'square-outline'}
                  size={20}
                  color={row.bar ? palette.pink[250] : palette.whiteAlpha[60]}
                />
                <StyledText size="note">{t('statSchema.showAsBar')}</StyledText>
              </PressableElement>
              {row.bar && (
                <PressableElement
                  label={`${t('statSchema.barColorTitle')}, ${row.barColor || DEFAULT_STAT_BAR_COLOR}`}
                  aria-haspopup="dialog"
                  onPress={onColour}
                  style={styles.colour}
                >
                  <View style={[styles.dot, isHexColor(row.barColor) && { backgroundColor: row.barColor }]} />
                  <StyledText size="note">{row.barColor || DEFAULT_STAT_BAR_COLOR}</StyledText>
                </PressableElement>
              )}
            </View>
          )}
          <EditInput
            value={instruction}
            onChangeText={instruction => onChange({ instruction })}
            minHeight={80}
            showTokenCount
            maxTokens={STAT_LIMITS.instructionTokens}
            inputProps={{
              multiline: true,
              maxLength: STAT_LIMITS.instruction,
              placeholder: t('statSchema.instructionPlaceholder'),
              accessibilityLabel: `${called}: ${t('storylineFunctions.instructionDefault')}`,
            }}
          />
        </>
      )}
      {type === 'enum' && <StatValuesField values={enumValues} onChange={enumValues => onChange({ enumValues })} />}
      {problem && (
        <StyledText size="note" role="alert" style={styles.problem}>
          {t(`statSchema.${problem.key}`, { max: 'max' in problem ? problem.max : 0 })}
        </StyledText>
      )}
    </View>
  );
}

type Part = Pick<Props, 'row' | 'onChange'>;

/**
 * Drops characters that can't occur in a number: "12 hp" becomes "12". It checks characters and
 * not their order, so "-" and "1." pass, which lets a number be typed step by step. The result may
 * therefore not be a number yet.
 */
const numeric = (text: string) => text.replace(/[^\d.-]/g, '');

/**
 * Three inputs in a row for min, max and unit. The two limits are filtered by numeric(), while the
 * unit accepts free text.
 */
function Range({ row, onChange }: Part) {
  const { t } = useTranslation();
  // A plain function that returns elements, not a component. A component defined in here would be
  // a new type on each render, so React would mount the input again and it would lose focus while
  // typing.
  const field = (name: 'min' | 'max' | 'unit', placeholder: string) => (
    <View style={styles.grow}>
      <EditInput
        value={row[name]}
        onChangeText={text => onChange({ [name]: name === 'unit' ? text : numeric(text) })}
        inputProps={{
          maxLength: name === 'unit' ? STAT_LIMITS.unit : 10,
          placeholder,
          accessibilityLabel: placeholder,
          autoCapitalize: 'none',
          autoCorrect: false,
          ...(name !== 'unit' && { inputMode: 'text', keyboardType: 'numbers-and-punctuation' }),
        }}
      />
    </View>
  );
  return (
    <View style={styles.line}>
      {field('min', t('statSchema.minPlaceholder'))}
      <StyledText size="note">{t('statSchema.rangeTo')}</StyledText>
      {field('max', t('statSchema.maxPlaceholder'))}
      {field('unit', t('statSchema.unitPlaceholder'))}
    </View>
  );
}

/**
 * Picks the control by type: a selection list for enum, a button that steps through the states for
 * boolean, and a text input for text and number. In each case the value is stored as text, with ''
 * for none.
 */
function InitialValueField({ row, onChange }: Part) {
  const { t } = useTranslation();
  const { type, defaultValue } = row;
  const label = t('statSchema.defaultLabel');
  const none = t('statSchema.defaultNone');
  async function choose() {
    // Blank values are left out and the others trimmed, so [" Mage ", ""] offers just "Mage" after
    // the entry for none.
    const values = row.enumValues.map(value => value.trim()).filter(Boolean);
    const options = [{ key: NONE, title: none }, ...values.map(value => ({ key: value, title: value }))];
    const key = await askSelection({ title: label, options });
    // Compares with undefined because that means the dialog was closed; choosing none is a real
    // answer and clears the value.
    if (key !== undefined) onChange({ defaultValue: key === NONE ? '' : key });
  }
  // Goes round from none to true, to false and back to none. 'false' is not in the table, so it
  // falls through to '', as does leftover text such as "5".
  const step = () => onChange({ defaultValue: { '': 'true', true: 'false' }[defaultValue] ?? '' });
  if (type === 'enum' || type === 'boolean') {
    // For an enum any text that is not blank is shown, even if it is no longer among the values.
    // For a boolean only the exact words true and false count, and anything else is shown as none.
    const isKnown = type === 'enum' ? defaultValue.trim() !== '' : ['true', 'false'].includes(defaultValue);
    const shown = isKnown ? defaultValue.trim() : none;
    return (
      <PressableElement
        label={`${label}, ${shown}`}
        onPress={() => (type === 'enum' ? void choose() : step())}
        style={[styles.line, styles.start]}
      >
        <StyledText size="label">{label}</StyledText>
        <StyledText style={!isKnown && styles.off}>{shown}</StyledText>
      </PressableElement>
    );
  }
  // Only a number is filtered; text is stored as typed, spaces included, and trimmed where it is
  // displayed in the summary.
  return (
    <EditInput
      title={label}
      value={defaultValue}
      onChangeText={text => onChange({ defaultValue: type === 'number' ? numeric(text) : text })}
      inputProps={{
        maxLength: STAT_LIMITS.defaultValue,
        placeholder: t('statSchema.defaultPlaceholder'),
        autoCorrect: false,
        ...(type === 'number' && { keyboardType: 'numbers-and-punctuation' }),
      }}
    />
  );
}

/**
 * Lists the settings that are filled in, for the closed section. With nothing set it returns an
 * empty array, and the line shows its label alone.
 */
function summaryOf(row: StatRow, t: ReturnType<typeof useTranslation>['t']) {
  const [min, max, unit] = [row.min.trim(), row.max.trim(), row.unit.trim()];
  // An empty min is shown as 0 and an empty max as the "any" text. With min empty, max "20" and
  // unit "HP" this gives 0, the translated "to", then "20 HP".
  const range = `${min || 0} ${t('statSchema.rangeTo')} ${max || t('statSchema.rangeAny')}${unit && ` ${unit}`}`;
  // The conditions yield false or '' for settings that are not filled in, and the filter removes
  // both. A limit of "0" still counts, being text that is not empty, whereas a unit without limits
  // shows no range.
  return [
    row.type === 'number' && (min || max) && range,
    row.defaultValue.trim() && t('statSchema.startPreview', { value: row.defaultValue.trim() }),
    row.bar && t('statSchema.barPreview'),
    row.instruction.trim() && `${countTokens(row.instruction)} ${t('statSchema.tokens')}`,
  ].filter(part => typeof part === 'string' && part !== '');
}

/**
 * The card applies wrong after card, so its red border colour replaces the normal one while there
 * is a problem.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[4],
  },
  wrong: { borderColor: palette.red[275] },
  problem: { color: palette.red[275] },
  line: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 10 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  grow: { flex: 1 },
  type: {
    minWidth: 56,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[8],
  },
  start: { justifyContent: 'space-between' },
  off: { opacity: 0.6 },
  colour: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[8],
  },
  dot: { width: 16, height: 16, borderRadius: 99, borderWidth: 1, borderColor: palette.whiteAlpha[40] },
});
