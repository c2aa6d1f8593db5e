import { TextInput } from 'react-native';
import type { MentionInputProps } from './MentionInput.types';

/** A field that grows with its text and paints the names in it. */
export function MentionInput({ value, painted, minHeight, style, ...rest }: MentionInputProps) {
  return (
    <TextInput
      {...rest}
      // Nothing painted would leave standing what was there.
      value={value ? undefined : ''}
      multiline
      allowFontScaling={false}
      style={[style, { minHeight, textAlignVertical: 'top' }]}
    >
      {painted}
    </TextInput>
  );
}
