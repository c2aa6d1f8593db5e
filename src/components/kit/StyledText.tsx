import { StyleSheet, Text, type TextProps } from 'react-native';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props extends TextProps {
  size?: keyof typeof TEXT_SIZES;
}

/** Text that looks like its neighbours. A style of its own says only in what it differs: a colour, a margin. */
export const StyledText = ({ size = 'text', style, ...rest }: Props) => (
  <Text {...rest} style={[styles[size], style]} />
);

const styles = StyleSheet.create(TEXT_SIZES);
