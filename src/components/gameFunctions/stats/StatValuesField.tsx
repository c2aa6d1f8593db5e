/*
 * Edits a list of text values, one input per line, with links to add and remove lines. The
 * component is controlled: each change sends a whole new list to `onChange`, and the parent must
 * pass it back as `values` to make it visible.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { IconButton } from '@/components/kit/IconButton';
import { StyledText } from '@/components/kit/StyledText';
import { TextLink } from '@/components/kit/TextLink';
import { table } from '@/constants/table';
import { STAT_LIMITS } from '@/helpers/story/statRows';

/**
 * The key type is any string, so the compiler won't point out a stat type that has no entry here.
 */
export const STAT_TYPE_LABELS: Readonly<Record<string, string>> = table({
  number: '123',
  text: 'Abc',
  boolean: 'T/F',
  enum: '[ ]',
});

interface Props {
  values: readonly string[];
  /** Whether the length of a value is limited. */
  isBounded?: boolean;
  /**
   * Receives blank lines too, as they are not filtered out here.
   */
  onChange: (values: string[]) => void;
}

export function StatValuesField({ values, isBounded = true, onChange }: Props) {
  const { t } = useTranslation();
  // An empty list is shown as one blank line without telling the parent. Typing "a" there sends
  // ["a"], while adding a line first sends two blanks. The last remaining line has no remove
  // button. Lines are keyed by position, because a key made from the text would remount the input
  // at each keystroke.
  const lines = values.length ? values : [''];
  return (
    <View style={styles.values}>
      <StyledText size="label">{t('statSchema.enumValues')}</StyledText>
      {lines.map((value, at) => (
        <View key={at} style={styles.line}>
          <View style={styles.grow}>
            <EditInput
              value={value}
              onChangeText={value => onChange(lines.with(at, value))}
              inputProps={{
                ...(isBounded && { maxLength: STAT_LIMITS.value }),
                placeholder: t('statSchema.enumValuePlaceholder', { n: at + 1 }),
                accessibilityLabel: t('statSchema.enumValuePlaceholder', { n: at + 1 }),
              }}
            />
          </View>
          {lines.length > 1 && (
            <IconButton
              icon="close"
              label={`${t('form.remove')}: ${value || at + 1}`}
              onPress={() => onChange(lines.toSpliced(at, 1))}
            />
          )}
        </View>
      ))}
      <TextLink label={t('statSchema.addValue')} onPress={() => onChange([...lines, ''])} />
    </View>
  );
}

const styles = StyleSheet.create({
  values: { gap: 8 },
  line: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
});
