/*
 * Draws one insight metric as a line over time, in a card with a dropdown for the metric. The
 * window width, less the space around the chart, sets the room available to it. The line can be
 * scrolled sideways, and a bubble shows the formatted value at the pointer. Without values a short
 * text takes the place of the chart.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { LazyLineChart } from '@/components/kit/charts/LazyLineChart';
import { DropdownButton } from '@/components/kit/menu/DropdownButton';
import { INSIGHT_METRICS } from '@/constants/insights';
import { CONSTRAINED_WIDTH } from '@/constants/layout';
import { gradients, palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { gradientStyle } from '@/helpers/look/gradientStyle';
import type { InsightMetric, StorylineInsights } from '@/types/insights';
import { cardStyles } from './cardStyles';
import { chartOf, formatMetricValue } from './insightRules';

/**
 * Only chartable metrics are offered, in the order of the constant list. Each value doubles as the
 * last part of its translation key.
 */
const OPTIONS = INSIGHT_METRICS.filter(({ chartable }) => chartable).map(({ key, icon }) => ({
  value: key,
  translationKey: `creatorInsight.metrics.${key}`,
  icon,
}));

/**
 * The room is the horizontal space that the chart cannot use, taken off the available width. The
 * first fill and opacity belong to the start of the gradient, the second to its end: on native the
 * area fades from 0.5 to 0.1, while on the web the opacity stays at 1 throughout.
 */
const LOOK = IS_WEB
  ? { room: 88, height: 200, fill: [palette.blueAlpha[30], palette.lavenderAlpha[40]], opacity: [1, 1] }
  : { room: 60, height: 170, fill: [palette.blueAlpha[50], palette.lavenderAlpha[60]], opacity: [0.5, 0.1] };

/** One figure, and how it went up and down. */
export function OverTime({ series }: Pick<StorylineInsights, 'series'>) {
  const { t } = useTranslation();
  const [metric, setMetric] = useState<InsightMetric>('impressions');
  // The window is capped before the room is taken off. A window of 400, if under the cap, leaves
  // 312 on the web and 340 on native.
  const available = Math.min(useWindowDimensions().width, CONSTRAINED_WIDTH) - LOOK.room;
  const chart = chartOf(series, metric, available);
  return (
    <View style={cardStyles.card}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={[cardStyles.heading, styles.heading]}>
          {t('creatorInsight.overTime')}
        </Text>
        <DropdownButton label={t('creatorInsight.overTime')} options={OPTIONS} value={metric} onSelect={setMetric} />
      </View>
      {chart.hasValues ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <LazyLineChart
            data={chart.data}
            width={chart.width}
            spacing={chart.spacing}
            height={LOOK.height}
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
            initialSpacing={IS_WEB ? 10 : 8}
            // The last day stands under the last point, and is read whole.
            endSpacing={22}
            pointerConfig={{
              radius: IS_WEB ? 6 : 5,
              pointerLabelHeight: IS_WEB ? 40 : 36,
              // The label receives a list of points and reads the first. If that is missing, the
              // formatter gets undefined and answers with a zero or a dash, so the bubble does not
              // crash.
              pointerLabelComponent: ([point]) => (
                <View style={styles.bubble}>
                  <Text numberOfLines={1} style={styles.value}>
                    {formatMetricValue(metric, point?.value)}
                  </Text>
                </View>
              ),
            }}
          />
        </ScrollView>
      ) : (
        <Text style={styles.empty}>{t('creatorInsight.noData')}</Text>
      )}
    </View>
  );
}

/**
 * The bubble stretches to the label area that the chart gives it, and its text is held to one line
 * because that area has a fixed height.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  heading: { flexShrink: 0 },
  bubble: {
    alignSelf: 'stretch',
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    ...gradientStyle('to right', ...gradients.blueToLavender),
  },
  value: { color: palette.navy[950], fontFamily: 'Roboto-Bold', fontSize: 12 },
  empty: {
    paddingVertical: 48,
    color: palette.blueGray[200],
    fontFamily: 'Roboto-Regular',
    fontSize: 14,
    textAlign: 'center',
  },
});
