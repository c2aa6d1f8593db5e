/*
 * Draws a search box with a magnifying glass and, while there is text, a button that clears it.
 * The input holds its own text: `value` only fills it at the start, and edits go out through
 * `onChangeText`. The component itself remembers just whether the field is empty, which decides if
 * the clear button is drawn.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, TextInput, type TextStyle, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { createSingleLineFieldProps } from '../keyboard/textFieldKeyboard';

interface Props {
  label: string;
  onChangeText: (text: string) => void;
  /** Initial text; after that the field keeps its own text. */
  value?: string;
  onSubmit?: () => void;
  autoFocus?: boolean;
  ref?: Ref<TextInput>;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

export function SearchField({ label, onChangeText, value = '', onSubmit, autoFocus, ref, style, inputStyle }: Props) {
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);
  // The clear button needs a ref of its own, so the caller's `ref` is pointed at the same input.
  // The handle is set after the input has mounted, which is why `field.current` is filled by then.
  useImperativeHandle(ref, () => field.current!);
  // Read from `value` on the first render only, like `defaultValue` below.
  const [isEmpty, setIsEmpty] = useState(!value);
  const change = (text: string) => {
    setIsEmpty(!text);
    onChangeText(text);
  };
  return (
    <View style={style}>
      <TextInput
        ref={field}
        defaultValue={value}
        onChangeText={change}
        {...createSingleLineFieldProps()}
        onSubmitEditing={onSubmit}
        autoFocus={autoFocus}
        placeholder={label}
        placeholderTextColor={palette.whiteAlpha[60]}
        accessibilityLabel={label}
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="search"
        enterKeyHint="search"
        selectionColor={palette.pink[250]}
        style={[styles.input, inputStyle]}
      />
      <Ionicons name="search" size={18} color={palette.blue[100]} style={styles.glass} />
      {!isEmpty && (
        <IconButton
          icon="close-circle"
          label={t('common.clearSearch')}
          onPress={() => {
            // Emptying the input is not enough: `change('')` tells the caller and hides the
            // button. Focus goes back to the input because the pressed button disappears.
            field.current?.clear();
            field.current?.focus();
            change('');
          }}
          size={20}
          color={palette.whiteAlpha[60]}
          style={styles.clear}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  input: {
    height: 44,
    paddingVertical: 0,
    paddingLeft: 44,
    paddingRight: 44,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
    color: palette.white,
    fontFamily: 'Roboto-Regular',
    fontSize: TEXT_SIZES[16].fontSize,
  },
  glass: { position: 'absolute', top: 13, left: 16, pointerEvents: 'none' },
  clear: { position: 'absolute', top: 0, right: 0 },
});
