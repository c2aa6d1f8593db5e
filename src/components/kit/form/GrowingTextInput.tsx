/*
 * A multiline input that grows with its text between two heights.
 */
import { TextInput, type TextInputProps } from 'react-native';

export interface GrowingTextInputProps extends Omit<TextInputProps, 'multiline' | 'defaultValue'> {
  value: string;
  minHeight: number;
  maxHeight: number;
  ref?: React.Ref<TextInput>;
}

export function GrowingTextInput({ minHeight, maxHeight, style, ...rest }: GrowingTextInputProps) {
  // The limits come last, so they win over heights in `style`.
  return <TextInput multiline {...rest} style={[style, { minHeight, maxHeight }]} />;
}
