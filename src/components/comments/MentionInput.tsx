import { TextInput } from 'react-native';
import type { MentionInputProps } from './MentionInput.types';

export function MentionInput({ value, painted, minHeight, style, ...rest }: MentionInputProps) {
  return (
    <TextInput
      {...rest}
      // Without children the old text would stay visible.
      value={value ? undefined : ''}
      multiline
      allowFontScaling={false}
      style={[style, { minHeight, textAlignVertical: 'top' }]}
    >
      {painted}
    </TextInput>
  );
}
