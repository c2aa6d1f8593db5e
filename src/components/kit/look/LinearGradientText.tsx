/*
 * Imitates gradient text with plain coloured texts. Horizontally, the text is split into runs that
 * each get one colour. Vertically, whole copies are stacked and cut off at different heights, so
 * that each shows a band of its colour.
 */
import { memo } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { IS_IOS } from '@/constants/platform';
import { interpolateGradient, splitTextByColours } from './gradientColors';
import { type GradientTextProps, gradientTextDefaults } from './LinearGradientText.types';

/** Phones don't support gradients in text, so the text is drawn in several colour steps. */
export const LinearGradientText = memo(function LinearGradientText(props: GradientTextProps) {
  const { text, style, fontSize, colors, fontWeight, fontFamily, segments, direction, ...rest } = {
    ...gradientTextDefaults,
    ...props,
  };
  // There are no more steps than letters, but at least two: 4 letters with 15 segments give 4
  // steps.
  const steps = interpolateGradient(colors, Math.max(2, Math.min(segments, text.length)));
  // In the vertical case `style` goes to the surrounding `View`, so the alignment has to be handed
  // to the texts separately.
  const { textAlign } = StyleSheet.flatten(style) ?? {};
  const base: TextStyle = { fontSize, fontWeight, fontFamily, textAlign, backgroundColor: 'transparent' };

  if (direction === 'horizontal') {
    return (
      <Text style={[base, style]} {...rest}>
        {splitTextByColours(text, steps).map((run, i) => (
          <Text key={i} style={{ color: run.color }}>
            {run.text}
          </Text>
        ))}
      </Text>
    );
  }

  // The text is drawn several times with decreasing height, each copy covering the upper part of the one before.
  const height = fontSize * (IS_IOS ? 1.2 : 1.4);
  const line: TextStyle = IS_IOS ? { ...base, lineHeight: height } : base;
  // The unseen copy stays in the flow and gives the box its width, as the bands are absolute. With
  // 15 steps and segments, the last colour is drawn first at full height, and the first colour
  // ends on top at 1/15.
  return (
    <View accessible accessibilityLabel={text} accessibilityRole="text" style={[style as ViewStyle, { height }]}>
      <Text numberOfLines={1} style={[line, styles.unseen]}>
        {text}
      </Text>
      {[...steps].reverse().map((color, i) => (
        <View key={i} style={[styles.band, { height: (height * (segments - i)) / segments }]}>
          <Text numberOfLines={1} {...rest} style={[line, { color }]}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
});
