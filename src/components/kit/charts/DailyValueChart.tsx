/*
 * Shows daily values as a filled curve that scrolls sideways beside a fixed value axis. The axis
 * is drawn here, outside the `ScrollView`, and the chart's own is turned off with a width of 0.
 * The chart is at least as wide as the measured space, and grows with the number of points.
 * Whenever the content's size changes, it jumps to the end, so the last points are visible first.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import { formatNumber } from '@/helpers/text/format';
import { StyledText } from '../StyledText';
import { computeChartWidth, createChartScale, interpolateMissingValues } from './chartScale';
import { LazyLineChart } from './LazyLineChart';
import type { ChartPoint } from './LineChart';
import { ValueAxis } from './ValueAxis';

interface Props {
  points: readonly ChartPoint[];
  format: (value: number) => string;
  /**
   * Message shown instead of the chart if each value is missing or 0.
   */
  empty: string;
  height?: number;
}

const LOOK = IS_WEB
  ? { height: 200, fill: [palette.blueAlpha[30], palette.lavenderAlpha[40]], opacity: [1, 1] }
  : { height: 170, fill: [palette.blueAlpha[50], palette.lavenderAlpha[60]], opacity: [0.5, 0.1] };

/**
 * Used for the axis and the chart alike; different numbers would give them different scales.
 */
const SECTIONS = 5;
/**
 * Estimate for one character, as the text isn't measured: a longest label of five characters gives
 * an axis 5 * 7 + 10 = 45 px wide.
 */
const AXIS_CHARACTER_WIDTH_PX = 7;
/**
 * Keeps the first and last point away from the edges, so that the labels centred below them have
 * room. It counts twice in the chart's width: 30 points need 29 * 38 + 56 = 1158 px.
 */
const SIDE_SPACE_FOR_LABELS_PX = 28;

export function DailyValueChart({ points, format, empty, height = LOOK.height }: Props) {
  const scroller = useRef<ScrollView>(null);
  // Stays 0 until the first layout; the chart waits for it because its width depends on it.
  const [available, setAvailable] = useState(0);
  if (!points.some(({ value }) => value)) return <StyledText style={styles.empty}>{empty}</StyledText>;

  // `LineChart` computes its scale from the same points, sections and lower limit. These arguments
  // must match its props, or the axis labels no longer fit the grid lines.
  const scale = createChartScale(interpolateMissingValues(points.map(({ value }) => value)), SECTIONS, true);
  const longest = Math.max(...scale.ticks.map(tick => formatNumber(tick).length));
  return (
    <View style={styles.chart}>
      <ValueAxis scale={scale} height={height} width={longest * AXIS_CHARACTER_WIDTH_PX + 10} />
      <View
        onLayout={({ nativeEvent }) => setAvailable(nativeEvent.layout.width)}
        style={[styles.line, { minHeight: height }]}
      >
        {available > 0 && (
          <ScrollView
            ref={scroller}
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.content}
            onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
          >
            <LazyLineChart
              data={points}
              width={computeChartWidth(points.length, available, 2 * SIDE_SPACE_FOR_LABELS_PX)}
              spacing={available}
              height={height}
              noOfSections={SECTIONS}
              yAxisLabelWidth={0}
              curved
              areaChart
              adjustToWidth
              onlyPositive
              hideDataPoints
              color={palette.blueAlpha[100]}
              startFillColor={LOOK.fill[0]}
              endFillColor={LOOK.fill[1]}
              startOpacity={LOOK.opacity[0]}
              endOpacity={LOOK.opacity[1]}
              initialSpacing={SIDE_SPACE_FOR_LABELS_PX}
              endSpacing={SIDE_SPACE_FOR_LABELS_PX}
              pointerConfig={{
                radius: IS_WEB ? 6 : 5,
                pointerLabelHeight: IS_WEB ? 40 : 36,
                // The chart passes the point with its interpolated value, so a day without a value
                // shows an estimate here.
                pointerLabelComponent: ([point]) => (
                  <View style={styles.bubble}>
                    <Text numberOfLines={1} style={styles.value}>
                      {format(point?.value ?? 0)}
                    </Text>
                  </View>
                ),
              }}
            />
          </ScrollView>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flexDirection: 'row' },
  line: { flex: 1 },
  content: { overflow: 'hidden' },
  bubble: {
    alignSelf: 'stretch',
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    ...gradientStyle('to right', ...gradients.blueToLavender),
  },
  value: { ...TEXT_SIZES[12], color: palette.navy[950], fontFamily: 'Roboto-Bold' },
  empty: { paddingVertical: 48, textAlign: 'center' },
});
