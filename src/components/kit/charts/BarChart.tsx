/*
 * Draws one gradient bar per value, scaled so that the highest fills the chart's height. Screen
 * readers get the whole chart as one image whose label lists the values.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { gradients } from '@/constants/palette';
import { formatNumber } from '@/helpers/text/format';
import { highContrastFillProps } from '../look/highContrastMarkers';

type Props = { data: readonly { value: number }[]; height: number; barWidth?: number };

export function BarChart({ data, height, barWidth = 18 }: Props) {
  // The 0 covers empty data, and `|| 1` prevents a division by zero if no value is positive. In a
  // chart 100 high, the values 5 and 10 give bars of 50 and 100.
  const highest = Math.max(...data.map(bar => bar.value), 0) || 1;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={data.map(bar => formatNumber(bar.value)).join(', ')}
      style={[styles.chart, { height }]}
    >
      {data.map((bar, i) => (
        <LinearGradient
          {...highContrastFillProps}
          key={i}
          colors={gradients.pinkToLavender}
          style={[styles.bar, { width: barWidth, height: (Math.max(0, bar.value) / highest) * height }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  bar: { borderTopLeftRadius: 6, borderTopRightRadius: 6 },
});
