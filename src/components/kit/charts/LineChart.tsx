/*
 * Draws a line chart as SVG, with an optional value axis, grid, filled area and touch pointer.
 * Missing values are interpolated first; the scale is then computed from the result, and `xOf` and
 * `yOf` turn each value into a position that the line, circles, labels and pointer share. A
 * transparent layer on top turns touches back into an index, which `useChartPointer` keeps.
 * `data`, `values` and `points` have the same length and order, so one index fits all three.
 */
import { useId } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import Svg, { Circle, Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg';
import { palette } from '@/constants/palette';
import { formatNumber } from '@/helpers/text/format';
import { StyledText } from '../StyledText';
import { ChartPointer, type ChartPointerConfig, useChartPointer } from './ChartPointer';
import { createChartLinePath, createChartScale, interpolateMissingValues } from './chartScale';
import { chartValueToY, ValueAxis } from './ValueAxis';

/**
 * A missing value is filled in from its neighbours. A missing label leaves its place empty, and
 * screen readers hear the point's number instead.
 */
export type ChartPoint = { value?: number | null; label?: string };

export type LineChartProps<Item extends ChartPoint = ChartPoint> = {
  data: readonly Item[];
  /** Width in pixels, including the labels of the value axis. */
  width: number;
  /** Height in pixels, without the labels below the points. */
  height: number;
  color?: string;
  thickness?: number;
  curved?: boolean;
  /**
   * Fills the space between the line and the lower edge; it takes at least two points.
   */
  areaChart?: boolean;
  startFillColor?: string;
  endFillColor?: string;
  startOpacity?: number;
  endOpacity?: number;
  /**
   * Space in pixels between the left edge of the plot and the first point.
   */
  initialSpacing?: number;
  /**
   * Space in pixels after the last point; it only has an effect with `adjustToWidth`.
   */
  endSpacing?: number;
  /** Distance in pixels between points; by default they fill the width. */
  spacing?: number;
  /**
   * Spreads two or more points over the width and ignores `spacing`.
   */
  adjustToWidth?: boolean;
  noOfSections?: number;
  /**
   * Starts the axis at 0; negative values are then drawn on the base line.
   */
  onlyPositive?: boolean;
  hideDataPoints?: boolean;
  /** Width in pixels of the labels on the value axis; 0 if the axis is drawn elsewhere. */
  yAxisLabelWidth?: number;
  yAxisColor?: string;
  xAxisColor?: string;
  yAxisTextStyle?: TextStyle;
  xAxisLabelTextStyle?: TextStyle;
  rulesColor?: string;
  rulesType?: 'dashed' | 'solid';
  /**
   * Length in pixels of the dashes as well as of the gaps between them.
   */
  dashGap?: number;
  backgroundColor?: string;
  pointerConfig?: ChartPointerConfig<Item>;
};

/**
 * Added to `height` for the row of labels, which starts 8 px below the plot.
 */
const LABEL_HEIGHT = 26;
/** Width in pixels of a label. If the points are closer, some labels are skipped, but never the last one. */
const LABEL_WIDTH = 46;

export function LineChart<Item extends ChartPoint>({
  data,
  width,
  height,
  color = palette.blue[100],
  thickness = 2,
  curved = false,
  areaChart = false,
  startFillColor = color,
  endFillColor = startFillColor,
  startOpacity = 0.5,
  endOpacity = 0.05,
  initialSpacing = 0,
  endSpacing = 10,
  spacing = 80,
  adjustToWidth = false,
  noOfSections = 5,
  onlyPositive = false,
  hideDataPoints = false,
  yAxisLabelWidth = 50,
  yAxisColor = palette.whiteAlpha[10],
  xAxisColor = yAxisColor,
  yAxisTextStyle,
  xAxisLabelTextStyle,
  rulesColor = palette.whiteAlpha[10],
  rulesType = 'dashed',
  dashGap = 5,
  backgroundColor = 'transparent',
  pointerConfig,
}: LineChartProps<Item>) {
  // SVG ids are shared by a whole web page, so a fixed one could make a chart use another chart's
  // gradient.
  const fill = useId();
  const { pointed, point, leave } = useChartPointer(pointerConfig?.pointerVanishDelay);

  const values = interpolateMissingValues(data.map(item => item.value));
  // The grid leaves out the lowest tick, because the horizontal axis already runs there.
  const scale = createChartScale(values, noOfSections, onlyPositive);
  const plotWidth = Math.max(0, width - yAxisLabelWidth);
  // With a width of 300, an axis of 50, the default spacings and 7 points, this is (250 - 0 - 10)
  // / 6 = 40 px. For a single point it would divide by zero, hence the check of the length below.
  const fitted = (plotWidth - initialSpacing - endSpacing) / (data.length - 1);
  const gap = adjustToWidth && data.length > 1 ? fitted : spacing;
  // Shows one label for this many points, counted back from the last. With a gap of 20 px it is
  // ceil(46 / 20) = 3, so 7 points have labels at the indices 0, 3 and 6, each 60 px wide.
  const every = Math.max(1, Math.ceil(LABEL_WIDTH / gap));
  const labelWidth = gap * every;
  // A single point moves half a gap to the right, away from the axis: to x = 40 with the default
  // spacing.
  const start = data.length === 1 ? initialSpacing + gap / 2 : initialSpacing;
  const xOf = (index: number) => start + index * gap;
  // The top 8 px stay free: on a scale from 0 to 25 and with a height of 108, the value 10 lies at
  // 8 + 100 * 0.6 = 68.
  const yOf = (value: number) => chartValueToY(value, scale, height);

  const points = values.map((value, i) => ({ x: xOf(i), y: yOf(value) }));
  // For a single point the path only moves and draws nothing, so its circle is shown even with
  // `hideDataPoints`.
  const line = createChartLinePath(points, curved);
  // The data can become shorter while a point is selected; the index then finds nothing and the
  // pointer isn't drawn.
  const target = pointed === null ? undefined : points[pointed];

  // `x` is measured from the left edge of the touch layer, which covers exactly the plot, so it
  // compares directly with the positions in `points`. The layer has to stay the last child, above
  // the pointer's dot and label, or events could start on those and carry other coordinates.
  const pointAt = (x: number | undefined) => {
    if (x === undefined || data.length === 0) return;
    // Picks the nearest point: with a start of 0 and a gap of 40, x = 95 gives round(2.375) = 2.
    // Touches beside the line select the first or last point.
    point(Math.max(0, Math.min(data.length - 1, Math.round((x - start) / gap))));
  };

  return (
    <View
      accessible
      // Makes a wide chart focusable, so that the keyboard can scroll it.
      tabIndex={0}
      accessibilityRole="image"
      accessibilityLabel={data.map((item, i) => `${item.label ?? i + 1}: ${formatNumber(values[i])}`).join(', ')}
      style={{ width, height: height + LABEL_HEIGHT, backgroundColor }}
    >
      {yAxisLabelWidth > 0 && (
        <ValueAxis scale={scale} height={height} width={yAxisLabelWidth} style={yAxisTextStyle} />
      )}
      {points.map(({ x }, i) => (
        <StyledText
          key={i}
          numberOfLines={1}
          size="small"
          style={[
            styles.label,
            { top: height + 8, width: labelWidth, left: yAxisLabelWidth + x - labelWidth / 2 },
            xAxisLabelTextStyle,
          ]}
        >
          {(points.length - 1 - i) % every === 0 && data[i]?.label}
        </StyledText>
      ))}

      <View style={{ position: 'absolute', left: yAxisLabelWidth, width: plotWidth, height }}>
        <Svg width={plotWidth} height={height}>
          <Defs>
            <LinearGradient id={fill} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={startFillColor} stopOpacity={startOpacity} />
              <Stop offset="1" stopColor={endFillColor} stopOpacity={endOpacity} />
            </LinearGradient>
          </Defs>
          {scale.ticks.slice(1).map(tick => (
            <Line
              key={tick}
              x1={0}
              x2={plotWidth}
              y1={yOf(tick)}
              y2={yOf(tick)}
              stroke={rulesColor}
              strokeDasharray={rulesType === 'dashed' ? [dashGap, dashGap] : undefined}
            />
          ))}
          <Line x1={0.5} x2={0.5} y1={yOf(scale.max)} y2={height} stroke={yAxisColor} />
          <Line x1={0} x2={plotWidth} y1={height - 0.5} y2={height - 0.5} stroke={xAxisColor} />
          {areaChart && points.length > 1 && (
            <Path d={`${line}L${xOf(points.length - 1)},${height}L${xOf(0)},${height}Z`} fill={`url(#${fill})`} />
          )}
          <Path
            d={line}
            stroke={color}
            strokeOpacity={0.2}
            strokeWidth={thickness * 4}
            strokeLinecap="round"
            fill="none"
          />
          <Path d={line} stroke={color} strokeWidth={thickness} strokeLinecap="round" fill="none" />
          {(!hideDataPoints || points.length === 1) &&
            points.map(({ x, y }, i) => <Circle key={i} cx={x} cy={y} r={thickness + 1.5} fill={color} />)}
        </Svg>
        {target && (
          <ChartPointer
            pointerColor={color}
            {...pointerConfig}
            at={target}
            item={{ ...data[pointed!]!, value: values[pointed!] }}
            width={plotWidth}
            height={height}
          />
        )}
        <View
          style={StyleSheet.absoluteFill}
          onTouchStart={event => pointAt(event.nativeEvent.locationX)}
          onTouchMove={event => pointAt(event.nativeEvent.locationX)}
          onTouchEnd={leave}
          onPointerDown={event => pointAt(event.nativeEvent.offsetX)}
          onPointerMove={event => pointAt(event.nativeEvent.offsetX)}
          onPointerLeave={leave}
        />
      </View>
    </View>
  );
}

/**
 * Labels are positioned absolutely, so a long text can't shift its neighbours.
 */
const styles = StyleSheet.create({
  label: { position: 'absolute', textAlign: 'center' },
});
