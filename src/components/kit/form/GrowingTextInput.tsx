import { TextInput, type TextInputProps } from 'react-native';

export interface GrowingTextInputProps extends Omit<TextInputProps, 'multiline' | 'defaultValue'> {
  value: string;
  minHeight: number;
  /** From here on the text scrolls. */
  maxHeight: number;
  ref?: React.Ref<TextInput>;
}

/** A field for several lines that is as high as they are, for a frame of its owner. */
export function GrowingTextInput({ minHeight, maxHeight, style, ...rest }: GrowingTextInputProps) {
  return <TextInput multiline {...rest} style={[style, { minHeight, maxHeight }]} />;
}
