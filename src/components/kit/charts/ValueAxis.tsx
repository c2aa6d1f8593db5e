import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { palette } from '@/constants/palette';
import { formatNumber } from '@/helpers/text/format';
import type { Scale } from './chartScale';

/** Above the highest rule, so that a line along it keeps its full thickness. */
const HEADROOM = 8;

/** How far below the chart's upper edge a value stands. */
export const placeOf = (value: number, { min, max }: Scale, height: number) =>
  HEADROOM + (height - HEADROOM) * (1 - (Math.max(min, value) - min) / (max - min));

interface Props {
  scale: Scale;
  /** Of the chart. */
  height: number;
  width: number;
  style?: TextStyle;
}

/** What the rules of a chart stand for, at its left edge. */
export const ValueAxis = ({ scale, height, width, style }: Props) => (
  <View aria-hidden style={{ width, height }}>
    {scale.ticks.map(tick => (
      <Text
        key={tick}
        numberOfLines={1}
        style={[styles.tick, { top: placeOf(tick, scale, height) - 8, width: width - 6 }, style]}
      >
        {formatNumber(tick)}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({ tick: { position: 'absolute', color: palette.whiteAlpha[60], fontSize: 12 } });
