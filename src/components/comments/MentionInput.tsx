import { TextInput } from 'react-native';
import type { MentionInputProps } from './MentionInput.types';

export function MentionInput({ value, painted, minHeight, style, ...rest }: MentionInputProps) {
  return (
    <TextInput
      {...rest}
      // The text is rendered as children. When it is empty there are none, so an empty `value` has to clear the field.
      value={value ? undefined : ''}
      multiline
      allowFontScaling={false}
      style={[style, { minHeight, textAlignVertical: 'top' }]}
    >
      {painted}
    </TextInput>
  );
}
