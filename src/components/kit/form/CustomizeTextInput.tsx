/*
 * Wraps the native text input with the app's look, a focus highlight and a choice of keyboard by
 * `type`. `value` is passed on as `defaultValue`, so the only state here is the focus.
 */
import { useState } from 'react';
import { type InputModeOptions, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { createSingleLineFieldProps } from '../keyboard/textFieldKeyboard';

type Props = Omit<TextInputProps, 'defaultValue'> & {
  type?: InputModeOptions | 'password';
  /** Initial text. To replace the typed text, give the field a new `key`. */
  value?: string;
  ref?: React.Ref<TextInput>;
};

/** The field keeps its own text, so that typing doesn't wait for the parent to render. */
export function CustomizeTextInput({ type, value, style, onFocus, onBlur, keyboardType, ...rest }: Props) {
  const [focused, setFocused] = useState(false);
  // In React Native `inputMode` takes precedence over `keyboardType`, so it is left out when a
  // keyboard type is given; 'password' is no input mode and turns on `secureTextEntry` instead.
  // Props from the caller follow the defaults and can replace them, whereas `defaultValue`, the
  // focus handlers and `style` come last.
  return (
    <TextInput
      autoCorrect={false}
      spellCheck={false}
      keyboardType={keyboardType ?? 'default'}
      inputMode={keyboardType || type === 'password' ? undefined : type}
      secureTextEntry={type === 'password'}
      placeholderTextColor={palette.blueGray[300]}
      selectionColor={palette.pink[250]}
      {...(!rest.multiline && createSingleLineFieldProps())}
      {...rest}
      defaultValue={value}
      onFocus={event => {
        setFocused(true);
        // Taken out of `rest` and called here, since this handler replaces it on the input.
        onFocus?.(event);
      }}
      onBlur={event => {
        setFocused(false);
        onBlur?.(event);
      }}
      style={[styles.field, rest.multiline && styles.lines, focused && styles.focused, style]}
    />
  );
}
CustomizeTextInput.displayName = 'CustomizeTextInput';

const styles = StyleSheet.create({
  field: {
    minHeight: 48,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
    paddingHorizontal: 16,
    paddingVertical: 10,
    color: palette.white,
    fontSize: TEXT_SIZES[16].fontSize,
  },
  lines: { minHeight: 96, textAlignVertical: 'top' },
  focused: { borderColor: palette.blue[100], backgroundColor: palette.whiteAlpha[10] },
});
