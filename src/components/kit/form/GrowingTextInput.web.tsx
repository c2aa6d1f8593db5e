import { StyleSheet, Text, TextInput, View } from 'react-native';
import { framed } from '@/helpers/flow/framed';
import { webStyle } from '@/helpers/look/webStyle';
import type { GrowingTextInputProps } from './GrowingTextInput';

/** Newer browsers let a field grow with its text. In a long one a copy would be felt at every key: it is laid out anew. */
const growsByItself = globalThis.CSS?.supports?.('field-sizing', 'content') ?? false;

/**
 * A field for several lines that is as high as they are, for a frame of its owner. Where the browser's own never grows, a
 * hidden copy of the text shows it the way.
 */
export function GrowingTextInput({ minHeight, maxHeight, style, value, ...rest }: GrowingTextInputProps) {
  const own = growsByItself ? [styles.growing, { minHeight, maxHeight }] : styles.field;
  return (
    <View style={!growsByItself && [styles.box, { minHeight, maxHeight }]}>
      {!growsByItself && (
        <Text aria-hidden style={[style, styles.copy]}>
          {/* An empty last line has a height too. */}
          {`${value || rest.placeholder}\u200b`}
        </Text>
      )}
      <TextInput {...framed} multiline {...rest} value={value} style={[style, own]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  copy: webStyle({ visibility: 'hidden', userSelect: 'none' }),
  field: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  growing: webStyle({ width: '100%', fieldSizing: 'content' }),
});
