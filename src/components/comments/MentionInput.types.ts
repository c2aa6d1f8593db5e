/*
 * Describes the props shared by both implementations of MentionInput, which receive the plain text
 * and its coloured rendering separately.
 */
import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle } from 'react-native';

export interface MentionInputProps extends Omit<TextInputProps, 'children' | 'style'> {
  value: string;
  /** The same text with highlighted names. */
  painted: ReactNode;
  minHeight: number;
  style?: StyleProp<TextStyle>;
  ref?: Ref<TextInput>;
}
