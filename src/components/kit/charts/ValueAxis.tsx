import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { TEXT_STYLES } from '@/constants/textSizes';
import { formatNumber } from '@/helpers/text/format';
import type { ChartScale } from './chartScale';

/** Space in pixels above the top grid line, so that a line at the maximum value isn't cut off. */
const HEADROOM = 8;

/** Distance in pixels from the chart's upper edge to a value. */
export const chartValueToY = (value: number, { min, max }: ChartScale, height: number) =>
  HEADROOM + (height - HEADROOM) * (1 - (Math.max(min, value) - min) / (max - min));

interface Props {
  scale: ChartScale;
  height: number;
  width: number;
  style?: TextStyle;
}

export const ValueAxis = ({ scale, height, width, style }: Props) => (
  <View aria-hidden style={{ width, height }}>
    {scale.ticks.map(tick => (
      <Text
        key={tick}
        numberOfLines={1}
        style={[styles.tick, { top: chartValueToY(tick, scale, height) - 8, width: width - 6 }, style]}
      >
        {formatNumber(tick)}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({ tick: { ...TEXT_STYLES.small, position: 'absolute' } });
