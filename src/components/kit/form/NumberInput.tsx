/*
 * Edits a number as text: what the user types is cleaned, parsed and reported only when valid.
 * While typing, the local text is shown; otherwise the parent's value is. A hint below names the
 * limits and changes colour while the number is outside them.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';
import { formatNumber } from '@/helpers/text/format';
import { StyledText } from '../StyledText';
import { EditInput } from './EditInput';
import type { FieldProps } from './Field';
import { clampToRange, cleanTypedNumber, isInRange, type NumberRange, parseNumber } from './numbers';

interface Props extends NumberRange, Omit<FieldProps, 'title' | 'action' | 'foot' | 'children'> {
  title?: string;
  value: number | null | undefined;
  /** Called with each valid number, and with null if the field is empty. */
  onChange: (value: number | null) => void;
  placeholder?: string;
  disabled?: boolean;
}

/** A number outside the range is corrected when the field loses the focus, not while the user is typing. */
export function NumberInput({ value, onChange, placeholder, disabled = false, problem, ...props }: Props) {
  const { min, max, decimals, ...field } = props;
  const range = { min, max, decimals };
  const { t } = useTranslation();
  // Null means that the user is not typing. An empty string is different: the user has cleared the
  // field.
  const [typed, setTyped] = useState<string | null>(null);
  const known = value == null ? '' : String(value);
  const text = typed ?? known;
  const number = parseNumber(text);
  const isOut = number !== null && !isInRange(number, range);

  function change(next: string) {
    const clean = cleanTypedNumber(next, range);
    setTyped(clean);
    const number = parseNumber(clean);
    // With a range of 10 to 50, typing "50" passes through "5", which is held back, and then
    // reports 50. Text that is neither empty nor a number is not reported either.
    if (number === null ? clean === '' : isInRange(number, range)) onChange(number);
  }
  function leave() {
    // Shows the parent's value again, so unfinished text disappears. `number` still holds the
    // parsed text of this render: a lone "5" in the range 10 to 50 is reported as 10.
    setTyped(null);
    if (number !== null && isOut) onChange(clampToRange(number, range));
  }
  // A lower limit alone gives no hint, though it is still enforced.
  const hint =
    min !== undefined && max !== undefined
      ? t('form.range', { min: formatNumber(min), max: formatNumber(max) })
      : max !== undefined
        ? t('form.atMost', { max: formatNumber(max) })
        : undefined;
  return (
    <EditInput
      {...field}
      problem={problem}
      value={text}
      onChangeText={change}
      onBlur={leave}
      inputProps={{
        placeholder,
        editable: !disabled,
        inputMode: decimals ? 'decimal' : 'numeric',
        accessibilityHint: hint,
        selectTextOnFocus: true,
      }}
      foot={
        hint && (
          <StyledText size="small" style={isOut && styles.out}>
            {hint}
          </StyledText>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  out: { color: palette.orange[375] },
});
