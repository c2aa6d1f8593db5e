import { memo } from 'react';
import { Text, type TextStyle } from 'react-native';
import { type GradientTextProps, gradientTextDefaults } from './LinearGradientText.types';

export const LinearGradientText = memo(function LinearGradientText(props: GradientTextProps) {
  const { text, style, fontSize, colors, fontWeight, fontFamily, segments, direction, ...rest } = {
    ...gradientTextDefaults,
    ...props,
  };
  const stops = colors.length > 1 ? colors : [colors[0] ?? '#000000', colors[0] ?? '#000000'];
  const painted = {
    backgroundImage: `linear-gradient(${direction === 'vertical' ? 'to bottom' : 'to right'}, ${stops.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
    display: 'inline-block',
    fontSynthesisWeight: 'none',
  } as unknown as TextStyle;
  return (
    <Text {...rest} style={[{ fontSize, fontWeight, fontFamily }, style, painted]}>
      {text}
    </Text>
  );
});
