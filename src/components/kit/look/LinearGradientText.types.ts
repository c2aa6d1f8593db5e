import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { gradients } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export type GradientTextProps = Omit<TextProps, 'style' | 'children'> & {
  text?: string;
  style?: StyleProp<TextStyle>;
  fontSize?: number;
  /** Colour stops in the form "#rrggbb". */
  colors?: readonly string[];
  fontWeight?: TextStyle['fontWeight'];
  fontFamily?: string;
  /** Number of colour steps on phones; browsers draw a real gradient. */
  segments?: number;
  direction?: 'horizontal' | 'vertical';
};

export const gradientTextDefaults = {
  fontSize: TEXT_SIZES[20].fontSize,
  text: '',
  colors: gradients.blueToSalmon,
  fontWeight: 'bold',
  fontFamily: 'Roboto-Bold',
  segments: 15,
  direction: 'horizontal',
} as const satisfies GradientTextProps;
