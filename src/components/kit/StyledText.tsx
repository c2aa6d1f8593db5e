/*
 * Text whose look comes from the `TEXT_STYLES` entry named by `size`; the caller's `style` comes
 * later and overrides it.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';
import { TEXT_STYLES } from '@/constants/textSizes';

interface Props extends TextProps {
  size?: keyof typeof TEXT_STYLES;
}

export const StyledText = ({ size = 'text', style, ...rest }: Props) => (
  <Text {...rest} style={[styles[size], style]} />
);

const styles = StyleSheet.create(TEXT_STYLES);
