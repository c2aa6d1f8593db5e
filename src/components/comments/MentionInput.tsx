import { TextInput } from 'react-native';
import type { MentionInputProps } from './MentionInput.types';

/** A field that grows with its text and paints the names in it. */
export function MentionInput({ value: _, painted, minHeight, style, ...rest }: MentionInputProps) {
  return (
    <TextInput {...rest} multiline allowFontScaling={false} style={[style, { minHeight, textAlignVertical: 'top' }]}>
      {painted}
    </TextInput>
  );
}
