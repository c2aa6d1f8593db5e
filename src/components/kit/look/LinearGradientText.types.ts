import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { gradients } from '@/constants/palette';

export type GradientTextProps = Omit<TextProps, 'style' | 'children'> & {
  text?: string;
  style?: StyleProp<TextStyle>;
  fontSize?: number;
  /** Stops as "#" and six digits. */
  colors?: readonly string[];
  fontWeight?: TextStyle['fontWeight'];
  fontFamily?: string;
  /** Steps of colour where the gradient is made of them; the browser has real ones. */
  segments?: number;
  direction?: 'horizontal' | 'vertical';
};

export const gradientTextDefaults = {
  text: '',
  fontSize: 20,
  colors: gradients.blueToSalmon,
  fontWeight: 'bold',
  fontFamily: 'Roboto-Bold',
  segments: 15,
  direction: 'horizontal',
} as const satisfies GradientTextProps;
