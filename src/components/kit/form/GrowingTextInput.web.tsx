import { StyleSheet, Text, TextInput, View } from 'react-native';
import { hideFocusOutlineProps } from '@/helpers/flow/hideFocusOutline';
import { webStyle } from '@/helpers/look/webStyle';
import type { GrowingTextInputProps } from './GrowingTextInput';

/** New browsers can resize the field themselves, which is faster for long texts than a hidden copy. */
const growsByItself = globalThis.CSS?.supports?.('field-sizing', 'content') ?? false;

/** In older browsers, a hidden copy of the text sets the height. */
export function GrowingTextInput({ minHeight, maxHeight, style, value, ...rest }: GrowingTextInputProps) {
  const own = growsByItself ? [styles.growing, { minHeight, maxHeight }] : styles.field;
  return (
    <View style={!growsByItself && [styles.box, { minHeight, maxHeight }]}>
      {!growsByItself && (
        <Text aria-hidden style={[style, styles.copy]}>
          {/* The zero-width space gives an empty last line its height. */}
          {`${value || rest.placeholder}\u200b`}
        </Text>
      )}
      <TextInput {...hideFocusOutlineProps} multiline {...rest} value={value} style={[style, own]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  copy: webStyle({ visibility: 'hidden', userSelect: 'none' }),
  field: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  growing: webStyle({ width: '100%', fieldSizing: 'content' }),
});
