import { TextInput, type TextInputProps } from 'react-native';

export interface GrowingTextInputProps extends Omit<TextInputProps, 'multiline' | 'defaultValue'> {
  value: string;
  minHeight: number;
  /** Above this height in pixels the text scrolls. */
  maxHeight: number;
  ref?: React.Ref<TextInput>;
}

/** Multi-line text field without a border that grows with its text. */
export function GrowingTextInput({ minHeight, maxHeight, style, ...rest }: GrowingTextInputProps) {
  return <TextInput multiline {...rest} style={[style, { minHeight, maxHeight }]} />;
}
