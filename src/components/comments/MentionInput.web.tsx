import { StyleSheet, Text, TextInput, View } from 'react-native';
import { palette } from '@/constants/palette';
import { hideFocusOutlineProps } from '@/helpers/flow/hideFocusOutline';
import { webStyle } from '@/helpers/look/webStyle';
import type { MentionInputProps } from './MentionInput.types';

/**
 * Browser fields support only one text colour, so the field's own text is transparent, and a copy with colours lies
 * behind it.
 */
export function MentionInput({ value, painted, minHeight, style, ...rest }: MentionInputProps) {
  return (
    <View style={{ minHeight }}>
      <Text aria-hidden style={[style, styles.copy]}>
        {painted}
        {/* An empty last line has a height too. */}
        {'\u200b'}
      </Text>
      <TextInput {...hideFocusOutlineProps} {...rest} multiline value={value} style={[style, styles.field]} />
    </View>
  );
}

const styles = StyleSheet.create({
  copy: webStyle({ userSelect: 'none', whiteSpace: 'pre-wrap', overflowWrap: 'break-word' }),
  field: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    ...webStyle({ color: 'transparent', caretColor: palette.white, resize: 'none' }),
  },
});
